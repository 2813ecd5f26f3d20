using system.friend.ui;

namespace system.friend;

/// <summary>The player's friends in this game.</summary>
public class MyFriend : FriendData
{
	public static new MyFriend GetInstance() => (MyFriend)(instance_ ??= new MyFriend());

	/// <summary>Here friends are worth nothing but their company.</summary>
	public override void PlayBonus(int value)
	{
	}
}

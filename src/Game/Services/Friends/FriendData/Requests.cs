using System;
using System.Collections.Generic;
using System.Linq;
using java.lang;
using zorva.vessa.system;
using zorva.vessa.util;

namespace system.friend.ui;

// What the player asks the server of friends. Each request waits for its answer, so it has a thread beside the main one.
public abstract partial class FriendData
{
	/// <summary>How many friends a player can have.</summary>
	public const int FRIEND_MAX = 5;

	/// <summary>The player's friends, by the last answer.</summary>
	protected List<Friend> friendList_ = [];

	/// <summary>Who asked to be a friend, by the last answer.</summary>
	protected List<Friend> applyList_ = [];

	/// <summary>Somebody whom the server has proposed; null for nobody.</summary>
	private Friend randomFriend_;

	/// <summary>Has the player said how friends shall call him? Without that he has none.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public bool CheckRegistFriend() => !string.IsNullOrEmpty(GetFriendName());

	/// <summary>By which others find the player; empty before the first login.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public string GetFriendID() => ZorvaBase.GetInstance().GetFriendId();

	/// <summary>Asks for the friends, and for those who want to be.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public virtual List<Friend> CgiGetFriendList()
	{
		friendList_ = [];
		applyList_ = [];
		string reply = JString.New(ZorvaBase.Connect("friend/friend_get.php"));
		Friend[] friends = reply == "" ? [] : Array.ConvertAll(reply.Split(','), record => new Friend(record));
		applyList_ = [.. friends.Where(friend => friend.state_ == Friend.STATE_APPLY)];
		return friendList_ = [.. friends.Where(friend => friend.state_ == Friend.STATE_FRIEND)];
	}

	/// <summary>Tells how friends shall call the player.</summary>
	/// <param name="minute">How long he has played; -1 to leave that as it is.</param>
	[Obsolete("Nothing in the game calls this.")]
	public void CgiRegistFriend(string name, long minute) => ZorvaBase.Connect(
		"friend/regist_friend.php" + ZorvaBase.MakeQuery("name", name) + ZorvaBase.MakeQuery("m", minute == -1 ? "" : minute.ToString()));

	/// <summary>Looks for a player by his id.</summary>
	/// <returns>Null for nobody.</returns>
	[Obsolete("Nothing in the game calls this.")]
	public Friend CgiSearchFriend(string friendId) => ToFriend(Ask("friend_search.php", friendId.Trim(), false));

	/// <summary>Asks somebody to be a friend.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void CgiApplyFriend(string friendId) => Ask("friend_apply.php", friendId, true);

	[Obsolete("Nothing in the game calls this.")]
	public void CgiApproveFriend(string friendId) => Ask("friend_approve.php", friendId, true);

	[Obsolete("Nothing in the game calls this.")]
	public void CgiRefuseFriend(string friendId) => Ask("friend_refuse.php", friendId, false);

	/// <summary>Asks for somebody whom the player doesn't know.</summary>
	/// <returns>Null for nobody.</returns>
	[Obsolete("Nothing in the game calls this.")]
	public Friend CgiRandomFriend() => CheckRegistFriend() ? ToFriend(ZorvaBase.Connect("friend/friend_random.php")) : null;

	/// <summary>Has the server propose somebody. A failure means nobody.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public bool UpdateRandomFriend()
	{
		randomFriend_ = null;
		try
		{
			randomFriend_ = CgiRandomFriend();
		}
		catch (Exception e)
		{
			Log.Info("UpdateRandomFriend", e);
		}
		return ExistRandomFriend();
	}

	[Obsolete("Nothing in the game calls this.")]
	public bool ExistRandomFriend() => randomFriend_ != null;

	[Obsolete("Nothing in the game calls this.")]
	public Friend GetRandomFriend() => randomFriend_;

	private static Friend ToFriend(byte[] reply) => reply.Length == 0 ? null : new Friend(JString.New(reply));

	[Obsolete("Nothing in the game calls this.")]
	private byte[] Ask(string cgi, string friendId, bool limited)
	{
		if (!CheckRegistFriend())
			throw new InvalidOperationException("The player has no name for friends yet");
		return ZorvaBase.Connect(
			$"friend/{cgi}{ZorvaBase.MakeQuery("friendid", friendId)}{(limited ? ZorvaBase.MakeQuery("max", FRIEND_MAX) : "")}");
	}
}

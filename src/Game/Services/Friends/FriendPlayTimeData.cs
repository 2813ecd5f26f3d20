using java.io;
using zorva.vessa.util;

namespace system.friend.ui;

/// <summary>What the server last told of a friend, by which to know how long he has played since.</summary>
public class FriendPlayTimeData : ISerializable
{
	public string friendId_;
	public int minute_;

	/// <summary>As <see cref="Friend.state_"/>; -1 once he is a friend no more.</summary>
	public int state_;

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteString(os, friendId_);
		StreamUtil.WriteInt(os, minute_);
		StreamUtil.WriteInt(os, state_);
	}

	public void Deserialize(InputStream stream)
	{
		friendId_ = StreamUtil.ReadString(stream);
		minute_ = StreamUtil.ReadInt(stream);
		state_ = StreamUtil.ReadInt(stream);
	}
}

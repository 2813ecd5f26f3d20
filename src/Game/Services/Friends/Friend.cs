using java.io;
using java.net;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace system.friend.ui;

/// <summary>Another player, as the server tells of him.</summary>
public class Friend : ISerializable
{
	/// <summary>He asks to be a friend.</summary>
	public const int STATE_APPLY = 1;

	/// <summary>He hasn't answered yet.</summary>
	public const int STATE_APPLY_WAIT = 2;
	public const int STATE_FRIEND = 3;

	public string friendId_;

	/// <summary>Ends with the mark that keeps it from being translated.</summary>
	public string name_ = "";
	public int state_ = STATE_APPLY;

	/// <summary>How long he has played.</summary>
	public int minute_;

	/// <summary>Means something only to the server.</summary>
	public int updated_;

	public Friend()
	{
	}

	/// <summary>Reads what the server tells: id, name, state, minutes and the rest, with "|" between them. The last ones may be missing.</summary>
	public Friend(string record)
	{
		string[] fields = record.Split('|');
		friendId_ = fields[0];
		if (fields.Length > 1)
			name_ = URLDecoder.Decode(fields[1]);
		if (!name_.EndsWith(Language.CONTROL_MARK))
			name_ += Language.CONTROL_MARK;
		if (fields.Length > 2)
			state_ = int.Parse(fields[2]);
		if (fields.Length > 3)
			minute_ = int.Parse(fields[3]);
		if (fields.Length > 4)
			updated_ = int.Parse(fields[4]);
	}

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteString(os, friendId_);
		StreamUtil.WriteInt(os, state_);
		StreamUtil.WriteInt(os, minute_);
		StreamUtil.WriteInt(os, updated_);
		StreamUtil.WriteString(os, name_);
	}

	public void Deserialize(InputStream stream)
	{
		friendId_ = StreamUtil.ReadString(stream);
		state_ = StreamUtil.ReadInt(stream);
		minute_ = StreamUtil.ReadInt(stream);
		updated_ = StreamUtil.ReadInt(stream);
		name_ = StreamUtil.ReadString(stream);
	}
}

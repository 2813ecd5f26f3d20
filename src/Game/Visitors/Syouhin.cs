using data;
using java.io;
using zorva.vessa.util;

namespace game;

/// <summary>Goods that somebody carries.</summary>
public class Syouhin : ISerializable
{
	// Carried, in use, used. In the last one they would turn into others, but none gets into it.
	public const int STATE_WAIT = 0;
	public const int STATE_NORMAL = 1;
	public const int STATE_USED = 2;
	public const int STATE_CONTINUE = 3;

	public SyouhinData data_;
	public int num_;
	public int state_;

	/// <summary>For goods that are loaded.</summary>
	public Syouhin()
	{
	}

	public Syouhin(SyouhinData data, int num) => (data_, num_) = (data, num);

	public void ChangeState(int state) => state_ = state;

	/// <summary>Are they food?</summary>
	public bool IsTabemono() => data_.IsTabemono();

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, data_.id_);
		StreamUtil.WriteInt(stream, num_);
		StreamUtil.WriteInt(stream, state_);
	}

	/// <summary>Leaves them without a row if that no longer exists.</summary>
	public void Deserialize(InputStream stream)
	{
		data_ = SyouhinData.Find(StreamUtil.ReadInt(stream));
		num_ = StreamUtil.ReadInt(stream);
		state_ = StreamUtil.ReadInt(stream);
	}

	public static Syouhin Read(InputStream stream)
	{
		Syouhin goods = new();
		goods.Deserialize(stream);
		return goods;
	}
}

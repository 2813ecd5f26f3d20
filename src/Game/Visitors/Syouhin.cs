using System;
using data;
using java.io;
using zorva.vessa.util;

namespace game;

/// <summary>Goods that somebody carries.</summary>
public class Syouhin : ISerializable
{
	// Carried, in use, used, or about to turn into other goods.
	public const int STATE_WAIT = 0;
	public const int STATE_NORMAL = 1;
	public const int STATE_USED = 2;
	public const int STATE_CONTINUE = 3;

	/// <summary>Null if the goods are no longer known.</summary>
	public SyouhinData data_;
	public int num_;
	public int state_;

	public Syouhin()
	{
	}

	public Syouhin(SyouhinData data, int num) => (data_, num_) = (data, num);

	public void ChangeState(int state) => state_ = state;

	/// <summary>Are they food?</summary>
	public bool IsTabemono() => throw new NotImplementedException();

	public void Serialize(OutputStream stream) => throw new NotImplementedException();

	public void Deserialize(InputStream stream) => throw new NotImplementedException();
}

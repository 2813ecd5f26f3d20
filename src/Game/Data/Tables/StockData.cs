using System;
using java.io;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>A row of something that the player keeps a number of.</summary>
/// <param name="haveMax">The most that he can keep.</param>
/// <inheritdoc/>
public abstract class StockData<T>(int haveMax) : FindableData<T>
	where T : StockData<T>, new()
{
	[PlayState]
	public int stock_;
	public int haveMax_ = haveMax;

	/// <summary>Taken out by a screen that the player can still cancel.</summary>
	private int _sub_temp;

	public int GetStockNum() => stock_;

	/// <summary>Whoever has some has found it.</summary>
	/// <returns>What there is now.</returns>
	public int AddStockNum(int num)
	{
		ChangeState(STATE_FINDED);
		return stock_ = Math.Min(haveMax_, stock_ + num);
	}

	/// <param name="temp">Does it wait for <see cref="CommitStockNum"/>?</param>
	/// <returns>What there is now.</returns>
	public int SubStockNum(int num, bool temp)
	{
		if (temp)
			_sub_temp += num;
		else
			stock_ = Math.Max(0, stock_ - num);
		return stock_;
	}

	[Obsolete("Nothing in the game calls this.")]
	public void CommitStockNum()
	{
		SubStockNum(_sub_temp, false);
		RollbackStockNum();
	}

	[Obsolete("Nothing in the game calls this.")]
	public void RollbackStockNum() => _sub_temp = 0;

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, stock_);
		StreamUtil.WriteInt(stream, haveMax_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		stock_ = StreamUtil.ReadInt(stream);
		haveMax_ = StreamUtil.ReadInt(stream);
	}
}

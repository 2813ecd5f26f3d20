using System;

namespace data;

// The sites that are there to be laid out. A kind may share the stock of one before it, such as the same site turned round.
public partial class KukakuData
{
	private KukakuData Owner => refId_ != -1 && refId_ < id_ ? data[refId_].Owner : this;

	public int GetStockNum() => Owner.stock_;

	/// <returns>What there is now.</returns>
	public int AddStockNum(int num)
	{
		KukakuData owner = Owner;
		return owner.stock_ = Math.Min(owner.haveMax_, owner.stock_ + num);
	}

	/// <param name="temp">Does it wait for <see cref="CommitStockNum"/>?</param>
	/// <returns>What there is now.</returns>
	public int SubStockNum(int num, bool temp)
	{
		KukakuData owner = Owner;
		if (temp)
		{
			owner.pending_ += num;
			return owner.stock_;
		}
		owner.new_ = false;
		return owner.stock_ = Math.Max(0, owner.stock_ - num);
	}

	[Obsolete("Nothing in the game calls this.")]
	public void CommitStockNum()
	{
		if (Owner.pending_ != 0)
			SubStockNum(Owner.pending_, false);
		RollbackStockNum();
	}

	[Obsolete("Nothing in the game calls this.")]
	public void RollbackStockNum() => Owner.pending_ = 0;
}

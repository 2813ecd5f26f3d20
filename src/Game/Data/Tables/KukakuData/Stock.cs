using System;

namespace data;

// Those that are there to be laid out. Some kinds share the stock of another.
public partial class KukakuData
{
	public int GetStockNum() => throw new NotImplementedException();

	/// <returns>What there is now.</returns>
	public int AddStockNum(int num) => throw new NotImplementedException();

	/// <param name="temp">Does it wait for <see cref="CommitStockNum"/>?</param>
	/// <returns>What there is now.</returns>
	public int SubStockNum(int num, bool temp) => throw new NotImplementedException();

	public void CommitStockNum() => throw new NotImplementedException();

	public void RollbackStockNum() => throw new NotImplementedException();
}

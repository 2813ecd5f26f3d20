using System;
using System.Collections.Generic;
using data;

namespace map;

// What a shelf of the shop holds and sells.
public partial class Building
{
	// What it took, and how many pieces it sold.
	public int salesMonth_;
	public int salesYear_;
	public int salesNumMonth_;
	public int salesNumYear_;

	/// <summary>Which of its three parts a register or a counter shows.</summary>
	public int reziId_;

	/// <summary>The goods on a shelf, or null.</summary>
	public UrimonoData urimono_;
	public int zaikoNum;

	/// <summary>More was ordered.</summary>
	public bool shiire_;

	/// <summary>How many pieces a shelf has room for.</summary>
	public int GetZaikoMax() => throw new NotImplementedException();

	public void SetZaiko(int value) => throw new NotImplementedException();

	/// <returns>What there is now.</returns>
	public int AddZaiko(int add) => throw new NotImplementedException();

	/// <returns>What there is now.</returns>
	public int SubZaiko(int sub) => throw new NotImplementedException();

	/// <summary>What it costs to fill it.</summary>
	public int GetShiireMoney() => throw new NotImplementedException();

	public List<SyouhinData> GetSyouhinDataList() => throw new NotImplementedException();
}

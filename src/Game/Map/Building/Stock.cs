using System;
using System.Collections.Generic;
using data;
using ui;

namespace map;

// What a shelf of the shop holds and sells.
public partial class Building
{
	// What it took, and how many pieces it sold.
	public int salesMonth_;
	public int salesYear_;
	public int salesNumMonth_;
	public int salesNumYear_;

	/// <summary>The goods on a shelf, or null.</summary>
	public UrimonoData urimono_;
	public int zaikoNum;

	/// <summary>Were more goods ordered?</summary>
	public bool shiire_;

	/// <summary>Which of its three clerks a register or a counter has. It depends on the place.</summary>
	public int reziId_ => AppData.GetVariant(xi_, yi_, CLERKS);

	private bool IsShelf => Model?.category_ == ChipModel.CATEGORY_03;

	/// <summary>How many pieces a shelf has room for.</summary>
	public int GetZaikoMax()
	{
		if (!IsShelf || urimono_ == null)
			return 0;
		int max = urimono_.GetZaikoMax() + map_.GetZaikoUp();
		foreach (CombinationInfo info in combinations_)
			max += info.GetBonus(CombinationData.CHIP_PARAM_TYPE6);
		return max;
	}

	/// <summary>
	/// A new shelf is full at once with goods of which nobody has bought any yet. All others come at the end of the month, and are paid
	/// for then.
	/// </summary>
	public bool IsFullWith(UrimonoData goods) => urimono_ == null && goods.HanbaiKousuu == 0;

	public void SetZaiko(int value)
	{
		if (IsShelf && urimono_ != null)
			zaikoNum = Math.Clamp(value, 0, GetZaikoMax());
	}

	/// <returns>What there is now.</returns>
	public int AddZaiko(int add)
	{
		SetZaiko(zaikoNum + add);
		return IsShelf && urimono_ != null ? zaikoNum : 0;
	}

	/// <returns>What there is now.</returns>
	public int SubZaiko(int sub) => AddZaiko(-sub);

	/// <summary>What the shop pays for one piece.</summary>
	public int GetShiireMoney() => urimono_?.GetShiireMoney() ?? 0;

	public List<SyouhinData> GetSyouhinDataList() => Model.GetSyouhinList();

	/// <summary>What is sold out can be seen to be so.</summary>
	private void ShowStock()
	{
		if (!IsShelf || Model.type_ is ChipModel.TYPE_REZI or ChipModel.TYPE_SERVICE_COUNTER or ChipModel.TYPE_SYOUHIN_TANA)
			return;
		if (urimono_ != null)
			zaikoNum = Math.Min(zaikoNum, GetZaikoMax());
		bool isSoldOut = zaikoNum == 0;
		if (Model.Check(ChipModel.FLAG_TANA))
			SetFrame(Core.GetRotationFrame(GetRotation()) + (isSoldOut ? 1 : 0), false);
		else if (FindObject(0) is { } goods)
			goods.Show = !isSoldOut;
	}
}

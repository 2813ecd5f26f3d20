using System;
using System.Linq;
using data;
using game;
using main;
using zorva.vessa.type;

namespace map;

// Figures about the map. Facilities count where they stand on bought land, by their anchors.
public partial class GameMap
{
	/// <summary>The sum of a parameter over the camp.</summary>
	/// <param name="p">One of <c>ChipModel.PARAM*</c>.</param>
	public int GetParam(int p)
	{
		int total = MyConfig.MAP_COUNT_STOP != 0 ? COUNT_STOP : 0;
		foreach (Building b in buildings_)
			if (IsOnBoughtLand(b) && b.Model.IsCount())
				total += b.GetParam(p, false, true);
		if (p == ChipModel.PARAM3)
			foreach (Kukaku plot in KukakuList)
				total += plot.data_.izihi_;
		if (p == ChipModel.PARAM0)
			foreach (ZissekiData achievement in ZissekiData.data)
				if (achievement is { state_: ZissekiData.STATE_CLEAR })
					total += achievement.ninnki_;
		return total;
	}

	/// <summary>What the facilities around a site would bring it.</summary>
	/// <param name="rotation">0 unless it is turned.</param>
	[Obsolete("Nothing in the game calls this. Map/Kukaku/Parameters.cs adds up what is around a site.")]
	public int GetParam(int xi, int yi, KukakuData kukaku, int p, int rotation)
	{
		(int width, int height) = (kukaku.GetWidthNum(), kukaku.GetHeightNum());
		if (rotation != 0)
			(width, height) = (height, width);
		int range = kukaku.kukakuKoukaRange_;
		Rect area = new(xi - width - range + 1, yi - height - range + 1, width + 2 * range - 1, height + 2 * range - 1);
		int total = 0;
		foreach (Building b in apdat_.GetAroundBuilding(this, area))
			if (b.Model.IsCount())
				total += b.GetParam(p, false, true);
		return total;
	}

	public int GetNinnki() => GetParam(ChipModel.PARAM0);

	/// <summary>By how many pieces every shelf holds more.</summary>
	public int GetZaikoUp() => stockBonus_ ??= STOCK_BONUS * GetBuildingList2(ChipModel.TYPE_ZAIKOUP).Count;

	public int GetBuildingNum(int modelId) => GetBuildingList(modelId).Count;

	public int GetBuildingNum(ChipModel model) => GetBuildingNum(model.id_);

	/// <summary>How many facilities there are that count for the camp.</summary>
	public int GetAllBuildingNum() => buildings_.Count(b => IsOnBoughtLand(b) && b.Model.IsCount());

	/// <summary>How many sites of a kind there are.</summary>
	public int GetKukakuNum(KukakuData kukaku)
	{
		int number = 0;
		foreach (Kukaku plot in KukakuList)
			if (plot.data_ == kukaku)
				number++;
		return number;
	}

	/// <summary>The land in cells.</summary>
	public int GetTochiMenseki() => (CurrentLot[2] - CurrentLot[0] + 1) * (CurrentLot[3] - CurrentLot[1] + 1);

	/// <summary>The highest fee of a site.</summary>
	public int GetSaikouSyukuhakuPrice()
	{
		int highest = 0;
		foreach (Kukaku plot in KukakuList)
			highest = Math.Max(highest, plot.GetSyukuhakuRyoukin());
		return highest;
	}

	/// <summary>Keeps the highest fee that any site has ever had.</summary>
	public void UpdateHighestFee() => S.SyukuhakuRyoukinSaikou = Math.Max(S.SyukuhakuRyoukinSaikou, GetSaikouSyukuhakuPrice());

	/// <summary>What all facilities took this month, wherever they stand.</summary>
	public int GetSalesMoney()
	{
		int total = 0;
		foreach (Building b in buildings_)
			total += b.salesMonth_;
		return total;
	}

	/// <summary>All cells that may be used, with the last column and row as its ends.</summary>
	public Rect GetLot() => new(MARGIN, MARGIN, Width - 1 - 2 * MARGIN, Height - 1 - 2 * MARGIN);

	/// <summary>The floor of the shop that can be built on.</summary>
	public Rect GetRezidentRect() => SHOP_BUILD_LOT_INFO[PurchaseLotCount] is [var left, var top, var right, var bottom]
		? new Rect(left, top, right - left + 1, bottom - top + 1)
		: default;

	/// <summary>Does a cell belong to the invited guest's site?</summary>
	public bool IsSyoutaiKukaku(MapChip chip) => syoutaiKukaku_ != null && chip.GetKukaku() == syoutaiKukaku_;
}

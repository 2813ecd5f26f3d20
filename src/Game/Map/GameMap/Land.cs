using System;
using System.Linq;
using data;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace map;

// The land is bought piece by piece, each a rectangle around the one before.
public partial class GameMap
{
	/// <summary>Columns and rows at each side of the map that nobody can ever use.</summary>
	private const int MARGIN = 2;

	/// <summary>Games that began before this version have larger pieces of land.</summary>
	private const int SMALL_PIECES_VERSION = 5;

	// The first column and row of each piece, and its last.
	public static readonly int[][] CAMP_PIECES =
	[
		[22, 20, 39, 39], [18, 14, 39, 39], [14, 14, 39, 39], [10, 14, 39, 39],
		[10, 8, 39, 39], [6, 8, 39, 39], [2, 8, 39, 39], [2, 2, 39, 39],
	];
	private static readonly int[][] LARGE_CAMP_PIECES =
		[[22, 20, 39, 39], [18, 14, 39, 39], [10, 14, 39, 39], [10, 8, 39, 39], [2, 8, 39, 39], [2, 2, 39, 39]];
	public static readonly int[][] SHOP_PIECES =
		[[12, 12, 28, 28], [10, 10, 28, 28], [8, 8, 28, 28], [6, 6, 28, 28], [4, 4, 28, 28], [2, 2, 28, 28]];
	private static readonly int[][] SHOP_FLOORS =
		[[14, 14, 23, 23], [12, 12, 23, 23], [10, 10, 23, 23], [8, 8, 23, 23], [6, 6, 23, 23], [4, 4, 23, 23]];
	private static readonly int[][] SHOP_BUILD_FLOORS =
		[[14, 14, 22, 22], [12, 12, 22, 22], [10, 10, 22, 22], [8, 8, 22, 22], [6, 6, 22, 22], [4, 4, 22, 22]];

	/// <summary>The land by the number of purchases: its first column and row, and its last.</summary>
	public int[][] LOT_INFO = [];

	// The shop's floor by the number of purchases: what can be built on, and all of it.
	public int[][] SHOP_BUILD_LOT_INFO = [];
	public int[][] SHOP_LOT_INFO = [];

	/// <summary>Where visitors come in. It stays the same as long as it stands.</summary>
	private Building entrance_;

	/// <summary>How many pieces were bought.</summary>
	public int PurchaseLotCount { get; set; }

	/// <summary>Which cells can be reached from the entrance, by row and column.</summary>
	public bool[][] Way { get; set; }

	/// <summary>The bought land.</summary>
	private int[] CurrentLot => LOT_INFO[Math.Min(PurchaseLotCount, LOT_INFO.Length - 1)];

	/// <summary>Is a cell bought land?</summary>
	public bool CheckLot2(int xi, int yi) => IsBought(LOT_INFO, xi, yi);

	/// <summary>Is a cell bought floor of the shop?</summary>
	public bool CheckShopLot(int xi, int yi) => IsBought(SHOP_LOT_INFO, xi, yi);

	/// <summary>Can a cell ever be bought?</summary>
	public bool CheckLotLimit(int xi, int yi) => CheckLot(xi, yi) && IsInside(LOT_INFO[^1], xi, yi);

	/// <summary>How many columns and rows lie between a cell and the near corner of the bought land.</summary>
	internal int GetDistanceToCorner(int xi, int yi) => CurrentLot[2] - xi + CurrentLot[3] - yi;

	/// <summary>Buys the next piece of land. What stands there becomes known, and helps its neighbours on both sides of the old border.</summary>
	public void PurchaseLot()
	{
		if (PurchaseLotCount + 1 >= LOT_INFO.Length)
			return;
		PurchaseLotCount++;
		UpdateViewRange();
		UpdateWay();
		foreach (Building b in buildings_)
			if (!IsShop && IsOnBoughtLand(b) && b.Model.state_ != ChipModel.STATE_FINDED && Way[b.yi_][b.xi_])
				b.Model.ChangeState(ChipModel.STATE_FINDED);
		foreach (Building b in buildings_)
			b.FindCombinations(null, false, null);
		ClearCacheValue();
	}

	/// <summary>Finds anew which cells can be reached from the entrance.</summary>
	public void UpdateWay()
	{
		if (entrance_ is null or { IsDisposed: true })
			entrance_ = GetBuildingList(ChipModel.ID_DEIRIGUCHI).MaxBy(static b => (b.yi_, b.xi_)) ?? entrance_;
		Way = entrance_ == null ? ArrayUtil.MakeArray<bool[][]>(Height, Width) : Route.GetWay(entrance_.xi_, entrance_.yi_, Way);
	}

	/// <summary>Marks the cells that may be used, and finds the pieces of land.</summary>
	private void SetUpLand()
	{
		Lot.Clear();
		for (int yi = MARGIN; yi < Height - MARGIN; yi++)
			for (int xi = MARGIN; xi < Width - MARGIN; xi++)
				Lot[xi, yi] = true;
		if (IsShop)
		{
			LOT_INFO = AddRest(SHOP_PIECES);
			SHOP_LOT_INFO = AddRest(SHOP_FLOORS)[..LOT_INFO.Length];
			SHOP_BUILD_LOT_INFO = AddRest(SHOP_BUILD_FLOORS)[..LOT_INFO.Length];
		}
		else
			LOT_INFO = AddRest(S.NewsavedataVersion >= SMALL_PIECES_VERSION ? CAMP_PIECES : LARGE_CAMP_PIECES);
		PurchaseLotCount = Math.Clamp(PurchaseLotCount, 0, LOT_INFO.Length - 1);
	}

	/// <summary>The last piece is all that may be used, unless there is nothing left to buy.</summary>
	private int[][] AddRest(int[][] pieces)
	{
		int[] rest = [MARGIN, MARGIN, Width - 1 - MARGIN, Height - 1 - MARGIN];
		int[] last = pieces[^1];
		return rest[0] < last[0] || rest[1] < last[1] || rest[2] > last[2] || rest[3] > last[3] ? [.. pieces, rest] : pieces;
	}

	private bool IsBought(int[][] pieces, int xi, int yi) =>
		CheckLot(xi, yi) && (PurchaseLotCount >= pieces.Length || IsInside(pieces[PurchaseLotCount], xi, yi));

	private static bool IsInside(int[] piece, int xi, int yi) =>
		AppData.CheckLot(xi, yi, piece[0], piece[1], piece[2], piece[3], 0);

	/// <summary>Is a cell inside a rectangle whose right and bottom are its last column and row?</summary>
	internal static bool IsInside(Rect area, int xi, int yi) =>
		AppData.CheckLot(xi, yi, area.Left, area.Top, area.Right, area.Bottom, 0);
}

using System;

namespace map;

// The land is bought piece by piece, each a rectangle around the one before.
public partial class GameMap
{
	/// <summary>The land by the number of purchases: its first column and row, and its last.</summary>
	public int[][] LOT_INFO = [];

	// The same of the shop: the floor that can be built on, and all of the floor.
	public int[][] SHOP_BUILD_LOT_INFO = [];
	public int[][] SHOP_LOT_INFO = [];

	/// <summary>How many pieces were bought.</summary>
	public int PurchaseLotCount { get; set; }

	/// <summary>Which cells can be reached from the entrance, by row and column.</summary>
	public bool[][] Way { get; set; }

	/// <summary>Is a cell bought land?</summary>
	public bool CheckLot2(int xi, int yi) => throw new NotImplementedException();

	/// <summary>Is a cell bought floor of the shop?</summary>
	public bool CheckShopLot(int xi, int yi) => throw new NotImplementedException();

	/// <summary>Can a cell ever be bought?</summary>
	public bool CheckLotLimit(int xi, int yi) => throw new NotImplementedException();

	/// <summary>Buys the next piece of land.</summary>
	public void PurchaseLot() => throw new NotImplementedException();

	/// <summary>Finds anew which cells can be reached from the entrance.</summary>
	public void UpdateWay() => throw new NotImplementedException();
}

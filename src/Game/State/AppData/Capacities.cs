using System;

namespace ui;

// How many may come at a time.
public partial class AppData
{
	/// <summary>Groups that stay overnight.</summary>
	public int GetSyukuhakuMaxNum() => throw new NotImplementedException();

	/// <summary>Groups that leave the same day.</summary>
	public int GetHigaeriMaxNum() => throw new NotImplementedException();

	/// <summary>Customers of the shop.</summary>
	public int GetShopMaxNum() => throw new NotImplementedException();

	/// <summary>The tents on the camp, with those that are being put up.</summary>
	public int GetTentBuildingNum() => throw new NotImplementedException();

	/// <summary>What the upkeep of the camp and the shop costs in a month.</summary>
	public int GetTotalIzihi() => throw new NotImplementedException();
}

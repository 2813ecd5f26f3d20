using System;

namespace ui;

// What follows from a game that has just begun or been loaded.
public partial class AppData
{
	/// <summary>Has the shop closed for the night?</summary>
	public bool closeShop_;

	public void InitData() => throw new NotImplementedException();

	/// <summary>Loads the pictures of the map as it looks in this season.</summary>
	public void LoadSeasonResource() => throw new NotImplementedException();

	/// <summary>Has the shop closed for the night?</summary>
	public bool CheckCloseShop() => throw new NotImplementedException();
}

using System;

namespace map;

// What the game adds when a map was loaded.
public partial class GameMap
{
	/// <summary>The width and the height of a cell's picture. They hold for both maps.</summary>
	public static new int SIZE_W { get; private set; }
	public static new int SIZE_H { get; private set; }

	// From one cell to the next on the screen.
	public static int STEP_X => SIZE_W / 2;
	public static int STEP_Y => (SIZE_H + 1) / 2;

	public override void OnLoaded() => throw new NotImplementedException();

	public override void OnSetup(int stage) => throw new NotImplementedException();

	public override void UpdateViewRange() => throw new NotImplementedException();
}

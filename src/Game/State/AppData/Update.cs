using System;

namespace ui;

// A step of the game.
public partial class AppData
{
	/// <param name="frame">The counter of the screen that is open.</param>
	public void Update(int frame) => throw new NotImplementedException();
}

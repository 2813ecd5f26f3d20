using System;

namespace ui;

public partial class AppData
{
	/// <summary>Moves the clock on, with all that happens at the ends of hours, months, seasons and years.</summary>
	/// <param name="add">In milliseconds of the game.</param>
	public void ProgressTime(int add) => throw new NotImplementedException();

	/// <summary>Does the shop buy goods for all its shelves at the end of this month?</summary>
	public bool IsShiireMonth() => GetGameCalendar().Month is 2 or 5 or 8 or 11;
}

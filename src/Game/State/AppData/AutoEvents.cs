using System;

namespace ui;

// Much of the story lies in the tables: rows that are found, and goals that are reached, when their conditions hold.
public partial class AppData
{
	/// <summary>Achievements whose reward waits to be taken, as far as they were counted.</summary>
	public int _zisseki_count;

	/// <summary>Looks at the conditions of some rows. Comes once in each frame.</summary>
	public void CheckAutoEvents() => throw new NotImplementedException();
}

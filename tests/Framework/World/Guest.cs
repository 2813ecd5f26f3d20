using System.Collections.Generic;
using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests.World;

/// <summary>A walker who does what his tasks say.</summary>
internal sealed class Guest : MapObject
{
	/// <summary>Leaves the building that he has used.</summary>
	public static readonly Id LEAVE = new(30000);

	public Guest(ZvMap map, int xi, int yi)
		: base(map, (walker, handler) => new MapTaskController(walker, handler))
	{
		Position = map.GetCellCenter(xi, yi);
		map.World.Add(this);
	}

	/// <summary>What he was told of the cells that he came over.</summary>
	public List<int[]> Passed { get; } = [];

	/// <summary>How often he has used a building.</summary>
	public int Uses { get; private set; }

	public override bool DoTask(TaskController controller, Task task, out bool finish)
	{
		finish = true;
		if (task.Id != LEAVE)
			return false;
		Uses += targetNodeArrived_ ? 1 : 0;
		ClearQueue();
		return true;
	}

	public override void OnUpdate() => task_.Update();

	public override void OnPassageHook(int[] args) => Passed.Add(args);

	/// <summary>Lets him go on until he has nothing to do, and returns the cells that he came over.</summary>
	public List<(int Xi, int Yi)> Finish()
	{
		List<(int, int)> cells = [];
		for (int update = 0; !task_.Empty && update < 2000; update++)
		{
			Update();
			Location loc = GetLocation();
			if (cells.Count == 0 || cells[^1] != (loc.Xi, loc.Yi))
				cells.Add((loc.Xi, loc.Yi));
		}
		return cells;
	}
}

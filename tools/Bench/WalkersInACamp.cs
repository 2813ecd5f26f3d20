using System;
using System.Diagnostics;
using System.Linq;
using Tests.Camp;
using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Bench;

/// <summary>
/// An update of a large camp in which 300 walkers look for ways, queue and use buildings, against the millisecond that it may
/// take on average. One in which nobody looks for a new way must take no memory.
/// </summary>
internal sealed class WalkersInACamp : LargeCamp
{
	private const int WALKERS = 300;
	private const int UPDATES = 2000;
	private const int WARM_UP = 1000;

	public override string Name => "walkers-in-a-camp";
	public override double Limit => 1;

	protected override double Measure(CampMap map)
	{
		ZvBuilding[] goals = [.. map.buildings_.Where(building => building.GetUsageNodeNum(0) > 0)];
		Random random = new(1);
		for (int i = 0; i < WALKERS; i++)
			map.World.Add(new Walker(map, goals, random));
		long least = long.MaxValue;
		Stopwatch clock = new();
		for (int update = 0; update < WARM_UP + UPDATES; update++)
		{
			if (update == WARM_UP)
				clock.Restart();
			long before = GC.GetAllocatedBytesForCurrentThread();
			map.World.Update(true);
			if (update >= WARM_UP)
				least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
		}
		clock.Stop();
		return least == 0
			? clock.Elapsed.TotalMilliseconds / UPDATES
			: throw new InvalidOperationException($"{Name}: an update takes {least} bytes of memory");
	}

	/// <summary>Somebody who uses one building after the other.</summary>
	private sealed class Walker : MapObject
	{
		private static readonly Id choose_ = new(30000);

		private readonly ZvBuilding[] goals_;
		private readonly Random random_;

		public Walker(CampMap map, ZvBuilding[] goals, Random random)
			: base(map, (walker, handler) => new MapTaskController(walker, handler))
		{
			(goals_, random_) = (goals, random);
			Position = map.GetCellCenter(random.Next(map.Width), random.Next(map.Height));
			task_.Add(new Task(choose_, []));
		}

		public override void OnUpdate() => task_.Update();

		public override bool DoTask(TaskController controller, Task task, out bool finish)
		{
			finish = true;
			if (task.Id != choose_)
				return false;
			ClearQueue();
			task_.AddQueue(goals_[random_.Next(goals_.Length)], 0, -1);
			task_.AddWait(random_.Next(100, 300));
			task_.Add(new Task(choose_, []));
			return true;
		}
	}
}

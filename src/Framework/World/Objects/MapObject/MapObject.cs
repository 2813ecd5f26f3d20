using System;
using zorva.framework.map.route;
using zorva.framework.map.script;
using zorva.framework.world.objects;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>A walker on a map. It finds its ways, does what its tasks say, and knows its own place at a building.</summary>
public partial class MapObject : WorldObject
{
	private const int NONE = -1;

	public int dir_;
	public RouteGroup routeGroup_ = new([0]);

	/// <summary>What it has to do; null for nothing ever.</summary>
	public MapTaskController task_;

	/// <param name="makeTasks">Makes its tasks from the walker and its <see cref="DoTask"/>; null for none.</param>
	public MapObject(
		ZvMap map, Func<MapObject, TaskController.DoTaskDelegate, MapTaskController> makeTasks = null, Flags flag = Flags.All)
		: base(flag)
	{
		Map = map;
		task_ = makeTasks?.Invoke(this, DoTask);
	}

	/// <summary>How far walkers go in an update unless they say otherwise, in dots of the world.</summary>
	public static float DEFAULT_MOVE_SPEED { get; set; } = 2.23f;

	public ZvMap Map { get; set; }

	/// <summary>Is asked first about every step of a task.</summary>
	/// <param name="finish">Does the step end the task? Counts only when the result is true.</param>
	/// <returns>False to leave the task to those who know its kind.</returns>
	public virtual bool DoTask(TaskController controller, Task task, out bool finish)
	{
		finish = true;
		return false;
	}

	/// <summary>Called when it has come over cells that <see cref="AddPassageHook"/> named.</summary>
	public virtual void OnPassageHook(int[] args)
	{
	}
}

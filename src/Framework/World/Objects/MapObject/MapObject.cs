using System;
using System.Collections.Generic;
using zorva.framework.map.route;
using zorva.framework.map.script;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.objects;

/// <summary>A walker on a map. It finds its ways, does what its tasks say, and knows its own place at a building.</summary>
public partial class MapObject : WorldObject
{
	/// <summary>Where it looks: one of <see cref="Dir"/>.</summary>
	public int dir_;
	public RouteGroup routeGroup_ = new([0]);

	/// <summary>What it has to do; null for nothing ever.</summary>
	public MapTaskController task_;

	private readonly List<PassageHook> passageHooks_ = [];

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

	/// <summary>
	/// Does it go round whoever stands where its way begins or ends, and rather on in the direction in which it looks? Those who go
	/// somewhere together don't, or each of them would find another way.
	/// </summary>
	public virtual bool GoesAlone => true;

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

	/// <summary>Has <see cref="OnPassageHook"/> called once, when it first stands on one of some cells.</summary>
	/// <param name="delay">How many updates later.</param>
	public void AddPassageHook(ZvMapChip[] chips, int delay, int[] args) =>
		passageHooks_.Add(new PassageHook { mapchips_ = chips, delay_ = delay, args_ = args });

	/// <summary>Forgets what it has to do when its building is gone.</summary>
	public override void PreUpdate()
	{
		if (GetQueue().Target is not { IsDisposed: true })
			return;
		ClearQueue();
		task_?.Clear();
	}

	public override void PostUpdate()
	{
		RunPassageHooks();
		Follow();
		RecordPosition();
		PassDoors();
	}

	public override float GetMoveSpeed() => DEFAULT_MOVE_SPEED;

	/// <summary>Turns towards a point, and goes there.</summary>
	public override bool Move(float x, float y, float rapid)
	{
		int dir = GetDirect(x - Position.X, y - Position.Y);
		if (dir != -1)
			dir_ = dir;
		return base.Move(x, y, rapid);
	}

	public override int GetDirect(float vx, float vy) => Map.GetDirect(vx, vy);

	public override float GetDepth() => Map.GetDepthPosition(Position);

	public override PointF GetScreenPosition() =>
		World.GetScreenPosition(Position.X, Position.Y - Position.H - GetFloorHeight());

	public override PointF GetFukidashiPosition() => Position with { H = Position.H + GetFloorHeight() };

	public override string ToString() => $"{base.ToString()} task={task_?.First?.ToString() ?? "null"}";

	internal void ClearPassageHooks() => passageHooks_.Clear();

	private void RunPassageHooks()
	{
		for (int i = 0; i < passageHooks_.Count;)
		{
			PassageHook hook = passageHooks_[i];
			hook.run_ |= IsOn(hook.mapchips_);
			if (!hook.run_ || hook.delay_-- > 0)
			{
				i++;
				continue;
			}
			OnPassageHook(hook.args_);
			passageHooks_.Remove(hook);
		}
	}

	private bool IsOn(ZvMapChip[] chips)
	{
		Location loc = GetLocation();
		foreach (ZvMapChip chip in chips)
			if ((chip.Xi, chip.Yi) == (loc.Xi, loc.Yi))
				return true;
		return false;
	}

	/// <summary>Cells that it will come over.</summary>
	public class PassageHook
	{
		public ZvMapChip[] mapchips_;

		/// <summary>Updates until it is told of that.</summary>
		public int delay_;
		public int[] args_;

		/// <summary>Has it been there?</summary>
		public bool run_;
	}
}

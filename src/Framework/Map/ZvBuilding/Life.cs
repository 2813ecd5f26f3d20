using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>How a building comes to stand on the map, moves and goes.</summary>
public partial class ZvBuilding
{
	/// <summary>Called first when it is finished.</summary>
	public virtual void OnBuildEnd()
	{
	}

	/// <summary>Called before it moves or turns.</summary>
	public virtual void OnReplaceBegin(int xi, int yi, int frame)
	{
	}

	public virtual void OnReplaceEnd()
	{
	}

	/// <summary>Called first when it goes.</summary>
	public virtual void OnDestructEnd()
	{
	}

	/// <summary>It is finished.</summary>
	public void BuildEnd()
	{
		OnBuildEnd();
		CommonControl.DoEvent(ZvCommonControl.EVT_BUILD_FINISH, ModelId, "b", this);
		foreach (ZvMapChip[] row in Mapchips)
			foreach (ZvMapChip chip in row)
				chip.BuildEnd(false);
		if (!Map.IsLoaded)
			return;
		UpdateNeighborCost();
		UpdateAroundInfluence();
	}

	/// <summary>Takes it off the map. Walkers who were bound for it think of something else.</summary>
	public void DestructEnd()
	{
		OnDestructEnd();
		foreach (MapObject walker in Map.World.GetObjects<MapObject>())
		{
			if (!IsGoalOf(walker))
				continue;
			walker.ClearQueue();
			walker.task_.Clear();
		}
		CommonControl.DoEvent(ZvCommonControl.EVT_BUILD_DESTRUCT, ModelId, "b", this);
		SetBuilding(null);
		FukidashiObject = null;
		IsDisposed = true;
		Map.RemoveBuilding(this);
		Map.RemoveDoors(this);
	}

	/// <summary>Moves and turns it. Walkers who wait for it leave; those who are on their way to it go to its new place.</summary>
	public void Replace(int xi, int yi, int frame)
	{
		// Fails before anything changes when it doesn't fit on the map there.
		Map.GetFootprint(Core.GetSize(frame), xi, yi);
		OnReplaceBegin(xi, yi, frame);
		ClearQueue();
		foreach (MapObject walker in Map.World.GetObjects<MapObject>())
			foreach (Task task in walker.task_?.SearchAll(MapTaskController.ID_QUEUE) ?? [])
				if (new QueueTask(task) is var queue && IsGoalOf(queue))
					queue.Building = new Location(xi, yi, 0);
		SetBuilding(null);
		Map.RemoveDoors(this);
		(xi_, yi_) = (xi, yi);
		if (!SetModelId(ModelId, frame))
			MakeOuterQueue();
		TakeCells();
		balloon_.Move(GetFukidashiPosition());
		OnReplaceEnd();
	}

	/// <summary>Sends all away who use it or wait for it.</summary>
	public void ClearQueue()
	{
		foreach (MapObject walker in GetQueueObjects(true))
		{
			walker.task_?.Clear();
			walker.ClearQueue();
		}
	}

	private bool IsGoalOf(MapObject walker)
	{
		foreach (Task task in walker.task_?.SearchAll(MapTaskController.ID_QUEUE) ?? [])
			if (IsGoalOf(new QueueTask(task)))
				return true;
		return false;
	}

	private bool IsGoalOf(QueueTask queue) => (queue.Model, queue.Building.Xi, queue.Building.Yi) == (ModelId, xi_, yi_);
}

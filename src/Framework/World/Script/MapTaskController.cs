using zorva.framework.map.objects;
using zorva.framework.world.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.script;

/// <summary>What a walker has to do.</summary>
public class MapTaskController(MapObject obj, TaskController.DoTaskDelegate method) : WorldTaskController(obj, method)
{
	/// <summary>Queue at a building: its model, column and row, and the group of its places.</summary>
	public static readonly Id ID_QUEUE = new(20001);

	/// <summary>Will the walker queue at a building?</summary>
	/// <param name="group">-1 for any.</param>
	public bool SearchQueue(ZvBuilding building, int group)
	{
		foreach (Task task in SearchAll(ID_QUEUE))
			if ((group == -1 || task[3] == group) && obj.Map.GetChipFromLocation(task[1], task[2])?.Building == building)
				return true;
		return false;
	}
}

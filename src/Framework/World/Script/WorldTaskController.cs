using zorva.framework.world.objects;
using zorva.vessa.util;

namespace zorva.framework.world.script;

/// <summary>What an object of a world has to do.</summary>
public class WorldTaskController(WorldObject obj, TaskController.DoTaskDelegate method) : TaskController(method)
{
	protected WorldObject Owner { get; } = obj;
}

using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.util;

namespace game;

/// <summary>What somebody on a map has to do.</summary>
public partial class HumanTask(MapObject obj, TaskController.DoTaskDelegate method) : MapTaskController(obj, method)
{
}

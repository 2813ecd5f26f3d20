using zorva.vessa.util;

namespace zorva.framework.world.script;

/// <summary>What an object of a world has to do.</summary>
public class WorldTaskController(TaskController.DoTaskDelegate method) : TaskController(method);

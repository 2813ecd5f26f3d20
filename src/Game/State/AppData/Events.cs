using System;
using zorva.framework.script;

namespace ui;

// The story.
public partial class AppData
{
	/// <summary>Runs an event. A number that no event has does nothing.</summary>
	/// <param name="args">What its texts have in their slots, with tabs between; null for the name of the camp.</param>
	/// <param name="argi">What its script reaches as $0, $1 and so on.</param>
	public void ExecEvent(int id, string args, int[] argi) => throw new NotImplementedException();

	/// <summary>Has an event run?</summary>
	public bool CheckAlreadyEvent(int id) => throw new NotImplementedException();

	/// <summary>The event that a script belongs to, or -1.</summary>
	public int GetDelayId(ScriptData script) => throw new NotImplementedException();
}

/*
 * Keeps which script line is running: Run sets it through SetCurrent before each line, and
 * RunWithin restores the outer script's state afterwards, even on an exception.
 */
using zorva.framework.formula;

namespace zorva.framework.script;

public static partial class ScriptEngine
{
	/// <summary>The line that runs now, for the properties in it.</summary>
	public static class Current
	{
		/// <summary>
		/// With the null script here, Controller's Pause and Retry do nothing.
		/// </summary>
		private static readonly State NONE = new(null, null, null, -1);

		/// <summary>
		/// A lone Return line without an afterScript is calculated without setting this, so the
		/// caller's state stays visible.
		/// </summary>
		internal static State State_ = NONE;

		public static ScriptData Script => State_.Script;
		public static int Line => State_.Line;
		public static FormulaArgs Args => State_.Args;
		public static int[] Argi => State_.Argi;

		public static void Reset() => State_ = NONE;

		internal readonly record struct State(ScriptData Script, FormulaArgs Args, int[] Argi, int Line);
	}
}

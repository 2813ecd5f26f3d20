namespace zorva.framework.script;

public static partial class ScriptEngine
{
	/// <summary>What a property can do with the script that calls it.</summary>
	public static class Controller
	{
		/// <summary>Lets the script go on so many updates later. Does nothing, and returns null, in its last line.</summary>
		public static DelayScript Pause(int waitFrames = 0)
		{
			if (Current.Script is not { Codes: var codes })
				return null;
			int next = GetNextLine(codes, Current.Line);
			return next < codes.Length ? Wait(next, waitFrames) : null;
		}

		/// <summary>Runs the line once more so many updates later.</summary>
		public static void Retry(int waitFrames)
		{
			if (Current.Script != null)
				Wait(Current.Line, waitFrames);
		}

		private static DelayScript Wait(int line, int frames) =>
			pauseRequest_ = Add(new DelayScript(Current.Script, Current.Args, Current.Argi, line) { wait_ = frames });
	}
}

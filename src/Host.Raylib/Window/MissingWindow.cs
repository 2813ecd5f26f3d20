using System;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>
/// Tells a player why no window opens. Raylib only writes that into its log, and then crashes, so the program has to end when it
/// comes there.
/// </summary>
internal static unsafe class MissingWindow
{
	private const string NO_DISPLAY = "There is no display to play on. Please start the game from a desktop.";
	private const string NO_OPENGL =
		"The game cannot open a window. It needs a display with OpenGL 3.3: a newer driver for the graphics card may help.";

	/// <summary>What the log says, and what that means. The numbers are about the version of OpenGL and the context.</summary>
	private static readonly (string Log, string Message)[] reasons_ =
	[
		("GLFW: Failed to initialize", NO_DISPLAY),
		("GLFW: Error: 65542", NO_OPENGL), ("GLFW: Error: 65543", NO_OPENGL), ("GLFW: Error: 65545", NO_OPENGL),
	];

	/// <summary>Listens while a window is opened.</summary>
	public static void Watch(Action open)
	{
		SetTraceLogLevel(TraceLogLevel.Warning);
		SetTraceLogCallback(&Listen);
		open();
		SetTraceLogCallback(null);
		SetTraceLogLevel(TraceLogLevel.Error);
	}

	[UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
	private static void Listen(int level, sbyte* text, sbyte* values)
	{
		string log = Logging.GetLogMessage((nint)text, (nint)values);
		if (Array.Find(reasons_, reason => log.StartsWith(reason.Log, StringComparison.Ordinal)).Message is not { } message)
			return;
		SystemBox.Show(message);
		Environment.Exit(1);
	}
}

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
	private const string MESSAGE =
		"The game cannot open a window. It needs a display with OpenGL 3.3: a newer driver for the graphics card may help.";

	/// <summary>Without a display, and without the version of OpenGL or a context that is asked for.</summary>
	private static readonly string[] reasons_ =
		["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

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
		string message = Logging.GetLogMessage((nint)text, (nint)values);
		if (!Array.Exists(reasons_, message.StartsWith))
			return;
		SystemBox.Show(MESSAGE);
		Environment.Exit(1);
	}
}

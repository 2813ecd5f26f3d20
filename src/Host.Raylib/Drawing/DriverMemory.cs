using System;
using System.Runtime.InteropServices;

namespace Host.Raylib;

/// <summary>
/// Without a graphics card, OpenGL takes megabytes from the C library for every draw and gives them back, and the system
/// then has to hand them out anew, page by page. Where they are kept a frame takes a fraction of the time.
/// </summary>
internal static unsafe class DriverMemory
{
	private const int TRIM_THRESHOLD = -1;
	private const int MAP_THRESHOLD = -3;
	private const int KEPT = 128 << 20;

	/// <summary>No draw needs a larger one. Music does while it is decoded, and gives it back for good.</summary>
	private const int LARGEST_BLOCK = 16 << 20;

	public static void Keep()
	{
		if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library)
			|| !NativeLibrary.TryGetExport(library, "mallopt", out var address))
			return;
		var set = (delegate* unmanaged<int, int, int>)address;
		set(TRIM_THRESHOLD, KEPT);
		set(MAP_THRESHOLD, LARGEST_BLOCK);
	}
}

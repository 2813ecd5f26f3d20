using System;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Host.Raylib;

/// <summary>Finds the functions of the system's OpenGL for the context that the window has opened.</summary>
internal static unsafe class GlLibrary
{
	public static GL Load()
	{
		if (OperatingSystem.IsMacOS())
		{
			var framework = NativeLibrary.Load("/System/Library/Frameworks/OpenGL.framework/OpenGL");
			return GL.GetApi(name => Export(framework, name));
		}
		var windows = OperatingSystem.IsWindows();
		var library = NativeLibrary.Load(windows ? "opengl32.dll" : "libGL.so.1");
		var find = (delegate* unmanaged<nint, nint>)NativeLibrary.GetExport(
			library, windows ? "wglGetProcAddress" : "glXGetProcAddressARB");
		return GL.GetApi(name =>
		{
			var text = Marshal.StringToCoTaskMemUTF8(name);
			var address = find(text);
			Marshal.FreeCoTaskMem(text);

			// Windows answers with small numbers, or -1, for the functions of its own library.
			return address is >= -1 and <= 3 ? Export(library, name) : address;
		});
	}

	private static nint Export(nint library, string name) =>
		NativeLibrary.TryGetExport(library, name, out var address) ? address : 0;
}

using System;
using System.Runtime.InteropServices;

namespace Host.Raylib;

/// <summary>Tells the player of an error while the game has no window of its own.</summary>
public static class SystemBox
{
	private const uint ERROR_BOX = 0x10;

	public static void Show(string message)
	{
		Console.Error.WriteLine(message);
		// Who started the game by a click sees no terminal.
		if (OperatingSystem.IsWindows())
			MessageBox(0, message, "", ERROR_BOX);
	}

	[DllImport("user32", CharSet = CharSet.Unicode, EntryPoint = "MessageBoxW")]
	private static extern int MessageBox(nint owner, string text, string caption, uint type);
}

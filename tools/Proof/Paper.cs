using System;
using System.IO;
using Host;
using zorva.vessa.ui;

namespace Proof;

/// <summary>Draws on the real window, at the game's own scale, and keeps the picture.</summary>
internal static class Paper
{
	private const int GRASS = unchecked((int)0xFF83BD54);

	/// <summary>The side of the square that the game always shows.</summary>
	private const int VIEW = 240;

	public static void Draw(IMachine machine, string file, Action<Graphics> paint)
	{
		IWindow window = machine.Window;
		machine.Drawing.Clear(Buffers.All, GRASS);
		Graphics g = new();
		g.Scale(Math.Min(window.Width, window.Height) * 100f / VIEW);
		paint(g);
		g.EndGLRender(true);
		File.WriteAllBytes(file, Png.Encode(machine.Drawing.Read(new PixelRect(0, 0, window.Width, window.Height))));
	}
}

/*
 * Draws sprites of the interface packs at the scales in use and checks that the screen shows whole
 * squares of DOT pixels, and that plates have the expected colour in their middle. Load reads a
 * pack from the content folder beside the program; the test that loads it also disposes it. Drawn
 * pairs a pack's name with the drawing to do.
 */
using System;
using System.IO;
using Host;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Tests;

/// <summary>The packs that every screen draws with, on a real screen.</summary>
public class InterfaceArtTest(Desktop desktop)
{
	/// <summary>Pixels of the screen for one of the game.</summary>
	private const int DOT = 2;
	/// <summary>
	/// The area read back, in pixels of the game. The largest drawing, 147 by 99 from (3, 4), ends
	/// at (150, 103) and so fits in.
	/// </summary>
	private const int WIDTH = 160;
	private const int HEIGHT = 110;

	public static TheoryData<string, Action<Graphics, ResourceManager>> Drawn => new()
	{
		{ "component", (g, pack) => pack.seb[2].DrawRectLayer(g, 3, 4, 147, 99, 0, 0) },
		{ "component", (g, pack) => pack.seb[2].DrawHorizontalLayer(g, 3, 4, 147, 0, 9) },
		{ "component", (g, pack) => pack.seb[3].DrawRectLayer(g, 3, 4, 147, 99, 0, 0) },
		{ "component", (g, pack) => pack.seb[6].DrawRectLayer(g, 3, 4, 147, 99, 0, 0) },
		{ "component", (g, pack) => pack.seb[9].DrawHorizontalLayer(g, 3, 4, 147, 1, 0) },
		{ "component", (g, pack) => DrawScaled(g, pack.seb[0], 10, .6f) },
		{ "system", (g, pack) => DrawScaled(g, pack.seb[0], 1, .667f) },
		{ "system", (g, pack) => DrawScaled(g, pack.seb[1], 2, .667f) },
		{ "system", (g, pack) => DrawScaled(g, pack.seb[7], 1, .667f) },
		{ "system", (g, pack) => DrawScaled(g, pack.seb[9], 0, .667f) },
		{ "zorvalib", (g, pack) => DrawScaled(g, pack.seb[0], 0, .5f) },
		{ "zorvalib", (g, pack) => DrawScaled(g, pack.seb[13], 9, .25f) },
		{ "zorvalib", (g, pack) => pack.seb[14].DrawRectLayer(g, 3, 4, 147, 99, 0, 0) },
	};

	/// <summary>At whichever scale the game draws something, its pixels are as large as all others, without gaps or seams.</summary>
	[Theory, MemberData(nameof(Drawn))]
	public void AllPixelsAreSquaresOfOneSize(string pack, Action<Graphics, ResourceManager> draw) => desktop.Do(machine =>
	{
		ResourceManager resource = Load(pack);
		// White is the background, and the count below takes every other pixel as painted.
		machine.Drawing.Clear(Buffers.All, -1);
		Graphics g = new();
		// The scale is in percent, so this makes one pixel of the game DOT pixels wide.
		g.Scale(100 * DOT);
		draw(g, resource);
		g.EndGLRender(true);
		Picture picture = machine.Drawing.Read(new PixelRect(0, 0, WIDTH * DOT, HEIGHT * DOT));
		resource.Dispose();
		int painted = 0;
		for (int y = 0; y < picture.Height; y++)
		{
			for (int x = 0; x < picture.Width; x++)
			{
				int pixel = picture.Pixels[y * picture.Width + x];
				// The upper left pixel of the square that x and y lie in: at a DOT of 2, (7, 4) is
				// compared with (6, 4).
				int corner = picture.Pixels[(y - y % DOT) * picture.Width + x - x % DOT];
				Assert.True(pixel == corner, $"{x},{y} is {pixel:X8} and not {corner:X8}");
				painted += pixel == -1 ? 0 : 1;
			}
		}
		// An empty screen would pass the comparison above, so something must have been painted.
		Assert.True(painted > 100);
	});

	/// <summary>The code chooses colours that can be read on a plate by the plate's own.</summary>
	[Theory]
	[InlineData("system", 1, 1, 0x2C8A8A)]
	[InlineData("system", 1, 0, 0xB3BCC2)]
	[InlineData("component", 2, 1, 0x2C8A8A)]
	[InlineData("component", 3, 1, 0xFFD25A)]
	public void TheColourOfAPlateIsInItsMiddle(string pack, int sprite, int frame, int color) => desktop.Do(_ =>
	{
		ResourceManager resource = Load(pack);
		Rect plate = resource.seb[sprite].GetBRect(frame, 0);
		// The mask drops alpha, as the expected colours have none.
		Assert.Equal(color, resource.seb[sprite].GetPixel(frame, 0, plate.Width / 2, plate.Height / 2) & 0xFFFFFF);
		resource.Dispose();
	});

	private static ResourceManager Load(string pack)
	{
		ResourceManager resource = new();
		resource.Load(File.ReadAllBytes(Path.Join(AppContext.BaseDirectory, "content", pack + ".dat")), 3);
		return resource;
	}

	private static void DrawScaled(Graphics g, Seb seb, int frame, float scale)
	{
		// The matrix scales about the sprite's own position, so it stays at (20, 20). A factor
		// such as .667 times DOT is 1.334 and no whole number, which is what puts the squares to
		// the test.
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		seb.Draw(g, 20, 20, frame, 0);
		g.PopMatrix();
	}
}

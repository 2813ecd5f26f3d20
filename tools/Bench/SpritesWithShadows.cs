/*
 * Compares the time for 4,000 sprites with translucent shadows with the time for the same sprites
 * with opaque ones. The outer Measure runs the inner one twice on one machine, and only the alpha
 * of the last picture in each sheet differs. Sheets are made before the clock starts.
 */
using System;
using System.Linq;
using System.Numerics;
using Host;
using Host.Raylib;
using zorva.vessa.ui;

namespace Bench;

/// <summary>Sprites of two layers from many sheets, some pictures of which are translucent, against the same without these.</summary>
internal sealed class SpritesWithShadows : IMeasurement
{
	private const int COUNT = 2_000;
	private const int SHEETS = 20;

	/// <summary>A sheet has so many pictures, and the last is a shadow.</summary>
	private const int PICTURES = 16;
	private const int SIDE = 16;
	private const int WIDTH = 1280;
	private const int HEIGHT = 720;

	public string Name => "sprites-with-shadows";
	public double Limit => 2.5;

	public double Measure()
	{
		using DesktopMachine machine = new(
			new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench", Width = WIDTH, Height = HEIGHT });
		Machine.Current = machine;
		return Measure(machine.Drawing, 0x60) / Measure(machine.Drawing, 0xFF);
	}

	/// <param name="alpha">Of the shadows.</param>
	private static double Measure(IDrawing drawing, int alpha)
	{
		Image[] sheets = [.. Enumerable.Range(0, SHEETS).Select(_ => MakeSheet(alpha))];
		Graphics g = new();
		return Timing.Least(clock =>
		{
			// The same seed in each round gives the same places, sheets and pictures, for both
			// values of alpha too. Another order of the calls to random would change the scene.
			Random random = new(1);
			clock.Start();
			drawing.Clear(Buffers.Colour);
			g.ResetRender();
			g.BeginGLRender(true);
			for (int i = 0; i < COUNT; i++)
			{
				Vector2 place = new(random.Next(WIDTH - SIDE), random.Next(HEIGHT - SIDE));
				// Both layers lie at the same place, but each draws its own sheet and picture.
				for (int layer = 0; layer < 2; layer++)
					g.DrawImage(sheets[random.Next(SHEETS)], place.X, place.Y, random.Next(PICTURES) * SIDE, 0, SIDE, SIDE);
			}
			g.EndGLRender(true);
			clock.Stop();
			drawing.Read(new PixelRect(0, 0, 1, 1));
		});
	}

	private static Image MakeSheet(int alpha)
	{
		Image sheet = Image.CreateImage(PICTURES * SIDE, SIDE, Image.Format.ARGB32, Image.Filter.Point);
		sheet.Clear(Graphics.BLACK | 0x80A040);
		sheet.Clear(0, 0, PICTURES * SIDE, 2, 0);
		// Must follow the fill of the whole sheet, which it overwrites from x = 240 on. The two
		// upper rows stay 0 in every picture, shadow or not.
		sheet.Clear((PICTURES - 1) * SIDE, 2, SIDE, SIDE - 2, alpha << 24);
		return sheet;
	}
}

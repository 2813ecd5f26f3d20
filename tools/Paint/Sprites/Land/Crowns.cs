using System;
using static Paint.Colour;

namespace Paint;

/// <summary>What trees and bushes carry: leaves, and in winter bare twigs with snow on them.</summary>
internal static class Crowns
{
	/// <summary>How far above its foot a tree forks at the lowest.</summary>
	private const int TRUNK = 17;

	/// <param name="plant">Only a trunk, or nothing yet.</param>
	/// <param name="tones">Of the leaves; <see cref="Ramp.Snow"/> where there are none.</param>
	/// <param name="clumps">From back to front.</param>
	public static void PutCrown(this Sprite plant, Ramp tones, params ReadOnlySpan<Clump> clumps)
	{
		if (tones == Ramp.Snow)
		{
			plant.PutTwigs(clumps);
			return;
		}
		Picture crown = new(plant.Width, plant.Height);
		foreach (Clump clump in clumps)
			crown.Clump(clump.X, clump.Y, clump.XRadius, clump.YRadius, tones, clump.Leaf, clump.Seed, clump.IsSunny);
		crown.AbsorbSpecks(tones);
		// Of snowy needles, only those in the shade are green.
		crown.Outline(Palette.Outline(tones == Ramp.SnowyNeedles ? tones.Dark : tones.Base));
		plant.Paste(crown, 0, 0);
	}

	/// <summary>A bough to where each clump would be, a fan of twigs on it, and snow on those.</summary>
	/// <param name="plant">Only a trunk, or nothing yet.</param>
	/// <param name="clumps">From back to front.</param>
	private static void PutTwigs(this Sprite plant, ReadOnlySpan<Clump> clumps)
	{
		// Bushes have none.
		Colour trunk = plant[plant.Anchor.X, plant.Anchor.Y - 5];
		int fork = plant.Anchor.Y - (trunk == None ? 1 : TRUNK);
		Picture wood = new(plant.Width, plant.Height);
		Picture snow = new(plant.Width, plant.Height);
		foreach (Clump clump in clumps)
			PaintBough(wood, plant.Anchor.X, fork, clump, trunk == White ? (White, Stone3) : (Wood3, Wood2));
		wood.Outline(Wood1);
		foreach (Clump clump in clumps)
		{
			PaintTwigs(wood, clump);
			PaintSnow(snow, clump);
		}
		snow.Outline(Stone2);
		plant.Paste(wood, 0, 0);
		plant.Paste(snow, 0, 0);
	}

	/// <summary>It leaves the trunk steeply, all the higher the nearer its end is to the middle.</summary>
	/// <param name="wood">Behind all snow.</param>
	/// <param name="x">Of the trunk.</param>
	/// <param name="fork">Where the lowest boughs leave it.</param>
	/// <param name="clump">Its end.</param>
	/// <param name="bark">That of the trunk.</param>
	private static void PaintBough(Picture wood, int x, int fork, Clump clump, (Colour Light, Colour Shade) bark)
	{
		double endY = clump.Y + .4 * clump.YRadius;
		double startY = Math.Min(fork, endY + .9 * Math.Abs(clump.X - x) + 2);
		for (double y = startY; y < fork; y++)
			wood.Row(x - 1, (int)y, 2, bark.Light);
		for (double way = 0; way <= 1; way += .02)
		{
			double across = x + (clump.X - x) * way * (.6 + .4 * way);
			int y = (int)Math.Round(startY + (endY - startY) * way);
			wood[(int)Math.Round(across) - 1, y] = bark.Light;
			wood[(int)Math.Round(across), y] = bark.Shade;
		}
	}

	private static void PaintTwigs(Picture wood, Clump clump)
	{
		const int TWIGS = 6;
		for (int i = 0; i < TWIGS; i++)
		{
			double angle = Math.PI * (1.03 + i * .94 / (TWIGS - 1));
			double reach = i % 2 == 0 ? 1 : .85;
			int x = (int)(clump.X + Math.Cos(angle) * clump.XRadius * reach);
			int y = (int)(clump.Y + .2 * clump.YRadius + Math.Sin(angle) * clump.YRadius * reach);
			wood.Line((int)clump.X, (int)(clump.Y + .4 * clump.YRadius), x, y, Wood1);
		}
	}

	private static void PaintSnow(Picture snow, Clump clump)
	{
		if (clump.YRadius > clump.XRadius)
		{
			// Steep twigs carry little.
			foreach (var (right, below) in ((double, double)[])[(.1, -.7), (-.55, -.15), (.5, .2)])
				PaintHeap(snow, clump.X + right * clump.XRadius, clump.Y + below * clump.YRadius, 2.6, 1.4);
			return;
		}
		double across = clump.XRadius * (clump.IsSunny ? .48 : .34);
		double down = Math.Clamp(clump.YRadius * .24, 1.4, 2.3);
		double y = clump.Y - .3 * clump.YRadius;
		PaintHeap(snow, clump.X, y, across, down);
		snow.Ellipse(clump.X - .7 * clump.XRadius, clump.Y + .1 * clump.YRadius, 1.6, 1, White);
		snow.Ellipse(clump.X + .7 * clump.XRadius, clump.Y, 1.6, 1, White);
	}

	private static void PaintHeap(Picture snow, double x, double y, double across, double down)
	{
		snow.Ellipse(x, y + 1, across, down, Frost1);
		snow.Ellipse(x, y, across, down, White);
	}
}

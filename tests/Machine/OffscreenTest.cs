/*
 * Checks pictures painted into an Offscreen by drawing its image on a Paper and reading the
 * screen. Create wraps CreateOffscreen with a fixed layout of 64 by 64 and takes one callback for
 * what is painted anew and, if wanted, one for the still layer. Show renders first and then reads,
 * so a change to the transform takes effect with the next Show. Machine.Current is set before
 * anything is made.
 */
using System;
using System.Linq;
using Xunit;
using zorva.vessa.graphics;
using zorva.vessa.ui;

namespace Tests;

/// <summary>Pictures that are painted off the screen, as they come out on it.</summary>
public class OffscreenTest(Desktop desktop)
{
	[Fact]
	public void WhatIsDrawnLaterLiesInFrontByTheSmallestStep() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		Image red = Paper.MakeImage("RRRR");
		Image green = Paper.MakeImage("GGGG");
		using Offscreen offscreen = Create((g, _) =>
		{
			g.GLClear(true, true, true, Graphics.BLACK);
			for (int row = 0; row < 60; row++)
			{
				// Each is covered again but for its first row.
				for (int cover = row; cover < 60; cover += 13)
					g.DrawImage(row % 2 == 0 ? red : green, 0, cover);
			}
			return true;
		});
		string expected = string.Concat(Enumerable.Range(0, 60).Select(row => row % 2 == 0 ? "R" : "G"));
		Assert.Equal(expected, Show(machine, offscreen, 1, 60).Replace("\n", "", StringComparison.Ordinal));
	});

	[Fact]
	public void LayersCoverEachOtherByTheirDepths() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		using Offscreen offscreen = Create(
			(g, _) =>
			{
				g.GLClear(true, true, true, Graphics.BLACK);
				Fill(g, 5, 0, 4, Graphics.RED);
				Fill(g, 15, 2, 4, Graphics.LIME);
				return true;
			},
			(g, _) =>
			{
				Fill(g, 10, 1, 4, Graphics.BLUE);
				return true;
			});
		// Blue at depth 10 covers red at 5 but not lime at 15, although it comes from the other
		// layer.
		Assert.Equal("RBGGGGKK", Show(machine, offscreen, 8, 1));
		// Moves the still layer 2 to the right: blue now covers x 3 to 6, of which lime leaves
		// just x 6 to be seen.
		offscreen.SetStaticsTransform(2, 0, 0, 1, 1);
		Assert.Equal("RRGGGGBK", Show(machine, offscreen, 8, 1));
		// The third value is added to the depth and lifts blue in front of lime.
		offscreen.SetStaticsTransform(2, 0, 1000, 1, 1);
		Assert.Equal("RRGBBBBK", Show(machine, offscreen, 8, 1));

		static void Fill(Graphics g, float depth, float x, float width, int color)
		{
			g.SetDepth(depth);
			g.FillRect(x, 0, width, 1, color);
		}
	});

	[Fact]
	public void AnImageIsPaintedInto() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		Image image = Paper.MakeImage("RRR\nRRR");
		Offscreen.Render(image, (g, offscreen) =>
		{
			// Replaces the red that the image had; without this the untouched pixels would not be
			// green.
			offscreen.Clear(Graphics.LIME);
			g.FillRect(1, 1, 1, 1, Graphics.BLUE);
			return true;
		});
		Assert.Equal("GGG\nGBG", new Paper(machine, g => g.DrawImage(image, 0, 0)).Show(3, 2));
	});

	[Fact]
	public void ABlurredPictureKeepsItsColoursButNotItsEdges() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		using Offscreen offscreen = Create((g, _) =>
		{
			g.FillRect(0, 0, 32, 64, Graphics.BLACK);
			g.FillRect(32, 0, 32, 64, Graphics.WHITE);
			return true;
		});
		offscreen.Blur = true;
		offscreen.Render();
		Paper paper = new(machine, g => g.DrawImage(offscreen.Image, 0, 0));
		Assert.Equal((0x000000, 0xFFFFFF), (paper[4, 30], paper[60, 30]));
		int[] edge = [.. Enumerable.Range(28, 8).Select(x => paper[x, 30] & 0xFF)];
		// Equal to its sorted self means that brightness never falls from left to right across the
		// edge at x 32.
		Assert.Equal(edge.Order(), edge);
		// Index 4 is x 32, the first white column, which the blur must have brought near the
		// middle.
		Assert.InRange(edge[4], 0x40, 0xC0);
	});

	private static Offscreen Create(Offscreen.RenderMethod dynamic, Offscreen.RenderMethod? still = null) =>
		Offscreen.CreateOffscreen(dynamic, still!, GetLayout, 0, 1);

	private static void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
		(width, height, format, filterMode) = (64, 64, Image.Format.Default, Image.Filter.Default);

	private static string Show(Host.Raylib.DesktopMachine machine, Offscreen offscreen, int width, int height)
	{
		offscreen.Render();
		return new Paper(machine, g => g.DrawImage(offscreen.Image, 0, 0)).Show(width, height);
	}
}

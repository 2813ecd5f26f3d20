/*
 * Draws 40 texts and then 4,000 sprites on a desktop machine, and returns the ratio of their
 * times. Both go through the same local Time, which clears, draws and ends the rendering within
 * the clock, so that they differ only in what is drawn.
 */
using System;
using System.Linq;
using Host;
using Host.Raylib;
using zorva.vessa.ui;

namespace Bench;

/// <summary>A screen full of text that was laid out before, against twice as many sprites.</summary>
internal sealed class LaidOutText : IMeasurement
{
	private const int TEXTS = 40;

	/// <summary>50 letters in three runs.</summary>
	private const string TEXT = "テントを張る場所がありません。<co=C8424B>森の奥に新しいキャンプ場</co>を作りましょう。みんながそれを待っていますよ。";

	/// <summary>Two for each letter.</summary>
	private const int SPRITES = TEXTS * 50 * 2;
	private const int SIDE = 16;
	private const int WIDTH = 1280;
	private const int HEIGHT = 720;

	public string Name => "laid-out-text";
	public double Limit => 1;

	public double Measure()
	{
		using DesktopMachine machine = new(
			new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench", Width = WIDTH, Height = HEIGHT });
		Machine.Current = machine;
		Image sheet = Image.CreateImage(SIDE * 2, SIDE, Image.Format.ARGB32, Image.Filter.Point);
		// Made before any clock runs, so that the ratio holds the drawing of texts but not their
		// layout.
		TextLayout[] texts = [.. Enumerable.Range(0, TEXTS).Select(_ => MakeText())];
		Graphics g = new();
		// The first time lets the compiler finish its work.
		_ = Time(DrawTexts) + Time(DrawSprites);
		return Time(DrawTexts) / Time(DrawSprites);

		void DrawTexts()
		{
			// Two columns, 640 apart, of 20 rows each; the last row starts at 570 and is still in
			// view.
			for (int i = 0; i < TEXTS; i++)
				texts[i].Draw(g, i % 2 * WIDTH / 2, i / 2 * 30);
		}

		void DrawSprites()
		{
			// Scatters the sprites over the view and takes the left and right half of the sheet in
			// turn.
			for (int i = 0; i < SPRITES; i++)
				g.DrawImage(sheet, i * 37 % WIDTH, i * 11 % HEIGHT, i % 2 * SIDE, 0, SIDE, SIDE);
		}

		double Time(Action draw) => Timing.Least(clock =>
		{
			clock.Start();
			machine.Drawing.Clear(Buffers.Colour);
			g.ResetRender();
			draw();
			g.EndGLRender(true);
			clock.Stop();
			// Reading a pixel waits until the frame is drawn. This is outside the clock, and keeps
			// work left over from one frame out of the time of the next.
			machine.Drawing.Read(new PixelRect(0, 0, 1, 1));
		});
	}

	private static TextLayout MakeText()
	{
		TextLayout layout = new();
		layout.SetText(TEXT);
		layout.Flush();
		return layout;
	}
}

/*
 * Paints the rows in Logs over the game while sampling is paused. Draw stops the innermost open
 * sample and clears the flag, then DrawTable paints. The finally block restores both, even after
 * an exception.
 */
using System;
using zorva.vessa.ui;

namespace zorva.vessa.util;

public static partial class Profiler
{
	/// <summary>Draws the table over a part of the screen, without taking samples of that.</summary>
	public static void Draw(Graphics g, float x, float y, float width, float height)
	{
		bool enabled = enabled_;
		bool running = stacks_.TryPeek(out Record open) && open.IsRunning;
		if (running)
			open.Stop();
		// Sets the field, since the property's setter would call Reset on the way back to true and
		// empty the table.
		enabled_ = false;
		try
		{
			DrawTable(g, x, y, width, height, enabled);
		}
		finally
		{
			enabled_ = enabled;
			if (running)
				open.Start();
		}
	}

	private static void DrawTable(Graphics g, float x, float y, float width, float height, bool enabled)
	{
		int textColor = enabled ? Graphics.GetColorOfRGB(255, 255, 255) : Graphics.GetColorOfRGB(230, 230, 230);
		int rootColor = mode_ switch
		{
			Modes.Normal => Graphics.GetColorOfRGB(0, 255, 255),
			Modes.Unit => Graphics.GetColorOfRGB(255, 255, 0),
			_ => textColor,
		};
		// Ten units a row and ten for the heading: 9 rows in a height of 200 give at most 2, so
		// font 18 and gap 2.
		float scale = Math.Min(IApplication.GetCurrentApp().GetScaleRatio(false) / 100, height / (Logs.Length * 10 + 10));
		int fontSize = (int)(scale * 9);
		int gap = (int)scale;

		g.SetColor(0, 0, 0, 128);
		g.FillRect(x, y, width, height);
		g.PushFont(fontSize);
		int widest = 0;
		foreach (Row row in Logs)
			widest = Math.Max(widest, g.StringWidth(row.Label));
		// Long labels can't push the times out: width 400, time text 80 and label 350 give 320.
		float timeX = Math.Min(width - g.StringWidth("000.00 ms") - 30, widest) + 30;
		g.SetColor(255, 128, 255);
		g.DrawString(mode_ + (enabled ? "" : " [stop]"), 10, y + 1);
		float rowY = y + gap + fontSize + 1;
		for (int i = 0; i < Logs.Length; i++, rowY += gap + fontSize)
		{
			Row row = Logs[i];
			if (i % 2 == 0)
			{
				g.SetColor(0, 0, 0, 64);
				g.FillRect(x, rowY - gap / 2, width, fontSize + gap / 2 * 2);
			}
			// Flat rows all have rank 0, so there rootColor is textColor.
			g.SetColor(row.Rank == 0 ? rootColor : textColor);
			g.DrawString(row.Label, 10, rowY);
			g.DrawString(row.TimeText, timeX, rowY);
		}
		g.PopFont();
	}
}

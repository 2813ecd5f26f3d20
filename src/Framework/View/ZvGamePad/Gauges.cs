using java.lang;
using java.util;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.System;

namespace zorva.framework.view;

// The clock, the battery and the program's version.
public partial class ZvGamePad
{
	private const int RIGHT = Graphics.ANCHOR_RIGHT;

	/// <summary>The frame of the clock's colon. Those before it are the digits.</summary>
	private const int COLON = 10;

	/// <summary>Around bright letters.</summary>
	private static readonly int OUTLINE = Graphics.GetColorOfRGB(30, 30, 30);

	private readonly JCalendar drawWatch_calendar = JCalendar.GetInstance();

	/// <summary>When the minute that the calendar stands at began, and when it ends, in milliseconds.</summary>
	private long drawWatch_rangeMin;
	private long drawWatch_rangeMax;

	/// <summary>The version as it was shown last, and its text.</summary>
	private (int Version, string Text) version_;

	/// <summary>Draws the version of the program.</summary>
	/// <param name="x">Its middle.</param>
	public void DrawVersion(Graphics g, float x, float y, int fontSize)
	{
		if (version_.Text == null || version_.Version != Config.APPLI_VERSION)
			version_ = (Config.APPLI_VERSION, $"ver {Config.APPLI_VERSION / 100}.{Config.APPLI_VERSION % 100:00}");
		g.PushFont(fontSize);
		g.SetColor(Graphics.WHITE);
		g.DrawStringBold(version_.Text, x, y, OUTLINE, Graphics.ANCHOR_CENTER);
		g.PopFont();
	}

	/// <summary>Draws the time of day.</summary>
	/// <param name="x">Its right end.</param>
	public void DrawWatch(Graphics g, float x, float y)
	{
		const int MINUTE = 60_000;
		long now = JSystem.CurrentTimeMillis();
		if (now < drawWatch_rangeMin || now >= drawWatch_rangeMax)
		{
			drawWatch_calendar.SetTimeInMillis(now);
			drawWatch_rangeMin = now - drawWatch_calendar.Get(JCalendar.SECOND) * 1000 - drawWatch_calendar.Get(JCalendar.MILLISECOND);
			drawWatch_rangeMax = drawWatch_rangeMin + MINUTE;
		}
		int hour = drawWatch_calendar.Get(JCalendar.HOUR_OF_DAY);
		int minute = drawWatch_calendar.Get(JCalendar.MINUTE);
		// The digits' outlines share a column.
		float digit = GetBRect(Art.Watch, 0).Width - 1;
		float colon = GetBRect(Art.Watch, COLON).Width - 1;
		Draw(g, x, y, Art.Watch, minute % 10, RIGHT, ART_SCALE);
		Draw(g, x - digit, y, Art.Watch, minute / 10, RIGHT, ART_SCALE);
		x -= 2 * digit;
		Draw(g, x - colon * 0.5f, y, Art.Watch, COLON, Graphics.ANCHOR_CENTER, ART_SCALE);
		x -= colon;
		Draw(g, x, y, Art.Watch, hour % 10, RIGHT, ART_SCALE);
		if (hour >= 10)
			Draw(g, x - digit, y, Art.Watch, hour / 10, RIGHT, ART_SCALE);
	}

	/// <summary>Draws how full the battery is.</summary>
	public void DrawBattery(Graphics g, float x, float y)
	{
		// The last frame shows that it is being charged.
		int charging = Art.Battery.Length - 1;
		int frame = app_.IsBatteryCharging() ? charging : Graph.Easing(0, charging - 1, 100, app_.GetBattery(), 0);
		Draw(g, x, y, Art.Battery, frame, 0, ART_SCALE);
	}
}

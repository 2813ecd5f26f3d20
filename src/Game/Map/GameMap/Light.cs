using System;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map;

// The light of the time of day.
public partial class GameMap
{
	private const int WHITE = -1;
	private const int NIGHT_BRIGHTNESS = 128;
	private const int FULL_BRIGHTNESS = 255;

	/// <summary>How far lamps reach, in dots of the screen.</summary>
	private const int LAMP_REACH = 180;

	// Red, green, blue and strength. GetAmbientColor has the colours that count.
	public static readonly int[] BLEND_COLOR_YUUGATA = [255, 0, 0, 32];
	public static readonly int[] BLEND_COLOR_ASA = [0, 0, 128, 32];

	private static readonly int EVENING = Graphics.GetColorOfRGB(255, 190, 167);
	private static readonly int MILD_EVENING = Graphics.GetColorOfRGB(234, 222, 236);
	private static readonly int MORNING = Graphics.GetColorOfRGB(204, 230, 255);
	private static readonly int NIGHT = Graphics.GetColorOfRGB(64, 78, 133);

	/// <summary>Mornings and evenings have colours only in the better quality.</summary>
	public int GetAmbientColor() =>
		StayTime.IsYuugata && S.Quality == 1 ? EVENING
		: StayTime.IsAsa && S.Quality == 1 ? MORNING
		: StayTime.IsNight ? NIGHT
		: WHITE;

	/// <summary>From 0 to 255.</summary>
	[Obsolete("Nothing in the game calls this. GetAmbientColor has the colours that count.")]
	public int GetAmbientBrightness() => !IsShop && StayTime.IsNight ? NIGHT_BRIGHTNESS : FULL_BRIGHTNESS;

	/// <summary>A colour over the camp in the morning and the evening; null for none.</summary>
	[Obsolete("Nothing in the game calls this. GetAmbientColor has the colours that count.")]
	public int[] GetBlendColor() => IsShop ? null : StayTime.IsAsa ? BLEND_COLOR_ASA : StayTime.IsYuugata ? BLEND_COLOR_YUUGATA : null;

	/// <summary>The light of a cell as it is drawn. In the full red of the evening, meadows would be olive and faces crimson.</summary>
	public static int GetShownLight(int color) => color == EVENING ? MILD_EVENING : color;

	/// <summary>Lights the map anew.</summary>
	public void UpdateBrightness() => UpdateBrightness(Area);

	/// <summary>Lights an area and what is near it anew.</summary>
	public void UpdateBrightness(Rect area)
	{
		int margin = LAMP_REACH / ViewMode.XStep.X;
		int left = Math.Max(area.Left - margin, 0);
		int top = Math.Max(area.Top - margin, 0);
		int right = Math.Min(area.Right + margin, Width);
		int bottom = Math.Min(area.Bottom + margin, Height);
		Rect around = new(left, top, right - left, bottom - top);
		int color = GetAmbientColor();
		Light.BeginUpdate(around, color);
		if (IsShop && !apdat_.closeShop_)
			LightShop(around);
		if (color != WHITE && StayTime.IsNight)
			foreach (Building b in buildings_)
				if (b.Model.lightPointColor_ != 0 && AppData.ColRect(b.Left, b.Top, b.Right, b.Bottom, left, top, right - 1, bottom - 1))
					Light.AddPointLight(b.GetCenter(), b.Model.lightPointColor_, b.Model.lightPointRadius_);
		Light.EndUpdate();
	}

	/// <summary>An open shop is bright at all times.</summary>
	private void LightShop(Rect area)
	{
		for (int yi = area.Top; yi < area.Bottom; yi++)
			for (int xi = area.Left; xi < area.Right; xi++)
				if (CheckShopLot(xi, yi))
					Light.SetSurfaceColor(xi, yi, WHITE);
	}
}

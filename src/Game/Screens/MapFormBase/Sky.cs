using data;
using main;
using R;
using ui;
using zorva.vessa.ui;

namespace form;

// What is behind the map, and what falls before it.
public partial class MapFormBase
{
	// The frames of the horizon, of the sky above it and of the stars begin here. Each has one for day, evening and night.
	private const int HORIZON = 0;
	private const int HEAVEN = 10;
	private const int STARS = 20;
	private const int NIGHT = 2;

	/// <summary>Updates after which confetti turns.</summary>
	private const int TURN_TIME = 10;

	/// <summary>Of snow, from near to far.</summary>
	private const int SNOW_LAYERS = 3;

	/// <summary>
	/// By day, in the evening and at night, as in the upper edge of the painted sky. In the plain quality it grows lighter towards the
	/// horizon.
	/// </summary>
	private static readonly (int Top, int Bottom)[] SKY =
	[
		(Graphics.GetColorOfRGB(98, 185, 215), Graphics.GetColorOfRGB(184, 246, 255)),
		(Graphics.GetColorOfRGB(181, 147, 207), Graphics.GetColorOfRGB(255, 242, 198)),
		(Graphics.GetColorOfRGB(59, 67, 127), Graphics.GetColorOfRGB(54, 74, 127)),
	];

	private static void DrawSky(Graphics g)
	{
		int time = StayTime.IsYuugata ? 1 : StayTime.IsNight ? NIGHT : 0;
		(int top, int bottom) = SKY[time];
		(int width, int height) = (VIEW_W + 1, VIEW_H + 1);
		if (S.Quality != 1)
		{
			GUtil.FillGradientRect(g, 0, VIEW_Y, width, height, top, top, bottom, bottom);
			return;
		}
		Seb sky = Chip.Back0;
		int bare = time == NIGHT ? height : height - sky.GetBRect(HEAVEN).Height;
		if (bare > 0)
			g.FillRect(0, VIEW_Y, width, bare, top);
		if (time == NIGHT)
			sky.DrawRepeat(g, 0, VIEW_Y, width, -1, STARS + time);
		sky.DrawRepeat(g, 0, VIEW_Y + height, width, -1, HEAVEN + time);
		sky.DrawRepeat(g, 0, VIEW_Y + height, width, -1, HORIZON + time);
	}

	/// <summary>Confetti and snow fall behind the notices, so that these can be read.</summary>
	private void DrawWeather(Graphics g)
	{
		int height = apdat_.popup_ is { Visible: true, HasMessages: true } notices ? (int)notices.GetMessageTop() - VIEW_Y : VIEW_H + 1;
		if (apdat_.IsFever())
			DrawFalling(g, R.Game.Kamihubuki, update_ / TURN_TIME % 2, 1, height);
		bool isClear = map_.IsShop ? ItemData.IsUseItemShop() : ItemData.IsUseItemCamp();
		if (isClear || AppData.GetSeason() != GameCalender.SEASON_WINTER)
			return;
		// What is near falls faster.
		for (int layer = SNOW_LAYERS - 1; layer >= 0; layer--)
			DrawFalling(g, R.Game.TenkiYuki, layer, SNOW_LAYERS - layer, height);
	}

	/// <summary>Fills the view with a picture that follows itself without a seam.</summary>
	/// <param name="speed">By how many pixels it falls in an update.</param>
	private void DrawFalling(Graphics g, Seb picture, int frame, int speed, int height)
	{
		int period = picture.GetBRect(frame).Height;
		int above = period - update_ * speed % period;
		g.PushImageExpand(0);
		picture.DrawRepeat(g, 0, VIEW_Y - above, VIEW_W + 1, height + above, frame);
		g.PopImageExpand();
	}
}

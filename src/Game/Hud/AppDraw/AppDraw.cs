namespace ui;

/// <summary>Draws the bars, gauges, figures and panels that lie over the screens.</summary>
public static partial class AppDraw
{
	// The layers of a figure, from back to front: what is carried, the parts of the body, and what lies between them.
	public const int LAY_ICON_OKU = 0;
	public const int LAY_OBJ_OKU = 1;
	public const int LAY_OBJ_OKU2 = 2;
	public const int LAY_KABAN_OKU = 3;
	public const int LAY_BODY = 4;
	public const int LAY_OBJ_NAKA = 5;
	public const int LAY_BODY2 = 6;
	public const int LAY_KABAN_TEMAE = 7;
	public const int LAY_BOUSHI = 8;
	public const int LAY_OBJ_TEMAE = 9;
	public const int LAY_OBJ_TEMAE2 = 10;
	public const int LAY_ICON_TEMAE = 11;
	public const int LAY_SONOTA = 12;

	/// <summary>The last frame of <see cref="DrawGetsumatsuHoukoku"/>.</summary>
	public const int GETSUMATSU_FINISH_FRAME0 = 180;

	/// <summary>A counter that doesn't run.</summary>
	public const int STOPPED = int.MaxValue;

	/// <summary>Frames since the season changed, while the top bar shows that.</summary>
	public static int seasonFrame_ = STOPPED;

	/// <summary>Frames since the economy changed. Nothing shows that.</summary>
	public static int economyFrame_ = STOPPED;

	/// <summary>Does a visitor wait in vain for a place to stay overnight?</summary>
	public static bool manshitsu_;

	/// <summary>How far into its season a month is, from 1 to 3. There is no month 0.</summary>
	public static readonly int[] SEASON_MONTH = [0, 2, 3, 1, 2, 3, 1, 2, 3, 1, 2, 3, 1];
}

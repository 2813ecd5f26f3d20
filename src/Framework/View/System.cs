using zorva.vessa.type;
using zorva.vessa.ui;

namespace R.Framework;

/// <summary>The pictures of the pad and the game view, by their numbers.</summary>
public static class System
{
	public const int ARROW = 0;
	public const int BUTTON = 1;
	public const int COPYRIGHT = 2;
	public const int ZORVA = 3;
	public const int KEYPAD = 4;
	public const int MARKER = 5;
	public const int PLUS_MINUS = 6;
	public const int SOFT = 7;
	public const int TRACK = 8;
	public const int FULLPAD = 9;
	public const int PAD_ON = 10;
	public const int BATTERY = 11;
	public const int WATCH = 12;

	public static ResourceManager resource { get; set; }

	public static Seb[] seb => resource.seb;
	public static Image[] img => resource.img;
	public static SoundBase[] sound => resource.sound;

	public static Seb Arrow => seb[ARROW];
	public static Seb Button => seb[BUTTON];
	public static Seb Copyright => seb[COPYRIGHT];
	public static Seb Zorva => seb[ZORVA];
	public static Seb Keypad => seb[KEYPAD];
	public static Seb Marker => seb[MARKER];
	public static Seb PlusMinus => seb[PLUS_MINUS];
	public static Seb Soft => seb[SOFT];
	public static Seb Track => seb[TRACK];
	public static Seb FullPad => seb[FULLPAD];
	public static Seb PadOn => seb[PAD_ON];
	public static Seb Battery => seb[BATTERY];
	public static Seb Watch => seb[WATCH];

	/// <summary>Draws an arrow with its middle at a point.</summary>
	/// <param name="dir">One of <see cref="Dir"/>'s four.</param>
	/// <param name="animation">Does it move to where it points?</param>
	public static void DrawArrow(Graphics g, float cx, float cy, int dir, bool animation)
	{
		int way = animation ? IApplication.GetCurrentApp().GetTotalFrames() / 5 % 4 : 0;
		(int x, int y, int frame) = dir switch
		{
			Dir.LEFT => (-way, 0, 0),
			Dir.RIGHT => (way, 0, 2),
			Dir.UP => (0, -way, 4),
			Dir.DOWN => (0, way, 5),
			_ => (0, 0, 0),
		};
		Arrow.DrawAnchor(g, cx + x, cy + y, frame, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
	}
}

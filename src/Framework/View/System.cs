/*
 * Looks pictures up by fixed index in the arrays of one shared resource manager, and draws the
 * arrow from them. The manager must be set before a picture, image or sound is read, since the
 * getters go through it without a null check. Nothing is cached here, so a new manager counts from
 * the next read.
 */
using zorva.vessa.type;
using zorva.vessa.ui;

namespace R.Framework;

/// <summary>The pictures of the pad and the game view, by their numbers.</summary>
public static class System
{
	/// <summary>
	/// These numbers are indexes into seb, so they must keep to the order of that array.
	/// </summary>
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

	/// <summary>An arrow, with its middle at a point.</summary>
	/// <param name="dir">Where it points: one of <see cref="Dir"/>.</param>
	/// <param name="animation">Does it move that way, again and again?</param>
	public static void DrawArrow(Graphics g, float cx, float cy, int dir, bool animation)
	{
		const int STEPS = 4;
		const int STEP_FRAMES = 5;
		// Integer division holds each offset for 5 frames, and the remainder starts again after
		// 20: frame 17 gives 3, frame 20 gives 0.
		int step = animation ? IApplication.TotalFrames / STEP_FRAMES % STEPS : 0;
		(float x, float y, int frame) = dir switch
		{
			Dir.LEFT => (cx - step, cy, 0),
			Dir.RIGHT => (cx + step, cy, 2),
			Dir.UP => (cx, cy - step, 4),
			Dir.DOWN => (cx, cy + step, 5),
			_ => (cx, cy, 0),
		};
		// An unknown direction arrives here as frame 0, unmoved.
		Arrow.DrawAnchor(g, x, y, frame, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
	}
}

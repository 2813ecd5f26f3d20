/*
 * Hands out the widgets' shared pictures from one resource, which has to be set before anything
 * here is read or drawn. Nothing is cached: each access goes to the resource's arrays again, so
 * setting another resource changes all pictures at once.
 */
using zorva.vessa.type;
using zorva.vessa.ui;

namespace R.Framework;

/// <summary>The pictures of the framework's widgets, by their numbers.</summary>
public static class Component
{
	public const int POPUP_MSG = 0;
	public const int POPUP_BTN = 1;
	public const int WINDOW = 2;
	public const int BOX = 3;
	public const int FINGER = 4;
	public const int SCROLL = 5;
	public const int TALK = 6;
	public const int PUSH = 7;
	public const int TOUCH_GUIDE = 8;
	public const int MENU = 9;
	public const int CONFETTI = 10;
	public const int NOTICE_BG = 11;
	public const int NOTICE_EFFECT = 12;
	public const int GET = 13;
	public const int CHARA1 = 14;
	public const int CHARA_SHADOW = 15;
	public const int INFO_BAR = 16;
	/// <summary>
	/// The numbers are positions in the resource's array and skip 17, so closing the gap would pick
	/// another picture.
	/// </summary>
	public const int SIDE_FUKIDASHI = 18;

	public static ResourceManager resource { get; set; }

	public static Seb[] seb => resource.seb;
	public static Image[] img => resource.img;
	public static SoundBase[] sound => resource.sound;

	public static Seb PopupMsg => seb[POPUP_MSG];
	public static Seb PopupBtn => seb[POPUP_BTN];
	public static Seb Window => seb[WINDOW];
	public static Seb Box => seb[BOX];
	public static Seb Finger => seb[FINGER];
	public static Seb Scroll => seb[SCROLL];
	public static Seb Talk => seb[TALK];
	public static Seb Push => seb[PUSH];
	public static Seb TouchGuide => seb[TOUCH_GUIDE];
	public static Seb Menu => seb[MENU];
	public static Seb Confetti => seb[CONFETTI];
	public static Seb NoticeBg => seb[NOTICE_BG];
	public static Seb NoticeEffect => seb[NOTICE_EFFECT];
	public static Seb Get => seb[GET];
	public static Seb Chara1 => seb[CHARA1];
	public static Seb CharaShadow => seb[CHARA_SHADOW];
	public static Seb InfoBar => seb[INFO_BAR];
	public static Seb SideFukidashi => seb[SIDE_FUKIDASHI];

	/// <summary>A finger that points again and again.</summary>
	/// <param name="dir">Where it points: one of <see cref="Dir"/>.</param>
	public static void DrawFinger(Graphics g, int x, int y, int dir)
	{
		const int STEP = 2;
		const int STEP_FRAMES = 3;
		// Whole division holds each offset for three frames: frames 0 to 2 give 0, 3 to 5 give 2,
		// and 6 gives 0 again.
		int step = STEP * (IApplication.TotalFrames / STEP_FRAMES % 2);
		// The direction picks both the shift and the picture's frame, so the frames must follow
		// the order of the vectors.
		Finger.Draw(g, x + Dir.VECTOR[dir][0] * step, y + Dir.VECTOR[dir][1] * step, dir, -1);
	}
}

using form;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// Small signs of what is new, and of what was won.
public static partial class AppDraw
{
	private static readonly Word GET =
		new("GET!!", -17, -7, 40, Graphics.GetColorOfRGB(255, 238, 51), Graphics.GetColorOfRGB(156, 55, 15), 12, 1.3f);
	private static readonly Word LARGE_GET =
		new("GET!!", -38, 8, 78, Graphics.GetColorOfRGB(252, 162, 17), Graphics.GetColorOfRGB(108, 53, 36), 18, 1.3f);
	private static readonly Word LEVEL =
		new("Lv", 0, 4, 12, Graphics.GetColorOfRGB(255, 238, 51), Graphics.GetColorOfRGB(75, 57, 44), 11, 0.8f);
	private static readonly Word SMALL_LEVEL = LEVEL with { Y = 0, Width = 10, Size = 8 };
	private static readonly Word NEW =
		new("NEW", 0, 4, 20, Graphics.GetColorOfRGB(255, 239, 24), Graphics.GetColorOfRGB(156, 115, 66), 11, 0.8f);
	private static readonly Word LARGE_NEW =
		new("NEW", -33, 8, 61, Graphics.GetColorOfRGB(255, 225, 50), Graphics.GetColorOfRGB(122, 84, 59), 18, 1.3f);
	private static readonly Word UP =
		new("UP!", 0, 4, 20, Graphics.GetColorOfRGB(255, 138, 66), Graphics.GetColorOfRGB(75, 57, 44), 11, 1.3f);
	private static readonly Word RECORD =
		new("新記録", 0, 7, 28, Graphics.GetColorOfRGB(255, 206, 103), Graphics.GetColorOfRGB(75, 70, 65), 11, 0.8f);

	private static readonly Word SUCCESS =
		new("成功", 0, 8, 100, Graphics.GetColorOfRGB(255, 233, 50), Graphics.GetColorOfRGB(130, 70, 5), 36, 1);
	private static readonly Word FAILURE = SUCCESS with { Text = "失敗", Fill = Graphics.GetColorOfRGB(252, 193, 229) };
	private static readonly Word LEVEL_UP =
		new("LEVELUP!", 0, 8, 100, Graphics.GetColorOfRGB(255, 241, 105), Graphics.GetColorOfRGB(75, 57, 44), 16, 1);

	/// <summary>Written over the two arrows.</summary>
	private static readonly Word[] UP_DOWN =
	[
		new("UP", 0, 11, 14, Graphics.GetColorOfRGB(255, 156, 129), Graphics.GetColorOfRGB(36, 38, 58), 8, 0.8f),
		new("DOWN", 0, 0, 14, Graphics.GetColorOfRGB(189, 203, 235), Graphics.GetColorOfRGB(36, 38, 58), 8, 0.8f),
	];

	/// <summary>Something was found or won on the map.</summary>
	public static void DrawGet(Graphics g, float x, float y)
	{
		if (MyFormBase.LanguageAddVersion())
			DrawWordOnMap(g, GET, x, y);
		else
			Com.Get.DrawAnchor(g, x, y, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
	}

	/// <summary>Something was found or won: the title of a window.</summary>
	public static void DrawGet3(Graphics g, int x, int y, int frame) => DrawTitle(g, Com.Get3, LARGE_GET, x, y, frame);

	public static void DrawLv(Graphics g, int x, int y, int anchor) => DrawBadge(g, Com.StrLv00, LEVEL, x, y, anchor, IsOnMap);

	/// <summary>The word "level" in a line of the bar below the map.</summary>
	public static void DrawLvMini(Graphics g, float x, float y) =>
		DrawBadge(g, Com.StrLvMini, SMALL_LEVEL, x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);

	/// <param name="color1">Of the letters, where they are written; -1 for the usual one.</param>
	/// <param name="color2">Of their outline.</param>
	public static void DrawNew(Graphics g, int x, int y, int anchor, int color1, int color2) => DrawBadge(
		g, Com.New, NEW with { Fill = color1 == -1 ? NEW.Fill : color1, Outline = color2 == -1 ? NEW.Outline : color2 }, x, y, anchor);

	/// <summary>Something is new: the title of a window.</summary>
	public static void DrawNew3(Graphics g, int x, int y, int frame) => DrawTitle(g, Com.New3, LARGE_NEW, x, y, frame);

	/// <summary>A stamp that tells whether something has worked out.</summary>
	/// <param name="x">Its middle, as <paramref name="y"/>.</param>
	public static void DrawResult(Graphics g, int x, int y, bool success)
	{
		const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
		if (MyFormBase.LanguageAddVersion())
		{
			DrawWordInBox(g, success ? R.Game.Success : R.Game.Failure, success ? SUCCESS : FAILURE, x, y, CENTERED, false);
			return;
		}
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		(success ? R.Game.Success : R.Game.Failure).DrawAnchor(g, x, y, 0, CENTERED);
		g.PopMatrix();
	}

	/// <summary>A title for whoever has reached a new level.</summary>
	/// <param name="x">Its middle.</param>
	public static void DrawLevelUp(Graphics g, int x, int y) => DrawBadge(g, Event.StrLevelUp01, LEVEL_UP, x, y, Graphics.ANCHOR_CENTER);

	public static void DrawUp(Graphics g, int x, int y, int frame)
	{
		if (MyFormBase.LanguageAddVersion())
			DrawWordOnMap(g, UP, x, y);
		else
			Com.StrUp.Draw(g, x, y, frame, -1);
	}

	/// <param name="frame">0 for up, 1 for down.</param>
	public static void DrawUpDown(Graphics g, int x, int y, int frame, int anchor)
	{
		Com.UpDown.DrawAnchor(g, x, y, frame, anchor);
		if (MyFormBase.LanguageAddVersion() && frame >= 0 && frame < UP_DOWN.Length)
			DrawWordInBox(g, Com.UpDown, UP_DOWN[frame], x, y, anchor, IsOnMap);
	}

	/// <summary>A badge for a number that is higher than ever before.</summary>
	public static void DrawShinkiroku(Graphics g, int x, int y, int anchor) => DrawBadge(g, Com.StrShinkiroku, RECORD, x, y, anchor);

	/// <summary>The lower edge of a balloon, with its tail.</summary>
	/// <returns>All but the tail.</returns>
	public static Rect DrawFukiBtmBar(Graphics g, int x, int y, int w)
	{
		const int LEFT = 0;
		const int MIDDLE = 1;
		const int RIGHT = 5;
		const int TAIL = 6;
		Seb bar = Uif.FukiBtmbar;
		int left = bar.GetBRect(LEFT).Width;
		int right = bar.GetBRect(RIGHT).Width;
		bar.Draw(g, x, y, LEFT, -1);
		bar.DrawRepeat(g, x + left, y, w - left - right, -1, MIDDLE);
		bar.Draw(g, x + w - right, y, RIGHT, -1);
		bar.DrawAnchor(g, x + w / 2, y, TAIL, Graphics.ANCHOR_CENTER);
		return new Rect(x, y, w, bar.GetBRect(LEFT).Height);
	}

	/// <summary>The frame of something that begins so much later than the one before it.</summary>
	/// <param name="span">How much later.</param>
	/// <param name="index">Its place, from 0.</param>
	public static int GetAnimationFrame(int frame, int span, int index) => Util.GetAnimationFrame(frame, span, index);

	private static void DrawBadge(Graphics g, Seb badge, in Word word, float x, float y, int anchor, bool onMap = false)
	{
		if (MyFormBase.LanguageAddVersion())
			DrawWordInBox(g, badge, word, x, y, anchor, onMap);
		else
			badge.DrawAnchor(g, x, y, 0, anchor);
	}

	private static void DrawTitle(Graphics g, Seb title, in Word word, int x, int y, int frame)
	{
		if (MyFormBase.LanguageAddVersion())
			DrawWord(g, word, x, y, true);
		else
			title.Draw(g, x, y, frame, -1);
	}

	/// <summary>Writes a word where a picture would be.</summary>
	private static void DrawWordInBox(Graphics g, Seb picture, in Word word, float x, float y, int anchor, bool onMap)
	{
		Rect size = picture.GetBRect(0);
		float[] corner = Graphics.GetAnchorPositionF(x, y, size.Width, size.Height, anchor);
		if (onMap)
			DrawWordOnMap(g, word, corner[0], corner[1]);
		else
			DrawWord(g, word, corner[0], corner[1]);
	}
}

using System.Collections.Generic;
using System.Linq;
using Host;
using R.Library;

namespace zorva.vessa.ui;

/// <summary>
/// A speech balloon: a line of text in a frame whose tail points at somebody. Beside the text there is room for pictures.
/// </summary>
public partial class Balloon
{
	public const int COLOR_BLUE = unchecked((int)0xFF0C45FB);
	public const int COLOR_RED = unchecked((int)0xFFFF3838);
	public const int COLOR_BLACK = unchecked((int)0xFF1E1E1E);
	public const int COLOR_SHADOW = unchecked((int)0xFFACACAC);

	private readonly List<PixelRect> maskList_ = [];
	private string text_;
	private bool isTail_;
	private bool isShadow_;
	private int shadowColor_;

	// Room around the text.
	private int leftSpace_;
	private int rightSpace_;
	private int topSpace_;
	private int bottomSpace_;

	// Sprites beside the text.
	private Seb leftSpaceSeb_;
	private int leftSpaceSebFrame_;
	private Seb rightSpaceSeb_;
	private int rightSpaceSebFrame_;
	private BalloonRender render_;
	private BalloonRender2 render2_;

	/// <summary>Null for none.</summary>
	private PixelRect? clip_;

	public Balloon(string text, int color) => Init(text, color);

	public Balloon(string text, Colors color)
		: this(text, (int)color)
	{
	}

	public Balloon(Balloon balloon) => Init(balloon);

	/// <summary>Draws into the room beside the text.</summary>
	/// <param name="y">Where the text begins.</param>
	public delegate void BalloonRender(Graphics g, float y, RectangleF left, RectangleF right);

	/// <inheritdoc cref="BalloonRender"/>
	/// <param name="frame">Grows with every draw.</param>
	public delegate void BalloonRender2(Graphics g, float y, RectangleF left, RectangleF right, int frame);

	public enum Colors
	{
		Blue = COLOR_BLUE,
		Red = COLOR_RED,
		Black = COLOR_BLACK,
		Shadow = COLOR_SHADOW,
	}

	/// <summary>In the player's language, whatever it is set to.</summary>
	public string Text
	{
		get => text_;
		set => text_ = Language.LT(value ?? "");
	}

	public int TextColor { get; set; }
	public float Scale { get; set; }

	/// <summary>Frames 0 to 8 make up the balloon, row by row, and frame 9 is its tail. Null draws the text alone.</summary>
	public Seb Seb { get; set; }
	public int FontSize { get; set; }

	/// <summary>A longer text is drawn smaller; 0 for any length.</summary>
	public int WidthMax { get; set; }

	/// <summary>How often it was drawn.</summary>
	public int Frame { get; set; }

	public void Init(string text, int color)
	{
		Text = text;
		TextColor = color;
		Scale = scale2_ = 1;
		Seb = Zorvalib.resource?.seb.ElementAtOrDefault(Zorvalib.BALLOON);
		FontSize = 9;
		Frame = 0;
		isTail_ = true;
		SetShadow(true, COLOR_SHADOW);
		SetSpace(0, 0, 0, 0, (BalloonRender)null);
		clip_ = null;
		maskList_.Clear();
	}

	/// <summary>Becomes like another one. Only <see cref="WidthMax"/> stays.</summary>
	public void Init(Balloon from)
	{
		text_ = from.text_;
		(TextColor, FontSize, Seb, Frame) = (from.TextColor, from.FontSize, from.Seb, from.Frame);
		(Scale, scale2_) = (from.Scale, from.scale2_);
		(isTail_, isShadow_, shadowColor_) = (from.isTail_, from.isShadow_, from.shadowColor_);
		(leftSpace_, rightSpace_, topSpace_, bottomSpace_) =
			(from.leftSpace_, from.rightSpace_, from.topSpace_, from.bottomSpace_);
		(leftSpaceSeb_, leftSpaceSebFrame_) = (from.leftSpaceSeb_, from.leftSpaceSebFrame_);
		(rightSpaceSeb_, rightSpaceSebFrame_) = (from.rightSpaceSeb_, from.rightSpaceSebFrame_);
		(render_, render2_) = (from.render_, from.render2_);
		clip_ = from.clip_;
		maskList_.Clear();
		maskList_.AddRange(from.maskList_);
	}

	/// <summary>Keeps it off a rectangle: it is cut there, or isn't drawn at all.</summary>
	public void AddMask(int x, int y, int width, int height) => maskList_.Add(new PixelRect(x, y, width, height));

	public void SetClip(int x, int y, int width, int height) => clip_ = new PixelRect(x, y, width, height);

	public void SetTail(bool show) => isTail_ = show;

	public void SetShadow(bool show, int color) => (isShadow_, shadowColor_) = (show, color);

	/// <summary>Makes room around the text, and says who draws into it.</summary>
	public void SetSpace(int left, int right, int top, int bottom, BalloonRender render)
	{
		(leftSpace_, rightSpace_, topSpace_, bottomSpace_) = (left, right, top, bottom);
		(leftSpaceSeb_, rightSpaceSeb_) = (null, null);
		(render_, render2_) = (render, null);
	}

	/// <inheritdoc cref="SetSpace(int, int, int, int, BalloonRender)"/>
	public void SetSpace(int left, int right, int top, int bottom, BalloonRender2 render)
	{
		SetSpace(left, right, top, bottom, (BalloonRender)null);
		render2_ = render;
	}

	/// <summary>Puts sprites beside the text. Null for none.</summary>
	public void SetSpace(Seb leftSeb, int leftFrame, Seb rightSeb, int rightFrame, int top, int bottom, BalloonRender render)
	{
		SetSpace(GetRoom(leftSeb, leftFrame), GetRoom(rightSeb, rightFrame), top, bottom, render);
		(leftSpaceSeb_, leftSpaceSebFrame_) = (leftSeb, leftFrame);
		(rightSpaceSeb_, rightSpaceSebFrame_) = (rightSeb, rightFrame);
	}

	/// <inheritdoc cref="SetSpace(Seb, int, Seb, int, int, int, BalloonRender)"/>
	public void SetSpace(Seb leftSeb, int leftFrame, Seb rightSeb, int rightFrame, int top, int bottom, BalloonRender2 render)
	{
		SetSpace(leftSeb, leftFrame, rightSeb, rightFrame, top, bottom, (BalloonRender)null);
		render2_ = render;
	}

	private static int GetRoom(Seb seb, int frame) => seb == null ? 0 : seb.GetBRect(frame).Width + 1;
}

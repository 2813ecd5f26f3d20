using System;

namespace zorva.vessa.ui;

/// <summary>
/// A label with its look. It remembers what was left to its defaults, in whose place a widget may put its own. Compared with a
/// text, only its own text counts.
/// </summary>
public struct TextContents
{
	private const int DEFAULT_SIZE = 12;

	/// <summary>The smallest size to which a label shrinks: those below stand for fixed larger ones.</summary>
	private const int SMALLEST_SIZE = 3;

	private static readonly int BLACK = Graphics.GetColorOfRGB(0, 0, 0);
	private static readonly int SHADOW = Graphics.GetColorOfRGB(0, 0, 0, 64);
	private static readonly Font font_ = new();

	private Flags flag_;
	private int fontSize_;
	private int color_;

	public TextContents(string text)
		: this(text, BLACK, Styles.Plain, 0, DEFAULT_SIZE) =>
		flag_ |= Flags.SizeDefault | Flags.ColorDefault | Flags.StyleDefault;

	public TextContents(string text, int color)
		: this(text, color, Styles.Plain, 0, DEFAULT_SIZE) =>
		flag_ |= Flags.SizeDefault | Flags.StyleDefault;

	public TextContents(string text, int color, int size)
		: this(text, color, Styles.Plain, 0, size) =>
		flag_ |= Flags.StyleDefault;

	public TextContents(string text, int color, Styles style, int color2)
		: this(text, color, style, color2, DEFAULT_SIZE) =>
		flag_ |= Flags.SizeDefault;

	/// <param name="color2">Of the outline; 0 for the style's own.</param>
	public TextContents(string text, int color, Styles style, int color2, int size)
	{
		Text = text;
		color_ = color;
		fontSize_ = size;
		Style = style;
		if (color2 != 0)
			Color2 = color2;
	}

	/// <summary>A label as the context would draw it now.</summary>
	public TextContents(Graphics g, string label)
		: this(g, label, Styles.Plain) =>
		flag_ |= Flags.StyleDefault;

	public TextContents(Graphics g, string label, Styles style, int color2 = 0)
		: this(label, g.GetColor(), style, color2, g.GetFont(font_).GetSize())
	{
	}

	public enum Styles
	{
		Plain = 0,
		Bold = 1,
		Shadow = 2,
	}

	[Flags]
	private enum Flags
	{
		Bold = 1,
		Shadow = 2,
		SizeDefault = 4,
		ColorDefault = 8,
		StyleDefault = 16,
	}

	/// <summary>Null draws nothing.</summary>
	public string Text { get; set; }

	/// <summary>In pixels, or one of the font's presets.</summary>
	public int FontSize
	{
		readonly get => fontSize_;
		set
		{
			fontSize_ = value;
			IsSizeDefault = false;
		}
	}

	public int Color
	{
		readonly get => color_;
		set
		{
			color_ = value;
			IsColorDefault = false;
		}
	}

	/// <summary>The outline's colour.</summary>
	public int Color2 { get; set; }

	/// <summary>A longer label is drawn smaller; 0 for any length.</summary>
	public int WidthMax { get; set; }

	public Styles Style
	{
		readonly get => IsBold ? Styles.Bold : IsShadow ? Styles.Shadow : Styles.Plain;
		set
		{
			IsBold = value == Styles.Bold;
			IsShadow = value == Styles.Shadow;
			IsStyleDefault = false;
			Color2 = value switch
			{
				Styles.Bold => BLACK,
				Styles.Shadow => SHADOW,
				_ => 0,
			};
		}
	}

	public bool IsBold
	{
		readonly get => Has(Flags.Bold);
		set => Set(Flags.Bold, value);
	}

	public bool IsShadow
	{
		readonly get => Has(Flags.Shadow);
		set => Set(Flags.Shadow, value);
	}

	public bool IsSizeDefault
	{
		readonly get => Has(Flags.SizeDefault);
		set => Set(Flags.SizeDefault, value);
	}

	public bool IsColorDefault
	{
		readonly get => Has(Flags.ColorDefault);
		set => Set(Flags.ColorDefault, value);
	}

	public bool IsStyleDefault
	{
		readonly get => Has(Flags.StyleDefault);
		set => Set(Flags.StyleDefault, value);
	}

	public static implicit operator TextContents(string text) => new(text);

	public static bool operator ==(TextContents contents, string text) => contents.Text == text;

	public static bool operator !=(TextContents contents, string text) => contents.Text != text;

	/// <summary>Draws the label, and leaves its colour behind.</summary>
	public readonly void Draw(Graphics g, float x, float y, int anchor)
	{
		if (Text == null)
			return;
		int size = fontSize_;
		if (WidthMax > 0)
			size = Shrink(g, ref y, anchor);
		g.PushFont(size);
		if (IsShadow)
		{
			g.SetColor(SHADOW);
			g.DrawString(Text, x + 1, y, anchor);
			g.DrawString(Text, x + 1, y + 1, anchor);
			g.DrawString(Text, x, y + 1, anchor);
		}
		g.SetColor(color_);
		if (IsBold)
			g.DrawStringBold(Text, x, y, Color2, anchor);
		else
			g.DrawString(Text, x, y, anchor);
		g.PopFont();
	}

	public override readonly bool Equals(object obj) => obj is TextContents other && other == Text;

	public override readonly int GetHashCode() => Text?.GetHashCode() ?? 0;

	public override readonly string ToString() => Text ?? "";

	/// <summary>The size in which the label fits its width. A label that hangs from its top keeps its middle in place.</summary>
	internal readonly int Shrink(Graphics g, ref float y, int anchor)
	{
		g.GetFont(font_).SetSize(fontSize_, true);
		if (font_.StringWidth(Text) <= WidthMax)
			return fontSize_;
		int size = fontSize_ < SMALLEST_SIZE ? font_.GetHeight() : fontSize_;
		while (size > SMALLEST_SIZE && font_.StringWidth(Text) > WidthMax)
		{
			font_.SetSize(--size, true);
			if ((anchor & (Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) == 0)
				y += 0.5f;
		}
		return size;
	}

	private readonly bool Has(Flags flag) => (flag_ & flag) != 0;

	private void Set(Flags flag, bool on) => flag_ = on ? flag_ | flag : flag_ & ~flag;
}

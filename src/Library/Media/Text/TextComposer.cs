using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using System.Text;
using Host;

namespace zorva.vessa.ui;

/// <summary>
/// Breaks a text into lines and runs. It counts in pixels of the screen, in which all letters have whole widths: so a text fits
/// into a box of its own size.
/// </summary>
internal sealed class TextComposer
{
	private const float ROUNDING = 0.01f;
	private const int HORIZONTAL = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT;

	private static readonly (char Letter, int Anchor)[] SIDES =
	[
		('l', Graphics.ANCHOR_LEFT), ('c', Graphics.ANCHOR_CENTER), ('r', Graphics.ANCHOR_RIGHT),
		('t', Graphics.ANCHOR_TOP), ('m', Graphics.ANCHOR_MIDDLE), ('b', Graphics.ANCHOR_BOTTOM),
	];

	private readonly TextLayout layout_;
	private readonly string text_;
	private readonly List<TextBlock> blocks_ = [];

	/// <summary>What the text begins with and returns to.</summary>
	private readonly Font baseFont_;
	private readonly float scale_ = Font.GetScreenScale();

	/// <summary>The widest line that fits.</summary>
	private readonly float limit_ = float.PositiveInfinity;

	/// <summary>Are words parted by spaces? One that ends a line vanishes then.</summary>
	private readonly bool hasWords_;
	private bool wordWrap_;
	private bool wordStart_ = true;

	// How the text goes on.
	private Font font_;
	private int color_;
	private int blink_;
	private int? border_;
	private int anchor_;

	/// <summary>The run that the next letter joins; null to begin one.</summary>
	private TextBlock block_;

	private int lineStart_;
	private int lineTop_;
	private int lineHeight_;
	private float lineWidth_;

	/// <summary>The last letter of the line; 0 for none.</summary>
	private int before_;

	/// <summary>Of the blanks that the line ends with so far.</summary>
	private float blankWidth_;
	private float textWidth_;

	public TextComposer(TextLayout layout, Font font, string text)
	{
		layout_ = layout;
		text_ = text;
		baseFont_ = font_ = font;
		lineHeight_ = font.GetHeight();
		color_ = layout.GetColor();
		anchor_ = layout.GetAnchor();
		hasWords_ = !Language.IsJapaneseStyleTextLayout();
		if (!layout.IsMultiLine)
			return;
		wordWrap_ = hasWords_ && text.Contains(' ');
		if (layout.HasWidth)
			limit_ = BoxWidth + ROUNDING;
	}

	/// <summary>Of the widest line, in the game's own pixels.</summary>
	public float TextWidth => textWidth_ / scale_;

	private float BoxWidth => layout_.HasWidth ? layout_.GetRenderingWidthF() * scale_ : 0;

	/// <summary>The runs in the order of the text.</summary>
	public TextBlock[] Compose()
	{
		for (int at = 0; at < text_.Length;)
		{
			TextTag tag = TextTag.Find(text_, at);
			if (tag.Kind == TextTag.Kinds.None)
			{
				at = AddLetter(at);
				continue;
			}
			if (tag.Icon != null)
				AddIcon(tag.Icon, at);
			else
				Apply(tag);
			at = tag.End;
		}
		EndLine();
		float down = GetDown(lineTop_ + lineHeight_);
		foreach (TextBlock block in blocks_)
		{
			block.Text = text_.AsMemory(block.Start..block.End);
			block.Y += down;
		}
		return [.. blocks_];
	}

	private void Apply(in TextTag tag)
	{
		if (tag.Kind == TextTag.Kinds.Open)
			return;
		block_ = null;
		switch (tag.Kind)
		{
			case TextTag.Kinds.Color:
				color_ = tag.Value;
				break;
			case TextTag.Kinds.EndColor:
				color_ = layout_.GetColor();
				break;
			case TextTag.Kinds.Size:
				SetFont(font_.Look with { Size = tag.Value, UsePreset = true });
				break;
			case TextTag.Kinds.EndSize:
				SetFont(font_.Look with { Size = baseFont_.Look.Size, UsePreset = baseFont_.Look.UsePreset });
				break;
			case TextTag.Kinds.Style:
				SetFont(font_.Look with { Style = tag.Value });
				break;
			case TextTag.Kinds.EndStyle:
				SetFont(font_.Look with { Style = baseFont_.GetStyle() });
				break;
			case TextTag.Kinds.Blink or TextTag.Kinds.EndBlink:
				blink_ = tag.Value;
				break;
			case TextTag.Kinds.Border:
				border_ = tag.Value;
				break;
			case TextTag.Kinds.EndBorder:
				border_ = null;
				break;
			case TextTag.Kinds.Position:
				SetPosition(tag.Sides);
				break;
		}
	}

	/// <summary>Runs share their fonts, so a change makes a new one.</summary>
	private void SetFont(Font.Looks look)
	{
		font_ = new Font { Look = look };
		lineHeight_ = Math.Max(lineHeight_, font_.GetHeight());
	}

	/// <summary>What comes now begins at the top again.</summary>
	private void SetPosition(string sides)
	{
		lineTop_ = 0;
		foreach ((char side, int anchor) in SIDES)
		{
			if (!sides.Contains(side))
				continue;
			// Only what the anchor had in the same direction goes.
			anchor_ = anchor_ & ((anchor & HORIZONTAL) != 0 ? ~HORIZONTAL : HORIZONTAL) | anchor;
		}
	}

	private void AddIcon(TextIcon icon, int at)
	{
		float width = icon.GetWidth(font_.GetHeight()) * scale_;
		if (IsWordTooLong(at) || IsTooWide(width))
			WrapLine();
		AddBlock(at, icon);
		Widen(width);
		before_ = 0;
		block_ = null;
	}

	/// <summary>Returns the index of the next letter.</summary>
	private int AddLetter(int at)
	{
		const int LATIN = 256;
		Rune.DecodeFromUtf16(text_.AsSpan(at), out Rune letter, out int length);
		int next = at + length;
		if (letter.Value == '\n')
		{
			BreakLine();
			return next;
		}
		float width = Measure(text_.AsSpan(at, length));
		float gap = MeasureGap(letter.Value);
		bool breaks = IsTooWide(width + gap);
		// An accent, say, which stands above the letter before it.
		bool joins = width == 0 && letter.Value >= LATIN && at > 0 && text_[at - 1] >= LATIN;
		if (breaks && layout_.IsHanging && letter.Value is '、' or '。')
			(width, joins, breaks) = (0, true, false);
		if (letter.Value != ' ')
			breaks |= IsWordTooLong(at);
		else if (hasWords_)
		{
			wordStart_ = true;
			if (breaks)
				width = 0;
		}
		if (breaks)
			WrapLine();
		else if (gap > 0)
			Widen(gap);
		before_ = letter.Value;
		if (width > 0 || joins)
		{
			if (block_ == null)
				AddBlock(at, null);
			block_.End = next;
			float blank = letter.Value == ' ' ? blankWidth_ + width : 0;
			Widen(width);
			blankWidth_ = blank;
		}
		return next;
	}

	private bool IsTooWide(float width) => lineWidth_ > 0 && lineWidth_ + width > limit_;

	/// <summary>
	/// Does a word begin here that must go to the next line? When the first word of the text doesn't fit into the box, words
	/// aren't kept together at all.
	/// </summary>
	private bool IsWordTooLong(int at)
	{
		if (!wordWrap_ || !wordStart_)
			return false;
		wordStart_ = false;
		if (lineWidth_ + MeasureWord(at) <= limit_)
			return false;
		wordWrap_ = textWidth_ > 0;
		return lineWidth_ > 0;
	}

	private float MeasureWord(int at)
	{
		float width = 0;
		while (at < text_.Length && text_[at] is not (' ' or '\n'))
		{
			TextTag tag = TextTag.Find(text_, at);
			if (tag.Kind == TextTag.Kinds.None)
			{
				Rune.DecodeFromUtf16(text_.AsSpan(at), out _, out int length);
				width += Measure(text_.AsSpan(at, length));
				at += length;
				continue;
			}
			width += (tag.Icon?.GetWidth(font_.GetHeight()) ?? 0) * scale_;
			at = tag.End;
		}
		return width;
	}

	private float Measure(ReadOnlySpan<char> letter)
	{
		int size = Font.GetPixels(font_.GetHeight(), scale_);
		return size < 1 ? 0 : Font.Measure(letter, size, font_.GetGlyphStyle());
	}

	/// <summary>Between the last letter and the next. It belongs to the run of the last one.</summary>
	private float MeasureGap(int letter)
	{
		int size = Font.GetPixels(font_.GetHeight(), scale_);
		return size < 1 ? 0 : Machine.Current.Glyphs.GetGap(before_, letter, size);
	}

	private void AddBlock(int at, TextIcon icon)
	{
		block_ = new TextBlock(font_, at, color_, blink_, border_, icon) { End = at };
		blocks_.Add(block_);
	}

	private void Widen(float width)
	{
		blocks_[^1].Width += width / scale_;
		lineWidth_ += width;
		blankWidth_ = 0;
		textWidth_ = Math.Max(textWidth_, lineWidth_);
	}

	/// <summary>The blanks at which a line is parted don't push it to the side.</summary>
	private void WrapLine()
	{
		lineWidth_ -= blankWidth_;
		BreakLine();
	}

	private void BreakLine()
	{
		EndLine();
		lineTop_ += lineHeight_ + layout_.GetLineSpace();
		lineHeight_ = font_.GetHeight();
		lineWidth_ = 0;
		blankWidth_ = 0;
		before_ = 0;
		block_ = null;
	}

	/// <summary>Places the runs of the line.</summary>
	private void EndLine()
	{
		float x = (anchor_ & Graphics.ANCHOR_CENTER) != 0 ? (BoxWidth - lineWidth_) / 2
			: (anchor_ & Graphics.ANCHOR_RIGHT) != 0 ? BoxWidth - lineWidth_
			: 0;
		x /= scale_;
		foreach (TextBlock block in CollectionsMarshal.AsSpan(blocks_)[lineStart_..])
		{
			block.X = x;
			block.Y = lineTop_ + (lineHeight_ - block.Font.GetHeight()) / 2;
			x += block.Width;
		}
		lineStart_ = blocks_.Count;
	}

	/// <summary>How far down the whole text lies in its box, or at its anchor without one.</summary>
	private float GetDown(int height)
	{
		bool hasBox = layout_.GetRenderingHeightF() >= 0;
		float room = (hasBox ? layout_.GetRenderingHeightF() : 0) - height;
		float down = (anchor_ & Graphics.ANCHOR_MIDDLE) != 0 ? room / 2 : (anchor_ & Graphics.ANCHOR_BOTTOM) != 0 ? room : 0;
		return hasBox ? Math.Max(0, down) : down;
	}
}

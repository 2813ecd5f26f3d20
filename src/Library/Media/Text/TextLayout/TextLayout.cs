using System;
using System.Collections.Generic;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// A text with tags, laid out in lines, that appears letter by letter. It has a box, whose left top corner is where it is drawn;
/// without one, its anchor is. Main thread only.
/// </summary>
public partial class TextLayout
{
	/// <summary>As a width or a height: as large as the text.</summary>
	private const int NONE = -1;
	private const float ROUNDING = 0.01f;

	private static readonly List<(string From, string To)> replaceTable_ = [];
	private static readonly Dictionary<int, int> replaceColors_ = [];
	private static bool renderRectVisible_;

	private readonly bool autoScale_;
	private TextBlock[] textBlocks_ = [];
	private Font font_ = new();
	private int color_ = Graphics.BLACK;
	private string text_ = "";
	private float width_ = NONE;
	private float height_ = NONE;
	private int lineSpace_ = Graphics.GetLineSpace();
	private int anchor_ = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;
	private bool localizeFontEnable_;

	/// <summary>Has the font lost the scale that scripts have? A box is made for letters without it.</summary>
	private bool adjustFontSize_;

	/// <summary>The height of the letters before they were made smaller to fit the box.</summary>
	private int requestFontSize_ = NONE;
	private int textCheckSize_;
	private float textWidth_;

	/// <summary>Does the text reach out of its box?</summary>
	private bool overArea_;

	/// <summary>What <see cref="Font.GetScreenScale"/> was when the text was laid out.</summary>
	private float scaleRatio_;

	public TextLayout()
		: this(!Language.Japanese(), true)
	{
	}

	/// <param name="autoScale">Make the letters smaller until the text fits its box.</param>
	/// <param name="localizeFontEnable">Are letters smaller in other languages?</param>
	public TextLayout(bool autoScale, bool localizeFontEnable) =>
		(autoScale_, localizeFontEnable_) = (autoScale, localizeFontEnable);

	/// <summary>May the text have several lines?</summary>
	internal bool IsMultiLine { get; init; } = true;

	/// <summary>May commas and full stops hang over the end of a line?</summary>
	internal bool IsHanging { get; private set; }
	internal bool HasWidth => width_ >= 0;

	/// <summary>Shows a frame around every box.</summary>
	public static void SetRenderRectVisible(bool visible) => renderRectVisible_ = visible;

	public static bool GetRenderRectVisible() => renderRectVisible_;

	/// <summary>From here on, one word stands for another in every text.</summary>
	public static void SetReplaceWord(string from, string to)
	{
		int index = replaceTable_.FindIndex(entry => entry.From == from);
		if (index < 0)
			replaceTable_.Add((from, to));
		else
			replaceTable_[index] = (from, to);
		ClearCache();
	}

	/// <summary>From here on, texts that name one colour get another. So a game gives them the colours of its art.</summary>
	public static void SetReplaceColor(int from, int to)
	{
		replaceColors_[from] = to;
		ClearCache();
	}

	/// <summary>What a colour that a text names is drawn in.</summary>
	internal static int ReplaceColor(int color) => replaceColors_.GetValueOrDefault(color, color);

	/// <summary>Fills the slots of a text, and replaces the words of <see cref="SetReplaceWord"/>.</summary>
	/// <param name="args">Parted by tabs, or null.</param>
	public static string Replace(string text, string args)
	{
		if (!string.IsNullOrEmpty(args))
			text = StringUtil.Replace(text, args);
		foreach ((string from, string to) in replaceTable_)
			text = text.Replace(from, to, StringComparison.Ordinal);
		return text;
	}

	public void SetColor(int argb) => color_ = argb;

	public int GetColor() => color_;

	public void SetAnchor(int anchor) => anchor_ = anchor;

	public int GetAnchor() => anchor_;

	/// <summary>The box. -1 leaves the text as wide or as high as it is.</summary>
	public void SetSize(float w, float h) => (width_, height_) = (w, h);

	/// <summary>Pixels between the lines.</summary>
	public void SetLineSpace(int lineSpace) => lineSpace_ = lineSpace;

	public int GetLineSpace() => lineSpace_;

	/// <summary>Lets commas and full stops hang over the end of a line.</summary>
	public void SetTextFormat(bool format) => IsHanging = format;

	public void SetLocalizeFontEnable(bool enable) => localizeFontEnable_ = enable;

	/// <param name="size">Pixels, or one of <see cref="Font"/>'s <c>SIZE_*</c>.</param>
	public void SetFontSize(int size)
	{
		adjustFontSize_ = false;
		font_.SetSize(size, true);
	}

	public void SetFont(Font font)
	{
		adjustFontSize_ = false;
		font_ = new Font(font);
	}

	public Font GetFont() => font_;

	/// <summary>For developers: marks the box red when its letters had to become smaller than this.</summary>
	/// <param name="size">-1 for the size that was asked for, 0 for never.</param>
	public void SetTextCheckSize(int size)
	{
		if (Config.DEBUG)
			textCheckSize_ = size;
	}

	/// <summary>Takes a new text, of which nothing is shown yet.</summary>
	public void SetText(string text)
	{
		Language.TranslateConsoleText(Replace(text ?? "", null), out text_);
		Reset();
		if (IsMultiLine && !adjustFontSize_)
		{
			UndoScale(font_);
			adjustFontSize_ = true;
		}
		Compose();
	}

	public string GetText() => text_;

	public int GetRenderingWidth() => (int)width_;

	public int GetRenderingHeight() => (int)height_;

	public float GetRenderingWidthF() => width_;

	public float GetRenderingHeightF() => height_;

	/// <summary>The lower end of the text.</summary>
	public int GetHeight()
	{
		float bottom = 0;
		foreach (TextBlock block in textBlocks_)
		{
			if (!block.Text.IsEmpty)
				bottom = Math.Max(bottom, block.Bottom);
		}
		return RoundUp(bottom);
	}

	/// <summary>Of the longest line.</summary>
	public int GetTextWidth() => RoundUp(textWidth_);

	public float GetTextWidthF() => textWidth_;

	/// <summary>The height of the first letters, or -1 without a text.</summary>
	public int GetRenderingFontSize() => textBlocks_.Length == 0 ? NONE : textBlocks_[0].Font.GetHeight();

	/// <summary>The height of the first letters before they were made smaller to fit the box, or -1 without a text.</summary>
	public int GetRenderingRequestFontSize() => textBlocks_.Length == 0 ? NONE : requestFontSize_;

	/// <summary>The height of a line, also while there is no text.</summary>
	public int GetLineHeight()
	{
		if (textBlocks_.Length > 0)
			return GetRenderingFontSize();
		Font font = new(font_);
		if (IsMultiLine && !adjustFontSize_)
			UndoScale(font);
		return GetLocalFont(font).GetHeight();
	}

	/// <summary>From one line to the next.</summary>
	public int GetLineStep() => GetLineHeight() + lineSpace_;

	/// <summary>Drops the text.</summary>
	public void Dispose()
	{
		textBlocks_ = [];
		text_ = "";
	}

	private static int RoundUp(float size) => (int)(size + 0.9f);

	private static void UndoScale(Font font) => font.SetSize(font.GetHeight() * 100 / font.Look.Scale * 100 / font.Look.Scale, false);

	private Font GetLocalFont(Font font)
	{
		if (!localizeFontEnable_ || !font.IsNeedLocalizeScale())
			return font;
		Font local = new(font);
		local.SetSize(font.GetLocalizeScale(), true);
		return local;
	}

	/// <summary>Lays the text out, with smaller letters if need be.</summary>
	private void Compose()
	{
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("makeTextBlocks") };
		Font.UpdateGUIFont();
		scaleRatio_ = Font.GetScreenScale();
		requestFontSize_ = GetLocalFont(font_).GetHeight();
		string text = Language.TranslateText(text_, true).Replace("<br>", "\n", StringComparison.Ordinal);
		Font font = new(font_);
		Compose(text, font);
		for (int size = font.GetHeight() - 1; size > 0 && autoScale_ && height_ > 0 && IsTooLarge(); size--)
		{
			font.SetSize(size, false);
			Compose(text, font);
		}
		if (autoScale_ && height_ > 0 && IsMultiLine)
			height_ = Math.Max(height_, GetHeight());
		overArea_ = false;
		foreach (TextBlock block in textBlocks_)
			overArea_ |= HasWidth && (block.X + block.Width > width_ + ROUNDING || height_ >= 0 && block.Bottom > height_);
	}

	private void Compose(string text, Font font)
	{
		TextComposer composer = new(this, GetLocalFont(font), text);
		textBlocks_ = composer.Compose();
		textWidth_ = composer.TextWidth;
	}

	private bool IsTooLarge() =>
		IsMultiLine ? height_ + 1 < GetHeight() : width_ > 0 && width_ + ROUNDING < textWidth_;
}

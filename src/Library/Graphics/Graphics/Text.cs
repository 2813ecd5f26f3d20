using System;
using System.Collections.Generic;

namespace zorva.vessa.ui;

// What all texts of a context have in common: the font, and how outlines, shadows and tags are drawn.
public partial class Graphics
{
	private static bool autoTextLayout_;
	private static float outlineWidth_ = 1;
	private static int outlineQuality_;
	private static int lineSpacing_;

	/// <summary>Each thread has its own answers.</summary>
	[ThreadStatic]
	private static Stack<bool> autoTextLayoutStack_;

	private readonly Stack<Font.Looks> fontStack_ = new();
	private readonly Font font_ = new();

	/// <summary>The one that texts are drawn with, not a copy.</summary>
	internal Font CurrentFont => font_;

	private int FontCount => fontStack_.Count;

	/// <summary>Are the tags in texts heeded wherever a text is drawn or measured?</summary>
	public static void SetAutoTextLayout(bool enable) => autoTextLayout_ = enable;

	public static bool IsAutoTextLayout() => autoTextLayout_;

	public static void PushAutoTextLayout(bool enable) => (autoTextLayoutStack_ ??= new Stack<bool>()).Push(enable);

	/// <summary>The value that counted so far.</summary>
	public static bool PopAutoTextLayout() => autoTextLayoutStack_?.TryPop(out bool enable) == true ? enable : autoTextLayout_;

	/// <summary>The value that counts now.</summary>
	public static bool PeekAutoTextLayout() =>
		autoTextLayoutStack_?.TryPeek(out bool enable) == true ? enable : autoTextLayout_;

	/// <summary>How far outlines and shadows reach beyond the letters.</summary>
	public static void SetOutlineWidth(float width) => outlineWidth_ = width;

	public static float GetOutlineWidth() => outlineWidth_;

	/// <summary>How many more steps a shadow has than one. Outlines have none.</summary>
	public static void SetOutlineQuality(int quality) => outlineQuality_ = quality;

	public static int GetOutlineQuality() => outlineQuality_;

	/// <summary>Pixels between the lines of a text.</summary>
	public static void SetLineSpace(int lineSpace) => lineSpacing_ = lineSpace;

	public static int GetLineSpace() => lineSpacing_;

	/// <summary>Copies the present font.</summary>
	/// <param name="copy">Null for a new one.</param>
	public Font GetFont(Font copy = null)
	{
		copy ??= new Font();
		copy.Copy(font_);
		return copy;
	}

	public void SetFont(Font f)
	{
		font_.Copy(f);
		font_.UpdateFontScale();
	}

	public void PushFont() => fontStack_.Push(font_.Look);

	public void PushFont(Font f)
	{
		PushFont();
		SetFont(f);
	}

	/// <summary>The present font in another size.</summary>
	public void PushFont(int fontSize)
	{
		PushFont();
		font_.SetSize(fontSize, true);
	}

	public void PopFont()
	{
		if (fontStack_.TryPop(out Font.Looks look))
			font_.Look = look;
	}

	/// <summary>In pixels, in the current font.</summary>
	public int StringWidth(string text) => font_.StringWidth(text);

	public int StringWidth(TextFormat lf, string text) => font_.StringWidth(lf, text);

	public float StringWidthF(string text) => font_.StringWidthF(text);

	public float StringWidthF(TextFormat lf, string text) => font_.StringWidthF(lf, text);

	private void ResetText()
	{
		Font.UnlockLocalizeSetting();
		Font.ClearLocalizeSettings();
		TextLayout.SetPictographVisible(true);
		autoTextLayoutStack_?.Clear();
		fontStack_.Clear();
		font_.Init();
		font_.UpdateFontScale();
	}
}

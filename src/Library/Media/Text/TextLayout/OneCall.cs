using System.Collections.Generic;

namespace zorva.vessa.ui;

// Most texts are drawn with one call, frame by frame. Their layouts are kept while they are in use.
public partial class TextLayout
{
	private const int DEFAULT_CACHE_SIZE = 20;

	private static readonly Dictionary<Key, TextLayout> cache_ = [];
	private static int cacheSize_ = DEFAULT_CACHE_SIZE;

	/// <summary>The application's frame in which it was last asked for.</summary>
	private int lastAccess_;

	/// <summary>All that tells one layout from another.</summary>
	private readonly record struct Key(
		string Text, float Width, float Height, int Color, int LineSpace, int Anchor, Font.Looks Font);

	/// <summary>How many layouts are kept at least.</summary>
	public static void SetCacheSize(int size)
	{
		ClearCache();
		cacheSize_ = size;
	}

	/// <summary>Comes after every change of the language or of its letters.</summary>
	public static void ClearCache() => cache_.Clear();

	public static void Draw(Graphics g, string text, float x, float y, int color, int anchor) =>
		Draw(null, g, text, x, y, color, anchor);

	public static void Draw(TextFormat lf, Graphics g, string text, float x, float y, int color, int anchor) =>
		Draw(lf, g, text, x, y, NONE, NONE, color, Graphics.GetLineSpace(), anchor);

	public static void Draw(
		Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor) =>
		Draw(null, g, text, x, y, w, h, color, lineSpace, anchor);

	/// <summary>Draws a text with its tags, and leaves the colour of the context as it is.</summary>
	/// <param name="lf">Gives it another size and place in other languages; or null.</param>
	/// <param name="w">Of its box. -1 for none: then it lies at the point by its anchor.</param>
	/// <param name="h">Of its box. A text that is too large gets smaller letters.</param>
	/// <param name="lineSpace">Pixels between the lines. Without any, the text has one line.</param>
	public static void Draw(
		TextFormat lf, Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor)
	{
		if (anchor == 0)
			anchor = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;
		using Font.LocalSize size = g.BeginText(lf, ref x, ref y, ref anchor);
		if (lineSpace <= 0 && (anchor & (Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) == 0)
			y += g.CurrentFont.GetScaleOffset();
		GetLayout(new Key(text ?? "", w, h, color, lineSpace, anchor, g.CurrentFont.Look)).Draw(g, x, y);
	}

	/// <summary>The width of a text with tags on one line.</summary>
	/// <param name="lf">Its font size counts; or null.</param>
	public static float StringWidthF(TextFormat lf, Font font, string text)
	{
		const int WIDEST = 1000;
		using Font.LocalSize size = new(font, lf);
		return GetLayout(new Key(
			text, WIDEST, font.GetHeight(), Graphics.BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, font.Look)).textWidth_;
	}

	/// <inheritdoc cref="StringWidthF(TextFormat, Font, string)"/>
	public static float StringWidthF(Font font, string text) => StringWidthF(null, font, text);

	/// <inheritdoc cref="StringWidthF(TextFormat, Font, string)"/>
	public static int StringWidth(TextFormat lf, Font font, string text) => (int)(StringWidthF(lf, font, text) + ROUNDING);

	/// <inheritdoc cref="StringWidthF(TextFormat, Font, string)"/>
	public static int StringWidth(Font font, string text) => StringWidth(null, font, text);

	private static TextLayout GetLayout(in Key key)
	{
		int frame = IApplication.GetCurrentApp()?.GetTotalFrames() ?? 0;
		if (!cache_.TryGetValue(key, out TextLayout layout))
		{
			layout = new TextLayout(true, true) { IsMultiLine = key.LineSpace > 0 };
			layout.SetSize(key.Width, key.Height);
			layout.SetColor(key.Color);
			layout.SetLineSpace(key.LineSpace);
			layout.SetAnchor(key.Anchor);
			layout.font_.Look = key.Font;
			layout.SetText(key.Text);
			layout.Flush();
			RemoveOldest(frame);
			cache_.Add(key, layout);
		}
		layout.lastAccess_ = frame;
		return layout;
	}

	/// <summary>Makes room for a layout, unless all were used in this frame or the one before it.</summary>
	private static void RemoveOldest(int frame)
	{
		if (cache_.Count < cacheSize_)
			return;
		Key oldest = default;
		int access = frame - 1;
		foreach ((Key key, TextLayout layout) in cache_)
		{
			if (layout.lastAccess_ < access)
				(oldest, access) = (key, layout.lastAccess_);
		}
		if (access < frame - 1)
			cache_.Remove(oldest);
	}
}

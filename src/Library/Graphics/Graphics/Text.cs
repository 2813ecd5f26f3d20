using System.Collections.Generic;

namespace zorva.vessa.ui;

public partial class Graphics
{
	private readonly Stack<Font> fontStack_ = new();
	private readonly Font font_ = new();

	private int FontCount => fontStack_.Count;

	/// <summary>Copies the present font.</summary>
	/// <param name="copy">Null for a new one.</param>
	public Font GetFont(Font copy = null)
	{
		copy ??= new Font();
		copy.Copy(font_);
		return copy;
	}

	public void SetFont(Font f) => font_.Copy(f);

	public void PushFont() => fontStack_.Push(GetFont());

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
		if (fontStack_.TryPop(out Font font))
			SetFont(font);
	}

	/// <summary>In pixels, in the current font.</summary>
	public int StringWidth(string text) => font_.StringWidth(text);

	public float StringWidthF(string text) => font_.StringWidthF(text);

	public void DrawString(string str, float x, float y) => DrawString(str, x, y, ANCHOR_LEFT | ANCHOR_TOP);

	public void DrawString(string str, float x, float y, int anchor)
	{
	}

	/// <summary>Draws a text with an outline.</summary>
	/// <param name="color">The outline's colour.</param>
	public void DrawStringBold(string str, float x, float y, int color, int anchor)
	{
	}

	private void ResetText()
	{
		fontStack_.Clear();
		font_.Init();
	}

	/// <summary>Draws the texts that waited for the end of a pass: they lie over everything in it.</summary>
	private void FlushGLText()
	{
	}
}

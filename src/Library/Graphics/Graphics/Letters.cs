using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Host;
using zorva.common.cfg;
using zorva.vessa.graphics;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// A letter is a quad that shows a part of one of the machine's pages. The machine makes it as large as it appears, so that it is
// sharp at every scale.
public partial class Graphics
{
	private static readonly RenderPass TEXT =
		new(OP_REPL, 255, 0, 255, 255, BLEND_NONE, Image.ALPHATYPE_TRANSPARENT, RenderPass.ORDER_ALL);

	private static readonly ConditionalWeakTable<ITexture, Image> pages_ = [];
	private static Vertex[] letterCorners_ = [];
	private static int[] letterIndicies_ = [];

	/// <summary>The texts of a pass wait for its end: they lie over everything in it.</summary>
	private readonly List<GLText> glTextList_ = [];

	/// <summary>A text on the screen.</summary>
	/// <param name="Place">Takes pixels of the letters, from the first one's left top corner, to those of the screen.</param>
	/// <param name="Border">Pixels by which the letters are larger on every side.</param>
	private readonly record struct GLText(
		ReadOnlyMemory<char> Text, Matrix3x2 Place, int Size, GlyphStyle Style, int Border, int Color, PixelRect Clip, bool IsClip);

	/// <summary>Draws a text as it is, neither translated nor by its tags.</summary>
	internal void DrawLetters(ReadOnlyMemory<char> text, float x, float y, int anchor, Font font, int color)
	{
		Look look = silhouette_ ?? new Look(color, 0, default);
		DrawLetters(
			text, x + look.Offset.X, y + look.Offset.Y, anchor, font.GetHeight(), font.GetGlyphStyle(), look.Border, look.Color);
	}

	/// <summary>How much higher than wide a square becomes under the present matrices.</summary>
	internal float GetLetterRatio()
	{
		(_, Vector2 right, Vector2 down) = Project(0, 0);
		return down.Length() / right.Length();
	}

	private void DrawLetters(
		ReadOnlyMemory<char> text, float x, float y, int anchor, float height, GlyphStyle style, float border, int color)
	{
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("DrawString") };
		(Vector2 point, Vector2 right, Vector2 down) = Project(x, y);
		float scale = GetScale(right, down);
		color = MixText(color);
		text = ReadingOrder.Arrange(text);
		if (Config.COUNT_ENABLE)
			Config.drawStringCount_++;
		if (!isGUI_)
		{
			render_?.AddTextRenderTask(new Image.TextRenderTask(
				text, point.X, point.Y, anchor, scale * height, style, scale * border, color, clipEnable_ ? clipRegion_ : null, way_));
			return;
		}
		int size = Font.GetPixels(height, scale);
		if (size < 1)
			return;
		int made = Font.GetMadeSize(size);
		// The line is higher than its letters where a matrix makes it so.
		float line = down.Length() * height;
		float before = Before(anchor, 1, 0.5f);
		Vector2 start = new(
			before == 0 ? 0 : -before * Font.Measure(text.Span, size, style), (line - size) / 2 - Before(anchor >> 4, line, line / 2));
		right /= right.Length();
		down /= down.Length();
		Matrix3x2 place = Matrix3x2.CreateScale((float)size / made) * Matrix3x2.CreateTranslation(start)
			* new Matrix3x2(right.X, right.Y, down.X, down.Y, point.X, point.Y);
		if (right.Y == 0 && down.X == 0)
			place.Translation = new Vector2(MathF.Floor(place.M31 + 0.5f), MathF.Floor(place.M32 + 0.5f));
		int outline = border > 0 ? Math.Max(1, (int)(border * made / height + 0.5f)) : 0;
		GLText label = new(text, place, made, style, outline, color, clipRegion_, clipEnable_);
		if (IsGLRender())
			glTextList_.Add(label);
		else
			DrawLetters(label);
	}

	/// <summary>Where a point comes in the target, in its pixels.</summary>
	public Vector2 GetScreenPoint(float x, float y) => Project(x, y).Point;

	/// <summary>Where a point comes in the target, and what becomes of a pixel to its right and of one below it.</summary>
	private (Vector2 Point, Vector2 Right, Vector2 Down) Project(float x, float y)
	{
		BeginRenderMatrix(ref x, ref y);
		Vector2 point = GetTransPoint(x, y);
		Vector2 right = Vector2.TransformNormal(Vector2.UnitX, screenMatrix_);
		Vector2 down = Vector2.TransformNormal(Vector2.UnitY, screenMatrix_);
		EndRenderMatrix();
		return (point, right, down);
	}

	/// <summary>By how much letters grow: what is stretched in one direction only doesn't stretch them.</summary>
	private static float GetScale(Vector2 right, Vector2 down) => Math.Min(right.Length(), down.Length());

	private void DrawLetters(in GLText label)
	{
		Font.UpdateGUIFont();
		IGlyphs glyphs = Machine.Current.Glyphs;
		ITexture page = null;
		int count = 0;
		Vector2 pen = default;
		int before = 0;
		foreach (Rune letter in label.Text.Span.EnumerateRunes())
		{
			if (letter.Value == '\n')
			{
				pen = new Vector2(0, pen.Y + glyphs.LineHeight(label.Size));
				before = 0;
				continue;
			}
			Glyph glyph = glyphs.GetNext(ref before, letter.Value, label.Size, label.Style, label.Border);
			if (glyph.Page != null)
			{
				if (glyph.Page != page)
				{
					AddLetters(page, count);
					(page, count) = (glyph.Page, 0);
				}
				AddLetter(count++, label, glyph, pen + new Vector2(glyph.X, glyph.Y));
			}
			pen.X += glyph.Advance;
		}
		AddLetters(page, count);
	}

	private static void AddLetter(int index, in GLText label, in Glyph glyph, Vector2 start)
	{
		if (letterCorners_.Length < index * 4 + 4)
			Array.Resize(ref letterCorners_, index * 8 + 64);
		Vector2 size = new(glyph.Area.Width, glyph.Area.Height);
		Vector2 texel = Vector2.One / new Vector2(glyph.Page.Width, glyph.Page.Height);
		Vector2 from = new Vector2(glyph.Area.X, glyph.Area.Y) * texel;
		Vector2 to = from + size * texel;
		Vector2 end = start + size;
		Span<Vertex> corners = letterCorners_.AsSpan(index * 4, 4);
		corners[0] = Corner(label, start, from);
		corners[1] = Corner(label, new Vector2(end.X, start.Y), new Vector2(to.X, from.Y));
		corners[2] = Corner(label, end, to);
		corners[3] = Corner(label, new Vector2(start.X, end.Y), new Vector2(from.X, to.Y));
	}

	private static Vertex Corner(in GLText label, Vector2 point, Vector2 uv) =>
		new(new Vector3(Vector2.Transform(point, label.Place), 0), uv, label.Color);

	/// <summary>Adds letters of one page to what is drawn.</summary>
	private void AddLetters(ITexture page, int count)
	{
		if (count == 0)
			return;
		MeshManager mesh = UpdateGLClip();
		Material material = mateMan_.GetMaterial(this, TEXT, pages_.GetValue(page, static texture => new Image(texture)), 1, false);
		mesh.Add(material, letterCorners_.AsSpan(0, count * 4), GetLetterIndicies(count), Motion, way_);
	}

	private static ReadOnlySpan<int> GetLetterIndicies(int count)
	{
		int next = letterIndicies_.Length;
		if (next < count * QUAD.Length)
			Array.Resize(ref letterIndicies_, count * 2 * QUAD.Length);
		for (; next < letterIndicies_.Length; next++)
			letterIndicies_[next] = next / QUAD.Length * 4 + QUAD[next % QUAD.Length];
		return letterIndicies_.AsSpan(0, count * QUAD.Length);
	}

	/// <summary>Draws the texts of a pass. Each keeps the clip that it came with.</summary>
	private void FlushGLText()
	{
		(PixelRect clip, bool isClip) = (clipRegion_, clipEnable_);
		foreach (ref readonly GLText label in CollectionsMarshal.AsSpan(glTextList_))
		{
			(clipRegion_, clipEnable_) = (label.Clip, label.IsClip);
			DrawLetters(label);
		}
		(clipRegion_, clipEnable_) = (clip, isClip);
		glTextList_.Clear();
	}

	/// <summary>A text's colour by the render mode, which can darken it or let the ground shine through.</summary>
	private int MixText(int argb)
	{
		ARGB color = GetColorElements(argb);
		int ratio = renderSrcRatio_;
		return renderOperator_ switch
		{
			OP_REPL => GetColorOfRGB(color.R * ratio / 255, color.G * ratio / 255, color.B * ratio / 255, color.A),
			OP_ADD => GetColorOfRGB(color.R, color.G, color.B, color.A * ratio / 255),
			_ => argb,
		};
	}
}

using System;
using System.Globalization;
using java.lang;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.util;

/// <summary>
/// Draws numbers by the frames of a sprite: 0 to 9 are the digits, 10 to 35 the letters from a to z, and what comes after them is
/// named by the character so many places after "0". A number can have a minus at 45. Main thread only.
/// </summary>
public class GraphicsUtil
{
	private const int MINUS = 45;
	private const int WHOLE_FRAME = -1;

	/// <summary>What keeps the sum of widths from falling to the pixel below.</summary>
	private const float MARGIN = 0.1f;

	private static readonly float[] FillGradientRect_Vertices = new float[12];
	private static readonly int[] FillGradientRect_Colors = new int[4];
	private static readonly int[] FillGradientRect_Indices = [0, 1, 2, 0, 2, 3];

	private static int shineFrame_;
	private static long shineLastTime_;
	private static int shineLastFrame_;

	public static void DrawNumImage(Graphics g, Seb seb, long value, float x, float y, int padding, int anchor) =>
		DrawNumImage(g, seb, "", value, "", x, y, padding, NONE, anchor);

	public static void DrawNumImage(
		Graphics g, Seb seb, string header, long value, string footer, float x, float y, float padding, int anchor) =>
		DrawNumImage(g, seb, header, value, footer, x, y, padding, NONE, anchor);

	public static void DrawNumImage(
		Graphics g, Seb seb, long value, float x, float y, int padding, int commaFrame, int anchor) =>
		DrawNumImage(g, seb, "", value, "", x, y, padding, commaFrame, anchor);

	/// <param name="padding">Pixels between two characters.</param>
	/// <param name="commaFrame">Stands between each three digits; -1 for none.</param>
	public static void DrawNumImage(
		Graphics g, Seb seb, string header, long value, string footer, float x, float y, float padding, int commaFrame,
		int anchor)
	{
		float width = GetNumWidth(g, seb, header, value, footer, padding, commaFrame);
		Writer writer = new(g, seb, x, y, padding, GetOffset(anchor, width, seb.GetBRect().Bottom));
		g.PushMatrix(null);
		writer.Write(header, 1);
		if (value < 0 && seb.GetMaxFrame() > MINUS)
			writer.Write(MINUS);
		else if (value < 0)
			writer.WriteMinus();
		Span<char> digits = stackalloc char[20];
		digits = Format(value, digits);
		for (int i = 0; i < digits.Length; i++)
		{
			writer.Write(GetFrame(digits[i]));
			int left = digits.Length - 1 - i;
			if (commaFrame != NONE && left > 0 && left % 3 == 0)
				writer.Write(commaFrame);
		}
		writer.Write(footer, 1);
		g.PopMatrix();
	}

	/// <summary>Draws a text of digits and lower-case letters.</summary>
	/// <returns>Its width.</returns>
	public static int DrawNumImage(Graphics g, Seb seb, string value, float x, float y, float padding, int anchor)
	{
		float space = GetAdvance(seb, 0, padding);
		float width = GetWidth(seb, value, padding, space);
		width += width > 0 ? MARGIN - padding : 0;
		Writer writer = new(g, seb, x, y, padding, GetOffset(anchor, width, seb.GetBRect(0).Bottom));
		g.PushMatrix(null);
		writer.Write(value, space);
		g.PopMatrix();
		return (int)width;
	}

	/// <summary>The width that a number takes.</summary>
	/// <inheritdoc cref="DrawNumImage(Graphics, Seb, string, long, string, float, float, float, int, int)"/>
	public static float GetNumWidth(
		Graphics g, Seb seb, string header, long value, string footer, float padding, int commaFrame)
	{
		Span<char> digits = stackalloc char[20];
		digits = Format(value, digits);
		float width = GetWidth(seb, header, padding, 1) + GetWidth(seb, digits, padding, 1) + GetWidth(seb, footer, padding, 1);
		if (value < 0)
			width += seb.GetMaxFrame() > MINUS ? GetAdvance(seb, MINUS, padding) : g.StringWidthF("-") + padding;
		if (commaFrame != NONE)
			width += (digits.Length - 1) / 3 * (seb.GetBRect(commaFrame).Width + padding);
		return width > 0 ? width - padding + MARGIN : width;
	}

	/// <summary>Fills a rectangle with colours that run from corner to corner.</summary>
	/// <param name="colLT">Of the left top corner; the others follow clockwise.</param>
	public static void FillGradientRect(
		Graphics g, int x, int y, int w, int h, int colLT, int colRT, int colRB, int colLB)
	{
		SetCorner(0, x, y, colLT);
		SetCorner(1, x + w, y, colRT);
		SetCorner(2, x + w, y + h, colRB);
		SetCorner(3, x, y + h, colLB);
		g.DrawPolygons(null, FillGradientRect_Vertices, null, FillGradientRect_Colors, FillGradientRect_Indices, null);

		static void SetCorner(int number, float x, float y, int color)
		{
			FillGradientRect_Vertices[3 * number] = x;
			FillGradientRect_Vertices[3 * number + 1] = y;
			FillGradientRect_Colors[number] = color;
		}
	}

	/// <summary>Draws a sprite's frame with a bright band that runs over it from left to right.</summary>
	/// <param name="shineScale">Width of the band, in steps.</param>
	/// <param name="interval">Steps after which the band begins anew.</param>
	/// <param name="rapid">How far a step goes; 1 is a twentieth of the frame's width.</param>
	/// <param name="shineFrame">The step; -1 to go on by one in every frame, together with all others that do.</param>
	/// <param name="shineLayerBits">A bit for each layer that shines.</param>
	public static void DrawShine(
		Graphics g, float x, float y, Seb seb, int frame, float shineScale, int interval, float rapid, int shineFrame,
		int shineLayerBits)
	{
		if (shineFrame == NONE)
			shineFrame = CountShine();
		g.BeginLocalCoordination(ref x, ref y);
		seb.DrawFrame(g, x, y, seb.img, frame, WHOLE_FRAME);
		int step = (int)(Math.Max(seb.GetBRect(frame).Width / 20, 2) * rapid);
		int band = (int)(step * shineScale);
		int head = shineFrame < 0 ? 0 : shineFrame % interval * step;
		int[][] sprites = seb.GetSprites(frame);
		for (int layer = 0; layer < sprites.Length; layer++)
		{
			if (sprites[layer] is not { } sprite || (shineLayerBits >> layer & 1) == 0)
				continue;
			int start = Math.Max(head - band, 0);
			int length = Math.Min(head, sprite[Seb.SP_W] - 1) - Math.Abs(head - band);
			if (length < 1 || seb.GetImage(seb.img, sprite[Seb.SP_TEX_ID]) is not { } image)
				continue;
			// Brighter towards its middle.
			DrawBand(64, start, length);
			DrawBand(64, start + length / 8, 6 * length / 8);
			DrawBand(128, start + length / 4, 2 * length / 4);

			void DrawBand(int ratio, int left, int width)
			{
				g.PushRenderMode(Graphics.OP_ADD, ratio, 255);
				g.DrawImage(
					image, x + sprite[Seb.SP_TRANS_X] + left, y + sprite[Seb.SP_TRANS_Y], sprite[Seb.SP_U] + left,
					sprite[Seb.SP_V], width, sprite[Seb.SP_H]);
				g.PopRenderMode();
			}
		}
		g.EndLocalCoordination();
	}

	/// <summary>Counts the frames that something shines in, and starts anew after a second without.</summary>
	private static int CountShine()
	{
		const int PAUSE = 1000;
		long now = JSystem.CurrentTimeMillis();
		if (now - shineLastTime_ > PAUSE)
			shineFrame_ = 0;
		else if (IApplication.TotalFrames != shineLastFrame_)
			shineFrame_++;
		shineLastTime_ = now;
		shineLastFrame_ = IApplication.TotalFrames;
		return shineFrame_;
	}

	/// <summary>Writes the digits without the sign.</summary>
	private static Span<char> Format(long value, Span<char> digits)
	{
		// The lowest number has no positive one.
		ulong amount = value < 0 ? unchecked((ulong)-value) : (ulong)value;
		amount.TryFormat(digits, out int count, default, CultureInfo.InvariantCulture);
		return digits[..count];
	}

	private static int GetFrame(char letter) => letter is >= 'a' and <= 'z' ? letter - 'a' + 10 : letter - '0';

	private static float GetAdvance(Seb seb, int frame, float padding) => seb.GetBRect(frame).Right + padding;

	private static float GetWidth(Seb seb, ReadOnlySpan<char> text, float padding, float space)
	{
		float width = 0;
		foreach (char letter in text)
			width += letter == ' ' ? space : GetAdvance(seb, GetFrame(letter), padding);
		return width;
	}

	/// <summary>Where a text begins that is anchored at a point.</summary>
	private static PointF GetOffset(int anchor, float width, int height) => new(
		(anchor & Graphics.ANCHOR_CENTER) != 0 ? -width / 2 : (anchor & Graphics.ANCHOR_RIGHT) != 0 ? -width : 0,
		(anchor & Graphics.ANCHOR_MIDDLE) != 0 ? -(height / 2) : (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? -height : 0,
		0);

	/// <summary>
	/// Draws one character after the other. Their places are set by the matrix that was pushed last, so that those before it turn
	/// and enlarge the whole.
	/// </summary>
	private ref struct Writer(Graphics g, Seb seb, float x, float y, float padding, PointF offset)
	{
		private PointF offset_ = offset;

		public void Write(int frame)
		{
			g.SetMatrix(Matrix.TranslateTemporary(offset_.X, offset_.Y));
			seb.DrawFrame(g, x, y, seb.img, frame, WHOLE_FRAME);
			offset_.X += GetAdvance(seb, frame, padding);
		}

		public void Write(ReadOnlySpan<char> text, float space)
		{
			foreach (char letter in text)
			{
				if (letter == ' ')
					offset_.X += space;
				else
					Write(GetFrame(letter));
			}
		}

		/// <summary>A black one with a white shadow, in the present font.</summary>
		public void WriteMinus()
		{
			g.SetMatrix(Matrix.TranslateTemporary(offset_.X + 2, offset_.Y + 2));
			g.SetColor(Graphics.WHITE);
			g.DrawString("-", x, y);
			g.SetMatrix(Matrix.TranslateTemporary(offset_.X, offset_.Y));
			g.SetColor(Graphics.BLACK);
			g.DrawString("-", x, y);
			offset_.X += g.StringWidthF("-") + padding;
		}
	}
}

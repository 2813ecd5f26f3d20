using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// Boxes of plain colours. Each call returns the whole box, with its rims.
public partial class GUtil
{
	private static readonly int BOX_EDGE = Graphics.GetColorOfRGB(161, 126, 93);
	private static readonly int BOX_RIM = Graphics.GetColorOfRGB(211, 192, 177);
	private static readonly int BOX_FILL = Graphics.GetColorOfRGB(254, 254, 254);

	public static Rect FillRect(Graphics g, int x, int y, int w, int h, int color)
	{
		g.SetColor(color);
		g.FillRect(x, y, w, h);
		return new Rect(x, y, w, h);
	}

	public static Rect FillRect(Graphics g, Rect rect, int color) => FillRect(g, rect.Left, rect.Top, rect.Width, rect.Height, color);

	/// <summary>One rim and a fill.</summary>
	/// <param name="color1">From outside to inside, as the other colours.</param>
	public static Rect FillRect2(Graphics g, int x, int y, int w, int h, int color1, int color2) =>
		FillRims(g, x, y, w, h, [color1, color2]);

	/// <inheritdoc cref="FillRect2(Graphics, int, int, int, int, int, int)"/>
	public static Rect FillRect2(Graphics g, Rect rect, int color1, int color2) =>
		FillRect2(g, rect.Left, rect.Top, rect.Width, rect.Height, color1, color2);

	/// <summary>Two rims and a fill.</summary>
	/// <inheritdoc cref="FillRect2(Graphics, int, int, int, int, int, int)"/>
	public static Rect FillRect3(Graphics g, int x, int y, int w, int h, int color1, int color2, int color3) =>
		FillRims(g, x, y, w, h, [color1, color2, color3]);

	/// <summary>Three rims and a fill.</summary>
	/// <inheritdoc cref="FillRect2(Graphics, int, int, int, int, int, int)"/>
	public static Rect FillRect4(Graphics g, int x, int y, int w, int h, int color1, int color2, int color3, int color4) =>
		FillRims(g, x, y, w, h, [color1, color2, color3, color4]);

	/// <summary>The box that windows have for their contents.</summary>
	/// <param name="head">Makes no difference.</param>
	public static Rect DrawBox3(Graphics g, int BoxX1, int BoxY1, int w, int h, int head) =>
		FillRect3(g, BoxX1, BoxY1, w, h, BOX_EDGE, BOX_RIM, BOX_FILL);

	/// <summary>The same between two corners.</summary>
	/// <inheritdoc cref="DrawBox3"/>
	public static Rect DrawBox2(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2, int head) =>
		DrawBox3(g, BoxX1, BoxY1, BoxX2 - BoxX1, BoxY2 - BoxY1, head);

	private static Rect FillRims(Graphics g, int x, int y, int w, int h, System.ReadOnlySpan<int> colors)
	{
		int rims = colors.Length - 1;
		for (int i = 0; i < rims; i++)
		{
			g.SetColor(colors[i]);
			g.DrawRect2(x + i, y + i, w - 2 * i, h - 2 * i);
		}
		FillRect(g, x + rims, y + rims, w - 2 * rims, h - 2 * rims, colors[rims]);
		return new Rect(x, y, w, h);
	}
}

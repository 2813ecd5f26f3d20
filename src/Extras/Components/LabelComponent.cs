using System;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>
/// A line of text. Without a width its anchor lies at its position; in a width, it is smaller if need be. It has a background if
/// that has a colour.
/// </summary>
public class LabelComponent : ComponentBase
{
	private static readonly int SHADOW = Graphics.GetColorOfRGB(30, 30, 30);

	public LabelComponent(string name, string text)
		: base(name)
	{
		Text = text;
		Size = default;
		ForeColor = Graphics.BLACK;
	}

	public string Text { get; set; }

	/// <summary>One of <see cref="Graphics"/>'s anchors, or several.</summary>
	public int Anchor { get; set; }

	public int FontSize { get; set; } = 12;

	/// <summary>Has it an outline?</summary>
	public bool IsBold { get; set; }

	/// <summary>The outline's colour.</summary>
	public int BoldColor { get; set; }

	public bool IsShadow { get; set; }

	/// <summary>Where the background begins, from the text on, and by how much it is larger.</summary>
	public RectF BackMargin { get; set; } = new(-1, -1, 2, 2);

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		g.PushFont(FontSize);
		if (BackColor >>> 24 != 0)
			DrawBack(g, x, y, width);
		if (width == 0)
		{
			int[] corner = Graphics.GetAnchorPosition((int)x, (int)y, GetTextWidth(g), FontSize, Anchor);
			(x, y) = (corner[0], corner[1]);
		}
		if (IsShadow)
		{
			g.SetColor(SHADOW);
			DrawText(g, x + 1, y, width);
			DrawText(g, x + 1, y + 1, width);
			DrawText(g, x, y + 1, width);
		}
		g.SetColor(ForeColor);
		if (!IsBold)
			DrawText(g, x, y, width);
		else if (width == 0)
			g.DrawStringBold(Text, x, y, BoldColor);
		else
			g.DrawTextBold(Text, x, y, width, BoldColor, Anchor);
		g.PopFont();
	}

	private int GetTextWidth(Graphics g)
	{
		const int OUTLINE = 2;
		return g.StringWidth(Text) + (IsBold ? OUTLINE : 0);
	}

	/// <summary>The background lies where the text does, wherever that is in the label's width.</summary>
	private void DrawBack(Graphics g, float x, float y, float width)
	{
		int textWidth = GetTextWidth(g);
		if (width > 0)
		{
			textWidth = Math.Min(textWidth, (int)width);
			x += x - Graphics.GetAnchorPositionF(x, y, width, 0, Anchor)[0];
		}
		float[] corner = Graphics.GetAnchorPositionF(x, y, textWidth, FontSize, Anchor);
		g.FillRect(
			corner[0] + BackMargin.X, corner[1] + BackMargin.Y, BackMargin.Width + textWidth, BackMargin.Height + FontSize, BackColor);
	}

	private void DrawText(Graphics g, float x, float y, float width)
	{
		if (width == 0)
			g.DrawString(Text, x, y);
		else
			g.DrawText(Text, x, y, width, Anchor);
	}
}

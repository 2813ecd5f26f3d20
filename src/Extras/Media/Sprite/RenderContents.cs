using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>What a widget shows: a sprite's frame, what a method draws, or both, one on top of the other.</summary>
public class RenderContents
{
	/// <summary>What is drawn, about the point where it is drawn.</summary>
	public Rect Rectangle;

	public RenderContents(Seb seb, int frame, int blendMode, int blendColor)
		: this(seb, frame, null, blendMode, blendColor)
	{
	}

	public RenderContents(RenderMethodDelegate method, Rect rect, int blendMode, int blendColor)
	{
		(RenderMethod, Rectangle) = (method, rect);
		(BlendMode, BlendColor) = (blendMode, blendColor);
	}

	public RenderContents(Seb seb, int frame, RenderMethodDelegate method, int blendMode, int blendColor)
		: this(method, seb.GetBRect(frame), blendMode, blendColor) =>
		(Seb, Frame) = (seb, frame);

	/// <param name="rc">The rectangle where it is drawn.</param>
	public delegate void RenderMethodDelegate(Graphics g, RectF rc);

	/// <summary>Null for none.</summary>
	public Seb Seb { get; set; }
	public int Frame { get; set; }

	/// <summary>One of <see cref="Graphics"/>'s <c>BLEND_*</c>; for none, it is drawn as everything around it.</summary>
	public int BlendMode { get; set; }
	public int BlendColor { get; set; }

	/// <summary>Null for none.</summary>
	public RenderMethodDelegate RenderMethod { get; set; }

	public static implicit operator RenderContents(Seb seb) =>
		seb == null ? null : new RenderContents(seb, 0, Graphics.BLEND_NONE, 0);

	public void Draw(Graphics g, float x, float y)
	{
		if (BlendMode != Graphics.BLEND_NONE)
			g.PushBlendMode(BlendMode, BlendColor);
		try
		{
			Seb?.Draw(g, x, y, Frame, -1);
			if (RenderMethod == null)
				return;
			g.BeginLocalCoordination(ref x, ref y);
			try
			{
				RenderMethod(g, new RectF(x + Rectangle.X, y + Rectangle.Y, Rectangle.Width, Rectangle.Height));
			}
			finally
			{
				g.EndLocalCoordination();
			}
		}
		finally
		{
			if (BlendMode != Graphics.BLEND_NONE)
				g.PopBlendMode();
		}
	}

	public override string ToString() => Seb == null ? base.ToString() : Seb.GetName();
}

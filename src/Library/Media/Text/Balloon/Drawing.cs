using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// A balloon that is painted into an image isn't among its pixels: a copy of it is drawn on the screen wherever the image is, on top
// of it and sharp. So masks that are added later count too.
public partial class Balloon
{
	/// <summary>Frame of the tail.</summary>
	private const int TAIL = 9;

	/// <summary>Room between the frame and the tip of the tail.</summary>
	private const int GAP = 2;

	private static readonly Stack<Balloon> copies_ = new();

	private readonly RectangleF leftSpaceRect_ = new();
	private readonly RectangleF rightSpaceRect_ = new();

	/// <summary>Enlarges it with the image that it lies on.</summary>
	internal float scale2_;

	public void Draw(Graphics g, float x, float y) => Draw(g, x, y, Matrix4x4.Identity);

	/// <summary>Draws it with the tip of its tail at a point.</summary>
	/// <param name="matrix">Takes the masks and the clip to where things are drawn.</param>
	public void Draw(Graphics g, float x, float y, in Matrix4x4 matrix)
	{
		if (g.IsGUI())
			DrawOnScreen(g, x, y, matrix);
		else
			g.AddBalloon(MakeCopy(), x, y);
		Frame++;
	}

	/// <summary>Gives back a copy that was queued.</summary>
	internal void Release() => copies_.Push(this);

	private Balloon MakeCopy()
	{
		Balloon copy = copies_.TryPop(out Balloon spare) ? spare : new Balloon(this);
		copy.Init(this);
		copy.WidthMax = WidthMax;
		return copy;
	}

	private void DrawOnScreen(Graphics g, float x, float y, in Matrix4x4 matrix)
	{
		float scale = Scale * scale2_;
		g.PushClip();
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		// The tip of the tail is at (0, 0) now.
		g.BeginLocalCoordination(x, y);
		g.PushFont(FindFontSize(g, scale));
		try
		{
			float text = g.StringWidthF(text_);
			// The letters reach a little into the frame.
			int inner = text >= 3 ? (int)((text - 3) / 2) * 2 : 0;
			Rect corner = GetRect(0);
			int width = corner.Width + leftSpace_ + inner + rightSpace_ + GetRect(2).Width;
			int height = corner.Height + topSpace_ + bottomSpace_ + GetRect(6).Height;
			int left = -(width / 2) - 1;
			int top = -height - GAP;
			Room room = new(new Edges(left, top, left + width, isTail_ ? 0 : -GAP));
			if (!FindRoom(ref room, x, y, scale, matrix))
				return;
			Edges limits = room.Limits;
			g.ClipRect(limits.Left, limits.Top, limits.Right - limits.Left, limits.Bottom - limits.Top, false);
			Seb?.DrawRect(g, left, top, width, height, 0);
			if (isTail_)
				Seb?.DrawFrame(g, -5, -6, Seb.img, TAIL, -1);
			DrawContents(g, left + corner.Width - (text - inner) * 0.5f, text, height);
		}
		finally
		{
			g.PopFont();
			g.EndLocalCoordination();
			g.PopMatrix();
			g.PopClip();
		}
	}

	/// <summary>Draws what the frame is around.</summary>
	/// <param name="start">Left edge of the room before the text.</param>
	/// <param name="text">Width of the text.</param>
	/// <param name="height">Of the frame.</param>
	private void DrawContents(Graphics g, float start, float text, int height)
	{
		const int FONT_SIZE = 9;
		float left = start + leftSpace_;
		float right = left + text;
		float top = topSpace_ + 2 - height;
		float middle = top + (FONT_SIZE - FontSize) * 0.5f;
		if (isShadow_)
		{
			using (g.Shadow(shadowColor_, new Vector2(0, 0.5f)))
				DrawText(g, left, middle);
			using (g.Shadow(shadowColor_, new Vector2(0, 0.25f)))
				DrawText(g, left, middle);
		}
		DrawText(g, left, middle);
		DrawSprite(g, leftSpaceSeb_, leftSpaceSebFrame_, start, top);
		DrawSprite(g, rightSpaceSeb_, rightSpaceSebFrame_, right + 1, top);

		float roomTop = GetRect(0).Height - 4 - height - GAP;
		float roomBottom = 5 - GetRect(6).Height - GAP;
		leftSpaceRect_.Set(start, roomTop, left, roomBottom);
		rightSpaceRect_.Set(right, roomTop, right + rightSpace_, roomBottom);
		render2_?.Invoke(g, top, leftSpaceRect_, rightSpaceRect_, Frame);
		render_?.Invoke(g, top, leftSpaceRect_, rightSpaceRect_);
	}

	private void DrawText(Graphics g, float x, float y)
	{
		const int ANCHOR = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;
		if (text_.Contains('<'))
			g.DrawString2(text_, x, y, ANCHOR, TextColor);
		else
			g.DrawString(text_, x, y, ANCHOR, TextColor);
	}

	/// <summary>Draws a sprite beside the text, at its middle.</summary>
	private static void DrawSprite(Graphics g, Seb seb, int frame, float x, float top)
	{
		if (seb == null)
			return;
		Rect rect = seb.GetBRect(frame);
		seb.DrawFrame(g, x - rect.X, top - rect.Y + (g.CurrentFont.GetHeight() - rect.Height) * 0.5f, seb.img, frame, -1);
	}

	/// <summary>The size in which the text isn't too long.</summary>
	private int FindFontSize(Graphics g, float scale)
	{
		const int SMALLEST = 5;
		int size = FontSize;
		if (WidthMax <= 0)
			return size;
		g.PushFont(size);
		while (size > SMALLEST && g.StringWidthF(text_) > scale * WidthMax)
			g.CurrentFont.SetSize(--size, true);
		g.PopFont();
		return size;
	}

	/// <summary>Keeps the balloon within its clip and off its masks.</summary>
	/// <returns>Can it be seen then?</returns>
	private bool FindRoom(ref Room room, float x, float y, float scale, in Matrix4x4 matrix)
	{
		if (clip_ is PixelRect clip)
			room.Clip(GetEdges(clip, x, y, scale, matrix));
		bool visible = true;
		foreach (PixelRect mask in maskList_)
			visible &= room.Mask(GetEdges(mask, x, y, scale, matrix));
		return visible;
	}

	/// <summary>A rectangle in the balloon's own pixels.</summary>
	private static Edges GetEdges(PixelRect rect, float x, float y, float scale, in Matrix4x4 matrix)
	{
		Vector2 start = Place(rect.X, rect.Y, matrix);
		Vector2 end = Place(rect.X + rect.Width, rect.Y + rect.Height, matrix);
		return new Edges(start.X, start.Y, end.X, end.Y);

		Vector2 Place(int column, int row, in Matrix4x4 matrix)
		{
			Vector4 point = Vector4.Transform(new Vector4(column, row, 0, 1), matrix);
			return (new Vector2(point.X, point.Y) / point.W - new Vector2(x, y)) / scale;
		}
	}

	private Rect GetRect(int frame) => Seb?.GetBRect(frame) ?? default;
}

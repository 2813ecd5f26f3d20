using System;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// Bars and frames of any size, whose ends and corners keep their own size while the pieces between them repeat. Where the first
// piece begins before the origin, the given size is that of the inside, and the ends hang out of it; else it is that of the
// whole. The pieces are either frames that follow one another, or layers of one frame that do.
public partial class Seb
{
	/// <summary>A bar of three frames: left end, middle, right end.</summary>
	public void DrawHorizontal(Graphics g, float x, float y, int width, int head) =>
		DrawBar(g, x, y, width, null, new Piece(head, ALL), false);

	/// <summary>A bar from left to right, stretched to a height; -1 for the middle's own.</summary>
	public void DrawHorizontalRect(Graphics g, float x, float y, int width, int height, int head) =>
		DrawBar(g, x, y, width, height, new Piece(head, ALL), false);

	/// <summary>A bar of three layers: left end, middle, right end.</summary>
	public void DrawHorizontalLayer(Graphics g, float x, float y, int width, int frame, int headLayer) =>
		DrawBar(g, x, y, width, null, new Piece(frame, headLayer), false);

	/// <inheritdoc cref="DrawHorizontalRect"/>
	public void DrawHorizontalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) =>
		DrawBar(g, x, y, width, height, new Piece(frame, headLayer), false);

	/// <summary>A bar of three frames: upper end, middle, lower end.</summary>
	public void DrawVertical(Graphics g, float x, float y, int height, int head) =>
		DrawBar(g, x, y, height, null, new Piece(head, ALL), true);

	/// <summary>A bar from top to bottom, stretched to a width; -1 for the middle's own.</summary>
	public void DrawVerticalRect(Graphics g, float x, float y, int width, int height, int head) =>
		DrawBar(g, x, y, height, width, new Piece(head, ALL), true);

	/// <summary>A bar of three layers: upper end, middle, lower end.</summary>
	public void DrawVerticalLayer(Graphics g, float x, float y, int height, int frame, int headLayer) =>
		DrawBar(g, x, y, height, null, new Piece(frame, headLayer), true);

	/// <inheritdoc cref="DrawVerticalRect"/>
	public void DrawVerticalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) =>
		DrawBar(g, x, y, height, width, new Piece(frame, headLayer), true);

	/// <summary>A frame of nine frames, row by row from the top left corner. The middle may be missing.</summary>
	public void DrawRect(Graphics g, float x, float y, int width, int height, int head) =>
		DrawBox(g, x, y, width, height, new Piece(head, ALL));

	/// <summary>A frame of nine layers, row by row from the top left corner. The middle may be missing.</summary>
	public void DrawRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) =>
		DrawBox(g, x, y, width, height, new Piece(frame, headLayer));

	/// <param name="length">Width of a level bar, height of an upright one.</param>
	/// <param name="across">What the other size is stretched to; null to leave it.</param>
	private void DrawBar(Graphics g, float x, float y, int length, int? across, Piece head, bool upright)
	{
		Rect first = GetRect(head);
		Rect middle = GetRect(head[1]);
		Rect last = GetRect(head[2]);
		bool hanging = first.X < 0;
		if (!hanging)
			length = Math.Max(length, first.Width + last.Width);
		int room = !hanging ? length - first.Width - last.Width : head.IsLayer ? length : last.X + length - first.Right;
		int firstAt = 0;
		int middleAt = hanging ? first.Right : first.Width;
		int lastAt = hanging ? length : length - last.Width;
		if (head.IsLayer)
		{
			// Layers lie side by side in their frame already.
			lastAt -= last.X;
			firstAt -= hanging ? 0 : first.X;
			middleAt -= hanging ? 0 : middle.X;
		}
		if (across == -1)
			across = middle.Height;
		g.BeginLocalCoordination(ref x, ref y);
		if (room > 0)
			Fit(head[1], middle, middleAt, room, WrapModes.Repeat);
		DrawEnd(head, first, firstAt);
		DrawEnd(head[2], last, lastAt);
		g.EndLocalCoordination();

		// Along the bar and across it.
		Rect GetRect(Piece piece)
		{
			Rect rect = this.GetRect(piece);
			return upright ? new Rect(rect.Y, rect.X, rect.Height, rect.Width) : rect;
		}

		(float X, float Y) Place(Rect piece, int at)
		{
			int aside = head.IsLayer && (hanging || !upright) ? -piece.Y : 0;
			return upright ? (x + aside, y + at) : (x + at, y + aside);
		}

		void DrawEnd(Piece piece, Rect own, int at)
		{
			(float px, float py) = Place(own, at);
			if (across == null)
				Draw(g, px, py, piece.Frame, piece.Layer);
			else
				Fit(piece, own, at, own.Width, WrapModes.Scale);
		}

		void Fit(Piece piece, Rect own, int at, int size, WrapModes wrap)
		{
			(float px, float py) = Place(own, at);
			if (upright)
				DrawRectLayer(g, px, py, across ?? -1, size, piece.Frame, piece.FirstLayer, WrapModes.Scale, wrap);
			else
				DrawRectLayer(g, px, py, size, across ?? -1, piece.Frame, piece.FirstLayer, wrap, WrapModes.Scale);
		}
	}

	private void DrawBox(Graphics g, float x, float y, int width, int height, Piece head)
	{
		Rect first = GetRect(head);
		Rect right = GetRect(head[2]);
		Rect below = GetRect(head[6]);
		g.BeginLocalCoordination(ref x, ref y);
		if (first.X < 0)
		{
			int side = head.IsLayer ? height : below.Y + height - first.Bottom;
			if (side > 0)
			{
				Repeat(3, x, y + first.Bottom, -1, side);
				Repeat(4, x, y, width, height);
				Repeat(5, x + width - (head.IsLayer ? right.X : 0), y + right.Bottom, -1, side);
			}
			DrawBar(g, x, head.IsLayer ? y + first.Y : y, width, null, head, false);
			DrawBar(g, x, y + height, width, null, head[6], false);
		}
		else
		{
			width = Math.Max(width, first.Width + right.Width);
			height = Math.Max(height, first.Height + below.Height);
			int side = height - first.Height - below.Height;
			int rightAt = width - right.Width;
			// Layers lie side by side in their frame already.
			float left = head.IsLayer ? x : x + first.Width;
			float top = head.IsLayer ? y : y + first.Height;
			Repeat(3, x, top, -1, side);
			Repeat(4, left, top, rightAt - first.Width, side);
			Repeat(5, x + rightAt - (head.IsLayer ? GetRect(head[5]).X : 0), top, -1, side);
			DrawBar(g, x, y, width, null, head, false);
			DrawBar(g, x, y + height - below.Height, width, null, head[6], false);
		}
		g.EndLocalCoordination();

		void Repeat(int piece, float px, float py, int w, int h) =>
			DrawRepeatLayer(g, px, py, w, h, head[piece].Frame, head[piece].FirstLayer);
	}

	private Rect GetRect(Piece piece) => piece.IsLayer ? GetBRect(piece.Frame, piece.Layer) : GetBRect(piece.Frame);

	/// <summary>A whole frame, or one layer of it.</summary>
	private readonly record struct Piece(int Frame, int Layer)
	{
		public bool IsLayer => Layer != ALL;

		/// <summary>Only one layer can be stretched or repeated.</summary>
		public int FirstLayer => IsLayer ? Layer : 0;

		/// <summary>The piece that comes so many pieces later.</summary>
		public Piece this[int count] => IsLayer ? this with { Layer = Layer + count } : this with { Frame = Frame + count };
	}
}

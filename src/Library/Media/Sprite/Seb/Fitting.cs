using System;

namespace zorva.vessa.ui;

// Layers that fill rectangles of other sizes than their own, in their own colours and directions. One of no size fills nothing.
public partial class Seb
{
	/// <summary>How a layer fills a length other than its own.</summary>
	public enum WrapModes
	{
		/// <summary>Again and again; the last time only as far as there is room.</summary>
		Repeat = 0,

		/// <summary>Once: cut off, or stretched when it is too short.</summary>
		Magnify = 1,

		/// <summary>Once, stretched or shrunk.</summary>
		Scale = 2,

		/// <summary>As <see cref="Magnify"/>, and the length is given in percent of the layer's own.</summary>
		Ratio = 3,

		/// <summary>Once, cut off or followed by its last pixel.</summary>
		Clamp = 4,
	}

	/// <summary>Draws the top left part of every layer; above 100 percent, they repeat.</summary>
	public void DrawRatio(Graphics g, float x, float y, float widthRatio, float heightRatio, int frame)
	{
		for (int layer = 0; layer < GetLayersNum(); layer++)
			DrawRatioLayer(g, x, y, widthRatio, heightRatio, frame, layer);
	}

	/// <inheritdoc cref="DrawRatio"/>
	public void DrawRatioLayer(Graphics g, float x, float y, float widthRatio, float heightRatio, int frame, int layer)
	{
		if (GetSpriteLocal(frame, layer) is { } sprite)
			Tile(g, x, y, (int)(sprite[SP_W] * widthRatio / 100), (int)(sprite[SP_H] * heightRatio / 100), sprite);
	}

	/// <summary>Fills a rectangle with the first layer, again and again.</summary>
	/// <param name="width">-1 for the layer's own; likewise the height.</param>
	public void DrawRepeat(Graphics g, float x, float y, int width, int height, int frame) =>
		DrawRepeatLayer(g, x, y, width, height, frame, 0);

	/// <inheritdoc cref="DrawRepeat"/>
	public void DrawRepeatLayer(Graphics g, float x, float y, int width, int height, int frame, int layer)
	{
		if (GetSpriteLocal(frame, layer) is { } sprite)
			Tile(g, x, y, width == -1 ? sprite[SP_W] : width, height == -1 ? sprite[SP_H] : height, sprite);
	}

	/// <summary>Fills a rectangle with the first layer, in each direction in its own way.</summary>
	/// <inheritdoc cref="DrawRepeat"/>
	public void DrawRect(
		Graphics g, float x, float y, float width, float height, int frame, WrapModes horizontalWrap, WrapModes verticalWrap) =>
		DrawRectLayer(g, x, y, width, height, frame, 0, horizontalWrap, verticalWrap);

	/// <inheritdoc cref="DrawRect(Graphics, float, float, float, float, int, WrapModes, WrapModes)"/>
	public void DrawRectLayer(
		Graphics g, float x, float y, float width, float height, int frame, int layer, WrapModes horizontalWrap,
		WrapModes verticalWrap)
	{
		if (GetSpriteLocal(frame, layer) is { } sprite)
			Fill(g, x, y, width, height, sprite, horizontalWrap, verticalWrap);
	}

	private void Tile(Graphics g, float x, float y, int width, int height, int[] sprite) =>
		Fill(g, x, y, Math.Max(0, width), Math.Max(0, height), sprite, WrapModes.Repeat, WrapModes.Repeat);

	private void Fill(
		Graphics g, float x, float y, float width, float height, int[] sprite, WrapModes horizontalWrap, WrapModes verticalWrap)
	{
		int texture = sprite[SP_TEX_ID];
		Image image = texture >= 0 ? FindImage(img, Resource?.CustomImages, texture) : null;
		if (image == null && texture != TEXID_FRECT)
			return;
		if (image == null)
			g.SetColor(sprite[SP_COLOR] | Graphics.BLACK);
		g.BeginLocalCoordination(ref x, ref y);
		x += sprite[SP_TRANS_X];
		y += sprite[SP_TRANS_Y];
		Cells rows = new(height, sprite[SP_H], verticalWrap);
		while (rows.Next())
		{
			Cells columns = new(width, sprite[SP_W], horizontalWrap);
			while (columns.Next())
			{
				if (image == null)
					g.FillRect(x + columns.Start, y + rows.Start, columns.Size, rows.Size);
				else
					g.DrawScaledImage(
						image, x + columns.Start, y + rows.Start, columns.Size, rows.Size, sprite[SP_U] + columns.Source,
						sprite[SP_V] + rows.Source, columns.SourceSize, rows.SourceSize);
			}
		}
		g.EndLocalCoordination();
	}

	/// <summary>The stretches, one after the other, in which a layer fills a length in one direction.</summary>
	private struct Cells
	{
		private readonly float length_;
		private readonly int own_;
		private readonly WrapModes mode_;

		public Cells(float length, int own, WrapModes mode)
		{
			if (length >= 0 && mode == WrapModes.Ratio)
				length *= own / 100f;
			length_ = length == -1 ? own : length;
			own_ = own;
			// One pixel again and again is one pixel stretched.
			mode_ = own == 1 && mode == WrapModes.Repeat ? WrapModes.Scale : mode;
		}

		public float Start { get; private set; }
		public float Size { get; private set; }

		/// <summary>The part of the layer that fills the stretch.</summary>
		public int Source { get; private set; }
		public int SourceSize { get; private set; }

		public bool Next()
		{
			bool first = Size == 0;
			Start += Size;
			float rest = length_ - Start;
			if (own_ <= 0 || rest <= 0)
				return false;
			if (!first && mode_ == WrapModes.Clamp)
			{
				(Size, Source, SourceSize) = (rest, own_ - 1, 1);
				return true;
			}
			Size = mode_ is WrapModes.Repeat or WrapModes.Clamp ? Math.Min(rest, own_) : rest;
			// What was added up of fractions may lie a little below the whole number that is meant.
			SourceSize = mode_ == WrapModes.Scale ? own_ : (int)(Math.Min(rest, own_) + 0.001f);
			return true;
		}
	}
}

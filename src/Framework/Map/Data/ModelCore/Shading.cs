using System;
using zorva.vessa.ui;

namespace zorva.framework.map.data;

/// <summary>How ground is drawn where the light differs from corner to corner.</summary>
public partial class ModelCore
{
	/// <summary>Cells overlap a little, so that no gap shows between them.</summary>
	private const float OVERLAP = 0.3f;

	// The corners of a cell go round from the top one.
	private static readonly Diamond whole_ = new(0, 1, 2, 3);
	private static readonly Diamond leftHalf_ = new(0, 2, 3);
	private static readonly Diamond rightHalf_ = new(0, 1, 2);

	/// <summary>Draws the diamond of a cell, each corner in the light that falls there.</summary>
	private void DrawShadeChip(
		Graphics g, float x, float y, ZvMapChip mc, int frame, int layer, bool drawLeft, bool drawRight)
	{
		Seb seb = GetSeb();
		Sprite sprite = seb.GetSprite(frame, layer);
		if (!drawLeft && !drawRight || sprite.IsEmpty || sprite.TexId < 0)
			return;
		// What reaches over the cell at the left and the top is left out.
		int width = sprite.W;
		int height = sprite.H;
		int u = sprite.U;
		int v = sprite.V;
		x += sprite.X;
		y += sprite.Y;
		if ((sprite.X, sprite.Y) != (0, 0))
		{
			int overWidth = Math.Max(0, width - mc.Map.SIZE_W);
			int overHeight = Math.Max(0, height - mc.Map.SIZE_H);
			(x, u, width) = (x + overWidth, u + overWidth, width - overWidth);
			(y, v, height) = (y + overHeight, v + overHeight, height - overHeight);
		}
		height = Math.Min(height, width * mc.Map.SIZE_H / mc.Map.SIZE_W);
		Diamond diamond = drawLeft && drawRight ? whole_ : drawLeft ? leftHalf_ : rightHalf_;
		diamond.Place(x, y, width, height, u, v, sprite.ReverseU != 0, sprite.ReverseV != 0);
		diamond.Light(mc);
		g.PushRenderMode(Graphics.OP_REPL, 255, 0);
		g.PushBlendMode(Graphics.BLEND_NONE, 0);
		diamond.Draw(g, seb.GetImage(seb.img, sprite.TexId));
		g.PopBlendMode();
		g.PopRenderMode();
	}

	/// <summary>Some corners of a cell, with all that drawing them takes. It is used again for every cell.</summary>
	private sealed class Diamond(params int[] corners)
	{
		private readonly float[] verticies_ = new float[3 * corners.Length];
		private readonly float[] texCoords_ = new float[2 * corners.Length];
		private readonly int[] colors_ = new int[corners.Length];
		private readonly int[] indicies_ = corners.Length == 4 ? [0, 1, 2, 0, 2, 3] : [0, 1, 2];

		public void Place(float x, float y, int width, int height, int u, int v, bool flip, bool upside)
		{
			for (int i = 0; i < corners.Length; i++)
			{
				// From the middle, in halves of the width and the height.
				(int right, int down) = corners[i] switch { 0 => (0, -1), 1 => (1, 0), 2 => (0, 1), _ => (-1, 0) };
				verticies_[3 * i] = x + width * (1 + right) / 2f + OVERLAP * right;
				verticies_[3 * i + 1] = y + height * (1 + down) / 2f + OVERLAP * down;
				texCoords_[2 * i] = u + width * (1 + (flip ? -right : right)) / 2f;
				texCoords_[2 * i + 1] = v + height * (1 + (upside ? -down : down)) / 2f;
			}
		}

		/// <summary>Each corner is the top one of a cell, whose light it takes.</summary>
		public void Light(ZvMapChip mc)
		{
			for (int i = 0; i < corners.Length; i++)
			{
				int xi = mc.Xi + (corners[i] is 1 or 2 ? 1 : 0);
				int yi = mc.Yi + (corners[i] is 2 or 3 ? 1 : 0);
				colors_[i] = (mc.Map.GetChipFromLocation(xi, yi) ?? mc).GetPointColor();
			}
		}

		public void Draw(Graphics g, Image image) => g.DrawPolygons(image, verticies_, texCoords_, colors_, indicies_, null);
	}
}

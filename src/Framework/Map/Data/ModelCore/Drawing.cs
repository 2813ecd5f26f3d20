using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map.data;

/// <summary>How a model is drawn as a picture, such as in a list.</summary>
public partial class ModelCore
{
	/// <summary>The order of layers without a marker. Parts behind and in front of the model lie just beside it.</summary>
	private const int PLAIN_ORDER = -10000;

	/// <summary>Sprites mean "under all else" by this depth.</summary>
	private const int UNDER_ALL = -1000;

	/// <summary>The layers of the picture that is being drawn.</summary>
	private static readonly List<Piece> pieces_ = [];

	/// <param name="h">How far it is lifted.</param>
	/// <param name="anchor">One of <see cref="Graphics"/>'s <c>ANCHOR_*</c> for its cells; 0 for where it stands.</param>
	/// <param name="ground">What lies under it; null for nothing.</param>
	/// <param name="drawObjects">Draw its animated parts too.</param>
	/// <param name="mc">The cell whose light falls on it; null for none.</param>
	/// <param name="shadeLeft">With <see cref="ShadeStyles.Point"/>: is the left half drawn?</param>
	/// <param name="shadeRight">With <see cref="ShadeStyles.Point"/>: is the right half drawn?</param>
	public void Draw(
		Graphics g, float x, float y, int h, int frame, ZvMap map, int anchor, ModelCore ground, bool drawObjects,
		ZvMapChip mc = null, ShadeStyles shadeStyle = ShadeStyles.None, bool shadeLeft = false, bool shadeRight = false)
	{
		if (GetSeb() is not { } seb)
			return;
		y -= h;
		g.BeginLocalCoordination(ref x, ref y);
		try
		{
			MoveToAnchor(ref x, ref y, frame, map, anchor);
			if (ground != null)
				y -= DrawGround(g, x, y, frame, map, ground);
			if (Seb.IsFlipFrame(frame))
				x += map.SIZE_W;
			if (drawObjects)
				DrawWithParts(g, x, y, seb, frame, map);
			else
				DrawLayers(g, x, y, seb, frame, mc, shadeStyle == ShadeStyles.Point && mc != null, shadeLeft, shadeRight);
		}
		finally
		{
			g.EndLocalCoordination();
		}
	}

	private void MoveToAnchor(ref float x, ref float y, int frame, ZvMap map, int anchor)
	{
		Size size = GetSize(frame);
		int left = map.GetCellPosition(1 - size.Width, 0).X;
		int right = map.GetCellPosition(0, 1 - size.Height).X + map.SIZE_W;
		int top = map.GetCellPosition(1 - size.Width, 1 - size.Height).Y;
		int bottom = map.SIZE_H;
		x -= (anchor & Graphics.ANCHOR_CENTER) != 0 ? (left + right) / 2f
			: (anchor & Graphics.ANCHOR_LEFT) != 0 ? left
			: (anchor & Graphics.ANCHOR_RIGHT) != 0 ? right
			: 0;
		y -= (anchor & Graphics.ANCHOR_MIDDLE) != 0 ? (top + bottom) / 2f
			: (anchor & Graphics.ANCHOR_TOP) != 0 ? top
			: (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? bottom
			: 0;
	}

	/// <summary>Draws a ground on all its cells, and returns how high that is.</summary>
	private int DrawGround(Graphics g, float x, float y, int frame, ZvMap map, ModelCore ground)
	{
		Size size = GetSize(frame);
		for (int yi = 1 - size.Height; yi <= 0; yi++)
		{
			for (int xi = 1 - size.Width; xi <= 0; xi++)
			{
				Point cell = map.GetCellPosition(xi, yi);
				ground.GetSeb()?.Draw(g, x + cell.X, y + cell.Y, ground.frame_, -1);
			}
		}
		return ground.GetFrameSet(ground.frame_)?.Height[0][0] ?? 0;
	}

	private void DrawLayers(
		Graphics g, float x, float y, Seb seb, int frame, ZvMapChip mc, bool shade, bool shadeLeft, bool shadeRight)
	{
		float depth = g.GetDepth();
		foreach (DepthInfo group in seb.GetDepthInfo(frame, 1) ?? [])
		{
			if (!group.isDefaultDepth)
				g.SetDepth(depth + (group.depth == UNDER_ALL ? UNDER : group.depth));
			for (int layer = group.start; layer <= group.GetLast(); layer++)
			{
				if (shade)
					DrawShadeChip(g, x, y, mc, frame, layer, shadeLeft, shadeRight);
				else
					seb.Draw(g, x, y, frame, layer);
			}
			if (!group.isDefaultDepth)
				g.SetDepth(depth);
		}
	}

	private void DrawWithParts(Graphics g, float x, float y, Seb seb, int frame, ZvMap map)
	{
		pieces_.Clear();
		AddPieces(seb, frame, PLAIN_ORDER, x);
		bool flip = Structure?.IsFlip(frame) == true;
		float partX = flip && !Seb.IsFlipFrame(frame) ? x + map.SIZE_W : x;
		foreach (ChipObject part in GetFrameSet(frame)?.Objects ?? [])
		{
			if (!part.Show || GetSeb(part.Seb) is not { } sprite)
				continue;
			int order = part.Layer switch
			{
				ChipObject.Layers.Back => PLAIN_ORDER - 1,
				ChipObject.Layers.Front => PLAIN_ORDER + 1,
				_ => PLAIN_ORDER,
			};
			AddPieces(sprite, flip ? Seb.GetFlipFrame(part.Frame, true) : part.Frame, order, partX);
		}
		foreach (Piece piece in pieces_)
			piece.Seb.Draw(g, piece.X, y, piece.Frame, piece.Layer);
	}

	/// <summary>Puts the layers of a sprite where they belong among the others. Unseen markers tell the order of those after them.</summary>
	private static void AddPieces(Seb seb, int frame, int order, float x)
	{
		for (int layer = 0; layer < seb.GetLayersNum(); layer++)
		{
			Sprite sprite = seb.GetSpriteLocal(frame, layer);
			if (sprite.IsEmpty)
				continue;
			if (sprite.TexId == Seb.TEXID_HIDERECT)
			{
				order = sprite.Y;
				continue;
			}
			int at = pieces_.Count;
			while (at > 0 && pieces_[at - 1].Order > order)
				at--;
			pieces_.Insert(at, new Piece(seb, frame, layer, order, x));
		}
	}

	private readonly record struct Piece(Seb Seb, int Frame, int Layer, int Order, float X);
}

using data;
using map;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What is being placed, as it would stand there.
public partial class MapFormBase
{
	// In front of what stands there now: first its ground, then itself.
	private const int GHOST_GROUND = 100;
	private const int GHOST = 200;

	/// <summary>What is seen of the model while it is placed.</summary>
	protected virtual ChipModel GhostModel => Placed.Model;

	/// <summary>Draws it with its foot at a point of the world.</summary>
	protected virtual void DrawGhost(Graphics g, Point place, int height)
	{
		Rect cells = GetEditedCells();
		g.PushDepthOffset(GHOST_GROUND);
		for (int yi = cells.Top; yi < cells.Bottom && GetGround(Placed.Model) is { } ground; yi++)
		{
			for (int xi = cells.Left; xi < cells.Right; xi++)
			{
				int frame = Placed.Model.GetGroundFrame(cells.Right - 1 - xi, cells.Bottom - 1 - yi, Placed.Frame == Placed.Model.frame_);
				Point cell = AppData.GetIsometric(xi, yi);
				ground.Render(g, cell.X, cell.Y, height, frame, map_);
			}
		}
		g.PopDepthOffset();
		g.PushDepthOffset(GHOST);
		GhostModel.Render(g, place.X, place.Y, height, Placed.Frame, map_);
		if (state_ == STATE_BUILD && Placed.Model.IsStock())
			GraphicsUtil.DrawNumImage(
				g, Num.NumBlue2, GUtil.NUM_MUL, Placed.Model.GetStockNum(), "", place.X + GameMap.STEP_X, place.Y - height + GameMap.SIZE_H, 0,
				Graphics.ANCHOR_CENTER);
		g.PopDepthOffset();
	}

	private void DrawGhost(Graphics g)
	{
		Location cell = GetCursorLocation();
		DrawGhost(g, AppData.GetIsometric(cell.Xi, cell.Yi), map_.CheckLot2(cell.Xi, cell.Yi) ? map_.GetCellHeight(cell.Xi, cell.Yi) : 0);
	}
}

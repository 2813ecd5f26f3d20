using data;
using zorva.framework.map;
using zorva.vessa.ui;

namespace map;

// What both passes of drawing share. The ground is drawn by the first, whatever moves or stands on it by the second.
public partial class GameMap
{
	private const int ALL_LAYERS = -1;

	/// <summary>What lies at the border of a cell covers the cell itself.</summary>
	private const int BORDER_DEPTH = 10;

	/// <summary>While the player builds in the shop, he sees over the walls in this column and row.</summary>
	private const int VIEW_WALL = 24;

	// Where the last column and row end, the earth under the map can be seen.
	private const int RIM_CORNER = 0;
	private const int RIM_COLUMN = 1;
	private const int RIM_ROW = 2;

	// The automatic doors are open from one of their frames on, and shut again so many before the last.
	private const int DOOR_OPEN = 3;
	private const int DOOR_SHUTTING = 23;

	/// <summary>The picture of the automatic doors, from 0 for shut to 4 for open.</summary>
	public int GetDrawZidouDoorFrame() => doorFrame_ switch
	{
		< DOOR_OPEN => doorFrame_ + 1,
		< DOOR_SHUTTING => DOOR_OPEN + 1,
		_ => DOOR_FRAMES - 1 - doorFrame_,
	};

	private static float GetDepth(ZvMapChip chip) => chip.GetDepth(DepthLayer.Normal);

	/// <summary>Draws what follows in the light of a cell, until <see cref="PopLight"/>.</summary>
	private static void PushLight(Graphics g, int color)
	{
		if (color == WHITE)
			g.PushBlendMode();
		else
			g.PushBlendMode(Graphics.BLEND_LIGHT, GetShownLight(color));
	}

	private static void PopLight(Graphics g) => g.PopBlendMode();

	/// <summary>Is it one of the walls that would hide where the player builds?</summary>
	private bool IsWallInTheWay(MapChip chip, ChipModel model) =>
		IsShop && (chip.Xi == VIEW_WALL || chip.Yi == VIEW_WALL) && !model.Check(ChipModel.FLAG_GROUND) && apdat_.frmShop_.IsEditing;

	/// <summary>Draws the edge of the map at its last column and row, and nothing elsewhere.</summary>
	private void DrawRim(Graphics g, MapChip chip, Seb rim)
	{
		bool isLastColumn = chip.Xi == Width - 1 - MARGIN;
		bool isLastRow = chip.Yi == Height - 1 - MARGIN;
		if (!isLastColumn && !isLastRow || !CheckLot(chip.Xi, chip.Yi))
			return;
		PushLight(g, chip.SurfaceColor);
		g.SetDepth(GetDepth(chip) + BORDER_DEPTH);
		rim.Draw(g, chip.X, chip.Y, isLastColumn && isLastRow ? RIM_CORNER : isLastColumn ? RIM_COLUMN : RIM_ROW, ALL_LAYERS);
		PopLight(g);
	}
}

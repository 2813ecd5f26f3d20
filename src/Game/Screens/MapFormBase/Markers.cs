using data;
using map;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Marks on cells.
public partial class MapFormBase
{
	// What is marked shows faintly through all that stands so far in front of it.
	protected const int NEAR = 100;
	protected const int FAR = 2048;

	// Cells with a frame around them: those in reach of others, land to buy, places to build, and what falls with a terrace.
	protected const int FRAME_REACH = 0;
	protected const int FRAME_LAND = 1;
	protected const int FRAME_PLACE = 2;
	protected const int FRAME_FALLING = 3;

	/// <summary>Gauges and labels lie so far in front of their cells.</summary>
	protected const int FRONT = 1024;

	/// <summary>In front of the whole map.</summary>
	protected const int ABOVE_ALL = 4096;

	/// <summary>The mark of a strip that is only one cell wide.</summary>
	private const int STRIP = 8;

	/// <summary>The marks of a border: its first row, those between and its last, and so by columns.</summary>
	private static readonly int[,] BORDER = { { 6, 1, 5 }, { 0, NONE, 2 }, { 4, 3, 7 } };

	/// <summary>Marks the border of some cells, as far as they are bought land.</summary>
	/// <param name="height">How high they all are.</param>
	/// <param name="blue">Allowed? Else red.</param>
	public void DrawMapChipRange(Graphics g, Rect cells, int height, bool blue)
	{
		Seb marks = blue ? R.Game.BlueRange : R.Game.RedRange;
		bool isStrip = cells.Width == 1 || cells.Height == 1;
		for (int yi = cells.Top; yi < cells.Bottom; yi++)
		{
			for (int xi = cells.Left; xi < cells.Right; xi++)
			{
				int mark = isStrip ? STRIP
					: BORDER[ChipModel.GetThird(yi - cells.Top, cells.Height), ChipModel.GetThird(xi - cells.Left, cells.Width)];
				if (mark == NONE || !map_.CheckLot2(xi, yi))
					continue;
				Point cell = map_.GetCellPosition(xi, yi);
				marks.Render(g, cell.X, cell.Y - height, GetDepth(xi, yi) + 1, mark);
			}
		}
	}

	/// <summary>Marks the cell at the cursor.</summary>
	/// <inheritdoc cref="DrawMapChipRange"/>
	public void DrawItemRange(Graphics g, bool blue)
	{
		Location cell = GetCursorLocation();
		DrawMapChipRange(g, new Rect(cell.Xi, cell.Yi, 1, 1), map_.GetCellHeight(cell.Xi, cell.Yi), blue);
	}

	/// <summary>Marks cells, so that they show faintly through what stands in front of them.</summary>
	/// <param name="front">How far that may be.</param>
	/// <inheritdoc cref="DrawMapChipRange"/>
	protected void DrawClearRange(Graphics g, Rect cells, int height, bool blue, int front = NEAR)
	{
		DrawMapChipRange(g, cells, height, blue);
		g.PushRenderMode(Graphics.OP_ADD, 96, 159);
		g.PushDepthOffset(front);
		DrawMapChipRange(g, cells, height, blue);
		g.PopDepthOffset();
		g.PopRenderMode();
	}

	/// <summary>Draws a frame around a cell.</summary>
	/// <param name="frame">One of <c>FRAME_*</c>.</param>
	/// <param name="front">How far it lies in front of its ground.</param>
	protected void DrawFrame(Graphics g, int xi, int yi, int frame, int front = 1000)
	{
		Point cell = map_.GetCellPosition(xi, yi);
		R.Game.Frame2.Render(g, cell.X, cell.Y - map_.GetCellHeight(xi, yi), GetDepth(xi, yi) + front, frame);
	}

	/// <summary>Does what is being placed cover a cell from any place where it may stand?</summary>
	protected bool HasPlace(int xi, int yi)
	{
		Size size = Placed.Model.GetSize(Placed.Frame);
		for (int y = yi; y < yi + size.Height; y++)
			for (int x = xi; x < xi + size.Width; x++)
				if (map_.CheckDataRange(x, y) && Placed.Permissions[y][x])
					return true;
		return false;
	}

	/// <summary>Shows how far what is being placed goes with others, and what that does.</summary>
	protected virtual void DrawCombinationRange(Graphics g, Location cell)
	{
		const int BLINK = 10;
		if (update_ / BLINK % 2 == 0)
			DrawReach(g, cell);
		Point middle = map_.GetCellCenter(cell);
		g.PushDepthOffset(ABOVE_ALL);
		DrawBonuses(g, middle.X, middle.Y - map_.GetCellHeight(cell.Xi, cell.Yi) - 2 * GameMap.SIZE_H);
		g.PopDepthOffset();
	}

	/// <summary>Shows how far a facility goes with others, by marks that draw together.</summary>
	/// <param name="xi">Its last cell, as the next one.</param>
	/// <param name="rotation">Does it stand crosswise?</param>
	public void DrawKoubouRange(Graphics g, int xi, int yi, ChipModel model, bool rotation)
	{
		(int width, int height) = (model.GetWidthNum(), model.GetHeightNum());
		if (rotation)
			(width, height) = (height, width);
		KukakuData.DrawMapChipRange(g, xi, yi, map_.GetCellHeight(xi, yi), true, width, height, CombinationData.RANGE);
	}

	/// <summary>Draws icons of what the model does for others.</summary>
	/// <param name="x">Their middle.</param>
	protected virtual void DrawBonuses(Graphics g, int x, int y)
	{
	}

	/// <summary>The depth of the ground of a cell.</summary>
	protected float GetDepth(int xi, int yi) => map_.GetDepthLocation(xi, yi, ZvMap.DepthLayer.Normal);

	private void DrawReach(Graphics g, Location cell)
	{
		Rect own = GetEditedCells();
		int rotation = Placed.Model.Core.GetRotation(Placed.Frame);
		Rect reach = apdat_.GetAroundRect(map_, cell.Xi, cell.Yi, CombinationData.RANGE, Placed.Model, rotation);
		for (int yi = reach.Top; yi <= reach.Bottom; yi++)
		{
			for (int xi = reach.Left; xi <= reach.Right; xi++)
			{
				bool isBorder = xi == reach.Left || xi == reach.Right || yi == reach.Top || yi == reach.Bottom;
				if (isBorder && !own.Contains(xi, yi))
					DrawFrame(g, xi, yi, FRAME_REACH, 1);
			}
		}
	}
}

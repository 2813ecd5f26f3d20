using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map.objects;

/// <summary>Where walls beside it hide a part of its picture.</summary>
public partial class MapObject
{
	private const int USUAL_HEIGHT = 50;

	/// <summary>How far the strips reach over the picture on all sides.</summary>
	private const int MARGIN = 100;

	/// <summary>The strips of a picture, each with its depth.</summary>
	/// <param name="rc">Where the picture lies from its feet.</param>
	public RenderPartition[] GetRenderPartition(RectF rc)
	{
		(float left, float right) = (Position.X + rc.Left, Position.X + rc.Right);
		(float from, float to) = (left - MARGIN, right + MARGIN);
		float foot = Position.Y - Position.H - GetFloorHeight();
		List<RenderPartition> strips = [];
		ZvMapChip chip = GetMapchip();
		ZvMapChip leftChip = Map.GetChip(left, Position.Y);
		ZvMapChip rightChip = Map.GetChip(right, Position.Y);
		if (chip != null && leftChip != null && rightChip != null)
		{
			float center = Map.GetCellCenter(chip.Xi, chip.Yi).X;
			bool isSeen = left <= center && center <= right;
			if (IsBehindWall(chip, leftChip, Dir.LEFT, Dir.DOWN))
				Cut(ref from, Map.GetCellPosition(chip.Xi, chip.Yi).X, chip.GetDepth(ZvMap.DepthLayer.Normal) - 1);
			else if (IsOpen(chip, leftChip, Dir.DOWN))
				Cut(ref from, isSeen ? center : to, Map.GetDepthPosition(left, Position.Y, Position.H));
			if (from < to && IsBehindWall(chip, rightChip, Dir.UP, Dir.RIGHT))
				Cut(ref to, Map.GetCellPosition(chip.Xi + 1, chip.Yi - 1).X, chip.GetDepth(ZvMap.DepthLayer.Normal) - 1);
			else if (from < to && IsOpen(chip, rightChip, Dir.RIGHT))
				Cut(ref to, isSeen ? center : from, Map.GetDepthPosition(right, Position.Y, Position.H));
		}
		if (from < to)
			Add(from, to, GetDepth());
		return [.. strips];

		// Takes a strip away from one end of what is left.
		void Cut(ref float end, float edge, float depth)
		{
			Add(float.Min(end, edge), float.Max(end, edge), depth);
			end = edge;
		}

		void Add(float begin, float end, float depth) =>
			strips.Add(new RenderPartition(depth, begin, foot + rc.Top - MARGIN, end, foot + rc.Bottom + MARGIN));
	}

	/// <summary>The strips of a picture that reaches so far to both sides, each with its depth.</summary>
	public RenderPartition[] GetRenderPartition(int radius) =>
		GetRenderPartition(new RectF(-radius, -USUAL_HEIGHT, 2 * radius, USUAL_HEIGHT));

	public RenderPartition[] GetRenderPartition(Seb seb, int frame) => GetRenderPartition(seb.GetPixelRect(frame));

	/// <summary>Can one go from a cell to its neighbour in a direction, with nothing between them?</summary>
	private static bool IsOpen(ZvMapChip chip, ZvMapChip side, int dir) =>
		!IsSameBuilding(chip, side) && Lies(side, chip, Dir.CELL_OFFSET[dir]) && !chip.GetBorder(dir);

	/// <summary>Does a wall stand between a cell that is open towards one side, and what lies in front of it there?</summary>
	private static bool IsBehindWall(ZvMapChip chip, ZvMapChip side, int open, int wall)
	{
		if (IsOpen(chip, side, open))
			return side.GetBorder(wall);
		int[] a = Dir.CELL_OFFSET[open];
		int[] b = Dir.CELL_OFFSET[wall];
		return !IsSameBuilding(chip, side) && Lies(side, chip, [a[0] + b[0], a[1] + b[1]]) && side.GetBorder((wall + 2) % Dir.END);
	}

	private static bool IsSameBuilding(ZvMapChip chip, ZvMapChip side) =>
		chip.Building != null && chip.Building == side.Building;

	private static bool Lies(ZvMapChip side, ZvMapChip chip, int[] offset) =>
		(side.Xi - chip.Xi, side.Yi - chip.Yi) == (offset[0], offset[1]);
}

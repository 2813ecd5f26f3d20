using System;
using System.Linq;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>The depths at which cells and what moves on them are drawn. Greater ones lie in front.</summary>
public abstract partial class ZvMap
{
	/// <summary>The depths of a cell for what stands and moves on it.</summary>
	public const int DEPTH_CELL = 10;

	/// <summary>The margin before and after them.</summary>
	public const int DEPTH_CELL_PADDING = 2;

	private const int DEPTH_BAND = DEPTH_CELL + 2 * DEPTH_CELL_PADDING;

	/// <summary>From a cell's band to what lies just behind it.</summary>
	private const int DEPTH_BEHIND = -4;

	/// <summary>The depth of a layer in its cell.</summary>
	public int GetDepthOffset(DepthLayer layer)
	{
		bool bands = DepthMode == DepthModes.Delux;
		return layer switch
		{
			DepthLayer.Under => -100,
			DepthLayer.Normal => bands ? DEPTH_CELL_PADDING : ViewMode.YStep.Y,
			DepthLayer.Top => bands ? DEPTH_CELL_PADDING + DEPTH_CELL : 2 * ViewMode.YStep.Y - 1,
			_ => 0,
		};
	}

	public float GetDepthLocation(int xi, int yi, DepthLayer layer) =>
		(DepthMode == DepthModes.Delux ? (xi + yi) * DEPTH_BAND : GetCellPosition(xi, yi).Y) + GetDepthOffset(layer);

	public float GetDepthLocation(Location loc, DepthLayer layer) => GetDepthLocation(loc.Xi, loc.Yi, layer);

	/// <summary>The depth of what moves, by the point where it stands.</summary>
	public float GetDepthPosition(PointF pos)
	{
		if (DepthMode != DepthModes.Delux)
			return pos.Y;
		Location loc = GetCellLocation(pos);
		float inside = DEPTH_CELL * (pos.Y - GetCellPosition(loc).Y) / SIZE_H;
		return GetDepthLocation(loc, DepthLayer.Normal) + Math.Clamp(inside, 0, DEPTH_CELL);
	}

	public float GetDepthPosition(float x, float y, float h) => GetDepthPosition(new PointF(x, y, h));

	/// <summary>
	/// The depth of what moves and reaches so far to both sides. Where it reaches over a border in front of it, it lies
	/// behind its cell.
	/// </summary>
	public float GetDepthPosition(PointF pos, int radius)
	{
		if (DepthMode == DepthModes.Delux)
		{
			Location loc = GetCellLocation(pos);
			if (GetChipFromLocation(loc.Xi, loc.Yi) is { } chip
				&& (ReachesOver(-radius, Dir.DOWN) || ReachesOver(radius, Dir.RIGHT)))
				return GetDepthLocation(loc, DepthLayer.Back) + DEPTH_BEHIND;

			bool ReachesOver(int dx, int dir) =>
				!GetCellLocation(pos.X + dx, pos.Y).Equals(loc) && chip.GetBorder(dir);
		}
		return GetDepthPosition(pos);
	}

	public void UpdateDepthMap() => UpdateDepthMap(new Rect(0, 0, Width, Height));

	/// <summary>Gives the cells under models of several cells the depths of those models there.</summary>
	public void UpdateDepthMap(Rect area)
	{
		foreach (ZvMapChip chip in GetCells(area))
			chip.Depth.Init();
		ZvMapChip[][] mapchips = GetMapchips();
		foreach (ZvBuilding b in GetCells(area).Select(chip => chip.Building).Where(b => b != null).Distinct())
			if (!b.IsConstructing() || !b.Core.Check(ModelCore.Flags.ShowConstructGround))
				SetDepths(this, mapchips, b.xi_, b.yi_, b.Core, b.Frame);
	}

	/// <summary>Gives cells apart from the map their depths, by the layers that lie on them.</summary>
	public static void UpdateDepthMap(ZvMap map, ZvMapChip[][] mapchips)
	{
		foreach (ZvMapChip chip in mapchips.SelectMany(row => row))
			chip.Depth.Init();
		for (int yi = 0; yi < mapchips.Length; yi++)
			for (int xi = 0; xi < mapchips[yi].Length; xi++)
				if (mapchips[yi][xi] is { Length: > 0 } chip)
					SetDepths(map, mapchips, xi, yi, chip.Core, chip.Frame);
	}

	private static void SetDepths(ZvMap map, ZvMapChip[][] mapchips, int xi, int yi, ModelCore core, int frame)
	{
		if (core.GetSize(frame) is { Width: 1, Height: 1 } || core.GetRenderDepth(map, frame, false) is not { } depths)
			return;
		int anchor = (int)map.GetDepthLocation(xi, yi, DepthLayer.Normal);
		int top = yi + 1 - depths.Length;
		for (int y = 0; y < depths.Length; y++)
		{
			int left = xi + 1 - depths[y].Length;
			for (int x = 0; x < depths[y].Length; x++)
			{
				ref ZvMapChip.DepthInfo depth = ref mapchips[top + y][left + x].Depth;
				depth.Left = anchor + depths[y][x][0];
				depth.Right = anchor + depths[y][x][1];
			}
		}
	}
}

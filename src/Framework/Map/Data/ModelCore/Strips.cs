using System;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>
/// A model that covers several cells is drawn in upright strips, so that others can stand behind one part of it and in front of
/// another. The strips follow the two far edges of its cells, or the two near ones.
/// </summary>
public partial class ModelCore
{
	/// <summary>What is drawn under all else lies this much lower.</summary>
	private const int UNDER = -100;

	/// <summary>How far the outer strips reach over the model's cells.</summary>
	private const int OVERHANG = 1000;

	/// <summary>By the edges, whether width and height change places, and frame; null for none yet.</summary>
	private Strips[,,] strips_;

	/// <summary>The pieces in which a frame is drawn; null without a picture.</summary>
	/// <param name="front">By the near edges, not the far ones.</param>
	public RenderContents GetRenderContents(ZvMap map, int frame, bool front) => GetStrips(map, frame, front)?.Contents;

	/// <summary>
	/// The depths of the left and the right half of each cell under a frame, by row, column and half; null without a picture.
	/// </summary>
	/// <param name="topMost">By the near edges, not the far ones.</param>
	public int[][][] GetRenderDepth(ZvMap map, int frame, bool topMost) => GetStrips(map, frame, topMost)?.Depth;

	private Strips GetStrips(ZvMap map, int frame, bool front)
	{
		if (GetSeb() is not { } seb)
			return null;
		Size size = GetSize(frame);
		int across = size.Equals(size_) ? 0 : 1;
		int plain = Seb.GetRemoveFlipFrame(frame);
		try
		{
			strips_ ??= new Strips[2, 2, seb.GetMaxFrame()];
			return strips_[front ? 1 : 0, across, plain] ??= MakeStrips(map, seb, plain, size, front);
		}
		catch (Exception)
		{
			Log.Info($"[ERROR] {Name} : seb={seb_} , frame={plain}/{seb.GetMaxFrame()}");
			throw;
		}
	}

	private Strips MakeStrips(ZvMap map, Seb seb, int frame, Size size, bool front)
	{
		RenderContents contents = new();
		int[][][] depths = ArrayUtil.MakeArray<int[][][]>(size.Height, size.Width, 2);
		if (map.ViewMode.Mode == ViewMode.Modes.Top)
			return new Strips(contents, depths);
		int depth = GetDefaultDepth(map, size);
		DepthInfo[] groups = seb.GetDepthInfo(frame, 1, depth, map.Setting.IgnoreDepth);
		bool whole = map.ViewMode.Mode == ViewMode.Modes.Diagonal || size is { Width: 1, Height: 1 };
		if (whole)
		{
			foreach (int[][] row in depths)
				foreach (int[] halves in row)
					Array.Fill(halves, depth);
		}
		else
			AddStrips(map, contents, depths, groups, size, front);
		foreach (DepthInfo group in groups)
			if (whole || !group.isDefaultDepth)
				contents.Add(group, depth);
		return new Strips(contents, depths);
	}

	/// <summary>The depth of layers that name none, from that of the cell where the model stands.</summary>
	private int GetDefaultDepth(ZvMap map, Size size)
	{
		int far = map.GetCellPosition(1 - size.Width, 1 - size.Height).Y;
		if (map.ViewMode.Mode == ViewMode.Modes.Diagonal)
			return Check(Flags.Lowest) ? far : map.SIZE_H;
		int near = 2 * map.ViewMode.YStep.Y;
		int depth = map.DepthMode == ZvMap.DepthModes.Delux ? 0
			: Check(Flags.Lowest) ? far
			: Check(Flags.Closed) ? near - 1
			: far + (near - far) / 2;
		return Check(Flags.Underlayer) ? depth + UNDER : depth;
	}

	/// <summary>Cuts layers without a depth of their own into strips, and notes down which strip each half of a cell lies in.</summary>
	private static void AddStrips(
		ZvMap map, RenderContents contents, int[][][] depths, DepthInfo[] groups, Size size, bool front)
	{
		int step = map.ViewMode.XStep.X;
		int last = size.Width + size.Height - 2;
		// The strip at the corner between the two edges is as wide as a cell, the others half as wide.
		int corner = (front ? size.Width : size.Height) - 1;
		Location cell = new(1 - size.Width, 0, 0);
		for (int i = 0; i <= last; i++)
		{
			Point position = map.GetCellPosition(cell);
			int left = position.X + (i > corner ? step : 0);
			int right = left + (i == corner ? 2 : 1) * step;
			if (i == 0)
				left -= OVERHANG;
			if (i == last)
				right += OVERHANG;
			int depth = map.DepthMode == ZvMap.DepthModes.Delux
				? (int)map.GetDepthLocation(cell, ZvMap.DepthLayer.Back)
				: position.Y + map.ViewMode.YStep.Y / 2;
			SetDepths(map, depths, left, right, depth);
			foreach (DepthInfo group in groups)
				if (group.isDefaultDepth)
					contents.Add(depth, group.start, group.length, left, right - left);
			cell += i < corner == front ? new Location(1, 0, 0) : new Location(0, -1, 0);
		}
	}

	private static void SetDepths(ZvMap map, int[][][] depths, int left, int right, int depth)
	{
		float half = map.ViewMode.XStep.X / 2f;
		for (int y = 0; y < depths.Length; y++)
		{
			for (int x = 0; x < depths[y].Length; x++)
			{
				int center = map.GetCellCenter(x + 1 - depths[y].Length, y + 1 - depths.Length).X;
				if (center - half > left && center - half < right)
					depths[y][x][0] = depth;
				if (center + half > left && center + half < right)
					depths[y][x][1] = depth;
			}
		}
	}

	/// <param name="Depth">By row, column and half.</param>
	private sealed record Strips(RenderContents Contents, int[][][] Depth);
}

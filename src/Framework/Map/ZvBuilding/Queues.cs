using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>
/// Where walkers wait for a building. A line begins at the places that the model has for it, and goes on towards where the
/// walkers come from.
/// </summary>
public partial class ZvBuilding
{
	/// <summary>The length of an isometric step of two dots by one.</summary>
	private static readonly float STEP = MathF.Sqrt(5);

	/// <summary>From the building's edge to who stands first in line there.</summary>
	private const int EDGE_DISTANCE = 10;

	/// <summary>A line looks for its way only so many cells ahead.</summary>
	private const int VIEW_CELLS = 3;

	/// <summary>The cells around the building, without the corners, as column, row and the direction towards it.</summary>
	public int[][] outerQueueLocations_ = [];

	/// <summary>The places in line that are laid out so far, for each group.</summary>
	private readonly List<List<QueuePlace>> queuePositions_ = [];

	/// <summary>The place in line with an index. The line is laid out as far as that.</summary>
	/// <param name="obj">Who comes.</param>
	/// <param name="start">From where.</param>
	public void GetQueuePosition(MapObject obj, Point start, int g, int n, out Point pos, out int dir)
	{
		MakeQueuePosition(obj, start, g, n);
		(pos, dir) = queuePositions_[g][n];
	}

	/// <summary>The place in line at one of the outer places, where all stand in the middle; -1 for the group's own line.</summary>
	/// <inheritdoc cref="GetQueuePosition"/>
	public void GetOuterQueuePosition(
		MapObject obj, Point start, int g, int outerQueueLocation, int outerQueueIndex, out Point pos, out int dir)
	{
		if (outerQueueLocation == -1)
		{
			GetQueuePosition(obj, start, g, outerQueueIndex, out pos, out dir);
			return;
		}
		int[] place = outerQueueLocations_[outerQueueLocation];
		(pos, dir) = (obj.Map.GetCellCenter(place[0], place[1]), place[2]);
	}

	/// <summary>Lays the line of a group out up to an index.</summary>
	/// <inheritdoc cref="GetQueuePosition"/>
	public void MakeQueuePosition(MapObject obj, Point start, int g, int n)
	{
		while (queuePositions_.Count <= g)
			queuePositions_.Add([]);
		List<QueuePlace> line = queuePositions_[g];
		while (line.Count <= n)
			line.Add(MakePlace(obj, start, g, line));
	}

	/// <summary>Forgets the line from an index on, so that it is laid out for those who come now.</summary>
	public void RemoveQueuePositions(int g, int beginQueueIndex)
	{
		if (g != -1 && g < queuePositions_.Count && beginQueueIndex < queuePositions_[g].Count)
			queuePositions_[g].RemoveRange(beginQueueIndex, queuePositions_[g].Count - beginQueueIndex);
	}

	private void MakeOuterQueue()
	{
		List<int[]> places = [];
		Rect area = Core == null ? default : Footprint;
		for (int yi = area.Top - 1; yi <= area.Bottom && Core != null; yi++)
		{
			for (int xi = area.Left - 1; xi <= area.Right; xi++)
			{
				bool beside = xi < area.Left || xi == area.Right;
				if (beside != (yi < area.Top || yi == area.Bottom))
					places.Add([xi, yi, beside ? xi < area.Left ? Dir.RIGHT : Dir.LEFT : yi < area.Top ? Dir.DOWN : Dir.UP]);
			}
		}
		outerQueueLocations_ = [.. places];
	}

	/// <summary>The next place of a line.</summary>
	private QueuePlace MakePlace(MapObject obj, Point start, int g, List<QueuePlace> line)
	{
		ChipStructure.ChipNode[] nodes = Core.GetQueueNodes(Frame, g) ?? [];
		if (line.Count < nodes.Length)
			return new QueuePlace(GetPosition(nodes[line.Count]), nodes[line.Count].Dir);
		ChipStructure.QueueData data = GetQueueData(g);
		ChipStructure.ChipNode usage = Core.GetUsageNode(Frame, g, 0);
		bool first = line.Count == 0;
		if (data == null || line.Count == nodes.Length && data.Point == ChipStructure.QueuePoints.Outside || usage == null && first)
			return MakeEdgePlace(obj, start);
		QueuePlace last = first ? new QueuePlace(GetPosition(usage), usage.Dir) : line[^1];
		int dir = data.PriorityDir;
		if (dir == -1 && line.Count > 1)
			dir = GetDirect(last.Pos, line[^2].Pos);
		int interval = data.Interval > 0 ? data.Interval : Map.Setting.QStriahgt;
		if (data.Logic == ChipStructure.QueueLogics.Straight)
		{
			if (dir == -1 && usage != null)
				dir = Turn(usage.Dir);
			if (dir == -1)
				return last;
			Point next = last.Pos + new Point(Dir.ISOMETRIC_OFFSET[dir][0], Dir.ISOMETRIC_OFFSET[dir][1], 0) * interval;
			Location cell = Map.GetCellLocation(last.Pos);
			if (Map.GetCellLocation(next).Equals(cell) || Map.GetChipFromLocation(cell.Xi, cell.Yi)?.CheckRoute(dir) == true)
				return new QueuePlace(next with { H = 0 }, Turn(dir));
		}
		return MakePlaceOnWay(obj, start, last, dir, STEP * interval);
	}

	/// <summary>The place that lies so far behind the last one on the way to whoever comes.</summary>
	private QueuePlace MakePlaceOnWay(MapObject obj, Point start, QueuePlace last, int dir, float distance)
	{
		Location from = Map.GetCellLocation(last.Pos);
		Location to = Map.GetCellLocation(start);
		List<Location> way = Map.Route.GetRoute(obj, from.Xi, from.Yi, to.Xi, to.Yi, dir);
		// Where nobody can come from, the line stands still.
		if (way.Count == 0)
			return last;
		Location goal = way[Math.Min(VIEW_CELLS, way.Count) - 1];
		List<PointF> path = Map.Route.GetObstacleRoute(obj, last.Pos.X, last.Pos.Y, goal, dir);
		PointF point = path[0];
		foreach (PointF corner in path.Skip(1))
		{
			PointF leg = corner - point;
			float length = Math.Min(distance, leg.Length);
			point += leg.Normalize() * length;
			distance -= length;
			if (distance <= 0)
				break;
		}
		int facing = GetDirect(last.Pos, point);
		return new QueuePlace(ToPoint(point), facing == -1 ? last.Dir : facing);
	}

	/// <summary>The place before the edge over which one comes to the building.</summary>
	private QueuePlace MakeEdgePlace(MapObject obj, Point start)
	{
		Location cell = Map.GetCellLocation(start);
		int dir = Dir.UP;
		List<Location> way = Map.Route.GetRoute(obj, cell.Xi, cell.Yi, this, -1);
		Rect area = Footprint;
		int last = way.FindLastIndex(loc => !area.Contains(loc.Xi, loc.Yi));
		if (last >= 0 && last < way.Count - 1)
			(cell, dir) = (way[last], Dir.GetDirect(way[last], way[last + 1], true));
		Point center = Map.GetCellCenter(cell);
		Point next = Map.GetCellCenter(cell.Xi + Dir.CELL_OFFSET[dir][0], cell.Yi + Dir.CELL_OFFSET[dir][1]);
		Point edge = center + (next - center) / 2;
		return new QueuePlace(ToPoint(edge - (next - edge).Normalize() * EDGE_DISTANCE), dir);
	}

	private int GetDirect(PointF to, PointF from) => Map.GetDirect(to.X - from.X, to.Y - from.Y);

	private static int Turn(int dir) => (dir + 2) % Dir.END;

	/// <summary>What was added up of fractions may lie a little below the whole number that is meant.</summary>
	private static Point ToPoint(PointF point) => new((int)(point.X + 0.1f), (int)(point.Y + 0.1f), 0);

	/// <param name="Dir">Where one looks there.</param>
	private readonly record struct QueuePlace(Point Pos, int Dir);
}

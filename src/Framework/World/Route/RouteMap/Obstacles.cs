using System.Collections.Generic;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace zorva.framework.map.route;

public partial class RouteMap
{
	/// <summary>For ways past what stands in the cells.</summary>
	internal PartGrid Parts { get; }

	/// <summary>A way past what stands in the cells, as points of the screen. Only the start when there is none.</summary>
	/// <param name="obj">Who walks; null for anybody.</param>
	/// <param name="priorityDir">The direction in which the way should begin if it can, or -1.</param>
	public List<PointF> GetObstacleRoute(MapObject obj, float x, float y, Location goal, int priorityDir)
	{
		List<PointF> points = [new PointF(x, y, 0)];
		map_.GetGridLocation(points[0], out Location cell, out Location part);
		Parts.Open(GetRoute(obj, cell.Xi, cell.Yi, goal.Xi, goal.Yi, priorityDir));
		goals_.Clear();
		for (int yi = 0; yi < PartGrid.PARTS; yi++)
			for (int xi = 0; xi < PartGrid.PARTS; xi++)
				goals_.Add(Parts.GetPlace(goal, new Location(xi, yi, 0)));
		if (Parts.Search(Parts.GetPlace(cell, part), goals_, priorityDir) is not { Length: > 1 } way)
			return points;
		List<Location> corners = Parts.GetCorners(way);
		for (int i = 1; i < corners.Count; i++)
			points.Add(Parts.GetCenter(corners[i]));
		// The first leg goes along the grid from where the way begins, not from the middle of that part.
		PointF across = new PointF(corners[0].Xi == corners[1].Xi ? 1 : -1, 2, 0).Normalize();
		PointF leg = points[1] - points[0];
		points[1] -= across * across.Dot(leg);
		return points;
	}
}

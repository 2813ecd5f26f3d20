using zorva.vessa.type;

namespace form;

// The picture of the camp.
public partial class GameForm
{
	/// <summary>So many columns and rows beside the map's edge, its woods end.</summary>
	private const int EDGE = 3;

	/// <summary>Only near the edges of the map.</summary>
	protected override bool IsSkyVisible =>
		GetCellAt(0, 0).Xi < EDGE || GetCellAt(VIEW_W, 0).Yi < EDGE
		|| GetCellAt(0, VIEW_H).Yi > map_.Height - EDGE || GetCellAt(VIEW_W, VIEW_H).Xi > map_.Width - EDGE;

	/// <summary>The cell whose ground is at a point of the view.</summary>
	private Location GetCellAt(int x, int y)
	{
		PointF point = world_.GetWorldPosition(x, y);
		return map_.GetCellLocation(point.X, point.Y);
	}
}

using System;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>Lines that light doesn't cross, such as walls.</summary>
public partial class LightMap
{
	/// <summary>How far beside the edge of a cell its line runs.</summary>
	private const int ASIDE = 2;

	/// <summary>Adds a line. It counts for the lamps that are added after it.</summary>
	public void AddBorderLine(Point p1, Point p2) => borderLines_.Add((p1, p2));

	/// <summary>Adds lines along all closed edges beside which one of some models stands.</summary>
	public void AddBorderLines(int[] models)
	{
		Rect area = GetAround(updateArea_);
		for (int xi = area.Left; xi < area.Right; xi++)
		{
			int column = xi;
			AddRuns(
				area.Top, area.Bottom, yi => map.GetMapchip(column, yi).borderLeft_ && Stands(column, yi, column - 1, yi),
				yi => GetCorner(column, yi, -ASIDE));
		}
		for (int yi = area.Top; yi < area.Bottom; yi++)
		{
			int row = yi;
			AddRuns(
				area.Left, area.Right, xi => map.GetMapchip(xi, row).borderRight_ && Stands(xi, row, xi, row - 1),
				xi => GetCorner(xi, row, ASIDE));
		}

		bool Stands(int xi, int yi, int besideXi, int besideYi) =>
			Array.IndexOf(models, map.GetMapchip(xi, yi).ModelId) >= 0
			|| Array.IndexOf(models, map.GetChipFromLocation(besideXi, besideYi)?.ModelId ?? -1) >= 0;
	}

	/// <summary>Adds a line for each run of closed edges in a row or column.</summary>
	private void AddRuns(int from, int end, Func<int, bool> isClosed, Func<int, Point> getCorner)
	{
		int start = -1;
		for (int i = from; i <= end; i++)
		{
			bool closed = i < end && isClosed(i);
			if (closed && start == -1)
				start = i;
			else if (!closed && start != -1)
			{
				AddBorderLine(getCorner(start), getCorner(i));
				start = -1;
			}
		}
	}

	private Point GetCorner(int xi, int yi, int aside) =>
		map.GetCellPosition(xi, yi) + new Point(map.ViewMode.XStep.X + aside, -1, 0);
}

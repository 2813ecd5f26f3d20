using System;
using map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

public partial class AppData
{
	/// <summary>Does a point lie inside a rectangle, not on its edge?</summary>
	public static bool ColRect(int x, int y, int left, int top, int right, int bottom) =>
		left < x && x < right && top < y && y < bottom;

	/// <summary>Do two rectangles meet, if only at an edge?</summary>
	public static bool ColRect(int left1, int top1, int right1, int bottom1, int left2, int top2, int right2, int bottom2) =>
		right1 >= left2 && bottom1 >= top2 && left1 <= right2 && top1 <= bottom2;

	/// <summary>Turns a point by so many quarters.</summary>
	public static (int X, int Y) RotatePoint(int x, int y, int dir) => throw new NotImplementedException();

	// Where a cell lies on the screen.

	public static int GetIsometricX(int xi, int yi) => throw new NotImplementedException();

	public static int GetIsometricY(int xi, int yi) => throw new NotImplementedException();

	public static Point GetIsometric(int xi, int yi) => new(GetIsometricX(xi, yi), GetIsometricY(xi, yi), 0);

	// The same on a map that has a view of its own.

	public static int GetIsometricX(int xi, int yi, GameMap map) => throw new NotImplementedException();

	public static int GetIsometricY(int xi, int yi, GameMap map) => throw new NotImplementedException();

	public static Point GetIsometric(int xi, int yi, GameMap map) => new(GetIsometricX(xi, yi, map), GetIsometricY(xi, yi, map), 0);

	/// <summary>The middle of a cell on the screen, or a point beside it.</summary>
	public static Point GetCellCenter(int xi, int yi, int ofsx, int ofsy) => throw new NotImplementedException();

	/// <summary>The cell under a point of the screen.</summary>
	public static Location GetCellLocation(int x, int y) => throw new NotImplementedException();

	/// <summary>The place that a sprite takes on the screen.</summary>
	public static Rect GetBRectSeb(Seb seb, int x, int y) => throw new NotImplementedException();
}

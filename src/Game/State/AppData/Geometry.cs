using System;
using map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

public partial class AppData
{
	/// <summary>Does a point lie inside a rectangle, not on its edge?</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static bool ColRect(int x, int y, int left, int top, int right, int bottom) =>
		left < x && x < right && top < y && y < bottom;

	/// <summary>Do two rectangles meet, if only at an edge?</summary>
	public static bool ColRect(int left1, int top1, int right1, int bottom1, int left2, int top2, int right2, int bottom2) =>
		right1 >= left2 && bottom1 >= top2 && left1 <= right2 && top1 <= bottom2;

	/// <summary>Turns a point by so many quarters.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static (int X, int Y) RotatePoint(int x, int y, int dir) => dir switch
	{
		1 => (-y, x),
		2 => (-x, -y),
		3 => (y, -x),
		_ => (x, y),
	};

	// Where a cell lies on the screen.

	public static int GetIsometricX(int xi, int yi) => (xi - yi) * GameMap.STEP_X;

	public static int GetIsometricY(int xi, int yi) => (xi + yi) * GameMap.STEP_Y;

	public static Point GetIsometric(int xi, int yi) => new(GetIsometricX(xi, yi), GetIsometricY(xi, yi), 0);

	// Where a cell lies on the screen, on a map with a view of its own.

	[Obsolete("Nothing in the game calls this. GameMap.GetCellPosition has it.")]
	public static int GetIsometricX(int xi, int yi, GameMap map) => GetIsometric(xi, yi, map).X;

	[Obsolete("Nothing in the game calls this. GameMap.GetCellPosition has it.")]
	public static int GetIsometricY(int xi, int yi, GameMap map) => GetIsometric(xi, yi, map).Y;

	[Obsolete("Nothing in the game calls this. GameMap.GetCellPosition has it.")]
	public static Point GetIsometric(int xi, int yi, GameMap map) => map.ViewMode.XStep * xi + map.ViewMode.YStep * yi;

	/// <summary>The middle of a cell on the screen, or a point beside it.</summary>
	[Obsolete("Nothing in the game calls this. GameMap.GetCellCenter has it.")]
	public static Point GetCellCenter(int xi, int yi, int ofsx, int ofsy) => new(
		GetIsometricX(xi, yi) + (ofsx - ofsy) * 2 + GameMap.STEP_X, GetIsometricY(xi, yi) + ofsx + ofsy + GameMap.STEP_Y, 0);

	/// <summary>The cell under a point of the screen.</summary>
	[Obsolete("Nothing in the game calls this. GameMap.GetCellLocation finds it.")]
	public static Location GetCellLocation(int x, int y)
	{
		// So far into the positive that the divisions don't round the wrong way.
		const int FAR = 100;
		(int stepX, int stepY) = (GameMap.STEP_X, GameMap.STEP_Y);
		int column = (x + (FAR - 1) * stepX + y * stepX / stepY) / stepX;
		int row = (y + (FAR + 1) * stepY - x * stepY / stepX) / stepY;
		return new Location((column - FAR) / 2, (row - FAR) / 2, 0);
	}

	/// <summary>The place that a sprite takes on the screen.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static Rect GetBRectSeb(Seb seb, int x, int y)
	{
		Rect place = seb.GetBRect();
		return new Rect(x + place.X, y + place.Y, place.Width, place.Height);
	}
}

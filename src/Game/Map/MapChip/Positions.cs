using System;
using zorva.vessa.type;

namespace map;

// Where visitors stand on it: 3 x 3 places, numbered row by row.
public partial class MapChip
{
	public const int POS_TOP_LEFT = 0;
	public const int POS_TOP_CENTER = 1;
	public const int POS_TOP_RIGHT = 2;
	public const int POS_MIDDLE_LEFT = 3;
	public const int POS_MIDDLE_CENTER = 4;
	public const int POS_MIDDLE_RIGHT = 5;
	public const int POS_BOTTOM_LEFT = 6;
	public const int POS_BOTTOM_CENTER = 7;
	public const int POS_BOTTOM_RIGHT = 8;
	public const int POS_END = 9;

	/// <summary>The places, from where the cell's picture begins.</summary>
	public static readonly Point[] POS =
	[
		new(24, 4, 0), new(32, 10, 0), new(40, 14, 0),
		new(16, 8, 0), new(24, 13, 0), new(32, 17, 0),
		new(8, 12, 0), new(16, 17, 0), new(24, 22, 0),
	];

	private const int POS_COLUMNS = 3;

	// The place of the same row in another column. What is no place stays as it is.
	[Obsolete("Nothing in the game calls this.")]
	public static int ConvPosLeft(int pos) => MoveToColumn(pos, 0);

	[Obsolete("Nothing in the game calls this.")]
	public static int ConvPosCenter(int pos) => MoveToColumn(pos, 1);

	[Obsolete("Nothing in the game calls this.")]
	public static int ConvPosRight(int pos) => MoveToColumn(pos, 2);

	// The place of the same column in another row.
	[Obsolete("Nothing in the game calls this.")]
	public static int ConvPosTop(int pos) => MoveToRow(pos, 0);

	[Obsolete("Nothing in the game calls this.")]
	public static int ConvPosMiddle(int pos) => MoveToRow(pos, 1);

	[Obsolete("Nothing in the game calls this.")]
	public static int ConvPosBottom(int pos) => MoveToRow(pos, 2);

	public Point GetCellPos(int posIndex) => new Point(X, Y, 0) + POS[posIndex];

	/// <summary>The place nearest to a point.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GgetNearPos(float x, float y)
	{
		(x, y) = (x - X, y - Y);
		int nearest = POS_MIDDLE_CENTER;
		float best = float.MaxValue;
		for (int i = 0; i < POS_END; i++)
		{
			(float dx, float dy) = (POS[i].X - x, POS[i].Y - y);
			float distance = dx * dx + dy * dy;
			if (distance < best)
				(nearest, best) = (i, distance);
		}
		return nearest;
	}

	private static int MoveToColumn(int pos, int column) => IsPos(pos) ? pos - pos % POS_COLUMNS + column : pos;

	private static int MoveToRow(int pos, int row) => IsPos(pos) ? pos % POS_COLUMNS + row * POS_COLUMNS : pos;

	private static bool IsPos(int pos) => pos is >= 0 and < POS_END;
}

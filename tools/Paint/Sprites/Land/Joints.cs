using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>
/// The frames of ground that joins: paths, roads, water. 0 to 15 tell the closed sides: one less than the sum of 1 (upper right),
/// 2 (lower right), 4 (lower left) and 8 (upper left); 15 is open all round. From 16 on follow the patterns of neighbours
/// that a map knows, in its order.
/// </summary>
internal static class Joints
{
	private static readonly string[] PATTERNS =
	[
		"000 010 000", "010 010 000", "000 011 000", "000 010 010", "000 110 000", "001 010 000", "000 010 001",
		"000 010 100", "100 010 000", "010 011 000", "000 011 010", "000 110 010", "010 110 000", "010 010 010",
		"000 111 000", "010 111 000", "010 011 010", "000 111 010", "010 110 010", "011 011 000", "000 011 011",
		"000 110 110", "110 110 000", "010 111 010", "011 111 000", "011 011 010", "010 011 011", "000 111 011",
		"010 110 110", "000 111 110", "110 111 000", "110 110 010", "111 111 000", "011 011 011", "000 111 111",
		"110 110 110", "011 111 010", "010 111 011", "010 111 110", "110 111 010", "111 111 010", "011 111 011",
		"010 111 111", "110 111 110", "111 111 011", "011 111 111", "110 111 111", "111 111 110", "111 111 111",
	];

	public static IEnumerable<Neighbours> Frames =>
		Enumerable.Range(0, 16).Select(frame => ClosedAt((frame + 1) % 16)).Concat(PATTERNS.Select(rows => Tidy(new Neighbours(rows))));

	private static Neighbours ClosedAt(int sides)
	{
		return Neighbours.From((column, row) => IsOpen(0, row) && IsOpen(column, 0));

		bool IsOpen(int column, int row) => (column, row) switch
		{
			(0, -1) => (sides & 1) == 0,
			(1, 0) => (sides & 2) == 0,
			(0, 1) => (sides & 4) == 0,
			(-1, 0) => (sides & 8) == 0,
			_ => true,
		};
	}

	/// <summary>Corners only show between two sides on which the ground goes on.</summary>
	private static Neighbours Tidy(Neighbours joined) =>
		Neighbours.From((column, row) => joined[column, row] && joined[column, 0] && joined[0, row]);
}

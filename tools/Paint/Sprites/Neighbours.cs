using System;
using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>
/// Where a piece of ground goes on: three rows of the map round its cell, as in "010 011 000", with 1 for the same
/// ground.
/// </summary>
internal readonly record struct Neighbours(string Rows)
{
	/// <summary>All that look different: a corner only shows between two sides on which the ground goes on.</summary>
	public static IEnumerable<Neighbours> All =>
		from bits in Enumerable.Range(0, 1 << 9)
		let around = From((column, row) => (bits >> 4 - 3 * row - column & 1) == 1)
		where around[0, 0]
			&& (around[0, -1] && around[-1, 0] || !around[-1, -1])
			&& (around[0, -1] && around[1, 0] || !around[1, -1])
			&& (around[0, 1] && around[-1, 0] || !around[-1, 1])
			&& (around[0, 1] && around[1, 0] || !around[1, 1])
		select around;

	public bool HasCorners => this[-1, -1] || this[1, -1] || this[-1, 1] || this[1, 1];

	/// <summary>Column and row count from the cell itself, -1 to 1.</summary>
	public bool this[int column, int row] => Rows[4 * (row + 1) + column + 1] == '1';

	/// <param name="goesOn">Answers for a column and a row, counted from the cell itself.</param>
	public static Neighbours From(Func<int, int, bool> goesOn)
	{
		return new($"{Row(-1)} {Row(0)} {Row(1)}");

		string Row(int row) => string.Concat(Enumerable.Range(-1, 3).Select(column => goesOn(column, row) ? '1' : '0'));
	}
}

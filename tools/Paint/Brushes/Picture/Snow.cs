using System;
using System.Linq;

namespace Paint;

/// <summary>Winter.</summary>
internal partial class Picture
{
	/// <summary>Less lies on boards along a gable, under which there is a wall, and on all that is small.</summary>
	private const int THIN = 3;
	private const int THICK = 9;

	/// <summary>Roofs are at least as broad, half as far below their top.</summary>
	private const int BROAD = 24;

	/// <summary>What rises over a roof by this, and is no wider than that, is a chimney or something like it.</summary>
	private const int STEP = 3;
	private const int NARROW = 18;

	/// <summary>How much lower the edge of thick snow hangs, column by column.</summary>
	private static readonly int[] DRIPS = [0, 0, 1, 1, 1, 0, 0, 0, 1, 2, 2, 1];

	/// <summary>Lays snow on all that is open to the sky.</summary>
	public void Snow()
	{
		int[] tops = [.. Enumerable.Range(0, Width).Select(x =>
			Enumerable.Range(0, Height).FirstOrDefault(y => this[x, y] != Colour.None, Height))];
		for (int x = 0; x < Width; x++)
		{
			int end = x > 0 && tops[x - 1] < Height && tops[x - 1] - tops[x] >= STEP ? FindRoof(tops, x) : x;
			for (int start = x; x < end; x++)
			{
				PutSnow(x, tops[x], THIN - 1);
				LaySnow(x, tops[start - 1] + (tops[end] - tops[start - 1]) * (x - start + 1) / (end - start + 1));
			}
			LaySnow(x, tops[x]);
		}
	}

	/// <summary>The column in which a roof goes on behind a chimney that begins in this one; the same if it isn't one.</summary>
	private int FindRoof(int[] tops, int start)
	{
		for (int x = start + 1; x < Math.Min(start + NARROW, Width); x++)
			if (tops[x] - tops[x - 1] >= STEP && tops[x] < Height)
				return x;
		return start;
	}

	/// <param name="x">A column.</param>
	/// <param name="top">Its outline, which stays.</param>
	private void LaySnow(int x, int top)
	{
		int height = Enumerable.Range(top, Height - top).TakeWhile(y => this[x, y] != Colour.None).Count();
		bool isBoard = this[x, top + 1] == Colour.Cream || this[x, top + 2] == Colour.Cream;
		int depth = Math.Min(height / 6, isBoard || GetBreadth(x, top + BROAD / 2) < BROAD ? THIN : THICK);
		if (depth == THICK)
			depth += DRIPS[x % DRIPS.Length];
		if (depth == 0)
			return;
		PutSnow(x, top, depth);
		if (!IsRim(x, top + depth))
			this[x, top + depth] = Colour.Stone3;
	}

	/// <summary>Under the outline, which stays on steep sides, too.</summary>
	private void PutSnow(int x, int top, int depth)
	{
		for (int y = top + 1; y <= top + depth; y++)
			if (!IsRim(x, y))
				this[x, y] = Colour.White;
	}

	private bool IsRim(int x, int y) => this[x - 1, y] == Colour.None || this[x + 1, y] == Colour.None;

	/// <summary>Of what is painted in a row, without gaps.</summary>
	private int GetBreadth(int x, int y) =>
		Enumerable.Range(x, Width - x).TakeWhile(i => this[i, y] != Colour.None).Count()
		+ Enumerable.Range(0, x).Reverse().TakeWhile(i => this[i, y] != Colour.None).Count();
}

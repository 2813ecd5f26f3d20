using System;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.util;

public abstract partial class ZvUtil
{
	/// <summary>
	/// The cell <paramref name="index"/> of <paramref name="max"/> cells between left and right. The first five may have a
	/// width in percent of an equal share; those at -1, and all behind them, share what is left.
	/// </summary>
	/// <param name="fix">Ends the last cell at the right whatever was lost by rounding.</param>
	public static DivisionArea GetDivisionArea(
		int left, int right, int padding, int index, int max, bool fix = false,
		int p1 = -1, int p2 = -1, int p3 = -1, int p4 = -1, int p5 = -1)
	{
		ReadOnlySpan<int> percents = [p1, p2, p3, p4, p5];
		int free = right - left - padding * (max - 1);
		int share = free / max;
		int open = max;
		for (int i = 0; i < Math.Min(max, percents.Length); i++)
			if (percents[i] != -1)
			{
				free -= share * percents[i] / 100;
				open--;
			}
		int start = left - padding;
		int width = 0;
		for (int i = 0; i <= index; i++)
		{
			start += width + padding;
			width = i < percents.Length && percents[i] != -1 ? share * percents[i] / 100 : free / open;
		}
		return new DivisionArea(start, fix && index == max - 1 ? right : start + width);
	}

	/// <summary>
	/// Moves a cursor by the arrow keys over pages of items in rows of <paramref name="max"/>. It goes round at the edges, and
	/// sideways from page to page.
	/// </summary>
	/// <param name="table">The number of items on each page.</param>
	public static void ControlTable(ref int page, ref int select, ReadOnlySpan<int> table, int max)
	{
		int keys = 0;
		foreach (int key in (ReadOnlySpan<int>)[Canvas.KEY_RIGHT, Canvas.KEY_LEFT, Canvas.KEY_DOWN, Canvas.KEY_UP])
			if (Canvas.GetInstance().CheckKeyRepeat(key))
				keys |= key;
		(page, select) = MoveCursor(keys, page, select, table, max);
	}

	/// <summary>Moves the cursor by the arrow keys over a single page.</summary>
	public static void ControlTable(ref int select, int table, int max)
	{
		int page = 0;
		ControlTable(ref page, ref select, [table], max);
	}

	internal static (int Page, int Select) MoveCursor(int keys, int page, int select, ReadOnlySpan<int> table, int max)
	{
		int count = table[page];
		if (count < 1)
			return (page, select);
		int last = count - 1;
		int column = select % max;
		int row = select - column;
		if (BitUtil.Check(keys, Canvas.KEY_RIGHT))
		{
			if (select < last && column < max - 1)
				select++;
			else if (table.Length == 1)
				select = row;
			else
				return ((page + 1) % table.Length, 0);
		}
		else if (BitUtil.Check(keys, Canvas.KEY_LEFT))
		{
			if (column > 0)
				select--;
			else if (table.Length == 1)
				select = Math.Min(row + max - 1, last);
			else
			{
				page = (page + table.Length - 1) % table.Length;
				return (page, Math.Max(Math.Min(max, table[page]) - 1, 0));
			}
		}
		if (BitUtil.Check(keys, Canvas.KEY_DOWN))
		{
			select = select + max < count ? select + max : Math.Min(column, last);
		}
		else if (BitUtil.Check(keys, Canvas.KEY_UP))
		{
			int lowest = last - last % max + column;
			select = select >= max ? select - max : lowest < count ? lowest : Math.Min(lowest - max, last);
		}
		return (page, Math.Max(select, 0));
	}

	/// <summary>A part of a span.</summary>
	public readonly record struct DivisionArea(int Left, int Right)
	{
		public int Center => Left + Width / 2;

		public int Width => Right - Left;

		/// <summary>0 is the left end, 1 the right, anything else the centre.</summary>
		public int this[int index] => index switch
		{
			0 => Left,
			1 => Right,
			_ => Center,
		};
	}
}

using System;
using System.Collections.Generic;

namespace zorva.vessa.util;

/// <summary>Sorts, searches and reshapes arrays and lists.</summary>
public static partial class ArrayUtil
{
	[ThreadStatic]
	private static List<(int Left, int Right)> quickBuffer_;

	/// <summary>Below 0 when x comes first, above 0 when y does.</summary>
	public delegate long CompareMethod<in T>(T x, T y);

	/// <summary>Exchanges two elements, and whatever the caller keeps in step with them.</summary>
	public delegate void ChangeMethod(int x, int y);

	/// <summary>
	/// Sorts quickly. Equal elements change places, though always in the same way. Given <paramref name="change"/>, the
	/// list is only written through it.
	/// </summary>
	public static void QuickSort<T>(IList<T> ary, CompareMethod<T> compare = null, ChangeMethod change = null) =>
		QuickSort(ary, 0, -1, compare, change);

	/// <summary>Sorts a part of the list; a length of -1 reaches to its end.</summary>
	public static void QuickSort<T>(
		IList<T> ary, int index, int length, CompareMethod<T> compare = null, ChangeMethod change = null)
	{
		if (!ResolveRange(ary, index, ref length, ref compare))
			return;
		// The buffer outlives the call so that a sort in every frame allocates nothing, and a comparison that sorts
		// something itself works above the ranges that wait here.
		List<(int Left, int Right)> ranges = quickBuffer_ ??= [];
		int waiting = ranges.Count;
		try
		{
			ranges.Add((index, index + length - 1));
			while (ranges.Count > waiting)
			{
				(int left, int right) = ranges[^1];
				ranges.RemoveAt(ranges.Count - 1);
				int other = left + 1;
				while (other <= right && compare(ary[left], ary[other]) == 0)
					other++;
				if (other > right)
					continue;
				T pivot = compare(ary[left], ary[other]) > 0 ? ary[left] : ary[other];
				int middle = Partition(ary, left, right, pivot, compare, change);
				ranges.Add((middle, right));
				ranges.Add((left, middle - 1));
			}
		}
		finally
		{
			ranges.RemoveRange(waiting, ranges.Count - waiting);
		}
	}

	/// <summary>Sorts slowly and keeps equal elements in their order.</summary>
	public static void Sort<T>(IList<T> ary, CompareMethod<T> compare = null, ChangeMethod change = null) =>
		Sort(ary, 0, -1, compare, change);

	public static void Sort<T>(
		IList<T> ary, int index, int length, CompareMethod<T> compare = null, ChangeMethod change = null)
	{
		if (!ResolveRange(ary, index, ref length, ref compare))
			return;
		int last = index + length - 1;
		for (int first = index; first < last; first++)
			for (int i = last; i > first; i--)
				if (compare(ary[i - 1], ary[i]) > 0)
					Exchange(ary, i - 1, i, change);
	}

	/// <summary>The order that the elements have by themselves.</summary>
	public static CompareMethod<T> GetCompareMethod<T>(IList<T> ary)
	{
		if (typeof(T) != typeof(string) && !(ary.Count > 0 && ary[0] is IComparable or IComparable<T>))
			throw new ArgumentException("比較メソッドを指定してください。");
		return NaturalOrder<T>.Compare;
	}

	/// <summary>False when there is nothing to do.</summary>
	private static bool ResolveRange<T>(IList<T> ary, int index, ref int length, ref CompareMethod<T> compare)
	{
		if (ary != null && length == -1)
			length = ary.Count - index;
		if (ary == null || length <= 0)
			return false;
		compare ??= GetCompareMethod(ary);
		return true;
	}

	/// <summary>Brings what is below the pivot to the front and returns where the rest begins.</summary>
	private static int Partition<T>(
		IList<T> ary, int left, int right, T pivot, CompareMethod<T> compare, ChangeMethod change)
	{
		int l = left;
		int r = right;
		while (l <= r)
		{
			while (l <= right && compare(ary[l], pivot) < 0)
				l++;
			while (r >= left && compare(ary[r], pivot) >= 0)
				r--;
			if (r < l)
				break;
			Exchange(ary, l++, r--, change);
		}
		return l;
	}

	private static void Exchange<T>(IList<T> ary, int x, int y, ChangeMethod change)
	{
		if (change != null)
			change(x, y);
		else
			(ary[x], ary[y]) = (ary[y], ary[x]);
	}

	private static class NaturalOrder<T>
	{
		public static readonly CompareMethod<T> Compare = typeof(T) == typeof(string)
			? (x, y) => string.CompareOrdinal((string)(object)x, (string)(object)y)
			: (x, y) => Comparer<T>.Default.Compare(x, y);
	}
}

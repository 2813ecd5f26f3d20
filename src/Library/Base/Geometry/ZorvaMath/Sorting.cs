using System;

namespace zorva.vessa.math;

/// <summary>Sorting of numbers, and of rows by one of their numbers.</summary>
public static partial class ZorvaMath
{
	public static void Sort(int[] list) => Array.Sort(list);

	/// <summary>Sorts rows upwards by one column, in place. For a downward order it returns a new array of them.</summary>
	public static int[][] QSort(int[][] data, int target, bool upOrDown)
	{
		QuickSort(data, 0, data.Length - 1, target);
		if (upOrDown)
			return data;
		int[][] reversed = [.. data];
		Array.Reverse(reversed);
		return reversed;
	}

	/// <summary>Sorts the rows from i to j. The order of equal ones follows from the steps below.</summary>
	public static void QuickSort(int[][] a, int i, int j, int target)
	{
		while (i < j)
		{
			int pivot = Pivot(a, i, j, target);
			if (pivot == -1)
				return;
			int middle = Partition(a, i, j, a[pivot][target], target);
			// Only the shorter part goes deeper, which bounds the depth.
			if (middle - i < j - middle)
			{
				QuickSort(a, i, middle - 1, target);
				i = middle;
			}
			else
			{
				QuickSort(a, middle, j, target);
				j = middle - 1;
			}
		}
	}

	/// <summary>The row with the larger one of the first two different keys; -1 when all are equal.</summary>
	public static int Pivot(int[][] a, int i, int j, int target)
	{
		for (int k = i + 1; k <= j; k++)
			if (a[k][target] != a[i][target])
				return a[i][target] < a[k][target] ? k : i;
		return -1;
	}

	/// <summary>Moves the rows with keys below x to the front and returns where the others begin.</summary>
	public static int Partition(int[][] a, int i, int j, int x, int target)
	{
		int l = i;
		int r = j;
		while (true)
		{
			while (l <= j && a[l][target] < x)
				l++;
			while (r >= i && a[r][target] >= x)
				r--;
			if (l > r)
				return l;
			(a[l], a[r]) = (a[r], a[l]);
			l++;
			r--;
		}
	}
}

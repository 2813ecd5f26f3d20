using System.Collections.Generic;

namespace zorva.vessa.util;

/// <summary>Linear searches. Each returns the first position, or -1.</summary>
public static partial class ArrayUtil
{
	public delegate bool EqualsMethod<in T, in K>(T x, K y);

	public static int Search<T>(IList<T> ary, T key, CompareMethod<T> compare = null) =>
		Search(ary, key, 0, -1, compare);

	/// <summary>Searches a part of the list; a length of -1 reaches to its end.</summary>
	public static int Search<T>(IList<T> ary, T key, int index, int length, CompareMethod<T> compare = null)
	{
		if (ResolveRange(ary, index, ref length, ref compare))
			for (int i = index; i < index + length; i++)
				if (compare(ary[i], key) == 0)
					return i;
		return -1;
	}

	public static int Search<T, K>(IList<T> ary, K key, EqualsMethod<T, K> equals) => Search(ary, key, 0, -1, equals);

	public static int Search<T, K>(IList<T> ary, K key, int index, int length, EqualsMethod<T, K> equals)
	{
		int end = ary == null ? 0 : length == -1 ? ary.Count : index + length;
		for (int i = index; i < end; i++)
			if (equals(ary[i], key))
				return i;
		return -1;
	}
}

using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using java.util;

namespace zorva.vessa.util;

/// <summary>Filling, growing, cutting and exchanging. What makes a new array gives null for null.</summary>
public static partial class ArrayUtil
{
	/// <summary>Exchanges every element with one from anywhere in the list.</summary>
	public static void Shuffle<T>(IList<T> ary)
	{
		for (int i = 0; i < ary.Count; i++)
			Exchange(ary, i, Random.Shared.Next(ary.Count), null);
	}

	public static void Init<T>(T[] ary, T value) => Array.Fill(ary, value);

	public static void Init<T>(IList<T> ary, T value)
	{
		for (int i = 0; i < ary.Count; i++)
			ary[i] = value;
	}

	public static T[] Copy<T>(T[] ary) => (T[])ary?.Clone();

	/// <summary>A copy with another length, cut or filled up with empty slots.</summary>
	public static T[] Expand<T>(T[] ary, int newLength)
	{
		T[] expanded = new T[newLength];
		Array.Copy(ary, expanded, Math.Min(ary.Length, newLength));
		return expanded;
	}

	public static T[] Insert<T>(T[] ary, int index, T item) => ary == null ? null : [.. ary[..index], item, .. ary[index..]];

	public static T[] Add<T>(T[] ary, T item) => ary == null ? null : [.. ary, item];

	public static T[] Remove<T>(T[] ary, int index) => ary == null ? null : [.. ary[..index], .. ary[(index + 1)..]];

	public static void Change<T>(Vector<T> list, int index1, int index2)
		where T : class
	{
		T first = list.ElementAt(index1);
		list.SetElementAt(list.ElementAt(index2), index1);
		list.SetElementAt(first, index2);
	}

	public static void Change<T>(FastVector<T> list, int index1, int index2) =>
		Exchange(list.elementData, index1, index2, null);

	public static void Change(IList list, int index1, int index2) =>
		(list[index1], list[index2]) = (list[index2], list[index1]);

	/// <summary>Whether both hold equal elements, or both are null.</summary>
	public static bool Equals<T>(T[] a, T[] b) => a == b || (a != null && b != null && a.SequenceEqual(b));

	public static T MakeArray<T>(params int[] counts)
		where T : class =>
		JTool.MakeArray<T>(counts);
}

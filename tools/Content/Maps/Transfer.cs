using System;
using System.Collections.Generic;

namespace Content.Maps;

/// <summary>
/// Takes values through a file: writes those that it is given, or reads them and gives back what it found. So one description of a
/// file serves both ways.
/// </summary>
internal abstract class Transfer
{
	public abstract int Byte(int value);

	public abstract int Short(int value);

	public abstract int Int(int value);

	public abstract string Text(string value);

	public bool Flag(bool value) => Byte(value ? 1 : 0) == 1;

	public T Choice<T>(T value)
		where T : struct, Enum =>
		(T)Enum.ToObject(typeof(T), Int(Convert.ToInt32(value)));

	/// <summary>A list with its length.</summary>
	public T[] List<T>(T[] values, Func<T, T> take) => List(values, Int(values.Length), take);

	/// <summary>A list whose length is known.</summary>
	/// <param name="values">Empty while the file is read.</param>
	public T[] List<T>(T[] values, int count, Func<T, T> take)
	{
		// The length may be wrong, so nothing is made of it before as much was read.
		List<T> taken = [];
		while (taken.Count < count)
			taken.Add(take(taken.Count < values.Length ? values[taken.Count] : default!));
		return [.. taken];
	}

	public T[][] Grid<T>(T[][] rows, int width, int height, Func<T, T> take) =>
		List(rows, height, row => List(row ?? [], width, take));
}

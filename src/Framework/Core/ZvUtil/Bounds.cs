using System;

namespace zorva.framework.util;

public abstract partial class ZvUtil
{
	/// <summary>When the bounds cross, the lower one wins.</summary>
	public static T Clamp<T>(T val, T min, T max)
		where T : IComparable<T> =>
		ClampMin(ClampMax(val, max), min);

	public static T ClampMax<T>(T val, T max)
		where T : IComparable<T> =>
		val.CompareTo(max) <= 0 ? val : max;

	public static T ClampMin<T>(T val, T min)
		where T : IComparable<T> =>
		val.CompareTo(min) < 0 ? min : val;

	/// <summary>The first of equals.</summary>
	public static T Max<T>(T v1, T v2)
		where T : IComparable<T> =>
		v1.CompareTo(v2) < 0 ? v2 : v1;

	/// <summary>The second of equals.</summary>
	public static T Min<T>(T v1, T v2)
		where T : IComparable<T> =>
		v1.CompareTo(v2) < 0 ? v1 : v2;
}

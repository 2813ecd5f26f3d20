using System;
using zorva.vessa.type;

/// <summary>
/// The tests that all values share: <c>if (point)</c>, <c>!point</c>, <c>point == null</c> and equality, in which the
/// numbers of an empty value never matter. The class has no namespace, so that they work wherever a value turns up.
/// </summary>
public static class ValueOperators
{
	extension<T>(T)
		where T : struct, IValue<T>
	{
		public static bool operator true(T a) => !a.IsEmpty;

		public static bool operator false(T a) => a.IsEmpty;

		public static bool operator !(T a) => a.IsEmpty;

		public static bool operator ==(T a, T b) => a.IsEmpty ? b.IsEmpty : a.Equals(b);

		public static bool operator !=(T a, T b) => !(a == b);

		public static bool operator ==(T a, object b) => b is null ? a.IsEmpty : b is T value && a == value;

		public static bool operator !=(T a, object b) => !(a == b);
	}

	/// <summary>The binary form has no empty values.</summary>
	internal static void ThrowIfEmpty<T>(this T value)
		where T : struct, IValue<T>
	{
		if (value.IsEmpty)
			throw new NullReferenceException($"An empty {typeof(T).Name} cannot be written");
	}
}

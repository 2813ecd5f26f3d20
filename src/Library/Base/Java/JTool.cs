using System;

namespace java.util;

/// <summary>Makes arrays of arrays.</summary>
public static class JTool
{
	/// <summary>
	/// An array of the nested array type <typeparamref name="T"/>, with one length a level from the outermost. Levels
	/// without a length stay null; without any, so does the result.
	/// </summary>
	public static T MakeArray<T>(params int[] counts)
		where T : class =>
		(T)(object)MakeArrayRecursive(typeof(T).GetElementType(), counts);

	private static Array MakeArrayRecursive(Type entry, ReadOnlySpan<int> counts)
	{
		if (counts.IsEmpty)
			return null;
		Array array = Array.CreateInstance(entry, counts[0]);
		if (counts.Length > 1 && entry.IsArray)
			for (int i = 0; i < array.Length; i++)
				array.SetValue(MakeArrayRecursive(entry.GetElementType(), counts[1..]), i);
		return array;
	}
}

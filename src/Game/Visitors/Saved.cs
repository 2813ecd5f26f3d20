using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.vessa.util;

namespace game;

/// <summary>What saves refer to by its place in a list of the map, or by its number in the world.</summary>
internal static class Saved
{
	/// <summary>Null for -1, and for what no longer exists.</summary>
	public static T Find<T>(List<T> list, int index)
		where T : class =>
		(uint)index < (uint)list.Count ? list[index] : null;

	/// <summary>All that still exist.</summary>
	public static List<T> FindAll<TKey, T>(List<TKey> keys, Func<TKey, T> find)
		where T : class =>
		[.. keys.Select(find).Where(static found => found != null)];

	/// <summary>Numbers with their count before them.</summary>
	public static List<int> ReadInts(InputStream stream) => Read(stream, StreamUtil.ReadInt);

	/// <inheritdoc cref="ReadInts"/>
	public static List<long> ReadLongs(InputStream stream) => Read(stream, StreamUtil.ReadLong);

	/// <summary>Values of any kind with their count before them.</summary>
	public static List<T> Read<T>(InputStream stream, Func<InputStream, T> read)
	{
		List<T> values = [];
		for (int rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
			values.Add(read(stream));
		return values;
	}
}

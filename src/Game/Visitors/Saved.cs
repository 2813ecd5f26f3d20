using System.Collections.Generic;

namespace game;

/// <summary>What saves refer to by its place in a list of the map.</summary>
internal static class Saved
{
	/// <summary>Null for -1, and for what no longer exists.</summary>
	public static T Find<T>(List<T> list, int index)
		where T : class =>
		(uint)index < (uint)list.Count ? list[index] : null;
}

using System;
using zorva.vessa.util;

namespace zorva.vessa.system.social;

/// <summary>What achievements and rankings have in common: the game knows each by its row in a table.</summary>
internal static class SocialTable
{
	/// <summary>Takes the rows apart. If one of them is wrong, there is no table.</summary>
	/// <param name="rows">Fields with tabs between them.</param>
	/// <param name="read">Makes an entry of its fields.</param>
	public static T[] Read<T>(string[] rows, Converter<string[], T> read) =>
		Array.ConvertAll(rows, row => read(StringUtil.Split(row, "\t")));

	/// <summary>An entry by its row; null for one that isn't there. Screens ask in every frame.</summary>
	public static T Find<T>(T[] table, int row)
		where T : class =>
		row >= 0 && row < table?.Length ? table[row] : null;
}

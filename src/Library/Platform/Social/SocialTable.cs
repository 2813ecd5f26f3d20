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

	/// <summary>An entry by its row; null for one that isn't there, which is logged.</summary>
	public static T Find<T>(T[] table, int row)
		where T : class
	{
		if (row >= 0 && row < table?.Length)
			return table[row];
		string error = table == null ? "Not Set Data" : $"Array Over({row}/{table.Length})";
		Log.Info($"{typeof(T).Name}( {row} )    [ERROR]{error}");
		return null;
	}
}

using System;
using zorva.vessa.util;

namespace zorva.vessa.system.social;

/// <summary>What achievements and rankings have in common: the game knows each by its row in a table.</summary>
internal static class SocialTable
{
	public const string NOT_SET = "Not Set Data";

	/// <summary>Takes the rows apart. If one of them is wrong, there is no table.</summary>
	/// <param name="rows">Fields with tabs between them.</param>
	/// <param name="read">Makes an entry of its fields.</param>
	public static T[] Read<T>(string[] rows, Converter<string[], T> read) =>
		Array.ConvertAll(rows, row => read(StringUtil.Split(row, "\t")));

	/// <summary>An entry by its row; null for one that isn't there, and the log says why.</summary>
	/// <param name="owner">Whose table it is.</param>
	public static T Find<T>(string owner, T[] table, int row)
		where T : class
	{
		if (row >= 0 && row < table?.Length)
			return table[row];
		LogError(owner, row, table == null ? NOT_SET : $"Array Over({row}/{table.Length})");
		return null;
	}

	/// <summary>Tells why a row has no key.</summary>
	public static void LogError(string owner, int row, string why) => Log.Info($"{owner}.GetKey( {row} )    [ERROR]{why}");
}

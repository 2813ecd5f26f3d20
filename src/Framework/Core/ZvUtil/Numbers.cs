using System;
using System.Linq;
using zorva.vessa.util;

namespace zorva.framework.util;

public abstract partial class ZvUtil
{
	/// <summary>Keeps the first two digits, or three of six and more, and makes the others 0.</summary>
	public static long GetRoundValue(long value)
	{
		int figures = GetNumFigures(value);
		long unit = 1;
		for (int kept = figures < 6 ? 2 : 3; kept < figures; kept++)
			unit *= 10;
		return value / unit * unit;
	}

	public static int GetRoundValue(int value) => (int)GetRoundValue((long)value);

	public static int GetNumFigures(long value)
	{
		int figures = 1;
		while ((value /= 10) != 0)
			figures++;
		return figures;
	}

	/// <summary>Groups the digits by three.</summary>
	public static string Comma(long value) => value.ToString("N0");

	public static int Sum(int[] ary) => ary.Sum();

	/// <summary>A value that grows from level 1 on, by a constant step and by the square.</summary>
	public static int GetLevelValue(float baseValue, float add, float mul, int level)
	{
		int steps = level - 1;
		// The tenth keeps a whole number that floats fall short of.
		return (int)(steps * add + baseValue + steps * steps * mul + 0.1f);
	}

	/// <summary>A price that rises with every purchase.</summary>
	public static long GetRiseValue(long init, long add, long mul, int count, bool round)
	{
		long value = init + count * (add + count * mul);
		return round ? GetRoundValue(value) : value;
	}

	/// <summary>Base64 that always ends in "==", for which it may take zero bytes behind the others.</summary>
	public static string Base64EncodePadding(byte[] bytes)
	{
		int length = bytes.Length;
		while (length % 3 != 1)
			length++;
		return Base64.Encode(ArrayUtil.Expand(bytes, length));
	}

	/// <summary>The numbers of a table's cell, parted by ",". An empty text has none.</summary>
	public static int[] GetIntArray(string src) => Split(src, ',', int.Parse);

	/// <summary>Lists of lists: each level has a separator of its own.</summary>
	public static int[][] GetInt2Array(string src) => Split(src, '&', GetIntArray);

	public static int[][][] GetInt3Array(string src) => Split(src, '@', GetInt2Array);

	public static int[][][][] GetInt4Array(string src) => Split(src, '#', GetInt3Array);

	public static int[][][][][] GetInt5Array(string src) => Split(src, '$', GetInt4Array);

	private static T[] Split<T>(string src, char separator, Converter<string, T> parse) =>
		src.Length == 0 ? [] : Array.ConvertAll(src.Split(separator), parse);
}

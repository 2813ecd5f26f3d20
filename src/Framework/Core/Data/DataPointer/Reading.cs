/*
 * Turns the current cell into a number, a text or a nested list. The public methods differ in the
 * parser that they hand to Take, which fetches the cell and moves the cursor.
 */
using System;
using System.Globalization;
using zorva.framework.util;
using zorva.vessa.type;

namespace zorva.framework.data;

// Takes the cell and goes on to the next. A cell that can't be read stays the current one.
public partial class DataPointer
{
	public int ReadInt() => Take(int.Parse);

	public long ReadLong() => Take(long.Parse);

	public float ReadFloat() => Take(ParseFloat);

	public FixedFloat ReadFixedFloat() => Take(FixedFloat.Parse);

	/// <summary>True only for 1.</summary>
	public bool ReadBool() => Take(ParseBool);

	/// <summary>The cell as it stands.</summary>
	public string ReadString() => Take(text => text);

	/// <summary>The cell as it stands.</summary>
	public string Read() => ReadString();

	public FixedFloat[] ReadFixedFloats() => Take(text => Split(text, ',', FixedFloat.Parse));

	public bool[] ReadBools() => Take(GetBools);

	/// <summary>
	/// "1,0&amp;&amp;1" gives three lists, the middle one empty, since an empty text splits into no
	/// items.
	/// </summary>
	public bool[][] ReadBools2() => Take(text => Split(text, '&', GetBools));

	public long[] ReadLongs() => Take(GetLongs);

	public long[][] ReadLongs2() => Take(text => Split(text, '&', GetLongs));

	public int[] ReadInts() => Take(ZvUtil.GetIntArray);

	public int[][] ReadInts2() => Take(ZvUtil.GetInt2Array);

	public int[][][] ReadInts3() => Take(ZvUtil.GetInt3Array);

	public int[][][][] ReadInts4() => Take(ZvUtil.GetInt4Array);

	public int[][][][][] ReadInts5() => Take(ZvUtil.GetInt5Array);

	public string[] ReadStrings() => Take(GetStrings);

	public string[][] ReadStrings2() => Take(GetStrings2);

	public string[][][] ReadStrings3() => Take(GetStrings3);

	public string[][][][] ReadStrings4() => Take(GetStrings4);

	public string[][][][][] ReadStrings5() => Take(GetStrings5);

	/// <summary>
	/// The order matters: a missing cell throws in Text and a malformed one in parse, both before
	/// the step, so LoadRow can name the column from the cursor's position.
	/// </summary>
	private T Take<T>(Converter<string, T> parse)
	{
		T value = parse(Text);
		Position++;
		return value;
	}

	/// <summary>
	/// Other whole numbers are false; an empty text or "true" throws.
	/// </summary>
	private static bool ParseBool(string text) => int.Parse(text) == 1;

	/// <summary>
	/// Float allows no group separators, so "1,000" fails where the comma groups digits, instead of
	/// being read as 1000.
	/// </summary>
	private static float ParseFloat(string text) => float.Parse(text, NumberStyles.Float);

	private static bool[] GetBools(string text) => Split(text, ',', ParseBool);

	private static long[] GetLongs(string text) => Split(text, ',', long.Parse);
}

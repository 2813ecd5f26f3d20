using System;
using System.Text.RegularExpressions;

namespace zorva.framework.data;

// Lists within a cell: each level has a separator of its own, so a text that holds one writes it as "%" and its code.
public partial class DataPointer
{
	/// <summary>An empty text is an empty list on every level.</summary>
	public static string[] GetStrings(string text) => Split(text, ',', item => item);

	public static string[][] GetStrings2(string text) => Split(text, '&', GetStrings);

	public static string[][][] GetStrings3(string text) => Split(text, '@', GetStrings2);

	public static string[][][][] GetStrings4(string text) => Split(text, '#', GetStrings3);

	public static string[][][][][] GetStrings5(string text) => Split(text, '$', GetStrings4);

	/// <summary>Puts a character in the place of each "%" with two hexadecimal digits.</summary>
	public static string TextDecode(string text) =>
		text == null ? null : Escape().Replace(text, match => ((char)Convert.ToInt32(match.Value[1..], 16)).ToString());

	/// <summary>Decodes the texts of an array, and of those in it, in their places.</summary>
	public static T[] TextDecode<T>(T[] texts)
		where T : class
	{
		for (int i = 0; i < texts?.Length; i++)
		{
			if (texts[i] is object[] inner)
				TextDecode(inner);
			else
				texts[i] = (T)(object)TextDecode((string)(object)texts[i]);
		}
		return texts;
	}

	private static T[] Split<T>(string text, char separator, Converter<string, T> parse) =>
		text.Length == 0 ? [] : Array.ConvertAll(text.Split(separator), parse);

	[GeneratedRegex("%[0-9a-fA-F]{2}")]
	private static partial Regex Escape();
}

namespace zorva.vessa.util;

/// <summary>The translation that stored texts pass through when saves are shared between languages.</summary>
public static partial class StreamUtil
{
	public static string ReadTranslate(string text) => text;

	public static void WriteTranslate(string text)
	{
	}
}

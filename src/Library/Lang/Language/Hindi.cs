namespace zorva.vessa.ui;

// For games with a font for Hindi that has its own order of glyphs. The machine's fonts don't, so nothing here converts texts.
public static partial class Language
{
	private static readonly TranslateCache chanakyaCacheTable_ = new();

	/// <summary>Are Hindi texts converted? Off while one is drawn that has been converted already.</summary>
	public static bool UnicodeToChanakyaEnable { get; set; } = true;

	/// <summary>Converts a text for its font, when the language is Hindi.</summary>
	public static string UnicodeToChanakya(string str)
	{
		if (!UnicodeToChanakyaEnable || string.IsNullOrEmpty(str) || GetLanguageCode() != "hi")
			return str;
		string text = chanakyaCacheTable_.Get(str);
		if (text == null)
			chanakyaCacheTable_.Set(text = Chanakya.Convert(str), str);
		return text;
	}

	/// <summary>Moves the glyphs that lie on Latin letters out of their way.</summary>
	public static string conv(string str) =>
		string.Create(str.Length, str, (moved, text) =>
		{
			for (int i = 0; i < moved.Length; i++)
				moved[i] = text[i] is >= '@' and <= '}' ? (char)(text[i] + 0xC0) : text[i];
		});
}

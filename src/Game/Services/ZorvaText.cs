using System;
using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace system;

/// <summary>The texts of the online service.</summary>
[Obsolete("Nothing in the game calls this. Only friends need these texts.")]
public static class ZorvaText
{
	/// <summary>The texts that the language packs lack, by the Japanese.</summary>
	private static readonly Dictionary<string, string> TRANSLATE_TABLE = [];

	public static string LT(string text)
	{
		string translated = Language.TranslateText(text, true);
		return translated != text || Language.Japanese() ? translated : TRANSLATE_TABLE.GetValueOrDefault(text, text);
	}

	/// <summary>Fills the slots "&lt;0&gt;", "&lt;1&gt;" and so on, too.</summary>
	/// <param name="arg">The items, with tabs between them.</param>
	public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);

	/// <inheritdoc cref="LT(string, string)"/>
	public static string LT(string text, int arg) => LT(text, arg.ToString());
}

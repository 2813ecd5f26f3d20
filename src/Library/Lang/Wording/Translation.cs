using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// From a text to its translation. What comes back unchanged, nothing has translated.
internal sealed partial class Wording
{
	// A backslash and what it escapes, as tables hold them.
	private const string TAB_MARK = "¥t";

	public string LT(string text, string arg, long? number = null)
	{
		if (string.IsNullOrEmpty(text))
			return text;
		string result = translateCacheTable_.Get(text, arg, number);
		if (result == null)
		{
			result = StringUtil.Replace(TranslateText(text, true), number?.ToString() ?? arg);
			translateCacheTable_.Set(result, text, arg, number);
		}
		return result;
	}

	public string TranslateText(string text, bool tabCheck)
	{
		if (string.IsNullOrEmpty(text))
			return text;
		string result = translateCacheTable_.Get(text);
		if (result == null)
		{
			result = CallTranslateText(text, tabCheck);
			bool foreign = langPackRecords_ != null && !langPackDefines_.Contains(text);
			if ((foreign || result == text) && TranslateBuiltInMultiLangText(text, out string to))
				TranslateConsoleText(to, out result);
			translateCacheTable_.Set(result, text);
		}
		return result;
	}

	public string TranslateSoftLabel(string softlabel)
	{
		if (string.IsNullOrEmpty(softlabel) || !Language.TranslateEnable)
			return softlabel;
		if (softlabelTable_?.TryGetValue(softlabel, out string label) == true)
			return label;
		if (IsJapanese())
			return softlabel;
		if (langPackRecords_ != null && TranslateBuiltInMultiLangText(softlabel, out label))
		{
			TranslateConsoleText(label, out label);
			return label;
		}
		builtInSoftlabelTable_ ??= Language.MakeSoftLabelTable(Language.BUILTIN_SOFTLABEL_TABLE);
		return builtInSoftlabelTable_.GetValueOrDefault(softlabel, softlabel);
	}

	/// <summary>Looks a text up in what the library knows of many languages.</summary>
	/// <returns>Was it there? If not, <paramref name="to"/> is the text itself.</returns>
	public bool TranslateBuiltInMultiLangText(string text, out string to)
	{
		builtInMultiLangTable_ ??= Language.MakeBuiltInMultiLangTable();
		bool found = builtInMultiLangTable_.TryGetValue(text, out to);
		if (!found)
			to = text;
		return found;
	}

	/// <summary>Looks a text up in what a console says in other words. A position in front of it stays.</summary>
	/// <returns>Was it there? If not, <paramref name="to"/> is the text itself.</returns>
	public bool TranslateConsoleText(string text, out string to)
	{
		consoleTextTable_ ??= Language.MakeConsoleTable();
		to = text;
		if (consoleTextTable_.Count == 0)
			return false;
		string position = Language.GetPosition(text);
		bool found = consoleTextTable_.TryGetValue(text[position.Length..], out string replacement);
		if (found)
			to = position + replacement;
		return found;
	}

	private bool IsJapanese() => Language.GetNumber(priorityLanguage_) == Language.JAPANESE;

	private string CallTranslateText(string text, bool tabCheck)
	{
		text = text.Replace('\\', '¥');
		if (text.Contains(Language.CONTROL_MARK))
		{
			if (Language.forceTranslateTable_ == null)
				return text.Replace($"{Language.CONTROL_MARK}", "");
			text = text.Trim(Language.CONTROL_MARK);
		}
		if (!Language.TranslateEnable)
		{
			TranslateConsoleText(text, out text);
			return text;
		}
		text = Language.LowerColours(text);
		if (text.Contains('\t'))
			return TranslateTabs(text, tabCheck);
		return TranslateFirst(text, text.Replace("\r\n", "<br>", StringComparison.Ordinal).Replace("\n", "<br>", StringComparison.Ordinal))
			?? text;
	}

	/// <summary>A text with tabs is looked up as a whole and then, if wanted, piece by piece.</summary>
	private string TranslateTabs(string text, bool tabCheck)
	{
		string marked = text.Replace("\t", TAB_MARK, StringComparison.Ordinal);
		string whole = TranslateFirst(marked, marked.Replace("\n", "<br>", StringComparison.Ordinal));
		if (whole != null)
			return whole.Replace(TAB_MARK, "\t", StringComparison.Ordinal);
		return tabCheck ? string.Join('\t', StringUtil.Split(text, "\t").Select(_translateText)) : text;
	}

	/// <summary>The translation of the first form of a text that has one, or null.</summary>
	private string TranslateFirst(params ReadOnlySpan<string> forms)
	{
		foreach (string form in forms)
		{
			string result = _translateText(form);
			if (result != form)
				return result;
		}
		return null;
	}

	/// <summary>Looks a text up, and without its last tags if they close what began before it.</summary>
	private string _translateText(string text)
	{
		string result = _translateText2(text);
		string rest = text;
		while (result == rest)
		{
			Match tag = ClosingTag().Match(rest);
			if (!tag.Success)
				return text;
			rest = rest[..tag.Index];
			result = _translateText2(rest);
		}
		return result + text[rest.Length..];
	}

	/// <summary>Looks a text up in all tables. A position in front of it stays.</summary>
	private string _translateText2(string text, bool force = true)
	{
		string position = Language.GetPosition(text);
		text = text[position.Length..];
		if (textTable_?.TryGetValue(text, out string result) == true || !IsJapanese() && GetBuiltInText(text, out result))
			TranslateConsoleText(result, out result);
		else
		{
			TranslateConsoleText(TranslateSoftLabel(text), out result);
			if (force)
				result = ForceTranslate(result);
		}
		return position + result;
	}

	/// <summary>Replaces what a developer wants in other words.</summary>
	private string ForceTranslate(string text)
	{
		foreach ((Regex pattern, string replacement) in Language.forceTranslateTable_ ?? [])
		{
			if (pattern.IsMatch(text))
				text = pattern.Replace(text, _translateText2(replacement, false));
		}
		return text;
	}

	private bool GetBuiltInText(string text, out string result)
	{
		builtInTextTable_ ??= Language.MakeTextTable(Language.BUILTIN_TRANSLATE_TABLE);
		return builtInTextTable_.TryGetValue(text, out result);
	}

	[GeneratedRegex(@"</[a-z]+>\z")]
	private static partial Regex ClosingTag();
}

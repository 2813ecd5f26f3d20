using System;
using System.Collections.Generic;
using System.IO;
using System.Text.RegularExpressions;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Which languages the player may choose, and which come first. A settings file says so, for all or for single ones; what it
/// leaves open depends on the build.
/// </summary>
public partial class LanguageConfig
{
	private const int PRIORITY_OPEN = -1;

	/// <summary>Of the file.</summary>
	public int version_;

	/// <summary>For languages without flags of their own.</summary>
	public Flag flag_ = Flag.Empty;

	/// <summary>Is there an archive of language packs?</summary>
	public bool enable_;

	/// <summary>Has any language <see cref="Flag.Switch"/>?</summary>
	public bool switchable_;

	/// <summary>Has any language <see cref="Flag.Create"/>?</summary>
	public bool creatable_;

	private readonly List<Settings> settings_ = [];

	[Flags]
	public enum Flag
	{
		None = 0,

		/// <summary>The player may switch to this language.</summary>
		Switch = 1,

		/// <summary>The player may make packs from it.</summary>
		Create = 2,

		/// <summary>It isn't offered.</summary>
		Disable = 4,

		/// <summary>Not given.</summary>
		Empty = 255,
	}

	private enum Section
	{
		None,
		Config,
		Global,
		Language,
	}

	/// <summary>Reads a settings file; null changes nothing. A mistake in it is an error, but what stands before it counts.</summary>
	public void Load(byte[] src)
	{
		if (src == null)
			return;
		settings_.Clear();
		flag_ = Flag.Empty;
		string build = Config.LANGUAGE switch { Language.JAPANESE => "ja", Language.ENGLISH => "en", _ => "mu" };
		HashSet<Section> taken = [];
		Section section = Section.None;
		string[] lines = StringUtil.GetString(src).Split('\n');
		for (int i = 0; i < lines.Length; i++)
		{
			string line = lines[i].Trim();
			if (line == "" || line.StartsWith(';'))
				continue;
			if (ConfigHeader().IsMatch(line))
				section = Section.Config;
			else if (SettingsHeader().Match(line) is { Success: true } header)
			{
				section = header.Groups[1].Value.EqualsIgnoreCase("global") ? Section.Global : Section.Language;
				// A section may be for one kind of build.
				string tag = header.Groups[2].Value;
				if (tag.EqualsIgnoreCase(build) || tag == "" && !taken.Contains(section))
					taken.Add(section);
				else
					section = Section.None;
			}
			else if (section != Section.None && !ReadValue(section, KeyAndValue().Match(line)))
				throw new InvalidDataException($"Failed to load language setting.\r\n{i + 1}:{line.Replace('\t', ' ')}");
		}
		// Of equals, the one that stands first ranks higher.
		for (int i = 0; i < settings_.Count; i++)
			settings_[i].priority_ += settings_.Count - i;
	}

	/// <summary>The settings of a language, complete and as a copy.</summary>
	/// <param name="code">Such as "fr-FR".</param>
	public Settings GetLanguageSettings(string code)
	{
		Settings settings = new(code, PRIORITY_OPEN, Flag.Empty);
		string language = settings.code_.Split('-')[0];
		if ((settings_.FindLast(other => other.code_ == settings.code_) ?? settings_.FindLast(other => other.code_ == language)) is { } found)
			settings = new Settings(found);
		(int priority, Flag flag) = GetDefaults(language);
		if (settings.priority_ == PRIORITY_OPEN)
			settings.priority_ = priority;
		if (settings.flag_ == Flag.Empty)
			settings.flag_ = flag_ != Flag.Empty ? flag_ : flag;
		return settings;
	}

	/// <summary>Reads a number; -1 for an empty text.</summary>
	public static bool TryReadInt(string value, out int v)
	{
		v = PRIORITY_OPEN;
		return string.IsNullOrWhiteSpace(value) || int.TryParse(value, out v);
	}

	/// <summary>Reads flags with "|" between them; <see cref="Flag.Empty"/> for an empty text.</summary>
	public static bool TryReadFlag(string value, out Flag v)
	{
		v = value == "" ? Flag.Empty : Flag.None;
		foreach (string name in value.Split('|', StringSplitOptions.RemoveEmptyEntries))
		{
			Flag flag = name.Trim().ToLowerCase() switch
			{
				"switch" => Flag.Switch,
				"create" => Flag.Create,
				"disable" => Flag.Disable,
				_ => Flag.None,
			};
			if (flag == Flag.None)
				return false;
			v |= flag;
		}
		return true;
	}

	private bool ReadValue(Section section, Match line)
	{
		string value = line.Groups[2].Value.Trim();
		switch (section, line.Groups[1].Value.ToLowerCase())
		{
			case (_, ""):
				return false;
			case (Section.Config, "version"):
				return TryReadInt(value, out version_);
			case (Section.Global, "flag"):
				return TryReadFlag(value, out flag_);
			case (Section.Language, "code"):
				settings_.Add(new Settings(value.Replace("!", ""), PRIORITY_OPEN, value.Contains('!') ? Flag.Disable : Flag.Empty));
				return true;
			case (Section.Language, "priority"):
				if (settings_.Count == 0 || !TryReadInt(value, out int priority))
					return false;
				settings_[^1].priority_ = priority * 100;
				return true;
			case (Section.Language, "flag"):
				if (settings_.Count == 0 || !TryReadFlag(value, out Flag flag))
					return false;
				if (flag != Flag.Empty)
					settings_[^1].flag_ = settings_[^1].flag_ == Flag.Empty ? flag : settings_[^1].flag_ | flag;
				return true;
			default:
				return true;
		}
	}

	/// <summary>What the build says of a language that the file leaves open.</summary>
	private (int Priority, Flag Flag) GetDefaults(string language)
	{
		const int OWN = 200;
		const int BUILT_IN = 100;
		if (Config.LANGUAGE is not (Language.UNDECIDED or Language.JAPANESE or Language.ENGLISH))
			return (0, Flag.None);
		bool multiple = Config.LANGUAGE == Language.UNDECIDED && Config.LANG_EN_ENABLE;
		bool english = multiple ? Language.English() : Config.LANGUAGE == Language.ENGLISH;
		bool own = language == (english ? "en" : "ja");
		if (!enable_)
			return own ? (multiple ? OWN : 0, Flag.None) : (0, Flag.Disable);
		if (!multiple && !english)
			return own ? (OWN, Flag.None) : (0, Flag.Disable);
		return (own ? OWN : language is "en" or "ja" ? BUILT_IN : 0, Flag.Switch | Flag.Create);
	}

	[GeneratedRegex(@"\[\s*config\s*\]", RegexOptions.IgnoreCase)]
	private static partial Regex ConfigHeader();

	[GeneratedRegex(@"\[\s*(global|language)\s*settings\s*.?(ja|en|mu)?\s*\]", RegexOptions.IgnoreCase)]
	private static partial Regex SettingsHeader();

	[GeneratedRegex(@"([a-zA-Z0-9]+)\s*=\s*(.*)")]
	private static partial Regex KeyAndValue();

	/// <summary>What is settled for one language.</summary>
	/// <param name="code">In small letters.</param>
	/// <param name="priority">Higher ones come first.</param>
	public class Settings(string code, int priority, Flag flag)
	{
		public string code_ = code.ToLowerCase().Trim();
		public int priority_ = priority;
		public Flag flag_ = flag;

		public Settings(Settings copy)
			: this(copy.code_, copy.priority_, copy.flag_)
		{
		}

		/// <summary>Has it one of these flags?</summary>
		public bool Check(Flag flag) => (flag_ & flag) != 0;
	}
}

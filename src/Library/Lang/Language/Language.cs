using System;
using java.util;
using zorva.common.cfg;

namespace zorva.vessa.ui;

/// <summary>
/// The language that the player reads. Texts stand in the code and in the data in Japanese, and each is looked up when it is
/// shown.
/// </summary>
public static partial class Language
{
	public const int JAPANESE = 0;
	public const int ENGLISH = 1;

	/// <summary>At the end of a text that must stay as it is, such as a name that somebody typed. It is never shown.</summary>
	public const char CONTROL_MARK = '\b';

	internal const int UNDECIDED = -1;

	/// <summary>Codes begin like this.</summary>
	private static readonly (string Start, Languages Language)[] CODES =
	[
		("ja", Languages.Japanese),
		("en", Languages.English),
		("ko", Languages.Korean),
		("th", Languages.Thai),
		("fr", Languages.French),
		("de", Languages.German),
		("it", Languages.Italian),
		("es", Languages.Spanish),
		("pt", Languages.Portuguese),
		("ru", Languages.Russian),
		("ar", Languages.Arabic),
		("hi", Languages.Hindi),
		("tr", Languages.Turkish),
		("zh-CN", Languages.Chinese),
		("zh", Languages.TraditionalChinese),
	];

	[ThreadStatic]
	private static bool unuseResourceLanguage_;

	/// <summary>The language that this thread makes. All that it reads meanwhile, it reads for that one.</summary>
	[ThreadStatic]
	private static Wording making_;

	private static volatile Wording current_ = new();
	private static int language_ = UNDECIDED;
	private static bool translateEnable_ = true;

	public enum Languages
	{
		Japanese,
		English,

		/// <summary>Simplified.</summary>
		Chinese,
		TraditionalChinese,
		Korean,
		Thai,
		French,
		German,
		Italian,
		Spanish,
		Portuguese,
		Russian,
		Arabic,
		Hindi,
		Turkish,
		Other,
	}

	/// <summary>Are texts translated?</summary>
	public static bool TranslateEnable
	{
		get => translateEnable_;
		set
		{
			if (value != translateEnable_)
				TextLayout.ClearCache();
			translateEnable_ = value;
		}
	}

	/// <summary>Are packaged files looked for in the folders of the language pack first? Each thread has its own answer.</summary>
	public static bool UseResourceLanguage
	{
		get => !unuseResourceLanguage_;
		set => unuseResourceLanguage_ = !value;
	}

	private static Wording Current => making_ ?? current_;

	/// <summary>
	/// The built-in language, <see cref="JAPANESE"/> or <see cref="ENGLISH"/>. All packs build on English.
	/// </summary>
	public static int Get() => GetNumber(Current.priorityLanguage_);

	/// <summary>The built-in language on a device with this locale.</summary>
	public static int Get(JLocale locale) =>
		Current.priorityLanguage_ != UNDECIDED ? Current.priorityLanguage_ : GetLocaleLanguage(locale);

	public static bool Japanese() => Get() == JAPANESE;

	public static bool English() => Get() == ENGLISH;

	/// <summary>Language and country, such as "ja-JP".</summary>
	public static string GetLanguageCode() =>
		!string.IsNullOrEmpty(Current.langPackCode_) ? Current.langPackCode_ : Japanese() ? CODE_JAPANESE : CODE_ENGLISH;

	public static Languages GetLanguage() => GetLanguage(GetLanguageCode());

	/// <summary>Is this the Japanese edition? Without a store's package the language tells.</summary>
	public static bool JapanesePackage() => Japanese();

	/// <summary>May a line of text break between any two letters?</summary>
	public static bool IsJapaneseStyleTextLayout() => HasLanguage("ja", "zh", "th", "ar");

	/// <summary>Does the year come first in a date?</summary>
	public static bool IsJapaneseStyleCalendar() => HasLanguage("ja", "zh", "ko");

	public static bool IsUSA() => !Japanese() && GetLanguageCode() == CODE_ENGLISH && TranslateEnable;

	/// <summary>May the player make language packs?</summary>
	public static bool IsLanguageCreate() => Config.DEBUG;

	/// <summary>Forgets all that was decided and loaded, for another application in the same process.</summary>
	public static void InitStaticFields()
	{
		if (IApplication.GetCurrentApp() is { } app)
			app.Updated -= RemoveExpiredTranslateCache;
		current_ = new Wording();
		language_ = UNDECIDED;
		translateEnable_ = true;
		translateTableMethod_ = null;
		langConfig_ = null;
		langPackFormats_ = null;
		systemLangPackFiles_ = null;
		disableLangPackFiles_ = null;
	}

	/// <summary>The language of a number that may be undecided: then the build's or else the device's, as it was at first.</summary>
	internal static int GetNumber(int priority)
	{
		if (priority != UNDECIDED)
			return priority;
		if (language_ == UNDECIDED)
		{
			if (Config.LANGUAGE != UNDECIDED)
				language_ = Config.LANGUAGE;
			else
				language_ = Config.LANG_EN_ENABLE && Config.TRANSLATE ? GetLocaleLanguage(JLocale.GetDefault()) : JAPANESE;
		}
		return language_;
	}

	private static Languages GetLanguage(string code)
	{
		foreach ((string start, Languages language) in CODES)
		{
			if (code.StartsWith(start, StringComparison.OrdinalIgnoreCase))
				return language;
		}
		return Languages.Other;
	}

	private static int GetLocaleLanguage(JLocale locale) =>
		locale == JLocale.JAPAN || locale == JLocale.JAPANESE ? JAPANESE : ENGLISH;

	private static bool HasLanguage(params ReadOnlySpan<string> starts)
	{
		string code = GetLanguageCode();
		foreach (string start in starts)
		{
			if (code.StartsWith(start, StringComparison.OrdinalIgnoreCase))
				return true;
		}
		return false;
	}
}

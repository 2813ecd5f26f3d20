/*
 * Names a locale by language and optional country, and finds the default one. GetDefault fills a
 * static cache at its first call, from an emulated setting or else from JavaPlugin, and later
 * returns that same object. Being a record, it compares by both texts, so new JLocale("en", "US")
 * equals US.
 */
using Host;
using java.native;
using zorva.common.cfg;

namespace java.util;

/// <summary>A language and, if it matters, a country.</summary>
public sealed record JLocale
{
	public static readonly JLocale CANADA = new("en", "CA");
	public static readonly JLocale CANADA_FRENCH = new("fr", "CA");
	public static readonly JLocale CHINA = new("zh", "CN");
	public static readonly JLocale CHINESE = new("zh");
	public static readonly JLocale ENGLISH = new("en");
	public static readonly JLocale FRANCE = new("fr", "FR");
	public static readonly JLocale FRENCH = new("fr");
	public static readonly JLocale GERMAN = new("de");
	public static readonly JLocale GERMANY = new("de", "DE");
	public static readonly JLocale ITALIAN = new("it");
	public static readonly JLocale ITALY = new("it", "IT");
	public static readonly JLocale JAPAN = new("ja", "JP");
	public static readonly JLocale JAPANESE = new("ja");
	public static readonly JLocale KOREA = new("ko", "KR");
	public static readonly JLocale KOREAN = new("ko");
	/// <summary>
	/// Static fields are initialised in textual order, so an alias must stand below its target or
	/// it would be null.
	/// </summary>
	public static readonly JLocale PRC = CHINA;
	public static readonly JLocale ROOT = new("");
	public static readonly JLocale SIMPLIFIED_CHINESE = CHINA;
	public static readonly JLocale TAIWAN = new("zh", "TW");
	public static readonly JLocale TRADITIONAL_CHINESE = TAIWAN;
	public static readonly JLocale UK = new("en", "GB");
	public static readonly JLocale US = new("en", "US");

	/// <summary>
	/// A value assigned before the first GetDefault call takes the place of the lookup; null makes
	/// the next call look again.
	/// </summary>
	internal static JLocale defaultLocale;

	private readonly string language_;
	private readonly string country_;

	public JLocale(string language, string country = "")
	{
		language_ = language;
		country_ = country;
	}

	/// <summary>The device's, or the one that a developer emulates, as it was at the first call.</summary>
	public static JLocale GetDefault()
	{
		if (defaultLocale != null)
			return defaultLocale;
		string emulated = Config.VESSA_EDITOR ? Machine.Current.Preferences.GetText("LANGUAGE_EMULATION") : null;
		// A null or empty setting falls back to the device; "ja-JP" splits into "ja" and "JP".
		string[] parts = string.IsNullOrEmpty(emulated) ? JavaPlugin.GetDefaultLocale() : emulated.Split('-');
		// Both sources must supply language and country, in this order.
		return defaultLocale = new JLocale(parts[0], parts[1]);
	}

	public string GetLanguage() => language_;

	public string GetCountry() => country_;

	/// <summary>Such as "ja-JP", or "ja" without a country.</summary>
	public override string ToString() => string.IsNullOrEmpty(country_) ? language_ : language_ + "-" + country_;
}

using System;
using zorva.vessa.ui;

namespace zorva.common.cfg;

// Where the servers are. The service runs offline until somebody hosts them, so the hosts are names that never resolve.
public partial class Config
{
	private const string PORTAL_HOST = "portal.invalid";
	private const string PACKAGE_FOLDER = "packages";
	private const string WEB_HOST = "web.invalid";
	private const string WEB_HOST_TEST = "web-test.invalid";
	private const string ACCOUNT_SERVER = "https://account.invalid";
	private const string ACCOUNT_SERVER_TEST = "https://account-test.invalid";
	private const string APPLICATION_SERVER_TEST = "https://application-test.invalid/";
	private const string NOTIFICATION_SERVER = "https://notification.invalid/";
	private const string CAMPAIGN_HOST = "campaign.invalid";
	private const string CAMPAIGN_ID = "1";
	private const string CAMPAIGN_ID_TEST = "0";

	public static string ZORVA_ACOUNT_SERVER = ACCOUNT_SERVER_TEST + "/web/";
	public static string NUMB_SERVER = ACCOUNT_SERVER_TEST + "/ncmb/";
	public static string ZORVA_NOTIFICATION_SERVER = APPLICATION_SERVER_TEST + "android/notification/cgi/";
	public static string URL_RANKING;
	public static string URL_REGIST_SCORE;
	public static string URL_GET_SCORE;

	/// <summary>Data folder of the package.</summary>
	public static string URL_DATA;

	/// <summary>The page about this application.</summary>
	public static string URL_SITE;
	public static string URL_VERSIONUP;

	/// <summary>Moves a save to another device.</summary>
	public static string URL_SP;
	public static string URL_PACKAGE;
	public static string URL_PHP;

	/// <summary>The web pages of the store for phones.</summary>
	public const string URL_STORE = "https://store.invalid/store/apps/";

	/// <summary>The page about the player's data.</summary>
	public const string URL_PRIVACY = $"https://{PORTAL_HOST}/priv.html";

	/// <summary>Works out all addresses from the settings above.</summary>
	/// <param name="sourceUrl">Where a carrier's build came from; other builds don't need it.</param>
	public static void Init(string sourceUrl)
	{
		string source = APPLI_TYPE < APPLITYPE_ANDROID
			? sourceUrl ?? ""
			: $"https://{PORTAL_HOST}/{PACKAGE_FOLDER}/gm{PID}/{APPLI_NAME}.jar";
		string folder = source[..(source.LastIndexOf('/') + 1)];
		string cgi = APPLI_TYPE == APPLITYPE_ANDROID ? folder : folder + "../../cgi/";
		URL_RANKING = $"{cgi}ranking.php?&pid={PID}";
		URL_REGIST_SCORE = $"{cgi}regist_score.php?&pid={PID}";
		URL_GET_SCORE = $"{cgi}get_score.php?&pid={PID}";
		URL_DATA = folder + "903/";
		URL_SITE = GetSite(source);
		URL_SP = $"{folder}save.php?&pid={PID}";
		URL_PACKAGE = source;
		URL_PHP = folder + "php/";

		string account = DEBUG || ActionReplay.Mode != ActionReplay.Modes.None ? ACCOUNT_SERVER_TEST : ACCOUNT_SERVER;
		ZORVA_ACOUNT_SERVER = account + "/web/";
		NUMB_SERVER = account + "/ncmb/";
		ZORVA_NOTIFICATION_SERVER = (DEBUG ? APPLICATION_SERVER_TEST : NOTIFICATION_SERVER) + "android/notification/cgi/";

		if (BUILD_TYPE == BUILDTYPE_HATCH)
			GUI_INPUTPANEL = GUI_DIALOG = FORM_LANGUAGESELECT = true;
	}

	private static string GetSite(string source)
	{
		switch (APPLI_TYPE)
		{
			case APPLITYPE_ANDROID when BUILD_TYPE == BUILDTYPE_RODO:
				return $"https://{(DEBUG ? "stg" : "www")}.{CAMPAIGN_HOST}/cs/cpsite.html?id={(DEBUG ? CAMPAIGN_ID_TEST : CAMPAIGN_ID)}";
			case APPLITYPE_ANDROID:
				string store = BUILD_TYPE switch { BUILDTYPE_AMAZON => "amazon/", BUILDTYPE_AU => "au/", _ => "" };
				string language = Language.JapanesePackage() ? "" : "en/";
				return $"https://{PORTAL_HOST}/android/{store}{language}?pid={PID}&from=on50";
			case APPLITYPE_IPHONE:
				return $"https://{PORTAL_HOST}/iphone/{(Language.JapanesePackage() ? "" : "en/")}?pid={PID}&from=on50";
			case APPLITYPE_STEAM:
				return $"https://{(DEBUG ? WEB_HOST_TEST : WEB_HOST)}/steam/?pid={PID}";
			default:
				int hostEnd = source.IndexOf('/', Math.Min("https://".Length, source.Length));
				return $"{(hostEnd < 0 ? source : source[..hostEnd])}/?&from=gm{PID}";
		}
	}
}

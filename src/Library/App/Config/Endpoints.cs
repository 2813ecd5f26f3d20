using System;
using zorva.vessa.ui;

namespace zorva.common.cfg;

// Where the servers are. All hosts are empty until somebody runs some, and a request to an empty one fails at once.
public partial class Config
{
	public static string PORTAL_HOST = "";

	/// <summary>The folder of the portal that holds the packages.</summary>
	public static string PACKAGE_FOLDER = "packages";
	public static string STORE_HOST = "";
	public static string WEB_HOST = "";
	public static string WEB_HOST_TEST = "";

	// With "https://" in front.
	public static string ACCOUNT_SERVER = "";
	public static string ACCOUNT_SERVER_TEST = "";
	public static string NOTIFICATION_SERVER = "";
	public static string APPLICATION_SERVER_TEST = "";

	/// <summary>The whole address of the page where players talk.</summary>
	public static string URL_CHAT = "";

	/// <summary>The whole address that counts which pages are seen.</summary>
	public static string URL_ANALYTICS = "";

	/// <summary>Servers that all of the maker's games share, with "https://" in front and "/" behind.</summary>
	public static string COM_PUB = "";
	public static string COM_DEV = "";

	/// <summary>Counts the coins of all players, with "https://" in front and "/" behind.</summary>
	public static string COIN_PUB = "";

	/// <summary>Says which server keeps a player's saves, with "https://" in front and "/" behind.</summary>
	public static string SAVE_PUB = "";

	/// <summary>That server lies under this name; empty if it is always the one that was asked.</summary>
	public static string SAVE_DOMAIN = "";

	/// <summary>Exchanges saves with players who need help, with "https://" in front and "/" behind.</summary>
	public static string SUPPORT_SERVER = "";

	/// <summary>The folder where it does so, which nobody else is to know.</summary>
	public static string SUPPORT_FOLDER = "";

	/// <summary>Gives names to servers that have none of their own; empty for none.</summary>
	public static string HOSTING_DOMAIN = "";

	// Whoever runs servers shares keys with them. An empty one changes nothing.

	/// <summary>Mixes the part of a query that says who asks.</summary>
	public static byte[] QUERY_KEY = [];

	/// <summary>Mixes texts that developers hide in the code.</summary>
	public static byte[] TEXT_KEY = [];

	public static string CAMPAIGN_HOST = "";
	public static string CAMPAIGN_ID = "1";
	public static string CAMPAIGN_ID_TEST = "0";

	/// <summary>Hosts of old addresses, each with the one that takes its place while <see cref="HTTPS"/> is on.</summary>
	public static (string Host, string Secure)[] HTTP_TO_HTTPS = [];

	/// <summary>What posted bodies end with while <see cref="POST_MARK"/> is on.</summary>
	public static uint POST_MARKER = 0x43414D50;

	// The addresses below follow from the settings.
	public static string ZORVA_ACOUNT_SERVER;
	public static string NUMB_SERVER;
	public static string ZORVA_NOTIFICATION_SERVER;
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
	public static string URL_STORE => $"https://{STORE_HOST}/store/apps/";

	/// <summary>The page about the player's data.</summary>
	public static string URL_PRIVACY => $"https://{PORTAL_HOST}/priv.html";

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
		ZORVA_NOTIFICATION_SERVER = (DEBUG ? APPLICATION_SERVER_TEST : NOTIFICATION_SERVER) + "/android/notification/cgi/";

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

using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.RegularExpressions;
using Host;
using zorva.vessa.ui;

namespace zorva.common.cfg;

/// <summary>
/// The settings that library, framework and game read by name. The defaults are those of a development build; an
/// application derives from this class and sets its own in <see cref="Override"/>.
/// </summary>
public partial class Config
{
	public enum Platforms
	{
		Android = 0,
		iOS = 1,
		NSwitch = 2,
		PS4 = 3,
		x86 = 4,
	}

	public const int APPLITYPE_DOCOMO = 0;
	public const int APPLITYPE_SOFTBANK = 1;
	public const int APPLITYPE_ANDROID = 2;
	public const int APPLITYPE_IPHONE = 3;
	public const int APPLITYPE_STEAM = 4;

	public const int BUILDTYPE_NORMAL = 0;
	public const int BUILDTYPE_AMAZON = 1;
	public const int BUILDTYPE_AU = 2;
	public const int BUILDTYPE_RODO = 3;
	public const int BUILDTYPE_HATCH = 4;
	public const int BUILDTYPE_ARCADE = 5;

	public const int SAFEAREA_B_NONE = 0;
	public const int SAFEAREA_B_PORTRAIT = 1;
	public const int SAFEAREA_B_LANDSCAPE = 2;
	public const int SAFEAREA_B_ALL = 3;

	/// <summary>
	/// Which family of builds this is. It decides how files are named, where servers are, whether records have backups, and whether the
	/// screen is centred in its window. An application's own counts only with <see cref="VESSA_EDITOR"/>.
	/// </summary>
	public static int APPLI_TYPE = APPLITYPE_ANDROID;

	/// <summary>Which store the build is for.</summary>
	public static int BUILD_TYPE = BUILDTYPE_NORMAL;

	/// <summary>Are the developer's tools on: emulated languages, input replays, measuring overlays?</summary>
	public static bool VESSA_EDITOR = false;

	/// <summary>The version times 100.</summary>
	public static int APPLI_VERSION = 100;
	public static int PID = 0;
	public static string PID_NAME = "cGlk";

	/// <summary>Short name: part of file names and addresses.</summary>
	public static string APPLI_NAME = "library";

	/// <summary>The name that the player sees.</summary>
	public static string APPLI_TITLE = "";

	/// <summary>File name of the template for translators.</summary>
	public static string OUTPUT_CSV_NAME = "output";
	public static string APP_ID = null;
	public static string BUILD_TIMESTAMP = "";

	public static bool DEBUG = true;

	/// <summary>Hides the developer's overlays although <see cref="DEBUG"/> is on.</summary>
	public static bool PTW = false;

	/// <summary>Are the drawing statistics below counted?</summary>
	public static bool COUNT_ENABLE = DEBUG;
	public static bool PRINT = DEBUG;

	/// <summary>Do images check that they are used and released in pairs?</summary>
	public static bool USE_UNUSE_CHECK = DEBUG && !PTW;
	public static bool NUMPADCONTROL = !DEBUG;
	public static bool DEBUG_CMD = DEBUG;
	public static bool DEBUG_CMD_DEV = DEBUG;
	public static bool DEBUG_SEND_SC = false;
	public static bool SHOW_DEBUG = DEBUG && !PTW;
	public static bool SHOW_FPS = DEBUG && !PTW;
	public static bool SHOW_MEM = false;
	public static bool MUTE_SE = DEBUG && !PTW;
	public static bool FPS_UNLIMITED = false;
	public static bool SHOW_GUIDEPOINT = DEBUG && !PTW;
	public static bool DEBUG_SLOW = DEBUG && !PTW;
	public static bool DEBUG_FAST = DEBUG;
	public static bool DEBUG_MONEYUP = DEBUG && !PTW;
	public static bool LOG_COMPRESS = true;

	/// <summary>Are the addresses of requests logged?</summary>
	public static bool TRACE_URL = true;
	public static bool DEBUG_UID = true;
	public static string UID = "000000000000";

	/// <summary>A fixed language by its number; -1 follows the system's.</summary>
	public static int LANGUAGE = -1;
	public static bool TRANSLATE = true;

	/// <summary>Are letters smaller in languages other than Japanese?</summary>
	public static bool LOCALIZE_FONT_SCALE = true;

	/// <summary>Do Korean and Chinese letters shrink less?</summary>
	public static bool ASIA_FONT_SCALE = false;

	/// <summary>Do texts in saves pass through the translation table?</summary>
	public static bool SAVEDATA_LOCALIZE = false;
	public static bool MU_VC_APPEND_JA = false;

	// Which languages the player may choose.
	public static bool LANG_EN_ENABLE = true;
	public static bool LANG_CN_ENABLE = true;
	public static bool LANG_TW_ENABLE = true;
	public static bool LANG_KR_ENABLE = true;
	public static bool LANG_TH_ENABLE = true;
	public static bool LANG_FR_ENABLE = true;
	public static bool LANG_DE_ENABLE = true;
	public static bool LANG_IT_ENABLE = true;
	public static bool LANG_ES_ENABLE = true;
	public static bool LANG_PT_ENABLE = true;
	public static bool LANG_RU_ENABLE = true;
	public static bool LANG_AR_ENABLE = true;
	public static bool LANG_HI_ENABLE = true;
	public static bool LANG_TR_ENABLE = true;

	public static bool FULLSCREEN = false;
	public static bool LANDSCAPE_GAME = false;
	public static bool SCREEN_ROTATION = false;

	/// <summary>Do off-screen targets do with a 16-bit depth buffer?</summary>
	public static bool LOWDEPTH_TEST = false;
	public static bool FAST_BRIGHTNESS = true;

	/// <summary>Does a frame spend its idle rest on what loaders queue for the main thread?</summary>
	public static bool FAST_LOADER = false;

	/// <summary>Frames that a touch ripple lasts; 0 for none.</summary>
	public static int TOUCH_EFFECT_FPS = 0;

	/// <summary>When the band below a phone's safe area is drawn: one of <c>SAFEAREA_B_*</c>.</summary>
	public static int SAFEAREA_TYPE_BOTTOM = SAFEAREA_B_NONE;
	public static bool ADMOB_ENABLE = false;
	public static string AD_UNIT_ID = "";
	public static int AD_SIZE = 0;

	/// <summary>0 is the top of the screen, 1 the bottom.</summary>
	public static int AD_LOCATION = 1;
	public static bool USE_ADVERTISING_ID = false;
	public static bool USE_STEAM = false;

	/// <summary>Do posted bodies end with the transport's marker?</summary>
	public static bool POST_MARK = true;

	/// <summary>The key shared with the companion app, in eleven words; null while there is no such app.</summary>
	public static uint[] PACK_KEY = null;

	/// <summary>May files be kept in memory only?</summary>
	public static bool USE_HEAP_STORAGE = true;
	public static bool USE_MEMORY = true;
	public static bool USE_MEXA_UNIT1 = true;
	public static bool ICLOUD = false;
	public static bool ICLOUD_V2 = false;
	public static bool MULTI_USER_ENABLE = false;

	/// <summary>Put before the names of files and preferences: "" or a name with "/" at its end.</summary>
	public static string ROOT_FOLDER = "";
	public static bool MULTIPLE_PACKAGE = false;

	/// <summary>Does the simulation framework run on top of the library?</summary>
	public static bool FRAMEWORK = false;
	public static string OLD_SAVENAME = "";
	public static bool HTTPS = false;
	public static bool INTERNET = true;

	/// <summary>Do text input, dialogs and language choice use the library's own screens instead of the machine's boxes?</summary>
	public static bool GUI_INPUTPANEL = false;
	public static bool GUI_DIALOG = false;
	public static bool FORM_LANGUAGESELECT = true;

	// Drawing statistics of the current frame.
	public static int drawImageCount_;
	public static int drawStringCount_;
	public static int drawShapeCount_;
	public static int drawImageArea_;
	public static int drawSourceImageArea_;

	/// <summary>Pixels of all live images.</summary>
	public static int createImageArea_;

	/// <summary>Frames drawn so far; images expire by it.</summary>
	public static int checkCount_;

	private static readonly HashSet<string> overridden_ = [];

	public static Platforms Platform => Platforms.Android;

	/// <summary>Puts an application's own settings in force. Comes before everything else that reads them.</summary>
	/// <param name="config">Null keeps the library's.</param>
	public static void Create(Config config)
	{
		if (config == null)
			return;
		int appliType = APPLI_TYPE;
		config.Override();
		if (VESSA_EDITOR)
		{
			LANGUAGE = Machine.Current.Preferences.GetText("BUILD_EMULATION") switch
			{
				"mu" => -1,
				"ja" => 0,
				"en" => 1,
				_ => LANGUAGE,
			};
			if (BUILD_TIMESTAMP == "")
				BUILD_TIMESTAMP = DateTime.Now.ToString("M/d HH:mm");
		}
		else
			APPLI_TYPE = appliType;
		if (DEBUG)
		{
			LANG_EN_ENABLE = LANG_CN_ENABLE = LANG_TW_ENABLE = LANG_KR_ENABLE = LANG_TH_ENABLE = true;
			LANG_FR_ENABLE = LANG_DE_ENABLE = LANG_IT_ENABLE = LANG_ES_ENABLE = LANG_PT_ENABLE = true;
			LANG_RU_ENABLE = LANG_AR_ENABLE = LANG_HI_ENABLE = LANG_TR_ENABLE = true;
		}
	}

	/// <summary>Did the application set this one itself? Such a setting wins over what settings files say.</summary>
	public static bool IsOverridden(string name) => overridden_.Contains(name);

	/// <summary>Resource lists name pictures and sounds by the endings of older builds.</summary>
	public static string ConvertExtension(string file) =>
		APPLI_TYPE < APPLITYPE_ANDROID ? file : file?.Replace(".gif", ".png").Replace(".mld", ".ogg");

	public static string GetPlatform() => IApplication.GetProperty("microedition.platform");

	/// <summary>One value of the player's own configuration file, whose lines read "key = value".</summary>
	/// <returns>Null when there is no such file or key.</returns>
	public static string GetConfigValue(string key)
	{
		byte[] file = Machine.Current.Files.Read("config.inf");
		if (file == null)
			return null;
		Match match = Regex.Match(Encoding.UTF8.GetString(file),
			@"^\s*" + Regex.Escape(key) + @"\s*=\s*([a-zA-Z0-9]+)\s*$", RegexOptions.Multiline);
		return match.Success ? match.Groups[1].Value : null;
	}

	public static bool CheckVRAM() => false;

	/// <summary>Sets, one <see cref="Set{T}"/> each, what this application wants otherwise than the library.</summary>
	protected virtual void Override()
	{
	}

	protected static void Set<T>(ref T setting, T value, [CallerArgumentExpression(nameof(setting))] string name = "")
	{
		setting = value;
		overridden_.Add(name[(name.LastIndexOf('.') + 1)..]);
	}
}

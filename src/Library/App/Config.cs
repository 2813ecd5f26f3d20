namespace zorva.common.cfg;

/// <summary>The library's settings.</summary>
public class Config
{
	public const int APPLITYPE_ANDROID = 2;

	public static bool DEBUG = false;
	public static bool PRINT = DEBUG;
	public static bool LOG_COMPRESS = true;
	public static bool SAVEDATA_LOCALIZE = false;
	public static bool VESSA_EDITOR = false;
	public static string ROOT_FOLDER = "";
	public static int APPLI_TYPE = APPLITYPE_ANDROID;

	/// <summary>The key shared with the companion app, in eleven words; null while there is no such app.</summary>
	public static uint[] PACK_KEY = null;

	/// <summary>Resource lists name pictures and sounds by the endings of older builds.</summary>
	public static string ConvertExtension(string file) =>
		file == null || APPLI_TYPE < APPLITYPE_ANDROID ? file : file.Replace(".gif", ".png").Replace(".mld", ".ogg");
}

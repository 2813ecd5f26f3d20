using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.ui;

namespace zorva.vessa.system;

/// <summary>The club of the maker's players, which has an application of its own on phones.</summary>
public static class ZorvaCircle
{
	public const string PACKAGE_NAME = "net.zorvaware.android.zorvacircle";

	/// <summary>Its first screen.</summary>
	public const string CLASS_NAME = PACKAGE_NAME + ".Main";

	/// <summary>Its chat and rankings.</summary>
	public const string ZIVU_CLASS_NAME = PACKAGE_NAME + ".ZivuMain";

	/// <summary>The page that explains it.</summary>
	public static string SITE_URL =>
		$"https://{Config.PORTAL_HOST}/android/zorvacircle/{(Language.Japanese() ? "guide.html" : "guide_en.html")}";

	/// <summary>Closes the club's screen.</summary>
	/// <returns>Was there one?</returns>
	public static bool FinishActivity() => ZorvaPlugin.CloseZorvaCircle();
}

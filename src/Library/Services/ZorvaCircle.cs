using zorva.common.cfg;
using zorva.vessa.ui;

namespace zorva.vessa.system;

/// <summary>The club of the maker's players.</summary>
public static class ZorvaCircle
{
	/// <summary>The page that explains it.</summary>
	public static string SITE_URL =>
		$"https://{Config.PORTAL_HOST}/android/zorvacircle/{(Language.Japanese() ? "guide.html" : "guide_en.html")}";
}

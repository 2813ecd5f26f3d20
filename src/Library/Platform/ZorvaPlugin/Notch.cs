using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.native;

// Screens that reach around a camera. No window does, but for a developer one of just the size of such a phone passes for it.
public static partial class ZorvaPlugin
{
	// The edges in what GetSafeArea answers.
	public const int SAFEAREA_LEFT = 0;
	public const int SAFEAREA_TOP = 1;
	public const int SAFEAREA_RIGHT = 2;
	public const int SAFEAREA_BOTTOM = 3;
	public const int SAFEAREA_MAX = 4;

	/// <summary>Pixels in a point of the safe area.</summary>
	public const int SAFEAREA_SCALE = 3;

	private const int NOTCHED_PIXELS = 1125 * 2436;

	/// <summary>Where the camera is while that phone lies on its side.</summary>
	internal static Alignment sensorHousingAlignment_ = Alignment.Left;

	/// <summary>Does the screen reach around a camera? It never does in the pictures that are taken of it.</summary>
	public static bool IsBezelless() =>
		Config.VESSA_EDITOR && GetWidth() * GetHeight() == NOTCHED_PIXELS && FormManagerBase.GetInstance()?.IsCapturing() != true;

	/// <summary>How many points from each edge the screen is sure to be seen; null for one that is seen everywhere.</summary>
	public static int[] GetSafeArea(bool asymmetrical) => GetSensorHousing() switch
	{
		Alignment.None => null,
		Alignment.Top => [0, 44, 0, 34],
		_ => [44, 0, 44, 21],
	};

	/// <summary>The edge with the camera.</summary>
	public static Alignment GetSensorHousing()
	{
		if (!IsBezelless())
			return Alignment.None;
		return GetHeight() >= GetWidth() ? Alignment.Top : sensorHousingAlignment_;
	}
}

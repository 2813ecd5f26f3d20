using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.ad;

/// <summary>The advert banner of a phone.</summary>
public class AdMobView
{
	/// <summary>The height of a banner in points.</summary>
	private const int HEIGHT = 50;

	/// <summary>How many pixels of the screen are kept for it.</summary>
	public static int GetAdHeight()
	{
		// Only a banner itself knows how high a smart one is.
		int height = Config.AD_SIZE == AdSize.SMART_BANNER ? 0 : (int)(DisplayMetrics.Density * HEIGHT);
		return (int)(IApplication.GetCurrentApp().GetResolutionScaleRatio() * height / 100 + 0.01f);
	}
}

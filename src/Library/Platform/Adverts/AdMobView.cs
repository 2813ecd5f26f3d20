using System.Text;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.ad;

/// <summary>The advert banner of a phone.</summary>
/// <param name="banner">What <see cref="AdMobPlugin.CreateAdMobView"/> returned.</param>
public class AdMobView(object banner)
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

	/// <summary>Moves the banner to the top of the screen or to the bottom.</summary>
	public static void SetAdmobPosition(int pos)
	{
		ZorvaPlugin.PutPreference("ADMOB_POSITION", Encoding.UTF8.GetBytes(pos.ToString()));
		Canvas.GetInstance().RemoveAdMobView();
	}

	/// <summary>Begins to load the advert, and shows it then.</summary>
	public void Start() => AdMobPlugin.Start(banner);

	public bool IsStart() => AdMobPlugin.IsStart(banner);

	public bool IsLoad() => AdMobPlugin.IsLoad(banner);

	public void Dispose() => AdMobPlugin.RemoveAdMobView(banner);
}

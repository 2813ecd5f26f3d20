using Host;

namespace zorva.vessa.util;

/// <summary>Size and density of the screen. A window counts as one of middling density, whatever monitor it is on.</summary>
public class DisplayMetrics
{
	static DisplayMetrics() => Update();

	/// <summary>1 is 160 dots per inch.</summary>
	public static float Density { get; set; } = 1.6f;
	public static int DensityDPI { get; set; } = 240;
	public static float ScaledDensity { get; set; } = 1.6f;
	public static float XDPI { get; set; } = 1.6f;
	public static float YDPI { get; set; } = 1.6f;
	public static int WidthPixels { get; set; }
	public static int HeightPixels { get; set; }

	/// <summary>Takes over the window's present size.</summary>
	public static void Update()
	{
		WidthPixels = Machine.Current.Window.Width;
		HeightPixels = Machine.Current.Window.Height;
	}
}

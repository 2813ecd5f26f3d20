using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>The colours that the light gives a cell.</summary>
public partial class ZvMapChip
{
	private const int NO_COLOR = -1;

	public Color SurfaceColor { get; set; }

	/// <summary>The light that falls on it; -1 for none.</summary>
	public int PointColor { get; set; }

	public int GetPointColor() => PointColor;

	/// <summary>With what a model shines by itself; -1 for no colour.</summary>
	public int GetSurfaceColor(int emissiveColor)
	{
		Color surface = SurfaceColor;
		Color light = emissiveColor;
		return surface == NO_COLOR
			? NO_COLOR
			: Graphics.GetColorOfRGB(surface.R + light.R, surface.G + light.G, surface.B + light.B);
	}
}

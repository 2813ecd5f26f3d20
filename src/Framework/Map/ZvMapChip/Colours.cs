using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>The colours that the light gives a cell. -1 stands for none.</summary>
public partial class ZvMapChip
{
	public Color SurfaceColor { get; set; }

	/// <summary>The light that falls on it.</summary>
	public int PointColor { get; set; }

	public int GetPointColor() => PointColor;

	/// <summary>With the light of the model itself.</summary>
	public int GetSurfaceColor(int emissiveColor) => throw new System.NotImplementedException();
}

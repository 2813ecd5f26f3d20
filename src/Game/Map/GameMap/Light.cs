using System;
using zorva.vessa.type;

namespace map;

// The light of the time of day.
public partial class GameMap
{
	// Red, green, blue and strength.
	public static readonly int[] BLEND_COLOR_YUUGATA = [255, 0, 0, 32];
	public static readonly int[] BLEND_COLOR_ASA = [0, 0, 128, 32];

	public int GetAmbientColor() => throw new NotImplementedException();

	/// <summary>From 0 to 255.</summary>
	public int GetAmbientBrightness() => throw new NotImplementedException();

	/// <summary>The colour over the camp in the morning and the evening; null for none.</summary>
	public int[] GetBlendColor() => throw new NotImplementedException();

	/// <summary>Lights the map anew.</summary>
	public void UpdateBrightness() => throw new NotImplementedException();

	/// <summary>Lights an area and what is near it anew.</summary>
	public void UpdateBrightness(Rect area) => throw new NotImplementedException();
}

using System.Collections.Generic;

namespace zorva.vessa.ui;

public partial class TextLayout
{
	private static readonly Dictionary<string, Pictograph> pictographList_ = [];
	private static bool pictographVisible_ = true;

	/// <summary>Gives texts a sprite that they can show. It takes the place of an earlier one of that name.</summary>
	/// <inheritdoc cref="Pictograph"/>
	public static Pictograph AddPictograph(
		string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor) =>
		pictographList_[key] = new Pictograph(key, seb, frame, wait, x, y, margin, scale, enableColor);

	/// <summary>Null for an unknown one.</summary>
	public static Pictograph GetPictograph(string key) => pictographList_.GetValueOrDefault(key);

	public static void RemovePictograph(string key) => pictographList_.Remove(key);

	public static void ClearPictographs() => pictographList_.Clear();

	/// <summary>Hidden ones keep their room.</summary>
	public static void SetPictographVisible(bool visible) => pictographVisible_ = visible;

	public static bool IsPictographVisible() => pictographVisible_;
}

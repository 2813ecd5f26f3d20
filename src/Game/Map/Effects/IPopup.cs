using game;
using zorva.vessa.type;

namespace map.effect;

/// <summary>How popups of a map are made.</summary>
/// <typeparam name="T">Their class.</typeparam>
public interface IPopup<T>
{
	/// <param name="track">Whom it follows, or null.</param>
	static abstract T Make(Popup.Types type, PointF position, Visitor track, long[] option);
}

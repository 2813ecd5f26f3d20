using zorva.vessa.surface;

namespace zorva.framework.view;

/// <summary>The animations that answer touches, of all surfaces.</summary>
public class TouchEffectManager
{
	private static readonly TouchEffectManager instance_ = new();

	public static TouchEffectManager GetInstance() => instance_;

	/// <param name="surface">Where it is shown.</param>
	/// <param name="id">Its kind.</param>
	/// <param name="x">In the surface's own pixels.</param>
	/// <param name="y">In the surface's own pixels.</param>
	/// <param name="component">What was touched, or null.</param>
	/// <param name="arg">What the kind wants to know.</param>
	public ZvTouchEffect AddEffect(SurfaceBase surface, int id, float x, float y, TouchComponent component, object arg) => new();

	public void RemoveSurface(SurfaceBase surface)
	{
	}
}

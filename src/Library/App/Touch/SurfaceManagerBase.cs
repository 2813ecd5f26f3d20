namespace zorva.vessa.surface;

/// <summary>The surfaces that touches fall on, from the lowest to the highest.</summary>
public abstract class SurfaceManagerBase
{
	/// <summary>The one that is being drawn.</summary>
	public static SurfaceBase CurrentSurface => null;

	/// <summary>Fits the surfaces to the window.</summary>
	public virtual void DoAdjustSurfaceLayout()
	{
	}
}

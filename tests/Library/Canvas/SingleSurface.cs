/*
 * Manages one given surface and lays nothing out, leaving its size to the caller.
 */
using zorva.vessa.surface;

internal sealed class SingleSurface : SurfaceManagerBase
{
	public SingleSurface(SurfaceBase surface) => GetSurfaceList().Add(surface);

	protected override void AdjustSurfaceLayout()
	{
	}
}

namespace zorva.framework.view;

/// <summary>A short animation that answers a touch.</summary>
public class ZvTouchEffect
{
	// Pixels a second.
	public float vx_;
	public float vy_;
}

namespace zorva.vessa.surface;

/// <summary>A part of the screen that is drawn and touched as one.</summary>
public abstract class SurfaceBase
{
	/// <summary>By how many percent the surface's own pixels are enlarged.</summary>
	public float GetScaleRatio() => 100;
}

namespace zorva.vessa.surface;

/// <summary>A part of the screen that is drawn and touched as one.</summary>
public abstract class SurfaceBase
{
}

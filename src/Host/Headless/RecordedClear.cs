namespace Host.Headless;

/// <summary>One clear as the device was asked for it.</summary>
/// <param name="Buffers">What was cleared.</param>
/// <param name="Argb">The colour, where that was cleared.</param>
/// <param name="Depth">The depth, where that was cleared.</param>
/// <param name="Stencil">The stencil, where that was cleared.</param>
/// <param name="Area">Null for everywhere.</param>
/// <param name="Target">Null for the screen.</param>
/// <param name="Draws">How many draws came before it.</param>
public sealed record RecordedClear(
	Buffers Buffers, int Argb, float Depth, byte Stencil, PixelRect? Area, HeadlessTarget? Target, int Draws);

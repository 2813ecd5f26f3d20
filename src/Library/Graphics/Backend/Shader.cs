using Host;

namespace zorva.vessa.graphics;

/// <summary>A way of drawing pixels, under the name that developers see.</summary>
/// <param name="Queue">In recorded drawing, a higher one is drawn later.</param>
public sealed record Shader(string Name, DrawState State, int Queue)
{
	// What is opaque covers by its depth, in any order. What shines through must come after that, from the back.
	public const int QUEUE_OPAQUE = 2000;
	public const int QUEUE_ALPHATEST = 2450;
	public const int QUEUE_TRANSPARENT = 3000;
}

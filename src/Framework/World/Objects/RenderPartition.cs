using zorva.vessa.type;

namespace zorva.framework.map.objects;

/// <summary>An upright strip of a walker's picture that has a depth of its own.</summary>
public struct RenderPartition(float depth, float left, float top, float right, float bottom)
{
	public float Depth { get; set; } = depth;

	/// <summary>In the world, as it lies on the screen.</summary>
	public RectF Clip { get; set; } = new(left, top, right - left, bottom - top);
}

using System.Numerics;

namespace Host;

/// <summary>All that one draw needs to know besides its triangles and its texture.</summary>
public readonly record struct DrawState()
{
	public Blend Blend { get; init; } = Blend.Normal;
	public DepthTest DepthTest { get; init; }
	public bool DepthWrite { get; init; }
	public bool ColourWrite { get; init; } = true;
	public AlphaTest AlphaTest { get; init; }
	public float AlphaLimit { get; init; }
	public StencilUse Stencil { get; init; }
	public byte StencilValue { get; init; }

	/// <summary>Nothing is drawn outside; null for the whole target.</summary>
	public PixelRect? Clip { get; init; }

	/// <summary>
	/// Red, green, blue and alpha of a flat colour that takes the texture's place by <see cref="TintAmount"/>, keeping the
	/// texture's alpha.
	/// </summary>
	public Vector4 Tint { get; init; } = Vector4.One;

	/// <summary>0 leaves the texture as it is, 1 leaves only its outline filled with <see cref="Tint"/>.</summary>
	public float TintAmount { get; init; }

	/// <summary>Takes the texture in greys: each the mean of red, green and blue.</summary>
	public bool Grey { get; init; }
}

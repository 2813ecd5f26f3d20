using System.Numerics;

namespace zorva.vessa.ui;

/// <summary>A picture that is drawn into.</summary>
public class Offscreen
{
	/// <summary>Moves what was painted into the picture.</summary>
	internal Matrix4x4 dynamicTransform_ = Matrix4x4.Identity;

	public static bool IsRendering() => false;
}

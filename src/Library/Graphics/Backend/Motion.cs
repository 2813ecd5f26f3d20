using System.Numerics;

namespace zorva.vessa.graphics;

/// <summary>Moves what was recorded with it, each time that the recording is drawn.</summary>
public sealed class Motion
{
	/// <summary>In pixels of the target.</summary>
	public Matrix3x2 Transform { get; set; } = Matrix3x2.Identity;
}

using System.Collections.Generic;
using System.Numerics;

namespace Host.Headless;

/// <summary>One draw as the device was asked for it.</summary>
/// <param name="Corners">Those of all triangles, three for each, in the order of the indices.</param>
/// <param name="Texture">Null for plain colours.</param>
/// <param name="Transform">Position to clip space.</param>
/// <param name="State">As given.</param>
/// <param name="Target">Null for the screen.</param>
/// <param name="Viewport">The part of the target that clip space covered.</param>
public sealed record RecordedDraw(
	IReadOnlyList<Vertex> Corners, HeadlessTexture? Texture, Matrix4x4 Transform, DrawState State, HeadlessTarget? Target, PixelRect Viewport)
{
	/// <summary>Where a corner lands: pixels of the target from its top left corner, and its depth from 0 (near) to 1.</summary>
	public Vector3 Place(int corner)
	{
		Vector4 clip = Vector4.Transform(Corners[corner].Position, Transform) / Vector4.Transform(Corners[corner].Position, Transform).W;
		return new Vector3(
			Viewport.X + (clip.X + 1) / 2 * Viewport.Width,
			Viewport.Y + (1 - clip.Y) / 2 * Viewport.Height,
			(clip.Z + 1) / 2);
	}
}

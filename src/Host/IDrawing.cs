using System.Numerics;

namespace Host;

/// <summary>
/// The drawing device: meshes of triangles, drawn at once into the screen or a target. Main thread only.
/// Coordinates of the device have their origin in the top left corner of the target, y downwards; depth 0 is nearest
/// and 1 farthest after the transform.
/// </summary>
public interface IDrawing
{
	int LargestTexture { get; }

	/// <summary>The device has a copy of the picture's pixels.</summary>
	ITexture CreateTexture(Picture picture);

	/// <summary>A clear texture, to be written on.</summary>
	ITexture CreateTexture(int width, int height);
	IMesh CreateMesh();

	/// <summary>A target with colour, 24 bits of depth and 8 of stencil. It keeps its picture until it is cleared.</summary>
	ITarget CreateTarget(int width, int height);

	/// <summary>Where drawing goes; null is the screen. Each frame starts with the screen.</summary>
	ITarget? Target { get; set; }

	/// <summary>The part of the target that clip space covers, in pixels. Setting <see cref="Target"/> makes it the whole.</summary>
	PixelRect Viewport { get; set; }

	/// <summary>Clears what is named, within <paramref name="area"/> or everywhere. <paramref name="argb"/> is used for the colour only.</summary>
	void Clear(Buffers buffers, int argb = 0, float depth = 1, byte stencil = 0, PixelRect? area = null);

	/// <summary>Draws a run of a mesh's indices. <paramref name="transform"/> takes positions, as row vectors, to clip space.</summary>
	/// <param name="mesh">Triangles.</param>
	/// <param name="first">First index.</param>
	/// <param name="count">Number of indices, a multiple of 3; the rest of the mesh when negative.</param>
	/// <param name="texture">Null draws the vertex colours alone.</param>
	/// <param name="transform">Position to clip space: x and y from -1 (left, bottom) to 1, z from -1 (near) to 1.</param>
	/// <param name="state">Blending, tests, clip and tint.</param>
	void Draw(IMesh mesh, int first, int count, ITexture? texture, in Matrix4x4 transform, in DrawState state);

	/// <summary>Reads the current target back.</summary>
	Picture Read(PixelRect area);
}

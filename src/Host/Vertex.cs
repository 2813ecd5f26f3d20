using System.Numerics;
using System.Runtime.InteropServices;

namespace Host;

/// <summary>A corner of a triangle.</summary>
/// <param name="Position">Whatever the draw's transform takes to clip space.</param>
/// <param name="Uv">From 0 to 1, with the picture's top left corner at (0, 0).</param>
/// <param name="Colour">0xAARRGGBB; multiplies the texture.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector3 Position, Vector2 Uv, int Colour);

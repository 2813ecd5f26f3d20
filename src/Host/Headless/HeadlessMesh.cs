/*
 * Holds triangles as vertices and indices into them, which HeadlessDrawing looks up when it
 * records a draw.
 */
using System;

namespace Host.Headless;

public sealed class HeadlessMesh : IMesh
{
	internal Vertex[] Vertices { get; private set; } = [];
	internal int[] Indices { get; private set; } = [];
	public bool Disposed { get; private set; }

	public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices)
	{
		ObjectDisposedException.ThrowIf(Disposed, this);
		// Checks all indices before storing anything, so a refused call leaves the former mesh
		// whole.
		foreach (int index in indices)
		{
			if (index < 0 || index >= vertices.Length)
				throw new ArgumentOutOfRangeException(nameof(indices), index, $"There are {vertices.Length} vertices");
		}
		Vertices = vertices.ToArray();
		Indices = indices.ToArray();
	}

	public void Dispose() => Disposed = true;
}

using System;

namespace Host;

/// <summary>Triangles that may change in every frame. Its buffers grow and are kept.</summary>
public interface IMesh : IDisposable
{
	void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices);
}

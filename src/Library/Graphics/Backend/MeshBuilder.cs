using System;
using Host;

namespace zorva.vessa.graphics;

/// <summary>Gathers triangles for a mesh of the machine. Its arrays only grow.</summary>
public sealed class MeshBuilder
{
	private Vertex[] verticies_ = [];
	private int[] indicies_ = [];

	public int VertexCount { get; private set; }

	public int IndexCount { get; private set; }

	public ReadOnlySpan<Vertex> Verticies => verticies_.AsSpan(0, VertexCount);

	public Span<int> Indicies => indicies_.AsSpan(0, IndexCount);

	/// <summary>Makes room for vertices, which the caller fills.</summary>
	public Span<Vertex> AddVerticies(int count)
	{
		int start = VertexCount;
		VertexCount += count;
		Grow(ref verticies_, VertexCount);
		return verticies_.AsSpan(start, count);
	}

	/// <summary>Adds triangles by the numbers of their vertices.</summary>
	/// <param name="head">Vertex that number 0 stands for.</param>
	public void AddIndicies(ReadOnlySpan<int> indicies, int head)
	{
		int start = IndexCount;
		IndexCount += indicies.Length;
		Grow(ref indicies_, IndexCount);
		Span<int> added = indicies_.AsSpan(start, indicies.Length);
		for (int i = 0; i < added.Length; i++)
			added[i] = indicies[i] + head;
	}

	/// <summary>Empties it, and keeps the arrays.</summary>
	public void Reset() => VertexCount = IndexCount = 0;

	private static void Grow<T>(ref T[] array, int count)
	{
		if (array.Length < count)
			Array.Resize(ref array, count + count / 2);
	}
}

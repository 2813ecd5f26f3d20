/*
 * Keeps a triangle mesh in the graphics card's memory, as one buffer of vertices and one of
 * indices behind a vertex array. The constructor records the vertex layout in that array, and Set
 * refills the buffers as often as the mesh changes. GlDrawing.Draw then binds Array and checks the
 * wanted range against Count.
 */
using System;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Host.Raylib;

internal sealed unsafe class GlMesh : IMesh
{
	private readonly GL gl_;
	private readonly GlState state_;
	private readonly uint vertices_;
	private readonly uint indices_;
	private int verticesSize_;
	private int indicesSize_;

	public uint Array { get; }
	public int Count { get; private set; }

	public GlMesh(GL gl, GlState state)
	{
		gl_ = gl;
		state_ = state;
		Array = gl.GenVertexArray();
		vertices_ = gl.GenBuffer();
		indices_ = gl.GenBuffer();
		state.BindArray(Array);
		gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices_);
		gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices_);
		var size = (uint)sizeof(Vertex);
		gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
		gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, size, (void*)sizeof(Vector3));
		// The colour lies at byte 20, behind 12 bytes of position and 8 of uv. Its bytes are read
		// as blue, green, red, alpha and scaled to 0 to 1.
		gl.VertexAttribPointer(
			2, (int)GLEnum.Bgra, VertexAttribPointerType.UnsignedByte, true, size, (void*)(sizeof(Vector3) + sizeof(Vector2)));
		for (var i = 0u; i < 3; i++)
			gl.EnableVertexAttribArray(i);
	}

	public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices)
	{
		// The array remembers its index buffer but not the buffer bound for vertices, so only the
		// latter is bound again here.
		state_.BindArray(Array);
		gl_.BindBuffer(BufferTargetARB.ArrayBuffer, vertices_);
		Fill(BufferTargetARB.ArrayBuffer, vertices, ref verticesSize_);
		Fill(BufferTargetARB.ElementArrayBuffer, indices, ref indicesSize_);
		Count = indices.Length;
	}

	/// <summary>Gives up what the buffer held, so that nothing waits for draws that still read it.</summary>
	private void Fill<T>(BufferTargetARB target, ReadOnlySpan<T> values, ref int size) where T : unmanaged
	{
		// OpenGL refuses to map a range of no bytes. Count still becomes 0 when the indices are
		// empty.
		if (values.IsEmpty)
			return;
		var bytes = MemoryMarshal.AsBytes(values);
		if (size < bytes.Length)
		{
			// At least doubles, so that a slowly growing mesh seldom needs new storage: from 1000
			// bytes, a need of 1200 gives 2000 and one of 5000 gives 5000. It doesn't shrink.
			size = Math.Max(bytes.Length, size * 2);
			gl_.BufferData(target, (nuint)size, null, BufferUsageARB.StreamDraw);
		}
		var place = gl_.MapBufferRange(
			target, 0, (nuint)bytes.Length, MapBufferAccessMask.WriteBit | MapBufferAccessMask.InvalidateBufferBit);
		bytes.CopyTo(new Span<byte>(place, bytes.Length));
		gl_.UnmapBuffer(target);
	}

	public void Dispose()
	{
		state_.ForgetArray(Array);
		gl_.DeleteVertexArray(Array);
		gl_.DeleteBuffer(vertices_);
		gl_.DeleteBuffer(indices_);
	}
}

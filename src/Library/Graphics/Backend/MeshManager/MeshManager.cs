using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Host;

namespace zorva.vessa.graphics;

/// <summary>
/// Records what is drawn in a paint as one mesh. It has sections, each of which covers those before it. A flat section is
/// drawn in the order of recording, any other by queues and depths.
/// </summary>
public sealed partial class MeshManager
{
	private readonly MeshBuilder builder_ = new();
	private readonly List<Section> sections_ = [];
	private readonly List<Primitive> primitives_ = [];
	private readonly List<LayerMesh> layerMeshes_ = [];

	/// <summary>The indices in the order of drawing, where that isn't the order of recording.</summary>
	private int[] sorted_ = [];
	private IMesh mesh_;

	/// <param name="offscreen">Is it drawn into a target instead of the screen? Depths lie closer together there.</param>
	public MeshManager(bool offscreen)
	{
		DEPTH_STEP = offscreen ? 0.1575f : 107.52f;
		DEPTH_SCALE = offscreen ? 1.5f : 1024;
		BeginMesh();
	}

	/// <summary>Would drawing it change nothing?</summary>
	public bool IsEmpty => primitives_.Count == 0 && sections_[^1].Clear == Buffers.None;

	private Span<Section> Sections => CollectionsMarshal.AsSpan(sections_);

	/// <summary>Forgets everything, and starts at the back.</summary>
	public void BeginMesh()
	{
		builder_.Reset();
		primitives_.Clear();
		layerMeshes_.Clear();
		sections_.Clear();
		sections_.Add(default);
		(nearest_, farthest_) = (float.MaxValue, float.MinValue);
		ResetDepth();
	}

	/// <summary>Everything from here on covers what was recorded before. The depth starts at the back again.</summary>
	public void BeginSection()
	{
		AddSection();
		ResetDepth();
	}

	/// <summary>Says how the next primitives are drawn, and begins a section if that differs from the present one.</summary>
	/// <param name="flat">Do they cover one another in the order of recording?</param>
	/// <param name="clip">Null for no clip.</param>
	/// <param name="figure">Are they drawn within the figure clip only?</param>
	public void SetSection(bool flat, PixelRect? clip, bool figure)
	{
		ref Section current = ref Sections[^1];
		if (current.Flat == flat && current.Figure == figure && current.Clip == clip)
			return;
		BeginSection();
		current = ref Sections[^1];
		(current.Flat, current.Clip, current.Figure) = (flat, clip, figure);
	}

	/// <summary>Clears the target, with all that was recorded before.</summary>
	public void Clear(Buffers buffers, int argb)
	{
		AddSection();
		ref Section current = ref Sections[^1];
		current.Clear |= buffers;
		if (buffers.HasFlag(Buffers.Colour))
			current.ClearColor = argb;
	}

	/// <summary>Adds a primitive in front of the last one.</summary>
	/// <param name="corners">In pixels of the target, with z as a depth of their own.</param>
	public void Add(Material material, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> indicies)
	{
		ref Section section = ref Sections[^1];
		float depth = section.Flat ? DEPTH_START : CurrentDepth -= DEPTH_STEP;
		int head = builder_.VertexCount;
		int first = builder_.IndexCount;
		Span<Vertex> verticies = builder_.AddVerticies(corners.Length);
		for (int i = 0; i < corners.Length; i++)
		{
			ref readonly Vertex corner = ref corners[i];
			float z = corner.Position.Z * DEPTH_SCALE + depth;
			nearest_ = Math.Min(nearest_, z);
			farthest_ = Math.Max(farthest_, z);
			verticies[i] = new Vertex(new Vector3(corner.Position.X, corner.Position.Y, z), corner.Uv, corner.Colour);
		}
		builder_.AddIndicies(indicies, head);
		AddPrimitive(section, material, depth, first, indicies.Length);
	}

	/// <summary>Ends the recording, which can be drawn from now on, any number of times.</summary>
	public void EndMesh()
	{
		layerMeshes_.Clear();
		int at = 0;
		bool moved = false;
		Span<Primitive> primitives = CollectionsMarshal.AsSpan(primitives_);
		for (int i = 0; i < sections_.Count; i++)
		{
			int end = i + 1 < sections_.Count ? sections_[i + 1].First : primitives.Length;
			Span<Primitive> part = primitives[sections_[i].First..end];
			if (!sections_[i].Flat)
				Sort(part);
			foreach (ref readonly Primitive primitive in part)
			{
				moved |= primitive.First != at;
				AddLayerMesh(i, primitive, at);
				at += primitive.Count;
			}
		}
		if (at == 0)
			return;
		mesh_ ??= Machine.Current.Drawing.CreateMesh();
		mesh_.Set(builder_.Verticies, moved ? SortIndicies(primitives, at) : builder_.Indicies);
	}

	/// <summary>Ends a recording that was added to since the last time.</summary>
	public void EndAlterRender() => EndMesh();

	/// <summary>Frees all that it has.</summary>
	public void Clear()
	{
		BeginMesh();
		mesh_?.Dispose();
		mesh_ = null;
	}

	/// <summary>Goes on with the present one if that is still empty.</summary>
	private void AddSection()
	{
		Section current = sections_[^1];
		if (primitives_.Count > current.First)
			sections_.Add(current with { First = primitives_.Count, Clear = Buffers.None });
	}

	private void AddPrimitive(in Section section, Material material, float depth, int first, int count)
	{
		if (primitives_.Count > section.First)
		{
			ref Primitive last = ref CollectionsMarshal.AsSpan(primitives_)[^1];
			if (last.Material == material && last.Layer == CurrentDepthLayer && (section.Flat || !material.IsOrdered))
			{
				last.Count += count;
				return;
			}
		}
		primitives_.Add(new Primitive
		{
			Material = material,
			Layer = CurrentDepthLayer,
			Order = material.IsOrdered ? -depth : -material.Number,
			First = first,
			Count = count,
		});
	}

	private void AddLayerMesh(int section, in Primitive primitive, int first)
	{
		if (layerMeshes_.Count > 0)
		{
			ref LayerMesh last = ref CollectionsMarshal.AsSpan(layerMeshes_)[^1];
			if (last.Material == primitive.Material && last.Section == section && last.Layer == primitive.Layer)
			{
				last = last with { Count = last.Count + primitive.Count };
				return;
			}
		}
		layerMeshes_.Add(new LayerMesh(
			section, primitive.Layer, primitive.Material.RenderQueue, primitive.Material, first, primitive.Count));
	}

	private ReadOnlySpan<int> SortIndicies(ReadOnlySpan<Primitive> primitives, int count)
	{
		if (sorted_.Length < count)
			sorted_ = new int[count + count / 2];
		int at = 0;
		foreach (ref readonly Primitive primitive in primitives)
		{
			builder_.Indicies.Slice(primitive.First, primitive.Count).CopyTo(sorted_.AsSpan(at));
			at += primitive.Count;
		}
		return sorted_.AsSpan(0, count);
	}

	/// <summary>Mostly they come in order, which is much faster to find out than to do.</summary>
	private static void Sort(Span<Primitive> primitives)
	{
		for (int i = 1; i < primitives.Length; i++)
		{
			if (primitives[i - 1].CompareTo(primitives[i]) <= 0)
				continue;
			primitives.Sort();
			return;
		}
	}

	private struct Section
	{
		/// <summary>The first primitive.</summary>
		public int First;
		public bool Flat;
		public PixelRect? Clip;
		public bool Figure;

		/// <summary>What of the target is cleared before the section is drawn.</summary>
		public Buffers Clear;
		public int ClearColor;
	}

	/// <summary>A run of indices of one material.</summary>
	private struct Primitive : IComparable<Primitive>
	{
		public Material Material;
		public int Layer;

		/// <summary>Within a queue: by depth from the back, or by material where the order doesn't matter.</summary>
		public float Order;
		public int First;
		public int Count;

		public readonly int CompareTo(Primitive other)
		{
			int order = Layer.CompareTo(other.Layer);
			if (order == 0)
				order = Material.RenderQueue.CompareTo(other.Material.RenderQueue);
			if (order == 0)
				order = Order.CompareTo(other.Order);
			return order == 0 ? First.CompareTo(other.First) : order;
		}
	}
}

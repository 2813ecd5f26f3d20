using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Host;
using zorva.vessa.util;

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

	/// <summary>The indices in the order of drawing.</summary>
	private int[] sorted_ = [];
	private IMesh mesh_;

	/// <param name="offscreen">Is it drawn into a target instead of the screen? Depths lie closer together there.</param>
	public MeshManager(bool offscreen)
	{
		DEPTH_STEP = offscreen ? 0.1575 : 107.52;
		DEPTH_SCALE = offscreen ? 1.5f : 1024;
		BeginMesh();
	}

	/// <summary>Would drawing it change nothing?</summary>
	public bool IsEmpty => primitives_.Count == 0 && sections_[^1].Clear == Buffers.None;

	private Span<Section> Sections => CollectionsMarshal.AsSpan(sections_);

	private Span<Primitive> Primitives => CollectionsMarshal.AsSpan(primitives_);

	/// <summary>Begins a paint: forgets everything, and starts at the back.</summary>
	public void BeginMesh()
	{
		isDepthSet_ = false;
		CurrentDepthLayer = 0;
		Forget();
	}

	/// <summary>Drops what was recorded so far, as it is on the target already, and goes on with the paint.</summary>
	public void Forget()
	{
		builder_.Reset();
		primitives_.Clear();
		sections_.Clear();
		sections_.Add(default);
		moves_.Clear();
		(nearest_, farthest_) = (float.MaxValue, float.MinValue);
		ResetDepth();
	}

	/// <summary>
	/// Everything from here on covers what was recorded before. The depth starts at the back again, unless it was just set.
	/// </summary>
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
		if ((buffers & Buffers.Colour) != 0)
			current.ClearColor = argb;
	}

	/// <summary>Adds a primitive in front of the last one.</summary>
	/// <param name="corners">In pixels of the target, with z as a depth of their own.</param>
	/// <param name="motion">Null when it stays where it is.</param>
	/// <param name="way">How far it has come since the last update.</param>
	public void Add(
		Material material, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> indicies, Motion motion = null, Way way = default)
	{
		ref Section section = ref Sections[^1];
		float depth = (float)(section.Flat ? DEPTH_START : CurrentDepth -= DEPTH_STEP);
		isDepthSet_ = false;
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
		if (motion != null || way != default)
			AddMove(head, builder_.VertexCount, motion, way);
		if (Log.IsLoggingMesh)
			AddLogMesh(material, verticies);
		AddPrimitive(section, material, depth, first, indicies.Length);
	}

	/// <summary>Ends the recording, which can be drawn from now on, any number of times.</summary>
	public void EndMesh()
	{
		Span<Primitive> primitives = Primitives;
		for (int i = 0; i < sections_.Count; i++)
		{
			if (!sections_[i].Flat)
				Sort(primitives[sections_[i].First..GetEnd(i)]);
		}
		if (sorted_.Length < builder_.IndexCount)
			sorted_ = new int[builder_.IndexCount + builder_.IndexCount / 2];
		int at = 0;
		foreach (ref Primitive primitive in primitives)
		{
			builder_.Indicies.Slice(primitive.First, primitive.Count).CopyTo(sorted_.AsSpan(at));
			primitive.Place = at;
			at += primitive.Count;
		}
		if (at == 0)
			return;
		mesh_ ??= Machine.Current.Drawing.CreateMesh();
		mesh_.Set(GetMovedVerticies(), sorted_.AsSpan(0, at));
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

	/// <summary>The first primitive behind a section.</summary>
	private int GetEnd(int section) => section + 1 < sections_.Count ? sections_[section + 1].First : primitives_.Count;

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
			ref Primitive last = ref Primitives[^1];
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
			Order = material.IsOrdered ? -depth : material.Number,
			First = first,
			Count = count,
		});
	}

	private static void AddLogMesh(Material material, ReadOnlySpan<Vertex> verticies)
	{
		foreach (ref readonly Vertex vertex in verticies)
			Log.AddLogMesh(material.GetImage(), vertex.Position.X, vertex.Position.Y, vertex.Position.Z);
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

		/// <summary>The first index, as it was recorded.</summary>
		public int First;
		public int Count;

		/// <summary>The first index in the order of drawing.</summary>
		public int Place;

		/// <summary>Do the two belong into one draw when they follow each other?</summary>
		public readonly bool IsLike(in Primitive other) => Material == other.Material && Layer == other.Layer;

		/// <summary>Tells which primitive comes first among those of several recordings.</summary>
		/// <param name="depth">How far the recording is moved back.</param>
		public readonly (int Layer, int Queue, float Order) GetRank(float depth) =>
			(Layer, Material.RenderQueue, Material.IsOrdered ? Order - depth : 0);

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

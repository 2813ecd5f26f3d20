/*
 * Stands in for a drawing device: it checks each request and, while Recording is on, adds draws
 * and clears to lists that grow until Forget empties them. Target and Viewport are the state that
 * requests share, and each record keeps the target it was made for. Read works from the recorded
 * clears alone, so its result depends on Recording and on the last Forget.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Host.Headless;

/// <summary>Paints nothing, but keeps what it was asked for, and refuses what a real device would go wrong on.</summary>
public sealed class HeadlessDrawing : IDrawing
{
	private readonly IWindow window_;
	private HeadlessTarget? target_;

	internal HeadlessDrawing(IWindow window)
	{
		window_ = window;
		// Runs the setter, which gives Viewport the window's size.
		Target = null;
	}

	/// <summary>Switch it off where many frames run and nobody looks.</summary>
	public bool Recording { get; set; } = true;

	/// <summary>The draws of the last frame, or since <see cref="Forget"/>.</summary>
	public List<RecordedDraw> Draws { get; } = [];
	public List<RecordedClear> Clears { get; } = [];
	public int LargestTexture { get; set; } = 4096;
	public PixelRect Viewport { get; set; }

	public ITarget? Target
	{
		get => target_;
		// Null selects the window. Each assignment resets Viewport to the whole target, even when
		// the target stays the same, so set a smaller Viewport afterwards.
		set
		{
			target_ = (HeadlessTarget?)value;
			ObjectDisposedException.ThrowIf(target_ is { Disposed: true }, typeof(ITarget));
			Viewport = new PixelRect(0, 0, target_?.Width ?? window_.Width, target_?.Height ?? window_.Height);
		}
	}

	public void Forget()
	{
		Draws.Clear();
		Clears.Clear();
	}

	public ITexture CreateTexture(Picture picture)
	{
		CheckSize(picture.Width, picture.Height);
		return new HeadlessTexture(picture);
	}

	public ITexture CreateTexture(int width, int height)
	{
		CheckSize(width, height);
		return new HeadlessTexture(width, height);
	}

	public IMesh CreateMesh() => new HeadlessMesh();

	public ITarget CreateTarget(int width, int height)
	{
		CheckSize(width, height);
		return new HeadlessTarget(width, height);
	}

	public void Clear(Buffers buffers, int argb = 0, float depth = 1, byte stencil = 0, PixelRect? area = null)
	{
		// Draws.Count gives the clear its place among the draws: 2 means that it came after the
		// second.
		if (Recording)
			Clears.Add(new RecordedClear(buffers, argb, depth, stencil, area, target_, Draws.Count));
	}

	public void Draw(IMesh mesh, int first, int count, ITexture? texture, in Matrix4x4 transform, in DrawState state)
	{
		HeadlessMesh drawn = (HeadlessMesh)mesh;
		HeadlessTexture? skin = (HeadlessTexture?)texture;
		ObjectDisposedException.ThrowIf(drawn.Disposed, mesh);
		ObjectDisposedException.ThrowIf(skin is { Disposed: true }, typeof(ITexture));
		// A negative count means all indices from first on: with 12 indices and first 6, it
		// becomes 6.
		if (count < 0)
			count = drawn.Indices.Length - first;
		if (first < 0 || first + count > drawn.Indices.Length || count % 3 != 0)
			throw new ArgumentException($"{first} + {count} is no run of triangles among {drawn.Indices.Length} indices");
		if (skin?.Target != null && skin.Target == target_)
			throw new InvalidOperationException("A target cannot be drawn into itself");
		if (!Recording)
			return;
		// Looks the corners up now, so that a later Set of the mesh does not change the record.
		Vertex[] corners = new Vertex[count];
		for (int i = 0; i < count; i++)
			corners[i] = drawn.Vertices[drawn.Indices[first + i]];
		Draws.Add(new RecordedDraw(corners, skin, transform, state, target_, Viewport));
	}

	/// <summary>As nothing is painted, all pixels are those of the last clear of the whole target.</summary>
	public Picture Read(PixelRect area)
	{
		Picture picture = new(area.Width, area.Height);
		// Clears of a mere area or without the colour buffer don't count; if none is left, the
		// pixels are 0.
		RecordedClear? last = Clears.FindLast(clear => clear.Target == target_ && clear.Area == null && clear.Buffers.HasFlag(Buffers.Colour));
		Array.Fill(picture.Pixels, last?.Argb ?? 0);
		return picture;
	}

	private void CheckSize(int width, int height)
	{
		if (width <= 0 || height <= 0 || width > LargestTexture || height > LargestTexture)
			throw new ArgumentException($"{width} x {height} is no size for a texture; {LargestTexture} is the largest side");
	}
}

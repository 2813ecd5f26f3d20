using System;
using System.Numerics;
using Silk.NET.OpenGL;

namespace Host.Raylib;

/// <summary>
/// Draws with OpenGL on the context that raylib opened. The screen is a target like the others, shown once a frame:
/// so it can be read back at any time and has a stencil on every computer.
/// </summary>
internal sealed unsafe class GlDrawing : IDrawing, IDisposable
{
	/// <summary>With <see cref="PIXEL_TYPE"/>: 0xAARRGGBB in an int.</summary>
	public const PixelFormat PIXEL_FORMAT = PixelFormat.Bgra;
	public const PixelType PIXEL_TYPE = PixelType.UnsignedInt8888Rev;

	private readonly GL gl_;
	private readonly GlState state_;
	private readonly GlShader shader_;

	/// <summary>Stands in for the texture of draws that have none.</summary>
	private readonly GlTexture white_;
	private GlTarget screen_;

	/// <summary>Keeps the last picture whole while the next one is being painted.</summary>
	private GlTarget last_;
	private bool painting_;
	private GlTarget? target_;

	public int LargestTexture { get; }

	public GlDrawing(int width, int height)
	{
		gl_ = GlLibrary.Load();
		state_ = new GlState(gl_);
		shader_ = new GlShader(gl_);
		white_ = new GlTexture(gl_, state_, 1, 1, new Picture(1, 1, [-1]));
		LargestTexture = gl_.GetInteger(GetPName.MaxTextureSize);
		screen_ = CreateCleared(width, height);
		last_ = CreateCleared(width, height);
		Target = null;
	}

	public ITexture CreateTexture(Picture picture)
	{
		CheckSize(picture.Width, picture.Height);
		return new GlTexture(gl_, state_, picture.Width, picture.Height, picture);
	}

	public ITexture CreateTexture(int width, int height)
	{
		CheckSize(width, height);
		var texture = new GlTexture(gl_, state_, width, height);
		var frame = texture.CreateFrame();
		Clear(frame, Buffers.Colour, 0, 1, 0, null);
		state_.ForgetFrame(frame);
		gl_.DeleteFramebuffer(frame);
		return texture;
	}

	public IMesh CreateMesh() => new GlMesh(gl_, state_);

	public ITarget CreateTarget(int width, int height)
	{
		CheckSize(width, height);
		return CreateCleared(width, height);
	}

	private GlTarget CreateCleared(int width, int height)
	{
		var target = new GlTarget(gl_, state_, width, height);
		Clear(target.Frame, Buffers.All, 0, 1, 0, null);
		return target;
	}

	private GlTarget Current => target_ ?? screen_;

	public ITarget? Target
	{
		get => target_;
		set
		{
			target_ = (GlTarget?)value;
			Viewport = new PixelRect(0, 0, Current.Width, Current.Height);
		}
	}

	public PixelRect Viewport { get; set; }

	public void Clear(Buffers buffers, int argb = 0, float depth = 1, byte stencil = 0, PixelRect? area = null) =>
		Clear(Current.Frame, buffers, argb, depth, stencil, area);

	private void Clear(uint frame, Buffers buffers, int argb, float depth, byte stencil, PixelRect? area)
	{
		state_.BindFrame(frame);
		state_.SetClip(area);
		state_.SetWrites(true, true);
		var mask = default(ClearBufferMask);
		if ((buffers & Buffers.Colour) != 0)
		{
			mask |= ClearBufferMask.ColorBufferBit;
			gl_.ClearColor(
				(byte)(argb >> 16) / 255f, (byte)(argb >> 8) / 255f, (byte)argb / 255f, (byte)(argb >> 24) / 255f);
		}
		if ((buffers & Buffers.Depth) != 0)
		{
			mask |= ClearBufferMask.DepthBufferBit;
			gl_.ClearDepth(depth);
		}
		if ((buffers & Buffers.Stencil) != 0)
		{
			mask |= ClearBufferMask.StencilBufferBit;
			gl_.ClearStencil(stencil);
		}
		gl_.Clear(mask);
	}

	public void Draw(
		IMesh mesh, int first, int count, ITexture? texture, in Matrix4x4 transform, in DrawState state)
	{
		var triangles = (GlMesh)mesh;
		if (count < 0)
			count = triangles.Count - first;
		if (first < 0 || first + count > triangles.Count)
			throw new ArgumentOutOfRangeException(
				nameof(first), $"{count} indices from {first} on are not in a mesh of {triangles.Count}");
		state_.BindFrame(Current.Frame);
		state_.SetViewport(Viewport);
		state_.Set(state);
		var picture = (GlTexture?)texture ?? white_;
		state_.BindTexture(picture.Id);
		state_.BindArray(triangles.Array);
		shader_.Set(transform, state, picture);
		gl_.DrawElements(
			PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * (nint)sizeof(int)));
	}

	public Picture Read(PixelRect area)
	{
		Check(area, Current.Width, Current.Height);
		var picture = new Picture(area.Width, area.Height);
		state_.BindFrame(Current.Frame);
		fixed (int* pixels = picture.Pixels)
			gl_.ReadPixels(area.X, area.Y, (uint)area.Width, (uint)area.Height, PIXEL_FORMAT, PIXEL_TYPE, pixels);

		// Nothing shines through the screen.
		if (target_ is null)
			foreach (ref var pixel in picture.Pixels.AsSpan())
				pixel |= unchecked((int)0xFF000000);
		return picture;
	}

	/// <summary>Begins an update, in which the screen still has the last picture.</summary>
	public void StartFrame()
	{
		state_.ForgetViewport();
		Target = null;
	}

	/// <summary>Begins the next picture, in the window's size.</summary>
	public void StartPicture(int width, int height)
	{
		(screen_, last_) = (last_, screen_);
		if (screen_.Width != width || screen_.Height != height)
		{
			screen_.Dispose();
			screen_ = CreateCleared(width, height);
		}
		painting_ = true;
		Target = null;
	}

	/// <summary>Sets aside all that is being painted, until <see cref="Resume"/>, and gives a box a screen of its own.</summary>
	/// <param name="shown">The picture in the window.</param>
	public Interruption Interrupt(out Picture shown)
	{
		var interruption = new Interruption(screen_, last_, painting_, target_, Viewport);
		if (painting_)
			screen_ = last_;
		Target = null;
		shown = Read(Viewport);
		screen_ = CreateCleared(shown.Width, shown.Height);
		last_ = CreateCleared(shown.Width, shown.Height);
		painting_ = false;
		return interruption;
	}

	public void Resume(Interruption interruption)
	{
		screen_.Dispose();
		last_.Dispose();
		(screen_, last_, painting_, target_, Viewport) = interruption;
	}

	/// <summary>What the program was painting when a box came.</summary>
	public sealed record Interruption(GlTarget Screen, GlTarget Last, bool Painting, GlTarget? Target, PixelRect Viewport);

	/// <summary>Copies the screen into the window.</summary>
	public void ShowScreen()
	{
		int width = screen_.Width, height = screen_.Height;
		state_.SetClip(null);
		state_.BindFrame(0);
		gl_.BindFramebuffer(FramebufferTarget.ReadFramebuffer, screen_.Frame);
		gl_.BlitFramebuffer(
			0, 0, width, height, 0, height, width, 0, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
		gl_.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
		painting_ = false;
	}

	/// <summary>Throws when the area reaches out of the picture.</summary>
	public static void Check(PixelRect area, int width, int height)
	{
		if (area.X < 0 || area.Y < 0 || area.Width < 0 || area.Height < 0
			|| area.X + (long)area.Width > width || area.Y + (long)area.Height > height)
			throw new ArgumentOutOfRangeException(nameof(area), $"{area} is not within {width} x {height}");
	}

	private void CheckSize(int width, int height)
	{
		if (width <= 0 || height <= 0 || width > LargestTexture || height > LargestTexture)
			throw new ArgumentOutOfRangeException(
				nameof(width), $"No picture of {width} x {height}: this computer draws up to {LargestTexture} a side");
	}

	public void Dispose()
	{
		screen_.Dispose();
		last_.Dispose();
		white_.Dispose();
		shader_.Dispose();
		gl_.Dispose();
	}
}

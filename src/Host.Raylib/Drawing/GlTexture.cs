/*
 * Holds a texture of four bytes a pixel with a single level, and moves pixels to and from it. The
 * calls act on whatever texture is bound, so each method first binds its own through the shared
 * GlState. Smooth and Even together choose the filter and Repeat the wrapping, while GlShader
 * reads Even and the size for its own sampling.
 */
using Silk.NET.OpenGL;

namespace Host.Raylib;

internal sealed unsafe class GlTexture : ITexture
{
	private readonly GL gl_;
	private readonly GlState state_;
	private bool smooth_;
	private bool even_;
	private bool repeat_;

	public uint Id { get; }
	public int Width { get; }
	public int Height { get; }

	/// <summary>A texture of a picture, or one whose pixels may be anything until it is cleared.</summary>
	public GlTexture(GL gl, GlState state, int width, int height, Picture? picture = null)
	{
		gl_ = gl;
		state_ = state;
		Width = width;
		Height = height;
		Id = gl.GenTexture();
		state.BindTexture(Id);
		// Needed even for the first values: OpenGL's own default filter expects smaller levels,
		// and without them the texture would count as incomplete.
		SetFilter();
		SetWrap();
		// Without a picture the pointer is null, and OpenGL reserves the storage without filling
		// it.
		fixed (int* pixels = picture?.Pixels)
			gl.TexImage2D(
				TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
				GlDrawing.PIXEL_FORMAT, GlDrawing.PIXEL_TYPE, pixels);
	}

	public bool Smooth
	{
		get => smooth_;
		set
		{
			if (smooth_ == value)
				return;
			smooth_ = value;
			state_.BindTexture(Id);
			SetFilter();
		}
	}

	public bool Even
	{
		get => even_;
		set
		{
			if (even_ == value)
				return;
			even_ = value;
			state_.BindTexture(Id);
			SetFilter();
		}
	}

	public bool Repeat
	{
		get => repeat_;
		set
		{
			if (repeat_ == value)
				return;
			repeat_ = value;
			state_.BindTexture(Id);
			SetWrap();
		}
	}

	/// <summary>A frame that draws into the texture.</summary>
	public uint CreateFrame()
	{
		// The frame stays bound, and the caller owns it: he must have GlState forget it and then
		// delete it.
		var frame = gl_.GenFramebuffer();
		state_.BindFrame(frame);
		gl_.FramebufferTexture2D(
			FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Id, 0);
		return frame;
	}

	public void Write(int x, int y, Picture picture)
	{
		// Throws before anything is written: 8 pixels from x = 60 on don't fit a width of 64.
		GlDrawing.Check(new PixelRect(x, y, picture.Width, picture.Height), Width, Height);
		state_.BindTexture(Id);
		fixed (int* pixels = picture.Pixels)
			gl_.TexSubImage2D(
				TextureTarget.Texture2D, 0, x, y, (uint)picture.Width, (uint)picture.Height,
				GlDrawing.PIXEL_FORMAT, GlDrawing.PIXEL_TYPE, pixels);
	}

	public Picture Read()
	{
		var picture = new Picture(Width, Height);
		state_.BindTexture(Id);
		fixed (int* pixels = picture.Pixels)
			gl_.GetTexImage(TextureTarget.Texture2D, 0, GlDrawing.PIXEL_FORMAT, GlDrawing.PIXEL_TYPE, pixels);
		return picture;
	}

	private void SetFilter()
	{
		// Even needs the linear filter too: the shader aims at the middle of a texel, where it
		// gives the pure colour, and between two texels it blends them.
		var filter = (int)(smooth_ || even_ ? GLEnum.Linear : GLEnum.Nearest);
		gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
		gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
	}

	private void SetWrap()
	{
		// Clamping repeats the outermost pixels beyond the edge, so the opposite side doesn't
		// bleed in.
		var wrap = (int)(repeat_ ? GLEnum.Repeat : GLEnum.ClampToEdge);
		gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, wrap);
		gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, wrap);
	}

	public void Dispose()
	{
		state_.ForgetTexture(Id);
		gl_.DeleteTexture(Id);
	}
}

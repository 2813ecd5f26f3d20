using System;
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
	public Picture? Picture { get; private set; }

	/// <summary>A texture of a picture, or an empty one to draw into.</summary>
	public GlTexture(GL gl, GlState state, int width, int height, Picture? picture = null)
	{
		gl_ = gl;
		state_ = state;
		Width = width;
		Height = height;
		Picture = picture;
		Id = gl.GenTexture();
		state.BindTexture(Id);
		SetFilter();
		SetWrap();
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

	public void Forget() => Picture = null;

	public void Update() => Update(new PixelRect(0, 0, Width, Height));

	public void Update(PixelRect area)
	{
		if (Picture is null)
			throw new InvalidOperationException("The texture has no pixels in memory");
		GlDrawing.Check(area, Width, Height);
		state_.BindTexture(Id);
		gl_.PixelStore(PixelStoreParameter.UnpackRowLength, Width);
		fixed (int* pixels = Picture.Pixels)
			gl_.TexSubImage2D(
				TextureTarget.Texture2D, 0, area.X, area.Y, (uint)area.Width, (uint)area.Height,
				GlDrawing.PIXEL_FORMAT, GlDrawing.PIXEL_TYPE, pixels + (area.Y * Width) + area.X);
		gl_.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
	}

	private void SetFilter()
	{
		var filter = (int)(smooth_ || even_ ? GLEnum.Linear : GLEnum.Nearest);
		gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
		gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
	}

	private void SetWrap()
	{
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

using System;

namespace Host.Headless;

public sealed class HeadlessTexture : ITexture
{
	private readonly int[]? seen_;

	internal HeadlessTexture(Picture picture)
	{
		Picture = picture;
		Width = picture.Width;
		Height = picture.Height;
		seen_ = [.. picture.Pixels];
	}

	internal HeadlessTexture(HeadlessTarget target)
	{
		Target = target;
		Width = target.Width;
		Height = target.Height;
	}

	public int Width { get; }
	public int Height { get; }
	public bool Smooth { get; set; }
	public bool Even { get; set; }
	public bool Repeat { get; set; }
	public Picture? Picture { get; private set; }

	/// <summary>The target whose picture this is.</summary>
	public HeadlessTarget? Target { get; }
	public bool Disposed { get; private set; }

	/// <summary>The pixels that the drawing device has: those of the last update, whatever the picture holds since.</summary>
	public ReadOnlySpan<int> Pixels => seen_;

	public void Forget() => Picture = null;

	public void Update() => Update(new PixelRect(0, 0, Width, Height));

	public void Update(PixelRect area)
	{
		ObjectDisposedException.ThrowIf(Disposed, this);
		if (Picture == null || seen_ == null)
			throw new InvalidOperationException("The texture has no pixels to take over");
		if (area.X < 0 || area.Y < 0 || area.Width < 0 || area.Height < 0 || area.X + area.Width > Width || area.Y + area.Height > Height)
			throw new ArgumentOutOfRangeException(nameof(area), area, $"Outside of {Width} x {Height}");
		for (int y = area.Y; y < area.Y + area.Height; y++)
			Picture.Pixels.AsSpan(y * Width + area.X, area.Width).CopyTo(seen_.AsSpan(y * Width + area.X));
	}

	public void Dispose() => Disposed = true;
}

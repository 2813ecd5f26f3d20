using System;

namespace Host.Headless;

public sealed class HeadlessTexture : ITexture
{
	private Picture? seen_;

	internal HeadlessTexture(Picture picture)
		: this(picture.Width, picture.Height) =>
		Seen.Paste(0, 0, picture);

	internal HeadlessTexture(HeadlessTarget target)
		: this(target.Width, target.Height) =>
		Target = target;

	internal HeadlessTexture(int width, int height) => (Width, Height) = (width, height);

	public int Width { get; }
	public int Height { get; }
	public bool Smooth { get; set; }
	public bool Even { get; set; }
	public bool Repeat { get; set; }

	/// <summary>The target whose picture this is.</summary>
	public HeadlessTarget? Target { get; }
	public bool Disposed { get; private set; }

	/// <summary>The pixels that the drawing device has. Nothing is painted, so those of a target are clear.</summary>
	public ReadOnlySpan<int> Pixels => Seen.Pixels;

	private Picture Seen => seen_ ??= new Picture(Width, Height);

	public void Write(int x, int y, Picture picture)
	{
		ObjectDisposedException.ThrowIf(Disposed, this);
		Seen.Paste(x, y, picture);
	}

	public Picture Read()
	{
		ObjectDisposedException.ThrowIf(Disposed, this);
		return new Picture(Width, Height, [.. Pixels]);
	}

	public void Dispose() => Disposed = true;
}

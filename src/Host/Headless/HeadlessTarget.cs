/*
 * Pairs a size with a texture of that size, which points back here and is disposed along with it.
 */
namespace Host.Headless;

public sealed class HeadlessTarget : ITarget
{
	internal HeadlessTarget(int width, int height)
	{
		Width = width;
		Height = height;
		Texture = new HeadlessTexture(this);
	}

	public int Width { get; }
	public int Height { get; }
	public ITexture Texture { get; }
	public bool Disposed { get; private set; }

	public void Dispose()
	{
		Disposed = true;
		Texture.Dispose();
	}
}

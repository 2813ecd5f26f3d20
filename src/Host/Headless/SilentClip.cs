/*
 * Holds only a length; SilentVoice polls the disposal flag and stops.
 */
namespace Host.Headless;

public sealed class SilentClip(float length) : IClip
{
	public float Length => length;
	internal bool Disposed { get; private set; }
	public void Dispose() => Disposed = true;
}

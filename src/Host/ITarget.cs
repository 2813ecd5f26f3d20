using System;

namespace Host;

/// <summary>A picture that is drawn into and then drawn with.</summary>
public interface ITarget : IDisposable
{
	int Width { get; }
	int Height { get; }

	/// <summary>The picture as a texture; row 0 is its top, as everywhere.</summary>
	ITexture Texture { get; }
}

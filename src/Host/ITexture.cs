using System;

namespace Host;

public interface ITexture : IDisposable
{
	int Width { get; }
	int Height { get; }

	/// <summary>Smooth between pixels instead of taking the nearest.</summary>
	bool Smooth { get; set; }

	/// <summary>
	/// Smooth only where a pixel of the screen lies over the edge of two of the texture: so all of these look equally large at any scale.
	/// </summary>
	bool Even { get; set; }

	/// <summary>Repeat beyond the edges instead of going on with the edge's pixels.</summary>
	bool Repeat { get; set; }

	/// <summary>Copies a picture onto the texture, with its corner at a point.</summary>
	void Write(int x, int y, Picture picture);

	/// <summary>Reads all pixels back, which waits until they are drawn.</summary>
	Picture Read();
}

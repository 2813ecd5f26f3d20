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

	/// <summary>
	/// The pixels in memory that <see cref="Update()"/> takes over; null for the picture of a target and after <see cref="Forget"/>.
	/// </summary>
	Picture? Picture { get; }

	/// <summary>Lets go of the pixels in memory: nobody will change them any more.</summary>
	void Forget();
	void Update();
	void Update(PixelRect area);
}

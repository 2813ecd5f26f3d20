using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>A picture.</summary>
public class Image
{
	/// <summary>Milliseconds that this frame has spent on loading pictures.</summary>
	public static long asyncImageTime_;

	/// <summary>All pictures that are in use.</summary>
	public static List<Image> All { get; } = [];

	/// <summary>Drops the pixels when nobody has used them for so many frames; they load again on use.</summary>
	public void SetExpiration(bool enable, int frames)
	{
	}

	public void Dispose() => All.Remove(this);
}

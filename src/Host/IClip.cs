using System;

namespace Host;

/// <summary>A decoded sound. Disposing it stops the voices that play it.</summary>
public interface IClip : IDisposable
{
	/// <summary>Length in seconds.</summary>
	float Length { get; }
}

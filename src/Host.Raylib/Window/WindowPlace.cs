using System;
using System.Globalization;
using System.Linq;

namespace Host.Raylib;

/// <summary>How a window lies on the desktop.</summary>
internal enum WindowState
{
	Normal,
	Maximised,

	/// <summary>It fills the screen, without a frame.</summary>
	Fullscreen,
}

/// <summary>Where a window is in its normal state, and which state it has now.</summary>
internal readonly record struct WindowPlace(int X, int Y, int Width, int Height, WindowState State)
{
	/// <summary>As <see cref="ToString"/> wrote it.</summary>
	/// <returns>Null for anything else.</returns>
	public static WindowPlace? Read(string? text)
	{
		int[] values = [.. (text ?? "").Split(' ').Select(static word =>
			int.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value) ? value : int.MinValue)];
		return values is [var x, var y, > 0 and var width, > 0 and var height, var state]
			&& x != int.MinValue && y != int.MinValue && Enum.IsDefined((WindowState)state)
				? new WindowPlace(x, y, width, height, (WindowState)state)
				: null;
	}

	public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{X} {Y} {Width} {Height} {(int)State}");
}

using System.Collections.Generic;

namespace Host.Raylib;

/// <summary>What the program tells the machine before its window opens.</summary>
public sealed record DesktopOptions
{
	/// <summary>Names the player's folder among those of other programs.</summary>
	public required string ApplicationName { get; init; }
	public required string Title { get; init; }

	/// <summary>Size of the window's picture in pixels; the player may change it later.</summary>
	public int Width { get; init; } = 1280;
	public int Height { get; init; } = 720;

	/// <summary>Make the window larger or smaller, as it suits the monitor.</summary>
	public bool FitToMonitor { get; init; }

	/// <summary>The program's picture, as an icon file of Windows; null for none.</summary>
	public byte[]? Icon { get; init; }

	/// <summary>Where the player's files go; null for the system's usual place.</summary>
	public string? DataFolder { get; init; }

	/// <summary>Where the packaged content lies; null for the folder "content" beside the program.</summary>
	public string? ContentFolder { get; init; }

	/// <summary>Where the fonts lie; null for the system's usual places.</summary>
	public string? FontFolder { get; init; }

	/// <summary>Language and country, such as "en" or "ja_JP"; null for the system's.</summary>
	public string? Locale { get; init; }

	/// <summary>What the program was started with.</summary>
	public IReadOnlyList<string> Arguments { get; init; } = [];
}

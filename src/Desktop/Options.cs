/*
 * Turns the words behind the program's name into a record of settings. Read takes them in pairs of
 * option and value, starts from the defaults and swaps the record for a changed copy at each pair.
 * Launcher opens the window from the result, and prints the message of a FormatException.
 */
using System;
using System.Globalization;
using System.IO;

namespace Desktop;

/// <summary>What may stand behind the program's name.</summary>
internal sealed record Options
{
	/// <summary>
	/// Set by Resize alone, so that asking for 1280x720, the same as the default, still turns
	/// FitToMonitor off.
	/// </summary>
	private bool hasSize_;

	public int Width { get; private init; } = 1280;
	public int Height { get; private init; } = 720;

	/// <summary>A script taps on certain pixels.</summary>
	public bool FitToMonitor => Script is null && !hasSize_;
	public string? Language { get; private init; }
	public string? Data { get; private init; }
	public string Content { get; private init; } = Path.Combine(AppContext.BaseDirectory, "content");
	public string? Fonts { get; private init; }

	/// <summary>A script in the player's place.</summary>
	public string? Script { get; private init; }
	public bool Watch { get; private init; }
	public int Restarts { get; private init; }

	/// <summary>Throws a <see cref="FormatException"/> with a message for the player.</summary>
	public static Options Read(ReadOnlySpan<string> words)
	{
		var options = new Options();
		for (var i = 0; i < words.Length; i += 2)
		{
			// An odd count leaves the last word alone: for "--size 800x600 --lang", i reaches 2
			// and i + 1 is 3, the length.
			if (i + 1 == words.Length)
				throw new FormatException($"{words[i]} is no option, or lacks its value");
			var value = words[i + 1];
			// A later pair overrides an earlier one, but Watch stays on: "--watch a --drive b"
			// runs b and watches it.
			options = words[i] switch
			{
				"--size" => options.Resize(value),
				"--lang" => options with { Language = value },
				"--data" => options with { Data = value },
				"--content" => options with { Content = value },
				"--fonts" => options with { Fonts = value },
				"--drive" => options with { Script = value },
				"--watch" => options with { Script = value, Watch = true },
				"--restarts" => options with { Restarts = int.Parse(value, NumberStyles.None, CultureInfo.InvariantCulture) },
				_ => throw new FormatException($"{words[i]} is no option"),
			};
		}
		return options;
	}

	/// <summary>
	/// NumberStyles.None admits digits only, without signs or blanks. "800x600" gives 800 and 600,
	/// while "800x600x2" has three parts and "0x600" a zero, so both are refused.
	/// </summary>
	private Options Resize(string size) =>
		size.Split('x') is [var width, var height]
		&& int.TryParse(width, NumberStyles.None, CultureInfo.InvariantCulture, out var columns)
		&& int.TryParse(height, NumberStyles.None, CultureInfo.InvariantCulture, out var rows)
		&& columns > 0 && rows > 0
			? this with { Width = columns, Height = rows, hasSize_ = true }
			: throw new FormatException($"{size} is no size such as 1280x720");
}

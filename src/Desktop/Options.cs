using System;
using System.Globalization;
using Host.Driving;

namespace Desktop;

/// <summary>What may stand behind the program's name.</summary>
internal sealed record Options
{
	public const string HELP = $"""
		--size 1280x720    size of the window, instead of one that suits the monitor
		--lang en          language, instead of the system's own
		--data FOLDER      where the player's files are kept
		--content FOLDER   where the packaged content lies
		--fonts FOLDER     where the fonts lie, instead of the system's own
		--drive FILE       play by a script, as fast as it goes
		--watch FILE       play by a script, at the game's own speed
		--restarts 1       play what follows so many restarts in the script; ./play goes through all of them

		A script has one command a line: {DrivenMachine.COMMANDS}
		""";

	private bool hasSize_;

	public int Width { get; private init; } = 1280;
	public int Height { get; private init; } = 720;

	/// <summary>A script taps on certain pixels.</summary>
	public bool FitToMonitor => Script is null && !hasSize_;
	public string? Language { get; private init; }
	public string? Data { get; private init; }
	public string? Content { get; private init; }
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
			if (i + 1 == words.Length)
				throw new FormatException($"{words[i]} is no option, or lacks its value");
			var value = words[i + 1];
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

	private Options Resize(string size) =>
		size.Split('x') is [var width, var height]
		&& int.TryParse(width, NumberStyles.None, CultureInfo.InvariantCulture, out var columns)
		&& int.TryParse(height, NumberStyles.None, CultureInfo.InvariantCulture, out var rows)
		&& columns > 0 && rows > 0
			? this with { Width = columns, Height = rows, hasSize_ = true }
			: throw new FormatException($"{size} is no size such as 1280x720");
}

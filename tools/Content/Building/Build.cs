using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Maps;
using Content.Sounds;
using Content.Sprites;
using Content.Tables;
using Content.Texts;

namespace Content.Building;

/// <summary>Makes all that the game loads, and leaves alone what is still right.</summary>
internal static class Build
{
	/// <summary>In the order in which they run. The last one looks at what the others have made.</summary>
	private static IEnumerable<BuildStep> GetSteps(string content) =>
	[
		new SettingStep(),
		new TableStep(),
		new LetterStep(),
		new SoundStep(),
		new MapStep(),
		.. SpriteStep.FindAll(content),
		new EntryStep(),
	];

	/// <summary>Runs every step that it can, and fails with all that is wrong.</summary>
	/// <param name="content">Where the sources lie.</param>
	/// <param name="folder">Gets the packages.</param>
	/// <param name="word">Runs only the steps that have it in their names.</param>
	public static void Run(string content, string folder, string word = "")
	{
		Directory.CreateDirectory(folder);
		BuildStep[] steps = [.. GetSteps(content)];
		Sums sums = new(content);
		Dictionary<string, Made> before = Made.Read(folder);
		List<Made> made = [];
		List<ContentException> errors = [];
		// Otherwise the last step would still find what came of sources that are gone.
		foreach (string file in before.Values.Where(old => !Array.Exists(steps, step => step.Name == old.Step)).SelectMany(old => old.Files))
			File.Delete(Path.Join(folder, file));
		foreach (BuildStep step in steps)
		{
			Made? old = before.GetValueOrDefault(step.Name);
			string sum = sums.Get(step);
			bool right = old?.Sum == sum && old.Files.All(file => File.Exists(Path.Join(folder, file)));
			// What nobody could make doesn't count as missing.
			bool run = !right && step.Name.Contains(word, StringComparison.Ordinal) && !(step is EntryStep && errors.Count > 0);
			if (run)
				made.Add(Run(step, sum, content, folder, errors));
			else if (old != null)
				made.Add(old);
		}
		foreach (string file in before.Values.SelectMany(step => step.Files).Except(made.SelectMany(step => step.Files)))
			File.Delete(Path.Join(folder, file));
		Made.Write(folder, made);
		if (errors.Count > 0)
			throw new ContentException(errors);
	}

	private static Made Run(BuildStep step, string sum, string content, string folder, List<ContentException> errors)
	{
		Output output = new(folder);
		try
		{
			step.Run(content, output);
		}
		catch (ContentException error)
		{
			errors.Add(error);
			sum = "";
		}
		return new Made(step.Name, sum, output.Files);
	}
}

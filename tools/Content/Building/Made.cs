using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Content.Building;

/// <summary>What a step has made, and of what.</summary>
/// <param name="Step">Its name.</param>
/// <param name="Sum">Of its sources and its code; empty when it failed.</param>
/// <param name="Files">Their names in the folder of packages.</param>
internal sealed record Made(string Step, string Sum, IReadOnlyList<string> Files)
{
	private const string LIST = "made.txt";

	/// <summary>What lies in a folder, by steps.</summary>
	public static Dictionary<string, Made> Read(string folder)
	{
		string file = Path.Join(folder, LIST);
		return !File.Exists(file) ? [] : File.ReadLines(file)
			.Select(line => line.Split('\t'))
			.Where(fields => fields.Length >= 2)
			.ToDictionary(fields => fields[0], fields => new Made(fields[0], fields[1], fields[2..]));
	}

	public static void Write(string folder, IEnumerable<Made> made) =>
		File.WriteAllLines(Path.Join(folder, LIST), made.Select(step => string.Join('\t', [step.Step, step.Sum, .. step.Files])));
}

using System.Collections.Generic;
using System.IO;

namespace Content.Building;

/// <summary>Brings the settings of the framework that differ from its own.</summary>
internal sealed class SettingStep : BuildStep
{
	private const string SETTINGS = "settings";

	/// <summary>The game looks here for them, by their names without an ending.</summary>
	private const string OBJECTS = "SerializedObjects/";

	public override string Name => SETTINGS;

	public override IEnumerable<string> Sources => [SETTINGS];

	public override void Run(string content, Output output)
	{
		foreach (string file in Directory.EnumerateFiles(Path.Join(content, SETTINGS), "*.txt"))
			output.Write(OBJECTS + Path.GetFileNameWithoutExtension(file), File.ReadAllBytes(file));
	}
}

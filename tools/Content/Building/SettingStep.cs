using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using zorva.framework.host;

namespace Content.Building;

/// <summary>Brings the settings of the framework that differ from its own.</summary>
internal sealed class SettingStep : BuildStep
{
	private const string SETTINGS = "settings";
	private const string ENDING = ".txt";

	/// <summary>The game looks here for them, by their names without an ending.</summary>
	private const string OBJECTS = "SerializedObjects/";

	public override string Name => SETTINGS;

	public override IEnumerable<string> Sources => [SETTINGS];

	public override void Run(string content, Output output) => ContentException.ForEach(SourceLine.FindFiles(Path.Join(content, SETTINGS)), file =>
	{
		Check(file);
		output.Write(OBJECTS + Path.GetFileNameWithoutExtension(file), File.ReadAllBytes(file));
	});

	/// <summary>The framework leaves out what makes no sense, without a word.</summary>
	private static void Check(string file)
	{
		Type[] groups = [.. typeof(InterfaceBase).Assembly.GetExportedTypes().Where(type => type.IsSubclassOf(typeof(InterfaceBase)))];
		Type group = Array.Find(groups, group => group.Name + ENDING == Path.GetFileName(file))
			?? throw new ContentException(file, $"settings stand in {string.Join(", ", groups.Select(group => group.Name + ENDING))}");
		InterfaceBase settings = (InterfaceBase)Activator.CreateInstance(group)!;
		ContentException.ForEach(SourceLine.Read(file, File.ReadAllText(file)), line =>
		{
			try
			{
				settings.Read(line.Text);
			}
			catch (FormatException error)
			{
				throw line.Error(error.Message);
			}
		});
	}
}

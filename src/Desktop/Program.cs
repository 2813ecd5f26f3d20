using System;
using System.IO;
using System.Linq;
using Game;
using Host;
using Host.Driving;
using Host.Raylib;
using main;
using zorva.framework;
using zorva.vessa.ui;

namespace Desktop;

/// <summary>Picks the machine and starts the game on it.</summary>
internal static class Program
{
	private static int Main(string[] words)
	{
		if (words.Contains("--help"))
		{
			Console.WriteLine(Options.HELP);
			return 0;
		}
		try
		{
			using var machine = Open(Options.Read(words), words);
			Machine.Current = machine;
			Registration.Run();
			machine.Run(new ApplicationLoop(new ZvMain { Settings = new MyConfig() }));
			return 0;
		}
		catch (Exception error) when (error is FormatException or ScriptException or IOException)
		{
			Console.Error.WriteLine(error.Message);
			return 1;
		}
	}

	private static IMachine Open(Options options, string[] words)
	{
		var script = options.Script is { } file ? File.ReadAllText(file) : null;
		var desktop = new DesktopMachine(new DesktopOptions
		{
			ApplicationName = "HappyCampground",
			Title = "Happy Campground",
			Width = options.Width,
			Height = options.Height,
			DataFolder = options.Data,
			ContentFolder = options.Content,
			Locale = options.Language,
			Arguments = words,
		});
		return script is null ? desktop : new DrivenMachine(desktop, options.Script!, script, options.Watch)
		{
			TopScreen = () => IApplication.GetCurrentApp()?.GetFormManager()?.GetTopForm()?.GetType().Name,
		};
	}
}

using System;
using System.IO;
using System.Linq;
using Host;
using Host.Driving;
using Host.Raylib;
using zorva.vessa.ui;

namespace Desktop;

/// <summary>Runs a program in a window of the desktop, as the words behind its name say.</summary>
internal static class Launcher
{
	/// <param name="start">Makes the program, once there is a machine.</param>
	/// <returns>The process's status.</returns>
	public static int Run(string[] words, string name, string title, Func<IProgram> start)
	{
		if (words.Contains("--help"))
		{
			Console.WriteLine(Options.HELP);
			return 0;
		}
		try
		{
			using var machine = Open(Options.Read(words), words, name, title);
			Machine.Current = machine;
			machine.Run(start());
			return 0;
		}
		catch (Exception error) when (error is FormatException or ScriptException or IOException)
		{
			Console.Error.WriteLine(error.Message);
			return 1;
		}
	}

	private static IMachine Open(Options options, string[] words, string name, string title)
	{
		var script = options.Script is { } file ? File.ReadAllText(file) : null;
		var desktop = new DesktopMachine(new DesktopOptions
		{
			ApplicationName = name,
			Title = title,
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

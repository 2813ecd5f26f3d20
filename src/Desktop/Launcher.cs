using System;
using System.IO;
using System.Linq;
using System.Text;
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
			Console.Write(Encoding.UTF8.GetString(ReadResource("help.txt")!));
			return 0;
		}
		try
		{
			var options = Options.Read(words);
			if (!Directory.Exists(options.Content))
			{
				// As after a double click inside the archive. Not even the libraries for a window are there then.
				SystemBox.Show("Please unpack the whole folder first.");
				return 1;
			}
			var script = options.Script is { } file ? File.ReadAllText(file) : null;
			var desktop = Open(options, words, name, title);
			using IMachine machine = script is null ? desktop : new DrivenMachine(desktop, options.Script!, script, options.Watch, options.Restarts)
			{
				TopScreen = () => IApplication.GetCurrentApp()?.GetFormManager()?.GetTopForm()?.GetType().Name,
			};
			Machine.Current = machine;
			if (desktop.Hindrance is { } hindrance)
			{
				// In English, which the game has letters of its own for.
				machine.Glyphs.Own = LetterSheet.Load();
				machine.Dialogs.Ask("Error", hindrance, ["OK"], 0);
				Console.Error.WriteLine(hindrance);
				return 1;
			}
			machine.Run(start());
			return 0;
		}
		catch (Exception error) when (error is FormatException or ScriptException or IOException)
		{
			Console.Error.WriteLine(error.Message);
			return 1;
		}
	}

	private static DesktopMachine Open(Options options, string[] words, string name, string title) => new(new DesktopOptions
	{
		ApplicationName = name,
		Title = title,
		Width = options.Width,
		Height = options.Height,
		FitToMonitor = options.FitToMonitor,
		Icon = ReadResource("icon.ico"),
		DataFolder = options.Data,
		ContentFolder = options.Content,
		FontFolder = options.Fonts,
		Locale = options.Language,
		Arguments = words,
	});

	/// <summary>What was built into the program, if it was.</summary>
	private static byte[]? ReadResource(string name)
	{
		using var stream = typeof(Launcher).Assembly.GetManifestResourceStream(name);
		if (stream is null)
			return null;
		var bytes = new byte[stream.Length];
		stream.ReadExactly(bytes);
		return bytes;
	}
}

using System;
using System.Diagnostics;
using System.IO;
using System.Threading;
using Host;
using Host.Raylib;

namespace Bench;

/// <summary>
/// What the game needs from the start of its process to the first picture of the title, less what an empty window needs,
/// against what players should have to wait; or the memory that it has then, against what it may take.
/// </summary>
internal sealed class StartToTitle(bool memory) : IMeasurement
{
	/// <summary>Given to this program, it opens an empty window and ends after the first picture.</summary>
	public const string EMPTY_WINDOW = "--empty-window";

	private const double SECONDS = 2;
	private const double MEGABYTES = 300;

	public string Name => memory ? "memory-at-title" : "start-to-title";
	public double Limit => 1;

	public static int OpenEmptyWindow()
	{
		using var machine = new DesktopMachine(new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench" });
		machine.Run(new Empty(machine));
		return 0;
	}

	public double Measure()
	{
		var folder = Directory.CreateTempSubdirectory("camp").FullName;
		try
		{
			var script = Path.Combine(folder, "title.txt");
			File.WriteAllText(script, "until TitleForm 600\nwait 1\nquit\n");
			var game = Run("HappyCampground", "--data", folder, "--watch", script);
			var empty = Run("Bench", EMPTY_WINDOW);
			Console.WriteLine(
				$"  title: {game.Seconds:0.0} s, {game.Megabytes:0} MB; empty window: {empty.Seconds:0.0} s, {empty.Megabytes:0} MB");
			return memory ? game.Megabytes / MEGABYTES : (game.Seconds - empty.Seconds) / SECONDS;
		}
		finally
		{
			Directory.Delete(folder, recursive: true);
		}
	}

	private static (double Seconds, double Megabytes) Run(string program, params string[] words)
	{
		var clock = Stopwatch.StartNew();
		using var process = Process.Start(Path.Combine(AppContext.BaseDirectory, program), words);
		long peak = 0;
		while (!process.HasExited)
		{
			process.Refresh();
			peak = Math.Max(peak, process.PeakWorkingSet64);
			Thread.Sleep(10);
		}
		if (process.ExitCode != 0)
			throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
		return (clock.Elapsed.TotalSeconds, peak / 1e6);
	}

	private sealed class Empty(IMachine machine) : IProgram
	{
		public void Start()
		{
		}

		public void Update()
		{
		}

		public void Repaint() => machine.Quit();

		public void FocusChanged(bool focused)
		{
		}

		public void CloseRequested()
		{
		}

		public void Waiting()
		{
		}

		public void Ended()
		{
		}
	}
}

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Reflection;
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

	/// <summary>Given to this program with the game's own words behind it, it is the game.</summary>
	public const string GAME = "--game";

	private const double SECONDS = 0.7;
	private const double MEGABYTES = 250;
	private const int ROUNDS = 5;

	public string Name => memory ? "memory-at-title" : "start-to-title";
	public double Limit => 1;

	public static int OpenEmptyWindow()
	{
		using var machine = new DesktopMachine(new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench" });
		machine.Run(new Empty(machine));
		return 0;
	}

	public static int RunGame(string[] words) => (int)Assembly.Load("HappyCampground").EntryPoint!.Invoke(null, [words])!;

	public double Measure()
	{
		var folder = Directory.CreateTempSubdirectory("camp").FullName;
		try
		{
			var script = Path.Combine(folder, "title.txt");
			File.WriteAllText(script, "until TitleForm 600\nwait 1\nquit\n");
			// Other programs may hold one of them up.
			(double Seconds, double Megabytes)[] games = [.. Repeat(GAME, "--data", folder, "--watch", script)];
			(double Seconds, double Megabytes)[] windows = [.. Repeat(EMPTY_WINDOW)];
			var (game, empty) = (games.Min(), windows.Min());
			Console.WriteLine(
				$"  title: {game.Seconds:0.00} s, {game.Megabytes:0} MB; empty window: {empty.Seconds:0.00} s, {empty.Megabytes:0} MB");
			return memory ? game.Megabytes / MEGABYTES : (game.Seconds - empty.Seconds) / SECONDS;
		}
		finally
		{
			Directory.Delete(folder, recursive: true);
		}
	}

	private static IEnumerable<(double Seconds, double Megabytes)> Repeat(params string[] words) =>
		Enumerable.Range(0, ROUNDS).Select(_ => Run(words));

	private static (double Seconds, double Megabytes) Run(string[] words)
	{
		var clock = Stopwatch.StartNew();
		using var process = Process.Start(Environment.ProcessPath!, words);
		long peak = 0;
		while (!process.WaitForExit(10))
		{
			process.Refresh();
			try
			{
				peak = Math.Max(peak, process.PeakWorkingSet64);
			}
			catch (InvalidOperationException)
			{
				// It has ended just now.
			}
		}
		if (process.ExitCode != 0)
			throw new InvalidOperationException($"{words[0]} ended with {process.ExitCode}");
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

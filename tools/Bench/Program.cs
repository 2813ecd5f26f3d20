/*
 * Runs the picked measurements one after another, each in a new process of this same program. The
 * parent passes --alone and a name; the child measures, prints its line and returns 0 or 1, from
 * which the parent makes its own exit code. Two more first words belong to StartToTitle and are
 * handled before all others.
 */
using System;
using System.Diagnostics;
using System.Linq;

namespace Bench;

/// <summary>Measures, and fails when something is slower than it may be. A word picks those with it in their name.</summary>
internal static class Program
{
	private const string ALONE = "--alone";

	private static readonly IMeasurement[] MEASUREMENTS =
	[
		new SpritesInOneMesh(),
		new SpritesInAPass(),
		new SpritesWithShadows(),
		new LaidOutText(),
		new GameFrame("full-window", 0.25, Frames.DrawFullWindow),
		new GameFrame("quiet-frame", 0.1, Frames.DrawNothing),
		new CampOnScreen(),
		new CampSnapshot(),
		new WayAcrossTheCamp("way-across-the-camp", isEmpty: false),
		new WayAcrossTheCamp("way-across-a-meadow", isEmpty: true),
		new WalkersInACamp(),
		new NewGame(),
		new EmptyCamp(),
		new PlacingAFacility(),
		new BusyCampSteps(),
		new WholeGame(),
		new BusyCampOnScreen(memory: false),
		new BusyCampOnScreen(memory: true),
		new RecordOnDisk(),
		new IntegersInBinaryForm(),
		new ConditionOfTenOperators(),
		new StartToTitle(memory: false),
		new StartToTitle(memory: true),
	];

	private static int Main(string[] words)
	{
		if (words is [StartToTitle.EMPTY_WINDOW])
			return StartToTitle.OpenEmptyWindow();
		if (words is [StartToTitle.GAME, .. var rest])
			return StartToTitle.RunGame(rest);
		// Names have to be unique: Single throws if two measurements share one.
		if (words is [ALONE, var name])
			return Print(MEASUREMENTS.Single(measurement => measurement.Name == name));
		// Every word has to occur, in the same case: "busy" and "screen" pick busy-camp-on-screen.
		// Without words, all are picked.
		var picked = MEASUREMENTS.Where(measurement => words.All(measurement.Name.Contains)).ToArray();
		// The counting is what runs them. A child that crashes has an exit code other than 0 as
		// well, and so counts as slow.
		var slow = picked.Count(measurement => MeasureAlone(measurement) != 0);
		// A mistyped word must not pass as success, so picking nothing also ends with 1.
		if (picked.Length == 0)
			Console.Error.WriteLine("No measurement has this in its name");
		return slow == 0 && picked.Length > 0 ? 0 : 1;
	}

	/// <summary>In a process of its own, where nothing is left of what was measured before.</summary>
	private static int MeasureAlone(IMeasurement measurement)
	{
		using var process = Process.Start(Environment.ProcessPath!, [ALONE, measurement.Name]);
		process.WaitForExit();
		return process.ExitCode;
	}

	private static int Print(IMeasurement measurement)
	{
		var ratio = measurement.Measure();
		// A ratio equal to the limit still passes; one that is not a number does not.
		var ok = ratio <= measurement.Limit;
		Console.WriteLine($"{measurement.Name,-40}{ratio,10:0.000}{measurement.Limit,10:0.000}  {(ok ? "ok" : "SLOW")}");
		return ok ? 0 : 1;
	}
}

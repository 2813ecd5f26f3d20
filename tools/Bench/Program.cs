using System;
using System.Linq;

namespace Bench;

/// <summary>Measures, and fails when something is slower than it may be. A word picks those with it in their name.</summary>
internal static class Program
{
	private static readonly IMeasurement[] MEASUREMENTS =
	[
		new SpritesInOneMesh(),
		new SpritesInAPass(),
		new LaidOutText(),
		new GameFrame("full-window", 0.25, Frames.DrawFullWindow),
		new GameFrame("quiet-frame", 0.1, Frames.DrawNothing),
		new CampOnScreen(),
		new CampSnapshot(),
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
		var picked = MEASUREMENTS.Where(measurement => words.All(measurement.Name.Contains)).ToArray();
		var slow = 0;
		foreach (var measurement in picked)
		{
			var ratio = measurement.Measure();
			var ok = ratio <= measurement.Limit;
			Console.WriteLine($"{measurement.Name,-40}{ratio,10:0.000}{measurement.Limit,10:0.000}  {(ok ? "ok" : "SLOW")}");
			slow += ok ? 0 : 1;
		}
		if (picked.Length == 0)
			Console.Error.WriteLine("No measurement has this in its name");
		return slow == 0 && picked.Length > 0 ? 0 : 1;
	}
}

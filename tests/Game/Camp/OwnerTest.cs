using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using data;
using Tests.Camp;
using ui;
using Xunit;
using zorva.vessa.util;

namespace Game.Tests;

/// <summary>Holds the game's numbers to what they are to add up to, by a sensible player.</summary>
public sealed class OwnerTest : LogListener
{
	/// <summary>
	/// How many years he plays, and on which land, for who tunes the numbers. They are written to out/years-SEED.txt, what has come until
	/// then to out/census-SEED.txt, and what things cost and bring to out/returns-SEED.txt.
	/// </summary>
	private const string YEARS = "YEARS";
	private const string SEED = "SEED";

	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly List<string> errors_ = [];

	public OwnerTest() => Log.SetListener(this);

	void LogListener.OnRecvLog(string log) => errors_.Add(log);

	/// <summary>The numbers for his first two years are those in docs/game.md, give or take a third.</summary>
	[Fact]
	public void ASensiblePlayerGetsOn()
	{
		Playthrough play = new(game_.Machine, "森", GetNumber(SEED, 1));
		List<Year> years = Record(play, play.Play(new Owner(play), GetNumber(YEARS, 2)), "");
		Assert.Empty(errors_);
		Assert.InRange(years[0].Fans, 22, 44);
		Assert.InRange(years[1].Fans, 80, 160);
		Assert.InRange(years[0].Guests, 5, 11);
		Assert.InRange(years[1].Guests, 9, 17);
		Assert.InRange(years[0].Uses, 15, 31);
		Assert.InRange(years[1].Uses, 22, 44);
		Assert.InRange(years[0].Income, 3_700, 7_500);
		Assert.InRange(years[1].Income, 16_000, 32_000);
		// He has time to look at his camp.
		Assert.All(play.Census.FullestMonths, static month => Assert.InRange(month.Stops.Length, 1, month.Month <= 12 ? 4 : 6));
		// Lessons and the seasons of his first autumn don't wait for the second.
		Assert.All(["first-neighbours", "woods-for-sale", "red-leaves"], story =>
			Assert.InRange(play.Census.GetRows().Single(row => row.Row.name_ == story).Month ?? 0, 9, 12));
		// Only after the ending may there be nothing new for a while.
		Assert.All(years.Take(AppData.ENDING_YEAR - 1), static year => Assert.InRange(year.Quiet, 0, 2));
	}

	/// <summary>The years of somebody who puts things where they make each other better.</summary>
	[Fact]
	public void WhoPlaysWellFindsWhatBelongsTogether()
	{
		Playthrough play = new(game_.Machine, "森", GetNumber(SEED, 1));
		List<Year> years = Record(play, play.Play(new Owner(play, playsWell: true), GetNumber(YEARS, 2)), "well-");
		Assert.Empty(errors_);
		Assert.InRange(years[1].Fans, 67, int.MaxValue);
		Assert.InRange(CombinationData.GetFindNum(), 20, int.MaxValue);
	}

	/// <summary>Money that is gone comes back with the next guests.</summary>
	[Fact]
	public void ACarelessPlayerIsNeverStuck()
	{
		int seed = GetNumber(SEED, 1);
		Playthrough play = new(game_.Machine, "森", seed);
		CarelessOwner owner = new(play.Stage, () => play.ReadOn(), seed);
		Record(play, play.Play(owner.Spend, GetNumber(YEARS, 4)), "careless-");
		Assert.Empty(errors_);
		Assert.InRange(owner.LongestBroke, 0, 3);
	}

	/// <param name="player">Begins the names of the files.</param>
	private static List<Year> Record(Playthrough play, IEnumerable<Year> game, string player)
	{
		Directory.CreateDirectory("out");
		string name = $"{player}{GetNumber(SEED, 1)}.txt";
		using StreamWriter file = new($"out/years-{name}") { AutoFlush = true };
		file.WriteLine(Year.HEAD);
		List<Year> years = [];
		foreach (Year year in game)
		{
			file.WriteLine(year);
			years.Add(year);
			using StreamWriter census = new($"out/census-{name}");
			play.Census.Write(census);
			using StreamWriter returns = new($"out/returns-{name}");
			play.Returns.Write(returns);
		}
		if (years.Count >= AppData.ENDING_YEAR)
			SeenTable.Write(play.Census, $"{player}{GetNumber(SEED, 1)}");
		return years;
	}

	private static int GetNumber(string name, int usual) =>
		int.Parse(Environment.GetEnvironmentVariable(name) ?? usual.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);
}

/*
 * Tests the yearly plan of economy levels, its forecast, and the fever that overrides it.
 * InitializeEconomy fills economies_ with twelve levels, UpdateEconomy takes over that of a month,
 * and GetEconomy reports it unless a fever is on.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using savedata;
using ui;
using Xunit;
using zorva.framework.savedata;

namespace Game.Tests.State;

public sealed class EconomyTest
{
	private readonly AppData game_ = AppData.GetInstance();

	public EconomyTest() => ZvSaveData.Current = new SaveData();

	[Fact]
	public void TheFirstYearIsTheSameInAllGames()
	{
		foreach (int seed in new[] { 0, 12345 })
		{
			S.RandomSeed = seed;
			game_.InitializeEconomy(true);
			Assert.Equal([2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3, 2], game_.economies_);
			// Numbers are drawn although the first plan is fixed, so the seed still moves on.
			Assert.True(S.RandomSeed > seed + 12);
		}
	}

	/// <summary>In the order of the months from April on.</summary>
	[Fact]
	public void PlansKeepTheirRules()
	{
		HashSet<int> easy = [];
		HashSet<int> later = [];
		int changes = 0;
		game_.InitializeEconomy(true);
		for (int year = 2; year < 600; year++)
		{
			// The plan depends on the year of the game time: the first 98 rounds play in year 2,
			// the later ones in years 3 to 7.
			S.Gametime = AppData.GetGameTime(Math.Min(year / 100 + 2, 15), 4, 0, 0, 0, 0);
			game_.InitializeEconomy(false);
			int[] plan = game_.economies_;
			(year < 100 ? easy : later).UnionWith(plan);
			Assert.InRange(plan.Count(level => level == AppData.ECONOMY_CRISIS), 0, 1);
			Assert.InRange(plan.Count(level => level == AppData.ECONOMY_WEAK), 0, 1);
			// Pairs each month with the next, which gives eleven pairs a year.
			changes += plan.Zip(plan.Skip(1)).Count(pair => pair.First != pair.Second);
		}
		Assert.Equal([2, 3], easy.Order());
		Assert.Equal([0, 1, 2, 3], later.Order());
		Assert.InRange(changes / 598.0, 3, 8);
	}

	[Fact]
	public void AFeverIsAsGoodAsItGets()
	{
		game_.InitializeEconomy(true);
		game_.UpdateEconomy(4);
		Assert.Equal(AppData.ECONOMY_NORMAL, game_.GetEconomy());
		S.FeverFrameNokori = 1;
		// The fever only covers the level; the stored one stays for afterwards.
		Assert.Equal((AppData.ECONOMY_BUBBLE, AppData.ECONOMY_NORMAL), (game_.GetEconomy(), S.Economy));
	}

	[Fact]
	public void AGoodAnalystIsAlwaysRight()
	{
		game_.InitializeEconomy(true);
		Assert.NotEqual(game_.economies_, game_.forecastEconomy_);
		game_.AddAnalystEconomy(150);
		Assert.Equal(game_.economies_, game_.forecastEconomy_);
		Assert.Equal(100, S.AnalystEconomy);
	}

	[Fact]
	public void AFullGaugeStartsAFever()
	{
		S.FeverValue = 4990;
		game_.AddFeverValue(8, true);
		Assert.Equal((4998, false), (S.FeverValue, game_.IsFever()));
		// 4998 + 8 is cut to 5000, and only the full gauge sets the frames. During a fever, points
		// lengthen both.
		game_.AddFeverValue(8, true);
		Assert.Equal((5000, 5000), (S.FeverValue, S.FeverFrameNokori));
		S.FeverValue = S.FeverFrameNokori = 1000;
		game_.AddFeverValue(300, true);
		Assert.Equal((1300, 1300), (S.FeverValue, S.FeverFrameNokori));
	}
}

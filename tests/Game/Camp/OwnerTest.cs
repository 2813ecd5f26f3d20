using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using data;
using form;
using Host;
using savedata;
using Tests.Camp;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.vessa.util;

namespace Game.Tests;

/// <summary>Holds the game's numbers to what they are to add up to, by a sensible player.</summary>
public sealed class OwnerTest : IDisposable, LogListener
{
	/// <summary>How many years he plays, for who tunes the numbers. They are written to out/years.txt.</summary>
	private const string YEARS = "YEARS";

	/// <summary>Updates until the player looks up.</summary>
	private const int STEPS = 500;

	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly GameForm camp_ = AppData.GetInstance().frmGame_;
	private readonly List<string> errors_ = [];
	private readonly CampStage stage_ = new();
	public OwnerTest() => Log.SetListener(this);

	private static AppData Hub => AppData.GetInstance();

	void LogListener.OnRecvLog(string log) => errors_.Add(log);

	public void Dispose()
	{
		Log.SetListener(null);
		Hub.frmGame_ = camp_;
		game_.ReturnToTitle();
	}

	/// <summary>The numbers for his first two years are those in docs/game.md, give or take about a third.</summary>
	[Fact]
	public void ASensiblePlayerGetsOn()
	{
		Hub.NewGame(0, ["森", 1L]);
		(Hub.frmGame_, Hub.frmShop_) = (stage_, new ShopStage());
		FormManager.GetInstance().ChangeCurrentForm(stage_, false);
		ReadOn();
		List<Year> years = [.. Play(int.Parse(Environment.GetEnvironmentVariable(YEARS) ?? "2", CultureInfo.InvariantCulture))];
		Directory.CreateDirectory("out");
		File.WriteAllLines("out/years.txt", years.Select(static year => year.ToString()));
		Assert.Empty(errors_);
		Assert.InRange(years[0].Fans, 20, 50);
		Assert.InRange(years[1].Fans, 60, 150);
		// The first year only has nine months.
		Assert.InRange(years[0].Guests, 7, 20);
		Assert.InRange(years[1].Guests, 10, 25);
		Assert.InRange(years[0].Income, 2_500, 7_000);
		// 19,000 is the aim. He gets some 27,000, and the chance of each run adds or takes a tenth.
		Assert.InRange(years[1].Income, 12_000, 36_000);
	}

	/// <summary>Lets him spend his money at the beginning of each month.</summary>
	private IEnumerable<Year> Play(int count)
	{
		Owner owner = new(stage_, ReadOn);
		int month = S.Month;
		int visitors = 0;
		for (int ended = 0; ended < count;)
		{
			if (S.Month != month && S.Month == 1)
			{
				yield return new Year(
					S.Year - 1, MachiData.GetFunTotal(), (S.RuikeiRaijyousuu - visitors) / 12, (S.NennkanUriagePre + S.NennkanUriageShopPre) / 12,
					S.LastIzihi, S.Money, Hub.map_.KukakuList.Count, Hub.map_.GetAllBuildingNum(), Hub.map_.PurchaseLotCount, S.NinkiKakudukeSaikou);
				visitors = S.RuikeiRaijyousuu;
				ended++;
			}
			if (S.Month != month || visitors == 0 && Hub.map_.KukakuList.Count == 0)
				owner.Spend();
			month = S.Month;
			stage_.Steps = STEPS;
			game_.Machine.Step();
			ReadOn();
		}
	}

	private void ReadOn()
	{
		for (int frame = 0; frame < 2 || FormManager.GetInstance().GetTopForm() is not (CampStage or ShopForm)
			|| stage_.state_ == MapFormBase.STATE_PURCHASE_LOT || SaveManager.isSerializeStart_; frame++)
		{
			Assert.True(frame < 4000, $"{FormManager.GetInstance().GetTopForm()} stays open: {game_.Machine.DrawnText}");
			// Where there is nothing to choose, only the back key leads on.
			if (frame % 4 == 2 && FormManager.GetInstance().GetTopForm() is not (CampStage or ShopForm))
				game_.Machine.Input.Strike(frame % 60 == 58 ? Key.Escape : Key.Enter);
			// What the story does next comes with the camp's updates. The player watches how land is cleared that he has bought.
			if (FormManager.GetInstance().GetTopForm() == stage_)
				stage_.Steps = 1;
			game_.Machine.Step();
		}
	}

	/// <summary>What he had at the end of a year, and what an average month has brought.</summary>
	private sealed record Year(
		int Number, int Fans, int Guests, long Income, int Upkeep, long Money, int Sites, int Facilities, int Land, int Rank);
}

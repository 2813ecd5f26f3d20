using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using Host;
using map.effect;
using savedata;
using Tests.Camp;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.vessa.util;

namespace Game.Tests;

/// <summary>New games of somebody who lays out some sites, builds a few things around them, and then only confirms what he is told.</summary>
public sealed class LongGameTest : LogListener
{
	private const int SMALL_SITE = 3;
	private const int OTHER_SITE = 8;
	private const int STEPS = 1000;

	/// <summary>A greenhouse and a rack for clothes.</summary>
	private static readonly int[] LOST = [72, 69];

	/// <summary>In frames. Windows may follow one another, but not for so long.</summary>
	private const int PATIENCE = 4000;

	private static readonly (int Xi, int Yi)[] SITES = [(30, 30), (34, 30), (26, 31), (30, 24)];

	private static readonly (int Xi, int Yi) LAKE = (38, 26);

	/// <summary>Benches, water, toilets, a kitchen, a table and toys.</summary>
	private static readonly (int Model, int Xi, int Yi)[] FACILITIES =
		[(61, 31, 32), (61, 35, 32), (60, 27, 33), (50, 38, 33), (78, 37, 28), (76, 32, 26), (95, 34, 26), (57, 28, 27)];

	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly List<string> errors_ = [];

	/// <summary>What there was at the beginning of each hour, and where everybody stood.</summary>
	private readonly List<string> sums_ = [];

	private CampStage stage_ = new();
	private int month_;
	private int hour_;
	private bool hasBather_;

	public LongGameTest() => Log.SetListener(this);

	private static AppData Hub => AppData.GetInstance();

	private static int Month => 12 * S.Year + S.Month;

	void LogListener.OnRecvLog(string log) => errors_.Add(log);

	[Fact]
	public void TheGameGoesOnBeyondItsEnding()
	{
		Begin(1);
		Play(until: 12 * 2 + 1);
		// The shop opens without a visit of the player.
		EventData.data[EventData.ID_SHOP_KAITEN].executed_ = true;
		Play(until: 12 * AppData.ENDING_YEAR + 3);
		Assert.NotEqual(1, S.Ending);
		Play(until: 12 * AppData.ENDING_YEAR + 6);
		Assert.Equal(1, S.Ending);
		Assert.Empty(errors_);
		Assert.InRange(S.RuikeiRaijyousuu, 1500, 10_000);
		Assert.True(S.NennkanUriageShopPre > 0);
		Assert.True(MachiData.GetFunTotal() > 0);
	}

	[Theory]
	[InlineData(2)]
	[InlineData(5)]
	public void GamesThatBeginAlikeGoOnAlike(long seed)
	{
		const int SAVED = 12 + 7;
		const int END = SAVED + 12;
		string[] before = new string[2];
		for (int i = 0; i < before.Length; i++)
		{
			Begin(seed);
			// Fish jump there whenever they like.
			Hub.map_.Build(ChipModel.ID_MIZUUMI, LAKE.Xi, LAKE.Yi, true);
			Hub.map_.UpdateWay();
			Play(until: SAVED, STEPS / (i + 1));
			before[i] = TakeSums();
		}
		Assert.Equal(before[0], before[1]);

		SaveManager.GetInstance().ChangeSlot(AppData.CurrentSaveSlot);
		Hub.SaveGame(false);
		string[] after = new string[2];
		for (int i = 0; i < after.Length; i++)
		{
			Hub.LoadGame(AppData.CurrentSaveSlot);
			Open();
			Play(until: END, STEPS / (i + 1));
			after[i] = TakeSums();
		}
		Assert.Equal(after[0], after[1]);
		Assert.True(hasBather_);
		Assert.Empty(errors_);
	}

	/// <summary>An update may take rows out of the tables. What players have of them is gone, and all else goes on.</summary>
	[Fact]
	public void AGameGoesOnWithoutRowsThatTheTablesHaveLost()
	{
		Begin(3);
		stage_.Build(KukakuData.data[OTHER_SITE], 34, 25);
		for (int i = 0; i < LOST.Length; i++)
			Hub.map_.Build(LOST[i], 31 + 3 * i, 28, true);
		Play(until: 12 + 6);
		while (AppData.GetGameCalendar().Hour < 15)
		{
			stage_.Steps = 1;
			game_.Machine.Step();
			Confirm();
		}
		SaveManager.GetInstance().ChangeSlot(AppData.CurrentSaveSlot);
		Hub.SaveGame(false);
		int[] guests = [.. Hub.world_.GetObjects<Human>().Where(human => human.IsCustomer()).Select(human => human.GetCharacter().id_)];
		Assert.True(guests.Distinct().Count() > 1);

		using (new Without(ChipModel.data, LOST))
		using (new Without(Hub.map_.Models, LOST))
		using (new Without(KukakuData.data, OTHER_SITE))
		using (new Without(Character.data, guests[0]))
			Hub.LoadGame(AppData.CurrentSaveSlot);
		// The rest of the tables still speaks of them.
		Open();
		Assert.Equal(SITES.Length, Hub.map_.KukakuList.Count);
		Assert.Empty(LOST.SelectMany(Hub.map_.GetBuildingList));
		Assert.Equal(guests.Count(id => id != guests[0]), Hub.world_.GetObjects<Human>().Count(human => human.IsCustomer()));
		Play(until: 12 + 8);
		Assert.Empty(errors_);
	}

	private string TakeSums()
	{
		string sums = string.Join('\n', sums_);
		sums_.Clear();
		return sums;
	}

	private void Begin(long seed)
	{
		Hub.NewGame(0, ["川", seed]);
		Open();
		Confirm();
		foreach ((int xi, int yi) in SITES)
			stage_.Build(KukakuData.data[SMALL_SITE], xi, yi);
		foreach ((int model, int xi, int yi) in FACILITIES)
			stage_.Build(ChipModel.data[model], xi, yi);
		Assert.Equal(SITES.Length, Hub.map_.KukakuList.Count);
	}

	private void Open()
	{
		Hub.frmGame_ = stage_ = new CampStage { OnStep = Note, IsWatched = true };
		FormManager.GetInstance().ChangeCurrentForm(stage_, false);
		game_.Machine.Step(2);
		(month_, hour_) = (Month, -1);
	}

	/// <param name="until">The number of the month, counted from the beginning of year 0.</param>
	/// <param name="steps">Updates for each picture. Whoever looks more often also touches guests.</param>
	private void Play(int until, int steps = STEPS)
	{
		while (month_ < until)
		{
			stage_.Steps = steps;
			game_.Machine.Step();
			Confirm();
			if (steps < STEPS && Hub.world_.GetObjects<Human>() is [var guest, ..])
				MyEffect.AddHuman(guest);
		}
	}

	/// <summary>Reads on until no window is open.</summary>
	private void Confirm()
	{
		for (int frame = 0; FormManager.GetInstance().GetTopForm() != stage_; frame++)
		{
			Assert.True(frame < PATIENCE, $"{FormManager.GetInstance().GetTopForm()} stays open: {game_.Machine.DrawnText}");
			if (frame % 4 == 0)
				game_.Machine.Input.Strike(Key.Enter);
			game_.Machine.Step();
		}
	}

	/// <summary>Takes rows out of a table until it is disposed of.</summary>
	private sealed class Without(IList table, params int[] ids) : IDisposable
	{
		private readonly object?[] rows_ = Take(table, ids);

		public void Dispose()
		{
			for (int i = 0; i < ids.Length; i++)
				table[ids[i]] = rows_[i];
		}

		private static object?[] Take(IList table, int[] ids)
		{
			object?[] rows = Array.ConvertAll(ids, id => table[id]);
			foreach (int id in ids)
				table[id] = null;
			return rows;
		}
	}

	private void Note()
	{
		hasBather_ |= Hub.world_.GetObjects<Human>().Any(static guest =>
			guest.Visit?.ModelId == ChipModel.ID_MIZUUMI && guest.Tasks.FirstId == HumanTask.ID_STAY);
		// So that all games stop at the same update, however many there are to a picture.
		if (month_ != Month)
			stage_.Steps = 1;
		month_ = Month;
		if (hour_ == AppData.GetGameCalendar().Hour)
			return;
		hour_ = AppData.GetGameCalendar().Hour;
		string places = string.Join(' ', Hub.world_.GetObjects<Human>().Select(static guest => $"{guest.Position.X:F1},{guest.Position.Y:F1}"));
		sums_.Add(
			$"{AppData.GetGameCalendar()}: {S.Money}, {S.RuikeiRaijyousuu} visitors, {MachiData.GetFunTotal()} fans, seed {S.RandomSeed}, {places}");
	}
}

using System;
using System.Threading;
using data;
using form;
using savedata;
using Tests.Camp;
using ui;
using Xunit;
using zorva.framework.form;

namespace Game.Tests.State;

/// <summary>The game saves itself at six o'clock, once a month.</summary>
public sealed class MonthlySaveTest
{
	private const int PATIENCE = 100;
	private const int HALF_A_DAY = 2_000;
	private static readonly TimeSpan LIMIT = TimeSpan.FromMinutes(1);

	private readonly RunningGame game_ = RunningGame.Instance;

	private static AppData Hub => AppData.GetInstance();

	/// <summary>The player would miss a hint that is already being read when the game is packed.</summary>
	/// <param name="speed">At high speed there are two updates in a frame, and it may be either.</param>
	[Theory]
	[InlineData(0, 0)]
	[InlineData(1, 0)]
	[InlineData(1, 1)]
	public void ASaveHasTheHintsThatComeWithIt(int speed, int updates)
	{
		Begin(updates);
		S.GameSpeed = speed;
		S.KenkyuuShitenaiMonth = 5;
		CampStage stage = Open();
		PlayUntilTheHint(stage);

		SaveManager.GetInstance().FinishAutoSave();
		Assert.Equal((20_506, "月の家"), (S.System.Auto1Date, S.System.strAuto1Name));
		Hub.LoadGame(SystemData.SAVESLOT_AUTO1);
		PlayUntilTheHint(Open());
	}

	[Fact]
	public void WhoHasNoShopHearsOfResearchToo()
	{
		Begin(0);
		EventData.data[EventData.ID_SHOP_KAITEN].executed_ = false;
		S.KenkyuuShitenaiMonth = 5;
		PlayUntilTheHint(Open());
	}

	/// <summary>After a short night there is no room yet at the hour of the save.</summary>
	[Fact]
	public void AHintWaitsForLaterOnThatDay()
	{
		Begin(0);
		S.KenkyuuShitenaiMonth = 6;
		S.WindowTime = S.ToldTime = S.Gametime;
		PlayUntilTheHint(Open(), HALF_A_DAY);
		Assert.InRange(AppData.GetGameCalendar().Hour, 7, 12);
	}

	/// <summary>The disk is slow, and the player opens his menu and plays on.</summary>
	[Fact]
	public void TheSlotSaysWhatTheGameWasLikeAtSix()
	{
		Begin(0);
		CampStage stage = Open();
		using ManualResetEventSlim disk = new();
		game_.Machine.Files.Writing = (_, bytes) =>
		{
			disk.Wait(LIMIT);
			return bytes;
		};
		stage.Steps = 1;
		game_.Machine.Step();
		bool saving = SaveManager.isSerializeStart_;
		string money = S.Money.ToString();
		Hub.Push(new SubForm(SubForm.TYPE_MAIN_MENU));
		game_.Machine.Step(5);
		S.Money++;
		S.Gametime = AppData.GetGameTime(3, 1, 1, 0, 0, 0);
		disk.Set();
		SaveManager.GetInstance().FinishAutoSave();
		game_.Machine.Files.Writing = null;
		Assert.Equal((true, false), (saving, SaveManager.isSerializeStart_));
		Assert.Equal((20_506, money), (S.System.Auto1Date, S.System.strAuto1Money));
		Hub.LoadGame(SystemData.SAVESLOT_AUTO1);
		Assert.Equal(money, S.Money.ToString());
	}

	/// <summary>A game without a story, so many updates before its save.</summary>
	private static void Begin(int updates)
	{
		Hub.NewGame(0, ["月の家", 1L]);
		foreach (EventData row in EventData.data)
			row?.executed_ = true;
		S.Gametime = AppData.GetGameTime(2, 5, 6, 0, 0, 0) - AppData.FRAME_TIME * updates - 1;
		(S.Year, S.Month) = (2, 5);
	}

	private CampStage Open()
	{
		CampStage stage = new();
		Hub.frmGame_ = stage;
		FormManager.GetInstance().ChangeCurrentForm(stage, false);
		game_.Machine.Step(2);
		return stage;
	}

	private void PlayUntilTheHint(CampStage stage, int patience = PATIENCE)
	{
		for (int frame = 0; FormManager.GetInstance().GetTopForm() == stage; frame++)
		{
			Assert.True(frame < patience, "There is no hint");
			stage.Steps = 1;
			game_.Machine.Step();
		}
	}
}

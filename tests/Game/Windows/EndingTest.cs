/*
 * Plays a whole change of games: a camp saved shortly before its ending is loaded, run until the
 * score is fixed, and left for the title. A new game in the other slot then has to offer that
 * score as points. SaveLastEvening must come first, as it writes the save that the first part
 * loads.
 */
using System;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using main;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>A game comes to its last year, and the next one begins with what it has left.</summary>
public sealed class EndingTest
{
	private readonly RunningGame game_ = RunningGame.Instance;

	private static FormBase Top => FormManager.GetInstance().GetTopForm();

	[Fact]
	public void TheNextGameBeginsWithTheScoreOfTheLastOne()
	{
		SaveLastEvening();
		game_.OpenSlots();
		game_.Strike(Key.Enter, Key.Enter);
		game_.Until<GameForm>();
		Assert.Equal((AppData.ENDING_YEAR, 3), (S.Year, S.Month));
		// The camp runs by itself while it is on top; any other form is answered with Enter. At
		// most 400 rounds, so an ending that never comes fails below.
		for (int i = 0; i < 400 && (S.System.Highscore == 0 || Top is not GameForm); i++)
		{
			if (Top is GameForm)
				game_.Machine.Step(10);
			else
				game_.Strike(Key.Enter);
		}
		Assert.IsType<GameForm>(Top);
		// OfType drops the null rows.
		long score = ZissekiData.data.OfType<ZissekiData>().Where(static row => row.state_ == ZissekiData.STATE_CLEAR).Sum(static row => row.ninnki_);
		Assert.Equal((score, 1), (AppData.GetInstance().GetHighScore(), S.System.OpenHighspeed));
		game_.ReturnToTitle();

		// The other slot is free.
		S.System.CurrentSave = 1;
		game_.OpenSlots();
		game_.Strike(Key.Enter);
		Assert.Equal(SubForm.TYPE_HIKITSUGI, ((SubForm)Top).type_);
		Assert.Contains($":{score}", game_.Machine.DrawnText, StringComparison.Ordinal);
		game_.Strike(Key.Right, Key.Up);
		game_.Machine.Dialogs.Enter("二周目");
		game_.Strike(Key.Enter);
		game_.BeginPlaying();
		// The 1,000,000 bought with one step to the right come on top of the usual 300,000.
		Assert.Equal((1_300_000, 1), (S.Money, S.Year));
	}

	/// <summary>Somebody who has achieved much saves his camp on the evening before the ending.</summary>
	private static void SaveLastEvening()
	{
		Player player = new(static hub => hub.frmGame_);
		foreach (ZissekiData row in ZissekiData.data.OfType<ZissekiData>().Take(20))
			row.ChangeState(ZissekiData.STATE_CLEAR);
		S.Gametime = new GameCalender(AppData.ENDING_YEAR, 3, 1, 23, 30, 0).time_;
		AppData.GetInstance().SaveGame(false);
		RunningGame.Instance.ReturnToTitle();
	}
}

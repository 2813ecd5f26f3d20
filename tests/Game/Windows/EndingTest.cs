using System;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using main;
using savedata;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>A game comes to its last year, and the next one begins with what it has left.</summary>
public sealed class EndingTest : IDisposable
{
	private readonly FinishedGame systemBefore_ = new();
	private readonly RunningGame game_ = RunningGame.Instance;

	private static FormBase Top => FormManager.GetInstance().GetTopForm();

	public void Dispose()
	{
		SaveManager.HIKITSUGI = false;
		game_.ReturnToTitle();
		systemBefore_.Dispose();
	}

	[Fact]
	public void TheNextGameBeginsWithTheScoreOfTheLastOne()
	{
		S.System.Highscore = 0;
		long score = 0;
		using (Player player = new(static hub => hub.frmGame_))
		{
			foreach (ZissekiData row in ZissekiData.data.OfType<ZissekiData>().Take(20))
			{
				row.ChangeState(ZissekiData.STATE_CLEAR);
				score += row.ninnki_;
			}
			S.Gametime = new GameCalender(16, 4, 1, 8, 0, 0).time_;
			for (int i = 0; i < 200 && Top == player.Screen; i++)
				player.Wait(1);
			for (int i = 0; i < 50 && Top != player.Screen; i++)
				player.Press(Key.Enter);
			Assert.Same(player.Screen, Top);
		}
		Assert.Equal((score, 1), (AppData.GetInstance().GetHighScore(), S.System.OpenHighspeed));

		S.System.CurrentSave = 0;
		S.System.Save1Date = -1;
		game_.OpenSlots();
		game_.Strike(Key.Enter);
		Assert.Equal(SubForm.TYPE_HIKITSUGI, ((SubForm)Top).type_);
		Assert.Contains($":{score}", game_.Machine.DrawnText, StringComparison.Ordinal);
		game_.Strike(Key.Right, Key.Up);
		game_.Machine.Dialogs.Enter("二周目");
		game_.Strike(Key.Enter);
		game_.BeginPlaying();
		Assert.Equal(1_300_000, S.Money);
	}
}

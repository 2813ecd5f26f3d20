/*
 * Drives the running game through its title screen and checks the drawn text, the music and the
 * question asked before quitting. The tests share one RunningGame, so each begins by stepping its
 * machine, then strikes a key or closes the window and goes on to the form it expects. The two
 * quitting tests answer with Enter and end at the title form again.
 */
using form;
using Host;
using ui;
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Game.Tests.FrontEnd;

public sealed class TitleTest
{
	private readonly RunningGame game_ = RunningGame.Instance;

	[Fact]
	public void OnlyADevelopersBuildSaysWhatItIs()
	{
		game_.Machine.Step();
		Assert.DoesNotContain("DEBUGMODE", game_.Machine.DrawnText);
		(Config.DEBUG, Config.SHOW_DEBUG, Config.APPLI_VERSION) = (true, true, 105);
		game_.Machine.Step();
		Assert.Contains("ver[1.05]", game_.Machine.DrawnText);
		Assert.Contains("DEBUGMODE", game_.Machine.DrawnText);
	}

	[Fact]
	public void TheMusicFollowsItsIntroductionUnderAWindow()
	{
		game_.Machine.Step(60);
		game_.Strike(Key.Enter);
		game_.Until<SaveForm>();
		AppData.GetInstance().PlayBgm(R.Sound.TITLE_INTRO, false);
		// After two steps the loop must still be silent; after 400 more, with SaveForm still open,
		// it must have taken over.
		game_.Machine.Step(2);
		Assert.NotEqual(SoundBase.PLAYING, R.Sound.TitleLoop.state_);

		game_.Machine.Step(400);
		Assert.Equal(SoundBase.PLAYING, R.Sound.TitleLoop.state_);
	}

	[Fact]
	public void TheBackKeyAsksInAWindowOfTheGame()
	{
		game_.Machine.Step(60);
		game_.Strike(Key.Escape);
		game_.Until<SubForm>();
		game_.Machine.Step(4);
		Assert.Contains("ゲームを終了します", game_.Machine.DrawnText);

		game_.Strike(Key.Enter);
		game_.Until<TitleForm>();
	}

	[Fact]
	public void ClosingTheWindowAsksTheSameOnce()
	{
		game_.Machine.Step(60);
		// Counted before closing, so the last comparison shows that the question never came as a
		// dialog of the host.
		int boxes = game_.Machine.Dialogs.Shown.Count;
		game_.Machine.Close();
		game_.Until<SubForm>();
		// Counted with the question already open: a second one would raise it.
		int forms = FormManager.GetInstance().Count;
		game_.Machine.Close();
		game_.Machine.Step(4);
		Assert.Equal(forms, FormManager.GetInstance().Count);
		Assert.Contains("ゲームを終了します", game_.Machine.DrawnText);
		Assert.Equal(boxes, game_.Machine.Dialogs.Shown.Count);

		game_.Strike(Key.Enter);
		game_.Until<TitleForm>();
	}
}

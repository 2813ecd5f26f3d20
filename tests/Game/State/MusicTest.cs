/*
 * Tests that the camp's normal music, when it returns after the fever's, starts at the beginning
 * of the phrase it was stopped in: 5.6 phrases become 5.
 */
using System;
using ui;
using Xunit;
using zorva.vessa.ui;

namespace Game.Tests.State;

public sealed class MusicTest
{
	private readonly RunningGame game_ = RunningGame.Instance;

	[Fact]
	public void TheCampsMusicGoesOnWithThePhraseThatWasInterrupted()
	{
		AppData data = AppData.GetInstance();
		data.PlayBgm(R.Sound.CAMP_MAIN_NORMAL, true);
		// Resuming by phrases needs a track that is a whole number of them long.
		double phrases = R.Sound.CampMainNormal.GetData().Length / AppData.PHRASE;
		Assert.Equal(Math.Round(phrases), phrases, 0.01);

		R.Sound.CampMainNormal.track_.Time = (float)(AppData.PHRASE * 5.6);
		data.PlayBgm(R.Sound.CAMP_MAIN_FEVER, true);
		game_.Machine.Step(20);
		Assert.NotEqual(SoundBase.PLAYING, R.Sound.CampMainNormal.state_);
		data.PlayBgm(R.Sound.CAMP_MAIN_NORMAL, true);
		Assert.Equal(AppData.PHRASE * 5, R.Sound.CampMainNormal.track_.Time, 0.1);
	}
}

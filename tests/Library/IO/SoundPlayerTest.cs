/*
 * Checks which sounds the shared SoundPlayer keeps playing, and how loud, by reading state_ and
 * track_ of silent sounds one second long. MakeSound turns a letter into a kind and a loop
 * setting, and the tests start these sounds through Player. Time passes only when a test advances
 * the machine's clock, so positions and endings can be worked out exactly. Jingles also need
 * UpdateJingle after the clock has moved, which RunFor does frame by frame.
 */
using System.Linq;
using Host;
using Xunit;
using zorva.vessa.ui;

public sealed class SoundPlayerTest : ApplicationTest
{
	private readonly SoundBase music_ = MakeSound('L');
	private readonly SoundBase effect_ = MakeSound('e');

	private static SoundPlayer Player => SoundPlayer.GetInstance();

	/// <summary>Music that loops is L, music that plays once M, an effect e, one that loops o. What has stopped is a dot.</summary>
	[Theory]
	[InlineData("Mee", "e", "Meee")]
	[InlineData("Leee", "e", "L.eee")]
	[InlineData("Leee", "M", "L.eeM")]
	[InlineData("MMeM", "M", "MM.MM")]
	[InlineData("LMLM", "L", "L.LML")]
	[InlineData("LLoL", "e", "LLoL.")]
	[InlineData("LLoL", "o", ".LoLo")]
	public void AnImportantSoundTakesThePortOfAnother(string playing, string next, string expected)
	{
		// The last sound is the newcomer. With four playing it finds no free port: in "Leee" and
		// "e" the oldest effect gives way, while in "LLoL" a single effect is turned away and a
		// looping one replaces the oldest music.
		SoundBase[] sounds = [.. (playing + next).Select(MakeSound)];
		foreach (SoundBase sound in sounds)
			Player.Play(sound);
		Assert.Equal(expected, string.Concat(sounds.Zip(playing + next, (sound, kind) => IsPlaying(sound) ? kind : '.')));
	}

	[Fact]
	public void ASoundEndsOrLoopsOrStartsAnew()
	{
		// A sound with data is paused until it is first played; one loaded from null has no data.
		Assert.Equal((SoundBase.PAUSED, SoundBase.NO_DATA), (music_.state_, SoundOGG.Load(null).state_));
		Player.Play(music_);
		Player.Play(effect_);
		machine_.Clock.Advance(800);
		Player.Play(effect_);
		machine_.Clock.Advance(800);
		// Played anew at 800 ms, the effect stands at 0.8 s at 1600 ms. Without the new start it
		// would have ended at 1000 ms.
		Assert.Equal(0.8f, effect_.track_.Time, 0.001f);
		machine_.Clock.Advance(800);
		Assert.Equal((true, false), (IsPlaying(music_), IsPlaying(effect_)));
		Player.StopAll();
		Assert.False(IsPlaying(music_));
	}

	[Fact]
	public void LoopsFollowTheVolumeOfTheirKind()
	{
		Player.SetVolume(SoundPlayer.TYPE_SE, 255);
		Player.Play(music_);
		Player.Play(effect_);
		Player.SetVolume(SoundPlayer.TYPE_BGM, 153);
		Player.SetVolume(SoundPlayer.TYPE_SE, 51);
		// 153 / 255 = 0.6 reaches the music at once. The effect doesn't loop and keeps the 1 it
		// started with, though its kind is now at 51.
		Assert.Equal((0.6f, 1), (music_.track_.Volume, effect_.track_.Volume));
		Player.SetMute(SoundPlayer.TYPE_BGM, true);
		Assert.Equal((0, true), (music_.track_.Volume, IsPlaying(music_)));
		Player.SetMute(SoundPlayer.TYPE_BGM, false);
		Player.SetMasterVolume(SoundPlayer.TYPE_SE, 0);
		// Starting again picks up the master volume of 0.
		Player.Play(effect_);
		Assert.Equal((0.6f, 0), (music_.track_.Volume, effect_.track_.Volume));
	}

	[Fact]
	public void AMutedEffectDoesNotStart()
	{
		Player.SetMute(SoundPlayer.TYPE_SE, true);
		Player.SetMute(SoundPlayer.TYPE_BGM, true);
		Player.Play(effect_);
		Player.Play(music_);
		// A muted effect isn't started at all, but looping music runs on at volume 0, so that
		// unmuting can bring it back.
		Assert.Equal((false, true), (IsPlaying(effect_), IsPlaying(music_)));
		Assert.Equal(0, music_.track_.Volume);
	}

	[Theory]
	[InlineData('e')]
	[InlineData('M')]
	public void AJingleSilencesTheMusicUntilASecondAfterIt(char kind)
	{
		SoundBase jingle = MakeSound(kind);
		Player.SetVolume(SoundPlayer.TYPE_BGM, 255);
		Player.SetVolume(SoundPlayer.TYPE_SE, 255);
		Player.Play(music_);
		Player.PlayJingle(effect_);
		// The second jingle replaces the first. It keeps its volume even as 'M', which is of the
		// kind being silenced.
		Player.PlayJingle(jingle);
		Assert.Equal((0, 1), (music_.track_.Volume, jingle.track_.Volume));
		RunFor(900);
		Assert.Equal(0, music_.track_.Volume);
		// 1800 ms in, the jingle has been over for 800 ms and the music is still silent. At 2100
		// ms the second of silence has passed.
		RunFor(900);
		Assert.Equal((false, 0), (IsPlaying(jingle), music_.track_.Volume));
		RunFor(300);
		Assert.Equal(1, music_.track_.Volume);
	}

	[Fact]
	public void MusicThatFollowsOnAJingleOrIsSetAnewIsHeardAtOnce()
	{
		Player.SetVolume(SoundPlayer.TYPE_BGM, 255);
		Player.PlayJingle(effect_);
		machine_.Clock.Advance(1100);
		// Only 100 ms after the jingle's end, yet music that starts now isn't held back.
		Player.Play(music_);
		Assert.Equal(1, music_.track_.Volume);

		Player.PlayJingle(effect_);
		Player.SetVolume(SoundPlayer.TYPE_BGM, 51);
		// What comes back is the volume set during the jingle, 51 / 255 = 0.2, not the 1 from
		// before.
		RunFor(3000);
		Assert.Equal(0.2f, music_.track_.Volume);

		Player.SetMute(SoundPlayer.TYPE_SE, true);
		// Effects are muted, so the jingle doesn't start and must not silence the music.
		Player.PlayJingle(effect_);
		Assert.Equal(0.2f, music_.track_.Volume);
	}

	[Fact]
	public void SoundsWaitWhileThePlayerIsAway()
	{
		Start();
		Player.Play(music_);
		machine_.Clock.Advance(300);
		machine_.Focus(false);
		Player.Play(effect_);
		machine_.Clock.Advance(5000);
		// Both count as playing while the player is away, but their time stands still: 200 ms
		// after the return they are at 0.3 + 0.2 and 0.2 s.
		Assert.True(IsPlaying(music_) && IsPlaying(effect_));
		machine_.Focus(true);
		machine_.Clock.Advance(200);
		Assert.Equal((0.5f, 0.2f), (music_.track_.Time, effect_.track_.Time));
		machine_.Clock.Advance(900);
		Assert.Equal((true, false), (IsPlaying(music_), IsPlaying(effect_)));
	}

	[Fact]
	public void FewerPortsStopWhatPlaysOnTheOthers()
	{
		Player.Play(music_);
		Player.Play(effect_);
		// The music was played first and holds the port that remains.
		Player.SetPortMax(1);
		Assert.Equal((true, false), (IsPlaying(music_), IsPlaying(effect_)));
		Player.SetPortMax(2);
		Player.Play(effect_);
		Assert.True(IsPlaying(effect_));
		effect_.Dispose();
		Assert.Equal(SoundBase.NO_DATA, effect_.GetState());
	}

	/// <summary>A second of sound.</summary>
	private static SoundBase MakeSound(char kind)
	{
		SoundBase sound = SoundOGG.Load(Ogg.Silence(1));
		sound.SetSoundType(kind is 'L' or 'M' ? SoundPlayer.TYPE_BGM : SoundPlayer.TYPE_SE);
		sound.SetLoop(kind is 'L' or 'o' ? SoundPlayer.LOOP_INFINITY : SoundPlayer.LOOP_NONE);
		return sound;
	}

	private static bool IsPlaying(SoundBase sound) => sound.state_ == SoundBase.PLAYING;

	/// <summary>Lets frames of 20 ms pass.</summary>
	private void RunFor(int millis)
	{
		// Counts in steps of 20, so 30 would let 40 ms pass.
		for (; millis > 0; millis -= 20)
		{
			machine_.Clock.Advance(20);
			Player.UpdateJingle();
		}
	}
}

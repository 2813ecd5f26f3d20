using System;
using System.Linq;
using zorva.vessa.ui;

namespace ui;

// Music and effects, by their numbers in the package of sounds.
public partial class AppData
{
	// The voices of each season: in the morning, by day, in the evening and at night.
	public static readonly int[][] SE_SPRING = [[59], [59], [57], [58]];
	public static readonly int[][] SE_SUMMER = [[60, 61], [60, 61], [57, 62], [58, 62]];
	public static readonly int[][] SE_AUTOMUN = [[59], [59], [62, 63, 64], [62, 63, 64]];
	public static readonly int[][] SE_WINTER = [[59], [59], [57], [58]];

	/// <summary>Seconds of a phrase of the camp's music, which are four bars.</summary>
	public const double PHRASE = 4 * 4 * 60 / 102.0;

	/// <summary>Where the camp's music was when other music took its place, in seconds.</summary>
	private float campMusicTime_;

	/// <summary>
	/// Plays a piece of music in the place of all other music. One that plays already goes on. The camp's is long, so it takes up
	/// the phrase at which it was interrupted.
	/// </summary>
	/// <param name="inifinty">Again and again?</param>
	public void PlayBgm(int bgm, bool inifinty)
	{
		SoundBase music = R.Sound.sound[bgm];
		if (music.state_ == SoundBase.PLAYING)
			return;
		SoundPlayer player = SoundPlayer.GetInstance();
		foreach (SoundBase other in R.Sound.sound.Where(IsMusicPlaying))
		{
			if (other == R.Sound.CampMainNormal)
				campMusicTime_ = other.track_.Time;
			player.Stop(other);
		}
		music.SetLoop(inifinty ? SoundPlayer.LOOP_INFINITY : SoundPlayer.LOOP_NONE);
		music.SetSoundType(SoundPlayer.TYPE_BGM);
		player.Play(music);
		if (bgm == R.Sound.CAMP_MAIN_NORMAL)
			music.track_?.Time = (float)(Math.Floor(campMusicTime_ / PHRASE) * PHRASE);
	}

	/// <param name="loudness">In percent.</param>
	public void PlaySe(int se, int loudness = 100)
	{
		SoundBase effect = R.Sound.sound[se];
		effect.SetSoundType(SoundPlayer.TYPE_SE);
		SoundPlayer.GetInstance().Play(effect, loudness);
	}

	/// <summary>Plays a short piece, for which the music pauses.</summary>
	public void PlayJingle(int jingle) => SoundPlayer.GetInstance().PlayJingle(R.Sound.sound[jingle]);

	private static bool IsMusicPlaying(SoundBase sound) =>
		sound?.GetSoundType() == SoundPlayer.TYPE_BGM && sound.state_ == SoundBase.PLAYING;
}

using System;
using main;
using ui;

namespace form;

// The voices of animals, by season and time of day. They aren't heard more often at high speed. Like all that is only seen or heard,
// they leave the chance alone that decides what happens.
public partial class MapFormBase
{
	private const int SHORTEST_SILENCE = 80;
	private const int MORE_SILENCE = 120;

	/// <summary>What is heard of the farthest voice, in percent.</summary>
	private const int FARTHEST = 25;

	/// <summary>By how much some are higher or lower than others.</summary>
	private const float DIFFERENCE = 0.12f;

	/// <summary>Frames until the next voice.</summary>
	protected abstract ref int Silence { get; }

	private void UpdateVoices()
	{
		if (--Silence >= 0)
			return;
		Silence = SHORTEST_SILENCE + Random.Shared.Next(MORE_SILENCE);
		int[][] voices = AppData.GetSeason() switch
		{
			GameCalender.SEASON_SPRING => AppData.SE_SPRING,
			GameCalender.SEASON_SUMMER => AppData.SE_SUMMER,
			GameCalender.SEASON_AUTOMUN => AppData.SE_AUTOMUN,
			_ => AppData.SE_WINTER,
		};
		int[] now = voices[StayTime.IsAsa ? 0 : StayTime.IsDaytime ? 1 : StayTime.IsYuugata ? 2 : 3];
		// Most of the year there is only one voice for a time of day. So there are many birds, each with its own, and most are far away.
		int voice = now[Random.Shared.Next(now.Length)];
		R.Sound.sound[voice].SetPitch(1 + DIFFERENCE * (2 * Random.Shared.NextSingle() - 1));
		apdat_.PlaySe(voice, Math.Min(Random.Shared.Next(FARTHEST, 101), Random.Shared.Next(FARTHEST, 101)));
	}
}

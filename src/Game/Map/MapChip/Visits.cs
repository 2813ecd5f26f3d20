using System.Collections.Generic;
using data;
using game;
using ui;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace map;

// What visitors do on it.
public partial class MapChip
{
	/// <summary>What can be done everywhere.</summary>
	private const int DEFAULT_ACTIVITY = 6;

	/// <summary>Takes two at least.</summary>
	private const int ACTIVITY_FOR_TWO = 34;

	/// <summary>What can be done on the cell that is being looked at.</summary>
	private static readonly List<VisitAnimeData> activities_ = [];

	/// <summary>Something that can be done there now. What takes water beside it comes before all else.</summary>
	/// <param name="chara">Who does it; null for anybody.</param>
	/// <param name="num">How many do it together.</param>
	/// <param name="group_index">Has no say.</param>
	public VisitAnimeData GetRandomVisitAnimeData(Character chara, int num, int group_index)
	{
		activities_.Clear();
		foreach (int[] ids in Model?.visitAnime_ ?? [])
		{
			foreach (int id in ids)
			{
				if (VisitAnimeData.Find(id) is not { } anime || !IsPossible(anime, chara, num))
					continue;
				if (!anime.Check(VisitAnimeData.FLAG_SYUUI_MIZU))
					activities_.Add(anime);
				else if (HasWater(Dir.RIGHT) || HasWater(Dir.DOWN))
					return anime;
			}
		}
		return activities_.Count > 0 ? activities_[AppData.Random(activities_.Count)] : VisitAnimeData.data[DEFAULT_ACTIVITY];
	}

	/// <inheritdoc cref="GetRandomHumanTaskID(Character, Home, int, int, out TaskId, out VisitAnimeData)"/>
	public void GetRandomHumanTaskID(Character chara, Home home, int num, out TaskId id, out VisitAnimeData anime) =>
		GetRandomHumanTaskID(chara, home, num, -1, out id, out anime);

	/// <summary>Something that somebody can do on the cell, and the task that does it.</summary>
	/// <param name="home">Has no say.</param>
	/// <inheritdoc cref="GetRandomVisitAnimeData"/>
	public void GetRandomHumanTaskID(Character chara, Home home, int num, int group, out TaskId id, out VisitAnimeData anime)
	{
		anime = GetRandomVisitAnimeData(chara, num, group);
		id = anime?.GetHumanTaskId();
	}

	/// <summary>Can somebody do it now, if the ground allows it?</summary>
	public static bool IsPossible(VisitAnimeData anime, Character chara, int num) =>
		anime.state_ == VisitAnimeData.STATE_FINDED
		&& (anime.max_ == -1 || anime.max_ >= num)
		&& (chara == null || !anime.Check(VisitAnimeData.FLAG_KOUNYUU_CHECK) || chara.ExistSyozihinVisitAnime(anime))
		&& (anime.id_ != ACTIVITY_FOR_TWO || num > 1)
		&& IsTimeFor(anime);

	private static bool IsTimeFor(VisitAnimeData anime) =>
		!anime.Check(VisitAnimeData.FLAG_ASA | VisitAnimeData.FLAG_HIRU | VisitAnimeData.FLAG_YUUGATA | VisitAnimeData.FLAG_YORU)
		|| (anime.Check(VisitAnimeData.FLAG_ASA) && StayTime.IsAsa)
		|| (anime.Check(VisitAnimeData.FLAG_HIRU) && StayTime.IsDaytime)
		|| (anime.Check(VisitAnimeData.FLAG_YUUGATA) && StayTime.IsYuugata)
		|| (anime.Check(VisitAnimeData.FLAG_YORU) && StayTime.IsNight);

	private bool HasWater(int dir) => GetTonari(dir)?.Model is { type_: ChipModel.TYPE_MIZU };
}

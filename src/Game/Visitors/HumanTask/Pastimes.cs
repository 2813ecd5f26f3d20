using System;
using System.Collections.Generic;
using data;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// All that visitors do for a while at one place. Rows of the table of what visitors do name a pastime by its number. What only takes an
// animation needs no entry of its own (ID_ANY). An entry says how it is queued and for how many frames, how everybody of a group stands
// then, and whatever else is its own.
public partial class HumanTask
{
	private static readonly Dictionary<int, Pastime> PASTIMES = [];

	/// <summary>What visitors do while they wait for a great event.</summary>
	private const int BOOM_ANIME = 22;

	// On the grass, with empty hands.

	/// <summary>Lying on one's front.</summary>
	public static readonly Id ID_UTSUBUSE = Make(3, static (tasks, _, seb) => tasks.AddUtsubuse(seb, 100), static f => f.LieDown());

	public void AddUtsubuse(int seb, int time) => Add(ID_UTSUBUSE, seb, time);

	/// <summary>Lying on one's back.</summary>
	public static readonly Id ID_AOMUKE = Make(
		73, static (tasks, _, seb) => tasks.AddAomuke(seb, 100), static f => f.Gather() with { Seb = Body.AOMUKE_R });

	public void AddAomuke(int seb, int time) => Add(ID_AOMUKE, seb, time);

	public static readonly Id ID_SUWARU = Make(28, static (tasks, _, seb) => tasks.AddSuwaru(seb, 100), static f => f.SitInwards(Body.SIT_U));

	public void AddSuwaru(int seb, int time) => Add(ID_SUWARU, seb, time);

	public static readonly Id ID_KYOROKYORO = Make(
		84, static (tasks, _, _) => tasks.AddKyorokyoro(), static f => f.LookAround(), static (visitor, task) => visitor.DoKyorokyoro(task));

	public void AddKyorokyoro() => Add(ID_KYOROKYORO, 0);

	/// <summary>Whatever the row shows.</summary>
	public static readonly Id ID_ANY = Make(
		89, static (tasks, anime, _) => tasks.Add(ID_ANY, anime, anime.sebChara_, 100), static f => f.SitInwards(Body.WAIT_U));

	// With what somebody has brought.

	public static readonly Id ID_CAMERA = Make(2, static (tasks, anime, seb) => tasks.AddCamera(anime, seb, 80), static f => f.TakePhoto());

	public void AddCamera(VisitAnimeData anime, int seb, int time) => Add(ID_CAMERA, anime, seb, time);

	public static readonly Id ID_SKETCH = Make(46, static (tasks, anime, seb) => tasks.AddSkcetch(anime, seb, 100), static f => f.Draw());

	public void AddSkcetch(VisitAnimeData anime, int seb, int time) => Add(ID_SKETCH, anime, seb, time);

	public static readonly Id ID_TAKOAGE = Make(
		47, static (tasks, anime, seb) => tasks.AddTakoage(anime, seb, 100),
		static f => f.Stand() with { Seb = Body.TAKOAGE_R, Dir = Dir.RIGHT });

	public void AddTakoage(VisitAnimeData anime, int seb, int time) => Add(ID_TAKOAGE, anime, seb, time);

	public static readonly Id ID_UTAU = Make(
		48, static (tasks, anime, seb) => tasks.AddUtau(anime, seb, 100), static f => f.LookRight(Body.UTAU_R));

	public void AddUtau(VisitAnimeData anime, int seb, int time) => Add(ID_UTAU, anime, seb, time);

	public static readonly Id ID_RAZICON = Make(
		50, static (tasks, anime, seb) => tasks.AddRazicon(anime, seb, 128), static f => f.StandInTheMiddle(Body.RAZICON_R),
		room: [Dir.RIGHT, Dir.UP]);

	public void AddRazicon(VisitAnimeData anime, int seb, int time) => Add(ID_RAZICON, anime, seb, time);

	public static readonly Id ID_BIRD_WATCHING = Make(
		51, static (tasks, anime, seb) => tasks.AddBirdWatch(anime, seb, 100), static f => f.LookRight(Body.BIRD_WATCHING_R));

	public void AddBirdWatch(VisitAnimeData anime, int seb, int time) => Add(ID_BIRD_WATCHING, anime, seb, time);

	/// <summary>Whoever skips a rope does so as if he watched birds.</summary>
	public static readonly Id ID_NAWATOBI = Make(
		52, static (tasks, anime, seb) => tasks.AddBirdWatch(anime, seb, 100), static f => f.StandInTheMiddle(Body.NAWATOBI_R));

	[Obsolete("Nothing in the game calls this. Who skips a rope does so as if he watched birds.")]
	public void AddNawatobi(VisitAnimeData anime, int seb, int time) => Add(ID_NAWATOBI, anime, seb, time);

	public static readonly Id ID_CATCHBOUL = Make(
		53, static (tasks, anime, seb) => tasks.AddCatchBOUL(anime, seb, 120), static f => f.PlayCatch(),
		static (visitor, task) => visitor.DoCatchBOUL(task), room: [Dir.RIGHT]);

	public void AddCatchBOUL(VisitAnimeData anime, int seb, int time) => Add(ID_CATCHBOUL, anime, seb, time);

	public static readonly Id ID_SUWATTE_NOMU = Make(
		54, static (tasks, anime, seb) => tasks.AddSuwattteNomu(anime, seb, 100), static f => f.SitInwards(Body.SIT_EAT_KATATE_U));

	public void AddSuwattteNomu(VisitAnimeData anime, int seb, int time) => Add(ID_SUWATTE_NOMU, anime, seb, time);

	public static readonly Id ID_SUWATTE_TABERU = Make(
		55, static (tasks, anime, seb) => tasks.AddSuwattteTaberu(anime, seb, 100), static f => f.SitInwards(Body.SIT_EAT_U));

	public void AddSuwattteTaberu(VisitAnimeData anime, int seb, int time) => Add(ID_SUWATTE_TABERU, anime, seb, time);

	public static readonly Id ID_SUWATTE_TABERU_KATATE = Make(
		56, static (tasks, anime, seb) => tasks.AddSuwattteTaberuKatate(anime, seb, 100), static f => f.SitInwards(Body.SIT_EAT_KATATE_U));

	public void AddSuwattteTaberuKatate(VisitAnimeData anime, int seb, int time) => Add(ID_SUWATTE_TABERU_KATATE, anime, seb, time);

	public static readonly Id ID_TENTAIKANSOKU = Make(
		27, static (tasks, anime, seb) => tasks.AddTentaikansou(anime, seb, 100), static f => f.WatchStars());

	public void AddTentaikansou(VisitAnimeData anime, int seb, int time) => Add(ID_TENTAIKANSOKU, anime, seb, time);

	// In the water.

	public static readonly Id ID_OYOGU = Make(49, static (tasks, anime, seb) => tasks.AddOyogu(anime, seb, 100), static f => f.Swim());

	public void AddOyogu(VisitAnimeData anime, int seb, int time) => Add(ID_OYOGU, anime, seb, time);

	// What leads to a find. That is taken by a task of its own, for which the group stands as these say.

	public static readonly Id ID_HORU = Make(
		24, static (tasks, _, seb) => tasks.AddHoru(seb, 80), static f => f.Dig(), static (visitor, task) => visitor.DoHoru(task));

	public void AddHoru(int seb, int time) => Add(ID_HORU, seb, time);

	public static readonly Id ID_MUSHITORI = Make(
		25, static (tasks, anime, seb) => tasks.AddMushitori(anime, seb, 120), static f => f.CatchInsects());

	public void AddMushitori(VisitAnimeData anime, int seb, int time) => Add(ID_MUSHITORI, anime, seb, time);

	public static readonly Id ID_TSURI = Make(26, static (tasks, anime, seb) => tasks.AddTsuri(anime, seb, 100), static f => f.Fish());

	public void AddTsuri(VisitAnimeData anime, int seb, int time) => Add(ID_TSURI, anime, seb, time);

	public static readonly Id ID_KUDAMONO_SYUUKAKU = Make(72, null, static f => f.Dig());

	// At a facility.

	/// <summary>Cooking has a task of its own, too.</summary>
	public static readonly Id ID_RYOURI = Make(74, null, static f => f.HaveMeal());

	/// <summary>Waiting for a great event.</summary>
	public static readonly Id ID_BOOM_WAIT = Make(
		77, static (tasks, _, _) => tasks.AddBoomWait(VisitAnimeData.data[BOOM_ANIME], Body.CAMERA_U, 100), static f => f.Wait(Body.WAIT_U));

	public void AddBoomWait(VisitAnimeData anime, int seb, int time) => Add(ID_BOOM_WAIT, anime, seb, time);

	/// <returns>null if the number isn't that of a pastime.</returns>
	internal static Pastime FindPastime(int id) => PASTIMES.GetValueOrDefault(id);

	/// <inheritdoc cref="Pastime"/>
	/// <param name="step">null for what most of them do.</param>
	private static Id Make(
		int value, Action<HumanTask, VisitAnimeData, int> queue, Func<Formation, Stance> stance, Func<Visitor, Task, bool> step = null,
		params int[] room)
	{
		Id id = Make(value);
		PASTIMES.Add(value, new Pastime(id, queue, stance, step ?? (static (visitor, task) => visitor.DoLeisure(task)), room));
		return id;
	}

	private void Add(Id id, VisitAnimeData anime, int seb, int time) => Add(id, seb, time, anime?.id_ ?? NONE);
}

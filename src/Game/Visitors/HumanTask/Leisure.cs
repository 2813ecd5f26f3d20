/*
 * Queues what visitors and animals do for a while at one place. The methods only pack their
 * arguments into a task and append it; whoever has the tasks carries them out later, frame by
 * frame. Most pastimes go through the private overload at the end, which stores animation, time
 * and row number in the order in which PastimeTask reads them. Kinds without a row store fewer
 * numbers, and those that store only a time have it in front, for TimedTask.
 */
using System;
using data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// What visitors and animals do for a while at one place. Each activity has an animation and a time in frames, and may have a
// row of the table of what visitors do.
public partial class HumanTask
{
	public void AddCamera(VisitAnimeData anime, int seb, int time) => Add(ID_CAMERA, anime, seb, time);

	public void AddMushitori(VisitAnimeData anime, int seb, int time) => Add(ID_MUSHITORI, anime, seb, time);

	public void AddTsuri(VisitAnimeData anime, int seb, int time) => Add(ID_TSURI, anime, seb, time);

	public void AddTentaikansou(VisitAnimeData anime, int seb, int time) => Add(ID_TENTAIKANSOKU, anime, seb, time);

	public void AddSkcetch(VisitAnimeData anime, int seb, int time) => Add(ID_SKETCH, anime, seb, time);

	public void AddTakoage(VisitAnimeData anime, int seb, int time) => Add(ID_TAKOAGE, anime, seb, time);

	public void AddUtau(VisitAnimeData anime, int seb, int time) => Add(ID_UTAU, anime, seb, time);

	public void AddOyogu(VisitAnimeData anime, int seb, int time) => Add(ID_OYOGU, anime, seb, time);

	public void AddRazicon(VisitAnimeData anime, int seb, int time) => Add(ID_RAZICON, anime, seb, time);

	public void AddBirdWatch(VisitAnimeData anime, int seb, int time) => Add(ID_BIRD_WATCHING, anime, seb, time);

	[Obsolete("Nothing in the game calls this.")]
	public void AddNawatobi(VisitAnimeData anime, int seb, int time) => Add(ID_NAWATOBI, anime, seb, time);

	public void AddCatchBOUL(VisitAnimeData anime, int seb, int time) => Add(ID_CATCHBOUL, anime, seb, time);

	public void AddSuwattteNomu(VisitAnimeData anime, int seb, int time) => Add(ID_SUWATTE_NOMU, anime, seb, time);

	public void AddSuwattteTaberu(VisitAnimeData anime, int seb, int time) => Add(ID_SUWATTE_TABERU, anime, seb, time);

	public void AddSuwattteTaberuKatate(VisitAnimeData anime, int seb, int time) => Add(ID_SUWATTE_TABERU_KATATE, anime, seb, time);

	/// <summary>Waits for a great event.</summary>
	public void AddBoomWait(VisitAnimeData anime, int seb, int time) => Add(ID_BOOM_WAIT, anime, seb, time);

	/// <summary>Lies on its front.</summary>
	public void AddUtsubuse(int seb, int time) => Add(ID_UTSUBUSE, seb, time);

	/// <summary>Lies on its back.</summary>
	public void AddAomuke(int seb, int time) => Add(ID_AOMUKE, seb, time);

	/// <summary>
	/// Only two numbers are stored, so PastimeTask.Anime sees a length of 2 and gives null without
	/// a search.
	/// </summary>
	public void AddHoru(int seb, int time) => Add(ID_HORU, seb, time);

	public void AddSuwaru(int seb, int time) => Add(ID_SUWARU, seb, time);

	/// <summary>
	/// Stores a single 0, so there is no time at index 1 for PastimeTask to read.
	/// </summary>
	public void AddKyorokyoro() => Add(ID_KYOROKYORO, 0);

	public void AddDoubutsuTalk(int seb, int time) => Add(ID_DOUBUTSU_TALK, seb, time);

	/// <summary>
	/// The time is at index 0 here, not at 1 as in the pastimes.
	/// </summary>
	public void AddAnimalSleep(int time) => Add(ID_ANIMAL_SLEEP, time);

	public void AddAnimalSyokuzi(int time) => Add(ID_ANIMAL_SYOKUZI, time);

	/// <summary>Harvests something that lies on the camp.</summary>
	public void AddSyuukakuItem(ItemObject obj, int time) => AddSyuukakuItem(obj.data_, time);

	/// <summary>
	/// The item's number goes into the second array, so the first holds nothing but the time.
	/// </summary>
	public void AddSyuukakuItem(ItemData item, int time) => Add(new Task(ID_SYUUKAKU_ITEM, [time], [item.id_], null, null, null));

	/// <summary>
	/// The row comes second here but is stored last: seb 5, time 100 and no row become [5, 100,
	/// NONE]. The third place is filled even then, so the length is 3.
	/// </summary>
	private void Add(Id id, VisitAnimeData anime, int seb, int time) => Add(id, seb, time, anime?.id_ ?? NONE);
}

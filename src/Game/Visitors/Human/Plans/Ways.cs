using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;
using static game.Human;
using static game.Visitor;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>The group sets out. Its members start one after the other.</summary>
internal static class Ways
{
	/// <summary>Frames that people pause before they do something and after it.</summary>
	public const int PAUSE = 10;

	/// <summary>Frames from the start of one member to that of the next.</summary>
	public const int START_INTERVAL = 5;

	/// <summary>What people do at the goal if it is no pastime: the task, from an animation.</summary>
	private static readonly Dictionary<int, Action<HumanTask, int>> ACTIVITIES = new()
	{
		[HumanTask.ID_SYUUGOU] = static (tasks, _) => tasks.AddSyuugou(10),
		[HumanTask.ID_TAKIBI_BUILD] = static (tasks, seb) => tasks.AddTakibiBuild(seb, 100),
		[HumanTask.ID_TORIDASU] = static (tasks, _) => tasks.AddToridasu(60),
		[HumanTask.ID_SYOKUZI_TSUKURU] = static (tasks, _) => tasks.AddSyokuziTsukuru(100),
		[HumanTask.ID_SYOKUZI_TABERU] = static (tasks, _) => tasks.AddSyokuziTaberu(120),
		[HumanTask.ID_TAKIBI_RANDOM] = static (tasks, _) => tasks.AddTakibiRandom(100),
		[HumanTask.ID_YOZORAWO_MIAGERU] = static (tasks, _) => tasks.AddYozorawoMiageru(100),
		[HumanTask.ID_TENT_REMOVE] = static (tasks, _) => tasks.AddTentRemove(),
		[HumanTask.ID_STAY] = static (tasks, _) => tasks.AddStay(),
		[HumanTask.ID_SYOKUZI_KAU] = static (tasks, _) => tasks.AddStay(),
	};

	/// <summary>Where those stand who talk to an animal, and where they look.</summary>
	private static readonly (int Place, int Dir)[] TALK_PLACES =
	[
		(MapChip.POS_BOTTOM_LEFT, Dir.RIGHT), (MapChip.POS_TOP_RIGHT, Dir.DOWN), (MapChip.POS_MIDDLE_LEFT, Dir.RIGHT),
		(MapChip.POS_TOP_CENTER, Dir.DOWN),
	];

	private static readonly int[] TALK_SEBS = [R.Body.MONYOMONYO_U, R.Body.CAMERA_U, R.Body.WAIT_U];

	/// <summary>Goes on with so many people at the most; the others become a group of their own.</summary>
	public static void LeaveOthers(Human guest, int num)
	{
		if (guest.group_.GetHumanNum() > num)
			guest.group_.Separate(num);
	}

	public static void GoAlone(Human guest)
	{
		if (guest.group_.Num > 1)
			guest.group_.Separate(1);
	}

	/// <summary>The group goes to a building, by bicycle if it can, and queues there.</summary>
	/// <param name="seats">The group of seats; -1 for any.</param>
	public static void GoAndUse(Human guest, Building building, int seats)
	{
		Riding.TaskRideVeheicle(guest, (MapChip)building.Mapchip);
		Facilities.TaskAddQueue(guest, building, seats, false);
	}

	/// <summary>The group goes to a cell, by bicycle if it can, and does something there.</summary>
	/// <param name="pause">Frames before and after it; -1 for none.</param>
	public static void GoAndDo(Human guest, MapChip chip, TaskId taskId, VisitAnimeData anime, int pause) =>
		GoAndDo(guest, chip, taskId, anime, pause, pause);

	/// <inheritdoc cref="GoAndDo(Human, MapChip, TaskId, VisitAnimeData, int)"/>
	public static void GoAndDo(Human guest, MapChip chip, TaskId taskId, VisitAnimeData anime, int before, int after)
	{
		Riding.TaskRideVeheicle(guest, chip);
		TaskAddRoute(guest, chip.GetCenter(), taskId, anime, true, before, after, NONE);
	}

	/// <summary>Where it spends its time: around its stay if it has one.</summary>
	public static Rect GetOutingArea(Human guest)
	{
		if (guest.home_ is { IsTentHave: true })
			return guest.home_.GetWalkRangeRect();
		Location here = guest.GetLocation();
		return apdat_.GetAroundRect(guest.map_, here.Xi, here.Yi, GameMap.RANGE_HOME, null, NONE);
	}

	/// <summary>The group walks to a point.</summary>
	/// <param name="state">In which it arrives; -1 for the same.</param>
	/// <param name="dir">Where it looks then; -1 for anywhere.</param>
	public static void TaskAddRoute(Human guest, Point pos, int state, int dir)
	{
		CommonWay way = new(guest, [.. guest.Members.Select(_ => pos)]);
		for (int i = 0; i < guest.Members.Count; i++)
		{
			HumanTask tasks = guest.Members[i].Tasks;
			tasks.AddState(STATE_NORMAL);
			tasks.AddWait((i + 1) * START_INTERVAL);
			way.Add(i);
			if (dir != NONE)
				tasks.AddDir(dir);
			if (state != NONE)
				tasks.AddState(state);
			if (state == STATE_HOME && guest.home_?.Building != null)
				tasks.AddDir(GuestDay.GetHomeDir(guest));
		}
	}

	/// <summary>The group walks to a point and does something there.</summary>
	/// <param name="taskId">What it does.</param>
	/// <param name="anime">How that looks, or null.</param>
	/// <param name="group_wait">Do they wait until all have come?</param>
	/// <param name="pre_idle_time">Frames before they begin; -1 for none.</param>
	/// <param name="post_idle_time">Frames after it; -1 for none.</param>
	/// <param name="dir">Where they look; -1 for anywhere.</param>
	public static void TaskAddRoute(
		Human guest, Point pos, TaskId taskId, VisitAnimeData anime, bool group_wait, int pre_idle_time, int post_idle_time, int dir)
	{
		int seed = AppData.Random(Dir.END);
		MapChip goal = guest.map_.GetMapChip(pos.X, pos.Y);
		bool isThere = goal == guest.Cell || goal.Building == guest.GetBuilding();
		bool isGroup = guest.Members.Count > 1;
		List<Stance> stances = [];
		foreach (Human human in guest.Members)
		{
			human.VisitFinish = false;
			human.Visit = (Building)goal.Building;
			(human.stayXi_, human.stayYi_) = (goal.Xi, goal.Yi);
			// Who has no place of his own stands where the one before him does.
			Point last = stances.Count > 0 ? stances[^1].Pos : pos;
			stances.Add(GetStance(guest, human, taskId, seed, goal, new Stance(last, NONE, dir)));
		}
		CommonWay way = new(guest, stances.ConvertAll(static stance => stance.Pos));
		for (int i = 0; i < stances.Count; i++)
		{
			Human human = guest.Members[i];
			HumanTask tasks = human.Tasks;
			if (isGroup && group_wait && !isThere)
				tasks.AddGroupReachOff();
			tasks.AddState(STATE_NORMAL);
			if (isGroup && !isThere)
				tasks.AddWait((i + 1) * START_INTERVAL);
			way.Add(i);
			if (stances[i].Dir != NONE)
				tasks.AddDir(stances[i].Dir);
			if (pre_idle_time != NONE)
				tasks.AddWait(pre_idle_time);
			if (isGroup && group_wait)
			{
				if (taskId == WorldTaskController.ID_REMOVE)
					tasks.AddVisible(false);
				tasks.AddGroupWait();
			}
			AddActivity(guest, human, taskId, anime, stances[i].Seb);
			if (post_idle_time != NONE)
				tasks.AddWait(post_idle_time);
		}
		if (taskId == HumanTask.ID_STAY || taskId == HumanTask.ID_SYOKUZI_KAU)
			(guest.VisitNodeIndex, guest.VisitAnime) = (NONE, anime);
	}

	/// <summary>How somebody of the group stands at the goal.</summary>
	/// <param name="otherwise">If the task doesn't say.</param>
	private static Stance GetStance(Human guest, Human human, TaskId taskId, int seed, MapChip goal, Stance otherwise)
	{
		if (taskId == WorldTaskController.ID_REMOVE)
			return otherwise;
		if (taskId == HumanTask.ID_DOUBUTSU_TALK)
			return GetTalkStance(guest.Members.IndexOf(human), goal, otherwise);
		if (taskId == HumanTask.ID_TENT_REMOVE)
		{
			ChipModel.GetTentRemoveHumanPosition(guest.home_.Building, human, Tents.StrikingTime(guest), out Point place, out int looks);
			return otherwise with { Pos = place, Dir = looks };
		}
		if (taskId == HumanTask.ID_SYUUKAKU_ITEM)
		{
			if (guest.SyuukakuItem == null || goal.Building == null)
				return otherwise;
			taskId = guest.SyuukakuItem.data_.VisitAmine.GetHumanTaskId();
		}
		guest.group_.GetGroupKoudouPosition(seed, taskId, goal, human, out Point pos, out int seb, out int dir);
		return new Stance(pos, seb, taskId == HumanTask.ID_BOOM_WAIT ? otherwise.Dir : dir);
	}

	/// <summary>Around an animal. Whoever comes too late stands with the last one.</summary>
	private static Stance GetTalkStance(int index, MapChip goal, Stance otherwise)
	{
		if (index < TALK_PLACES.Length)
		{
			(int place, int dir) = TALK_PLACES[index];
			otherwise = otherwise with { Pos = goal.GetCellPos(place) - new Point(0, 2, 0), Dir = dir };
		}
		return otherwise with { Seb = TALK_SEBS[AppData.Random(TALK_SEBS.Length)] };
	}

	private static void AddActivity(Human guest, Human human, TaskId taskId, VisitAnimeData anime, int seb)
	{
		HumanTask tasks = human.Tasks;
		if (taskId == WorldTaskController.ID_REMOVE)
			tasks.AddRemove();
		else if (human.type_ != TYPE_CUSTOMER)
			AddAnimalActivity(tasks);
		else if (taskId == HumanTask.ID_SYUUKAKU_ITEM)
			tasks.AddSyuukakuItem(guest.SyuukakuItem, 120);
		else if (taskId == HumanTask.ID_DOUBUTSU_TALK)
			tasks.AddDoubutsuTalk(seb, guest.type_ == TYPE_CUSTOMER ? 100 : 110);
		else if (HumanTask.FindPastime(taskId) is { } pastime)
			pastime.Queue?.Invoke(tasks, anime, seb);
		else
			ACTIVITIES.GetValueOrDefault(taskId)?.Invoke(tasks, seb);
	}

	/// <summary>Animals that come along pass the time.</summary>
	private static void AddAnimalActivity(HumanTask tasks)
	{
		switch (AppData.Random(3))
		{
			case 0:
				tasks.AddAnimalSleep(AnimalDay.ANIMAL_TIME);
				break;
			case 1:
				tasks.AddAnimalSyokuzi(AnimalDay.ANIMAL_TIME);
				break;
			default:
				tasks.AddIdle(AnimalDay.ANIMAL_TIME);
				break;
		}
	}

	/// <summary>Somewhere to pass the time, near the stay if possible; null for nowhere.</summary>
	public static MapChip FindFreeCell(Human guest) =>
		guest.map_.GetRandomMapChip(guest, GameMap.RANGE_HOME) ?? guest.map_.GetRandomMapChip(guest, 2 * guest.GetWalkRange())
		?? guest.map_.GetRandomMapChip(guest, 3 * guest.GetWalkRange());
}

using System;
using System.Collections.Generic;
using data;
using map;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// What others ask of a visitor by these names.
public partial class Human
{
	public bool TaskRideVeheicle(MapChip goal) =>
		Riding.TaskRideVeheicle(this, goal);

	public void TaskAddQueue(Building building, int group, bool syokuzikau) =>
		Facilities.TaskAddQueue(this, building, group, syokuzikau);

	public bool MakeUseBuildingCommand(bool activity) =>
		Facilities.MakeUseBuildingCommand(this, activity);

	public bool MakeUseBuildingCommand(bool activity, List<Building> blist, int ninkirandom) =>
		Facilities.MakeUseBuildingCommand(this, activity, blist, ninkirandom);

	/// <param name="force">Has no say.</param>
	public int GetTakibiIndex(bool force) =>
		Gear.GetTakibiIndex(this);

	public CustomerActionTypes GetRandomCustomerAction(CustomerActionTypes latest) =>
		ActivityChoice.GetRandomCustomerAction(this, latest);

	[Obsolete("Nothing in the game calls this.")]
	public bool ActionPre(bool clear_task) =>
		ActivityChoice.ActionPre(this, clear_task);

	public long GetTimeHirumeshi() =>
		Lunch.GetTimeHirumeshi();

	public void TaskAdd(TaskId taskId, int time) =>
		Lunch.TaskAdd(this, taskId, time);

	public void Action() =>
		Activities.Action(this);

	public Building GetNextStayBuilding(int home_kukaku_percent, int range) =>
		Goods.GetNextStayBuilding(this, home_kukaku_percent, range);

	public Building GetNextStayBuilding(List<Building> buildings) =>
		Goods.GetNextStayBuilding(this, buildings);

	public bool MakeRentalshisetsuCommand() =>
		Goods.MakeRentalshisetsuCommand(this);

	public Human GetRandomDoubutsu(int charaId) =>
		AnimalTalk.GetRandomDoubutsu(this, charaId);

	public void TaskAddRoute(Point pos, int state, int dir) =>
		Ways.TaskAddRoute(this, pos, state, dir);

	public void TaskAddRoute(
		Point pos, TaskId taskId, VisitAnimeData anime, bool group_wait, int pre_idle_time, int post_idle_time, int dir) =>
		Ways.TaskAddRoute(this, pos, taskId, anime, group_wait, pre_idle_time, post_idle_time, dir);

	public ChipModel GetTent() =>
		Gear.GetTent(this);

	public int GetTentIndex() =>
		Gear.GetTentIndex(this);

	public void TaskAddTentBuild() =>
		Tents.TaskAddTentBuild(this);

	/// <param name="force">Has no say.</param>
	public void BuildSoubiEquipment(bool force) =>
		Gear.BuildSoubiEquipment(this);
}

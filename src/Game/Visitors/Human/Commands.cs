/*
 * Gives a visitor methods that only pass the call on to static classes such as Riding, Facilities,
 * Goods and Ways, mostly with the visitor as first argument. No rule and no state lives here, so
 * behaviour is changed in those classes, and a signature changed there has to be followed here.
 */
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
	/// <summary>
	/// UseEquipment and GoToStay call this before they add the queue or the route, and go on
	/// whatever it returns. Keep that order in new callers.
	/// </summary>
	public bool TaskRideVeheicle(MapChip goal) =>
		Riding.TaskRideVeheicle(this, goal);

	/// <summary>
	/// UseEquipment passes NONE as the group, GoToReception passes 0.
	/// </summary>
	[Obsolete("Nothing in the game calls this. Facilities.TaskAddQueue does it.")]
	public void TaskAddQueue(Building building, int group, bool syokuzikau) =>
		Facilities.TaskAddQueue(this, building, group, syokuzikau);

	[Obsolete("Nothing in the game calls this. Facilities.MakeUseBuildingCommand does it.")]
	public bool MakeUseBuildingCommand(bool activity) =>
		Facilities.MakeUseBuildingCommand(this, activity);

	/// <summary>
	/// Here the caller supplies the buildings and ninkirandom; the shorter overload leaves both to
	/// Facilities.
	/// </summary>
	[Obsolete("Nothing in the game calls this. Facilities.MakeUseBuildingCommand does it.")]
	public bool MakeUseBuildingCommand(bool activity, List<Building> blist, int ninkirandom) =>
		Facilities.MakeUseBuildingCommand(this, activity, blist, ninkirandom);

	/// <param name="force">Has no say.</param>
	[Obsolete("Nothing in the game calls this. Gear.GetTakibiIndex does it.")]
	public int GetTakibiIndex(bool force) =>
		Gear.GetTakibiIndex(this);

	[Obsolete("Nothing in the game calls this. ActivityChoice.GetRandomCustomerAction does it.")]
	public CustomerActionTypes GetRandomCustomerAction(CustomerActionTypes latest) =>
		ActivityChoice.GetRandomCustomerAction(this, latest);

	/// <summary>
	/// The visitor isn't passed on, so the answer can't depend on who is asked.
	/// </summary>
	[Obsolete("Nothing in the game calls this. Lunch.GetTimeHirumeshi does it.")]
	public long GetTimeHirumeshi() =>
		Lunch.GetTimeHirumeshi();

	[Obsolete("Nothing in the game calls this. Lunch.TaskAdd does it.")]
	public void TaskAdd(TaskId taskId, int time) =>
		Lunch.TaskAdd(this, taskId, time);

	[Obsolete("Nothing in the game calls this. Activities.Action does it.")]
	public void Action() =>
		Activities.Action(this);

	/// <summary>
	/// Passes a percentage and a range, where the next overload passes a ready list of buildings.
	/// </summary>
	[Obsolete("Nothing in the game calls this. Goods.GetNextStayBuilding does it.")]
	public Building GetNextStayBuilding(int home_kukaku_percent, int range) =>
		Goods.GetNextStayBuilding(this, home_kukaku_percent, range);

	[Obsolete("Nothing in the game calls this. Goods.GetNextStayBuilding does it.")]
	public Building GetNextStayBuilding(List<Building> buildings) =>
		Goods.GetNextStayBuilding(this, buildings);

	[Obsolete("Nothing in the game calls this. Goods.MakeRentalshisetsuCommand does it.")]
	public bool MakeRentalshisetsuCommand() =>
		Goods.MakeRentalshisetsuCommand(this);

	[Obsolete("Nothing in the game calls this. AnimalTalk.GetRandomDoubutsu does it.")]
	public Human GetRandomDoubutsu(int charaId) =>
		AnimalTalk.GetRandomDoubutsu(this, charaId);

	/// <summary>
	/// For a walk that goes with a state: a group on its way to pitch its tent passes STATE_HOME,
	/// and NONE because it asks for no direction.
	/// </summary>
	public void TaskAddRoute(Point pos, int state, int dir) =>
		Ways.TaskAddRoute(this, pos, state, dir);

	/// <summary>
	/// For a walk that goes with a task and an animation instead of a state. Three ints stand in a
	/// row at the end, idle time before, idle time after and direction, so swapped ones still
	/// compile.
	/// </summary>
	public void TaskAddRoute(
		Point pos, TaskId taskId, VisitAnimeData anime, bool group_wait, int pre_idle_time, int post_idle_time, int dir) =>
		Ways.TaskAddRoute(this, pos, taskId, anime, group_wait, pre_idle_time, post_idle_time, dir);

	/// <summary>
	/// Callers have to expect null: GoToReception then lets a day visitor go on without a site.
	/// </summary>
	[Obsolete("Nothing in the game calls this. Gear.GetTent does it.")]
	public ChipModel GetTent() =>
		Gear.GetTent(this);

	[Obsolete("Nothing in the game calls this. Gear.GetTentIndex does it.")]
	public int GetTentIndex() =>
		Gear.GetTentIndex(this);

	[Obsolete("Nothing in the game calls this. Tents.TaskAddTentBuild does it.")]
	public void TaskAddTentBuild() =>
		Tents.TaskAddTentBuild(this);

	/// <param name="force">Has no say.</param>
	[Obsolete("Nothing in the game calls this. Gear.BuildSoubiEquipment does it.")]
	public void BuildSoubiEquipment(bool force) =>
		Gear.BuildSoubiEquipment(this);
}

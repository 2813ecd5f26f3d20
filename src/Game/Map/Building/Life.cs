using System;
using System.Collections.Generic;
using data;
using game;
using ui;
using zorva.framework.map;
using zorva.vessa.type;

namespace map;

// How it comes, changes and goes.
public partial class Building
{
	/// <summary>Registers and counters have one of so many clerks.</summary>
	private const int CLERKS = 3;

	// How much higher its balloons are.
	private const int BALLOON_HEIGHT = 25;
	private const int REGISTER_BALLOON_HEIGHT = 30;

	// Updates for which it still shows that it was just built, or is just being removed.
	public int BuildEffectTime { get; set; }
	public int RemoveEffectTime { get; set; }

	public override void Init(ZvMap map, int xi, int yi)
	{
		base.Init(map, xi, yi);
		combinations_ = [];
	}

	public override void OnUpdate()
	{
		if (map_.IsShop)
			ShowStock();
		UpdateTent();
		if (BuildEffectTime > 0)
			BuildEffectTime--;
		// The last picture stays until it is gone.
		if (RemoveEffectTime > 1)
			RemoveEffectTime--;
		UpdateRoad();
	}

	public override void OnBuildEnd()
	{
		if (Model == null)
			return;
		ShowClerk();
		ClearCacheValue();
		if (map_.IsUpdating)
			return;
		if (!Model.IsCampChipModel())
		{
			UpdateCombinations();
			map_.ClearCacheValue();
			map_.UpdateBrightness();
		}
		else if (Model is { type_: ChipModel.TYPE_CAMP_YOUHIN, lightPointColor_: not 0 } && StayTime.IsNight)
			map_.UpdateBrightness();
		SetZaiko(GetZaikoMax());
	}

	/// <summary>Whoever uses it or is on his way to it chooses anew. Those who live there come along.</summary>
	public override void OnReplaceEnd()
	{
		ShowClerk();
		foreach (Visitor visitor in Array.FindAll(map_.World.GetObjects<Visitor>(), visitor => visitor.Visit == this))
			if (visitor is not Human { MyHome: { } home } || home.Building != this)
				visitor.Stop();
		map_.ClearCacheValue();
	}

	/// <summary>Whoever lives there or is there leaves the camp, unless the map only puts something else in its place.</summary>
	public override void OnDestructEnd()
	{
		map_.buildings_.Remove(this);
		if (map_.IsUpdating)
			return;
		List<Building> around = GetAroundBuilding(CombinationData.RANGE);
		List<Human> guests = StopGuests();
		GetHome()?.Dispose();
		foreach (Human guest in guests)
			guest.ReturnExit(true, true);
		StopCustomers();
		if (Model == null || Model.IsCampChipModel())
			return;
		foreach (Building b in around)
			if (b != this)
				b.FindCombinations(null, false, this);
		if (map_.GetItemObject(xi_, yi_) is { Type: ItemData.TYPE_SYUUKAKU } harvest)
			map_.RemoveItemObject(harvest);
		map_.ClearCacheValue(this);
		map_.UpdateBrightness();
	}

	public override PointF GetFukidashiPosition()
	{
		PointF pos = base.GetFukidashiPosition();
		return pos with { H = pos.H + (ModelId == ChipModel.ID_REGI ? REGISTER_BALLOON_HEIGHT : BALLOON_HEIGHT) };
	}

	public void StartBuildEffect() => BuildEffectTime = GetBuildEffectTime();

	public void StartRemoveEffect() => RemoveEffectTime = GetBuildEffectTime();

	public int GetBuildEffectTime() => Model.GetBuildEffectTime();

	/// <summary>Whoever wants to visit it has to get there. On the camp it complains when nobody can, unless it says something else.</summary>
	private void UpdateRoad()
	{
		michiganai_ = Model.IsVisit() && !Model.IsCampChipModel() && map_.CheckLot2(xi_, yi_) && !map_.Way[yi_][xi_];
		if (map_.IsShop)
			return;
		if (michiganai_ && FukidashiObject == null)
			SetFukidashi(Fukidashi.MICHIGANAI, -1, 0, null);
		else if (!michiganai_ && FukidashiObject?.balloonId_ == Fukidashi.MICHIGANAI)
			FukidashiObject = null;
	}

	/// <summary>Registers and counters show one of their clerks, who is at rest, and nobody while the shop is closed.</summary>
	internal void ShowClerk()
	{
		if (Model.type_ is not (ChipModel.TYPE_REZI or ChipModel.TYPE_SERVICE_COUNTER))
			return;
		for (int i = 0; i < Objects.Count; i++)
			(Objects[i].Show, Objects[i].Frame) = (i == reziId_ && !apdat_.closeShop_, 0);
	}

	/// <summary>Tells everybody to stop who lives there, is on his way there, or has reserved its site.</summary>
	private List<Human> StopGuests()
	{
		// A group that loses a piece of its gear goes on without it.
		Home home = map_.HomeList.Find(home => home.Equipments.Contains(this));
		home?.Equipments.Remove(this);
		if (home?.Equipments.Count == 0)
			home.ChangeEquipState(Home.EQUIP_STATE_DONT_CONSTRUCT);
		if (Model?.type_ == ChipModel.TYPE_RENTAL_SHISETSU)
			return [];
		Kukaku plot = GetKukaku();
		List<Human> guests = [];
		foreach (Human human in apdat_.world_.GetObjects<Human>())
		{
			if (home != null && human.MyHome == home || !IsGuest(human, plot))
				continue;
			human.Stop();
			guests.Add(human);
		}
		return guests;
	}

	private bool IsGuest(Human human, Kukaku plot) => human.Visit == this || human.MyHome?.Building == this
		|| plot?.ReserveGroup != null && plot.ReserveGroup == human.group_;

	/// <summary>Customers of the shop go elsewhere.</summary>
	private void StopCustomers()
	{
		foreach (Human2 customer in apdat_.worldShop_.GetObjects<Human2>())
			if (customer.Visit == this)
				customer.Stop();
	}
}

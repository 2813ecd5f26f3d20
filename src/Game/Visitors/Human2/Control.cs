using System;
using System.Collections.Generic;
using data;
using map;
using map.effect;
using ui;
using zorva.framework.util;
using zorva.vessa.type;

namespace game;

// What a customer of the shop does next, and what he spends.
public partial class Human2
{
	/// <summary>How many cells the next place may be away to which goods lead.</summary>
	private const int NEXT_RANGE = 5;

	/// <summary>Frames between two sums that are shown.</summary>
	private const int SUM_INTERVAL = 10;

	// How probable a register is, with nobody there and at least, and how much less by each customer.
	private const int REGISTER_WEIGHT = 100;
	private const int REGISTER_WEIGHT_MIN = 10;
	private const int REGISTER_WEIGHT_CUSTOMER = 15;

	/// <summary>Has it done enough, or is it too late for more?</summary>
	private bool IsDone => StayTime.IsNight || actionNum_ >= actionNumLimit_;

	protected override bool IsDeciding => type_ == TYPE_CUSTOMER;

	/// <summary>Chooses a building and goes there. Whoever finds nothing leaves.</summary>
	public void Action()
	{
		if (IsCustomer() && IsDone)
			ReturnExit(true, false);
		else if (GetNextStayBuilding(NEXT_RANGE) is { } next)
			TaskAddQueue(next, 0);
		else
		{
			actionNum_++;
			ClearSyouhin();
			if (!MakeUseBuildingCommand())
				ReturnExit(true, false);
		}
	}

	/// <summary>Leaves the shop. With something in the basket it goes to a register first.</summary>
	/// <param name="clearTask">Does it give up what it has to do?</param>
	/// <param name="on_destruct">Has no say.</param>
	public override void ReturnExit(bool clearTask, bool on_destruct)
	{
		timeCheckIn_ = NONE;
		actionNum_ = ACTIONS_DONE;
		ChangeState(STATE_NORMAL);
		if (clearTask)
			ClearTask();
		ClearSyouhin();
		EndVisit();
		if (IsCustomer() && (flag_ & FLAG_REZI) == 0 && kago_.Count > 0 && ChooseRegister() is { } register)
			GoToRegister(register);
		else
			GoToExit();
	}

	/// <summary>Drops everything and leaves.</summary>
	/// <param name="state">Has no say.</param>
	/// <param name="syuugou">Has no say.</param>
	[Obsolete("Nothing in the game calls this. Customers leave by ReturnExit.")]
	public void ReturnHome(int state, bool syuugou) => ReturnExit(true, false);

	/// <summary>Books payments of one price each, and shows a sum for each.</summary>
	/// <param name="money">The price.</param>
	/// <param name="num">How many.</param>
	[Obsolete("Nothing in the game calls this. Customers pay in Human2/Paying.cs.")]
	public void AddMoney(int money, int num)
	{
		apdat_.AddMoney((long)money * num);
		apdat_.AddUriage((long)money * num);
		PointF pos = GetSumPosition(0);
		for (int i = 0; i < num; i++)
			MyEffectShop.AddSurplus(pos.X, pos.Y, pos.H, money, i * SUM_INTERVAL);
	}

	/// <summary>Does nothing for free.</summary>
	/// <returns>The price.</returns>
	/// <inheritdoc cref="AddMoney"/>
	[Obsolete("Nothing in the game calls this. Customers pay in Human2/Paying.cs.")]
	public int PayMoney(int money, int num)
	{
		if (money > 0)
			AddMoney(money, num);
		return money;
	}

	protected override void Decide()
	{
		if (IsCustomer() ? IsDone : IsExit())
			ReturnExit(true, false);
		else
			Action();
	}

	protected override bool Step()
	{
		OpenShopDoor();
		return base.Step();
	}

	/// <summary>Where a sum appears above its head, and above what it says.</summary>
	/// <param name="height">How much higher still.</param>
	private PointF GetSumPosition(int height)
	{
		PointF pos = GetFukidashiPosition();
		return pos with { H = pos.H + height + (FukidashiObject == null ? 0 : FUKIDASHI_HEIGHT) };
	}

	private void GoToExit()
	{
		entered_ = false;
		flag_ |= FLAG_EXIT;
		Location here = GetLocation();
		// Without any exit it disappears where it is.
		if (map_.GetNearBuilding(here.Xi, here.Yi, ChipModel.ID_DEIRIGUCHI) is { } exit)
			TaskAddRoute(exit.GetCenter(), NONE, NONE);
		Tasks.AddRemove();
	}

	private void GoToRegister(Building register)
	{
		flag_ |= FLAG_REZI;
		Tasks.AddState(STATE_NORMAL);
		int dir = GoAndQueue(register, 0);
		Tasks.AddDir(dir);
		Tasks.AddReziCustomer();
	}

	/// <summary>Mostly one where few others are. Null without any.</summary>
	private Building ChooseRegister()
	{
		List<Building> registers = map_.GetBuildingList2(ChipModel.TYPE_REZI);
		int choice = ZvUtil.RandomChoice(registers.ConvertAll(register =>
			int.Max(REGISTER_WEIGHT - REGISTER_WEIGHT_CUSTOMER * CountCustomers(register), REGISTER_WEIGHT_MIN)));
		return choice == NONE ? null : registers[choice];
	}

	/// <summary>How many use a building, or are on their way to it.</summary>
	private int CountCustomers(Building building)
	{
		int count = 0;
		foreach (Human2 other in World.GetObjects<Human2>())
			if (other.Visit == building)
				count++;
		return count;
	}

	private void OpenShopDoor()
	{
		if (Cell?.Model is { id_: ChipModel.ID_MISE_IRIGUCHI } or { type_: ChipModel.TYPE_ZIDOU_DOOR })
			map_.ZidouDoor();
	}
}

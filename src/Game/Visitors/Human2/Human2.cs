using System;
using System.Collections.Generic;
using data;
using map;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace game;

/// <summary>
/// A customer of the shop. He goes from shelf to shelf and fills his basket, then pays at a register and leaves. Whoever is no
/// customer only walks about.
/// </summary>
public partial class Human2 : Visitor
{
	public const int FLAG_REZI = 1 << 12; // sent to a register
	public const int FLAG_REZI_FINISH = 1 << 13; // paid
	public const int FLAG_SC = 1 << 14; // was at a service counter, or queues there

	// How much somebody does before he leaves. Who came during a fever does more.
	private const int ACTIONS = 3;
	private const int FEVER_ACTIONS = 10;

	/// <summary>Customers go everywhere in the shop.</summary>
	private const int WALK_RANGE = 99;

	/// <summary>Its place in the line at the building that it visits: 0 at the front, -1 for none.</summary>
	public int queueIndex_ = NONE;

	// Kept in saves.
	public int lodgingDaysMax_;
	public int lodgingDays_;

	/// <summary>What lies in its basket.</summary>
	public List<Character.Kounyuu> kago_ = [];

	/// <summary>For somebody who is loaded.</summary>
	public Human2(GameMap map)
		: base(map, static (customer, method) => new HumanTask(customer, method))
	{
	}

	public Human2(GameMap map, int type, int charaIndex)
		: this(map)
	{
		type_ = type;
		characterIndex_ = charaIndex;
		actionNumLimit_ = apdat_.IsFever() ? FEVER_ACTIONS : ACTIONS;
	}

	/// <summary>There are no groups in the shop.</summary>
	public override bool IsGroupOwner => true;

	public override bool IsCustomer() => GetCharacter()?.IsCustomer() ?? false;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsResident() => GetCharacter()?.IsResident() ?? false;

	public new bool Visible() => visible_;

	[Obsolete("Nothing in the game calls this.")]
	public int GetWalkRange() => WALK_RANGE;

	public override float GetMoveSpeed()
	{
		float speed = GetCharacter()?.moveSpeed_ is > 0 and var own ? own : base.GetMoveSpeed();
		return speed * HUMAN_SPEED / 100 * (apdat_.IsFever() ? 2 : 1);
	}

	public override void ClearTask() => task_.Clear();

	public override void ClearQueue()
	{
		base.ClearQueue();
		queueIndex_ = NONE;
	}

	/// <summary>Has it leave a building that is removed. If that was its register, it looks for another one.</summary>
	public override void ClearVisit()
	{
		LeaveVisit();
		if ((flag_ & FLAG_REZI_FINISH) == 0)
			flag_ &= ~FLAG_REZI;
	}

	protected override void LetGo()
	{
		ClearQueue();
		ClearVisit();
	}

	public void ClearSyouhin() => syouhin_.Clear();

	[Obsolete("Nothing in the game calls this.")]
	public void TaskAdd(Id taskId, int time)
	{
		if (taskId == WorldTaskController.ID_WAIT)
			Tasks.AddWait(time);
	}

	/// <summary>Walks to a point.</summary>
	/// <param name="state">In which it arrives; -1 for the same.</param>
	/// <param name="dir">Where it looks then; -1 for anywhere.</param>
	public void TaskAddRoute(Point pos, int state, int dir)
	{
		Tasks.AddState(STATE_NORMAL);
		Tasks.AddRoute(pos, true);
		if (dir != NONE)
			Tasks.AddDir(dir);
		if (state != NONE)
			Tasks.AddState(state);
	}

	private void EndVisit()
	{
		ClearQueue();
		LeaveVisit();
	}
}

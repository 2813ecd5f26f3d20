using System;
using System.Collections.Generic;
using data;
using map;
using ui;

namespace game;

/// <summary>
/// Somebody on the camp: a guest, an animal or a vehicle. Whoever has nothing to do plans what comes next
/// (<see cref="Decide"/>): that fills his queue of tasks, which <see cref="Visitor.DoTask"/> then does frame by frame.
/// </summary>
public partial class Human : Visitor
{
	/// <summary>How many cells those go about who have no stay.</summary>
	private const int DEFAULT_WALK_RANGE = 10;

	/// <summary>How many were drawn in this frame.</summary>
	public static int DRAW_COUNTER;

	public Home home_;
	public HumanGroup group_;

	/// <summary>What it has come in or rides; null for nothing.</summary>
	public VehicleData vehicle_;

	/// <summary>Whom it talks to, who has this one in turn.</summary>
	public Human target_;

	/// <summary>Whom it rides, or who rides it.</summary>
	public Human rideTarget_;

	public CustomerActionTypes lastActionType_;

	/// <summary>The equipment that the group has brought.</summary>
	public List<ChipModel> soubi_ = [];
	public BoushiData boushi_;
	public KabanData kaban_;

	/// <summary>Shall the map take it out of its group and send it away?</summary>
	public bool removeCheck_;

	/// <summary>For somebody who is loaded.</summary>
	public Human(GameMap map)
		: base(map, static (human, method) => new HumanTask(human, method))
	{
	}

	/// <summary>For a new arrival.</summary>
	/// <param name="type">One of <c>TYPE_*</c>.</param>
	/// <param name="syoutai">Has the camp invited him?</param>
	public Human(GameMap map, int type, int charaIndex, bool syoutai)
		: this(map)
	{
		characterIndex_ = charaIndex;
		type_ = type;
		vehicle_ = VehicleData.Find(GetCharacter()?.vehicleId_ ?? NONE);
		if (type == TYPE_ANIMAL && !syoutai)
			UopdateDoubutsuTime();
		boushi_ = BoushiData.data[0];
		kaban_ = KabanData.data[0];
		actionNumLimit_ = AppData.Random(3) + 3;
	}

	public Home MyHome { get => home_; set => home_ = value; }

	/// <summary>What it harvests.</summary>
	public ItemObject SyuukakuItem { get; set; }

	public Human GroupOwner => group_.Owner;
	public override bool IsGroupOwner => group_?.IsOwner(this) ?? false;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsGroupKoudou => group_.IsGroupKoudou();

	/// <summary>What it is or has come in.</summary>
	public VehicleData GetVehicleData() => type_ == TYPE_NORIMONO ? VehicleData.data[GetCharacter().vehicleId_] : vehicle_;

	/// <summary>Does it pay? The group of an invited guest does, whoever they are.</summary>
	public override bool IsCustomer() => GetCharacter() is { } character && (character.IsCustomer() || IsInvited);

	/// <summary>How many cells it goes away from its stay.</summary>
	public int GetWalkRange() =>
		Cell?.Model?.id_ == ChipModel.ID_DEIRIGUCHI ? GameMap.RANGE_HOME : home_?.GetWalkRange() ?? DEFAULT_WALK_RANGE;
}

using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.framework.map.objects;
using zorva.vessa.ui;

namespace game;

/// <summary>
/// Somebody on the camp: a guest, an animal or a vehicle. Whoever has nothing to do plans what comes next
/// (<see cref="OnControl"/>): that fills his queue of tasks, which <see cref="DoTask"/> then does frame by frame.
/// </summary>
public partial class Human : MapObject
{
	private const int NONE = -1;

	/// <summary>How many cells those go about who have no stay.</summary>
	private const int DEFAULT_WALK_RANGE = 10;

	/// <summary>How many were drawn in this frame.</summary>
	public static int DRAW_COUNTER;

	/// <summary>The row of <see cref="Character"/>; -1 for none.</summary>
	public int characterIndex_;

	/// <summary>One of <c>TYPE_*</c>.</summary>
	public int type_;

	// Kept in saves.
	public float vx_;
	public float vy_;

	/// <summary>Frames since its state changed.</summary>
	public int frame_;

	/// <summary>Frames that it has been walking.</summary>
	public int moveFrame_;

	/// <summary>Any of <c>FLAG_*</c>.</summary>
	public int flag_;

	/// <summary>One of <c>STATE_*</c>.</summary>
	public int state_;
	public bool visible_ = true;

	/// <summary>From 1 up it appears, from -1 down it disappears.</summary>
	public int fade_;

	// How it was drawn last.
	public int lastRenderSeb_ = NONE;
	public int lastRenderFrame_;

	/// <summary>When its group came, and for an animal when its day began; -1 for not yet.</summary>
	public long timeCheckIn_ = NONE;

	/// <summary>Is its group received?</summary>
	public bool entered_;

	/// <summary>What it carries.</summary>
	public List<Syouhin> syouhin_ = [];
	public Home home_;
	public HumanGroup group_;

	/// <summary>What it has come in or rides; null for nothing.</summary>
	public VehicleData vehicle_;

	/// <summary>Whom it talks to, who has this one in turn.</summary>
	public Human target_;

	/// <summary>Whom it rides, or who rides it.</summary>
	public Human rideTarget_;

	/// <summary>How much it has done, and how much a day visitor without a tent does.</summary>
	public int actionNum_;
	public int actionNumLimit_;
	public CustomerActionTypes lastActionType_;
	public Building lastVisit_;

	/// <summary>The cell to which it was sent last. Others keep away from there.</summary>
	public int stayXi_;
	public int stayYi_;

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

	/// <summary>Where it is or goes to; null for nowhere.</summary>
	public Building Visit { get; set; }

	/// <summary>What it does there.</summary>
	public VisitAnimeData VisitAnime { get; set; }

	/// <summary>Its seat there, in a group of seats; -1 for none.</summary>
	public int VisitGroupIndex { get; set; }
	public int VisitNodeIndex { get; set; }
	public bool VisitFinish { get; set; }

	/// <summary>Has it come to the meeting point of its group?</summary>
	public bool Reach { get; set; }
	public Home MyHome { get => home_; set => home_ = value; }

	/// <summary>What it harvests.</summary>
	public ItemObject SyuukakuItem { get; set; }

	public GameMap map_ => (GameMap)Map;
	public Human GroupOwner => group_.Owner;
	public bool IsGroupOwner => group_?.IsOwner(this) ?? false;
	public bool IsGroupKoudou => group_.IsGroupKoudou();

	/// <summary>What it has to do.</summary>
	public HumanTask Tasks => (HumanTask)task_;

	private static AppData apdat_ => AppData.GetInstance();

	/// <summary>The cell under it.</summary>
	private MapChip Cell => (MapChip)GetMapchip();

	/// <summary>Null for none.</summary>
	public Character GetCharacter() => Character.Find(characterIndex_);

	/// <summary>What it is or has come in.</summary>
	public VehicleData GetVehicleData() => type_ == TYPE_NORIMONO ? VehicleData.data[GetCharacter().vehicleId_] : vehicle_;

	public ResourceManager GetResource() => null;

	/// <summary>Does it pay? The group of an invited guest does, whoever they are.</summary>
	public bool IsCustomer() => GetCharacter() is { } character && (character.IsCustomer() || IsInvited);

	/// <summary>How many cells it goes away from its stay.</summary>
	public int GetWalkRange() =>
		Cell?.Model?.id_ == ChipModel.ID_DEIRIGUCHI ? GameMap.RANGE_HOME : home_?.GetWalkRange() ?? DEFAULT_WALK_RANGE;
}

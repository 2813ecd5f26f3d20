using System;
using System.Collections.Generic;
using data;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>How one member of a group stands on a cell while all of them do the same.</summary>
internal sealed partial class Formation
{
	/// <summary>For what is no pastime.</summary>
	private static readonly Dictionary<int, Func<Formation, Stance>> STANCES = new()
	{
		[HumanTask.ID_TAKIBI_BUILD] = static f => f.At(GetTakibiSpot(f.partyIndex_)),
		[HumanTask.ID_TAKIBI_RANDOM] = static f => f.At(GetTakibiSpot(f.partyIndex_)) with { Seb = Body.WALK_U },
		[HumanTask.ID_SYUUGOU] = static f => f.Gather(),
		[HumanTask.ID_YOZORAWO_MIAGERU] = static f => f.Gather() with { Seb = Body.AOMUKE_R },
		[HumanTask.ID_SYOKUZI_TSUKURU] = static f => f.HaveMeal(),
		[HumanTask.ID_SYOKUZI_TABERU] = static f => f.HaveMeal(),
		[HumanTask.ID_TORIDASU] = static f => f.TakeOut(),
	};

	/// <summary>Around the middle of a cell, looking inwards.</summary>
	private static readonly (int Place, int Dir)[] RANDOM_POS =
	[
		(MapChip.POS_TOP_CENTER, Dir.DOWN), (MapChip.POS_MIDDLE_LEFT, Dir.RIGHT), (MapChip.POS_MIDDLE_RIGHT, Dir.LEFT),
		(MapChip.POS_BOTTOM_CENTER, Dir.UP),
	];

	private readonly HumanGroup group_;
	private readonly int seed_;
	private readonly MapChip chip_;
	private readonly Human human_;

	/// <summary>Which of his group he is, and which of the whole party.</summary>
	private readonly int index_;
	private readonly int partyIndex_;

	/// <param name="seed">From 0 to 3, the same for the whole group.</param>
	public Formation(HumanGroup group, int seed, MapChip chip, Human human)
	{
		(group_, seed_, chip_, human_) = (group, seed, chip, human);
		index_ = group.Humans.IndexOf(human);
		partyIndex_ = group.GetIndex(human);
	}

	private bool IsAlone => group_.Num < 2;

	public Stance GetStance(TaskId taskId)
	{
		Func<Formation, Stance> stance = HumanTask.FindPastime(taskId)?.Stance ?? STANCES.GetValueOrDefault(taskId);
		return stance?.Invoke(this) ?? Wait(Body.WAIT_U);
	}

	/// <summary>Where somebody of a party looks by the campfire.</summary>
	public static int GetTakibiDir(int partyIndex) => GetTakibiSpot(partyIndex).Dir;

	private static Spot GetTakibiSpot(int partyIndex) => TAKIBI_INFO[partyIndex % TAKIBI_INFO.Length];

	private static Spot GetCameraSpot(int dir, int index) => CAMERA_INFO[dir][index % CAMERA_INFO[dir].Length];

	private Stance At(Spot spot) => new(new Point(chip_.X + spot.X, chip_.Y + spot.Y, 0), spot.Seb, spot.Dir);

	public Stance Stand() => Stand(index_);

	private Stance Stand(int place) => new(chip_.GetCellPos(place % MapChip.POS.Length), Body.WAIT_U, seed_);

	public Stance LookAround() => Stand(seed_ + index_);

	public Stance Draw() => Stand() with { Seb = BodySet.GetSeb(Body.SKETCH_U, seed_) };

	public Stance StandInTheMiddle(int seb) => new(chip_.GetCenter(), seb, Dir.RIGHT);

	/// <summary>Looks anywhere.</summary>
	public Stance Wait(int seb)
	{
		int dir = AppData.Random(Dir.END);
		return Stand() with { Seb = BodySet.GetSeb(seb, dir), Dir = dir };
	}

	/// <summary>Only the leader does it.</summary>
	private Stance LetOthers(int seb, Stance stance) => group_.IsOwner(human_) ? stance : stance with { Seb = seb };

	/// <summary>Takes a place of the building on the cell, in the group of places that he has.</summary>
	/// <param name="otherwise">If there is none.</param>
	private Stance TakeSeat(int index, Stance otherwise)
	{
		if (chip_.Building is not { } building || building.GetUsageNodeNum(human_.VisitGroupIndex) is not (> 0 and var seats))
			return otherwise;
		human_.VisitNodeIndex = index % seats;
		building.GetUsagePosition(human_.VisitGroupIndex, human_.VisitNodeIndex, out Point pos, out int dir);
		return otherwise with { Pos = pos, Dir = dir };
	}

	public Stance TakePhoto()
	{
		if (IsAlone)
			return Stand() with { Seb = BodySet.GetSeb(Body.CAMERA_U, seed_) };
		Stance stance = At(GetCameraSpot(seed_, index_));
		return stance with { Seb = stance.Seb + stance.Dir };
	}

	public Stance LieDown()
	{
		if (IsAlone)
			return Stand() with { Seb = Body.UTSUBUSE_R };
		Spot[] pair = UTUBUSE_INFO[seed_];
		return At(group_.Num > pair.Length ? GetCameraSpot(seed_, index_) : pair[index_]);
	}

	public Stance Dig()
	{
		if (chip_.Building == null)
			human_.VisitNodeIndex = 0;
		return LetOthers(Body.SIT_U, TakeSeat(index_, Stand()));
	}

	public Stance Fish() => TakeSeat(index_, Stand());

	public Stance CatchInsects() => LetOthers(Body.SIT_U, chip_.Building?.ModelId == ChipModel.ID_MUSITORI
		? TakeSeat(index_, Stand())
		: IsAlone ? Stand() : At(GetCameraSpot(seed_, index_)) with { Seb = Body.MUSHITORI_R });

	public Stance Swim() => Stand(MapChip.POS_MIDDLE_CENTER + index_) with { Seb = Body.UKIWA_R, Dir = Dir.RIGHT };

	/// <summary>The leader has the telescope, the others sit behind him.</summary>
	public Stance WatchStars()
	{
		bool right = group_.Owner.dir_ is Dir.UP or Dir.RIGHT;
		Point pos = chip_.GetCellPos(MapChip.POS_BOTTOM_CENTER);
		if (group_.IsOwner(human_))
			return right ? new Stance(pos, Body.TENTAI_KANSOKU_U, Dir.UP) : new Stance(pos, Body.TENTAI_KANSOKU_L, Dir.LEFT);
		return right
			? new Stance(pos + new Point(-6, -3, 0), Body.SIT_U, Dir.UP)
			: new Stance(pos + new Point(6, -3, 0), Body.SIT_L, Dir.LEFT);
	}

	public Stance SitInwards(int seb)
	{
		(int place, int dir) = RANDOM_POS[index_ % RANDOM_POS.Length];
		return new Stance(chip_.GetCellPos(place), BodySet.GetSeb(seb, dir), dir);
	}

	public Stance LookRight(int seb) =>
		(IsAlone ? Stand() : At(GetCameraSpot(Dir.RIGHT, index_))) with { Seb = seb, Dir = Dir.RIGHT };

	/// <summary>Can people go about on it?</summary>
	public static bool IsOpen(ChipModel ground) => ground.Check(ChipModel.FLAG_WALK) && ground.Check(ChipModel.FLAG_GROUND);

	/// <summary>The leader throws, the second catches on the next cell, if there is room.</summary>
	public Stance PlayCatch()
	{
		if (chip_.GetTonari(Dir.RIGHT) is not { } next || !IsOpen(next.Model))
			return Wait(Body.SIT_U);
		return index_ == 1
			? new Stance(next.GetCenter(), Body.CATCH_L, Dir.LEFT)
			: new Stance(chip_.GetCenter(), Body.NAGERU_R, Dir.RIGHT);
	}

	/// <summary>Around a campfire, or as for a photo if they are too many for that.</summary>
	public Stance Gather() => At(IsTooMany ? GetCameraSpot(Dir.UP, partyIndex_) : GetTakibiSpot(partyIndex_));

	private bool IsTooMany => group_.Num > TAKIBI_INFO.Length || partyIndex_ >= TAKIBI_INFO.Length;

	public Stance HaveMeal()
	{
		Stance stance = IsTooMany ? Gather() with { Seb = Body.WAIT_U } : Gather();
		if (chip_.Building is not { } building)
			return stance;
		human_.VisitGroupIndex = Math.Max(human_.VisitGroupIndex, 0);
		return building.GetUsageNodeNum(human_.VisitGroupIndex) > 0 ? TakeSeat(partyIndex_, stance with { Seb = Body.WAIT_U }) : stance;
	}

	/// <summary>Unpacks, beside the table if there is one.</summary>
	private Stance TakeOut()
	{
		Stance stance = Gather() with { Seb = Body.TORIDASU_R };
		if (chip_.Building is not Building building || chip_.ModelId == ChipModel.ID_HASHI)
			return stance;
		bool isTable = human_.MyHome?.GetTableShisetsu().Contains(building) ?? false;
		human_.VisitGroupIndex = isTable ? 0 : Math.Max(human_.VisitGroupIndex, 0);
		if (building.GetUsageNodeNum(human_.VisitGroupIndex) == 0)
			Log.Info($"#### {building.Model.name_}");
		return TakeSeat(partyIndex_, stance);
	}
}

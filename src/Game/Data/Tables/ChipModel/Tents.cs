using System;
using game;
using map;
using R;
using zorva.vessa.type;
using zorva.vessa.util;

namespace data;

// How a tent is pitched and struck: what can be seen of it, and what its owners do, frame by frame.
public partial class ChipModel
{
	/// <summary>Where the places of the owners around the tent are in its model.</summary>
	private const int PITCHING_PLACES = 1;

	/// <summary>How long before it stands the owners clap their hands.</summary>
	private const int CLAPPING_TIME = 32;

	/// <summary>Where each of the owners works, from the tent's cell on. By the size of the tent.</summary>
	public static readonly Point[][] TENTBUILD_OFFSET =
	[
		[],
		[new(47, -1, 0), new(0, -1, 0), new(36, 12, 0), new(9, 9, 0)],
		[new(60, 3, 0), new(-11, 3, 0), new(44, -8, 0), new(15, 16, 0), new(64, 5, 0)],
		[
			new(74, -13, 0), new(-16, -4, 0), new(38, -31, 0), new(-2, 9, 0), new(54, 3, 0), new(5, -28, 0), new(38, 11, 0),
			new(-9, -21, 0), new(78, -11, 0),
		],
	];

	/// <summary>Where the owners work at a tarp. Those of medium size are narrower than tents.</summary>
	public static readonly Point[][] TARPBUILD_OFFSET =
		[.. TENTBUILD_OFFSET[..2], [TENTBUILD_OFFSET[2][0], new(0, 3, 0), .. TENTBUILD_OFFSET[2][2..]], TENTBUILD_OFFSET[3]];

	// What they do, by how far they are: looking to the left, and to the right.
	public static readonly int[][] TENTBUILD_SEB =
	[
		[Body.TENT10_L, Body.TENT10_R], [Body.TENT10_L, Body.TENT10_R], [Body.TENT20_L, Body.TENT20_R], [Body.TENT30_L, Body.TENT30_R],
		[Body.HAKUSYU_L, Body.HAKUSYU_R],
	];
	public static readonly int[][] TENTDESTRUCT_SEB =
		[[Body.TENT0_L, Body.TENT0_R], [Body.TENT1_L, Body.TENT1_R], [Body.TENT2_L, Body.TENT2_R], [Body.TENT2_L, Body.TENT2_R]];

	/// <summary>Animals only watch.</summary>
	private static readonly int[] ANIMAL_SEB = [BodyAnimal.WAIT_L, BodyAnimal.WAIT_R];

	/// <summary>1 for a small tent, 2 for a medium one, 3 for a large one.</summary>
	public static int GetTentSize(ChipModel model) =>
		model.CheckGroupType(GROUP_TENT_SYOU) ? 1 : model.CheckGroupType(GROUP_TENT_TYUU) ? 2 : 3;

	/// <summary>The frame of a tent that is being pitched; -1 once it stands.</summary>
	public static int GetTentBuildFrame(ChipModel model, int frame, int frameLimit)
	{
		int third = model.buildTime_ / 3;
		return model.type_ != TYPE_TENT || frame >= 2 * third + 9 ? -1 : frame < third ? 0 : 1;
	}

	/// <summary>The sprite of those frames.</summary>
	public static int GetTentBuildSebId(ChipModel model, int frame, int frameLimit) =>
		model.type_ == TYPE_TENT ? model.tentConstructingSeb_ % PACK_SIZE : -1;

	/// <summary>How high the tent hops.</summary>
	public static int GetTentBuildOffSetY(int frame) => frame switch
	{
		>= 132 and < 137 => Graph.Easing(2, 10, 5, frame - 132, 0),
		>= 137 and < 143 => Graph.Easing(10, 2, 5, frame - 137, 0),
		_ => 0,
	};

	/// <summary>How far its owners are, from 0 to 4; -1 for what is no tent.</summary>
	public static int GetTentBuildStatusHuman(ChipModel model, int frame)
	{
		int third = model.buildTime_ / 3;
		return model.type_ != TYPE_TENT ? -1
			: frame >= model.buildTime_ - CLAPPING_TIME ? 4
			: frame < third ? 0
			: frame < 2 * third ? 1
			: frame < 2 * third + 16 ? 2
			: 3;
	}

	/// <summary>What one of them does.</summary>
	public static int GetTentBuildSebIdHuman(ChipModel model, int frame, int dir, int index, int human_num, bool animal) =>
		GetSeb(TENTBUILD_SEB, GetTentBuildStatusHuman(model, frame), dir is Dir.LEFT or Dir.DOWN, dir, animal);

	/// <summary>Where he stands and where he looks. Whoever is alone goes from one place to the next and back.</summary>
	public static void GetTentBuildHumanPosition(Building building, Human human, int frame, out Point pos, out int dir)
	{
		bool changes = human.group_.Num == 1 && frame / CLAPPING_TIME % 2 != 0;
		GetWorkingPlace(building, human, frame, changes, building.Model.IsTarp() ? TARPBUILD_OFFSET : TENTBUILD_OFFSET, out pos, out dir);
	}

	/// <summary>The frame of a tent that is being struck; -1 as long as it still stands.</summary>
	/// <param name="frame">How much of the time is left.</param>
	public static int GetTentRemoveFrame(ChipModel model, int frame, int frameLimit) =>
		model.type_ == TYPE_TENT && Graph.Easing(0, 4, frameLimit, frame, 0) is var quarter and < 2 ? quarter : -1;

	/// <summary>How far its owners are, from 0 to 3; -1 for what is no tent.</summary>
	public static int GetTentRemoveStatusHuman(ChipModel model, int frame, int frameLimit) =>
		model.type_ == TYPE_TENT ? Graph.Easing(0, 3, frameLimit, frame, 0) : -1;

	/// <inheritdoc cref="GetTentBuildSebIdHuman"/>
	public static int GetTentRemoveSebIdHuman(
		ChipModel model, int frame, int frameLimit, int dir, int index, int human_num, bool animal) =>
		GetSeb(TENTDESTRUCT_SEB, GetTentRemoveStatusHuman(model, frame, frameLimit), index % 2 == 0, dir, animal);

	/// <summary>Where he stands and where he looks.</summary>
	public static void GetTentRemoveHumanPosition(Building building, Human human, int frame, out Point pos, out int dir) =>
		GetWorkingPlace(building, human, frame, false, TENTBUILD_OFFSET, out pos, out dir);

	/// <summary>Is it time to show that something is about to be finished?</summary>
	public static bool CheckKanseiEffect(int timeNow, int timeMax) => timeMax == timeNow + CLAPPING_TIME;

	/// <param name="status">-1 for what is no tent: they wait.</param>
	private static int GetSeb(int[][] sebs, int status, bool left, int dir, bool animal) =>
		status == -1 ? (animal ? BodyAnimal.WAIT_U : Body.WAIT_U) + dir : (animal ? ANIMAL_SEB : sebs[status])[left ? 0 : 1];

	/// <param name="changes">Is he at the next place for now?</param>
	private static void GetWorkingPlace(
		Building building, Human human, int frame, bool changes, Point[][] places, out Point pos, out int dir)
	{
		int index = human.group_.GetIndex(human);
		if (GetTentBuildStatusHuman(building.Model, frame) is not (0 or 1))
		{
			building.GetUsagePosition(PITCHING_PLACES, index, out pos, out dir);
			return;
		}
		dir = index % 2 != 0 == changes ? Dir.LEFT : Dir.RIGHT;
		Point[] around = places[GetTentSize(building.Model)];
		int place = changes ? (index + 1) % Math.Max(1, building.GetUsageNodeNum(PITCHING_PLACES)) : index;
		pos = building.Map.GetCellPosition(building.xi_, building.yi_) + around[place % around.Length];
		pos.H = 0;
	}
}

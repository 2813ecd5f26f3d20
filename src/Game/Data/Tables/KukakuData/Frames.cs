using zorva.vessa.type;

namespace data;

// The frames of its layers, and where the gear of its guests stands.
public partial class KukakuData
{
	// Of the fence, by the sides on which it stands.
	public const int WallFrameUp = 0;
	public const int WallFrameRight = 1;
	public const int WallFrameDown = 2;
	public const int WallFrameLeft = 3;
	public const int WallFrameLeftUp = 4;
	public const int WallFrameRightUp = 5;
	public const int WallFrameRightDown = 6;
	public const int WallFrameLeftDown = 7;

	/// <summary>So many cells from its corners, the fence of a large site leaves room for a gate.</summary>
	private const int GATE = 3;

	private const int LARGE = 8;

	// By the place of the tent and the number of the piece: how many columns and rows before the last cell it stands, and how it is turned.
	public static readonly int[][][] BUILD_SOUBI_ZAHYOU =
	[
		[[1, 1, 0], [1, 0, 0], [0, 1, 3], [0, 0, 3]],
		[[1, 2, 0], [1, 0, 0], [0, 1, 3], [0, 0, 3]],
		[[2, 1, 3], [2, 0, 3], [0, 1, 0], [0, 0, 0]],
		[[2, 1, 3], [2, 0, 3], [0, 2, 0], [0, 0, 0]],
	];
	public static readonly int[][][] BUILD_SOUBI_ZAHYOU2X3 = [[[0, 1, 0], [0, 0, 0], [1, 0, 0]]];
	public static readonly int[][][] BUILD_SOUBI_ZAHYOU3X2 = [[[1, 0, 3], [0, 0, 3], [0, 1, 3]]];

	// Fences of the first row, of those between and of the last, and so by columns: all round, behind, and only their posts.
	private static readonly int[,] FENCE =
	{
		{ WallFrameRightDown, WallFrameDown, WallFrameLeftDown },
		{ WallFrameRight, NONE, WallFrameLeft },
		{ WallFrameRightUp, WallFrameUp, WallFrameLeftUp },
	};
	private static readonly int[,] FENCE_BEHIND =
	{
		{ NONE, NONE, WallFrameLeft },
		{ NONE, NONE, WallFrameLeft },
		{ WallFrameUp, WallFrameUp, WallFrameLeftUp },
	};
	private static readonly int[,] POSTS =
	{
		{ WallFrameRightDown, NONE, WallFrameLeftDown },
		{ NONE, NONE, NONE },
		{ WallFrameRightUp, NONE, WallFrameLeftUp },
	};

	/// <summary>The places for gear on a kind of site.</summary>
	public static int[][][] GetBuildSoubiZahyou(KukakuData kukaku) => (kukaku.sizeWidth_, kukaku.sizeHeight_) switch
	{
		(2, 3) => BUILD_SOUBI_ZAHYOU2X3,
		(3, 2) => BUILD_SOUBI_ZAHYOU3X2,
		_ => BUILD_SOUBI_ZAHYOU,
	};

	/// <summary>The frame in which a piece of gear stands at its place.</summary>
	public static int GetBuildFrame(int[][][] zahyou, int index, ChipModel model)
	{
		if (model.sizeHeight_ == 1)
			return 0;
		int dir = zahyou[0][index][2];
		if (model is { sizeWidth_: 1, sizeHeight_: 2 })
			dir = dir == Dir.UP ? Dir.LEFT : Dir.UP;
		return model.Core.GetRotationFrame(dir);
	}

	// Cells count from the first one. -1 is a cell without that layer.
	public int GetGroundFrame(int xi, int yi) => id_ <= ID_2 ? 0 : Check(FLAG_TENT_OK)
		? ChipModel.GetPlotFrame(xi, yi, sizeWidth_, sizeHeight_)
		: ChipModel.GetJoiningFrame(xi, yi, sizeWidth_, sizeHeight_);

	public int GetWallFrame(int xii, int yii)
	{
		if (wallModel_ == -1)
			return NONE;
		bool isLarge = sizeWidth_ == LARGE || sizeHeight_ == LARGE;
		(int column, int row) = (ChipModel.GetThird(xii, sizeWidth_), ChipModel.GetThird(yii, sizeHeight_));
		return isLarge && row != 1 && xii >= GATE && xii < sizeWidth_ - GATE
			? NONE
			: (isLarge ? FENCE : Check(FLAG_TENT_OK) ? FENCE_BEHIND : POSTS)[row, column];
	}

	public int GetBuildingFrame(int xii, int yii) => id_ <= ID_2 && buildingModel_ != -1 && (xii, yii) == (0, 0) ? 0 : NONE;

	/// <summary>Of the tent that a picture shows. It stands in the middle; only on one kind it leaves room for a fire.</summary>
	public int GetSampleFrame(int xii, int yii) => id_ == ID_4
		? (xii, yii) == (1, 0) ? 10 : NONE
		: (xii, yii) == ((sizeWidth_ - 1) / 2, (sizeHeight_ - 1) / 2) ? 0 : NONE;
}

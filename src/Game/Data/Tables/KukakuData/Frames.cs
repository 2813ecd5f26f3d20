using System;

namespace data;

// The frames of its layers, and where the gear of its guests stands.
public partial class KukakuData
{
	// Of ground without tents, by the sides on which it ends.
	public const int GroundFrameUp = 0;
	public const int GroundFrameRight = 1;
	public const int GroundFrameRightUp = 2;
	public const int GroundFrameDown = 3;
	public const int GroundFrameRightDown = 5;
	public const int GroundFrameLeft = 7;
	public const int GroundFrameLeftUp = 8;
	public const int GroundFrameLeftDown = 11;
	public const int GroundFrameCenter = 15;

	// Of the fence.
	public const int WallFrameUp = 0;
	public const int WallFrameRight = 1;
	public const int WallFrameDown = 2;
	public const int WallFrameLeft = 3;
	public const int WallFrameLeftUp = 4;
	public const int WallFrameRightUp = 5;
	public const int WallFrameRightDown = 6;
	public const int WallFrameLeftDown = 7;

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

	/// <summary>The places for gear on a kind of site.</summary>
	public static int[][][] GetBuildSoubiZahyou(KukakuData kukaku) => (kukaku.sizeWidth_, kukaku.sizeHeight_) switch
	{
		(2, 3) => BUILD_SOUBI_ZAHYOU2X3,
		(3, 2) => BUILD_SOUBI_ZAHYOU3X2,
		_ => BUILD_SOUBI_ZAHYOU,
	};

	/// <summary>The frame in which a piece of gear stands at its place.</summary>
	public static int GetBuildFrame(int[][][] zahyou, int index, ChipModel model) => throw new NotImplementedException();

	// Cells count from the first one. -1 is a cell without that layer.
	public int GetGroundFrame(int xi, int yi) => throw new NotImplementedException();

	public int GetWallFrame(int xii, int yii) => throw new NotImplementedException();

	public int GetBuildingFrame(int xii, int yii) => throw new NotImplementedException();

	/// <summary>Of the tent that a picture shows.</summary>
	public int GetSampleFrame(int xii, int yii) => throw new NotImplementedException();
}

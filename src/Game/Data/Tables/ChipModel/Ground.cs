using System;

namespace data;

// The steps of terraces, and the ground under a facility.
public partial class ChipModel
{
	// The frames of ground that joins, by the sides on which it ends.
	public const int GroundFrameUp = 0;
	public const int GroundFrameRight = 1;
	public const int GroundFrameRightUp = 2;
	public const int GroundFrameDown = 3;
	public const int GroundFrameRightDown = 5;
	public const int GroundFrameLeft = 7;
	public const int GroundFrameLeftUp = 8;
	public const int GroundFrameLeftDown = 11;
	public const int GroundFrameCenter = 15;

	private const int STEP_HEIGHT = 12;

	private static readonly int[] STEPS =
		[ID_DANSA1, ID_DANSA2, ID_DANSA3, ID_DANSA4, ID_DANSA5, ID_DANSA6, ID_DANSA7, ID_DANSA8, ID_DANSA9];

	// The frames under a facility: of its first row, of those between and of its last, and so by columns.
	private static readonly int[,] JOINING_GROUND =
	{
		{ GroundFrameRightDown, GroundFrameDown, GroundFrameLeftDown },
		{ GroundFrameRight, GroundFrameCenter, GroundFrameLeft },
		{ GroundFrameRightUp, GroundFrameUp, GroundFrameLeftUp },
	};

	private static readonly int[,] PLOT_GROUND = { { 6, 2, 7 }, { 1, 8, 3 }, { 5, 0, 4 } };

	/// <summary>Which step it is, from 0; -1 for any other model.</summary>
	private int Step => Array.IndexOf(STEPS, id_);

	/// <summary>The step that rises from ground of a height; null for none.</summary>
	public static ChipModel GetDansaModel(int height) => height < 0 ? null : GetStep(height / STEP_HEIGHT);

	/// <summary>How high the top of a step is; 0 for any other model.</summary>
	public int GetDansaHeight() => (Step + 1) * STEP_HEIGHT;

	/// <summary>The step above this one, or null.</summary>
	public ChipModel GetNextDansaModel() => Step == -1 ? null : GetStep(Step + 1);

	/// <summary>The step below this one, or null.</summary>
	public ChipModel GetPreviousDansaModel() => GetStep(Step - 1);

	/// <summary>The frame of the ground under one of its cells, which count from the nearest one.</summary>
	/// <param name="default_rotate">False when it stands crosswise.</param>
	public int GetGroundFrame(int xi, int yi, bool default_rotate) => zimen_ switch
	{
		-1 => 1,
		ID_KONTYUUSAISYUU_ZIMEN => xi % 2 == 0 && yi % 2 == 0 ? 1 : 0,
		ID_MICHI or 38 or ID_MICHI2 => (default_rotate ? (sizeWidth_, sizeHeight_) : (sizeHeight_, sizeWidth_)) switch
		{
			(1, 1) => 14,
			(1, 2) => yi == 0 ? 13 : 10,
			(2, 1) => xi == 0 ? 6 : 12,
			var (columns, rows) => GetJoiningFrame(xi, yi, columns, rows),
		},
		_ => GetPlotFrame(xi, yi, sizeWidth_, sizeHeight_),
	};

	/// <summary>The frame of a cell of ground that joins, on an area of so many columns and rows.</summary>
	internal static int GetJoiningFrame(int xi, int yi, int columns, int rows) => JOINING_GROUND[GetThird(yi, rows), GetThird(xi, columns)];

	/// <summary>The frame of a cell of a site's ground, on an area of so many columns and rows.</summary>
	internal static int GetPlotFrame(int xi, int yi, int columns, int rows) => PLOT_GROUND[GetThird(yi, rows), GetThird(xi, columns)];

	/// <summary>0 for the first of so many, 2 for the last, and 1 for those between.</summary>
	internal static int GetThird(int index, int count) => index == 0 ? 0 : index == count - 1 ? 2 : 1;

	private static ChipModel GetStep(int step) => (uint)step < STEPS.Length ? data[STEPS[step]] : null;
}

using zorva.vessa.type;

namespace zorva.framework.map.route;

/// <summary>Steps that are opened, closed or made dearer without a change of the map.</summary>
public partial class RouteMap
{
	private static readonly Correction none_ = new(CorrectPass.None, 100);

	/// <summary>For each layer by row, column and direction; null while it has none.</summary>
	private readonly Correction[][,,] corrections_ = new Correction[2][,,];

	private readonly bool[] correctEnable_ = [true, true];

	public enum CorrectPass
	{
		/// <summary>The map decides.</summary>
		None = -1,
		OK = 0,
		NG = 1,
	}

	/// <summary>What the second says goes first.</summary>
	public enum CorrectLayer
	{
		Global = 0,
		Local = 1,
	}

	/// <summary>Only kept for whoever asks: searches heed both layers.</summary>
	public void SetCollectEnable(CorrectLayer layer, bool enable) => correctEnable_[(int)layer] = enable;

	public bool IsCollectEnable(CorrectLayer layer) => correctEnable_[(int)layer];

	public void ResetCollectCost(CorrectLayer layer) => corrections_[(int)layer] = null;

	/// <param name="range">Must lie on the map.</param>
	public void ResetCollectCost(CorrectLayer layer, Rect range)
	{
		if (corrections_[(int)layer] is { } table)
			Clear(table, range);
	}

	/// <summary>Corrects all steps into a cell.</summary>
	/// <param name="ratio">What they cost, in percent.</param>
	public void SetCollectCost(CorrectLayer layer, int xi, int yi, CorrectPass pass, int ratio)
	{
		for (int dir = 0; dir < Dir.END; dir++)
		{
			(int x, int y) = (xi + Dir.CELL_OFFSET[dir][0], yi + Dir.CELL_OFFSET[dir][1]);
			if (map_.CheckDataRange(x, y))
				SetCollectCost(layer, x, y, Turn(dir), pass, ratio);
		}
	}

	/// <summary>Corrects the step that leaves a cell in a direction.</summary>
	/// <inheritdoc cref="SetCollectCost(CorrectLayer, int, int, CorrectPass, int)"/>
	public void SetCollectCost(CorrectLayer layer, int xi, int yi, int dir, CorrectPass pass, int ratio) =>
		(corrections_[(int)layer] ??= MakeCorrections())[yi, xi, dir] = new Correction(pass, ratio);

	public void GetCollectCost(CorrectLayer layer, int xi, int yi, int dir, out CorrectPass pass, out int ratio) =>
		(pass, ratio) = corrections_[(int)layer]?[yi, xi, dir] ?? none_;

	private Correction[,,] MakeCorrections()
	{
		Correction[,,] table = new Correction[map_.Height, map_.Width, Dir.END];
		Clear(table, new Rect(0, 0, map_.Width, map_.Height));
		return table;
	}

	private static void Clear(Correction[,,] table, Rect range)
	{
		for (int yi = range.Top; yi < range.Bottom; yi++)
			for (int xi = range.Left; xi < range.Right; xi++)
				for (int dir = 0; dir < Dir.END; dir++)
					table[yi, xi, dir] = none_;
	}

	/// <summary>What both layers say of a step together.</summary>
	private Correction GetCorrection(int xi, int yi, int dir)
	{
		GetCollectCost(CorrectLayer.Global, xi, yi, dir, out CorrectPass pass, out int ratio);
		GetCollectCost(CorrectLayer.Local, xi, yi, dir, out CorrectPass localPass, out int localRatio);
		return new Correction(
			localPass == CorrectPass.None ? pass : localPass, localRatio == none_.Ratio ? ratio : localRatio);
	}

	private bool IsCorrected => corrections_ is not [null, null];

	private static int Turn(int dir) => (dir + 2) % Dir.END;

	/// <param name="Ratio">What the step costs, in percent.</param>
	private readonly record struct Correction(CorrectPass Pass, int Ratio);
}

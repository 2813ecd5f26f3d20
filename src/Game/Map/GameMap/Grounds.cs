using System;
using System.Collections.Generic;
using data;
using zorva.vessa.type;
using zorva.vessa.util;

namespace map;

// What the ground is good for.
public partial class GameMap
{
	/// <summary>How many cells of open water are remembered.</summary>
	private const int WATER_MAX = 256;

	// What water and rocks add to the cells beside them, and to those behind these.
	private const int NEAR_BONUS = 2;
	private const int FAR_BONUS = 1;

	/// <summary>What each step up adds, and how high it is.</summary>
	private const int STEP_BONUS = 2;
	private const int STEP_HEIGHT = 12;

	/// <summary>What the ground adds to popularity and environment, by row and column.</summary>
	public int[][] bonusZimen_;

	/// <summary>Cells of open water, not more than <see cref="WATER_MAX"/>.</summary>
	public List<MapChip> kawa_ = [];

	/// <summary>Where one can stand and fish.</summary>
	public List<MapChip> tsuriChip_ = [];

	public void UpdateBonusZimen()
	{
		bonusZimen_ ??= ArrayUtil.MakeArray<int[][]>(Height, Width);
		foreach (int[] row in bonusZimen_)
			Array.Clear(row);
		kawa_.Clear();
		foreach (MapChip chip in GetBoughtCells())
		{
			if (chip.Model is { } model)
			{
				if (model.type_ == ChipModel.TYPE_MIZU && chip.Building == null)
					RememberWater(chip);
				if (model is { type_: ChipModel.TYPE_MIZU or ChipModel.TYPE_TAKI } or { id_: ChipModel.ID_IWABA or ChipModel.ID_HASHI })
					SpreadBonus(chip);
			}
			bonusZimen_[chip.Yi][chip.Xi] += chip.GetFloorHeight() / STEP_HEIGHT * STEP_BONUS;
		}
	}

	public void UpdateTsuriChip()
	{
		tsuriChip_ = [];
		foreach (MapChip chip in GetBoughtCells())
			if (chip.Building == null && Way[chip.Yi][chip.Xi] && chip.Check(ChipModel.FLAG_WALK) && HasWaterBeside(chip))
				tsuriChip_.Add(chip);
	}

	/// <summary>What the cells of a rectangle add.</summary>
	/// <param name="right">The last column.</param>
	/// <param name="bottom">The last row.</param>
	internal int GetGroundBonus(int left, int top, int right, int bottom)
	{
		int sum = 0;
		for (int yi = top; yi <= bottom && bonusZimen_ != null; yi++)
			for (int xi = left; xi <= right; xi++)
				sum += bonusZimen_[yi][xi];
		return sum;
	}

	/// <summary>A new one may take the place of any other. It is only seen which, so the game's own draws have no part in it.</summary>
	private void RememberWater(MapChip chip)
	{
		if (kawa_.Count >= WATER_MAX)
			kawa_.RemoveAt(Random.Shared.Next(kawa_.Count));
		kawa_.Add(chip);
	}

	/// <summary>The cells beside water have nothing but its bonus, whatever was added before.</summary>
	private void SpreadBonus(MapChip chip)
	{
		Rect near = apdat_.GetAroundRect(this, chip.Xi, chip.Yi, 1);
		Rect far = apdat_.GetAroundRect(this, chip.Xi, chip.Yi, 2);
		for (int yi = far.Top; yi <= far.Bottom; yi++)
		{
			for (int xi = far.Left; xi <= far.Right; xi++)
			{
				if (!CheckLot2(xi, yi))
					continue;
				ref int bonus = ref bonusZimen_[yi][xi];
				bonus = IsInside(near, xi, yi) ? NEAR_BONUS : Math.Max(bonus, FAR_BONUS);
			}
		}
	}

	private bool HasWaterBeside(MapChip chip)
	{
		for (int dir = 0; dir < Dir.END; dir++)
			if (chip.GetTonari(dir)?.Model is { type_: ChipModel.TYPE_MIZU })
				return true;
		return false;
	}

	/// <summary>The cells of the bought land, row by row.</summary>
	private IEnumerable<MapChip> GetBoughtCells()
	{
		int[] land = CurrentLot;
		for (int yi = land[1]; yi <= land[3]; yi++)
			for (int xi = land[0]; xi <= land[2]; xi++)
				yield return Mapchips[yi][xi];
	}
}

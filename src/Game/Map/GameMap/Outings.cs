using System;
using System.Collections.Generic;
using data;
using game;
using ui;
using zorva.vessa.type;

namespace map;

// Where visitors go to fish, to harvest and to get warm.
public partial class GameMap
{
	/// <summary>Somewhere to fish, or null.</summary>
	/// <param name="range"><see cref="RANGE_HOME"/> for as far as the visitor's home lets him walk.</param>
	public MapChip GetRandomTsuriChip(Human human, Location loc, int range)
	{
		if (tsuriChip_.Count == 0)
			return null;
		Rect area = GetArea(human, loc, range);
		int first = AppData.Random(tsuriChip_.Count);
		for (int i = 0; i < tsuriChip_.Count; i++)
			if (tsuriChip_[(first + i) % tsuriChip_.Count] is var chip && IsInside(area, chip.Xi, chip.Yi))
				return chip;
		return null;
	}

	/// <summary>Somewhere to harvest, or null.</summary>
	/// <param name="itemFlg">Has no say.</param>
	/// <param name="item">What there is to harvest.</param>
	/// <param name="group">The place to take at that facility; -1 for none.</param>
	public MapChip GetRandomMapChipItem(Human human, int itemFlg, out ItemData item, out int group)
	{
		(item, group) = (null, -1);
		Location place = human.GetLocation();
		List<Building> candidates = human.MyHome?.GetKukaku() is { } plot
			? plot.GetBuildingList(human.GetWalkRange(), human, -1, -1, -1)
			: apdat_.GetAroundBuilding(this, place.Xi, place.Yi, human.GetWalkRange(), null, -1);
		if (candidates.Count == 0)
			return null;
		Building here = GetBuildingFromLocation(place.Xi, place.Yi);
		int first = AppData.Random(candidates.Count);
		for (int i = 0; i < candidates.Count; i++)
		{
			Building b = candidates[(first + i) % candidates.Count];
			if (b == here || b.michiganai_ || GetFinds(b) is not { Count: > 0 } finds)
				continue;
			group = FindFreePlace(b);
			if (group == -1)
				continue;
			item = finds[AppData.Random(finds.Count)];
			Point spot = b.GetUsagePosition(group, 0);
			return GetMapChip(spot.X, spot.Y);
		}
		return null;
	}

	/// <summary>The nearest camp-fire that reaches a visitor, or null.</summary>
	public Building GetCampFire(Human human)
	{
		Location place = human.GetLocation();
		Building nearest = null;
		float best = float.MaxValue;
		foreach (Building fire in modelTable_[ChipModel.ID_CAMPFIRE])
		{
			int range = fire.GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE10);
			if (!IsInside(apdat_.GetAroundRect(this, fire.xi_, fire.yi_, range, fire), place.Xi, place.Yi))
				continue;
			float distance = ((PointF)fire.GetCenter() - human.Position).Length2;
			if (distance < best)
				(nearest, best) = (fire, distance);
		}
		return nearest;
	}

	/// <summary>The first group of places where nobody harvests, or -1.</summary>
	private int FindFreePlace(Building b)
	{
		Human[] harvesters = Array.FindAll(GetObjects<Human>(), human => human.SyuukakuItem != null && human.Visit == b);
		for (int group = 0; group < b.GetNodeGroupNum(); group++)
			if (!Array.Exists(harvesters, human => human.VisitGroupIndex == group))
				return group;
		return -1;
	}

	/// <summary>What is in season. All but the first take a combination.</summary>
	private static List<ItemData> GetFinds(Building b)
	{
		int season = AppData.GetGameCalendar().Season;
		List<ItemData> items = b.Model.GetItemList().FindAll(item => item.CheckSeason(season));
		return items.FindAll(item => item == items[0] || b.combinations_.Exists(info => info.data_.Item == item));
	}
}

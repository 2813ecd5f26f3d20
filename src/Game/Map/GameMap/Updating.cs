using System;
using System.Collections.Generic;
using data;
using game;
using main;

namespace map;

// What happens on the map in every frame.
public partial class GameMap
{
	/// <summary>How many frames the automatic doors are on the move.</summary>
	private const int DOOR_FRAMES = 28;

	private readonly List<Building> stayBuildings_ = [];
	private readonly List<Building> newStayBuildings_ = [];

	/// <summary>The facilities that the present update has still to reach. They may come and go meanwhile.</summary>
	private readonly List<Building> updating_ = [];

	/// <summary>The frame of the automatic doors; -1 while they are shut.</summary>
	private int doorFrame_ = -1;

	public override void OnUpdate()
	{
		if (MyConfig.UPDATE_MAPCHIP == 0)
			return;
		if (hasChanged_)
		{
			UpdateWay();
			hasChanged_ = false;
		}
		if (doorFrame_ != -1 && ++doorFrame_ >= DOOR_FRAMES)
			doorFrame_ = -1;
		if (!IsShop)
			UpdateRecords();
		UpdateBuildings();
		RebuildPlots();
		if (IsShop)
			NoticeSoldOut();
	}

	/// <summary>Opens the automatic doors.</summary>
	public void ZidouDoor() => doorFrame_ = Math.Max(doorFrame_, 0);

	/// <summary>The facilities that can be visited now, the most popular first. The next update fills the list anew.</summary>
	public List<Building> GetStayBuildingList() => stayBuildings_;

	/// <summary>The new facilities that can be visited now. The next update fills the list anew.</summary>
	public List<Building> GetStayRecentlyBuildingList() => newStayBuildings_;

	/// <summary>Some animals only come to a camp that is worth it, and that may also follow from an achievement or from its rank.</summary>
	private void UpdateRecords()
	{
		S.NinkiKakudukeSaikou = Math.Max(S.NinkiKakudukeSaikou, SuuchiTableData.GetNinkiKakuduke());
		(int popularity, int environment) = (GetParam(ChipModel.PARAM0), GetParam(ChipModel.PARAM1));
		S.P0Saikou = Math.Max(S.P0Saikou, popularity);
		S.P1Saikou = Math.Max(S.P1Saikou, environment);
		if (reached_ != (popularity, environment, SuuchiTableData.GetNinkiKakuduke()))
			FindValues(null);
	}

	private void UpdateBuildings()
	{
		stayBuildings_.Clear();
		newStayBuildings_.Clear();
		updating_.Clear();
		updating_.AddRange(buildings_);
		foreach (Building b in updating_)
		{
			if (!IsInUse(b))
				continue;
			b.Update();
			if (!CanBeVisited(b))
				continue;
			ListForVisits(b);
			if (b.Model.IsDoubutsuSumika() && !b.michiganai_)
				UpdateAnimals(b);
		}
	}

	private bool IsInUse(Building b) => !b.IsDisposed && b.ModelId != ChipModel.ID_SYOUGAIBUTSU && IsOnBoughtLand(b);

	/// <summary>Can guests come to a facility? Those who live there have no visitors, unless they are animals.</summary>
	private static bool CanBeVisited(Building b) =>
		b.Model.IsVisit() && (b.Owner == null ? b.IsStayOK() : b.Model.IsDoubutsuSumika());

	private void ListForVisits(Building b)
	{
		stayBuildings_.Insert(FindPlace(b.GetNinnki()), b);
		if (b.recentlyBuild_ > 0)
			newStayBuildings_.Add(b);
	}

	/// <summary>In a loaded game visitors make their plans before the first update.</summary>
	private void ListForVisits()
	{
		if (!IsShop)
			UpdateRecords();
		foreach (Building b in buildings_)
			if (IsInUse(b) && CanBeVisited(b))
				ListForVisits(b);
	}

	/// <summary>Where a facility of a popularity belongs: before its equals.</summary>
	private int FindPlace(int popularity)
	{
		(int first, int end) = (0, stayBuildings_.Count);
		while (first < end)
		{
			int middle = (first + end) / 2;
			if (stayBuildings_[middle].GetNinnki() > popularity)
				first = middle + 1;
			else
				end = middle;
		}
		return first;
	}

	/// <summary>A site that has lost its lodging gets it back.</summary>
	private void RebuildPlots()
	{
		for (int i = KukakuList.Count - 1; i >= 0; i--)
		{
			Kukaku plot = KukakuList[i];
			if (plot.data_.BuildingModel == null || Mapchips[plot.Yi][plot.Xi].Building != null)
				continue;
			RemoveKukaku(plot.Xi, plot.Yi, true);
			BuildKukaku(plot.Xi, plot.Yi, plot.data_, 0, false);
		}
	}

	/// <summary>When nothing is left to sell for the first time, that is part of the story, and waits for its turn like the rest.</summary>
	private void NoticeSoldOut()
	{
		if (IsSoldOut() && apdat_.IsOpenShop)
			EventData.data[EventData.ID_HAZIMETE_ZENBU_URIKIRE].TellOnce();
	}

	private bool IsSoldOut()
	{
		foreach (Building b in buildings_)
			if (b.zaikoNum > 0 && b.GetZaikoMax() > 0)
				return false;
		return true;
	}
}

/*
 * Puts marks over a site, and lights two of its edges, when its surroundings, a new facility or
 * the ground do it good. The entry points choose which parameters get a mark, and ShowGain places
 * each one, with its index setting the wait. This is display only: ClearCacheValue works out the
 * values.
 */
using System.Collections.Generic;
using data;
using map;
using map.effect;
using zorva.vessa.type;

namespace game;

// What is shown over it when something changes.
public partial class Kukaku
{
	/// <summary>Shows what a new site gets from its surroundings.</summary>
	public void BuildEffect()
	{
		List<Building> facilities = GetBuildingList(true, null);
		bool isPopular = facilities.Exists(static b => !b.IsScenery || b.IsInSeason);
		// A plant in season sets both flags, so its marks take indexes 0 and 1; scenery without a
		// season sets only this one and takes 0.
		bool isPleasant = facilities.Exists(static b => b.IsScenery && (b.IsInSeason || !b.IsSeasonal));
		if (isPopular)
			ShowGain(ChipModel.PARAM0, 0);
		if (isPleasant)
			ShowGain(ChipModel.PARAM1, isPopular ? 1 : 0);
		if (isPopular || isPleasant)
			LightEdges();
		// The ground adds to both parameters, so only marks not yet shown follow, without lighting
		// the edges.
		if (Camp.GetGroundBonus(Left, Top, Right, Bottom) == 0)
			return;
		if (!isPopular)
			ShowGain(ChipModel.PARAM0, 0);
		if (!isPleasant)
			ShowGain(ChipModel.PARAM1, 1);
	}

	/// <summary>Shows what a new facility does for it.</summary>
	internal void ShowFacility(Building b)
	{
		if (b.IsScenery && b.IsSeasonal && !b.IsInSeason)
			return;
		int type = b.Model.type_;
		if (!b.IsScenery)
			ShowGain(ChipModel.PARAM0, 0, type);
		ShowGain(ChipModel.PARAM1, b.IsScenery ? 0 : 1, type);
		LightEdges();
	}

	/// <summary>Shows that the ground does it good.</summary>
	internal void ShowGroundGains()
	{
		ShowGain(ChipModel.PARAM0, 0);
		ShowGain(ChipModel.PARAM1, 1);
	}

	private void ShowGain(int p, int index) => ShowGain(p, index, p);

	private void ShowGain(int p, int index, int type)
	{
		Point center = GetCenterPoint();
		MyEffect.AddBuildParaUp(center.X, center.Y - GameMap.SIZE_H, type, p, 1, Building.GetMarkWait(index));
	}

	private void LightEdges()
	{
		// Both ends are inclusive, so the anchor cell is lit twice: a 3 x 2 site gets 3 + 2 = 5
		// animations.
		for (int xi = Right; xi >= Left; xi--)
			Light(Camp.Mapchips[Bottom][xi], R.Game.EFFECT03D);
		for (int yi = Bottom; yi >= Top; yi--)
			Light(Camp.Mapchips[yi][Right], R.Game.EFFECT03R);

		static void Light(MapChip chip, int seb) => MyEffect.AddGameAnime(seb, chip.X, chip.Y - chip.GetFloorHeight(), 0);
	}
}

using System;
using System.Collections.Generic;
using data;

namespace map;

// Neighbours that help each other.
public partial class Building
{
	/// <summary>Nobody is shown what comes of changes.</summary>
	public static bool StopCombinationEffect;

	public List<CombinationInfo> combinations_ = [];

	/// <summary>Has all facilities around it look at their neighbours again, and shows what has come of it.</summary>
	public void UpdateCombinations() => UpdateCombinations(this, true, true, null);

	/// <inheritdoc cref="UpdateCombinations(Building, bool, bool, Building)"/>
	public void UpdateCombinations(bool effect, bool change_season) => UpdateCombinations(this, effect, change_season, null);

	/// <summary>Has all facilities around it look at their neighbours again.</summary>
	/// <param name="build_building">What has just come, or null.</param>
	/// <param name="effect">Show what has come of it.</param>
	/// <param name="season_effect">Did the season change?</param>
	/// <param name="exclude">What is going, or null.</param>
	/// <returns>How long it takes to show it.</returns>
	public int UpdateCombinations(Building build_building, bool effect, bool season_effect, Building exclude) => throw new NotImplementedException();

	/// <summary>All facilities with a cell within so many of its own, itself among them.</summary>
	public List<Building> GetAroundBuilding(int range) => throw new NotImplementedException();

	/// <summary>What its combinations add to a parameter.</summary>
	public int GetCombinationBonus(int p) => throw new NotImplementedException();

	/// <summary>The combination when it has it with that neighbour, else null.</summary>
	/// <param name="check_deep">Ask for the neighbour even where any would do.</param>
	public CombinationData ExistCombination(CombinationData data, Building from, bool check_deep) => throw new NotImplementedException();

	public CombinationInfo AddCombination(CombinationData data, Building from) => throw new NotImplementedException();

	/// <summary>Those that it has with a neighbour, in a list that the next call fills anew.</summary>
	public List<CombinationInfo> GetCombinationInfoList(Building from) => throw new NotImplementedException();

	/// <summary>Each combination once, without the neighbours.</summary>
	public List<CombinationInfo> GetCombinationInfoList() => throw new NotImplementedException();

	/// <summary>The first that it has with a neighbour, or null.</summary>
	public CombinationInfo GetCombinationInfo(Building from) => throw new NotImplementedException();

	/// <summary>The first of a type, or null.</summary>
	public CombinationInfo GetCombinationInfo(int type) => throw new NotImplementedException();

	public bool ExistCombinationType(int type) => GetCombinationInfo(type) != null;
}

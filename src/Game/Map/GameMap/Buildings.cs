using System;
using System.Collections.Generic;
using data;
using game;
using zorva.vessa.type;

namespace map;

// Questions about what stands on the map. Facilities count where they stand on bought land, by their anchors.
public partial class GameMap
{
	public List<Building> GetBuildingList(int modelId) => throw new NotImplementedException();

	public List<Building> GetBuildingList(ChipModel model) => throw new NotImplementedException();

	/// <summary>The facilities of a type of models.</summary>
	public List<Building> GetBuildingList2(int type) => throw new NotImplementedException();

	/// <summary>Those with any cell within so many of another.</summary>
	/// <inheritdoc cref="GetBuildingList2(int)"/>
	public List<Building> GetBuildingList2(int type, int xi, int yi, int range) => throw new NotImplementedException();

	/// <summary>The facilities of a group of models with any cell within so many of another.</summary>
	public List<Building> GetBuildingList3(int group, int xi, int yi, int range) => throw new NotImplementedException();

	public int GetBuildingNum(int modelId) => throw new NotImplementedException();

	public int GetBuildingNum(ChipModel model) => throw new NotImplementedException();

	/// <summary>How many facilities there are that count for the camp.</summary>
	public int GetAllBuildingNum() => throw new NotImplementedException();

	/// <summary>The nearest facility of a model, or null.</summary>
	public Building GetNearBuilding(int xi, int yi, int modelId) => throw new NotImplementedException();

	/// <summary>The nearest facility of a type of models, or null.</summary>
	public Building GetNearBuilding2(int xi, int yi, int type) => throw new NotImplementedException();

	/// <summary>The nearest of some facilities, or null. Among equals it is left to chance.</summary>
	/// <param name="check_use">Leave out those where other groups are.</param>
	public Building GetNearBuilding3(int xi, int yi, List<Building> list, Human human, bool check_use) => throw new NotImplementedException();

	public int GetNinnki() => throw new NotImplementedException();

	/// <summary>How many sites of a kind there are.</summary>
	public int GetKukakuNum(KukakuData kukaku) => throw new NotImplementedException();

	/// <summary>The land in cells.</summary>
	public int GetTochiMenseki() => throw new NotImplementedException();

	/// <summary>The highest fee of a site.</summary>
	public int GetSaikouSyukuhakuPrice() => throw new NotImplementedException();

	/// <summary>What all facilities took this month.</summary>
	public int GetSalesMoney() => throw new NotImplementedException();

	/// <summary>What the facilities around a site would bring it.</summary>
	/// <param name="rotation">0 unless it is turned.</param>
	public int GetParam(int xi, int yi, KukakuData kukaku, int p, int rotation) => throw new NotImplementedException();

	/// <summary>All cells that may be used, with the last column and row as its ends.</summary>
	public Rect GetLot() => throw new NotImplementedException();

	/// <summary>The floor of the shop that can be built on.</summary>
	public Rect GetRezidentRect() => throw new NotImplementedException();

	/// <summary>Does a cell belong to the invited guest's site?</summary>
	public bool IsSyoutaiKukaku(MapChip chip) => throw new NotImplementedException();

	/// <summary>The pavement by the entrance.</summary>
	public List<MapChip> GetFirstMapChipList() => throw new NotImplementedException();
}

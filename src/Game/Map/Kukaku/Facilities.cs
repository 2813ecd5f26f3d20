using System;
using System.Collections.Generic;
using data;
using map;

namespace game;

// The facilities on it and around it. Its own walls and its lodging aren't among them.
public partial class Kukaku
{
	/// <param name="contain_kouka_range">With those that do it good from outside.</param>
	/// <param name="human">Has no say.</param>
	public List<Building> GetBuildingList(bool contain_kouka_range, Human human) => throw new NotImplementedException();

	/// <summary>Those within so many cells. -1 stands for any type, group or model.</summary>
	/// <param name="human">Has no say.</param>
	public List<Building> GetBuildingList(int range, Human human, int type, int group_type, int id) => throw new NotImplementedException();

	/// <summary>How many stand on it that count for the camp.</summary>
	public int GetBuildingNum() => throw new NotImplementedException();

	/// <summary>Does a facility of that model stand on it?</summary>
	public bool CheckChipModel(ChipModel model) => throw new NotImplementedException();

	/// <summary>Its lodging, or null.</summary>
	public Building GetSyukuhakuBuilding() => throw new NotImplementedException();
}

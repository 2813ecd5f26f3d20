using System;
using System.Collections.Generic;
using data;
using map;

namespace game;

// The facilities on it and around it. Its own walls and its lodging aren't among them.
public partial class Kukaku
{
	/// <summary>Stands for any type, group or model.</summary>
	private const int ANY = -1;

	/// <param name="contain_kouka_range">With those that do it good from outside.</param>
	/// <param name="human">Has no say.</param>
	public List<Building> GetBuildingList(bool contain_kouka_range, Human human) =>
		GetBuildingList(contain_kouka_range ? data_.kukakuKoukaRange_ : 0, human, ANY, ANY, ANY);

	/// <summary>The facilities within so many cells. -1 stands for any type, group or model.</summary>
	/// <param name="human">Has no say.</param>
	public List<Building> GetBuildingList(int range, Human human, int type, int group_type, int id) => Camp.buildings_.FindAll(b =>
		!Owns(b)
		&& (type == ANY || b.Model.type_ == type)
		&& (group_type == ANY || b.CheckGroupType(group_type))
		&& (id == ANY || b.ModelId == id)
		&& Touches(b, range));

	/// <summary>How many stand on it that count for the camp.</summary>
	[Obsolete("Nothing in the game calls this. Kukaku.GetBuildingList has them.")]
	public int GetBuildingNum() =>
		Camp.buildings_.FindAll(b => !Owns(b) && b.Model.IsCount() && CheckLot(b.xi_, b.yi_)).Count;

	/// <summary>Does a facility of that model stand on it?</summary>
	public bool CheckChipModel(ChipModel model) => GetBuildingList(0, null, ANY, ANY, model.id_).Count > 0;

	/// <summary>Its lodging, or null.</summary>
	public Building GetSyukuhakuBuilding() => Camp.buildings_.Find(b => b.ModelId == data_.buildingModel_ && Touches(b, 0));

	/// <summary>Does a facility belong to it, as its wall or its lodging?</summary>
	internal bool Owns(Building b) => b.ModelId == data_.wallModel_ || b.ModelId == data_.buildingModel_;

	/// <summary>Has the player built something there that is neither its own nor what its guests have put up?</summary>
	internal bool IsForeign(Building b) => !Owns(b) && !b.Model.IsCampChipModel() && !b.Model.IsSeisakubutsu();

	/// <summary>Does a facility do it good?</summary>
	internal bool Benefits(Building b) => !Owns(b) && Touches(b, data_.kukakuKoukaRange_);

	/// <summary>Does a facility with a corner on bought land have one within so many cells?</summary>
	private bool Touches(Building b, int range)
	{
		// Most don't, which their last cells tell at once.
		if (b.xi_ < Left - range || b.yi_ < Top - range)
			return false;
		(int left, int top, int right, int bottom) = (b.Left, b.Top, b.Right, b.Bottom);
		return (CheckLot(left, top, range) || CheckLot(right, top, range)
				|| CheckLot(left, bottom, range) || CheckLot(right, bottom, range))
			&& (Camp.CheckLot2(left, top) || Camp.CheckLot2(right, top) || Camp.CheckLot2(left, bottom) || Camp.CheckLot2(right, bottom));
	}
}

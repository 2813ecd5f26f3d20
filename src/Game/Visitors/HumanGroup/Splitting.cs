using System;
using System.Collections.Generic;
using map;

namespace game;

// A party splits where there isn't room for all of it, and joins again later. What splits off hangs from the group that has
// never split off itself.
public partial class HumanGroup
{
	/// <summary>Keeps the first members and lets the others go as one group of their own.</summary>
	public void Separate(int first_num) => throw new NotImplementedException();

	/// <summary>Lets everybody but the leader go alone.</summary>
	public void SeparateAll() => throw new NotImplementedException();

	public bool IsSeparate() => throw new NotImplementedException();

	public bool IsChild() => parent_ != null;

	/// <summary>Takes back a group that has split off.</summary>
	public void MergeGroup(HumanGroup group) => throw new NotImplementedException();

	/// <summary>Joins the whole party.</summary>
	public void MergeGroupAll() => throw new NotImplementedException();

	/// <summary>How many the whole party has, animals included.</summary>
	public int GetTotalNum() => throw new NotImplementedException();

	/// <summary>Who leads the whole party.</summary>
	public Human GetTopGroupOwner() => throw new NotImplementedException();

	/// <summary>The groups of the party that come before this one.</summary>
	public List<HumanGroup> GetAllGroup() => throw new NotImplementedException();

	/// <summary>Its own members, and those of the groups that split off before it.</summary>
	public List<Human> GetAllHuman() => throw new NotImplementedException();

	/// <summary>The facility of the party's stay that somebody uses, or null.</summary>
	public Building GetUseRentaluilding() => throw new NotImplementedException();
}

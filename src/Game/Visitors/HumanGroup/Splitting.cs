using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;

namespace game;

// A party splits where there isn't room for all of it, and joins again later. What splits off hangs from the group that has
// never split off itself.
public partial class HumanGroup
{
	/// <summary>A group that nobody is left in leads no party.</summary>
	private HumanGroup Top => parent_ is { Num: > 0 } ? parent_ : this;

	/// <summary>What split off before this group; all for the group that never has.</summary>
	private IEnumerable<HumanGroup> SplitBefore => Top.child_.TakeWhile(group => group != this);

	/// <summary>Keeps the first members and lets the others go as one group of their own.</summary>
	public void Separate(int first_num)
	{
		foreach (Human human in Humans)
			human.ChangeState(Human.STATE_NORMAL);
		if (first_num > 0 && GetHumanNum() > first_num)
			SplitOff(Top, first_num, Humans.Count - first_num);
	}

	/// <summary>Lets everybody but the leader go alone.</summary>
	public void SeparateAll()
	{
		child_.Clear();
		while (Humans.Count > 1)
			SplitOff(this, 1, 1);
	}

	public bool IsSeparate() => child_.Count > 0 || IsChild();

	public bool IsChild() => Top != this;

	/// <summary>Takes back a group that has split off.</summary>
	public void MergeGroup(HumanGroup group)
	{
		foreach (Human human in group.Humans)
		{
			AddHuman(human);
			human.Reach = true;
			human.VisitFinish = true;
		}
		child_.Remove(group);
		Camp.HumanGroupList.Remove(group);
	}

	/// <summary>Joins the whole party.</summary>
	public void MergeGroupAll()
	{
		HumanGroup top = Top;
		for (int i = top.child_.Count - 1; i >= 0; i--)
			top.MergeGroup(top.child_[i]);
	}

	/// <summary>How many the whole party has, animals included.</summary>
	public int GetTotalNum() => Top.Num + Top.child_.Sum(group => group.Num);

	/// <summary>Who leads the whole party.</summary>
	public Human GetTopGroupOwner() => Top.Owner;

	/// <summary>The groups of the party that come before this one.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public List<HumanGroup> GetAllGroup() => [Top, .. SplitBefore];

	/// <summary>Its own members, and those of the groups that split off before it.</summary>
	public List<Human> GetAllHuman() => [.. Humans, .. SplitBefore.SelectMany(group => group.Humans)];

	/// <summary>The facility of the party's stay that somebody uses, or null.</summary>
	public Building GetUseRentaluilding()
	{
		foreach (Human human in child_.SelectMany(group => group.Humans).Concat(Humans))
		{
			if (human.home_ == null || human.Visit?.Model.type_ == ChipModel.TYPE_RENTAL_SHISETSU)
				continue;
			if (human.Visit == human.home_.Building || human.home_.Equipments.Contains(human.Visit))
				return human.Visit;
		}
		return null;
	}

	/// <summary>Some members go on as a group of their own.</summary>
	private void SplitOff(HumanGroup top, int index, int count)
	{
		List<Human> leaving = Humans.GetRange(index, count);
		Humans.RemoveRange(index, count);
		HumanGroup group = Camp.CreateHumanGroup(leaving[0], TYPE_SYUUDAN);
		foreach (Human human in leaving)
			group.AddHuman(human);
		group.parent_ = top;
		top.child_.Add(group);
	}
}

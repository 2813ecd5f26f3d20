using game;

namespace map;

// The groups of visitors and their homes.
public partial class GameMap
{
	public Home CreateHome(Human owner)
	{
		Home home = new(owner);
		HomeList.Add(home);
		return home;
	}

	/// <summary>Whoever lived there has no home any more.</summary>
	public void RemoveHome(Home home)
	{
		HomeList.Remove(home);
		foreach (Human human in GetObjects<Human>())
			if (human.MyHome == home)
				human.MyHome = null;
	}

	/// <param name="groupType">One of <c>HumanGroup.TYPE_*</c>.</param>
	public HumanGroup CreateHumanGroup(Human owner, int groupType)
	{
		HumanGroup group = new(owner, groupType);
		HumanGroupList.Add(group);
		return group;
	}

	/// <summary>Whoever belonged to it has no group any more.</summary>
	public void RemoveHumanGroup(HumanGroup group)
	{
		HumanGroupList.Remove(group);
		foreach (Human human in GetObjects<Human>())
			if (human.group_ == group)
				human.group_ = null;
	}
}

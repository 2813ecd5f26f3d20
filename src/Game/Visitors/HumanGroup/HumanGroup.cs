using System;
using System.Collections.Generic;
using main;
using map;
using ui;
using zorva.vessa.util;

namespace game;

/// <summary>Visitors who have come together. The first of them leads: he decides, pays and earns for all.</summary>
public partial class HumanGroup : ISerializable
{
	public const int TYPE_NASHI = 0; // a vehicle on its own
	public const int TYPE_COUPLE = 1;
	public const int TYPE_SYUUDAN = 2; // people, perhaps with a pet
	public const int TYPE_DOUBUTSU_OYAKO = 3;

	/// <summary>The groups that have split off. Only a group that hasn't itself split off has any.</summary>
	public List<HumanGroup> child_ = [];

	/// <summary>The group that this one has split off from, or null.</summary>
	public HumanGroup parent_;

	/// <summary>Its place in the line at the facility that it visits: 0 at the front, -1 for none.</summary>
	public int queueIndex_ = NONE;

	/// <summary>For a group that is loaded.</summary>
	public HumanGroup()
	{
	}

	/// <summary>Comes from <see cref="GameMap.CreateHumanGroup"/>.</summary>
	public HumanGroup(Human owner, int groupType)
	{
		List<HumanGroup> others = Camp.HumanGroupList;
		Id = Numbering.Take(ref S.HumanGroupCount, id => others.Exists(other => other.Id == id));
		Type = groupType;
		AddHuman(owner);
	}

	public int Id { get; set; }

	/// <summary>People come before animals.</summary>
	public List<Human> Humans { get; set; } = [];

	/// <summary>One of <c>TYPE_*</c>.</summary>
	public int Type { get; set; }

	/// <summary>Its car, or null.</summary>
	public Human Kuruma { get; set; }

	/// <summary>Null for an empty group.</summary>
	public Human Owner => Humans.Count > 0 ? Humans[0] : null;

	/// <summary>Animals count, too.</summary>
	public int Num => Humans.Count;

	private static GameMap Camp => AppData.GetInstance().map_;

	public void AddHuman(Human child)
	{
		if (!Humans.Contains(child))
			Humans.Add(child);
		child.group_ = this;
	}

	/// <summary>A group that nobody is left in disappears.</summary>
	public void RemoveHuman(Human human)
	{
		if (MyConfig.MY_PRINT)
			Log.Info($"### RemoveHuman:{human.Id} {human.task_.GetTotal()}");
		Humans.Remove(human);
		if (Humans.Count == 0)
			Dissolve();
	}

	public bool IsOwner(Human human) => human == Owner;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsGroupKoudou() => Humans.Count > 0;

	/// <summary>How many people it has.</summary>
	public int GetHumanNum()
	{
		int num = 0;
		foreach (Human human in Humans)
			num += human.type_ == Human.TYPE_CUSTOMER ? 1 : 0;
		return num;
	}

	/// <summary>Is the guest among them whom the camp has invited?</summary>
	public bool IsSyoutaiKyaku() => Owner?.map_.syoutaiHuman_ is { } guest && Humans.Contains(guest);

	/// <summary>Nobody is left in it.</summary>
	private void Dissolve()
	{
		parent_?.child_.Remove(this);
		Camp.RemoveHumanGroup(this);
	}
}

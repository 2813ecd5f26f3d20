using System.Collections.Generic;
using data;
using game;
using zorva.framework.script;

namespace map;

// Animals settle where they like it, and leave when that has changed.
public partial class GameMap
{
	/// <summary>The places at their home that are theirs.</summary>
	private const int ANIMAL_PLACES = 1;

	/// <summary>The animals that live at the facility that is being looked at.</summary>
	private readonly List<Human> animals_ = [];

	/// <summary>Lets the animals live at a facility that its combinations bring.</summary>
	private void UpdateAnimals(Building b)
	{
		Home home = b.GetHome();
		animals_.Clear();
		foreach (Human animal in GetObjects<Human>())
		{
			if (home == null || animal.MyHome != home)
				continue;
			animals_.Add(animal);
			animal.removeCheck_ = true;
		}
		foreach (Building.CombinationInfo info in b.combinations_)
		{
			if (info.data_.Chara is not { } chara)
				continue;
			if (FindAnimal(chara) is not { } animal)
				animals_.Add(animal = AddAnimal(b, ref home, chara));
			animal.removeCheck_ = false;
		}
		for (int i = animals_.Count - 1; i >= 0; i--)
			if (animals_[i].removeCheck_)
				SendAway(animals_[i]);
		if (home != null && home.Owner?.MyHome != home)
			PassOn(home);
		home?.Owner?.group_?.SeparateAll();
	}

	/// <summary>Each combination brings a horse of its own. Of other animals there is only one.</summary>
	private Human FindAnimal(Character chara)
	{
		foreach (Human animal in animals_)
			if (animal.GetCharacter() == chara && (animal.removeCheck_ || chara.id_ != Character.ID_UMA))
				return animal;
		return null;
	}

	/// <param name="home">Null when it is the first.</param>
	private Human AddAnimal(Building b, ref Home home, Character chara)
	{
		if (chara.state_ != Character.STATE_FINDED)
		{
			chara.ChangeState(Character.STATE_FINDED);
			News.Note();
			if (!ScriptData.CheckEmpty(chara.execsScript_))
				ScriptEngine.Execute(chara.execsScript_, null, null, 0, 0);
		}
		Human animal = new(this, Human.TYPE_ANIMAL, chara.id_, false);
		home ??= CreateHome(animal);
		HumanGroup group = home.Owner?.group_ ?? CreateHumanGroup(animal, HumanGroup.TYPE_SYUUDAN);
		animal.MyHome = home;
		home.Mapchip = (MapChip)b.Mapchip;
		home.Model = b.Model;
		group.AddHuman(animal);
		animal.Position = b.GetUsagePosition(ANIMAL_PLACES, group.Num - 1);
		animal.ChangeState(Human.STATE_NORMAL);
		return World.Add(animal);
	}

	private void SendAway(Human animal)
	{
		animal.group_.RemoveHuman(animal);
		animal.MyHome = CreateHome(animal);
		animal.group_ = CreateHumanGroup(animal, HumanGroup.TYPE_SYUUDAN);
		animal.ReturnExit(true, false);
	}

	/// <summary>When the first has left, another takes over. A den that nobody is left in is given up.</summary>
	private void PassOn(Home home)
	{
		home.Owner = animals_.Find(animal => animal.MyHome == home);
		if (home.Owner == null)
			RemoveHome(home);
	}
}

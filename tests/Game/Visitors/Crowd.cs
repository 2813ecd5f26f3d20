using System.Linq;
using data;
using game;
using map;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.savedata;

namespace Game.Tests.Visitors;

/// <summary>A camp without any land, for visitors who go nowhere. Everybody is of a kind of his own.</summary>
internal sealed class Crowd
{
	public Crowd()
	{
		ZvSaveData.Current = new SaveData();
		AppData.GetInstance().world_ = new WorldComponent("crowd");
		Map = AppData.GetInstance().world_.Add(new GameMap());
		Character.data = [];
	}

	public GameMap Map { get; }

	public Human Add(int type = Human.TYPE_CUSTOMER, int flags = Character.FLAG_CUSTOMER)
	{
		Character character = new() { id_ = Character.data.Length, type_ = type, flag_ = flags, vehicleId_ = -1 };
		Character.data = [.. Character.data, character];
		return AppData.GetInstance().world_.Add(new Human(Map, type, character.id_, true));
	}

	/// <summary>A group of people, with a pet as the last if it has one.</summary>
	public HumanGroup AddGroup(int people, bool pet = false)
	{
		HumanGroup group = Map.CreateHumanGroup(Add(), HumanGroup.TYPE_SYUUDAN);
		foreach (int _ in Enumerable.Range(1, people - 1))
			group.AddHuman(Add());
		if (pet)
			group.AddHuman(Add(Human.TYPE_ANIMAL, Character.FLAG_PET));
		return group;
	}
}

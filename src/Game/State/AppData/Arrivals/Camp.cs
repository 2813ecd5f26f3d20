using System.Collections.Generic;
using data;
using game;
using main;
using map;
using zorva.vessa.type;

namespace ui;

// The guests of the camp who leave the same day, vehicles and animals.
public partial class AppData
{
	/// <summary>Every so many frames a vehicle comes instead of guests.</summary>
	private const int VEHICLE_INTERVAL = 120;

	// The first of the cars, and how many there are.
	private const int FIRST_CAR = 301;
	private const int CARS = 3;

	private void ArriveAtCamp(int frame)
	{
		bool isFirstMonth = GetGameCalendar() is { Year: 1, Month: APRIL_MONTH };
		bool isTime = frame % ARRIVAL_INTERVAL == 0 || isFirstMonth && !map_.HumanGroupList.Exists(IsGuests);
		if (!isTime || map_.GetBuildingList(ChipModel.ID_DEIRIGUCHI) is not [_, ..] entrances)
			return;
		bool lodging = Random(100) < 50 || isFirstMonth;
		int max = lodging ? GetSyukuhakuMaxNum() : GetHigaeriMaxNum();
		if (CountStaying(lodging) < max)
		{
			if (frame % VEHICLE_INTERVAL == 0)
				AddVehicle();
			else if (lodging)
				AddLodgers(entrances);
			else
				AddDayVisitor(entrances);
		}
		AddAnimals(entrances);
	}

	private static bool IsGuests(HumanGroup group) => group.Owner?.IsCustomer() == true;

	/// <summary>The groups that don't leave yet.</summary>
	/// <param name="lodging">Overnight, or only for the day?</param>
	private int CountStaying(bool lodging) =>
		map_.HumanGroupList.FindAll(group =>
			IsGuests(group)
			&& (group.Owner.flag_ & Human.FLAG_EXIT) == 0
			&& (group.Owner.flag_ & Human.FLAG_HIGAERI) == 0 == lodging).Count;

	/// <summary>Drives through on its side of the road.</summary>
	private void AddVehicle()
	{
		if (MyConfig.UPDATE_UPDATE61 == 0)
			return;
		Building start = Draw(map_.GetBuildingList(ChipModel.ID_NORIMONO_IRIGUCHI));
		Building end = start == null ? null : map_.GetBuildingList(ChipModel.ID_NORIMONO_DEGUCHI).Find(exit => exit.yi_ == start.yi_);
		if (end == null)
			return;
		Human vehicle = new(map_, Human.TYPE_NORIMONO, FIRST_CAR + Random(CARS), false);
		Enter(vehicle, start);
		map_.CreateHumanGroup(vehicle, HumanGroup.TYPE_NASHI);
		Point goal = end.GetCenter();
		map_.MoveStartVehicle(vehicle, vehicle.Position.X, vehicle.Position.Y, goal.X, goal.Y);
		vehicle.task_.AddRemove();
	}

	private void AddDayVisitor(List<Building> entrances)
	{
		if (MyConfig.UPDATE_UPDATE62 == 0)
			return;
		List<Character> people = Character.GetFindCustomerList();
		if (Random(100) < 70 && MachiData.data[S.SelectMachi].GetFindCustomerList2() is { Count: > 0 } townspeople)
			people = townspeople;
		if (people.Count == 0)
			return;
		Character chara = people[S.CusetmerAppearCounter % people.Count];
		CountUp(ref S.CusetmerAppearCounter);
		CountUp(ref S.CusetmerCounter);

		Human human = new(map_, Human.TYPE_CUSTOMER, chara.id_, false);
		Enter(human, Draw(entrances));
		human.MyHome = map_.CreateHome(human);
		chara.Randomize();
		// Whoever has left his tarp at home has little time.
		if (chara.GetRandomTarp() is { } tarp)
		{
			if (Random(100) < 50)
				human.soubi_.Add(tarp);
			else
				human.actionNumLimit_ = 1 + Random(2);
		}
		map_.CreateHumanGroup(human, HumanGroup.TYPE_SYUUDAN);
		human.flag_ |= Human.FLAG_HIGAERI;
		human.UpdateBoushiKaban();
		CountVisit(human);
		GreetSometimes(human);
		// What is told of him would sound as if he were in the shop.
		if (human.soubi_.Count == 0 && chara.RaijyouNum == 1 && !ExistForm(frmShop_))
			EventData.data[EventData.ID_HAZIMETE_HAIKAA].TellOnce(chara.id_);
	}

	private void CountVisit(Human human)
	{
		Character chara = human.GetCharacter();
		if (chara.RaijyouNum < int.MaxValue)
			chara.RaijyouNum++;
		AddRaijyousuu(1);
	}

	/// <summary>Animals that need no home come once they are found, and stay.</summary>
	private void AddAnimals(List<Building> entrances)
	{
		foreach (Character animal in Character.data)
		{
			if (animal is not { state_: Character.STATE_FINDED, type_: Character.TYPE_ANIMAL }
				|| !animal.Check(Character.FLAG_IE_HUYOU) || animal.GetAnimal() != null)
				continue;
			Human human = new(map_, Human.TYPE_ANIMAL, animal.id_, false);
			Enter(human, Draw(entrances));
			human.MyHome = map_.CreateHome(human);
			map_.CreateHumanGroup(human, HumanGroup.TYPE_SYUUDAN);
		}
	}
}

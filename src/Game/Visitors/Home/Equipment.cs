using System;
using System.Collections.Generic;
using data;
using map;

namespace game;

// What the group has set up beside its tent. What came last is found first.
public partial class Home
{
	public List<Building> Equipments { get; set; } = [];

	public void AddEquipment(Building b)
	{
		b.Owner = Owner;
		Equipments.Add(b);
	}

	/// <summary>Each piece disappears by itself when its effect ends.</summary>
	public void StartRemovingEquipments()
	{
		EquipState = EQUIP_STATE_REMOVING;
		foreach (Building equipment in Equipments)
			equipment.StartRemoveEffect();
	}

	/// <summary>The campfire, or null.</summary>
	public Building GetTakibi() => Equipments.FindLast(static equipment => equipment.ModelId == ChipModel.ID_TAKIBI);

	/// <summary>What the group has hired, or null.</summary>
	public Building GetRentalShisetsu() => Equipments.FindLast(IsRental);

	/// <summary>Where it can cook.</summary>
	public List<Building> GetRyouriShisetsu() =>
		FindAll(static equipment => equipment.ModelId is ChipModel.ID_TAKIBI or ChipModel.ID_GRIRU);

	/// <summary>Where it can eat.</summary>
	public List<Building> GetTableShisetsu() =>
		FindAll(static equipment => equipment.Model.IsTarp() || equipment.ModelId != ChipModel.ID_GRIRU && !IsRental(equipment));

	private static bool IsRental(Building equipment) => equipment.Model.type_ == ChipModel.TYPE_RENTAL_SHISETSU;

	private List<Building> FindAll(Predicate<Building> suits)
	{
		List<Building> found = Equipments.FindAll(suits);
		found.Reverse();
		return found;
	}

	/// <summary>A piece that goes takes itself off the list.</summary>
	private void RemoveEquipments()
	{
		foreach (Building equipment in Equipments.ToArray())
		{
			equipment.Owner = null;
			if (equipment.Mapchip is MapChip { Building: not null } chip)
				Camp.Destruct(chip);
		}
		Equipments.Clear();
	}
}

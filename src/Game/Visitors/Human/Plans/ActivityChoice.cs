using System.Collections.Generic;
using data;
using main;
using map;
using ui;
using zorva.vessa.type;

namespace game;

// Which kind of activity comes next.
public partial class Human
{
	/// <summary>What somebody may make up his mind to do. Without an opportunity he passes his time somehow.</summary>
	public enum CustomerActionTypes
	{
		USE_NONE = 0,
		USE_BUILDING = 1,
		USE_EQUIPMENT = 2,
		USE_RENTAL_SHISETSU = 3,
		TALK_ANIMAL = 4,
		SEISAKUBUTSU = 5,
		TAKIBI_RANDOM = 6,
		YOZORA_MIAGERU = 7,
	}

	private const int WINTER = 4;

	/// <summary>Day visitors without a tent only use what the camp has.</summary>
	private bool IsWithoutGear => (flag_ & FLAG_HIGAERI) != 0 && soubi_.Count == 0;

	/// <param name="latest">What he did last. Some things aren't done twice running.</param>
	public CustomerActionTypes GetRandomCustomerAction(CustomerActionTypes latest)
	{
		if ((flag_ & FLAG_ASA) != 0)
			return CustomerActionTypes.TAKIBI_RANDOM;
		if (StayTime.IsNight && home_ is { IsTentBuildEnd: true })
			return ChooseForNight(latest);
		return home_ != null && AppData.Random(100) <= 49 && ChooseNearby(latest) is { } nearby ? nearby : ChooseAnything();
	}

	/// <param name="clear_task">Does the group give up what it does?</param>
	/// <returns>False in any case.</returns>
	public bool ActionPre(bool clear_task)
	{
		if (clear_task)
			StopAll();
		return false;
	}

	/// <summary>The campfire, or now and then the stars, or what the group has brought to play with.</summary>
	private CustomerActionTypes ChooseForNight(CustomerActionTypes latest)
	{
		CustomerActionTypes other = IsRentalFree() ? CustomerActionTypes.USE_RENTAL_SHISETSU : CustomerActionTypes.YOZORA_MIAGERU;
		return AppData.Random(2) == 0 && latest != other ? other : CustomerActionTypes.TAKIBI_RANDOM;
	}

	private bool IsRentalFree()
	{
		if (home_.GetRentalShisetsu() is not { } rental || group_.Num < rental.Model.groupNumMin_)
			return false;
		foreach (Human other in World.GetObjects<Human>())
			if (other != this && other.type_ == TYPE_CUSTOMER && other.Visit == rental && (other.group_ == null || other.IsGroupOwner))
				return false;
		return true;
	}

	/// <summary>What the facilities around the stay suggest; null for nothing.</summary>
	private CustomerActionTypes? ChooseNearby(CustomerActionTypes latest)
	{
		Location here = GetLocation();
		List<Building> buildings = home_.GetKukaku() is { } site
			? site.GetBuildingList(GetWalkRange(), this, NONE, NONE, NONE)
			: apdat_.GetAroundBuilding(map_, here.Xi, here.Yi, GetWalkRange(), null, NONE);
		int start = buildings.Count > 0 ? AppData.Random(buildings.Count) : 0;
		for (int i = 0; i < buildings.Count; i++)
		{
			Building building = buildings[(start + i) % buildings.Count];
			if (building != GetBuilding() && !building.michiganai_ && (building.xi_, building.yi_) != (stayXi_, stayYi_)
				&& Suggest(building, latest) is { } kind)
				return kind;
		}
		return null;
	}

	/// <summary>Animals and gear only tempt those who come alone or were invited.</summary>
	private CustomerActionTypes? Suggest(Building building, CustomerActionTypes latest)
	{
		CustomerActionTypes kind;
		if (building.Model.IsDoubutsuSumika())
			kind = CustomerActionTypes.TALK_ANIMAL;
		else if (building.Model.type_ == ChipModel.TYPE_RENTAL_SHISETSU)
			kind = CustomerActionTypes.USE_EQUIPMENT;
		else if (home_.Equipments.Contains(building))
			kind = CustomerActionTypes.USE_RENTAL_SHISETSU;
		else
		{
			bool isOpen = building.Model.IsVisit() && !(IsWithoutGear && building.Model.category_ == ChipModel.CATEGORY_00);
			return isOpen ? CustomerActionTypes.USE_BUILDING : null;
		}
		bool isAgain = latest == kind && kind != CustomerActionTypes.USE_EQUIPMENT;
		return !IsWithoutGear && !isAgain && (group_ == null || IsInvited) ? kind : null;
	}

	/// <summary>Mostly a facility. Things are only made by hand in winter, and from the second year on.</summary>
	private CustomerActionTypes ChooseAnything()
	{
		if (IsWithoutGear || IsInvited || AppData.Random(100) <= 74)
			return CustomerActionTypes.USE_BUILDING;
		GameCalender today = AppData.GetGameCalendar();
		bool isHandy = group_ != null && home_?.Building != null && (today.Year > 1 || today.Season == WINTER);
		return (AppData.Random(isHandy ? 30 : 20) / 10) switch
		{
			0 => CustomerActionTypes.USE_NONE,
			1 => CustomerActionTypes.USE_RENTAL_SHISETSU,
			_ => CustomerActionTypes.SEISAKUBUTSU,
		};
	}
}

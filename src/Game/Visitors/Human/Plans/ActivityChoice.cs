using System.Collections.Generic;
using System.Linq;
using data;
using main;
using map;
using ui;
using zorva.vessa.type;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>Which kind of activity comes next.</summary>
internal static class ActivityChoice
{
	private const int WINTER = 4;

	/// <summary>Day visitors without a tent only use what the camp has.</summary>
	private static bool IsWithoutGear(Human guest) => (guest.flag_ & FLAG_HIGAERI) != 0 && guest.soubi_.Count == 0;

	/// <param name="latest">What he did last. Some things aren't done twice running.</param>
	public static CustomerActionTypes GetRandomCustomerAction(Human guest, CustomerActionTypes latest)
	{
		if ((guest.flag_ & FLAG_ASA) != 0)
			return CustomerActionTypes.TAKIBI_RANDOM;
		if (StayTime.IsNight && guest.home_ is { IsTentBuildEnd: true })
			return ChooseForNight(guest, latest);
		return guest.home_ != null && AppData.Random(100) <= 49 && ChooseNearby(guest, latest) is { } nearby
			? nearby
			: ChooseAnything(guest);
	}

	/// <summary>The campfire, or now and then the stars, or what the group has brought to play with.</summary>
	private static CustomerActionTypes ChooseForNight(Human guest, CustomerActionTypes latest)
	{
		CustomerActionTypes other = IsRentalFree(guest) ? CustomerActionTypes.USE_RENTAL_SHISETSU : CustomerActionTypes.YOZORA_MIAGERU;
		return AppData.Random(2) == 0 && latest != other ? other : CustomerActionTypes.TAKIBI_RANDOM;
	}

	private static bool IsRentalFree(Human guest) =>
		guest.home_.GetRentalShisetsu() is { } rental && guest.group_.Num >= rental.Model.groupNumMin_
		&& !guest.Companions.Any(other => other.IsGroupOwner && other.Visit == rental);

	/// <summary>What the facilities around the stay suggest; null for nothing.</summary>
	private static CustomerActionTypes? ChooseNearby(Human guest, CustomerActionTypes latest)
	{
		Location here = guest.GetLocation();
		List<Building> buildings = guest.home_.GetKukaku() is { } site
			? site.GetBuildingList(guest.GetWalkRange(), guest, NONE, NONE, NONE)
			: apdat_.GetAroundBuilding(guest.map_, here.Xi, here.Yi, guest.GetWalkRange(), null, NONE);
		int start = buildings.Count > 0 ? AppData.Random(buildings.Count) : 0;
		for (int i = 0; i < buildings.Count; i++)
		{
			Building building = buildings[(start + i) % buildings.Count];
			if (building != guest.GetBuilding() && !building.michiganai_ && (building.xi_, building.yi_) != (guest.stayXi_, guest.stayYi_)
				&& Suggest(guest, building, latest) is { } kind)
				return kind;
		}
		return null;
	}

	/// <summary>Animals and gear only tempt those who come alone or were invited.</summary>
	private static CustomerActionTypes? Suggest(Human guest, Building building, CustomerActionTypes latest)
	{
		CustomerActionTypes kind;
		if (building.Model.IsDoubutsuSumika())
			kind = CustomerActionTypes.TALK_ANIMAL;
		else if (building.Model.type_ == ChipModel.TYPE_RENTAL_SHISETSU)
			kind = CustomerActionTypes.USE_EQUIPMENT;
		else if (guest.home_.Equipments.Contains(building))
			kind = CustomerActionTypes.USE_RENTAL_SHISETSU;
		else
		{
			bool isOpen = building.Model.IsVisit() && !(IsWithoutGear(guest) && building.Model.category_ == ChipModel.CATEGORY_00);
			return isOpen ? CustomerActionTypes.USE_BUILDING : null;
		}
		bool isAgain = latest == kind && kind != CustomerActionTypes.USE_EQUIPMENT;
		return !IsWithoutGear(guest) && !isAgain && (guest.group_ == null || guest.IsInvited) ? kind : null;
	}

	/// <summary>Mostly a facility. Things are only made by hand in winter, and from the second year on.</summary>
	private static CustomerActionTypes ChooseAnything(Human guest)
	{
		if (IsWithoutGear(guest) || guest.IsInvited || AppData.Random(100) <= 74)
			return CustomerActionTypes.USE_BUILDING;
		GameCalender today = AppData.GetGameCalendar();
		bool isHandy = guest.group_ != null && guest.home_?.Building != null && (today.Year > 1 || today.Season == WINTER);
		return (AppData.Random(isHandy ? 30 : 20) / 10) switch
		{
			0 => CustomerActionTypes.USE_NONE,
			1 => CustomerActionTypes.USE_RENTAL_SHISETSU,
			_ => CustomerActionTypes.SEISAKUBUTSU,
		};
	}
}

using System.Collections.Generic;
using data;
using map;
using ui;

namespace game;

// The group's own campfire, and the night sky.
public partial class Human
{
	/// <summary>Frames that people pause before they do something and after it.</summary>
	private const int PAUSE = 10;

	/// <summary>Where the campfire is in <see cref="soubi_"/>; behind its end for none.</summary>
	/// <param name="force">Has no say.</param>
	public int GetTakibiIndex(bool force) =>
		soubi_.FindIndex(static model => model.id_ == ChipModel.ID_TAKIBI) is not NONE and var index ? index : soubi_.Count;

	/// <summary>Unpacks what it takes, and lights the campfire the next time.</summary>
	private bool PlanCampfire()
	{
		if (!home_.IsTentBuildEnd || home_.GetTakibi() != null
			|| home_.GetKukaku() is not { } site || !site.data_.Check(KukakuData.FLAG_TAKIBI) || GetCharacter().GetTakibi() == null)
			return false;
		SyouhinData kit = SyouhinData.data[SyouhinData.ID_TAKIBI];
		if (kit.GetMakeChipModel() is not { } fire || FindPlace(site, GetTakibiIndex(false)) is not { } chip
			|| !map_.CheckBuildOK(chip, fire, null, this, true))
			return false;
		Carry(kit);
		if ((flag_ & FLAG_TORIDASU) == 0)
		{
			GoAndDo(chip, HumanTask.ID_TORIDASU, null, PAUSE, NONE);
			return true;
		}
		syouhin_[0].ChangeState(Syouhin.STATE_NORMAL);
		GoAndDo(chip, HumanTask.ID_TAKIBI_BUILD, null, NONE);
		return true;
	}

	/// <summary>Looks at the stars, or sits where the group cooks.</summary>
	private bool PlanQuietTime()
	{
		switch (lastActionType_)
		{
			case CustomerActionTypes.YOZORA_MIAGERU when AppData.Random(2) == 0:
				return MakeRentalshisetsuCommand();
			case CustomerActionTypes.YOZORA_MIAGERU when (map_.GetRandomKukakuMapChip(this) ?? FindFreeCell()) is { } chip:
				GoAndDo(chip, HumanTask.ID_YOZORAWO_MIAGERU, null, PAUSE);
				return true;
			case CustomerActionTypes.TAKIBI_RANDOM when home_.GetRyouriShisetsu() is { Count: > 0 } places:
				SitBy(places);
				return true;
			default:
				return false;
		}
	}

	private void SitBy(List<Building> places)
	{
		Building place = places[AppData.Random(places.Count)];
		if (place == home_.GetTakibi())
			GoAndDo((MapChip)place.Mapchip, HumanTask.ID_TAKIBI_RANDOM, null, PAUSE);
		else
			GoAndUse(place, NONE);
	}

	/// <summary>Carries this and nothing else.</summary>
	private void Carry(SyouhinData goods)
	{
		ClearSyouhin(true);
		syouhin_.Add(new Syouhin(goods, 1));
	}
}

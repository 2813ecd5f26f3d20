using System.Collections.Generic;
using data;
using map;
using ui;

namespace game;

/// <summary>What a group has brought, and sets up on its site.</summary>
internal static class Gear
{
	/// <summary>The most equipment that has room on a large site, with the tent.</summary>
	private const int SOUBI_MAX = 4;

	/// <summary>Sites that are smaller on any side only have room for little.</summary>
	private const int LARGE_SITE = 3;

	/// <summary>Does anybody of the group own what it takes?</summary>
	public static bool HasCampfire(Human guest) => guest.Members.Exists(static human => human.GetCharacter().GetTakibi() != null);

	/// <summary>Where the campfire is in <see cref="Human.soubi_"/>; behind its end for none.</summary>
	public static int GetTakibiIndex(Human guest) =>
		guest.soubi_.FindIndex(static model => model.id_ == ChipModel.ID_TAKIBI) is not NONE and var index ? index : guest.soubi_.Count;

	/// <summary>The tent that the group has brought, or null.</summary>
	public static ChipModel GetTent(Human guest) => guest.soubi_.Find(IsTent);

	/// <summary>Where that is in <see cref="Human.soubi_"/>; behind its end for none.</summary>
	public static int GetTentIndex(Human guest) => guest.soubi_.FindIndex(IsTent) is not NONE and var index ? index : guest.soubi_.Count;

	/// <summary>Sets up what the group has brought, but for its tent and campfire.</summary>
	public static void BuildSoubiEquipment(Human guest)
	{
		int state = Home.EQUIP_STATE_DONT_CONSTRUCT;
		for (int i = 0; i < guest.soubi_.Count; i++)
		{
			if (IsTent(guest.soubi_[i]) || guest.soubi_[i].id_ == ChipModel.ID_TAKIBI || !SetUp(guest, i))
				continue;
			state = Home.EQUIP_STATE_BUILD_END;
		}
		guest.home_.ChangeEquipState(state);
	}

	private static bool IsTent(ChipModel model) => model.type_ == ChipModel.TYPE_TENT;

	/// <summary>Sets up a piece of equipment on its place of the site. False if it has none.</summary>
	private static bool SetUp(Human guest, int index)
	{
		Kukaku site = guest.home_.GetKukaku();
		if (FindPlace(guest, site, index) is not { } chip)
			return false;
		int frame = KukakuData.GetBuildFrame(KukakuData.GetBuildSoubiZahyou(site.data_), index, guest.soubi_[index]);
		guest.map_.Build(guest.soubi_[index].id_, chip.Xi, chip.Yi, frame, true);
		var building = (Building)chip.Building;
		guest.home_.AddEquipment(building);
		building.StartBuildEffect();
		return true;
	}

	/// <summary>The cell of a site where a piece of what the group has brought belongs, or null.</summary>
	public static MapChip FindPlace(Human guest, Kukaku site, int index)
	{
		if (site == null)
			return null;
		int[][][] places = KukakuData.GetBuildSoubiZahyou(site.data_);
		int tent = GetTentIndex(guest);
		return tent < places.Length && index < places[tent].Length
			? guest.map_.GetMapChipFromLocation(site.Xi - places[tent][index][0], site.Yi - places[tent][index][1])
			: null;
	}

	/// <summary>Chooses among what the leader owns: a tent, a campfire, and what else has room.</summary>
	public static void ChooseSoubi(Human guest, Kukaku site, Character invited)
	{
		Character character = guest.GetCharacter();
		character.Randomize();
		if ((character.GetRandomTent() ?? GetLentTent(invited)) is { } tent)
			guest.soubi_.Add(tent);
		if (HasCampfire(guest))
			guest.soubi_.Add(ChipModel.data[ChipModel.ID_TAKIBI]);
		List<ChipModel> owned = character.GetEquipmentList();
		int start = owned.Count == 0 ? 0 : AppData.Random(owned.Count);
		bool isLarge = site.data_.GetWidthNum() >= LARGE_SITE && site.data_.GetHeightNum() >= LARGE_SITE;
		for (int i = 0; i < owned.Count; i++)
		{
			ChipModel model = owned[(start + i) % owned.Count];
			if (isLarge ? !guest.soubi_.Contains(model) && AddSoubi(guest, model) : AddSmallSoubi(guest, model))
				break;
		}
	}

	/// <summary>An invited guest needn't own a tent.</summary>
	private static ChipModel GetLentTent(Character invited) =>
		invited == null ? null : invited.GetTentList() is [var own, ..] ? own : ChipModel.data[ChipModel.ID_TENT_SAMPLE];

	/// <summary>A table stands next to the tent and the campfire, and there is only one. Is there no more room?</summary>
	private static bool AddSoubi(Human guest, ChipModel model)
	{
		if (model.type_ != ChipModel.TYPE_TABLE)
			guest.soubi_.Add(model);
		else if (guest.soubi_.Count >= 2 && !guest.soubi_.Exists(static other => other.type_ == ChipModel.TYPE_TABLE))
			guest.soubi_.Insert(2, model);
		return guest.soubi_.Count >= SOUBI_MAX;
	}

	/// <summary>A small site has room for one piece, which is a small one beside tent and campfire. Has it been found?</summary>
	private static bool AddSmallSoubi(Human guest, ChipModel model)
	{
		if (guest.soubi_.Count == 2 && (model.GetWidthNum() > 1 || model.GetHeightNum() > 1))
			return false;
		guest.soubi_.Add(model);
		return true;
	}
}

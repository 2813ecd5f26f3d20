using data;
using map;
using zorva.vessa.type;

namespace game;

// The group sets up what it has brought.
public partial class Human
{
	/// <summary>The tent that the group has brought, or null.</summary>
	public ChipModel GetTent() => soubi_.Find(IsTent);

	/// <summary>Where that is in <see cref="soubi_"/>; behind its end for none.</summary>
	public int GetTentIndex() => soubi_.FindIndex(IsTent) is not NONE and var index ? index : soubi_.Count;

	/// <summary>Lets the whole group pitch the tent.</summary>
	public void TaskAddTentBuild()
	{
		Point center = home_.GetCenter();
		foreach (Human human in Members)
		{
			human.Tasks.AddMove(center.X, center.Y, HUMAN_SPEED);
			human.Tasks.AddTentBuild();
		}
	}

	/// <summary>Sets up what the group has brought, but for its tent and campfire.</summary>
	/// <param name="force">Has no say.</param>
	public void BuildSoubiEquipment(bool force)
	{
		int state = Home.EQUIP_STATE_DONT_CONSTRUCT;
		for (int i = 0; i < soubi_.Count; i++)
		{
			if (IsTent(soubi_[i]) || soubi_[i].id_ == ChipModel.ID_TAKIBI || !SetUp(i))
				continue;
			state = Home.EQUIP_STATE_BUILD_END;
		}
		home_.ChangeEquipState(state);
	}

	private static bool IsTent(ChipModel model) => model.type_ == ChipModel.TYPE_TENT;

	/// <summary>Pitches the tent if there is still room for it.</summary>
	private void PitchTent()
	{
		Location here = GetLocation();
		bool isOnSite = map_.GetKukaku(here.Xi, here.Yi, false) != null;
		Kukaku site = home_.GetKukaku();
		ChipModel tent = home_.Model;
		if (site == null && !tent.IsTarp())
			ReturnExit(true, false);
		else if (home_.Building != null || !map_.CheckBuildOK(home_.Mapchip, tent, null, this, isOnSite))
		{
			home_.Dispose();
			ChangeState(STATE_NORMAL);
		}
		else
		{
			CheckIn((flag_ & FLAG_HIGAERI) != 0 ? 0 : 1);
			int frame = tent.IsTarp() ? 0 : KukakuData.GetBuildFrame(KukakuData.GetBuildSoubiZahyou(site.data_), 0, tent);
			using (new RefreshPause())
				home_.Mapchip = map_.Build(tent.id_, home_.Xi, home_.Yi, frame, true);
			home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
			home_.Building.TentBuild(this, tent.buildTime_);
			TaskAddTentBuild();
		}
	}

	/// <summary>Sets up a piece of equipment on its place of the site. False if it has none.</summary>
	private bool SetUp(int index)
	{
		Kukaku site = home_.GetKukaku();
		if (FindPlace(site, index) is not { } chip)
			return false;
		int frame = KukakuData.GetBuildFrame(KukakuData.GetBuildSoubiZahyou(site.data_), index, soubi_[index]);
		using (new RefreshPause())
			map_.Build(soubi_[index].id_, chip.Xi, chip.Yi, frame, true);
		var building = (Building)chip.Building;
		home_.AddEquipment(building);
		building.StartBuildEffect();
		return true;
	}

	/// <summary>The cell of a site where a piece of what the group has brought belongs, or null.</summary>
	private MapChip FindPlace(Kukaku site, int index)
	{
		if (site == null)
			return null;
		int[][][] places = KukakuData.GetBuildSoubiZahyou(site.data_);
		int tent = GetTentIndex();
		return tent < places.Length && index < places[tent].Length
			? map_.GetMapChipFromLocation(site.Xi - places[tent][index][0], site.Yi - places[tent][index][1])
			: null;
	}
}

using System;
using System.Collections.Generic;
using data;
using game;
using zorva.framework.map;
using zorva.vessa.ui;

namespace map;

/// <summary>The map of the camp, or that of the shop.</summary>
public partial class GameMap : ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	// The invitation that goes on: its months, the guest's satisfaction, the guest with his plot, and what was chosen for him.
	public int syoutaiManth_;
	public int syoutaiManzoku_;
	public SyoutaiData syoutai_;
	public Kukaku syoutaiKukaku_;
	public Human syoutaiHuman_;
	public List<SyoutaiSentakushiData> syoutaiSentakushi_ = [];
	public List<ChipModel> syoutaiChipModel_ = [];

	/// <summary>Sites in the order in which they were laid out.</summary>
	public List<Kukaku> KukakuList { get; set; } = [];

	/// <summary>What lies on the ground.</summary>
	public List<ItemObject> ItemList { get; set; } = [];
	public List<Home> HomeList { get; set; } = [];
	public List<HumanGroup> HumanGroupList { get; set; } = [];

	/// <summary>Does time leap through the nights?</summary>
	public bool SkipFrameNight { get; set; }

	public override ResourceManager GetResource(int seb) => Resource.chip;

	/// <summary>Forgets all that was worked out from what stands on the map. Comes after every change of it.</summary>
	public void ClearCacheValue() => throw new NotImplementedException();

	/// <summary>The sum of a parameter over the camp.</summary>
	public int GetParam(int p) => throw new NotImplementedException();

	/// <summary>By how many pieces every shelf holds more.</summary>
	public int GetZaikoUp() => throw new NotImplementedException();
}

using System.Collections.Generic;
using System.Linq;
using data;
using game;
using ui;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map;

/// <summary>The map of the camp, or that of the shop.</summary>
public partial class GameMap : ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	/// <summary>What a developer's setting adds to each sum.</summary>
	private const int COUNT_STOP = 5000;

	/// <summary>By how many pieces a store room lets each shelf hold more.</summary>
	private const int STOCK_BONUS = 2;

	// The invitation that goes on: its months, the guest's satisfaction, the guest with his plot, and what was chosen for him.
	public int syoutaiManth_;
	public int syoutaiManzoku_;
	public SyoutaiData syoutai_;
	public Kukaku syoutaiKukaku_;
	public Human syoutaiHuman_;
	public List<SyoutaiSentakushiData> syoutaiSentakushi_ = [];
	public List<ChipModel> syoutaiChipModel_ = [];

	/// <summary>Null when it isn't known.</summary>
	private int? stockBonus_;

	/// <summary>Has anything changed since the last update?</summary>
	private bool hasChanged_;

	/// <summary>Sites in the order in which they were laid out.</summary>
	public List<Kukaku> KukakuList { get; set; } = [];

	/// <summary>What lies on the ground.</summary>
	public List<ItemObject> ItemList { get; set; } = [];
	public List<Home> HomeList { get; set; } = [];
	public List<HumanGroup> HumanGroupList { get; set; } = [];

	/// <summary>Does time leap through the nights?</summary>
	public bool SkipFrameNight { get; set; }

	/// <summary>Is it the map of the shop, not that of the camp?</summary>
	public bool IsShop => World != null && World == apdat_.worldShop_;

	private static AppData apdat_ => AppData.GetInstance();

	public override ResourceManager GetResource(int seb) => Resource.chip;

	/// <inheritdoc/>
	internal new IEnumerable<MapChip> GetCells(Rect area) => base.GetCells(area).Cast<MapChip>();

	/// <summary>Is somebody the invited guest, or with him?</summary>
	internal bool IsInvited(Human human) =>
		human != null && (human == syoutaiHuman_ || human.group_?.IsSyoutaiKyaku() == true);
}

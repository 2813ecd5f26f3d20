using System;
using System.Collections.Generic;
using System.Linq;
using data;

namespace form;

// What there is to choose. New things come first, and of others those of which the player has most.
internal sealed partial class BuildWindow
{
	/// <summary>Where the first site stands, behind the way and the tool for removal.</summary>
	private const int FIRST_SITE = 2;

	private static Tab[] GetCampTabs()
	{
		IEnumerable<BuildEntry> sites =
			from site in KukakuData.data
			where site is { state_: KukakuData.STATE_FINDED }
			orderby site.new_ descending, site.sort_
			select new SiteEntry(site);
		Tab[] tabs =
		[
			new(ChipModel.CATEGORY_00, AddTools([new FacilityEntry(ChipModel.data[ChipModel.ID_MICHI]), .. sites, .. GetOffers(ChipModel.CATEGORY_00)])),
			new(ChipModel.CATEGORY_01, [.. GetOffers(ChipModel.CATEGORY_01)]),
			new(ChipModel.CATEGORY_02, [.. GetOffers(ChipModel.CATEGORY_02)]),
		];
		return Array.FindAll(tabs, static tab => tab.Entries.Length > 0);
	}

	private static Tab[] GetShopTabs()
	{
		List<Tab> tabs = [new(ChipModel.CATEGORY_03, AddTools([.. GetOffers(ChipModel.CATEGORY_03)]))];
		if (GetFound(ChipModel.CATEGORY_04).Any())
			tabs.Add(new Tab(ChipModel.CATEGORY_04, [.. GetOffers(ChipModel.CATEGORY_04)]));
		return [.. tabs];
	}

	/// <summary>The tools stand among the first things, where they are found at once.</summary>
	private static BuildEntry[] AddTools(BuildEntry[] offers) =>
		[.. offers.Take(1), ToolEntry.MakeRemoval(), .. offers.Skip(1).Take(1), ToolEntry.MakeMove(), .. offers.Skip(2)];

	/// <summary>What is used up stays away.</summary>
	private static IEnumerable<BuildEntry> GetOffers(int category) =>
		from model in GetFound(category)
		where !model.IsStock() || model.GetStockNum() > 0
		orderby model.new_ && !IsLandscape(model) descending, model.GetStockNum() descending, model.sort_
		select new FacilityEntry(model);

	private static IEnumerable<ChipModel> GetFound(int category) => ChipModel.data.Where(
		model => model is { state_: ChipModel.STATE_FINDED } && model.category_ == category && model.id_ != ChipModel.ID_MICHI && IsOpen(model));

	/// <summary>May it be built by now? Everything may that is for the shop.</summary>
	private static bool IsOpen(ChipModel model) =>
		model.category_ >= ChipModel.CATEGORY_03 || model.IsBuildEnable() && (!IsLandscape(model) || apdat_.IsEnableOkaKawa);

	private static bool IsLandscape(ChipModel model) => model.type_ is ChipModel.TYPE_MIZU or ChipModel.TYPE_SAKA;

	/// <param name="Category">Of its facilities.</param>
	private sealed record Tab(int Category, BuildEntry[] Entries)
	{
		public string Name => ChipModel.CATEGORY_NAME[Category];

		public int Rows => (Entries.Length + COLUMNS - 1) / COLUMNS;

		public bool IsNew { get; } = Array.Exists(Entries, static entry => entry.IsNew);
	}
}

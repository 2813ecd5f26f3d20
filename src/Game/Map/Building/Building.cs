using System;
using data;
using game;
using ui;
using zorva.framework.map;
using zorva.vessa.ui;

namespace map;

/// <summary>A facility that stands on a map: anything from a tree to a register.</summary>
public partial class Building : ZvBuilding
{
	/// <summary>No road leads to it.</summary>
	public bool michiganai_;

	/// <summary>Visitors go there rather than elsewhere. Falls by one whenever one comes.</summary>
	public int recentlyBuild_;

	/// <summary>The model of the plant that appears when it is cleared away; -1 for none.</summary>
	public int syokubutsuId_ = -1;

	public Building()
	{
	}

	public Building(ZvMap map, int xi, int yi)
		: base(map, xi, yi)
	{
	}

	/// <summary>Whose tent it is, or null.</summary>
	public Human Owner { get; set; }

	public GameMap map_ => (GameMap)Map;

	/// <summary>What it is; null for something without a model.</summary>
	public ChipModel Model => Core;

	// The cells that it covers, with the last column and row as its ends.
	public int Left => Footprint.Left;
	public int Top => Footprint.Top;
	public int Right => xi_;
	public int Bottom => yi_;

	/// <summary>Is it there for its looks?</summary>
	internal bool IsScenery => Model.category_ is ChipModel.CATEGORY_00;

	/// <summary>Is it at its best in some seasons only?</summary>
	internal bool IsSeasonal => Model.seasonFlag_ != 0;

	/// <summary>Is it at its best in this season?</summary>
	internal bool IsInSeason => Model.IsInSeason();

	private static AppData apdat_ => AppData.GetInstance();

	[Obsolete("Nothing in the game calls this. Model has it.")]
	public ChipModel GetModel() => Model;

	/// <summary>The name that the player gave it, or that of its model.</summary>
	public string GetModelName() => string.IsNullOrEmpty(name_) ? Model.name_ : name_;

	[Obsolete("Nothing in the game calls this.")]
	public ResourceManager GetResource() => Resource.chip;

	public override int GetDestructCost() => Model.GetRemovalPrice();

	/// <summary>The site that it stands on, or null.</summary>
	public Kukaku GetKukaku() => map_.GetKukaku(xi_, yi_, false);

	/// <summary>The home that it is, or null.</summary>
	public Home GetHome()
	{
		foreach (Home home in map_.HomeList)
			if (home.Building == this)
				return home;
		return null;
	}
}

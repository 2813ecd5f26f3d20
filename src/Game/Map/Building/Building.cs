using System;
using data;
using game;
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

	/// <summary>Null without one.</summary>
	public ChipModel Model => Core;

	// The cells that it covers, with the last column and row as its ends.
	public int Left => Footprint.Left;
	public int Top => Footprint.Top;
	public int Right => xi_;
	public int Bottom => yi_;

	public ChipModel GetModel() => Model;

	/// <summary>The name that the player gave it, or that of its model.</summary>
	public string GetModelName() => string.IsNullOrEmpty(name_) ? Model.name_ : name_;

	public ResourceManager GetResource() => Resource.chip;

	public override int GetDestructCost() => Model.GetRemovalPrice();

	/// <summary>The site that it stands on, or null.</summary>
	public Kukaku GetKukaku() => throw new NotImplementedException();

	/// <summary>The home that it is, or null.</summary>
	public Home GetHome() => throw new NotImplementedException();

	/// <summary>Forgets its parameters.</summary>
	public void ClearCacheValue() => throw new NotImplementedException();
}

using System;
using System.Collections.Generic;
using data;
using java.io;
using map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

/// <summary>The stay of a group: where its tent stands, and what it has set up there.</summary>
public partial class Home : ISerializable
{
	/// <summary>Kept with the stay.</summary>
	public int ryouriValue_;

	/// <summary>Which day of the stay it is, from 1.</summary>
	public int syukuhakuDayNum_ = 1;

	/// <summary>How many nights the group means to stay; 0 for a day visit.</summary>
	public int lodgingDaysMax_;
	public int lodgingDays_;
	public int effectFrame_ = -1;

	/// <summary>For a stay that is loaded.</summary>
	public Home()
	{
	}

	/// <summary>Only the map makes and keeps one.</summary>
	public Home(Human owner) => throw new NotImplementedException();

	public int Id { get; set; }

	/// <summary>Who leads the group.</summary>
	public Human Owner { get; set; }

	/// <summary>The tent, lodging or den; null for a bare site, and as long as there is no site.</summary>
	public ChipModel Model { get; set; }

	/// <summary>Where that stands; null as long as there is no site.</summary>
	public MapChip Mapchip { get; set; }

	/// <summary>What the group has set up beside it.</summary>
	public List<Building> Equipments { get; set; } = [];

	/// <summary>What lies there.</summary>
	public List<ItemObject> Items { get; set; } = [];

	public int Xi => throw new NotImplementedException();
	public int Yi => throw new NotImplementedException();

	/// <summary>What stands on the cell, or null.</summary>
	public Building Building => throw new NotImplementedException();

	public Point GetCenter() => throw new NotImplementedException();

	public int GetWidthNum() => throw new NotImplementedException();

	public int GetHeightNum() => throw new NotImplementedException();

	/// <summary>Gives up the stay: tent and equipment disappear, lodgings become free.</summary>
	public void Dispose() => throw new NotImplementedException();

	/// <summary>Who stays here.</summary>
	/// <param name="force">Look again, instead of remembering?</param>
	public List<Human> GetHumanList(bool force) => throw new NotImplementedException();

	public void ClearCacheValue() => throw new NotImplementedException();

	/// <summary>The site that it lies on, or null.</summary>
	public Kukaku GetKukaku() => throw new NotImplementedException();

	/// <summary>How many cells the group goes away from it.</summary>
	public int GetWalkRange() => throw new NotImplementedException();

	/// <summary>The cells that the group walks on.</summary>
	public Rect GetWalkRangeRect() => throw new NotImplementedException();

	/// <summary>Where effects of the stay show.</summary>
	public Point GetActivityHistoryPoint() => throw new NotImplementedException();

	/// <summary>Does the owner glow?</summary>
	public bool IsAura() => throw new NotImplementedException();

	public void Serialize(OutputStream stream) => throw new NotImplementedException();

	public void Deserialize(InputStream stream) => throw new NotImplementedException();
}

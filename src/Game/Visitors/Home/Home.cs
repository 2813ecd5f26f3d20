using System;
using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

/// <summary>The stay of a group: where its tent stands, and what it has set up there.</summary>
public partial class Home : ISerializable
{
	/// <summary>How many cells a group goes away from its stay whose leader is unknown.</summary>
	private const int DEFAULT_WALK_RANGE = 5;

	// Kept with the stay.
	public int ryouriValue_;
	public int lodgingDays_;
	public int effectFrame_ = NONE;

	/// <summary>Which day of the stay it is, from 1.</summary>
	public int syukuhakuDayNum_ = 1;

	/// <summary>How many nights the group means to stay; 0 for a day visit.</summary>
	public int lodgingDaysMax_;

	private List<Human> _tmp_human_list;

	/// <summary>For a stay that is loaded.</summary>
	public Home()
	{
	}

	/// <summary>Comes from <see cref="GameMap.CreateHome"/>.</summary>
	public Home(Human owner)
	{
		List<Home> others = Camp.HomeList;
		Id = Numbering.Take(ref S.HomeCount, id => others.Exists(other => other.Id == id));
		Owner = owner;
	}

	public int Id { get; set; }

	/// <summary>Who leads the group.</summary>
	public Human Owner { get; set; }

	/// <summary>The tent, lodging or den; null for a bare site, and as long as there is no site.</summary>
	public ChipModel Model { get; set; }

	/// <summary>Where that stands; null as long as there is no site.</summary>
	public MapChip Mapchip { get; set; }

	/// <summary>What lies there.</summary>
	public List<ItemObject> Items { get; set; } = [];

	public int Xi => Mapchip.Xi;
	public int Yi => Mapchip.Yi;

	/// <summary>What stands on the cell, or null.</summary>
	public Building Building => (Building)Mapchip?.Building;

	private static AppData apdat_ => AppData.GetInstance();
	private static GameMap Camp => apdat_.map_;

	public Point GetCenter() => Mapchip.GetCenter();

	public int GetWidthNum() => Model.GetWidthNum();

	public int GetHeightNum() => Model.GetHeightNum();

	/// <summary>Gives up the stay: tent and equipment disappear, lodgings become free.</summary>
	public void Dispose()
	{
		if (main.MyConfig.MY_PRINT)
			Log.Info($"#### Home.Dispose Id {Owner?.Id ?? NONE}");
		if (Owner?.group_ is { } group)
			foreach (Kukaku site in Camp.KukakuList)
				if (site.ReserveGroup == group)
					site.ReserveGroup = null;
		(MapChip chip, ChipModel model) = (Mapchip, Model);
		Building building = Building;
		Mapchip = null;
		Model = null;
		if (building != null)
		{
			building.Owner = null;
			// Lodgings and dens stay, as a parking place would.
			if (model != null && model.id_ != ChipModel.ID_TYUUSYA_SPACE && chip.Model?.type_ == ChipModel.TYPE_TENT)
				Camp.Destruct(chip);
		}
		RemoveEquipments();
		for (int i = Items.Count - 1; i >= 0; i--)
			Camp.RemoveItemObject(Items[i]);
		Items.Clear();
		TentState = TENT_STATE_REMOVED;
	}

	/// <summary>Who stays here.</summary>
	/// <param name="force">Look again, instead of remembering?</param>
	public List<Human> GetHumanList(bool force)
	{
		if (force || _tmp_human_list == null)
			_tmp_human_list = [.. System.Linq.Enumerable.Where(apdat_.world_.GetObjects<Human>(), human => human.home_ == this)];
		return _tmp_human_list;
	}

	public void ClearCacheValue() => _tmp_human_list = null;

	/// <summary>The site that it lies on, or null.</summary>
	public Kukaku GetKukaku() => Mapchip == null ? null : Camp.GetKukaku(Xi, Yi, false);

	/// <summary>How many cells the group goes away from it.</summary>
	public int GetWalkRange() => Owner?.GetCharacter()?.GetWalkRange() ?? DEFAULT_WALK_RANGE;

	/// <summary>The cells that the group walks on, with the last column and row as its ends.</summary>
	public Rect GetWalkRangeRect()
	{
		Rect land = Camp.GetLot();
		if (GetKukaku() is { } site)
			return Widen(site.Left, site.Top, site.Right, site.Bottom, land);
		return Building is { } building ? Widen(building.Left, building.Top, building.Right, building.Bottom, land) : land;
	}

	/// <summary>Where effects of the stay show.</summary>
	public Point GetActivityHistoryPoint() => Building?.GetTentEffectPoint() ?? GetCenter();

	/// <summary>Does the owner glow?</summary>
	[Obsolete("Nothing in the game calls this. Human.IsAura tells.")]
	public bool IsAura() => Owner?.IsAura ?? false;

	private Rect Widen(int left, int top, int right, int bottom, Rect land)
	{
		int range = GetWalkRange();
		return new Rect
		{
			Left = int.Max(left - range, land.Left),
			Top = int.Max(top - range, land.Top),
			Right = int.Min(right + range, land.Right),
			Bottom = int.Min(bottom + range, land.Bottom),
		};
	}
}

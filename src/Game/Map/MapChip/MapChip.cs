using System;
using data;
using game;
using zorva.framework.map;

namespace map;

/// <summary>A cell of a map.</summary>
public partial class MapChip : ZvMapChip
{
	public ZvMap map_;
	public ZvBuilding building_;

	// The ground that it had first, which comes back when it is cleared; -1 before that is known.
	public int initGroundModelId_ = -1;
	public int initGroundFrame_;

	/// <summary>From 0 to 254, for pictures that differ from cell to cell.</summary>
	public int randomId_;

	/// <summary>Land costs nothing by the cell.</summary>
	public int buildTochiPrice_;

	public MapChip()
	{
	}

	public MapChip(ZvMap map, int floor, int xi, int yi)
		: base(map, floor, xi, yi)
	{
	}

	public override ZvMap Map
	{
		get => map_;
		set => map_ = value;
	}

	public override ZvBuilding Building
	{
		get => building_;
		set => building_ = value;
	}

	/// <summary>The topmost model, or null.</summary>
	public ChipModel Model => Core;

	// The cells that its model covers when it is the anchor, with the last column and row as its ends.
	public int Left => Xi - Model.GetWidthNum() + 1;
	public int Top => Yi - Model.GetHeightNum() + 1;
	public int Right => Xi;
	public int Bottom => Yi;

	/// <summary>Does its model have any of the flags?</summary>
	/// <param name="all">Ask the facility on it first.</param>
	public bool Check(int flag, bool all) => throw new NotImplementedException();

	public bool IsOnKukaku() => GetKukaku() != null;

	/// <summary>The site that it belongs to, or null.</summary>
	public Kukaku GetKukaku() => throw new NotImplementedException();

	/// <summary>Can its facility be visited at night?</summary>
	public bool IsYakanRiyouOK() => throw new NotImplementedException();

	public void UpdateBuildPrice(KukakuData kukaku) => buildTochiPrice_ = 0;
}

using System;
using data;
using game;
using java.io;
using ui;
using zorva.framework.map;
using zorva.vessa.util;

namespace map;

/// <summary>A cell of a map.</summary>
public partial class MapChip : ZvMapChip
{
	private const int RANDOM_IDS = 255;

	public ZvMap map_;
	public ZvBuilding building_;

	// The ground that it had first, which comes back when it is cleared; -1 before that is known.
	public int initGroundModelId_ = -1;
	public int initGroundFrame_;

	/// <summary>Drawn by lot, for pictures that differ from cell to cell. It isn't saved.</summary>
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
	[Obsolete("Nothing in the game calls this.")]
	public int Left => Xi - Model.GetWidthNum() + 1;
	[Obsolete("Nothing in the game calls this.")]
	public int Top => Yi - Model.GetHeightNum() + 1;
	[Obsolete("Nothing in the game calls this.")]
	public int Right => Xi;
	[Obsolete("Nothing in the game calls this.")]
	public int Bottom => Yi;

	private GameMap Owner => (GameMap)map_;

	public override void Init(ZvMap map, int floor, int xi, int yi)
	{
		base.Init(map, floor, xi, yi);
		randomId_ = AppData.Random(RANDOM_IDS);
	}

	/// <summary>There is always dust.</summary>
	public override void DestructEnd(bool dust) => base.DestructEnd(true);

	/// <summary>Whoever stands on a building site stands on the ground.</summary>
	public override int OnGetFloorHeight(int modelId, int floorHeight) => IsConstructing() ? 0 : floorHeight;

	/// <summary>Does its topmost model have any of the flags?</summary>
	/// <param name="all">Has no say: a facility is the topmost model of its cells.</param>
	public bool Check(int flag, bool all = false) => Core?.Check((long)flag) ?? false;

	public bool IsOnKukaku() => GetKukaku() != null;

	/// <summary>The site that it belongs to, or null.</summary>
	public Kukaku GetKukaku() => Owner.GetKukaku(Xi, Yi, false);

	/// <summary>Can its facility be visited at night?</summary>
	[Obsolete("Nothing in the game calls this. Building/Visits.cs says what can be visited at night.")]
	public bool IsYakanRiyouOK() => building_ is Building b && b.GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE8) > 0;

	[Obsolete("Nothing in the game calls this.")]
	public void UpdateBuildPrice(KukakuData kukaku) => buildTochiPrice_ = 0;

	/// <summary>What lies there without a facility: its topmost ground, or else its topmost model. Null for nothing.</summary>
	internal ChipModel GetGround() => building_ != null || FindGround(static _ => true) is not { } ground ? Model : ground.Core;

	/// <summary>Remembers its topmost ground, other than that of a site.</summary>
	internal void KeepGround()
	{
		if (FindGround(static model => model.type_ != ChipModel.TYPE_KUKAKU_ZIMEN) is { } ground)
			(initGroundModelId_, initGroundFrame_) = (ground.ModelId, ground.Frame);
	}

	private Layer? FindGround(Func<ChipModel, bool> isWanted)
	{
		foreach (Layer layer in Layers)
			if ((ChipModel)layer.Core is { } model && model.Check(ChipModel.FLAG_GROUND) && isWanted(model))
				return layer;
		return null;
	}

	public override void OnSerialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, initGroundModelId_);
		StreamUtil.WriteInt(stream, initGroundFrame_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		initGroundModelId_ = StreamUtil.ReadInt(stream);
		initGroundFrame_ = StreamUtil.ReadInt(stream);
	}
}

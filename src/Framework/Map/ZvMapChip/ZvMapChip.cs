using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>A cell of a map: the models that lie on it, and what follows from them.</summary>
public partial class ZvMapChip
{
	// The floor in the top byte, then 12 bits for the column and 12 for the row.
	private const int FLOOR_SHIFT = 24;
	private const int XI_SHIFT = 12;
	private const uint INDEX_MASK = 0xFFF;

	/// <summary>The depths of the model of several cells that covers it.</summary>
	public DepthInfo Depth;

	private uint base_;

	public ZvMapChip()
	{
	}

	public ZvMapChip(ZvMap map, int floor, int xi, int yi) => Init(map, floor, xi, yi);

	public virtual ZvMap Map { get; set; }

	/// <summary>The building that covers it, or null. This class keeps none: the game's does.</summary>
	public virtual ZvBuilding Building
	{
		get => null;
		set { }
	}

	public int Xi
	{
		get => (int)(base_ >> XI_SHIFT & INDEX_MASK);
		set => base_ = base_ & ~(INDEX_MASK << XI_SHIFT) | ((uint)value & INDEX_MASK) << XI_SHIFT;
	}

	public int Yi
	{
		get => (int)(base_ & INDEX_MASK);
		set => base_ = base_ & ~INDEX_MASK | (uint)value & INDEX_MASK;
	}

	public int Floor
	{
		get => (int)base_ >> FLOOR_SHIFT;
		set => base_ = base_ & (1U << FLOOR_SHIFT) - 1 | (uint)value << FLOOR_SHIFT;
	}

	/// <summary>Where its picture lies on the screen.</summary>
	public int X => Map.GetCellPosition(Xi, Yi).X;

	/// <inheritdoc cref="X"/>
	public int Y => Map.GetCellPosition(Xi, Yi).Y;

	/// <summary>Empties it.</summary>
	public virtual void Init(ZvMap map, int floor, int xi, int yi)
	{
		Map = map;
		(Floor, Xi, Yi) = (floor, xi, yi);
		Layers = [];
		System.Array.Fill(Neighbor, new RouteCost { Cost = RouteCost.NO_WAY });
		Depth.Init();
		SurfaceColor = PointColor = NO_COLOR;
	}

	/// <summary>Called when a model was laid on it, or its building was finished.</summary>
	public virtual void BuildEnd(bool skip)
	{
		if (Core == null || !Map.IsLoaded || Map.IsGathering)
			return;
		Map.MergeAround(Xi, Yi);
		UpdateNeighborCost();
	}

	/// <summary>Takes the top layer and the building away.</summary>
	public virtual void DestructEnd(bool dust)
	{
		PopLayer();
		Building = null;
		BuildEnd(false);
	}

	public Point GetCenter() => Map.GetCellPosition(Xi, Yi) + new Point(Map.SIZE_W / 2, Map.SIZE_H / 2, 0);

	public float GetDepth(ZvMap.DepthLayer layer) => Map.GetDepthLocation(Xi, Yi, layer);

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, base_);
		WriteLayers(stream);
		StreamUtil.WriteInt(stream, Map.IndexOf(Building));
		OnSerialize(stream);
	}

	public void Deserialize(InputStream stream)
	{
		base_ = StreamUtil.ReadUnsignedInt(stream);
		ReadLayers(stream);
		Building = Map.GetBuilding(StreamUtil.ReadInt(stream));
		OnDeserialize(stream);
	}

	public virtual void OnSerialize(OutputStream stream)
	{
	}

	public virtual void OnDeserialize(InputStream stream)
	{
	}

	/// <summary>Reads its layers from a map file.</summary>
	public virtual void Load(InputStream stream) => ReadLayers(stream);

	public override string ToString() => $"({Xi},{Yi}) [" + (Core is { } core ? $"{core.Id}]{core.Name}" : "-1]");

	/// <summary>The depths at which the left and the right half of what covers a cell are drawn.</summary>
	public struct DepthInfo
	{
		public int Left;
		public int Right;

		/// <summary>In tenths.</summary>
		public int DepthShift;

		/// <summary>Is the cell drawn at its own depth?</summary>
		public readonly bool IsEmpty => Left == int.MinValue;

		public void Init() => (Left, Right, DepthShift) = (int.MinValue, int.MinValue, 0);
	}
}

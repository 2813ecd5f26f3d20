using zorva.framework.map.data;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>
/// A model that stands on a map as a building. Its place is its anchor, the cell of its greatest column and row.
/// </summary>
public partial class ZvBuilding
{
	public string name_;
	public int xi_;
	public int yi_;

	public ZvBuilding() => Init(null, 0, 0);

	public ZvBuilding(ZvMap map, int xi, int yi) => Init(map, xi, yi);

	/// <summary>What is done at a building. The game adds kinds below 100.</summary>
	public enum WorkingModes
	{
		None = -1,
		Build = 100,
		Upgrade = 101,
	}

	/// <summary>Null without a model.</summary>
	public ModelCore Core { get; protected set; }

	public int Frame { get; protected set; }

	public int ModelId => Core?.Id ?? -1;

	/// <summary>The cells that it covers, by row and column.</summary>
	public ZvMapChip[][] Mapchips { get; set; }

	/// <summary>The cell of its anchor.</summary>
	public ZvMapChip Mapchip => Mapchips[^1][^1];

	public virtual ZvMap Map { get; set; }

	/// <summary>One of <see cref="WorkingModes"/> or of the game's.</summary>
	public int WorkingMode { get; set; } = (int)WorkingModes.None;

	/// <summary>Was it taken off the map?</summary>
	public bool IsDisposed { get; set; }

	/// <summary>Do the layers under it count as well?</summary>
	public bool IsSpace => !IsConstructing() && Core.CheckSpace(Frame);

	public virtual void Init(ZvMap map, int xi, int yi)
	{
		(Map, xi_, yi_) = (map, xi, yi);
		name_ = "";
		Mapchips = [];
	}

	/// <summary>False when nothing changes.</summary>
	public virtual bool SetModelId(int id, int frame)
	{
		ModelCore core = id == -1 ? null : Map.Models[id];
		if (core == Core && frame == Frame)
			return false;
		(Core, Frame) = (core, frame);
		return true;
	}

	/// <summary>Where it looks; -1 without a model.</summary>
	public int GetRotation() => Core?.GetRotation(Frame) ?? -1;

	/// <summary>Where its model looks by itself; -1 without a model.</summary>
	public int GetRotationBase() => Core?.GetRotationBase() ?? -1;

	/// <summary>In cells.</summary>
	public Size GetSize() => Core.GetSize(Frame);

	/// <summary>Null without a model or its structure.</summary>
	public ChipStructure.FrameSet GetFrameSet() => Core?.Structure?.GetFrameSet(Frame);

	public bool IsConstructing() => WorkingMode == (int)WorkingModes.Build;

	/// <summary>Called when cells around it changed.</summary>
	public virtual void UpdateAroundInfluence()
	{
	}
}

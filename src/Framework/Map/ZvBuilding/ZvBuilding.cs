using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>
/// A model that stands on a map as a building. Its place is its anchor, the cell of its greatest column and row.
/// </summary>
public partial class ZvBuilding
{
	public string name_;
	public int xi_;
	public int yi_;

	private ZvBuildingExtension extension_;

	public ZvBuilding() => Init(null, 0, 0);

	public ZvBuilding(ZvMap map, int xi, int yi) => Init(map, xi, yi);

	/// <summary>Null without a model.</summary>
	public ModelCore Core { get; protected set; }

	public int Frame { get; protected set; }

	public int ModelId => Core?.Id ?? -1;

	public virtual ZvMap Map { get; set; }

	/// <summary>Was it taken off the map?</summary>
	public bool IsDisposed { get; set; }

	/// <summary>Do the layers under it count as well?</summary>
	public bool IsSpace => !IsConstructing() && Core.CheckSpace(Frame);

	public virtual void Init(ZvMap map, int xi, int yi)
	{
		(Map, xi_, yi_) = (map, xi, yi);
		name_ = "";
		Mapchips = [];
		Values = [];
	}

	/// <summary>Called last in each update.</summary>
	public virtual void OnUpdate()
	{
	}

	/// <summary>For the game: what it costs to keep.</summary>
	public virtual int GetUpkeep() => 0;

	/// <summary>For the game: what it costs to take away.</summary>
	public virtual int GetDestructCost() => 0;

	/// <summary>
	/// Shows a model, with new parts and a new extension. The map gives it other cells where its size changes with that.
	/// </summary>
	/// <returns>False when nothing changes.</returns>
	public virtual bool SetModelId(int id, int frame)
	{
		ModelCore core = id == -1 ? null : Map.Models[id];
		if (core == Core && frame == Frame)
			return false;
		(Core, Frame) = (core, frame);
		FukidashiObject = null;
		extension_ = MakeExtension();
		MakeOuterQueue();
		MakeObjects();
		return true;
	}

	public bool SetModelId(int id) => SetModelId(id, Frame);

	public int GetModelId() => ModelId;

	public int GetFrame() => Frame;

	/// <summary>Shows another frame, and changes nothing else.</summary>
	/// <param name="refresh">Is what stands still painted anew?</param>
	public void SetFrame(int frame, bool refresh)
	{
		if (frame != Frame && refresh)
			Map.World.Refresh();
		Frame = frame;
	}

	/// <summary>Where it looks; -1 without a model.</summary>
	public int GetRotation() => Core?.GetRotation(Frame) ?? -1;

	/// <summary>Where its model looks by itself; -1 without a model.</summary>
	public int GetRotationBase() => Core?.GetRotationBase() ?? -1;

	/// <summary>In cells.</summary>
	public Size GetSize() => Core.GetSize(Frame);

	public int GetHeight() => 0;

	public Seb GetSeb() => Core.GetSeb();

	/// <summary>Null without a model or its structure.</summary>
	public ChipStructure.FrameSet GetFrameSet() => Core?.Structure?.GetFrameSet(Frame);

	public bool Check(ModelCore.Flags flag) => Core?.Check(flag) ?? false;

	/// <summary>Does the row of its model have any of the bits?</summary>
	public bool Check(long bits) => Core?.Check(bits) ?? false;

	/// <summary>Null without one; fails for one of another type.</summary>
	public T GetExtension<T>()
		where T : ZvBuildingExtension =>
		(T)extension_;

	/// <summary>Called when cells around it changed.</summary>
	public virtual void UpdateAroundInfluence()
	{
	}

	public override string ToString() => $"({xi_},{yi_}) [" + (Core == null ? "-1]" : $"{ModelId}]{Core.Name}");

	private ZvBuildingExtension MakeExtension()
	{
		if (Core?.typeExtension_ is not { } type)
			return null;
		ZvBuildingExtension extension = (ZvBuildingExtension)ZorvaEngine.Types.Create(type);
		extension.Init(this);
		return extension;
	}
}

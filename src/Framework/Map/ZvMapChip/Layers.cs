using zorva.framework.map.data;

namespace zorva.framework.map;

/// <summary>
/// The models that lie on a cell, the top one first. Those under one that isn't a space don't count. A building that covers
/// the cell lies on top of them.
/// </summary>
public partial class ZvMapChip
{
	public Layer[] Layers { get; set; } = [];

	public int Length => Layers.Length;

	public Layer this[int index]
	{
		get => Layers[index];
		set => Layers[index] = value;
	}

	/// <summary>The topmost model's, -1 for none.</summary>
	public int ModelId => Building?.ModelId ?? (Layers.Length > 0 ? Layers[0].ModelId : -1);

	/// <summary>The topmost model's, 0 for none.</summary>
	public int Frame => Building?.Frame ?? (Layers.Length > 0 ? Layers[0].Frame : 0);

	/// <summary>The topmost model, or null.</summary>
	public ModelCore Core => Building is { } b ? b.Core : Layers.Length > 0 ? Layers[0].Core : null;

	/// <summary>Is it the anchor of its building?</summary>
	public bool IsSubstantialBuilding => Building is { } b && b.xi_ == Xi && b.yi_ == Yi;

	public bool IsConstructing() => Building?.IsConstructing() ?? false;

	public void PushLayer(int modelId, int frame) => Layers = [new Layer(this, modelId, frame), .. Layers];

	public void PopLayer()
	{
		if (Layers.Length > 0)
			Layers = Layers[1..];
	}

	/// <summary>Replaces the top layer.</summary>
	public void SetModelId(int modelId, int frame)
	{
		if (Layers.Length > 0)
			Layers[0].SetModelId(modelId, frame);
		else
			PushLayer(modelId, frame);
	}

	public bool Check(ModelCore.Flags flag) => Core?.Check(flag) ?? false;

	public bool CheckSpace() => Core.CheckSpace(Frame);

	/// <summary>Null without a model or its structure.</summary>
	public ChipStructure.FrameSet GetFrameSet() => Core?.Structure?.GetFrameSet(Frame);

	/// <summary>The direction that the topmost model faces; -1 without one, or when it doesn't turn.</summary>
	public int GetRotation() => Core?.GetRotation(Frame) ?? -1;

	public int GetRotationBase() => Core?.GetRotationBase() ?? -1;

	/// <summary>The numbers and frames of the models that count, the top one first.</summary>
	public int[][] GetOverlapChips() => throw new System.NotImplementedException();
}

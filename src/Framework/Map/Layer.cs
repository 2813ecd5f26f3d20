using zorva.framework.map.data;

namespace zorva.framework.map;

/// <summary>One of the models that lie on top of each other on a cell.</summary>
public struct Layer(ZvMapChip mc, int modelId, int frame)
{
	private readonly ZvMapChip mc_ = mc;
	private short modelId_ = (short)modelId;
	private short frame_ = (short)frame;

	/// <summary>-1 for none.</summary>
	public int ModelId
	{
		readonly get => modelId_;
		set => modelId_ = (short)value;
	}

	public int Frame
	{
		readonly get => frame_;
		set => frame_ = (short)value;
	}

	public ModelCore Core
	{
		readonly get => modelId_ == -1 ? null : mc_.Map.Models[modelId_];
		set => modelId_ = (short)(value?.Id ?? -1);
	}

	/// <summary>Does what lies under it count as well?</summary>
	public readonly bool IsSpace => Core?.CheckSpace(frame_) ?? true;

	public void SetModelId(int modelId, int frame) => (ModelId, Frame) = (modelId, frame);

	public readonly bool Check(ModelCore.Flags flag) => Core?.Check(flag) ?? false;

	/// <summary>Does the row of its model have any of the bits?</summary>
	public readonly bool Check(long bits) => Core?.Check(bits) ?? false;

	public readonly ChipStructure.FrameSet GetFrameSet() => Core?.Structure?.GetFrameSet(frame_);
}

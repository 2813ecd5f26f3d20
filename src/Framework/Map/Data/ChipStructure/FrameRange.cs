namespace zorva.framework.map.data;

public partial class ChipStructure
{
	/// <summary>Frames of a model, both ends included.</summary>
	public readonly record struct FrameRange(int First, int Last);
}

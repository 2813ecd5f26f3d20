using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>How far the view may go.</summary>
public abstract partial class ZvMap
{
	/// <summary>Empty as long as it may go anywhere.</summary>
	protected Rect viewRange_ = Rect.Null;

	/// <summary>What of the range lies around the land. It keeps its width on the screen at every zoom.</summary>
	protected Padding viewPadding_ = Padding.Null;

	/// <summary>On the screen; that of all cells as long as none was set.</summary>
	public Rect ViewRange => throw new System.NotImplementedException();

	/// <summary>Tells the world its borders.</summary>
	public void ApplyViewRange() => throw new System.NotImplementedException();
}

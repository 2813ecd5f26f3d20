using zorva.framework.component;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>How far the view may go.</summary>
public abstract partial class ZvMap
{
	/// <summary>Empty as long as it may go anywhere.</summary>
	protected Rect viewRange_ = Rect.Null;

	/// <summary>What of the range lies around the land. It is as wide on the screen at every zoom.</summary>
	protected Padding viewPadding_ = Padding.Null;

	/// <summary>Around all cells as long as none was set.</summary>
	public Rect ViewRange
	{
		get
		{
			if (!viewRange_.IsEmpty)
				return viewRange_;
			int left = GetCellPosition(0, Height - 1).X;
			int top = GetCellPosition(0, 0).Y;
			int right = GetCellPosition(Width - 1, 0).X + SIZE_W;
			int bottom = GetCellPosition(Width - 1, Height - 1).Y + SIZE_H;
			return new Rect(left, top, right - left, bottom - top);
		}
	}

	/// <summary>Tells the world its borders.</summary>
	public void ApplyViewRange()
	{
		if (viewRange_.IsEmpty)
		{
			SetBorders(float.NaN, float.NaN, float.NaN, float.NaN);
			return;
		}
		int left = viewRange_.Left;
		int top = viewRange_.Top;
		int right = viewRange_.Right;
		int bottom = viewRange_.Bottom;
		if (!viewPadding_.IsEmpty)
		{
			int zoom = World.Camera.Zoom;
			left += viewPadding_.Left - viewPadding_.Left * 100 / zoom;
			top += viewPadding_.Top - viewPadding_.Top * 100 / zoom;
			right += viewPadding_.Right * 100 / zoom - viewPadding_.Right;
			bottom += viewPadding_.Bottom * 100 / zoom - viewPadding_.Bottom;
		}
		SetBorders(left, top, right, bottom);
	}

	private void SetBorders(float left, float top, float right, float bottom)
	{
		World.SetBorder(WorldComponent.Border.Left, left);
		World.SetBorder(WorldComponent.Border.Top, top);
		World.SetBorder(WorldComponent.Border.Right, right);
		World.SetBorder(WorldComponent.Border.Bottom, bottom);
	}
}

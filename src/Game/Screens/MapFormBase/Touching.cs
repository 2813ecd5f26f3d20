using System;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace form;

// Fingers on the map. Each drags the view, or what is being placed.
public partial class MapFormBase
{
	/// <summary>Does a finger drag what is being placed?</summary>
	public bool touchBuildDrag_;

	/// <summary>For how many frames it has done so.</summary>
	public int touchBuildDragFrame_;

	/// <summary>Where the cursor was when that ended, until the next touch; else empty.</summary>
	public Point touchBuildDragEnd_ = Point.Null;

	/// <summary>Does a finger drag the view?</summary>
	public bool touchDragCamera_;

	/// <summary>Did it begin to do so on a button below what is being placed?</summary>
	public bool forceTouch_;

	/// <summary>Hears of fingers on the map, in units of the world.</summary>
	public void OnTouchCamera(int type, int v, TouchEvent e) => throw new NotImplementedException();

	/// <summary>Hears of touches of the strip below the top bar.</summary>
	protected void OnTouchTopInfo(TouchEvent e) => throw new NotImplementedException();

	/// <summary>Hears of touches of the buttons below what is being placed.</summary>
	protected void OnTouchBuildCommand(TouchEvent e) => throw new NotImplementedException();
}

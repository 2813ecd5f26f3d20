using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// Fingers become motion events, which go to every surface.
public partial class Canvas
{
	/// <summary>Updates at the start of the application in which fingers don't count.</summary>
	private const int IGNORED_UPDATES = 11;

	/// <summary>So many fingers are a developer's way to let go of everything.</summary>
	private const int CANCEL_FINGERS = 3;

	/// <summary>Touches are ignored until no finger is on the screen.</summary>
	public bool touchCancel_;

	/// <summary>What is touched now belongs to a screen that is gone. It is ignored until no finger is on the screen.</summary>
	private bool invalidTouch_;

	/// <summary>The fingers of the next event.</summary>
	private readonly List<Touch> pointers_ = [];

	/// <summary>Where each finger was last seen.</summary>
	private readonly Dictionary<int, Vector2> onTouchPointer_ = [];

	/// <summary>When the fingers were last looked at, by the clock that never jumps.</summary>
	private double touchTime_;

	/// <summary>Is a finger on the screen? The mouse's left button is one.</summary>
	public bool IsFingerTouch() =>
		Machine.Current.Input.Touches.Length > 0 || Machine.Current.Input.IsHeld(PointerButton.Left);

	/// <summary>Hands a motion to every surface, from the topmost down.</summary>
	public void OnTouchEvent(MotionEvent evt)
	{
		List<SurfaceBase> surfaces = surfaceManager_?.GetSurfaceList();
		for (int i = (surfaces?.Count ?? 0) - 1; i >= 0; i--)
			surfaces[i].OnReceiveTouchEvent(evt);
	}

	/// <summary>Hands this frame's touches to the surfaces.</summary>
	public void OnInputUpdate()
	{
		double now = Machine.Current.Clock.Monotonic;
		ReadOnlySpan<Touch> touches = Machine.Current.Input.Touches;
		if (touches.IsEmpty || invalidTouch_ || touchCancel_ || IApplication.TotalFrames < IGNORED_UPDATES)
			return;
	}
}

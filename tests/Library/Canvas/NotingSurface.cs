/*
 * Records the motions and keys that a surface receives as plain values, so that tests can compare
 * them in order. A test can choose its answers about the wheel and about touch components; drawing
 * and touch events do nothing here.
 */
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>A surface that notes what the canvas hands it.</summary>
internal sealed class NotingSurface : SurfaceBase
{
	public List<string> Motions { get; } = [];
	public List<int> Keys { get; } = [];
	public int WheelMode { get; set; }

	/// <summary>Is there only something to read?</summary>
	public bool IsRead { get; set; }

	public override bool IsGameSurface() => true;

	public override void RotateClear()
	{
	}

	public override int GetMouseWheelMode() => WheelMode;

	public override object GetMeaning(TouchComponent c) => IsRead ? Reading : base.GetMeaning(c);

	public override void OnKeyDown(int key) => Keys.Add(key);

	/// <summary>
	/// The minus sign marks a release, so one list keeps presses and releases in their order.
	/// </summary>
	public override void OnKeyUp(int key) => Keys.Add(-key);

	public override void OnReceiveTouchEvent(MotionEvent evt)
	{
		IEnumerable<string> pointers = Enumerable.Range(0, evt.GetPointerCount())
			.Select(i => $"{evt.GetPointerId(i)}@{evt.GetX(i)},{evt.GetY(i)}");
		// Action 0 with pointer 0 at 5,6 is noted as "0 0@5,6"; further pointers follow after a
		// blank.
		Motions.Add($"{evt.GetAction()} {string.Join(' ', pointers)}");
	}

	protected override void Draw(Graphics g)
	{
	}

	protected override void OnTouchEvent(TouchEvent evt)
	{
	}
}

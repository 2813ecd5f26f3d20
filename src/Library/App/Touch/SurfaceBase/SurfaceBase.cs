using zorva.vessa.ui;

namespace zorva.vessa.surface;

/// <summary>
/// A part of the screen with its own pixels. What is drawn on it registers the rectangles that can be touched. With the next
/// update the surface tells them what the mouse or the fingers did. Main thread only.
/// </summary>
public abstract partial class SurfaceBase
{
	/// <summary>What a touch does to all that is only read.</summary>
	public static readonly object Reading = new();

	/// <summary>Do its rectangles belong to the game's forms, and go when those change?</summary>
	public abstract bool IsGameSurface();

	/// <summary>The screen was turned.</summary>
	public abstract void RotateClear();

	/// <summary>May rectangles be added now?</summary>
	public virtual bool CanRegistComponent() => true;

	/// <summary>May a form register rectangles though it isn't the top one?</summary>
	public virtual bool CanForceRegistTouch(FormBase form) => false;

	/// <summary>What the mouse wheel does on the first surface: 1 presses keys, 2 pinches, others leave it to the forms.</summary>
	public virtual int GetMouseWheelMode() => 0;

	/// <summary>What touching a rectangle does, to be compared: the same is equal.</summary>
	public virtual object GetMeaning(TouchComponent c) => (this, c.GetKey(), FormManagerBase.GetInstance()?.GetTopForm());

	/// <summary>The mouse has moved without a button.</summary>
	/// <param name="c">The rectangle of this surface that it is on; null if it is on none, or something lies above that.</param>
	public virtual void DoPoint(TouchComponent c)
	{
	}

	/// <summary>The program or the player pressed a key.</summary>
	public virtual void OnKeyDown(int key)
	{
	}

	public virtual void OnKeyUp(int key)
	{
	}

	protected abstract void OnTouchEvent(TouchEvent evt);

	protected abstract void Draw(Graphics g);
}

using Host;

namespace zorva.vessa.ui;

public partial class Canvas
{
	/// <summary>Touches are ignored until no finger is on the screen.</summary>
	public bool touchCancel_;

	public bool IsFingerTouch() => Machine.Current.Input.Touches.Length > 0;

	/// <summary>Hands this frame's touches to the surfaces.</summary>
	public void OnInputUpdate()
	{
	}

	/// <summary>Draws a ripple where the player touched.</summary>
	public void AddTouchEffect(float x, float y)
	{
	}

	public void DrawTouchEffect(Graphics g)
	{
	}
}

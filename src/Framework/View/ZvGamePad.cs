using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>The surface with the soft keys.</summary>
public class ZvGamePad : SurfaceBase
{
	private static ZvGamePad instance_;

	public ZvGamePad() => instance_ = this;

	public enum KeyModes
	{
		None = 0,
		Keyboard = 1,
		Joystick = 2,
	}

	/// <summary>May the pad have a cross key?</summary>
	public static bool FullPad { get; set; } = true;

	/// <summary>Null before there is one.</summary>
	public static ZvGamePad GetInstance() => instance_;

	/// <summary>Does the player use keys or buttons instead of touches?</summary>
	public bool IsKeyMode() => GetKeyMode() != KeyModes.None;

	public KeyModes GetKeyMode() => KeyModes.None;

	public override bool IsGameSurface() => false;

	public override void RotateClear()
	{
	}

	protected override void Draw(Graphics g)
	{
	}

	protected override void OnTouchEvent(TouchEvent evt)
	{
	}
}

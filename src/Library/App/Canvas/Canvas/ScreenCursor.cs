using System;

namespace zorva.vessa.ui;

// The cursor that a controller moves over the screen, and the ways in which a controller can be used.
public partial class Canvas
{
	public const int CONTROLLER_TYPE_JOYSTICK = 0;
	public const int CONTROLLER_TYPE_REMOTECONTROLLER = 1;
	public const int CONTROLLER_TYPE_SCREENCURSOR = 2;
	public const int CONTROLLER_TYPE_MAX = 3;

	/// <summary>Pixels between the cursor and the edge of the screen.</summary>
	private const int SIDE_LIMIT = 8;

	private static readonly string[] CONTROLLER_TYPE_NAMES = ["JoyStick", "RemoteController", "ScreenCusror"];

	/// <summary>The ways that a player can choose.</summary>
	private static readonly int[] CONTROLLER_TABLE = [CONTROLLER_TYPE_JOYSTICK, CONTROLLER_TYPE_SCREENCURSOR];

	private readonly float[] screenCursor_ = new float[2];
	private int controllerIndex_;

	/// <summary>Takes the next way of using a controller.</summary>
	public void ChangeControllerType() => controllerIndex_ = (controllerIndex_ + 1) % CONTROLLER_TABLE.Length;

	public bool IsJoystick() => CONTROLLER_TABLE[controllerIndex_] == CONTROLLER_TYPE_JOYSTICK;

	public bool IsRemocon() => CONTROLLER_TABLE[controllerIndex_] == CONTROLLER_TYPE_REMOTECONTROLLER;

	public bool IsScreenCursor() => CONTROLLER_TABLE[controllerIndex_] == CONTROLLER_TYPE_SCREENCURSOR;

	public bool IsPointingMode() => !IsJoystick();

	/// <summary>Moves the cursor, but not off the screen.</summary>
	public void SetScreenCursor(float x, float y)
	{
		screenCursor_[0] = Math.Clamp(x, SIDE_LIMIT, GetWidth() - SIDE_LIMIT);
		screenCursor_[1] = Math.Clamp(y, SIDE_LIMIT, GetHeight() - SIDE_LIMIT);
	}

	/// <summary>X and y, or null while no cursor is moved.</summary>
	public float[] GetScreenCursor() => IsJoystick() ? null : screenCursor_;
}

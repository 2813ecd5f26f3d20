namespace zorva.vessa.surface;

/// <summary>What the mouse or some fingers just did. It keeps the arrays that it is made with.</summary>
/// <param name="action">One of <c>ACTION_*</c>, with a bit for each finger if others stay on the screen.</param>
/// <param name="pointerIds">One for each pointer. The first pointer is the one that presses and drags.</param>
/// <param name="pointerPos">X and y of each pointer in pixels of the screen.</param>
/// <param name="pointerDelta">How far each pointer moved, x and y, and in how many seconds; null if that isn't known.</param>
public readonly struct MotionEvent(int action, int[] pointerIds, float[] pointerPos, float[] pointerDelta, bool isMousePointer)
{
	public const int ACTION_DOWN = 0;
	public const int ACTION_UP = 1;
	public const int ACTION_MOVE = 2;
	public const int ACTION_CANCEL = 3;
	public const int ACTION_OUTSIDE = 4;

	/// <summary>Another finger went down. Finger n adds the bit <c>0x100 &lt;&lt; n</c>.</summary>
	public const int ACTION_POINTER_DOWN = 5;

	/// <summary>A finger went up while others stay.</summary>
	public const int ACTION_POINTER_UP = 6;
	public const int ACTION_POINTER_1_DOWN = 5;
	public const int ACTION_POINTER_2_DOWN = 261;
	public const int ACTION_POINTER_3_DOWN = 517;
	public const int ACTION_POINTER_1_UP = 6;
	public const int ACTION_POINTER_2_UP = 262;
	public const int ACTION_POINTER_3_UP = 518;

	public int GetAction() => action;

	public float GetX(int index = 0) => pointerPos[2 * index];

	public float GetY(int index = 0) => pointerPos[2 * index + 1];

	public float GetDeltaX(int index = 0) => GetDelta(3 * index);

	public float GetDeltaY(int index = 0) => GetDelta(3 * index + 1);

	/// <summary>In seconds.</summary>
	public float GetDeltaTime(int index = 0) => GetDelta(3 * index + 2);

	public bool IsMousePointer() => isMousePointer;

	public int GetPointerCount() => pointerIds.Length;

	public int GetPointerId(int index) => pointerIds[index];

	private float GetDelta(int position) => pointerDelta == null ? 0 : pointerDelta[position];
}

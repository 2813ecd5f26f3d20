using zorva.vessa.type;

namespace zorva.framework.world;

public partial class Camera
{
	/// <summary>What <see cref="MoveCursor"/> did, and at which edges of the screen a finger was.</summary>
	public readonly struct MoveCursorResult(byte bits, Rect screen)
	{
		public const int BIT_MOVE = 1;
		public const int BIT_UP = 2;
		public const int BIT_RIGHT = 4;
		public const int BIT_DOWN = 8;
		public const int BIT_LEFT = 16;

		/// <summary>Has the cursor moved?</summary>
		public bool IsMove => Check(BIT_MOVE);
		public bool TouchScreenUp => Check(BIT_UP);
		public bool TouchScreenRight => Check(BIT_RIGHT);
		public bool TouchScreenDown => Check(BIT_DOWN);
		public bool TouchScreenLeft => Check(BIT_LEFT);
		public Rect Screen => screen;

		private bool Check(int bit) => (bits & bit) != 0;
	}
}

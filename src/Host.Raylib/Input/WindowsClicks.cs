using System.Numerics;
using System.Runtime.InteropServices;

namespace Host.Raylib;

internal sealed class WindowsClicks : IClickQueue
{
	private static readonly (uint Message, PointerButton Button)[] PRESSES =
	[
		(0x201, PointerButton.Left),
		(0x204, PointerButton.Right),
		(0x207, PointerButton.Middle),
	];

	public void Tell(InputReader reader)
	{
		foreach (var (press, button) in PRESSES)
		{
			if (!PeekMessageW(out var message, 0, press, press, 0))
				continue;

			// The message has x and y in the halves of a number. A button that is held must have come up before.
			var position = new Vector2((short)message.Long, (short)(message.Long >> 16));
			reader.Click(button, false, position);
			reader.Click(button, true, position);
		}
	}

	[DllImport("user32.dll")]
	private static extern bool PeekMessageW(out Message message, nint window, uint first, uint last, uint remove);

	[StructLayout(LayoutKind.Sequential)]
	private readonly struct Message
	{
		public readonly nint Window;
		public readonly uint Kind;
		public readonly nint Word;
		public readonly nint Long;
		public readonly uint Time;
		public readonly int X;
		public readonly int Y;
		public readonly uint Private;
	}
}

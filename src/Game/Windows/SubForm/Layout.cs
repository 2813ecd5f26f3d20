using System;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

// Where windows stand, and how large they are.
public partial class SubForm
{
	// The size that most windows have, and that of short notices.
	public const int WINDOW_WIDTH = 238;
	public const int WINDOW_HEIGHT = 178;
	public const int DLG_WIDTH = 180;
	public const int DLG_HEIGHT = 132;

	/// <summary>How far below the middle a window of the usual size stands: just under the top bar, unless there is room to spare.</summary>
	public int GetWidndowOffsetY()
	{
		int height = view_.GetGameHeight();
		int spare = height - 197;
		if (view_.GetGameWidth() > height)
			return 19 - spare / 2;
		return spare > 69 ? 1 : 36 - spare / 2;
	}

	/// <summary>
	/// From here on, all is drawn smaller if a window of the usual size doesn't fit on the screen, or between soft keys that lie over
	/// it. Sizes and places have to be asked for after this.
	/// </summary>
	private void BeginWindow(Graphics g)
	{
		view_.GetBottomSize(out _, out int width);
		if (!pad_.IsOverlapStyle())
			view_.BeginWindow(g);
		else if (width < WINDOW_WIDTH)
			view_.BeginWindow(g, 240, 260);
	}

	private void EndWindow() => view_.EndWindow();

	/// <summary>Lets a list be scrolled by a bar at the right edge of its window.</summary>
	/// <param name="num">How many rows there are.</param>
	/// <param name="showMax">How many are in view.</param>
	/// <param name="expand">How much longer the bar is.</param>
	/// <param name="selectValueType">The kind of touch value that the cursor is.</param>
	[Obsolete("Nothing in the game calls this. The bar of a list is drawn by ListWindow.")]
	public void DrawScroll(Graphics g, in WindowInfo wnd, int num, int showMax, int expand, int selectValueType) => ZvGameView.AddTouch(
		g, ZvGameView.ID_VSCROLLBAR, wnd.Box.Right + 2, wnd.Box.Top + 1, 3, wnd.Box.Height - 2 + expand, ZvGameView.VALUE_SCROLL,
		TouchOption.Create([num, showMax, selectValueType]));
}

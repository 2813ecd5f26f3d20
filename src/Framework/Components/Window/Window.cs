using System;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>
/// Lays out and draws windows, and the rows in them. Every window is in the middle of the game view, and tells by a
/// <see cref="WindowInfo"/> where its content goes. Without a context it is only laid out.
/// </summary>
public static partial class Window
{
	/// <summary>Stands for a header or a footer that is left out.</summary>
	private const int NONE = -1;

	/// <summary>What is drawn of a window.</summary>
	[Flags]
	public enum Flags
	{
		Default = 0,

		/// <summary>No arrows that turn pages.</summary>
		HidePage = 1,

		/// <summary>No frame, title and arrows.</summary>
		HideWnd = 2,

		/// <summary>No box for the content.</summary>
		HideBox = 4,
		HideAll = HidePage | HideWnd | HideBox,

		/// <summary>For the forms that ask for windows: it makes no difference here.</summary>
		LowPage = 16,

		/// <summary>The arrow keys don't turn pages.</summary>
		InvalidPageToKey = 32,

		/// <summary>A touch beside the window doesn't close it.</summary>
		InvalidTouchClose = 64,
	}

	// What Draw2 adds to the margins it is given.
	public static int DefaultSide { get; set; } = 8;
	public static int DefaultHeader { get; set; } = 24;
	public static int DefaultFooter { get; set; } = 21;

	/// <summary>Do the arrow keys turn pages?</summary>
	public static bool PageToKey { get; set; } = true;

	/// <summary>How much wider all windows are, for a scroll bar beside the content.</summary>
	public static int ScrollExpand { get; set; }

	/// <summary>How much farther to the right scroll bars are.</summary>
	public static int ScrollOffset { get; set; }

	/// <summary>Shifts all windows.</summary>
	public static Point WindowOffset { get; set; }

	/// <summary>By how many pages the player turns with this update: -1, 0 or 1.</summary>
	public static int PageChange => (FormManager.GetInstance().GetCurrentForm() as ZvFormBase)?.windowPage_?.add_ ?? 0;

	/// <inheritdoc cref="Draw(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw(
		Graphics g, int width, int height, string title, int side, int header, int footer, Flags flag = Flags.Default, int page = 0,
		int pageMax = 0) =>
		Draw(g, default, width, height, title, side, header, footer, flag, page, pageMax);

	/// <inheritdoc cref="Draw(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw(
		Graphics g, int width, int height, string title, int side, int header, int footer, int page, int pageMax) =>
		Draw(g, default, width, height, title, side, header, footer, Flags.Default, page, pageMax);

	/// <inheritdoc cref="Draw(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw(
		Graphics g, Point offset, int width, int height, string title, int side, int header, int footer, int page, int pagesNum) =>
		Draw(g, offset, width, height, title, side, header, footer, Flags.Default, page, pagesNum);

	/// <inheritdoc cref="Draw2(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw2(Graphics g, string title, int side, int header, int footer, Flags flag, int page, int pageMax) =>
		Draw2(g, default, 0, 0, title, side, header, footer, flag, page, pageMax);

	/// <inheritdoc cref="Draw2(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw2(
		Graphics g, int width, int height, string title, int side, int header, int footer, Flags flag = Flags.Default, int page = 0,
		int pageMax = 0) =>
		Draw2(g, default, width, height, title, side, header, footer, flag, page, pageMax);

	/// <inheritdoc cref="Draw2(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw2(
		Graphics g, int width, int height, string title, int side, int header, int footer, int page, int pageMax) =>
		Draw2(g, default, width, height, title, side, header, footer, Flags.Default, page, pageMax);

	/// <inheritdoc cref="Draw2(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw2(
		Graphics g, Point offset, int width, int height, string title, int side, int header, int footer, int page, int pagesNum) =>
		Draw2(g, offset, width, height, title, side, header, footer, Flags.Default, page, pagesNum);

	/// <summary>Draws a window, with all sizes counted from those of the usual one.</summary>
	/// <param name="header">-1 for a narrow one.</param>
	/// <param name="footer">-1 for a narrow one.</param>
	/// <inheritdoc cref="Draw(Graphics, Point, int, int, string, int, int, int, Flags, int, int)"/>
	public static WindowInfo Draw2(
		Graphics g, Point offset, int width, int height, string title, int side, int header, int footer, Flags flag = Flags.Default,
		int page = 0, int pagesNum = 0)
	{
		const int WIDTH = 218;
		const int HEIGHT = 186;
		const int NARROW = 8;
		return Draw(
			g, offset, WIDTH + width, HEIGHT + height, title, side + DefaultSide, header == NONE ? NARROW : header + DefaultHeader,
			footer == NONE ? NARROW : footer + DefaultFooter, flag, page, pagesNum);
	}
}

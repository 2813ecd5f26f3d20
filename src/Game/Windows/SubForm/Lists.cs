using System;
using zorva.vessa.ui;

namespace form;

// The cursor of a list. Behind the rows it goes on to the buttons, which stand side by side below them.
public partial class SubForm
{
	/// <summary>How many rows of a list fit into a window.</summary>
	public const int LIST_H_NUM = 7;

	/// <summary>How many fit above a window's buttons.</summary>
	public const int LIST_H_NUM_CMD = 6;

	/// <summary>The height of a row.</summary>
	public const int DEFAULT_LIST_HEIGHT = 18;

	/// <summary>How many rows the wheel moves the cursor at once.</summary>
	private const int WHEEL_ROWS = 3;

	/// <summary>What the cursor is on.</summary>
	public int select_;

	/// <summary>For windows in which more than one thing is chosen.</summary>
	public int select2_;

	/// <inheritdoc cref="select2_"/>
	public int select3_;

	/// <summary>The first row in view.</summary>
	public int scrollValue_;
	public int page_;

	/// <summary>Follows the arrow keys: up and down through the list, left and right through the buttons and on through the pages.</summary>
	/// <param name="num">How many rows there are.</param>
	/// <param name="showMax">How many are in view.</param>
	/// <param name="pageMax">At least 1.</param>
	/// <param name="buttons">Null for none.</param>
	public void ScrollControl(int num, int showMax, int pageMax, string[] buttons)
	{
		int buttonNum = buttons?.Length ?? 0;
		if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
			MoveUpOrDown(-1, num, buttonNum);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			MoveUpOrDown(1, num, buttonNum);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
			MoveSideways(-1, num, buttonNum, pageMax);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			MoveSideways(1, num, buttonNum, pageMax);
		ScrollUpdate(num, showMax, Math.Min(select_, num));
	}

	/// <summary>Moves the cursor through a list that is all there is in the window.</summary>
	/// <inheritdoc cref="ScrollControl"/>
	public void ScrollControl2(int num, int showMax)
	{
		if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
			MoveUpOrDown(-1, num, 0);
		if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			MoveUpOrDown(1, num, 0);
		ScrollUpdate(num, showMax);
	}

	/// <summary>Follows the arrow keys through the buttons of a window without a list, and on through the pages.</summary>
	/// <param name="buttons">Null for none: then the pages turn at once.</param>
	public void UpdateCommandSelect(int pageMax, string[] buttons) => MoveThroughButtons(ref select_, pageMax, buttons?.Length ?? 0);

	/// <summary>Moves the second cursor by the arrow keys through the buttons of a window without a list, and on through the pages.</summary>
	public void UpdateCommandSelect2(int pageMax, int buttonNum) => MoveThroughButtons(ref select2_, pageMax, buttonNum);

	/// <inheritdoc cref="UpdateCommandSelect2(int, int)"/>
	public void UpdateCommandSelect2(int pageMax, string[] buttons) => UpdateCommandSelect2(pageMax, buttons.Length);

	/// <summary>Brings the cursor into view.</summary>
	/// <inheritdoc cref="ScrollControl"/>
	public void ScrollUpdate(int num, int showMax) => ScrollUpdate(num, showMax, select_);

	/// <summary>Scrolls no more than it takes to bring a row into view, and never beyond the end of the list.</summary>
	/// <inheritdoc cref="ScrollControl"/>
	public void ScrollUpdate(int num, int showMax, int value)
	{
		if (num > 0)
			scrollValue_ = Math.Min(Math.Clamp(scrollValue_, value - showMax + 1, value), Math.Max(num - showMax, 0));
	}

	/// <summary>The row after another one. Keys go on from the last row to the first, the wheel stays there.</summary>
	internal static int GetNextRow(int row, int step, int rows) =>
		KInput.GetMouseWheel() != 0 ? Math.Clamp(row + step, 0, rows - 1) : (row + step + rows) % rows;

	/// <summary>All buttons together are one row.</summary>
	private void MoveUpOrDown(int step, int num, int buttonNum)
	{
		if (num > 0)
			select_ = GetNextRow(Math.Min(select_, num), KInput.GetMouseWheel() != 0 ? step * WHEEL_ROWS : step, buttonNum > 0 ? num + 1 : num);
	}

	/// <summary>The page turns unless there is a button on that side.</summary>
	private void MoveSideways(int step, int num, int buttonNum, int pageMax)
	{
		int places = num + buttonNum;
		int next = select_ + step;
		bool onButton = buttonNum > 0 && select_ >= num;
		if (!onButton || next < num || next >= places)
			page_ = (page_ + step + pageMax) % pageMax;
		if (onButton)
			select_ = (next + places) % places;
	}

	private void MoveThroughButtons(ref int cursor, int pageMax, int buttonNum)
	{
		int step = (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
		if (step == 0)
			return;
		int next = cursor + step;
		if (next < 0 || next >= buttonNum)
		{
			pageMax = Math.Max(pageMax, 1);
			page_ = (page_ + step + pageMax) % pageMax;
		}
		if (buttonNum > 0)
			cursor = (next + buttonNum) % buttonNum;
	}
}

using System;
using zorva.vessa.ui;

namespace form;

// The cursor of a list. Behind the rows it goes on to the buttons, which stand side by side below them.
public partial class SubForm
{
	/// <summary>How many rows a window has room for above its buttons.</summary>
	public const int LIST_H_NUM_CMD = 6;
	public const int DEFAULT_LIST_HEIGHT = 18;

	/// <summary>The first row in view.</summary>
	public int scrollValue_;
	public int page_;

	/// <summary>The labels of the window's commands.</summary>
	public string[] Buttons { get; set; } = [];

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

	/// <summary>Scrolls no more than it takes to bring a row into view, and never beyond the end of the list.</summary>
	/// <inheritdoc cref="ScrollControl"/>
	public void ScrollUpdate(int num, int showMax, int value)
	{
		if (num > 0)
			scrollValue_ = Math.Min(Math.Clamp(scrollValue_, value - showMax + 1, value), Math.Max(num - showMax, 0));
	}

	/// <summary>All buttons together are one row.</summary>
	private void MoveUpOrDown(int step, int num, int buttonNum)
	{
		int rows = buttonNum > 0 ? num + 1 : num;
		if (num > 0)
			select_ = (Math.Min(select_, num) + step + rows) % rows;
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
}

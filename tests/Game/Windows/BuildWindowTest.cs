/*
 * Tests the build window, a SubForm that lies over the camp: moving through its cells by keys,
 * mouse and wheel, choosing something, and what the list leaves out. Open pushes the window on
 * player_.Screen and waits until it is there; Top then is the window, and once something has been
 * chosen it is the camp again. The cells stand in two columns with three rows in view, and the
 * index of a cell is in select_, the first row shown in scrollValue_.
 */
using System;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>The player opens the list of what he can build, in a camp where everything is found.</summary>
public sealed class BuildWindowTest
{
	private readonly Player player_ = new(static hub => hub.frmGame_);

	private static FormBase Top => FormManager.GetInstance().GetTopForm();

	private GameForm Camp => (GameForm)player_.Screen;

	[Fact]
	public void WhatIsChosenIsPlacedNext()
	{
		KukakuData first = KukakuData.data.First(static site => site is { state_: KukakuData.STATE_FINDED });
		Open();
		// Down goes from cell 0 to cell 2, the one below it, where the first site lies.
		player_.Press(Key.Down);
		Assert.Contains(first.name_, player_.Text, StringComparison.Ordinal);
		player_.Press(Key.Enter);
		// The window has closed and the camp is ready to place the very site that was marked.
		Assert.Equal((Camp, GameForm.STATE_BUILD_KUKAKU, first), (Top, Camp.state_, Camp.Placed.Plot));
	}

	/// <summary>The cells lie side by side, and the mouse marks the one that it is on.</summary>
	[Fact]
	public void TheMouseMarksWhatItIsOn()
	{
		Open();
		player_.Wait(10);
		SubForm list = (SubForm)Top;
		// The low 16 bits of a touch value are the index of the cell. The cells are read once,
		// before the mouse moves.
		GameView view = GameView.GetInstance();
		(int Value, Point Middle)[] cells = [.. Enumerable.Range(0, view.GetComponentLength()).Select(i => view.GetComponent(i))
			.Where(static touch => touch.id == ZvGameView.ID_SLIST).Select(static touch => (touch.value & 0xFFFF, touch.drawn.Center))];
		Assert.Equal(6, cells.Length);
		foreach ((int value, Point middle) in cells)
		{
			// The ratio is a percentage: at 200, a point 50 to the right in the view lies 100 to
			// the right of its edge on the screen.
			float scale = view.GetScaleRatio() / 100;
			RunningGame.Instance.Machine.Input.Move(view.GetX() + middle.X * scale, view.GetY() + middle.Y * scale);
			player_.Wait(4);
			Assert.Equal(value, list.select_);
		}
	}

	/// <summary>Whoever clicks on the line between two cells means one of them.</summary>
	[Fact]
	public void NothingLiesBetweenTheCells()
	{
		Open();
		player_.Wait(10);
		GameView view = GameView.GetInstance();
		// Sorted by value, the cells run left to right and then down: 0 and 1, 2 and 3, 4 and 5.
		// So i + 1 is the neighbour on the right for an even i, and i + 2 the one below. The areas
		// are those that apply to the mouse.
		Rect[] cells = [.. Enumerable.Range(0, view.GetComponentLength()).Select(i => view.GetComponent(i))
			.Where(static touch => touch.id == ZvGameView.ID_SLIST).OrderBy(static touch => touch.value).Select(static touch => touch.GetArea(true))];
		Assert.Equal(6, cells.Length);
		for (int i = 0; i < cells.Length; i++)
		{
			if (i % 2 == 0)
				Assert.Equal(cells[i + 1].X, cells[i].Right);
			if (i + 2 < cells.Length)
				Assert.Equal(cells[i + 2].Y, cells[i].Bottom);
		}
	}

	[Fact]
	public void TheCursorIsWhereThePlayerLeftIt()
	{
		Open();
		player_.Press(Key.Escape);
		Open();
		// Two steps to the right leave the first page and reach cell 0 of the next. Three steps
		// down lead over 2 and 4 to 6, which is the fourth row, so the list scrolls by one.
		player_.Press(Key.Right, Key.Right, Key.Down, Key.Down, Key.Down);
		SubForm list = (SubForm)Top;
		Assert.Equal((1, 6, 1), (list.page_, list.select_, list.scrollValue_));
		player_.Press(Key.Escape);
		Open();
		list = (SubForm)Top;
		Assert.Equal((1, 6, 1), (list.page_, list.select_, list.scrollValue_));
	}

	[Fact]
	public void TheWheelStaysAtBothEnds()
	{
		Open();
		SubForm list = (SubForm)Top;
		player_.Turn(1);
		Assert.Equal(0, list.select_);
		// Starts with a value that no cell has, so that the loop runs at least once. It ends when
		// a turn changes nothing, and the check after it makes sure that the cursor moved at all.
		int last = -1;
		for (int turns = 0; turns < 100 && list.select_ != last; turns++)
		{
			last = list.select_;
			player_.Turn(-1);
		}
		Assert.True(last > 0);
		Assert.Equal(last, list.select_);
	}

	[Fact]
	public void WhatCannotBePaidStaysInTheWindow()
	{
		S.Money = 0;
		Open();
		player_.Press(Key.Enter);
		Assert.Contains("建築費が足りません", player_.Text, StringComparison.Ordinal);
		// This only closes the notice. The list has to be on top again, with the camp not placing
		// anything.
		player_.Press(Key.Enter);
		Assert.Equal(SubForm.TYPE_BUILD, ((SubForm)Top).type_);
		Assert.Equal(MapFormBase.STATE_MAIN, Camp.state_);
	}

	[Fact]
	public void WhoTurnsThePagesOfTheDetailsBuildsTheLastOne()
	{
		Open();
		player_.Press(Key.Right, Key.Right);
		SubForm list = (SubForm)Top;
		Assert.Equal((1, 0), (list.page_, list.select_));
		Canvas.GetInstance().KeyClick(Canvas.KEY_SOFT1);
		player_.Wait(4);
		SubForm details = (SubForm)Top;
		Assert.Equal(SubForm.TYPE_BUILD_CONFIRM, details.type_);
		player_.Press(Key.Right, Key.Right);
		// The details began at the first entry, and two steps to the right lead to index 2.
		ChipModel third = details.dataList_[2].Get<ChipModel>();
		player_.Press(Key.Enter);
		Assert.Equal((Camp, third), (Top, Camp.Placed.Model));
	}

	/// <summary>What the player has as many of as he may stays away, and the tools stand among the first things.</summary>
	[Fact]
	public void OnlyWhatCanBeBuiltIsListed()
	{
		ChipModel limited = ChipModel.data.First(
			static model => model is { category_: ChipModel.CATEGORY_01, stock_: > 0 } && model.IsStock() && model.IsBuildEnable());
		Open();
		player_.Press(Key.Right);
		Assert.Contains("撤去", player_.Text, StringComparison.Ordinal);
		player_.Press(Key.Down);
		Assert.Contains("配置換え", player_.Text, StringComparison.Ordinal);
		// Checked before the stock is used up, so that its absence later can't come from a search
		// that finds nothing.
		Assert.True(IsListed(limited));
		limited.SubStockNum(limited.stock_, false);
		player_.Press(Key.Escape);
		// Opened anew, because the list has to be put together after the stock changed.
		Open();
		Assert.False(IsListed(limited));
	}

	private void Open()
	{
		player_.Screen.Push(new SubForm(SubForm.TYPE_BUILD));
		player_.Wait(6);
	}

	/// <summary>Goes through the second tab.</summary>
	private bool IsListed(ChipModel model)
	{
		((SubForm)Top).SetTouchValue(ZvGameView.VALUE_PAGE, 1);
		// Only what is drawn can be found in the text, so the cursor is put on one index after the
		// other, with a step to draw each. A tab with more than 300 entries would not be searched
		// to its end.
		for (int i = 0; i < 300; i++)
		{
			((SubForm)Top).select_ = i;
			player_.Wait(1);
			if (player_.Text.Contains(model.name_, StringComparison.Ordinal))
				return true;
		}
		return false;
	}
}

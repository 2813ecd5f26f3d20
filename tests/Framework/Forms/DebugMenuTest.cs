/*
 * Shows a debug menu over the view and works it with keys and taps. The rows aren't kept anywhere:
 * the menu form calls rows_ at each draw, which adds them to the engine anew, so a changed
 * variable or another rows_ shows in the next frames. The tests then look at the current row, the
 * values changed and the text drawn.
 */
using System;
using System.Collections.Generic;
using Xunit;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>A developers' menu whose rows change with every draw.</summary>
public sealed class DebugMenuTest : ViewTest
{
	private readonly ZvDebugFormEngine engine_ = new();
	private readonly List<string> clicked_ = [];
	/// <summary>
	/// Starts as an empty action because the menu may be drawn before a test has set its rows.
	/// </summary>
	private Action rows_ = () => { };
	private long money_ = 1;

	public DebugMenuTest()
	{
		Show();
		TestForm menu = new(FormStyles.FullDialog) { Drawing = _ => rows_() };
		menu.SetEngine(engine_);
		forms_.Push(menu);
	}

	[Fact]
	public void RowsChangeNumbers()
	{
		int changed = -1;
		SetRows(() =>
		{
			engine_.AddIndex("month", "name", 12, index => changed = index);
			engine_.AddValue("money", $"{money_}$", 1, 10, 4, () => money_, value => money_ = value);
			engine_.AddIndex("nothing", "", 0, null);
		});
		Assert.Contains("month[1/12]name", machine_.DrawnText);
		// Left from index 0 of 12 wraps to 11, and right from there back to 0.
		Press(Canvas.KEY_LEFT);
		Assert.Equal((11, 11), (changed, engine_["month"]));
		Press(Canvas.KEY_RIGHT);
		Assert.Equal(0, changed);

		Press(Canvas.KEY_DOWN);
		Press(Canvas.KEY_LEFT);
		Assert.Equal(1, money_);
		// Values stop at their limits and don't wrap: left at 1 stays 1, and three steps of 4
		// would pass 10 but end there.
		Press(Canvas.KEY_RIGHT, 3);
		Assert.Equal(10, money_);
		Assert.Contains("10$", machine_.DrawnText);
		Press(Canvas.KEY_DOWN);
		// A row with no choices and no callback must bear a key press.
		Press(Canvas.KEY_LEFT);
		Press(Canvas.KEY_DOWN);
		Assert.Equal("month", engine_.Current);
		Press(Canvas.KEY_UP);
		Assert.Equal("nothing", engine_.Current);
	}

	[Fact]
	public void AClickTellsItsName()
	{
		long entry = 5;
		SetRows(() =>
		{
			engine_.AddLabel("label");
			engine_.AddIndexButton("song", "", 9, () => entry, value => entry = value, index => clicked_.Add($"song {index}"));
			engine_.AddButton("button", () => clicked_.Add("button"));
		});
		// The first row is a label, so this press adds no click.
		Press(Canvas.KEY_SELECT);
		Press(Canvas.KEY_DOWN);
		Press(Canvas.KEY_SELECT);
		Assert.Equal(["song 5"], clicked_);
		// The clicked name is the last text drawn for a while; 20 frames later the last row is
		// again.
		Assert.EndsWith("song", machine_.DrawnText);
		machine_.Step(20);
		Assert.EndsWith("button", machine_.DrawnText);

		// The first tap only chooses.
		TapByFinger(40, 10 + 2 * 16 + 6);
		// The tap lands 6 into the third row, below a margin of 10 and two rows of 16.
		Assert.Equal(("button", 1), (engine_.Current, clicked_.Count));
		TapByFinger(40, 10 + 2 * 16 + 6);
		Assert.Equal("button", clicked_[^1]);
	}

	[Fact]
	public void EachSetOfRowsRemembersItsPlace()
	{
		int count = 60;
		SetRows(() =>
		{
			for (int i = 0; i < count; i++)
				engine_.AddButton($"row {i}", () => { });
		});
		// 318 / 16 gives 19 whole rows.
		Assert.Equal((342 - 20 - 4) / 16, engine_.ShowNum);
		Press(Canvas.KEY_UP);
		Assert.Equal("row 59", engine_.Current);
		Assert.Contains("row59", machine_.DrawnText);
		count = 3;
		machine_.Step(2);
		// Place 59 doesn't exist among three rows, so the last one is taken.
		Assert.Equal("row 2", engine_.Current);
		Assert.Equal(3 * 16 + 20, engine_.SafeArea.Y);
		Press(Canvas.KEY_UP);
		count = 60;
		machine_.Step(2);
		// Back at 60 rows the old place returns, though the cursor has moved among the three
		// since.
		Assert.Equal("row 59", engine_.Current);
		count = 3;
		machine_.Step(2);
		Assert.Equal("row 1", engine_.Current);
		count = 0;
		// With no rows left, a key must do no harm and the current name is null.
		Press(Canvas.KEY_DOWN);
		Assert.Null(engine_.Current);
	}

	private void SetRows(Action rows)
	{
		rows_ = rows;
		machine_.Step(3);
	}

	private void Press(int key, int times = 1)
	{
		for (; times > 0; times--)
		{
			Canvas.GetInstance().KeyDown(key, true);
			machine_.Step();
			// The key is let go before the next frames, so that each round counts as a new press.
			Canvas.GetInstance().KeyUp(key);
			machine_.Step(2);
		}
	}
}

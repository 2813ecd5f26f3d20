/*
 * Checks where windows and speech bubbles are placed, which keys and values touches on them give,
 * and where their colours come from. ShowWindow sets a drawing callback that runs with every
 * frame; tests read what it leaves in captured variables, or tap and then look at the keys and
 * values the form received. The pictures come from WindowPictures, whose pixels tell their own
 * position, so that a colour or a tail can be traced to its place.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>Windows on a view of 240 x 342, with a title bar that is 19 high.</summary>
public sealed class WindowTest : ViewTest
{
	private const int KEY_BACK = Canvas.KEY_SOFT2;
	/// <summary>
	/// The labels of the soft keys end the drawn text, and are cut off where only the window's own
	/// text matters.
	/// </summary>
	private const string SOFT_KEYS = "メニュー戻る";

	[Theory]
	[InlineData(null, 0, 0, 0, 0, 0, 0, "11,78,229,264 box 19,121,221,240")]
	[InlineData("T", 0, 0, 0, 0, 0, 0, "11,69,229,274 box 19,112,221,250")]
	[InlineData("T", 10, 21, 2, 0, 0, 0, "6,58,234,284 box 16,101,224,260")]
	[InlineData("T", 0, -60, 0, 5, 3, 1, "11,100,229,245 box 19,148,221,218")]
	[InlineData(null, 0, 0, 0, -1, -1, 7, "11,85,229,271 box 19,112,221,260")]
	public void AWindowIsInTheMiddle(string? title, int width, int height, int side, int header, int footer, int shift, string expected)
	{
		ShowWindow(_ => { });
		// Without Graphics the window is only measured. Width and height are added to a basic 218
		// x 186, and a title adds 19: "T" with 10 and 21 gives 228 x 226 around 120, 171. Side,
		// header and footer shrink the box, but -1 for the last two drops their usual space, so
		// that the box begins 27 below the top instead of 43.
		WindowInfo window = Window.Draw2(null, new Point(0, shift, 0), width, height, title, side, header, footer);
		Assert.Equal(
			expected,
			$"{window.Left},{window.Top},{window.Right},{window.Bottom} "
				+ $"box {window.Box.Left},{window.Box.Top},{window.Box.Right},{window.Box.Bottom}");
	}

	[Theory]
	[InlineData(100, 200, 237)]
	[InlineData(320, 50, 11)]
	public void AWindowThatIsDrawnStaysOnTheScreen(int height, int shift, int expected)
	{
		int top = 0;
		int measured = 0;
		ShowWindow(g =>
		{
			// Drawing corrects the position, measuring doesn't. A height of 100 shifted by 200 is
			// measured at 321, but drawn at 237 to end at 337, within the view's 342.
			top = Window.Draw(g, new Point(0, shift, 0), 100, height, null, 8, 8, 8).Top;
			measured = Window.Draw(null, new Point(0, shift, 0), 100, height, null, 8, 8, 8).Top;
		});
		Assert.Equal((expected, 171 - height / 2 + shift), (top, measured));
	}

	/// <summary>A window from 70, 121 to 170, 221.</summary>
	[Theory]
	[InlineData(20, 20, KEY_BACK)]
	[InlineData(200, 180, KEY_BACK)]
	[InlineData(120, 300, KEY_BACK)]
	[InlineData(120, 180, 0)]
	[InlineData(120, 50, 0)]
	[InlineData(200, 180, 0, Window.Flags.InvalidTouchClose)]
	[InlineData(200, 180, 0, Window.Flags.Default, 2)]
	public void TouchesBesideAWindowCloseIt(int x, int y, int key, Window.Flags flag = Window.Flags.Default, int buttons = 1)
	{
		ShowWindow(g => Window.Draw(g, 100, 100, null, 8, 8, 8, flag));
		// Only the number of buttons matters here, so their texts stay null. With two of them a
		// touch beside the window is no clear answer, and gives no key.
		form_.AddComponent(new MessageDialogComponent("") { Buttons = new string[buttons], KeyInputMode = UIComponent.KeyInputModes.Modeless });
		machine_.Step();
		Tap(x, y);
		Assert.Equal(key == 0 ? [] : [key], form_.Keys);
	}

	/// <summary>The same window, with something to buy in its lower right corner. Fingers needn't hit that exactly.</summary>
	[Theory]
	[InlineData(ZvGameView.ID_DLGCMD, 125, 200, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_DLGCMD, 175, 205, KEY_BACK)]
	[InlineData(ZvGameView.ID_DLGCMD, 150, 225, KEY_BACK)]
	[InlineData(ZvGameView.ID_SLIST, 75, 205, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_SLIST, 65, 205, KEY_BACK)]
	public void AFingerBesideAWindowBuysNothing(int kind, int x, int y, int key)
	{
		ShowWindow(g =>
		{
			Window.Draw(g, 100, 100, null, 8, 8, 8);
			// The area is 130 to 165 by 195 to 215. A finger at 125 misses it by 5 and still buys,
			// while 175 lies beyond the window's edge at 170 and closes it. For ID_SLIST even 75
			// buys, 55 pixels away, but 65 is outside again.
			ZvGameView.AddTouch(g, kind, 130, 195, 35, 20, ZvGameView.VALUE_SELECT);
		});
		TapByFinger(x, y);
		// The key may arrive more than once for a tap, so only its kind is compared.
		Assert.Equal([key], form_.Keys.Distinct());
	}

	[Fact]
	public void ArrowsTurnPages()
	{
		List<int> turned = [];
		ShowWindow(g => Window.Draw(g, 160, 100, "News", 8, 8, 8, 0, 3));
		// PageChange is noted with every update, as it is 0 in the frames without a turn.
		form_.Updating = () => turned.Add(Window.PageChange);
		machine_.Step();
		Assert.StartsWith("News1/3", machine_.DrawnText);
		// The window reaches from 40 to 200, and the arrows are hit 18 pixels inside its edges.
		// The callback keeps drawing the first page, and yet the left arrow gives -1: keeping the
		// page in range is up to the caller.
		Tap(182, 121);
		Assert.Equal([1], turned.Where(step => step != 0));
		Assert.Equal([Canvas.KEY_RIGHT], form_.Keys);
		turned.Clear();
		Tap(58, 121);
		Assert.Equal([-1], turned.Where(step => step != 0));
	}

	[Theory]
	[InlineData(1, Window.Flags.Default, "News1/1", 0)]
	[InlineData(3, Window.Flags.HidePage, "News1/3", 0)]
	[InlineData(3, Window.Flags.HideWnd, "", 0)]
	[InlineData(0, Window.Flags.Default, "News", 0)]
	[InlineData(2, Window.Flags.Default, "News1/2", 2)]
	public void OnlySeveralPagesHaveArrows(int pages, Window.Flags flag, string title, int arrows)
	{
		ShowWindow(g => Window.Draw(g, 160, 100, "News", 8, 8, 8, flag, 0, pages));
		string drawn = machine_.DrawnText[..^SOFT_KEYS.Length];
		Assert.Equal((title, arrows), (drawn, GetAreas(View, id => id is ZvGameView.ID_PAGE_L or ZvGameView.ID_PAGE_R).Length));
	}

	[Fact]
	public void ARowIsChosenByTouch()
	{
		Rect command = default;
		ShowWindow(g =>
		{
			WindowInfo window = Window.Draw(g, 160, 100, null, 8, 8, 8);
			// The row's number is or-ed into the kind of value, and the form receives it apart
			// from that, as 3 under VALUE_SELECT.
			window.DrawSelectBox("Tent", 60, 140, 100, false, true, ZvGameView.VALUE_SELECT | 3);
			command = window.DrawCommand("OK", 120, 190, 10, true, false, ZvGameView.VALUE_SELECT | 4);
		});
		Tap(100, 145);
		Assert.Equal(3, form_.Values[ZvGameView.VALUE_SELECT]);
		Tap(command.Center.X, command.Center.Y);
		Assert.Equal(4, form_.Values[ZvGameView.VALUE_SELECT]);
		Assert.Equal([Canvas.KEY_SELECT, Canvas.KEY_SELECT], form_.Keys);
		Assert.InRange(command.Center.X, 119, 121);
	}

	[Fact]
	public void ColoursComeFromThePictures()
	{
		List<int> colors = [];
		ShowWindow(g =>
		{
			// The callback runs with every frame, and the list should hold the colours of one.
			colors.Clear();
			foreach (int color in new[] { Graphics.BLACK, Graphics.GRAY, Graphics.RED })
			{
				// Black gives way to the colour from the pictures, while other colours are kept.
				// This lets a caller grey out a row.
				g.SetColor(color);
				Window.DrawSelectBox(g, "A", 0, 0, 50, false, false, -1);
				colors.Add(g.GetColor());
			}
			g.SetColor(Graphics.BLACK);
			Window.DrawCommandBox(g, "A", 0, 0, 50, true, false, -1);
			colors.Add(g.GetColor());
		});
		// Each expected pixel below lies in a part that WindowPictures defines: 22, 52 is the
		// middle of the 4 x 4 patch at 20, 50, and 2, 9 that of the 4 x 18 bar at 0, 0.
		Assert.Equal([Window.TextColor, Graphics.GRAY, Graphics.RED, Window.CommandTextColor], colors);
		Assert.Equal(
			[
				WindowPictures.GetColor(22, 52), WindowPictures.GetColor(26, 52), WindowPictures.GetColor(50, 52),
				WindowPictures.GetColor(0, 20), WindowPictures.GetColor(2, 9), WindowPictures.GetColor(2, 9),
			],
			[
				Window.TextColor, Window.SelectTextColor, Window.CommandTextColor, Window.BorderColor, Window.SelectBackColor,
				Window.CommandBackColor,
			]);
	}

	/// <summary>A bubble from 50, 100 to 130, 150.</summary>
	[Theory]
	[InlineData(90, 125, null)]
	[InlineData(129, 149, null)]
	[InlineData(70, 90, "76,93")]
	[InlineData(129, 200, "119,150")]
	[InlineData(130, 110, "130,116")]
	[InlineData(10, 149, "45,137")]
	[InlineData(140, 200, "119,150")]
	[InlineData(10, 90, "45,106")]
	public void TheTailOfABubblePointsAtSomebody(int x, int y, string? expected)
	{
		// The side on which the point is farther away gets the tail: 10, 90 is 40 to the left but
		// 10 above, so the left one. Along the side the tail starts 6 beyond the point, 70 giving
		// 76, but keeps 6 from the corners: 129 gives 119, as 119 + 5 + 6 = 130. A point inside
		// gets none, and the right edge, 130, is already outside.
		ShowWindow(g => Window.DrawTalk(g, 50, 100, 80, 50, new Point(x, y, 0)));
		Assert.Equal(expected, FindTail());
	}

	[Fact]
	public void WhatIsDrawnTakesNoMemory()
	{
		long taken = 0;
		ShowWindow(g =>
		{
			long before = GC.GetAllocatedBytesForCurrentThread();
			WindowInfo window = Window.Draw(g, 160, 100, "News", 8, 8, 8, 1, 3);
			window.DrawSelectBox("Tent", 60, 140, 100, true, true, ZvGameView.VALUE_SELECT | 3);
			window.DrawCommand("OK", 120, 190, 10, true, false, ZvGameView.VALUE_SELECT | 4);
			window.DrawScrollBar(0, 20, 5);
			taken = GC.GetAllocatedBytesForCurrentThread() - before;
		});
		machine_.Step(50);
		Assert.Equal(0, Allocated.Least(() =>
		{
			machine_.Step();
			return taken;
		}));
		// DrawScrollBar is called with every frame, but must go on using the one component it
		// added.
		Assert.IsType<ScrollComponent>(Assert.Single(form_.Components));
	}

	private void ShowWindow(Action<Graphics> draw)
	{
		Show();
		// Has to precede the steps, in which the windows are first drawn with these pictures.
		WindowPictures.Show();
		form_.Drawing = draw;
		machine_.Step(2);
	}

	/// <summary>Where the tail of a bubble is, in pixels of the game; null for none.</summary>
	private string? FindTail() =>
		FindRectangle(WindowPictures.TAIL_WIDTH, WindowPictures.TAIL_HEIGHT) is { } corner ? $"{corner.X},{corner.Y}" : null;
}

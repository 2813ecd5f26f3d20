/*
 * Checks which area a thing can be touched in, compared with where it is drawn. The tests register
 * things while the form draws and then either read the resulting areas, as
 * id:left,top,right,bottom, or tap and see which value arrives. Areas depend on the kind of thing,
 * its options, the graphics' origin and the neighbours registered in the same frame. DrawList
 * makes a scrolling list that tests of other classes use as well.
 */
using System;
using System.Collections.Generic;
using Xunit;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public class TouchAreaTest : ViewTest
{
	/// <summary>
	/// The tests list only what they add themselves, so the areas with ID_UNMARKER are left out.
	/// </summary>
	private static readonly Predicate<int> notUnmarker_ = static id => id != ZvGameView.ID_UNMARKER;

	[Fact]
	public void ThingsReachBeyondWhatIsDrawnAndEndAtTheEdge()
	{
		Show(g =>
		{
			g.SetOrigin(10, 5);
			// The origin moves this to 100,100 to 160,120; its kind then adds 16 at the sides and
			// 8 above and below, which gives 84,92,176,128.
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, 90, 95, 60, 20, 1);
			// The margins are left, right, top and bottom. From 10,300 to 30,320 they lead to
			// -20,298,31,323, and the left side is cut off at the view's edge, 0.
			ZvGameView.AddTouch(g, ZvGameView.ID_BUTTON, 0, 295, 20, 20, 2, TouchOption.Create().Margin(30, 1, 2, 3));
			// This kind reaches 240 to both sides, and the flag keeps that from being cut: -130 to
			// 370 in a view 240 wide.
			ZvGameView.AddTouch(g, ZvGameView.ID_LIST, 100, 195, 20, 20, 3, TouchOption.Create(TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
			// With this flag no area comes into being, so the expected list has no entry with
			// value 4.
			ZvGameView.AddTouch(g, ZvGameView.ID_BUTTON, 0, 0, 20, 20, 4, TouchOption.Create(TouchOption.FLAG_CANCEL_COMPONENT));
			// Without a rectangle the area is the whole view.
			ZvGameView.AddTouch(ZvGameView.ID_CAMERA);
			g.SetOrigin(0, 0);
		});
		Assert.Equal(
			["102:84,92,176,128", "126:0,298,31,323", "107:-130,190,370,230", "114:0,0,240,342"], GetAreas(View, notUnmarker_));
	}

	[Fact]
	public void AreasThatOverlapAreCut()
	{
		Show(g =>
		{
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, 50, 0, 60, 20, 1);
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, 50, 20, 60, 20, 2);
			ZvGameView.AddTouch(g, ZvGameView.ID_KEYDOWN, 20, 100, 30, 30, 3);
			ZvGameView.AddTouch(g, ZvGameView.ID_KEYDOWN, 41, 102, 30, 30, 4);
			ZvGameView.AddTouch(g, ZvGameView.ID_KEYUP, 41, 102, 30, 30, 5);
			ZvGameView.AddTouch(g, ZvGameView.ID_TAB, 0, 200, 40, 40, 6);
			ZvGameView.AddTouch(g, ZvGameView.ID_TAB, 0, 200, 40, 40, 7);
		});
		// Neighbours of one kind meet in the middle of their overlap: the first two would reach to
		// 28 and from 12, and are cut at 20. The ID_KEYUP area keeps its full size from 41 on,
		// because it overlaps only another kind. Two equal rectangles are halved, at 20.
		Assert.Equal(
			[
				"102:34,0,126,20", "102:34,20,126,48", "105:20,100,46,130", "105:46,102,71,132", "106:41,102,71,132",
				"130:0,200,20,240", "130:20,200,40,240",
			],
			GetAreas(View, notUnmarker_));
	}

	/// <summary>Who aims with the mouse means what he sees. Fingers are thick.</summary>
	[Theory]
	[InlineData(139, 51, 1, 1)]
	[InlineData(98, 45, 0, 1)]
	[InlineData(110, 53, 0, 1)]
	// Very small.
	[InlineData(58, 118, 2, 2)]
	[InlineData(54, 122, 0, 2)]
	// Two that are cut where they overlap: the mouse hits the upper one as far as it can be seen.
	[InlineData(44, 215, 4, 3)]
	[InlineData(40, 215, 3, 3)]
	[InlineData(71, 215, 0, 0)]
	// Round.
	[InlineData(153, 203, 0, 5)]
	[InlineData(157, 207, 5, 5)]
	// On a plate that is higher than its letters.
	[InlineData(110, 276, 6, 6)]
	[InlineData(110, 274, 0, 6)]
	public void TheMouseHitsOnlyWhatIsDrawn(float x, float y, int byMouse, int byFinger)
	{
		Show(g =>
		{
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGCMD, 100, 40, 40, 12, ZvGameView.VALUE_SELECT + 1);
			ZvGameView.AddTouch(g, ZvGameView.ID_BUTTON, 60, 120, 4, 4, ZvGameView.VALUE_SELECT + 2, TouchOption.Create().Margin(10, 10, 10, 10));
			ZvGameView.AddTouch(g, ZvGameView.ID_KEYDOWN, 20, 200, 30, 30, ZvGameView.VALUE_SELECT + 3);
			ZvGameView.AddTouch(g, ZvGameView.ID_KEYDOWN, 41, 202, 30, 30, ZvGameView.VALUE_SELECT + 4);
			ZvGameView.AddTouch(g, ZvGameView.ID_BUTTON, 150, 200, 40, 40, ZvGameView.VALUE_SELECT + 5, TouchOption.Create(TouchOption.FLAG_ROUND));
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGCMD, 100, 280, 40, 12, ZvGameView.VALUE_SELECT + 6, TouchOption.Create().MouseMargin(0, 0, 4, 4));
		});
		// Some cases lie just at a border. (139, 51) is within 100,40 to 140,52. The round thing
		// has its middle at (170, 220) and a radius of 20: (153, 203) is about 24 away and missed
		// by the mouse, (157, 207) about 18 and hit. The plate's mouse margin of 4 moves its top
		// from 280 to 276.
		Tap(x, y);
		// Nothing hit leaves no value, which reads as 0; the things are therefore numbered from 1.
		Assert.Equal(byMouse, form_.Values.GetValueOrDefault(ZvGameView.VALUE_SELECT));
		form_.Values.Clear();
		// A quick tap would still mean what the click was on.
		machine_.Step(12);
		TapByFinger(x, y);
		Assert.Equal(byFinger, form_.Values.GetValueOrDefault(ZvGameView.VALUE_SELECT));
	}

	[Fact]
	public void AShrunkWindowIsTouchedWhereItIsDrawn()
	{
		Show(g =>
		{
			// A window of 480 units is shown in a view of 240, so all is halved: 100 + 20 and 40 +
			// 10 become 60 and 25. The origin counts inside the window, too.
			View.BeginWindow(g, 480, 480);
			g.SetOrigin(100, 40);
			ZvGameView.AddTouch(g, ZvGameView.ID_KEYDOWN, 20, 10, 60, 20, 1);
			g.SetOrigin(0, 0);
			View.EndWindow();
		});
		Assert.Equal(["105:60,25,90,35"], GetAreas(View, notUnmarker_));
	}

	[Fact]
	public void ArrowsReachFartherToWhereTheyPoint()
	{
		Show(g =>
		{
			ZvGameView.DrawArrow(g, 100, 100, Dir.LEFT, 1, false, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
			ZvGameView.DrawArrow(g, 100, 200, Dir.RIGHT, 1, false, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
			ZvGameView.DrawArrow(g, 100, 300, Dir.UP, 1, false, 0);
		});
		// The arrows are centred on x 100 and reach 37 in the direction they point but only 17 the
		// other way. The one pointing up adds no area.
		Assert.Equal(["123:63,83,117,117", "124:83,183,137,217"], GetAreas(View, notUnmarker_));
	}

	[Theory]
	[InlineData(30, 10, 20, 66, 33)]
	[InlineData(30, 10, 0, 0, 33)]
	[InlineData(10, 10, 0, 0, 100)]
	[InlineData(1000, 1, 999, 99, 4)]
	public void TheThumbOfAScrollBarShowsWhatIsInView(int total, int visible, int value, int top, int length)
	{
		int[] thumb = [];
		// The result is the thumb's top and its length. With 10 of 30 rows in view and row 20 on
		// top, the bar of 100 gives 66 and 33, fractions dropped. The length stays at 4 where 1 of
		// 1000 rows would give next to nothing.
		Show(g => thumb = [.. View.DrawVerticalScroll(g, 200, 50, 6, 100, value, total - 1, visible, false, 0)]);
		Assert.Equal([50 + top, length], thumb);
	}

	[Fact]
	public void WhereAllRowsFitTheScrollBarMakesRoomForThem()
	{
		Show(g => DrawList(g, 3, 3));
		Assert.Equal(["109:210,30,260,130"], GetAreas(View, static id => id == ZvGameView.ID_VSCROLLBAR));
		// The rows end at 200, short of the bar's area at 210. Between two rows there is no gap
		// and no overlap; only the first and last reach farther up and down.
		Assert.Equal(["108:0,37,200,70", "108:0,70,200,90", "108:0,90,200,123"], GetAreas(View, static id => id == ZvGameView.ID_SLIST));
	}

	/// <summary>Rows of 20 between x 20 and 190 from y 50 on, and a bar beside them.</summary>
	internal static void DrawList(Graphics g, int total, int visible)
	{
		// The list starts at the current scroll value, so a row's value is its number in the whole
		// list and not its place on the screen.
		int first = ZvGameView.Get(ZvGameView.VALUE_SCROLL);
		for (int i = 0; i < visible; i++)
			ZvGameView.AddTouch(g, ZvGameView.ID_SLIST, 20, 50 + 20 * i, 170, 20, ZvGameView.VALUE_SELECT + first + i);
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, 210, 50, 6, 20 * visible, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([total, visible, ZvGameView.VALUE_SELECT]));
	}
}

/*
 * Drags, taps and sets a vertical scroll list, and reads its Value after the frames that follow.
 * ShowList has to come first in a test, as it puts the list on the form and runs the frames that
 * make it ready for touches. Value is the scrolled distance, from 0 to 400, and grows as the
 * finger moves up.
 */
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>A list of 500 pixels of which 100 can be seen, from 100 to 200.</summary>
public sealed class ScrollTest : ViewTest
{
	private ScrollComponent list_ = null!;

	[Fact]
	public void ADragMovesTheListWithTheFinger()
	{
		ShowList(ScrollComponent.ScrollStyles.Swipe);
		Hold(100, 180);
		// Three pixels are too few to start a scroll, and they are lost: the list later counts
		// from 177, so that 150 gives 27 and not 30.
		Hold(100, 177);
		Assert.Equal((0, false), (list_.Value, list_.IsScrolling));
		Hold(100, 150);
		Assert.Equal((27, true), (list_.Value, list_.IsScrolling));
		// The finger may go on outside the list.
		Hold(100, 60);
		Assert.Equal(117, list_.Value);
		// While it rests, the list loses its speed.
		Hold(100, 60, 30);
		LetGo();
		Assert.Equal((117, false), (list_.Value, list_.IsScrolling));
	}

	[Fact]
	public void AListThatIsLetGoCoasts()
	{
		ShowList(ScrollComponent.ScrollStyles.Swipe);
		Hold(100, 180);
		Hold(100, 160);
		// Released without a step, so that the first value is that of the first coasting frame: 20
		// + 15.6 is read as 35, then 12.2 more as 47. Fractions are kept between frames.
		machine_.Input.Release(Host.PointerButton.Left);
		int[] way = [.. Enumerable.Range(0, 5).Select(_ =>
		{
			machine_.Step();
			return list_.Value;
		})];
		// It had 20 pixels an update, and loses 22 percent with each.
		Assert.Equal([35, 47, 57, 64, 70], way);
		// Reset has to end the coasting too, or the next two frames would move the list again.
		list_.Reset();
		machine_.Step(2);
		Assert.Equal(0, list_.Value);
	}

	[Fact]
	public void AListStaysBetweenItsEnds()
	{
		ShowList(ScrollComponent.ScrollStyles.Swipe);
		Hold(100, 110);
		Hold(100, 190);
		Assert.Equal(0, list_.Value);
		list_.Value = 1000;
		Assert.Equal(400, list_.Value);
		// A page larger than the content raises Maximum to its own size, which leaves nothing to
		// scroll.
		list_.LargeChange = 900;
		Assert.Equal((900, 0, 0), (list_.Maximum, list_.Value, list_.AdjustScroll(50)));
	}

	[Fact]
	public void ATapIsForWhatLiesBelow()
	{
		ShowList(ScrollComponent.ScrollStyles.Swipe, g => ZvGameView.AddTouch(g, ZvGameView.ID_KEYCLICK, 50, 110, 50, 50, 0));
		Tap(60, 120);
		Assert.Equal([Canvas.KEY_SELECT], form_.Keys);
	}

	[Fact]
	public void ABarReadsAndMovesTheList()
	{
		ShowList(ScrollComponent.ScrollStyles.ScrollBar);
		Assert.Equal(["109:194,81,240,140"], GetAreas(View, id => id == ZvGameView.ID_VSCROLLBAR));
		TouchComponent bar = View.GetComponentId(ZvGameView.ID_VSCROLLBAR);
		Assert.Equal([500, 100, ZvGameView.VALUE_SELECT], bar.option.args);
		Assert.True(list_.DoSetTouchValue(ZvGameView.VALUE_SCROLL, 70));
		Assert.Equal((70, 70), (list_.Value, list_.DoGetTouchValue(ZvGameView.VALUE_SCROLL, 0).Value));
		Assert.False(list_.DoSetTouchValue(ZvGameView.VALUE_PAGE, 1));
		Hold(217, 115);
		Hold(217, 150);
		Assert.InRange(list_.Value, 71, 400);
	}

	private void ShowList(ScrollComponent.ScrollStyles style, System.Action<Graphics>? below = null)
	{
		Show();
		list_ = form_.AddComponent(new ScrollComponent("list", ScrollComponent.Orientations.Vertical, style, 0, 500, 100));
		list_.SetPosition(20, 100, 200, 100);
		// What lies below is drawn before the components, so that the list covers it.
		form_.Drawing = g =>
		{
			below?.Invoke(g);
			form_.DrawComponents(g);
		};
		form_.Updating = form_.UpdateComponents;
		machine_.Step(3);
	}
}

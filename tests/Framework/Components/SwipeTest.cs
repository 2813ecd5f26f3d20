/*
 * Runs a horizontal strip of ten items through taps, drags, flicks and failing drawing code.
 * ShowStrip has the strip drawn by a call with every frame, and catches the component in the
 * delegate that sets it up. The item renderer notes each index in drawn_, from which Scroll works
 * out the position, so a frame must have been drawn before Scroll is read.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.vessa.type;

namespace Framework.Tests;

/// <summary>Ten items of 40 x 30 pixels with 5 between them, on a strip from 20 to 220.</summary>
public sealed class SwipeTest : ViewTest
{
	private const int Y = 120;

	private readonly List<int> drawn_ = [];
	private SwipeComponent strip_ = null!;

	/// <summary>How far the strip is scrolled.</summary>
	private int Scroll => 25 + 45 * drawn_[^1] - strip_.Items[drawn_[^1]].x_;

	[Fact]
	public void ATapChoosesAnItemInTheNextFrame()
	{
		ShowStrip();
		Assert.Equal((0, 10, -1, -1), (Scroll, strip_.Count, strip_.SelectedIndex, strip_.DecidedIndex));
		// Item 1 covers 70 to 110. Pressing selects it, and only letting go decides.
		Hold(75, Y);
		Assert.Equal((1, -1), (strip_.SelectedIndex, strip_.DecidedIndex));
		drawn_.Clear();
		machine_.Step(2);
		// The one that is pressed is drawn once more, to light it up.
		Assert.Equal([0, 1, 1, 2, 3, 4, 5, 0, 1, 1, 2, 3, 4, 5], drawn_);
		LetGo();
		Assert.Equal(("1", 1), (strip_.DecidedItem.Data, strip_.DecidedIndex));
		strip_.CancelDecide();
		// The margin is nobody's.
		Tap(67, Y);
		Assert.Equal(-1, strip_.DecidedIndex);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void AChoiceGoesToTheOwner(bool done)
	{
		List<object> chosen = [];
		ShowStrip(strip => strip.OnDecided = (_, item) =>
		{
			chosen.Add(item.Data);
			return done;
		});
		Tap(75, Y);
		SwipeComponent first = strip_;
		Assert.Equal(["1"], chosen);
		Assert.Equal(done, first.IsDispose);
	}

	[Theory]
	[InlineData(4, 0)]
	[InlineData(6, 6)]
	[InlineData(60, 60)]
	// Beyond the end it follows at half the speed.
	[InlineData(-80, -40)]
	public void ADragScrollsInsteadOfChoosing(int way, int scroll)
	{
		ShowStrip();
		// Item 2 covers 115 to 155, so both ends of the 4 pixel drag lie on it and it is chosen.
		// From 6 pixels on the drag scrolls, by its whole length.
		Hold(120, Y);
		Hold(120 - way, Y);
		Assert.Equal(scroll, Scroll);
		Hold(120 - way, Y, 5);
		LetGo();
		Assert.Equal(scroll == 0 ? 2 : -1, strip_.DecidedIndex);
	}

	[Fact]
	public void AStripSpringsBackFromBeyondItsEnd()
	{
		ShowStrip();
		Hold(100, Y);
		// 100 pixels beyond the end count half, which gives -50. After the release about half of
		// the rest remains with each frame.
		Hold(200, Y, 5);
		Assert.Equal(-50, Scroll);
		machine_.Input.Release(Host.PointerButton.Left);
		int[] way = [.. Enumerable.Range(0, 8).Select(_ =>
		{
			machine_.Step();
			return Scroll;
		})];
		Assert.Equal([-25, -13, -7, -4, -2, -1, 0, 0], way);
	}

	[Fact]
	public void AStripThatIsFlickedGoesOnForAWhile()
	{
		ShowStrip();
		Hold(200, Y);
		Hold(180, Y);
		Hold(150, Y);
		LetGo();
		int begin = Scroll;
		machine_.Step(20);
		int end = Scroll;
		Assert.InRange(end - begin, 10, 60);
		machine_.Step(5);
		Assert.Equal(end, Scroll);
	}

	[Theory]
	// The first tap marks, the second one chooses.
	[InlineData(true, false, "m1 1 m3")]
	[InlineData(false, true, "1 1 3")]
	public void AnItemCanBeMarkedBeforeItIsChosen(bool marker, bool single, string expected)
	{
		ShowStrip(strip => (strip.UserMarker, strip.SingleTouch) = (marker, single));
		string[] answers = [.. new[] { 75, 75, 165 }.Select(x =>
		{
			Hold(x, Y);
			LetGo();
			string answer = strip_.DecidedIndex >= 0 ? $"{strip_.DecidedIndex}" : $"m{strip_.MarkingItem?.Index}";
			// Without this the decision of one tap would still be there to answer for the next.
			strip_.CancelDecide();
			return answer;
		})];
		Assert.Equal(expected, string.Join(' ', answers));
	}

	[Theory]
	[InlineData(0, 0)]
	[InlineData(5, 150)]
	[InlineData(9, 255)]
	public void AnItemCanBeInTheMiddleFromTheStart(int index, int scroll)
	{
		// Item 5 has its middle at 270 and the strip at 120, hence 150. Items 0 and 9 would need
		// -75 and 330, and are held at the ends, 0 and 455 - 200 = 255. Selecting later, as below,
		// doesn't scroll.
		ShowStrip(strip => strip.SelectedIndex = index);
		Assert.Equal((scroll, -1), (Scroll, strip_.SelectedIndex));
		strip_.SelectedIndex = 2;
		machine_.Step();
		Assert.Equal((scroll, 2), (Scroll, strip_.SelectedIndex));
	}

	[Fact]
	public void AnItemThatFailsLeavesTheOthers()
	{
		ShowStrip();
		strip_.ItemRenderer = (g, _, _, _, _, item) =>
		{
			g.PushOrigin(10, 10, true);
			// Thrown while the origin is still pushed. Item 3 must nevertheless be hit at 165,
			// within its 160 to 200.
			if (item.Index == 1)
				throw new InvalidOperationException("broken");
			g.PopOrigin();
			drawn_.Add(item.Index);
		};
		drawn_.Clear();
		machine_.Step();
		Assert.Equal([0, 2, 3, 4, 5], drawn_);
		Tap(165, Y);
		Assert.Equal(3, strip_.DecidedIndex);
	}

	private void ShowStrip(SwipeComponent.CreateDelegate? create = null)
	{
		string[] items = [.. Enumerable.Range(0, 10).Select(i => $"{i}")];
		Show(g => SwipeComponent.Draw(
			g, "strip", new Rect(20, 100, 200, 40), 40, 30, 5, items, (_, _, _, _, _, item) => drawn_.Add(item.Index),
			strip =>
			{
				// Keeps the strip that was made first, even if the delegate is called again for
				// another.
				strip_ ??= strip;
				create?.Invoke(strip);
			},
			null, SwipeComponent.Directions.Horizontal));
		form_.Updating = form_.UpdateComponents;
		machine_.Step(2);
	}
}

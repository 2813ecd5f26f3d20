/*
 * Checks touch effects by counting quads: a test shows the form, clears the effects, takes one
 * step and counts what the rest of the picture draws. Effects then show up as the difference from
 * that count. The manager is one shared instance, so the clearing must come before the count.
 */
using System;
using Xunit;
using zorva.framework.view;
using zorva.vessa.surface;

namespace Framework.Tests;

public class TouchEffectTest : ViewTest
{
	private static TouchEffectManager Effects => TouchEffectManager.GetInstance();

	[Fact]
	public void AnEffectFadesDriftsAndIsUsedAgain()
	{
		Show();
		Effects.Clear();
		machine_.Step();
		int others = CountDraws();
		ZvTouchEffect first = AddEffect(0);
		(first.vx_, first.vy_, first.ay_) = (10, 10, -100);
		ZvTouchEffect second = AddEffect(1);
		Assert.NotSame(first, second);
		machine_.Step(7);
		Assert.Equal(others + 2, CountDraws());
		// In the same time x has gained 3 to 4 but y at most 1, because ay_ pulls against vy_.
		Assert.InRange(first.x_, 103, 104);
		Assert.InRange(first.y_, 100, 101);
		machine_.Step(2);
		Assert.Equal(others, CountDraws());
		// Both effects have ended by now, so the first object is handed out again, with its place
		// and speed set anew.
		Assert.Same(first, AddEffect(2));
		Assert.Equal((100, 0), (first.x_, first.vx_));
	}

	[Fact]
	public void EffectsEndWithWhatTheyBelongTo()
	{
		Show();
		Effects.Clear();
		machine_.Step();
		TouchComponent touched = new() { id = 5, value = 7 };
		int others = CountDraws();
		foreach (Action end in (Action[])
			[
				() => Effects.RemoveSurface(View), () => Effects.RemoveId(ZvTouchEffect.ID_BUTTON), () => Effects.RemoveComponentId(View, 5),
				() => Effects.RemoveComponentKey(View, touched.GetKey()), () => machine_.Window.Resize(500, 800),
			])
		{
			Effects.AddEffect(View, ZvTouchEffect.ID_BUTTON, 100, 100, touched, Picture);
			machine_.Step();
			Assert.Equal(others + 1, CountDraws());
			// A removal for another surface or another component id must leave the effect alone.
			Effects.RemoveComponentId(Pad, 5);
			Effects.RemoveComponentId(View, 6);
			machine_.Step();
			Assert.Equal(others + 1, CountDraws());
			end();
			machine_.Step();
			Assert.Equal(others, CountDraws());
		}
	}

	[Fact]
	public void OneThatFailsDoesntKeepOthersFromBeingDrawn()
	{
		Show();
		Effects.Clear();
		machine_.Step();
		int others = CountDraws();
		// Without a picture this effect fails when it is drawn, so only the next one adds a quad.
		Effects.AddEffect(View, ZvTouchEffect.ID_BUTTON, 100, 100, null);
		AddEffect(0);
		machine_.Step();
		Assert.Equal(others + 1, CountDraws());
	}

	private static ZvTouchEffect.ButtonPicture Picture => new(R.Framework.System.Arrow, 1, 0.75f, 0.75f);

	private static ZvTouchEffect AddEffect(int value) =>
		Effects.AddEffect(View, ZvTouchEffect.ID_BUTTON, 100, 100, new TouchComponent { value = value }, Picture);

	/// <summary>The quads of the last picture.</summary>
	private int CountDraws()
	{
		int count = 0;
		foreach (Host.Headless.RecordedDraw draw in machine_.Drawing.Draws)
			count += draw.Corners.Count;
		// Two triangles with six corners make a quad.
		return count / 6;
	}
}

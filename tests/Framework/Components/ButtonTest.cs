/*
 * Checks that buttons are pressed by touches and keys, and who hears of it. ShowButton draws a
 * button on the form with every frame, and the form's update asks CheckPressed and notes each
 * press in pressed_. The key that a press sends on is read from form_.Keys. Two tests differ: one
 * adds a button to a widget as a lasting component, and one draws a back button.
 */
using System.Collections.Generic;
using System.Linq;
using R.Framework;
using Xunit;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public sealed class ButtonTest : WidgetTest
{
	private const int X = 100;
	private const int Y = 50;

	/// <summary>What the form hears when it asks for the button with every update.</summary>
	private readonly List<int> pressed_ = [];

	[Fact]
	public void AButtonIsPressedOnceByATouch()
	{
		ShowButton();
		Tap(X + 5, Y + 5);
		Assert.Single(pressed_);
		// A touch reaches the form as the button's first key, Keys.Right.
		Assert.Equal([Canvas.KEY_RIGHT], form_.Keys);
		// X is the button's left edge, so 5 pixels to its left miss it and the count stays at 1.
		Tap(X - 5, Y + 5);
		Assert.Single(pressed_);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void AKeyPressesAButton(bool enable)
	{
		ShowButton(enable);
		// Up is the second key given to the button and isn't among the keys in Heard.
		Press(Canvas.KEY_UP);
		Assert.Equal(enable ? 1 : 0, pressed_.Count);
	}

	[Fact]
	public void AButtonThatIsOffPressesNothing()
	{
		ShowButton(false);
		Tap(X + 5, Y + 5);
		Assert.Empty(pressed_);
		Assert.Empty(form_.Keys);
	}

	/// <summary>A widget that holds a button is on, which doesn't turn the button on.</summary>
	[Fact]
	public void AButtonThatIsOffPressesNothingInAWidget()
	{
		ConfettiComponent holder = Add(() => new ConfettiComponent("holder"));
		ButtonComponent button = holder.AddComponent(MakeButton());
		button.Position = new PointF(X, Y, 0);
		button.Enable = false;
		form_.Heard = [Canvas.KEY_SELECT];
		machine_.Step(2);
		Tap(X + 5, Y + 5);
		Assert.Empty(form_.Keys);
		// The same touch at the same place now works, so it was Enable that held the first one
		// back.
		button.Enable = true;
		machine_.Step(2);
		Tap(X + 5, Y + 5);
		Assert.True(button.IsPressed);
	}

	[Fact]
	public void AHandlerTakesThePress()
	{
		int handled = 0;
		// The handler returns true from its first call on, which uses the press up: CheckPressed
		// then tells the form nothing.
		ShowButton(onPress: _ => ++handled > 0);
		Tap(X + 5, Y + 5);
		Assert.Equal(1, handled);
		Assert.Empty(pressed_);
	}

	[Fact]
	public void AFilterKeepsTouchesFromAButton()
	{
		ShowButton();
		// A filter that returns false drops the touch before it becomes a press or a key.
		form_.GetComponent<ButtonComponent>().OnTouch = _ => false;
		Tap(X + 5, Y + 5);
		Assert.Empty(pressed_);
		Assert.Empty(form_.Keys);
	}

	[Fact]
	public void APressShinesForAWhile()
	{
		ShowButton();
		Tap(X + 5, Y + 5);
		EffectComponent effect = Assert.Single(form_.Components.OfType<EffectComponent>());
		SizeF size = form_.GetComponent<ButtonComponent>().Size;
		// The effect lies on the middle of the button, half its size from the upper left corner.
		Assert.Equal((X + size.Width / 2, Y + size.Height / 2), (effect.Position.X, effect.Position.Y));
		machine_.Step(10);
		Assert.Empty(form_.Components.OfType<EffectComponent>());
	}

	[Fact]
	public void SelectPressesABackButton()
	{
		Show();
		form_.Heard = [];
		form_.Drawing = g => BackButtonComponent.Draw(g, "back", X, Y, Component.PopupBtn, 0, 1, "戻る", 1, BackButtonComponent.Flags.None);
		// The components are updated first, and the press is asked for in the same update.
		form_.Updating = () =>
		{
			form_.UpdateComponents();
			if (BackButtonComponent.CheckPressed("back"))
				pressed_.Add(form_.update_);
		};
		machine_.Step(2);
		Press(Canvas.KEY_SELECT);
		Assert.Single(pressed_);
		Tap(X + 5, Y + 5);
		// The list isn't emptied in between: one press came from the key and one from the touch.
		Assert.Equal(2, pressed_.Count);
	}

	/// <summary>
	/// It has no keys of its own, so a touch is its one way to be pressed here.
	/// </summary>
	private static ButtonComponent MakeButton() =>
		new("button", Component.PopupBtn, null, 1, ButtonComponent.Flags.None, null, null, null, Keys.None, Keys.None);

	private void ShowButton(bool enable = true, ButtonComponent.PressedDelegate? onPress = null)
	{
		Show();
		form_.Heard = [Canvas.KEY_SELECT, Canvas.KEY_RIGHT];
		form_.Drawing = g => ButtonComponent.Draw(
			g, "button", X, Y, Component.PopupBtn, 0, 1, "OK", 1, ButtonComponent.Flags.None, Anchor.Left | Anchor.Top, Keys.Right, Keys.Up,
			enable, onPress);
		form_.Updating = () =>
		{
			form_.UpdateComponents();
			if (ButtonComponent.CheckPressed("button"))
				pressed_.Add(form_.update_);
		};
		machine_.Step(2);
	}
}

/*
 * Checks a list of buttons that pops up, is chosen from and closes again. ShowButtons puts a Popup
 * with three buttons on the form, and Popup notes where each button is drawn. The notes are
 * emptied before each drawing, so Drawn tells how many buttons the latest frame showed and where
 * to tap them.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>Three buttons of 50 x 50 pixels.</summary>
public sealed class PopupButtonTest : ViewTest
{
	private Popup list_ = null!;

	[Fact]
	public void ButtonsPopUpOneAfterTheOther()
	{
		ShowButtons();
		Assert.Equal((PopupButtonComponent.States.Hide, 0), (list_.State, list_.Drawn.Count));
		list_.Open(false);
		Assert.Equal([1, 2, 3], Frames(3));
		Assert.Equal(PopupButtonComponent.States.Open, list_.State);
		// All three are visible after three frames, but the state is Open until the movement has
		// ended, and then becomes Show.
		machine_.Step(14);
		Assert.Equal(PopupButtonComponent.States.Show, list_.State);
		list_.Close(false);
		Assert.Equal(PopupButtonComponent.States.Close, list_.State);
		// Closing keeps all three for seven frames and then takes one away per frame. At 0 the
		// state is Hide and the components are removed.
		Assert.Equal([3, 3, 3, 3, 3, 3, 3, 2, 1, 0], Frames(10));
		Assert.Equal(PopupButtonComponent.States.Hide, list_.State);
		Assert.Empty(list_.Components);
	}

	[Fact]
	public void AButtonIsChosenOnlyWhileItIsOn()
	{
		ShowButtons();
		// With true the buttons needn't come one by one: the third is drawn by the second step.
		list_.Open(true);
		list_.Buttons[0].Enable = false;
		machine_.Step(2);
		// One button is switched off before it is first drawn and one afterwards, and neither may
		// be chosen.
		list_.Buttons[1].Enable = false;
		(int x, int y) = list_.Drawn[2];
		// Drawn holds upper left corners, so 25 more each way is the middle of a button.
		Tap(x + 25, y + 25);
		Assert.Equal(2, list_.DecidedIndex);
		Assert.Same(list_.Buttons[2], list_.DecidedButton);
		list_.CancelDecide();
		// ToArray makes a copy, because a tap draws new frames and these change Drawn during the
		// loop.
		foreach ((int left, int top) in list_.Drawn.Take(2).ToArray())
			Tap(left + 25, top + 25);
		Assert.Equal(-1, list_.DecidedIndex);
	}

	[Theory]
	[InlineData(true, PopupButtonComponent.States.Close)]
	[InlineData(false, PopupButtonComponent.States.Show)]
	public void ATouchBesideTheButtonsMayCloseThem(bool autoClose, PopupButtonComponent.States expected)
	{
		ShowButtons();
		list_.AutoClose = autoClose;
		list_.Open(true);
		machine_.Step(2);
		// This place lies beside all the buttons.
		Tap(100, 50);
		Assert.Equal(expected, list_.State);
	}

	[Fact]
	public void AButtonMayHaveACaption()
	{
		ShowButtons();
		int model = PopupButtonComponent.Regist("か", 1);
		Assert.Equal((1, "か"), (list_.Add(model).Image, list_.Buttons[^1].Model.Text.Text));
		list_.Open(true);
		machine_.Step();
		// Popup draws no button itself, so the caption doesn't depend on OnItemRender.
		Assert.Contains("か", machine_.DrawnText);
	}

	/// <summary>How many buttons can be seen in each of the next frames of 50 milliseconds.</summary>
	private int[] Frames(int frames) => [.. Enumerable.Range(0, frames).Select(_ =>
	{
		// Emptied here as well, so a frame that draws nothing counts as 0.
		list_.Drawn.Clear();
		machine_.Step();
		return list_.Drawn.Count;
	})];

	private void ShowButtons()
	{
		Show();
		list_ = form_.AddComponent(new Popup());
		// One model serves all three buttons, and Add makes a button of its own from it each time.
		int model = PopupButtonComponent.Regist(default, 0);
		for (int i = 0; i < 3; i++)
			list_.Add(model);
		form_.Drawing = g =>
		{
			list_.Drawn.Clear();
			form_.DrawComponents(g);
		};
		form_.Updating = form_.UpdateComponents;
		machine_.Step(2);
	}

	private sealed class Popup() : PopupButtonComponent("popup", null)
	{
		public List<(int X, int Y)> Drawn { get; } = [];

		protected override void OnItemRender(Graphics g, int x, int y, int width, int height, Button button) => Drawn.Add((x, y));
	}
}

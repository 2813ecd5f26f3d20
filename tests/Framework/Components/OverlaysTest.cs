/*
 * Checks what is laid over a form: toasts, confetti, web pages and labels. Toasts are added
 * through static calls and found again among the form's components, while the others are added as
 * components by the test itself. Steps of the machine then let them move, run out or open.
 */
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;
using Colors = zorva.framework.component.ToastComponent.Colors;

namespace Framework.Tests;

/// <summary>What lies over a form for a while, on a view of 240 x 342.</summary>
public sealed class OverlaysTest : WidgetTest
{
	/// <summary>
	/// Gathered anew at each reading, so it shows the form's present state.
	/// </summary>
	private ToastComponent[] Toasts => [.. form_.Components.OfType<ToastComponent>()];

	[Fact]
	public void ToastsComeBelowEachOther()
	{
		Show();
		Assert.True(ToastComponent.Add("A", Colors.Red));
		Assert.True(ToastComponent.TryAdd("B", Colors.Blue));
		// TryAdd refuses a message that is still on show, whereas Add takes it again, as the next
		// test does.
		Assert.False(ToastComponent.TryAdd("A", Colors.Red));
		// The first toast starts at half the view's height, 342 / 2 = 171, and the next one 21
		// below it.
		Assert.Equal([171, 192], Toasts.Select(toast => toast.Position.Y));
		machine_.Step(20);
		Assert.InRange(Toasts[0].Position.Y, 160, 162);
		// After 41 steps in all both are gone.
		machine_.Step(21);
		Assert.Empty(Toasts);
	}

	/// <summary>Only another message is shown when they reach the lower edge.</summary>
	[Fact]
	public void AToastIsntRepeatedForEver()
	{
		Show();
		for (int i = 0; i < 50; i++)
			ToastComponent.Add("A", Colors.Red);
		Assert.Equal(7, Toasts.Length);
		ToastComponent.Add("B", Colors.Red);
		Assert.Equal(8, Toasts.Length);
		ToastComponent.Clear();
		Assert.Empty(Toasts);
	}

	[Fact]
	public void AnotherFormTakesToastsAway()
	{
		Show();
		ToastComponent.Add("A", Colors.Red);
		machine_.Step(2);
		forms_.Push(new TestForm(FormStyles.Dialog));
		machine_.Step(2);
		// Toasts looks at the first form, which is still there under the dialog.
		Assert.Empty(Toasts);
	}

	[Theory]
	[InlineData(10, 0)]
	[InlineData(14, 23)]
	[InlineData(240, 264)]
	public void ConfettiFallUntilNoneIsLeft(int width, int count)
	{
		ConfettiComponent confetti = Add(() => new ConfettiComponent("confetti"));
		// The width has to be set first, as the number of confetti depends on it. A strip of 10
		// gets none at all.
		confetti.SetPosition(0, 0, width, 100);
		confetti.MakeConfettis();
		Assert.Equal(count, confetti.confettis_.Count);
		machine_.Step(400);
		Assert.Empty(confetti.confettis_);
	}

	[Fact]
	public void WebPagesOpenInTheBrowser()
	{
		WebViewComponent page = Add(() => new WebViewComponent("page", false) { InvisibleLoading = true }, 2);
		// With InvisibleLoading the page stays hidden until an address has been loaded and a step
		// has passed.
		Assert.False(page.Visible);
		page.LoadUrl("http://example.com/a");
		machine_.Step();
		Assert.True(page.Visible);
		page.Dispose();
		page.LoadUrl("https://example.com/b");
		page.LoadUrl("file:///bin/sh");
		// The http address was opened as https, the one loaded after Dispose was opened too, and
		// the file address wasn't. What follows a question mark is cut off before comparing.
		Assert.Equal(["https://example.com/a", "https://example.com/b"], machine_.Surroundings.Opened.Select(url => url.Split('?')[0]));
	}

	[Theory]
	[InlineData(Graphics.ANCHOR_LEFT, 0, 100)]
	[InlineData(Graphics.ANCHOR_RIGHT, 0, 76)]
	[InlineData(Graphics.ANCHOR_CENTER, 60, 118)]
	[InlineData(Graphics.ANCHOR_RIGHT, 60, 136)]
	public void ALabelLiesByItsAnchor(int anchor, int width, int left)
	{
		Add(() =>
		{
			LabelComponent label = new("label", "大小") { Anchor = anchor, BackColor = Graphics.RED };
			// The text is 24 wide. With a width of 60 it is placed inside: 100 + 60 - 24 = 136 at
			// the right and 100 + (60 - 24) / 2 = 118 in the middle. With 0 it lies against the
			// point itself: 100 - 24 = 76.
			label.SetPosition(100, 50, width, 0);
			return label;
		});
		// Find gives the middle of the text, 12 from its left edge, and 2 are allowed either way.
		Assert.InRange(machine_.Find("大小").X / 2, left + 10, left + 14);
	}
}

/*
 * Checks message and event dialogs: how they are answered, how large they become and how their
 * pages turn. AddMessage puts a message dialog on the form. The tests then press keys or tap, and
 * read DecidedIndex, which is -1 until something is decided. Sizes are checked against fixed
 * numbers, or against a fresh dialog made for the same view.
 */
using System;
using Xunit;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>Windows that tell the player something, on a view of 240 x 342.</summary>
public sealed class DialogsTest : WidgetTest
{
	/// <summary>What is chosen after some keys, of which -1 presses nothing.</summary>
	[Theory]
	[InlineData(3, Canvas.KEY_LEFT, 2)]
	[InlineData(3, Canvas.KEY_RIGHT, 1)]
	[InlineData(1, Canvas.KEY_RIGHT, 0)]
	[InlineData(0, Canvas.KEY_LEFT, -1)]
	public void KeysAnswerAMessage(int buttons, int key, int expected)
	{
		// The labels are null, as just their number counts. The choice starts at 0 and wraps
		// around: with three buttons left leads to 2, and with one button right leads back to 0.
		MessageDialogComponent dialog = AddMessage("Save?", new string[buttons]);
		if (buttons == 0)
			dialog.Buttons = [];
		Press(key);
		// Moving the choice decides nothing, which takes the select key.
		Assert.Equal(-1, dialog.DecidedIndex);
		Press(Canvas.KEY_SELECT);
		Assert.Equal(expected, dialog.DecidedIndex);
	}

	[Fact]
	public void TouchesAnswerAMessage()
	{
		MessageDialogComponent dialog = AddMessage("Save?", ["Yes", "No"]);
		// With buttons to choose from, a tap beside them is no answer.
		Tap(10, 10);
		Assert.Equal(-1, dialog.DecidedIndex);
		TapText("No");
		Assert.Equal(1, dialog.DecidedIndex);
	}

	[Fact]
	public void AMessageThatWasReadIsTappedAway()
	{
		MessageDialogComponent dialog = AddMessage("Saved", null);
		// The labels of the soft keys are taken out of the drawn text, so that the dialog's own
		// label for a message without buttons comes last.
		Assert.EndsWith("了解", machine_.DrawnText.Replace("メニュー戻る", "", StringComparison.Ordinal));
		Tap(10, 10);
		Assert.Equal(0, dialog.DecidedIndex);
	}

	/// <summary>Between the usual size and the view's there are ten steps.</summary>
	[Theory]
	[InlineData(1, 217, 104)]
	[InlineData(130, 219, 145)]
	[InlineData(2000, 230, 312)]
	public void AWindowGrowsWithItsMessage(int words, int width, int height)
	{
		// Single letters with spaces between them, so the text can wrap after each letter.
		MessageDialogComponent dialog = AddMessage(string.Join(' ', new string('x', words).ToCharArray()), null);
		// Fractions are cut off. The middle case fits the second of ten steps: 217 + 2 x 1.3 =
		// 219.6 and 104 + 2 x 20.8 = 145.6 give 219 and 145.
		Assert.Equal((width, height), ((int)dialog.Size.Width, (int)dialog.Size.Height));
	}

	/// <summary>In a wide window the soft keys lie over the lower corners of the view.</summary>
	[Fact]
	public void ALongMessageLeavesTheSoftKeysFree()
	{
		MessageDialogComponent dialog = AddMessage("Saved", null);
		machine_.Window.Resize(1280, 720);
		machine_.Step(2);
		// The text is set after the resize, so the window is fitted to the wide view.
		dialog.setText(string.Join(' ', new string('x', 2000).ToCharArray()));
		machine_.Step(2);
		// The upper bound of 100, and the lower one of 300 for the right edge, show that the
		// window really grew and wasn't just kept small between the soft keys.
		Assert.InRange(dialog.WindowInfo.Left, View.GetSideSoftWidth(), 100);
		Assert.InRange(dialog.WindowInfo.Right, 300, View.GetGameWidth() - View.GetSideSoftWidth());
	}

	[Fact]
	public void AMessageIsFittedAgainWhenTheViewChanges()
	{
		string text = string.Join(' ', new string('x', 900).ToCharArray());
		MessageDialogComponent dialog = AddMessage(text, null);
		// First a wide view and then a narrow one, with the same dialog open all along.
		foreach ((int width, int height) in new[] { (1280, 720), (480, 800) })
		{
			machine_.Window.Resize(width, height);
			machine_.Step(2);
			// A dialog made under the present view gives the expected size, so the old one must
			// not keep anything from the view before.
			MessageDialogComponent fresh = new("fresh");
			fresh.setText(text);
			Assert.Equal(fresh.Size, dialog.Size);
			Assert.InRange(dialog.WindowInfo.Right, dialog.WindowInfo.Left + 100, View.GetGameWidth());
		}
	}

	/// <summary>Long labels don't leave the window, nor lie on each other.</summary>
	[Fact]
	public void ButtonsShareTheWindow()
	{
		MessageDialogComponent dialog = AddMessage("Save?", ["Yes, I want to", "No", "Maybe", "Ask me again"]);
		string[] areas = GetAreas(View, id => id == ZvGameView.ID_DLGCMD);
		Assert.Equal(4, areas.Length);
		machine_.Step();
		// Each label's middle must lie more than 20 to the right of the one before, beginning at
		// the window's left edge.
		float last = dialog.WindowInfo.Left;
		foreach (string label in dialog.Buttons)
		{
			// Find answers in pixels of the window, of which two make one unit of the view.
			float middle = machine_.Find(label).X / 2;
			Assert.InRange(middle, last + 20, dialog.WindowInfo.Right - 20);
			last = middle;
		}
	}

	/// <summary>The first press shows all of a page that is still appearing.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void PressesTurnThePagesOfAnEvent(bool isTap)
	{
		EventDialogComponent dialog = Add(() =>
		{
			EventDialogComponent dialog = new("event", WidgetPictures.MakeFramed(180, 81, 3), 0, null);
			dialog.SetText(["One", "Two"], 3);
			return dialog;
		});
		GoOn();
		Assert.Equal("One", dialog.Text);
		GoOn();
		Assert.Equal("Two", dialog.Text);
		Assert.False(dialog.IsFinished());
		GoOn();
		Assert.True(dialog.IsFinished());

		void GoOn()
		{
			machine_.Step();
			if (isTap)
				Tap(5, 5);
			else
				Press(Canvas.KEY_SELECT);
		}
	}

	[Theory]
	[InlineData(180, 81, 3, 202, 163)]
	[InlineData(200, 91, 0, 222, 173)]
	[InlineData(180, 81, 50, 202, 163)]
	public void APictureHasABorder(int width, int height, int border, int windowWidth, int windowHeight)
	{
		EventDialogComponent dialog = Add(() => new EventDialogComponent("event", WidgetPictures.MakeFramed(width, height, border), 0, null));
		// A border too thick for its picture is cut so that something is left inside: for 180 x 81
		// and 50 it becomes 81 / 2 - 1 = 39, which leaves an area of 102 x 3.
		border = Math.Min(border, height / 2 - 1);
		Rect area = dialog.BackGroundArea;
		Assert.Equal((width - 2 * border, height - 2 * border), (area.Width, area.Height));
		// The window is 22 wider and, below its title, 82 higher than the picture, whatever the
		// border: 180 x 81 gives 202 x 163.
		Assert.Equal((windowWidth, windowHeight), (dialog.WindowInfo.Width, dialog.WindowInfo.Bottom - dialog.WindowInfo.Title.Bottom));
	}

	[Fact]
	public void AnEventWithoutTextIsOver()
	{
		EventDialogComponent dialog = Add(() => new EventDialogComponent("event"));
		// Without pages the first press ends the event, and the index stays at 0 instead of moving
		// past the end.
		dialog.SetText([], 3);
		Press(Canvas.KEY_SELECT);
		Assert.True(dialog.IsFinished());
		Assert.Equal(0, dialog.TextIndex);
	}

	private MessageDialogComponent AddMessage(string text, string[]? buttons) => Add(
		() =>
		{
			MessageDialogComponent dialog = new("dialog");
			dialog.SetText(text, buttons, 0);
			return dialog;
		},
		2);

	private void TapText(string text)
	{
		// Halved, because Tap takes units of the view and Find gives pixels of the window.
		System.Numerics.Vector2 place = machine_.Find(text) / 2;
		Tap(place.X, place.Y);
	}
}

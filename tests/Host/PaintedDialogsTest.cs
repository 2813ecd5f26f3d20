/*
 * Checks the painted dialogs by playing the person in front of them. Ask and Enter start a Hands
 * program with a queue of deeds and then open a box; each frame in which the box waits does the
 * next deed, and the box's answer comes back as the result. If the deeds run out while the box is
 * still open, Hands throws, so a box that fails to close ends the test instead of hanging it.
 */
using System;
using System.Linq;
using System.Numerics;
using Host;
using Host.Boxes;
using Host.Headless;
using Xunit;

namespace Tests;

public class PaintedDialogsTest
{
	private readonly HeadlessMachine machine_ = new();

	private LatchedInput Input => machine_.Input;

	/// <summary>
	/// The last argument of the box is the answer for Escape, a closed window and a quitting
	/// program: 1, the button いいえ.
	/// </summary>
	private int Ask(params Action[] deeds)
	{
		// A key can change once in a frame, so each deed gets three.
		machine_.Start(new Hands([.. deeds.SelectMany(deed => (Action[])[deed, Rest, Rest])]));
		return new PaintedDialogs(machine_).Ask("確認", "消しますか？", ["はい", "いいえ", "あとで"], 1);
	}

	/// <summary>
	/// Gives null when the text is dropped. A longest of 0 still leaves the box a limit of its own,
	/// as the test with the pasted book shows.
	/// </summary>
	private string? Enter(string text, int longest, params Action[] deeds)
	{
		machine_.Start(new Hands([.. deeds.SelectMany(deed => (Action[])[deed, Rest, Rest])]));
		return new PaintedDialogs(machine_).EnterText("名前", text, "決定", "やめる", longest);
	}

	private static void Rest()
	{
	}

	/// <summary>
	/// Builds a deed; the keys are struck when its frame comes. A strike is down in one update and
	/// up in the next, which the two rests after it leave room for.
	/// </summary>
	private Action Keys(params Key[] keys) => () =>
	{
		foreach (Key key in keys)
			Input.Strike(key);
	};

	/// <summary>
	/// The place is looked up when the deed runs, as it depends on the window and on what has been
	/// painted. The tests put another deed first, so that the box is on the screen by then.
	/// </summary>
	private Action Click(string text) => () =>
	{
		Vector2 place = machine_.Find(text);
		Input.Click(place.X, place.Y);
	};

	/// <summary>
	/// The keyboard starts on button 0. Right goes to 1, Left goes round the end to 2, two Tabs
	/// reach 2, and Down with Up comes back to 0.
	/// </summary>
	[Theory]
	[InlineData(0, Key.Enter)]
	[InlineData(0, Key.Space)]
	[InlineData(1, Key.Escape)]
	[InlineData(1, Key.Right, Key.Enter)]
	[InlineData(2, Key.Left, Key.Enter)]
	[InlineData(2, Key.Tab, Key.Tab, Key.Enter)]
	[InlineData(0, Key.Down, Key.Up, Key.Enter)]
	public void KeysAnswer(int answer, params Key[] keys) =>
		Assert.Equal(answer, Ask([.. keys.Select(key => Keys(key))]));

	[Theory]
	[InlineData(480, 800)]
	[InlineData(1280, 720)]
	[InlineData(1920, 1080)]
	public void AClickOrATapAnswersInEveryWindow(int width, int height)
	{
		machine_.Window.Resize(width, height);
		Assert.Equal(2, Ask(Rest, Click("あとで")));
		// The finger goes down and up in separate deeds, with frames between them, so the button
		// sees a touch that lasts.
		Assert.Equal(1, Ask(
			Rest,
			() => Input.Touch(0, machine_.Find("いいえ").X, machine_.Find("いいえ").Y),
			() => Input.Lift(0)));
	}

	/// <summary>What the first click was on has opened the box, whose button comes to lie there. Later he means that.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ADoubleClickDoesNotAnswer(bool isFinger)
	{
		// The first box serves to learn where はい lies. The window keeps its size, so the later
		// boxes have the button at the same place.
		Vector2 yes = default;
		Ask(Rest, () => yes = machine_.Find("はい"), Keys(Key.Escape));
		Action click = isFinger ? Tap : () => Input.Click(yes.X, yes.Y);
		// This click falls before the box opens, and the two frames use up its press and its
		// release.
		click();
		machine_.NextFrame();
		machine_.NextFrame();
		// Clicks right after the opening are ignored, so Escape gives 1. With 500 ms gone by on
		// the clock, the same click counts and gives 0 before Escape gets its turn.
		Assert.Equal(1, Ask(click, click, Rest, Keys(Key.Escape)));
		Assert.Equal(0, Ask(click, click, () => machine_.Clock.Advance(500), click, Keys(Key.Escape)));

		void Tap()
		{
			Input.Touch(0, yes.X, yes.Y);
			Input.Lift(0);
		}
	}

	[Fact]
	public void ThePictureBehindKeepsItsShapeWhenTheWindowChanges()
	{
		machine_.Window.Resize(600, 300);
		Vector3[] corners = [];
		Ask(Rest, () => machine_.Window.Resize(400, 400), () =>
		{
			// The picture of the old screen is known by its texture, which is as wide as the
			// window was. Its six corners are two triangles.
			RecordedDraw behind = machine_.Drawing.Draws.First(draw => draw.Texture is { Width: 600 });
			corners = [.. Enumerable.Range(0, 6).Select(behind.Place)];
		}, Keys(Key.Escape));
		// The picture of 600 x 300 has to fill 400 x 400 without being squeezed: 400 / 300 makes
		// it 800 wide, and centred it reaches from -200 to 600.
		Assert.Equal((-200, 0), (corners.Min(corner => corner.X), corners.Min(corner => corner.Y)));
		Assert.Equal((600, 400), (corners.Max(corner => corner.X), corners.Max(corner => corner.Y)));
	}

	[Fact]
	public void APressThatSlidesOffTheButtonIsTakenBack()
	{
		// Had the press counted, the answer would be 0 for はい. The 1 comes from Escape, so the box
		// was still open after the release.
		Assert.Equal(1, Ask(
			Rest,
			() => Input.Move(machine_.Find("はい").X, machine_.Find("はい").Y),
			() => Input.Press(PointerButton.Left),
			() => Input.Move(0, 0),
			() => Input.Release(PointerButton.Left),
			Keys(Key.Escape)));
	}

	[Fact]
	public void ClosingTheWindowCancels() => Assert.Equal(1, Ask(machine_.Close));

	[Fact]
	public void AQuittingProgramIsNotHeldUp() => Assert.Equal(1, Ask(machine_.Quit));

	/// <summary>What even the smallest letters cannot show ends with dots.</summary>
	[Theory]
	[InlineData(480, 800, 90, false)]
	[InlineData(1280, 720, 90, false)]
	[InlineData(1280, 720, 900, true)]
	public void ALongMessageIsShownInSmallerLetters(int width, int height, int sentences, bool cut)
	{
		string text = string.Concat(Enumerable.Range(1, sentences).Select(i => $"{i}番のテント。"));
		machine_.Window.Resize(width, height);
		string shown = "";
		// These deeds go to Hands directly, one a frame. Two rests let the box be painted before
		// its letters are read, and the last one leaves a frame for the release of Enter.
		machine_.Start(new Hands(Rest, Rest, () => shown = machine_.DrawnText, Keys(Key.Enter), Rest));
		new PaintedDialogs(machine_).Ask("お知らせ", text, ["OK"], 0);
		Assert.Equal(!cut, shown.Contains(text, StringComparison.Ordinal));
		Assert.Equal(cut, shown.Contains('…', StringComparison.Ordinal));
		// Each corner of the kept draws must lie in the window, with one pixel of tolerance on
		// every side.
		Assert.All(machine_.Drawing.Draws.SelectMany(draw => Enumerable.Range(0, draw.Corners.Count).Select(draw.Place)), place =>
			Assert.True(place.X >= -1 && place.X <= width + 1 && place.Y >= -1 && place.Y <= height + 1, $"{place} is outside"));
	}

	/// <summary>
	/// The box opens with the old text selected, so the first typing replaces Camp instead of
	/// adding to it.
	/// </summary>
	[Fact]
	public void TypingReplacesTheOldNameAndEnterKeepsIt() =>
		Assert.Equal("もみじ", Enter("Camp", 0, () => Input.Type("もみじ"), Keys(Key.Enter)));

	[Fact]
	public void EscapeDropsTheText() => Assert.Null(Enter("Camp", 0, () => Input.Type("x"), Keys(Key.Escape)));

	[Fact]
	public void TheCancelButtonDropsTheText() => Assert.Null(Enter("Camp", 0, () => Input.Type("x"), Click("やめる")));

	/// <summary>
	/// Of the second piece the part that fits is taken: 123 and 456 with room for 5 give 12345.
	/// </summary>
	[Fact]
	public void NoMoreIsTakenThanFits() =>
		Assert.Equal("12345", Enter("", 5, () => Input.Type("123"), () => Input.Type("456"), Keys(Key.Enter)));

	/// <summary>Even a whole book that somebody pastes by mistake.</summary>
	[Fact]
	public void MuchTextDoesNotStopTheGame()
	{
		machine_.Surroundings.Clipboard = new string('a', 1_000_000);
		// Control goes down in one deed and up in a later one, so that it is held while V is
		// struck.
		string? text = Enter("", 0, () => Input.Press(Key.LeftControl), Keys(Key.V), () => Input.Release(Key.LeftControl), Keys(Key.Enter));
		Assert.InRange(text!.Length, 100, 10_000);
	}

	/// <summary>
	/// With | as the caret: |abcd, a|bcd, Delete makes a|cd, Right ac|d, Backspace a|d, and typing
	/// aX|d.
	/// </summary>
	[Fact]
	public void KeysEdit() =>
		Assert.Equal("aXd", Enter(
			"abcd", 0,
			Keys(Key.Home), Keys(Key.Right), Keys(Key.Delete), Keys(Key.Right), Keys(Key.Backspace), () => Input.Type("X"), Keys(Key.Enter)));

	/// <summary>
	/// The tent is a surrogate pair, two chars in a string. Deleting one of them would leave half a
	/// letter behind.
	/// </summary>
	[Fact]
	public void ALetterOfTwoCharactersIsDeletedWhole() =>
		Assert.Equal("a", Enter("", 0, () => Input.Type("a🏕"), Keys(Key.Backspace), Keys(Key.Enter)));

	[Fact]
	public void TextGoesToTheClipboardAndBack()
	{
		machine_.Surroundings.Clipboard = "の\n里";
		// The text starts out selected, so cutting takes all of camp and replaces what was on the
		// clipboard, and pasting brings it back. The later paste loses its line break, because the
		// field has one line.
		Assert.Equal("camp!の里", Enter(
			"camp", 0,
			() => Input.Press(Key.LeftControl), Keys(Key.X), Keys(Key.V), () => Input.Release(Key.LeftControl),
			() => Assert.Equal("camp", machine_.Surroundings.Clipboard),
			() => Input.Type("!"),
			() => machine_.Surroundings.Clipboard = "の\n里",
			() => Input.Press(Key.LeftControl), Keys(Key.V), () => Input.Release(Key.LeftControl),
			Keys(Key.Enter)));
	}

	/// <summary>
	/// One press deletes one letter, so eight letters go only if the key repeats. The 25 rests hold
	/// it down for more than 75 frames.
	/// </summary>
	[Fact]
	public void AHeldKeyRepeats() =>
		Assert.Equal("", Enter(
			"", 0,
			[() => Input.Type("abcdefgh"), () => Input.Press(Key.Backspace), .. Enumerable.Repeat<Action>(Rest, 25), () => Input.Release(Key.Backspace), Keys(Key.Enter)]));

	[Fact]
	public void ThePointerSelects()
	{
		// The press a little to the left of い sets the start before it, and the drag far past the
		// end selects いう. Typing then replaces the selection.
		Assert.Equal("あZ", Enter(
			"あいう", 0,
			Rest,
			() => Input.Move(machine_.Find("い").X - 5, machine_.Find("い").Y),
			() => Input.Press(PointerButton.Left),
			() => Input.Move(machine_.Find("い").X + 500, machine_.Find("い").Y),
			() => Input.Release(PointerButton.Left),
			() => Input.Type("Z"),
			Keys(Key.Enter)));
	}
}

/*
 * Plays through dialogs, language list, splash, rankings, controller help and the last screen as a
 * player would, by touch and key. Open pushes a form and lets it settle, Tap and Press send one
 * input and run the frames it needs, and then the test reads the form's result or the stack.
 * Places to tap are found by the text drawn there, so drawing and touch areas are checked against
 * each other.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Threading;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>The library's own screens. A pixel of theirs is two of the window.</summary>
public sealed class ScreensTest : FormsTest
{
	private const int INFO = Dialog.DIALOG_INFO;
	private const int YESNO = Dialog.DIALOG_YESNO;
	private const int OTHER = 7;

	private static readonly string[] LANGUAGES = ["日本語", "English", "Français", "Deutsch", "Italiano", "Español", "Türkçe"];

	public ScreensTest()
	{
		LibraryPictures.Show(12, 12);
		Resize(480, 480);
		surface_.Drawing = g =>
		{
			g.Scale(surface_.GetScaleRatio());
			forms_.Draw(g);
		};
		Show(Make("A"));
	}

	/// <summary>
	/// Buttons of the known types give fixed answers, such as 4 for the first of YESNO and 8 for
	/// the second. With OTHER the answer is the button's index.
	/// </summary>
	[Theory]
	[InlineData(INFO, "First,Second", false, "First", 1)]
	[InlineData(YESNO, "First,Second", false, "First", 4)]
	[InlineData(YESNO, "First,Second", true, "Second", 8)]
	[InlineData(Dialog.DIALOG_YESNOCANCEL, "First,Second,Third", false, "Third", 2)]
	[InlineData(OTHER, "First,Second,Third", false, "Third", 2)]
	[InlineData(OTHER, "First,Second,Third", true, "First", 0)]
	public void AButtonGivesItsAnswer(int type, string buttons, bool vertical, string pressed, int expected)
	{
		DialogForm dialog = Open(new DialogForm(type, "Title", "Message", buttons, vertical));
		Assert.Equal((DialogForm.UNDECIDED, false), (DialogForm.GetResult(), DialogForm.IsEnd()));
		Tap(machine_.Find(pressed));
		Assert.Equal((expected, expected, true), (dialog.result_, DialogForm.GetResult(), DialogForm.IsEnd()));
	}

	[Fact]
	public void OnlyASingleButtonIsPressedFromAnywhere()
	{
		DialogForm dialog = Open(new DialogForm(YESNO, "Title", "Message", null, false));
		Tap(new Vector2(10, 10));
		// With two buttons a tap beside them decides nothing; with one, as below, it counts as OK.
		Assert.Equal(DialogForm.UNDECIDED, dialog.result_);
		// One step to the right leads to No, so the cursor began on Yes.
		Press(Key.Right);
		Press(Key.Enter);
		Assert.Equal(Dialog.BUTTON_NO, dialog.result_);

		dialog = Open(new DialogForm(INFO, "Title", "Message", null, false));
		Tap(new Vector2(10, 10));
		Assert.Equal(Dialog.BUTTON_OK, dialog.result_);

		dialog = Open(new DialogForm(YESNO, "Title", "Message", null, false));
		Press(Key.Escape);
		Assert.Equal((DialogForm.BACK, true), (dialog.result_, DialogForm.IsEnd()));
	}

	[Fact]
	public void ARiskyQuestionBeginsWithNo()
	{
		DialogForm dialog = Open(new DialogForm(YESNO, "Title", "Message", null, false) { Careful = true });
		// Enter alone is enough here, with no step to the side.
		Press(Key.Enter);
		Assert.Equal(Dialog.BUTTON_NO, dialog.result_);
	}

	[Theory]
	[InlineData(Config.APPLITYPE_STEAM, false)]
	[InlineData(Config.APPLITYPE_ANDROID, true)]
	public void OnlyAStoreBuildErasesSavesAfterAWarning(int build, bool kept)
	{
		Config.APPLI_TYPE = build;
		RecordStore saves = RecordStore.OpenRecordStore(0);
		saves.WriteRecord(1, [7]);
		Open(new DialogForm(INFO, "Title", "Message", null, false));
		for (int i = 0; i < 9; i++)
			Press(Key.D0);
		// After nine zeros a store build has replaced the message with its warning, but the record
		// is still there. Only the tenth erases it; the other build ignores them all.
		Assert.Equal((kept, true), (machine_.DrawnText.Contains("Message"), saves.ExistRecord(1)));
		Press(Key.D0);
		Assert.Equal(kept, saves.ExistRecord(1));
	}

	/// <summary>Whatever the window's shape, what is drawn is what is touched.</summary>
	[Theory]
	[InlineData(2, 480, 480)]
	[InlineData(6, 480, 480)]
	[InlineData(7, 480, 480)]
	[InlineData(7, 480, 800)]
	[InlineData(7, 760, 480)]
	[InlineData(7, 1280, 480)]
	public void ATouchedLanguageIsChosen(int count, int width, int height)
	{
		Resize(width, height);
		for (int i = 0; i < count; i++)
		{
			// A choice closes the list, so each language needs a new one.
			LanguageSelectForm list = Open(new LanguageSelectForm(LANGUAGES[..count], 1, null));
			Vector2 place = machine_.Find(LANGUAGES[i]);
			Assert.True(place.X > 0 && place.X < width && place.Y > 0 && place.Y < height);
			Tap(place);
			// The first result is the index as text; the second stays null.
			Assert.Equal((i.ToString(), null), (list.GetResults()[0], list.GetResults()[1]));
		}
	}

	/// <summary>
	/// Three languages form one column, where Right does nothing. Seven form two, so up and down
	/// move by two and wrap: from 6 down is (6 + 2) % 7 = 1, from 0 up is (0 - 2 + 7) % 7 = 5.
	/// </summary>
	[Theory]
	[InlineData(3, 2, Key.Down, 0)]
	[InlineData(3, 0, Key.Up, 2)]
	[InlineData(3, 1, Key.Right, 1)]
	[InlineData(7, 6, Key.Down, 1)]
	[InlineData(7, 0, Key.Up, 5)]
	[InlineData(7, 3, Key.Left, 2)]
	[InlineData(7, 6, Key.Right, 0)]
	public void KeysMoveThroughTheLanguages(int count, int start, Key key, int expected)
	{
		LanguageSelectForm list = Open(new LanguageSelectForm(LANGUAGES[..count], start, null));
		Press(key);
		Press(Key.Enter);
		Assert.Equal(expected.ToString(), list.GetResults()[0]);

		list = Open(new LanguageSelectForm(LANGUAGES[..count], start, null));
		Press(Key.Escape);
		// Leaving with Escape closes the list with no choice.
		Assert.All(list.GetResults(), Assert.Null);
		Assert.NotSame(list, forms_.GetTopForm());
	}

	[Fact]
	public void ThereIsNoWayOutOfTheLastScreen()
	{
		GameoverForm end = Open(new GameoverForm());
		Press(Key.Escape);
		Press(Key.Enter);
		Tap(new Vector2(240, 240));
		Assert.Same(end, forms_.GetTopForm());
		Assert.Empty(machine_.Dialogs.Shown);
	}

	[Fact]
	public void TheSplashGoesOnToTheNextForm()
	{
		NotingForm next = Make("N");
		SplashForm splash = Open(new SplashForm { nextForm_ = next });
		// With the three frames of Open the splash has had 58 frames here and is still on top; ten
		// more see it gone.
		machine_.Step(55);
		Assert.Same(splash, forms_.GetTopForm());
		machine_.Step(10);
		// The next form replaces the whole stack, A included.
		Assert.Equal("N", Stack);
	}

	[Theory]
	[InlineData(SplashForm.STATE_CHECKBROKEN, "", "N")]
	[InlineData(SplashForm.STATE_FADEIN, "", "N")]
	[InlineData(SplashForm.STATE_ARCADESPLASH, "", "N")]
	[InlineData(SplashForm.STATE_RESUMECHECK, "", "A")]
	// Who won't delete a damaged save is sent away, and asked again.
	[InlineData(SplashForm.STATE_RESTART, "4", "N")]
	[InlineData(SplashForm.STATE_RESTART, "8 1 4", "N")]
	public void StatesOfTheSplashLeadOn(int state, string answers, string expected)
	{
		SplashForm splash = Open(new SplashForm { nextForm_ = Make("N") });
		// Jumps straight to one state, so each can be tried without playing those before it.
		splash.SetState(state);
		foreach (string answer in answers.Split(' ', StringSplitOptions.RemoveEmptyEntries))
		{
			machine_.Step(5);
			DialogForm dialog = Assert.IsType<DialogForm>(forms_.GetTopForm());
			// The question begins on No (8), so Yes (4) needs a step to the left first. In "8 1 4"
			// the player refuses, confirms a notice and is asked again.
			if (answer == "4")
				Press(Key.Left);
			Press(Key.Enter);
			Assert.Equal(answer, dialog.result_.ToString());
		}
		// Steps frames until the stack is as expected, for a minute at most; the assertion after
		// it then shows the stack that was reached.
		SpinWait.SpinUntil(
			() =>
			{
				machine_.Step();
				return Stack == expected;
			},
			TimeSpan.FromMinutes(1));
		Assert.Equal(expected, Stack);
	}

	[Fact]
	public void RankingsNeedAPlayerWhoIsKnown()
	{
		Open(new SocialForm());
		Tap(machine_.Find("Show Achievements"));
		// Without a known player a dialog comes up instead. Enter closes it, and Escape then
		// leaves the rankings.
		Assert.IsType<DialogForm>(forms_.GetTopForm());
		Press(Key.Enter);
		Press(Key.Escape);
		Assert.Equal("A", Stack);
	}

	[Fact]
	public void TheHelpForControllersIsShownOnce()
	{
		ControllerForm.Start();
		ControllerForm.Start();
		// A and a single help form: the second Start adds nothing.
		Assert.Equal(2, forms_.Count);
		// There is no controller whose cursor it could explain.
		machine_.Step(3);
		ControllerForm.Start();
		machine_.Step();
		// The help has left by itself, and a further Start doesn't leave one on the stack.
		Assert.Equal("A", Stack);
	}

	[Fact]
	public void AreasMayNameOtherKeysAndFurtherValues()
	{
		TouchScreen screen = Open(new TouchScreen());
		// One library pixel is two of the window, so this hits the area 0 to 20, and 100,20 below
		// hits the one from 40 to 60.
		Tap(new Vector2(20, 20));
		// The value 0xFFFF arrives as -1, a signed number of 16 bits.
		Assert.Equal((-1, "4"), (screen.Selected, screen.Keys));
		Tap(new Vector2(100, 20));
		Assert.Equal((5, "4l"), (screen.Selected, screen.Keys));
		Open(new DialogForm(YESNO, "Title", "Message", null, false));
		// Drawn under the dialog, the screen no longer has touch areas.
		Assert.DoesNotContain(LibraryFormBase.ID_ARROW, Enumerable.Range(0, surface_.GetComponentLength()).Select(i => surface_.GetComponent(i).id));
	}

	[Fact]
	public void WhatIsDrawnTakesNoMemory()
	{
		long taken = 0;
		Action<Graphics> draw = surface_.Drawing;
		surface_.Drawing = g =>
		{
			// Only the drawing itself is measured, on the thread that runs it, not the rest of the
			// frame.
			long before = GC.GetAllocatedBytesForCurrentThread();
			draw(g);
			taken = GC.GetAllocatedBytesForCurrentThread() - before;
		};
		foreach (FormBase form in new FormBase[]
		{
			new DialogForm(YESNO, "Title", "Message", null, false), new LanguageSelectForm(LANGUAGES, 1, null), new SocialForm(),
			new SplashForm(), new GameoverForm(),
		})
		{
			forms_.ChangeCurrentForm(form, false);
			// Frames in advance let one-time work, such as filling caches, pass before measuring.
			machine_.Step(40);
			long least = Allocated.Least(() =>
			{
				machine_.Step();
				return taken;
			});
			// The type is on both sides only so that a failure names the form.
			Assert.Equal((form.GetType(), 0), (form.GetType(), least));
		}
	}

	private T Open<T>(T form)
		where T : FormBase
	{
		forms_.Push(form);
		machine_.Step(3);
		return form;
	}

	/// <summary>
	/// Window, surface and scale must change together, or touches would miss what is drawn. A width
	/// of 480 gives the library 240 pixels.
	/// </summary>
	private void Resize(int width, int height)
	{
		machine_.Window.Resize(width, height);
		surface_.SetSize(width, height);
		surface_.SetScaleRatio(200);
	}

	private void Tap(Vector2 place)
	{
		machine_.Input.Click(place.X, place.Y);
		// Press and release take a frame each, and the form needs more to answer.
		machine_.Step(5);
	}

	private void Press(Key key)
	{
		machine_.Input.Strike(key);
		machine_.Step(3);
	}

	/// <summary>
	/// A screen with two touch areas: the first presses key 4 instead of its usual key, the second
	/// selects 5 and also presses Left through a further value.
	/// </summary>
	private sealed class TouchScreen() : LibraryFormBase(0)
	{
		public int Selected => select_;
		public string Keys { get; private set; } = "";

		public override bool Update()
		{
			// Keys are read before the base class's update, at most one letter each time.
			Keys += canvas_.CheckKeyPulse(Canvas.KEY_4) ? "4" : canvas_.CheckKeyPulse(Canvas.KEY_LEFT) ? "l" : "";
			return base.Update();
		}

		public override void Draw(Graphics g)
		{
			AddTouch(ID_DLGCMD, 0, 0, 20, 20, VALUE_SELECT | 0xFFFF, TouchOption.Create().Keys(Canvas.KEY_4));
			AddTouch(ID_ARROW, 40, 0, 20, 20, VALUE_SELECT | 5, TouchOption.Create().ExtendValues(VALUE_KEY | Canvas.KEYID_LEFT));
		}
	}
}

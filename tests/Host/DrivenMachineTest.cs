/*
 * Checks the machine that plays a script of commands to a program. Play wraps the headless machine
 * in a DrivenMachine, runs a Listener on it and returns what that heard, joined by commas. A test
 * can add a deed for each frame, a name for the top screen, and commands that are read while the
 * script listens. Scripts that can't be read fail in the constructor, others while they run, and
 * both throw a ScriptException that names the line.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using Host;
using Host.Driving;
using Host.Headless;
using Xunit;

namespace Tests;

public class DrivenMachineTest
{
	private readonly HeadlessMachine inner_ = new();
	private readonly StringWriter answers_ = new();

	/// <summary>A program that writes down what it hears, and does what a test adds.</summary>
	private sealed class Listener(DrivenMachine machine, Action<int> update) : IProgram
	{
		/// <summary>
		/// Counts from 0; a test's deed gets the number of the update it runs in.
		/// </summary>
		private int frame_;
		public List<string> Heard { get; } = [];

		public void Update()
		{
			IInput input = machine.Input;
			// Presses are noted before releases, so a press and a release heard in one update
			// still read in their natural order.
			if (input.IsPressed(PointerButton.Left))
				Heard.Add($"down {input.Pointer.X} {input.Pointer.Y}");
			if (input.IsReleased(PointerButton.Left))
				Heard.Add($"up {input.Pointer.X} {input.Pointer.Y}");
			if (input.IsPressed(Key.Enter))
				Heard.Add("enter");
			if (input.Wheel != 0)
				Heard.Add($"wheel {input.Wheel}");
			if (input.Typed.Length > 0)
				Heard.Add($"typed {input.Typed}");
			foreach (Touch touch in input.Touches)
				Heard.Add($"finger {touch.Finger} {touch.Phase} {touch.Position.X} {touch.Position.Y}");
			update(frame_++);
		}

		public void Start()
		{
		}

		public void Repaint()
		{
		}

		public void FocusChanged(bool focused) => Heard.Add("focus");

		public void CloseRequested() => Heard.Add("close");

		public void Waiting()
		{
		}

		public void Ended() => Heard.Add("ended");
	}

	private (string Heard, DrivenMachine Machine) Play(
		string script, Action<DrivenMachine, int>? update = null, Func<int, string>? screen = null, string commands = "")
	{
		int frame = 0;
		DrivenMachine machine = new(inner_, "play", script)
		{
			TopScreen = () => screen?.Invoke(frame),
			Player = (new StringReader(commands), answers_),
		};
		Listener listener = new(machine, number =>
		{
			// Set before the test's deed runs, so TopScreen answers for the update that came last.
			frame = number;
			update?.Invoke(machine, number);
		});
		machine.Run(listener);
		return (string.Join(", ", listener.Heard), machine);
	}

	[Fact]
	public void TheProgramHearsWhatTheScriptDoes()
	{
		(string heard, DrivenMachine machine) = Play("""
			program tests/Other
			# A comment, and an empty line

			tap 10 20
			key enter
			type はい どうぞ
			wheel -2
			drag 0 0 80 40
			touch 1 5 6
			touch 1 7 8
			lift 1
			size 640x480
			close
			quit
			tap 1 1
			""");
		// Comments, empty lines and the leading program line leave no trace. A second touch of the
		// same finger is a move, and the lift happens where the finger was last. The tap after
		// quit is never heard.
		Assert.Equal("down 10 20, up 10 20, enter, typed はい どうぞ, wheel -2, down 0 0, up 80 40, "
			+ "finger 1 Began 5 6, finger 1 Moved 7 8, finger 1 Ended 7 8, close, ended", heard);
		Assert.Equal(640, machine.Window.Width);
	}

	[Fact]
	public void FramesTakeTheirTimeOnTheClockOnly()
	{
		double before = inner_.Clock.Monotonic;
		double start = 0;
		double end = 0;
		Play("wait 40", (machine, frame) =>
		{
			if (frame == 0)
				start = machine.Clock.Monotonic;
			end = machine.Clock.Monotonic;
		});
		// 40 frames take 2000 milliseconds on the driven clock, 50 each, while the inner clock
		// hardly moves.
		Assert.Equal(2000, end - start, 1.0);
		Assert.InRange(inner_.Clock.Monotonic - before, 0, 1);
	}

	[Fact]
	public void AnswersGoToTheDialogThatIsOpen()
	{
		List<object?> answers = [];
		Play("""
			answer いいえ
			answer 1
			until Dialog 10
			type もみじ
			answer 決定
			""", (machine, frame) =>
		{
			if (frame is 3 or 4)
				answers.Add(machine.Dialogs.Ask("", "?", ["はい", "いいえ"], 0));
			if (frame == 5)
				answers.Add(machine.Dialogs.EnterText("", "", "決定", "やめる"));
		});
		// A button can be named by its text or its number. The text gives index 1, while the
		// number 1 means the first button, which is index 0. Text typed before the answer is what
		// EnterText returns.
		Assert.Equal([1, 0, "もみじ"], answers);
	}

	[Fact]
	public void UntilWaitsForAScreen()
	{
		int frames = 0;
		Play("until Camp 100", (_, frame) => frames = frame, frame => frame < 30 ? "Title" : "Camp");
		// The name changes in update 30, and the script sees it only after that, so one more
		// update runs.
		Assert.Equal(31, frames);
	}

	[Fact]
	public void NothingComesBehindADialog()
	{
		double wait = 0;
		ScriptException error = Assert.Throws<ScriptException>(() => Play("until Camp 200", (machine, frame) =>
		{
			if (frame != 1)
				return;
			// The start is stored negated, so adding the end leaves the time spent in Ask. Should
			// Ask not return, the value stays below zero and misses the range.
			wait = -machine.Clock.Monotonic;
			machine.Dialogs.Ask("", "Full", ["OK"], 0);
			wait += machine.Clock.Monotonic;
		}));
		Assert.Equal("play:1: until Camp 200: the top screen is Dialog (a dialog is open: \"Full\")", error.Message);
		// 200 frames would take 10000 milliseconds. The failure has to come in half that time,
		// since the awaited screen can't appear behind a dialog.
		Assert.InRange(wait, 0, 5000);
	}

	[Fact]
	public void WhoeverPlaysOnIsAnswered()
	{
		(string heard, _) = Play("listen\nkey enter", null, static frame => frame < 3 ? "Title" : "Camp", "key enter\ntap 1\nuntil Home 5\nwheel 3\nquit\nwheel 5");
		// The quit among the commands ends only the listening: the script goes on with its own
		// Enter, and the wheel 5 after it is not read.
		Assert.Equal("enter, wheel 3, enter, ended", heard);
		string[] answers = answers_.ToString().ReplaceLineEndings("\n").Split('\n');
		// Each command before quit gets one line, of which only the part before the first
		// semicolon is compared. A command that fails is answered too, and listening goes on. The
		// last, empty entry comes from the final line break.
		Assert.Equal(["Title", "no such command", "the top screen is Camp", "Camp", ""], answers.Select(static answer => answer.Split(';')[0]));
	}

	[Theory]
	[InlineData("tap 1", "play:1: tap 1: no such command")]
	[InlineData("wait 1\nwait x", "play:2: wait x: \"x\" is no whole number")]
	[InlineData("key Enterr", "play:1: key Enterr: there is no key of this name")]
	[InlineData("size 12", "play:1: size 12: no such command")]
	[InlineData("wait 1\nprogram tests/Other", "play:2: program tests/Other: no such command")]
	public void AScriptThatCannotBeReadDoesNotStart(string script, string message) =>
		Assert.StartsWith(message, Assert.Throws<ScriptException>(() => new DrivenMachine(inner_, "play", script)).Message);

	/// <summary>
	/// The third value chooses what the program does, and in which frame: 1 opens a dialog, 5
	/// quits, 25 throws, and 0 does nothing.
	/// </summary>
	[Theory]
	[InlineData("wait 1\nuntil Camp 3", "play:2: until Camp 3: the top screen is Title")]
	[InlineData("answer OK", "play:1: answer OK: no dialog came")]
	[InlineData("wait 20", "play:1: wait 20: the game has ended", 5)]
	[InlineData("end 2", "play:1: end 2: the game goes on")]
	[InlineData("end 9", "play:1: end 9: the game has more to say (a dialog is open: \"Full\")", 1)]
	[InlineData("wait 20\nend 9", "play:1: wait 20: the game has ended", 5)]
	[InlineData("wait 30", "play:1: wait 30: the game broke down: Tent lost", 25)]
	[InlineData("wait 3\nanswer Yes", "play:2: answer Yes: the dialog has no such button, but [OK] (a dialog is open: \"Full\")", 1)]
	[InlineData("expect Full\nexpect Half", "play:2: expect Half: the dialog says something else (a dialog is open: \"Full\")", 1)]
	[InlineData("wait 5", "play:1: wait 5: the script ends before the dialog is answered (a dialog is open: \"Full\")", 1)]
	public void AFailureNamesItsLine(string script, string message, int deed = 0)
	{
		ScriptException error = Assert.Throws<ScriptException>(() => Play(
			script,
			(machine, frame) =>
			{
				if (frame == 1 && deed == 1)
					machine.Dialogs.Ask("", "Full", ["OK"], 0);
				if (frame == 5 && deed == 5)
					machine.Quit();
				if (frame == 25 && deed == 25)
					throw new InvalidOperationException("Tent lost");
			},
			_ => "Title"));
		Assert.Equal(message, error.Message);
	}

	[Fact]
	public void AProgramThatCatchesErrorsCannotHideAFailure() =>
		Assert.Throws<ScriptException>(() => Play("wait 2\nanswer Nobody", (machine, frame) =>
		{
			// The program catches everything and even opens a dialog about it, yet the failure
			// still has to reach the caller of Run.
			try
			{
				if (frame == 1)
					machine.Dialogs.Ask("", "Full", ["OK"], 0);
			}
			catch (Exception error)
			{
				machine.Dialogs.Ask("Error", error.Message, ["OK"], 0);
			}
		}));

	[Fact]
	public void AShotIsThePictureOfTheLastFrame()
	{
		// The random folder doesn't exist yet, so the shot has to create it. The test deletes it
		// with the picture inside.
		string file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName(), "shot.png");
		Play($"size 20x10\nshot {file}");
		Picture picture = Png.Decode(File.ReadAllBytes(file))!;
		Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
		Assert.Equal(new Vector2(20, 10), new Vector2(picture.Width, picture.Height));
	}
}

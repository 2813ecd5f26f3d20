using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.IO;

namespace Host.Driving;

/// <summary>
/// Plays the program, one command a line. Each command is a routine that gives a frame its input and then lets it pass.
/// </summary>
internal sealed class Script
{
	/// <summary>Frames in which a dialog has to come, or another size of the window.</summary>
	private const int PATIENCE = 60;
	private const int DRAG_STEPS = 8;

	/// <summary>The name of the top screen while a dialog is open.</summary>
	private const string DIALOG = "Dialog";

	private readonly DrivenMachine machine_;
	private readonly string name_;
	private readonly List<(int Number, string Text, IEnumerator Deeds)> lines_ = [];
	private int current_;

	/// <param name="start">Which start of the program this is, from 0: only its lines are played.</param>
	public Script(DrivenMachine machine, string name, string text, int start)
	{
		machine_ = machine;
		name_ = name;
		int number = 0;
		foreach (string line in text.ReplaceLineEndings("\n").Split('\n'))
		{
			number++;
			if (line.Trim() is not { Length: > 0 } command || command[0] == '#')
				continue;
			try
			{
				if (command == "restart")
					start--;
				else if (start == 0)
					lines_.Add((number, command, Read(command)));
			}
			catch (FormatException error)
			{
				throw new ScriptException($"{name}:{number}: {command}: {error.Message}", error);
			}
		}
		if (lines_.Count == 0)
			throw new ScriptException($"{name}: the script is empty");
	}

	public bool Ended => current_ == lines_.Count;

	/// <summary>Has it come to the line where the program has to end by itself? It may do so during the key or answer before that.</summary>
	public bool AwaitsEnd =>
		IsCommand(current_, "end")
		|| IsCommand(current_ + 1, "end") && Array.Exists(["key", "tap", "answer"], command => IsCommand(current_, command));

	/// <summary>What went wrong. Nothing is played any more then.</summary>
	public ScriptException? Failure { get; private set; }

	/// <summary>Gives the next frame its input. Quits after the last line, or when one fails.</summary>
	public void Step()
	{
		if (Failure != null)
			return;
		try
		{
			for (; !Ended; current_++)
			{
				if (lines_[current_].Deeds.MoveNext())
					return;
			}
			if (machine_.Box != null)
				Fail("the script ends before the dialog is answered");
		}
		catch (Exception error)
		{
			// It must not travel through the program, which may handle errors of its own.
			Fail(error.Message, error);
		}
		machine_.Quit();
	}

	/// <summary>Keeps the first failure, with the line that was being played.</summary>
	public void Fail(string why, Exception? cause = null)
	{
		(int number, string text, _) = lines_[Math.Min(current_, lines_.Count - 1)];
		string dialog = machine_.Box == null ? "" : $" (a dialog is open: \"{machine_.Box.Text}\")";
		Failure ??= new ScriptException($"{name_}:{number}: {text}: {why}{dialog}", cause);
	}

	private IEnumerator Read(string line)
	{
		string command = line.Split(' ')[0];
		string rest = line[command.Length..].Trim();
		string[] words = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
		return (command, words.Length) switch
		{
			// Whoever started this program has read it.
			("program", 1) when lines_.Count == 0 => Wait(0),
			("wait", 1) => Wait(Number(words[0])),
			("tap", 2) => Tap(Number(words[0]), Number(words[1])),
			("drag", 4) => Drag(Number(words[0]), Number(words[1]), Number(words[2]), Number(words[3])),
			("hold", 4) => Hold(Number(words[0]), Number(words[1]), Number(words[2]), Number(words[3])),
			("release", 0) => Release(),
			("touch", 3) => Touch(Number(words[0]), Number(words[1]), Number(words[2])),
			("lift", 1) => Lift(Number(words[0])),
			("wheel", 1) => Turn(Number(words[0])),
			("key", 1) => Strike(FindKey(words[0])),
			("type", > 0) => Type(rest),
			("expect", > 0) => Expect(rest),
			("answer", > 0) => Answer(rest),
			("close", 0) => Close(),
			("until", 2) => Until(words[0], Number(words[1])),
			("shot", > 0) => Shoot(rest),
			("size", 1) when words[0].Split('x') is [string width, string height] => Resize(Number(width), Number(height)),
			("listen", 0) => Listen(),
			("end", 1) => AwaitEnd(Number(words[0])),
			("quit", 0) => Quit(),
			_ => throw new FormatException("no such command; --help lists them"),
		};
	}

	private string? TopScreen => machine_.Box == null ? machine_.TopScreen() : DIALOG;

	private bool IsCommand(int line, string command) => line < lines_.Count && lines_[line].Text.Split(' ')[0] == command;

	private static int Number(string word) =>
		int.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
			? number
			: throw new FormatException($"\"{word}\" is no whole number");

	private static Key FindKey(string name) =>
		Enum.TryParse(char.IsAsciiDigit(name[0]) ? $"D{name}" : name, ignoreCase: true, out Key key) && key != Key.None
			? key
			: throw new FormatException($"there is no key of this name; the names are {string.Join(' ', Enum.GetNames<Key>()[1..])}");

	private static IEnumerator Wait(int frames)
	{
		for (; frames > 0; frames--)
			yield return null;
	}

	private IEnumerator Tap(int x, int y) => Drag(x, y, x, y);

	private IEnumerator Drag(int fromX, int fromY, int toX, int toY)
	{
		for (IEnumerator hold = Hold(fromX, fromY, toX, toY); hold.MoveNext();)
			yield return null;
		for (IEnumerator release = Release(); release.MoveNext();)
			yield return null;
	}

	/// <summary>The pointer comes first, for what looks out for it before it is pressed.</summary>
	private IEnumerator Hold(int fromX, int fromY, int toX, int toY)
	{
		machine_.Input.Move(fromX, fromY);
		yield return null;
		machine_.Input.Press(PointerButton.Left);
		yield return null;
		for (int step = 1; step <= DRAG_STEPS && (fromX, fromY) != (toX, toY); step++)
		{
			machine_.Input.Move(fromX + (toX - fromX) * step / DRAG_STEPS, fromY + (toY - fromY) * step / DRAG_STEPS);
			yield return null;
		}
	}

	private IEnumerator Release()
	{
		machine_.Input.Release(PointerButton.Left);
		yield return null;
	}

	private IEnumerator Touch(int finger, int x, int y)
	{
		machine_.Input.Touch(finger, x, y);
		yield return null;
	}

	private IEnumerator Lift(int finger)
	{
		machine_.Input.Lift(finger);
		yield return null;
	}

	private IEnumerator Turn(int notches)
	{
		machine_.Input.Turn(notches);
		yield return null;
	}

	private IEnumerator Strike(Key key)
	{
		machine_.Input.Press(key);
		yield return null;
		machine_.Input.Release(key);
		yield return null;
	}

	private IEnumerator Type(string text)
	{
		machine_.Input.Type(text);
		yield return null;
	}

	private IEnumerator WaitForDialog() => WaitFor(() => machine_.Box != null, PATIENCE, () => "no dialog came");

	/// <summary>Waits for the next dialog, and fails if it says something else.</summary>
	private IEnumerator Expect(string text)
	{
		for (IEnumerator waiting = WaitForDialog(); waiting.MoveNext();)
			yield return null;
		if (machine_.Box!.Text.ReplaceLineEndings(" ") != text)
			throw new InvalidOperationException("the dialog says something else");
	}

	/// <summary>Waits for the next dialog, lets it be seen, and presses the button of this caption or number (from 1).</summary>
	private IEnumerator Answer(string button)
	{
		for (IEnumerator waiting = WaitForDialog(); waiting.MoveNext();)
			yield return null;
		yield return null;
		IBox box = machine_.Box!;
		List<string> captions = [.. box.Buttons];
		int index = captions.IndexOf(button);
		if (index < 0 && int.TryParse(button, CultureInfo.InvariantCulture, out int number) && number > 0 && number <= captions.Count)
			index = number - 1;
		if (index < 0)
			throw new InvalidOperationException($"the dialog has no such button, but [{string.Join("] [", captions)}]");
		box.Press(index);
		yield return null;
	}

	/// <summary>Closes the window as the player's system does.</summary>
	private IEnumerator Close()
	{
		machine_.Closing = true;
		yield return null;
	}

	private IEnumerator Until(string screen, int frames) =>
		WaitFor(() => TopScreen == screen, frames, () => $"the top screen is {TopScreen ?? "none"}");

	private IEnumerator Resize(int width, int height)
	{
		IWindow window = machine_.Window;
		window.Resize(width, height);
		for (IEnumerator waiting = WaitFor(
			() => (window.Width, window.Height) == (width, height), PATIENCE, () => $"the window stays at {window.Width}x{window.Height}");
			waiting.MoveNext();)
			yield return null;
		// The next picture is the first of this size.
		yield return null;
	}

	/// <summary>
	/// Lets frames pass until something is so. They can be much shorter than a player's, but what other threads and the
	/// system do is not: so it never gives up earlier than a player would have seen that many.
	/// </summary>
	private IEnumerator WaitFor(Func<bool> condition, int frames, Func<string> complaint)
	{
		Stopwatch watch = Stopwatch.StartNew();
		int unanswered = 0;
		for (int frame = 0; !condition(); frame++)
		{
			// Only the script answers a dialog, so nothing else comes.
			unanswered = machine_.Box == null ? 0 : unanswered + 1;
			if (unanswered > PATIENCE || frame >= frames && watch.Elapsed.TotalSeconds * machine_.Window.FrameRate >= frames)
				throw new InvalidOperationException(complaint());
			yield return null;
		}
	}

	private IEnumerator Shoot(string file)
	{
		Picture picture = machine_.Drawing.Read(new PixelRect(0, 0, machine_.Window.Width, machine_.Window.Height));
		Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
		File.WriteAllBytes(file, machine_.Pictures.EncodePng(picture));
		yield break;
	}

	/// <summary>Plays what comes until there is no more, or it is "quit". The game stands still while nothing does, and a mistake may be made good.</summary>
	private IEnumerator Listen()
	{
		while (machine_.Player.Commands.ReadLine()?.Trim() is { } line and not "quit")
		{
			IEnumerator? deeds = null;
			string? mistake = Attempt(() => deeds = Read(line));
			while (mistake == null)
			{
				bool goesOn = false;
				mistake = Attempt(() => goesOn = deeds!.MoveNext());
				if (!goesOn)
					break;
				yield return null;
			}
			machine_.Player.Answers.WriteLine(mistake ?? TopScreen);
			machine_.Player.Answers.Flush();
		}
	}

	/// <returns>What went wrong, if anything did.</returns>
	private static string? Attempt(Action deed)
	{
		try
		{
			deed();
			return null;
		}
		catch (Exception error) when (error is FormatException or InvalidOperationException or IOException)
		{
			return error.Message;
		}
	}

	private IEnumerator AwaitEnd(int frames)
	{
		for (IEnumerator waiting = WaitFor(() => machine_.Box != null, frames, () => "the game goes on"); waiting.MoveNext();)
			yield return null;
		throw new InvalidOperationException("the game has more to say");
	}

	/// <summary>Skips what follows.</summary>
	private IEnumerator Quit()
	{
		current_ = lines_.Count - 1;
		yield break;
	}
}

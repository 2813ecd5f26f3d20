using System;
using System.Collections.Generic;
using System.Linq;

namespace Host.Headless;

/// <summary>Answers boxes as the test told it beforehand. One that it has no answer for is an error.</summary>
public sealed class HeadlessDialogs : IDialogs
{
	private readonly Queue<Func<Box, object?>> answers_ = new();
	private readonly Action waiting_;

	internal HeadlessDialogs(Action waiting) => waiting_ = waiting;

	/// <summary>A box that was shown.</summary>
	/// <param name="Title">As given.</param>
	/// <param name="Text">The message, or the text that was to be edited.</param>
	/// <param name="Buttons">Captions from left to right.</param>
	public sealed record Box(string Title, string Text, IReadOnlyList<string> Buttons);

	/// <summary>All boxes so far.</summary>
	public List<Box> Shown { get; } = [];

	/// <summary>Answers that no box has used yet.</summary>
	public int Unused => answers_.Count;

	/// <summary>Forgets those.</summary>
	public void Clear() => answers_.Clear();

	/// <summary>Presses a button of the next box, by its number.</summary>
	public void Answer(int button) => answers_.Enqueue(box =>
		button >= 0 && button < box.Buttons.Count ? button : throw Unanswered(box, $"has no button {button}"));

	/// <summary>Presses a button of the next box, by its caption.</summary>
	public void Answer(string caption) => answers_.Enqueue(box =>
		box.Buttons.ToList().IndexOf(caption) is >= 0 and int button ? button : throw Unanswered(box, $"has no button \"{caption}\""));

	/// <summary>Enters a text into the next box; null cancels it.</summary>
	public void Enter(string? text) => answers_.Enqueue(_ => text);

	/// <summary>Takes back all answers that no box has used yet.</summary>
	public void Forget() => answers_.Clear();

	public int Ask(string title, string text, IReadOnlyList<string> buttons, int cancel, bool careful = false)
	{
		Box box = new(title, text, buttons.ToArray());
		return Next(box) is int button ? button : throw Unanswered(box, "asks for a button, not for a text");
	}

	public string? EnterText(string title, string text, string accept, string cancel, int longest = 0)
	{
		Box box = new(title, text, [accept, cancel]);
		return Next(box) switch
		{
			null or 1 => null,
			0 => text,
			string entered when longest == 0 || entered.Length <= longest => entered,
			object answer => throw Unanswered(box, $"takes {longest} characters, not \"{answer}\""),
		};
	}

	private object? Next(Box box)
	{
		Shown.Add(box);
		waiting_();
		return answers_.TryDequeue(out Func<Box, object?>? answer) ? answer(box) : throw Unanswered(box, "has no answer");
	}

	private static InvalidOperationException Unanswered(Box box, string why) =>
		new($"The dialog \"{box.Title}\" {why}: \"{box.Text}\" [{string.Join("] [", box.Buttons)}]");
}

using System.Collections.Generic;

namespace Host.Boxes;

/// <summary>Boxes that any machine can show, as it only has to draw them and to listen.</summary>
public sealed class PaintedDialogs(IMachine machine) : IDialogs
{
	public int Ask(string title, string text, IReadOnlyList<string> buttons, int cancel, bool careful = false)
	{
		using MessageBox box = new(machine, title, text, buttons, cancel, careful);
		machine.Show(box);
		return box.Answer;
	}

	public string? EnterText(string title, string text, string accept, string cancel, int longest = 0)
	{
		using EntryBox box = new(machine, title, text, accept, cancel, longest);
		machine.Show(box);
		return box.Answer == 0 ? box.Text : null;
	}
}

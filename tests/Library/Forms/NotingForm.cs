/*
 * Stands in for a real screen: each hook writes a note into a list shared with the test and then
 * gives the answer that the test has set. The list keeps the order of calls across several forms,
 * and answers can be swapped while the loop runs.
 */
using System;
using System.Collections.Generic;
using zorva.vessa.ui;

/// <summary>A form that notes which of its hooks run, each as a letter and the form's name.</summary>
internal sealed class NotingForm(string name, List<string> notes) : FormBase(0)
{
	public Func<bool> Starting { get; set; } = () => true;
	public Func<bool> Updating { get; set; } = () => true;
	public Action<Graphics> Drawing { get; set; } = _ => { };
	public Func<bool> Resuming { get; set; } = () => true;
	public Func<bool> Ending { get; set; } = () => true;

	public bool Filled { get; init; } = true;
	public bool Clear { get; init; }

	public override bool IsFilledScreen => Filled;
	public override bool IsShowLowerForm => Clear;

	public override string ToString() => name;

	public override bool CheckMainWindow() => Filled;

	/// <summary>
	/// Starting runs before the note is written, so "i" appears only once it has returned.
	/// </summary>
	public override bool Init() => Note("i", Starting());

	public override bool Update()
	{
		// The note comes before the hook, so an update that throws is still noted; Finish does the
		// same.
		notes.Add("u" + name);
		return Updating();
	}

	public override void Draw(Graphics g)
	{
		notes.Add("d" + name);
		Drawing(g);
	}

	public override bool Resume() => Note("r", Resuming());

	public override bool Finish()
	{
		notes.Add("f" + name);
		return Ending();
	}

	/// <summary>
	/// Events are noted by their type, as in "ExitB", and left unhandled.
	/// </summary>
	public override bool ProcessEvent(AppEvent evt) => Note(evt.Type.ToString(), false);

	private bool Note(string hook, bool answer)
	{
		notes.Add(hook + name);
		return answer;
	}
}

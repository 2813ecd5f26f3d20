/*
 * Passes everything on to another box, but calls nextFrame ahead of its Update. DrivenMachine.Show
 * hands in NextFrame, so the box already finds the script's input, press or cancellation.
 */
using System;
using System.Collections.Generic;

namespace Host.Driving;

/// <summary>Lets the script have its turn before each update.</summary>
internal sealed class DrivenBox(IBox box, Action nextFrame) : IBox
{
	public string Text => box.Text;
	public IReadOnlyList<string> Buttons => box.Buttons;
	public bool Answered => box.Answered;
	public void Start(Picture behind) => box.Start(behind);

	public void Update()
	{
		nextFrame();
		box.Update();
	}

	public void Repaint() => box.Repaint();
	public void Press(int button) => box.Press(button);
	public void Cancel() => box.Cancel();
}

namespace Host.Driving;

/// <summary>Lets the script have its turn before each update.</summary>
internal sealed class DrivenProgram(IProgram program, DrivenMachine machine) : IProgram
{
	public void Start() => program.Start();

	public void Update()
	{
		machine.NextFrame();
		if (machine.Closing)
		{
			machine.Closing = false;
			program.CloseRequested();
		}
		program.Update();
	}

	public void Repaint() => program.Repaint();

	/// <summary>Whoever watches may use other windows meanwhile.</summary>
	public void FocusChanged(bool focused)
	{
	}

	public void CloseRequested() => program.CloseRequested();
	public void Waiting() => program.Waiting();
	public void Ended() => program.Ended();
}

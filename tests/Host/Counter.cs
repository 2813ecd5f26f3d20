using System.Collections.Generic;
using Host;

namespace Tests;

/// <summary>Writes down what the loop calls, and quits in the second update.</summary>
internal sealed class Counter(IMachine machine) : IProgram
{
	public List<string> Calls { get; } = [];

	public void Start() => Calls.Add("start");

	public void Update()
	{
		Calls.Add("update");
		if (Calls.Count > 3)
			machine.Quit();
	}

	public void Repaint() => Calls.Add("paint");
	public void FocusChanged(bool focused) => Calls.Add($"focus {focused}");
	public void CloseRequested() => Calls.Add("close");
	public void Waiting() => Calls.Add("waiting");
	public void Ended() => Calls.Add("ended");
}

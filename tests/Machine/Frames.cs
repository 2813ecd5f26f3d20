using System;
using Host;

namespace Tests;

/// <summary>A program that does one thing in each update, with the update's number from 0, and quits after the last.</summary>
internal sealed class Frames(IMachine machine, int count, Action<int> update) : IProgram
{
	private int number_;

	/// <summary>What the machine called, a letter each.</summary>
	public string Calls { get; private set; } = "";
	public Action Wait { get; init; } = () => { };
	public Action Paint { get; init; } = () => machine.Drawing.Clear(Buffers.All);

	public void Start() => Calls += "S";

	public void Update()
	{
		Calls += "u";
		update(number_++);
		if (number_ == count)
			machine.Quit();
	}

	public void Repaint()
	{
		Calls += "r";
		Paint();
	}

	/// <summary>There is always something that moves.</summary>
	public bool GoOn()
	{
		Calls += "g";
		Paint();
		return true;
	}

	public void FocusChanged(bool focused) => Calls += focused ? "F" : "f";
	public void CloseRequested() => Calls += "C";

	public void Waiting()
	{
		Calls += "w";
		Wait();
	}

	public void Ended() => Calls += "E";
}

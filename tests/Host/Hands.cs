using System;
using System.Collections.Generic;
using Host;

namespace Tests;

/// <summary>A program that does nothing but use the input while a box waits: one deed a frame.</summary>
internal sealed class Hands(params Action[] deeds) : IProgram
{
	private readonly Queue<Action> deeds_ = new(deeds);

	public void Waiting()
	{
		if (!deeds_.TryDequeue(out Action? deed))
			throw new InvalidOperationException("The box still waits, but nothing is left to do");
		deed();
	}

	public void Start()
	{
	}

	public void Update()
	{
	}

	public void Repaint()
	{
	}

	public void FocusChanged(bool focused)
	{
	}

	public void CloseRequested()
	{
	}

	public void Ended()
	{
	}
}

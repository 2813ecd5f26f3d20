using System;
using form;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>The camp's screen without a picture: the game goes on there as fast as it can.</summary>
internal sealed class CampStage : GameForm
{
	/// <summary>The updates that the next frame is to make. Whatever opens a window ends them.</summary>
	public int Steps { get; set; }

	/// <summary>Called after each update.</summary>
	public Action? OnStep { get; set; }

	public override bool Update()
	{
		for (; Steps > 0 && IsTop(); Steps--)
		{
			base.Update();
			OnStep?.Invoke();
		}
		return true;
	}

	public override void Draw(Graphics g)
	{
	}

	/// <summary>Closes the windows that have opened.</summary>
	public void CloseWindows()
	{
		for (int i = formMan_.Count - 1; formMan_.GetForm(i) != this; i--)
			formMan_.Pop(formMan_.GetForm(i));
	}
}

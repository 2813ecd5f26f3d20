using System;
using data;
using form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>The camp's screen without a picture: the game goes on there as fast as it can.</summary>
internal sealed class CampStage : GameForm
{
	/// <summary>For how many updates he looks at what he is about to do.</summary>
	internal const int LOOK = 10;

	private bool drawn_;

	/// <summary>The updates that the next frame is to make. Whatever opens a window ends them.</summary>
	public int Steps { get; set; }

	/// <summary>Called after each update.</summary>
	public Action? OnStep { get; set; }

	/// <summary>Has each frame a picture, and not only the first?</summary>
	public bool IsWatched { get; init; }

	public override bool Update()
	{
		for (; Steps > 0 && IsTop(); Steps--)
		{
			base.Update();
			OnStep?.Invoke();
		}
		return true;
	}

	/// <summary>Once at least, since notices that were never drawn stand still.</summary>
	public override void Draw(Graphics g)
	{
		if (!drawn_ || IsWatched)
			base.Draw(g);
		drawn_ = true;
	}

	/// <summary>Builds as the player does, if it may stand there and can be paid.</summary>
	public void Build(ChipModel model, int xi, int yi)
	{
		BuildMode(model, -1);
		Confirm(xi, yi);
	}

	/// <inheritdoc cref="Build(ChipModel, int, int)"/>
	public void Build(KukakuData site, int xi, int yi)
	{
		BuildKukakuMode(site, true, -1);
		Confirm(xi, yi);
	}

	/// <summary>Lays a way on a cell, or another ground.</summary>
	public void Pave(int xi, int yi, int model = ChipModel.ID_MICHI)
	{
		BuildMode(ChipModel.data[model], -1);
		SetCursor(xi, yi);
		// From here to here.
		Confirm();
		Confirm();
		EndEdit();
	}

	/// <summary>Closes the windows that have opened.</summary>
	public void CloseWindows()
	{
		for (int i = formMan_.Count - 1; formMan_.GetForm(i) != this; i--)
			formMan_.Pop(formMan_.GetForm(i));
	}

	/// <summary>Confirms what is being done, on a cell.</summary>
	public void Confirm(int xi, int yi)
	{
		SetCursor(xi, yi);
		update_ += LOOK;
		Confirm();
		EndEdit();
	}

	public void SetCursor(int xi, int yi)
	{
		Point center = map_.GetCellCenter(xi, yi);
		world_.SetCursor(center.X, center.Y - map_.GetCellHeight(xi, yi));
	}
}

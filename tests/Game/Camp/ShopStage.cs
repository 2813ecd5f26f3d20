using System;
using form;
using zorva.vessa.type;

namespace Tests.Camp;

/// <summary>The shop's screen for a player without hands.</summary>
internal sealed class ShopStage : ShopForm
{
	/// <summary>Called after each update.</summary>
	public Action? OnStep { get; set; }

	public override bool Update()
	{
		base.Update();
		OnStep?.Invoke();
		return true;
	}

	/// <summary>Confirms what is being done, on a cell.</summary>
	public void Confirm(int xi, int yi)
	{
		SetCursor(xi, yi);
		update_ += CampStage.LOOK;
		Confirm();
	}

	/// <summary>Asks about a shelf.</summary>
	public void Ask(int xi, int yi)
	{
		SetCursor(xi, yi);
		Choose(map_.Mapchips[yi][xi]);
	}

	private void SetCursor(int xi, int yi)
	{
		Point center = map_.GetCellCenter(xi, yi);
		world_.SetCursor(center.X, center.Y - map_.GetCellHeight(xi, yi));
	}
}

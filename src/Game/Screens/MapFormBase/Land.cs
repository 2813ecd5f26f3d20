using System;
using data;
using map;
using ui;
using zorva.framework.form;
using zorva.vessa.type;

namespace form;

// The player watches how land is cleared that he has bought.
public partial class MapFormBase
{
	// In frames: how long the view takes to get there, when the land is opened, and when all is over.
	private const int ARRIVAL = 8;
	private const int OPENING = 20;
	private const int SCENE_END = 40;

	/// <summary>Within so many frames, smoke rises from all its cells.</summary>
	private const int BILLOW = 10;

	/// <summary>So far inside its corner the player looks at the land.</summary>
	private const int SCENE_INSET = 4;

	/// <summary>The event after it.</summary>
	protected abstract int LandEvent { get; }

	/// <summary>Opens the next piece of land, if there is one, and the screen first if it isn't open. It is paid for.</summary>
	public void PurchaseLot()
	{
		FormManager forms = FormManager.GetInstance();
		if (forms.GetFormIndex(this) < 0)
			forms.ChangeCurrentForm(this, false);
		if (IsAlive())
			ShowLand();
		else
			AppData.to_purchase_lot_ = true;
	}

	/// <summary>Opens the land that was bought on another screen. This one has just opened for it.</summary>
	protected void TakeLand()
	{
		if (AppData.to_purchase_lot_)
			ShowLand();
		AppData.to_purchase_lot_ = false;
	}

	/// <summary>Takes away what covers the next piece of land, and the entrances at the edges that move.</summary>
	/// <param name="now">The first column and row of the present land, and its last.</param>
	/// <param name="next">The same of the land with the new piece.</param>
	protected virtual void ClearLand(int[] now, int[] next)
	{
		for (int yi = next[1]; yi <= next[3]; yi++)
		{
			for (int xi = next[0]; xi <= next[2]; xi++)
			{
				MapChip chip = map_.Mapchips[yi][xi];
				if (!map_.CheckLot2(xi, yi))
					ShowSmoke(chip, Random.Shared.Next(BILLOW));
				bool isOldEdge = xi == now[0] && next[0] < now[0] || yi == now[1] && next[1] < now[1];
				if (chip.ModelId == ChipModel.ID_SYOUGAIBUTSU || isOldEdge && IsEntrance(chip))
					Dig(chip);
			}
		}
	}

	private void ShowLand()
	{
		if (map_.PurchaseLotCount + 1 >= map_.LOT_INFO.Length)
			return;
		SetOut(world_.Cursor, null, null, Point.Null);
		ChangeState(STATE_PURCHASE_LOT);
		FormManager.GetInstance().MoveToTop(this);
	}

	private static bool IsEntrance(MapChip chip) =>
		chip.ModelId is ChipModel.ID_DEIRIGUCHI or ChipModel.ID_NORIMONO_IRIGUCHI or ChipModel.ID_NORIMONO_DEGUCHI;

	private void UpdateLand()
	{
		if (catchFrame_ <= OPENING)
		{
			int[] next = map_.LOT_INFO[map_.PurchaseLotCount + 1];
			Point goal = map_.GetCellCenter(next[0] + SCENE_INSET, next[1] + SCENE_INSET);
			GlideTo(goal.X, goal.Y, ARRIVAL);
			if (catchFrame_ == OPENING)
				OpenLand(next);
		}
		if (catchFrame_++ < SCENE_END)
			return;
		EndEdit();
		formMan_.MoveToDown(this);
		EventData.data[LandEvent].Execute(null, null);
	}

	private void OpenLand(int[] next)
	{
		apdat_.PlaySe(R.Sound.TEKKYO);
		map_.BeginUpdate();
		ClearLand(map_.LOT_INFO[map_.PurchaseLotCount], next);
		map_.EndUpdate();
		map_.PurchaseLot();
		map_.UpdateBrightness();
		world_.Refresh();
	}
}

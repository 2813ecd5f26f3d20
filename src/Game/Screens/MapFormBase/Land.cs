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

	/// <summary>The event after it.</summary>
	protected abstract int LandEvent { get; }

	/// <summary>Opens the next piece of land, if there is one, and the screen first if it isn't open. It is paid for.</summary>
	public void PurchaseLot()
	{
		FormManager forms = FormManager.GetInstance();
		if (forms.GetFormIndex(this) < 0)
		{
			AppData.to_purchase_lot_ = true;
			forms.ChangeCurrentForm(this, false);
		}
		else if (map_.PurchaseLotCount + 1 < map_.LOT_INFO.Length)
		{
			SetOut(world_.Cursor, null, null, Point.Null);
			ChangeState(STATE_PURCHASE_LOT);
			forms.MoveToTop(this);
		}
	}

	/// <summary>Takes away what covers the next piece of land, and what bordered the last one.</summary>
	/// <param name="now">The first column and row of the present land, and its last.</param>
	/// <param name="next">The same of the land with the new piece.</param>
	protected abstract void ClearLand(int[] now, int[] next);

	private void UpdateLand()
	{
		if (catchFrame_ <= OPENING)
		{
			int[] next = map_.LOT_INFO[map_.PurchaseLotCount + 1];
			MapChip corner = map_.Mapchips[next[1]][next[0]];
			GlideTo(corner.X, corner.Y, ARRIVAL);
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
		ClearLand(map_.LOT_INFO[map_.PurchaseLotCount], next);
		map_.PurchaseLot();
		map_.UpdateBrightness();
		world_.Refresh();
	}
}

/*
 * Ties the shop screen into the frame loop of MapFormBase: the base counts down the silence
 * between animal voices through the reference given here, and asks for the soft key labels, of
 * which the left one leads to the camp in the main state.
 */
using System;
using data;
using map;

namespace form;

/// <summary>The shop from inside.</summary>
public partial class ShopForm : MapFormBase
{
	/// <summary>
	/// Static, so the count outlives the screen object. Starting from 120, the first voice comes at
	/// the 121st call of UpdateVoices.
	/// </summary>
	private static int nakigoeInterval_ = 120;

	protected override ref int Silence => ref nakigoeInterval_;

	protected override int LandEvent => EventData.ID_MAIKAI_SHOP_KAKUTYOU_ATO;

	/// <summary>Shows how the shop comes to another town.</summary>
	public void ChangeMachi() => throw new NotImplementedException();

	public override bool _isBuildPossible(ChipModel model, int xi, int yi) => throw new NotImplementedException();

	public override bool CanReplace(MapChip mc) => throw new NotImplementedException();

	protected override void OnUpdateSoftLabel(ref int softL, ref int softR)
	{
		base.OnUpdateSoftLabel(ref softL, ref softR);
		// Set after the base call, so that it wins over the label chosen there.
		if (state_ == STATE_MAIN)
			softL = Soft.CAMP;
	}

	protected override void Choose() => throw new NotImplementedException();

	protected override void Remove(MapChip chip) => throw new NotImplementedException();

	protected override void OnBuilt(Building facility) => throw new NotImplementedException();

	protected override ChipModel GetGround(ChipModel model) => throw new NotImplementedException();

	protected override void MendGround(MapChip chip) => throw new NotImplementedException();

	protected override void ShowNew(int x, int y) => throw new NotImplementedException();

	protected override void ClearLand(int[] now, int[] next) => throw new NotImplementedException();

	protected override void OnDynamicRender(zorva.vessa.ui.Graphics g) => throw new NotImplementedException();
}

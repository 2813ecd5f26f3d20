using System;
using data;
using map;
using system.form;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The shop from inside.</summary>
public partial class ShopForm : MapFormBase
{
	/// <summary>Buys the next piece of the shop's floor, if there is one.</summary>
	public void PurchaseLot() => throw new NotImplementedException();

	/// <summary>Shows how the shop comes to another town.</summary>
	public void ChangeMachi() => throw new NotImplementedException();

	public override void BuildRun(Location loc) => throw new NotImplementedException();

	public override bool _isBuildPossible(ChipModel model, int xi, int yi) => throw new NotImplementedException();

	public override bool CanReplace(MapChip mc) => throw new NotImplementedException();

	protected override void OnDynamicRender(Graphics g) => throw new NotImplementedException();

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
}

using game;
using system.form;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>The shop from inside.</summary>
public partial class ShopForm() : MyFormBase(FormStyles.Game)
{
	public static readonly Id STATE_MAIN = State<ShopForm>(Soft.CAMP, ZvSoftLabel.MENU);

	/// <summary>The customer whom the player has chosen, or null.</summary>
	public Human2 catchHuman_;

	/// <summary>Buys the next piece of the shop's floor, if there is one.</summary>
	public void PurchaseLot() => throw new System.NotImplementedException();

	/// <summary>Shows how the shop comes to another town.</summary>
	public void ChangeMachi() => throw new System.NotImplementedException();

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
}

using game;
using system.form;
using zorva.framework.form;
using zorva.vessa.surface;

namespace form;

/// <summary>The shop from inside.</summary>
public partial class ShopForm() : MyFormBase(FormStyles.Game)
{
	/// <summary>The customer whom the player has chosen, or null.</summary>
	public Human2 catchHuman_;

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
}

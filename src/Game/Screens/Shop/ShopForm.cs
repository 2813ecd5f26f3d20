using system.form;
using zorva.framework.form;
using zorva.vessa.surface;

namespace form;

/// <summary>The shop from inside.</summary>
public partial class ShopForm() : MyFormBase(FormStyles.Game)
{
	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);
}

/*
 * Shows the main menu, closed and with each of three groups expanded, and the menu of save slots.
 */
using form;
using ui;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Album;

internal sealed class Menus : Chapter
{
	protected override Page[] Pages =>
	[
		Show("main", Make),
		Show("business", Make, static () => Expand(MenuComponent.ID_KEIEI)),
		Show("information", Make, static () => Expand(MenuComponent.ID_INFO)),
		Show("system", Make, static () => Expand(MenuComponent.ID_SYSTEM)),
		Show("save-slot", static () => new SubForm(SubForm.TYPE_SAVESLOT_MENU)),
	];

	private static SubForm Make() => new(SubForm.TYPE_MAIN_MENU);

	/// <summary>
	/// Looks for the menu in the top form, so Make's form must have been pushed before.
	/// </summary>
	private static void Expand(Id group) => FormManager.GetInstance().GetTopForm().GetComponent<MenuComponent>().Expand(group);
}

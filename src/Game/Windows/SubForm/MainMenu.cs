/*
 * Sets up, updates and draws the main menu, which is a MenuComponent held by the form.
 * InitMainMenu has to come first, as the other methods fetch that component without a null check.
 * It is added in manual display mode, and DrawMainMenu draws it explicitly.
 */
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// The menu of the camp and the shop.
public partial class SubForm
{
	public static readonly Id TYPE_MAIN_MENU = Type<SubForm>(ZvSoftLabel.SAVE, ZvSoftLabel.MODORU);

	public bool IsMenu() => type_ == TYPE_MAIN_MENU;

	private void InitMainMenu()
	{
		MenuComponent menu = AddComponent(
			new MenuComponent("menu", ZvMenuComponent.Styles.Classic), UIComponent.DisplayModes.Manual, 0);
		menu.AddMenu(MenuComponent.ID_SYSTEM, true);
		menu.AddMenu(MenuComponent.ID_SYSTEM, MenuComponent.ID_SAVE, true);
		menu.AddMenu(MenuComponent.ID_SYSTEM, MenuComponent.ID_HIGHSCORE, true);
		menu.AddMenu(MenuComponent.ID_SYSTEM, MenuComponent.ID_EXIT, true);
		PlaceMainMenu();
	}

	private void UpdateMainMenu()
	{
		// Repeated on each update so that a change of view size, sensor housing or pad style takes
		// effect while the menu is open.
		PlaceMainMenu();
		if (!ZvSoftLabel.SAVE.IsPush())
			return;
		Push(new SubForm(TYPE_SAVE));
		Pop();
	}

	private void PlaceMainMenu()
	{
		const int TOP = 25;
		// Kept free of the view's height: at 240 the menu is 166 high, or 173 with the Tiny pad.
		int footer = pad_.Style == ZvGamePad.Styles.Tiny ? 67 : 74;
		MenuComponent menu = GetComponent<MenuComponent>();
		menu.Position = new PointF(view_.GetSensorHousing() == Alignment.Left ? 30 : 5, TOP, 0);
		menu.Size = new SizeF(view_.GetGameWidth() - 5, view_.GetGameHeight() - footer);
	}

	private void DrawMainMenu(Graphics g)
	{
		GetComponent<MenuComponent>().Draw(g);
		AddBackTouch(g);
	}
}

/*
 * The first entry closes the window at once with its id; the other two cost the saved game and
 * open a yes-or-no question first. InitSaveSlotMenu adds the menu in manual mode, and
 * DrawSaveSlotMenu places and draws it.
 */
using System;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What the player can do with a slot that holds a game. The answer is the id of the menu's entry.
public partial class SubForm
{
	public static readonly Id TYPE_SAVESLOT_MENU = Type<SubForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	private void InitSaveSlotMenu()
	{
		MenuComponent menu = AddComponent(
			new MenuComponent("save_menu", ZvMenuComponent.Styles.Sub), UIComponent.DisplayModes.Manual, 0);
		menu.AddMenu(MenuComponent.ID_SAVE_TSUDUKI, true);
		menu.AddMenu(MenuComponent.ID_SAVE_SAISYO, true);
		menu.AddMenu(MenuComponent.ID_SAVE_SAKUJO, true);
	}

	private void UpdateSaveSlotMenu()
	{
		MenuComponent menu = GetComponent<MenuComponent>();
		if (menu.DecidedItem is not { } item)
			return;
		// Taken back first, or the entry would still be decided after a no and the question would
		// open again.
		menu.CancelDecide();
		if (item.Id == MenuComponent.ID_SAVE_TSUDUKI)
			Pop(item.Id);
		else
			Push(
				LT(item.Id == MenuComponent.ID_SAVE_SAISYO ? "今のセーブデータに\n上書きされます" : "今のセーブデータは\n消えてしまいます"),
				LT(BUTTONSTR_HAI_IIE), 1, answer =>
				{
					// 0 is はい. いいえ (1, where the cursor begins) and going back (-1) leave the menu
					// open.
					if (answer.result_ == 0)
						Pop(item.Id);
				});
	}

	private void DrawSaveSlotMenu(Graphics g)
	{
		const int WIDTH = 82;
		const int HEIGHT = 89;
		int height = view_.GetGameHeight();
		int x = (view_.GetGameWidth() - 230) / 2 + 150;
		// Keeps the lower edge in view: a height of 240 gives min(158, 151) = 151.
		int y = Math.Min((height - 152) / 2 + 114, height - HEIGHT);
		if (pad_.IsOverlapStyle() && !pad_.RightSoftRect.IsEmpty)
			x = Math.Min(x, pad_.RightSoftRect.X - WIDTH);
		MenuComponent menu = GetComponent<MenuComponent>();
		menu.Position = new PointF(x, y, 0);
		menu.Draw(g);
		AddBackTouch(g);
	}
}

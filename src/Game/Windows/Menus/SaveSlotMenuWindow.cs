/*
 * Offers three entries for a used save slot and closes its form with the id of the chosen one, for
 * the caller to act on.
 */
using System;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>What the player can do with a slot that holds a game. The answer is the id of the menu's entry.</summary>
internal sealed class SaveSlotMenuWindow : MenuWindow
{
	public const string OVERWRITES = "今のセーブデータに\n上書きされます";

	public override void Init()
	{
		AddMenu("save_menu", ZvMenuComponent.Styles.Sub);
		Menu.AddMenu(MenuComponent.ID_SAVE_TSUDUKI, true);
		Menu.AddMenu(MenuComponent.ID_SAVE_SAISYO, true);
		Menu.AddMenu(MenuComponent.ID_SAVE_SAKUJO, true);
	}

	public override WindowUpdate Update()
	{
		if (Menu.DecidedItem is not { } item)
			return WindowUpdate.GoOn;
		// Cleared at once, or a declined question would be asked again with the next update.
		Menu.CancelDecide();
		if (item.Id == MenuComponent.ID_SAVE_TSUDUKI)
			Form.Pop(item.Id);
		else
		{
			// Continuing loses nothing and is not asked about; the other two are.
			string loss = item.Id == MenuComponent.ID_SAVE_SAISYO ? OVERWRITES : "今のセーブデータは\n消えてしまいます";
			Form.Ask(LT(loss), () => Form.Pop(item.Id));
		}
		return WindowUpdate.GoOn;
	}

	public override void Draw(Graphics g)
	{
		const int WIDTH = 82;
		const int HEIGHT = 90;
		int height = view_.GetGameHeight();
		int x = (view_.GetGameWidth() - 230) / 2 + 150;
		// Kept on the screen: a height of 240 gives 44 + 114 = 158, which is cut to 240 - 90 =
		// 150.
		int y = Math.Min((height - 152) / 2 + 114, height - HEIGHT);
		if (pad_.IsOverlapStyle() && !pad_.RightSoftRect.IsEmpty)
			x = Math.Min(x, pad_.RightSoftRect.X - WIDTH);
		Menu.Position = new PointF(x, y, 0);
		base.Draw(g);
	}
}

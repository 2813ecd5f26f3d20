using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;

namespace form;

/// <summary>The menu of the camp and the shop.</summary>
internal sealed class MainMenuWindow : MenuWindow
{
	public override void Init()
	{
		AddMenu("menu", ZvMenuComponent.Styles.Classic);
		Menu.AddMenu(MenuComponent.ID_SYSTEM, true);
		Menu.AddMenu(MenuComponent.ID_SYSTEM, MenuComponent.ID_SAVE, true);
		Menu.AddMenu(MenuComponent.ID_SYSTEM, MenuComponent.ID_HIGHSCORE, true);
		Menu.AddMenu(MenuComponent.ID_SYSTEM, MenuComponent.ID_EXIT, true);
		PlaceMenu();
	}

	public override WindowUpdate Update()
	{
		PlaceMenu();
		if (ZvSoftLabel.SAVE.IsPush())
		{
			Form.Push(new SubForm(SubForm.TYPE_SAVE));
			Form.Pop();
		}
		return WindowUpdate.GoOn;
	}

	private void PlaceMenu()
	{
		const int TOP = 25;
		int footer = pad_.Style == ZvGamePad.Styles.Tiny ? 67 : 74;
		Menu.Position = new PointF(view_.GetSensorHousing() == Alignment.Left ? 30 : 5, TOP, 0);
		Menu.Size = new SizeF(view_.GetGameWidth() - 5, view_.GetGameHeight() - footer);
	}
}

/*
 * Shares the menu and its drawing among menu windows; a subclass calls AddMenu in its Init, before
 * anything uses Menu.
 */
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>A menu. Whatever else is touched leads back.</summary>
internal abstract class MenuWindow : GameWindow
{
	protected MenuComponent Menu { get; private set; }

	public override void Draw(Graphics g)
	{
		Menu.Draw(g);
		// Covers the whole screen at the lowest priority, so that touches on the entries win over
		// going back.
		ZvGameView.AddTouch(
			g, ZvGameView.ID_KEYCLICK, 0, 0, view_.GetGameWidth(), view_.GetGameHeight(), ZvGameView.KEYID_SOFT2,
			TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
	}

	protected void AddMenu(string name, ZvMenuComponent.Styles style) =>
		Menu = Form.AddComponent(new MenuComponent(name, style), UIComponent.DisplayModes.Manual, 0);
}

/*
 * Builds a page with one menu whose sub menu is open, in a given style and number of columns. The
 * entries are registered once, as static ids, and these ids later say which entry a sub menu hangs
 * on, which one opens and which one is selected. Make fills the top level first, then hangs three
 * entries on MANAGE, opens it and selects one of them. The nested Menu only draws the labels.
 */
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Gallery;

/// <summary>Menus with a sub menu that is open.</summary>
internal static class Menus
{
	private static readonly Id FACILITIES = ZvMenuComponent.Regist("施設一覧", null);
	private static readonly Id MANAGE = ZvMenuComponent.Regist("経営", null);
	private static readonly Id ITEMS = ZvMenuComponent.Regist("アイテム", null);
	private static readonly Id OVERVIEW = ZvMenuComponent.Regist("全体情報", null);
	private static readonly Id RESEARCH = ZvMenuComponent.Regist("研究", null);
	private static readonly Id TOURS = ZvMenuComponent.Regist("体験ﾂｱｰ", null);
	private static readonly Id SHOP = ZvMenuComponent.Regist("店舗移転", null);

	public static ZvFormBase Make(ZvMenuComponent.Styles style, int columns) => new Page(page =>
	{
		Menu menu = page.AddComponent(new Menu(style));
		// It stays clear of soft keys that lie over the view.
		menu.Size = new SizeF(menu.Size.Width, menu.Size.Height - ZvGameView.GetInstance().GetSideSoftHeight());
		Id[] entries = [FACILITIES, MANAGE, ITEMS, OVERVIEW];
		// With two columns the four entries go to columns 0, 1, 0 and 1. The remainder needs at
		// least one column. Only ITEMS is disabled.
		for (int i = 0; i < entries.Length; i++)
			menu.AddMenu(i % columns, entries[i], entries[i] != ITEMS);
		foreach (Id entry in (Id[])[RESEARCH, TOURS, SHOP])
			menu.AddMenu(MANAGE, entry, true);
		menu.Expand(MANAGE);
		menu.Select(TOURS);
	});

	private sealed class Menu(ZvMenuComponent.Styles style) : ZvMenuComponent("menu", style)
	{
		protected override void OnDrawMenuItem(
			Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state)
		{
			// A disabled entry stays grey even while it is active, since that is asked first.
			g.SetColor(!menu.Enable ? Graphics.GRAY : state == MenuStates.Active ? Graphics.WHITE : Graphics.BLACK);
			g.DrawText(menu.Name, textRect.X, textRect.Y, textRect.Width, Graphics.ANCHOR_CENTER);
		}
	}
}

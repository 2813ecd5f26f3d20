using System.Collections.Generic;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.Component;

namespace zorva.framework.component;

/// <summary>
/// A menu in one or more columns. An entry may open a sub menu beside it. All menus share one list of entries, of which each
/// shows some. The game derives its own menu, which draws what stands in the entries and acts on those that open no screen.
/// </summary>
public partial class ZvMenuComponent : ComponentBase
{
	/// <summary>Touches of entries, and of those in sub menus.</summary>
	public static readonly int TID_MAINMENU = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, OnTouchMainMenu);

	/// <inheritdoc cref="TID_MAINMENU"/>
	public static readonly int TID_SUBMENU = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, OnTouchSubMenu);

	/// <summary>The entry that was chosen in the last main menu, or in whose sub menu that was.</summary>
	private static Id mainMenuSelect_ = Id.Empty;

	private readonly List<MenuItem> menuItems_ = [];

	/// <summary>The id of the entry whose sub menu is open, or -1.</summary>
	private int expandId_ = NONE;

	/// <summary>Did a touch open it? Then the choice stays beside it.</summary>
	private bool expandOfTouch_;

	/// <summary>The id of the entry that the choice is on, or -1.</summary>
	private int select_ = NONE;

	/// <summary>Did the player use keys with the last update?</summary>
	private bool hasKeyPad_ = ZvGamePad.GetInstance().IsKeyMode();

	public ZvMenuComponent(string name, Styles style)
		: base(name)
	{
		Style = style;
		BorderShadowColor = Art.Menu.GetPixel(COLOR_FRAME, 0, 0, 0);
		BorderColor = Art.Menu.GetPixel(COLOR_FRAME, 1, 0, 0);
		BorderUpperColor = Art.Menu.GetPixel(COLOR_FRAME, 2, 0, 0);
		KeyInputMode = KeyInputModes.Modeless;
	}

	public enum Styles
	{
		/// <summary>At the left top. Sub menus open to the right.</summary>
		Classic = 0,

		/// <summary>Buttons at the right bottom, which slide in. Sub menus open to the left.</summary>
		Icon = 1,

		/// <summary>What all sub menus look like.</summary>
		Sub = 2,

		/// <summary>At the left bottom.</summary>
		Command = 3,
	}

	public enum MenuStates
	{
		Normal = 0,

		/// <summary>Chosen.</summary>
		Active = 1,

		/// <summary>Beside a sub menu that is open.</summary>
		Dark = 2,
	}

	/// <summary>Has it the keys? Otherwise it is shaded.</summary>
	public bool Focused { get; set; } = true;

	/// <summary>Shifts it, as far as the widget reaches.</summary>
	public Point Offset { get; set; }

	public PointF Scale { get; set; } = new(1, 1, 0);

	public Styles Style { get; set; }

	/// <summary>The entry that was chosen and opened no screen, until <see cref="CancelDecide"/>.</summary>
	public MenuItem DecidedItem { get; set; }

	/// <summary>The entry on which "select" was pressed with this update, even if it can't be chosen.</summary>
	public MenuItem ClickedItem { get; set; }

	/// <summary>Null without a choice.</summary>
	public MenuItem SelectedItem => GetMenuItem(select_);

	public Id SelectedItemId => SelectedItem?.Id ?? Id.Empty;

	/// <summary>The entry whose sub menu is open, or null. It may have been taken out meanwhile.</summary>
	private MenuItem Expanded => GetMenuItem(expandId_) is { Childs.Count: > 0 } item ? item : null;

	/// <summary>Is a sub menu open?</summary>
	public bool IsExpand() => Expanded != null;

	/// <summary>Is the sub menu of this entry open?</summary>
	public bool IsExpand(Id menuId) => Expanded?.Id == menuId;

	public void Select(int menuId) => select_ = menuId;

	/// <summary>Opens the sub menu of an entry. Without one, it closes any other.</summary>
	public void Expand(int menuId)
	{
		if (IsExpand() && expandId_ == menuId)
			return;
		expandId_ = menuId;
		expandOfTouch_ &= IsExpand();
		if (!IsExpand())
			return;
		openMainFrame_ = OPEN_LENGTH;
		openSubFrame_ = 0;
	}

	/// <summary>Closes the sub menu. The choice goes back to its entry.</summary>
	public void Collapse()
	{
		expandId_ = NONE;
		expandOfTouch_ = false;
		if (SelectedItem?.Parent is { } parent)
			select_ = parent.Id;
	}

	/// <summary>Opens the screen of an entry, which takes this one's place, or leaves the entry to the menu's owner.</summary>
	/// <returns>Has it a screen?</returns>
	public bool DecideMenu(MenuItem menu)
	{
		if (menuData_[menu.Id].OnDecide?.Invoke() is { } form)
		{
			FormManager.GetInstance().Push(form);
			Form?.Pop();
			return true;
		}
		DecidedItem = menu;
		Decide(menu.Id);
		return false;
	}

	public void CancelDecide() => DecidedItem = null;

	/// <summary>An entry was chosen that opens no screen.</summary>
	protected virtual void Decide(Id menuId)
	{
	}

	/// <summary>The next main menu begins with the same choice.</summary>
	protected override void OnDispose()
	{
		if (Style is Styles.Classic or Styles.Icon && SelectedItem is { } item)
			mainMenuSelect_ = (item.Parent ?? item).Id;
	}

	private static void OnTouchMainMenu(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		ZvMenuComponent menu = (ZvMenuComponent)sender;
		if (!menu.Touch(type, v))
			return;
		menu.Expand(v);
		menu.expandOfTouch_ = menu.IsExpand();
	}

	private static void OnTouchSubMenu(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e) =>
		((ZvMenuComponent)sender).Touch(type, v);

	/// <summary>Moves the choice to an entry that is touched, and presses "select" when it is let go.</summary>
	private bool Touch(int type, int menuId)
	{
		if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER) || GetMenuItem(menuId) == null)
			return false;
		select_ = menuId;
		if (type == TouchEvent.TYPE_UP)
			Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);
		return true;
	}
}

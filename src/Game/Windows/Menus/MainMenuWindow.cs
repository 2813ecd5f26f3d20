/*
 * Builds the main menu once in Init, first the groups and then the entries under them, leaving out
 * what the game's state does not offer yet. Update places the menu anew, remembers whether a sub
 * menu is open and answers the two soft keys for saving and for the site. Draw paints the points
 * and notices first and the menu last, through the base class, which also lays the touch area that
 * leads back.
 */
using data;
using R;
using ui;
using zorva.common.cfg;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The menu of the camp and the shop, with the points for research and all that is going on.</summary>
internal sealed class MainMenuWindow : MenuWindow
{
	/// <summary>What a phone's camera takes of the screen's edge.</summary>
	private const int CAMERA = 25;

	private int frame_;

	/// <summary>Was a sub menu open with the last update?</summary>
	private bool expanded_;

	public override void Init()
	{
		AddMenu("menu", ZvMenuComponent.Styles.Classic);
		Menu.AddMenu(MenuComponent.ID_BUILD, true);
		// Asked just once, so research that is unlocked while this window is open shows up only in
		// a window made later.
		if (apdat_.IsEnableMenuKenkyuu)
			Menu.AddMenu(MenuComponent.ID_KENKYUU, true);
		Menu.AddMenu(MenuComponent.ID_KEIEI, true);
		Menu.AddMenu(MenuComponent.ID_INFO, true);
		Menu.AddMenu(MenuComponent.ID_SYSTEM, true);
		AddBusiness();
		AddInformation();
		Add(MenuComponent.ID_SYSTEM, MenuComponent.ID_SAVE);
		Add(MenuComponent.ID_SYSTEM, MenuComponent.ID_CONFIG);
		Add(MenuComponent.ID_SYSTEM, MenuComponent.ID_TUTORIAL);
		Add(MenuComponent.ID_SYSTEM, MenuComponent.ID_HIGHSCORE);
		Add(MenuComponent.ID_SYSTEM, MenuComponent.ID_TITLE, Config.DEBUG);
		Add(MenuComponent.ID_SYSTEM, MenuComponent.ID_EXIT);
		PlaceMenu();
	}

	public override WindowUpdate Update()
	{
		// Repeated with each update, so that a change of screen size, camera side or pad style
		// moves the menu too.
		PlaceMenu();
		frame_++;
		// Has to be worked out before expanded_ is overwritten in the next line. It is true for
		// the single update in which an open sub menu is found closed.
		bool collapsed = expanded_ && !Menu.IsExpand();
		expanded_ = Menu.IsExpand();
		if (ZvSoftLabel.SAVE.IsPush())
		{
			Form.Push(new SubForm(SubForm.TYPE_SAVE));
			Form.Pop();
			return WindowUpdate.Done;
		}
		if (ZvSoftLabel.SITE.IsPush())
			Canvas.OpenBrowser(Config.URL_SITE);
		// Who goes back from a sub menu is still in the menu.
		return collapsed ? WindowUpdate.Done : WindowUpdate.GoOn;
	}

	public override void UpdateSoftLabel(ref int left, ref int right)
	{
		if (Menu.IsExpand(MenuComponent.ID_SYSTEM) && Config.PORTAL_HOST != "")
			left = ZvSoftLabel.SITE;
	}

	public override void Draw(Graphics g)
	{
		(int width, int height) = (view_.GetGameWidth(), view_.GetGameHeight());
		// The two columns of points are 91 apart, hence 182 to the left of this edge.
		int right = width - (view_.GetSensorHousing() == Alignment.Right ? CAMERA : 0);
		// Two rows need 18 + 16 = 34, so 38 leaves 4 below them. In landscape the soft keys'
		// height comes off as well.
		int top = height - 38 - (width > height ? view_.GetSideSoftHeight() : 0);
		DrawPoints(g, right - 182, top);
		Form.DrawInfos(g, right - 2, top - 11);
		AppDraw.DrawTopInfo(g, frame_, true);
		base.Draw(g);
	}

	private void AddBusiness()
	{
		// Moving the shop needs a second town to go to, so a single found town keeps that entry
		// out.
		int towns = System.Linq.Enumerable.Count(MachiData.data, static row => row is { state_: MachiData.STATE_FINDED });
		Add(MenuComponent.ID_KEIEI, MenuComponent.ID_SYUTTEN, towns > 1 && apdat_.IsOpenShop);
		Add(MenuComponent.ID_KEIEI, MenuComponent.ID_SYOUTAI, apdat_.IsOpenSyoutai);
		Add(MenuComponent.ID_KEIEI, MenuComponent.ID_ITEM);
		Add(MenuComponent.ID_KEIEI, MenuComponent.ID_FACILITY);
		Add(MenuComponent.ID_KEIEI, MenuComponent.ID_ZISSEKI, apdat_.IsEnableMenuZisseki);
	}

	private void AddInformation()
	{
		Add(MenuComponent.ID_INFO, MenuComponent.ID_ZAIKO, apdat_.IsOpenShop);
		Add(MenuComponent.ID_INFO, MenuComponent.ID_ZENTAI);
		Add(MenuComponent.ID_INFO, MenuComponent.ID_CUSTOMER);
		Add(MenuComponent.ID_INFO, MenuComponent.ID_BUILD_LIST);
		Add(MenuComponent.ID_INFO, MenuComponent.ID_NEWS);
	}

	private void Add(Id group, Id entry, bool isOpen = true)
	{
		// A closed entry is left out altogether, not shown dark.
		if (isOpen)
			Menu.AddMenu(group, entry, true);
	}

	private void PlaceMenu()
	{
		const int TOP = 25;
		int footer = pad_.Style == ZvGamePad.Styles.Tiny ? 67 : 74;
		Menu.Position = new PointF(view_.GetSensorHousing() == Alignment.Left ? 5 + CAMERA : 5, TOP, 0);
		Menu.Size = new SizeF(view_.GetGameWidth() - 5, view_.GetGameHeight() - footer);
	}

	/// <summary>Two rows of two kinds, each with its name.</summary>
	private static void DrawPoints(Graphics g, int left, int top)
	{
		const int HEIGHT = 16;
		const int NAME = 37;
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
		{
			int x = left + 91 * (kind % 2);
			// Kinds fill row by row: kind 3 has column 3 % 2 = 1 and row 3 / 2 = 1, so it stands
			// at left + 91, top + 18.
			int y = top + 18 * (kind / 2);
			Paper.DrawCell(g, new Rect(x, y, 17, HEIGHT));
			Com.IconWork.Draw(g, x, y, kind, -1);
			// Neighbouring cells overlap by one pixel to share a border: 16 + 36 + 37 makes 89,
			// which leaves 2 before the next column.
			Rect name = Paper.DrawCell(g, new Rect(x + 16, y, NAME, HEIGHT), Paper.LABEL);
			TextLayout.Draw(
				g, AppData.KENKYUU_PT_NAME[kind], name.X + 2, name.Y, name.Width - 4, HEIGHT, GUtil.COLOR_BLACK, 0, CENTERED);
			Rect value = Paper.DrawCell(g, new Rect(name.Right - 1, y, NAME, HEIGHT));
			GUtil.DrawNumConnmaImage(g, Num.NumYellow, apdat_.GetKenkyuuPt(kind), value.Center.X, y + 3, 0, Graphics.ANCHOR_CENTER);
		}
	}
}

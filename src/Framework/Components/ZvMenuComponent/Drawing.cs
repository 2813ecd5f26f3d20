using System.Collections.Generic;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.Component;

namespace zorva.framework.component;

// The menu draws what its entries lie on. What stands in them is drawn by the class that the game derives.
public partial class ZvMenuComponent
{
	// Frames of the picture: an entry and a chosen one, the same as buttons, and the colours of the board below entries.
	private const int ITEM_FRAME = 0;
	private const int BUTTON_FRAME = 2;
	private const int COLOR_FRAME = 4;

	/// <summary>Below and to the right of the board.</summary>
	public int BorderShadowColor { get; set; }

	/// <summary>The board that entries lie on.</summary>
	public int BorderColor { get; set; }

	/// <summary>Its upper edge.</summary>
	public int BorderUpperColor { get; set; }

	private bool IsScaled => Scale is not { X: 1, Y: 1 };

	/// <summary>Draws an entry.</summary>
	/// <param name="textRect">Where its name goes.</param>
	/// <param name="style">That of the menu or sub menu that it is in.</param>
	protected virtual void OnDrawMenuItem(
		Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state)
	{
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		foreach (MenuItem item in menuItems_)
		{
			item.Visible = false;
			foreach (MenuItem child in item.Childs)
				child.Visible = false;
		}
		if (menuItems_.Count == 0)
			return;
		g.PushOrigin(0, 0, false);
		if (!Focused)
			g.PushRenderMode(Graphics.OP_REPL, 128, 0);
		DrawMenus(g, GetMenuRect(), menuItems_, Style, openMainFrame_);
		if (Expanded is { } open)
			DrawMenus(g, GetSubRect(), open.Childs, Styles.Sub, openSubFrame_);
		if (!Focused)
			g.PopRenderMode();
		g.PopOrigin();
		DrawFinger(g);
	}

	/// <param name="openFrame">Frames since it began to open.</param>
	private void DrawMenus(Graphics g, Rect area, List<MenuItem> menus, Styles style, int openFrame)
	{
		int openRatio = Graph.Easing(0, 100, OPEN_LENGTH, openFrame, 0);
		DrawMenus(g, area.X, area.Y, area.Width, area.Height, menus, style, openRatio);
	}

	/// <summary>Draws the menu or a sub menu.</summary>
	/// <param name="openRatio">How far it is open, in percent.</param>
	public void DrawMenus(Graphics g, int x, int y, int width, int height, List<MenuItem> menus, Styles style, int openRatio)
	{
		Size size = GetMenuSize(style);
		Size margin = GetMenuMargin(style);
		GetItemCellNum(menus, out int columns, out _);
		bool board = Style != Styles.Icon;
		bool opening = board && openRatio < 100;
		// It unrolls downwards, with its entries in their places.
		if (opening)
			g.PushClip(x, y, width, height * openRatio / 100);
		if (board)
			DrawBoard(g, x, y, width, height);
		for (int i = 0; i < menus.Count; i++)
		{
			MenuItem item = menus[i];
			int column = Style == Styles.Classic ? item.Column : columns - 1 - item.Column;
			int left = x + column * (size.Width + margin.Width);
			int top = y + 1 + CountAbove(menus, i) * (size.Height + margin.Height);
			DrawMenu(g, left + 1, top, size, item, style);
		}
		if (opening)
			g.PopClip();
	}

	/// <summary>Draws what an entry lies on, and has the game draw the entry.</summary>
	/// <inheritdoc cref="OnDrawMenuItem"/>
	public void DrawMenuItem(
		Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state)
	{
		int frame = (Style == Styles.Icon ? BUTTON_FRAME : ITEM_FRAME) + (state == MenuStates.Active ? 1 : 0);
		Art.Menu.DrawHorizontalRectLayer(g, x, y, width, height, frame, 0);
		Font.PushLocalizeSetting(false);
		OnDrawMenuItem(g, x, y, width, height, menu, textRect, style, state);
		Font.PopLocalizeSetting();
	}

	private void DrawBoard(Graphics g, int x, int y, int width, int height)
	{
		g.SetColor(BorderShadowColor);
		g.DrawRect2(x, y, width, height);
		g.SetColor(BorderColor);
		g.FillRect(x, y, width - 1, height - 1);
		g.SetColor(BorderUpperColor);
		g.FillRect(x, y, width - 1, 1);
	}

	/// <summary>Draws an entry in its place, and lets it be touched there.</summary>
	private void DrawMenu(Graphics g, int x, int y, Size size, MenuItem item, Styles style)
	{
		(int drawnX, int drawnY) = (x, y);
		if (IsScaled)
		{
			g.PushMatrix(Matrix.ScaleTemporary(Scale.X, Scale.Y, 0, 0));
			g.BeginLocalCoordination(ref drawnX, ref drawnY);
		}
		if (style == Styles.Icon)
			g.PushFont(6);
		g.SetColor(Graphics.BLACK);
		RectF text = GetTextRect(size, style);
		(text.X, text.Y) = (text.X + drawnX, text.Y + drawnY);
		DrawMenuItem(g, drawnX, drawnY, size.Width - 2, size.Height, item, text, style, GetState(item, style));
		if (style == Styles.Icon)
			g.PopFont();
		if (IsScaled)
		{
			g.EndLocalCoordination();
			g.PopMatrix();
		}
		item.Visible = true;
		item.DisplayRect = new Rect(x, y, (int)(Scale.X * size.Width) - 2, (int)(Scale.Y * size.Height));
		item.DisplayStyle = style;
		int margin = Style == Styles.Icon ? 2 : 0;
		ZvGameView.AddTouch(
			g, style == Styles.Sub ? TID_SUBMENU : TID_MAINMENU, x, y, Scale.X * size.Width, Scale.Y * size.Height, item.Id,
			TouchOption.Create().Margin(margin, margin, margin, margin));
	}

	/// <summary>Where an entry's name goes, from the entry's corner on.</summary>
	private static RectF GetTextRect(Size size, Styles style)
	{
		if (style == Styles.Icon)
			return new RectF(1, size.Height - 10, size.Width - 4, 6);
		(int left, int right) = style switch
		{
			Styles.Classic => (24, 3),
			Styles.Sub => (8, 8),
			_ => (5, 5),
		};
		return new RectF(left - 1, size.Height * 0.5f - 6, size.Width - left - right, 12);
	}

	private MenuStates GetState(MenuItem item, Styles style)
	{
		if (item.Id == select_)
			return MenuStates.Active;
		if (!IsExpand())
			return MenuStates.Normal;
		if (SelectedItem?.Parent == item)
			return style == Styles.Icon && expandOfTouch_ ? MenuStates.Normal : MenuStates.Active;
		return style == Styles.Sub ? MenuStates.Normal : MenuStates.Dark;
	}

	/// <summary>Whoever uses keys sees the choice by a finger.</summary>
	private void DrawFinger(Graphics g)
	{
		const int OVERLAP = 3;
		const int ROOM = 20;
		if (!hasKeyPad_ || !Focused || SelectedItem is not { } item || Form == null || Form != FormManager.GetInstance().GetTopForm())
			return;
		Rect entry = item.DisplayRect;
		int y = entry.Top + entry.Height / 2;
		if (Style != Styles.Icon && entry.Right < ZvGameView.GetInstance().GetGameWidth() - ROOM)
			Art.DrawFinger(g, entry.Right - OVERLAP, y, Dir.LEFT);
		else
			Art.DrawFinger(g, entry.Left + (Style == Styles.Icon ? OVERLAP : -OVERLAP), y, Dir.RIGHT);
	}
}

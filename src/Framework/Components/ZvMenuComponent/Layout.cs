using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.component;

// Where the menu and its sub menu are.
public partial class ZvMenuComponent
{
	/// <summary>Frames in which the menu or a sub menu opens.</summary>
	private const int OPEN_LENGTH = 3;

	/// <summary>Pixels between buttons and their sub menu.</summary>
	private const int SUB_DISTANCE = 6;

	/// <summary>Frames since it began to open, and the same of the sub menu.</summary>
	private int openMainFrame_;
	private int openSubFrame_;

	/// <summary>Is the menu still opening?</summary>
	public bool IsMoving() => openMainFrame_ < OPEN_LENGTH;

	/// <summary>The size of an entry.</summary>
	public virtual Size GetMenuSize(Styles style) => style switch
	{
		Styles.Classic => new Size(71, Style == Styles.Icon ? 29 : 26),
		Styles.Icon => new Size(40, GetHeight()),
		Styles.Sub => new Size(78, GetHeight()),
		Styles.Command => new Size(43, GetHeight()),
		_ => new Size(0, GetHeight()),
	};

	/// <summary>The room between columns and between rows.</summary>
	/// <param name="style">Makes no difference: sub menus have the same.</param>
	public Size GetMenuMargin(Styles style) => Style != Styles.Icon ? new Size(-2, 0) : new Size(2, Columns > 1 ? 4 : -1);

	/// <summary>Where the menu is.</summary>
	public Rect GetMenuRect() => GetMenuRect(openMainFrame_);

	/// <param name="openFrame">Frames since it began to open.</param>
	/// <inheritdoc cref="GetMenuRect()"/>
	public Rect GetMenuRect(int openFrame)
	{
		bool icon = Style == Styles.Icon;
		Size size = GetMenuSize(Style);
		Size margin = GetMenuMargin(Style);
		GetItemCellNum(out int columns, out int rows);
		int width = (columns - 1) * (size.Width + margin.Width) + (icon ? (int)(Scale.X * size.Width) : size.Width + 1);
		int height = (rows - 1) * (size.Height + margin.Height) + (icon ? (int)(Scale.Y * size.Height) + 1 : size.Height + 3);
		Rect place = Limit(
			(icon ? (int)(Position.X + Size.Width) - width : 0) + Offset.X,
			(icon || Style == Styles.Command ? (int)(Position.Y + Size.Height) - height : 0) + Offset.Y, width, height);
		if (icon)
			place.X += Graph.Easing(ZvGameView.GetInstance().GetGameWidth() - place.X, 0, OPEN_LENGTH, openFrame, 80);
		return place;
	}

	/// <summary>Where the sub menu is; empty when none is open.</summary>
	public Rect GetSubRect()
	{
		if (Expanded is not { } open)
			return Rect.Null;
		bool icon = Style == Styles.Icon;
		Rect menu = GetMenuRect();
		Size size = GetMenuSize(Styles.Sub);
		int step = size.Height + GetMenuMargin(Styles.Sub).Height;
		int width = icon ? (int)(Scale.X * size.Width) : size.Width + 2;
		int height = (open.Childs.Count - 1) * step + (icon ? (int)(Scale.Y * size.Height) + 1 : size.Height + 3);
		int top = menu.Y + CountAbove(menuItems_, menuItems_.IndexOf(open)) * step;
		return icon
			? Limit(menu.Left - SUB_DISTANCE - width, top, width, height)
			: Limit(menu.Right - 1, top + 1, width, height);
	}

	private int GetHeight() => Style == Styles.Icon ? 29 : GetMenuSize(Styles.Classic).Height;

	/// <summary>Keeps a rectangle in the widget. One that is too large begins with it.</summary>
	private Rect Limit(int x, int y, int width, int height)
	{
		(int left, int top) = ((int)Position.X, (int)Position.Y);
		return new Rect(
			ZvUtil.Clamp(x, left, (int)(Position.X + Size.Width) - width),
			ZvUtil.Clamp(y, top, (int)(Position.Y + Size.Height) - height), width, height);
	}
}

using System;
using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.framework.component;

// The list of all entries that there are, and those that a menu has.
public partial class ZvMenuComponent
{
	private static readonly List<MenuData> menuData_ = [];

	/// <summary>Null until somebody asks about an entry without a menu.</summary>
	private static ZvMenuComponent sample_;

	/// <summary>Makes the screen that an entry opens; null for none.</summary>
	public delegate FormBase OnDecideDelegate();

	public int Columns
	{
		get
		{
			GetItemCellNum(out int columns, out _);
			return columns;
		}
	}

	/// <summary>Of the longest column.</summary>
	public int Rows
	{
		get
		{
			GetItemCellNum(out _, out int rows);
			return rows;
		}
	}

	/// <summary>Registers an entry for all menus.</summary>
	/// <param name="name">In Japanese.</param>
	/// <param name="icon">-1 for none.</param>
	/// <param name="onDecide">May be null.</param>
	public static Id Regist(string name, int icon, OnDecideDelegate onDecide)
	{
		Id id = new(menuData_.Count);
		menuData_.Add(new MenuData(id, name, icon, onDecide));
		return id;
	}

	/// <inheritdoc cref="Regist(string, int, OnDecideDelegate)"/>
	public static Id Regist(string name, OnDecideDelegate onDecide) => Regist(name, -1, onDecide);

	/// <summary>Is the entry there for the player?</summary>
	public static bool IsVisible(Id menuId) => GetSample().CheckParam(menuId, "visible");

	/// <summary>Is there anything new behind it?</summary>
	public static bool IsNew(Id menuId) => GetSample().CheckParam(menuId, "new");

	/// <summary>Shall the player be led to it?</summary>
	public static bool IsGuide(Id menuId) => GetSample().CheckParam(menuId, "guide");

	/// <summary>An empty menu of the game's own class, which knows about its entries.</summary>
	public static ZvMenuComponent GetSample() => sample_ ??= (ZvMenuComponent)ZorvaEngine.Types.MenuComponent.Create();

	/// <summary>Takes all entries out.</summary>
	public void Clear() => menuItems_.Clear();

	public void AddMenu(Id menuId, bool enable) => AddMenu(0, menuId, enable);

	/// <summary>Adds an entry, if it is there for the player.</summary>
	/// <param name="enable">Can it be chosen?</param>
	public void AddMenu(int column, Id menuId, bool enable)
	{
		ArgumentOutOfRangeException.ThrowIfNegative(column);
		if (!IsVisible(menuId))
			return;
		menuItems_.Add(MakeItem(menuId, enable));
		menuItems_[^1].Column = column;
		if (menuItems_.Count == 1 || menuId == mainMenuSelect_)
			select_ = menuId;
	}

	/// <summary>Adds an entry to a sub menu, if both are there for the player.</summary>
	/// <inheritdoc cref="AddMenu(int, Id, bool)"/>
	public void AddMenu(Id parentMenuId, Id menuId, bool enable)
	{
		if (!IsVisible(parentMenuId) || !IsVisible(menuId) || menuItems_.Find(item => item.Id == parentMenuId) is not { } parent)
			return;
		parent.Childs.Add(MakeItem(menuId, enable));
		parent.Childs[^1].Parent = parent;
	}

	/// <summary>Null if the menu hasn't that entry.</summary>
	public MenuItem GetMenuItem(int menuId)
	{
		foreach (MenuItem item in menuItems_)
		{
			if (item.Id == menuId)
				return item;
			foreach (MenuItem child in item.Childs)
			{
				if (child.Id == menuId)
					return child;
			}
		}
		return null;
	}

	/// <summary>
	/// Asks about an entry. What holds for one in its sub menu holds for it too, unless that is open and shows it itself.
	/// </summary>
	public bool CheckParam(Id menuId, string key)
	{
		if (menuItems_.Count == 0)
			return OnCheckParam(menuId, key);
		MenuItem item = GetMenuItem(menuId);
		if (item == null || item == Expanded)
			return false;
		if (OnCheckParam(item.Id, key))
			return true;
		foreach (MenuItem child in item.Childs)
		{
			if (OnCheckParam(child.Id, key))
				return true;
		}
		return false;
	}

	/// <summary>How many columns there are, and how many rows the longest has.</summary>
	public void GetItemCellNum(out int columns, out int rows) => GetItemCellNum(menuItems_, out columns, out rows);

	/// <inheritdoc cref="GetItemCellNum(out int, out int)"/>
	public static void GetItemCellNum(List<MenuItem> items, out int columns, out int rows)
	{
		(columns, rows) = (0, 0);
		for (int i = 0; i < items.Count; i++)
		{
			columns = Math.Max(columns, items[i].Column + 1);
			rows = Math.Max(rows, CountAbove(items, i) + 1);
		}
	}

	/// <summary>The place of an entry among those that were drawn; -1 for one that isn't there or is in a sub menu.</summary>
	public void GetCell(Id menuId, out int column, out int row)
	{
		(column, row) = (-1, -1);
		int index = menuItems_.FindLastIndex(item => item.Id == menuId);
		if (index < 0)
			return;
		column = menuItems_[index].Column;
		row = 0;
		for (int i = 0; i < index; i++)
		{
			if (menuItems_[i].Visible && menuItems_[i].Column == column)
				row++;
		}
	}

	/// <summary>The entry in a place; <see cref="Id.Empty"/> for none.</summary>
	public Id GetItemId(int column, int row)
	{
		foreach (MenuItem item in menuItems_)
		{
			if (item.Visible && item.Column == column && row-- == 0)
				return item.Id;
		}
		return Id.Empty;
	}

	/// <summary>Answers a question about an entry. All are there, and nothing else holds for them.</summary>
	protected virtual bool OnCheckParam(Id menuId, string key) => key == "visible";

	private static MenuItem MakeItem(Id menuId, bool enable)
	{
		MenuData data = menuData_[menuId];
		return new MenuItem(data.Id, data.Name, data.Icon, enable);
	}

	/// <summary>How many entries of its column come before one.</summary>
	private static int CountAbove(List<MenuItem> items, int index)
	{
		int count = 0;
		for (int i = 0; i < index; i++)
		{
			if (items[i].Column == items[index].Column)
				count++;
		}
		return count;
	}

	/// <summary>How many entries of a column were drawn.</summary>
	private int CountDrawn(int column)
	{
		int count = 0;
		foreach (MenuItem item in menuItems_)
		{
			if (item.Visible && item.Column == column)
				count++;
		}
		return count;
	}

	/// <summary>An entry that menus can have.</summary>
	/// <param name="Name">In Japanese.</param>
	/// <param name="Icon">-1 for none.</param>
	/// <param name="OnDecide">May be null.</param>
	public sealed record MenuData(Id Id, string Name, int Icon, OnDecideDelegate OnDecide);
}

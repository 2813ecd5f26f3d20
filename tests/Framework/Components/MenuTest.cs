/*
 * Checks how menus are moved through, opened, placed and remembered. The entries are registered
 * once, in ids_, and all tests share them. Fill hangs them into a menu, and AddMenu also puts the
 * choice on A, since a menu starts with the choice of the one before it. Keys are written as signs
 * that keys_ turns into key codes, and taps go through TapEntry.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using Styles = zorva.framework.component.ZvMenuComponent.Styles;

namespace Framework.Tests;

/// <summary>Menus of the entries A to E, of which B has a sub menu with b, c and d, and E can't be chosen.</summary>
public sealed class MenuTest : WidgetTest
{
	/// <summary>
	/// The place of a letter is also its index in ids_: A to E are 0 to 4, and b, c and d are 5 to
	/// 7. Fill, TapEntry and NewMenu count on this order.
	/// </summary>
	private const string ENTRIES = "ABCDEbcd";

	private static readonly Id[] ids_ = [.. ENTRIES.Select(name => ZvMenuComponent.Regist(name.ToString(), null))];

	private static readonly Dictionary<char, int> keys_ = new()
	{
		['^'] = Canvas.KEY_UP, ['v'] = Canvas.KEY_DOWN, ['<'] = Canvas.KEY_LEFT, ['>'] = Canvas.KEY_RIGHT, ['.'] = Canvas.KEY_SELECT,
		['x'] = Canvas.KEY_SOFT2,
	};

	/// <summary>What is chosen after some keys, and what was decided.</summary>
	[Theory]
	[InlineData(Styles.Classic, 1, "v", "B")]
	[InlineData(Styles.Classic, 1, "^", "E")]
	[InlineData(Styles.Classic, 1, "v>", "b")]
	[InlineData(Styles.Classic, 1, "v>^", "d")]
	[InlineData(Styles.Classic, 1, "v>v<", "B")]
	[InlineData(Styles.Classic, 1, "v.vx", "B")]
	[InlineData(Styles.Classic, 1, "v.v.", "c c")]
	[InlineData(Styles.Classic, 1, ">", "A A")]
	[InlineData(Styles.Classic, 1, "^>", "E")]
	[InlineData(Styles.Classic, 1, "^.", "E")]
	[InlineData(Styles.Icon, 1, "v<", "b")]
	[InlineData(Styles.Icon, 1, "v<<", "b")]
	[InlineData(Styles.Icon, 1, "v<>", "B")]
	[InlineData(Styles.Icon, 1, "<", "A")]
	[InlineData(Styles.Classic, 3, ">", "B")]
	[InlineData(Styles.Classic, 3, "<", "C")]
	[InlineData(Styles.Icon, 3, "<", "B")]
	[InlineData(Styles.Icon, 3, "v<<", "C")]
	[InlineData(Styles.Command, 1, "vv.", "C C")]
	public void KeysMoveTheChoice(Styles style, int columns, string keys, string expected)
	{
		// With "v.v." the choice goes to B, select opens the sub menu on b, down leads to c and
		// select decides it, which gives "c c". With "v.vx" the soft key closes the sub menu again
		// and B is left, undecided.
		ZvMenuComponent menu = AddMenu(style, columns);
		// In three columns the first holds A and D, the second B and E, and the third C. Icon
		// menus run from right to left, so "v<<" goes from D to E and then to C, as the third
		// column has no second row.
		foreach (char key in keys)
			Press(keys_[key]);
		// While nothing is decided the second name is empty, and Trim removes the space left
		// behind.
		Assert.Equal(expected, $"{menu.SelectedItem.Name} {menu.DecidedItem?.Name}".Trim());
	}

	[Fact]
	public void TouchesOpenAndChoose()
	{
		ZvMenuComponent menu = AddMenu(Styles.Classic, 1);
		TapEntry(menu, 'B');
		Assert.Equal("B True", $"{menu.SelectedItem.Name} {menu.IsExpand(ids_[1])}");
		TapEntry(menu, 'c');
		Assert.Equal("c", menu.DecidedItem.Name);
		// The decision for c is taken back, so that the next tap can decide anew.
		menu.CancelDecide();
		TapEntry(menu, 'C');
		// Choosing C in the main menu also closes the sub menu that B had open.
		Assert.Equal("C False", $"{menu.DecidedItem.Name} {menu.IsExpand()}");
	}

	[Fact]
	public void AnEntryOpensAScreenInPlaceOfTheMenu()
	{
		TestForm screen = new();
		Id entry = ZvMenuComponent.Regist("screen", () => screen);
		Add(() =>
		{
			ZvMenuComponent menu = new("menu", Styles.Sub);
			menu.AddMenu(entry, true);
			return menu;
		});
		Press(Canvas.KEY_SELECT);
		Assert.Same(screen, forms_.GetTopForm());
		// The count stays at 1: the new form replaces the one with the menu and isn't laid over
		// it.
		Assert.Equal(1, forms_.Count);
	}

	[Fact]
	public void TheNextMenuRemembersTheChoice()
	{
		ZvMenuComponent first = AddMenu(Styles.Classic, 1);
		Press(Canvas.KEY_DOWN);
		Press(Canvas.KEY_RIGHT);
		first.Dispose();
		// The sub menu was open when the first menu went, yet the next one starts on B, the main
		// entry. Neither another name nor another style matters.
		Assert.Equal("B", form_.AddComponent(Fill(new ZvMenuComponent("next", Styles.Icon), 1)).SelectedItem.Name);
		AddMenu(Styles.Sub, 1).Select(ids_[0]);
	}

	/// <summary>A whole menu as "x,y width x height", on a widget from 0, 0 to 240, 342.</summary>
	[Theory]
	[InlineData(Styles.Classic, 1, 9, "0,0 72x133")]
	[InlineData(Styles.Classic, 3, 9, "0,0 210x55")]
	[InlineData(Styles.Command, 1, 9, "0,209 44x133")]
	[InlineData(Styles.Icon, 1, 0, "240,203 36x139")]
	[InlineData(Styles.Icon, 1, 1, "220,203 36x139")]
	[InlineData(Styles.Icon, 1, 2, "208,203 36x139")]
	[InlineData(Styles.Icon, 1, 3, "204,203 36x139")]
	public void AMenuHasItsPlace(Styles style, int columns, int frame, string expected)
	{
		// An icon menu slides in from the right edge within three frames. The way still to go is
		// 36 x (3 - n)² / 9, that is 36, 16, 4 and 0, so x runs from 240 to 204.
		Rect place = AddMenu(style, columns).GetMenuRect(frame);
		Assert.Equal(expected, $"{place.X},{place.Y} {place.Width}x{place.Height}");
	}

	[Theory]
	[InlineData(Styles.Classic, "71,27 80x81")]
	[InlineData(Styles.Icon, "128,231 70x83")]
	public void ASubMenuOpensBesideItsEntry(Styles style, string expected)
	{
		ZvMenuComponent menu = AddMenu(style, 1);
		menu.Expand(ids_[1]);
		Rect place = menu.GetSubRect();
		Assert.Equal(expected, $"{place.X},{place.Y} {place.Width}x{place.Height}");
		// On a widget of 90 the sub menu no longer fits at its usual height (27 + 81 = 108 for the
		// classic one), so it moves up until it ends at the lower edge.
		menu.SetPosition(0, 0, 240, 90);
		Assert.Equal(90, menu.GetSubRect().Bottom);
		menu.Collapse();
		Assert.True(menu.GetSubRect().IsEmpty);
	}

	[Fact]
	public void AMenuWithoutEntriesDoesNothing()
	{
		ZvMenuComponent menu = Add(() => new ZvMenuComponent("menu", Styles.Classic), 3);
		foreach (int key in keys_.Values)
			Press(key);
		Assert.Null(menu.SelectedItem);
		Assert.Null(menu.DecidedItem);
		Assert.Empty(GetAreas(View, id => id == ZvMenuComponent.TID_MAINMENU));
	}

	/// <summary>What is new in a sub menu is told by its entry, until it is open.</summary>
	[Fact]
	public void AnEntryTellsOfItsSubMenu()
	{
		NewMenu menu = Add(() => Fill(new NewMenu(), 1));
		// The letters are picked by index alone. B answers for c while its sub menu is closed, and
		// once that is open c speaks for itself.
		Assert.Equal("Bc", string.Concat(ENTRIES.Where((_, i) => menu.CheckParam(ids_[i], "new"))));
		menu.Expand(ids_[1]);
		Assert.Equal("c", string.Concat(ENTRIES.Where((_, i) => menu.CheckParam(ids_[i], "new"))));
	}

	private static T Fill<T>(T menu, int columns)
		where T : ZvMenuComponent
	{
		// The main entries are dealt out to the columns in turn. E, with index 4, is the one that
		// is added switched off.
		for (int i = 0; i < 5; i++)
			menu.AddMenu(i % columns, ids_[i], i < 4);
		// The rest go under B, which must have been added before.
		for (int i = 5; i < ids_.Length; i++)
			menu.AddMenu(ids_[1], ids_[i], true);
		return menu;
	}

	/// <summary>The choice is on A.</summary>
	private ZvMenuComponent AddMenu(Styles style, int columns)
	{
		ZvMenuComponent menu = Add(() => Fill(new ZvMenuComponent("menu", style), columns), 3);
		// Needed because the choice is remembered from menu to menu, so an earlier test could have
		// left it elsewhere.
		menu.Select(ids_[0]);
		return menu;
	}

	private void TapEntry(ZvMenuComponent menu, char entry)
	{
		// The place is read at the moment of the tap, so B has to be open before one of its sub
		// entries is tapped.
		Rect place = menu.GetMenuItem(ids_[ENTRIES.IndexOf(entry, StringComparison.Ordinal)]).DisplayRect;
		Tap(place.Center.X, place.Center.Y);
	}

	/// <summary>Only c is new.</summary>
	private sealed class NewMenu() : ZvMenuComponent("menu", Styles.Classic)
	{
		/// <summary>
		/// Index 6 is c. Other keys are left to the base class.
		/// </summary>
		protected override bool OnCheckParam(Id menuId, string key) =>
			key == "new" ? menuId == ids_[6] : base.OnCheckParam(menuId, key);
	}
}

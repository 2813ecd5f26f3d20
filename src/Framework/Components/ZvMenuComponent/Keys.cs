using System;
using System.Collections.Generic;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

// How keys move the choice, and open and close sub menus.
public partial class ZvMenuComponent
{
	/// <summary>How much smaller buttons are that stand in one column.</summary>
	private const float ICON_SCALE = 0.9f;

	/// <summary>The key that points to where sub menus open.</summary>
	private int OpeningKey => Style == Styles.Classic ? Canvas.KEY_RIGHT : Canvas.KEY_LEFT;

	private int ClosingKey => Style == Styles.Classic ? Canvas.KEY_LEFT : Canvas.KEY_RIGHT;

	protected override void OnUpdate()
	{
		ClickedItem = null;
		UpdateKeyMode();
		if (Style == Styles.Icon && Columns <= 1)
			Scale = new PointF(ICON_SCALE, ICON_SCALE, 0);
		openMainFrame_++;
		openSubFrame_++;
		if (Focused)
			ReadKeys();
	}

	/// <summary>Who takes to the keys goes on in the sub menu that he touched open.</summary>
	private void UpdateKeyMode()
	{
		bool keys = ZvGamePad.GetInstance().IsKeyMode();
		if (keys && !hasKeyPad_ && Expanded is { } open && open == SelectedItem)
			select_ = open.Childs[0].Id;
		hasKeyPad_ = keys;
	}

	private void ReadKeys()
	{
		Canvas canvas = Canvas.GetInstance();
		// A key that is held moves the choice on, but chooses nothing.
		bool fresh = canvas.CheckKeyPulse(OpeningKey);
		if (canvas.CheckKeyRepeat(Canvas.KEY_UP))
			StepRow(-1);
		else if (canvas.CheckKeyRepeat(Canvas.KEY_DOWN))
			StepRow(1);
		else if (canvas.CheckKeyRepeat(OpeningKey))
			StepIn(fresh);
		else if (canvas.CheckKeyRepeat(ClosingKey))
			StepOut();
		else if (SelectedItem is { } selected && canvas.CheckKeyPulse(Canvas.KEY_SELECT))
			Click(selected);
		else if (IsExpand() && !expandOfTouch_ && ZvSoftLabel.MODORU.IsPush())
			Collapse();
	}

	private void Click(MenuItem item)
	{
		ClickedItem = item;
		if (!item.Enable)
			return;
		if (item.Childs.Count == 0)
			DecideMenu(item);
		else if (!expandOfTouch_ || item != Expanded)
			Enter(item);
	}

	/// <summary>Opens a sub menu and puts the choice into it.</summary>
	private void Enter(MenuItem item)
	{
		Expand(item.Id);
		expandOfTouch_ = false;
		select_ = item.Childs[0].Id;
	}

	private void StepRow(int step)
	{
		if (SelectedItem is not { } item)
		{
			SelectFirst();
			return;
		}
		if (item.Parent != null)
		{
			List<MenuItem> childs = item.Parent.Childs;
			select_ = childs[Wrap(childs.IndexOf(item) + step, childs.Count)].Id;
			return;
		}
		GetCell(item.Id, out int column, out int row);
		int rows = CountDrawn(column);
		if (rows == 0)
			return;
		select_ = GetItemId(column, Wrap(row + step, rows));
		if (expandOfTouch_)
			Expand(select_);
	}

	/// <summary>Goes to where sub menus open.</summary>
	private void StepIn(bool fresh)
	{
		if (SelectedItem is not { } item)
			SelectFirst();
		else if (item.Parent == null && Columns > 1)
			StepColumn(item, 1);
		else if (item.Childs.Count > 0)
			Enter(item);
		else if (Style == Styles.Classic && fresh && item.Enable)
			DecideMenu(item);
	}

	private void StepOut()
	{
		if (SelectedItem is not { } item)
			SelectFirst();
		else if (item.Parent != null)
			Collapse();
		else if (Columns > 1)
			StepColumn(item, -1);
	}

	/// <summary>Columns are numbered towards where sub menus open.</summary>
	private void StepColumn(MenuItem item, int step)
	{
		GetCell(item.Id, out int column, out int row);
		column = Wrap(column + step, Columns);
		int rows = CountDrawn(column);
		if (rows > 0)
			select_ = GetItemId(column, Math.Min(row, rows - 1));
	}

	private void SelectFirst()
	{
		if (GetItemId(0, 0) is var first && first != Id.Empty)
			select_ = first;
	}

	private static int Wrap(int index, int count) => (index + count) % count;
}

/*
 * Lists the towns, found or not, and leads to the confirmation of a move. Init keeps them in
 * towns_, whose index the rows and Choose share. Choose hands the found ones to TownConfirmWindow
 * as pages and closes the list too if a move was paid for. DrawRow decides between a pending move,
 * an unknown town and the figures from DrawTown.
 */
using System;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>All towns that the shop can move to.</summary>
internal sealed class TownListWindow : ListWindow
{
	/// <summary>Of the column that tells how much a town likes the shop, from a row's right edge.</summary>
	private const int LEVEL = 100;

	private MachiData[] towns_;

	protected override int Count => towns_.Length;

	protected override int RowsInView => 5;

	protected override int RowHeight => 22;

	/// <summary>
	/// Empty places in the data are dropped, so the other methods needn't test for null.
	/// </summary>
	public override void Init() => towns_ = Array.FindAll(MachiData.data, static town => town != null);

	/// <summary>The player has seen what is new.</summary>
	public override void Finish()
	{
		// A found town loses its mark. One that isn't found keeps it, so it can still be shown as
		// new later.
		foreach (MachiData town in towns_)
			town.new_ &= town.state_ != MachiData.STATE_FINDED;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("お店の移転"), 27);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "親密度", row.Right - LEVEL, Graphics.ANCHOR_CENTER);
		DrawHead(g, window, "移転費用", row.Right, Graphics.ANCHOR_RIGHT);
		DrawRows(g, window);
		g.SetColor(Paper.WORD);
		g.DrawString("どの町に移転しますか？", window.Center, window.Bottom - 23, Graphics.ANCHOR_CENTER);
	}

	protected override void Choose(int index)
	{
		if (towns_[index].state_ != MachiData.STATE_FINDED)
		{
			ToastComponent.Add(Form, LT("この町はまだ見つかってません"), unchecked((int)ToastComponent.Colors.Red));
			return;
		}
		// The pages hold found towns sorted by sort_, so a row's index doesn't fit them. If the
		// second of three towns isn't found and the order is the same, row 2 becomes page 1.
		MachiData[] found = [.. towns_.Where(static town => town.state_ == MachiData.STATE_FINDED).OrderBy(static town => town.sort_)];
		Form.Push(
			SubForm.MakeTownConfirm(found, Array.IndexOf(found, towns_[index])),
			answer =>
			{
				// With -1 nothing was decided and the list stays open; a paid move answers 1.
				if (answer.result_ != -1)
					Form.Pop();
			});
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		MachiData town = towns_[index];
		bool isFound = town.state_ == MachiData.STATE_FINDED;
		bool isHome = town.id_ == S.SelectMachi;
		int y = row.Center.Y;
		if (isHome && index != Form.select_)
			GUtil.FillRect(g, row, Paper.MEADOW);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(isFound ? town.name_ : "？？？？？？", row.X + ICON, y, Graphics.ANCHOR_MIDDLE);
		if (isHome)
			DrawNow(g, row);
		else if (isFound && town.new_)
			DrawNew(g, row);
		// The sign of a pending move takes the place of level and price, and unknown towns get a
		// minus in both columns.
		if (town.id_ == S.MachiIten)
			AppDraw.DrawMoveGauge(g, row.Right - 19, row.Y + 8);
		else if (!isFound)
		{
			Num.NumBlue.DrawAnchor(g, row.Right - LEVEL, y, GUtil.NUM_FRAME_MINUS, CENTERED);
			Num.NumBlue.DrawAnchor(g, row.Right - 2, y, GUtil.NUM_FRAME_MINUS, RIGHT_MIDDLE);
		}
		else
			DrawTown(g, town, row.Right, y, isHome);
	}

	private void DrawTown(Graphics g, MachiData town, int right, int y, bool isHome)
	{
		// A town where the shop has never been open has a mark instead of a level, and for the
		// same reason no sign of the highest level below.
		if (town.openCount_ == 0)
			AppDraw.DrawNew(g, right - LEVEL, y, CENTERED, -1, -1);
		else
			GUtil.DrawNumConnmaImage(g, Num.Num06B, town.Level, right - LEVEL, y, 0, CENTERED);
		// It is drawn over the number while the blink is on, so the two take turns.
		if (town.openCount_ > 0 && town.IsLevelMax() && IsBlinkOn)
			AppDraw.DrawMax(g, right - LEVEL, y, CENTERED);
		if (!isHome)
			GUtil.DrawMoneyImage2(g, town.cost_, right - 2, y, RIGHT_MIDDLE);
	}
}

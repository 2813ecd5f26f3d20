/*
 * Shows the known animals in a scrolling grid of three by three cells, where they move about. Init
 * picks and sorts them and makes plays_, which runs parallel to animals_. Update counts down what
 * each animal is doing, picks a new motion when the time is up, and moves the cursor; Draw shows
 * the rows from Form.scrollValue_ on.
 */
using System;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The animals that are known. Each does now one thing, now another.</summary>
internal sealed class AnimalListWindow : GameWindow
{
	private const int COLUMNS = 3;
	private const int ROWS = 3;
	private const int CELL_WIDTH = 66;
	private const int CELL_HEIGHT = 48;
	private const int GAP = 2;

	private static readonly int[] motions_ =
		[BodyAnimal.TOBU_R, BodyAnimal.WALK_R, BodyAnimal.WAIT_R, BodyAnimal.KYUUKEI_R, BodyAnimal.SYOKUZI_R];

	private Character[] animals_;

	/// <summary>What each does, and for how many frames on.</summary>
	private (int Motion, int Left)[] plays_;

	/// <summary>
	/// Rounds up, and never gives less than a full view: 10 animals need 4 rows, while 4 animals
	/// need 2 and still get 3.
	/// </summary>
	private int RowCount => Math.Max((animals_.Length + COLUMNS - 1) / COLUMNS, ROWS);

	public override void Init()
	{
		animals_ =
		[
			.. Character.data.Where(static row => row is { state_: Character.STATE_FINDED, type_: Character.TYPE_ANIMAL })
				.OrderBy(static row => row.sort_),
		];
		// The counters start at zero, so the first Update picks a motion for each animal.
		plays_ = new (int, int)[animals_.Length];
	}

	public override WindowUpdate Update()
	{
		for (int i = 0; i < plays_.Length; i++)
			plays_[i] = plays_[i].Left > 0 ? plays_[i] with { Left = plays_[i].Left - 1 } : (Choose(animals_[i]), 80 + ZvUtil.Random(80));
		(int row, int column) = Math.DivRem(Form.select_, COLUMNS);
		int step = (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
		// Left and right wrap within the row: from column 2 a step right gives (3 + 3) % 3 = 0,
		// and from column 0 a step left gives 2.
		column += (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
		row = SubForm.GetNextRow(row, step, RowCount);
		int next = row * COLUMNS + (column + COLUMNS) % COLUMNS;
		// Scrolls just far enough to show the cursor's row: with row 4 and scroll 0 the range is 2
		// to 4, so it becomes 2. While the cursor rests, scrolling by the bar is not undone.
		if (next != Form.select_)
			Form.scrollValue_ = Math.Clamp(Form.scrollValue_, row - ROWS + 1, row);
		Form.select_ = next;
		return WindowUpdate.GoOn;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo.BoxInfo box = DrawWindow(g, LT("動物一覧"), 8, 8, 8).Box;
		if (animals_.Length == 0)
		{
			TextLayout.Draw(g, "動物がいません。", box.Left, box.Top, box.Width, box.Height, GUtil.COLOR_BLACK, 4, CENTERED);
			return;
		}
		for (int i = 0; i < COLUMNS * ROWS; i++)
		{
			int index = i + COLUMNS * Form.scrollValue_;
			Rect cell = new(
				box.Left + 4 + (CELL_WIDTH + GAP) * (i % COLUMNS), box.Top + 4 + (CELL_HEIGHT + GAP) * (i / COLUMNS), CELL_WIDTH, CELL_HEIGHT);
			Paper.DrawCell(g, cell, index == Form.select_ ? Paper.CHOSEN : Paper.STRIPE);
			ZvGameView.AddTouch(
				g, ZvGameView.ID_SLIST, cell.X, cell.Y, cell.Width, cell.Height, ZvGameView.VALUE_SELECT | index, TouchOption.Create());
			// The grid may have more cells than there are animals, and the cursor can stand on an
			// empty one.
			if (index < animals_.Length)
				DrawAnimal(g, cell, animals_[index], plays_[index].Motion);
			if (index == Form.select_)
				Com.FingerR.Draw(g, cell.X - 2, cell.Center.Y);
		}
		// As tall as the three rows without the gap below the last: 3 * 50 - 2 = 148.
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, box.Right - 8, box.Top + 4, 3, ROWS * (CELL_HEIGHT + GAP) - GAP, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([RowCount, ROWS, ZvGameView.VALUE_SELECT, COLUMNS]));
	}

	/// <summary>Only birds fly.</summary>
	private static int Choose(Character animal)
	{
		// For an animal that is no bird, flying turns into walking, so two of the five entries
		// make it walk.
		int motion = motions_[ZvUtil.Random(motions_.Length)];
		return motion == BodyAnimal.TOBU_R && !animal.Check(Character.FLAG_TORI) ? BodyAnimal.WALK_R : motion;
	}

	private void DrawAnimal(Graphics g, Rect cell, Character animal, int motion)
	{
		animal.Draw(g, cell.Center.X, cell.Bottom - 16, motion, Form.draw_, -1, -1);
		Rect band = new(cell.X + 1, cell.Bottom - 12, cell.Width - 2, 12);
		GUtil.DrawPaleStrip(g, band);
		g.PushFont(10);
		TextLayout.Draw(
			g, animal.name_, band.X + 1, band.Y + 1, band.Width - 2, band.Height - 2, GUtil.COLOR_BLACK, 0,
			CENTERED);
		g.PopFont();
	}
}

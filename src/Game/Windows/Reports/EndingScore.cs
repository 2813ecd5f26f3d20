/*
 * Counts the completed achievements one by one into a final score, then saves it with what the
 * next game may take over. Init fixes the rows and runs the first ending event. Update calls Count
 * on every second frame until that sets applause_, and from then on a press calls Keep. Only a
 * successful save runs the second event and closes the window.
 */
using System;
using System.Linq;
using data;
using R;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>The end of a game: all that was achieved is counted into its score. What the next game may begin with is kept.</summary>
internal sealed class EndingScore : GameWindow
{
	private const int ROWS = 5;
	private const int ROW_HEIGHT = 14;

	/// <summary>Counting begins after so many frames, with every second one.</summary>
	private const int START = 10;

	/// <summary>
	/// Not changed after Init; names_ has the same indices, and counted_ is the index of the next
	/// row to add.
	/// </summary>
	private ZissekiData[] rows_;
	private string[] names_;

	/// <summary>How many have been counted, and their sum.</summary>
	private int counted_;
	private long score_;
	private int frame_;

	/// <summary>Since all were counted; 0 before.</summary>
	private int applause_;

	public override void Init()
	{
		rows_ = [.. ZissekiData.data.Where(static row => row?.state_ == ZissekiData.STATE_CLEAR).OrderBy(static row => row.sort_)];
		names_ = Array.ConvertAll(rows_, static row => row.GetName());
		EventData.data[EventData.ID_ED1].Execute(null, null);
	}

	public override WindowUpdate Update()
	{
		frame_++;
		// With START at 10 the calls fall on frames 11, 13, 15 and so on. Three rows are added on
		// those, and the call on 17 finds none left and starts the applause; without rows that
		// happens on 11.
		if (applause_ > 0)
			applause_++;
		else if (frame_ > START && (frame_ - START) % 2 == 1)
			Count();
		// Presses during the count are ignored, so the score is complete when Keep compares it.
		if (applause_ == 0 || !canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// After a refused save applause_ is still set, so the next press here tries again.
		if (Keep())
		{
			EventData.data[EventData.ID_ED2].Execute(null, null);
			Form.Pop();
		}
		else
			Form.Push(LT("セーブに失敗しました"));
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("エンディング"), 11, 87, 5);
		WindowInfo.BoxInfo box = window.Box;
		Rect picture = DrawStage(g, window, Event.Bg01);
		DrawAssistants(g, picture);
		DrawScore(g, picture);
		DrawRows(g, box);
		// The scroll bar waits for the end of the count, as Count sets the scroll value itself
		// until then.
		if (applause_ == 0)
			return;
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, box.Right - 8, box.Top + 3, 5, ROWS * ROW_HEIGHT, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([rows_.Length, ROWS, ZvGameView.VALUE_SELECT]));
		AddTouchAnywhere();
		Com.Push.Draw(g, window.Box.Right - 4, window.Bottom - 16);
	}

	private void Count()
	{
		if (counted_ == rows_.Length)
		{
			applause_ = 1;
			return;
		}
		score_ += rows_[counted_++].ninnki_;
		// Keeps the newest row at the bottom of the five visible ones: after 5 rows the list still
		// starts at 0, after 6 at 1.
		Form.scrollValue_ = Math.Max(counted_ - ROWS, 0);
	}

	/// <summary>Puts score and camp into the system's record.</summary>
	/// <returns>False when that can't be written. The player may try again.</returns>
	private bool Keep()
	{
		// An equal score leaves the record and its name as they are.
		if (apdat_.GetHighScore() < score_)
		{
			apdat_.SetHighScore(score_);
			S.System.strHighscoreName = S.strName;
		}
		S.Ending = 1;
		S.System.OpenHighspeed = 1;
		// This and the changes above come before the save and aren't undone when it is refused; a
		// retry prepares the data again.
		apdat_.hikitsugi_.MakeHikitsugiData();
		// Only a refused write becomes false. Other exceptions go on to the caller.
		try
		{
			SaveManager.GetInstance().SaveSystem();
			return true;
		}
		catch (Exception e) when (Storage.IsRefused(e))
		{
			Log.Error("EndingScore", e);
			return false;
		}
	}

	private void DrawAssistants(Graphics g, Rect picture)
	{
		const int SIDE = 64;
		Seb left = applause_ == 0 ? Com.Assistant00R : Com.Assistant00HakusyuR;
		Seb right = applause_ == 0 ? Com.Assistant01L : Com.Assistant01HakusyuL;
		int frame = frame_ % left.GetMaxFrame();
		left.Draw(g, picture.X + SIDE, picture.Bottom - 5, frame, -1);
		right.Draw(g, picture.Right - SIDE, picture.Bottom - 5, frame, -1);
	}

	private void DrawScore(Graphics g, Rect picture)
	{
		int y = picture.Y + 33;
		GUtil.DrawPaleStrip(g, new Rect(picture.X, y - 10, picture.Width, 20));
		g.SetColor(Paper.WORD);
		g.DrawStringBold("スコア", picture.Center.X - 20, y, GUtil.COLOR_WHITE, RIGHT_MIDDLE);
		GraphicsUtil.DrawNumImage(g, Num.Num00, score_, picture.Right - 40, y, 0, RIGHT_MIDDLE);
		g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
		// The grade is looked up from the running sum, so it can change while rows are counted.
		Com.Grade.DrawAnchor(g, picture.Center.X, y, SuuchiTableData.GetClearPoint(score_), CENTERED);
		g.PopMatrix();
	}

	private void DrawRows(Graphics g, WindowInfo.BoxInfo box)
	{
		Rect row = new(box.Left + 3, box.Top + 4, box.Width - 17, ROW_HEIGHT);
		for (int i = Form.scrollValue_; i < rows_.Length && i < Form.scrollValue_ + ROWS; i++, row.Y += ROW_HEIGHT)
		{
			// Drawn before the check below, so rows not yet counted already have their empty
			// place. The tone goes by the index and moves along with its row.
			if (i % 2 == 0)
				g.FillRect(box.Left + 2, row.Y, box.Width - 4, ROW_HEIGHT, Paper.STRIPE);
			if (i >= counted_)
				continue;
			g.PushFont(10);
			g.SetColor(GUtil.COLOR_BLACK);
			g.DrawString(names_[i], row.X + 2, row.Center.Y, Graphics.ANCHOR_MIDDLE);
			g.PopFont();
			GUtil.DrawNumConnmaImage(
				g, Num.NumYellow, GUtil.NUM_PLUS, rows_[i].ninnki_, "", row.Right - 4, row.Center.Y, 0, RIGHT_MIDDLE);
		}
	}
}

using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.form;

// A list over the whole view, with a bar at its right edge. What a row is called stands at the left, its number and what that means in
// the middle, between two arrows.
public partial class ZvDebugFormEngine
{
	/// <summary>From row to row.</summary>
	private const int STEP = 16;

	/// <summary>From the top of the view, or of the columns' names, to the first row.</summary>
	private const int TOP = 10;
	private const int FONT_HEIGHT = 10;
	private const int COLUMN_HEIGHT = 14;

	/// <summary>Where names begin.</summary>
	private const int LEFT = 20;

	private const int NOTICE_DRAWS = 20;

	private readonly List<(string Label, int Width)> columns_ = [];

	/// <summary>Stands at the bottom for some draws; null for nothing.</summary>
	private string noticeText_;
	private int noticeWait_;

	public int BackColor { get; set; } = Graphics.GetColorOfRGB(0, 0, 0);
	public int FontColor { get; set; } = Graphics.GetColorOfRGB(255, 255, 255);

	/// <summary>How many rows fit.</summary>
	public int ShowNum => (View.GetGameHeight() - GetColumnHeight() - SoftHeight - 4) / STEP;

	/// <summary>What the rows leave free.</summary>
	public Rect SafeArea
	{
		get
		{
			int top = GetColumnHeight() + Math.Min(ShowNum, records_.Count) * STEP + 20;
			return new Rect(0, top, View.GetGameWidth(), View.GetGameHeight() - SoftHeight - top);
		}
	}

	private static ZvGameView View => ZvGameView.GetInstance();

	/// <summary>The room for the soft keys.</summary>
	private static int SoftHeight => View.GetSideSoftHeight() is > 0 and int height ? height + 10 : 20;

	/// <summary>Adds a column for the rows of <see cref="AddLabel"/>. It stays.</summary>
	/// <param name="label">Above it; may be null.</param>
	/// <param name="width">-1 for a share of what the others leave.</param>
	public void AddColumn(string label, int width) => columns_.Add((label, width));

	public void ClearColumns() => columns_.Clear();

	/// <summary>Shows a line at the bottom, for one draw at least.</summary>
	public void SetNotice(string text) => noticeText_ = text;

	public override bool PreDraw(Graphics g)
	{
		records_.Clear();
		g.FillRect(0, 0, View.GetGameWidth(), View.GetGameHeight(), BackColor);
		return true;
	}

	public override void PostDraw(Graphics g)
	{
		FindPage();
		g.PushFont(FONT_HEIGHT);
		Scroll();
		int[] columns = DrawColumns(g);
		int end = Math.Min(scroll_.Value + ShowNum, records_.Count);
		for (int i = scroll_.Value; i < end; i++)
			DrawRecord(g, i, GetColumnHeight() + TOP + (i - scroll_.Value) * STEP, columns);
		g.PopFont();
		DrawNotice(g);
	}

	private int GetColumnHeight() => columns_.Count > 0 ? COLUMN_HEIGHT : 0;

	/// <summary>Keeps the chosen row in view.</summary>
	private void Scroll()
	{
		int shown = ShowNum;
		select_ = Math.Max(Math.Min(select_, records_.Count - 1), 0);
		(scroll_.Minimum, scroll_.Maximum, scroll_.LargeChange) = (0, records_.Count, shown);
		int top = GetColumnHeight() + 1;
		scroll_.SetPosition(1, top, View.GetGameWidth() - 5, View.GetGameHeight() - top - SoftHeight - 1);
		if (select_ < scroll_.Value)
			scroll_.Value = select_;
		else if (select_ >= scroll_.Value + shown)
			scroll_.Value = select_ - shown + 1;
	}

	/// <summary>Draws what stands above the columns.</summary>
	/// <returns>Where each begins, and where the last ends.</returns>
	private int[] DrawColumns(Graphics g)
	{
		int free = View.GetGameWidth() - 35 - columns_.Sum(column => Math.Max(column.Width, 0));
		int shares = columns_.Count(column => column.Width < 0);
		int[] edges = new int[columns_.Count + 1];
		edges[0] = LEFT;
		g.SetColor(78, 130, 255);
		for (int i = 0; i < columns_.Count; i++)
		{
			int width = columns_[i].Width < 0 ? free / shares : columns_[i].Width;
			edges[i + 1] = edges[i] + width;
			g.DrawText(columns_[i].Label ?? "", edges[i], TOP, width, 0);
		}
		return edges;
	}

	private void DrawRecord(Graphics g, int index, int y, int[] columns)
	{
		Record record = records_[index];
		int width = View.GetGameWidth();
		int middle = (40 * width - 1600) / 100;
		g.SetColor(FontColor);
		if (index == select_)
			g.DrawString("○", 5, y + 1);
		if (record.Labels != null && columns_.Count > 0)
		{
			for (int i = 0; i < record.Labels.Length && i < columns_.Count; i++)
				g.DrawText(record.Labels[i], columns[i], y + 1, columns[i + 1] - columns[i], 0);
		}
		else
			g.DrawText(record.Name, LEFT, y + 1, middle - 25, 0);

		string number = record.Style == Styles.Index
			? $"[{(record.GetValue() + 1).ToString().PadLeft(record.Maximum.ToString().Length)}/{record.Maximum}]"
			: "";
		g.DrawString(number, middle + 21, y + 1);
		int valueX = middle + 23 + g.StringWidth(number);
		g.DrawText(record.Value ?? "", valueX, y + 1, width - 61 - valueX, 0);

		AddTouches(g, record, index, y, middle);
		g.FillRect(0, y + 14, width - 15, 0.5f, FontColor & 0xFFFFFF | 32 << 24);
	}

	/// <summary>The first tap chooses a row, and the second one clicks it. Numbers have an arrow on either side.</summary>
	private static void AddTouches(Graphics g, Record record, int index, int y, int middle)
	{
		const int REACH = -25;
		int value = ZvGameView.VALUE_SELECT | index;
		TouchOption option = record.OnClick == null
			? null
			: TouchOption.Create(TouchOption.FLAG_MARKER | TouchOption.FLAG_TOUCH_LIGHT);
		ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, LEFT, y, middle - 25, 12, value, option);
		if (record.Style == Styles.Plain)
			return;
		int move = IApplication.TotalFrames / 5 % 2;
		ZvGameView.AddTouch(
			g, ZvGameView.ID_ARROWPRESS_L, middle + 6 - move, y + 6, value, TouchOption.Create().Margin(REACH, 0, 0, 0));
		ZvGameView.AddTouch(
			g, ZvGameView.ID_ARROWPRESS_R, View.GetGameWidth() - 46 + move, y + 6, value, TouchOption.Create().Margin(0, REACH, 0, 0));
	}

	private void DrawNotice(Graphics g)
	{
		if (noticeText_ != null)
		{
			int side = View.GetSideSoftWidth();
			int bottom = View.GetGameHeight() - (View.GetSideSoftHeight() < 1 ? 7 : 6);
			g.SetColor(FontColor);
			g.DrawText(
				noticeText_, side, bottom, View.GetGameWidth() - 2 * side, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		}
		if (--noticeWait_ <= 0)
			noticeText_ = null;
	}
}

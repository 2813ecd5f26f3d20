using System;
using System.Collections.Generic;
using data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// Short messages that slide in at the right edge.
public partial class AppData
{
	private const int SHOWN_MAX = 5;
	private const int STRIP_HEIGHT = 44;

	/// <summary>From the oldest one on.</summary>
	private readonly List<TextHistory> history_ = [];

	/// <param name="chara">Who is shown beside it, or null.</param>
	/// <param name="money">An amount to show behind it; 0 for none.</param>
	/// <param name="zisseki">Points of an achievement to show instead; 0 for none.</param>
	public void AddHistory(string text, Character chara = null, int money = 0, int zisseki = 0) =>
		history_.Add(new TextHistory(text, chara, money, zisseki));

	/// <summary>Comes once in each frame.</summary>
	public void UpdateHistory()
	{
		int young = 0;
		for (int i = 0; i < history_.Count && young < TextHistory.HISTORY_LIMIT; i++)
		{
			if (++history_[i].frame_ < TextHistory.FRAME_FEEDOUT_START)
				young++;
		}
		history_.RemoveAll(static entry => entry.frame_ >= TextHistory.FRAME_END);
	}

	/// <param name="top">Where the first message stands.</param>
	public void DrawHistory(Graphics g, int top)
	{
		int right = GameView.GetInstance().GetGameWidth();
		int y = top;
		for (int i = 0; i < history_.Count && i < SHOWN_MAX; i++)
		{
			TextHistory entry = history_[i];
			if (i > 0)
				y += TextHistory.STEP;
			// The next ones move up in its place.
			if (entry.frame_ >= TextHistory.FRAME_FEEDOUT_START)
				y -= Graph.Easing(
					0, TextHistory.STEP, TextHistory.FRAME_END - TextHistory.FRAME_FEEDOUT_START,
					entry.frame_ - TextHistory.FRAME_FEEDOUT_START, 80);
			if (y + TextHistory.STEP >= top + STRIP_HEIGHT)
				break;
			int x = Graph.Easing(right, right - TextHistory.WIDTH, 3, entry.frame_, 80);
			int clipTop = Math.Max(y, top);
			g.PushClip(x, clipTop, TextHistory.WIDTH, y + TextHistory.HEIGHT - clipTop);
			entry.Draw(g, x, y);
			g.PopClip();
		}
	}
}

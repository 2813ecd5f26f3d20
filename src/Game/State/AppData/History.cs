using System;
using System.Collections.Generic;
using data;
using zorva.vessa.ui;

namespace ui;

// Short messages that slide in at the right edge.
public partial class AppData
{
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
	public void DrawHistory(Graphics g, int top) => throw new NotImplementedException();

	/// <summary>One of them.</summary>
	public sealed class TextHistory(string text, Character chara, int money, int zisseki)
	{
		/// <summary>How many there may be before the next ones have to wait.</summary>
		public const int HISTORY_LIMIT = 3;

		/// <summary>When it begins to leave, and when it has left.</summary>
		public const int FRAME_FEEDOUT_START = 100;
		public const int FRAME_END = 104;

		public readonly string text_ = text;
		public readonly Character chara_ = chara;
		public readonly int money_ = money;
		public readonly int zisseki_ = zisseki;

		/// <summary>Its age.</summary>
		public int frame_;
	}
}

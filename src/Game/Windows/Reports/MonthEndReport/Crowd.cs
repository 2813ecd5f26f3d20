using System;
using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>Those who have visited the shop in a month, in two rows. The better a town likes it, the more of them there are.</summary>
internal sealed class Crowd
{
	private const int STEP = 18;

	// How likely somebody is drawn who lives in the shop's town, and somebody from elsewhere.
	private const int LOCAL_WEIGHT = 100;
	private const int OTHER_WEIGHT = 20;

	// What is left of that, in percent, when he was.
	private const int LOCAL_REST = 60;
	private const int OTHER_REST = 30;

	/// <summary>By how much people come more or less often, the more they long for the woods.</summary>
	private static readonly (double Factor, int More)[] fever_ = [(0.8, -3), (0.9, -1), (1, 0), (1.1, 1), (1.2, 3)];

	private readonly List<(Character Visitor, int Frame)> visitors_ = [];

	/// <summary>Counts how often it was drawn.</summary>
	private int frame_;

	public Crowd()
	{
		int[] weights = new int[Character.data.Length];
		List<Character> locals = [];
		foreach (MachiData town in MachiData.data.Where(static town => town is { state_: MachiData.STATE_FINDED }))
		{
			bool isHere = town.id_ == S.SelectMachi;
			foreach (Character visitor in town.GetFindCustomerList2())
			{
				weights[visitor.id_] = isHere ? LOCAL_WEIGHT : OTHER_WEIGHT;
				if (isHere)
					locals.Add(visitor);
			}
		}
		if (!Array.Exists(weights, static weight => weight > 0))
			return;
		for (int count = GetCount(); visitors_.Count < count;)
		{
			int id = ZvUtil.RandomChoice(weights);
			Character visitor = Character.data[id];
			visitors_.Add((visitor, visitors_.Count + ZvUtil.Random(20)));
			weights[id] = Math.Max(1, weights[id] * (locals.Contains(visitor) ? LOCAL_REST : OTHER_REST) / 100);
		}
		// Nobody of the town stays away.
		foreach (Character local in locals.Where(local => !visitors_.Exists(row => row.Visitor == local)).ToArray())
		{
			int place = ZvUtil.Random(visitors_.Count);
			visitors_[place] = (local, visitors_[place].Frame);
		}
		ArrayUtil.Shuffle(visitors_);
	}

	/// <param name="center">The middle of both rows.</param>
	/// <param name="floor">What the front row stands on.</param>
	public void Draw(Graphics g, int center, int floor)
	{
		const int ROWS_APART = 11;
		frame_++;
		int front = visitors_.Count < 3 ? visitors_.Count : visitors_.Count / 2;
		int back = visitors_.Count - front;
		DrawRow(g, front, back, center - (back == front ? STEP / 2 : 0), floor - ROWS_APART);
		DrawRow(g, 0, front, center, floor);
	}

	private void DrawRow(Graphics g, int first, int count, int center, int floor)
	{
		int x = center - (count - 1) * STEP / 2;
		for (int i = first; i < first + count; i++, x += STEP)
			visitors_[i].Visitor.Draw(g, x, floor, Body.WAIT_R, visitors_[i].Frame + frame_, -1, -1);
	}

	private static int GetCount()
	{
		double count = 0;
		foreach (MachiData town in MachiData.data)
			if (town is { state_: MachiData.STATE_FINDED })
				count += town.id_ == S.SelectMachi ? town.Level : (town.Level - 1) / 3.0;
		(double factor, int more) = fever_[AppData.GetInstance().GetEconomy()];
		count = Math.Max(count * factor + more, 1);
		// What is left over is the chance of one more.
		int whole = (int)count;
		return ZvUtil.Random(100) < (int)(count * 100) % 100 ? whole + 1 : whole;
	}
}

using System.Collections.Generic;
using System.Linq;
using R;
using ui;
using zorva.vessa.ui;

namespace form;

/// <summary>What a tour costs, and all that is chosen for it: points for research of several kinds.</summary>
internal static class TourPrice
{
	/// <summary>Draws the points from right to left.</summary>
	/// <param name="x">Their right edge.</param>
	public static void Draw(Graphics g, List<int[]> price, float x, int y, int anchor)
	{
		for (int i = price.Count - 1; i >= 0; i--)
			x = GUtil.DrawKenkyuuPtImage2(g, price[i][0], price[i][1], x, y, anchor) - 2;
	}

	/// <summary>Draws the points behind a name. Where there isn't room, one number stands for all kinds of which it takes as many.</summary>
	/// <param name="x">Their right edge.</param>
	public static void Draw(Graphics g, List<int[]> price, float x, int y, int anchor, float room)
	{
		const int WIDTH = 37;
		if (price.Count * WIDTH <= room || price.Exists(cost => cost[1] != price[0][1]))
			Draw(g, price, x, y, anchor);
		else
			GUtil.DrawKenkyuuPtImage(
				g, CanPay(price) ? Num.NumYellow : Num.NumRed, [.. price.Select(static cost => cost[0])], price[0][1], x, y, anchor);
	}

	public static bool CanPay(List<int[]> price) => price.TrueForAll(static cost => AppData.GetInstance().GetKenkyuuPt(cost[0]) >= cost[1]);

	/// <summary>Takes the points, for the time being: they come back if the tour is called off.</summary>
	public static void Pay(List<int[]> price)
	{
		foreach (int[] cost in price)
			AppData.GetInstance().SubKenkyuuPt(cost[0], cost[1], true);
	}

	public static void GiveBack(List<int[]> price)
	{
		foreach (int[] cost in price)
			AppData.GetInstance().AddKenkyuuPt(cost[0], cost[1], true);
	}
}

using System;
using System.Linq;
using data;
using zorva.common.cfg;
using zorva.vessa.util;

namespace ui;

// How many may come at a time.
public partial class AppData
{
	private const int VISITORS_MIN = 2;

	/// <summary>Groups that stay overnight.</summary>
	public int GetSyukuhakuMaxNum()
	{
		int groups = GetMaxByFans(30) + 1 + (Config.DEBUG ? S.CustomerSyukuhakuKasan : 0);
		bool isBeginning = GetGameCalendar() is { Year: 1, Month: < 6 };
		return FollowDemand(Math.Clamp(groups, 2, 30) + (isBeginning ? 0 : 1));
	}

	/// <summary>Groups that leave the same day.</summary>
	public int GetHigaeriMaxNum() =>
		FollowDemand(Math.Clamp(GetMaxByFans(50) + (Config.DEBUG ? S.CustomerHigaeriKasan : 0), 1, 50));

	/// <summary>Customers of the shop.</summary>
	public int GetShopMaxNum() => FollowDemand(Math.Min(Graph.Easing(0, 25, 1000, GetShopFans(), 50) + 2, 25));

	/// <summary>The tents on the camp, with those that are being put up.</summary>
	[Obsolete("Nothing in the game calls this. GetSyukuhakuMaxNum says how many groups may stay.")]
	public int GetTentBuildingNum() => map_.HomeList.Count(static home => home.IsTentHave);

	/// <summary>What the upkeep of the camp and the shop costs in a month.</summary>
	public int GetTotalIzihi() => map_.GetParam(ChipModel.PARAM3) + mapShop_.GetParam(ChipModel.PARAM3);

	private static int GetMaxByFans(int max) => Graph.Easing(0, max, 2500, MachiData.GetFunTotal() + 30, 75);

	/// <summary>The fans of the town that the shop is in, and a smaller and smaller part of those of the next ones in the table.</summary>
	private static int GetShopFans()
	{
		int fans = MachiData.Find(S.SelectMachi).fan_;
		int percent = 20;
		foreach (MachiData town in MachiData.data)
		{
			if (percent <= 0)
				break;
			if (town is not { fan_: > 0 } || town.id_ == S.SelectMachi)
				continue;
			fans += percent * town.fan_ / 100;
			percent -= 5;
		}
		return fans;
	}

	private int FollowDemand(int visitors)
	{
		visitors = Math.Max(0, ChangeByPercent(visitors, ECONOMY_POINT[GetEconomy()]));
		visitors = ChangeByPercent(visitors, ItemData.GetItemKouka(ItemData.KOUKATYPE_0));
		return Math.Max(VISITORS_MIN, visitors);
	}

	/// <summary>Changes a number by one at least, unless by 0 percent.</summary>
	private static int ChangeByPercent(int value, int percent)
	{
		int change = value * percent / 100;
		return value + (change != 0 ? change : Math.Sign(percent));
	}
}

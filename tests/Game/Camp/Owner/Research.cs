using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using game;
using ui;

namespace Tests.Camp;

// What he spends his points on: research and tours.
internal sealed partial class Owner
{
	/// <summary>So many presents a tour has at most.</summary>
	private const int PRESENTS = 3;

	/// <summary>He takes what is new first. As long as he can't have all of that, he spares his points for it.</summary>
	private void Research()
	{
		int[] spared = new int[AppData.KENKYUU_PT_EMD];
		foreach (KenkyuuData offer in KenkyuuData.data.Where(IsOffered)
			.OrderBy(static offer => offer.BuyNum > 0).ThenBy(static offer => offer.sort_))
		{
			List<int[]> price = offer.GetCostKenkyuuPoint();
			if (price.TrueForAll(cost => Hub.GetKenkyuuPt(cost[0]) - spared[cost[0]] >= cost[1]))
				Open(SubForm.MakeResearchConfirm([offer]));
			else if (offer.BuyNum == 0)
				foreach (int[] cost in price)
					spared[cost[0]] = Math.Max(spared[cost[0]], cost[1]);
		}
	}

	private static bool IsOffered(KenkyuuData? offer) =>
		offer is { state_: not 0, costMoney_: 0 } && offer.time_ == KenkyuuData.IDLE && !offer.IsUrikire(false)
		&& (offer.frameTimeLimit_ == 0 || KenkyuuData.GetExecKenkyuuList().Count < 3)
		// Plants are offered again and again, and grow dearer.
		&& offer.BuyNum < 30;

	private static bool CanPay(List<int[]> price) => price.TrueForAll(static cost => Hub.GetKenkyuuPt(cost[0]) >= cost[1]);

	private void HoldTour()
	{
		SyoutaiData? tour = SyoutaiData.data.FirstOrDefault(
			static tour => tour is { state_: SyoutaiData.STATE_FINDED } && CanPay(tour.GetCostKenkyuuPoint()));
		if (tour == null || Camp.syoutai_ != null || Camp.KukakuList.Count == 0)
			return;
		Pay(tour.GetCostKenkyuuPoint());
		bool isAnimal = tour.Chara.type_ == Character.TYPE_ANIMAL;
		List<SyoutaiSentakushiData> chosen = [];
		foreach (SyoutaiSentakushiData choice in SyoutaiSentakushiData.data
			.Where(row => row != null && row.kitaichi_[tour.id_] > 0).OrderByDescending(row => row.kitaichi_[tour.id_]))
		{
			bool isOffered = isAnimal ? choice.Chara != null && !choice.IsLock() : choice.Urimono is { state_: UrimonoData.STATE_FINDED };
			if (!isOffered || chosen.Count == (isAnimal ? 1 : PRESENTS) || !CanPay(choice.GetCostKenkyuuPoint()))
				continue;
			Pay(choice.GetCostKenkyuuPoint());
			chosen.Add(choice);
		}
		stage.SyoutaiMode(tour, chosen);
		Kukaku site = Camp.KukakuList.MaxBy(static site => site.GetParam(ChipModel.PARAM1))!;
		stage.Confirm(site.Xi, site.Yi);
		readOn();
	}

	private static void Pay(List<int[]> price)
	{
		foreach (int[] cost in price)
			Hub.SubKenkyuuPt(cost[0], cost[1], true);
	}
}

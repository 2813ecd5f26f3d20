using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using game;
using ui;
using ui.formula;

namespace Tests.Camp;

// What he spends his points on: research and tours.
internal sealed partial class Owner
{
	/// <summary>So many presents a tour has at most.</summary>
	private const int PRESENTS = 3;

	/// <summary>The tour for whom the whole story waits.</summary>
	private const int LEGEND = 34;

	/// <summary>A dear guest whom he likes is worth so many others, since not all of them fit into a game.</summary>
	private const int FAVOURITE = 10;

	/// <summary>The kind of guests that goes with a love of animals.</summary>
	private const int LONERS = 3;

	/// <summary>After so many games, all kinds of guests have been liked by somebody.</summary>
	private const int LANDS = 5;

	/// <summary>He dares to invite who takes such a percentage of the pleasure of the most demanding guest whom he has pleased.</summary>
	private const int DARING = 200;
	private const int FIRST_GOAL = 60;

	/// <summary>Whoever wasn't pleased isn't asked again for so many months.</summary>
	private const int SECOND_TRY = 9;
	private readonly Dictionary<SyoutaiData, int> held_ = [];

	/// <summary>The gain of what neither pleases nor looks pretty, and of what brings guests or customers for a while.</summary>
	private const double NOTHING = 0.1;
	private const double BUSINESS = 5;

	/// <summary>What a plant has also helps all that is near.</summary>
	private const int SCENERY = 2;

	/// <summary>
	/// Nothing comes before the legendary guest. Then he takes what is new, research and tours alike, and of that what costs least. As long
	/// as he can't have all of it, he spares his points for it.
	/// </summary>
	private void Research()
	{
		int[] spared = new int[AppData.KENKYUU_PT_EMD];
		foreach ((List<int[]> price, bool isNew, _, Action take) in GetOffers().OrderBy(static offer => !offer.IsNew)
			.ThenBy(static offer => offer.Price.Sum(static cost => cost[1]) / offer.Gain).ToArray())
		{
			if (price.TrueForAll(cost => Hub.GetKenkyuuPt(cost[0]) - spared[cost[0]] >= cost[1]))
				take();
			else if (isNew)
				foreach (int[] cost in price)
					spared[cost[0]] = Math.Max(spared[cost[0]], cost[1]);
		}
	}

	/// <summary>What costs so much for each point of gain is taken in this order.</summary>
	private IEnumerable<(List<int[]> Price, bool IsNew, double Gain, Action Take)> GetOffers()
	{
		foreach (KenkyuuData offer in KenkyuuData.data.Where(IsOffered))
			yield return (offer.GetCostKenkyuuPoint(), offer.BuyNum == 0, offer.BuyNum == 0 || !playsWell ? 1 : GetGain(offer), () =>
			{
				if (IsOffered(offer))
					Open(SubForm.MakeResearchConfirm([offer]));
			});
		int pleased = SyoutaiData.data.Where(static tour => tour is { state_: SyoutaiData.STATE_CLEAR })
			.Select(static tour => tour.GetClearPoint()).DefaultIfEmpty(FIRST_GOAL).Max();
		// One of them at a time, and the guest needs a site.
		if (Hub.IsOpenSyoutai && Camp.syoutai_ == null && Camp.KukakuList.Exists(static site => !site.IsMichiganai()))
			foreach (SyoutaiData tour in SyoutaiData.data.Where(
				tour => tour is { state_: SyoutaiData.STATE_FINDED } && (tour.id_ == LEGEND || Month >= held_.GetValueOrDefault(tour) + SECOND_TRY
					&& 100 * (tour.clearPoint_ - tour.subBougyo_ * tour.num_) <= DARING * pleased)))
				yield return (GetPrice(tour), true, tour.id_ == LEGEND ? double.MaxValue : Likes(tour) ? FAVOURITE : 1, () => HoldTour(tour));
	}

	/// <summary>On each land somebody else plays, and each of them likes another kind of guests, and whoever knows them.</summary>
	private bool Likes(SyoutaiData tour) =>
		(IsForAnimal(tour) ? LONERS : tour.Chara.kyakusou_) % LANDS == play.Seed % LANDS
		|| Array.Exists(SyoutaiData.data, other =>
			other?.termsScript_?.GetProperties(CustomFormula.FIND_CHARACTER)?.Any(read => read[^1] == tour.Chara.id_) == true && Likes(other));

	/// <summary>How much more appeal and scenery the camp has with another one. What strengthens a facility does so wherever it stands.</summary>
	private static double GetGain(KenkyuuData offer) =>
		offer.Model is { } model ? Math.Max(NOTHING, model.param0Init_ + SCENERY * model.param1Init_)
		: offer.Item is { type_: ItemData.TYPE_SYOUHI } item
			? Math.Max(NOTHING, (item.GetPowerUpValue(ChipModel.PARAM0) + item.GetPowerUpValue(ChipModel.PARAM1))
				* GetFacilities().Where(facility => Helps(item, facility)).Select(Camp.GetBuildingNum).DefaultIfEmpty().Max())
		: BUSINESS;

	private static bool IsOffered(KenkyuuData? offer) =>
		offer is { state_: not 0, costMoney_: 0 } && offer.time_ == KenkyuuData.IDLE && !offer.IsUrikire(false)
		&& (offer.frameTimeLimit_ == 0 || KenkyuuData.GetExecKenkyuuList().Count < 3)
		// Plants are offered again and again, and grow dearer.
		&& offer.BuyNum < 30;

	/// <summary>Of the tour, with what its guest likes best.</summary>
	private static List<int[]> GetPrice(SyoutaiData tour) =>
	[
		.. GetChoices(tour).SelectMany(static choice => choice.GetCostKenkyuuPoint()).Concat(tour.GetCostKenkyuuPoint())
			.GroupBy(static cost => cost[0], static cost => cost[1]).Select(static costs => new[] { costs.Key, costs.Sum() }),
	];

	/// <summary>Guests get presents, an animal somebody to show it around.</summary>
	private static SyoutaiSentakushiData[] GetChoices(SyoutaiData tour) =>
	[
		.. GetRows(tour).Where(choice => choice.kitaichi_[tour.id_] > 0 && !choice.IsLock())
			.OrderByDescending(choice => choice.kitaichi_[tour.id_]).Take(IsForAnimal(tour) ? 1 : PRESENTS),
	];

	/// <summary>What the window lists.</summary>
	private static SyoutaiSentakushiData[] GetRows(SyoutaiData tour) => Array.FindAll(
		SyoutaiSentakushiData.data, row => row != null && row.kitaichi_[tour.id_] != -1
			&& (IsForAnimal(tour) ? row.Chara != null : row.Urimono is { state_: UrimonoData.STATE_FINDED }));

	private static bool IsForAnimal(SyoutaiData tour) => tour.Chara.type_ == Character.TYPE_ANIMAL;

	/// <summary>He pays for it, chooses what the guest gets, and then the prettiest site.</summary>
	private void HoldTour(SyoutaiData tour)
	{
		SyoutaiSentakushiData[] rows = GetRows(tour);
		SyoutaiSentakushiData[] choices = GetChoices(tour);
		// Nobody shows the animal around.
		if (Camp.syoutai_ != null || IsForAnimal(tour) && choices.Length == 0)
			return;
		int[] chosen = Array.ConvertAll(choices, choice => Array.IndexOf(rows, choice));
		play.Choose(
			SubForm.MakeTourConfirm(tour), IsForAnimal(tour) ? [0, .. chosen] : [0, .. chosen, rows.Length]);
		if (stage_.state_ != GameForm.STATE_SELECT_SYOUTAIKYAKU)
			return;
		Kukaku site = Camp.KukakuList.Where(static site => !site.IsMichiganai()).MaxBy(static site => site.GetParam(ChipModel.PARAM1))!;
		held_[tour] = Month;
		stage_.SetCursor(site.Xi, site.Yi);
		play.Press();
		play.ReadOn();
	}
}

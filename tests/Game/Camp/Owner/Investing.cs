using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using game;
using ui;
using zorva.vessa.type;

namespace Tests.Camp;

// What he does with his money.
internal sealed partial class Owner
{
	/// <summary>So many points he would give his income of a month for.</summary>
	private const int POINTS = 300;

	/// <summary>So many months he saves for something.</summary>
	private const int PATIENCE = 4;

	/// <summary>So many months land may take, which makes room for all else.</summary>
	private const int LAND_PATIENCE = 7;

	/// <summary>The part of his income that more land may add, when there is no room left and when there is.</summary>
	private const int NARROW = 2;
	private const int WIDE = 12;

	/// <summary>Another reception may add such a part, since fewer guests wait.</summary>
	private const int QUEUE = 10;

	/// <summary>What doesn't bring back its price in so many months isn't worth it.</summary>
	private const int PAYBACK = 240;

	/// <summary>Unless it costs no more than such a part of his money.</summary>
	private const int TRIFLE = 50;

	/// <summary>What he thinks that a point of appeal is worth in a month: it makes guests fans.</summary>
	private const int APPEAL = 20;

	/// <summary>Who plays well knows that a fan comes back for years, and counts what he brings in so many months.</summary>
	private const int LOYAL = 16;

	/// <summary>A night pleases guests as much as so many points of appeal.</summary>
	private const int NIGHT = 100;

	/// <summary>How much more he likes what he doesn't have yet.</summary>
	private const int CURIOSITY = 3;

	/// <summary>For how many months the income is averaged.</summary>
	private const int MEMORY = 3;

	private const int COPIES = 3;

	/// <summary>So many sites may be left for those who are still to come.</summary>
	private const int EMPTY_SITES = 2;

	/// <summary>What he had no room for, this month.</summary>
	private readonly HashSet<object> full_ = [];

	/// <summary>Was there anything, the month before?</summary>
	private bool hadNoRoom_;

	private long income_;

	private void Invest()
	{
		hadNoRoom_ = full_.Count > 0;
		full_.Clear();
		income_ = (income_ * (MEMORY - 1) + S.MonthUriagePre - S.LastIzihi - S.LastShiire / MEMORY) / MEMORY;
		while (GetWishes().Where(static wish => wish.Gain > 0 && (wish.Price / wish.Gain <= PAYBACK || wish.Price * TRIFLE <= Budget))
			.Where(wish => !full_.Contains(wish.Thing) && wish.Price <= Budget + income_ * wish.Patience)
			.MinBy(static wish => (double)wish.Price / wish.Gain) is { } best && best.Price <= Budget)
		{
			if (!best.Do())
				full_.Add(best.Thing);
		}
	}

	private IEnumerable<Wish> GetWishes()
	{
		foreach (KenkyuuData land in KenkyuuData.data.Where(static offer => offer is { state_: not 0, costMoney_: > 0 } && !offer.IsUrikire(false)))
			yield return new Wish(land, land.costMoney_, income_ / (hadNoRoom_ ? NARROW : WIDE), LAND_PATIENCE, () => BuyLand(land));
		foreach (KukakuData kind in KukakuData.data.Where(
			static kind => kind is { state_: KukakuData.STATE_FINDED } && (!kind.Check(KukakuData.FLAG_UNIQUE) || kind.GetStockNum() > 0)))
			yield return new Wish(kind, kind.GetBuildPrice(), GetGain(kind), PATIENCE, () => LayOut(kind));
		foreach (ChipModel reception in GetOffers(ChipModel.CATEGORY_00).Where(static model => model.type_ == ChipModel.TYPE_KANRIGOYA))
			yield return new Wish(reception, reception.GetBuildPrice(), S.MonthUriagePre / QUEUE, PATIENCE, () => Build(reception));
		foreach (ChipModel model in GetFacilities().Where(model => playsWell ? !IsUseless(model) : !outgrown_.Contains(model)))
		{
			int number = Camp.GetBuildingNum(model);
			if (number < (model.id_ == ChipModel.ID_CAMPFIRE ? 1 : COPIES))
				yield return new Wish(model, model.GetBuildPrice(), GetGain(model, number), PATIENCE, () => Build(model));
			if (number > 0 && model.Level < model.GetLevelMax() && model.time_ == ChipModel.IDLE && CanStrengthen(model))
				yield return new Wish(
					(model, model.Level), model.GetKyoukaCostMoney(),
					number * (model.GetLevelUpBonusParam(ChipModel.PARAM2, model.Level + 1)
						+ Appeal * model.GetLevelUpBonusParam(ChipModel.PARAM0, model.Level + 1)),
					PATIENCE, () => Strengthen(model));
		}
	}

	/// <summary>
	/// There are enough sites for all who come, or some lie empty at night. Then a better one takes the place of the poorest.
	/// </summary>
	private bool HasEnoughSites => Camp.KukakuList.Count > Hub.GetSyukuhakuMaxNum()
		|| Camp.KukakuList.Count(static site => site.ReserveGroup == null) > EMPTY_SITES || playsWell && play.Census.UnusedSites > EMPTY_SITES;

	private long GetGain(KukakuData kind) =>
		GetWorth(kind) - (HasEnoughSites ? Camp.KukakuList.Min(site => GetWorth(site.data_)) : 0);

	/// <summary>What its guests pay for a night, and for all else.</summary>
	private long GetWorth(KukakuData kind) =>
		(playsWell ? NIGHT * Appeal : 0) + kind.GetRyoukin() * 2 + kind.syukuhakusuu_ * S.MonthUriagePre / Math.Max(1, S.MonthRaijyousuuPre);

	private long Appeal => playsWell ? Math.Max(APPEAL, LOYAL * income_ / Math.Max(1, MachiData.GetFunTotal())) : APPEAL;

	/// <summary>What one use brings: money, fans, and points of the kind that he is shortest of.</summary>
	private long GetWorth(ChipModel model)
	{
		int scarce = Enumerable.Range(0, AppData.KENKYUU_PT_EMD).MinBy(Hub.GetKenkyuuPt);
		return model.GetRyoukin() + Appeal * model.GetNinnki()
			+ model.GetKenkyuuPt().Where(points => points[0] == scarce).Sum(static points => points[1]) * income_ / POINTS;
	}

	/// <summary>What another one may bring. Who plays well only wants more of what is better than usual, and saves for it.</summary>
	/// <param name="number">How many he has.</param>
	private long GetGain(ChipModel model, int number) =>
		number == 0 && !outgrown_.Contains(model)
			? CURIOSITY * (GetWorth(model) + (playsWell ? CountDiscoveries(model) * income_ / CURIOUS : 0))
		: playsWell ? GetUse(model) - GetUsualUse()
		: GetWorth(model) / number;

	private bool BuyLand(KenkyuuData land)
	{
		int before = land.BuyNum;
		Open(SubForm.MakeResearchConfirm([land]));
		GoTo(stage_);
		return land.BuyNum > before;
	}

	private bool LayOut(KukakuData kind)
	{
		Kukaku? poorest = HasEnoughSites ? Camp.KukakuList.MinBy(site => GetWorth(site.data_)) : null;
		bool isDone = Place(
			new Size(kind.GetWidthNum(), kind.GetHeightNum()), Surveyor.Aim.Use, GetWorth(kind), GetWorth(kind),
			() => stage_.BuildKukakuMode(kind, true, -1));
		// The new one may stand in its place.
		if (isDone && poorest != null && Camp.KukakuList.Contains(poorest))
			Do(stage_.DestructMode, poorest.Xi, poorest.Yi);
		return isDone;
	}

	/// <summary>What costs points leaves half of them for research.</summary>
	private static bool CanStrengthen(ChipModel model) =>
		model.GetKyoukaCostKenkyuuPt() is not { } points || Hub.GetKenkyuuPt(points[0]) >= 2 * points[1];

	private bool Strengthen(ChipModel model)
	{
		Open(SubForm.MakeStrengthenConfirm(model));
		return model.time_ != ChipModel.IDLE;
	}

	/// <param name="Thing">What it is, for him to remember.</param>
	/// <param name="Gain">What it may bring in a month.</param>
	/// <param name="Patience">For how many months he saves.</param>
	/// <param name="Do">False when there is no room.</param>
	private sealed record Wish(object Thing, long Price, long Gain, int Patience, Func<bool> Do);
}

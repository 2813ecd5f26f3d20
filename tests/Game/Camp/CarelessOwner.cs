using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.framework.form;

namespace Tests.Camp;

/// <summary>
/// A player who buys whatever he likes until his money is gone, puts it anywhere, in the way of guests, too, and never takes anything away.
/// </summary>
/// <param name="stage">The camp.</param>
/// <param name="readOn">Lets him read all windows, and confirm what they ask.</param>
/// <param name="seed">Of what he likes.</param>
internal sealed class CarelessOwner(CampStage stage, Action readOn, int seed)
{
	/// <summary>Purchases a month.</summary>
	private const int WHIMS = 15;

	private readonly Random random_ = new(seed);

	private static GameMap Camp => AppData.GetInstance().map_;

	/// <summary>For how many months he hasn't been able to pay for anything, and the most ever.</summary>
	public int Broke { get; private set; }
	public int LongestBroke { get; private set; }

	public void Spend()
	{
		if (FormManager.GetInstance().GetTopForm() != stage)
		{
			FormManager.GetInstance().ChangeCurrentForm(stage, false);
			readOn();
		}
		Broke = GetWhims().Any() ? 0 : Broke + 1;
		LongestBroke = Math.Max(LongestBroke, Broke);
		for (int i = 0; i < WHIMS && Pick(GetWhims()) is { } whim; i++)
		{
			whim();
			readOn();
			if (Pick(GetPlaces()) is var (xi, yi) && stage.state_ != MapFormBase.STATE_MAIN)
				stage.Confirm(xi, yi);
			readOn();
			stage.ChangeState(MapFormBase.STATE_MAIN);
		}
	}

	/// <summary>All that he has the money or the points for.</summary>
	private IEnumerable<Action> GetWhims()
	{
		foreach (ChipModel model in ChipModel.data.Where(static model =>
			model is { state_: ChipModel.STATE_FINDED, category_: < ChipModel.CATEGORY_03 } && model.Check(ChipModel.FLAG_BUILDING)
			&& model.IsBuildEnable() && model.GetBuildPrice() > 0 && (!model.IsStock() || model.GetStockNum() > 0)
			&& model.GetBuildPrice() <= S.Money))
			yield return () => stage.BuildMode(model, -1);
		foreach (KukakuData site in KukakuData.data.Where(
			static site => site is { state_: KukakuData.STATE_FINDED } && site.GetBuildPrice() <= S.Money))
			yield return () => stage.BuildKukakuMode(site, true, -1);
		foreach (KenkyuuData offer in KenkyuuData.data.Where(static offer =>
			offer is { state_: KenkyuuData.STATE_FINDED } && !offer.IsUrikire(false)
			&& (offer.costMoney_ > 0 ? offer.costMoney_ <= S.Money : CanPay(offer))))
			yield return () => FormManager.GetInstance().Push(
				SubForm.MakeResearchConfirm([offer]));
	}

	private static bool CanPay(KenkyuuData offer) =>
		offer.GetCostKenkyuuPoint().TrueForAll(static cost => AppData.GetInstance().GetKenkyuuPt(cost[0]) >= cost[1]);

	private IEnumerable<(int Xi, int Yi)?> GetPlaces() =>
		from yi in Enumerable.Range(0, Math.Min(Camp.Height, stage.Placed.Permissions.Length))
		from xi in Enumerable.Range(0, Camp.Width)
		where stage.Placed.Permissions[yi][xi]
		select ((int, int)?)(xi, yi);

	private T? Pick<T>(IEnumerable<T> things)
	{
		T[] all = [.. things];
		return all.Length == 0 ? default : all[random_.Next(all.Length)];
	}
}

using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.framework.form;

namespace Tests.Camp;

/// <summary>
/// A sensible player. Each month he collects what there is, and spends it on what is new and on what brings most for its price. When that
/// is dear, he saves for it for a while.
/// </summary>
/// <param name="play">His game.</param>
/// <param name="playsWell">Does he put things where they make each other better?</param>
internal sealed partial class Owner(Playthrough play, bool playsWell = false)
{
	/// <summary>So many months the shop stays in a town. Fans of others hardly come there.</summary>
	private const int STAY = 18;

	/// <summary>So many shelves his shop has for each piece of decoration, if he plays well and if he doesn't.</summary>
	private const int PRETTY = 1;
	private const int PLAIN = 3;

	/// <summary>The month in which the shop has moved.</summary>
	private int moved_;

	private readonly CampStage stage_ = play.Stage;
	private readonly Shopkeeper shopkeeper_ = new(play.Shop, () => play.ReadOn(), playsWell ? PRETTY : PLAIN);
	private readonly Surveyor surveyor_ = new(Camp);

	private static AppData Hub => AppData.GetInstance();

	private static GameMap Camp => Hub.map_;

	private static int Month => 12 * S.Year + S.Month;

	/// <summary>What he can spend without being short of money at the end of the month.</summary>
	private static long Budget => S.Money - 2 * S.LastIzihi - S.LastShiire;

	public void Spend()
	{
		if (Hub.IsOpenShop)
		{
			AskForTakings();
			GoTo(play.Shop);
			shopkeeper_.Run(static () => Budget);
		}
		GoTo(stage_);
		TakeRewards();
		Strengthen();
		UseItems();
		if (Hub.IsEnableMenuKenkyuu)
			Research();
		TryOut();
		MoveShop();
		Invest();
		if (playsWell)
		{
			TakeDownPoor();
			Combine();
		}
		Clear();
		Pave();
		Plant();
	}

	private void TakeRewards()
	{
		if (Hub.IsEnableMenuZisseki && System.Array.Exists(ZissekiData.data, static row => row is { state_: ZissekiData.STATE_CLEAR, uketori_: false }))
			Open(new SubForm(SubForm.TYPE_ZISSEKI));
	}

	/// <summary>People from other towns come when the shop has been there.</summary>
	private void MoveShop()
	{
		MachiData? town = Hub.IsOpenShop && S.MachiIten == -1 ? MachiData.data.FirstOrDefault(
			static town => town is { state_: MachiData.STATE_FINDED, openCount_: 0 } && town.cost_ <= Budget / 3) : null;
		if (town == null || Month < moved_ + STAY)
			return;
		moved_ = Month;
		Open(SubForm.MakeTownConfirm([town]));
	}

	private static IEnumerable<ChipModel> GetFacilities() => GetOffers(ChipModel.CATEGORY_01).Concat(GetOffers(ChipModel.CATEGORY_02));

	private static IEnumerable<ChipModel> GetOffers(int category) => ChipModel.data.Where(
		model => model is { state_: ChipModel.STATE_FINDED } && model.category_ == category && model.IsBuildEnable() && model.GetBuildPrice() > 0
			&& (!model.IsStock() || model.GetStockNum() > 0))!;

	/// <summary>The story or new land may have led him to the other screen.</summary>
	private void GoTo(MapFormBase screen)
	{
		if (FormManager.GetInstance().GetTopForm() == screen)
			return;
		FormManager.GetInstance().ChangeCurrentForm(screen, false);
		play.ReadOn();
	}

	private void Open(SubForm window)
	{
		FormManager.GetInstance().Push(window);
		play.ReadOn();
	}
}

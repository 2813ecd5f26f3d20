using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using ui;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace Tests.Camp;

// What he does once, to see what comes of it.
internal sealed partial class Owner
{
	private static readonly Size HILL = new(1, 1);
	private static readonly Size POND = new(3, 2);

	/// <summary>From then on he has no other use for what he has saved.</summary>
	private const int RICH_YEAR = 14;

	/// <summary>One of everything he wants to have had, if it costs no more than he earns in a month, and the dearest in the end.</summary>
	private readonly HashSet<ChipModel> had_ = [];

	/// <summary>In his first two years he needs his money for other things.</summary>
	private static bool IsSettled => S.Year > 2;

	private void TryOut()
	{
		if (IsSettled)
		{
			BuildNovelties();
			ImproveForLittle();
			CompareNeighbours();
		}
		if (Hub.IsEnableMenuKenkyuu && !Hub.CheckAlreadyEvent(EventData.ID_HAZIMETE_KENKYUU_GAMEN_HIRAITA))
			play.Choose(new SubForm(SubForm.TYPE_KENKYUU));
		if (Hub.IsOpenShop && !Hub.CheckAlreadyEvent(EventData.ID_HAZIMETE_SYOUHIN_HENKOU))
			ChangeGoods();
		if (Hub.IsEnableOkaKawa && !Hub.CheckAlreadyEvent(EventData.ID_HAZIMETE_OKA_SETTI))
			ShapeLand();
	}

	private void BuildNovelties()
	{
		long limit = S.Year < RICH_YEAR ? Math.Min(Budget, income_) : Budget;
		foreach (ChipModel model in GetFacilities().Where(model => !had_.Contains(model) && model.GetBuildPrice() <= limit).ToArray())
			if (Camp.GetBuildingNum(model) > 0 || Build(model))
				had_.Add(model);
			else
				full_.Add(model);
	}

	/// <summary>What costs next to nothing is made stronger, however poor it is.</summary>
	private void ImproveForLittle()
	{
		foreach (ChipModel model in Camp.buildings_.Select(static b => b.Model).Distinct().Where(
			static model => model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 && model.Level < model.GetLevelMax()
				&& model.time_ == ChipModel.IDLE && IsTrifle(model.GetKyoukaCostMoney())
				&& (model.GetKyoukaCostKenkyuuPt() is not { } points || 10 * points[1] <= Hub.GetKenkyuuPt(points[0]))).ToArray())
			Strengthen(model);
	}

	/// <summary>From the camp the money can't be collected, but he learns where.</summary>
	private void AskForTakings()
	{
		if (S.AllpickShow != 1 || Hub.CheckAlreadyEvent(EventData.ID_SHOP_BUTTON_SETSUMEI))
			return;
		GoTo(stage_);
		GamePad.GetInstance().OnTouchPick(new TouchEvent { type = TouchEvent.TYPE_CLICK });
		play.ReadOn();
	}

	/// <summary>Sells something else on a shelf.</summary>
	private void ChangeGoods()
	{
		if (Hub.mapShop_.buildings_.Find(static shelf => shelf.urimono_ is { } sold && UrimonoData.GetFindUrimonoList()
			.Exists(other => other != sold && other.targetModel_ == sold.targetModel_)) is not { } shelf)
			return;
		GoTo(play.Shop);
		play.Shop.Ask(shelf.xi_, shelf.yi_);
		// The button, the goods behind those that lie there, and yes.
		play.Choose([0, 1, 0]);
		play.ReadOn();
		GoTo(stage_);
	}

	/// <summary>Raises a hill where it is in nobody's way, and digs a pond near the sites, for those who fish and swim.</summary>
	private void ShapeLand()
	{
		Shape(ChipModel.GetDansaModel(0).id_, HILL, Surveyor.Aim.Apart);
		Shape(ChipModel.ID_KAWA_RANGE, POND, Surveyor.Aim.Use);
	}

	private void Shape(int model, Size size, Surveyor.Aim aim)
	{
		ChipModel bench = ChipModel.data[BENCH];
		if (surveyor_.Find((xi, yi) => stage_._isBuildPossible(bench, xi, yi) ? 0 : null, size, aim) is not { } cell)
			return;
		for (int i = 0; i < size.Width * size.Height; i++)
			stage_.Pave(cell.Xi - i % size.Width, cell.Yi - i / size.Width, model);
		play.ReadOn();
		stage_.ChangeState(MapFormBase.STATE_MAIN);
	}
}

using data;
using form;
using game;
using main;
using map;
using map.effect;
using zorva.framework.form;
using zorva.vessa.type;

namespace ui;

// What a new month, season, year or hour brings.
public partial class AppData
{
	private const int APRIL_MONTH = 4;
	private const int JANUARY_MONTH = 1;
	private const int SAVE_HOUR = 6;

	/// <summary>After so many months without a change to the shop, the player gets a hint.</summary>
	private const int IDLE_MONTHS = 6;

	/// <summary>Later he knows about research.</summary>
	private const int LAST_HINT_YEAR = 9;

	/// <summary>Whoever has enlarged the shop more often knows how it works.</summary>
	private const int SMALL_SHOP = 3;

	/// <summary>Does the shop buy goods for all its shelves at the end of this month?</summary>
	public bool IsShiireMonth() => GetGameCalendar().Month is 2 or 5 or 8 or 11;

	private void BeginMonth(GameCalender now)
	{
		AppDraw.manshitsu_ = false;
		RemoveHandicraft();
		foreach (ItemObject item in (ItemObject[])[.. map_.ItemList])
			map_.RemoveItemObject(item);
		BeginEconomy(now.Month);
		RestockResearch(now.Year);
		foreach (Building building in mapShop_.buildings_)
		{
			ResetRegister(building);
			if (IsStocked(building))
				ResetSales(building, now.Month == JANUARY_MONTH);
		}
		yoyakuKyakuQueue_.AddRange(yoyakuKyaku_);
		yoyakuKyaku_.Clear();
		if (S.MachiIten != -1)
			MoveShop();
	}

	/// <summary>What visitors made by hand lasts until the end of the month.</summary>
	private void RemoveHandicraft()
	{
		foreach (Building building in map_.GetBuildingList2(ChipModel.TYPE_SEISAKUBUTSU))
		{
			MapChip cell = (MapChip)building.Mapchip;
			Point center = cell.GetCenter();
			MyEffect.AddSmoke(center.X, center.Y, cell.GetGroundHeight());
			map_.Destruct(cell);
		}
	}

	private void BeginEconomy(int month)
	{
		if (month == APRIL_MONTH)
			InitializeEconomy(false);
		int before = GetEconomy();
		UpdateEconomy(month);
		if (GetEconomy() == before)
			return;
		AppDraw.economyFrame_ = 0;
		if (IsOpenShop && GetChangeEconomyText(before, GetEconomy()) is { } text)
			Tell(text);
	}

	private static void RestockResearch(int year)
	{
		foreach (KenkyuuData offer in KenkyuuData.data)
		{
			if (offer is null or { state_: KenkyuuData.STATE_UNFINDED })
				continue;
			bool comes = offer.nyuukaType_ switch
			{
				KenkyuuData.NYUUKATYPE_KISETSU => true,
				KenkyuuData.NYUUKATYPE_NENN => offer.nyuukaKankaku_ > 0 && year % offer.nyuukaKankaku_ == offer.nyuukaKankaku_ - 1,
				_ => false,
			};
			if (comes)
				offer.UpdateZaiko();
		}
	}

	private static void ResetSales(Building shelf, bool year)
	{
		shelf.salesNumMonth_ = shelf.salesMonth_ = 0;
		if (year)
			shelf.salesNumYear_ = shelf.salesYear_ = 0;
	}

	/// <summary>The shop opens in another town.</summary>
	private void MoveShop()
	{
		if (!ExistForm(frmShop_))
			FormManager.GetInstance().ChangeCurrentForm(frmShop_, false);
		(S.SelectMachi, S.MachiIten) = (S.MachiIten, -1);
		frmShop_.ChangeMachi();
		MachiData town = MachiData.data[S.SelectMachi];
		town.openCount_++;
		if (CheckAlreadyEvent(EventData.ID_HAZIMETE_ITEN_KANRYOU))
			ExecEvent(EventData.ID_MAIKAI_HIKKOSHI_ATO, null, null);
		else
			ExecEvent(EventData.ID_HAZIMETE_ITEN_KANRYOU, town.name_, null);
	}

	private void BeginSeason()
	{
		AppDraw.seasonFrame_ = 0;
		foreach (Building building in map_.buildings_)
			building.UpdateCombinations(false, true);
		map_.ClearCacheValue();
		mapShop_.ClearCacheValue();
	}

	private void BeginYear()
	{
		(S.NennkanUriageShopPre, S.NennkanUriageShop) = (S.NennkanUriageShop, 0);
		(S.NennkanRaijyousuuPre, S.NennkanRaijyousuu) = (S.NennkanRaijyousuu, 0);
		(S.NennkanUriagePre, S.NennkanUriage) = (S.NennkanUriage, 0);
		S.NennkanShiire = S.NennkanIzihi = 0;
		Push(new SubForm(SubForm.TYPE_NENMATSU));
	}

	private void BeginHour(int hour)
	{
		if (CheckCloseShop() != closeShop_)
		{
			CloseShop(!closeShop_);
			mapShop_.UpdateBrightness();
			worldShop_.Refresh();
		}
		if (hour == SAVE_HOUR)
		{
			savedata.SaveManager.GetInstance().ChangeSlot(CurrentAutoSaveSlot);
			AutoSave();
			CountIdleMonths();
		}
		if (!StayTime.IsNight && News.HasRoom())
			GiveHint();
	}

	private void CloseShop(bool close)
	{
		closeShop_ = close;
		foreach (Building building in mapShop_.buildings_)
			building.ShowClerk();
	}

	/// <summary>Counts the months in which the player has neither researched anything nor changed his shop.</summary>
	private void CountIdleMonths()
	{
		if (IsEnableMenuKenkyuu)
			S.KenkyuuShitenaiMonth = KenkyuuData.GetExecKenkyuuList().Count > 0 ? 0 : S.KenkyuuShitenaiMonth + 1;
		if (IsOpenShop && mapShop_.PurchaseLotCount <= SMALL_SHOP)
			S.ShopHenkouShitenaiMonth++;
	}

	/// <summary>For players who have forgotten what they can do, or can't do more without points of another kind.</summary>
	private void GiveHint()
	{
		if (S.Year <= LAST_HINT_YEAR && KenkyuuData.IsShowKenkyuuHint())
		{
			S.KenkyuuShitenaiMonth = 0;
			ExecEvent(EventData.ID_SHIBARAKU_KENKYUU_SHITENAI, null, null, delay: 1);
		}
		else if (IsOpenShop && mapShop_.PurchaseLotCount <= SMALL_SHOP && S.ShopHenkouShitenaiMonth >= IDLE_MONTHS)
		{
			S.ShopHenkouShitenaiMonth = 0;
			ExecEvent(EventData.ID_SHIBARAKU_SYOUHIN_CHINRETSU_SHITEINAI, null, null, delay: 1);
		}
	}
}

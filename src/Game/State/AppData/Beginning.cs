using System;
using data;
using game;
using main;
using ui.formula;
using zorva.framework.component;
using zorva.vessa.type;

namespace ui;

// What follows from a game that has just begun or been loaded.
public partial class AppData
{
	private const int SHOP_CLOSING_HOUR = 20;

	/// <summary>Has the shop closed for the night?</summary>
	public bool closeShop_;

	/// <summary>Makes room for another game. Its worlds are still empty.</summary>
	public void ResetGame()
	{
		if (Resource.loadedChipResourceSeason_ != GetSeason())
			LoadSeasonResource();
		world_ = new WorldComponent("world");
		worldShop_ = new WorldComponent("worldShop");
		popup_ = new PopupMessage();
		effCharacter_ = [];
		yoyakuKyaku_ = [];
		yoyakuKyakuQueue_ = [];
		delayEvents_ = [];
		Array.Clear(monthlySales_);
		CustomFormula.ResetCacheNum();
		RollbackKenkyuuPt();
	}

	/// <summary>Finds what follows from a game that is whole.</summary>
	public void InitData()
	{
		// Games that begin alike go on alike.
		Frame = _event_frame = _zisseki_count = 0;
		lastCursorPos_ = lastCursorPosShop_ = Point.Null;
		(oldNinki_, ninkiUPEffectFrame_) = (map_.GetNinnki(), -1);
		(oldFun_, funUPEffectFrame_) = (MachiData.GetFunTotal(), -1);
		(AppDraw.seasonFrame_, AppDraw.manshitsu_) = (AppDraw.STOPPED, false);
		history_.Clear();
		CloseShop(CheckCloseShop());
		if (map_.GetBuildingList2(ChipModel.TYPE_KANRIGOYA) is [var reception, ..])
			world_.SetCursor((int)reception.Mapchip.X, (int)reception.Mapchip.Y);
	}

	/// <summary>Loads the pictures of the map as it looks in this season.</summary>
	public void LoadSeasonResource()
	{
		int season = GetSeason();
		// If they can't be loaded, whoever tries again must find them missing.
		Resource.loadedChipResourceSeason_ = -1;
		R.Chip.Load($"img{season - GameCalender.SEASON_SPRING}", null);
		Resource.loadedChipResourceSeason_ = season;
	}

	/// <summary>The shop closes at night, when all customers have left its floor.</summary>
	public bool CheckCloseShop()
	{
		int hour = GetGameCalendar().Hour;
		if (hour >= StayTime.ASA_HOUR && hour < SHOP_CLOSING_HOUR)
			return false;
		foreach (Human2 customer in worldShop_.GetObjects<Human2>())
		{
			Location cell = customer.GetLocation();
			if (!customer.IsExit() || mapShop_.CheckShopLot(cell.Xi, cell.Yi))
				return false;
		}
		return true;
	}
}

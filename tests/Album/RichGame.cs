using System.Linq;
using data;
using game;
using main;
using map;
using ui;

namespace Album;

/// <summary>A game in which much has been found, and much is going on.</summary>
internal static class RichGame
{
	/// <summary>What the player calls his camp.</summary>
	public const string NAME = "森のキャンプ場";

	/// <param name="every">One row of so many was found: with a high number there is one of each kind, and with 0 nothing.</param>
	public static void Begin(int every = 2)
	{
		AppData game = AppData.GetInstance();
		game.NewGame(0, [NAME + "\b", 1L]);
		if (every == 0)
			return;
		S.Gametime = new GameCalender(3, 5, 13, 40, 0, 0).time_;
		S.Money = 1_234_567;
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
			game.AddKenkyuuPt(kind, 7 * 12 * (kind * kind * kind + 1) * (kind + 1), false);
		for (int month = 1; month < game.monthlySales_.Length; month++)
			game.monthlySales_[month] = 3_500 * (month * month % 11 - 2);
		S.MonthUriagePre = 38_250;
		S.LastShiire = 4_100;
		S.LastIzihi = 12_600;
		FindMuch(every);
		KeepBusy(game.map_);
	}

	/// <summary>What can be found, and all parts of the game.</summary>
	private static void FindMuch(int every)
	{
		foreach (EventData row in EventData.data.Where(static row => row?.id_ % 3 is 0 or 2))
			row!.executed_ = true;
		foreach (int part in (int[])[EventData.ID_KENKYUU_OPEN, EventData.ID_SHOP_KAITEN, EventData.ID_SYOUTAI_OPEN, EventData.ID_ZISSEKI_DOUNYUU])
			EventData.data[part].executed_ = true;
		Find(ChipModel.data, every);
		Find(KukakuData.data, every);
		Find(KenkyuuData.data, every);
		Find(SyoutaiData.data, every);
		Find(UrimonoData.data, every);
		Find(MachiData.data, every);
		Find(Character.data, every);
		Find(ItemData.data, every);
		foreach (ZissekiData row in ZissekiData.data.Where(row => row?.id_ % (2 * every) == 0))
			row!.ChangeState(ZissekiData.STATE_CLEAR);
		foreach (ItemData row in ItemData.data.Where(row => row?.id_ % every == 0))
			row!.AddStockNum(row.id_ % 5 + 1);
	}

	private static void Find<T>(T[] rows, int every)
		where T : FindableData<T>, new()
	{
		foreach (T row in rows.Where(row => row?.id_ % every == 0))
			row.ChangeState(FindableData<T>.STATE_FINDED);
	}

	/// <summary>Research, an item at work, the shop's move, sites, and a guest who tries camping.</summary>
	private static void KeepBusy(GameMap camp)
	{
		foreach (KenkyuuData row in KenkyuuData.data.Where(static row => row?.frameTimeLimit_ > 0).Take(2))
			row!.time_ = row.frameTimeLimit_ / 3;
		ItemData.data.First(static row => row?.type_ == ItemData.TYPE_ITTEI_KIKAN).activeTime_ = 90 * GameCalender.TIME_MINUTE;
		S.MachiIten = 1;
		KukakuData site = KukakuData.data.First(static row => row != null);
		Building.StopCombinationEffect = true;
		for (int i = 0; i < 3; i++)
		{
			camp.BuildKukaku(26 + 4 * i, 30, site, 0, false);
			ChipModel facility = ChipModel.data.First(row => row?.category_ == i && row.IsBuildEnable() && row.Check(ChipModel.FLAG_BUILDING));
			camp.Build(facility.id_, 26 + 4 * i, 26, false);
		}
		Building.StopCombinationEffect = false;
		camp.syoutai_ = SyoutaiData.data.First(static row => row != null);
		camp.syoutaiManzoku_ = camp.syoutai_.GetClearPoint() / 2;
		camp.syoutaiHuman_ = new Human(camp, Human.TYPE_CUSTOMER, camp.syoutai_.chara_, true);
	}
}

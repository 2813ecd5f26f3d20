/*
 * Builds the state that a game begins with. OnNewGame sets the basic values, MakeMaps resets the
 * hub, loads the maps of camp and shop and prepares both, and Start sets up the economy and the
 * data. OnLoadGame calls MakeMaps and Start in the same order for saves without a world. LayGround
 * has to run before OpenCamp and OpenShop, since it tears down and rebuilds buildings that those
 * two then collect.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using java.lang;
using java.util;
using map;
using zorva.framework.util;
using zorva.vessa.type;

namespace savedata;

// How a game begins.
public partial class SaveManager
{
	private const int START_TIME = 25_200;

	/// <param name="args">The name of the camp. Behind it may stand a seed, for the land and luck that others have, too.</param>
	protected override void OnNewGame(object[] args)
	{
		// Whatever happens, it is asked anew before the next game.
		(bool carriesOver, HIKITSUGI) = (HIKITSUGI, false);
		S.NewsavedataVersion = SaveData.SAVEDATA_VERSION;
		S.Time = START_TIME;
		S.strName = (string)args[0];
		// Counts as a seed only if there are exactly two arguments and the second is a boxed long.
		// With the name alone, or an int behind it, the clock gives the seed.
		long seed = args is [_, long given] ? given : JSystem.CurrentTimeMillis();
		S.RandomSeed = new JRandom(seed).NextInt();
		MakeMaps(seed);
		if (carriesOver)
			Hub.hikitsugi_.Apply();
		Start();
	}

	private static void MakeMaps(long seed)
	{
		Hub.ResetGame();
		GameMap camp = Hub.world_.Add(new GameMap());
		camp.Load(ChipModel.MAPFOLDER, "map00.mab");
		GameMap shop = Hub.worldShop_.Add(new GameMap());
		shop.Load(ChipModel.MAPFOLDER, "map01.mab");

		// The flag is static, so it is cleared even if making the land throws; otherwise it would
		// stay set for later building. Combine updates the combinations afterwards.
		Building.StopCombinationEffect = true;
		try
		{
			LayGround(camp, static model => model.zimen_);
			new Landscape(camp, seed).Make();
		}
		finally
		{
			Building.StopCombinationEffect = false;
		}
		LayGround(shop, static model => model.IsTentShopZimen() ? ChipModel.ID_TENT_SHOP_ZIMEN : -1);
		OpenCamp(camp);
		OpenShop(shop);
	}

	private static void Start()
	{
		ZvUtil.SetRandomSeed(0);
		Hub.InitializeEconomy(true);
		Hub.UpdateEconomy(S.Month);
		Hub.InitData();
		foreach (ChipModel model in ChipModel.data)
		{
			if (model is { type_: ChipModel.TYPE_MIZU or ChipModel.TYPE_SAKA })
				model.new_ = true;
		}
	}

	/// <summary>Facilities that came with the map get the ground that they would have if they had been built.</summary>
	/// <param name="getGround">What belongs under a model; -1 for nothing.</param>
	private static void LayGround(GameMap map, Func<ChipModel, int> getGround)
	{
		map.BeginUpdate();
		// A sorted copy, because Destruct and Build change the map's buildings during the loop.
		// Rows come first: yi 2, xi 9 is handled before yi 3, xi 1.
		foreach (Building building in (Building[])[.. map.buildings_.OrderBy(static building => (building.yi_, building.xi_))])
		{
			int ground = getGround(building.Model);
			if (ground == -1)
				continue;
			(int model, int frame, Rect cells) = (building.ModelId, building.Frame, building.Footprint);
			map.Destruct((MapChip)building.Mapchip);
			// Bottom and Right are exclusive: Left 4, Right 6, Top 2, Bottom 3 gets ground at xi 4
			// and 5 of row 2.
			for (int yi = cells.Top; yi < cells.Bottom; yi++)
				for (int xi = cells.Left; xi < cells.Right; xi++)
					map.Build(ground, xi, yi, 0, false);
			map.Build(model, building.xi_, building.yi_, frame, true);
		}
		map.EndUpdate();
	}

	private static void OpenCamp(GameMap camp)
	{
		camp.BeginUpdate();
		foreach (MapChip cell in camp.Mapchips.SelectMany(static row => row))
		{
			if (cell.ModelId == ChipModel.ID_SYOUGAIBUTSU && camp.CheckLot2(cell.Xi, cell.Yi))
				camp.Destruct(cell);
		}
		camp.EndUpdate();
		List<Building> own = camp.buildings_.FindAll(building => camp.CheckLot2(building.xi_, building.yi_));
		foreach (Building building in own)
		{
			// Way is indexed by row, then column. A building without a way at its own cell isn't
			// made known, but Combine still gets it.
			if (camp.Way[building.yi_][building.xi_])
				FindModel(building);
		}
		Combine(camp, own);
		if (camp.GetBuildingList2(ChipModel.TYPE_KANRIGOYA) is [var reception, ..])
		{
			Point center = reception.GetCenter();
			camp.World.Camera.SetCenter(center.X, center.Y);
		}
	}

	/// <summary>Its shelves have goods from the first day on.</summary>
	private static void OpenShop(GameMap shop)
	{
		List<Building> own = shop.buildings_.FindAll(building => shop.CheckLot2(building.xi_, building.yi_));
		foreach (Building building in own)
		{
			if (building.Model.Check(ChipModel.FLAG_BUILD_ENABLE))
				FindModel(building);
			if (building.Model.category_ != ChipModel.CATEGORY_03)
				continue;
			// The first goods already found that belong to this model, or null if there are none.
			building.urimono_ = Array.Find(
				UrimonoData.data, goods => goods?.state_ == UrimonoData.STATE_FINDED && goods.targetModel_ == building.ModelId);
			building.SetZaiko(building.GetZaikoMax());
		}
		Combine(shop, own);
	}

	/// <summary>The player knows what he begins with.</summary>
	private static void FindModel(Building building)
	{
		// Start runs later and sets new_ again for models of its two types.
		building.Model.ChangeState(ChipModel.STATE_FINDED);
		building.Model.new_ = false;
	}

	private static void Combine(GameMap map, List<Building> buildings)
	{
		buildings.ForEach(static building => building.UpdateCombinations(false, true));
		map.ClearCacheValue();
	}
}

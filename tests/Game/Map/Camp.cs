using System;
using System.Collections.Generic;
using System.Reflection;
using data;
using game;
using map;
using savedata;
using Tests.Visitors;
using ui;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.savedata;
using zorva.vessa.type;

namespace Game.Tests.Map;

/// <summary>
/// A new camp with its shop, on the game's own maps and with its own tables. The land that the player begins with is a bare meadow
/// from column 23 to 38 and from row 21 to 35. All is as before after the test.
/// </summary>
internal sealed class Camp : IDisposable
{
	private readonly ZvSaveData? saveBefore_ = ZvSaveData.Current;
	private readonly Stack<Action> changes_ = [];

	public Camp()
	{
		_ = RunningGame.Instance;
		Game = AppData.GetInstance();
		ZvSaveData.Current = new SaveData();
		S.NewsavedataVersion = S.SavedataVersion = SaveData.SAVEDATA_VERSION;
		DataManager.NewGame();
		(Game.world_, Game.worldShop_) = (new WorldComponent("world"), new WorldComponent("worldShop"));
		Building.StopCombinationEffect = true;
		Map = Game.world_.Add(new GameMap());
		Map.Load("map", "map00.mab");
		Shop = Game.worldShop_.Add(new GameMap());
		Shop.Load("map", "map01.mab");
		Mow(Map, new Rect(23, 21, 16, 15));
	}

	public AppData Game { get; }
	public GameMap Map { get; }
	public GameMap Shop { get; }

	public MapChip this[int xi, int yi] => Map.Mapchips[yi][xi];

	/// <summary>Leaves nothing but grass on some cells.</summary>
	public static void Mow(GameMap map, Rect cells)
	{
		map.BeginUpdate();
		for (int yi = cells.Top; yi < cells.Bottom; yi++)
		{
			for (int xi = cells.Left; xi < cells.Right; xi++)
			{
				MapChip chip = map.Mapchips[yi][xi];
				if (chip.Building != null)
					map.Destruct(chip);
				chip.Layers = [];
				map.Build(ChipModel.ID_GRASS, xi, yi, 0, true);
			}
		}
		map.EndUpdate();
		map.UpdateWay();
		map.ClearCacheValue();
	}

	/// <summary>Builds a facility at once, with its last cell there.</summary>
	public Building Place(int model, int xi, int yi) => (Building)Map.Build(model, xi, yi, true).Building;

	/// <summary>Somebody on a cell of the camp.</summary>
	public Human Visit(int xi, int yi, int type = Human.TYPE_CUSTOMER, int character = 4)
	{
		Human human = new(Map, type, character, false);
		human.Position = Map.GetCellCenter(xi, yi);
		return Game.world_.Add(human);
	}

	/// <summary>Gives a row of a table other values.</summary>
	public T Change<T>(int id, Action<T> change)
		where T : BaseData<T>, new()
	{
		T row = (T)typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.Invoke(BaseData<T>.data[id], null)!;
		change(row);
		Remove<T>(id);
		return BaseData<T>.data[id] = row;
	}

	/// <summary>Takes a row out of a table.</summary>
	public void Remove<T>(int id)
		where T : BaseData<T>, new()
	{
		T before = BaseData<T>.data[id];
		BaseData<T>.data[id] = null!;
		changes_.Push(() => BaseData<T>.data[id] = before);
	}

	/// <summary>Makes these the only combinations.</summary>
	public void Combine(params CombinationData[] rows)
	{
		CombinationData[] before = CombinationData.data;
		for (int id = 0; id < rows.Length; id++)
			rows[id].id_ = id;
		CombinationData.data = rows;
		changes_.Push(() => CombinationData.data = before);
	}

	public void Dispose()
	{
		// New animals would be told on the title.
		BusyCamp.CloseWindows();
		while (changes_.TryPop(out Action? undo))
			undo();
		Building.StopCombinationEffect = false;
		(Game.world_, Game.worldShop_) = (null, null);
		DataManager.NewGame();
		ZvSaveData.Current = saveBefore_;
	}
}

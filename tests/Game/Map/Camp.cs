using System;
using System.Reflection;
using data;
using game;
using map;
using Tests.Visitors;
using ui;
using zorva.framework.data;
using zorva.vessa.type;

namespace Game.Tests.Map;

/// <summary>
/// A new camp with its shop, on the game's own maps and with its own tables. The land that the player begins with is a bare meadow
/// from column 23 to 38 and from row 21 to 35.
/// </summary>
internal sealed class Camp : NewGame
{
	public Camp()
		: base(year: 1, hour: 10)
	{
		Building.StopCombinationEffect = true;
		Map = Game.world_.Add(new GameMap());
		Map.Load("map", "map00.mab");
		Shop = Game.worldShop_.Add(new GameMap());
		Shop.Load("map", "map01.mab");
		Mow(Map, new Rect(23, 21, 16, 15));
	}

	public AppData Game => Hub;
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
	public static T Change<T>(int id, Action<T> change)
		where T : BaseData<T>, new()
	{
		T row = (T)typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.Invoke(BaseData<T>.data[id], null)!;
		change(row);
		return BaseData<T>.data[id] = row;
	}

	/// <summary>Makes these the only combinations.</summary>
	public static void Combine(params CombinationData[] rows)
	{
		for (int id = 0; id < rows.Length; id++)
			rows[id].id_ = id;
		CombinationData.data = rows;
	}
}

using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using zorva.vessa.type;

namespace ui;

// What lies around a cell. These rectangles include the columns and rows of their right and lower edges.
public partial class AppData
{
	private const int PARAMETERS = 5;

	/// <summary>The cells so far around one, as far as the map's land goes.</summary>
	public Rect GetAroundRect(GameMap map, int xi, int yi, int range) => GetAroundRect(map, xi, yi, range, 1, 1);

	/// <summary>The cells so far around a model with its anchor on a cell.</summary>
	/// <param name="model">Null for the cell alone.</param>
	/// <param name="rotation">-1 as it is by itself.</param>
	public Rect GetAroundRect(GameMap map, int xi, int yi, int range, ChipModel model, int rotation)
	{
		if (model == null)
			return GetAroundRect(map, xi, yi, range);
		return rotation == -1 || rotation == model.Core.GetRotationBase()
			? GetAroundRect(map, xi, yi, range, model.sizeWidth_, model.sizeHeight_)
			: GetAroundRect(map, xi, yi, range, model.sizeHeight_, model.sizeWidth_);
	}

	/// <inheritdoc cref="GetAroundRect(GameMap, int, int, int, ChipModel, int)"/>
	public Rect GetAroundRect(GameMap map, int xi, int yi, int range, Building building) =>
		GetAroundRect(map, xi, yi, range, building?.Model, building?.GetRotation() ?? -1);

	/// <summary>The facilities there that stand on the player's land.</summary>
	/// <inheritdoc cref="GetAroundRect(GameMap, int, int, int, ChipModel, int)"/>
	public List<Building> GetAroundBuilding(GameMap map, int xi, int yi, int range, ChipModel model, int rotation) =>
		GetAroundBuilding(map, GetAroundRect(map, xi, yi, range, model, rotation));

	/// <summary>The facilities in a rectangle that stand on the player's land.</summary>
	public List<Building> GetAroundBuilding(GameMap map, Rect rect)
	{
		List<Building> found = [];
		for (int yi = rect.Top; yi <= rect.Bottom; yi++)
		{
			for (int xi = rect.Left; xi <= rect.Right; xi++)
			{
				if (map.GetMapchip(xi, yi).Building is Building building && !found.Contains(building) && map.CheckLot2(xi, yi))
					found.Add(building);
			}
		}
		return found;
	}

	/// <summary>The camp's facilities so far around a plot, without those of the plot itself.</summary>
	[Obsolete("Nothing in the game calls this. Kukaku.GetBuildingList has them.")]
	public List<Building> GetBuildingList(int xi, int yi, KukakuData data, int range)
	{
		int left = xi - data.GetWidthNum() + 1;
		int top = yi - data.GetHeightNum() + 1;
		return map_.buildings_.FindAll(building =>
		{
			if (building.ModelId == data.wallModel_ || building.ModelId == data.buildingModel_)
				return false;
			Rect cells = building.Footprint;
			(int X, int Y)[] corners =
				[(cells.Right - 1, cells.Bottom - 1), (cells.X, cells.Bottom - 1), (cells.Right - 1, cells.Y), (cells.X, cells.Y)];
			return corners.Any(corner => map_.CheckLot2(corner.X, corner.Y))
				&& corners.Any(corner => CheckLot(corner.X, corner.Y, left, top, xi, yi, range));
		});
	}

	/// <summary>The sum of each parameter of those facilities.</summary>
	[Obsolete("Nothing in the game calls this. Map/Kukaku/Parameters.cs adds up what is around a site.")]
	public int[] GetParam(int xi, int yi, KukakuData data, int range)
	{
		List<Building> buildings = GetBuildingList(xi, yi, data, range);
		return [.. Enumerable.Range(0, PARAMETERS).Select(p => buildings.Sum(building => building.GetParam(p, false, true)))];
	}

	/// <summary>Does a cell lie in a rectangle, or so far beside it?</summary>
	public static bool CheckLot(int xi, int yi, int Left, int Top, int Right, int Bottom, int margin) =>
		Left - margin <= xi && xi <= Right + margin && Top - margin <= yi && yi <= Bottom + margin;

	/// <summary>Around so many cells that end with the given one.</summary>
	private static Rect GetAroundRect(GameMap map, int xi, int yi, int range, int width, int height)
	{
		Rect land = map.Lot.Range;
		int left = Math.Clamp(xi - range - width + 1, land.Left, land.Right - 1);
		int top = Math.Clamp(yi - range - height + 1, land.Top, land.Bottom - 1);
		int right = Math.Clamp(xi + range, land.Left, land.Right - 1);
		int bottom = Math.Clamp(yi + range, land.Top, land.Bottom - 1);
		return new Rect(left, top, right - left, bottom - top);
	}
}

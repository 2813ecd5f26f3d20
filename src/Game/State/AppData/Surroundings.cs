using System;
using System.Collections.Generic;
using data;
using map;
using zorva.vessa.type;

namespace ui;

// What lies around a cell. These rectangles include the columns and rows of their right and lower edges.
public partial class AppData
{
	/// <summary>The cells so far around one, as far as the map's land goes.</summary>
	public Rect GetAroundRect(GameMap map, int xi, int yi, int range) => throw new NotImplementedException();

	/// <summary>The cells so far around a model with its anchor on a cell.</summary>
	/// <param name="model">Null for the cell alone.</param>
	/// <param name="rotation">-1 as it is by itself.</param>
	public Rect GetAroundRect(GameMap map, int xi, int yi, int range, ChipModel model, int rotation) => throw new NotImplementedException();

	/// <inheritdoc cref="GetAroundRect(GameMap, int, int, int, ChipModel, int)"/>
	public Rect GetAroundRect(GameMap map, int xi, int yi, int range, Building building) => throw new NotImplementedException();

	/// <summary>The facilities there that stand on the player's land.</summary>
	/// <inheritdoc cref="GetAroundRect(GameMap, int, int, int, ChipModel, int)"/>
	public List<Building> GetAroundBuilding(GameMap map, int xi, int yi, int range, ChipModel model, int rotation) =>
		GetAroundBuilding(map, GetAroundRect(map, xi, yi, range, model, rotation));

	/// <summary>The facilities in a rectangle that stand on the player's land.</summary>
	public List<Building> GetAroundBuilding(GameMap map, Rect rect) => throw new NotImplementedException();

	/// <summary>The camp's facilities so far around a plot, without those of the plot itself.</summary>
	public List<Building> GetBuildingList(int xi, int yi, KukakuData data, int range) => throw new NotImplementedException();

	/// <summary>The sum of each parameter of those facilities.</summary>
	public int[] GetParam(int xi, int yi, KukakuData data, int range) => throw new NotImplementedException();

	/// <summary>Does a cell lie in a rectangle, or so far beside it?</summary>
	public static bool CheckLot(int xi, int yi, int Left, int Top, int Right, int Bottom, int margin) =>
		Left - margin <= xi && xi <= Right + margin && Top - margin <= yi && yi <= Bottom + margin;
}

using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.framework.map.route;
using zorva.framework.world.objects;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace zorva.framework.map;

public abstract partial class ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	/// <summary>The types of models go from 0 to this, which is none.</summary>
	private const int TYPES = 64;

	/// <summary>The buildings of each model, and of each type of models, made anew with every change.</summary>
	public List<Building>[] modelTable_ = [];
	private List<Building>[] modelTypeTable_ = [];
	private readonly Dictionary<int, List<Building>> modelFlagTable_ = [];

	public override int GetWidthNum() => Mapchips is [var row, ..] ? row.Length : 0;

	public override int GetHeightNum() => Mapchips.Length;

	public override ZvMapChip[][] GetMapchips() => Mapchips;

	public override ZvMapChip GetMapchip(int xi, int yi) => Mapchips[yi][xi];

	public override ZvMapChip GetChipFromLocation(int xi, int yi) => GetMapChipFromLocation(xi, yi);

	/// <summary>Null outside the map.</summary>
	public MapChip GetMapChipFromLocation(int xi, int yi) => CheckDataRange(xi, yi) ? Mapchips[yi][xi] : null;

	/// <summary>The cell at a point; null outside the map.</summary>
	public MapChip GetMapChip(float x, float y) => GetCell(x, y, false);

	/// <inheritdoc cref="ZvMap.GetCellLocation(float, float, bool)"/>
	public MapChip GetCell(float x, float y, bool touch)
	{
		Location loc = GetCellLocation(x, y, touch);
		return GetMapChipFromLocation(loc.Xi, loc.Yi);
	}

	/// <inheritdoc cref="ZvMap.GetCellLocation(float, float, bool)"/>
	public MapChip GetCell(PointF pos, bool touch) => GetCell(pos.X, pos.Y, touch);

	/// <summary>The building at a point, or null.</summary>
	public Building GetBuilding(PointF pos) => GetMapChip(pos.X, pos.Y)?.Building as Building;

	/// <summary>The building on a cell, or null.</summary>
	public Building GetBuildingFromLocation(int xi, int yi) => GetMapChipFromLocation(xi, yi)?.Building as Building;

	/// <summary>May a cell be used?</summary>
	public bool CheckLot(int xi, int yi) => Lot[xi, yi];

	public override int IndexOf(ZvBuilding b) => b is Building building ? buildings_.IndexOf(building) : -1;

	public override ZvBuilding GetBuilding(int index) => index == -1 ? null : buildings_[index];

	public override ZvBuilding[] GetBuildings() => [.. buildings_];

	public override List<ZvBuilding> GetUpdateBuildings() => updateBuildings_;

	/// <summary>The buildings whose models have any of the bits in their rows. The list is good until the next change.</summary>
	public List<Building> GetBuildings(int flag)
	{
		if (!modelFlagTable_.TryGetValue(flag, out List<Building> found))
		{
			found = [.. modelTable_.Where((_, id) => HasModel(id) && Models[id].Check((long)flag)).SelectMany(list => list)];
			modelFlagTable_[flag] = found;
		}
		return found;
	}

	/// <summary>The buildings of a type of models. The list is good until the next change.</summary>
	public List<Building> GetTypeMapChips(int type) => modelTypeTable_[type];

	/// <summary>How many buildings of a model there are; -1 when it is no building.</summary>
	public int GetModelNum(int modelId, bool ignoreConstructing) => Models[modelId].Check(ModelCore.Flags.Building)
		? modelTable_[modelId].Count(b => !ignoreConstructing || !b.IsConstructing())
		: -1;

	public override void UpdateModelTable()
	{
		modelTable_ = MakeTable(Models.Count);
		modelTypeTable_ = MakeTable(TYPES);
		modelFlagTable_.Clear();
		foreach (Building building in buildings_)
		{
			if (building.Core == null)
				continue;
			modelTable_[building.ModelId].Add(building);
			if (building.Core.type_ != -1)
				modelTypeTable_[building.Core.type_].Add(building);
		}

		static List<Building>[] MakeTable(int count) => [.. Enumerable.Range(0, count).Select(_ => new List<Building>())];
	}

	/// <summary>The frame that a model would take among others; -1 for no certain one.</summary>
	/// <param name="aroundModelId">The models around it, by row and column.</param>
	public int GetMerge(int modelId, int[][] aroundModelId)
	{
		ZvMapChip[,] around = new ZvMapChip[3, 3];
		for (int x = 0; x < 3; x++)
		{
			for (int y = 0; y < 3; y++)
			{
				MapChip chip = new();
				chip.Init(this, 0, x, y);
				chip.PushLayer((x, y) == (1, 1) ? modelId : aroundModelId[y][x], 0);
				around[x, y] = chip;
			}
		}
		foreach (bool spaces in new[] { false, true })
			foreach (MergeChipSet set in MergeChipSet.Data(FolderName))
				if (set.Merge(this, around[1, 1], 0, around, spaces, out _, out int frame))
					return frame;
		return -1;
	}

	/// <summary>The direction of the grid that a way on the screen goes, or -1.</summary>
	public override int GetDirect(float vx, float vy)
	{
		if (vx == 0 && vy == 0)
			return -1;
		Point step = ViewMode.XStep;
		float right = vx + (float)step.X * vy / step.Y;
		float down = vy - (float)step.Y * vx / step.X;
		if (Math.Abs(right) > Math.Abs(down))
			return right >= 0 ? Dir.RIGHT : Dir.LEFT;
		return Math.Abs(right) < Math.Abs(down) && down >= 0 ? Dir.DOWN : Dir.UP;
	}

	/// <summary>The updates that the way to a building takes.</summary>
	/// <param name="speed">In dots of the screen for each.</param>
	public int GetMoveFrames(RouteMap.RouteBuilding target, float speed) =>
		(int)(FastMath.Sqrt(ViewMode.XStep.Length2) / speed * target.Distance);

	/// <summary>Lets the view go as far as the land that may be used.</summary>
	/// <param name="padding">What of its surroundings can be seen too.</param>
	public void SetViewRange(MapLot lot, Padding padding)
	{
		Rect range = lot.Range;
		SetViewRange(
			[
				Mapchips[range.Top][range.Left], Mapchips[range.Bottom - 1][range.Left],
				Mapchips[range.Top][range.Right - 1], Mapchips[range.Bottom - 1][range.Right - 1],
			],
			padding);
	}

	/// <summary>Lets the view go as far as some cells lie.</summary>
	/// <inheritdoc cref="SetViewRange(MapLot, Padding)"/>
	public void SetViewRange(IReadOnlyCollection<MapChip> mapchips, Padding padding)
	{
		int left = mapchips.Min(chip => chip.X) - padding.Left;
		int top = mapchips.Min(chip => chip.Y) - padding.Top;
		int right = mapchips.Max(chip => chip.X) + SIZE_W + padding.Right;
		int bottom = mapchips.Max(chip => chip.Y) + SIZE_H + padding.Bottom;
		viewPadding_ = padding;
		viewRange_ = new Rect(left, top, right - left, bottom - top);
		ApplyViewRange();
	}

	public void SetViewRange(int x, int y, int width, int height)
	{
		viewPadding_ = Padding.Null;
		viewRange_ = new Rect(x, y, width, height);
		ApplyViewRange();
	}

	/// <summary>An object of the map's world; null when there is none.</summary>
	public WorldObject GetObject(long id) => World.GetObject(id);

	/// <summary>An object of the map's world; null when there is none. Fails for one of another type.</summary>
	public T GetObject<T>(long id)
		where T : WorldObject =>
		(T)World.GetObject(id);

	/// <summary>The first of a type, or null.</summary>
	public T GetObject<T>()
		where T : WorldObject =>
		World.GetObject<T>();

	public T[] GetObjects<T>()
		where T : WorldObject =>
		World.GetObjects<T>();

	/// <inheritdoc cref="RouteMap.GetNearBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteMap.RouteBuilding> GetNearBuildings<T>(MapObject obj, List<T> buildings, int seekMax)
		where T : ZvBuilding
	{
		Location loc = obj.GetLocation();
		return Route.GetNearBuildings(obj, loc.Xi, loc.Yi, buildings, seekMax);
	}

	/// <inheritdoc cref="RouteMap.GetPassableBuildings{T}(MapObject, int, int, List{T}, int)"/>
	public List<RouteMap.RouteBuilding> GetPassableBuildings<T>(MapObject obj, List<T> buildings, int seekMax)
		where T : ZvBuilding
	{
		Location loc = obj.GetLocation();
		return Route.GetPassableBuildings(obj, loc.Xi, loc.Yi, buildings, seekMax);
	}
}

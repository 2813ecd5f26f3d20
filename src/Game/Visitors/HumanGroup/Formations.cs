using System;
using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// Where everybody stands when a group does something together.
public partial class HumanGroup
{
	/// <summary>How far from the leader a party looks for a place to gather.</summary>
	private const int SYUUGOU_RANGE = 3;

	/// <summary>From the middle of a cell to its places for those who gather.</summary>
	private static readonly (int X, int Y)[] SYUUGOU_OFFSET =
		[(0, 0), (0, -2), (2, 1), (0, 2), (-2, -1), (0, -4), (4, -1), (0, 4), (-4, 1)];

	/// <summary>The place of a member on a cell. It may be a seat of the building there, which he then has.</summary>
	/// <param name="seed">From 0 to 3, the same for the whole group.</param>
	/// <param name="taskId">What they do.</param>
	/// <param name="seb">His animation.</param>
	public void GetGroupKoudouPosition(
		int seed, TaskId taskId, MapChip chip, Human human, out Point pos, out int seb, out int dir) =>
		(pos, seb, dir) = new Formation(this, seed, chip, human).GetStance(taskId);

	/// <summary>Which of the whole party somebody is, from 0.</summary>
	public int GetIndex(Human human)
	{
		int index = Humans.IndexOf(human);
		if (index == NONE)
			index = Num;
		if (Top == this)
			return index;
		index += Top.Num;
		foreach (HumanGroup group in Top.child_)
		{
			if (group == this)
				break;
			index += group.Num;
		}
		return index;
	}

	/// <summary>A free place at a building.</summary>
	/// <param name="node_index">-1 if there is none.</param>
	[Obsolete("Nothing in the game calls this. Facilities.TaskAddQueue gives everybody a place.")]
	public static void GetStayPosition(Building building, out Point pos, out int dir, out int node_index)
	{
		bool[] used = new bool[building.GetUsageNodeNum(0)];
		foreach (Human human in AppData.GetInstance().world_.GetObjects<Human>())
			if (human.Visit == building && (uint)human.VisitNodeIndex < used.Length)
				used[human.VisitNodeIndex] = true;
		int start = AppData.Random(used.Length);
		for (int i = 0; i < used.Length; i++)
		{
			node_index = (start + i) % used.Length;
			if (used[node_index])
				continue;
			building.GetUsagePosition(0, node_index, out pos, out dir);
			return;
		}
		(pos, dir, node_index) = (building.GetCenter(), Dir.UP, NONE);
	}

	/// <summary>The cell on which a scattered party gathers: the nearest ground that is no facility.</summary>
	public MapChip GetSyuugouMapChip()
	{
		var chip = (MapChip)Owner.GetMapchip();
		if (chip.Model.Check(ChipModel.FLAG_GROUND))
			return chip;
		var map = (GameMap)chip.Map;
		Rect area = AppData.GetInstance().GetAroundRect(map, chip.Xi, chip.Yi, SYUUGOU_RANGE, chip.Model, NONE);
		MapChip nearest = chip;
		int least = int.MaxValue;
		for (int yi = area.Top; yi <= area.Bottom; yi++)
		{
			for (int xi = area.Left; xi <= area.Right; xi++)
			{
				int distance = (xi - chip.Xi) * (xi - chip.Xi) + (yi - chip.Yi) * (yi - chip.Yi);
				ChipModel model = map.Mapchips[yi][xi].Model;
				if (distance >= least || !map.CheckLot2(xi, yi) || !model.Check(ChipModel.FLAG_GROUND) || model.IsVisit())
					continue;
				nearest = map.Mapchips[yi][xi];
				least = distance;
			}
		}
		return nearest;
	}

	/// <param name="index">From 0 to 8.</param>
	[Obsolete("Nothing in the game calls this. Formation says where everybody stands.")]
	public Point GetSyuugouPoint(MapChip chip, Human human, int index)
	{
		(int x, int y) = SYUUGOU_OFFSET[index];
		return chip.GetCenter() + new Point(x, y, 0);
	}

	/// <summary>
	/// Where a rider gets off who wants to go to a point: as late on his way as he can. The open cell that is nearest may lie beyond a hedge,
	/// around which he would have to go.
	/// </summary>
	public Point GetNorimonoOriruPoint(Human human, Point pos)
	{
		GameMap map = human.map_;
		MapChip goal = map.GetMapChip(pos.X, pos.Y);
		ChipModel model = goal.Model;
		if (model.Check(ChipModel.FLAG_GROUND) || model.id_ == ChipModel.ID_DEIRIGUCHI || model.type_ == ChipModel.TYPE_KANRIGOYA)
			return pos;
		Location start = map.GetCellLocation(human.GetTargetPoint());
		List<Location> way = map.Route.GetRoute(human, start.Xi, start.Yi, goal.Xi, goal.Yi, human.dir_);
		int last = way.FindLastIndex(cell => map.CheckLot2(cell.Xi, cell.Yi) && Formation.IsOpen(map.Mapchips[cell.Yi][cell.Xi].Model));
		return last == NONE ? pos : map.GetCellCenter(way[last]);
	}
}

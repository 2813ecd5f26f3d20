using System.Collections.Generic;
using System.Linq;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.util;
using Cost = zorva.framework.map.data.ChipStructure.Cost;

namespace Content.Maps;

/// <summary>What some frames of a model are on a map. Grids go by row and column from the far left cell.</summary>
internal sealed class FrameSet
{
	/// <summary>The parts of a cell to each side where one may be blocked.</summary>
	public const int PARTS = 3;

	public FrameSet()
	{
	}

	public FrameSet(MapModel model)
	{
		Steps = ChipStructure.FrameSet.MakeRoute(model.Ways, new Size(model.Width, model.Height));
		Heights = ArrayUtil.MakeArray<int[][]>(model.Height, model.Width);
		Groups = ArrayUtil.MakeArray<int[][][]>(model.Height, model.Width, 0);
		Blocked = ArrayUtil.MakeArray<bool[][]>(PARTS * model.Height, PARTS * model.Width);
		Walls = ArrayUtil.MakeArray<bool[][][]>(model.Height + 1, model.Width + 1, 2);
	}

	/// <summary>Both ends are included.</summary>
	public (int First, int Last)[] Frames { get; set; } = [(0, 999)];

	/// <summary>What a step is from each cell in each direction, with a ring of cells around those of the model.</summary>
	public Cost[][][] Steps { get; set; } = [];
	public int[][] Heights { get; set; } = [];
	public int[][][] Groups { get; set; } = [];
	public bool[][] Blocked { get; set; } = [];

	/// <summary>At each corner of the cells: is the edge down from it closed, and the edge to the right?</summary>
	public bool[][][] Walls { get; private set; } = [];
	public ChipStructure.ChipNode[] Nodes { get; set; } = [];
	public ChipStructure.QueueData[] Queues { get; set; } = [];
	public Part[] Parts { get; set; } = [];

	public static FrameSet Take(Transfer file, FrameSet? set, int width, int height)
	{
		set ??= new FrameSet();
		set.Frames = file.List(set.Frames, range => (file.Int(range.First), file.Int(range.Last)));
		set.Steps = file.Grid(set.Steps, width + 2, height + 2, costs => file.List(costs ?? [], Dir.END, file.Choice));
		set.Heights = file.Grid(set.Heights, width, height, file.Int);
		set.Groups = file.Grid(set.Groups, width, height, groups => file.List(groups ?? [], file.Int));
		set.Blocked = file.Grid(set.Blocked, PARTS * width, PARTS * height, file.Flag);
		set.Walls = file.Grid(set.Walls, width + 1, height + 1, edges => file.List(edges ?? [], 2, file.Flag));
		set.Nodes = file.List(set.Nodes, node => Take(file, node ?? new ChipStructure.ChipNode { Chara = -1 }));
		set.Queues = file.List(set.Queues, queue => Take(file, queue ?? new ChipStructure.QueueData(0)));
		set.Parts = file.List(set.Parts, part => Part.Take(file, part));
		return set;
	}

	/// <summary>The edge of a cell; that of the last column or row belongs to the corner beyond it.</summary>
	public ref bool GetWall(int x, int y, int dir) =>
		ref Walls[dir == Dir.DOWN ? y + 1 : y][dir == Dir.RIGHT ? x + 1 : x][dir is Dir.UP or Dir.DOWN ? 1 : 0];

	/// <summary>The cells along one side.</summary>
	public IEnumerable<(int X, int Y)> GetSide(int dir)
	{
		int width = Heights[0].Length;
		int height = Heights.Length;
		return dir is Dir.UP or Dir.DOWN
			? Enumerable.Range(0, width).Select(x => (x, dir == Dir.UP ? 0 : height - 1))
			: Enumerable.Range(0, height).Select(y => (dir == Dir.LEFT ? 0 : width - 1, y));
	}

	/// <summary>Do all cells have the same?</summary>
	public static bool IsEven<T>(T[][] grid) => grid.SelectMany(row => row).Distinct().Count() == 1;

	private static ChipStructure.ChipNode Take(Transfer file, ChipStructure.ChipNode node)
	{
		node.Type = file.Choice(node.Type);
		node.Group = file.Int(node.Group);
		node.Id = file.Int(node.Id);
		node.Pos = new Point(file.Int(node.Pos.X), file.Int(node.Pos.Y), file.Int(node.Pos.H));
		node.Dir = file.Int(node.Dir);
		node.Chara = file.Int(node.Chara);
		return node;
	}

	private static ChipStructure.QueueData Take(Transfer file, ChipStructure.QueueData queue)
	{
		queue.Group = file.Int(queue.Group);
		queue.Point = file.Choice(queue.Point);
		queue.Logic = file.Choice(queue.Logic);
		queue.Interval = file.Int(queue.Interval);
		queue.PriorityDir = file.Int(queue.PriorityDir);
		return queue;
	}
}

/*
 * Builds the byte form of a model's structure for the tests to load. A test makes a Shape, changes
 * its grids in place and hands it to a Model; the static Write puts out the head and then each
 * shape. The stream has no names or marks, so the order of the writes is the format, and each list
 * or set of grids can only be read by the counts and sizes before it.
 */
using System.Linq;
using java.io;
using zorva.framework.map.data;
using zorva.vessa.util;

namespace Framework.Tests.Map;

/// <summary>A frame set as packages of maps hold it.</summary>
internal sealed class Shape
{
	private readonly int width_;
	private readonly int height_;

	public Shape(int width = 1, int height = 1, ChipStructure.Cost cost = ChipStructure.Cost.Move, int top = 0)
	{
		(width_, height_) = (width, height);
		// Two more rows and columns than the model has, for the ring of cells around it from which
		// it is entered; the last index is the direction. The cell (0,0) of the model is thus
		// Route[1][1].
		Route = ArrayUtil.MakeArray<int[][][]>(height + 2, width + 2, 4);
		foreach (int[] costs in Route.SelectMany(row => row))
			System.Array.Fill(costs, (int)cost);
		Heights = ArrayUtil.MakeArray<int[][]>(height, width);
		foreach (int[] row in Heights)
			System.Array.Fill(row, top);
		// Each cell is split into 3 x 3 parts.
		Obstacle = ArrayUtil.MakeArray<bool[][]>(3 * height, 3 * width);
		// Edges belong to corners, of which there is one more than cells each way, with two edges
		// for each corner.
		Borders = ArrayUtil.MakeArray<bool[][][]>(height + 1, width + 1, 2);
	}

	/// <summary>
	/// The last frame belongs to the range, so (5,5) holds for frame 5 alone.
	/// </summary>
	public (int First, int Last)[] Frames { get; init; } = [(0, 999)];
	public int[][][] Route { get; }
	public int[][] Heights { get; }
	public bool[][] Obstacle { get; }
	public bool[][][] Borders { get; }
	public int[] Groups { get; init; } = [];
	public ChipStructure.ChipNode[] Nodes { get; init; } = [];
	public ChipStructure.QueueData[] Queue { get; init; } = [];

	/// <summary>The numbers of its animated parts.</summary>
	public int[] Parts { get; init; } = [];

	/// <summary>Writes the structure of a model.</summary>
	public static void Write(OutputStream stream, Model model)
	{
		StreamUtil.WriteInt(stream, (int)ChipStructure.RouteType.Custom);
		StreamUtil.WriteBoolean(stream, model.IsPassing);
		StreamUtil.WriteBoolean(stream, model.IsPreferred);
		// The tests read 10 back as BlindX and 40 as BlindH.
		WriteAll(stream, model.Capacity, (int)ChipStructure.BlindStyles.Half, 10, 20, 30, 40);
		(int width, int height) = (model.Shapes[0].width_, model.Shapes[0].height_);
		// The size is written once and taken from the first shape, so all shapes of a model must
		// have the same one. The grids are sized by it, too.
		WriteAll(stream, width, height, width + 2, height + 2, model.Shapes.Length);
		foreach (Shape shape in model.Shapes)
			shape.Write(stream);
	}

	public static void WriteAll(OutputStream stream, params int[] values)
	{
		foreach (int value in values)
			StreamUtil.WriteInt(stream, value);
	}

	private void Write(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, Frames.Length);
		foreach ((int first, int last) in Frames)
			WriteAll(stream, first, last);
		foreach (int[] costs in Route.SelectMany(row => row))
			WriteAll(stream, costs);
		foreach (int[] row in Heights)
			WriteAll(stream, row);
		// Every cell gets the same groups, each time with their count first: for 1 and 4 on two
		// cells that is 2 1 4 2 1 4.
		for (int i = 0; i < width_ * height_; i++)
			WriteAll(stream, [Groups.Length, .. Groups]);
		foreach (bool isBlocked in Obstacle.SelectMany(row => row))
			StreamUtil.WriteBoolean(stream, isBlocked);
		foreach (bool isClosed in Borders.SelectMany(row => row).SelectMany(corner => corner))
			StreamUtil.WriteBoolean(stream, isClosed);
		StreamUtil.WriteInt(stream, Nodes.Length);
		foreach (ChipStructure.ChipNode node in Nodes)
			node.Serialize(stream);
		StreamUtil.WriteInt(stream, Queue.Length);
		foreach (ChipStructure.QueueData queue in Queue)
			queue.Serialize(stream);
		StreamUtil.WriteInt(stream, Parts.Length);
		foreach (int id in Parts)
		{
			// Only the number differs from part to part; the rest is fixed, and a loaded part is
			// expected to be shown and in front.
			WriteAll(stream, id, -1, 0);
			StreamUtil.WriteBoolean(stream, true);
			StreamUtil.WriteBoolean(stream, false);
			StreamUtil.WriteByte(stream, (sbyte)ChipObject.Layers.Front);
			WriteAll(stream, -1, 0);
		}
	}
}

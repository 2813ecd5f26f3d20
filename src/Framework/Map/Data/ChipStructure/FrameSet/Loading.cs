/*
 * Fills a frame set from a stream where values follow one another without names or offsets, so the
 * order of the reads is the format itself. Deserialize takes the frames, five grids, places,
 * queues and animated parts in turn; the small generic readers call a delegate once for each
 * element, and each call moves the same stream on. The grids carry no sizes of their own and rely
 * on the two that the caller has read before.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

public partial class ChipStructure
{
	public partial class FrameSet
	{
		/// <summary>The parts of a cell to each side.</summary>
		private const int OBSTACLE_PARTS = 3;

		/// <summary>Reads its record. Grids for another size than the model's are left out.</summary>
		/// <param name="size">The cells of the model.</param>
		/// <param name="route">Those with the ring around them.</param>
		internal void Deserialize(InputStream stream, Size size, Size route)
		{
			Frame = ReadArray(stream, () => new FrameRange(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)));
			Cost[][][] costs = ReadGrid(route.Width, route.Height, () => Read(Dir.END, () => (Cost)StreamUtil.ReadInt(stream)));
			int[][] heights = ReadGrid(size.Width, size.Height, () => StreamUtil.ReadInt(stream));
			int[][][] groups = ReadGrid(
				size.Width, size.Height, () => ReadArray(stream, () => StreamUtil.ReadInt(stream)));
			bool[][] obstacle = ReadGrid(
				size.Width * OBSTACLE_PARTS, size.Height * OBSTACLE_PARTS, () => StreamUtil.ReadBoolean(stream));
			bool[][][] borders = ReadGrid(
				size.Width + 1, size.Height + 1, () => Read(2, () => StreamUtil.ReadBoolean(stream)));
			// All five grids are read before this test, since skipping one would shift everything
			// after it. On a mismatch, or without a model, the earlier grids stay, such as the
			// steps made when the structure's Type was set.
			if (size.Equals(parent_.Model?.size_))
			{
				(Route, Height, Groups, Borders) = (costs, heights, groups, borders);
				Obstacle = obstacle.Any(row => row.Contains(true)) ? obstacle : null;
			}
			ReadNodes(stream);
			Queue = new QueueData[StreamUtil.ReadInt(stream)];
			for (int i = 0; i < Queue.Length; i++)
			{
				// The index holds only until Deserialize puts the stored group over it.
				Queue[i] = new QueueData(i);
				Queue[i].Deserialize(stream);
			}
			Objects = ReadArray(stream, () =>
			{
				ChipObject part = new();
				part.Load(stream);
				return part;
			});
		}

		private static T[] Read<T>(int count, Func<T> read)
		{
			T[] values = new T[count];
			for (int i = 0; i < count; i++)
				values[i] = read();
			return values;
		}

		private static T[] ReadArray<T>(InputStream stream, Func<T> read) => Read(StreamUtil.ReadInt(stream), read);

		private static T[][] ReadGrid<T>(int width, int height, Func<T> read) => Read(height, () => Read(width, read));

		/// <summary>Puts each place where its kind, group and number say, and empty ones into the gaps.</summary>
		private void ReadNodes(InputStream stream)
		{
			List<List<ChipNode>>[] kinds = [[], []];
			for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			{
				ChipNode node = new();
				node.Deserialize(stream);
				List<List<ChipNode>> groups = kinds[(int)node.Type];
				while (groups.Count <= node.Group)
					groups.Add([]);
				List<ChipNode> nodes = groups[node.Group];
				// Nodes may come in any order: number 3 first in an empty group makes four blanks,
				// and the last is then replaced.
				while (nodes.Count <= node.Id)
					nodes.Add(new ChipNode());
				nodes[node.Id] = node;
			}
			UsageNodes = [.. kinds[(int)NodeType.Usage].Select(nodes => nodes.ToArray())];
			QueueNodes = [.. kinds[(int)NodeType.Queue].Select(nodes => nodes.ToArray())];
		}
	}
}

using java.io;
using zorva.vessa.util;

namespace zorva.framework.map.data;

public partial class ChipStructure
{
	/// <summary>Where a waiting line goes on after its own places.</summary>
	public enum QueuePoints
	{
		/// <summary>At the building's edge.</summary>
		Outside = 0,

		/// <summary>At the last of them.</summary>
		Node = 1,
	}

	public enum QueueLogics
	{
		Auto = 0,
		Meandering = 1,
		Straight = 2,
	}

	/// <summary>How walkers wait for a group of places.</summary>
	public class QueueData(int group)
	{
		public int Group { get; set; } = group;
		public QueuePoints Point { get; set; }
		public QueueLogics Logic { get; set; } = QueueLogics.Meandering;

		/// <summary>The distance from one to the next, in isometric steps of two dots by one.</summary>
		public int Interval { get; set; } = 6;

		/// <summary>The direction in which the line grows, or -1.</summary>
		public int PriorityDir { get; set; } = -1;

		public QueueData Clone() => (QueueData)MemberwiseClone();

		public void Serialize(OutputStream stream)
		{
			StreamUtil.WriteInt(stream, Group);
			StreamUtil.WriteInt(stream, (int)Point);
			StreamUtil.WriteInt(stream, (int)Logic);
			StreamUtil.WriteInt(stream, Interval);
			StreamUtil.WriteInt(stream, PriorityDir);
		}

		public void Deserialize(InputStream stream)
		{
			Group = StreamUtil.ReadInt(stream);
			Point = (QueuePoints)StreamUtil.ReadInt(stream);
			Logic = (QueueLogics)StreamUtil.ReadInt(stream);
			Interval = StreamUtil.ReadInt(stream);
			PriorityDir = StreamUtil.ReadInt(stream);
		}
	}
}

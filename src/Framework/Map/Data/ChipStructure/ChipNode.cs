using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

public partial class ChipStructure
{
	/// <summary>A place where a walker uses a building or waits for it.</summary>
	public class ChipNode
	{
		public NodeType Type { get; set; }
		public int Group { get; set; }

		/// <summary>Its number in the group.</summary>
		public int Id { get; set; }

		/// <summary>On the screen, from the building's anchor.</summary>
		public Point Pos { get; set; }

		/// <summary>The direction to face.</summary>
		public int Dir { get; set; }

		/// <summary>For the tool that makes the package. Copies have -1.</summary>
		public int Chara { get; set; }

		public ChipNode Clone()
		{
			ChipNode copy = (ChipNode)MemberwiseClone();
			copy.Chara = -1;
			return copy;
		}

		public void Serialize(OutputStream stream)
		{
			StreamUtil.WriteInt(stream, (int)Type);
			StreamUtil.WriteInt(stream, Group);
			StreamUtil.WriteInt(stream, Id);
			StreamUtil.WritePoint(stream, Pos);
			StreamUtil.WriteInt(stream, Dir);
			StreamUtil.WriteInt(stream, Chara);
		}

		public void Deserialize(InputStream stream)
		{
			Type = (NodeType)StreamUtil.ReadInt(stream);
			Group = StreamUtil.ReadInt(stream);
			Id = StreamUtil.ReadInt(stream);
			Pos = StreamUtil.ReadPoint(stream);
			Dir = StreamUtil.ReadInt(stream);
			Chara = StreamUtil.ReadInt(stream);
		}
	}
}

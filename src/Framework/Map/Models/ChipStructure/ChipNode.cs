using java.io;
using zorva.vessa.type;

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
		public int Chara { get; set; }

		public void Serialize(OutputStream stream) => throw new System.NotImplementedException();

		public void Deserialize(InputStream stream) => throw new System.NotImplementedException();
	}
}

using System.Linq;
using data;
using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// How it is saved.
public partial class Kukaku
{
	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, data_?.id_ ?? -1);
		StreamUtil.WriteInt(os, Xi);
		StreamUtil.WriteInt(os, Yi);
		StreamUtil.WriteInt(os, RecordTotalSyukuhakuNum);
		StreamUtil.WriteInt(os, Camp.HumanGroupList.IndexOf(ReserveGroup));
	}

	/// <summary>A kind that the table has lost leaves it without one.</summary>
	public void Deserialize(InputStream stream)
	{
		data_ = KukakuData.Find(StreamUtil.ReadInt(stream));
		Location = new Location(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), 0);
		RecordTotalSyukuhakuNum = StreamUtil.ReadInt(stream);
		int group = StreamUtil.ReadInt(stream);
		// Groups are read after sites.
		StreamUtil.AddFinalDeserialize(() => ReserveGroup = Camp.HumanGroupList.ElementAtOrDefault(group));
	}
}

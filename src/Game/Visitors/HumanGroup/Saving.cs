using System.Collections.Generic;
using java.io;
using zorva.vessa.util;

namespace game;

// The group in a save. Whom it refers to is found when all is loaded.
public partial class HumanGroup
{
	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, Id);
		StreamUtil.WriteInt(os, Type);
		StreamUtil.WriteInt(os, Humans.Count);
		foreach (Human human in Humans)
			StreamUtil.WriteLong(os, human.Id);
		StreamUtil.WriteInt(os, child_.Count);
		foreach (HumanGroup group in child_)
			StreamUtil.WriteInt(os, Camp.HumanGroupList.IndexOf(group));
		StreamUtil.WriteInt(os, Camp.HumanGroupList.IndexOf(parent_));
		StreamUtil.WriteLong(os, Kuruma?.Id ?? NONE);
		StreamUtil.WriteInt(os, queueIndex_);
	}

	public void Deserialize(InputStream stream)
	{
		Id = StreamUtil.ReadInt(stream);
		Type = StreamUtil.ReadInt(stream);
		List<long> humans = Saved.ReadLongs(stream);
		List<int> childs = Saved.ReadInts(stream);
		int parent = StreamUtil.ReadInt(stream);
		long kuruma = StreamUtil.ReadLong(stream);
		queueIndex_ = StreamUtil.ReadInt(stream);
		StreamUtil.AddFinalDeserialize(() =>
		{
			Humans = Saved.FindAll(humans, Camp.GetObject<Human>);
			child_ = Saved.FindAll(childs, index => Saved.Find(Camp.HumanGroupList, index));
			parent_ = Saved.Find(Camp.HumanGroupList, parent);
			Kuruma = Camp.GetObject<Human>(kuruma);
			// An empty group goes last: others still find theirs by its place in the list.
			if (Humans.Count == 0)
				StreamUtil.AddFinalDeserialize(Dissolve);
		});
	}
}

using System;
using System.Collections.Generic;
using System.Linq;
using Framework;
using java.io;
using zorva.framework.map;
using zorva.framework.world.objects;
using zorva.vessa.util;

namespace zorva.framework.component;

// Saved objects come in groups of one type. The groups are in the order in which their first objects came, so the map comes
// before those who walk on it.
public partial class WorldComponent
{
	public virtual void Serialize(OutputStream stream)
	{
		Camera.Serialize(stream);
		StreamUtil.WriteLong(stream, nextObjectId_);
		foreach (float border in border_)
			StreamUtil.WriteFloat(stream, border);
		StreamUtil.WriteInt(stream, ZScale);
		StreamUtil.WritePoint(stream, cursor_);
		List<IGrouping<Type, WorldObject>> groups =
			[.. Objects.Where(obj => obj.Check(WorldObject.Flags.Serialize)).GroupBy(obj => obj.GetType())];
		StreamUtil.WriteInt(stream, groups.Count);
		foreach (IGrouping<Type, WorldObject> group in groups)
		{
			StreamUtil.WriteString(stream, Registration.NameOfObject(group.Key));
			StreamUtil.WriteInt(stream, group.Count());
			foreach (WorldObject obj in group)
				obj.Serialize(stream);
		}
	}

	/// <summary>Takes over a saved world in place of what is there.</summary>
	public virtual void Deserialize(InputStream stream)
	{
		Camera.Deserialize(stream);
		nextObjectId_ = StreamUtil.ReadLong(stream);
		for (int i = 0; i < border_.Length; i++)
			border_[i] = StreamUtil.ReadFloat(stream);
		ZScale = StreamUtil.ReadInt(stream);
		cursor_ = StreamUtil.ReadPoint(stream);
		Clear();
		ZvMap map = null;
		for (int groups = ReadCount(stream); groups > 0; groups--)
		{
			Func<ZvMap, WorldObject> make = Registration.FindObject(StreamUtil.ReadString(stream));
			for (int rest = ReadCount(stream); rest > 0; rest--)
			{
				WorldObject obj = make(map);
				map = obj as ZvMap ?? map;
				obj.World = this;
				obj.Deserialize(stream);
				Objects.Add(obj);
				RegistBuffer(obj);
			}
		}
		// Some had ended when the world was saved.
		RemoveDisposedObjects();
	}

	private static int ReadCount(InputStream stream)
	{
		int count = StreamUtil.ReadInt(stream);
		return count >= 0 ? count : throw new IllegalFileException($"{count} objects");
	}

	private void Clear()
	{
		Objects.Clear();
		objectCache_.Clear();
		caches_.Clear();
		foreach ((_, List<WorldObject> objects) in lists_)
			objects.Clear();
	}
}

using System.Linq;
using data;
using java.io;
using map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// How it is saved. What the tables have lost since then is left out.
public partial class ItemObject
{
	public override void OnSerialize(OutputStream stream)
	{
		StreamUtil.WriteLong(stream, GetId(map_));
		StreamUtil.WriteInt(stream, data_.id_);
		StreamUtil.WriteInt(stream, Xi);
		StreamUtil.WriteInt(stream, Yi);
		StreamUtil.WriteLong(stream, GetId(UseHuman));
		StreamUtil.WriteInt(stream, map_.IndexOf(Building));
		StreamUtil.WriteInt(stream, map_.HomeList.IndexOf(home_));
		StreamUtil.WriteInt(stream, Frame);
		StreamUtil.WriteInt(stream, State);
		StreamUtil.WriteInt(stream, SeisakubutsuChipModel?.id_ ?? -1);
		StreamUtil.WriteInt(stream, map_.IndexOf(SeisakubutsuBuilding));
		StreamUtil.WriteInt(stream, SyuukakuNum);
		StreamUtil.WriteInt(stream, OffX);
		StreamUtil.WriteInt(stream, OffH);
	}

	public override void OnDeserialize(InputStream stream)
	{
		// It lies on the only map of its world, which comes before it.
		StreamUtil.ReadLong(stream);
		map_ = World.GetObject<GameMap>();
		data_ = ItemData.Find(StreamUtil.ReadInt(stream));
		Location = new Location(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), 0);
		long user = StreamUtil.ReadLong(stream);
		int building = StreamUtil.ReadInt(stream);
		int home = StreamUtil.ReadInt(stream);
		Frame = StreamUtil.ReadInt(stream);
		State = StreamUtil.ReadInt(stream);
		SeisakubutsuChipModel = ChipModel.Find(StreamUtil.ReadInt(stream));
		int work = StreamUtil.ReadInt(stream);
		SyuukakuNum = StreamUtil.ReadInt(stream);
		OffX = StreamUtil.ReadInt(stream);
		OffH = StreamUtil.ReadInt(stream);
		if (data_ == null)
			Dispose();
		else
			StreamUtil.AddFinalDeserialize(() => Join(user, building, work, home));
	}

	/// <summary>Finds those whom it has to do with, when the whole game was read.</summary>
	private void Join(long user, int building, int work, int home)
	{
		UseHuman = World.GetObject(user) as Human;
		Building = map_.buildings_.ElementAtOrDefault(building);
		SeisakubutsuBuilding = map_.buildings_.ElementAtOrDefault(work);
		map_.ItemList.Add(this);
		home_ = map_.HomeList.ElementAtOrDefault(home);
		home_?.Items.Add(this);
	}
}

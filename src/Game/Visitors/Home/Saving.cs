/*
 * Writes a stay as a plain run of numbers and reads it back in the same order, so a field that is
 * added or moved in one method must follow in the other. Owner, cell and equipment go out as id,
 * coordinates and indices, with NONE for a missing owner, model or cell. Items are not written.
 */
using System.Collections.Generic;
using data;
using java.io;
using map;
using zorva.vessa.util;

namespace game;

// The stay in a save. What it refers to is found when all is loaded; what no longer exists is left out.
public partial class Home
{
	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, Id);
		// The only long in the run; read as an int, it would shift all that follows.
		StreamUtil.WriteLong(stream, Owner?.Id ?? NONE);
		StreamUtil.WriteInt(stream, Model?.id_ ?? NONE);
		StreamUtil.WriteInt(stream, Mapchip?.Xi ?? NONE);
		StreamUtil.WriteInt(stream, Mapchip?.Yi ?? NONE);
		StreamUtil.WriteInt(stream, Equipments.Count);
		foreach (Building equipment in Equipments)
			StreamUtil.WriteInt(stream, Camp.IndexOf(equipment));
		StreamUtil.WriteInt(stream, TentState);
		StreamUtil.WriteInt(stream, EquipState);
		StreamUtil.WriteInt(stream, ryouriValue_);
		StreamUtil.WriteInt(stream, syukuhakuDayNum_);
		StreamUtil.WriteInt(stream, lodgingDaysMax_);
		StreamUtil.WriteInt(stream, lodgingDays_);
		StreamUtil.WriteInt(stream, effectFrame_);
	}

	public void Deserialize(InputStream stream)
	{
		Id = StreamUtil.ReadInt(stream);
		long owner = StreamUtil.ReadLong(stream);
		Model = ChipModel.Find(StreamUtil.ReadInt(stream));
		(int xi, int yi) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
		List<int> equipments = Saved.ReadInts(stream);
		TentState = StreamUtil.ReadInt(stream);
		EquipState = StreamUtil.ReadInt(stream);
		ryouriValue_ = StreamUtil.ReadInt(stream);
		syukuhakuDayNum_ = StreamUtil.ReadInt(stream);
		lodgingDaysMax_ = StreamUtil.ReadInt(stream);
		lodgingDays_ = StreamUtil.ReadInt(stream);
		effectFrame_ = StreamUtil.ReadInt(stream);
		// Visitors, map and buildings may not be there yet, so the numbers wait in locals. Until
		// this runs, a newly made Home has no Owner or Mapchip, and its Building is null.
		StreamUtil.AddFinalDeserialize(() =>
		{
			Owner = apdat_.world_.GetObject<Human>(owner);
			Mapchip = Camp.GetMapChipFromLocation(xi, yi);
			Equipments = Saved.FindAll(equipments, index => Saved.Find(Camp.buildings_, index));
		});
	}
}

/*
 * Writes a visitor's state to a stream and restores it in two stages. Both directions handle the
 * same values in the same order, after the base class's part, so a field added to one must be
 * added at the same place in the other. Links to other objects are stored as list indices or ids,
 * and FindAll turns them back into references later.
 */
using data;
using java.io;
using zorva.vessa.util;

namespace game;

// What only a save of the camp holds of a visitor.
public partial class Human
{
	public override void OnSerialize(OutputStream os)
	{
		base.OnSerialize(os);
		StreamUtil.WriteInt(os, lastRenderSeb_);
		StreamUtil.WriteInt(os, lastRenderFrame_);
		SerializeVisit(os);
		// IndexOf gives -1 if there is no home; otherwise the index holds only if the list is
		// restored in the same order.
		StreamUtil.WriteInt(os, map_.HomeList.IndexOf(home_));
		StreamUtil.WriteInt(os, map_.HumanGroupList.IndexOf(group_));
		// NONE fills the slot of a missing object, so later values keep their place.
		StreamUtil.WriteLong(os, SyuukakuItem?.Id ?? NONE);
		StreamUtil.WriteInt(os, vehicle_?.id_ ?? NONE);
		StreamUtil.WriteLong(os, target_?.Id ?? NONE);
		StreamUtil.WriteLong(os, rideTarget_?.Id ?? NONE);
		StreamUtil.WriteInt(os, actionNum_);
		StreamUtil.WriteInt(os, actionNumLimit_);
		StreamUtil.WriteInt(os, (int)lastActionType_);
		StreamUtil.WriteInt(os, stayXi_);
		StreamUtil.WriteInt(os, stayYi_);
		// The count goes first: two models give 2, then their two ids.
		StreamUtil.WriteInt(os, soubi_.Count);
		foreach (ChipModel model in soubi_)
			StreamUtil.WriteInt(os, model.id_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		lastRenderSeb_ = StreamUtil.ReadInt(stream);
		lastRenderFrame_ = StreamUtil.ReadInt(stream);
		DeserializeVisit(stream);
		int home = StreamUtil.ReadInt(stream);
		int group = StreamUtil.ReadInt(stream);
		long item = StreamUtil.ReadLong(stream);
		vehicle_ = VehicleData.Find(StreamUtil.ReadInt(stream));
		long target = StreamUtil.ReadLong(stream);
		long rideTarget = StreamUtil.ReadLong(stream);
		actionNum_ = StreamUtil.ReadInt(stream);
		actionNumLimit_ = StreamUtil.ReadInt(stream);
		lastActionType_ = (CustomerActionTypes)StreamUtil.ReadInt(stream);
		stayXi_ = StreamUtil.ReadInt(stream);
		stayYi_ = StreamUtil.ReadInt(stream);
		soubi_ = Saved.FindAll(Saved.ReadInts(stream), ChipModel.Find);
		// A disposed visitor has still read all its values, which keeps the stream in step, but
		// looks nothing up.
		if (!IsDisposed)
			StreamUtil.AddFinalDeserialize(() => FindAll(home, group, item, target, rideTarget));
	}

	/// <summary>Finds what its save only names, when all is there.</summary>
	private void FindAll(int home, int group, long item, long target, long rideTarget)
	{
		home_ = Saved.Find(map_.HomeList, home);
		group_ = Saved.Find(map_.HumanGroupList, group);
		SyuukakuItem = World.GetObject<ItemObject>(item);
		target_ = map_.GetObject<Human>(target);
		rideTarget_ = map_.GetObject<Human>(rideTarget);
		Dress();
	}
}

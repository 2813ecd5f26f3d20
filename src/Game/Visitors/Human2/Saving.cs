/*
 * Writes a shop visitor's state after the base class's part and reads it back in the same order.
 * The values carry no names, so a field added to one method needs the same place in the other. A
 * payment under way is taken up again by a callback left for the end of loading.
 */
using data;
using java.io;
using zorva.vessa.util;

namespace game;

// What only a save of the shop holds of a visitor.
public partial class Human2
{
	public override void OnSerialize(OutputStream os)
	{
		base.OnSerialize(os);
		StreamUtil.WriteInt(os, queueIndex_);
		StreamUtil.WriteInt(os, lastRenderSeb_);
		StreamUtil.WriteInt(os, lastRenderFrame_);
		StreamUtil.WriteInt(os, lodgingDaysMax_);
		StreamUtil.WriteInt(os, lodgingDays_);
		SerializeVisit(os);
		StreamUtil.WriteInt(os, actionNum_);
		StreamUtil.WriteInt(os, actionNumLimit_);
		StreamUtil.WriteInt(os, stayXi_);
		StreamUtil.WriteInt(os, stayYi_);
		StreamUtil.WriteInt(os, kago_.Count);
		foreach (Character.Kounyuu purchase in kago_)
			purchase.Serialize(os);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		queueIndex_ = StreamUtil.ReadInt(stream);
		lastRenderSeb_ = StreamUtil.ReadInt(stream);
		lastRenderFrame_ = StreamUtil.ReadInt(stream);
		lodgingDaysMax_ = StreamUtil.ReadInt(stream);
		lodgingDays_ = StreamUtil.ReadInt(stream);
		DeserializeVisit(stream);
		actionNum_ = StreamUtil.ReadInt(stream);
		actionNumLimit_ = StreamUtil.ReadInt(stream);
		stayXi_ = StreamUtil.ReadInt(stream);
		stayYi_ = StreamUtil.ReadInt(stream);
		kago_ = Saved.Read(stream, ReadPurchase);
		// Purchases without goods go only after the whole basket is read, so the stream stays in
		// step.
		kago_.RemoveAll(static purchase => purchase.urimono_ == null);
		if (!IsDisposed)
			StreamUtil.AddFinalDeserialize(GoOnPaying);
	}

	private void GoOnPaying()
	{
		// A payment already begun goes on with a negative number: -1 at PAY_FRAME itself, -6 five
		// frames later.
		if (task_.FirstId == HumanTask.ID_REZI_CUSTOMER && task_.First.Frame >= PAY_FRAME)
			Pay(PAY_FRAME - 1 - task_.First.Frame);
	}

	private static Character.Kounyuu ReadPurchase(InputStream stream)
	{
		Character.Kounyuu purchase = new();
		purchase.Deserialize(stream);
		return purchase;
	}
}

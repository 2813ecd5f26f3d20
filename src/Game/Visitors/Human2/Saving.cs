using data;
using java.io;
using zorva.vessa.util;

namespace game;

// A customer of the shop in a save. What no longer exists is left out.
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
		StreamUtil.WriteLong(os, timeCheckIn_);
		StreamUtil.WriteBoolean(os, entered_);
		StreamUtil.WriteInt(os, map_.IndexOf(Visit));
		StreamUtil.WriteInt(os, VisitAnime?.id_ ?? NONE);
		StreamUtil.WriteInt(os, VisitGroupIndex);
		StreamUtil.WriteInt(os, VisitNodeIndex);
		StreamUtil.WriteBoolean(os, VisitFinish);
		StreamUtil.WriteBoolean(os, Reach);
		StreamUtil.WriteInt(os, syouhin_.Count);
		foreach (Syouhin goods in syouhin_)
			goods.Serialize(os);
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
		timeCheckIn_ = StreamUtil.ReadLong(stream);
		entered_ = StreamUtil.ReadBoolean(stream);
		int visit = StreamUtil.ReadInt(stream);
		VisitAnime = VisitAnimeData.Find(StreamUtil.ReadInt(stream));
		VisitGroupIndex = StreamUtil.ReadInt(stream);
		VisitNodeIndex = StreamUtil.ReadInt(stream);
		VisitFinish = StreamUtil.ReadBoolean(stream);
		Reach = StreamUtil.ReadBoolean(stream);
		syouhin_ = Saved.Read(stream, Syouhin.Read);
		syouhin_.RemoveAll(static goods => goods.data_ == null);
		actionNum_ = StreamUtil.ReadInt(stream);
		actionNumLimit_ = StreamUtil.ReadInt(stream);
		stayXi_ = StreamUtil.ReadInt(stream);
		stayYi_ = StreamUtil.ReadInt(stream);
		kago_ = Saved.Read(stream, ReadPurchase);
		kago_.RemoveAll(static purchase => purchase.urimono_ == null);
		if (IsDisposed)
			return;
		StreamUtil.AddFinalDeserialize(() =>
		{
			Visit = Saved.Find(map_.buildings_, visit);
			if (task_.FirstId == HumanTask.ID_REZI_CUSTOMER && task_.First.Frame >= PAY_FRAME)
				Pay(PAY_FRAME - 1 - task_.First.Frame);
		});
	}

	private static Character.Kounyuu ReadPurchase(InputStream stream)
	{
		Character.Kounyuu purchase = new();
		purchase.Deserialize(stream);
		return purchase;
	}
}

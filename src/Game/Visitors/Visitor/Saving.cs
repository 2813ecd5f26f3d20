using data;
using java.io;
using zorva.vessa.util;

namespace game;

// What guests of the camp and customers of the shop have in common in a save. What they refer to is found when all is loaded; what no
// longer exists is left out.
public abstract partial class Visitor
{
	public override void OnSerialize(OutputStream os)
	{
		StreamUtil.WriteShort(os, (short)characterIndex_);
		StreamUtil.WriteByte(os, (sbyte)type_);
		StreamUtil.WriteFloat(os, vx_);
		StreamUtil.WriteFloat(os, vy_);
		StreamUtil.WriteInt(os, frame_);
		StreamUtil.WriteInt(os, moveFrame_);
		StreamUtil.WriteInt(os, flag_);
		StreamUtil.WriteInt(os, state_);
		StreamUtil.WriteBoolean(os, visible_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		characterIndex_ = StreamUtil.ReadShort(stream);
		type_ = StreamUtil.ReadByte(stream);
		vx_ = StreamUtil.ReadFloat(stream);
		vy_ = StreamUtil.ReadFloat(stream);
		frame_ = StreamUtil.ReadInt(stream);
		moveFrame_ = StreamUtil.ReadInt(stream);
		flag_ = StreamUtil.ReadInt(stream);
		state_ = StreamUtil.ReadInt(stream);
		visible_ = StreamUtil.ReadBoolean(stream);
		// Nobody knows any more what he looks like.
		if (GetCharacter() == null)
			Dispose();
	}

	/// <summary>Where it is, what it does there, and what it carries.</summary>
	protected void SerializeVisit(OutputStream os)
	{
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
	}

	protected void DeserializeVisit(InputStream stream)
	{
		timeCheckIn_ = StreamUtil.ReadLong(stream);
		entered_ = StreamUtil.ReadBoolean(stream);
		int visit = StreamUtil.ReadInt(stream);
		StreamUtil.AddFinalDeserialize(() => Visit = Saved.Find(map_.buildings_, visit));
		VisitAnime = VisitAnimeData.Find(StreamUtil.ReadInt(stream));
		VisitGroupIndex = StreamUtil.ReadInt(stream);
		VisitNodeIndex = StreamUtil.ReadInt(stream);
		VisitFinish = StreamUtil.ReadBoolean(stream);
		Reach = StreamUtil.ReadBoolean(stream);
		syouhin_ = Saved.Read(stream, Syouhin.Read);
		syouhin_.RemoveAll(static goods => goods.data_ == null);
	}
}

using java.io;
using zorva.vessa.util;

namespace game;

/// <summary>A script that older games had wait. It is kept as it was saved.</summary>
public class DelayEvent
{
	public int delayId_ = -1;

	/// <summary>Where it goes on.</summary>
	public int line_;
	public int wait_;

	/// <summary>The hour at which it goes on; -1 for any.</summary>
	public int hour_ = -1;

	/// <summary>Who rides along; -1 for nobody.</summary>
	public int rideChara_ = -1;
	public string args_ = "";
	public int[] argi_;

	public DelayEvent()
	{
	}

	public DelayEvent(int delayId, int line, int wait, int hour, int rideChara, string args, int[] argi)
	{
		delayId_ = delayId;
		line_ = line;
		wait_ = wait;
		hour_ = hour;
		rideChara_ = rideChara;
		args_ = args;
		argi_ = (int[])argi?.Clone();
	}

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, delayId_);
		StreamUtil.WriteInt(os, line_);
		StreamUtil.WriteInt(os, wait_);
		StreamUtil.WriteInt(os, hour_);
		StreamUtil.WriteInt(os, rideChara_);
		StreamUtil.WriteString(os, args_ ?? "");
		StreamUtil.WriteInt(os, argi_?.Length ?? 0);
		foreach (int value in argi_ ?? [])
			StreamUtil.WriteInt(os, value);
	}

	public void Deserialize(InputStream stream)
	{
		delayId_ = StreamUtil.ReadInt(stream);
		line_ = StreamUtil.ReadInt(stream);
		wait_ = StreamUtil.ReadInt(stream);
		hour_ = StreamUtil.ReadInt(stream);
		rideChara_ = StreamUtil.ReadInt(stream);
		args_ = StreamUtil.ReadString(stream);
		argi_ = new int[StreamUtil.ReadInt(stream)];
		for (int i = 0; i < argi_.Length; i++)
			argi_[i] = StreamUtil.ReadInt(stream);
	}
}

using java.io;
using zorva.vessa.util;

namespace zorva.framework.system.coin.ui;

/// <summary>A change of the wallet.</summary>
public class CoinLogRecord : ISerializable
{
	/// <summary>Among the names that the wallet keeps.</summary>
	public int NameId;

	// All coins, before and after.
	public int Before;
	public int After;

	/// <summary>Milliseconds.</summary>
	public long Time;

	/// <summary>Why it changed.</summary>
	public string Name => CoinManager.GetInstance().GetLogName(NameId);

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, NameId);
		StreamUtil.WriteInt(os, Before);
		StreamUtil.WriteInt(os, After);
		StreamUtil.WriteLong(os, Time);
	}

	public void Deserialize(InputStream stream)
	{
		NameId = StreamUtil.ReadInt(stream);
		Before = StreamUtil.ReadInt(stream);
		After = StreamUtil.ReadInt(stream);
		Time = StreamUtil.ReadLong(stream);
	}
}

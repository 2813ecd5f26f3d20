using java.io;
using zorva.vessa.util;

namespace zorva.framework.system.coin.ui;

/// <summary>Coins that came together. The first set of a wallet has all that were for free.</summary>
public class CoinSet : ISerializable
{
	public const int FREE = -1;
	public const int FOR_EVER = -1;

	/// <summary>By what they came; <see cref="FREE"/> for nothing.</summary>
	public int ItemId = FREE;

	/// <summary>May be null.</summary>
	public string OrderId;

	/// <summary>Coins that are left.</summary>
	public int Num;

	/// <summary>Milliseconds of the trusted clock.</summary>
	public long PurchaseTime = ClockTime.GetTime();

	/// <summary>Days until they run out.</summary>
	public long RemainDays = FOR_EVER;

	/// <summary>Have they run out? Then they don't count.</summary>
	public bool Expiration;

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, ItemId);
		StreamUtil.WriteInt(os, Num);
		StreamUtil.WriteLong(os, PurchaseTime);
		StreamUtil.WriteLong(os, RemainDays);
		StreamUtil.WriteBoolean(os, Expiration);
		StreamUtil.WriteString(os, OrderId);
	}

	public void Deserialize(InputStream stream)
	{
		ItemId = StreamUtil.ReadInt(stream);
		Num = StreamUtil.ReadInt(stream);
		PurchaseTime = StreamUtil.ReadLong(stream);
		RemainDays = StreamUtil.ReadLong(stream);
		Expiration = StreamUtil.ReadBoolean(stream);
		OrderId = StreamUtil.ReadString(stream);
	}
}

using java.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>A named number: what was touched, which kind of task runs, which state a soft key has.</summary>
public class Id : ISerializable
{
	public static readonly Id Empty = new();

	public int Value = -1;
	public string Type = "";
	public string Key = "";

	public Id()
	{
	}

	public Id(int value)
	{
		Value = value;
		Key = value.ToString();
	}

	public string Name => "Unknown";

	public static bool operator ==(Id a, Id b) => a is null ? b is null : b is not null && a.Value == b.Value;

	public static bool operator !=(Id a, Id b) => !(a == b);

	public static bool operator ==(Id a, int b) => a is not null && a.Value == b;

	public static bool operator !=(Id a, int b) => !(a == b);

	public override bool Equals(object obj) => obj is Id other && other.Value == Value;

	public override int GetHashCode() => Value;

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteString(os, Name);
		StreamUtil.WriteString(os, Type);
		StreamUtil.WriteString(os, Key);
		StreamUtil.WriteInt(os, Value);
	}

	public void Deserialize(InputStream @is)
	{
		StreamUtil.ReadString(@is);
		Type = StreamUtil.ReadString(@is);
		Key = StreamUtil.ReadString(@is);
		Value = StreamUtil.ReadInt(@is);
	}
}

using java.io;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>The frames with which a model turns.</summary>
public class ChipRotation : ITextSerializable
{
	/// <summary>The first frame that faces each direction; -1 for none.</summary>
	public int[] Frames { get; set; } = [-1, -1, -1, -1];

	/// <summary>The direction in which its size and structure are given; -1 for that of the default frame.</summary>
	public int Priority { get; set; } = -1;

	public virtual string Pack()
	{
		ByteArrayOutputStream stream = new();
		for (int dir = 0; dir < Dir.END; dir++)
			StreamUtil.WriteShort(stream, (short)Frames[dir]);
		StreamUtil.WriteByte(stream, (sbyte)Priority);
		return ZvUtil.Base64EncodePadding(stream.ToByteArray());
	}

	public virtual void UnPack(string source)
	{
		using ByteArrayInputStream stream = new(Base64.Decode(source));
		for (int dir = 0; dir < Dir.END; dir++)
			Frames[dir] = StreamUtil.ReadShort(stream);
		Priority = StreamUtil.ReadByte(stream);
	}
}

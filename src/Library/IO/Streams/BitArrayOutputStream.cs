using java.io;

namespace zorva.vessa.io;

/// <summary>Packs bits into bytes, the first into the lowest place.</summary>
public class BitArrayOutputStream : OutputStream
{
	private readonly ByteListOutputStream blos_ = new();
	private int buf_;
	private int len_;

	/// <summary>Adds the lowest bit of a value.</summary>
	public override void Write(int b)
	{
		buf_ |= (b & 1) << len_++;
		if (len_ == 8)
			WriteByte();
	}

	/// <summary>All bytes. The last one is begun but not full, so whole bytes of bits are followed by a 0.</summary>
	public byte[] ToByteArray()
	{
		WriteByte();
		return blos_.ToByteArray();
	}

	public byte[] ToByteArray(int index, int length) => ToByteArray(index, length, null);

	public byte[] ToByteArray(int index, int length, byte[] dst)
	{
		WriteByte();
		return blos_.ToByteArray(index, length, dst);
	}

	/// <summary>The full bytes.</summary>
	public int Size() => (int)blos_.Size();

	/// <summary>Drops the full bytes; bits of one that is only begun stay.</summary>
	public void Reset() => blos_.Reset();

	private void WriteByte()
	{
		blos_.Write(buf_);
		buf_ = 0;
		len_ = 0;
	}
}

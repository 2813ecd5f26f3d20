using java.io;

namespace zorva.vessa.io;

/// <summary>Reads bits, the lowest of each byte first.</summary>
public class BitArrayInputStream(byte[] buf, int offset = 0) : InputStream
{
	private long position_ = offset * 8L;

	/// <summary>0 or 1, or -1 at the end.</summary>
	public override int Read()
	{
		if (position_ >= buf.Length * 8L)
			return -1;
		int bit = buf[position_ / 8] >> (int)(position_ % 8) & 1;
		position_++;
		return bit;
	}
}

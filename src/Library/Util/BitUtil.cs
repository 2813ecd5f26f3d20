namespace zorva.vessa.util;

/// <summary>Flag bits, and numbers made of two halves.</summary>
public static class BitUtil
{
	private static readonly sbyte[] split_tmpB = new sbyte[2];
	private static readonly short[] split_tmpS = new short[2];
	private static readonly int[] split_tmpI = new int[2];

	/// <summary>Is any bit of the mask set?</summary>
	public static bool Check(int v, int bit) => (v & bit) != 0;

	public static bool Check(long v, long bit) => (v & bit) != 0;

	public static long On(long v, long bit) => v | bit;

	public static int On(int v, int bit) => v | bit;

	public static byte On(byte v, byte bit) => (byte)(v | bit);

	public static sbyte On(sbyte v, sbyte bit) => (sbyte)(v | bit);

	public static short On(short v, short bit) => (short)(v | bit);

	public static long Off(long v, long bit) => v & ~bit;

	public static int Off(int v, int bit) => v & ~bit;

	public static byte Off(byte v, byte bit) => (byte)(v & ~bit);

	public static sbyte Off(sbyte v, sbyte bit) => (sbyte)(v & ~bit);

	public static short Off(short v, short bit) => (short)(v & ~bit);

	public static short Join(byte high, byte low) => (short)(high << 8 | low);

	public static short Join(sbyte high, sbyte low) => (short)(high << 8 | (byte)low);

	public static int Join(short high, short low) => high << 16 | (ushort)low;

	public static long Join(int high, int low) => (long)high << 32 | (uint)low;

	/// <summary>High and low half, in an array that the next call for this width overwrites.</summary>
	public static sbyte[] Split(short value)
	{
		split_tmpB[0] = (sbyte)(value >> 8);
		split_tmpB[1] = (sbyte)value;
		return split_tmpB;
	}

	/// <inheritdoc cref="Split(short)"/>
	public static short[] Split(int value)
	{
		split_tmpS[0] = (short)(value >> 16);
		split_tmpS[1] = (short)value;
		return split_tmpS;
	}

	/// <inheritdoc cref="Split(short)"/>
	public static int[] Split(long value)
	{
		split_tmpI[0] = (int)(value >> 32);
		split_tmpI[1] = (int)value;
		return split_tmpI;
	}
}

using System;

namespace Paint;

/// <summary>
/// Numbers that only look like chance: the same seed gives the same picture on every machine and with every runtime,
/// which <see cref="Random"/> doesn't promise. A Mersenne Twister.
/// </summary>
internal sealed class Chance
{
	private const int LENGTH = 624;
	private const int SHIFT = 397;

	private readonly uint[] state_ = new uint[LENGTH];
	private int next_ = LENGTH;

	public Chance(int seed)
	{
		state_[0] = 19650218;
		for (int i = 1; i < LENGTH; i++)
			state_[i] = 1812433253 * Mixed(i - 1) + (uint)i;
		int at = 1;
		for (int i = 0; i < LENGTH; i++, at = Following(at))
			state_[at] = (state_[at] ^ Mixed(at - 1) * 1664525) + (uint)seed;
		for (int i = 1; i < LENGTH; i++, at = Following(at))
			state_[at] = (state_[at] ^ Mixed(at - 1) * 1566083941) - (uint)at;
		state_[0] = 0x80000000;
	}

	/// <summary>From 0 up to 1, without 1.</summary>
	public double Share() => ((Bits(27) << 26) + Bits(26)) / (double)(1L << 53);

	/// <summary>A whole number; both ends count.</summary>
	public int Between(int lowest, int highest)
	{
		uint count = (uint)(highest - lowest + 1);
		int width = 32 - int.LeadingZeroCount((int)count);
		while (true)
		{
			long number = Bits(width);
			if (number < count)
				return lowest + (int)number;
		}
	}

	public T Choice<T>(ReadOnlySpan<T> things) => things[Between(0, things.Length - 1)];

	private uint Mixed(int i) => state_[i] ^ state_[i] >> 30;

	/// <summary>Past the end, the last number is also the first one's neighbour.</summary>
	private int Following(int at)
	{
		if (at < LENGTH - 1)
			return at + 1;
		state_[0] = state_[LENGTH - 1];
		return 1;
	}

	private long Bits(int count)
	{
		if (next_ == LENGTH)
			Refill();
		uint bits = state_[next_++];
		bits ^= bits >> 11;
		bits ^= bits << 7 & 0x9d2c5680;
		bits ^= bits << 15 & 0xefc60000;
		bits ^= bits >> 18;
		return bits >> 32 - count;
	}

	private void Refill()
	{
		for (int i = 0; i < LENGTH; i++)
		{
			uint bits = state_[i] & 0x80000000 | state_[(i + 1) % LENGTH] & 0x7fffffff;
			state_[i] = state_[(i + SHIFT) % LENGTH] ^ bits >> 1 ^ ((bits & 1) == 0 ? 0 : 0x9908b0df);
		}
		next_ = 0;
	}
}

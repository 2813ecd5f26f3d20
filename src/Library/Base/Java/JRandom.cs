using java.lang;

namespace java.util;

/// <summary>A subtractive random generator. A seed gives the same sequence everywhere and for ever.</summary>
public class JRandom
{
	private const int MBIG = int.MaxValue;
	private const int MSEED = 161803398;

	/// <summary>Makes every generator start from seed 0, so that recorded input can be played back.</summary>
	public static bool fix;

	// The first word is never used.
	private readonly int[] random_ = new int[56];
	private int first_;
	private int second_;

	public JRandom()
		: this(JSystem.CurrentTimeMillis())
	{
	}

	public JRandom(long seed) => SetSeed(seed);

	/// <summary>Starts afresh. Only the low 32 bits count.</summary>
	public void SetSeed(long seed)
	{
		int low = fix ? 0 : (int)seed;
		int last = MSEED - (low < 0 ? -low : low);
		int next = 1;
		random_[55] = last;
		for (int i = 1; i < 55; i++)
		{
			int at = 21 * i % 55;
			random_[at] = next;
			next = last - next;
			if (next < 0)
				next += MBIG;
			last = random_[at];
		}
		for (int round = 0; round < 4; round++)
			for (int i = 1; i < 56; i++)
			{
				random_[i] -= random_[1 + (i + 30) % 55];
				if (random_[i] < 0)
					random_[i] += MBIG;
			}
		first_ = 0;
		second_ = 31;
	}

	/// <summary>From 0 to 2147483646.</summary>
	public int NextInt()
	{
		first_ = first_ < 55 ? first_ + 1 : 1;
		second_ = second_ < 55 ? second_ + 1 : 1;
		int drawn = random_[first_] - random_[second_];
		if (drawn < 0)
			drawn += MBIG;
		random_[first_] = drawn;
		// Stored sequences hold this rounding, which may lower a number by one.
		return (int)(drawn * (1.0 / MBIG) * MBIG);
	}

	/// <summary>From 0 to <paramref name="n"/> - 1.</summary>
	public int NextInt(int n) => NextInt() % n;

	public long NextLong() => NextInt();
}

using System;

/// <summary>Counts the memory that work takes.</summary>
internal static class Allocated
{
	/// <summary>Bytes that warm work takes each time.</summary>
	public static long By(Action work) => Least(() =>
	{
		long before = GC.GetAllocatedBytesForCurrentThread();
		work();
		return GC.GetAllocatedBytesForCurrentThread() - before;
	});

	/// <summary>The runtime itself takes some memory now and then, so the least of a few counts is what the work takes.</summary>
	/// <param name="count">Does the work, and tells the bytes that it took.</param>
	public static long Least(Func<long> count)
	{
		const int TIMES = 5;
		long least = long.MaxValue;
		for (int i = 0; i < TIMES && least > 0; i++)
			least = Math.Min(least, count());
		return least;
	}
}

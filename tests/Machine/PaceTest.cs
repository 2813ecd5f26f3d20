using System.Collections.Generic;
using Host.Headless;
using Host.Raylib;
using Xunit;

namespace Tests;

public sealed class PaceTest
{
	/// <summary>Twenty frames a second. One of them takes too long.</summary>
	[Fact]
	public void ALateFrameLetsOnlyTheNextComeSooner()
	{
		HeadlessClock clock = new();
		Pace pace = new(clock);
		List<double> starts = [];
		int looks = 0;
		foreach (int work in (int[])[0, 10, 130, 10, 10, 49])
		{
			clock.Advance(work);
			pace.Wait(20, () => looks++);
			starts.Add(clock.Monotonic);
		}
		Assert.Equal([50, 100, 230, 240, 280, 330], starts);
		// The devices are looked at all the time.
		Assert.InRange(looks, 180 / 5, 180);
	}
}

using System;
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

	/// <summary>A slow computer draws fewer pictures, and a frame that takes too long has none besides its first.</summary>
	[Theory]
	[InlineData(5, 2, "0 17 34, 50 67 84, 100 117 134")]
	[InlineData(20, 2, "0 20 34, 50 70 84, 100 120 134")]
	[InlineData(5, 22, "0 17, 50 67, 100 117")]
	[InlineData(60, 2, "0, 60, 120")]
	public void PicturesBetweenFramesNeverHoldUpAFrame(int first, int further, string starts)
	{
		HeadlessClock clock = new();
		Pace pace = new(clock);
		List<string> frames = [];
		for (int frame = 0; frame < 3; frame++)
		{
			pace.Wait(20, static () => { });
			List<double> pictures = [];
			int count = pace.CountPictures(3);
			Show(first);
			for (int picture = 1; picture < count && pace.WaitForPicture((float)picture / count, static () => { }); picture++)
				Show(further);
			frames.Add(string.Join(' ', pictures));

			void Show(int time)
			{
				pictures.Add(Math.Round(clock.Monotonic - 50));
				clock.Advance(time);
				pace.NotePicture();
			}
		}
		Assert.Equal(starts, string.Join(", ", frames));
	}
}

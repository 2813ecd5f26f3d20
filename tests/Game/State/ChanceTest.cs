/*
 * Tests that AppData.Random is even enough and is driven only by the seed in the save, which moves
 * on by one with each draw.
 */
using System;
using System.Linq;
using savedata;
using ui;
using Xunit;
using zorva.framework.savedata;

namespace Game.Tests.State;

public sealed class ChanceTest
{
	public ChanceTest() => ZvSaveData.Current = new SaveData();

	[Theory]
	[InlineData(0)]
	[InlineData(1_000_000)]
	public void DrawsInARowDoNotDependOnEachOther(int seed)
	{
		S.RandomSeed = seed;
		// The single & makes both draws happen each time; 5000 / 25 gives about 200 hits.
		int both = Enumerable.Range(0, 5000).Count(_ => AppData.Random(5) == 0 & AppData.Random(5) == 0);
		Assert.InRange(both, 150, 250);
		int cells = Enumerable.Range(0, 200).Select(_ => (AppData.Random(10), AppData.Random(10))).Distinct().Count();
		Assert.InRange(cells, 75, 97);
	}

	[Fact]
	public void ASavedSeedDrawsTheSameAgain()
	{
		int[] first = Draw();
		Assert.Equal(first, Draw());
		// The seed wraps to 0 before int.MaxValue, and even Random(0) moves it.
		S.RandomSeed = int.MaxValue - 1;
		Assert.Equal(0, AppData.Random(0));
		Assert.Equal(0, S.RandomSeed);

		static int[] Draw()
		{
			S.RandomSeed = 7;
			int[] drawn = [.. Enumerable.Range(0, 20).Select(_ => AppData.Random(1000))];
			Assert.Equal(27, S.RandomSeed);
			return drawn;
		}
	}
}

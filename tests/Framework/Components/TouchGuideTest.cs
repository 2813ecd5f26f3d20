/*
 * Checks which of several hints a touch guide shows, how hints are looked up and what a saved
 * guide brings back. Every test starts with an empty guide_, since xUnit makes a new instance of
 * the class for each.
 */
using java.io;
using Xunit;
using zorva.framework.component;

namespace Framework.Tests;

public class TouchGuideTest
{
	private readonly Guide guide_ = new();

	[Fact]
	public void AHintStaysUntilItIsRemovedOrAnUrgentOneComes()
	{
		guide_.Add(1);
		guide_.Add(2, [5, 6]);
		guide_.Add(2, [5, 6]);
		Assert.Equal(1, guide_.GetShowId());
		Assert.Equal([1, 2], guide_.GetList());
		// An urgent hint takes the place of 1, but the urgent 4 doesn't displace 3. When the one
		// that is shown goes, the latest of the rest follows: 4, then 2, and not 1 again.
		guide_.Add(3, prioritize: true);
		guide_.Add(4, prioritize: true);
		Assert.Equal(3, guide_.GetShowId());
		guide_.Remove(3);
		Assert.Equal(4, guide_.GetShowId());
		guide_.Remove(4);
		Assert.Equal((2, true, false), (guide_.GetShowId(), guide_.IsShow(2, 6), guide_.IsShow(2, 7)));
		guide_.Gone = 2;
		guide_.UpdateVisibility();
		Assert.Equal([1], guide_.GetList());
		guide_.Remove(1, [7]);
		guide_.Remove(1, []);
		Assert.Equal(-1, guide_.GetShowId());
		Assert.Null(guide_.GetShowArgs());
	}

	[Fact]
	public void HintsAreFoundByIdArgumentsAndFlag()
	{
		ZvTouchGuide.Regist(10, 4);
		// The first flag of an id stays, so 10 is found by 4 and not by 8. A mask needs just one
		// common bit, as 6 has with 4.
		ZvTouchGuide.Regist(10, 8);
		guide_.Add(10, [1, 2]);
		guide_.Add(11);
		guide_.Add(-1);
		Assert.Equal((true, true, false), (guide_.IsShow(10), guide_.IsExist(11), guide_.IsShow(11)));
		Assert.Equal((true, false), (guide_.IsShow(10, [1, 2]), guide_.IsShow(10, [2, 1])));
		Assert.Equal((true, false, true), (guide_.IsShow([11, 10]), guide_.IsShow([11]), guide_.IsExist([11])));
		Assert.Equal((true, false, true, false), (
			guide_.IsShowFlag(4), guide_.IsShowFlag(8), guide_.IsShowFlag(6, 2), guide_.IsShowFlag(4, [1])));
		Assert.Equal((false, false), (guide_.IsExist(-1), guide_.IsExist([-1])));
		guide_.Remove(10);
		Assert.False(guide_.IsShowFlag(4));
	}

	[Fact]
	public void ASavedGuideGoesOn()
	{
		ByteArrayOutputStream empty = new();
		guide_.Serialize(empty);
		Assert.Equal(12, empty.Size());
		guide_.Add(1, [3]);
		guide_.Add(2);
		ByteArrayOutputStream os = new();
		guide_.Serialize(os);
		Guide read = new();
		// Reading replaces what the guide held, so 9 is gone afterwards.
		read.Add(9);
		read.Deserialize(new ByteArrayInputStream(os.ToByteArray()));
		read.Add(4);
		read.Remove(1);
		Assert.Equal(4, read.GetShowId());
		Assert.Equal([2, 4], read.GetList());
	}

	private sealed class Guide : ZvTouchGuide
	{
		/// <summary>Hints of this id make no sense any more.</summary>
		public int Gone { get; set; } = -1;

		protected override bool IsAlive(int id, int[] args) => id != Gone || Gone == -1;
	}
}

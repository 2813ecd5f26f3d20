/*
 * Checks helpers of Util and GUtil on plain values: arrays stored as bytes, the curves of hops and
 * arcs, and the cutting of rectangles. It also pins the numbers of some Fukidashi words.
 */
using System.Linq;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Hud;

public sealed class UtilTest
{
	[Fact]
	public void ArraysBecomeBytesAndComeBack()
	{
		// The length comes first, as four bytes with the highest first, then one byte for each
		// value.
		Assert.Equal([0, 0, 0, 3, 1, 0, 1], Util.BooleanToByteArray([true, false, true]));
		Assert.Equal([0, 0, 0, 2, 0, 0, 0, 1, 255, 255, 255, 255], Util.IntToByteArray([1, -1]));
		// A byte of 2 reads as false.
		Assert.Equal([true, false, true], Util.ByteArrayToBoolean([0, 0, 0, 3, 1, 2, 1]));
		// The second argument fixes the length of the result: missing values become 0, surplus
		// ones are dropped.
		Assert.Equal([1, -1, 0], Util.ByteArrayToInt(Util.IntToByteArray([1, -1]), 3));
		Assert.Equal([1], Util.ByteArrayToInt(Util.IntToByteArray([1, -1]), 1));
	}

	[Fact]
	public void ADamagedLengthDoesntReachBeyondTheEnd()
	{
		// The length claims 2147483647 values, but the five bytes left hold one int; the odd byte
		// is ignored.
		Assert.Equal([5], Util.ByteArrayToInt([127, 255, 255, 255, 0, 0, 0, 5, 9]));
		// This length reads as -1 and gives an empty array.
		Assert.Empty(Util.ByteArrayToBoolean([255, 255, 255, 255, 1]));
	}

	[Theory]
	[InlineData(0, 0)]
	[InlineData(9, 40)]
	[InlineData(10, 40)]
	[InlineData(19, 0)]
	[InlineData(25, 0)]
	public void AHopRisesAndFalls(int frame, float expected) => Assert.Equal(expected, Util.GetParabolaValue(40, 20, frame), 3);

	/// <summary>
	/// The rise is straight: 6 at frame 5, the full 12 at frame 10. Frames outside 0 to 20 give 0.
	/// </summary>
	[Fact]
	public void AnArcEndsWhereItBegan() =>
		Assert.Equal([0, 0, 6, 12, 6, 0, 0], new[] { -1, 0, 5, 10, 15, 20, 30 }.Select(frame => GUtil.GetYamanariH(frame, 20, 12, 0)));

	[Fact]
	public void ARectangleIsCutIntoColumnsAndRows()
	{
		// Each column starts 4 after the last one ends: 100 + 10 + 4 = 114, then 114 + 20 + 4 =
		// 138. The widths come from the list; the 200 is not filled.
		Assert.Equal(
			[new Rect(100, 50, 10, 16), new Rect(114, 50, 20, 16), new Rect(138, 50, 30, 16)],
			GUtil.SplitRectH(new Rect(100, 50, 200, 16), 4, [10, 20, 30]));
		Assert.Equal([new Rect(1, 2, 9, 5), new Rect(1, 7, 9, 6)], GUtil.SplitRectV(new Rect(1, 2, 9, 9), 0, [5, 6]));
	}

	/// <summary>Tables name the words by these numbers.</summary>
	[Fact]
	public void WordsHaveTheirNumbers() =>
		Assert.Equal((0, 1, 37, 76), (Fukidashi.KORENISIYOU, Fukidashi.OYASUMI, Fukidashi.MICHIGANAI, Fukidashi.MANSHITSU));
}

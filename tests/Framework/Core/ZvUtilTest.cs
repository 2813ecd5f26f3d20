/*
 * Pins down the results of the helpers for random numbers, limits, map views, number formats, text
 * lists, layout and cursor moves. The tests share nothing of their own, but the random sequence
 * belongs to ZvUtil itself, so those which need repeatable numbers set the seed first.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests.Core;

public class ZvUtilTest
{
	[Fact]
	public void AnInnerSequenceDoesNotChangeWhatFollows()
	{
		List<int> afterwards = [];
		// The inner sequence draws 1 number in the first round and 50 in the second. The outer
		// number drawn afterwards must be the same in both.
		foreach (int inner in new[] { 1, 50 })
		{
			ZvUtil.SetRandomSeed(42);
			Assert.Equal(1436392141, ZvUtil.Random(int.MaxValue));
			ZvUtil.PushRandomSeed(inner);
			for (int i = 0; i < inner; i++)
				ZvUtil.Random(10);
			ZvUtil.PopRandomSeed();
			// One pop more than there were pushes must not throw, nor make the two rounds differ.
			ZvUtil.PopRandomSeed();
			afterwards.Add(ZvUtil.Random(int.MaxValue));
		}
		Assert.Equal(afterwards[0], afterwards[1]);
		// The sign of the limit is ignored, so -5 gives 0 to 4. A limit of 0 throws.
		Assert.All(Enumerable.Range(0, 50), _ => Assert.InRange(ZvUtil.Random(-5), 0, 4));
		Assert.Throws<DivideByZeroException>(() => ZvUtil.Random(0));
	}

	[Fact]
	public void ChoicesFollowTheirWeights()
	{
		Assert.Equal(-1, ZvUtil.RandomChoice([0, 0]));
		Assert.Equal(-1, ZvUtil.RandomChoice((int[])null!));
		ZvUtil.SetRandomSeed(1);
		int[] counts = new int[4];
		// Column 1 holds the weights 0, 1, 0 and 3. Row 1 thus gets about a quarter of 4000, and
		// rows of weight 0 are never chosen.
		for (int i = 0; i < 4000; i++)
			counts[ZvUtil.RandomChoice([[9, 0], [9, 1], [9, 0], [9, 3]], 1)]++;
		Assert.Equal((0, 0), (counts[0], counts[2]));
		Assert.InRange(counts[1], 900, 1100);
	}

	[Fact]
	public void TheLowerBoundWins()
	{
		// With a lower bound of 10 and an upper one of 0 the result is 10.
		Assert.Equal((10, 5, 7L), (ZvUtil.Clamp(5, 10, 0), ZvUtil.ClampMax(9, 5), ZvUtil.ClampMin(3, 7L)));
		// Two equal but separate strings show which one is returned on a tie: Max gives the first,
		// Min the second.
		string first = new('a', 1);
		string second = new('a', 1);
		Assert.Same(first, ZvUtil.Max(first, second));
		Assert.Same(second, ZvUtil.Min(first, second));
	}

	[Fact]
	public void TheIsometricViewIsADiamond()
	{
		// The values here fit x/2 - y across and x/4 + y/2 down: (20, 10) gives (0, 10). Going
		// back from (-1, 0), y would be 0.5, which the integer form cuts to 0.
		Assert.Equal(new Point(-1, 0, 0), ZvUtil.GetTopView(-1, 0));
		Assert.Equal(new Point(0, 10, 0), ZvUtil.GetIsometricView(20, 10));
		Assert.Equal(new PointF(20, 10, 0), ZvUtil.GetTopView(0f, 10f));
		// From the map's (0, 0) to (20, 10), the corners are (20, 0) and (0, 10).
		Assert.Equal([new PointF(10, 5, 0), new PointF(-10, 5, 0)], ZvUtil.GetCrossPointIsometric(0, 0, 0, 10));
	}

	/// <summary>
	/// The cell (2, 0) lies in a footprint of 3 by 2. One turn makes that 2 by 3 and the cell (1,
	/// 2); -1 turns equal 3.
	/// </summary>
	[Theory]
	[InlineData(0, 2, 0)]
	[InlineData(1, 1, 2)]
	[InlineData(2, 0, 1)]
	[InlineData(3, 0, 0)]
	[InlineData(-1, 0, 0)]
	public void AFootprintTurnsWithItsCells(int turns, int xi, int yi) =>
		Assert.Equal(new Location(xi, yi, 0), ZvUtil.GetRotateLocation(turns, new Location(2, 0, 0), 3, 2));

	/// <summary>
	/// Digits are cut, not rounded: 99999 keeps two of them, 999999 three. long.MinValue is a case
	/// of its own because its negation overflows.
	/// </summary>
	[Theory]
	[InlineData(9, 9)]
	[InlineData(105, 100)]
	[InlineData(-1050, -1000)]
	[InlineData(99999, 99000)]
	[InlineData(999999, 999000)]
	[InlineData(long.MinValue, -9220000000000000000)]
	public void NumbersKeepTheirFirstDigits(long value, long rounded) => Assert.Equal(rounded, ZvUtil.GetRoundValue(value));

	[Fact]
	public void LevelsRaiseValues()
	{
		// Level 1 adds nothing, so at level 3 a rise of 2.5 counts twice: 10 + 2 * 2.5 = 15.
		Assert.Equal((1, 15, 18), (ZvUtil.GetLevelValue(1, 1, 0, 1), ZvUtil.GetLevelValue(10, 2.5f, 0, 3), ZvUtil.GetLevelValue(10, 2, 1, 3)));
		Assert.Equal((1650, 1600), (ZvUtil.GetRiseValue(1000, 125, 100, 2, false), ZvUtil.GetRiseValue(1000, 125, 100, 2, true)));
	}

	[Fact]
	public void NumbersAndTexts()
	{
		Assert.Equal(["0", "-1,000", "1,234,567"], new long[] { 0, -1000, 1234567 }.Select(ZvUtil.Comma));
		Assert.Equal([[1, 2], [3]], ZvUtil.GetInt2Array("1,2&3"));
		// The # divides the outermost level and & the rows. The level between has no separator
		// here and keeps one element on each side.
		Assert.Equal([[[[1], [2]]], [[[3]]]], ZvUtil.GetInt4Array("1&2#3"));
		Assert.Empty(ZvUtil.GetIntArray(""));
		Assert.Throws<FormatException>(() => ZvUtil.GetIntArray("1,x"));
		// Zero bytes are added until the text ends in "==": two or three bytes grow to four, while
		// a single one needs none.
		Assert.Equal(["AQ==", "AQIAAA==", "AQIDAA=="], new byte[][] { [1], [1, 2], [1, 2, 3] }.Select(ZvUtil.Base64EncodePadding));
	}

	[Fact]
	public void ASpanIsDividedIntoCells()
	{
		// Part 1 of 2 in the span from 0 to 100. The indexer gives left, right and middle.
		ZvUtil.DivisionArea area = ZvUtil.GetDivisionArea(0, 100, 0, 1, 2);
		Assert.Equal((50, 100, 75), (area[0], area[1], area[2]));
		// 101 divided by 2 leaves parts of 50, so the last ends at 100 unless the flag gives it
		// the remainder.
		Assert.Equal(100, ZvUtil.GetDivisionArea(0, 101, 0, 1, 2).Right);
		Assert.Equal(101, ZvUtil.GetDivisionArea(0, 101, 0, 1, 2, true).Right);
		// Of three shares of 30 the first takes a half, and the others divide the rest.
		Assert.Equal(
			[new(10, 25), new(30, 67), new(72, 109)],
			Enumerable.Range(0, 3).Select(i => ZvUtil.GetDivisionArea(10, 110, 5, i, 3, false, 50)));
	}

	// Page 0 is "0 1 2 / 3 4", page 1 is "0".
	[Theory]
	[InlineData(Canvas.KEY_RIGHT, 0, 0, 0, 1)]
	[InlineData(Canvas.KEY_RIGHT, 0, 2, 1, 0)]
	[InlineData(Canvas.KEY_RIGHT, 1, 0, 0, 0)]
	[InlineData(Canvas.KEY_LEFT, 0, 4, 0, 3)]
	[InlineData(Canvas.KEY_LEFT, 0, 3, 1, 0)]
	[InlineData(Canvas.KEY_LEFT | Canvas.KEY_DOWN, 1, 0, 0, 2)]
	[InlineData(Canvas.KEY_DOWN, 0, 1, 0, 4)]
	[InlineData(Canvas.KEY_DOWN, 0, 4, 0, 1)]
	[InlineData(Canvas.KEY_UP, 0, 3, 0, 0)]
	[InlineData(Canvas.KEY_UP, 0, 1, 0, 4)]
	[InlineData(Canvas.KEY_UP, 0, 2, 0, 2)]
	[InlineData(0, 0, 2, 0, 2)]
	public void TheCursorGoesRoundAndOverPages(int keys, int page, int select, int newPage, int newSelect) =>
		Assert.Equal((newPage, newSelect), ZvUtil.MoveCursor(keys, page, select, [5, 1], 3));

	/// <summary>
	/// Without another page to turn to, right from 2 wraps to 0, and in the short second row right
	/// from 4 gives 3.
	/// </summary>
	[Theory]
	[InlineData(Canvas.KEY_RIGHT, 4, 3)]
	[InlineData(Canvas.KEY_RIGHT, 2, 0)]
	[InlineData(Canvas.KEY_LEFT, 0, 2)]
	[InlineData(Canvas.KEY_LEFT, 3, 4)]
	public void OnASinglePageTheCursorStaysInItsRow(int keys, int select, int newSelect) =>
		Assert.Equal((0, newSelect), ZvUtil.MoveCursor(keys, 0, select, [5], 3));
}

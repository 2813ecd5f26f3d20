/*
 * Checks easing, slowing and curve functions against values worked out by hand.
 */
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Geometry;

public class GraphTest
{
	/// <summary>
	/// Frames outside the range give the nearer end, and a length of 0 gives the end value instead
	/// of a division by zero.
	/// </summary>
	[Theory]
	[InlineData(0, 100, 10, 5, 0, 50)]
	[InlineData(0, 100, 10, 5, 100, 81)]
	[InlineData(0, 100, 10, 5, -100, 18)]
	[InlineData(100, 0, 10, 5, 0, 50)]
	[InlineData(100, 0, 10, 9, 300, 0)]
	[InlineData(0, 100, 10, -1, 50, 0)]
	[InlineData(0, 100, 10, 10, 50, 100)]
	[InlineData(0, 100, 0, 0, 50, 100)]
	public void EasesBetweenTwoValues(int v0, int v1, int length, int frame, int edging, int value)
	{
		Assert.Equal(value, Graph.Easing(v0, v1, length, frame, edging));
		// The cast of the first argument picks the overload; all three must agree once fractions
		// are cut.
		Assert.Equal(value, Graph.Easing((long)v0, v1, length, frame, edging));
		Assert.Equal(value, (int)Graph.Easing((float)v0, v1, length, frame, edging));
	}

	/// <summary>
	/// The steps shrink, 40, 30 and 20, and the value then stays at 90.
	/// </summary>
	[Theory]
	[InlineData(-1, 0)]
	[InlineData(0, 0)]
	[InlineData(1, 40)]
	[InlineData(2, 70)]
	[InlineData(3, 90)]
	[InlineData(4, 90)]
	[InlineData(99, 90)]
	public void SlowsDownBeforeTheEnd(int frame, int value) => Assert.Equal(value, Graph.Lerp(0, 100, 4, frame));

	/// <summary>
	/// 4096 is the whole way. At 2048, x is 10/4 + 30/2 + 100/4 = 42.5, cut to 42.
	/// </summary>
	[Theory]
	[InlineData(0, 10, 20)]
	[InlineData(2048, 42, 5)]
	[InlineData(4096, 100, 0)]
	public void BendsTowardsTheMiddlePoint(int t, int x, int y)
	{
		int[] result = new int[2];
		Assert.Same(result, Graph.Bezier(10, 20, 30, 0, 100, 0, t, result));
		Assert.Equal([x, y], result);
		float[] exact = Graph.BezierF(10, 20, 30, 0, 100, 0, t, null);
		Assert.Equal((x, y), ((int)exact[0], (int)exact[1]));
	}
}

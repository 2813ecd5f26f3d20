/*
 * Checks the measuring side of the math library: angles, normals, cells on a line, circles of a
 * triangle, throws, projection, roots and sorting. The expected values are exact where the numbers
 * allow it, and otherwise have a tolerance.
 */
using System;
using System.Linq;
using Xunit;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.math;

namespace Library.Tests.Geometry;

public class MeasureTest
{
	/// <summary>
	/// Angles start at the z axis and grow towards x, from 0 up to below 360. The rows with -0f
	/// matter because Atan2 tells it from 0 and could give -180 or 180 there.
	/// </summary>
	[Theory]
	[InlineData(0, 1, 0)]
	[InlineData(1, 0, 90)]
	[InlineData(0, -1, 180)]
	[InlineData(-0f, -1, 180)]
	[InlineData(-1, 0, 270)]
	[InlineData(0, 0, 0)]
	[InlineData(0, -0f, 0)]
	public void VectorsHaveADirection(float x, float z, float angle) => Assert.Equal(angle, ZorvaMath.VecToAngle(x, z));

	/// <summary>
	/// The angle runs counterclockwise from the first vector to the second, so swapping them turns
	/// 90 into 270. A vector without length has no angle and gives NaN.
	/// </summary>
	[Theory]
	[InlineData(1, 0, 0, 1, 90)]
	[InlineData(0, 1, 1, 0, 270)]
	[InlineData(0, 5, 0, 3, 0)]
	[InlineData(2, 0, -3, 0, 180)]
	[InlineData(0, 0, 1, 0, float.NaN)]
	public void VectorsHaveAnAngleBetweenThem(float x1, float y1, float x2, float y2, float angle) =>
		Assert.Equal(angle, ZorvaMath.VecToAngle(x1, y1, x2, y2));

	[Theory]
	[InlineData(10, 350, 20)]
	[InlineData(350, 10, 20)]
	[InlineData(0, 180, 180)]
	[InlineData(30, 10, 20)]
	public void AnglesDifferTheShortWay(float angle1, float angle2, float difference) =>
		Assert.Equal(difference, ZorvaMath.GetDifferenceAngle(angle1, angle2));

	[Fact]
	public void LinesHaveSidesAndNormals()
	{
		Assert.Equal(1, ZorvaMath.GetLineSide(0, 1, 0, 0, 1, 0));
		Assert.Equal(-1, ZorvaMath.GetLineSide(0, -1, 0, 0, 1, 0));
		Assert.Equal(0, ZorvaMath.GetLineSide(5, 0, 0, 0, 1, 0));
		Assert.Equal([0.8f, -0.6f], ZorvaMath.GetNormalVector2D(1, 1, 4, 5));
		Vector3D normal = ZorvaMath.GetNormalVector(new(0, 0, 0), new(2, 0, 0), new(0, 2, 0));
		Assert.Equal((0, 0, 1), (normal.GetX(), normal.GetY(), normal.GetZ()));
		// Three points on one line span no plane, so there is no normal to scale.
		Assert.Throws<ArithmeticException>(() => ZorvaMath.GetNormalVector(new(0, 0, 0), new(1, 1, 1), new(2, 2, 2)));
	}

	[Fact]
	public void DotProductsTakePointsOrVectors()
	{
		// Eight numbers are two segments, (2, 1) and (3, 4), which gives 6 + 4. Six share their
		// first point: (2, 1) and (8, 4) give 16 + 4.
		Assert.Equal(10, ZorvaMath.DotProduct(1, 1, 3, 2, 5, 5, 8, 9));
		Assert.Equal(20, ZorvaMath.DotProduct(1, 1, 3, 2, 9, 5));
		Assert.Equal(11f, ZorvaMath.DotProduct(1, 2, 3, 4));
	}

	/// <summary>
	/// Each cell is x and y without a space, so "-12" is x -1 and y 2. The flag is true when x has
	/// at least as far to go as y, also for a single point.
	/// </summary>
	[Theory]
	[InlineData(3, 1, true, "00 10 21 31")]
	[InlineData(0, -2, false, "00 0-1 0-2")]
	[InlineData(-1, 3, false, "00 01 -12 -13")]
	[InlineData(2, 2, true, "00 11 22")]
	[InlineData(0, 0, true, "00")]
	public void LinesRunFromCellToCell(int x, int y, bool alongX, string cells)
	{
		Assert.Equal(cells, string.Join(' ', ZorvaMath.GetLine(0, 0, x, y, out bool isXInc).Select(p => $"{p.X}{p.Y}")));
		Assert.Equal(alongX, isXInc);
	}

	[Fact]
	public void TrianglesHaveCircles()
	{
		Assert.Equal(6, ZorvaMath.GetTriangleArea(0, 0, 4, 0, 0, 3));
		Assert.Equal([1, 1, 1], ZorvaMath.GetInscribedCircle(0, 0, 4, 0, 0, 3));
		Assert.Equal([2, 1.5f, 2.5f], ZorvaMath.GetCircumscribedCircle(0, 0, 4, 0, 0, 3));
		float[] circle = new float[3];
		Assert.Same(circle, ZorvaMath.GetEscribedCircle(0, 0, 4, 0, 0, 3, 1, circle));
		// This circle lies beyond the longest side: area 6 / (6 - 5) = 6. Without a number it is
		// the one below the side of 4, 6 / (6 - 4) = 3.
		Assert.Equal([6, 6, 6], circle);
		Assert.Equal([3, -3, 3], ZorvaMath.GetEscribedCircle(0, 0, 4, 0, 0, 3));
	}

	[Fact]
	public void ThrowsReachADistance()
	{
		Assert.Equal(45, ZorvaMath.GetArrivalAngle(10, 10, 10), 1e-4f);
		// With speed and gravity of 10 no throw gets further than 10 * 10 / 10 = 10, so 11 has no
		// angle.
		Assert.Equal(float.NaN, ZorvaMath.GetArrivalAngle(10, 10, 11));
		Assert.Equal(10, ZorvaMath.GetArrivalDistance(10, 10, 45), 1e-4f);
		Assert.Equal(10, ZorvaMath.GetArrivalSpeed(10, 45, 10), 1e-4f);
	}

	[Fact]
	public void PointsAppearOnTheScreen()
	{
		float[] screen = ZorvaMath.TransPoint(10, -5, 20, new Transform(), 90);
		// At 90 degrees and depth 20 the view reaches 20 to each side. Both values fit a centre
		// and half size of 120: 120 + 120 * 10 / 20 and 120 - 120 * 5 / 20.
		Assert.Equal(180, screen[0], 1e-3f);
		Assert.Equal(90, screen[1], 1e-3f);
		Assert.Equal(20, screen[2]);
	}

	/// <summary>
	/// Only a number one below a square rounds up: 8 gives 3, but 10 gives 3 as well. The last row
	/// is two below 2^62, which a double cannot tell from 2^62 itself.
	/// </summary>
	[Theory]
	[InlineData(0, 0)]
	[InlineData(1, 1)]
	[InlineData(2, 1)]
	[InlineData(3, 2)]
	[InlineData(8, 3)]
	[InlineData(10, 3)]
	[InlineData(15, 4)]
	[InlineData(16, 4)]
	[InlineData((1L << 62) - 2, (1L << 31) - 1)]
	public void RootsOfWholeNumbersRoundUpBelowASquare(long c, long root) => Assert.Equal(root, ZorvaMath.Sqrt(c));

	[Fact]
	public void NumbersHavePowersAndCubeRoots()
	{
		Assert.Equal((1024, 1, 1), (ZorvaMath.Pow(2, 10), ZorvaMath.Pow(5, 0), ZorvaMath.Pow(5, -1)));
		Assert.Equal(3, ZorvaMath.Cbrt(27), 1e-6f);
	}

	[Fact]
	public void RowsSortByAColumnInAFixedOrder()
	{
		int[][] rows = [[2, 0], [1, 1], [2, 2], [1, 3]];
		Assert.Same(rows, ZorvaMath.QSort(rows, 0, true));
		// Rows with equal keys do not keep their order, 3 comes before 1, but the outcome is
		// fixed. The next call sorts the same array, already changed by this one.
		Assert.Equal([3, 1, 2, 0], rows.Select(row => row[1]));
		Assert.Equal([0, 2, 1, 3], ZorvaMath.QSort(rows, 0, false).Select(row => row[1]));
		Assert.Empty(ZorvaMath.QSort([], 0, true));
	}

	[Fact]
	public void LongRowsSortWithoutDeepRecursion()
	{
		// The rows start in reverse; a sort that went one call deeper for each row could exhaust
		// the stack.
		int[][] rows = [.. Enumerable.Range(0, 20_000).Select(i => new[] { 20_000 - i })];
		ZorvaMath.QSort(rows, 0, true);
		Assert.Equal(Enumerable.Range(1, 20_000), rows.Select(row => row[0]));
	}
}

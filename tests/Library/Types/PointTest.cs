/*
 * Checks the arithmetic, conversions and ground measures of the three point types. Operators work
 * number by number and integers are cut towards zero. Besides its numbers a point carries an empty
 * flag, and the tests follow which operations keep it and which drop it.
 */
using Xunit;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace Library.Tests.Types;

public class PointTest
{
	[Fact]
	public void CalculatesWithEachNumber()
	{
		Assert.Equal(new Point(-3, 3, 0), new Point(-7, 7, 0) / 2);
		Assert.Equal(new Point(4, 12, 21), new Point(1, 3, 7) * new Point(4, 4, 3));
		Assert.Equal(new Location(-2, 1, 5), new Location(1, 3, 7) - new Location(3, 2, 2));
		Assert.Equal(new PointF(0.5f, 1.5f, 3.5f), new PointF(1, 3, 7) / 2);
		Assert.Equal(new Location(-1, 2, 0), -new Location(1, -2, 0));
	}

	[Fact]
	public void GivesPresentResultsSaveForSteps()
	{
		Assert.Equal(new Point(1, 1, 1), Point.Null + new Point(1, 1, 1));
		Assert.Equal(new Point(0, 0, 0), -Point.Null);
		Point point = Point.Null;
		// Unlike + and the minus sign, a step keeps the empty flag while the numbers still move
		// on.
		point++;
		Assert.Equal(new Point(1, 1, 1, true), point);
	}

	[Fact]
	public void ConvertsBetweenItsForms()
	{
		Assert.Equal(new Point(1, -1, 2), (Point)new PointF(1.9f, -1.9f, 2));
		Assert.Equal(new Point(0, 0, 0), (Point)PointF.Null);
		Assert.Equal(PointF.Null, (PointF)Point.Null);
		Assert.Equal(Location.Null, (Location)Point.Null);
		Assert.Equal(new Point(1, 2, 3), (Point)new Location(1, 2, 3));
		// The vector has its height in the second place, the point in the last.
		Assert.Equal(new PointF(1, 3, 2), new PointF(new Vector3D(1, 2, 3)));
	}

	[Fact]
	public void MeasuresOnTheGround()
	{
		Point point = new(3, 4, 9);
		Assert.Equal((5f, 25f), (point.Length, point.Length2));
		// Heights stay out of it: with them the dot product would be 25.
		Assert.Equal((1, 0), (new Point(1, 0, 5).Cross(new Point(0, 1, 5)), new Point(1, 0, 5).Dot(new Point(0, 1, 5))));
		Assert.Equal(new PointF(0.6f, 0.8f, 9), point.Normalize());
		// Without a length on the ground there is nothing to divide by, so the point comes back as
		// it was.
		Assert.Equal(new PointF(0, 0, 5), new PointF(0, 0, 5).Normalize());
		Assert.Equal(PointF.Null, Point.Null.Normalize());
	}
}

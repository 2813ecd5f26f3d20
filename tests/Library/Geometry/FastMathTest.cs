/*
 * Checks trigonometry in degrees and the conversion to whole numbers in steps of 1/4096.
 */
using System;
using Xunit;
using zorva.vessa.m3d4.util3d;

namespace Library.Tests.Geometry;

public class FastMathTest
{
	[Fact]
	public void TakesAndGivesDegrees()
	{
		Assert.Equal((1f, -1f), (FastMath.Sin(90), FastMath.Cos(180)));
		Assert.Equal(0, FastMath.Tan(float.PositiveInfinity));
		Assert.Equal(30, FastMath.Asin(0.5f), 1e-5f);
		ArithmeticException error = Assert.Throws<ArithmeticException>(() => FastMath.Asin(2));
		Assert.Equal("asin OutOfRange:2 / [-1, 1]", error.Message);
	}

	/// <summary>
	/// The first argument is the x axis. The sign of the second is lost, so (0, -1) gives 90 and
	/// not -90.
	/// </summary>
	[Theory]
	[InlineData(1, 0, 0)]
	[InlineData(0, 1, 90)]
	[InlineData(-1, 0, 180)]
	[InlineData(0, -1, 90)]
	public void FoldsTheLowerHalfPlane(float a, float b, float angle) => Assert.Equal(angle, FastMath.Atan2(a, b));

	[Fact]
	public void ScalesToWholeNumbers()
	{
		Assert.Equal(6144, FastMath.FloatToInnerInt(1.5f));
		Assert.Equal(-2048, FastMath.FloatToInnerInt(-0.5f));
		// 524288 * 4096 is 2^31, one more than an int holds, and is cut to the maximum; 600000
		// throws.
		Assert.Equal(int.MaxValue, FastMath.FloatToInnerInt(524288));
		Assert.Throws<ArgumentException>(() => FastMath.FloatToInnerInt(600000));
		Assert.Equal(1.5f, FastMath.InnerIntToFloat(6144));
	}
}

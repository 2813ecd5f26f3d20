/*
 * These tests check the 3D `Transform` by sending points through it and comparing where they land.
 * Each test builds a transform by successive calls, and `Check` maps a point with `TransVector`
 * and, for points with z = 0, compares the two-dimensional variant as well.
 */
using System;
using Xunit;
using zorva.vessa.m3d4.util3d;

namespace Library.Tests.Geometry;

public class TransformTest
{
	[Fact]
	public void TheLaterOperationActsFirst()
	{
		Transform transform = new();
		transform.Scale(2, 2, 2);
		// The point (1, 2, 3) is first moved to (2, 2, 3) and then doubled to (4, 4, 6).
		transform.Translate(1, 0, 0);
		Check(2, 0, 0, transform, 0, 0, 0);
		Check(4, 4, 6, transform, 1, 2, 3);
	}

	[Theory]
	[InlineData(0, 0, 1, 0, 1, 0)]
	[InlineData(0, 0, 2, 0, 1, 0)]
	[InlineData(0, 1, 0, 0, 0, -1)]
	[InlineData(1, 0, 0, 1, 0, 0)]
	public void TurnsAboutAnAxis(float x, float y, float z, float toX, float toY, float toZ)
	{
		Transform transform = new();
		transform.Rotate(x, y, z, 90);
		Check(toX, toY, toZ, transform, 1, 0, 0);
	}

	[Fact]
	public void LooksFromAPositionTowardsAPoint()
	{
		Transform transform = new();
		// `LookAt` replaces what was set before; were the scale kept, the distance below would be
		// 90 and not 10.
		transform.Scale(9, 9, 9);
		transform.LookAt(new Vector3D(0, 0, -10), new Vector3D(0, 0, 5), new Vector3D(0, 2, 0));
		Check(0, 0, 10, transform, 0, 0, 0);
		// To the right of the looker's path, and below: the view's y grows downwards.
		Check(-3, 4, 10, transform, 3, -4, 0);
	}

	[Fact]
	public void MultipliesByItself()
	{
		Transform transform = new();
		transform.Translate(1, 2, 3);
		transform.Scale(2, 1, 1);
		// One pass takes x to 2x + 1, so 0 becomes 1 and then 3. The argument is the object being
		// changed, so its old values must be read before they are overwritten.
		transform.Multiply(transform);
		Check(3, 4, 6, transform, 0, 0, 0);
		transform.Transpose();
		Assert.Equal((3, 4, 6), (transform.Get(12), transform.Get(13), transform.Get(14)));
	}

	[Fact]
	public void RefusesWhatHasNoResult()
	{
		Transform transform = new();
		Assert.Throws<ArgumentException>(() => transform.Translate(1, float.PositiveInfinity, 0));
		Assert.Throws<ArgumentException>(() => transform.Rotate(0, 0, 0, 90));
		// The refused calls leave the identity untouched.
		Check(1, 2, 3, transform, 1, 2, 3);
		Assert.Throws<ArithmeticException>(new Vector3D().Normalize);
	}

	private static void Check(float x, float y, float z, Transform transform, float fromX, float fromY, float fromZ)
	{
		Vector3D v = new(fromX, fromY, fromZ);
		// Source and result are the same vector, so overwriting x too early would spoil y and z.
		transform.TransVector(v, v);
		Assert.Equal(x, v.GetX(), 1e-6f);
		Assert.Equal(y, v.GetY(), 1e-6f);
		Assert.Equal(z, v.GetZ(), 1e-6f);
		if (fromZ == 0)
		{
			transform.TransVectorXY(ref fromX, ref fromY);
			Assert.Equal((v.GetX(), v.GetY()), (fromX, fromY));
		}
	}
}

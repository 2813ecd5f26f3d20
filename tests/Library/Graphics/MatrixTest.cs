/*
 * These tests check the 2D `Matrix` and the integer `ImageTransform` against results worked out by
 * hand. Points are mapped through matrices built from pre- and post-operations, which fixes the
 * order in which those act. The rest covers the reuse of temporary matrices, the refusal of NaN,
 * and fixed-point output.
 */
using System;
using Xunit;
using zorva.vessa.ui;

public sealed class MatrixTest
{
	/// <summary>
	/// A pre-operation acts on the point before what is already there, a post-operation after it:
	/// with a shift of 10, `PreScale` takes 1 to 2 and then 12, `PostScale` takes 1 to 11 and then
	/// 22.
	/// </summary>
	public static TheoryData<Matrix, float, float, float, float> Points => new()
	{
		{ new Matrix().PostTranslate(10, 0), 0, 0, 10, 0 },
		{ new Matrix().PostTranslate(10, 0).PreScale(2, 2, 0, 0), 1, 0, 12, 0 },
		{ new Matrix().PostTranslate(10, 0).PostScale(2, 2, 0, 0), 1, 0, 22, 0 },
		{ Matrix.Rotate(90, 0, 0), 1, 0, 0, 1 },
		{ Matrix.Rotate(90, 10, 10), 11, 10, 10, 11 },
		{ Matrix.Scale(2, 3, 0, 1), 1, 2, 2, 4 },
		{ new Matrix().SetConcat(Matrix.Translate(1, 0), Matrix.Scale(2, 2, 0, 0)), 0, 0, 2, 0 },
		{ Matrix.Scale(2, 2, 0, 0).PreConcat([1, 0, 0, 0, 1, 0, 5, 0, 1]), 0, 0, 10, 0 },
		{ Matrix.Translate(3, 4).PreRotate(180, 1, 0), 0, 0, 5, 4 },
	};

	[Theory, MemberData(nameof(Points))]
	public void PointsGoWhereTheMatrixTakesThem(Matrix matrix, float x, float y, float expectedX, float expectedY)
	{
		matrix.MapPoints(ref x, ref y);
		Assert.Equal((expectedX, expectedY), (MathF.Round(x, 4), MathF.Round(y, 4)));
	}

	[Fact]
	public void ATemporaryMatrixIsGoodUntilTheNextOfItsKind()
	{
		Matrix scale = Matrix.ScaleTemporary(2, 2, 0, 0);
		Matrix.TranslateTemporary(1, 1);
		Assert.False(scale.IsIdentity());
		// Each kind has one shared instance that the next call overwrites, so a temporary matrix
		// must be used before then.
		Assert.Same(scale, Matrix.ScaleTemporary(1, 1, 0, 0));
		Assert.True(scale.IsIdentity());
	}

	[Fact]
	public void WhatIsNoNumberChangesNothing()
	{
		Matrix matrix = new();
		Assert.Throws<ArgumentException>(() => matrix.PostRotate(float.NaN, 0, 0));
		Assert.Throws<ArgumentException>(() => matrix.PreScale(1, float.NaN, 0, 0));
		Assert.True(matrix.IsIdentity());
	}

	[Fact]
	public void AnImageTransformCountsIn4096ths()
	{
		ImageTransform transform = new();
		transform.Set(100, 50, 1, 1, 0);
		// 100 × 4096 = 409600 and 50 × 4096 = 204800.
		Assert.Equal([4096, 0, 409600, 0, 4096, 204800], transform.GetTransform());
		Assert.Equal([100, 60], ImageTransform.GetPoint(100, 50, 1, 1, 90, 10, 0));
		transform.SetScale(2);
		transform.SetLocalOffset(5, 0);
		// The offset is scaled before it is added: 100 + 2 × 5 = 110, times 4096 is 450560.
		Assert.Equal([4096, 0, 450560, 0, 4096, 204800], transform.GetTransform(true));
	}
}

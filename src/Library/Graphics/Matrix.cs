using System;
using System.Numerics;
using zorva.vessa.m3d4.util3d;

namespace zorva.vessa.ui;

/// <summary>
/// A transform of the plane. Points are row vectors: in A x B, A acts first. "Pre" operations act before what the matrix
/// does already, "post" operations after it. Angles are in degrees, from the x axis towards the y axis: clockwise on the
/// screen.
/// </summary>
public class Matrix
{
	private static readonly Matrix RotateTempMatrix_ = new();
	private static readonly Matrix ScaleTemporaryMatrix_ = new();
	private static readonly Matrix TranslateTempMatrix_ = new();

	/// <summary>Its three rows are where the x axis, the y axis and the origin go.</summary>
	internal Matrix3x2 mtx_ = Matrix3x2.Identity;

	public Matrix()
	{
	}

	public Matrix(Matrix transform) => mtx_ = transform.mtx_;

	public static Matrix Rotate(float angle, float px, float py) => new Matrix().SetRotate(angle, px, py);

	public static Matrix Scale(float x, float y, float px, float py) => new Matrix().SetScale(x, y, px, py);

	public static Matrix Translate(float x, float y) => new Matrix().SetTranslate(x, y);

	/// <summary>The temporary matrices are shared: each is good until the next call of its kind.</summary>
	public static Matrix RotateTemporary(float angle, float px, float py) => RotateTempMatrix_.SetRotate(angle, px, py);

	/// <inheritdoc cref="RotateTemporary"/>
	public static Matrix ScaleTemporary(float x, float y, float px, float py) =>
		ScaleTemporaryMatrix_.SetScale(x, y, px, py);

	/// <inheritdoc cref="RotateTemporary"/>
	public static Matrix TranslateTemporary(float x, float y) => TranslateTempMatrix_.SetTranslate(x, y);

	public Matrix Reset() => Set(Matrix3x2.Identity);

	public Matrix Set(Matrix transform) => Set(transform.mtx_);

	/// <summary>Takes nine values, row by row; the last of each row is that of a plane and isn't read.</summary>
	public Matrix SetValues(float[] matrix) => Set(FromValues(matrix));

	/// <summary>Gives nine values, row by row.</summary>
	public Matrix GetValues(float[] matrix)
	{
		(matrix[0], matrix[1], matrix[2]) = (mtx_.M11, mtx_.M12, 0);
		(matrix[3], matrix[4], matrix[5]) = (mtx_.M21, mtx_.M22, 0);
		(matrix[6], matrix[7], matrix[8]) = (mtx_.M31, mtx_.M32, 1);
		return this;
	}

	public bool IsIdentity() => mtx_.IsIdentity;

	public Matrix PostConcat(float[] transform) => Set(mtx_ * FromValues(transform));

	public Matrix PostConcat(Matrix transform) => Set(mtx_ * transform.mtx_);

	public Matrix PreConcat(float[] transform) => Set(FromValues(transform) * mtx_);

	public Matrix PreConcat(Matrix transform) => Set(transform.mtx_ * mtx_);

	/// <summary>Does what <paramref name="a"/> does, then what <paramref name="b"/> does.</summary>
	public Matrix SetConcat(float[] a, float[] b) => Set(FromValues(a) * FromValues(b));

	/// <inheritdoc cref="SetConcat(float[], float[])"/>
	public Matrix SetConcat(Matrix a, Matrix b) => Set(a.mtx_ * b.mtx_);

	public Matrix PostTranslate(float x, float y) => Set(mtx_ * Translation(x, y));

	public Matrix PreTranslate(float x, float y) => Set(Translation(x, y) * mtx_);

	public Matrix PostScale(float x, float y, float px, float py) => Set(mtx_ * Scaling(x, y, px, py));

	public Matrix PreScale(float x, float y, float px, float py) => Set(Scaling(x, y, px, py) * mtx_);

	public Matrix PostRotate(float angle, float px, float py) => Set(mtx_ * Rotation(angle, px, py));

	public Matrix PreRotate(float angle, float px, float py) => Set(Rotation(angle, px, py) * mtx_);

	public Matrix SetRotate(float angle, float px, float py) => Set(Rotation(angle, px, py));

	public Matrix SetScale(float x, float y, float px, float py) => Set(Scaling(x, y, px, py));

	public Matrix SetTranslate(float x, float y) => Set(Translation(x, y));

	public void MapPoints(ref float x, ref float y)
	{
		Vector2 point = Vector2.Transform(new Vector2(x, y), mtx_);
		(x, y) = (point.X, point.Y);
	}

	/// <summary>Maps pairs of x and y.</summary>
	public void MapPoints(float[] pts) => MapPoints(pts, pts);

	/// <inheritdoc cref="MapPoints(float[])"/>
	public void MapPoints(float[] src, float[] dst)
	{
		for (int i = 0; i < src.Length; i += 2)
		{
			Vector2 point = Vector2.Transform(new Vector2(src[i], src[i + 1]), mtx_);
			(dst[i], dst[i + 1]) = (point.X, point.Y);
		}
	}

	private static Matrix3x2 FromValues(float[] m) => new(m[0], m[1], m[3], m[4], m[6], m[7]);

	private static Matrix3x2 Translation(float x, float y)
	{
		Check(x, y);
		return Matrix3x2.CreateTranslation(x, y);
	}

	private static Matrix3x2 Scaling(float x, float y, float px, float py)
	{
		Check(x, y);
		return Matrix3x2.CreateScale(x, y, new Vector2(px, py));
	}

	private static Matrix3x2 Rotation(float angle, float px, float py)
	{
		Check(angle, angle);
		float sin = FastMath.Sin(angle);
		float cos = FastMath.Cos(angle);
		return new Matrix3x2(cos, sin, -sin, cos, px - px * cos + py * sin, py - px * sin - py * cos);
	}

	private static void Check(float a, float b)
	{
		if (float.IsNaN(a) || float.IsNaN(b))
			throw new ArgumentException("A transform needs numbers");
	}

	private Matrix Set(in Matrix3x2 matrix)
	{
		mtx_ = matrix;
		return this;
	}
}

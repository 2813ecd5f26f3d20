using System;

namespace zorva.vessa.m3d4.util3d;

/// <summary>
/// A 4x4 matrix, stored row by row, for points that are columns on its right: of two operations the later one acts first
/// on a point.
/// </summary>
public class Transform
{
	private static readonly float[] identityMatrix_ =
	[
		1, 0, 0, 0,
		0, 1, 0, 0,
		0, 0, 1, 0,
		0, 0, 0, 1,
	];

	private readonly float[] mtx_ = [.. identityMatrix_];

	public Transform()
	{
	}

	public Transform(Transform transform) => Set(transform);

	public void SetIdentity() => Set(identityMatrix_);

	public void Set(Transform transform) => Set(transform.mtx_);

	public void Set(float[] matrix) => Array.Copy(matrix, mtx_, matrix.Length);

	/// <summary>One element, counted along the rows.</summary>
	public void Set(int index, float value) => mtx_[index] = value;

	public float Get(int index) => mtx_[index];

	/// <summary>Copies as many elements as the array holds.</summary>
	public void Get(float[] matrix) => Array.Copy(mtx_, matrix, matrix.Length);

	public void Multiply(Transform transform) => Multiply(transform.mtx_);

	public void Translate(float x, float y, float z)
	{
		CheckFinite(x, y, z);
		Multiply(
		[
			1, 0, 0, x,
			0, 1, 0, y,
			0, 0, 1, z,
			0, 0, 0, 1,
		]);
	}

	public void Translate(Vector3D v) => Translate(v.GetX(), v.GetY(), v.GetZ());

	public void Scale(float x, float y, float z)
	{
		CheckFinite(x, y, z);
		Multiply(
		[
			x, 0, 0, 0,
			0, y, 0, 0,
			0, 0, z, 0,
			0, 0, 0, 1,
		]);
	}

	public void Scale(Vector3D v) => Scale(v.GetX(), v.GetY(), v.GetZ());

	/// <summary>Turns by degrees about an axis of any length but 0.</summary>
	public void Rotate(float x, float y, float z, float angle)
	{
		CheckFinite(x, y, z);
		if (float.IsInfinity(angle) || (angle != 0 && (x, y, z) == (0, 0, 0)))
			throw new ArgumentException();
		Vector3D axis = new(x, y, z);
		axis.Normalize();
		(x, y, z) = (axis.GetX(), axis.GetY(), axis.GetZ());
		float s = FastMath.Sin(angle);
		float c = FastMath.Cos(angle);
		float d = 1 - c;
		Multiply(
		[
			x * x * d + c, x * y * d - s * z, s * y + x * z * d, 0,
			s * z + x * y * d, y * y * d + c, y * z * d - s * x, 0,
			x * z * d - s * y, s * x + y * z * d, z * z * d + c, 0,
			0, 0, 0, 1,
		]);
	}

	public void Rotate(Vector3D v, float angle) => Rotate(v.GetX(), v.GetY(), v.GetZ(), angle);

	/// <summary>Becomes the view from a position towards a point. The up vector is brought to length 1.</summary>
	public void LookAt(Vector3D position, Vector3D look, Vector3D up)
	{
		Vector3D forward = look - position;
		forward.Normalize();
		up.Normalize();
		Vector3D side = new();
		side.Cross(forward, up);
		Vector3D above = new();
		above.Cross(side, forward);
		Set(
		[
			side.GetX(), side.GetY(), side.GetZ(), 0,
			-above.GetX(), -above.GetY(), -above.GetZ(), 0,
			forward.GetX(), forward.GetY(), forward.GetZ(), 0,
			0, 0, 0, 1,
		]);
		Translate(-position.GetX(), -position.GetY(), -position.GetZ());
	}

	public void Transpose()
	{
		for (int row = 0; row < 4; row++)
			for (int column = 0; column < row; column++)
				(mtx_[4 * row + column], mtx_[4 * column + row]) = (mtx_[4 * column + row], mtx_[4 * row + column]);
	}

	public void TransVector(ref float x, ref float y, ref float z) => (x, y, z) = (
		mtx_[0] * x + mtx_[1] * y + mtx_[2] * z + mtx_[3],
		mtx_[4] * x + mtx_[5] * y + mtx_[6] * z + mtx_[7],
		mtx_[8] * x + mtx_[9] * y + mtx_[10] * z + mtx_[11]);

	/// <summary>The result may be the vector itself.</summary>
	public void TransVector(Vector3D v, Vector3D result)
	{
		(float x, float y, float z) = (v.GetX(), v.GetY(), v.GetZ());
		TransVector(ref x, ref y, ref z);
		result.Set(x, y, z);
	}

	/// <summary>Transforms the point (x, y, 0).</summary>
	public void TransVectorXY(ref float x, ref float y) => (x, y) = (
		mtx_[0] * x + mtx_[1] * y + mtx_[3],
		mtx_[4] * x + mtx_[5] * y + mtx_[7]);

	/// <summary>Transforms the point (x, 0, z).</summary>
	public void TransVectorXZ(ref float x, ref float z) => (x, z) = (
		mtx_[0] * x + mtx_[2] * z + mtx_[3],
		mtx_[8] * x + mtx_[10] * z + mtx_[11]);

	private static void CheckFinite(float x, float y, float z)
	{
		if (float.IsInfinity(x) || float.IsInfinity(y) || float.IsInfinity(z))
			throw new ArgumentException();
	}

	private void Multiply(ReadOnlySpan<float> right)
	{
		Span<float> product = stackalloc float[16];
		for (int row = 0; row < 4; row++)
			for (int column = 0; column < 4; column++)
				for (int k = 0; k < 4; k++)
					product[4 * row + column] += mtx_[4 * row + k] * right[4 * k + column];
		product.CopyTo(mtx_);
	}
}

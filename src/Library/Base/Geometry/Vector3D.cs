using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.m3d4.util3d;

/// <summary>A vector in space: x and z on the ground plane, y the height. Operations change it in place.</summary>
public class Vector3D : ISerializable
{
	private float x_;
	private float y_;
	private float z_;

	public Vector3D()
	{
	}

	public Vector3D(float x, float y, float z) => Set(x, y, z);

	public Vector3D(Vector3D v) => Set(v);

	public static Vector3D operator +(Vector3D z, Vector3D w) => new(z.x_ + w.x_, z.y_ + w.y_, z.z_ + w.z_);

	public static Vector3D operator -(Vector3D z, Vector3D w) => new(z.x_ - w.x_, z.y_ - w.y_, z.z_ - w.z_);

	public static Vector3D operator *(Vector3D z, float f) => new(z.x_ * f, z.y_ * f, z.z_ * f);

	public static Vector3D operator /(Vector3D z, float f) => new(z.x_ / f, z.y_ / f, z.z_ / f);

	public static float Dot(Vector3D v1, Vector3D v2) => v1.x_ * v2.x_ + v1.y_ * v2.y_ + v1.z_ * v2.z_;

	public float GetX() => x_;

	public float GetY() => y_;

	public float GetZ() => z_;

	public void SetX(float x) => x_ = x;

	public void SetY(float y) => y_ = y;

	public void SetZ(float z) => z_ = z;

	public void Set(float x, float y, float z) => (x_, y_, z_) = (x, y, z);

	public void Set(Vector3D v) => Set(v.x_, v.y_, v.z_);

	public void Add(float x, float y, float z) => Set(x_ + x, y_ + y, z_ + z);

	public void Add(Vector3D v) => Add(v.x_, v.y_, v.z_);

	/// <summary>Brings the vector to length 1. The zero vector has no direction and is an error.</summary>
	public void Normalize()
	{
		if ((x_, y_, z_) == (0, 0, 0))
			throw new ArithmeticException("A vector of length 0 has no direction");
		float length = FastMath.Sqrt(Dot(this));
		// The squares of a very short vector can vanish.
		if (length != 0)
			Set(x_ / length, y_ / length, z_ / length);
	}

	/// <summary>Becomes the cross product of two vectors, either of which may be this one.</summary>
	public void Cross(Vector3D u, Vector3D v) =>
		Set(u.y_ * v.z_ - u.z_ * v.y_, u.z_ * v.x_ - u.x_ * v.z_, u.x_ * v.y_ - u.y_ * v.x_);

	public void Cross(Vector3D v) => Cross(this, v);

	public float Dot(Vector3D v) => Dot(this, v);

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteFloat(os, x_);
		StreamUtil.WriteFloat(os, y_);
		StreamUtil.WriteFloat(os, z_);
	}

	public void Deserialize(InputStream stream) =>
		Set(StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream));
}

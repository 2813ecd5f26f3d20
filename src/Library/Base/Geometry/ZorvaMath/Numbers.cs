using System;
using zorva.vessa.m3d4.util3d;

namespace zorva.vessa.math;

/// <summary>Throws and roots.</summary>
public static partial class ZorvaMath
{
	/// <summary>The flat one of the two angles at which a throw reaches a distance; NaN for one beyond its reach.</summary>
	public static float GetArrivalAngle(float speed, float gravity, float distance)
	{
		float sine = gravity * distance / (speed * speed);
		return sine > 1 ? float.NaN : FastMath.Asin(sine) * 0.5f;
	}

	public static float GetArrivalDistance(float speed, float gravity, float angle) =>
		FastMath.Cos(angle) * speed * (FastMath.Sin(angle) * speed) * 2 / gravity;

	public static float GetArrivalSpeed(float gravity, float angle, float distance) =>
		FastMath.Sqrt(distance / (FastMath.Sin(2 * angle) / gravity));

	/// <summary>1 for every exponent below 1.</summary>
	public static int Pow(int x, int y)
	{
		int power = 1;
		for (int i = 0; i < y; i++)
			power *= x;
		return power;
	}

	/// <summary>The root without its fraction, but rounded up just below a square: 3 for 10, 4 for 15.</summary>
	public static long Sqrt(long c)
	{
		long root = (long)Math.Sqrt(c);
		// A large number can round up to the next square.
		if (root * root > c)
			root--;
		return c > 0 && (root + 1) * (root + 1) - 1 == c ? root + 1 : root;
	}

	public static float Cbrt(float c) => (float)Math.Cbrt(c);
}

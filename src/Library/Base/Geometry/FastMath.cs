using System;

namespace zorva.vessa.m3d4.util3d;

/// <summary>Trigonometry in degrees, and numbers in 1/4096.</summary>
public static class FastMath
{
	public static float Abs(float a) => a < 0 ? -a : a;

	public static float Add(float x, float y) => x + y;

	public static float Sub(float x, float y) => x - y;

	public static float Mul(float x, float y) => x * y;

	public static float Div(float x, float y) => x / y;

	public static float Sqrt(float x) => MathF.Sqrt(x);

	public static float Sin(float a) => (float)Math.Sin(double.DegreesToRadians(a));

	public static float Cos(float a) => (float)Math.Cos(double.DegreesToRadians(a));

	/// <summary>0 for an angle that is no number or infinite.</summary>
	public static float Tan(float a) => float.IsFinite(a) ? (float)Math.Tan(double.DegreesToRadians(a)) : 0;

	public static float Asin(float a)
	{
		if (float.IsNaN(a))
			throw new ArgumentException();
		if (a is < -1 or > 1)
			throw new ArithmeticException($"asin OutOfRange:{a} / [-1, 1]");
		return (float)double.RadiansToDegrees(Math.Asin(a));
	}

	public static float Acos(float a) => (float)double.RadiansToDegrees(Math.Acos(a));

	public static float Atan(float a) => (float)double.RadiansToDegrees(Math.Atan(a));

	/// <summary>The angle of the vector (a, b), of 0 to 180: the half-plane below is folded onto the one above.</summary>
	public static float Atan2(float a, float b) =>
		(float)double.RadiansToDegrees(Math.Atan2(b, a)) + (b < 0 ? 180 : 0);

	public static int FloatToInnerInt(float v)
	{
		float scaled = v * 4096;
		if (scaled is > 1L << 31 or < int.MinValue)
			throw new ArgumentException();
		return (int)scaled;
	}

	public static float InnerIntToFloat(int v) => v / 4096f;
}

using System;
using System.Globalization;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>
/// A number with two decimals. Whatever has more of them is cut off towards zero. With a plain number on its left an
/// operation gives a number of that kind; else it gives another <see cref="FixedFloat"/>.
/// </summary>
public struct FixedFloat : IEquatable<FixedFloat>, IComparable<FixedFloat>, IComparable, ISerializable
{
	public FixedFloat(int value) => Value = value * 100L;

	public FixedFloat(float value) => Value = (long)(value * 100);

	/// <summary>From whole units and hundredths. A minus before either makes the number negative.</summary>
	public FixedFloat(int intValue, int decimalValue)
	{
		Value = Math.Abs(intValue * 100L) + Math.Abs(decimalValue % 100);
		if (intValue < 0 || decimalValue < 0)
			Value = -Value;
	}

	/// <summary>The number of hundredths.</summary>
	public long Value { get; set; }

	/// <summary>The whole units. Setting them keeps the hundredths and takes over the sign.</summary>
	public int Integer
	{
		readonly get => (int)(Value / 100);
		set => Value = WithSignOf(value, Math.Abs(value * 100L) + Math.Abs(Value % 100));
	}

	/// <summary>The hundredths, signed like the number. Setting them keeps the whole units and takes over the sign.</summary>
	public int Decimal
	{
		readonly get => (int)(Value % 100);
		set => Value = WithSignOf(value, Math.Abs(Value / 100 * 100) + Math.Abs((long)value));
	}

	public static explicit operator int(FixedFloat a) => a.Integer;

	public static implicit operator float(FixedFloat a) => (float)a.Value / 100;

	public static implicit operator FixedFloat(int value) => new(value);

	public static implicit operator FixedFloat(float value) => Hundredths(ToHundredths(value));

	public static int operator +(int z, FixedFloat a) => z + a.Integer;

	public static int operator -(int z, FixedFloat a) => z - a.Integer;

	public static int operator *(int z, FixedFloat a) => (int)((long)z * a);

	public static int operator /(int z, FixedFloat a) => (int)((long)z / a);

	public static long operator +(long z, FixedFloat a) => z + a.Integer;

	public static long operator -(long z, FixedFloat a) => z - a.Integer;

	public static long operator *(long z, FixedFloat a) => z * a.Value / 100;

	public static long operator /(long z, FixedFloat a) => z * 100 / a.Value;

	public static float operator +(float z, FixedFloat a) => z + (float)a;

	public static float operator -(float z, FixedFloat a) => z - (float)a;

	public static float operator *(float z, FixedFloat a) => a.Value * z / 100;

	public static float operator /(float z, FixedFloat a) => z * 100 / a.Value;

	public static FixedFloat operator +(FixedFloat a, long w) => Hundredths(a.Value + w * 100);

	public static FixedFloat operator -(FixedFloat a, long w) => Hundredths(a.Value - w * 100);

	public static FixedFloat operator *(FixedFloat a, long w) => Hundredths(a.Value * w);

	public static FixedFloat operator /(FixedFloat a, long w) => Hundredths(a.Value / w);

	public static FixedFloat operator +(FixedFloat a, float w) => Hundredths(a.Value + ToHundredths(w));

	public static FixedFloat operator -(FixedFloat a, float w) => Hundredths(a.Value - ToHundredths(w));

	public static FixedFloat operator *(FixedFloat a, float w) => Hundredths((long)(a.Value * w));

	public static FixedFloat operator /(FixedFloat a, float w) => Hundredths((long)(a.Value / w));

	public static FixedFloat operator +(FixedFloat a, FixedFloat b) => Hundredths(a.Value + b.Value);

	public static FixedFloat operator -(FixedFloat a, FixedFloat b) => Hundredths(a.Value - b.Value);

	public static FixedFloat operator *(FixedFloat a, FixedFloat b) => Hundredths(a.Value * b.Value / 100);

	public static FixedFloat operator /(FixedFloat a, FixedFloat b) => Hundredths(a.Value * 100 / b.Value);

	public static FixedFloat operator ++(FixedFloat a) => a + 1;

	public static FixedFloat operator --(FixedFloat a) => a - 1;

	public static bool operator ==(FixedFloat a, long w) => a.Value == w * 100;

	public static bool operator !=(FixedFloat a, long w) => !(a == w);

	public static bool operator <(FixedFloat a, long w) => a.Value < w * 100;

	public static bool operator >(FixedFloat a, long w) => a.Value > w * 100;

	public static bool operator <=(FixedFloat a, long w) => a.Value <= w * 100;

	public static bool operator >=(FixedFloat a, long w) => a.Value >= w * 100;

	/// <summary>Equality cuts the float to hundredths; the order of the two counts all of it.</summary>
	public static bool operator ==(FixedFloat a, float w) => a.Value == (long)(w * 100);

	public static bool operator !=(FixedFloat a, float w) => !(a == w);

	public static bool operator <(FixedFloat a, float w) => a.Value < w * 100;

	public static bool operator >(FixedFloat a, float w) => a.Value > w * 100;

	public static bool operator <=(FixedFloat a, float w) => a.Value <= w * 100;

	public static bool operator >=(FixedFloat a, float w) => a.Value >= w * 100;

	public static bool operator ==(FixedFloat a, FixedFloat b) => a.Value == b.Value;

	public static bool operator !=(FixedFloat a, FixedFloat b) => a.Value != b.Value;

	public static bool operator <(FixedFloat a, FixedFloat b) => a.Value < b.Value;

	public static bool operator >(FixedFloat a, FixedFloat b) => a.Value > b.Value;

	public static bool operator <=(FixedFloat a, FixedFloat b) => a.Value <= b.Value;

	public static bool operator >=(FixedFloat a, FixedFloat b) => a.Value >= b.Value;

	/// <summary>Reads "3", "-0.25" or "1.5". Of the decimals two count, and nothing after a second point.</summary>
	public static FixedFloat Parse(string text)
	{
		ArgumentNullException.ThrowIfNull(text);
		string[] pieces = text.Split('.');
		long value = Math.Abs(int.Parse(pieces[0]) * 100L);
		if (pieces.Length > 1)
			value += (long)(decimal.Parse("." + pieces[1], DECIMALS) * 100);
		return Hundredths(pieces[0].Contains('-') ? -value : value);
	}

	public static bool TryParse(string text, out FixedFloat result)
	{
		try
		{
			result = Parse(text);
			return true;
		}
		catch (Exception e) when (e is ArgumentNullException or FormatException or OverflowException)
		{
			result = default;
			return false;
		}
	}

	public readonly bool Equals(FixedFloat other) => this == other;

	/// <summary>Also equal to a plain number of the same value.</summary>
	public override readonly bool Equals(object obj) => obj switch
	{
		int w => this == w,
		long w => this == w,
		float w => this == w,
		FixedFloat other => this == other,
		_ => false,
	};

	public override readonly int GetHashCode() => Value.GetHashCode();

	public readonly int CompareTo(FixedFloat other) => Value.CompareTo(other.Value);

	/// <summary>Also compares with plain numbers. Nothing and anything else count as equal.</summary>
	public readonly int CompareTo(object obj) => obj switch
	{
		int w => Value.CompareTo(w * 100L),
		long w => Value.CompareTo(w * 100),
		float w => this > w ? 1 : this < w ? -1 : 0,
		FixedFloat other => CompareTo(other),
		_ => 0,
	};

	public override readonly string ToString() =>
		$"{(Value < 0 ? "-" : "")}{Math.Abs(Value / 100)}.{Math.Abs(Value % 100):00}";

	public readonly void Serialize(OutputStream os) => StreamUtil.WriteLong(os, Value);

	public void Deserialize(InputStream stream) => Value = StreamUtil.ReadLong(stream);

	private const NumberStyles DECIMALS = NumberStyles.AllowDecimalPoint | NumberStyles.AllowTrailingWhite;

	private static FixedFloat Hundredths(long value) => new() { Value = value };

	private static long WithSignOf(int sign, long magnitude) => sign < 0 ? -magnitude : magnitude;

	// The small addend keeps a product that fell just below a whole hundredth from losing it.
	private static long ToHundredths(float value)
	{
		long magnitude = (long)(Math.Abs(value) * 100 + 0.1f);
		return value < 0 ? -magnitude : magnitude;
	}
}

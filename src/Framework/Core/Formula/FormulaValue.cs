using System;
using System.Runtime.CompilerServices;
using zorva.vessa.util;

namespace zorva.framework.formula;

/// <summary>
/// What expressions compute with. The operators combine some kinds of values and refuse others, and <c>==</c> isn't
/// symmetric: the text "5" equals the number 5, but not the other way round.
/// </summary>
public struct FormulaValue : IEquatable<FormulaValue>
{
	internal Type type_;

	/// <summary>The text of a <see cref="Type.String"/>, the element of a <see cref="Type.Contents"/>.</summary>
	internal object object_;

	/// <summary>A number, or the bits of a <see cref="Type.Single"/>.</summary>
	internal long value_;

	public FormulaValue(bool value) => Set(value);

	public FormulaValue(long value) => Set(value);

	public FormulaValue(float value) => Set(value);

	public FormulaValue(string value) => Set(value);

	public FormulaValue(Contents value) => Set(value);

	public enum Type : byte
	{
		Boolean = 0,
		Integer = 1,
		Single = 2,
		String = 3,

		/// <summary>A property that hasn't been read yet, or an action.</summary>
		Contents = 4,
	}

	private readonly bool IsNumber => type_ is Type.Integer or Type.Single;

	public static implicit operator FormulaValue(bool value) => new(value);

	public static implicit operator FormulaValue(int value) => new(value);

	public static implicit operator FormulaValue(long value) => new(value);

	public static implicit operator FormulaValue(float value) => new(value);

	public static implicit operator FormulaValue(string value) => new(value);

	public static implicit operator bool(FormulaValue value) => value.ToBoolean();

	public static implicit operator short(FormulaValue value) => (short)value.ToInt();

	public static implicit operator int(FormulaValue value) => value.ToInt();

	public static implicit operator long(FormulaValue value) => value.ToLong();

	public static implicit operator float(FormulaValue value) => value.ToFloat();

	public static implicit operator string(FormulaValue value) => value.ToString();

	public static bool operator ==(in FormulaValue a, in FormulaValue b)
	{
		if (a.type_ == Type.Integer && b.type_ == Type.Integer)
			return a.value_ == b.value_;
		if (a.type_ == Type.Contents)
			throw Invalid(a, " == ", b);
		if (a.type_ == Type.String)
			return a.ToString() == b.ToString();
		if (b.type_ is Type.String or Type.Contents)
			return false;
		return a.type_ == Type.Boolean || b.type_ == Type.Boolean
			? a.ToBoolean() == b.ToBoolean()
			: a.ToFloat() == b.ToFloat();
	}

	public static bool operator !=(in FormulaValue a, in FormulaValue b) => !(a == b);

	/// <summary>False between a number and something else; fails when the left side is no number.</summary>
	public static bool operator >(in FormulaValue a, in FormulaValue b)
	{
		if (a.type_ == Type.Integer && b.type_ == Type.Integer)
			return a.value_ > b.value_;
		return a.IsNumber ? b.IsNumber && a.ToFloat() > b.ToFloat() : throw Invalid(a, " > ", b);
	}

	/// <summary>False between a number and something else; fails when the left side is no number.</summary>
	public static bool operator <(in FormulaValue a, in FormulaValue b)
	{
		if (a.type_ == Type.Integer && b.type_ == Type.Integer)
			return a.value_ < b.value_;
		return a.IsNumber ? b.IsNumber && a.ToFloat() < b.ToFloat() : throw Invalid(a, " < ", b);
	}

	public static bool operator >=(in FormulaValue a, in FormulaValue b) => a > b || a == b;

	public static bool operator <=(in FormulaValue a, in FormulaValue b) => a < b || a == b;

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public void Set(bool value) => (type_, value_) = (Type.Boolean, value ? 1 : 0);

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public void Set(long value) => (type_, value_) = (Type.Integer, value);

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public void Set(float value) => (type_, value_) = (Type.Single, BitConverter.SingleToUInt32Bits(value));

	public void Set(string value) => (type_, object_) = (Type.String, value);

	public readonly bool ToBoolean() => type_ switch
	{
		Type.Boolean or Type.Integer => value_ != 0,
		Type.Single => ToFloat() != 0,
		_ => throw NotConverted("boolean"),
	};

	public readonly int ToInt() => type_ switch
	{
		Type.Boolean or Type.Integer => (int)value_,
		Type.Single => (int)ToFloat(),
		_ => throw NotConverted("int"),
	};

	public readonly long ToLong() => type_ switch
	{
		Type.Boolean or Type.Integer => value_,
		Type.Single => (long)ToFloat(),
		_ => throw NotConverted("long"),
	};

	public readonly float ToFloat() => type_ switch
	{
		Type.Boolean or Type.Integer => value_,
		Type.Single => BitConverter.UInt32BitsToSingle((uint)value_),
		_ => throw NotConverted("float"),
	};

	public override readonly string ToString() => type_ switch
	{
		Type.Boolean => value_ != 0 ? "true" : "false",
		Type.Integer => value_.ToString(),
		Type.Single => ToFloat().ToString("G7"),
		Type.String => (string)object_ ?? "null",
		_ => object_?.ToString() ?? "",
	};

	/// <summary>The same kind and the same value, unlike <c>==</c>.</summary>
	public readonly bool Equals(FormulaValue other) =>
		type_ == other.type_ && (type_ < Type.String ? value_ == other.value_ : Equals(object_, other.object_));

	public override readonly bool Equals(object obj) => obj is FormulaValue other && Equals(other);

	public override readonly int GetHashCode() => HashCode.Combine(type_, type_ < Type.String ? value_ : object_);

	/// <summary>Also joins texts.</summary>
	internal void Addition(in FormulaValue b)
	{
		if (type_ == Type.Integer && b.type_ == Type.Integer)
			value_ += b.value_;
		else if (type_ == Type.String || (IsNumber && b.type_ == Type.String))
			Set(ToString() + b.ToString());
		else
			Set(FloatOf(this, " + ", b) + b.ToFloat());
	}

	internal void Subtract(in FormulaValue b)
	{
		if (type_ == Type.Integer && b.type_ == Type.Integer)
			value_ -= b.value_;
		else
			Set(FloatOf(this, " - ", b) - b.ToFloat());
	}

	internal void Multiply(in FormulaValue b)
	{
		if (type_ == Type.Integer && b.type_ == Type.Integer)
			value_ *= b.value_;
		else
			Set(FloatOf(this, " * ", b) * b.ToFloat());
	}

	internal void Division(in FormulaValue b)
	{
		if (type_ == Type.Integer && b.type_ == Type.Integer)
			value_ = b.value_ switch
			{
				0 => ByZero(this, " / "),
				// The processor refuses the smallest number.
				-1 => -value_,
				_ => value_ / b.value_,
			};
		else
			Set(FloatOf(this, " / ", b) / b.ToFloat());
	}

	/// <summary>The remainder, with the sign of the left side.</summary>
	internal void Surplus(in FormulaValue b)
	{
		if (type_ == Type.Integer && b.type_ == Type.Integer)
			value_ = b.value_ switch
			{
				0 => ByZero(this, " % "),
				-1 => 0,
				_ => value_ % b.value_,
			};
		else
			Set(FloatOf(this, " % ", b) % b.ToFloat());
	}

	internal void Set(Contents value) => (type_, object_) = (Type.Contents, value);

	private static float FloatOf(in FormulaValue a, string operation, in FormulaValue b) =>
		a.IsNumber && b.IsNumber ? a.ToFloat() : throw Invalid(a, operation, b);

	// A table's mistake shouldn't end the game.
	private static long ByZero(in FormulaValue a, string operation)
	{
		Log.Info($"Division by zero: {a.ToString()}{operation}0");
		return 0;
	}

	private static FormulaException Invalid(in FormulaValue a, string operation, in FormulaValue b) =>
		new($"不正な計算が発生しました。{a.ToString()}{operation}{b.ToString()}");

	private readonly FormulaException NotConverted(string type) => new($"{type}型への変換に失敗:{ToString()}");
}

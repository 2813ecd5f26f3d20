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

	// Whole numbers are what conditions compute with, so each operation has them in its caller and all else in a method.

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static bool operator ==(in FormulaValue a, in FormulaValue b) =>
		AreIntegers(a, b) ? a.value_ == b.value_ : AreOthersEqual(a, b);

	public static bool operator !=(in FormulaValue a, in FormulaValue b) => !(a == b);

	/// <summary>False between a number and something else; fails when the left side is no number.</summary>
	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static bool operator >(in FormulaValue a, in FormulaValue b) =>
		AreIntegers(a, b) ? a.value_ > b.value_ : TryCompare(a, " > ", b, out float left, out float right) && left > right;

	/// <summary>False between a number and something else; fails when the left side is no number.</summary>
	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static bool operator <(in FormulaValue a, in FormulaValue b) =>
		AreIntegers(a, b) ? a.value_ < b.value_ : TryCompare(a, " < ", b, out float left, out float right) && left < right;

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static bool operator >=(in FormulaValue a, in FormulaValue b) =>
		AreIntegers(a, b) ? a.value_ >= b.value_ : a > b || a == b;

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static bool operator <=(in FormulaValue a, in FormulaValue b) =>
		AreIntegers(a, b) ? a.value_ <= b.value_ : a < b || a == b;

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public void Set(bool value) => (type_, value_) = (Type.Boolean, Unsafe.BitCast<bool, byte>(value));

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public void Set(long value) => (type_, value_) = (Type.Integer, value);

	public void Set(float value) => (type_, value_) = (Type.Single, BitConverter.SingleToUInt32Bits(value));

	public void Set(string value) => (type_, object_) = (Type.String, value);

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public readonly bool ToBoolean() => type_ <= Type.Integer ? value_ != 0 : ToNumber("boolean") != 0;

	public readonly int ToInt() => type_ <= Type.Integer ? (int)value_ : (int)ToNumber("int");

	public readonly long ToLong() => type_ <= Type.Integer ? value_ : (long)ToNumber("long");

	public readonly float ToFloat() => type_ <= Type.Integer ? value_ : ToNumber("float");

	public override readonly string ToString() => type_ switch
	{
		Type.Boolean => value_ != 0 ? "true" : "false",
		Type.Integer => value_.ToString(),
		Type.Single => ToFloat().ToString("G7"),
		Type.String => (string)object_ ?? "null",
		_ => object_?.ToString() ?? "",
	};

	/// <summary>Are kind and value the same? For <c>==</c> the value is enough.</summary>
	public readonly bool Equals(FormulaValue other) =>
		type_ == other.type_ && (type_ < Type.String ? value_ == other.value_ : Equals(object_, other.object_));

	public override readonly bool Equals(object obj) => obj is FormulaValue other && Equals(other);

	public override readonly int GetHashCode() => HashCode.Combine(type_, type_ < Type.String ? value_ : object_);

	internal void Set(Contents value) => (type_, object_) = (Type.Contents, value);

	/// <summary>Also joins texts.</summary>
	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	internal void Addition(in FormulaValue b)
	{
		if (AreIntegers(this, b))
			value_ += b.value_;
		else
			AddOther(b);
	}

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	internal void Subtract(in FormulaValue b)
	{
		if (AreIntegers(this, b))
			value_ -= b.value_;
		else
			Set(GetLeft(" - ", b) - b.ToFloat());
	}

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	internal void Multiply(in FormulaValue b)
	{
		if (AreIntegers(this, b))
			value_ *= b.value_;
		else
			Set(GetLeft(" * ", b) * b.ToFloat());
	}

	internal void Division(in FormulaValue b)
	{
		if (!AreIntegers(this, b))
			Set(GetLeft(" / ", b) / b.ToFloat());
		else if (b.value_ == 0)
			SetByZero(" / ");
		else
			// The processor refuses to divide the smallest number by -1.
			value_ = b.value_ == -1 ? -value_ : value_ / b.value_;
	}

	/// <summary>The remainder, with the sign of the left side.</summary>
	internal void Surplus(in FormulaValue b)
	{
		if (!AreIntegers(this, b))
			Set(GetLeft(" % ", b) % b.ToFloat());
		else if (b.value_ == 0)
			SetByZero(" % ");
		else
			value_ = b.value_ == -1 ? 0 : value_ % b.value_;
	}

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	private static bool AreIntegers(in FormulaValue a, in FormulaValue b) =>
		a.type_ == Type.Integer && b.type_ == Type.Integer;

	private static bool AreOthersEqual(in FormulaValue a, in FormulaValue b) => (a.type_, b.type_) switch
	{
		(Type.Contents, _) => throw Invalid(a, " == ", b),
		(Type.String, _) => a.ToString() == b.ToString(),
		(_, Type.String or Type.Contents) => false,
		(Type.Boolean, _) or (_, Type.Boolean) => a.ToBoolean() == b.ToBoolean(),
		_ => a.ToFloat() == b.ToFloat(),
	};

	private static bool TryCompare(in FormulaValue a, string operation, in FormulaValue b, out float left, out float right)
	{
		left = a.IsNumber ? a.ToFloat() : throw Invalid(a, operation, b);
		right = b.IsNumber ? b.ToFloat() : 0;
		return b.IsNumber;
	}

	private static FormulaException Invalid(in FormulaValue a, string operation, in FormulaValue b) =>
		new($"不正な計算が発生しました。{a.ToString()}{operation}{b.ToString()}");

	private void AddOther(in FormulaValue b)
	{
		if (type_ == Type.String || (IsNumber && b.type_ == Type.String))
			Set(ToString() + b.ToString());
		else
			Set(GetLeft(" + ", b) + b.ToFloat());
	}

	/// <summary>This side of an operation that only numbers can take part in.</summary>
	private readonly float GetLeft(string operation, in FormulaValue b) =>
		IsNumber && b.IsNumber ? ToFloat() : throw Invalid(this, operation, b);

	/// <summary>A mistake in a table shouldn't end the game.</summary>
	private void SetByZero(string operation)
	{
		Log.Info($"Division by zero: {value_}{operation}0");
		value_ = 0;
	}

	private readonly float ToNumber(string type) => type_ == Type.Single
		? BitConverter.UInt32BitsToSingle((uint)value_)
		: throw new FormulaException($"{type}型への変換に失敗:{ToString()}");
}

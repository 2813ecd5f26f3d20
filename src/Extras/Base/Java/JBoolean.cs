/*
 * Wraps a bool in an object that compares and hashes by its value, with implicit conversions both
 * ways.
 */
namespace java.lang;

/// <summary>A boxed truth value.</summary>
public class JBoolean(bool value)
{
	private readonly bool value_ = value;

	public static implicit operator JBoolean(bool value) => new(value);

	/// <summary>
	/// A null box throws a NullReferenceException here.
	/// </summary>
	public static implicit operator bool(JBoolean value) => value.value_;

	public bool BooleanValue() => value_;

	public override bool Equals(object obj) => obj is JBoolean other && other.value_ == value_;

	public override int GetHashCode() => value_.GetHashCode();

	public override string ToString() => value_.ToString();
}

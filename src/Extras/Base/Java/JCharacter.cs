/*
 * Wraps a char in an object that compares and hashes by its value, beside static tests and case
 * changes for plain chars.
 */
namespace java.lang;

/// <summary>A boxed character.</summary>
public class JCharacter(char value)
{
	public const char MAX_VALUE = char.MaxValue;
	public const char MIN_VALUE = char.MinValue;

	private readonly char value_ = value;

	public static implicit operator JCharacter(char value) => new(value);

	/// <summary>
	/// A null box throws a NullReferenceException.
	/// </summary>
	public static implicit operator char(JCharacter value) => value.value_;

	/// <summary>
	/// Accepts the decimal digits of all scripts in Unicode, not just 0 to 9.
	/// </summary>
	public static bool IsDigit(char c) => char.IsDigit(c);

	public static bool IsLowerCase(char c) => char.IsLower(c);

	public static bool IsUpperCase(char c) => char.IsUpper(c);

	/// <summary>
	/// The invariant culture keeps 'I' to 'i' even under Turkish settings.
	/// </summary>
	public static char ToLowerCase(char c) => char.ToLowerInvariant(c);

	public static char ToUpperCase(char c) => char.ToUpperInvariant(c);

	public char CharValue() => value_;

	public override bool Equals(object obj) => obj is JCharacter other && other.value_ == value_;

	public override int GetHashCode() => value_.GetHashCode();

	public override string ToString() => value_.ToString();
}

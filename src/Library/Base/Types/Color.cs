/*
 * Wraps one packed int and converts freely between it, its four components and a Vector4. The
 * component properties work on the bits through GetByte and SetByte, while building from
 * components or vectors is left to Graphics. There is no empty state: the default value is 0,
 * black with an alpha of 0.
 */
using System;
using System.Numerics;
using java.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A colour, packed from the top byte down as alpha, red, green and blue of 0 to 255.</summary>
public struct Color(int argb) : IEquatable<Color>, ISerializable
{
	private int color_ = argb;

	/// <summary>
	/// Keeps all 32 bits; with an alpha of 128 or more the int is merely negative.
	/// </summary>
	public Color(uint argb)
		: this((int)argb)
	{
	}

	/// <summary>Components beyond 0 to 255 are cut off there.</summary>
	public Color(int r, int g, int b, int a = 255)
		: this(Graphics.GetColorOfRGB(r, g, b, a))
	{
	}

	public Color(Vector4 color)
		: this(Graphics.ColorToArgb(color))
	{
	}

	public int A
	{
		readonly get => GetByte(24);
		// Unlike Set, the component setters keep the low eight bits instead of stopping at 255:
		// 300 becomes 44.
		set => SetByte(24, value);
	}

	public int R
	{
		readonly get => GetByte(16);
		set => SetByte(16, value);
	}

	public int G
	{
		readonly get => GetByte(8);
		set => SetByte(8, value);
	}

	public int B
	{
		readonly get => GetByte(0);
		set => SetByte(0, value);
	}

	public static implicit operator Color(int argb) => new(argb);

	/// <summary>
	/// Needed beside the int conversion because a literal such as 0xFF000000 is a uint in C#.
	/// </summary>
	public static implicit operator Color(uint argb) => new(argb);

	public static implicit operator Color(Vector4 color) => new(color);

	public static implicit operator int(Color color) => color.color_;

	public static implicit operator Vector4(Color color) => color.GetColor();

	/// <summary>Components beyond 0 to 255 are cut off there.</summary>
	public void Set(int r, int g, int b, int a = 255) => color_ = Graphics.GetColorOfRGB(r, g, b, a);

	public readonly int GetArgb() => color_;

	/// <summary>Red, green, blue and alpha of 0 to 1.</summary>
	public readonly Vector4 GetColor() => Graphics.ArgbToColor(color_);

	public readonly bool Equals(Color other) => color_ == other.color_;

	public override readonly bool Equals(object obj) => obj is Color other && Equals(other);

	public override readonly int GetHashCode() => color_;

	public override readonly string ToString() => $"ARGB({A},{R},{G},{B})";

	public readonly void Serialize(OutputStream os) => StreamUtil.WriteInt(os, color_);

	public void Deserialize(InputStream stream) => color_ = StreamUtil.ReadInt(stream);

	/// <summary>
	/// The shift copies the sign bit downwards, and the mask removes those copies: 0x80FF0000
	/// shifted by 24 is 0xFFFFFF80, which leaves 128.
	/// </summary>
	private readonly int GetByte(int shift) => color_ >> shift & 255;

	/// <summary>
	/// Clears the old byte first, then puts the new one in; the mask on the value protects the
	/// neighbouring components.
	/// </summary>
	private void SetByte(int shift, int value) => color_ = color_ & ~(255 << shift) | (value & 255) << shift;
}

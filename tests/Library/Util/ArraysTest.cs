/*
 * Checks how arrays, and values of a type known at run time, are written to a stream and read
 * back. An array is its length followed by its elements, and the element type decides the form of
 * each element. WriteObject puts a presence byte before arrays and registered classes, but not
 * before plain numbers, texts or enums. Custom serializable types have to be registered first, as
 * the tests do with Item and leave undone with Stranger.
 */
using System;
using System.Collections.Generic;
using java.io;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class ArraysTest
{
	/// <summary>
	/// Null elements have a form of their own: a text or inner array gets the length -1, an Item
	/// the presence byte 00. Enums go by number, so the undefined 9 survives.
	/// </summary>
	public static TheoryData<Array, string> Arrays => new()
	{
		{ new[] { 1, 2 }, "000000020000000100000002" },
		{ new[] { true, false }, "000000020100" },
		{ new byte[] { 255 }, "00000001FF" },
		{ new sbyte[] { -2 }, "00000001FE" },
		{ new short[] { -2 }, "00000001FFFE" },
		{ new ushort[] { 65534 }, "00000001FFFE" },
		{ new uint[] { uint.MaxValue }, "00000001FFFFFFFF" },
		{ new[] { -1L }, "00000001FFFFFFFFFFFFFFFF" },
		{ new[] { 1UL }, "000000010000000000000001" },
		{ new[] { 1f }, "000000013F800000" },
		{ new[] { 1.0 }, "000000013FF0000000000000" },
		{ new[] { "a", null }, "000000020000000161FFFFFFFF" },
		{ new FixedFloat[] { 1.25f }, "00000001000000000000007D" },
		{ new[] { Alignment.Right, (Alignment)9 }, "000000020000000300000009" },
		{ new[] { new Size(1, 2) }, "00000001010000000100000002" },
		{ new Item?[] { new() { Value = 5 }, null }, "00000002010500" },
		{ new[] { new[] { 1 }, null }, "000000020000000100000001FFFFFFFF" },
		{ Array.Empty<string>(), "00000000" },
	};

	[Theory]
	[MemberData(nameof(Arrays))]
	public void ArraysComeBack(Array array, string bytes)
	{
		// The rows may run alone or in any order, so each run registers the type again.
		Registration.Add<Item>();
		Assert.Equal(bytes, Bytes.Written(os => StreamUtil.WriteArray(os, array, 4)));
		Assert.Equal(array, StreamUtil.ReadArray(Bytes.Of(bytes), array.GetType(), 4));
		Assert.Equal("01" + bytes, Bytes.Written(os => StreamUtil.WriteObject(os, array, array.GetType())));
		Assert.Equal(array, StreamUtil.ReadObject(Bytes.Of("01" + bytes), array.GetType()));
	}

	[Theory]
	[InlineData(1, "0107", "FF")]
	[InlineData(2, "000107", "FFFF")]
	[InlineData(3, "0000000107", "FFFFFFFF")]
	[InlineData(8, "000000000000000107", "FFFFFFFFFFFFFFFF")]
	public void LengthsHaveTheChosenWidth(int width, string one, string none)
	{
		// Null is a length with its bits all set, in the chosen width.
		Assert.Equal(one, Bytes.Written(os => StreamUtil.WriteArray(os, new byte[] { 7 }, width)));
		Assert.Equal([7], StreamUtil.ReadArray<byte[]>(Bytes.Of(one), width));
		Assert.Equal(none, Bytes.Written(os => StreamUtil.WriteArray(os, null, width)));
		Assert.Null(StreamUtil.ReadArray(Bytes.Of(none), new byte[1], width));
	}

	[Fact]
	public void RefusesALengthBeyondItsWidth()
	{
		// One byte reaches up to 126 (7E). 127 is refused before anything is written, so the
		// stream stays usable.
		Assert.StartsWith("7E", Bytes.Written(os => StreamUtil.WriteArray(os, new byte[126], 1)));
		Assert.Equal("", Bytes.Written(os => Assert.Equal(
			"StreamUtil.WriteArray : out of range 127 >= 127",
			Assert.Throws<ArgumentException>(() => StreamUtil.WriteArray(os, new byte[127], 1)).Message)));
	}

	[Fact]
	public void FillsADestinationAsFarAsBothReach()
	{
		InputStream stream = Bytes.Of("00000003010203" + "00000003040506");
		byte[] five = [9, 9, 9, 9, 9];
		Assert.Same(five, StreamUtil.ReadArray(stream, five, 4));
		Assert.Equal([1, 2, 3, 9, 9], five);
		byte[] two = [9, 9];
		// The third element, 6, has no place in the array but must still be consumed, or the next
		// read would take it for part of a length.
		StreamUtil.ReadArray(stream, two, 4);
		Assert.Equal([4, 5], two);
		// Nothing is left: an older record.
		Assert.Same(two, StreamUtil.ReadArray(stream, two, 4));
		Assert.Null(StreamUtil.ReadArray<byte[]>(stream, 4));
	}

	[Theory]
	[InlineData("7FFFFFFF01", typeof(int[]))]
	[InlineData("7FFFFFFF", typeof(int[][]))]
	[InlineData("7FFFFFFF", typeof(string[]))]
	public void DamagedLengthsEndWithTheData(string bytes, Type type) =>
		Assert.Throws<EOFException>(() => StreamUtil.ReadArray(Bytes.Of(bytes), type, 4));

	[Theory]
	[InlineData(typeof(bool), true, "01")]
	[InlineData(typeof(string), null, "FFFFFFFF")]
	[InlineData(typeof(Alignment), Alignment.Right, "00000003")]
	[InlineData(typeof(int[]), null, "00")]
	[InlineData(typeof(Item), null, "00")]
	public void ValuesTakeTheFormOfTheirDeclaredType(Type type, object? value, string bytes)
	{
		Registration.Add<Item>();
		Assert.Equal(bytes, Bytes.Written(os => StreamUtil.WriteObject(os, value, type)));
		Assert.Equal(value, StreamUtil.ReadObject(Bytes.Of(bytes), type));
	}

	[Theory]
	[InlineData(typeof(char), " : unsupported by System.Char")]
	[InlineData(typeof(List<int>), " : unsupported by System.Collections.Generic.List")]
	[InlineData(typeof(Stranger), "Stranger is not registered")]
	public void RefusesTypesThatCouldNotBeReadAgain(Type type, string message)
	{
		// The type is judged even though the value is null, and before the first byte goes out.
		Assert.Equal("", Bytes.Written(os => Assert.Contains(
			message, Assert.Throws<ArgumentException>(() => StreamUtil.WriteObject(os, null, type)).Message)));
		Assert.Contains(message, Assert.Throws<ArgumentException>(() => StreamUtil.ReadObject(Bytes.Of("00"), type)).Message);
		Array array = Array.CreateInstance(type, 1);
		Assert.Throws<ArgumentException>(() => StreamUtil.WriteArray(new ByteArrayOutputStream(), array, 4));
	}

	[Fact]
	public void WritesNestedNumbersAndNames()
	{
		// The leading byte has the opposite sense to that of WriteObject: 01 means null, 00 that
		// an array follows.
		Assert.Equal("01", Bytes.Written(os => StreamUtil.WriteDoubleIntArray(os, null)));
		Assert.Equal("00000000010000000100000007", Bytes.Written(os => StreamUtil.WriteDoubleIntArray(os, [[7]])));
		// WriteEnum stores the name as a text, where WriteObject stores the number.
		Assert.Equal("00000003546F70", Bytes.Written(os => StreamUtil.WriteEnum(os, Alignment.Top)));
	}

	[Fact]
	public void EmptyValuesAreWrittenAsTheirNumbers()
	{
		// These writers ignore the flag, unlike Serialize, which throws on an empty value. What is
		// read back is therefore present.
		string bytes = Bytes.Written(os => StreamUtil.WriteCylinder(os, new Cylinder(1, 2, 3, 4, 5, true)));
		Assert.Equal("0000000100000002000000030000000400000005", bytes);
		Assert.Equal(new Cylinder(1, 2, 3, 4, 5), StreamUtil.ReadCylinder(Bytes.Of(bytes)));
		Assert.Equal("00000000000000000000000000000000", Bytes.Written(os => StreamUtil.WriteRect(os, Rect.Null)));
	}

	/// <summary>
	/// A record compares by its values, which lets the items read back equal those written.
	/// </summary>
	private sealed record Item : ISerializable
	{
		public byte Value { get; set; }

		public void Serialize(OutputStream os) => StreamUtil.WriteByte(os, Value);

		public void Deserialize(InputStream stream) => Value = StreamUtil.ReadUnsignedByte(stream);
	}

	private sealed class Stranger : ISerializable
	{
		public void Serialize(OutputStream os)
		{
		}

		public void Deserialize(InputStream stream)
		{
		}
	}
}

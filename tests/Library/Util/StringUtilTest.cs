/*
 * Checks the text helpers for splitting, filling slots, joining, padding, reading lines and
 * formatting numbers. They keep to rules of their own where .NET's methods differ, so the expected
 * strings fix the edge cases: blanks, empty pieces, nulls, and widths counted in bytes.
 */
using System;
using System.Text;
using java.io;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class StringUtilTest
{
	private enum Gap
	{
		None = -1,
		First = 0,
		Last = 5,
	}

	[Theory]
	[InlineData(" a ,, b,", false, "a||b|")]
	[InlineData(" a ,, b,", true, "a|b")]
	[InlineData("\u3000a\u3000", false, "\u3000a\u3000")]
	[InlineData("", false, "")]
	public void PiecesLoseTheirBlanks(string text, bool zeroSkip, string pieces) =>
		Assert.Equal(pieces, string.Join('|', StringUtil.Split(text, ",", zeroSkip)));

	[Theory]
	[InlineData(@"a\,b,c", "a,b|c")]
	[InlineData(@"a\\,b", @"a\|b")]
	[InlineData(@"a\\\,b", @"a\,b")]
	[InlineData(@"\,\,", ",,")]
	[InlineData(@"a\tb,\q\", "a\tb|")]
	public void ABackslashKeepsASeparatorFromSplitting(string text, string pieces) =>
		Assert.Equal(pieces, string.Join('|', StringUtil.Split(text, ",", false, false, true)));

	[Fact]
	public void SlotsAreFilled()
	{
		// The values are separated by tabs, and a slot may be used more than once.
		Assert.Equal("1日と2時間と1日", StringUtil.Replace("<0>日と<1>時間と<0>日", "1\t2"));
		Assert.Equal("<0>", StringUtil.Replace("<0>", null));
		// Replaced text is not searched again, or this would not end.
		Assert.Equal("aaaaaa", StringUtil.Replace("aaa", "a", "aa"));
		Assert.Null(StringUtil.Replace(null, "a", "b"));
	}

	[Fact]
	public void JoiningFlattensArrays()
	{
		// A null counts as an empty piece, but no separator is written while the text is still
		// empty, so the leading null leaves no trace. Text already in a builder gets one before
		// the first piece.
		Assert.Equal("a,,b", StringUtil.Join(",", null, "a", null, "b"));
		Assert.Equal("a,1,2,c", StringUtil.Join(",", "a", new object[] { new[] { 1, 2 }, "c" }));
		StringBuilder text = new("x");
		StringUtil.Join(text, ",", "y");
		Assert.Equal("x,y", text.ToString());
	}

	[Theory]
	[InlineData("5", 3, ' ', false, "  5")]
	[InlineData("5", 3, '0', true, "500")]
	[InlineData("あ", 5, ' ', false, "  あ")]
	[InlineData("1234", 3, ' ', false, "1234")]
	[InlineData("5", 5, 'あ', false, "ああ5")]
	public void PaddingCountsBytes(string text, int length, char padding, bool left, string padded) =>
		Assert.Equal(padded, StringUtil.FormatString(text, length, padding, left));

	[Fact]
	public void LinesAreReadAsTheyAre()
	{
		byte[] file = [.. Encoding.UTF8.Preamble, .. " a\r\n\nb\n"u8];
		// The byte order mark is removed, but carriage returns and blanks stay. The last line
		// break leaves an empty line behind it unless empty lines are skipped.
		Assert.Equal([" a\r", "", "b", ""], StringUtil.LoadStringArray(new ByteArrayInputStream(file)));
		Assert.Equal([" a\r", "b"], StringUtil.LoadStringArray(new ByteArrayInputStream(file), true));

		JarWriter jar = new();
		jar.Add("a.txt", file);
		using JarInflater archive = new(jar.ToByteArray());
		Assert.Equal([" a\r", "b"], StringUtil.LoadStringArray(archive, "a.txt", true));
		Assert.Null(StringUtil.LoadStringArray(archive, "b.txt"));
	}

	[Theory]
	[InlineData(1.5, 3, 2, "  1.50")]
	[InlineData(12.345, 3, 2, " 12.34")]
	[InlineData(0.05, 3, 2, "  0.05")]
	[InlineData(3.999, 3, 0, "  3")]
	[InlineData(-0.5, 3, 2, " -0.50")]
	[InlineData(-1.25, 3, 1, " -1.2")]
	public void NumbersAreCutToTheirDecimals(double number, int figures, int decimals, string text) =>
		Assert.Equal(text, number.ToString(figures, decimals));

	[Fact]
	public void SmallHelpers()
	{
		Assert.Equal("Ａ ～あ", StringUtil.ToWideString("A ~あ"));
		Assert.Equal([1, -2], StringUtil.SplitIntegers("1, ,-2", ","));
		// The length is the highest value plus one, 5 + 1, so that values can serve as indexes;
		// gaps count and -1 does not.
		Assert.Equal(6, EnumArray.GetLength(typeof(Gap)));
		Assert.Throws<FormatException>(() => StringUtil.SplitIntegers("1,x", ","));
	}
}

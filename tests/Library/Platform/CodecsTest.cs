/*
 * Checks the text and byte forms that pass between the game and a plug-in: escaped lists, binary
 * records, extras, painted pixels and options of notifications. Most tests compare an encoded
 * value with its exact form or read it back. Damaged input has to end in an exception and not in a
 * partial result.
 */
using System;
using System.IO;
using System.Linq;
using Xunit;
using zorva.vessa.native;
using zorva.vessa.system.notification.ui;
using zorva.vessa.ui;
using StringUtil = zorva.vessa.native.util.StringUtil;

namespace Library.Tests.Platform;

/// <summary>The forms in which things travel to and from a plug-in.</summary>
public sealed class CodecsTest : ApplicationTest
{
	/// <summary>
	/// Each field is a name after its length, a byte for the kind, and the value. Kind 0 is a
	/// number, 1 a text and 2 bytes, both after their length, and 3 is null without a value. The
	/// four fields take 11 + 16 + 15 + 9 = 51 bytes, or 0x33.
	/// </summary>
	private const string RECORD =
		"0000000269640000000005" + "000000046E616D650100000003616263" + "0000000469636F6E02000000020102" + "000000046D656D6F03";

	[Fact]
	public void ListsOfTextsAreOneText()
	{
		string?[] texts = ["a,b", "", null, "\"", "\\", "&@,"];
		// Null is nothing between two commas, while an empty text is a pair of quotes. Backslash,
		// comma, & and @ get a backslash; a quote doesn't.
		Assert.Equal("\"a\\,b\",\"\",,\"\"\",\"\\\\\",\"\\&\\@\\,\"", StringUtil.GetString(texts!));
		Assert.Equal(texts, StringUtil.GetStrArray(StringUtil.GetString(texts!)));
		Assert.Null(Assert.Single(StringUtil.GetStrArray("")));
		// Here & parts the rows and a comma the cells, so "b" and "c" share the middle row.
		Assert.Equal(
			["a", "b c", "d"],
			StringUtil.GetStrArray2("\"a\"&\"b\",\"c\"&\"d\"").Select(row => string.Join(' ', row)));
	}

	[Fact]
	public void ARecordIsBytes()
	{
		byte[] record = ZorvaPlugin.PackRecords([new("id", 5), new("name", "abc"), new("icon", new byte[] { 1, 2 }), new("memo", null)]);
		Assert.Equal(RECORD, Convert.ToHexString(record));
		// A long has no kind of its own.
		Assert.ThrowsAny<ArgumentException>(() => ZorvaPlugin.InsertSQL("club", [new("id", 5L)]));
	}

	/// <summary>
	/// Each record follows its length in bytes. 0x34 promises one byte more than RECORD has, 7 ends
	/// inside a number, and FFFFFFFF is negative.
	/// </summary>
	[Theory]
	[InlineData("", "")]
	[InlineData("00000033" + RECORD + "00000000", "{id=5 name=abc icon=0102 memo=}{}")]
	[InlineData("0000000C 000000016107 000000016203", "{b=}")] // A kind that nobody knows.
	[InlineData("00000014 00000001610000000005 000000016102FFFFFFFF", "{a=}")] // The later of two, without bytes.
	[InlineData("00000034" + RECORD, null)]
	[InlineData("00000007 00000001610000", null)]
	[InlineData("FFFFFFFF", null)]
	public void AReplyIsRecords(string reply, string? expected)
	{
		if (expected == null)
			Assert.True(Record.Exception(Read) is IOException or InvalidDataException);
		else
			Assert.Equal(expected, Read());

		string Read() => string.Concat(ZorvaPlugin.UnpackRecords(FromHex(reply)).Select(record =>
			$"{{{string.Join(' ', record.Select(field => $"{field.Key}={Show(field.Value)}"))}}}"));

		static object Show(object value) => value is byte[] bytes ? Convert.ToHexString(bytes) : value;
	}

	/// <summary>
	/// The name is trimmed but the value isn't, and only the first = parts them. A part without =
	/// counts as missing.
	/// </summary>
	[Theory]
	[InlineData("source=a&medium=b", "medium", "b")]
	[InlineData(" source = a=1 &medium=b", "source", " a=1 ")]
	[InlineData("source=a&", "medium", null)]
	[InlineData("a=1&b", "b", null)]
	public void AReferrerHasParts(string referrer, string key, string? value) =>
		Assert.Equal(value, ZorvaPlugin.GetReferrerValue(referrer, key));

	[Fact]
	public void ABundleReadsTheExtrasOfAResult()
	{
		string text = ZorvaPlugin.PackExtras([["code", "12"], ["msg", "a\", b = c"]]);
		Assert.Equal("code = \"12\"  , msg = \"a\\\", b = c\" ", text);
		Assert.Equal("a\", b = c", new Bundle(text).GetString("msg"));
		Assert.Equal("", ZorvaPlugin.PackExtras(null));
		// A backslash at the end would escape the closing quote and draw the next extra into this
		// value.
		Assert.Throws<ArgumentException>(() => ZorvaPlugin.SetResult(0, [["folder", "a\\"], ["code", "1"]]));
	}

	[Fact]
	public void APaintedTextIsPixelsFromTheTop()
	{
		using Image image = ZorvaPlugin.MakeFontTexture(FromHex("00000001 00000002 FFFF0000 8000FF00"));
		// Width and height come first, then one ARGB number for each pixel, row by row.
		Assert.Equal((1, 2), (image.GetWidth(), image.GetHeight()));
		Assert.Equal([0xFFFF0000, 0x8000FF00], image.Picture.Pixels.Select(pixel => (uint)pixel));
		Assert.Null(ZorvaPlugin.MakeFontTexture([]));
		// 0x8000 * 0x8000 pixels of four bytes are 2^32 bytes, which is 0 in 32 bits, so a size
		// computed that way would seem to fit.
		Assert.Throws<InvalidDataException>(() => ZorvaPlugin.MakeFontTexture(FromHex("00008000 00008000 FFFF0000")));
	}

	/// <summary>
	/// A level counts only as a word of its own. Without one, the option gets 0 and the push
	/// message 1.
	/// </summary>
	[Theory]
	[InlineData("x", "@id 5 @level 0 x", "@id 5@text Hi @level 1 x")]
	[InlineData("@level 2 x", "@id 5 @level 2 x", "@id 5@text Hi @level 2 x")]
	[InlineData("x @level 2", "@id 5 x @level 2", "@id 5@text Hi x @level 2")]
	[InlineData("x@level 2", "@id 5 @level 0 x@level 2", "@id 5@text Hi @level 1 x@level 2")]
	public void EveryMessageSaysHowImportantItIs(string field, string option, string push) =>
		Assert.Equal((option, push), (NotifyManager.GetOption(5, field), NotifyManager.GetPushMessage(5, "Hi", field)));

	/// <summary>
	/// A setting without marks holds for all languages. With marks, a language that isn't listed
	/// gets an empty id.
	/// </summary>
	[Theory]
	[InlineData("one for all", "one for all")]
	[InlineData("@en first @ja  second@ko third", "second")]
	[InlineData("@en first", "")]
	public void EachLanguageMayHaveItsOwnAdverts(string setting, string id) => Assert.Equal(id, AdMobPlugin.GetAdUnitId(setting));

	private static byte[] FromHex(string bytes) => Convert.FromHexString(bytes.Replace(" ", ""));
}

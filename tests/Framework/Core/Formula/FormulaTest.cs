/*
 * Follows formulas from their text to a value: Shop.Parse turns the text into a FormulaData with
 * operands before operators, Shop.Calculate runs it, and Pack and UnPack carry it through Base64.
 * Shop supplies the properties the texts name and logs each read and call by property id, so order
 * and number of accesses can be compared. The constructor opens the shop anew, which sets Money to
 * 100, empties the log and leaves soap with the id 1. Errors are compared by their whole message,
 * because it tells the writer of a script where the mistake is.
 */
using System;
using System.IO;
using java.io;
using Xunit;
using zorva.common.cfg;
using zorva.framework.formula;
using zorva.framework.util;
using zorva.vessa.ui;

namespace Framework.Tests.Core;

public class FormulaTest
{
	public FormulaTest() => Shop.Open();

	/// <summary>
	/// An expected text is the element list in postfix order. A leading minus becomes 0 - x, a line
	/// break becomes &amp;&amp;, and "Money += 1" reads Money before assigning it. A % with no
	/// operand after it is a percentage, so Money＋10% is Money + Money * 10 / 100, while 7 % 2 is a
	/// remainder. Arguments print as a bare $ without their index, and names of goods turn into
	/// ids.
	/// </summary>
	[Theory]
	[InlineData("  ", "")]
	[InlineData("1+2*3", "1 2 3 * +")]
	[InlineData("(1+2)*3", "1 2 + 3 *")]
	[InlineData("8-2-1", "8 2 - 1 -")]
	[InlineData("1=2=3", "1 2 = 3 =")]
	[InlineData("!$0==1", "$ ! 1 ==")]
	[InlineData("!($0==1)", "$ 1 == !")]
	[InlineData("!!$0", "$ ! !")]
	[InlineData("Money+=1", "Money Money 1 + =")]
	[InlineData("-3*2", "0 3 - 2 *")]
	[InlineData("Money＋10%", "Money Money 10 * 100 / +")]
	[InlineData("Moneyの20%", "Money 20 * 100 /")]
	[InlineData("7 % 2 ×3÷1", "7 2 % 3 * 1 /")]
	[InlineData("$0=>1\n$1<>2", "$ 1 >= $ 2 != &&")]
	[InlineData("(1)AND(2)OR(3)", "1 2 && 3 ||")]
	[InlineData("2147483648 > 0x10", "2147483648 16 >")]
	[InlineData("1.5 + 1e3 + 5f", "1.5 1000 + 5 +")]
	[InlineData("TRUE == \"a b\"", "true \"ab\" ==")]
	[InlineData("sold(1)", "Sold(1)")]
	[InlineData("[Give]soap,$0*2", "Give(1,$ 2 *)")]
	[InlineData("[Say]a,b(c)", "Say(\"a\",\"b(c)\")")]
	[InlineData("@Say", "Say")]
	[InlineData("Size(large)", "Size(3000000000)")]
	[InlineData("Money) >= 1", "Money 1 >=")]
	public void ATextBecomesOperandsBeforeTheirOperators(string text, string expected) =>
		Assert.Equal(expected, Shop.Parse(text).ToString());

	[Theory]
	[InlineData("x", "数式の解析に失敗 : x By x")]
	[InlineData("+5", "数式の解析に失敗 :  By +5")]
	[InlineData("1 &", "数式の解析に失敗 : & By 1&")]
	[InlineData("Money==Sold(1)+10%\nMoney==1", "数式の解析に失敗 : %&& By Money==Sold(1)+10%&&Money==1")]
	[InlineData("1 == \"a", "数式の解析に失敗 : \"a By 1==\"a")]
	[InlineData("Sold(1", "数式の解析に失敗 : Sold(1 By Sold(1")]
	[InlineData("Sold(1)(2)", "数式の解析に失敗 : Sold(1)(2) By Sold(1)(2)")]
	[InlineData("Sold", "プロパティ引数の数が足りません : 0/1 By Sold")]
	[InlineData("[Give]soap", "プロパティ引数の数が足りません : 1/2 By @Give(soap)")]
	[InlineData("[Money]1,000", "プロパティ引数の数が多すぎます : 2/1 By @Money(1,000)")]
	[InlineData("[お客の数]1,2", "プロパティ引数の数が多すぎます : 2/1 By @お客の数(1,2)")]
	[InlineData("Money(1)", "プロパティ引数の数が多すぎます : 1/0 By Money(1)")]
	[InlineData("@Say && 1", "動作には値がありません : @Say&&1")]
	[InlineData("[Money]@Guest", "動作には値がありません : @Guest")]
	[InlineData("Sold(true)", "プロパティ引数が数値じゃありません : true")]
	[InlineData("[Money]", "プロパティ引数が数値じゃありません : ")]
	[InlineData("Size(1)", "プロパティ引数の解析に失敗しました : 1")]
	[InlineData("[Weather]1", "プロパティの実行に失敗しました : 11")]
	[InlineData("Money > 1 && Close(1)", "プロパティの取得に失敗しました : 12")]
	[InlineData("[Give]bread,1", "GoodsData に\"bread\"と一致するデータが見つかりません。")]
	public void AMistakeIsToldWithItsPlace(string text, string message) =>
		Assert.Equal(message, Assert.ThrowsAny<Exception>(() => Shop.Parse(text)).Message);

	/// <summary>
	/// Whole numbers divide towards zero, and dividing by 0 gives 0 instead of an error. The lowest
	/// long is written as -9223372036854775807-1, as its positive counterpart doesn't fit a long.
	/// For == the left operand decides: "5"==5 is true and 5=="5" false. With one argument given,
	/// $3 reads as 0, so 21*2+0 = 42. Nested(4) is 4+4*2 = 12, and with Sold(3) that makes 15.
	/// </summary>
	[Theory]
	[InlineData("", "false")]
	[InlineData("7/2", "3")]
	[InlineData("-7/2", "-3")]
	[InlineData("-7%2", "-1")]
	[InlineData("7/2.0", "3.5")]
	[InlineData("7.5%2", "1.5")]
	[InlineData("7/0", "0")]
	[InlineData("7%0", "0")]
	[InlineData("(-9223372036854775807-1)/-1", "-9223372036854775808")]
	[InlineData("(-9223372036854775807-1)%-1", "0")]
	[InlineData("0.1+0.2", "0.3")]
	[InlineData("\"abc\"+1", "abc1")]
	[InlineData("1+\"abc\"", "1abc")]
	[InlineData("\"a\"+true", "atrue")]
	[InlineData("\"5\"==5", "true")]
	[InlineData("5==\"5\"", "false")]
	[InlineData("1==1.0", "true")]
	[InlineData("2==true", "true")]
	[InlineData("1>true", "false")]
	[InlineData("1>=true", "true")]
	[InlineData("2.5>2 && 2<=2.0 && !(2<2)", "true")]
	[InlineData("0 || 0.5", "true")]
	[InlineData("$0*2+$3", "42")]
	[InlineData("Sold(3)+Nested(4)", "15")]
	[InlineData("Guest+\"!\"", "Ann!")]
	public void ValuesCombine(string text, string expected) =>
		Assert.Equal(expected, Shop.Calculate(text, new Shop.Guest { Name = "Ann" }, [21]).ToString());

	/// <summary>
	/// These texts parse and fail when they are computed. The number at the end of the last two
	/// messages is the property's id in Shop.
	/// </summary>
	[Theory]
	[InlineData("true+1", "不正な計算が発生しました。true + 1")]
	[InlineData("\"a\">\"b\"", "不正な計算が発生しました。a > b")]
	[InlineData("1*\"b\"", "不正な計算が発生しました。1 * b")]
	[InlineData("\"a\" || 1", "boolean型への変換に失敗:a")]
	[InlineData("@Guest", "プロパティの実行に失敗しました : 6")]
	[InlineData("Say", "プロパティの取得に失敗しました : 4")]
	public void SomeValuesDont(string text, string message) =>
		Assert.Equal(message, Assert.Throws<FormulaException>(() => Shop.Calculate(text)).Message);

	[Fact]
	public void AnElementKeepsWhatItHasRoomFor()
	{
		(ContentsInt whole, ContentsLong large) = (new(ContentsType.Integer, 0), new(ContentsType.Long, 0));
		// 4294967297 is 2^32 + 1, so an element with room for an int keeps the low 32 bits, which
		// are 1.
		whole.Set(4294967297);
		large.Set(4294967297);
		Assert.Equal((1, 4294967297, 1), (whole.Value, large.Value, large.ToInt()));
		// Fractions are cut off towards zero: -2.9 becomes -2, not -3.
		whole.Set(-2.9f);
		large.Set(-2.9f);
		Assert.Equal((-2, -2), (whole.Value, large.Value));
	}

	[Fact]
	public void BothSidesAreReadAndAnAssignmentIsACall()
	{
		Assert.True(Shop.Calculate("Sold(1) || Sold(0)"));
		// The left side is already true, and Sold(0) is read nevertheless. Scripts may count on
		// both reads taking place.
		Assert.Equal(["2", "2"], Shop.Log);
		Assert.Equal(105, Shop.Calculate("Money += 5").ToInt());
		// After the two earlier entries Money is read as 1, set by 1(105) and read again. The
		// value of an assignment is thus what the property says afterwards, not the number that
		// was assigned.
		Assert.Equal(["2", "2", "1", "1(105)", "1"], Shop.Log);
	}

	[Fact]
	public void ACompiledExpressionComesBackFromItsPackedText()
	{
		// Compares the packed text itself, so a changed format shows up even when Pack and UnPack
		// still agree with each other.
		Assert.Equal("AQIAAAAB/w==", Shop.Parse("1").Pack());
		// Holds a fraction, a number beyond int, an argument, a property with and one without
		// arguments, a boolean and texts, so that different kinds of element make the trip.
		FormulaData source = Shop.Parse("Sold(2.5*3000000000-$1)+Money == true || \"a\"+Guest != \"b\"");
		FormulaData data = new();
		data.UnPack(source.Pack());
		Assert.Equal(source.ToString(), data.ToString());
	}

	/// <summary>Loading a game replaces the texts that were registered, and gives their numbers to others.</summary>
	[Fact]
	public void ATextStaysItself()
	{
		// A text element holds a number in TextTable, not the text. That number means nothing once
		// another game's table has been loaded.
		FormulaData data = Shop.Parse("\"soap\"");
		data.UnPack(data.Pack());
		Assert.Equal("soap", TextTable.Get(data.Contents[0].ToInt()));
		using ByteArrayInputStream otherGame = new([]);
		TextTable.Deserialize(otherGame);
		TextTable.Regist("bread");
		// Calculating has to bring "soap" back into the table and renew the number in the element,
		// or it could show another text such as "bread".
		Assert.Equal("soap", Shop.Calculate(data).ToString());
		Assert.Equal("soap", TextTable.Get(data.Contents[0].ToInt()));
	}

	/// <summary>Each is the packed text of an expression with a wrong byte.</summary>
	[Theory]
	[InlineData("no Base64!")]
	[InlineData("")]
	[InlineData("/wIAAAAB/w==")]
	[InlineData("AQkAAAAB/w==")]
	[InlineData("AQAJ/w==")]
	[InlineData("AgIAAAAB/wAO/gA=")]
	[InlineData("AQIAAA==")]
	public void ADamagedExpressionIsRefused(string packed) =>
		Assert.True(Record.Exception(() => new FormulaData().UnPack(packed)) is InvalidDataException or EOFException);

	[Fact]
	public void WhatCouldNotBeReadAgainIsNotPacked()
	{
		// The first has 65 numbers and 64 operators, together 129 elements; the second uses
		// argument 128; the third has 128 arguments, as 127 commas separate them.
		foreach (string text in new[] { "1" + string.Concat(System.Linq.Enumerable.Repeat("+1", 64)), "$128", "[Say]" + new string(',', 127) })
			Assert.Throws<FormulaException>(() => Shop.Parse(text).Pack());
	}

	[Fact]
	public void ComputingAllocatesNothing()
	{
		FormulaData data = Shop.Parse("$0*3+$1-2 > $2 && ($3+$1*2 >= 10 || Sold($0) == 1.5)");
		int[] arguments = [4, 5, 1, 7];
		// The log would otherwise allocate when it grows, and that would be counted as the
		// formula's doing.
		Shop.Log.EnsureCapacity(10);
		// A first run gets one-time work out of the way before the measuring. The arguments stand
		// in an array of their own for the same reason.
		Shop.Calculate(data, arguments);
		Assert.Equal(0, Allocated.By(() => Shop.Calculate(data, arguments)));
	}

	[Fact]
	public void ADeveloperSeesEveryStep()
	{
		(TextWriter errors, StringWriter log) = (Console.Error, new StringWriter());
		// The steps are written to the error console. It and the script switch are static, hence
		// the finally.
		Console.SetError(log);
		(Debug.Script, Config.PRINT) = (true, true);
		try
		{
			Assert.Equal(5, Shop.Calculate("Money = 5 + Sold(3)*(2 - 2)").ToInt());
		}
		finally
		{
			Console.SetError(errors);
			Debug.Script = false;
		}
		// The number in brackets is the place on the stack that receives the result: Money is at
		// 0, 5 at 1, Sold(3) at 2, so 2 - 2 lands at 3. Sold is read when the multiplication needs
		// it, after that subtraction.
		Assert.Equal(
			" [3] = 2 - 2| Get Sold(3) -> 3| [2] = 3 * 0| [1] = 5 + 0| Call Money| Get Money -> 5|",
			log.ToString().ReplaceLineEndings("|"));
	}
}

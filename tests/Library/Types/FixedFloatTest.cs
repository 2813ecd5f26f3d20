/*
 * Pins down a number that is stored as a count of hundredths in a long. The tests reach that count
 * through Value or through the text with its two decimals, after parsing, conversion, arithmetic
 * or setting a part. Surplus decimals are cut towards zero, so a change in rounding shows up in
 * the last digit.
 */
using System;
using Xunit;
using zorva.vessa.type;

namespace Library.Tests.Types;

public class FixedFloatTest
{
	[Theory]
	[InlineData("3", 300, "3.00")]
	[InlineData("-2.25", -225, "-2.25")]
	[InlineData("-0.25", -25, "-0.25")]
	[InlineData("-0.05", -5, "-0.05")]
	[InlineData("0.07", 7, "0.07")]
	[InlineData("123.45", 12345, "123.45")]
	[InlineData("1.25.9", 125, "1.25")]
	[InlineData("1.5", 150, "1.50")]
	[InlineData("1.129", 112, "1.12")]
	public void ReadsAndWritesTexts(string text, long hundredths, string written)
	{
		// A third part, as in 1.25.9, is ignored, and -0.05 has to keep its sign although its
		// whole part reads as 0.
		FixedFloat value = FixedFloat.Parse(text);
		Assert.Equal(hundredths, value.Value);
		Assert.Equal(written, value.ToString());
	}

	/// <summary>
	/// 3000000000 exceeds an int while its hundredths would fit into a long, so the whole part sets
	/// the limit.
	/// </summary>
	[Theory]
	[InlineData("1.", typeof(FormatException))]
	[InlineData(".5", typeof(FormatException))]
	[InlineData("x", typeof(FormatException))]
	[InlineData("1.-5", typeof(FormatException))]
	[InlineData("3000000000", typeof(OverflowException))]
	[InlineData(null, typeof(ArgumentNullException))]
	public void RefusesOtherTexts(string? text, Type error)
	{
		Assert.Throws(error, () => FixedFloat.Parse(text));
		Assert.False(FixedFloat.TryParse(text, out FixedFloat result));
		Assert.Equal(0, result.Value);
	}

	[Fact]
	public void IsMadeFromPlainNumbers()
	{
		Assert.Equal(199, new FixedFloat(1.999f).Value);
		Assert.Equal(105, new FixedFloat(1, 5).Value);
		// The second number counts hundredths and keeps its last two digits: 150 leaves 50 and
		// doesn't raise the 1.
		Assert.Equal(150, new FixedFloat(1, 150).Value);
		Assert.Equal(-25, new FixedFloat(0, -25).Value);
		Assert.Equal(-225, new FixedFloat(-2, 25).Value);
		FixedFloat implicitly = -2.5f;
		Assert.Equal(-250, implicitly.Value);
		// 0.29 * 100 is just below 29 in floats.
		implicitly = 0.29f;
		Assert.Equal(29, implicitly.Value);
	}

	[Fact]
	public void CalculatesWithTwoDecimals()
	{
		FixedFloat a = new(1.5f);
		Assert.Equal("2.25", (a * a).ToString());
		Assert.Equal("0.33", (new FixedFloat(1) / new FixedFloat(3)).ToString());
		Assert.Equal("-0.33", (new FixedFloat(-1) / new FixedFloat(3)).ToString());
		Assert.Equal("0.66", (new FixedFloat(2) / 3).ToString());
		Assert.Equal("3.00", (a * 2).ToString());
		Assert.Equal("3.50", (a + 2L).ToString());
		Assert.Equal("1.00", (a + -0.5f).ToString());
		Assert.Equal("2.00", (a - -0.5f).ToString());
		Assert.Equal("0.75", (a * 0.5f).ToString());
		FixedFloat step = new(-0.5f);
		// A step is a whole unit: -50 hundredths become 50.
		step++;
		Assert.Equal("0.50", step.ToString());
	}

	[Fact]
	public void TakesTheKindOfAPlainNumberOnItsLeft()
	{
		FixedFloat a = new(1.5f);
		Assert.Equal<object>(3, 2 * a);
		Assert.Equal<object>(9, 7 + FixedFloat.Parse("2.99"));
		Assert.Equal<object>(2, 3 / a);
		// Here 1.50 is cut to 1 before subtracting, as cutting the exact 1.5 would give 1. The int
		// product above is cut afterwards: 2 * 1.50 is 3, not 2.
		Assert.Equal<object>(2L, 3L - a);
		Assert.Equal<object>(2f, 3f / a);
		Assert.Equal<object>(4.5f, 3f + a);
	}

	[Fact]
	public void ComparesWithPlainNumbers()
	{
		FixedFloat one = new(1);
		// Equality cuts the float off, the order doesn't.
		Assert.True(one == 1.009f && one < 1.009f);
		Assert.True(one == 1 && one <= 1L && one > 0 && one != 2);
		Assert.True(one < float.PositiveInfinity && !(one < float.NaN) && !(one >= float.NaN));
		Assert.True(one.Equals(1) && one.Equals(1L) && one.Equals(1f) && one.Equals((object)one) && !one.Equals(null));
		Assert.Equal((0, 0), (one.CompareTo(null), one.CompareTo("2")));
		Assert.Equal((1, -1, -1), (one.CompareTo(0), one.CompareTo((object)1.009f), one.CompareTo((object)new FixedFloat(2))));
	}

	/// <summary>
	/// Value comes first because the setter builds on it. The new decimals bring their own sign and
	/// may carry: 300 + 150 is 450, and -325 with 7 turns positive.
	/// </summary>
	[Theory]
	[InlineData(325, 7, 307)]
	[InlineData(325, 150, 450)]
	[InlineData(325, -7, -307)]
	[InlineData(-325, 7, 307)]
	public void ItsDecimalsCanBeSet(long value, int decimals, long result) =>
		Assert.Equal(result, new FixedFloat { Value = value, Decimal = decimals }.Value);

	/// <summary>
	/// The sign comes from the new units, and 0 counts as positive, so -125 becomes 25.
	/// </summary>
	[Theory]
	[InlineData(-125, 0, 25)]
	[InlineData(125, -3, -325)]
	public void ItsWholeUnitsCanBeSet(long value, int units, long result) =>
		Assert.Equal(result, new FixedFloat { Value = value, Integer = units }.Value);
}

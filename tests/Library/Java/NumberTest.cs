/*
 * Pins down where the number classes of java.lang and java.util part from what Java or .NET would
 * lead one to expect. Parsing and writing know fewer radixes than they accept, some limits throw
 * and others pass silently, and JRandom has to give the same numbers for a seed again and again.
 * The tests call static methods or fresh objects, except for the static JRandom.fix, which one of
 * them sets and clears.
 */
using System;
using System.Linq;
using java.lang;
using java.util;
using Xunit;

namespace Library.Tests.Java;

public class NumberTest
{
	/// <summary>
	/// A radix other than 16 reads decimal: "10" with radix 8 is 10. Sixteen takes the digits as
	/// the bits of an int, so FFFFFFFF is -1.
	/// </summary>
	[Theory]
	[InlineData(" -12 ", 10, -12)]
	[InlineData("+7", 36, 7)]
	[InlineData("10", 8, 10)]
	[InlineData("ff", 16, 255)]
	[InlineData("FFFFFFFF", 16, -1)]
	public void ReadsDecimalAndHexadecimal(string text, int radix, int number) =>
		Assert.Equal(number, JInteger.ParseInt(text, radix));

	/// <summary>
	/// Blanks around the number are allowed in decimal but not in hexadecimal, and neither takes a
	/// prefix or a comma.
	/// </summary>
	[Theory]
	[InlineData("1.5", 10)]
	[InlineData("1,000", 10)]
	[InlineData("", 10)]
	[InlineData("0x1F", 16)]
	[InlineData(" 1F", 16)]
	public void RefusesWhatIsNoWholeNumber(string text, int radix) =>
		Assert.Throws<FormatException>(() => JInteger.ParseInt(text, radix));

	[Fact]
	public void RefusesWhatIsTooLarge()
	{
		Assert.Throws<OverflowException>(() => JInteger.ParseInt("2147483648"));
		// 0x100 is 256 and needs nine bits, while ff fits into eight and becomes -1.
		Assert.Throws<OverflowException>(() => JByte.ParseByte("100", 16));
		Assert.Equal(-1, JByte.ParseByte("ff", 16));
		Assert.Equal(-1, JShort.ParseShort("ffff", 16));
		// Too large a number throws instead of becoming infinite, though the word Infinity is
		// accepted. Commas and blanks are allowed here, unlike in whole numbers.
		Assert.Throws<OverflowException>(() => JDouble.ParseDouble("-1e400"));
		Assert.Throws<OverflowException>(() => JFloat.ParseFloat("1e40"));
		Assert.Equal(float.PositiveInfinity, JFloat.ParseFloat("Infinity"));
		Assert.Equal(1234.5, JDouble.ParseDouble(" 1,234.5 "));
	}

	[Fact]
	public void WritesHexadecimalForEveryRadix()
	{
		Assert.Equal("ff", JInteger.ToString(255, 10));
		// The radix is ignored and a minus put before the magnitude. int.MinValue is the edge, as
		// its magnitude doesn't fit an int.
		Assert.Equal("-ff", JInteger.ToString(-255, 2));
		Assert.Equal("-80000000", JInteger.ToString(int.MinValue, 16));
		Assert.Equal("-8000000000000000", JLong.ToString(long.MinValue, 16));
		Assert.Equal(new string('1', 32), JInteger.ToBinaryString(-1));
		// Here the bits are written without a sign: 32 of them give a 3 and ten 7s.
		Assert.Equal("37777777777", JInteger.ToOctalString(-1));
		Assert.Equal("0", JInteger.ToHexString(0));
	}

	[Fact]
	public void BoxesEqualTheirOwnKind()
	{
		Assert.Equal(new JInteger(5), new JInteger(5));
		Assert.False(new JInteger(5).Equals(new JLong(5)));
		Assert.Equal(new JCharacter('a'), new JCharacter('a'));
		// The two zeros are equal and NaN isn't even equal to itself, the reverse of Java's Double
		// and Float.
		Assert.Equal(new JDouble(0.0), new JDouble(-0.0));
		JFloat none = JFloat.NaN;
		Assert.False(none.Equals(none));
	}

	[Fact]
	public void LimitsFollowTheirOwnRules()
	{
		// With the limits swapped the lower one, 10, wins, where Math.Clamp would throw.
		Assert.Equal(10, JMath.Clamp(5, 10, 0));
		Assert.Equal(double.NaN, JMath.Clamp(double.NaN, 0, 1));
		// Comparing with NaN is false, so the second argument is the result both times: the order
		// matters.
		Assert.Equal(1.0, JMath.Max(double.NaN, 1));
		Assert.Equal(double.NaN, JMath.Max(1, double.NaN));
		// Has no positive counterpart in an int and comes back unchanged, where Math.Abs would
		// throw.
		Assert.Equal(int.MinValue, JMath.Abs(int.MinValue));
	}

	/// <summary>
	/// The upper 32 bits of a seed and its sign make no difference: 1L &lt;&lt; 32 draws like 0,
	/// and -42 like 42.
	/// </summary>
	[Theory]
	[InlineData(0, 1976681210, 551155468, 2145952487)]
	[InlineData(1L << 32, 1976681210, 551155468, 2145952487)]
	[InlineData(42, 1436392141, 452123292, 156182454)]
	[InlineData(-42, 1436392141, 452123292, 156182454)]
	public void ASeedGivesItsSequence(long seed, params int[] drawn)
	{
		JRandom random = new(7);
		// A draw before SetSeed shows that nothing of the earlier state is left.
		random.NextInt();
		random.SetSeed(seed);
		Assert.Equal(drawn, drawn.Select(_ => random.NextInt()));
		random.SetSeed(seed);
		// A limit takes the remainder of the same draw, one draw for each number: 1976681210 gives
		// 0.
		Assert.Equal(drawn.Select(number => number % 10), drawn.Select(_ => random.NextInt(10)));
	}

	[Fact]
	public void AFixedGeneratorIgnoresItsSeed()
	{
		JRandom.fix = true;
		try
		{
			// With fix set, seed 42 starts with the first number of seed 0.
			Assert.Equal(1976681210, new JRandom(42).NextInt());
		}
		finally
		{
			// The flag is static and would reach the tests that follow.
			JRandom.fix = false;
		}
	}
}

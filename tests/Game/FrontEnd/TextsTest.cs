/*
 * Checks how numbers and amounts of money become text, first in Japanese and then after switching
 * to the English language pack.
 */
using form;
using Xunit;
using zorva.vessa.ui;

namespace Game.Tests.FrontEnd;

/// <summary>Numbers and money, in Japanese unless told otherwise.</summary>
public sealed class TextsTest
{
	[Theory]
	[InlineData(0, "0")]
	[InlineData(999, "999")]
	[InlineData(-1_234_567, "-1,234,567")]
	public void DigitsComeInGroups(long value, string expected) => Assert.Equal(expected, MyFormBase.Comma(value));

	/// <summary>
	/// Digits are dropped towards zero, not rounded: -1234.25 gives -1,234.2. The double nearest to
	/// 3.05 lies just below it, hence 3.04.
	/// </summary>
	[Theory]
	[InlineData(12.5, 2, "12.50")]
	[InlineData(3.05, 2, "3.04")]
	[InlineData(1000.9, 0, "1,000")]
	[InlineData(-0.5, 1, "-0.5")]
	[InlineData(-1234.25, 1, "-1,234.2")]
	public void FractionsAreCutOff(double value, int digits, string expected) => Assert.Equal(expected, MyFormBase.FIXED(value, digits));

	/// <summary>
	/// With 億 the value is divided by 10,000 and the rest dropped, while the backslash goes before
	/// the number instead of behind it.
	/// </summary>
	[Theory]
	[InlineData("億", 123_456_789, true, "12,345億")]
	[InlineData("G", 1500, false, "1500G")]
	[InlineData("\\", 1500, true, "\\1,500")]
	public void MoneyHasItsUnit(string unit, long value, bool comma, string expected)
	{
		string text = MyFormBase.YEN(unit, value, comma);
		Assert.Equal(expected, text);
		// The same arguments must give the very same string object, not just an equal one.
		Assert.Same(text, MyFormBase.YEN(unit, value, comma));
	}

	[Fact]
	public void OtherLanguagesCountInThousands()
	{
		Assert.Equal("5万", MyFormBase.UNI("万", 5));
		Assert.Equal("1,234人", MyFormBase.UNI("人", 1234));
		Assert.True(Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, false));
		// Five times ten thousand is fifty thousand, so the number changes along with the unit.
		Assert.Equal("50k", MyFormBase.UNI(MyFormBase.LT("万"), 5));
		Assert.Equal("1,234", MyFormBase.UNI("人", 1234));
		Assert.Equal("1 000", MyFormBase.FIXED(1000));
	}
}

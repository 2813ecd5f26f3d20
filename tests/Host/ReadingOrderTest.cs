/*
 * Checks that Arrange puts text into the order in which it is drawn from left to right, turning
 * Hebrew round while numbers and Latin words keep theirs.
 */
using System;
using Host;
using Xunit;

namespace Tests;

public sealed class ReadingOrderTest
{
	/// <summary>
	/// Vowel marks stay behind their letter, brackets are mirrored so that they still enclose, and
	/// each line is turned by itself.
	/// </summary>
	[Theory]
	[InlineData("森のキャンプ場 12", "森のキャンプ場 12")]
	[InlineData("שלום", "םולש")]
	[InlineData("שלום עולם", "םלוע םולש")]
	[InlineData("Camp שלום 12", "Camp םולש 12")]
	[InlineData("יער 12 (א)", "(א) 12 רעי")]
	[InlineData("שָׁל", "לשָׁ")]
	[InlineData("אב\nגד", "בא\nדג")]
	public void WordsFromRightToLeftAreTurnedRound(string text, string drawn) =>
		Assert.Equal(drawn, ReadingOrder.Arrange(text.AsMemory()).ToString());
}

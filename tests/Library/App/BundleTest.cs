/*
 * Checks how Bundle reads text as pairs of key and value, and how it turns the values into
 * numbers.
 */
using System.Linq;
using Xunit;
using zorva.vessa.ui;

public sealed class BundleTest
{
	/// <summary>
	/// Commas and white space, also the wide space U+3000, part the pairs unless they stand in
	/// quotes, where a backslash keeps the next character. The later of two equal keys wins, and an
	/// empty text gives one empty pair.
	/// </summary>
	[Theory]
	[InlineData("a=1, b = 2", "a:1 b:2")]
	[InlineData("a=1 b", "a:1 b:")]
	[InlineData("", ":")]
	[InlineData("a=1,a=2", "a:2")]
	[InlineData("a=\"x, y=z\" b=3", "a:x, y=z b:3")]
	[InlineData(@"a=""say \""hi\"" \\o""", @"a:say ""hi"" \o")]
	[InlineData("a\u3000b", "a:b")]
	public void ATextBecomesPairs(string text, string pairs)
	{
		Bundle bundle = new(text);
		Assert.Equal(pairs, string.Join(" ", bundle.Keys.Select(key => key + ":" + bundle.GetString(key))));
	}

	[Fact]
	public void WhatIsNoNumberGivesTheDefault()
	{
		Bundle bundle = new("a=12 b=x c=1.5");
		// A value that is no number and a key that is missing both give the default, 5.
		Assert.Equal((12, 5, 5), (bundle.GetInt("a", 5), bundle.GetInt("b", 5), bundle.GetInt("missing", 5)));
		Assert.Equal((12L, 1.5f), (bundle.GetLong("a"), bundle.GetFloat("c", 0)));
	}
}

/*
 * Tests how a colour treats components out of range and converts to numbers and vectors.
 */
using System.Numerics;
using Xunit;
using zorva.vessa.type;

namespace Library.Tests.Types;

public class ColorTest
{
	[Fact]
	public void CutsComponentsOffWhenMade()
	{
		// 300 becomes 255 and -5 becomes 0; alpha is full when left out.
		Assert.Equal(unchecked((int)0xFFFF0080), new Color(300, -5, 128).GetArgb());
		Color color = default;
		color.Set(1, 2, 3, 256);
		Assert.Equal("ARGB(255,1,2,3)", color.ToString());
	}

	[Fact]
	public void KeepsTheLowBitsOfASingleComponent()
	{
		Color color = new(0, 0, 0) { R = 300, B = -1 };
		// 300 - 256 = 44, and -1 keeps eight set bits, 255.
		Assert.Equal("ARGB(255,44,0,255)", color.ToString());
	}

	[Fact]
	public void ConvertsFromAndToItsOtherForms()
	{
		Color color = 0x80FF0000;
		Assert.Equal(128, color.A);
		Assert.Equal(color, (Color)unchecked((int)0x80FF0000));
		Assert.Equal(new Vector4(1, 0, 0, 128 / 255f), (Vector4)color);
		Assert.Equal(color, (Color)(Vector4)color);
	}
}

/*
 * Checks the binary form of sprites by reading hex texts with SebFormat.Read or the Seb
 * constructor, and by writing data and reading it back. Both key layouts, extra chunks and damaged
 * input are covered.
 */
using System.IO;
using Library.Tests;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;
using static Sprites;

public sealed class SebFormatTest
{
	/// <summary>
	/// Numbers of two bytes are signed, so FFF8 becomes -8 and FFEC -20. A key without a colour
	/// gets FFFFFFFF.
	/// </summary>
	[Theory]
	[InlineData("FF 0001 0001 0001 0000 0000 FFF8 FFEC 00 0000 0000 0010 0014 00", "0 0 0 0 16 20 -8 -20 0 0 0 FFFFFFFF")]
	[InlineData("FF 0001 0001 0001 0000 0002 0001 0002 02 80102030 0005 0006 0010 0014 03", "0 2 5 6 16 20 1 2 1 1 2 80102030")]
	[InlineData("FF 0001 0001 0001 0000 0000 0000 0000 01 FF102030 0000 0000 0001 0001 00", "0 0 0 0 1 1 0 0 0 0 0 FF102030")]
	[InlineData("FF 0001 0001 0001 0000 FFFE 0000 0000 00 FF102030 0003 0004", "0 -2 0 0 3 4 0 0 0 0 0 FF102030")]
	[InlineData("FF 0001 0001 0001 0000 FFF8 0004 0005 00 000A 0000 0003 0004", "0 -8 10 0 3 4 4 5 0 0 0 FFFFFFFF")]
	[InlineData("0001 0001 0001 0000 0000 0002 0005 0006 0010 0014 0001 0002 0001 0000", "0 2 5 6 16 20 1 2 1 0 0 FFFFFFFF")]
	[InlineData("0001 0001 0001 0000 0000 FFFE 0000 0000 0010 0014 0001 0002 80FF 1020", "0 -2 0 0 16 20 1 2 0 0 3 80FF1020")]
	[InlineData("0001 0001 0001 0000 0000 FFFE 0000 0000 0010 0014 0001 0002 C0FF 1020", "0 -2 0 0 16 20 1 2 0 0 0 FFFF1020")]
	public void AKeyIsReadInBothForms(string file, string record)
	{
		int[] key = SebFormat.Read(Bytes.Of(file.Replace(" ", ""))).Layers[0][0];
		// The colour comes last and is printed in hex, since FFFFFFFF as an int would read -1.
		Assert.Equal(record, string.Join(' ', key[..^1]) + $" {key[^1]:X8}");
	}

	[Fact]
	public void AFileComesBackAsItWasWritten()
	{
		// 300 keys and frames, and values such as -300 and 1000, do not fit in a byte, so a field
		// stored too narrowly would come back changed.
		int[][] many = new int[300][];
		for (int i = 0; i < many.Length; i++)
			many[i] = Key(i, i, -300, 1000, 600, 700, 800, 900, Seb.BLEND_ADD, 0x40102030, 2);
		SebData data = new(300, [many, [], [Key(0, Seb.TEXID_LINE, 1, 2, -3, -4)]], [new Rect(1, 2, 3, 4)]);
		SebData read = new Seb(Write(data)).Data;
		Assert.Equal(data.Layers, read.Layers);
		Assert.Equal(data.PixelRects, read.PixelRects);
		Assert.Equal((300, new Rect(1, 2, 3, 4), new Rect(-300, 1000, 600, 700)), (read.MaxFrame, read.PixelRects[0], read.PixelRects[1]));
	}

	[Fact]
	public void UnknownChunksAreSkipped()
	{
		// A chunk's length counts its four tag bytes: 6 is the tag and one number, 14 the tag and
		// five. The second chunk gives one rectangle for two frames, so the other stays default.
		string file = "FF 0000 0002" + "00000006 4C494E45 0001" + "0000000E 52454354 0001 0001 0002 0003 0004";
		Assert.Equal([new Rect(1, 2, 3, 4), default], SebFormat.Read(Bytes.Of(file.Replace(" ", ""))).PixelRects);
	}

	/// <summary>
	/// Covers input that is empty, cut short or starts with a wrong byte, and counts or lengths
	/// that are negative or reach past the end. Subclasses of IOException pass too.
	/// </summary>
	[Theory]
	[InlineData("")]
	[InlineData("FF 0001")]
	[InlineData("FE 0001 0001 0000")]
	[InlineData("FF FFFF 0001")]
	[InlineData("FF 0001 FFFF 0000")]
	[InlineData("FF 0001 0001 0002 0000 0000 FFF8 FFEC 00 0000 0000 0010 0014 00")]
	[InlineData("FF 0000 0001 7FFFFFFF 52454354")]
	[InlineData("FF 0000 0001 FFFFFFFF")]
	public void ADamagedFileFails(string file) =>
		Assert.ThrowsAny<IOException>(() => new Seb(Bytes.Of(file.Replace(" ", ""))));
}

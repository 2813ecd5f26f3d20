/*
 * Checks the records, rectangles and anchors that a Seb works out from its keys, without drawing
 * anything. The tests build small sprites with Make and Key, ask for a frame and a layer, and
 * compare the record as text through Show. Adding 10000 to a frame number asks for that frame
 * mirrored left to right.
 */
using System.Linq;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;
using static Sprites;

public sealed class SebTest
{
	/// <summary>Picture 3 at x 0, then picture 4 at x 30 from frame 10 to 20.</summary>
	private static Seb Gliding() => Make(30, [Key(0, 3, 0, 0, 10, 8), Key(10, 4, 30, -30, 20, 8), Key(20, 4, 30, 0, 20, 8)]);

	/// <summary>
	/// Between two keys the place is interpolated while the picture stays that of the earlier key:
	/// frame 3 of 10 gives 30 * 3 / 10 = 9. Mirrored, x becomes -(30 + 20) = -50.
	/// </summary>
	[Theory]
	[InlineData(0, "3 0 0 10")]
	[InlineData(3, "3 9 -9 10")]
	[InlineData(5, "3 15 -15 10")]
	[InlineData(10, "4 30 -30 20")]
	[InlineData(20, "4 30 0 20")]
	[InlineData(21, null)]
	[InlineData(-1, null)]
	[InlineData(10000, "3 -10 0 10")]
	[InlineData(10010, "4 -50 -30 20")]
	public void ALayerGlidesFromKeyToKeyAndShowsFromTheFirstToTheLast(int frame, string? expected)
	{
		Seb seb = Gliding();
		Assert.Equal(expected, Show(seb.GetSprite(frame, 0)));
		seb.SetCacheSize(2);
		// The first pass fills the cache, the second reads from it.
		foreach (int _ in new[] { 1, 2 })
			Assert.Equal(expected, Show(seb.GetSprite(frame, 0)));
		Assert.Null(seb.GetSprite(frame, 1));
	}

	[Theory]
	[InlineData(4, 10, -14)]
	[InlineData(4, 9, -12)]
	public void TurnedRoundFramesLieOnTheOtherSide(int x, int width, int flipped)
	{
		// An even width mirrors to -(4 + 10) = -14, but an odd one lands a pixel further right, at
		// -(4 + 9) + 1 = -12.
		Seb seb = Make(Key(0, 0, x, x, width, width));
		Assert.Equal((flipped, x, 1, 0), Where(seb[10000, 0]));
		seb.Reverse(true, true);
		Assert.Equal((flipped, flipped, 1, 1), Where(seb[0, 0]));
		// The two horizontal turns cancel out, which leaves the vertical one.
		Assert.Equal((x, flipped, 0, 1), Where(seb[10000, 0]));
		Assert.Equal(new Rect(x, flipped, width, width), seb.GetBRect(10000));
		Assert.Equal(new Rect(flipped, flipped, width, width), seb.GetBRect());

		static (int, int, int, int) Where(Sprite sprite) => (sprite.X, sprite.Y, sprite.ReverseU, sprite.ReverseV);
	}

	[Fact]
	public void RecordsAreUsedAgainUnlessTheyAreCached()
	{
		Seb seb = Gliding();
		Assert.Same(seb.GetSprite(0, 0), seb.GetSprite(10, 0));
		Assert.NotSame(seb.GetSprite(0, 0), seb.GetSpriteLocal(0, 0));
		seb.SetCacheSize(2);
		int[] first = seb.GetSprite(0, 0);
		int[] flipped = seb.GetSprite(10000, 0);
		// This makes frame 0 the more recently used of the two entries, so frame 5 takes over the
		// array of the mirrored one.
		Assert.Same(first, seb.GetSprite(0, 0));
		seb.GetSprite(5, 0);
		Assert.Equal("3 15 -15 10", Show(flipped));
		seb.Reverse(true, false);
		Assert.Equal("3 -10 0 10", Show(seb.GetSprite(0, 0)));
	}

	[Fact]
	public void RectanglesEncloseWhatIsDrawn()
	{
		Seb seb = Make(
			3,
			[Key(0, 0, -200, 5, 10, 10), Key(1, 0, 1, 2, 30, 40)],
			[Key(1, 0, 300, 2, 10, 10)],
			[Key(0, Seb.TEXID_HIDERECT, -999, 0, 1, 1), Key(2, Seb.TEXID_HIDERECT, 0, 0, 1, 1)]);
		Assert.Equal([new Rect(-200, 5, 10, 10), new Rect(1, 2, 309, 40), default], [seb.GetBRect(0), seb.GetBRect(1), seb.GetBRect(2)]);
		// From x -200 to 310 is 510. The hidden rectangle at -999 doesn't count.
		Assert.Equal(new Rect(-200, 0, 510, 42), seb.GetBRect());
		Assert.Equal([1, 2, 309, 40], seb.GetBoundingRect(1));
		Assert.True(seb.GetBRect(3).IsEmpty && seb.GetBRect(0, 1).IsEmpty);
		Assert.Equal([false, false, true], Enumerable.Range(0, 3).Select(seb.CheckEmpty));
	}

	/// <summary>
	/// The result is the shift that brings the anchor of the rectangle, which spans -8 to 8 and -20
	/// to 0, to the given point.
	/// </summary>
	[Theory]
	[InlineData(Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, 8, 20)]
	[InlineData(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM, 0, 0)]
	[InlineData(Graphics.ANCHOR_MIDDLE, 0, 10)]
	public void AFrameIsAnchoredByItsRectangle(int anchor, float x, float y) =>
		Assert.Equal([x, y], Make(Key(0, 0, -8, -20, 16, 20)).GetAnchorPosition(0, 0, 0, anchor));

	[Fact]
	public void CopiesShareTheFileButNotTheFrame()
	{
		Seb seb = Gliding();
		seb.SetCurFrame(3);
		seb.Reverse(true, false);
		Seb copy = new(seb);
		Assert.Equal((seb.Data, 0, false), (copy.Data, copy.GetCurFrame(), copy.IsFlipHorizontal()));
		seb.Dispose();
		Assert.Equal((0, 30), (seb.Length, copy.Length));
		Assert.Null(seb.GetSprite(0, 0));
	}

	private static string? Show(int[]? sprite) =>
		sprite == null ? null : $"{sprite[Seb.SP_TEX_ID]} {sprite[Seb.SP_TRANS_X]} {sprite[Seb.SP_TRANS_Y]} {sprite[Seb.SP_W]}";
}

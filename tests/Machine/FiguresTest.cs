/*
 * Draws figures through Graphics on the real window and compares them with small pictures made of
 * letters. Paper runs a drawing action and shows the result as rows of text, a letter for each
 * coloured pixel and a dot for an empty one. Besides plain figures, the tests cover images that
 * were moved into an atlas and sprites that are turned round.
 */
using System;
using Xunit;
using zorva.vessa.ui;

namespace Tests;

/// <summary>Arcs, polygons and images that aren't drawn as rectangles, on a real screen.</summary>
public class FiguresTest(Desktop desktop)
{
	/// <summary>
	/// Two triangles that share the diagonal from corner 0 to corner 2, for four corners listed in
	/// order round the edge.
	/// </summary>
	private static readonly int[] QUAD = [0, 1, 2, 0, 2, 3];

	/// <summary>
	/// Angles start at the right and grow counterclockwise, so 0 to 90 is the top right quarter.
	/// From 450, which is 90, back by 90 gives the same quarter, and a sweep beyond 360 either way,
	/// such as 400 or -999, gives the whole figure. Corners of polygons are triples, and the places
	/// in their image are pairs counted in its pixels.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Figures => new()
	{
		{ g => g.FillArc(0, 0, 8, 8, 0, 90), "....KK..\n....KKK.\n....KKKK\n....KKKK" },
		{ g => g.FillArc(0, 0, 8, 8, 450, -90), "....KK..\n....KKK.\n....KKKK\n....KKKK" },
		{ g => g.FillArc(0, 0, 8, 8, 90, 400), "..KKKK..\n.KKKKKK.\nKKKKKKKK\nKKKKKKKK\nKKKKKKKK\nKKKKKKKK\n.KKKKKK.\n..KKKK" },
		{ g => g.FillArc(0, 0, 8, 8, 90, 0), "" },
		{ g => g.DrawArc(0, 0, 8, 8, 0, 360, 2), "..KKKK..\n.KKKKKK.\nKKK..KKK\nKK....KK\nKK....KK\nKKK..KKK\n.KKKKKK.\n..KKKK" },
		{ g => g.DrawArc2(0, 0, 9, 9, 180, 180), "........\n........\n........\n........\nK......K\nK......K\n.K....K.\n..KKKK" },
		{ g => g.FillRoundRect(0, 0, 8, 6, 3), ".KKKKKK.\nKKKKKKKK\nKKKKKKKK\nKKKKKKKK\nKKKKKKKK\n.KKKKKK" },
		{ g => g.FillRoundRect(1, 1, 3, 2, 0), "........\n.KKK....\n.KKK" },
		{ g => { g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0)); g.FillRoundRect(0, 0, 4, 3, 1.5f); }, ".KKKKKK.\nKKKKKKKK\nKKKKKKKK\nKKKKKKKK\nKKKKKKKK\n.KKKKKK" },
		{ g => g.DrawImageRepeat(Tile(), 1, 0, 1, 0, 5, 3), ".GRGRG..\n.KBKBK..\n.GRGRG" },
		{ g => g.DrawImageRepeat(Tile(), 0, 0, -1, 1, 3, 1), "KBK" },
		{ g => g.DrawImageArc(Paper.MakeImage("RRGG\nRRGG\nBBKK\nBBKK"), 0, 0, 0, 90), "..GG....\n..GG" },
		{ g => g.DrawImageArc(Paper.MakeImage("RRGG\nRRGG\nBBKK\nBBKK"), 0, 0, 270, 180), "..GG....\n..GG....\n..KK....\n..KK" },
		{ g => g.DrawImageArc(Paper.MakeImage("RRGG\nRRGG\nBBKK\nBBKK"), 0, 0, 30, -999), "RRGG....\nRRGG....\nBBKK....\nBBKK" },
		{ g => g.DrawPolygons(null, [0, 0, 0, 4, 0, 0, 4, 4, 0], null, null, [0, 1, 2], null), "KKKK....\n.KKK....\n..KK....\n...K" },
		{ g => g.DrawPolygons(Tile(), [0, 0, 0, 4, 0, 0, 4, 4, 0, 0, 4, 0], [0, 0, 2, 0, 2, 2, 0, 2], null, QUAD, null), "RRGG....\nRRGG....\nBBKK....\nBBKK" },
	};

	/// <summary>
	/// Dots and line breaks at the end are trimmed from what was drawn, so the expected pictures
	/// must leave them out too.
	/// </summary>
	[Theory, MemberData(nameof(Figures))]
	public void AFigureCoversItsPixels(Action<Graphics> draw, string expected) => desktop.Do(machine =>
		Assert.Equal(expected, new Paper(machine, draw).Show(8, 8).TrimEnd('.', '\n')));

	[Fact]
	public void APictureInAnAtlasGivesTheSamePolygons() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		Image image = Tile();
		ImageAtlasManager.GetInstance().ImageToAtlas(0, 64, [Paper.MakeImage("RRRRRRRRR"), image], null);
		// The image has given up its own picture, so what follows can only come from the atlas.
		Assert.Null(image.GetImage());
		// The places in the image still run from 0 to 2, as without an atlas, and have to be moved
		// to where the tile lies in it.
		Paper paper = new(machine, g => g.DrawPolygons(image, [0, 0, 0, 2, 0, 0, 2, 2, 0, 0, 2, 0], [0, 0, 2, 0, 2, 2, 0, 2], null, QUAD, null));
		// The manager is shared, so it is cleared before the comparison, which might throw.
		ImageAtlasManager.GetInstance().Dispose();
		Assert.Equal("RG\nBK", paper.Show(2, 2));
	});

	/// <summary>Every other one of two rows is turned round, in pictures of an even and of an odd width.</summary>
	[Fact]
	public void ATurnedSpriteIsTheMirrorImage() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		SebData data = new(1, [[[0, 0, 0, 0, 4, 2, 1, 0, 0, 0, 0, 0]], [[0, 1, 0, 0, 3, 1, 2, 3, 1, 0, 0, 0]]]);
		// The sprite is written in its file format and read again, so the test covers that way as
		// well.
		java.io.ByteArrayOutputStream file = new();
		SebFormat.Write(file, data);
		Seb seb = new(file.ToByteArray()) { Resource = new ResourceManager { img = [Paper.MakeImage("RGBK\nKKKK"), Paper.MakeImage("RGB")] } };
		Paper paper = new(machine, g =>
		{
			seb.Draw(g, 0, 0, 0, -1);
			seb.Draw(g, 12, 0, 10000, -1);
		});
		// The picture of width 4 takes columns 1 to 4 and, turned, 7 to 10, an exact mirror about
		// the middle. The one of width 3 takes 2 to 4 and 8 to 10, one column further right than
		// that.
		Assert.Equal(".RGBK..KBGR.\n.KKKK..KKKK.\n............\n..BGR...RGB.", paper.Show(12, 4));
	});

	private static Image Tile() => Paper.MakeImage("RG\nBK");
}

/*
 * Checks the depths at which models are drawn and those they leave on the cells below them. The
 * first two tests ask a model for its render contents without placing it; the last one places a
 * hut and reads the depth map, which is only right after UpdateDepthMap has run.
 */
using System.Linq;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;

namespace Framework.Tests.Map;

/// <summary>Models are drawn in strips, each with the depth of the cell below it.</summary>
public class StripTest
{
	/// <param name="front">By the near edges.</param>
	/// <param name="expected">The depth of each strip, from where it begins and where it ends.</param>
	[Theory]
	[InlineData(2, 2, false, true, "-14:-1032..0 -28:0..64 -14:64..1096")]
	[InlineData(2, 1, false, true, "-14:-1032..32 0:32..1064")]
	[InlineData(2, 1, true, true, "-14:-1032..0 0:0..1064")]
	[InlineData(2, 1, false, false, "-8:-1032..32 8:32..1064")]
	public void AModelOfSeveralCellsHasStrips(int width, int height, bool front, bool delux, string expected)
	{
		Field field = new(1, 1, new Package([new Model(width, height)], delux));
		// A cell is 64 wide, so a model of 2 x 2 spans -32 to 96, and the outer strips go on for
		// 1000 beyond that. One cell further back is a depth of 14, or 8 where the package isn't
		// delux.
		Assert.Equal(expected, string.Join(' ', field.Models[0].GetRenderContents(field, 0, front).Elements
			.Select(strip => $"{strip.Depth}:{strip.ClipX}..{strip.ClipX + strip.ClipW}")));
	}

	[Theory]
	[InlineData(true, default(ModelCore.Flags), 0)]
	[InlineData(false, default(ModelCore.Flags), 16)]
	[InlineData(false, ModelCore.Flags.Closed, 31)]
	[InlineData(false, ModelCore.Flags.Lowest, 0)]
	[InlineData(true, ModelCore.Flags.Underlayer, -100)]
	public void AModelOfOneCellHasOneDepth(bool delux, ModelCore.Flags flags, int expected)
	{
		Field field = new(1, 1, new Package([new Model()], delux));
		field.Models[0].SetFlag(flags, true);
		RenderContents.Element whole = Assert.Single(field.Models[0].GetRenderContents(field, 0, false).Elements);
		// There is nothing to divide, so the one element has a ClipW of 0. Its depth then depends
		// on the flags and on the kind of package alone.
		Assert.Equal((expected, 0, 1), (whole.Depth, whole.ClipW, whole.Length));
	}

	[Fact]
	public void CellsUnderAModelLieAtTheDepthsOfItsStrips()
	{
		Field field = new(4, 4, new Model(2, 2) { Shapes = [new Shape(2, 2)] }, new Model { Shapes = [new Shape()] });
		field.Cover(1);
		ZvBuilding hut = field.Place(0, 2, 2);
		field.UpdateDepthMap();
		// Depths are compared with that of the anchor cell, so the numbers are those of the
		// strips.
		int anchor = (int)field.GetDepthLocation(2, 2, ZvMap.DepthLayer.Normal);
		// The cells at the back and at the front lie wholly in the middle strip, at -28. The other
		// two are cut by an edge of it: the right one has -28 in its left half and -14 in its
		// right half.
		Assert.Equal(
			["-28,-28", "-28,-14", "-14,-28", "-28,-28"],
			new[] { field[1, 1], field[2, 1], field[1, 2], field[2, 2] }
				.Select(cell => $"{cell.Depth.Left - anchor},{cell.Depth.Right - anchor}"));
		Assert.True(field[3, 2].Depth.IsEmpty);

		hut.StartWorking(ZvBuilding.WorkingModes.Build, 9, false);
		// With this flag a hut that is being built leaves its ground visible, so its cells no
		// longer take a depth from it. The map has to be made again to show that.
		field.Models[0].SetFlag(ModelCore.Flags.ShowConstructGround, true);
		field.UpdateDepthMap();
		Assert.True(field[2, 2].Depth.IsEmpty);
	}
}

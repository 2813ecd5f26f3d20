/*
 * Checks which picture, height and helper's pose belong to each frame while a tent is built or
 * removed, mostly with one made-up tent.
 */
using System.Linq;
using data;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Data;

/// <summary>How tents are pitched and struck.</summary>
public sealed class TentsTest
{
	/// <summary>
	/// A build time of 300 puts the borders of the thirds at 100 and 200, where the status changes
	/// in the rows below.
	/// </summary>
	private static readonly ChipModel TENT = new() { type_ = ChipModel.TYPE_TENT, buildTime_ = 300, tentConstructingSeb_ = 1020 };

	[Theory]
	[InlineData(0, 0, 0)]
	[InlineData(99, 0, 0)]
	[InlineData(100, 1, 1)]
	[InlineData(199, 1, 1)]
	[InlineData(200, 2, 1)]
	[InlineData(208, 2, 1)]
	[InlineData(209, 2, -1)]
	[InlineData(216, 3, -1)]
	[InlineData(267, 3, -1)]
	[InlineData(268, 4, -1)]
	public void PitchingGoesByThirds(int frame, int status, int picture)
	{
		Assert.Equal((status, picture), (ChipModel.GetTentBuildStatusHuman(TENT, frame), ChipModel.GetTentBuildFrame(TENT, frame, 0)));
		// A model that isn't a tent has neither status nor picture, at whatever frame.
		Assert.Equal((-1, -1), (ChipModel.GetTentBuildStatusHuman(new(), frame), ChipModel.GetTentBuildFrame(new(), frame, 0)));
	}

	[Fact]
	public void ATentHopsOnce()
	{
		// The hop lasts from frame 131 to 143, with its top of 10 at 137.
		Assert.Equal([0, 2, 3, 5, 6, 8, 10, 8, 6, 5, 3, 2, 0], Enumerable.Range(131, 13).Select(ChipModel.GetTentBuildOffSetY));
		// Of 100 frames, the first two quarters have a picture each, and from 50 on there is none.
		Assert.Equal([0, 0, 1, 1, -1, -1], new[] { 0, 24, 25, 49, 50, 100 }.Select(frame => ChipModel.GetTentRemoveFrame(TENT, frame, 100)));
	}

	[Theory]
	[InlineData(0, 0, false, R.Body.TENT10_R)]
	[InlineData(0, Dir.DOWN, false, R.Body.TENT10_L)]
	[InlineData(290, Dir.LEFT, false, R.Body.HAKUSYU_L)]
	[InlineData(290, Dir.LEFT, true, R.BodyAnimal.WAIT_L)]
	public void EveryoneLendsAHand(int frame, int dir, bool animal, int seb) =>
		Assert.Equal(seb, ChipModel.GetTentBuildSebIdHuman(TENT, frame, dir, 0, 1, animal));
}

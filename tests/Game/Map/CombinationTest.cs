/*
 * Checks how facilities near each other form combinations and what bonus these give. Each test
 * first replaces the whole CombinationData table with one row through Combine, then places
 * buildings and reads their combinations_. The row and any changed ChipModel must be ready before
 * Place, because the lists are already expected to be filled when it returns. Later events, such
 * as bought land, a tent going up or a demolition, must change those lists again.
 */
using System.Linq;
using data;
using map;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Map;

public sealed class CombinationTest
{
	private const int FOUNTAIN = 60;
	private const int BENCH = 61;
	private const int STAND = 111;

	private readonly Camp camp_ = new();

	/// <summary>
	/// The first three values are the row's first condition: kind, value and count. The partner is
	/// the model in the second condition. Then come the direction, the combinations expected at the
	/// fountain and at the bench, and whether the row ends up found. With DIRECTION_SINGLE only the
	/// building that meets the second condition gains, so fountain and bench give 0 and 1.
	/// </summary>
	[Theory]
	// Two models, for both and for the second only.
	[InlineData(0, FOUNTAIN, 0, BENCH, CombinationData.DIRECTION_BOTH, 1, 1, true)]
	[InlineData(0, FOUNTAIN, 0, BENCH, CombinationData.DIRECTION_SINGLE, 0, 1, true)]
	// The wrong partner.
	[InlineData(0, FOUNTAIN, 0, STAND, CombinationData.DIRECTION_BOTH, 0, 0, false)]
	// There is one kind of seats, not two.
	[InlineData(2, ChipModel.GROUP_ISU, 1, FOUNTAIN, CombinationData.DIRECTION_SINGLE, 1, 0, true)]
	[InlineData(2, ChipModel.GROUP_ISU, 2, FOUNTAIN, CombinationData.DIRECTION_SINGLE, 0, 0, true)]
	// Danger is never there.
	[InlineData(CombinationData.PARAMTYPE_KIKEN, 0, 0, BENCH, CombinationData.DIRECTION_BOTH, 0, 0, false)]
	// Camps with such an environment, and such a facility.
	[InlineData(CombinationData.PARAMTYPE_PARAM1, 1, 0, BENCH, CombinationData.DIRECTION_BOTH, 0, 1, true)]
	[InlineData(CombinationData.PARAMTYPE_PARAM1, 1000, 0, BENCH, CombinationData.DIRECTION_BOTH, 0, 0, false)]
	[InlineData(CombinationData.PARAMTYPE_PARAM0_ZISHIN, 1, 0, BENCH, CombinationData.DIRECTION_BOTH, 0, 1, true)]
	public void NeighboursHelpEachOther(int kind, int value, int count, int partner, int direction, int fountain, int bench, bool isFound)
	{
		// Kind 0 compares a model's id, kind 2 its group. With two kinds of seats asked for,
		// nobody gains, yet the row still counts as found.
		CombinationData row = Combine([kind, value, count], [0, partner, 0]);
		(row.direction_, row.flag_, row.type_, row.bonusValue_) = (direction, CombinationData.FLAG_UNIQUE, CombinationData.TYPE_MIRYOKU, 3);
		Building first = camp_.Place(FOUNTAIN, 30, 25);
		Building second = camp_.Place(BENCH, 32, 25);
		Assert.Equal((fountain, bench), (first.combinations_.Count, second.combinations_.Count));
		// The row's bonusValue_ is 3, so each combination is worth 3 and a building without any
		// gets 0.
		Assert.Equal((3 * fountain, 3 * bench), (first.GetCombinationBonus(0), second.GetCombinationBonus(0)));
		Assert.Equal(isFound, row.state_ == CombinationData.STATE_FINDED);
	}

	/// <summary>
	/// A season of -1 fits at any time. The date set below falls in season 1, so a row for season 2
	/// gives nothing, and FLAG_DONT_CHECK switches even a fitting row off.
	/// </summary>
	[Theory]
	[InlineData(-1, 0, true)]
	[InlineData(1, 0, true)]
	[InlineData(2, 0, false)]
	[InlineData(-1, CombinationData.FLAG_DONT_CHECK, false)]
	public void SomeHelpOnlyInTheirSeason(int season, int flags, bool helps)
	{
		S.Gametime = ui.AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		CombinationData row = Combine([0, FOUNTAIN, 0], [0, BENCH, 0]);
		(row.season_, row.flag_) = (season, flags);
		camp_.Place(FOUNTAIN, 30, 25);
		Assert.Equal(helps, camp_.Place(BENCH, 31, 25).combinations_.Count > 0);
	}

	[Fact]
	public void WhoMakesEachOtherBetterGetsAnAnswer()
	{
		// With PARAM1 as bonus type the gain comes from the partner's own param1 instead of a
		// fixed bonusValue_.
		Combine([0, FOUNTAIN, 0], [0, BENCH, 0]).bonusType_ = ChipModel.PARAM1;
		// Initial and highest value are set alike, so param1 is exactly 4 here and 8 for the
		// bench.
		Camp.Change<ChipModel>(FOUNTAIN, row => row.param1Init_ = row.param1Max_ = 4);
		Camp.Change<ChipModel>(BENCH, row => row.param1Init_ = row.param1Max_ = 8);
		Building fountain = camp_.Place(FOUNTAIN, 30, 25);
		Building bench = camp_.Place(BENCH, 31, 25);
		// The bench has its own 8 and the fountain's 4. The fountain has its own 4, the bench's 8
		// and another 4 as the answer.
		Assert.Equal((4 + 8 + 4, 8 + 4), (fountain.GetParam(1, false, true), bench.GetParam(1, false, true)));
	}

	/// <summary>
	/// Beside the fountain the tree gives its full 9, one cell further half of it rounded down, 4,
	/// and at a distance of three cells nothing.
	/// </summary>
	[Theory]
	[InlineData(31, 9)]
	[InlineData(32, 4)]
	[InlineData(33, 0)]
	public void SceneryCountsHalfFromAfar(int xi, int bonus)
	{
		// A tree of a single cell without a season flag keeps the distances exact and the result
		// the same all year. The pattern also skips empty rows of the table.
		int tree = ChipModel.data.First(model =>
			model is { category_: ChipModel.CATEGORY_00, seasonFlag_: 0, sizeWidth_: 1, sizeHeight_: 1 } && model.CheckGroupType(ChipModel.GROUP_KI)).id_;
		Camp.Change<ChipModel>(tree, row => row.param1Init_ = row.param1Max_ = 9);
		Combine([0, tree, 0], [0, FOUNTAIN, 0]).bonusType_ = ChipModel.PARAM1;
		Building fountain = camp_.Place(FOUNTAIN, 30, 25);
		camp_.Place(tree, xi, 25);
		Assert.Equal(bonus, fountain.GetCombinationBonus(1));
	}

	[Fact]
	public void NewLandBringsNewNeighbours()
	{
		Combine([0, FOUNTAIN, 0], [0, BENCH, 0]);
		// These columns lie outside the bought meadow, which starts at 23, and are cleared so that
		// the fountain can stand there.
		Camp.Mow(camp_.Map, new Rect(20, 24, 2, 2));
		Building bench = camp_.Place(BENCH, 23, 25);
		camp_.Place(FOUNTAIN, 21, 25);
		Assert.Empty(bench.combinations_);
		// Buying the lot must renew the lists by itself; nothing is placed afterwards.
		camp_.Map.PurchaseLot();
		Assert.Single(bench.combinations_);
	}

	[Fact]
	public void ATentThatGoesUpHelpsNobody()
	{
		int tent = ChipModel.data.First(model => model?.type_ == ChipModel.TYPE_TENT).id_;
		Combine([0, tent, 0], [0, FOUNTAIN, 0]);
		Building pitched = camp_.Place(tent, 30, 25);
		Building fountain = camp_.Place(FOUNTAIN, 31, 25);
		Assert.NotEmpty(fountain.combinations_);
		pitched.TentBuild(null, 10);
		// The fountain's list is worked out again here, so the test doesn't depend on TentBuild
		// doing it.
		fountain.UpdateCombinations();
		Assert.Empty(fountain.combinations_);
	}

	[Fact]
	public void WhatGoesTakesItsHelpAlong()
	{
		Combine([0, FOUNTAIN, 0], [0, BENCH, 0]);
		Building bench = camp_.Place(BENCH, 30, 25);
		// The order matters: the bench lists its partners in the order in which they were placed.
		Building[] fountains = [camp_.Place(FOUNTAIN, 31, 25), camp_.Place(FOUNTAIN, 30, 26)];
		Assert.Equal(fountains, bench.combinations_.Select(info => info.building_));
		// Without an argument the two fountains are gathered into one entry; with a building, only
		// that building's entry is returned.
		Assert.Single(bench.GetCombinationInfoList());
		Assert.Equal(fountains[1], bench.GetCombinationInfoList(fountains[1]).Single().building_);
		camp_.Map.Destruct(camp_[31, 25]);
		// The demolished fountain leaves the bench's list without a call to UpdateCombinations.
		Assert.Equal([fountains[1]], bench.combinations_.Select(info => info.building_));
	}

	/// <summary>Makes it the only combination, for all the year.</summary>
	private CombinationData Combine(int[] first, int[] second)
	{
		// Only the conditions and the season are set; callers fill in the rest before they place
		// anything.
		CombinationData row = new() { chips_ = [first, second], season_ = -1 };
		Camp.Combine(row);
		return row;
	}
}

/*
 * Checks the rules of ChipModel: growth and cost of levels, item bonuses, stock, saving, ground
 * frames and steps of height. Most tests build a model of their own and set only the fields that
 * the rule reads, so they need no running game. The last two read the shared table ChipModel.data,
 * which has to be filled by then, and compare it with what the map's core knows.
 */
using System.Linq;
using data;
using java.io;
using Xunit;
using zorva.framework.map.data;

namespace Game.Tests.Data;

public sealed class ChipModelTest
{
	[Theory]
	[InlineData(1, 0, 10)]
	[InlineData(2, 0, 15)]
	[InlineData(3, 7, 27)]
	[InlineData(4, 0, 25)]
	[InlineData(5, 7, 36)]
	public void AParameterGrowsWithLevelsAndItems(int level, int bonus, int popularity)
	{
		// The growth of 21 is spread over four levels and rounded down: level 4 gives 10 + 15 =
		// 25, and level 3 with its bonus 20 + 7 = 27. At level 5 the sum would be 31 + 7 = 38, but
		// 36 is expected, the maximum plus the limit of 5.
		ChipModel model = new() { param0Init_ = 10, param0Max_ = 31, itemBonusParamLimit0_ = 5, ItemBonusParam0 = bonus, izihi_ = 40 };
		Assert.Equal((popularity, 40), (model.GetParam(ChipModel.PARAM0, level), model.GetParam(ChipModel.PARAM3, level)));
	}

	[Fact]
	public void ItemsAddNoMoreThanAModelTakes()
	{
		ChipModel model = new() { itemBonusParamLimit0_ = 5, itemBonusParamLimit1_ = 9, itemBonusParamLimit2_ = 3 };
		// Two times 4 is cut to the limit of 5 but fits below 9, and a single 4 is cut to 3. The
		// last parameter has no limit set here and stays at 0.
		foreach (int p in (int[])[0, 0, 1, 1, 2, 3])
			model.AddItemBonusParam(p, 4);
		Assert.Equal([5, 8, 3, 0], Enumerable.Range(0, 4).Select(model.GetItemBonusParam));
	}

	[Fact]
	public void ALevelCostsMoneyOrPointsAndTakesItsTime()
	{
		ChipModel model = new() { Level = 2, levelupPrice_ = 100 };
		Assert.Equal((500, null), (model.GetKyoukaCostMoney(), model.GetKyoukaCostKenkyuuPt()));
		// A price in points takes the place of the one in money, which drops to 0.
		model.levelupKenkyuuPt2_ = 3;
		Assert.Equal(0, model.GetKyoukaCostMoney());
		Assert.Equal([2, 12], model.GetKyoukaCostKenkyuuPt());

		// Frames count only after Start. Then 2499 of them leave 1, and 10 more end at 0, not
		// below.
		model.AddFrame(1);
		Assert.Equal(int.MaxValue, model.time_);
		model.Start();
		model.AddFrame(2499);
		Assert.Equal(1, model.time_);
		model.AddFrame(10);
		Assert.Equal(0, model.time_);
	}

	[Fact]
	public void TheMapKnowsWhichFramesAreDrawnByLot() =>
		Assert.Equal([[0, 60], [1, 8]], new ChipModel { random_ = [[0, 60], [1, 8]] }.MakeCore().random_);

	[Fact]
	public void StockIsTakenInTwoSteps()
	{
		ChipModel model = new() { stock_ = 5 };
		model.SubStockNum(4, true);
		model.RollbackStockNum();
		// With true the pieces are only set aside, so 5 is still returned. The first commit takes
		// the 3, and the second finds nothing more to take.
		Assert.Equal(5, model.SubStockNum(3, true));
		model.CommitStockNum();
		model.CommitStockNum();
		Assert.Equal(2, model.GetStockNum());
		// With false they go at once, and asking 7 of 2 ends at 0. Adding 1000 stops at 999 and
		// makes the model found and new.
		Assert.Equal(0, model.SubStockNum(7, false));
		Assert.Equal((999, ChipModel.STATE_FINDED, true), (model.AddStockNum(1000), model.state_, model.new_));
	}

	[Theory]
	[InlineData(0, 0, false)]
	[InlineData(ChipModel.FLAG_INIT_FIND, 1, false)]
	[InlineData(ChipModel.FLAG_INIT_FIND | ChipModel.FLAG_BUILDING, 1, true)]
	public void OnlyBuildingsBeginAsNew(int flags, int state, bool isNew)
	{
		ChipModel model = new() { flag_ = flags, initStock_ = 3 };
		model.OnNewGame();
		Assert.Equal((state, isNew, 3, 1), (model.state_, model.new_, model.stock_, model.Level));
	}

	[Fact]
	public void ASavedGameKeepsAllThatChanges()
	{
		ChipModel saved = new()
		{
			state_ = 1, stock_ = 2, haveMax_ = 3, refChipCount_ = 4, ItemBonusParam0 = 5, ItemBonusParam1 = 6, ItemBonusParam2 = 7,
			ItemBonusParam3 = 8, Level = 9, Exp = 10, time_ = 11,
		};
		ByteArrayOutputStream stream = new();
		saved.OnSerialize(stream);
		byte[] record = stream.ToByteArray();
		// Numbers are written with the high byte first, so the fourth byte holds these small
		// values. The time takes eight bytes, hence the 0 before its 11.
		Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 0, 11], record.Chunk(4).Select(number => (int)number[3]));

		ChipModel loaded = new();
		loaded.OnDeserialize(new ByteArrayInputStream(record));
		// Writing the loaded model again compares all saved fields at once; the new stream keeps
		// the first record out of it.
		loaded.OnSerialize(stream = new());
		Assert.Equal(record, stream.ToByteArray());
	}

	[Theory]
	[InlineData(1, 3, 3, true, "5 3 11 / 1 15 7 / 2 0 8")]
	[InlineData(39, 2, 1, true, "6 12")]
	[InlineData(39, 2, 1, false, "13 / 10")]
	[InlineData(38, 1, 1, true, "14")]
	[InlineData(38, 1, 3, true, "5 / 1 / 2")]
	[InlineData(153, 3, 3, true, "6 2 7 / 1 8 3 / 5 0 4")]
	[InlineData(6, 2, 2, true, "1 0 / 0 0")]
	[InlineData(-1, 2, 1, true, "1 1")]
	public void TheGroundEndsWithTheModel(int ground, int width, int height, bool upright, string frames)
	{
		// A model that isn't upright lies on its side, so columns and rows change places: 2 by 1
		// is read as one column of two rows.
		ChipModel model = new() { zimen_ = ground, sizeWidth_ = width, sizeHeight_ = height };
		(int columns, int rows) = upright ? (width, height) : (height, width);
		Assert.Equal(frames, string.Join(" / ", Enumerable.Range(0, rows).Select(
			yi => string.Join(' ', Enumerable.Range(0, columns).Select(xi => model.GetGroundFrame(xi, yi, upright))))));
	}

	[Fact]
	public void StepsFollowOneAnother()
	{
		// Each step is 12 high: heights 0 to 11 belong to the first, 12 begins the second, and 108
		// is past the ninth and last.
		Assert.Equal(
			[null, 339, 339, 342, 349, null],
			new[] { -1, 0, 11, 12, 107, 108 }.Select(height => ChipModel.GetDansaModel(height)?.id_));
		Assert.Equal(
			[(null, 12, 342), (339, 24, 343), (348, 108, null), (null, 0, null)],
			new[] { 339, 342, 349, 133 }.Select(id => ChipModel.data[id])
				.Select(model => (model.GetPreviousDansaModel()?.id_, model.GetDansaHeight(), model.GetNextDansaModel()?.id_)));
	}

	[Fact]
	public void MapsKnowEveryModelAndItsPicture()
	{
		Assert.All(ChipModel.data.OfType<ChipModel>(), model =>
		{
			Assert.Same(model, (ChipModel)model.Core);
			if (model.seb_ != -1)
				Assert.InRange(model.frame_, 0, model.GetSeb().GetMaxFrame() - 1);
		});
		Assert.Equal(ModelCore.Flags.Building | ModelCore.Flags.Destructible | ModelCore.Flags.NonStatics, GetFlags(133));
		Assert.Equal(
			ModelCore.Flags.Lowest | ModelCore.Flags.Underlayer | ModelCore.Flags.Destructible | ModelCore.Flags.NonDynamics,
			GetFlags(ChipModel.ID_DANSA1));

		// Joins all flags that the core answers to, so one too many fails as well as one missing.
		// Without any flag Aggregate would throw.
		static ModelCore.Flags GetFlags(int id) =>
			System.Enum.GetValues<ModelCore.Flags>().Where(ChipModel.data[id].Core.Check).Aggregate((a, b) => a | b);
	}
}

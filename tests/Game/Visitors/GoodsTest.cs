using System.Linq;
using data;
using game;
using map;
using Xunit;

namespace Game.Tests.Visitors;

/// <summary>What guests get at one facility and use at another nearby.</summary>
public sealed class GoodsTest
{
	/// <summary>A facility may have several kinds of goods to give.</summary>
	private const int ATTEMPTS = 30;

	public static TheoryData<int> Chains =>
		[.. SyouhinDataWithTarget().Select(static goods => goods.id_)];

	[Theory]
	[MemberData(nameof(Chains))]
	public void GuestsTakeGoodsOnToWhereTheyAreUsed(int id)
	{
		Camp camp = new();
		SyouhinData goods = SyouhinData.data[id];
		ChipModel target = ChipModel.data.First(model => model?.IsVisit() == true && goods.CheckNextChipModel(model));
		Building from = Place(camp, ChipModel.data[goods.targetId_], 27);
		Building to = Place(camp, target, 32);
		Human guest = camp.Send(1, day: true).Owner;
		long morning = S.Gametime;
		for (int rest = ATTEMPTS; guest.Visit != to || !guest.syouhin_.Exists(carried => carried.data_ == goods); rest--)
		{
			Assert.True(rest > 0, $"{goods.name_} from {from.Model.name_} to {to.Model.name_}");
			S.Gametime = morning;
			guest.ClearTask();
			guest.ClearVisit();
			guest.ClearSyouhin(true);
			guest.Position = from.GetCenter();
			guest.TaskAddQueue(from, 0, false);
			camp.Until(() => guest.Visit != from);
		}
		camp.Until(() => guest.Tasks.FirstId == HumanTask.ID_STAY);
		Assert.Equal((to, Syouhin.STATE_NORMAL), (guest.Visit, guest.syouhin_[0].state_));
	}

	private static SyouhinData[] SyouhinDataWithTarget()
	{
		// They are asked for before the first test begins, or after one of another class.
		RunningGame.Instance.BeginAnew();
		return [.. SyouhinData.data.Where(static goods => goods is { nextType_: not -1 } && goods.IsTargetChip())];
	}

	private static Building Place(Camp camp, ChipModel model, int xi) => (Building)camp.Map.Build(model.id_, xi, 26, true).Building;
}

/*
 * Checks what a guest can find on the map, what is booked when he picks something up, and what
 * happens when the place he harvests is moved. Each test builds its own Camp, sends guests into it
 * and sets their positions by hand, so that no walking is needed first. Items and their counts
 * live in the static ItemData table, which outlasts a single camp.
 */
using System.Linq;
using data;
using game;
using map;
using ui;
using Xunit;

namespace Game.Tests.Visitors;

/// <summary>What guests find.</summary>
public sealed class HarvestTest
{
	private const int BUG_MEADOW = 18;
	private const int BUTTERFLY = 12;
	private const int DRAGONFLY = 13;
	private const int GRASSHOPPER = 14;
	private const int APPLE = 0;
	private const int APPLE_TREE = 141;

	/// <summary>The first find of the season is always there, the others come with a combination.</summary>
	[Theory]
	[InlineData(4, false, BUTTERFLY)]
	[InlineData(10, false, DRAGONFLY)]
	[InlineData(10, true, DRAGONFLY, GRASSHOPPER)]
	[InlineData(1, true)]
	public void OnlyWhatIsInSeasonIsFound(int month, bool combined, params int[] finds)
	{
		Camp camp = new();
		S.Gametime = AppData.GetGameTime(2, month, 9, 0, 0, 0);
		var meadow = (Building)camp.Map.Build(BUG_MEADOW, 30, 25, true).Building;
		if (combined)
			meadow.AddCombination(new CombinationData { item_ = GRASSHOPPER, chips_ = [[0, 0, 0], [0, 0, 0]] }, meadow);
		Human guest = camp.Send(1, day: true).Owner;
		guest.Position = camp.Map.Mapchips[27][30].GetCenter();
		// A hundred draws make it likely that each possible find turns up. A draw without a find
		// is null and is dropped by OfType, so month 1 must end up empty. The ids are sorted, so
		// the expected ones have to be listed in ascending order.
		Assert.Equal(finds, Enumerable.Range(0, 100).Select(_ => Draw(camp, guest)).OfType<int>().Distinct().Order());
	}

	[Fact]
	public void AwardsCountWhatIsFound()
	{
		Camp camp = new();
		Human guest = camp.Send(1, day: true).Owner;
		guest.Position = camp.Path;
		ItemData butterfly = ItemData.data[BUTTERFLY];
		// The count belongs to the shared table row and need not start at zero, hence the
		// comparison with the earlier value.
		int before = butterfly.count_;
		guest.SyuukakuItem = camp.Map.BuildItemObject(30, 27, butterfly);
		guest.Tasks.AddSyuukakuItem(butterfly, 120);
		camp.Until(() => guest.SyuukakuItem == null);
		Assert.Equal(before + 1, butterfly.count_);
	}

	[Fact]
	public void WhenTheirTreeIsMovedACoupleStopsAltogether()
	{
		Camp camp = new();
		HumanGroup couple = camp.Send(2, day: true);
		var tree = (Building)camp.Map.Build(APPLE_TREE, 30, 25, true).Building;
		ItemData apple = ItemData.data[APPLE];
		// Only the leader holds the item, but both have the task for it.
		couple.Owner.SyuukakuItem = camp.Map.BuildItemObject(30, 25, apple);
		foreach (Human human in couple.Humans)
		{
			(human.Position, human.Visit, human.vehicle_) = (camp.Path, tree, VehicleData.data[VehicleData.ID_ZITENSYA]);
			human.Tasks.AddSyuukakuItem(apple, 120);
		}
		camp.Step(10);
		// Moving the tree by two tiles must remove the item and end the tasks and the ride of
		// both, not just of the leader.
		camp.Map.Replace(30, 25, 32, 25, -1);
		Assert.Empty(camp.Map.ItemList);
		Assert.All(couple.Humans, static human => Assert.Equal((true, null, null), (human.Tasks.Empty, human.SyuukakuItem, human.vehicle_)));
	}

	private static int? Draw(Camp camp, Human guest)
	{
		camp.Map.GetRandomMapChipItem(guest, 0, out ItemData item, out _);
		return item?.id_;
	}
}

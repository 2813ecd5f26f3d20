/*
 * Checks that the members of a party meet, walk, ride and rest together, even when they are split
 * or a fence lies between them. Each test builds a Camp, brings the party into a certain situation
 * and lets the game run with Until until a task or state shows the result. Where time matters, the
 * static game clock is then compared with a limit. Map positions are written as
 * Mapchips[row][column], while Build takes the column first.
 */
using data;
using game;
using main;
using map;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Visitors;

/// <summary>Those who came together stay together.</summary>
public sealed class PartyTest
{
	private const int FENCE = 157;
	private const int BENCH = 61;

	[Fact]
	public void WhoeverIsHomeComesToLunchAsWell()
	{
		Camp camp = new();
		camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_5], 0, false);
		HumanGroup family = camp.Send(3);
		Human owner = family.Owner;
		// The tent has to stand before anyone can go home to it.
		camp.Until(() => owner.home_.IsTentBuildEnd && !owner.home_.Building.IsTentBuild());
		// The owner stays alone, and the two others form a part with its own leader.
		family.Separate(1);
		Human other = family.child_[0].Owner;
		other.ReturnHome(Human.STATE_HOME, false);
		camp.Until(() => other.state_ == Human.STATE_HOME);
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		camp.Until(() => owner.FlagCheckOwner(Human.FLAG_MESHI_TABERU));
		Assert.False(family.IsSeparate());
		// The clock was set to 12:00, so the meal must have begun by 15:00.
		Assert.InRange(S.Gametime, 0, AppData.GetGameTime(1, 4, 15, 0, 0, 0));
	}

	[Fact]
	public void WhoeverIsOnHisWayElsewhereComesToLunchAtOnce()
	{
		Camp camp = new();
		camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_5], 0, false);
		HumanGroup couple = camp.Send(2);
		Human owner = couple.Owner;
		camp.Until(() => owner.home_.IsTentBuildEnd && !owner.home_.Building.IsTentBuild());
		owner.Stop();
		couple.Separate(1);
		Human other = couple.child_[0].Owner;
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		// Keeps the other one walking between columns 26 and 35 until the leader calls the party
		// together. The call then has to reach him on his way, not while he is idle.
		for (int way = 0; owner.Tasks.Search(HumanTask.ID_SYUUGOU) == null; way++)
		{
			other.Stop();
			other.TaskAddRoute(camp.Map.Mapchips[24][way % 2 == 0 ? 26 : 35].GetCenter(), HumanTask.ID_SUWARU, null, false, -1, -1, -1);
			camp.Until(() => other.Tasks.FirstId == HumanTask.ID_SUWARU || owner.Tasks.Search(HumanTask.ID_SYUUGOU) != null);
		}
		long start = S.Gametime;
		camp.Until(() => other.Tasks.Search(HumanTask.ID_SYUUGOU) != null);
		// He may take a quarter of an hour to react, which is too short for finishing his walk and
		// a rest first.
		Assert.InRange(S.Gametime - start, 0, GameCalender.TIME_HOUR / 4);
	}

	/// <summary>A fence may lie between them, or between the places to which they go.</summary>
	[Theory]
	[InlineData(25, 27, 24)]
	[InlineData(27, 25, 24)]
	public void NobodyWalksAroundTheCampAlone(int leader, int other, int goal)
	{
		Camp camp = new();
		// The fence fills row 26. One of the two starts in row 25 and the other in row 27, so in
		// one case the leader has to get around it and in the other his companion.
		for (int xi = 25; xi <= 36; xi++)
			camp.Map.Build(FENCE, xi, 26, true);
		// The ways are updated after building, before anyone looks for a route.
		camp.Map.UpdateWay();
		HumanGroup couple = camp.Send(2);
		(couple.Humans[0].Position, couple.Humans[1].Position) = (camp.Map.Mapchips[leader][30].GetCenter(), camp.Map.Mapchips[other][30].GetCenter());
		couple.Owner.TaskAddRoute(camp.Map.Mapchips[goal][30].GetCenter(), HumanTask.ID_SUWARU, null, true, -1, -1, -1);
		long start = S.Gametime;
		camp.Until(() => couple.Humans.TrueForAll(static human => human.Tasks.FirstId == HumanTask.ID_SUWARU));
		Assert.InRange(S.Gametime - start, 0, GameCalender.TIME_HOUR);
	}

	/// <summary>Where the bench is, all around it are others, and behind it is a fence.</summary>
	[Fact]
	public void NobodyGetsOffBehindAFence()
	{
		Camp camp = new();
		for (int xi = 25; xi <= 36; xi++)
			camp.Map.Build(FENCE, xi, 26, true);
		// The benches take the destination and its neighbours in rows 27 and 28. With the fence in
		// row 26, the free tiles beyond it in row 25 are close but on the wrong side.
		foreach ((int xi, int yi) in ((int, int)[])[(30, 27), (29, 27), (31, 27), (29, 28), (30, 28), (31, 28)])
			camp.Map.Build(BENCH, xi, yi, true);
		camp.Map.UpdateWay();
		Human rider = camp.Send(1).Owner;
		rider.Position = camp.Map.Mapchips[31][30].GetCenter();
		Point place = rider.group_.GetNorimonoOriruPoint(rider, camp.Map.Mapchips[27][30].GetCenter());
		// The rider comes from row 31, so a place from row 27 on lies on his side of the fence.
		Assert.InRange(camp.Map.GetMapChip(place.X, place.Y).Yi, 27, 31);
	}

	/// <summary>The leader had other plans when only one of them had mounted.</summary>
	[Fact]
	public void NobodySitsDownOnHisBicycle()
	{
		Camp camp = new();
		HumanGroup couple = camp.Send(2, day: true);
		foreach (Human human in couple.Humans)
			human.Position = camp.Path;
		// Only the companion is mounted, so the vehicle must be given up although the leader has
		// none.
		couple.Humans[1].vehicle_ = VehicleData.data[VehicleData.ID_ZITENSYA];
		couple.Owner.TaskAddRoute(camp.Map.Mapchips[24][30].GetCenter(), HumanTask.ID_SUWARU, null, true, -1, -1, -1);
		camp.Until(() => couple.Humans.TrueForAll(static human => human.Tasks.FirstId == HumanTask.ID_SUWARU));
		Assert.Null(couple.Humans[1].vehicle_);
	}

	[Fact]
	public void NobodyStaysByTheFireWithoutHisLeader()
	{
		// The look at the fire depends on chance, so several seeds are tried.
		for (int seed = 0; seed < 10; seed++)
		{
			Camp camp = new(seed);
			S.Gametime = AppData.GetGameTime(1, 4, 20, 0, 0, 0);
			HumanGroup family = camp.Send(3);
			family.Owner.CheckIn(1);
			// Sets the tent to finished at once, so that nobody is busy building it.
			family.Owner.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
			family.Owner.home_.AddEquipment((Building)camp.Map.Build(ChipModel.ID_TAKIBI, 30, 27, true).Building);
			foreach (Human human in family.Humans)
			{
				human.Position = camp.Path;
				human.Tasks.AddTakibiRandom(100);
				// The long wait keeps the plan from running out. Whoever has finished with the
				// fire then shows a different first task.
				human.Tasks.AddWait(Camp.DAY);
			}
			// In the morning, one look at the fire is enough.
			family.Owner.flag_ |= Human.FLAG_ASA;
			camp.Until(() => family.Owner.Tasks.FirstId != HumanTask.ID_TAKIBI_RANDOM);
			// One more step lets the others notice that their leader has stopped.
			camp.Step();
			Assert.DoesNotContain(family.Humans, static human => human.Tasks.FirstId == HumanTask.ID_TAKIBI_RANDOM);
		}
	}
}

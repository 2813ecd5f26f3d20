/*
 * Tests which activities guests choose, and what the chosen tasks do to the map, their group and
 * their belongings. Camp sets up a map with guests and moves time on by Step or Until. Some tests
 * ask GetRandomCustomerAction or Action many times, since the choice is random, and others queue a
 * task directly and follow it to its end. What a guest may do depends on shared state, such as
 * S.Gametime and the map's buildings, so that is set before he is asked.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using ui;
using Xunit;
using static game.Human.CustomerActionTypes;
using TaskId = zorva.vessa.ui.Id;

namespace Game.Tests.Visitors;

/// <summary>What guests make up their mind to do, and how they do it.</summary>
public sealed class ActivityTest
{
	private const int CAMPFIRE_SET = 69;
	private const int FISHING_ROD = 49;
	private const int RABBIT_HUTCH = 129;
	private const int SNOWMAN = 152;
	private const int KIOSK = 71;

	private static KukakuData LargeSite => KukakuData.data[KukakuData.ID_5];

	[Fact]
	public void TheMorningAndTheNightBelongToTheFire()
	{
		Camp camp = new();
		Human guest = camp.Send(1).Owner;
		guest.flag_ |= Human.FLAG_ASA;
		Assert.Equal([TAKIBI_RANDOM], Draw(guest, USE_NONE));
		guest.flag_ = 0;
		guest.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
		S.Gametime = AppData.GetGameTime(1, 4, 22, 0, 0, 0);
		Assert.Equal([TAKIBI_RANDOM, YOZORA_MIAGERU], Draw(guest, USE_NONE));
		// What was done last isn't drawn again, so after the stars only the fire is left.
		Assert.Equal([TAKIBI_RANDOM], Draw(guest, YOZORA_MIAGERU));
	}

	[Theory]
	[InlineData(1, 4, false)]
	[InlineData(1, 12, true)]
	[InlineData(2, 4, true)]
	public void ThingsAreMadeByHandInWinterAndLaterAlways(int year, int month, bool made)
	{
		Camp camp = new();
		Human guest = camp.Send(1).Owner;
		guest.home_.Mapchip = (MapChip)camp.Map.Build(RABBIT_HUTCH, 27, 24, true);
		S.Gametime = AppData.GetGameTime(year, month, 12, 0, 0, 0);
		// In the first year April is too early and December is not; from the second year on the
		// month no longer matters.
		Assert.Equal(made, Draw(guest, USE_NONE).Contains(SEISAKUBUTSU));
	}

	[Fact]
	public void OnlyInvitedGuestsGoToSeeAnimals()
	{
		Camp camp = new();
		Human guest = camp.Send(1).Owner;
		guest.Position = camp.Map.Mapchips[26][30].GetCenter();
		camp.Map.Build(RABBIT_HUTCH, 27, 24, true);
		Assert.DoesNotContain(TALK_ANIMAL, Draw(guest, USE_NONE));
		// The same guest at the same place now counts as invited, which alone adds the animals.
		// The flag for a day visit takes them away again.
		camp.Map.syoutaiHuman_ = guest;
		Assert.Equal([USE_BUILDING, TALK_ANIMAL], Draw(guest, USE_NONE));
		Assert.Equal([USE_BUILDING], Draw(guest, TALK_ANIMAL));
		guest.flag_ |= Human.FLAG_HIGAERI;
		Assert.Equal([USE_BUILDING], Draw(guest, USE_NONE));
	}

	[Fact]
	public void AFamilyLightsItsFireCooksOnItAndSitsByIt()
	{
		// Not every family sits by it in the evening.
		Camp camp = new(seed: 4);
		Kukaku site = camp.Map.BuildKukaku(33, 31, LargeSite, 0, false);
		HumanGroup family = camp.Send(3);
		Human owner = family.Owner;
		// The fire comes from his purchases, so he needs the set before he looks for something to
		// do.
		owner.GetCharacter().AddKounyuu(new Character.Kounyuu(UrimonoData.data[CAMPFIRE_SET], 0, 1, null));
		camp.Until(() => owner.home_.GetTakibi() != null);
		Building fire = owner.home_.GetTakibi();
		Assert.True(site.CheckLot(fire.xi_, fire.yi_));
		Assert.True(fire.Objects[0].Show);

		camp.Until(() => owner.Tasks.FirstId == HumanTask.ID_SYOKUZI_TSUKURU);
		camp.Step();
		// Object 0 of the building is shown while the fire burns, and object 2 while something is
		// cooked on it.
		Assert.True(fire.Objects[2].Show);
		// It is the third time that he cooks.
		owner.GetCharacter().tensyon_ = 68;
		camp.Until(() => owner.Tasks.FirstId == HumanTask.ID_SYOKUZI_TABERU);
		Assert.False(fire.Objects[2].Show);
		// The meal gives each of them 34: 68 + 34 = 102 for the owner, and 34 for the others, who
		// began at 0.
		Assert.Equal([102, 34, 34], family.Humans.Select(static human => human.GetCharacter().tensyon_));
		camp.Step(20);
		Assert.All(family.Humans, human => Assert.Equal((HumanTask.ID_SYOKUZI_TABERU, true), (human.Tasks.FirstId, human.syouhin_[0].IsTabemono())));
		camp.Until(() => owner.Tasks.FirstId != HumanTask.ID_SYOKUZI_TABERU);
		Assert.True(owner.IsAura);
		// Others who stand for the same row neither glow nor end it when they leave.
		Human twin = camp.Send(1).Owner;
		Assert.Equal((owner.characterIndex_, false), (twin.characterIndex_, twin.IsAura));
		// The glow must last at least 4 * 102 - 20 = 388 steps. The twin leaves after 88 of them,
		// and it must go on.
		for (int left = 4 * 102 - 20; left > 0; left--, camp.Step())
		{
			Assert.True(owner.IsAura);
			if (left == 300)
				AppData.GetInstance().world_.Remove(twin);
		}
		camp.Until(() => !owner.IsAura);
		// He is still in the camp, so the glow ran out by itself and not because he left.
		Assert.Contains(owner, camp.Visitors);

		// There are the stars, too.
		camp.Until(() => StayTime.IsNight && (owner.Tasks.FirstId == HumanTask.ID_TAKIBI_RANDOM || owner.Tasks.FirstId == HumanTask.ID_YOZORAWO_MIAGERU));
		camp.Until(() => owner.state_ == Human.STATE_SLEEP);
		// The fire goes out while the owner sleeps, and he returns to it in the morning.
		Assert.False(fire.Objects[0].Show);
		camp.Until(() => owner.Tasks.FirstId == HumanTask.ID_TAKIBI_RANDOM);
		Assert.True(StayTime.IsAsa);
		camp.Until(() => camp.Visitors.Length == 0);
		// The fire belongs to its guests: once all have gone it is taken off the map.
		Assert.DoesNotContain(fire, camp.Map.buildings_);
	}

	[Fact]
	public void PartiesEatAtSeatsOfTheirOwn()
	{
		Camp camp = new();
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		var kiosk = (Building)camp.Map.Build(KIOSK, 28, 25, true).Building;
		int[] seats = [.. Enumerable.Range(0, 2).Select(_ =>
		{
			Human guest = camp.Send(2).Owner;
			guest.Position = camp.Path;
			guest.flag_ |= Human.FLAG_MESHI_TUKURU;
			guest.home_.ChangeTentState(Home.TENT_STATE_DONT_CONSTRUCT);
			guest.Action();
			// All members share one visit and one seat index, which the second party must not get
			// as well.
			Assert.All(guest.group_.Humans, human => Assert.Equal((kiosk, guest.VisitGroupIndex), (human.Visit, human.VisitGroupIndex)));
			return guest.VisitGroupIndex;
		})];
		// Sorted, since it doesn't matter which party gets which seat.
		Assert.Equal([0, 1], seats.Order());
	}

	[Fact]
	public void WhoeverTalksToAHorseAloneRidesIt()
	{
		Camp camp = new();
		Human guest = camp.Send(1, day: true).Owner;
		Human horse = AppData.GetInstance().world_.Add(new Human(camp.Map, Human.TYPE_ANIMAL, Character.ID_UMA, false));
		(guest.Position, horse.Position) = (camp.Path, camp.Path);
		camp.Map.CreateHumanGroup(horse, HumanGroup.TYPE_SYUUDAN);
		// Keeps the horse standing there, so that it can be found.
		horse.Tasks.AddIdle(Camp.DAY);
		// An id asks for that kind of animal, and -1 for any.
		Assert.Null(guest.GetRandomDoubutsu(Character.ID_UMA + 1));
		Assert.Equal(horse, guest.GetRandomDoubutsu(-1));

		(guest.target_, horse.target_) = (horse, guest);
		// An animal that already has a partner isn't offered.
		Assert.Null(guest.GetRandomDoubutsu(-1));
		horse.ClearTask();
		horse.Tasks.AddDoubutsuTalk(-1, 105);
		guest.Tasks.AddDoubutsuTalk(-1, 200);
		camp.Step(150);
		// After 150 steps the horse's own 105 are over, but it stays until the guest has finished
		// his 200.
		Assert.Equal(HumanTask.ID_DOUBUTSU_TALK, horse.Tasks.FirstId);
		camp.Until(() => guest.target_ == null);
		// Both now point at each other as a riding pair, and the link for talking is gone.
		Assert.Equal((horse, guest, null), (guest.rideTarget_, horse.rideTarget_, horse.target_));
		Assert.False(horse.Visible());
	}

	/// <summary>On a site there is no room for it.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WhatSomebodyMakesIsAdmiredAndGone(bool onSite)
	{
		Camp camp = new();
		Human guest = camp.Send(1, day: true).Owner;
		MapChip chip = camp.Map.Mapchips[26][30];
		guest.Position = chip.GetCenter();
		if (onSite)
			guest.home_.Mapchip = camp.Map.Mapchips[camp.Map.BuildKukaku(33, 31, LargeSite, 0, false).Yi][33];
		guest.Tasks.AddBuildSeisakubutsu(ChipModel.data[SNOWMAN]);
		camp.Step(50);
		// The task runs in both cases, but on a site nothing is put on the cell.
		Assert.Equal(onSite ? null : SNOWMAN, chip.Building?.ModelId);
		if (onSite)
			return;
		camp.Until(() => guest.Tasks.FirstId == HumanTask.ID_STAY);
		// The maker stays to look at his work, and the end of that visit removes it.
		Assert.Equal(chip.Building, guest.Visit);
		camp.Until(() => guest.Tasks.FirstId != HumanTask.ID_STAY);
		Assert.Null(chip.Building);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void OnlyThoseMakeThingsWhoseStayLeavesRoomForIt(bool onSite)
	{
		Camp camp = new();
		// December of the second year, so that the season doesn't forbid it and only the site
		// makes the difference.
		S.Gametime = AppData.GetGameTime(2, 12, 10, 0, 0, 0);
		Human guest = camp.Send(1, day: true).Owner;
		guest.Position = camp.Path;
		if (onSite)
			camp.Map.BuildKukaku(33, 31, LargeSite, 0, false);
		guest.home_.Mapchip = (MapChip)camp.Map.Build(ChipModel.ID_TENT_SAMPLE, 32, 30, true);
		guest.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
		guest.soubi_.Add(guest.home_.Building.Model);
		guest.CheckIn(0);
		HashSet<bool> made = [];
		for (int i = 0; i < 300; i++)
		{
			// Action must start from an empty queue, or an earlier choice would be found again.
			guest.ClearTask();
			guest.Action();
			made.Add(guest.Tasks.Search(HumanTask.ID_BUILD_SEISAKUBUTSU) != null);
		}
		// With a site it must not come up in any of 300 tries; without one, once is enough.
		Assert.Equal(!onSite, made.Contains(true));
	}

	[Fact]
	public void AnAnglerLooksAtTheWater()
	{
		Camp camp = new();
		camp.Map.Build(ChipModel.ID_KAWA_RANGE, 30, 25, true);
		// The river was put on a finished map, so the ways and cached values must be renewed
		// before guests look for water.
		camp.Map.UpdateWay();
		camp.Map.ClearCacheValue();
		Human guest = camp.Send(1, day: true).Owner;
		guest.Position = camp.Map.Mapchips[27][30].GetCenter();
		guest.GetCharacter().AddKounyuu(new Character.Kounyuu(UrimonoData.data[FISHING_ROD], 0, 1, null));
		guest.home_.ChangeTentState(Home.TENT_STATE_DONT_CONSTRUCT);
		for (int rest = 1000; guest.SyuukakuItem?.data_.id_ != ItemData.ID_SAKANA; rest--)
		{
			Assert.True(rest > 0);
			guest.ClearTask();
			// Resetting the count lets him choose afresh each time, as if he had done nothing yet.
			// The loop gives up after 1000 tries.
			guest.actionNum_ = 0;
			guest.Action();
		}
		ItemObject fish = guest.SyuukakuItem;
		// The fish lies in the river cell and stays hidden until he begins to fish.
		Assert.Equal((30, 25, false), (fish.Xi, fish.Yi, fish.Visible()));
		camp.Until(() => guest.Tasks.FirstId == HumanTask.ID_SYUUKAKU_ITEM);
		// He stands beside the water, and the neighbour in the direction he faces is the cell of
		// the fish.
		Assert.Equal(fish.Mapchip, ((MapChip)guest.GetMapchip()).GetTonari(guest.dir_));
		Assert.True(fish.Visible());
		camp.Until(() => guest.SyuukakuItem == null);
		Assert.DoesNotContain(fish, camp.Map.ItemList);
	}

	/// <summary>A ball, a toy car, a blanket for the stars, a knife, a book, and a ring for the river.</summary>
	[Theory]
	[InlineData(53, 2, 4, 12, 34)]
	[InlineData(56, 1, 4, 12, 11)]
	[InlineData(15, 1, 4, 19, 19)]
	[InlineData(67, 2, 4, 12, 59)]
	[InlineData(61, 1, 4, 12, 33)]
	[InlineData(55, 1, 7, 12, VisitAnimeData.ID_OYOGU)]
	public void GuestsPlayWithWhatTheyHaveBrought(int goods, int people, int month, int hour, int game)
	{
		Camp camp = new();
		camp.Map.Build(ChipModel.ID_KAWA_RANGE, 30, 25, true);
		camp.Map.UpdateWay();
		camp.Map.ClearCacheValue();
		S.Gametime = AppData.GetGameTime(1, month, hour, 0, 0, 0);
		Human guest = camp.Send(people).Owner;
		guest.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
		guest.CheckIn(0);
		guest.Position = camp.Map.Mapchips[27][30].GetCenter();
		guest.GetCharacter().AddKounyuu(new Character.Kounyuu(UrimonoData.data[goods], 0, 1, null));
		TaskId task = VisitAnimeData.data[game].GetHumanTaskId();
		// Contains stops at the first match, so the task that was found is still queued for the
		// checks below.
		Assert.Contains(Enumerable.Range(0, 1000), _ =>
		{
			guest.ClearTask();
			guest.actionNum_ = 0;
			guest.Action();
			return guest.Tasks.Search(task) != null;
		});
		// The whole party takes part, and nobody was split off for it.
		Assert.Equal(people, guest.group_.Num);
		Assert.True(BodySet.CheckGroup(VisitAnimeData.data[game].sebChara_, guest.Tasks.Search(task).I[0]));
	}

	[Fact]
	public void APartyGoesOnAloneWhereThereIsNoRoomForAll()
	{
		Camp camp = new();
		HumanGroup family = camp.Send(3);
		Human owner = family.Owner;
		// With nothing to rent the command reports failure.
		Assert.False(owner.MakeRentalshisetsuCommand());
		// The pattern also passes over empty rows of the table.
		ChipModel hammock = ChipModel.data.First(static model => model is { type_: ChipModel.TYPE_RENTAL_SHISETSU });
		Building rental = (Building)camp.Map.Build(hammock.id_, 27, 24, true).Building;
		owner.home_.AddEquipment(rental);
		owner.home_.ChangeTentState(Home.TENT_STATE_BUILD_END);
		Assert.True(owner.MakeRentalshisetsuCommand());
		// The owner goes alone, the other two become a child group, and the total still counts all
		// three.
		Assert.Equal((1, 2, 3), (family.Num, family.child_[0].Num, family.GetTotalNum()));
		Assert.Equal(rental, owner.Visit);
	}

	/// <summary>All that is drawn in many attempts, in the order of the values.</summary>
	private static Human.CustomerActionTypes[] Draw(Human guest, Human.CustomerActionTypes latest) =>
		[.. new SortedSet<Human.CustomerActionTypes>(Enumerable.Range(0, 400).Select(_ => guest.GetRandomCustomerAction(latest)))];
}

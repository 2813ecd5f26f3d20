/*
 * Tests how visitors come to a camp, find a place, pay, sleep and go, and what happens when there
 * is no place or a task can't go on. A test prepares the map and sends a group with Camp.Send, or
 * lets arrivals happen through AppData.Update, then runs the camp with Until or Step. Money, time
 * and sales are read from S, and the sign that a group waits for a site is AppDraw.manshitsu_.
 * These are static, so their values don't belong to one Camp object.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using main;
using ui;
using Xunit;

namespace Game.Tests.Visitors;

public sealed class StayTest
{
	[Theory]
	[InlineData(0, false)]
	[InlineData(0, true)]
	[InlineData(77, false)]
	public void AFamilyStaysForANight(int seed, bool reload)
	{
		Camp camp = new(seed);
		Kukaku site = camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_5], 0, false);
		Human owner = camp.Send(3).Owner;
		long money = S.Money;
		camp.Until(() => owner.state_ == Human.STATE_SLEEP);
		// The stay and the fire are both paid by the time the owner sleeps.
		Assert.Equal(site.GetSyukuhakuRyoukin() + owner.home_.GetTakibi().GetRyoukin(owner, 0), S.Money - money);
		Assert.Equal((S.Money - money, owner.group_), (S.MonthUriage, site.ReserveGroup));
		Assert.True(site.CheckLot(owner.home_.Xi, owner.home_.Yi));
		Assert.Equal(ChipModel.TYPE_TENT, owner.home_.Building.Model.type_);
		// Taken again after the evening's payments, so that the check at the end shows that
		// leaving neither costs nor brings anything.
		money = S.Money;

		if (reload)
			camp.Reload();
		camp.Until(() => camp.Visitors.Length == 0);
		// The site is fetched from the map again, because after a Reload the old reference would
		// show the state before it. The owner isn't used any more for the same reason.
		site = Assert.Single(camp.Map.KukakuList);
		Assert.Equal((1, null, money), (site.RecordTotalSyukuhakuNum, site.ReserveGroup, S.Money));
		Assert.Empty(camp.Map.HumanGroupList);
		Assert.Empty(camp.Map.HomeList);
		Assert.DoesNotContain(camp.Map.buildings_, building => building.Model.type_ == ChipModel.TYPE_TENT);
	}

	[Fact]
	public void ALodgingIsPaidOnceAndBecomesFreeAgain()
	{
		Camp camp = new();
		Kukaku site = camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_0], 0, false);
		// Read before the group comes and compared after it has gone, so a second payment at any
		// time of the stay would show.
		long money = S.Money;
		Human owner = camp.Send(2).Owner;
		camp.Until(() => owner.state_ == Human.STATE_SLEEP);
		// Here the home is the building of the site itself, not a tent, and the link has to hold
		// in both directions.
		Assert.Equal((site.GetSyukuhakuBuilding(), owner), (owner.home_.Building, site.GetSyukuhakuBuilding().Owner));
		camp.Until(() => camp.Visitors.Length == 0);
		Assert.Equal(site.GetSyukuhakuRyoukin(), S.Money - money);
		// The building outlives its guest, so it must forget him or nobody else could be its
		// owner.
		Assert.Null(site.GetSyukuhakuBuilding().Owner);
		Assert.Null(site.ReserveGroup);
	}

	[Fact]
	public void AGroupWaitsAtTheReceptionUntilThereIsASite()
	{
		Camp camp = new();
		Human owner = camp.Send(2).Owner;
		camp.Until(() => AppDraw.manshitsu_);
		// While the group waits, the owner has a home without a model and stays at his task until
		// a site is built.
		Assert.Null(owner.home_.Model);
		Assert.Equal(HumanTask.ID_STAY, owner.Tasks.FirstId);
		camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_4], 0, false);
		camp.Until(() => owner.state_ == Human.STATE_SLEEP);
		Assert.False(AppDraw.manshitsu_);
		Assert.Equal(20, owner.home_.effectFrame_);
	}

	/// <summary>The counter of the sites would blink while the next player is still being welcomed.</summary>
	[Fact]
	public void NobodyWaitsForASiteInTheNextGame()
	{
		Camp camp = new();
		camp.Send(2);
		camp.Until(() => AppDraw.manshitsu_);
		// The flag is static and would survive into the next game unless NewGame cleared it.
		AppData.GetInstance().NewGame(0, ["川", 1L]);
		Assert.False(AppDraw.manshitsu_);
	}

	[Fact]
	public void WhoeverHasHisPlaceNeednotWaitForASite()
	{
		// The first group finds no site and raises the flag. The visitor who brings his own tarp
		// must not be held up by it, and has two hours to put it up.
		Camp camp = new();
		camp.Send(2);
		camp.Until(() => AppDraw.manshitsu_);
		Human visitor = camp.Send(1, day: true).Owner;
		// The rows of ChipModel.data may be null, hence the test with a question mark.
		visitor.soubi_.Add(ChipModel.data.First(static model => model?.IsTarp() == true));
		long start = S.Gametime;
		camp.Until(() => visitor.home_.IsTentBuildEnd);
		Assert.InRange(S.Gametime - start, 0, 2 * GameCalender.TIME_HOUR);
	}

	/// <summary>Nobody comes back whom the reception has sent away, and nobody stays at it for ever.</summary>
	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void WhoeverFindsNoPlaceLeavesTheSameDay(bool tooSmall)
	{
		// Without a site there is nothing to choose; with ID_4 there is one, but not for a group
		// of three. In both cases nobody pays and no home is left behind.
		Camp camp = new();
		if (tooSmall)
			camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_4], 0, false);
		camp.Send(3);
		long evening = AppData.GetGameTime(1, 4, StayTime.NIGHT_HOUR + 2, 0, 0, 0);
		camp.Until(() => camp.Visitors.Length == 0);
		Assert.True(S.Gametime < evening);
		Assert.Equal(0, S.MonthUriage);
		Assert.Empty(camp.Map.HomeList);
	}

	[Fact]
	public void DayVisitorsWithoutATentLeaveWhenTheyHaveHadTheirFill()
	{
		Camp camp = new();
		Human human = camp.Send(1, day: true).Owner;
		(human.Position, human.actionNumLimit_) = (camp.Path, 3);
		// With an action limit of three he has to be on his way out between ten and five o'clock.
		camp.Until(() => human.IsExit());
		Assert.InRange(S.Gametime, AppData.GetGameTime(1, 4, 10, 0, 0, 0), AppData.GetGameTime(1, 4, 17, 0, 0, 0));
		// Being on the way out isn't being gone: he fades first, and only then may the lists of
		// visitors, groups and homes be empty.
		camp.Until(() => human.fade_ < 0);
		camp.Until(() => camp.Visitors.Length == 0);
		Assert.Empty(camp.Map.HumanGroupList);
		Assert.Empty(camp.Map.HomeList);
	}

	/// <summary>Only somebody who has left his tarp at home has no time.</summary>
	[Theory]
	[InlineData(false, 3, 5)]
	[InlineData(true, 1, 2)]
	public void DayVisitorsComeForAWhile(bool ownsTarp, int least, int most)
	{
		const int TARP = 11;
		Camp camp = new();
		S.Gametime = AppData.GetGameTime(1, 5, 9, 0, 0, 0);
		foreach (int story in (int[])[EventData.ID_CAMPJYOU_OPEN, EventData.ID_HAZIMETE_HAIKAA])
			EventData.data[story].executed_ = true;
		// Everybody who may come gets a tarp, but only those who arrive with nothing in soubi_ are
		// counted below, so these are the ones who left it at home.
		if (ownsTarp)
			foreach (Character person in Character.GetFindCustomerList())
				person.AddKounyuu(new Character.Kounyuu { urimono_ = UrimonoData.data[TARP] });
		HashSet<int> limits = [];
		for (int arrivals = 0; arrivals < 200; arrivals++)
		{
			AppData.GetInstance().Update(40);
			foreach (Human human in camp.Visitors.Where(static human => (human.flag_ & Human.FLAG_HIGAERI) != 0 && human.soubi_.Count == 0))
				limits.Add(human.actionNumLimit_);
			// Everybody is sent off after being counted, so that new visitors keep coming through
			// all 200 rounds.
			foreach (Human human in camp.Visitors)
				human.flag_ |= Human.FLAG_EXIT;
		}
		// Each limit of the range must occur and no other may. For 3 and 5 the range has 5 - 3 + 1
		// = 3 numbers: 3, 4 and 5.
		Assert.Equal(Enumerable.Range(least, most - least + 1), limits.Order());
	}

	/// <summary>That site can neither be moved nor removed before its guest has come.</summary>
	[Fact]
	public void OthersComeWhileNobodyCanReachTheSiteOfATour()
	{
		Camp camp = new();
		S.Gametime = AppData.GetGameTime(1, 5, 9, 0, 0, 0);
		EventData.data[EventData.ID_CAMPJYOU_OPEN].executed_ = true;
		Kukaku site = camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_4], 0, false);
		// Lays a closed ring of ID_KAWA_RANGE around the site, one cell wide. CheckLot leaves out
		// the cells of the site itself. UpdateWay has to follow, so that the ways are worked out
		// with the ring in place.
		for (int xi = site.Left - 1; xi <= site.Right + 1; xi++)
			for (int yi = site.Top - 1; yi <= site.Bottom + 1; yi++)
				if (!site.CheckLot(xi, yi))
					camp.Map.Build(ChipModel.ID_KAWA_RANGE, xi, yi, true);
		camp.Map.UpdateWay();
		Assert.True(site.IsMichiganai());
		(camp.Map.syoutai_, camp.Map.syoutaiKukaku_) = (SyoutaiData.data.First(static row => row?.Chara != null), site);
		for (int arrivals = 0; arrivals < 20; arrivals++)
			AppData.GetInstance().Update(40);
		// The visitor must be one who stays overnight; a day visitor would prove nothing about
		// sites.
		Assert.Contains(camp.Visitors, static human => human.IsCustomer() && (human.flag_ & Human.FLAG_HIGAERI) == 0);
	}

	[Fact]
	public void WhoeverCannotGoOnLeaves()
	{
		Camp camp = new();
		Human planner = camp.Send(1, day: true).Owner;
		Human worker = camp.Send(1).Owner;
		planner.Position = worker.Position = camp.Path;
		// Both are given a state that can't be carried on: one lacks his soubi_, the other has a
		// task with no values in I. The step has to turn them towards the exit instead of failing.
		planner.soubi_ = null;
		worker.Tasks.AddState(Human.STATE_NORMAL);
		worker.Tasks.First.I = [];
		camp.Step();
		Assert.True(planner.IsExit() && worker.IsExit());
		// On the way out there is nothing more to give up.
		worker.Tasks.BeginInsert();
		worker.Tasks.AddState(Human.STATE_NORMAL);
		worker.Tasks.First.I = [];
		camp.Step();
		// The second time the worker is taken out at once, together with his group, while the
		// planner still walks to the exit.
		Assert.Equal([planner], camp.Visitors);
		Assert.Equal([planner.group_], camp.Map.HumanGroupList);
	}

	[Fact]
	public void WhoeverDoesTheSameForADayGivesItUp()
	{
		Camp camp = new();
		Human human = camp.Send(1).Owner;
		human.Position = camp.Path;
		human.Tasks.AddHappy(1);
		// Starts just short of a day, so the test needn't run a whole one. Two more steps are
		// allowed, the third makes him leave.
		human.Tasks.First.Count = Camp.DAY - 1;
		camp.Step(2);
		Assert.False(human.IsExit());
		camp.Step();
		Assert.True(human.IsExit());
	}
}

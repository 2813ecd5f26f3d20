/*
 * Checks what one update of a map does: it lists the facilities open to visitors, raises records,
 * counts down building effects, brings and sends away animals, and moves the shop's doors. The
 * constructor sets the game time to noon, so the tests don't depend on the time another one left
 * behind. Most tests place facilities, call OnUpdate and read the result. The end of a month is
 * tested through the update of the whole game.
 */
using System;
using System.Linq;
using data;
using game;
using map;
using ui;
using Xunit;
using zorva.framework.world.script;

namespace Game.Tests.Map;

public sealed class UpdateTest
{
	private const int FOUNTAIN = 60;
	private const int BENCH = 61;
	private const int PASTURE = 98;

	private readonly Camp camp_ = new();

	public UpdateTest() => S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);

	[Fact]
	public void VisitorsChooseAmongOpenFacilitiesTheMostPopularFirst()
	{
		Camp.Change<ChipModel>(FOUNTAIN, row => row.param0Init_ = row.param0Max_ = 5);
		Camp.Change<ChipModel>(BENCH, row => row.param0Init_ = row.param0Max_ = 9);
		Building first = camp_.Place(FOUNTAIN, 25, 25);
		Building second = camp_.Place(FOUNTAIN, 29, 25);
		Building bench = camp_.Place(BENCH, 33, 25);
		Building owned = camp_.Place(BENCH, 37, 25);
		camp_.Place(FOUNTAIN, 20, 25);
		owned.Owner = camp_.Visit(30, 30);
		// Both fountains have a popularity of 5, yet the second, being recently built, must come
		// before the first.
		second.recentlyBuild_ = 3;
		camp_.Map.ClearCacheValue();
		camp_.Map.OnUpdate();
		Building[] mine = [first, second, bench, owned];
		// Intersect keeps the order of the map's list and drops what the test didn't place itself.
		// The owned bench is missing although it is as popular as the other.
		Assert.Equal([bench, second, first], camp_.Map.GetStayBuildingList().Intersect(mine));
		Assert.Equal([second], camp_.Map.GetStayRecentlyBuildingList());
	}

	[Fact]
	public void AtTheEndOfAMonthNobodyIsLeftBehind()
	{
		foreach (int story in (int[])[EventData.ID_CAMPJYOU_OPEN, EventData.ID_SHOP_KAITEN])
			EventData.data[story].executed_ = true;
		Human[] party = [.. Enumerable.Range(25, 3).Select(xi => camp_.Visit(xi, 30))];
		HumanGroup group = camp_.Map.CreateHumanGroup(party[0], HumanGroup.TYPE_SYUUDAN);
		Array.ForEach(party, group.AddHuman);
		// The clock stands just before the month ends, so a single update is enough to pass it.
		S.Gametime = AppData.GetGameTime(1, 4, 23, 49, 59, 0);
		camp_.Game.Update(1);
		Assert.All(party, static human => Assert.Equal(WorldTaskController.ID_REMOVE, human.Tasks.FirstId));
	}

	[Fact]
	public void RecordsOnlyRise()
	{
		(S.P0Saikou, S.P1Saikou, S.NinkiKakudukeSaikou) = (100_000, 0, 20);
		camp_.Place(FOUNTAIN, 25, 25);
		camp_.Map.ClearCacheValue();
		camp_.Map.OnUpdate();
		// The first and third records are higher than what the camp reaches and stay. The second
		// starts at 0 and takes the present value.
		Assert.Equal((100_000, camp_.Map.GetParam(1), 20), (S.P0Saikou, S.P1Saikou, S.NinkiKakudukeSaikou));
		Assert.True(S.P1Saikou > 0);
	}

	[Fact]
	public void WhatStandsOutsideTheLandWaits()
	{
		Building inside = camp_.Place(FOUNTAIN, 25, 25);
		// Without purchases the land begins in column 22, so column 20 is outside and its effect
		// time stands still.
		Building outside = camp_.Place(FOUNTAIN, 20, 25);
		(inside.BuildEffectTime, outside.BuildEffectTime) = (5, 5);
		camp_.Map.OnUpdate();
		Assert.Equal((4, 5), (inside.BuildEffectTime, outside.BuildEffectTime));
	}

	[Fact]
	public void AnimalsComeForWhatIsNearTheirHomeAndLeaveWithIt()
	{
		Character[] animals = [.. Character.data.Where(row => row?.id_ is 202 or > 202).Take(2)];
		Assert.Equal(Character.ID_UMA, animals[0].id_);
		CombinationData[] rows =
		[
			.. animals.Select(animal => new CombinationData
			{
				chips_ = [[0, FOUNTAIN, 0], [0, PASTURE, 0]], direction_ = CombinationData.DIRECTION_SINGLE, season_ = -1, chara_ = animal.id_,
			}),
		];
		Camp.Combine(rows);
		Building pasture = camp_.Place(PASTURE, 30, 25);
		camp_.Place(FOUNTAIN, 31, 25);
		camp_.Place(FOUNTAIN, 31, 24);
		camp_.Map.OnUpdate();
		// The second update must not bring the same animals again: there are still three
		// afterwards.
		camp_.Map.OnUpdate();
		// Each fountain brings a horse, and both the same other animal.
		Human[] guests = camp_.Map.GetObjects<Human>();
		Assert.Equal([animals[0], animals[1], animals[0]], guests.Select(guest => guest.GetCharacter()));
		Assert.All(guests, guest => Assert.Equal((pasture, Human.TYPE_ANIMAL), (guest.MyHome.Building, guest.type_)));
		Assert.Equal(Character.STATE_FINDED, animals[1].state_);
		camp_.Map.Destruct(camp_[31, 24]);
		camp_.Map.OnUpdate();
		// Only the horse of the lost fountain leaves. The other animal stays because the fountain
		// at 31,25 still fulfils its combination.
		Assert.Equal([false, false, true], camp_.Map.GetObjects<Human>().Select(guest => guest.IsExit()));

		camp_.Map.Destruct(camp_[31, 25]);
		camp_.Map.OnUpdate();
		Assert.All(guests, guest => Assert.True(guest.IsExit()));
		Assert.Null(pasture.GetHome());
		camp_.Place(FOUNTAIN, 31, 25);
		camp_.Map.OnUpdate();
		// The animals that are leaving are still on the map, so they are taken out to see only the
		// new ones.
		Human[] others = [.. camp_.Map.GetObjects<Human>().Except(guests)];
		Assert.Equal(2, others.Length);
		Assert.All(others, guest => Assert.Equal((pasture.GetHome(), false), (guest.MyHome, guest.IsExit())));
	}

	[Fact]
	public void AnUpdateTakesNoMemory()
	{
		Camp.Combine(new CombinationData { chips_ = [[0, FOUNTAIN, 0], [0, PASTURE, 0]], season_ = -1, chara_ = Character.ID_UMA });
		camp_.Place(PASTURE, 30, 25);
		camp_.Place(FOUNTAIN, 31, 25);
		foreach (GameMap map in (GameMap[])[camp_.Map, camp_.Shop])
		{
			// The first updates may still create lists and caches that later ones use again, so
			// they aren't measured.
			for (int i = 0; i < 3; i++)
				map.OnUpdate();
			// The count covers this thread alone, so work on other threads doesn't disturb it.
			long before = GC.GetAllocatedBytesForCurrentThread();
			map.OnUpdate();
			Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
		}
	}

	[Fact]
	public void DoorsOpenForAWhile()
	{
		camp_.Shop.ZidouDoor();
		int[] frames = [.. Enumerable.Range(0, 30).Select(i =>
		{
			// Whoever comes meanwhile doesn't open them anew.
			camp_.Shop.ZidouDoor();
			camp_.Shop.OnUpdate();
			return camp_.Shop.GetDrawZidouDoorFrame();
		})];
		// The doors are fully open for 21 updates and then close. A call has no effect until they
		// are shut; after 28 updates the next one opens them again.
		Assert.Equal([2, 3, .. Enumerable.Repeat(4, 20), 4, 3, 2, 1, 0, 0, 2, 3], frames);
	}
}

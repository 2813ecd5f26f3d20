/*
 * Tests how the customers of a shop queue at shelves, fill kago_, pay at a register and leave,
 * also when a shelf or register is moved, removed or empty. Each test builds its own BusyShop,
 * sends customers in or lets them come, and drives everything forward with Step. Loops that wait
 * for a state carry a limit, so a customer who gets stuck fails the test instead of hanging it.
 * Serve is the shared path from entering the shop to the first thing in the basket.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using main;
using map;
using Tests.Visitors;
using ui;
using Xunit;

namespace Game.Tests.Visitors;

public sealed class ShopTest
{
	/// <summary>
	/// Counted in steps, like Camp.DAY, so it can be compared with the loop counters below.
	/// </summary>
	private const int HOUR = Camp.DAY / 24;

	/// <param name="interval">After so many updates the shop is saved and loaded; 0 for never.</param>
	[Theory]
	[InlineData(1, 0)]
	[InlineData(2, 97)]
	public void CustomersPayForWhatTheyTakeAndGoHome(int seed, int interval)
	{
		const int DAYS = 7;
		BusyShop shop = new(seed) { Room = 15 };
		// Kept by Id, so that a customer still counts as the same one after a Reload.
		Dictionary<long, int> arrivals = [];
		HashSet<(int Task, int Model)> seen = [];
		int longestLine = 0;
		for (int time = 0; time < DAYS * Camp.DAY; time++)
		{
			shop.Step();
			foreach (Human2 customer in shop.Customers)
			{
				// TryAdd keeps the step at which he was first seen, so the difference below is the
				// length of his stay so far.
				arrivals.TryAdd(customer.Id, time);
				Assert.True(time - arrivals[customer.Id] < 16 * HOUR, $"{customer.GetLocation()} {customer.Tasks.First}");
				seen.Add((customer.Tasks.FirstId.Value, customer.Visit?.ModelId ?? -1));
				longestLine = int.Max(longestLine, customer.queueIndex_);
			}
			if (interval > 0 && time % interval == 0)
				shop.Reload();
			// At five in the morning.
			if (time % Camp.DAY == 20 * HOUR)
			{
				// The run starts at nine in the morning, as twenty hours later it is five. The
				// shop has to be empty before the sums are compared, because whoever still carried
				// something would not have paid for it yet.
				Assert.Empty(shop.Customers);
				int atRegister = shop.Map.GetBuildingList(ChipModel.ID_REGI).Sum(static register => register.tip_);
				Assert.Equal(shop.Shelves.Sum(static shelf => shelf.tip_), atRegister);
				foreach (var shelf in shop.Shelves)
					BusyShop.Fill(shelf);
			}
		}

		// Somebody must have stayed at each kind of shelf, so a shelf that customers ignore fails
		// here even if the money is right.
		Assert.All(shop.Shelves, shelf => Assert.Contains((HumanTask.ID_STAY.Value, shelf.ModelId), seen));
		Assert.Contains((HumanTask.ID_STAY.Value, ChipModel.ID_OTAMESHI), seen);
		Assert.InRange(longestLine, 1, 10);
		// For seven days that means 105 to 700 different customers.
		Assert.InRange(arrivals.Count, 15 * DAYS, 100 * DAYS);
	}

	[Fact]
	public void WhoeverBooksComesFirstNextMonth()
	{
		const int COUNTER = 380;
		BusyShop shop = new();
		Human2 customer = Serve(shop, shop.Put(COUNTER, 18, 20));
		AppData hub = AppData.GetInstance();
		Assert.Contains(customer.GetCharacter(), hub.yoyakuKyaku_);

		hub.ProgressTime(24 * (int)GameCalender.TIME_HOUR);
		Human[] guests;
		// All is true for an empty array, so the loop also goes on while nobody has come. It ends
		// with the first update that brings a guest without FLAG_HIGAERI, which is why the last
		// one in the array is the one to check.
		for (int arrivals = 0; (guests = hub.world_.GetObjects<Human>()).All(static guest => (guest.flag_ & Human.FLAG_HIGAERI) != 0); arrivals++)
		{
			Assert.True(arrivals < 50);
			hub.Update(40);
		}
		Assert.Same(customer.GetCharacter(), guests[^1].GetCharacter());
	}

	[Theory]
	[InlineData(14, 1)]
	[InlineData(20, 2)]
	public void CustomersTakeMoreOfFoodThatLiesBesideTheRegister(int xi, int pieces)
	{
		const int FOOD = 417;
		BusyShop shop = new();
		// The register stands in column 21, so food in column 20 is one column away and food in
		// column 14 is seven.
		Assert.Equal(21, Assert.Single(shop.Map.GetBuildingList(ChipModel.ID_REGI)).xi_);
		Assert.Equal(pieces, Serve(shop, shop.Put(FOOD, xi, 21)).kago_[0].num_);
	}

	[Fact]
	public void CustomersCanPassTheTimeAsGuestsDo()
	{
		BusyShop shop = new();
		Human2 customer = shop.Send();
		customer.Tasks.AddGroupWait();
		customer.Tasks.AddGroupReachOff();
		customer.Tasks.AddSuwaru(R.Body.SIT_U, 20);
		// These are 21 steps: the visit is still unfinished after the twentieth and has to be
		// finished after the next.
		for (int time = 0; time <= 20; time++)
		{
			Assert.False(customer.VisitFinish);
			shop.Step();
		}
		Assert.True(customer.VisitFinish);
	}

	[Fact]
	public void WhoeverLosesHisRegisterLooksForAnother()
	{
		BusyShop shop = new();
		Building register = Assert.Single(shop.Map.GetBuildingList(ChipModel.ID_REGI));
		Human2 customer = shop.Send();
		customer.kago_.Add(new Character.Kounyuu(UrimonoData.data[1], 100, 1, null));
		customer.ReturnExit(true, false);
		Assert.Same(register, customer.Visit);

		// The other register is built before the first one goes, so that there is one to turn to
		// when the next step runs.
		shop.Map.Build(ChipModel.ID_REGI, 18, 20, 0, true);
		shop.Map.Destruct((MapChip)register.Mapchip);
		shop.Step();
		Assert.Equal((18, 20), (customer.Visit.xi_, customer.Visit.yi_));

		// Without any he has to leave, and can't pay.
		shop.Map.Destruct((MapChip)customer.Visit.Mapchip);
		shop.Step();
		Assert.True(customer.IsExit());
	}

	[Fact]
	public void WhoeverHasPaidDoesntPayAgain()
	{
		BusyShop shop = new();
		Building register = Assert.Single(shop.Map.GetBuildingList(ChipModel.ID_REGI));
		Human2 customer = shop.Send();
		customer.kago_.Add(new Character.Kounyuu(UrimonoData.data[1], 100, 1, null));
		customer.ReturnExit(true, false);
		// Waits until he has been at the register for 25 frames. Only then does losing it no
		// longer send him to another one.
		for (int time = 0; customer.Tasks.FirstId != HumanTask.ID_REZI_CUSTOMER || customer.Tasks.First.Frame < 25; time++)
		{
			Assert.True(time < 10 * HOUR);
			shop.Step();
		}
		shop.Map.Build(ChipModel.ID_REGI, 18, 20, 0, true);
		shop.Map.Destruct((MapChip)register.Mapchip);
		shop.Step();
		// A second register is there, yet he leaves and visits nothing.
		Assert.Equal((true, null), (customer.IsExit(), customer.Visit));
	}

	[Fact]
	public void WhoeverUsesAThingThatMovesChoosesAnew()
	{
		BusyShop shop = new();
		Building shelf = shop.Shelves[0];
		Building register = Assert.Single(shop.Map.GetBuildingList(ChipModel.ID_REGI));
		Human2 buyer = shop.Send();
		buyer.TaskAddQueue(shelf, 0);
		Human2 payer = shop.Send(1);
		payer.kago_.Add(new Character.Kounyuu(UrimonoData.data[1], 100, 1, null));
		payer.ReturnExit(true, false);

		// The shelf is put back on its own cell, and even that counts as a move: both lose their
		// goal at once, before any step.
		shop.Map.Replace(shelf.xi_, shelf.yi_, shelf.xi_, shelf.yi_, -1);
		shop.Map.Replace(register.xi_, register.yi_, 18, 20, -1);
		Assert.Equal((null, null), (buyer.Visit, payer.Visit));
		shop.Step();
		Assert.False(buyer.IsExit());
		// It is still the same register object, but he now has to stand at its new cell.
		Assert.Equal((register, 18, 20), (payer.Visit, payer.stayXi_, payer.stayYi_));
	}

	[Fact]
	public void ABasketKnowsItsShelvesAfterLoading()
	{
		BusyShop shop = new();
		(int xi, int yi) = (shop.Shelves[0].xi_, shop.Shelves[0].yi_);
		shop.Send().kago_.Add(new Character.Kounyuu(UrimonoData.data[1], 100, 1, shop.Shelves[0]));
		shop.Reload();
		// The shelf is looked up again by its cell, since the loaded basket must point into the
		// loaded map.
		Assert.Same(shop.Map.GetBuildingFromLocation(xi, yi), shop.Customers[0].kago_[0].shelf_);
	}

	[Fact]
	public void NobodyWaitsForEverAtAnEmptyShelf()
	{
		BusyShop shop = new();
		Building shelf = shop.Shelves[0];
		Human2 customer = shop.Send();
		customer.TaskAddQueue(shelf, 0);
		// Emptied only after he has queued, so he goes there expecting goods.
		shelf.zaikoNum = 0;
		for (int time = 0; customer.Tasks.FirstId != HumanTask.ID_STAY; time++)
		{
			Assert.True(time < 10 * HOUR);
			shop.Step();
		}
		for (int time = 0; time < 12; time++)
			shop.Step();
		Assert.NotSame(shelf, customer.Visit);
		Assert.Empty(customer.kago_);
	}

	/// <summary>Lets somebody in who takes something there.</summary>
	private static Human2 Serve(BusyShop shop, Building shelf)
	{
		Human2 customer = shop.Send();
		customer.TaskAddQueue(shelf, 0);
		// Ends with the first thing in the basket, when he hasn't paid yet.
		for (int time = 0; customer.kago_.Count == 0; time++)
		{
			Assert.True(time < 10 * HOUR);
			shop.Step();
		}
		return customer;
	}
}

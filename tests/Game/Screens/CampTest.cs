using System;
using System.Linq;
using data;
using form;
using game;
using Host;
using map;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Screens;

public sealed class CampTest
{
	private readonly Player player_ = new(static game => game.frmGame_);

	// A corner of the meadow.
	private readonly Location from_ = new(24, 22, 0);
	private readonly Location to_ = new(29, 27, 0);

	private GameForm Screen => (GameForm)player_.Screen;

	public CampTest() => Map.Camp.Mow(player_.Map, new Rect(22, 20, 10, 10));

	[Fact]
	public void EveryFacilityCanBeBuiltTurnedMovedAndRemoved()
	{
		ChipModel[] models = [.. ChipModel.data.OfType<ChipModel>().Where(static model =>
			model.category_ is ChipModel.CATEGORY_00 or ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02
			&& model.IsBuildEnable() && !model.Check(ChipModel.FLAG_CONTINUE)
			&& model.id_ is not (ChipModel.ID_HASHI or ChipModel.ID_IWABA))];
		Assert.True(models.Length > 50);
		Assert.All(models, player_.UseAndRemove);
	}

	/// <summary>Otherwise the ground of the site, which is painted only now and then, lies over half of it.</summary>
	[Fact]
	public void TheGroundIsPaintedAnewUnderATentThatComes()
	{
		player_.Map.BuildKukaku(28, 26, KukakuData.data[KukakuData.ID_3], 0, false);
		int painted = 0;
		int before = 0;
		Screen.world_.SetStaticRender(_ => painted++);
		Building? tent = null;
		for (int frame = 0; frame < 4000 && tent == null; frame++)
		{
			player_.CloseWindows();
			before = painted;
			player_.Wait(1);
			tent = player_.Map.buildings_.Find(static b => b.TentState == Building.TENT_STATE.BUILD);
		}
		Assert.NotNull(tent);
		player_.Wait(1);
		Assert.True(painted > before);
	}

	[Fact]
	public void EverySiteCanBeLaidOutTurnedMovedAndRemoved()
	{
		KukakuData[] kinds = [.. KukakuData.data.OfType<KukakuData>()];
		Assert.True(kinds.Length > 5);
		Assert.All(kinds, kind =>
		{
			if (kind.Check(KukakuData.FLAG_UNIQUE))
				kind.AddStockNum(1);
			(long money, int stock, int price) = (S.Money, kind.GetStockNum(), kind.GetBuildPrice());
			Screen.BuildKukakuMode(kind, true, -1);
			Location place = player_.FindPlace();
			string[] before = player_.ReadMap();
			player_.Choose(place);
			Assert.Equal(kind, player_[place].GetKukaku().data_);
			Assert.Equal(money - price, S.Money);

			(money, price) = (S.Money, kind.GetReplacePrice());
			Screen.ReplaceMode(null);
			player_.Choose(place);
			Screen.Rotate();
			Location next = player_.FindPlace(place);
			player_.Choose(next);
			Assert.Equal((next.Xi, next.Yi), (player_[next].GetKukaku().Xi, player_[next].GetKukaku().Yi));
			Assert.Equal(money - price, S.Money);

			money = S.Money;
			Screen.DestructMode();
			player_.Choose(next);
			Assert.Equal(before, player_.ReadMap());
			Assert.Equal(money - kind.GetRemovalPrice(), S.Money);
			Assert.Equal(stock, kind.GetStockNum());
			Screen.ChangeState(MapFormBase.STATE_MAIN);
		});
	}

	/// <summary>One may build where guests had a tarp. That goes with the site, and what guests have put up doesn't.</summary>
	[Fact]
	public void WhatThePlayerBuiltOnASiteMovesWithIt()
	{
		Kukaku site = player_.Map.BuildKukaku(27, 25, KukakuData.data[KukakuData.ID_5], 0, false);
		ChipModel limited = ChipModel.data.OfType<ChipModel>().First(
			static model => model.IsStock() && model.IsBuildEnable() && (model.sizeWidth_, model.sizeHeight_, model.category_) == (1, 1, ChipModel.CATEGORY_00));
		ChipModel gear = ChipModel.data.OfType<ChipModel>().First(
			static model => model.type_ == ChipModel.TYPE_CAMP_YOUHIN && (model.sizeWidth_, model.sizeHeight_) == (1, 1));
		player_.Map.Build(61, 27, 25, true);
		player_.Map.Build(limited.id_, 26, 25, true);
		player_.Map.Build(gear.id_, 27, 24, true);
		int stock = limited.GetStockNum();

		Screen.ReplaceMode(null);
		player_.Choose(new Location(26, 24, 0));
		Assert.Same(site, Screen.Placed.Site);
		player_.Choose(new Location(31, 27, 0));
		Assert.Equal((61, limited.id_), (player_.Map.Mapchips[27][31].ModelId, player_.Map.Mapchips[27][30].ModelId));
		Assert.Null(player_.Map.Mapchips[26][31].Building);
		Assert.Null(player_.Map.Mapchips[25][27].Building);
		Assert.Equal(stock, limited.GetStockNum());

		Screen.DestructMode();
		player_.Choose(new Location(30, 26, 0));
		Assert.Empty(player_.Map.KukakuList);
		Assert.Equal((null, stock + 1), (player_.Map.Mapchips[27][30].Building, limited.GetStockNum()));
	}

	[Fact]
	public void TheFirstPlaceOfASiteLeavesPathsFree()
	{
		player_.PointAt(from_);
		for (int yi = from_.Yi - 5; yi <= from_.Yi + 1; yi++)
			player_.Map.Build(ChipModel.ID_MICHI, from_.Xi - 1, yi, false);
		int paths = Count(ChipModel.ID_MICHI);
		Screen.BuildKukakuMode(KukakuData.data.OfType<KukakuData>().First(), true, -1);
		player_.Wait(6);
		player_.Press(Key.Enter);
		Assert.Single(player_.Map.KukakuList);
		Assert.Equal(paths, Count(ChipModel.ID_MICHI));
	}

	[Theory]
	[InlineData(-9999, 0)]
	[InlineData(9999, 0)]
	[InlineData(0, 9999)]
	[InlineData(-9999, -9999)]
	public void TheMiddleOfTheViewStaysOnLand(int x, int y)
	{
		PointF center = Screen.world_.Camera.Center;
		Screen.world_.Camera.Center = center + new PointF(x, y, 0);
		player_.Wait(2);
		Location cell = player_.Map.GetCellLocation(Screen.world_.Camera.Center);
		Assert.InRange(cell.Xi, -1, player_.Map.Width);
		Assert.InRange(cell.Yi, -1, player_.Map.Height);
	}

	/// <summary>Ways, rivers and terraces are laid over a rectangle.</summary>
	[Theory]
	[InlineData(ChipModel.ID_MICHI)]
	[InlineData(ChipModel.ID_KAWA_RANGE)]
	[InlineData(ChipModel.ID_DANSA1)]
	public void GroundCanBeLaidAndRemoved(int id)
	{
		ChipModel model = ChipModel.data[id];
		string[] before = player_.ReadMap();
		Screen.BuildMode(model, -1);
		int cells = -Count(id);
		player_.Choose(from_);
		Assert.Equal(Player.MONEY, S.Money);
		player_.Choose(to_);
		cells += Count(id);
		Assert.InRange(cells, 1, 36);
		Assert.Equal(Player.MONEY - cells * model.GetBuildPrice(), S.Money);

		Screen.DestructMode();
		player_.Choose(from_);
		player_.Choose(to_);
		Assert.Equal(before, player_.ReadMap());
		Assert.Equal(Player.MONEY - cells * model.GetBuildPrice(), S.Money);
	}

	/// <summary>He has pressed it once too often, and would pay for a rectangle of one cell, or lose it.</summary>
	[Fact]
	public void TheKeyThatBeginsARectangleDoesNotEndIt()
	{
		ChipModel river = ChipModel.data[ChipModel.ID_KAWA_RANGE];
		player_.Press(Key.Up);
		Screen.BuildMode(river, -1);
		player_.PointAt(from_);
		player_.Press(Key.Enter, Key.Enter);
		Assert.Equal((from_, Player.MONEY), (Screen.Placed.Corner, S.Money));
		player_.Press(Key.Enter);
		Assert.Equal(1, Count(river.id_));

		Screen.DestructMode();
		player_.PointAt(from_);
		player_.Press(Key.Enter, Key.Enter);
		Assert.Equal(1, Count(river.id_));
		player_.Press(Key.Enter);
		Assert.Equal(0, Count(river.id_));
	}

	/// <summary>Each time only its top rises, and one step falls with those on it.</summary>
	[Fact]
	public void TerracesGrowStepByStep()
	{
		string[] before = player_.ReadMap();
		for (int step = 0; step < 3; step++)
			Lay(ChipModel.ID_DANSA1, from_, to_);
		// From the sides, where the lowest step isn't hidden.
		Screen.DestructMode();
		player_.Choose(new Location(from_.Xi, to_.Yi, 0));
		player_.Choose(new Location(to_.Xi, from_.Yi, 0));
		Assert.Equal(before, player_.ReadMap());
	}

	/// <summary>Nothing brings back what it has cost.</summary>
	[Fact]
	public void WhoBuildsATerraceOverFacilitiesIsAsked()
	{
		Location place = new(from_.Xi + 2, from_.Yi + 2, 0);
		player_.Map.Build(61, place.Xi, place.Yi, true);
		Lay(ChipModel.ID_DANSA1, from_, to_);
		player_.Click("いいえ");
		Assert.Equal((61, Player.MONEY), (player_[place].ModelId, S.Money));
		player_.Choose(to_);
		player_.Click("はい");
		Assert.Equal(ChipModel.ID_DANSA1, player_[place].ModelId);
		Assert.NotEqual(Player.MONEY, S.Money);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WhoTakesATerraceAwayIsAskedAboutWhatStandsOnIt(bool isSite)
	{
		Lay(ChipModel.ID_DANSA1, from_, to_);
		Location place = new(from_.Xi + 3, from_.Yi + 3, 0);
		if (isSite)
			player_.Map.BuildKukaku(place.Xi, place.Yi, KukakuData.data[KukakuData.ID_3], 0, false);
		else
			player_.Map.Build(61, place.Xi, place.Yi, true);
		string[] before = player_.ReadMap();
		Screen.DestructMode();
		player_.Choose(new Location(from_.Xi, to_.Yi, 0));
		player_.Choose(new Location(to_.Xi, from_.Yi, 0));
		player_.Click("いいえ");
		Assert.Equal(before, player_.ReadMap());
	}

	[Fact]
	public void WaterfallsGoWithTheirRiver()
	{
		Lay(ChipModel.ID_DANSA1, from_, to_);
		string[] before = player_.ReadMap();
		Location source = new(from_.Xi + 2, from_.Yi + 2, 0);
		Location mouth = new(from_.Xi + 2, to_.Yi + 2, 0);
		Lay(ChipModel.ID_KAWA_RANGE, source, mouth);
		Assert.Contains(player_.Map.Mapchips, static row => row.Any(static chip => chip.Model?.type_ == ChipModel.TYPE_TAKI));
		Screen.DestructMode();
		player_.Choose(mouth);
		player_.Choose(source);
		Assert.Equal(before, player_.ReadMap());
	}

	[Fact]
	public void TheLandGrowsUntilAllIsBought()
	{
		int pieces = player_.Map.LOT_INFO.Length - 1;
		for (int purchase = 1; purchase <= pieces + 1; purchase++)
		{
			Screen.PurchaseLot();
			player_.Wait(60);
			Assert.Equal((Math.Min(purchase, pieces), MapFormBase.STATE_MAIN), (player_.Map.PurchaseLotCount, Screen.state_));
		}
	}

	[Fact]
	public void AClickLetsTheViewFollowAGuestAndTheNextOneTellsOfHim()
	{
		// The view goes with the very first guest by itself.
		S.CusetmerCounter = 1;
		Screen.world_.Camera.SetFollowTarget(null, 1, 0, 0);
		Human guest = Player.Hub.world_.Add(new Human(player_.Map, Human.TYPE_CUSTOMER, 4, false)
		{
			Position = player_.Map.GetCellCenter(from_),
		});
		Screen.world_.SetCursor((int)guest.Position.X, (int)guest.Position.Y);
		player_.Click(guest.Position - new PointF(0, 10, 0));
		Assert.Same(guest, Screen.world_.Camera.FollowTarget);
		player_.Click(guest.Position - new PointF(0, 10, 0));
		Assert.Contains(guest.GetCharacter().name_, player_.Text);
	}

	/// <summary>A click beside what is placed brings it there, and one on it puts it down. Or it is dragged; beside it, the view is.</summary>
	[Fact]
	public void TheMousePlacesFacilities()
	{
		ChipModel bench = ChipModel.data[61];
		Point corner = player_.Map.GetCellCenter(from_);
		Screen.world_.SetCursor(corner.X, corner.Y);
		Screen.BuildMode(bench, -1);
		Location first = new(from_.Xi + 4, from_.Yi + 1, 0);
		PointF there = player_.Map.GetCellCenter(first);
		player_.Click(there);
		Assert.Equal((first, Player.MONEY), (Screen.GetCursorLocation(), S.Money));

		// Not where the buttons below it would lie over the first place.
		Location second = new(first.Xi - 2, first.Yi + 1, 0);
		player_.Click(there, player_.Map.GetCellCenter(second));
		Assert.Equal((second, Player.MONEY), (Screen.GetCursorLocation(), S.Money));
		PointF view = Screen.world_.Camera.Position;
		player_.Click(there, there - new PointF(30, 10, 0));
		Assert.NotEqual(view, Screen.world_.Camera.Position);

		player_.Click(there);
		player_.Click(there);
		Assert.Equal(bench.id_, player_[first].ModelId);
	}

	/// <summary>The first brings it there, the second puts it down, however quickly he clicks: he knows what it costs.</summary>
	[Theory]
	[InlineData(2)]
	[InlineData(10)]
	public void TwoClicksInOnePlaceBuildThere(int pause)
	{
		ChipModel bench = ChipModel.data[61];
		Point corner = player_.Map.GetCellCenter(from_);
		Screen.world_.SetCursor(corner.X, corner.Y);
		Screen.BuildMode(bench, -1);
		for (int x = 0; x < 3; x++)
		{
			Location there = new(from_.Xi + 2 + x, from_.Yi + 1, 0);
			long money = S.Money;
			player_.Click(player_.Map.GetCellCenter(there), wait: pause);
			Assert.Equal((there, money), (Screen.GetCursorLocation(), S.Money));
			player_.ClickAgain(wait: pause);
			Assert.Equal(bench.id_, player_[there].ModelId);
		}
	}

	/// <summary>At an edge, the view moves until all of it can be seen, but never away from the mouse.</summary>
	/// <param name="x">From the middle of the view to where he clicks.</param>
	[Theory]
	[InlineData(0, 0)]
	[InlineData(0, -90)]
	[InlineData(0, 80)]
	[InlineData(200, 0)]
	public void TwoClicksInOnePlaceLayOutASiteThere(int x, int y)
	{
		Screen.BuildKukakuMode(KukakuData.data[KukakuData.ID_3], true, -1);
		Location there = new(from_.Xi + 4, from_.Yi + 1, 0);
		Screen.world_.Camera.Center = (PointF)player_.Map.GetCellCenter(there) - new PointF(x, y, 0);
		player_.Wait(2);
		player_.Click(player_.Map.GetCellCenter(there), wait: 5);
		Assert.Equal((there, Player.MONEY), (Screen.GetCursorLocation(), S.Money));
		player_.ClickAgain();
		Assert.NotNull(player_.Map.GetKukaku(there.Xi, there.Yi, false));
	}

	/// <summary>The second of two quick clicks does nothing. He has seen what is marked by the third, however quickly he goes on.</summary>
	[Fact]
	public void ADoubleClickOnlyMarksWhatIsRemoved()
	{
		ChipModel bench = ChipModel.data[61];
		Screen.BuildMode(bench, -1);
		Location there = player_.FindPlace();
		player_.Choose(there);
		player_.MouseTo(player_.Map.GetCellCenter(there));
		Screen.DestructMode();
		player_.Click(player_.Map.GetCellCenter(there), wait: 2);
		player_.ClickAgain(wait: 2);
		Assert.Equal((there, bench.id_), (Screen.GetCursorLocation(), player_[there].ModelId));
		player_.ClickAgain();
		Assert.NotEqual(bench.id_, player_[there].ModelId);
	}

	/// <summary>It costs nothing until he has said where it ends.</summary>
	[Fact]
	public void ADoubleClickBeginsAPath()
	{
		Point corner = player_.Map.GetCellCenter(from_);
		Screen.world_.SetCursor(corner.X, corner.Y);
		Screen.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1);
		Location there = new(from_.Xi + 4, from_.Yi + 1, 0);
		player_.Click(player_.Map.GetCellCenter(there), wait: 2);
		player_.ClickAgain(wait: 2);
		Assert.Equal(there, Screen.Placed.Corner);
		player_.ClickAgain();
		Assert.Equal((there, Player.MONEY), (Screen.Placed.Corner, S.Money));
	}

	/// <summary>However quickly he clicks: else the next path he lays would begin where this one did.</summary>
	[Theory]
	[InlineData(2)]
	[InlineData(10)]
	public void TwoClicksEndAPath(int pause)
	{
		Screen.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1);
		player_.Wait(6);
		Location from = Screen.GetCursorLocation();
		player_.Click(player_.Map.GetCellCenter(from));
		player_.Click(player_.Map.GetCellCenter(from.Xi + 2, from.Yi), wait: pause);
		player_.ClickAgain(wait: pause);
		Assert.True(Screen.Placed.Corner.IsEmpty);
		Assert.Equal(ChipModel.ID_MICHI, player_[new Location(from.Xi + 2, from.Yi, 0)].ModelId);
	}

	/// <summary>
	/// He knows what the first one costs. The eleventh bench costs ten times as much, the second site twice. The next one costs the same, or
	/// little more.
	/// </summary>
	[Theory]
	[InlineData(false, 10, "値段が10倍です！")]
	[InlineData(true, 1, "値段が2倍です！")]
	public void WhoBuildsARowIsAskedWhenItGetsDearer(bool isSite, int known, string question)
	{
		KukakuData site = KukakuData.data[KukakuData.ID_3];
		ChipModel bench = ChipModel.data[61];
		int price = isSite ? site.GetBuildPrice() : bench.GetBuildPrice();
		if (isSite)
			Screen.BuildKukakuMode(site, true, -1);
		else
			Screen.BuildMode(bench, -1);
		for (int i = 0; i < known; i++)
			player_.Choose(player_.FindPlace());
		Assert.Equal(Player.MONEY - known * price, S.Money);
		player_.Choose(player_.FindPlace());
		Assert.Contains(question, player_.Text, StringComparison.Ordinal);
		player_.Click("いいえ");
		Assert.Equal(Player.MONEY - known * price, S.Money);
		player_.Choose(player_.FindPlace());
		player_.Click("はい");
		Assert.Equal(Player.MONEY - known * price - (isSite ? 2 : 10) * price, S.Money);
		player_.Choose(player_.FindPlace());
		Assert.Equal(Player.MONEY - known * price - (isSite ? 5 : 20) * price, S.Money);
	}

	/// <summary>Whoever builds a row goes on clicking, and where the next one is to go may lie "yes". Who doesn't stop means it.</summary>
	[Fact]
	public void NobodySaysYesBeforeHeHasReadTheQuestion()
	{
		bool isMeant = false;
		Screen.Ask("?", () => isMeant = true);
		player_.Wait(2);
		for (int i = 0; i < 3; i++)
		{
			Assert.Equal((false, false), (isMeant, Screen.IsTop()));
			RunningGame.Instance.Click("はい");
		}
		Assert.Equal((true, true), (isMeant, Screen.IsTop()));
	}

	/// <summary>Whoever builds a row with keys goes on to the next place with an arrow, and there presses the key that builds.</summary>
	[Fact]
	public void TheArrowToTheNextPlaceDoesNotSayYes()
	{
		bool isMeant = false;
		Screen.BuildMode(ChipModel.data[61], -1);
		player_.Press(Key.Up);
		Screen.Ask("?", () => isMeant = true);
		player_.Wait(4);
		RunningGame.Instance.Machine.Input.Press(Key.Left);
		player_.Wait(10);
		RunningGame.Instance.Machine.Input.Release(Key.Left);
		player_.Wait(2);
		player_.Press(Key.Enter);
		Assert.Equal((false, true), (isMeant, Screen.IsTop()));
		// Later it answers.
		Screen.Ask("?", () => isMeant = true);
		player_.Wait(12);
		player_.Press(Key.Left, Key.Enter);
		Assert.True(isMeant);
		// Who builds nothing has asked for the question himself, and answers at once.
		player_.Press(Key.Escape);
		isMeant = false;
		Screen.Ask("?", () => isMeant = true);
		player_.Wait(5);
		player_.Press(Key.Left);
		player_.Wait(5);
		player_.Press(Key.Enter);
		Assert.True(isMeant);
	}

	/// <summary>Whoever presses a key through a talk goes on for a moment. Under the cursor may be what costs nearly all he has.</summary>
	[Fact]
	public void NobodyPaysBeforeHeHasSeenThePrice()
	{
		ChipModel thicket = ChipModel.data.First(static row => row?.type_ == ChipModel.TYPE_JAMAMONO && row.Check(ChipModel.FLAG_SELECT));
		player_.Map.Build(thicket.id_, from_.Xi, from_.Yi, true);
		player_.Press(Key.Up);
		player_.PointAt(from_);
		player_.Press(Key.Enter, Key.Enter, Key.Enter);
		Assert.Equal(Player.MONEY, S.Money);
		player_.Wait(4);
		player_.Press(Key.Enter);
		Assert.True(S.Money < Player.MONEY);
	}

	/// <summary>Whoever turns the wheel a notch too far would buy something else than he has read.</summary>
	[Fact]
	public void NobodyBuysAPageThatHasJustCome()
	{
		KenkyuuData[] offers = [.. KenkyuuData.data.Where(static row => row?.frameTimeLimit_ > 0).Take(2)];
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
			Player.Hub.AddKenkyuuPt(kind, 5000, false);
		Screen.Push(SubForm.MakeResearchConfirm(offers));
		player_.Wait(12);
		player_.Press(Key.Right, Key.Enter);
		Assert.False(offers[1].state_ == KenkyuuData.STATE_PURCHASED);
		player_.Press(Key.Enter);
		Assert.True(offers[1].state_ == KenkyuuData.STATE_PURCHASED);
	}

	/// <summary>He hasn't even seen yet what the cursor is on.</summary>
	[Fact]
	public void TheKeyThatChoosesTheHammerRemovesNothing()
	{
		player_.Map.Build(61, from_.Xi, from_.Yi, true);
		player_.Press(Key.Up);
		player_.PointAt(from_);
		Screen.DestructMode();
		player_.Press(Key.Enter);
		Assert.NotNull(player_[from_].Building);
		player_.Wait(2);
		player_.Press(Key.Enter);
		Assert.Null(player_[from_].Building);
	}

	/// <summary>He has seen where he wants it before he opened the list, and goes there at once.</summary>
	[Fact]
	public void WhatHeChoosesDoesNotMoveTheView()
	{
		Building reception = player_.Map.GetBuildingList2(ChipModel.TYPE_KANRIGOYA)[0];
		Point middle = player_.Map.GetCellCenter(reception.xi_, reception.yi_);
		Screen.world_.SetCursor(middle.X, middle.Y);
		player_.Wait(10);
		PointF view = Screen.world_.Camera.Position;
		Screen.BuildMode(ChipModel.data[61], -1);
		player_.Wait(10);
		Assert.Equal(view, Screen.world_.Camera.Position);
	}

	/// <summary>At the edge, half of it might lie under a button.</summary>
	[Fact]
	public void WhereNothingCanStandTheViewGoesToWhatHeChooses()
	{
		Screen.world_.Camera.Center = player_.Map.GetCellCenter(2, 16);
		Screen.BuildMode(ChipModel.data[61], -1);
		Assert.Equal(Screen.world_.Cursor, (Point)Screen.world_.Camera.Center);
	}

	[Fact]
	public void OneReceptionStays()
	{
		Building reception = player_.Map.GetBuildingList2(ChipModel.TYPE_KANRIGOYA)[0];
		Location place = new(reception.xi_, reception.yi_, 0);
		Screen.DestructMode();
		player_.Choose(place);
		Assert.Contains("管理小屋は1個以上", player_.Text);
		Screen.BuildMode(reception.Model, -1);
		player_.Choose(player_.FindPlace());
		Screen.DestructMode();
		player_.Choose(place);
		Assert.True(reception.IsDisposed);
	}

	/// <summary>Whoever can't pay, or finds no room, is told so and keeps his money.</summary>
	[Fact]
	public void WhatCantBeBuiltCostsNothing()
	{
		ChipModel bench = ChipModel.data[61];
		Screen.BuildMode(bench, -1);
		Building reception = player_.Map.GetBuildingList2(ChipModel.TYPE_KANRIGOYA)[0];
		player_.Choose(new Location(reception.xi_, reception.yi_, 0));
		Assert.Contains("そこには建てられません", player_.Text);
		S.Money = bench.GetBuildPrice() - 1;
		player_.Choose(from_);
		Assert.Contains("お金が足りません", player_.Text);
		Assert.Equal(bench.GetBuildPrice() - 1, S.Money);
		Assert.Empty(player_.Map.GetBuildingList(bench.id_));
	}

	/// <summary>Until the player has chosen where the guest stays, the points of a tour aren't spent.</summary>
	[Fact]
	public void ATourNeedsASite()
	{
		Screen.BuildKukakuMode(KukakuData.data.OfType<KukakuData>().First(), true, -1);
		Location site = player_.FindPlace();
		player_.Choose(site);
		player_.Press(Key.Escape);
		SyoutaiData tour = SyoutaiData.data.OfType<SyoutaiData>().First();
		Player.Hub.AddKenkyuuPt(0, 100, false);
		long points = Player.Hub.GetKenkyuuPt(0);

		Player.Hub.SubKenkyuuPt(0, 10, true);
		Screen.SyoutaiMode(tour, []);
		player_.Choose(new Location(site.Xi + 1, site.Yi + 1, 0));
		Assert.Equal(GameForm.STATE_SELECT_SYOUTAIKYAKU, Screen.state_);
		player_.Press(Key.Escape);
		Assert.Equal((MapFormBase.STATE_MAIN, points), (Screen.state_, Player.Hub.GetKenkyuuPt(0)));
		Assert.Null(player_.Map.syoutai_);

		Player.Hub.SubKenkyuuPt(0, 10, true);
		Screen.SyoutaiMode(tour, []);
		player_.Choose(site);
		Assert.Equal((tour, player_[site].GetKukaku(), points - 10), (player_.Map.syoutai_, player_.Map.syoutaiKukaku_, Player.Hub.GetKenkyuuPt(0)));

		Screen.ReplaceMode(null);
		player_.Choose(site);
		Assert.Contains("ツアー予定地のため", player_.Text);
		Screen.DestructMode();
		player_.Choose(site);
		Assert.Contains("ツアー予定地のため", player_.Text);
	}

	private void Lay(int model, Location from, Location to)
	{
		Screen.BuildMode(ChipModel.data[model], -1);
		player_.Choose(from);
		player_.Choose(to);
	}

	/// <summary>How many cells show a model.</summary>
	private int Count(int id) => player_.Map.Mapchips.Sum(row => row.Count(chip => chip.ModelId == id && player_.Map.CheckLot2(chip.Xi, chip.Yi)));
}

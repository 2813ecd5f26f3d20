/*
 * Plays the shop's screen with keys, mouse and finger, and checks what becomes of its facilities,
 * goods, tips and land, and how it leads to the camp and back. Tests either act through Player or
 * call the form directly, then wait some frames where the result comes later. They read the
 * outcome from the map, from S and from the text that is drawn. A building is often looked up
 * again by its cell, because a change of goods can put another object there.
 */
using System;
using System.Linq;
using data;
using form;
using game;
using Host;
using map;
using map.effect;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>
/// xUnit makes a new object for each test, so each begins with a new game and Player.MONEY.
/// </summary>
public sealed class ShopTest
{
	/// <summary>An empty shelf for food.</summary>
	private const int SHELF = 367;

	private readonly Player player_ = new(static game => game.frmShop_);

	private ShopForm Screen => (ShopForm)player_.Screen;

	private Building Register => player_.Map.GetBuildingList(ChipModel.ID_REGI)[0];

	[Fact]
	public void EverythingCanBeBuiltTurnedMovedAndRemoved()
	{
		// The pattern takes either category, and IsBuildEnable applies to both, since "or" binds
		// tighter than "&&" here. OfType drops the null rows.
		ChipModel[] models = [.. ChipModel.data.OfType<ChipModel>()
			.Where(static model => model.category_ is ChipModel.CATEGORY_03 or ChipModel.CATEGORY_04 && model.IsBuildEnable())];
		// Assert.All passes on an empty list, so the number is checked first.
		Assert.True(models.Length > 20);
		// All models use the same room in turn; UseAndRemove checks that the map is as before when
		// each is gone.
		Assert.All(models, player_.UseAndRemove);
	}

	[Fact]
	public void OneRegisterStays()
	{
		// Kept in a local, because Register asks the map anew and might give the second one later.
		Building register = Register;
		Screen.BuildMode(register.Model, -1);
		Location second = player_.FindPlace();
		player_.Choose(second);
		Screen.DestructMode();
		player_.Choose(second);
		Assert.Null(player_[second].Building);
		// Now it is the last register, so the same click that removed the second is refused with a
		// message.
		player_.Choose(new Location(register.xi_, register.yi_, 0));
		Assert.Contains("レジは最低1個必要です。", player_.Text);
		Assert.False(register.IsDisposed);
	}

	[Fact]
	public void OtherGoodsComeOnAnotherShelfWithWhatItHasSold()
	{
		Building shelf = player_.Map.GetBuildingList(417)[0];
		Location place = new(shelf.xi_, shelf.yi_, 0);
		(shelf.salesMonth_, shelf.salesYear_, shelf.salesNumMonth_, shelf.salesNumYear_) = (1, 2, 3, 4);
		(shelf.tip_, shelf.tipAmount_) = (500, 2);
		// Goods 39 belong on model 418, not 417, so the building itself is replaced and has to be
		// read from its cell again.
		Screen.SetGoods(shelf, UrimonoData.data[39]);
		shelf = (Building)player_[place].Building;
		Assert.Equal((418, 39), (shelf.ModelId, shelf.urimono_.id_));
		Assert.Equal((1, 2, 3, 4), (shelf.salesMonth_, shelf.salesYear_, shelf.salesNumMonth_, shelf.salesNumYear_));
		// The waiting tip is paid out by the change. tip_ is the whole sum, so 500 comes in, not
		// 500 for each of the 2 in tipAmount_.
		Assert.Equal(Player.MONEY + 500, S.Money);
		// They have to be delivered first, and are paid for then.
		Assert.Equal((0, true), (shelf.zaikoNum, shelf.shiire_));

		shelf.SetZaiko(1);
		// The same goods again change nothing: the same object stays, with its stock of 1.
		Screen.SetGoods(shelf, UrimonoData.data[39]);
		Assert.Equal((shelf, 1), ((Building)player_[place].Building, shelf.zaikoNum));
	}

	[Fact]
	public void BetterGoodsAreDearerAtOnce()
	{
		Building shelf = player_.Map.GetBuildingList(417)[0];
		int price = shelf.GetParam(ChipModel.PARAM2, false, true);
		// The goods get as many points as their own GetExpAto returns. The shelf isn't touched,
		// yet its value must have risen 30 frames later.
		MyEffectShop.AddExp(0, 0, 0, shelf.urimono_.id_, shelf.urimono_.GetExpAto(), 0);
		player_.Wait(30);
		Assert.True(shelf.GetParam(ChipModel.PARAM2, false, true) > price);
	}

	[Fact]
	public void NothingStandsRightBeforeARegister()
	{
		(int xi, int yi) = Register.GetRotation() == Dir.LEFT ? (Register.xi_ + 1, Register.yi_) : (Register.xi_, Register.yi_ + 1);
		// A register at 18,20 that looks left has this cell at 19,20, any other at 18,21. It holds
		// no building, so the refusal below isn't due to one standing there.
		Assert.Null(player_.Map.Mapchips[yi][xi].Building);
		Screen.BuildMode(ChipModel.data[SHELF], -1);
		Assert.False(Screen.Placed.Permissions[yi][xi]);
	}

	/// <summary>That is the camp's.</summary>
	[Fact]
	public void TheShopAddsNothingToPopularity()
	{
		// A known value, so that an effect started by the building would show as another number.
		AppData.ninkiUPEffectFrame_ = -1;
		Screen.BuildMode(ChipModel.data[SHELF], -1);
		player_.Choose(player_.FindPlace());
		Assert.Equal((-1, Player.Hub.map_.GetNinnki()), (AppData.ninkiUPEffectFrame_, AppData.oldNinki_));
	}

	/// <summary>Food for the food shelf, the first of the list, and then what comes after it.</summary>
	[Fact]
	public void ANewShelfAsksForItsGoods()
	{
		// All goods for this shelf are found, so that the list has a second row for the Down key
		// later.
		foreach (UrimonoData goods in UrimonoData.data.OfType<UrimonoData>().Where(static goods => goods.tanaModel_ == SHELF))
			goods.ChangeState(UrimonoData.STATE_FINDED);
		Screen.BuildMode(ChipModel.data[SHELF], -1);
		Location place = player_.FindPlace();
		player_.Choose(place);
		player_.Press(Key.Enter, Key.Enter);
		UrimonoData first = ((Building)player_[place].Building).urimono_;
		Assert.Equal(SHELF, first.tanaModel_);
		// These goods have never been sold, so the new shelf is full at once.
		Assert.Equal(first.GetZaikoMax(), ((Building)player_[place].Building).zaikoNum);
		Assert.Equal((MapFormBase.STATE_MAIN, true), (Screen.state_, Screen.IsTop()));

		player_.Choose(place);
		player_.Press(Key.Enter, Key.Down, Key.Enter);
		// The shelf is cleared for them.
		player_.Wait(10);
		player_.Press(Key.Enter);
		Building shelf = (Building)player_[place].Building;
		Assert.Equal(SHELF, shelf.urimono_.tanaModel_);
		Assert.NotEqual(first, shelf.urimono_);
		// A change on a standing shelf brings no stock, unlike the first choice after building.
		Assert.Equal(0, shelf.zaikoNum);
		Assert.True(Screen.IsTop());
	}

	/// <summary>Nobody gets a full shelf for nothing by building it anew.</summary>
	[Fact]
	public void GoodsThatHaveSoldBeforeAreDeliveredToANewShelf()
	{
		// One sale is enough to make the difference: the same steps that filled the shelf in the
		// test above now leave it at 0 and waiting for delivery.
		foreach (UrimonoData goods in UrimonoData.data.OfType<UrimonoData>().Where(static goods => goods.tanaModel_ == SHELF))
			(goods.state_, goods.HanbaiKousuu) = (UrimonoData.STATE_FINDED, 1);
		Screen.BuildMode(ChipModel.data[SHELF], -1);
		Location place = player_.FindPlace();
		player_.Choose(place);
		player_.Press(Key.Enter);
		Assert.Contains("月末に仕入れて販売する", player_.Text);
		player_.Press(Key.Enter);
		Building shelf = (Building)player_[place].Building;
		Assert.Equal((SHELF, 0, true), (shelf.urimono_.tanaModel_, shelf.zaikoNum, shelf.shiire_));
	}

	/// <summary>From the menu over the list of shelves and the floor to the list of goods.</summary>
	[Fact]
	public void TheMenuLeadsToAFullShelf()
	{
		// A new building is added at the end of the list, so the count from before is its index:
		// after 12 buildings it is number 12, counted from 0.
		int shelves = player_.Map.buildings_.Count;
		player_.Click("メニュー");
		player_.Click("建築");
		player_.Press(Key.Enter);
		player_.Wait(6);
		player_.Press(Key.Enter, Key.Enter, Key.Enter);
		Building shelf = player_.Map.buildings_[shelves];
		Assert.Equal(shelf.ModelId, shelf.urimono_.targetModel_);
		Assert.True(shelf.zaikoNum > 0);
		Assert.True(Screen.IsTop());
	}

	/// <summary>The list of stocks can be opened in the camp, too.</summary>
	[Fact]
	public void GoodsChangeThoughTheScreenWasNeverOpened()
	{
		Building shelf = player_.Map.GetBuildingList(417)[0];
		new ShopForm().SetGoods(shelf, UrimonoData.data[39]);
		// If no building were left in the cell, -1 would make the test fail.
		Assert.Equal(39, player_[new Location(shelf.xi_, shelf.yi_, 0)].Building is Building now ? now.urimono_.id_ : -1);
	}

	[Fact]
	public void TheListOfFacilitiesLeadsToTheCamp()
	{
		// The reception stands on the camp's map, while the shop's screen is in front. Choosing it
		// from the list has to change the screen and put the cursor on it.
		Building reception = Player.Hub.map_.GetBuildingList2(ChipModel.TYPE_KANRIGOYA)[0];
		Screen.Push(SubForm.MakeFacilityList(reception.Model));
		player_.Wait(4);
		player_.Press(Host.Key.Enter);
		player_.Wait(20);
		GameForm camp = Player.Hub.frmGame_;
		Assert.Same(camp, FormManager.GetInstance().GetTopForm());
		Point place = reception.Mapchip.GetCenter();
		Assert.Equal((MapFormBase.STATE_MAIN, place.X, place.Y), (camp.state_, camp.world_.Cursor.X, camp.world_.Cursor.Y));
	}

	/// <summary>The floor is always as large as what can be built on, with a row and a column more before the open sides.</summary>
	[Fact]
	public void TheRoomGrowsWithTheLand()
	{
		for (int purchase = 1; purchase <= 5; purchase++)
		{
			Screen.PurchaseLot();
			player_.Wait(60);
			Assert.Equal((purchase, MapFormBase.STATE_MAIN), (player_.Map.PurchaseLotCount, Screen.state_));
			// The room grows by two cells to the left and to the top, while its other edges stay.
			// After 1 purchase it reaches from 12 to 23, after 5 from 4 to 23.
			int first = 14 - 2 * purchase;
			int[] all = [.. Enumerable.Range(0, player_.Map.Height)];
			int[] room = all[first..24];
			Assert.All(room, yi => Assert.All(room, xi => Assert.True(
				player_.Map.Mapchips[yi][xi] is { Building: not null } or { ModelId: ChipModel.ID_MISE_ZIMEN or GameMap.SHOP_DOOR }, $"{xi} {yi}")));
			// The walls lie right before the first row and the first column, so they have to move
			// along with each purchase.
			Assert.All(room, i => Assert.Equal(
				(GameMap.SHOP_WALL, GameMap.SHOP_WALL), (player_.Map.Mapchips[first - 1][i].ModelId, player_.Map.Mapchips[i][first - 1].ModelId)));
			// The room is 10 + 2 * purchase cells wide and deep, and two sides have walls: 24
			// pieces after 1 purchase, 40 after 5. Without the 4 that each purchase adds, 20
			// remain.
			Assert.Equal(20, all.Sum(yi => all.Count(xi => player_.Map.Mapchips[yi][xi] is { ModelId: GameMap.SHOP_WALL, Frame: < 6 })) - 4 * purchase);
			Assert.Single(player_.Map.GetBuildingList(ChipModel.ID_DEIRIGUCHI), b => player_.Map.Way[b.yi_][b.xi_] && b.yi_ == 25);
		}
		// A sixth purchase is ignored, and the count stays at 5.
		Screen.PurchaseLot();
		player_.Wait(60);
		Assert.Equal(5, player_.Map.PurchaseLotCount);
	}

	/// <summary>Research is done on either screen. The land is paid for, so it has to come.</summary>
	[Fact]
	public void LandForTheOtherScreenIsOpenedThere()
	{
		Player.Hub.frmGame_.PurchaseLot();
		player_.Wait(60);
		Assert.Equal((1, 0), (Player.Hub.map_.PurchaseLotCount, Player.Hub.mapShop_.PurchaseLotCount));
	}

	[Fact]
	public void AFingerCollectsWhatItTouchesAndKeysAll()
	{
		Building[] shelves = [.. player_.Map.buildings_.Where(static b => b.Model.category_ == ChipModel.CATEGORY_03)];
		Assert.True(shelves.Length > 3);
		Fill(shelves);
		PointF balloon = shelves[0].GetFukidashiPosition();
		// A point 100 above the balloon misses it even with 60 as the last argument, while the
		// exact point hits with 20. Only the first shelf's 100 is collected then.
		Assert.False(Screen.PickTip((int)balloon.X, (int)(balloon.Y - balloon.H) - 100, 60));
		Assert.True(Screen.PickTip((int)balloon.X, (int)(balloon.Y - balloon.H), 20));
		Assert.Equal(Player.MONEY + 100, S.Money);
		Assert.Equal(1, S.AllpickShow);

		// Confirming by key on one shelf empties all that are left, so the sum is 100 for each
		// shelf, and AllpickShow falls to 0.
		player_.Choose(new Location(shelves[1].xi_, shelves[1].yi_, 0));
		player_.Wait(10);
		Assert.DoesNotContain(shelves, static shelf => shelf.tipAmount_ > 0);
		Assert.Equal((Player.MONEY + 100 * shelves.Length, 0), (S.Money, S.AllpickShow));
	}

	/// <summary>
	/// A click is exact, so it only collects coins beside it where there is nothing else to click on. A finger collects whatever is near.
	/// </summary>
	[Fact]
	public void AClickOnAShelfMeansThatOne()
	{
		Building[] shelves = [.. player_.Map.buildings_.Where(static b => b.urimono_ != null)];
		Building shelf = shelves[0];
		// The nearest shelf is the hardest case, as its coins are the likeliest to be taken by
		// mistake. Two columns and one row away count as 3.
		Building next = shelves.Skip(1).MinBy(other => Math.Abs(other.xi_ - shelf.xi_) + Math.Abs(other.yi_ - shelf.yi_))!;
		Fill([next]);
		// The shelf has to be in view, since the click is turned into a place in the window.
		Screen.world_.Camera.Center = shelf.GetCenter();
		player_.Wait(2);
		player_.Click(shelf.GetCenter());
		Assert.Equal(1, next.tipAmount_);
		Assert.Contains(shelf.urimono_.name_, player_.Text);

		player_.CloseWindows();
		PointF balloon = next.GetFukidashiPosition();
		Rect coins = R.Game.TipMoney.GetBRect(0);
		// The coins are drawn above the balloon's point, raised by its H, so the click goes to the
		// middle of their picture there.
		player_.Click(new PointF(balloon.X + coins.Center.X, balloon.Y - balloon.H + coins.Center.Y, 0));
		Assert.Equal((0, true), (next.tipAmount_, Screen.IsTop()));

		Fill([next]);
		// The finger goes to the same point as the first click, but collects the coins next to it
		// and opens no window.
		player_.Tap(shelf.GetCenter());
		Assert.Equal((0, true), (next.tipAmount_, Screen.IsTop()));
	}

	[Fact]
	public void OneButtonLeadsToTheCampAndBack()
	{
		player_.Click("ｷｬﾝﾌﾟ場");
		Assert.True(Player.Hub.frmGame_.IsTop());
		player_.Click("ｼｮｯﾌﾟ");
		Assert.True(Screen.IsTop());
	}

	/// <summary>The screen only opens for it.</summary>
	[Fact]
	public void TheMoveFromTheCampLeavesTheCustomersBehind()
	{
		AppData game = Player.Hub;
		// The camp is in front while the customer is added, so he is in the shop's world before
		// its screen opens for the move.
		FormManager.GetInstance().ChangeCurrentForm(game.frmGame_, false);
		player_.Wait(4);
		game.worldShop_.Add(new Human2(game.mapShop_, Human2.TYPE_CUSTOMER, Character.GetDefaultCharacter().id_));
		FormManager.GetInstance().ChangeCurrentForm(Screen, false);
		Screen.ChangeMachi();
		player_.Wait(30);
		Assert.Empty(game.worldShop_.GetObjects<Human2>());
		Assert.Equal(MapFormBase.STATE_MAIN, Screen.state_);
	}

	private static void Fill(Building[] shelves)
	{
		foreach (Building shelf in shelves)
			(shelf.tip_, shelf.tipAmount_) = (100, 1);
		// The tests expect this to be 1 while tips are left and 0 once all are collected, so it is
		// set together with them.
		S.AllpickShow = 1;
	}
}

using System;
using System.Linq;
using data;
using form;
using map;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>Somebody plays with the mouse alone, at any zoom, and looks around before he clicks.</summary>
public sealed class ClickTest
{
	/// <summary>On the camp a house of four cells, and in the shop a tent on show.</summary>
	private const int HOUSE = 50;
	private const int TENT = 376;

	private Player player_ = null!;

	public static TheoryData<bool, int> Views => new() { { false, 50 }, { false, 100 }, { false, 200 }, { true, 50 }, { true, 100 }, { true, 200 } };

	private MapFormBase Screen => player_.Screen;

	/// <summary>Wherever he clicks on a thing, he means that, and beside it he doesn't.</summary>
	[Theory]
	[MemberData(nameof(Views))]
	public void AClickMeansWhatIsDrawnThere(bool isShop, int zoom)
	{
		Building thing = Enter(isShop, zoom);
		PointF[] points = GetPoints(thing);
		foreach (PointF point in points)
		{
			LookAt(point);
			player_.Click(point);
			Assert.False(Screen.IsTop());
			Assert.Contains(thing.GetModelName(), player_.Text);
			player_.CloseWindows();

			LookAway();
			Screen.ReplaceMode(null);
			LookAt(point);
			player_.Click(point);
			Assert.Same(thing, Screen.GetCursorChip().Building);
			player_.Click(point);
			Assert.Same(thing, Screen.Placed.Facility);
			Screen.ChangeState(MapFormBase.STATE_MAIN);
		}
		foreach (PointF beside in GetPointsBeside(thing))
		{
			LookAway();
			Screen.DestructMode();
			LookAt(points[1]);
			player_.Click(points[1]);
			Assert.Same(thing, Screen.GetCursorChip().Building);
			player_.Click(beside);
			Assert.NotSame(thing, Screen.GetCursorChip()?.Building);
			Assert.False(thing.IsDisposed);
			Screen.ChangeState(MapFormBase.STATE_MAIN);
		}
		foreach (PointF point in points)
		{
			LookAway();
			Screen.DestructMode();
			LookAt(point);
			player_.Click(point);
			Assert.False(thing.IsDisposed);
			player_.Click(point);
			Assert.True(thing.IsDisposed);
			Screen.ChangeState(MapFormBase.STATE_MAIN);
			thing = Build(thing.ModelId, new Location(thing.xi_, thing.yi_, 0));
		}
	}

	/// <summary>He can hold it by any of its cells and by its roof, and it goes as far as the mouse.</summary>
	[Theory]
	[MemberData(nameof(Views))]
	public void WhatIsPlacedIsDraggedByEveryCell(bool isShop, int zoom)
	{
		Building thing = Enter(isShop, zoom);
		Location from = new(thing.xi_, thing.yi_, 0);
		(int dx, int dy) = (-2, 1);
		Point way = player_.Map.GetCellCenter(from.Xi + dx, from.Yi + dy) - player_.Map.GetCellCenter(from);
		foreach (PointF point in (PointF[])[.. GetPoints(thing), .. thing.Mapchips.SelectMany(static row => row).Select(static chip => (PointF)chip.GetCenter())])
		{
			Screen.ReplaceMode((MapChip)thing.Mapchip);
			LookAt(point);
			Screen.Placed.MoveTo(from);
			player_.Click(point, point + way);
			Assert.Equal((from.Xi + dx, from.Yi + dy), (Screen.Placed.Cell.Xi, Screen.Placed.Cell.Yi));
			Screen.ChangeState(MapFormBase.STATE_MAIN);
		}
	}

	/// <summary>What he has just built hides cells behind it, as anything else does. The next one goes there all the same.</summary>
	[Fact]
	public void TheNextOneGoesBehindWhatWasJustBuilt()
	{
		ChipModel model = Enter(false, 100).Model;
		Screen.BuildMode(model, -1);
		Location place = Screen.Placed.Cell;
		PointF middle = player_.Map.GetCellCenter(place);
		LookAt(middle);
		player_.Wait(6);
		player_.Click(middle);
		Building built = (Building)player_[place].Building;
		Assert.Same(model, built.Model);
		player_.Click(middle);
		Assert.True(Screen.IsTop());
		PointF roof = GetPoints(built)[^1];
		Location behind = player_.Map.GetSeenCell(roof.X, roof.Y);
		Assert.False(built.Footprint.Contains(behind.Xi, behind.Yi));
		player_.Click(roof);
		Assert.Equal((true, behind), (Screen.IsTop(), Screen.Placed.Cell));
	}

	[Fact]
	public void WhoClicksQuicklyOnARoofBuildsOne()
	{
		(PointF foot, PointF roof) = BeginToPlace();
		int price = Screen.Placed.Price;
		player_.Click(roof, wait: 2);
		for (int i = 0; i < 3; i++)
			player_.ClickAgain(wait: 2);
		Assert.Equal(Player.MONEY - price, S.Money);
	}

	/// <summary>Half of the time only the cells are marked of what is placed. Nobody is to take its roof for the grass behind it then.</summary>
	[Fact]
	public void WhatIsPlacedDoesNotBlinkWhileTheMouseIsOnItsRoof()
	{
		(PointF foot, PointF roof) = BeginToPlace();
		player_.MouseTo(foot);
		Assert.Equal(2, CountLooks());
		player_.MouseTo(roof);
		player_.Wait(1);
		Assert.Equal(1, CountLooks());
		player_.ClickAgain();
		Assert.True(S.Money < Player.MONEY);

		int CountLooks() => Enumerable.Range(0, 20).Select(_ =>
		{
			player_.Wait(1);
			return Screen.constructBlinkWait_ < 10;
		}).Distinct().Count();
	}

	/// <summary>Begins to build something with a roof.</summary>
	/// <returns>Points on its cell and on its roof.</returns>
	private (PointF Foot, PointF Roof) BeginToPlace()
	{
		Building other = Enter(false, 100);
		Screen.BuildMode(other.Model, -1);
		PointF foot = player_.Map.GetCellCenter(Screen.Placed.Cell);
		LookAt(foot);
		return (foot, foot + GetPoints(other)[^1] - (PointF)player_.Map.GetCellCenter(other.xi_, other.yi_));
	}

	/// <summary>Wherever a site is in the view, its middle can be taken hold of: no button lies there.</summary>
	[Theory]
	[InlineData(50)]
	[InlineData(100)]
	[InlineData(200)]
	public void ButtonsLeaveASiteFree(int zoom)
	{
		Enter(false, zoom);
		foreach (int above in (int[])[-40, 0, 40])
		{
			player_.Screen.ChangeState(MapFormBase.STATE_MAIN);
			((GameForm)Screen).BuildKukakuMode(KukakuData.data[KukakuData.ID_3], true, -1);
			Screen.Placed.MoveTo(new Location(30, 28, 0));
			Rect cells = Screen.Placed.Cells;
			PointF middle = ((PointF)player_.Map.GetCellCenter(cells.Left, cells.Top) + player_.Map.GetCellCenter(cells.Right - 1, cells.Bottom - 1)) / 2;
			Screen.world_.Camera.Center = middle + new PointF(0, above * 100f / zoom, 0);
			player_.Wait(2);
			Point way = player_.Map.GetCellCenter(0, 1) - player_.Map.GetCellCenter(0, 0);
			player_.Click(middle, middle + way);
			Assert.Equal((30, 29), (Screen.Placed.Cell.Xi, Screen.Placed.Cell.Yi));
		}
	}

	/// <summary>They are round, and the grass can be seen between them.</summary>
	[Fact]
	public void AClickBesideAButtonMovesTheSite()
	{
		Enter(false, 100);
		((GameForm)Screen).BuildKukakuMode(KukakuData.data[KukakuData.ID_3], true, -1);
		Screen.Placed.MoveTo(new Location(30, 28, 0));
		Screen.world_.Camera.Center = player_.Map.GetCellCenter(30, 28);
		// Who plays with keys has no buttons.
		player_.MouseTo(player_.Map.GetCellCenter(30, 28));
		player_.MouseTo(player_.Map.GetCellCenter(31, 28));
		(Location cell, KukakuData site) = (Screen.Placed.Cell, Screen.Placed.Plot);
		player_.Click(MapFormBase.BUILDCMD_ROT, beside: true);
		Assert.Equal((false, site), (Screen.Placed.Cell.Equals(cell), Screen.Placed.Plot));
		cell = Screen.Placed.Cell;
		player_.Click(MapFormBase.BUILDCMD_ROT);
		Assert.Equal((true, false), (Screen.Placed.Cell.Equals(cell), Screen.Placed.Plot == site));
	}

	/// <summary>It stays on its cell, whatever moves the view. With keys, the cursor leads the view.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WhatIsPlacedStaysWhenTheViewMoves(bool isShop)
	{
		Building thing = Enter(isShop, 100);
		Screen.BuildMode(thing.Model, -1);
		Location place = Screen.Placed.Cell;
		PointF view = Screen.world_.Camera.Center;
		PointF floor = player_.Map.GetCellCenter(place.Xi - 3, place.Yi + 2);
		player_.Click(floor, floor - new PointF(20, 10, 0), 20);
		Assert.NotEqual(view, Screen.world_.Camera.Center);
		Assert.Equal(place, Screen.Placed.Cell);
		player_.Turn(-3);
		Assert.InRange(Screen.world_.Camera.Zoom, 50, 99);
		Assert.Equal(place, Screen.Placed.Cell);
		player_.Press(Host.Key.Right);
		Assert.Equal(Screen.world_.Cursor, (Point)Screen.world_.Camera.Center);
	}

	[Theory]
	[InlineData(1, 101, 115)]
	[InlineData(-1, 85, 99)]
	public void EachNotchOfTheWheelZooms(int notch, int least, int most)
	{
		Enter(false, 100);
		player_.MouseTo((Point)Screen.world_.Camera.Center);
		player_.Turn(notch);
		Assert.InRange(Screen.world_.Camera.Zoom, least, most);
	}

	/// <summary>Even if the first of them is on what is being placed.</summary>
	[Fact]
	public void TwoFingersOnlyZoom()
	{
		Building thing = Enter(false, 100);
		Screen.BuildMode(thing.Model, -1);
		(Location place, long money) = (Screen.Placed.Cell, S.Money);
		player_.Pinch(player_.Map.GetCellCenter(place));
		Assert.True(Screen.world_.Camera.Zoom > 100);
		Assert.Equal((place, money), (Screen.Placed.Cell, S.Money));
	}

	/// <summary>A second click in the same place of the window, but much later and with something else there, means that.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ALateClickMeansWhatIsThereNow(bool isShop)
	{
		Building thing = Enter(isShop, 100);
		Screen.DestructMode();
		LookAt(GetPoints(thing)[0]);
		player_.Click(GetPoints(thing)[0]);
		player_.Wait(20);
		Screen.world_.Camera.Center += new PointF(72, 36, 0);
		player_.ClickAgain();
		Assert.False(thing.IsDisposed);
	}

	/// <summary>But the map can be dragged by it.</summary>
	[Fact]
	public void AClickOnANoticeEndsThere()
	{
		PointF point = GetPoints(Enter(false, 100))[1];
		Player.Hub.popup_.AddFixedMessage("おしらせ", Character.data[Character.ID_HISYOKO], null, null, "test");
		Screen.world_.Camera.Center = point - new PointF(0, MapFormBase.VIEW_H / 2 - 10, 0);
		player_.Wait(4);
		PointF view = Screen.world_.Camera.Center;
		player_.Click(point);
		Assert.True(Screen.IsTop());
		Assert.Equal(view, Screen.world_.Camera.Center);

		player_.Click(point, point + new PointF(30, -60, 0), 20);
		Assert.NotEqual(view, Screen.world_.Camera.Center);
		Player.Hub.popup_.Remove("test");
	}

	/// <summary>Whatever he was doing with the mouse is over, and his next click counts.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void AWindowEndsADrag(bool isShop)
	{
		Building thing = Enter(isShop, 100);
		PointF point = GetPoints(thing)[1];
		LookAt(point);
		player_.MouseTo(point);
		player_.Hold(true);
		player_.MouseTo(point + new PointF(30, 10, 0));
		player_.Press(Host.Key.M);
		Assert.False(Screen.IsTop());
		AssertRests();

		// In the shop, the view also goes on when the mouse collects what is near an edge.
		if (isShop)
		{
			(thing.tip_, thing.tipAmount_) = (100, 1);
			LookAt(point);
			player_.MouseTo(point);
			player_.Hold(true);
			Assert.Equal(0, thing.tipAmount_);
			player_.MouseTo((Point)Screen.world_.Camera.Center - new PointF(MapFormBase.VIEW_W / 2 - 4, 0, 0));
			player_.Press(Host.Key.M);
			AssertRests();
		}

		void AssertRests()
		{
			player_.Hold(false);
			player_.CloseWindows();
			player_.Wait(10);
			PointF view = Screen.world_.Camera.Center;
			player_.MouseTo(view + new PointF(40, 20, 0));
			player_.Wait(4);
			Assert.Equal((view, false), (Screen.world_.Camera.Center, Screen.world_.Camera.IsTouch()));
			player_.Click(point);
			Assert.Contains(thing.GetModelName(), player_.Text);
			player_.CloseWindows();
		}
	}

	/// <summary>Until he has chosen something himself, there is nothing to remove. Keys have a cursor.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void TheHammerBeginsWithNothing(bool isShop)
	{
		Building thing = Enter(isShop, 100);
		PointF point = GetPoints(thing)[1];
		Screen.world_.Camera.SetCenter(point.X, point.Y);
		player_.MouseTo(point);
		Screen.DestructMode();
		for (int i = 0; i < 2; i++)
		{
			player_.Wait(2);
			Assert.Null(Screen.GetCursorChip());
			Assert.Null(Screen.GetBuildCommand());
			Assert.Contains("どの施設を撤去しますか？", player_.Text);
			player_.Click(point);
			Assert.False(thing.IsDisposed);
			Assert.Same(thing, Screen.GetCursorChip().Building);
			player_.Click(point);
			Assert.True(thing.IsDisposed);
			thing = Build(thing.ModelId, new Location(thing.xi_, thing.yi_, 0));
			Screen.UpdateBuildPermission();
		}

		Screen.ChangeState(MapFormBase.STATE_MAIN);
		player_.Press(Host.Key.Right, Host.Key.Left);
		Screen.world_.SetCursor((int)point.X, (int)point.Y);
		Screen.DestructMode();
		Assert.Same(thing, Screen.GetCursorChip().Building);
	}

	/// <summary>One click is enough, but he may click twice. What he has chosen then lies under the mouse.</summary>
	[Fact]
	public void ADoubleClickInAListOnlyChooses()
	{
		Enter(false, 100);
		long money = S.Money;
		SubForm list = new(SubForm.TYPE_BUILD);
		Player.Hub.Push(list);
		player_.Wait(8);
		(list.page_, list.select_, list.scrollValue_) = (1, 12, 6);
		player_.Wait(4);
		player_.Click(Screen.world_.Camera.Center, wait: 2);
		player_.ClickAgain();
		Assert.Equal((MapFormBase.STATE_BUILD, money), (Screen.state_, S.Money));
		// A later click there counts.
		player_.Wait(20);
		player_.ClickAgain();
		Assert.NotEqual(money, S.Money);
	}

	/// <summary>The window that the first click opens has its button under the mouse, and clearing costs a lot.</summary>
	/// <param name="beside">How far from the first click the second one is, along the button.</param>
	/// <param name="slip">How far the mouse moves during that.</param>
	[Theory]
	[InlineData(0, 0)]
	[InlineData(0, 20)]
	[InlineData(20, 0)]
	public void ADoubleClickOnAThicketOnlyAsks(int beside, int slip)
	{
		Enter(false, 100);
		ChipModel model = ChipModel.data.First(static row => row?.type_ == ChipModel.TYPE_JAMAMONO && row.Check(ChipModel.FLAG_SELECT));
		Building thicket = Build(model.id_, new Location(24, 22, 0));
		// Notices at the lower edge take clicks.
		player_.Wait(400);
		player_.CloseWindows();
		PointF point = thicket.GetCenter();
		Screen.world_.Camera.Center = point - new PointF(3, 62, 0);
		player_.Wait(2);
		player_.Click(point, wait: 2);
		point += new PointF(beside, 0, 0);
		player_.MouseTo(point);
		player_.Hold(true);
		player_.MouseTo(point + new PointF(slip, 0, 0));
		player_.Hold(false);
		player_.Wait(8);
		Assert.False(thicket.IsDisposed);
		// A later click there counts.
		player_.ClickAgain();
		Assert.True(thicket.IsDisposed);
	}

	/// <summary>That may cost nearly all he has, and he learns the price only when it is marked.</summary>
	[Fact]
	public void TheHammerAsksBeforeItClearsAThicket()
	{
		Enter(false, 100);
		ChipModel model = ChipModel.data.First(static row => row?.type_ == ChipModel.TYPE_JAMAMONO && row.Check(ChipModel.FLAG_SELECT));
		Location place = new(24, 22, 0);
		Building thicket = Build(model.id_, place);
		int cost = thicket.GetRemovalCost();
		S.Money = cost + 1;
		Screen.DestructMode();
		player_.Choose(place);
		Assert.Equal((false, cost + 1), (thicket.IsDisposed, S.Money));
		player_.Click("撤去する");
		Assert.Equal((true, 1, MapFormBase.STATE_DESTRUCT), (thicket.IsDisposed, S.Money, Screen.state_));
	}

	/// <summary>So he sees what he would lose. A later click there counts.</summary>
	/// <param name="beside">How far from the first click the second one is.</param>
	[Theory]
	[InlineData(false, 14)]
	[InlineData(true, 0)]
	public void ADoubleClickWithTheHammerOnlyMarks(bool isShop, int beside)
	{
		Building thing = Enter(isShop, 100);
		PointF point = GetPoints(thing)[1];
		Screen.DestructMode();
		LookAt(point);
		player_.Click(point, wait: 2);
		player_.Click(point - new PointF(beside, 0, 0));
		Assert.False(thing.IsDisposed);
		Assert.Same(thing, Screen.GetCursorChip().Building);
		player_.Click(point);
		Assert.True(thing.IsDisposed);
	}

	/// <summary>That costs nothing yet.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ADoubleClickTakesUpWhatIsToBeMoved(bool isShop)
	{
		Building thing = Enter(isShop, 100);
		PointF point = GetPoints(thing)[1];
		Screen.ReplaceMode(null);
		LookAt(point);
		player_.Click(point, wait: 2);
		player_.ClickAgain(wait: 2);
		Assert.Same(thing, Screen.Placed.Facility);
		player_.ClickAgain();
		Assert.Same(thing, Screen.Placed.Facility);
	}

	/// <summary>What he had chosen before may be far away.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WhatIsBuiltAfterTheHammerAppearsInView(bool moves)
	{
		ChipModel model = Enter(false, 100).Model;
		_ = moves ? Screen.ReplaceMode(null) : Screen.DestructMode();
		player_.Wait(10);
		player_.Click("戻る");
		Assert.Equal(MapFormBase.STATE_MAIN, Screen.state_);
		PointF view = Screen.world_.Camera.Center;
		Screen.BuildMode(model, -1);
		player_.Wait(10);
		PointF way = Screen.world_.Camera.Center - view;
		Assert.InRange(Math.Abs(way.X) + Math.Abs(way.Y), 0, MapFormBase.VIEW_H);
	}

	/// <summary>What is to be built next, he chooses in the menu, whose key lies where he has just gone back. And back again.</summary>
	[Theory]
	[InlineData(0, false)]
	[InlineData(3, true)]
	public void AfterADoubleClickTheMenuIsOpenToHim(int wait, bool isOpen)
	{
		ChipModel model = Enter(false, 100).Model;
		Screen.BuildMode(model, -1);
		player_.Click("戻る");
		player_.Wait(wait);
		player_.ClickAgain(wait: 7);
		Assert.Equal((MapFormBase.STATE_MAIN, !isOpen), (Screen.state_, Screen.IsTop()));
		player_.ClickAgain(wait: 5);
		Assert.Equal(isOpen, Screen.IsTop());
	}

	/// <summary>As everywhere else. The first corner of a path is one step, and laying paths another.</summary>
	[Fact]
	public void EscapeGoesBackOneStep()
	{
		Enter(false, 100);
		Screen.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1);
		player_.Wait(6);
		player_.Press(Host.Key.Enter);
		Assert.False(Screen.Placed.Corner.IsEmpty);
		player_.Press(Host.Key.Escape);
		Assert.Equal((true, true, MapFormBase.STATE_BUILD_RANGE), (Screen.IsTop(), Screen.Placed.Corner.IsEmpty, Screen.state_));
		player_.Press(Host.Key.Escape);
		Assert.Equal(MapFormBase.STATE_MAIN, Screen.state_);
	}

	/// <summary>The buttons stay in view when what they are about has left it.</summary>
	[Theory]
	[InlineData(50)]
	[InlineData(100)]
	[InlineData(200)]
	public void TheTickBringsBackWhatIsOutOfView(int zoom)
	{
		Building thing = Enter(false, zoom);
		PointF point = GetPoints(thing)[1];
		Screen.DestructMode();
		LookAt(point);
		player_.Click(point);
		foreach (PointF way in (PointF[])[new(1, 0, 0), new(-1, 0, 0), new(0, 1, 0), new(0, -1, 0)])
		{
			Screen.world_.Camera.Center = point + new PointF(way.X * MapFormBase.VIEW_W, way.Y * MapFormBase.VIEW_H, 0) * (100f / zoom);
			player_.Wait(2);
			player_.Click(MapFormBase.BUILDCMD_OK);
			Assert.False(thing.IsDisposed);
			PointF view = Screen.world_.Camera.Center;
			Assert.InRange(Math.Abs(view.X - thing.GetCenter().X) + Math.Abs(view.Y - thing.GetCenter().Y), 0, 100);
		}
		player_.Click(MapFormBase.BUILDCMD_OK);
		Assert.True(thing.IsDisposed);
	}

	/// <summary>The counters at the right are over the map, and a guest who rejoices at the left is over the key to the camp's window.</summary>
	[Theory]
	[InlineData(-1)]
	[InlineData(1)]
	public void AClickOnWhatOnlyInformsEndsThere(int side)
	{
		PointF point = GetPoints(Enter(false, 100))[1];
		Character guest = Character.data[4];
		guest.EffectFrame = 40;
		Player.Hub.effCharacter_.Add(guest);
		Screen.world_.Camera.Center = point + new PointF(side * (MapFormBase.VIEW_W / 2 - 20), MapFormBase.VIEW_H / 2 - 10, 0);
		player_.Wait(2);
		player_.Click(point);
		Assert.True(Screen.IsTop());
	}

	/// <summary>Opens a map with something on it.</summary>
	private Building Enter(bool isShop, int zoom)
	{
		player_ = new Player(game => isShop ? game.frmShop_ : game.frmGame_);
		// The view goes with the very first guest by itself.
		S.CusetmerCounter = 1;
		Screen.world_.Camera.SetFollowTarget(null, 1, 0, 0);
		if (!isShop)
			Map.Camp.Mow(player_.Map, new Rect(22, 20, 12, 12));
		else
			Screen.BuildMode(ChipModel.data[TENT], -1);
		Location place = isShop ? player_.FindPlace() : new Location(28, 26, 0);
		Screen.ChangeState(MapFormBase.STATE_MAIN);
		Screen.world_.Camera.Zoom = zoom;
		return Build(isShop ? TENT : HOUSE, place);
	}

	private Building Build(int model, Location place)
	{
		player_.Map.Build(model, place.Xi, place.Yi, true);
		player_.Map.UpdateWay();
		player_.Wait(2);
		return (Building)player_[place].Building;
	}

	/// <summary>Looks at a point, but not so that it lies in the middle of the view.</summary>
	private void LookAt(PointF point)
	{
		Screen.world_.Camera.Center = point + new PointF(20, -15, 0);
		player_.Wait(2);
	}

	private void LookAway() => LookAt(player_.Map.GetCellCenter(36, 18));

	/// <summary>Its left, its middle and its right on the ground, and its roof.</summary>
	private PointF[] GetPoints(Building thing)
	{
		Rect cells = thing.Footprint;
		Rect picture = thing.Core.GetSeb().GetBRect(thing.Frame);
		PointF middle = thing.GetCenter();
		return
		[
			player_.Map.GetCellCenter(cells.Left, cells.Bottom - 1), middle, player_.Map.GetCellCenter(cells.Right - 1, cells.Top),
			new PointF(middle.X, thing.Mapchip.Y + picture.Y + picture.Height / 4, 0),
		];
	}

	/// <summary>The cells to its left and to its right.</summary>
	private PointF[] GetPointsBeside(Building thing)
	{
		Rect cells = thing.Footprint;
		return [player_.Map.GetCellCenter(cells.Left - 1, cells.Bottom), player_.Map.GetCellCenter(cells.Right, cells.Top - 1)];
	}
}

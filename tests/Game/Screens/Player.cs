using System;
using System.Linq;
using System.Numerics;
using data;
using form;
using Host;
using map;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>
/// Somebody who plays a new game with keys, on the screen of the camp or of the shop. He is rich, everything is found that can be
/// built, and no story is left to be told.
/// </summary>
internal sealed class Player
{
	public const long MONEY = 500_000_000;

	private readonly RunningGame game_ = RunningGame.Instance;

	public Player(Func<AppData, MapFormBase> screen)
	{
		Hub.NewGame(0, ["テスト\b", 1L]);
		(Hub.frmGame_, Hub.frmShop_) = (new GameForm(), new ShopForm());
		foreach (EventData story in EventData.data.OfType<EventData>())
			story.executed_ = true;
		foreach (ChipModel model in ChipModel.data.OfType<ChipModel>().Where(static model => model.IsBuildEnable()))
		{
			model.ChangeState(ChipModel.STATE_FINDED);
			if (model.IsStock())
				model.AddStockNum(1);
		}
		S.Money = MONEY;
		Screen = screen(Hub);
		FormManager.GetInstance().ChangeCurrentForm(Screen, false);
		Wait(4);
	}

	public static AppData Hub => AppData.GetInstance();

	public MapFormBase Screen { get; }

	public GameMap Map => Screen.map_;

	/// <summary>What the player reads.</summary>
	public string Text => game_.Machine.DrawnText;

	public MapChip this[Location cell] => Map.Mapchips[cell.Yi][cell.Xi];

	public void Wait(int frames) => game_.Machine.Step(frames);

	public void Press(params Key[] keys) => game_.Strike(keys);

	/// <summary>Clicks on a text, once he has read it.</summary>
	public void Click(string text)
	{
		Wait(10);
		game_.Click(text);
	}

	/// <summary>Clicks on a point of the world, or drags it to another.</summary>
	/// <param name="to">Null for a click.</param>
	/// <param name="wait">Frames until he goes on.</param>
	public void Click(PointF from, PointF? to = null, int wait = 10)
	{
		MouseTo(from);
		game_.Machine.Input.Press(PointerButton.Left);
		Wait(1);
		// Whoever has taken hold of something goes on by the screen, whatever the view does.
		for (int step = 1; to is { } end && step <= 8; step++)
		{
			MouseTo(from + (end - from) * (step / 8f));
			Wait(1);
		}
		game_.Machine.Input.Release(PointerButton.Left);
		Wait(1 + wait);
	}

	/// <summary>Clicks on one of the buttons below what is being placed.</summary>
	/// <param name="command">One of <c>BUILDCMD_*</c>.</param>
	/// <param name="beside">Does he miss it, at the upper left?</param>
	public void Click(int command, bool beside = false)
	{
		const int EDGE = 4;
		GameView view = GameView.GetInstance();
		Rect button = view.GetComponent(GameView.ID_BUILDCMD, command).drawn;
		Point middle = button.Center;
		Point place = beside ? view.LocalTouchToScreen(button.X + EDGE, button.Y + EDGE) : view.LocalTouchToScreen(middle.X, middle.Y);
		game_.Machine.Input.Click(place.X, place.Y);
		Wait(12);
	}

	/// <summary>Presses the mouse's button where it is, or lets go of it.</summary>
	public void Hold(bool down)
	{
		if (down)
			game_.Machine.Input.Press(PointerButton.Left);
		else
			game_.Machine.Input.Release(PointerButton.Left);
		Wait(2);
	}

	/// <summary>Turns the wheel; away from himself is positive.</summary>
	public void Turn(float notches)
	{
		game_.Machine.Input.Turn(notches);
		Wait(4);
	}

	/// <summary>Clicks where the mouse is.</summary>
	/// <param name="wait">Frames until he goes on.</param>
	public void ClickAgain(PointerButton button = PointerButton.Left, int wait = 10)
	{
		game_.Machine.Input.Press(button);
		Wait(1);
		game_.Machine.Input.Release(button);
		Wait(wait);
	}

	/// <summary>Touches a point of the world with a finger.</summary>
	public void Tap(PointF point)
	{
		Vector2 place = GetPlace(point);
		game_.Machine.Input.Touch(0, place.X, place.Y);
		Wait(2);
		game_.Machine.Input.Lift(0);
		Wait(10);
	}

	/// <summary>Puts two fingers on both sides of a point of the world and draws them apart.</summary>
	public void Pinch(PointF middle)
	{
		Vector2 place = GetPlace(middle);
		for (int way = 100; way <= 500; way += 100)
		{
			game_.Machine.Input.Touch(0, place.X, place.Y);
			Wait(1);
			game_.Machine.Input.Touch(1, place.X + way, place.Y);
			Wait(1);
		}
		game_.Machine.Input.Lift(1);
		Wait(1);
		game_.Machine.Input.Lift(0);
		Wait(10);
	}

	/// <summary>Brings the cursor to a cell and presses the key that confirms.</summary>
	public void Choose(Location cell)
	{
		PointAt(cell);
		Press(Key.Enter);
	}

	/// <summary>Brings the cursor to a cell. He has read all windows by then, and pressed nothing for a moment.</summary>
	public void PointAt(Location cell)
	{
		CloseWindows();
		Point center = Map.GetCellCenter(cell);
		Screen.world_.SetCursor(center.X, center.Y - Map.GetCellHeight(cell.Xi, cell.Yi));
		Wait(6);
	}

	/// <summary>The first cell where what is being placed may go, but not a certain one.</summary>
	public Location FindPlace(Location? except = null)
	{
		for (int yi = 0; yi < Map.Height; yi++)
			for (int xi = 0; xi < Map.Width; xi++)
				if (Screen.Placed.Permissions[yi][xi] && (xi, yi) != (except?.Xi, except?.Yi))
					return new Location(xi, yi, 0);
		throw new InvalidOperationException($"No place for {Screen.Placed.Model?.name_}");
	}

	/// <summary>Builds a facility, moves it and turns it, and removes it. It is paid for each time, and nothing remains of it.</summary>
	public void UseAndRemove(ChipModel model)
	{
		(long money, int stock) = (S.Money, model.GetStockNum());
		Screen.BuildMode(model, -1);
		Location place = FindPlace();
		string[] before = ReadMap();
		int price = model.GetBuildPrice();
		Choose(place);
		Assert.Equal(model.id_, this[place].ModelId);
		Assert.Equal(money - price, S.Money);
		Assert.Equal(model.IsStock() ? stock - 1 : stock, model.GetStockNum());

		CloseWindows();
		money = S.Money;
		Screen.ReplaceMode(null);
		Choose(place);
		Screen.Rotate();
		Location next = FindPlace(place);
		(int frame, price) = (Screen.Placed.Frame, model.GetReplacePrice());
		Choose(next);
		Assert.Equal((model.id_, frame), (this[next].ModelId, this[next].Building.Frame));
		Assert.Equal(money - price, S.Money);

		money = S.Money;
		Screen.DestructMode();
		price = model.GetRemovalPrice();
		Choose(next);
		Assert.Equal(before, ReadMap());
		Assert.Equal(money - price, S.Money);
		Assert.Equal(stock, model.GetStockNum());
		Screen.ChangeState(MapFormBase.STATE_MAIN);
	}

	/// <summary>Closes all windows over the map, whose opener hears of that in the next frame.</summary>
	public void CloseWindows()
	{
		FormManager forms = FormManager.GetInstance();
		while (forms.GetTopForm() != Screen)
		{
			forms.Pop(forms.GetTopForm());
			Wait(2);
		}
	}

	/// <summary>What lies on each cell, by row.</summary>
	public string[] ReadMap() => [.. Map.Mapchips.Select(static row => string.Join(' ', row.Select(static chip => chip.ModelId)))];

	public void MouseTo(PointF point)
	{
		Vector2 place = GetPlace(point);
		game_.Machine.Input.Move(place.X, place.Y);
		Wait(1);
	}

	/// <summary>Where a point of the world is in the window.</summary>
	private Vector2 GetPlace(PointF point)
	{
		PointF place = Screen.world_.GetScreenPosition(point.X, point.Y);
		return new Vector2(place.X, place.Y + MapFormBase.VIEW_Y) * game_.Machine.Window.Height / GameView.GetInstance().GetGameHeight();
	}
}

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Album;
using data;
using form;
using Host.Headless;
using ui;
using Xunit;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.script;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Screens;

/// <summary>
/// Somebody clicks twice or more often wherever one click is enough, with the mouse or a finger, in a rich camp and shop, in all windows and in
/// what opens from there. That costs nothing more than the first click alone, from the same beginning.
/// </summary>
public sealed class DoubleClickTest
{
	/// <summary>How many double clicks, and which: whoever changes windows or touches can have ten thousand.</summary>
	private const string CLICKS = "CLICKS";
	private const string SEED = "SEED";
	private const int FEW_CLICKS = 100;

	// In milliseconds: the pause after which a click is a new one, and the time in which all comes that clicks lead to.
	private const int PAUSE = 700;
	private const int CLICK_REST = 250;
	private const int FRAME = 50;
	private const int END = 2000;

	/// <summary>Whoever goes on clicking for longer means it.</summary>
	private const int HASTE = 400;

	/// <summary>What is larger is touched anywhere, or is the map.</summary>
	private const int LARGEST = 40_000;

	private static readonly Page[] pages_ =
		[.. Chapter.All.Where(static page => page.IsWindow || page.Name.StartsWith("editing-", StringComparison.Ordinal))];

	private readonly HeadlessMachine machine_ = RunningGame.Instance.Machine;

	/// <summary>Where windows have something to press. Whatever opens, such a place is dangerous.</summary>
	private readonly List<Vector2> places_ = [];

	private static AppData Hub => AppData.GetInstance();

	private static FormManager Forms => FormManager.GetInstance();

	private static FormBase Top => Forms.GetTopForm();

	private static IEnumerable<TouchComponent> Things => new SurfaceBase[] { GameView.GetInstance(), GamePad.GetInstance() }
		.SelectMany(static surface => Enumerable.Range(0, surface.GetComponentLength()).Select(i => surface.GetComponent(i)))
		.Where(static thing => thing.width * thing.height < LARGEST);

	[Theory]
	[InlineData(1280, 720)]
	[InlineData(480, 800)]
	public void TheSecondClickCostsNothing(int width, int height)
	{
		machine_.Window.Resize(width, height);
		machine_.Drawing.Recording = false;
		Begin();
		foreach (Page page in pages_.Where(static page => page.IsWindow))
		{
			Open(page);
			places_.AddRange(Things.Select(GetMiddle));
		}
		List<string> losses = [];
		for (int i = 0; i < GetNumber(CLICKS, FEW_CLICKS) / 2; i++)
		{
			Attempt attempt = new(GetNumber(SEED, 2) * 1_000_000 + i);
			Possessions before = Play(attempt, isDouble: false);
			Possessions once = new();
			before = Play(attempt, isDouble: true);
			if (!attempt.HasStrayed && new Possessions().Compare(once, before) is { Length: > 0 } loss)
				losses.Add($"{attempt}: {loss}");
		}
		Assert.True(losses.Count == 0, string.Join('\n', losses));
	}

	private static int GetNumber(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out int number) ? number : usual;

	/// <summary>Plays a new game up to the click, and then clicks.</summary>
	/// <returns>What he had just before the first click.</returns>
	private Possessions Play(Attempt attempt, bool isDouble)
	{
		Random random = attempt.Begin();
		int steps = random.Next(4);
		bool isFinger = random.Next(2) == 0;
		bool isSlow = random.Next(8) == 0;
		int gap = random.Next(50, 401 - FRAME);
		int clicks = random.Next(4) == 0 ? Math.Min(random.Next(3, 6), Math.Max(2, HASTE / (gap + FRAME))) : 2;
		// Only a tall window has room for the full pad.
		GamePad.GetInstance().PullFullPad = random.Next(4) == 0;

		Begin();
		if (random.Next(3) > 0)
			Open(pages_[random.Next(pages_.Length)]);
		else if (random.Next(2) == 0)
			Forms.ChangeCurrentForm(Hub.frmShop_, false);
		Wait(PAUSE);
		for (; steps > 0; steps--)
		{
			Click(attempt.Choose(() => Things.ToArray() is [_, ..] things ? GetMiddle(things[random.Next(things.Length)]) : places_[0]), false);
			Wait(PAUSE);
		}
		// Two clicks bring what he has in his hand and put it down, or begin or end a path. A little later another one would do more.
		int meant = 1;
		if (Top is MapFormBase screen && screen.state_ != MapFormBase.STATE_MAIN)
		{
			bool isPath = screen.state_ == MapFormBase.STATE_BUILD_RANGE
				&& (screen.Placed.Corner.IsEmpty || screen.Placed.Model.type_ == ChipModel.TYPE_MICHI);
			meant = screen.IsPlacing || isPath ? 2 : 1;
			clicks = meant + (screen.IsPlacing ? clicks - 1 : Math.Min(CLICK_REST / (gap + FRAME), clicks - 1));
		}
		Vector2 place = attempt.Choose(() => FindPlace(random));
		if (Top is MapFormBase map)
		{
			Vector2 view = attempt.Choose(() => new Vector2(map.world_.Camera.Center.X, map.world_.Camera.Center.Y));
			map.world_.Camera.SetFollowTarget(null, 1, 0, 0);
			map.world_.Camera.Center = new PointF(view.X, view.Y, 0);
		}
		attempt.Note($"{Top} {(Top as SubForm)?.page_} {(Top as SubForm)?.select_}: {clicks} clicks {(isFinger ? "of a finger " : "")}at {place}, {gap} ms apart{(isSlow ? ", in slow frames" : "")}");

		if (!isFinger)
			machine_.Input.Move(place.X, place.Y);
		Wait(100);
		Possessions before = new();
		Click(place, isFinger);
		for (int i = 1; i < (isDouble ? clicks : meant); i++)
		{
			Wait(isSlow ? 1 : gap);
			Click(place, isFinger);
			if (isSlow)
				machine_.Clock.Advance(PAUSE);
		}
		Wait(END);
		return before;
	}

	/// <summary>Begins a game in which all is found, and nothing is left to be told.</summary>
	private void Begin()
	{
		ScriptEngine.NewGame();
		Forms.RemoveAllDialogs();
		machine_.Step();
		RichGame.Begin(1);
		foreach (EventData story in EventData.data.OfType<EventData>())
			story.executed_ = true;
		foreach (KenkyuuData research in KenkyuuData.data.OfType<KenkyuuData>())
			research.time_ = KenkyuuData.IDLE;
		// Who has been there already needs no tour.
		foreach (SyoutaiData tour in SyoutaiData.data.OfType<SyoutaiData>())
			tour.Chara.state_ = Character.STATE_UNFINDED;
		foreach (ChipModel model in ChipModel.data.OfType<ChipModel>().Where(static model => model.IsStock()))
			model.AddStockNum(1);
		(S.Money, S.MachiIten, S.CusetmerCounter) = (Player.MONEY, -1, 1);
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
			Hub.AddKenkyuuPt(kind, 5000, false);
		ZvGameView.ClearMarker();
		(Hub.frmGame_, Hub.frmShop_) = (new GameForm(), new ShopForm());
		Forms.ChangeCurrentForm(Hub.frmGame_, false);
		machine_.Step(2);
	}

	private void Open(Page page)
	{
		page.Open();
		machine_.Step(4);
		page.Then?.Invoke();
		machine_.Step(2);
	}

	/// <summary>Finds a place where there is something now, and may be something else after a click.</summary>
	private Vector2 FindPlace(Random random)
	{
		Vector2 place = places_[random.Next(places_.Count)];
		if (Top is not MapFormBase map || map.state_ != MapFormBase.STATE_MAIN && random.Next(2) == 0)
		{
			Vector2[] places = [.. places_.Where(static place => Things.Any(thing => IsAt(thing, place)))];
			return random.Next(4) > 0 && places.Length > 0 ? places[random.Next(places.Length)] : place;
		}
		// On the map, everything can come to lie there: what stands on it, or a place for what he has in his hand.
		bool isThicket = random.Next(3) == 0;
		Point[] points = map.Placed.IsEmpty
			? [.. map.map_.buildings_.Where(building => building.IsJamamono() == isThicket && map.map_.CheckLot2(building.xi_, building.yi_)).Select(static building => building.GetCenter())]
			: [.. map.Placed.Permissions.SelectMany((row, yi) => row.Index().Where(static cell => cell.Item).Select(cell => map.map_.GetCellCenter(cell.Index, yi)))];
		if (points.Length == 0)
			return place;
		Vector2 beside = (place - new Vector2(machine_.Window.Width, machine_.Window.Height) / 2) * GameView.GetInstance().GetGameHeight() / machine_.Window.Height;
		map.world_.Camera.Center = points[random.Next(points.Length)] - new PointF(beside.X, beside.Y, 0) * (100f / map.world_.Camera.Zoom);
		return place;
	}

	private static Vector2 GetMiddle(TouchComponent thing)
	{
		Point middle = thing.surface_.LocalTouchToScreen((int)thing.drawn.Center.X, (int)thing.drawn.Center.Y);
		return new Vector2(middle.X, middle.Y);
	}

	private static bool IsAt(TouchComponent thing, Vector2 place)
	{
		Point own = thing.surface_.ScreenTouchToLocal((int)place.X, (int)place.Y);
		return thing.drawn.Contains(own.X, own.Y);
	}

	/// <summary>Whoever is asked whether he wants to leave the game stays. Boxes are called off.</summary>
	private void Wait(double milliseconds)
	{
		for (double end = machine_.Clock.Monotonic + milliseconds - 1; machine_.Clock.Monotonic < end;)
		{
			while (machine_.Dialogs.Unused < 2)
				machine_.Dialogs.Answer(1);
			machine_.Step();
			if (Top is SubForm window && window.GetComponent<MessageDialogComponent>()?.Text is { } text
				&& (text.Contains("タイトルへ", StringComparison.Ordinal) || text.Contains("終了", StringComparison.Ordinal)))
				Forms.Pop(window);
		}
	}

	private void Click(Vector2 place, bool isFinger)
	{
		if (!isFinger)
			machine_.Input.Click(place.X, place.Y);
		else
		{
			machine_.Input.Touch(0, place.X, place.Y);
			machine_.Input.Lift(0);
		}
	}

	/// <summary>What he does, by a number. The second time he clicks in the same places, though some things sway.</summary>
	private sealed class Attempt(int seed)
	{
		private readonly List<Vector2> places_ = [];
		private int next_;
		private string scene_ = "";

		/// <summary>Has he come to something else the second time?</summary>
		public bool HasStrayed { get; private set; }

		public Random Begin()
		{
			next_ = 0;
			return new Random(seed);
		}

		public Vector2 Choose(Func<Vector2> choose)
		{
			if (next_ == places_.Count)
				places_.Add(choose());
			return places_[next_++];
		}

		public void Note(string scene) => (HasStrayed, scene_) = (scene_ != "" && scene != scene_, scene);

		public override string ToString() => $"{seed} {scene_}";
	}
}

using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using game;
using Host;
using Host.Headless;
using map;
using ui;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>A new game that somebody plays without a picture. He reads what he is told, and does something each month.</summary>
internal sealed class Playthrough
{
	/// <summary>Updates until the player looks up.</summary>
	private const int STEPS = 500;

	/// <summary>The game starts in April.</summary>
	private const int FIRST_MONTHS = 9;
	private const int MONTHS = 12;

	/// <summary>Guests use a thing for twice as long.</summary>
	private const int GLANCE = 20;

	/// <summary>Nothing is shown for a shorter time.</summary>
	private const int BLINK = 10;

	/// <summary>In frames. Windows may follow one another, but not for so long.</summary>
	private const int PATIENCE = 4000;

	/// <summary>Guests visit a thing, harvest something there, or cook and eat there.</summary>
	private static readonly HashSet<int> USES =
	[
		HumanTask.ID_STAY, HumanTask.ID_SYOKUZI_KAU, HumanTask.ID_SYUUKAKU_ITEM, HumanTask.ID_SYOKUZI_TSUKURU, HumanTask.ID_SYOKUZI_TABERU,
	];

	private readonly HeadlessMachine machine_;
	private readonly CampStage stage_;

	// Who uses what, and how often somebody has begun to.
	private HashSet<(Human Guest, Building Thing)> used_ = [];
	private int uses_;
	private int steps_;

	/// <summary>Does he do something himself? Then whatever opens was asked for.</summary>
	private bool isActing_;
	private readonly HashSet<FormBase> read_ = [];
	private bool hadFever_;

	// What had been reached when the month began, and how much of it this year has brought.
	private readonly Dictionary<Kukaku, int> stays_ = [];
	private double nights_;
	private double shop_;
	private int pointsBefore_;
	private int points_;
	private int found_;
	private int quiet_;
	private int longestQuiet_;
	private int rich_;

	/// <param name="machine">With the game on it.</param>
	/// <param name="name">The camp's.</param>
	/// <param name="seed">Of its land.</param>
	public Playthrough(HeadlessMachine machine, string name, long seed)
	{
		Seed = seed;
		machine_ = machine;
		stage_ = new CampStage { OnStep = WatchGuests };
		Shop = new ShopStage { OnStep = () => steps_++ };
		AppData game = AppData.GetInstance();
		game.NewGame(0, [name, seed]);
		(game.frmGame_, game.frmShop_) = (stage_, Shop);
		FormManager.GetInstance().ChangeCurrentForm(stage_, false);
		ReadOn();
	}

	public long Seed { get; }

	public CampStage Stage => stage_;

	public ShopStage Shop { get; }

	/// <summary>What has come so far.</summary>
	public Census Census { get; } = new();

	public Returns Returns { get; } = new();

	private static IEnumerable<int> Points => Enumerable.Range(0, AppData.KENKYUU_PT_EMD).Select(AppData.GetInstance().GetKenkyuuPt);

	/// <summary>Lets a player play who knows what to do with a fever.</summary>
	public IEnumerable<Year> Play(Owner owner, int years) => Play(owner.Spend, years, owner.MeetFever);

	/// <param name="spend">What the player does at the beginning of each month.</param>
	/// <param name="meetFever">What he does when a fever has begun.</param>
	public IEnumerable<Year> Play(Action spend, int years, Action? meetFever = null)
	{
		int month = 0;
		int visitors = 0;
		long pieces = 0;
		int still = 0;
		for (int ended = 0; ended < years;)
		{
			if (S.Month != month)
			{
				CountMonth();
				if (month != 0 && S.Month == 1)
				{
					yield return EndYear(ended == 0 ? FIRST_MONTHS : MONTHS, visitors, pieces);
					(visitors, pieces) = (S.RuikeiRaijyousuu, CountPieces());
					ended++;
				}
				// What guests pay comes by itself, the shop's money when he collects it.
				long sales = S.NennkanUriage;
				Act(spend);
				shop_ += S.NennkanUriage - sales;
				pointsBefore_ = Points.Sum();
				month = S.Month;
			}
			if (AppData.GetInstance().IsFever() && !hadFever_)
				Act(meetFever);
			hadFever_ = AppData.GetInstance().IsFever();
			long before = S.Gametime;
			stage_.Steps = STEPS;
			machine_.Step();
			ReadOn();
			still = S.Gametime == before ? still + 1 : 0;
			if (still == PATIENCE)
				throw new InvalidOperationException($"The game stands still in state {stage_.state_}: {machine_.DrawnText}");
		}
	}

	/// <summary>Opens a window and decides for one row after the other, there or in the window that comes next. Then he leaves it.</summary>
	public void Choose(SubForm window, params ReadOnlySpan<int> rows)
	{
		FormManager.GetInstance().Push(window);
		Choose(rows);
		ReadOn(window);
	}

	/// <summary>Decides for one row after the other in what is open, or in the window that comes next.</summary>
	public void Choose(ReadOnlySpan<int> rows)
	{
		machine_.Step(2);
		foreach (int row in rows)
		{
			// Who does something for the first time hears more about it.
			for (int word = 0; word < PATIENCE && FormManager.GetInstance().GetTopForm() is SubForm { talk_: not null }; word++)
				Press();
			if (FormManager.GetInstance().GetTopForm() is SubForm top)
			{
				// There may be a price.
				top.update_ += CampStage.LOOK;
				top.select_ = row;
			}
			Press();
		}
	}

	/// <summary>Decides for what the cursor is on, in a window or on the map.</summary>
	public void Press()
	{
		machine_.Input.Strike(Key.Enter);
		for (int frame = 0; frame < 2; frame++)
		{
			stage_.Steps = 1;
			machine_.Step();
		}
	}

	/// <summary>Reads and confirms until nothing lies over the map.</summary>
	/// <param name="done">A window in which there is nothing left to do.</param>
	public void ReadOn(SubForm? done = null)
	{
		for (int frame = 0; frame < 2 || FormManager.GetInstance().GetTopForm() is not (CampStage or ShopForm)
			|| IsLandShown(stage_) || IsLandShown(Shop); frame++)
		{
			if (frame == PATIENCE)
				throw new InvalidOperationException($"{FormManager.GetInstance().GetTopForm()} stays open: {machine_.DrawnText}");
			FormBase top = FormManager.GetInstance().GetTopForm();
			if (top is not SubForm window)
				read_.Clear();
			else if (read_.Add(window))
				Census.NoteWindow(window, steps_, isActing_);
			// Where there is nothing to choose, only the back key leads on.
			if (frame % 4 == 2 && top is not (CampStage or ShopForm))
				machine_.Input.Strike(top == done || frame % 60 == 58 ? Key.Escape : Key.Enter);
			// What the story does next comes with the camp's updates. The player watches how land is cleared that he has bought.
			if (FormManager.GetInstance().GetTopForm() == stage_)
				stage_.Steps = 1;
			machine_.Step();
		}
	}

	private void Act(Action? action)
	{
		isActing_ = true;
		action?.Invoke();
		isActing_ = false;
	}

	private static bool IsLandShown(MapFormBase screen) => screen.state_ == MapFormBase.STATE_PURCHASE_LOT;

	private static long CountPieces() => UrimonoData.data.Sum(static goods => (long)(goods?.HanbaiKousuu ?? 0));

	private Year EndYear(int months, int visitors, long pieces)
	{
		GameMap camp = AppData.GetInstance().map_;
		Year year = new()
		{
			Number = S.Year - 1,
			Fans = MachiData.GetFunTotal(),
			Guests = (double)(S.RuikeiRaijyousuu - visitors) / months,
			Uses = (double)uses_ / months,
			Income = (double)S.NennkanUriagePre / months,
			Nights = nights_ / months,
			Shop = shop_ / months,
			Upkeep = S.LastIzihi,
			Points = (double)points_ / months,
			Pieces = (double)(CountPieces() - pieces) / months,
			Money = S.Money,
			Sites = camp.KukakuList.Count,
			Facilities = camp.GetAllBuildingNum(),
			Land = camp.PurchaseLotCount,
			Rank = S.NinkiKakudukeSaikou,
			Appeal = S.P0Saikou,
			Scenery = S.P1Saikou,
			Score = ZissekiData.data.Sum(static row => row is { state_: ZissekiData.STATE_CLEAR } ? row.ninnki_ : 0),
			Places = string.Join(',', NenmatsuData.data.Where(static row => row != null).Select(static row => row.saikouJunni_)),
			Found = found_,
			Quiet = longestQuiet_,
			Rich = rich_,
		};
		(uses_, nights_, shop_, points_, longestQuiet_, rich_) = (0, 0, 0, 0, 0, 0);
		return year;
	}

	private void CountMonth()
	{
		foreach (Kukaku site in AppData.GetInstance().map_.KukakuList)
		{
			nights_ += (site.RecordTotalSyukuhakuNum - stays_.GetValueOrDefault(site)) * (double)site.GetSyukuhakuRyoukin();
			stays_[site] = site.RecordTotalSyukuhakuNum;
		}
		points_ += Points.Sum() - pointsBefore_;
		Census.Look();
		Returns.Look();
		int found = CountFound();
		quiet_ = found > found_ ? 0 : quiet_ + 1;
		if (quiet_ > 0)
			Census.Quiet.Add(Census.LastMonth);
		longestQuiet_ = Math.Max(longestQuiet_, quiet_);
		found_ = found;
		rich_ += CanPayAll() ? 1 : 0;
	}

	private static int CountFound() =>
		KenkyuuData.data.Count(static row => row is { state_: not 0 })
		+ Character.data.Count(static row => row is { state_: Character.STATE_FINDED })
		+ SyoutaiData.data.Count(static row => row is { state_: not 0 })
		+ MachiData.data.Count(static row => row is { state_: MachiData.STATE_FINDED })
		+ EventData.data.Count(static row => row is { executed_: true });

	/// <summary>Research, land, facilities that the player hasn't built yet, and the next levels of the others.</summary>
	private static bool CanPayAll()
	{
		GameMap camp = AppData.GetInstance().map_;
		KenkyuuData[] offers =
			[.. KenkyuuData.data.Where(static offer => offer is { state_: KenkyuuData.STATE_FINDED } && !offer.IsUrikire(false))];
		long money = offers.Sum(static offer => (long)offer.costMoney_) + ChipModel.data.Where(static model =>
			model is { state_: ChipModel.STATE_FINDED, category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 })
			.Sum(model => camp.GetBuildingNum(model) == 0 ? model.GetBuildPrice()
				: model.Level < model.GetLevelMax() ? (long)model.GetKyoukaCostMoney() : 0);
		return S.Money >= money && offers.SelectMany(static offer => offer.GetCostKenkyuuPoint())
			.GroupBy(static cost => cost[0], static cost => cost[1])
			.All(static costs => AppData.GetInstance().GetKenkyuuPt(costs.Key) >= costs.Sum());
	}

	private static Building? GetUsed(Human guest) =>
		guest.task_.FirstId == HumanTask.ID_SYUUKAKU_ITEM ? guest.GroupOwner.SyuukakuItem?.Building : guest.Visit;

	/// <summary>Counts what each guest begins to do and to use.</summary>
	private void WatchGuests()
	{
		foreach (Human guest in AppData.GetInstance().world_.GetObjects<Human>())
			Census.Note(guest);
		foreach (Human2 customer in AppData.GetInstance().worldShop_.GetObjects<Human2>())
			Census.Note(customer);
		if (++steps_ % BLINK == 0)
			Census.NoteSights();
		if (steps_ % GLANCE != 0)
			return;
		Census.NoteSites();
		HashSet<(Human, Building)> now = [];
		foreach (Human guest in AppData.GetInstance().world_.GetObjects<Human>())
			if (guest.type_ == Human.TYPE_CUSTOMER && USES.Contains(guest.task_.FirstId) && GetUsed(guest) is
				{ Model.category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } thing && guest.home_?.Equipments.Contains(thing) != true)
				now.Add((guest, thing));
		foreach ((Human guest, Building thing) in now.Except(used_))
		{
			uses_++;
			Returns.Note(guest, thing);
		}
		used_ = now;
	}
}

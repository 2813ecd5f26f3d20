using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using game;
using ui;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>What has come in a game, and when, so that one sees what never does.</summary>
internal sealed partial class Census
{
	private const int MONTHS = 12;

	/// <summary>In updates: a second.</summary>
	private const int MOMENT = 20;

	/// <summary>By the names of the tables, what can come, and whether it has.</summary>
	private readonly (string Table, BaseData[] Rows, Predicate<BaseData> HasCome)[] tables_ =
	[
		Make("events", Array.FindAll(EventData.data, static row => !ScriptData.CheckEmpty(row?.execsScript_)), static row => row.executed_),
		Make("guests", Array.FindAll(Character.data, static row => row?.type_ == Character.TYPE_CHARACTER && row.IsCustomer()), IsFound),
		Make("animals", Array.FindAll(Character.data, static row => row?.type_ == Character.TYPE_ANIMAL), IsFound),
		Make("towns", MachiData.data, IsFound),
		Make("awards", ZissekiData.data, static row => row.state_ == ZissekiData.STATE_CLEAR),
		Make("research", KenkyuuData.data, static row => row.state_ != KenkyuuData.STATE_UNFINDED),
		Make("items", Array.FindAll(ItemData.data, static row => !IsFind(row)), IsFound),
		Make("combinations", Array.FindAll(CombinationData.data, static row => row?.Check(CombinationData.FLAG_DONT_CHECK) == false), IsFound),
		Make("tours", SyoutaiData.data, static row => row.state_ != SyoutaiData.STATE_UNFINDED),
	];

	/// <summary>Notices of what he has found by research.</summary>
	private static readonly Id[] FOUND = [SubForm.TYPE_NEW_BUILDING, SubForm.TYPE_NEW_URIMONO, SubForm.TYPE_NEW_KUKAKU, SubForm.TYPE_GET_ITEM];

	/// <summary>What each month and year ends with, a stronger facility, and the shop that he has prepared.</summary>
	private static readonly string[] EXPECTED =
	[
		nameof(SubForm.TYPE_GETSUMATSU_GAMEN), nameof(SubForm.TYPE_MACHI_RANKUP), nameof(SubForm.TYPE_NENMATSU), "year-end", "year-start",
		nameof(SubForm.TYPE_BUILD_LEVELUP2), "shop-ready", "shop-open", "shop-opened",
	];

	private readonly Dictionary<BaseData, int> months_ = [];

	/// <summary>When the guests of tours were pleased.</summary>
	private readonly Dictionary<SyoutaiData, int> tours_ = [];
	private readonly Doings doings_ = new();
	private readonly Sights sights_ = new();
	private readonly Waits waits_ = new();

	/// <summary>What stopped his game without being asked for, by month.</summary>
	private readonly List<(int Month, string Name)> stops_ = [];
	private int lastWindow_;

	/// <summary>The most sites in use at a time, and how many there were, by month.</summary>
	private readonly Dictionary<int, (int Used, int All)> sites_ = [];

	/// <summary>The months in which nothing new has come.</summary>
	public List<int> Quiet { get; } = [];

	/// <summary>The month that has just ended, counted from January of the first year, which is 1.</summary>
	public static int LastMonth => MONTHS * (S.Year - 1) + S.Month - 1;

	/// <summary>So many sites weren't needed even on the busiest day of a month, in the quietest of the last six.</summary>
	public int UnusedSites => Enumerable.Range(LastMonth - MONTHS / 2 + 1, MONTHS / 2)
		.Max(month => sites_.TryGetValue(month, out (int Used, int All) sites) ? sites.All - sites.Used : 0);

	/// <summary>Comes with each step, for everybody.</summary>
	public void Note(Visitor visitor)
	{
		doings_.Note(visitor);
		if (visitor is Human guest)
			waits_.Note(guest);
	}

	/// <summary>Comes several times a second.</summary>
	public void NoteSights() => sights_.Look();

	/// <summary>Comes now and then.</summary>
	public void NoteSites()
	{
		List<Kukaku> sites = AppData.GetInstance().map_.KukakuList;
		int used = sites.Count(static site => site.ReserveGroup != null);
		sites_[LastMonth + 1] = (Math.Max(used, sites_.GetValueOrDefault(LastMonth + 1).Used), sites.Count);
	}

	/// <summary>A window has opened. It stops the game unless the player waits for it, or it goes on with the last one.</summary>
	/// <param name="step">Updates of the camp until then.</param>
	/// <param name="isWanted">Has he done something himself?</param>
	public void NoteWindow(SubForm window, int step, bool isWanted)
	{
		sights_.NoteWindow(window);
		if (isWanted)
			return;
		bool goesOn = step - lastWindow_ < MOMENT;
		lastWindow_ = step;
		string name = window.type_ == SubForm.TYPE_TALK ? window.talk_.name_
			: window.type_ == SubForm.TYPE_EVENT ? Array.Find(EventMessageData.data, row => row?.text_[0] == window.eventTexts_[0])?.name_ ?? ""
			: window.type_.Name;
		if (!goesOn && !EXPECTED.Contains(name) && !FOUND.Contains(window.type_))
			stops_.Add((LastMonth + 1, name));
	}

	/// <summary>Comes once a month.</summary>
	public void Look()
	{
		doings_.Forget();
		sights_.CountBonuses();
		waits_.Forget();
		foreach ((_, BaseData[] rows, Predicate<BaseData> hasCome) in tables_)
			foreach (BaseData row in rows)
				if (hasCome(row))
					months_.TryAdd(row, LastMonth);
		foreach (SyoutaiData tour in SyoutaiData.data.Where(static row => row?.state_ == SyoutaiData.STATE_CLEAR))
			tours_.TryAdd(tour, LastMonth);
		foreach (BaseData row in doings_.Pastimes.Keys.Concat<BaseData>(doings_.Finds.Keys))
			months_.TryAdd(row, LastMonth);
	}

	/// <summary>All rows, with the month in which each came, or nothing.</summary>
	public IEnumerable<(BaseData Row, int? Month)> GetRows() => tables_.SelectMany(static table => table.Rows)
		.Select(row => (row, months_.TryGetValue(row, out int month) ? (int?)month : null));

	/// <summary>Some things that look like finds are only given.</summary>
	private static bool IsFind(ItemData? item) => item is { type_: ItemData.TYPE_SYUUKAKU }
		&& (item.seisanChipModel_ != -1 || item.id_ is ItemData.ID_MUSHI or ItemData.ID_SAKANA);

	private static bool IsFound<T>(T row)
		where T : FindableData<T>, new() => row.state_ == FindableData<T>.STATE_FINDED;

	private static (string Table, BaseData[] Rows, Predicate<BaseData> HasCome) Make<T>(string name, T?[] rows, Predicate<T> hasCome)
		where T : BaseData => (name, [.. rows.Where(static row => row is { name_: not null })!], row => hasCome((T)row));
}

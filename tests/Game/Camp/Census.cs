/*
 * Records in which month each thing of a game first came, and writes a report of what never came,
 * what came seldom and what came often. Note, NoteSites and NoteWindow collect while the game
 * runs, and Look, once a month, asks each row in TABLES whether it has come. TABLES takes its rows
 * only once and all instances share them, so the game's data must be loaded before. Write changes
 * nothing: it reads what was collected, the game's present state and Quiet, which the caller
 * fills.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using data;
using form;
using game;
using ui;
using zorva.framework.data;
using zorva.framework.script;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Camp;

/// <summary>What has come in a game, and when, so that one sees what never does.</summary>
internal sealed class Census
{
	/// <summary>The game goes on for so many updates in a minute.</summary>
	private const int MINUTE = 1200;

	/// <summary>
	/// Also the last month that WriteWindows looks at, so its list covers the first year only.
	/// </summary>
	private const int MONTHS = 12;

	/// <summary>What comes less often in a whole game is listed as well.</summary>
	private const int SELDOM = 10;

	/// <summary>Guests never do these alone: they say where a group stands, or how the shop's customers go on.</summary>
	private static readonly TaskId[] UNQUEUED =
		[HumanTask.ID_KUDAMONO_SYUUKAKU, HumanTask.ID_RYOURI, HumanTask.ID_NONE, HumanTask.ID_HAPPY, HumanTask.ID_SURPRISED, HumanTask.ID_PET];

	/// <summary>By the names of the tables, what can come, and whether it has.</summary>
	private static readonly (string Table, BaseData[] Rows, Predicate<BaseData> HasCome)[] TABLES =
	[
		Make("events", Array.FindAll(EventData.data, static row => !ScriptData.CheckEmpty(row?.execsScript_)), static row => row.executed_),
		Make("guests", Array.FindAll(Character.data, static row => row?.type_ == Character.TYPE_CHARACTER && row.IsCustomer()), IsFound),
		Make("animals", Array.FindAll(Character.data, static row => row?.type_ == Character.TYPE_ANIMAL), IsFound),
		Make("towns", MachiData.data, IsFound),
		Make("awards", ZissekiData.data, static row => row.state_ == ZissekiData.STATE_CLEAR),
		Make("research", KenkyuuData.data, static row => row.state_ != KenkyuuData.STATE_UNFINDED),
		Make("items", Array.FindAll(ItemData.data, static row => row?.type_ != ItemData.TYPE_SYUUKAKU), IsFound),
		Make("combinations", Array.FindAll(CombinationData.data, static row => row?.Check(CombinationData.FLAG_DONT_CHECK) == false), IsFound),
		Make("tours", SyoutaiData.data, static row => row.state_ != SyoutaiData.STATE_UNFINDED),
	];

	/// <summary>
	/// The first month stays, since rows are only added with TryAdd. Besides the rows of TABLES it
	/// holds pastimes and finds, which GetRows doesn't return.
	/// </summary>
	private readonly Dictionary<BaseData, int> months_ = [];

	/// <summary>When the guests of tours were pleased.</summary>
	private readonly Dictionary<SyoutaiData, int> tours_ = [];
	private readonly Doings doings_ = new();
	/// <summary>
	/// Month is the running one, LastMonth + 1, and Step is what WriteWindows measures distances
	/// with.
	/// </summary>
	private readonly List<(int Month, int Step, string Name)> windows_ = [];

	/// <summary>The most sites in use at a time, and how many there were, by month.</summary>
	private readonly Dictionary<int, (int Used, int All)> sites_ = [];

	/// <summary>The months in which nothing new has come.</summary>
	public List<int> Quiet { get; } = [];

	/// <summary>The month that has just ended, counted from January of the first year, which is 1.</summary>
	public static int LastMonth => MONTHS * (S.Year - 1) + S.Month - 1;

	/// <summary>Comes with each step, for everybody.</summary>
	public void Note(Visitor visitor) => doings_.Note(visitor);

	/// <summary>Comes now and then.</summary>
	public void NoteSites()
	{
		List<Kukaku> sites = AppData.GetInstance().map_.KukakuList;
		int used = sites.Count(static site => site.ReserveGroup != null);
		// The month still runs, hence the + 1. The number in use only grows, while the number of
		// sites is the latest: 3 of 5 and later 2 of 6 give 3/6.
		sites_[LastMonth + 1] = (Math.Max(used, sites_.GetValueOrDefault(LastMonth + 1).Used), sites.Count);
	}

	/// <summary>A window has opened that the player hasn't asked for.</summary>
	/// <param name="step">Updates of the camp until then.</param>
	public void NoteWindow(SubForm window, int step) =>
		windows_.Add((LastMonth + 1, step, window.type_ == SubForm.TYPE_TALK ? window.talk_.name_ : window.type_.Name));

	/// <summary>Comes once a month.</summary>
	public void Look()
	{
		doings_.Forget();
		// Must come after the calendar has moved on, since LastMonth is the month before the
		// present one: in April of the first year it is 12 * 0 + 4 - 1 = 3.
		foreach ((_, BaseData[] rows, Predicate<BaseData> hasCome) in TABLES)
			foreach (BaseData row in rows)
				if (hasCome(row))
					months_.TryAdd(row, LastMonth);
		foreach (SyoutaiData tour in SyoutaiData.data.Where(static row => row?.state_ == SyoutaiData.STATE_CLEAR))
			tours_.TryAdd(tour, LastMonth);
		// Being a key is enough here, whatever its count.
		foreach (BaseData row in doings_.Pastimes.Keys.Concat<BaseData>(doings_.Finds.Keys))
			months_.TryAdd(row, LastMonth);
	}

	/// <summary>All rows, with the month in which each came, or nothing.</summary>
	public IEnumerable<(BaseData Row, int? Month)> GetRows() => TABLES.SelectMany(static table => table.Rows)
		.Select(row => (row, months_.TryGetValue(row, out int month) ? (int?)month : null));

	public void Write(TextWriter file)
	{
		file.WriteLine($"Never came until {ToDate(LastMonth)}");
		// The number after "of" counts the rows that Make has kept, not the length of the game's
		// table.
		foreach ((string table, BaseData[] rows, _) in TABLES)
			WriteList(file, table, rows.Length, rows.Where(row => !months_.ContainsKey(row)).Select(GetName));
		(string Table, (string Name, int Count)[] Counts)[] doings =
		[
			("tasks", [.. GetTasks().Select(task => (task.Name, doings_.Tasks.GetValueOrDefault(task.Id, -1)))]),
			("pastimes", [.. VisitAnimeData.data.OfType<VisitAnimeData>().Select(row => (GetName(row), doings_.Pastimes.GetValueOrDefault(row, -1)))]),
			("finds", [.. ItemData.data.Where(static row => row?.type_ == ItemData.TYPE_SYUUKAKU).Select(row => (GetName(row), doings_.Finds.GetValueOrDefault(row, -1)))]),
		];
		// A missing key has given -1, which tells what was never noted from what has a count.
		foreach ((string table, var counts) in doings)
			WriteList(file, table, counts.Length, counts.Where(static entry => entry.Count == -1).Select(static entry => entry.Name));
		file.WriteLine();
		file.WriteLine($"Seldom");
		// Counts from 1 to 9. From 10 on an entry belongs to the list below, so none stands in
		// both.
		foreach ((string table, var counts) in doings)
			WriteList(file, table, counts.Length, counts.Where(static entry => entry.Count is > 0 and < SELDOM).Select(static entry => $"{entry.Name} {entry.Count}"));
		file.WriteLine();
		file.WriteLine("How often");
		// Unlike WriteList, this writes a line for a table even if nothing in it came often
		// enough.
		foreach ((string table, var counts) in doings)
			file.WriteLine($"{table}: {string.Join(", ", counts.Where(static entry => entry.Count >= SELDOM).OrderByDescending(static entry => entry.Count).Select(static entry => $"{entry.Name} {entry.Count}"))}");
		file.WriteLine();
		// ToDate turns month 15 into 2/3, the third month of the second year, and whatever is
		// below 1 into 1/4.
		file.WriteLine($"Tours that pleased, {tours_.Count}: {string.Join(", ", tours_.Select(static tour => $"{tour.Key.name_} {ToDate(tour.Value)}"))}");
		file.WriteLine($"Offered, but never taken: {string.Join(", ", KenkyuuData.data.Where(static row => row is { state_: not 0, BuyNum: 0 }).Select(GetName))}");
		// Looks at the map as it is now, so a building that once stood there and is gone is
		// listed, too.
		file.WriteLine($"Found, but not there: {string.Join(", ", ChipModel.data.Where(IsMissing).Select(GetName))}");
		file.WriteLine($"Nothing new in {string.Join(", ", Quiet.Select(ToDate))}");
		file.WriteLine("Sites in use at most, by month");
		// One is taken off before the division so that December stays in its year: 12 gives 11 /
		// 12 + 1 = 1, and 13 gives 2.
		foreach (IGrouping<int, KeyValuePair<int, (int Used, int All)>> year in sites_.GroupBy(static entry => (entry.Key - 1) / MONTHS + 1))
			file.WriteLine($"{year.Key}: {string.Join(" ", year.Select(static entry => $"{entry.Value.Used}/{entry.Value.All}"))}");
		WriteWindows(file);
	}

	private void WriteWindows(TextWriter file)
	{
		file.WriteLine("The most windows in a minute that nobody had asked for, by month");
		// Each window in turn begins a minute, and the fullest minute wins, the first one if
		// several are equal. The end is excluded: with steps 0, 1150 and 1200, the first minute
		// holds two windows, as 1200 is no longer in it. Months are parted beforehand, so a minute
		// never reaches across the end of a month. A group has at least one window, so there is
		// always a result.
		foreach (IGrouping<int, (int Month, int Step, string Name)> month in windows_.Where(static window => window.Month <= MONTHS).GroupBy(static window => window.Month))
		{
			(int Month, int Step, string Name)[] minute = month
				.Select(first => month.Where(window => window.Step >= first.Step && window.Step < first.Step + MINUTE).ToArray())
				.MaxBy(static windows => windows.Length)!;
			file.WriteLine($"{ToDate(month.Key)}: {minute.Length} ({string.Join(", ", minute.Select(static window => window.Name))})");
		}
	}

	/// <summary>
	/// The pattern also turns away null, so the table may have gaps. Only what can be built now and
	/// has no building on the map counts.
	/// </summary>
	private static bool IsMissing(ChipModel? model) =>
		model is { state_: ChipModel.STATE_FINDED, category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } && model.IsBuildEnable()
		&& AppData.GetInstance().map_.GetBuildingNum(model) == 0;

	/// <summary>
	/// Writes nothing at all for an empty list, so a table without a line has nothing to report.
	/// </summary>
	private static void WriteList(TextWriter file, string table, int all, IEnumerable<string> names)
	{
		string[] listed = [.. names];
		if (listed.Length > 0)
			file.WriteLine($"{table}, {listed.Length} of {all}: {string.Join(", ", listed)}");
	}

	/// <summary>Year and month.</summary>
	private static string ToDate(int month) => month < 1 ? "1/4" : $"{(month - 1) / MONTHS + 1}/{(month - 1) % MONTHS + 1}";

	/// <summary>
	/// Finds the tasks by reflection, so a new public Id field in HumanTask appears in the report
	/// by itself, unless UNQUEUED names it. The first three characters are cut off unseen: such a
	/// field has to begin with ID_.
	/// </summary>
	private static IEnumerable<(string Name, TaskId Id)> GetTasks() =>
		from field in typeof(HumanTask).GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
		where field.FieldType == typeof(TaskId) && !UNQUEUED.Contains((TaskId)field.GetValue(null)!)
		select (field.Name["ID_".Length..], (TaskId)field.GetValue(null)!);

	/// <summary>
	/// The id comes first and tells rows of the same name apart. Combinations and awards without a
	/// name are described by their partners or by GetName, where the colour tags are taken out.
	/// These cases must stay above the last one, which takes any row.
	/// </summary>
	public static string GetName(BaseData row) => row switch
	{
		CombinationData { name_: "" } combination => $"{row.id_} {string.Join('+', combination.chips_.Select(GetName))}",
		ZissekiData { name_: "" } award => $"{row.id_} {award.GetName().Replace("<co=25,85,255>", "").Replace("</co>", "")}",
		KenkyuuData offer => $"{row.id_} {Research(offer)}",
		_ => $"{row.id_} {row.name_}",
	};

	private static string Research(KenkyuuData offer) => string.IsNullOrEmpty(offer.name_) ? offer.GetName() : offer.name_;

	/// <summary>
	/// A partner that is a model gets the model's name. Any other shows its bare numbers: 2 and 5
	/// would become 2/5.
	/// </summary>
	private static string GetName(int[] partner) => partner[CombinationData.INDEX_TYPE] == CombinationData.PARAMTYPE_MODEL
		? ChipModel.data[partner[CombinationData.INDEX_VALUE]].name_ : string.Join('/', partner);

	/// <summary>
	/// The constant belongs to the closed generic type, so T has to be the row's own class. Make
	/// infers it from the array.
	/// </summary>
	private static bool IsFound<T>(T row)
		where T : FindableData<T>, new() => row.state_ == FindableData<T>.STATE_FINDED;

	/// <summary>
	/// Drops gaps and rows whose name is null, but keeps empty names, for which GetName finds other
	/// words. The cast back to T holds because the rows come from an array of T, which lets tables
	/// of different types share one list.
	/// </summary>
	private static (string Table, BaseData[] Rows, Predicate<BaseData> HasCome) Make<T>(string name, T?[] rows, Predicate<T> hasCome)
		where T : BaseData => (name, [.. rows.Where(static row => row is { name_: not null })!], row => hasCome((T)row));
}

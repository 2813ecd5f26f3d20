using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using data;
using game;
using ui;
using zorva.framework.data;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Camp;

// What the player's game is written down as, for who tunes the numbers.
internal sealed partial class Census
{
	/// <summary>The game goes on for so many updates in a minute. The rest of it the player reads and builds.</summary>
	private const int MINUTE = 800;

	/// <summary>What comes less often in a whole game is listed as well.</summary>
	private const int SELDOM = 10;

	/// <summary>
	/// Nobody queues these. Some only say where a group stands, and what one finds is taken by one task, whatever it is and even if he digs
	/// for it. Who skips a rope does so as if he watched birds, and fireworks are watched like other facilities. Nobody gets a service
	/// counter for the shop.
	/// </summary>
	private static readonly TaskId[] UNQUEUED =
	[
		HumanTask.ID_KUDAMONO_SYUUKAKU, HumanTask.ID_RYOURI, HumanTask.ID_NONE, HumanTask.ID_HAPPY, HumanTask.ID_SURPRISED, HumanTask.ID_PET,
		HumanTask.ID_FUKIDASHI, HumanTask.ID_POSITION, HumanTask.ID_APPEAR, HumanTask.ID_ENTER, HumanTask.ID_DOUBUTSU_NORU,
		HumanTask.ID_DOUBUTSU_ORIRU, HumanTask.ID_KURUMA_ORIRU, HumanTask.ID_KURUMA_HASSYA, HumanTask.ID_REMOVE_SEISAKUBUTSU,
		HumanTask.ID_MUSHITORI, HumanTask.ID_TSURI, HumanTask.ID_HORU, HumanTask.ID_NAWATOBI, HumanTask.ID_BOOM_WAIT,
		HumanTask.ID_SC_CUSTOMER,
	];

	/// <summary>The most windows in a minute of the first year that nobody had asked for.</summary>
	public int MostWindows => GetBusiestMinutes().Max(static minute => minute.Windows.Length);

	public void Write(TextWriter file)
	{
		file.WriteLine($"Points at the ending: {S.System.Highscore}\n\nNever came until {ToDate(LastMonth)}");
		foreach ((string table, BaseData[] rows, _) in TABLES)
			WriteList(file, table, rows.Length, rows.Where(row => !months_.ContainsKey(row)).Select(Describe));
		(string Table, (string Name, int Count)[] Counts)[] doings =
		[
			("tasks", [.. GetTasks().Select(task => (task.Name, doings_.Tasks.GetValueOrDefault(task.Id, -1)))]),
			("pastimes", Count(VisitAnimeData.data, doings_.Pastimes)),
			("finds", Count(Array.FindAll(ItemData.data, IsFind), doings_.Finds)),
		];
		foreach ((string table, (string Name, int Count)[] counts) in doings)
			WriteList(file, table, counts.Length, counts.Where(static doing => doing.Count == -1).Select(static doing => doing.Name));
		file.WriteLine("\nSeldom");
		foreach ((string table, (string Name, int Count)[] counts) in doings)
			WriteList(file, table, counts.Length, List(counts.Where(static doing => doing.Count is > 0 and < SELDOM)));
		file.WriteLine("\nOften");
		foreach ((string table, (string Name, int Count)[] counts) in doings)
			WriteList(file, table, counts.Length, List(counts.Where(static doing => doing.Count >= SELDOM)));
		file.WriteLine();
		WriteList(
			file, "tours that pleased", SyoutaiData.data.Length, tours_.Select(static tour => $"{tour.Key.name_} {ToDate(tour.Value)}"));
		WriteList(
			file, "research never done", KenkyuuData.data.Length,
			KenkyuuData.data.Where(static row => row is { state_: not KenkyuuData.STATE_UNFINDED, BuyNum: 0 }).Select(Describe));
		WriteList(file, "facilities that aren't there", ChipModel.data.Length, ChipModel.data.Where(IsMissing).Select(Describe));
		WriteList(file, "months without anything new", LastMonth, Quiet.Select(ToDate));
		file.WriteLine("\nSites in use at most, by month");
		foreach (IGrouping<int, KeyValuePair<int, (int Used, int All)>> year in sites_.GroupBy(static month => (month.Key - 1) / MONTHS + 1))
			file.WriteLine($"{year.Key}: {string.Join(' ', year.Select(static month => $"{month.Value.Used}/{month.Value.All}"))}");
		WriteWindows(file);
	}

	/// <summary>Not all rows have a name of their own.</summary>
	public static string GetName(BaseData row) => row switch
	{
		CombinationData { name_: "" } combination => string.Join('+', combination.chips_.Select(GetName)),
		ZissekiData { name_: "" } award => award.GetName().Replace("<co=25,85,255>", "").Replace("</co>", ""),
		KenkyuuData offer when string.IsNullOrEmpty(offer.name_) => offer.GetName(),
		_ => row.name_,
	};

	private void WriteWindows(TextWriter file)
	{
		file.WriteLine("\nThe most windows in a minute of the first year that nobody had asked for, by month");
		foreach ((int month, string[] windows) in GetBusiestMinutes())
			file.WriteLine($"{ToDate(month)}: {windows.Length} ({string.Join(", ", windows)})");
	}

	/// <summary>One of each month of the first year, with the windows that opened then.</summary>
	private IEnumerable<(int Month, string[] Windows)> GetBusiestMinutes() =>
		from window in windows_
		where window.Month <= MONTHS
		group window by window.Month into month
		select (month.Key, month.Select(first => month.Where(window => window.Step >= first.Step && window.Step < first.Step + MINUTE)
			.Select(static window => window.Name).ToArray()).MaxBy(static windows => windows.Length)!);

	/// <summary>How often visitors did each; -1 for never.</summary>
	private static (string Name, int Count)[] Count<T>(T?[] rows, Dictionary<T, int> counts)
		where T : BaseData => [.. rows.OfType<T>().Select(row => (Describe(row), counts.GetValueOrDefault(row, -1)))];

	/// <summary>The most frequent first.</summary>
	private static IEnumerable<string> List(IEnumerable<(string Name, int Count)> counts) =>
		counts.OrderByDescending(static doing => doing.Count).Select(static doing => $"{doing.Name} {doing.Count}");

	private static bool IsMissing(ChipModel? model) =>
		model is { state_: ChipModel.STATE_FINDED, category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } && model.IsBuildEnable()
		&& AppData.GetInstance().map_.GetBuildingNum(model) == 0;

	private static void WriteList(TextWriter file, string table, int all, IEnumerable<string> names)
	{
		string[] listed = [.. names];
		if (listed.Length > 0)
			file.WriteLine($"{table}, {listed.Length} of {all}: {string.Join(", ", listed)}");
	}

	/// <summary>Year and month.</summary>
	private static string ToDate(int month) => month < 1 ? "1/4" : $"{(month - 1) / MONTHS + 1}/{(month - 1) % MONTHS + 1}";

	private static IEnumerable<(string Name, TaskId Id)> GetTasks() =>
		from field in typeof(HumanTask).GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
		where field.FieldType == typeof(TaskId) && !UNQUEUED.Contains((TaskId)field.GetValue(null)!)
		select (field.Name["ID_".Length..], (TaskId)field.GetValue(null)!);

	private static string Describe(BaseData row) => $"{row.id_} {GetName(row)}";

	private static string GetName(int[] partner) => partner[CombinationData.INDEX_TYPE] == CombinationData.PARAMTYPE_MODEL
		? ChipModel.data[partner[CombinationData.INDEX_VALUE]].name_ : string.Join('/', partner);
}

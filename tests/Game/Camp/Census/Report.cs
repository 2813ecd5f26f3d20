using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using data;
using form;
using game;
using map.effect;
using ui;
using zorva.framework.data;
using zorva.framework.form;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Camp;

// What the player's game is written down as, for who tunes the numbers.
internal sealed partial class Census
{
	/// <summary>What comes less often in a whole game is listed as well.</summary>
	private const int SELDOM = 10;

	/// <summary>In updates.</summary>
	private const int HOUR = AppData.HOUR_SECOND * 20;

	/// <summary>
	/// Nobody queues these. Some only say where a group stands, and what one finds is taken by one task, whatever it is and even if he digs
	/// for it. Who skips a rope does so as if he watched birds, and fireworks are watched like other facilities. Nobody has a pet, and no
	/// guest comes by car.
	/// </summary>
	private static readonly TaskId[] UNQUEUED =
	[
		HumanTask.ID_KUDAMONO_SYUUKAKU, HumanTask.ID_RYOURI, HumanTask.ID_NONE, HumanTask.ID_HAPPY, HumanTask.ID_SURPRISED, HumanTask.ID_PET,
		HumanTask.ID_FUKIDASHI, HumanTask.ID_POSITION, HumanTask.ID_APPEAR, HumanTask.ID_ENTER, HumanTask.ID_DOUBUTSU_NORU,
		HumanTask.ID_DOUBUTSU_ORIRU, HumanTask.ID_KURUMA_ORIRU, HumanTask.ID_KURUMA_HASSYA, HumanTask.ID_REMOVE_SEISAKUBUTSU,
		HumanTask.ID_MUSHITORI, HumanTask.ID_TSURI, HumanTask.ID_HORU, HumanTask.ID_NAWATOBI, HumanTask.ID_BOOM_WAIT,
	];

	/// <summary>A window draws the first one. Guests get up without a word, and the others are labels.</summary>
	private static readonly int[] UNSAID = [Fukidashi.YOROSHIKU, Fukidashi.OHAYOU, Fukidashi.IDOUHANI, Fukidashi.KAISAITYUU];

	/// <summary>The first comes when somebody is touched, which this player doesn't do. The camp has no use for the others.</summary>
	private static readonly Popup.Types[] UNSHOWN =
	[
		Popup.Types.Human, Popup.Types.Default, Popup.Types.TentBuild, Popup.Types.GameAnime2, Popup.Types.ShinHakken, Popup.Types.KenkyuuPt,
		Popup.Types.Shinka, Popup.Types.URIAGE,
	];

	/// <summary>What these would tell stands in windows.</summary>
	private static readonly int[] UNTOLD =
		[PopupMessage.ID_LVUP, PopupMessage.ID_ZISSEKI_TASSEI, PopupMessage.ID_IZIHI, PopupMessage.ID_URIAGE];

	/// <summary>The first two only load something, and what the player opens himself has a way back.</summary>
	private static readonly TaskId[] WANTED =
	[
		SubForm.TYPE_WAIT, SubForm.TYPE_METHOD_LOADER,
		.. GetKinds<TaskId>(typeof(SubForm), "TYPE_").Select(static kind => kind.Value)
			.Where(static type => new SubForm(type).TypeSetting.SoftR != ZvSoftLabel.NONE.Id),
	];

	/// <summary>Guests and animals are found in other ways, and nobody sells vehicles.</summary>
	private static readonly string[] UNOFFERED = [nameof(KenkyuuData.Chara), nameof(KenkyuuData.Animal), nameof(KenkyuuData.Vehicle)];

	/// <summary>Neighbours don't add to upkeep, and the other means nothing.</summary>
	private static readonly int[] UNGIVEN = [CombinationData.CHIP_PARAM_TYPE3, CombinationData.CHIP_PARAM_TYPE9];

	/// <summary>The month of each year in which the game stopped most often without being asked to, with what was told then.</summary>
	public IEnumerable<(int Month, string[] Stops)> FullestMonths =>
		from month in stops_.GroupBy(static stop => Math.Max(stop.Month, 1), static stop => stop.Name)
		group (month.Key, month.ToArray()) by (month.Key - 1) / MONTHS into year
		select year.MaxBy(static month => month.Item2.Length);

	public void Write(TextWriter file)
	{
		file.WriteLine($"Points at the ending: {S.System.Highscore}\n\nNever came until {ToDate(LastMonth)}");
		foreach ((string table, BaseData[] rows, _) in tables_)
			WriteList(file, table, rows.Length, rows.Where(row => !months_.ContainsKey(row)).Select(Describe));
		(string Table, (string Name, int Count)[] Counts)[] doings =
		[
			("tasks", Count(typeof(HumanTask), "ID_", doings_.Tasks, UNQUEUED)),
			("pastimes", Count(VisitAnimeData.data, doings_.Pastimes)),
			("finds", Count(Array.FindAll(ItemData.data, IsFind), doings_.Finds)),
			("balloons", Count(typeof(Fukidashi), "", sights_.Balloons, UNSAID)),
			("effects", Count(typeof(Popup.Types), "", sights_.Effects, UNSHOWN)),
			("pop-ups", Count(typeof(PopupMessage), "ID_", sights_.Popups, UNTOLD)),
			("notices", Count(typeof(SubForm), "TYPE_", sights_.Windows, WANTED)),
			("kinds of research", [.. GetOffers()]),
			("bonuses", Count(typeof(CombinationData), "CHIP_PARAM_TYPE", sights_.Bonuses, UNGIVEN)),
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
		file.WriteLine($"\nThe longest that somebody waited for his own party, in hours of the game: {(double)waits_.Longest / HOUR:0.0}");
		file.WriteLine("\nSites in use at most, by month");
		foreach (IGrouping<int, KeyValuePair<int, (int Used, int All)>> year in sites_.GroupBy(static month => (month.Key - 1) / MONTHS + 1))
			file.WriteLine($"{year.Key}: {string.Join(' ', year.Select(static month => $"{month.Value.Used}/{month.Value.All}"))}");
		file.WriteLine("\nThe fullest month of each year, with what nobody had asked for");
		foreach ((int month, string[] stops) in FullestMonths)
			file.WriteLine($"{ToDate(month)}: {stops.Length} ({string.Join(", ", stops)})");
	}

	/// <summary>Not all rows have a name of their own.</summary>
	public static string GetName(BaseData row) => row switch
	{
		CombinationData { name_: "" } combination => string.Join('+', combination.chips_.Select(GetName)),
		ZissekiData { name_: "" } award => award.GetName().Replace("<co=25,85,255>", "").Replace("</co>", ""),
		KenkyuuData offer when string.IsNullOrEmpty(offer.name_) => offer.GetName(),
		_ => row.name_,
	};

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

	/// <summary>How often there was each kind for which a class has a constant; -1 for never.</summary>
	/// <param name="prefix">Of the constants.</param>
	/// <param name="unused">Those that don't come.</param>
	private static (string Name, int Count)[] Count<T>(Type type, string prefix, Dictionary<T, int> counts, T[] unused)
		where T : notnull =>
	[
		.. from kind in GetKinds<T>(type, prefix)
			where !unused.Contains(kind.Value)
			select (kind.Name, counts.GetValueOrDefault(kind.Value, -1)),
	];

	private static IEnumerable<(string Name, T Value)> GetKinds<T>(Type type, string prefix) =>
		from field in type.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
		where field.FieldType == typeof(T) && field.Name.StartsWith(prefix, StringComparison.Ordinal)
		select (field.Name[prefix.Length..], (T)field.GetValue(null)!);

	/// <summary>What research can offer, and how many offers of that kind were taken; -1 for none.</summary>
	private static IEnumerable<(string Name, int Count)> GetOffers() =>
		from kind in typeof(KenkyuuData).GetProperties()
		where kind.PropertyType.IsSubclassOf(typeof(BaseData)) && !UNOFFERED.Contains(kind.Name)
		let count = KenkyuuData.data.Count(row => row is { BuyNum: > 0 } && kind.GetValue(row) != null)
		select (kind.Name, count == 0 ? -1 : count);

	private static string Describe(BaseData row) => $"{row.id_} {GetName(row)}";

	private static string GetName(int[] partner) => partner[CombinationData.INDEX_TYPE] == CombinationData.PARAMTYPE_MODEL
		? ChipModel.data[partner[CombinationData.INDEX_VALUE]].name_ : string.Join('/', partner);
}

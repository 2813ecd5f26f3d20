using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Content.Tables;
using Content.Texts;
using data;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>Whatever players read has to fit its place, in both languages.</summary>
/// <param name="texts">Has the English.</param>
/// <param name="letters">Tell how wide a text is.</param>
internal sealed partial class TextRules(TextList texts, Letters letters) : RuleSet
{
	private static readonly Place NAME = new(120, 1);
	private static readonly Place SMALL_NAME = new(128, 1, 10);
	private static readonly Place EXPLANATION = new(208, 2);

	/// <summary>The place of each column that players read; a second one is for English.</summary>
	private static readonly Dictionary<(Type Table, string Column), Place[]> PLACES = new()
	{
		[(typeof(BoushiData), "name")] = [NAME],
		[(typeof(KabanData), "name")] = [NAME],
		[(typeof(Character), "name")] = [NAME],
		[(typeof(KyakusouData), "name")] = [new(60, 1)],
		[(typeof(NenmatsuData), "name")] = [new(72, 1)],
		[(typeof(VehicleData), "name")] = [new(144, 1)],
		[(typeof(ChipModel), "name")] = [NAME],
		[(typeof(ChipModel), "explain")] = [EXPLANATION],
		[(typeof(ItemData), "name")] = [NAME],
		[(typeof(ItemData), "explain")] = [EXPLANATION],
		[(typeof(UrimonoData), "name")] = [NAME],
		[(typeof(UrimonoData), "explain")] = [EXPLANATION],
		[(typeof(KukakuData), "name")] = [NAME],
		[(typeof(KukakuData), "explain")] = [EXPLANATION],
		[(typeof(KenkyuuData), "name")] = [NAME],
		[(typeof(KenkyuuData), "explain")] = [EXPLANATION],
		[(typeof(MachiData), "name")] = [new(72, 1)],
		[(typeof(MachiData), "explain")] = [new(216, 1)],
		[(typeof(CombinationData), "name")] = [SMALL_NAME],
		[(typeof(ZissekiData), "name")] = [new(150, 1, 10)],
		[(typeof(SyouhinData), "name")] = [new(132, 1)],
		[(typeof(VisitAnimeData), "name")] = [new(132, 1)],
		[(typeof(SyoutaiData), "explain")] = [new(208, 3)],
		[(typeof(SyoutaiData), "shippaiText")] = [new(210, 3)],
		[(typeof(SyoutaiData), "seikouText")] = [new(210, 3)],
		[(typeof(SyoutaiSentakushiData), "name")] = [NAME],
		[(typeof(SyoutaiKekkaTextData), "text")] = [EXPLANATION],
		[(typeof(SyoutaiKekkaTextData), "textShippai")] = [EXPLANATION],
		[(typeof(YuudouTextData), "explain")] = [new(216, 1, 10), new(200, 1, 10)],
		[(typeof(TalkData), "text")] = [new(172, 4)],
		[(typeof(EventMessageData), "text")] = [new(218, 3)],
		[(typeof(ManualData), "texts")] = [new(180, 7), new(198, 8, 10)],
		[(typeof(NewsData), "title")] = [new(168, 1)],
		[(typeof(NewsData), "text")] = [new(168, 12)],
	};

	/// <summary>The longest names that take the place of slots, in Japanese and in English.</summary>
	private static readonly (string Slot, string[] Names)[] SLOTS =
		[("<name>", ["のはらのキャンプ場", "Happy Campground"]), ("<0>", ["キャンプファイヤー", "Bonfire"]), ("<1>", ["1000", "1000"])];

	/// <summary>How many lines of the newsletter are shown at a time.</summary>
	private const int NEWS_PAGE = 6;

	public override IEnumerable<Fault> FindFaults() =>
		from table in DataManager.Tables
		from column in table.Columns
		let name = TableCells.GetName(column)
		where PLACES.ContainsKey((table.RowType, name))
		let places = PLACES[(table.RowType, name)]
		from row in table.Rows
		where row != null
		from japanese in GetTexts(column.GetValue(row))
		let english = texts.FindEnglish(japanese)
		from reason in (string?[])[FindFault(table.RowType, japanese, places[0], 0), FindFault(table.RowType, english, places[^1], 1)]
		where reason != null
		select new Fault(table.RowType, row, $"{name}: {reason}");

	private static IEnumerable<string> GetTexts(object? value) => value as IEnumerable<string> ?? [(string?)value ?? ""];

	/// <param name="text">Null for one that nobody has translated.</param>
	/// <param name="language">0 for Japanese, 1 for English.</param>
	private string? FindFault(Type table, string? text, Place place, int language)
	{
		if (string.IsNullOrEmpty(text))
			return null;
		string filled = SLOTS.Aggregate(text, (filled, slot) => filled.Replace(slot.Slot, slot.Names[language], StringComparison.Ordinal));
		if (place.FindFault(filled, letters) is { } fault)
			return $"{fault}: {filled.Replace("\n", "\\n")}";
		if (Marks.FindFault(text) is { } mark)
			return mark;
		return table == typeof(NewsData) ? FindLostHeading(place.Lay(filled, letters)) : null;
	}

	private static string? FindLostHeading(List<string> lines)
	{
		int lost = lines.Index().Where(line => Heading().IsMatch(line.Item)).Select(line => line.Index).FirstOrDefault(i => i % NEWS_PAGE != 0);
		return lost == 0 ? null : $"a heading that doesn't begin a page of {NEWS_PAGE} lines: {lines[lost]}";
	}

	/// <summary>A coloured line.</summary>
	[GeneratedRegex(@"^<co=[^>]*>[^<]*</co>\s*$")]
	private static partial Regex Heading();
}

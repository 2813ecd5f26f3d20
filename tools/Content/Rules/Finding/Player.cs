using System;
using System.Collections.Generic;
using System.Linq;
using Content.Tables;
using data;
using ui.formula;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.script;

namespace Content.Rules.Finding;

/// <summary>
/// Somebody who takes whatever is offered. He knows when he came by each row, and answers the conditions of scripts from that and
/// from the usual game. What takes a number of visits, sales and the like, only real games know.
/// </summary>
internal sealed class Player : FormulaBase<Player, FormulaArgs>
{
	// The tables whose rows the first arguments of words name.
	private static readonly Dictionary<int, DataTable> CALLED = FindTables(word => word.CallArgs);
	private static readonly Dictionary<int, DataTable> ASKED = FindTables(word => word.GetArgs);

	private readonly Dictionary<BaseData, int> found_ = [];
	private int land_;

	/// <summary>The row whose conditions are being looked at.</summary>
	private BaseData? wish_;

	/// <summary>Counted from January of the first year, which is 1.</summary>
	public int Month { get; set; }

	public int Hour { get; set; }

	public Seen Seen { get; } = new();

	/// <summary>How many rows he has.</summary>
	public int Count => found_.Count;

	public bool HasLand => land_ > 0;

	public bool Has(BaseData? row) => row != null && found_.ContainsKey(row);

	public bool HasEvent(string name) => Has(EventData.data[EventData.GetId(name)]);

	/// <summary>Takes a row, with all that comes with it.</summary>
	/// <param name="row">Null for nothing.</param>
	public void Find(BaseData? row)
	{
		if (row == null || !found_.TryAdd(row, Month))
			return;
		foreach (BaseData? other in Belongings.Of(row))
			Find(other);
	}

	/// <summary>Does all that a script may do, whichever way it takes.</summary>
	public void Do(ScriptData script)
	{
		foreach (int[] call in Scripts.GetCalls(script))
		{
			if (call is [CustomFormula.ZOUCHIKU, 0])
				land_++;
			if (FindGift(call) is not { } row || Has(row))
				continue;
			Find(row);
			if (row is EventData story)
				Do(story.execsScript_);
		}
	}

	/// <summary>The row that a call of a script brings; null for none.</summary>
	public static BaseData? FindGift(int[] call) => CALLED.TryGetValue(call[0], out DataTable? table) ? table.Rows[call[1]] : null;

	/// <summary>The rows that conditions wait for.</summary>
	public static IEnumerable<BaseData> FindWanted(ScriptData? conditions) =>
		from code in conditions?.Codes ?? []
		where code.formula_ != null
		from element in Expression.Read(code.formula_)?.Wanted ?? []
		where element.Type == ContentsType.Property && ASKED.ContainsKey(element.ToInt())
		let row = ASKED[element.ToInt()].Rows[element.Arguments[0].Contents[0].ToInt()]
		where row != null
		select row;

	/// <summary>Do the conditions of a row hold? Without any, they do.</summary>
	public bool Holds(ScriptData? conditions, BaseData row)
	{
		wish_ = row;
		return ScriptData.CheckEmpty(conditions) || conditions!.Codes.All(code => _calculate(code.formula_, null, null).ToBoolean());
	}

	public int GetUsual(int[] figures) => UsualGame.Get(figures, Month);

	public bool HasRank(int rank) => SuuchiTableData.GetNinkiKakuduke(GetUsual(UsualGame.APPEAL)) >= rank;

	public override FormulaValue GetProperty(int id, FormulaValue[] values, FormulaArgs args)
	{
		int last = values == null ? 0 : values[^1];
		BaseData? row = values != null && ASKED.TryGetValue(id, out DataTable? table) ? table.Rows[values[0]] : null;
		return id switch
		{
			CustomFormula.YEAR => (Month - 1) / 12 + 1,
			CustomFormula.MONTH => (Month - 1) % 12 + 1,
			CustomFormula.HOUR => Hour,
			CustomFormula.MONEY => int.MaxValue,
			CustomFormula.UNDER_MONEY => true,
			CustomFormula.RUIKEI_RAIJYOUSUU => GetUsual(UsualGame.VISITORS),
			CustomFormula.MONTH_URIAGE => GetUsual(UsualGame.SALES),
			CustomFormula.NENNKAN_URIAGE => GetUsual(UsualGame.SALES) * 9,
			CustomFormula.GOUKEI_P0 => GetUsual(UsualGame.APPEAL),
			CustomFormula.GOUKEI_P1 => GetUsual(UsualGame.SCENERY),
			CustomFormula.GOUKEI_FAM => GetUsual(UsualGame.FANS) >= last,
			CustomFormula.NINNKI_KAKUDUKE => HasRank(last),
			CustomFormula.BUILDING_NUM => 99,
			CustomFormula.FIND_CUSTOMER_NUM => CountFound<Character>(GuestRules.IsGuest),
			CustomFormula.FIND_ANIMAL_NUM => CountFound<Character>(chara => chara.type_ == Character.TYPE_ANIMAL) >= last,
			CustomFormula.FIND_AISYOU_NUM => CountFound<CombinationData>(combination => combination.Check(CombinationData.FLAG_COUNT)) / 2,
			CustomFormula.ZISSEKI_CLEAR_NUM => CountFound<ZissekiData>(_ => true) >= last,
			CustomFormula.ZOUCHIKU_KAISUU => land_ >= last,
			CustomFormula.TOCHI_MENSEKI => UsualGame.LAND[Math.Min(land_, UsualGame.LAND.Length - 1)] >= last,

			// First places in all rankings are what the last two years are for.
			CustomFormula.NENMATSU_RANKING => Month >= (last < 50 ? 14 * 12 + 1 : 24 + 12 * (1000 - last) / 100),
			CustomFormula.MACHISENTAKU => Has(row) && HasEvent("shop-open"),
			CustomFormula.FAN => Has(row) && GetUsual(UsualGame.FANS) >= last * 1.3f,

			CustomFormula.CHARACTER_RAIJYOU_SUU or CustomFormula.SYUUKAKU_NUM or CustomFormula.FAN_LV or CustomFormula.MANZOKU_NUM
				or CustomFormula.HOSIIMONO or CustomFormula.URIMONO_LEVEL or CustomFormula.MAPCHIP_LEVEL or CustomFormula.HANBAI_KOSUU
				=> Seen.HasCome(wish_!, Month),
			_ when row != null => Has(row),
			_ => base.GetProperty(id, values, args),
		};
	}

	private int CountFound<T>(Func<T, bool> counts) => found_.Keys.OfType<T>().Count(counts);

	private static Dictionary<int, DataTable> FindTables(Func<PropertyFormat, PropertyFormat.ArgumentsInfo[]?> getArguments) =>
		CustomFormula.instance.PropertyFormats.Where(word => getArguments(word)?[0].table_ != null)
			.ToDictionary(word => word.Id, word => getArguments(word)![0].table_);
}

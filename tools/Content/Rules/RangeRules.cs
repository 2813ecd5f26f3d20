/*
 * Looks through the columns of all loaded tables by reflection for numbers out of bounds.
 * FindFaults joins three checks for each table: FindStrays holds columns to the limits in RANGES,
 * FindNegative refuses values below -1 elsewhere too, and FindShrinking compares the two ends of a
 * growth. All read values through GetNumber. One value may break several checks and is then
 * reported by each.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Content.Tables;
using data;
using zorva.framework.data;
using zorva.vessa.type;

namespace Content.Rules;

/// <summary>Numbers that the game could do nothing with.</summary>
internal sealed class RangeRules : RuleSet
{
	private const int SEASONS = 4;
	/// <summary>
	/// Four seasons give 1 &lt;&lt; 4 = 16, less 1 is 15: one bit for each season, all set.
	/// </summary>
	private const int ALL_SEASONS = (1 << SEASONS) - 1;

	/// <summary>The least and the most of some columns, if there is a most. In others, -1 may stand for none.</summary>
	private static readonly Dictionary<(Type Table, string Column), (double Least, int? Most)> RANGES = new()
	{
		[(typeof(Character), nameof(Character.body_))] = (0, null),
		[(typeof(ChipModel), nameof(ChipModel.seasonFlag_))] = (0, ALL_SEASONS),
		[(typeof(ChipModel), nameof(ChipModel.seisakuSeasonFlag_))] = (0, ALL_SEASONS),
		[(typeof(CombinationData), nameof(CombinationData.season_))] = (NONE, SEASONS),
		[(typeof(ItemData), nameof(ItemData.seasonFlag_))] = (1, ALL_SEASONS),
		// The tabs of the window.
		[(typeof(KenkyuuData), nameof(KenkyuuData.type_))] = (0, 1),
		[(typeof(KukakuData), nameof(KukakuData.groundModel_))] = (0, null),
		[(typeof(KukakuData), nameof(KukakuData.syukuhakusuu_))] = (1, 4),
		[(typeof(SyoutaiData), nameof(SyoutaiData.chara_))] = (0, null),
		[(typeof(SyoutaiKekkaTextData), nameof(SyoutaiKekkaTextData.chipModel_))] = (0, null),
		[(typeof(SyoutaiKekkaTextData), nameof(SyoutaiKekkaTextData.humanDir_))] = (NONE, Dir.END - 1),
		[(typeof(SyoutaiKekkaTextData), nameof(SyoutaiKekkaTextData.animalDir_))] = (NONE, Dir.END - 1),
		[(typeof(UrimonoData), nameof(UrimonoData.tanaModel_))] = (0, null),
		[(typeof(VehicleData), nameof(VehicleData.moveSpeed_))] = (0.1, null),
		[(typeof(VisitAnimeData), nameof(VisitAnimeData.sebChara_))] = (0, null),
	};

	/// <summary>What begins with one value and grows to another has columns with these ends.</summary>
	private static readonly string[] STARTS = ["Init", "Min"];
	/// <summary>
	/// The rest of the name has to match: a column feeMax is compared with feeInit and feeMin,
	/// where they exist.
	/// </summary>
	private const string END = "Max";

	/// <summary>Only places may lie below 0, where -1 means none.</summary>
	private static readonly string[] PLACES = ["offX", "offY", "atamaX", "atamaY"];

	public override IEnumerable<Fault> FindFaults() =>
		DataManager.Tables.SelectMany(table => FindStrays(table).Concat(FindNegative(table)).Concat(FindShrinking(table)));

	/// <summary>
	/// RANGES is keyed by the field's own name, while the other checks use the name from
	/// TableCells. Without a most, the comparison with null is false, so only the least counts.
	/// </summary>
	private static IEnumerable<Fault> FindStrays(DataTable table) =>
		from column in table.Columns
		where RANGES.ContainsKey((table.RowType, column.Name))
		let range = RANGES[(table.RowType, column.Name)]
		from row in table.Rows
		where row != null && GetNumber(column, row) is var number && (number < range.Least || number > range.Most)
		select new Fault(table.RowType, row, $"{TableCells.GetName(column)} has to be {range.Least} {(range.Most == null ? "or more" : $"to {range.Most}")}");

	/// <summary>
	/// The system fields have to come first among the columns, since they are skipped by count.
	/// Arrays and texts are not primitive and drop out; -1 passes as none, -2 is a fault.
	/// </summary>
	private static IEnumerable<Fault> FindNegative(DataTable table) =>
		from column in table.Columns.Skip(table.SystemFields.Length)
		where column.FieldType.IsPrimitive && !PLACES.Contains(TableCells.GetName(column))
		from row in table.Rows
		where row != null && GetNumber(column, row) < NONE
		select new Fault(table.RowType, row, $"{TableCells.GetName(column)} is below 0");

	/// <summary>
	/// Equal ends pass. Columns are paired by name alone, so both have to hold single numbers:
	/// GetNumber would throw on an array.
	/// </summary>
	private static IEnumerable<Fault> FindShrinking(DataTable table) =>
		from end in table.Columns
		let name = TableCells.GetName(end)
		where name.EndsWith(END, StringComparison.Ordinal)
		from start in table.Columns
		where STARTS.Any(word => TableCells.GetName(start) == name[..^END.Length] + word)
		from row in table.Rows
		where row != null && GetNumber(end, row) < GetNumber(start, row)
		select new Fault(table.RowType, row, $"{name} is below {TableCells.GetName(start)}");

	/// <summary>
	/// As doubles, whole numbers and fractions can be compared with the same limits.
	/// </summary>
	private static double GetNumber(FieldInfo column, BaseData row) => Convert.ToDouble(column.GetValue(row));
}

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
	private const int ALL_SEASONS = (1 << SEASONS) - 1;

	/// <summary>The least and the most of some columns.</summary>
	private static readonly Dictionary<(Type Table, string Column), (double Least, double Most)> RANGES = new()
	{
		[(typeof(ChipModel), nameof(ChipModel.seasonFlag_))] = (0, ALL_SEASONS),
		[(typeof(ChipModel), nameof(ChipModel.seisakuSeasonFlag_))] = (0, ALL_SEASONS),
		[(typeof(CombinationData), nameof(CombinationData.season_))] = (NONE, SEASONS),
		[(typeof(ItemData), nameof(ItemData.seasonFlag_))] = (1, ALL_SEASONS),
		// The tabs of the window.
		[(typeof(KenkyuuData), nameof(KenkyuuData.type_))] = (0, 1),
		[(typeof(KukakuData), nameof(KukakuData.syukuhakusuu_))] = (1, 4),
		[(typeof(SyoutaiKekkaTextData), nameof(SyoutaiKekkaTextData.humanDir_))] = (NONE, Dir.END - 1),
		[(typeof(SyoutaiKekkaTextData), nameof(SyoutaiKekkaTextData.animalDir_))] = (NONE, Dir.END - 1),
		[(typeof(VehicleData), nameof(VehicleData.moveSpeed_))] = (0.1, 100),
	};

	/// <summary>What begins with one value and grows to another has columns with these ends.</summary>
	private static readonly string[] STARTS = ["Init", "Min"];
	private const string END = "Max";

	public override IEnumerable<Fault> FindFaults() => DataManager.Tables.SelectMany(table => FindStrays(table).Concat(FindShrinking(table)));

	private static IEnumerable<Fault> FindStrays(DataTable table) =>
		from column in table.Columns
		where RANGES.ContainsKey((table.RowType, column.Name))
		let range = RANGES[(table.RowType, column.Name)]
		from row in table.Rows
		where row != null && GetNumber(column, row) is var number && (number < range.Least || number > range.Most)
		select new Fault(table.RowType, row, $"{TableCells.GetName(column)} has to be from {range.Least} to {range.Most}");

	private static IEnumerable<Fault> FindShrinking(DataTable table) =>
		from end in table.Columns
		let name = TableCells.GetName(end)
		where name.EndsWith(END, StringComparison.Ordinal)
		from start in table.Columns
		where STARTS.Any(word => TableCells.GetName(start) == name[..^END.Length] + word)
		from row in table.Rows
		where row != null && GetNumber(end, row) < GetNumber(start, row)
		select new Fault(table.RowType, row, $"{name} is below {TableCells.GetName(start)}");

	private static double GetNumber(FieldInfo column, BaseData row) => Convert.ToDouble(column.GetValue(row));
}

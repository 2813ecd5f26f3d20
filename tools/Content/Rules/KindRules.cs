using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Content.Tables;
using data;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>
/// Whatever the code knows rows to be has a row: their kinds, flags and bonuses. Otherwise something could happen in the game and never
/// does. And no row is what the code doesn't know.
/// </summary>
internal sealed class KindRules : RuleSet
{
	private const string FLAG = "FLAG_";

	/// <summary>The beginnings of constants, and the columns in which they stand.</summary>
	private static readonly (string Prefix, string Column)[] COLUMNS =
	[
		("TYPE_", nameof(ChipModel.type_)), (FLAG, nameof(BaseData.flag_)), ("CHIP_PARAM_TYPE", nameof(CombinationData.bonusType_)),
		("DIRECTION_", nameof(CombinationData.direction_)), ("CATEGORY_", nameof(ChipModel.category_)), ("GENDER_", nameof(Character.gender_)),
		("TAIKAKU_", nameof(Character.taikaku_)), ("KOUKATYPE_", nameof(ItemData.koukaType_)), ("PLACE_", nameof(ItemData.placeType_)),
		("NYUUKATYPE_", nameof(KenkyuuData.nyuukaType_)), ("TARGET_TYPE_", nameof(SyouhinData.targetType_)),
	];

	/// <summary>No row needs these.</summary>
	private static readonly Dictionary<Type, string[]> SPARE = new()
	{
		[typeof(ChipModel)] =
		[
			// The land of a new game has no such sites.
			nameof(ChipModel.TYPE_EDITOR_KUKAKU2),
			// They mean nothing.
			nameof(ChipModel.FLAG_DESTRUCT_DUST), nameof(ChipModel.FLAG_LAMP), nameof(ChipModel.FLAG_INDOOR), nameof(ChipModel.CATEGORY_END),
		],
		[typeof(Character)] =
		[
			// Nobody brings a pet.
			nameof(Character.FLAG_PET),
			// There is no mascot.
			nameof(Character.FLAG_ZORVAKUN_KEI),
		],
		[typeof(CombinationData)] =
		[
			// Each holds for one neighbour or for any.
			nameof(CombinationData.TYPE_SPOT),
			// All are to be found.
			nameof(CombinationData.FLAG_DONT_CHECK),
			// Neighbours don't change what it costs to keep something.
			nameof(CombinationData.CHIP_PARAM_TYPE3),
			// They mean nothing.
			nameof(CombinationData.FLAG_TSUIDE_KOUDOU), nameof(CombinationData.CHIP_PARAM_TYPE9),
		],
		// What is sold out may be seen to be so, and more of something comes every month.
		[typeof(KenkyuuData)] = [nameof(KenkyuuData.FLAG_KENCHIKU_GAMEN), nameof(KenkyuuData.NYUUKATYPE_NENN)],
		// Sites are limited by their price alone.
		[typeof(KukakuData)] = [nameof(KukakuData.FLAG_UNIQUE)],
		// They mean nothing.
		[typeof(SyouhinData)] = [nameof(SyouhinData.FLAG_UNVISIBLE)],
		[typeof(UrimonoData)] = [nameof(UrimonoData.FLAG_KAWANAI)],
		[typeof(VisitAnimeData)] =
		[
			// They are for goods in a state that none gets into.
			nameof(VisitAnimeData.FLAG_USED), nameof(VisitAnimeData.FLAG_CONTINUE),
			// It means nothing.
			nameof(VisitAnimeData.FLAG_NARABERU),
		],
	};

	public override IEnumerable<Fault> FindFaults() =>
		from table in DataManager.Tables
		from kind in COLUMNS
		let column = table.Columns.FirstOrDefault(column => TableCells.GetName(column) == kind.Column.Trim('_'))
		let constants = table.RowType.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)
			.Where(constant => constant.IsLiteral && constant.Name.StartsWith(kind.Prefix, StringComparison.Ordinal)).ToArray()
		where table.Rows.Length > 0 && column != null && constants.Length > 0
		let rows = table.Rows.Where(row => row != null).Select(row => (Row: row, Cell: Convert.ToInt64(column.GetValue(row)))).ToArray()
		from fault in FindSpare(table.RowType, constants, rows).Concat(FindUnknown(table.RowType, column, constants, rows))
		select fault;

	private static IEnumerable<Fault> FindSpare(Type table, FieldInfo[] constants, (BaseData Row, long Cell)[] rows) =>
		from constant in constants
		where constant.DeclaringType == table
		let isSpare = SPARE.GetValueOrDefault(table)?.Contains(constant.Name) == true
		where isSpare == Array.Exists(rows, row => Has(row.Cell, constant))
		select new Fault(
			table, null,
			isSpare ? $"{constant.Name} has a row, so it isn't spare" : $"no row has {constant.Name}, so what it is for never happens");

	/// <summary>What is of no special kind has 0, or a type of -1.</summary>
	private static IEnumerable<Fault> FindUnknown(Type table, FieldInfo column, FieldInfo[] constants, (BaseData Row, long Cell)[] rows) =>
		from row in rows
		where IsFlag(constants[0])
			? (row.Cell & ~constants.Aggregate(0L, (sum, constant) => sum | GetValue(constant))) != 0
			: row.Cell != 0 && (row.Cell != NONE || column.Name != nameof(ChipModel.type_)) && !Array.Exists(constants, constant => Has(row.Cell, constant))
		select new Fault(table, row.Row, $"{TableCells.GetName(column)}: the code doesn't know what {row.Cell} is");

	private static bool Has(long cell, FieldInfo constant) => IsFlag(constant) ? (cell & GetValue(constant)) != 0 : cell == GetValue(constant);

	private static bool IsFlag(FieldInfo constant) => constant.Name.StartsWith(FLAG, StringComparison.Ordinal);

	private static long GetValue(FieldInfo constant) => (int)constant.GetRawConstantValue()!;
}

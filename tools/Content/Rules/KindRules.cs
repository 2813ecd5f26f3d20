using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using data;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>
/// Whatever the code knows rows to be has a row: their kinds, flags and bonuses. Otherwise something could happen in the game and never
/// does.
/// </summary>
internal sealed class KindRules : RuleSet
{
	/// <summary>The beginnings of constants, and the columns in which they stand.</summary>
	private static readonly (string Prefix, string Column)[] COLUMNS =
		[("TYPE_", nameof(ChipModel.type_)), ("FLAG_", nameof(BaseData.flag_)), ("CHIP_PARAM_TYPE", nameof(CombinationData.bonusType_))];

	/// <summary>No row needs these.</summary>
	private static readonly Dictionary<Type, string[]> SPARE = new()
	{
		[typeof(ChipModel)] =
		[
			// The land of a new game has no such sites.
			nameof(ChipModel.TYPE_EDITOR_KUKAKU2),
			// They mean nothing.
			nameof(ChipModel.FLAG_DESTRUCT_DUST), nameof(ChipModel.FLAG_LAMP), nameof(ChipModel.FLAG_INDOOR),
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
		// What is sold out may be seen to be so.
		[typeof(KenkyuuData)] = [nameof(KenkyuuData.FLAG_KENCHIKU_GAMEN)],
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
		where table.Rows.Length > 0
		from kind in table.RowType.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
		let column = FindColumn(table.RowType, kind)
		where column != null
		let isSpare = SPARE.GetValueOrDefault(table.RowType)?.Contains(kind.Name) == true
		where isSpare == table.Rows.Any(row => row != null && Has((int)column.GetValue(row)!, kind))
		select new Fault(
			table.RowType, null,
			isSpare ? $"{kind.Name} has a row, so it isn't spare" : $"no row has {kind.Name}, so what it is for never happens");

	/// <summary>Where rows have a constant; null for one of another sort.</summary>
	private static FieldInfo? FindColumn(Type row, FieldInfo constant) =>
		Array.Find(COLUMNS, column => constant.IsLiteral && constant.Name.StartsWith(column.Prefix, StringComparison.Ordinal)).Column is { } name
			? row.GetField(name)
			: null;

	private static bool Has(int cell, FieldInfo constant)
	{
		int value = (int)constant.GetRawConstantValue()!;
		return constant.Name.StartsWith("FLAG_", StringComparison.Ordinal) ? (cell & value) != 0 : cell == value;
	}
}

/*
 * Reports numbers that the code relies on but whose rows are missing. FindIds gathers them for a
 * row class from its ID_ constants and from OTHERS, and FindFaults looks each one up by its place
 * in the table. When code starts to use a row by a bare number, that number has to be added to
 * OTHERS to be checked.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using data;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>The rows that the code knows by their numbers: the constants of the row classes, and what others name.</summary>
internal sealed class NamedRows : RuleSet
{
	private const string ID = "ID_";

	// Rows without a constant of their own.
	private static readonly Dictionary<Type, int[]> OTHERS = new()
	{
		[typeof(BoushiData)] = [0, 2, 27],
		[typeof(KabanData)] = [0, 1],
		[typeof(MachiData)] = [0],
		[typeof(ManualData)] = [0],
		[typeof(NenmatsuData)] = [0, 1, 2, 3],
		[typeof(UrimonoData)] = [75],
		[typeof(ItemData)] = [25, 29, 102, 103, 104],
		[typeof(VisitAnimeData)] = [3, 6, 8, 9, 22, 34, 48, 57],
		[typeof(Character)] = [211, 301, 302, 303],
		[typeof(EventData)] = [.. Enumerable.Range(EventData.ID_NINNKI_FF, SuuchiTableData.MAX_RANK)],
		[typeof(ChipModel)] =
		[
			.. ChipModel.ONEVISIT_MODLES, .. ChipModel.SHADE_MODELS, 2, 7, 8, 36, 46, .. Enumerable.Range(133, 12), .. Enumerable.Range(190, 9),
			200, 273, 359, 363, 377, 378, 387,
		],
	};

	/// <summary>
	/// Tables without rows are skipped. A number beyond the end gives null just like an empty
	/// place, so both are reported, once per number.
	/// </summary>
	public override IEnumerable<Fault> FindFaults() =>
		from table in DataManager.Tables
		where table.Rows.Length > 0
		from id in FindIds(table.RowType).Distinct()
		where table.Rows.ElementAtOrDefault(id) == null
		select new Fault(table.RowType, null, $"the code uses row {id}, which isn't there");

	/// <summary>
	/// Only constants count, not static readonly fields, and they have to be of type int, or the
	/// cast throws.
	/// </summary>
	public static IEnumerable<int> FindIds(Type type) => type.GetFields(BindingFlags.Public | BindingFlags.Static)
		.Where(field => field.IsLiteral && field.Name.StartsWith(ID, StringComparison.Ordinal))
		.Select(field => (int)field.GetRawConstantValue()!)
		.Concat(OTHERS.GetValueOrDefault(type) ?? []);
}

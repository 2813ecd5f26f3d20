/*
 * Gives the name of the source file of a table, chosen by the class of its rows. EngineErrors uses
 * it so that messages name a file that people edit instead of a class.
 */
using System;
using System.Collections.Generic;
using System.IO;
using data;
using zorva.framework.data;

namespace Content.Tables;

/// <summary>What the sources of tables are called.</summary>
internal static class SourceNames
{
	/// <summary>By the classes of their rows. The others are called as in the archive.</summary>
	private static readonly Dictionary<Type, string> NAMES = new()
	{
		[typeof(BoushiData)] = "hats",
		[typeof(Character)] = "characters",
		[typeof(ChipModel)] = "facilities",
		[typeof(CombinationData)] = "combinations",
		[typeof(EventMessageData)] = "event-messages",
		[typeof(ItemData)] = "items",
		[typeof(KabanData)] = "bags",
		[typeof(KenkyuuData)] = "research",
		[typeof(KukakuData)] = "sites",
		[typeof(KyakusouData)] = "guest-types",
		[typeof(MachiData)] = "towns",
		[typeof(NenmatsuData)] = "rankings",
		[typeof(SuuchiTableData)] = "scales",
		[typeof(SyouhinData)] = "carried-things",
		[typeof(SyoutaiData)] = "tours",
		[typeof(SyoutaiKekkaTextData)] = "tour-memories",
		[typeof(SyoutaiSentakushiData)] = "tour-choices",
		[typeof(UrimonoData)] = "goods",
		[typeof(VehicleData)] = "vehicles",
		[typeof(VisitAnimeData)] = "pastimes",
		[typeof(YuudouTextData)] = "hints",
		[typeof(ZissekiData)] = "awards",
	};

	/// <summary>
	/// Rows of ItemData give "items.tsv". The lookup needs the exact class, so one derived from a
	/// listed class isn't found; any class that isn't listed takes the file name in the table's
	/// format, without folder and extension.
	/// </summary>
	public static string Find(DataTable table) =>
		(NAMES.GetValueOrDefault(table.RowType) ?? Path.GetFileNameWithoutExtension(table.Format.File)) + ".tsv";
}

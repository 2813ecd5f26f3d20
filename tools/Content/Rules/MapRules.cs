/*
 * Checks that the starting land of certain maps holds what each map needs. MAPS ties a map's name
 * to its land and needs; Check finds the map in the package, gathers the model numbers through
 * FindOnLand and tests every Need against them. Errors point into the text, so Check takes both
 * the package and the text.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Content.Maps;
using data;
using map;

namespace Content.Rules;

/// <summary>What has to stand on the land that a game begins with. Without it nobody would ever come, and nobody would know why.</summary>
internal static class MapRules
{
	private static readonly Need ENTRANCE = new("an entrance", static model => model.id_ == ChipModel.ID_DEIRIGUCHI);

	private static readonly (string Map, int[] Land, Need[] Needs)[] MAPS =
	[
		("map00", GameMap.CAMP_PIECES[0],
		[
			ENTRANCE, new("a reception", static model => model.type_ == ChipModel.TYPE_KANRIGOYA),
			new("an end of the road where cars come in", static model => model.id_ == ChipModel.ID_NORIMONO_IRIGUCHI),
			new("an end of the road where cars leave", static model => model.id_ == ChipModel.ID_NORIMONO_DEGUCHI),
		]),
		("map01", GameMap.SHOP_PIECES[0], [ENTRANCE, new("a register", static model => model.type_ == ChipModel.TYPE_REZI)]),
	];

	private sealed record Need(string What, Predicate<ChipModel> Is);

	/// <param name="file">The text of the maps.</param>
	public static void Check(string file, MapPackage package) => ContentException.ForEach(MAPS, map =>
	{
		if (!package.Maps.TryGetValue(map.Map, out Layer[][][]? rows))
			throw new ContentException(file, $"the game needs a map {map.Map}");
		// Only the first line of each block is looked at, since that is where a map gives its
		// name. The errors below need this line for their place.
		SourceLine head = SourceLine.ReadBlocks(file).Select(block => block[0]).First(line => line.Words is ["map", var name] && name == map.Map);
		// The land holds first column, first row, last column and last row, ends included: [2, 3,
		// 5, 6] takes columns 2 to 5 of rows 3 to 6.
		HashSet<int> models = [.. FindOnLand(rows, map.Land)];
		ContentException.ForEach(map.Needs.Where(need => !models.Any(id => need.Is(ChipModel.data[id]))), need => throw head.Error(
			$"{map.Map} needs {need.What} on the land that a game begins with: columns {map.Land[0]} to {map.Land[2]}, rows {map.Land[1]} to {map.Land[3]}"));
	});

	private static IEnumerable<int> FindOnLand(Layer[][][] rows, int[] land) =>
		from row in rows.Take(land[1]..(land[3] + 1))
		from cell in row.Take(land[0]..(land[2] + 1))
		from layer in cell
		select layer.Model;
}

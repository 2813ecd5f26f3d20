using System.Collections.Generic;
using System.Linq;
using zorva.framework.map;
using zorva.vessa.type;

namespace Content.Maps;

/// <summary>A package of maps: their common settings, what they know of the models, and the maps.</summary>
internal sealed class MapPackage
{
	public ViewMode.Modes View { get; set; }
	public ZvMap.DepthModes Depth { get; set; } = ZvMap.DepthModes.Delux;

	/// <summary>Of a cell's picture.</summary>
	public Size Cell { get; set; } = new(48, 24);
	public int Padding { get; set; }

	/// <summary>The depth that sprites name where they mean none.</summary>
	public int NoDepth { get; set; }

	/// <summary>The distances in waiting lines that give none.</summary>
	public (int Straight, int Meandering) Queues { get; set; } = (4, 4);

	/// <summary>In the order of their numbers.</summary>
	public MapModel[] Models { get; set; } = [];
	public JoinSet[] Sets { get; set; } = [];

	/// <summary>What stands on a cell where a map has a letter, the lowest model first.</summary>
	public (char Letter, Layer[] Layers)[] Letters { get; set; } = [];

	/// <summary>By name, row and column, what stands on each cell, the topmost model first.</summary>
	public SortedDictionary<string, Layer[][][]> Maps { get; } = [];

	/// <summary>The frames that the source names, for whoever knows the sprites.</summary>
	public List<ShownFrame> Shown { get; } = [];

	public MapModel? Find(int id) => Models.FirstOrDefault(model => model.Id == id);

	public void TakeSettings(Transfer file)
	{
		View = file.Choice(View);
		Depth = file.Choice(Depth);
		Cell = new Size(file.Int(Cell.Width), file.Int(Cell.Height));
		Padding = file.Int(Padding);
		NoDepth = file.Int(NoDepth);
		Queues = (file.Int(Queues.Straight), file.Int(Queues.Meandering));
	}

	/// <summary>What the game needn't know, but who reads the package.</summary>
	public void TakeNames(Transfer file)
	{
		foreach (MapModel model in Models)
			model.Name = file.Text(model.Name);
		Letters = file.List(Letters, letter => (
			(char)file.Int(letter.Letter), file.List(letter.Layers ?? [], layer => Layer.Take(file, layer))));
	}

	public static Layer[][][] TakeMap(Transfer file, Layer[][][] rows)
	{
		int width = file.Int(rows.FirstOrDefault()?.Length ?? 0);
		int height = file.Int(rows.Length);
		// The game has no use for presets.
		if (file.Byte(0) != 0)
			throw new System.IO.InvalidDataException("it has presets");
		return file.Grid(rows, width, height, layers =>
		{
			layers ??= [];
			return file.List(layers, file.Byte(layers.Length), layer => Layer.Take(file, layer));
		});
	}
}

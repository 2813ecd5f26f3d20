/*
 * Turns the text of a package of maps into a MapPackage. Read splits it into blocks, a head with
 * its indented lines, and hands them to ReadBlock in the order of GetTurn, since joins, letters
 * and maps look up models that must be known by then. Errors gather in errors_ while reading goes
 * on, and are thrown together at the end. Where a table of the game's models is given, numbers,
 * sizes and places are also held against it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace Content.Maps;

/// <summary>Reads the text from which a package of maps is made.</summary>
internal sealed class MapSource
{
	/// <summary>The most layers that a cell can have.</summary>
	private const int MOST_LAYERS = sbyte.MaxValue;

	private const string LIKE = "like";

	/// <summary>Without a frame for it, the game leaves out a whole set that joins.</summary>
	private const string ALONE = "000/010/000";

	private readonly MapPackage package_ = new();

	/// <summary>The models of the game by their numbers; null where they aren't known.</summary>
	private readonly IReadOnlyDictionary<int, TableModel>? table_;
	private readonly List<ContentException> errors_ = [];

	/// <summary>By name and by number.</summary>
	private readonly Dictionary<string, MapModel> models_ = [];

	/// <summary>What letters stand for, the lowest model first.</summary>
	private readonly OrderedDictionary<char, Layer[]> letters_ = [];

	private MapSource(IReadOnlyDictionary<int, TableModel>? table) => table_ = table;

	/// <summary>Fails with all that is wrong in the text.</summary>
	/// <param name="table">The models of the game by their numbers; null to believe the text.</param>
	public static MapPackage Read(string file, IReadOnlyDictionary<int, TableModel>? table = null)
	{
		MapSource source = new(table);
		// What a block names may stand behind it.
		foreach (SourceLine[] block in SourceLine.ReadBlocks(file).OrderBy(GetTurn))
			source.Try(() => source.ReadBlock(block));
		// The check the other way round: a model of the game that the text leaves out is an error
		// too, told at its own row of the table.
		foreach ((int id, TableModel model) in table ?? new Dictionary<int, TableModel>())
		{
			if (!source.models_.ContainsKey(id.ToString()))
				source.errors_.Add(model.Row.Error($"{file} needs a model {id}; \"model {id} NAME like OTHER\" may do"));
		}
		// A package leaves this method only when nothing was wrong, so the steps above may leave
		// it half filled after an error.
		if (source.errors_.Count > 0)
			throw new ContentException(source.errors_);
		// Each model is in models_ twice, by name and by number; Distinct leaves it once.
		source.package_.Models = [.. source.models_.Values.Distinct().OrderBy(model => model.Id)];
		source.package_.Letters = [.. source.letters_.Select(letter => (letter.Key, letter.Value))];
		return source.package_;
	}

	/// <summary>A number with its smallest value; or an error.</summary>
	public static int ReadNumber(SourceLine line, string number, int least = 0, int most = short.MaxValue) =>
		int.TryParse(number, out int value) && value >= least && value <= most
			? value
			: throw line.Error($"\"{number}\" isn't a number from {least} to {most}");

	/// <summary>Two numbers, such as "3,4" or "48x24".</summary>
	public static (int X, int Y) ReadPair(SourceLine line, string pair, char separator, int least = 0) =>
		pair.Split(separator) is [string x, string y]
			? (ReadNumber(line, x, least), ReadNumber(line, y, least))
			: throw line.Error($"\"{pair}\" isn't two numbers with \"{separator}\" between them");

	/// <summary>
	/// Settings and plain models come first, then copies, then joins and letters, then maps. The
	/// sort is stable, so blocks of the same turn keep their order in the text: a copy of a copy
	/// must stand behind the one it names, and a map's layers may use any letter.
	/// </summary>
	private static int GetTurn(SourceLine[] block) => block[0].Words[0] switch
	{
		"map" => 3,
		"join" or "letter" => 2,
		"model" when block[0].Words.Contains(LIKE) => 1,
		_ => 0,
	};

	/// <summary>Goes on with the rest of the text after an error.</summary>
	private void Try(Action action)
	{
		try
		{
			action();
		}
		catch (ContentException error)
		{
			// Only a ContentException is kept; any other ends the reading.
			errors_.Add(error);
		}
	}

	private void ReadBlock(SourceLine[] block)
	{
		SourceLine head = block[0];
		// Without this, a line indented under "view", for example, would be dropped without a
		// word, as that case looks only at the head.
		if (block.Length > 1 && head.Words[0] is not ("model" or "join" or "map"))
			throw block[1].Error("only models, sets that join and maps have indented lines");
		// The cases fit by the number of words too, so a line with a word too many ends in the
		// default case.
		switch (head.Words)
		{
			case ["view", "isometric", string size]:
				SetView(head, ViewMode.Modes.Isometric, size);
				break;
			case ["view", "isometric", string size, string padding]:
				SetView(head, ViewMode.Modes.Isometric, size);
				package_.Padding = ReadNumber(head, padding);
				break;
			case ["view", "diagonal", string size]:
				SetView(head, ViewMode.Modes.Diagonal, size);
				break;
			case ["view", "top", string size]:
				SetView(head, ViewMode.Modes.Top, size);
				break;
			case ["depth", "cells"]:
				package_.Depth = ZvMap.DepthModes.Delux;
				break;
			case ["depth", "rows"]:
				package_.Depth = ZvMap.DepthModes.Plain;
				break;
			case ["no-depth", string depth]:
				// May be negative, unlike the padding and the distances in queues, which begin at
				// 0.
				package_.NoDepth = ReadNumber(head, depth, short.MinValue);
				break;
			case ["queues", string straight, string meandering]:
				package_.Queues = (ReadNumber(head, straight), ReadNumber(head, meandering));
				break;
			case ["model", string id, string name]:
				AddModel(block, id, name, "1x1");
				break;
			case ["model", string id, string name, string size]:
				AddModel(block, id, name, size);
				break;
			case ["model", string id, string name, LIKE, string other]:
				if (block.Length > 1)
					throw block[1].Error($"{name} is like {other} in everything");
				// Copy is shallow: both models share the same frame sets, so a change to a set
				// through one of them shows in the other. The size comes along as well, and
				// AddModel holds it against the table under the new number.
				MapModel copy = FindModel(head, other).Copy(ReadNumber(head, id), name);
				AddModel(head, copy);
				CheckPlaces(head, copy);
				break;
			case ["join", string id, string name, .. string[] models] when models.Length > 0:
				AddSet(block, id, name, models);
				break;
			case ["letter", [char letter], .. string[] layers]:
				// A letter without layers is allowed and stands for an empty cell.
				if (letter == '#' || !letters_.TryAdd(letter, [.. layers.Select(layer => ReadLayer(head, layer))]))
					throw head.Error($"\"{letter}\" is taken");
				if (letters_[letter].Select(layer => models_[layer.Model.ToString()]).FirstOrDefault(IsLarge) is { } large)
					throw head.Error($"{large.Name} covers several cells; maps say where it stands");
				break;
			case ["map", string name]:
				AddMap(block, name);
				break;
			default:
				throw head.Error($"\"{head.Words[0]}\" begins no line, or the line isn't whole");
		}
	}

	private void SetView(SourceLine line, ViewMode.Modes view, string size)
	{
		(int width, int height) = ReadPair(line, size, 'x', 2);
		(package_.View, package_.Cell) = (view, new Size(width, height));
	}

	private void AddModel(SourceLine[] block, string id, string name, string size)
	{
		SourceLine head = block[0];
		(int width, int height) = ReadPair(head, size, 'x', 1);
		// A bad number or size ends the block here, before its lines are read.
		MapModel model = new() { Id = ReadNumber(head, id), Name = name, Width = width, Height = height };
		// Tried by itself, so that a taken name or a wrong size doesn't keep the model's own lines
		// from being read and their errors from being told.
		Try(() => AddModel(head, model));
		new ModelReader(model, package_.Shown, errors_).Read(block[1..]);
		// Looks at the frame sets and the passing of the model, so it has to wait until the lines
		// are read.
		Try(() => CheckPlaces(head, model));
	}

	/// <summary>Visitors would stand before it for ever, or never come, and nobody would know why.</summary>
	private void CheckPlaces(SourceLine head, MapModel model)
	{
		// Comparing with true also covers a missing table and a model that isn't in it: both give
		// null, and nothing is checked.
		if (table_?.GetValueOrDefault(model.Id)?.IsUsed != true)
			return;
		if (!model.Sets.Any(set => set.Nodes.Any(node => node.Type == ChipStructure.NodeType.Usage)))
			throw head.Error($"visitors use {model.Name}, so it needs a line for each place, as in \"use 0 -4,8 up\"");
		if (!model.Passing)
			throw head.Error($"visitors use {model.Name}, so it needs the line \"passing\"");
	}

	private void AddModel(SourceLine head, MapModel model)
	{
		// Names and numbers share models_, so a name such as "12" could be taken for model 12.
		// ReadLayer cuts at a colon, and "like" is a word of the head line itself.
		if (int.TryParse(model.Name, out _) || model.Name.Contains(':') || model.Name == LIKE)
			throw head.Error($"\"{model.Name}\" can't be a name");
		// Whoever names it finds it even if something is wrong with it.
		if (!models_.TryAdd(model.Name, model) || !models_.TryAdd(model.Id.ToString(), model))
			throw head.Error($"there is another model {model.Name}, or one with the number {model.Id}");
		if (table_ == null)
			return;
		if (!table_.TryGetValue(model.Id, out TableModel? row))
			throw head.Error($"the game has no model {model.Id}");
		if ((row.Size.Width, row.Size.Height) != (model.Width, model.Height))
			throw head.Error($"in the game, model {model.Id} covers {row.Size.Width}x{row.Size.Height} cells");
	}

	private void AddSet(SourceLine[] block, string id, string name, string[] models)
	{
		SourceLine head = block[0];
		JoinSet set = new()
		{
			Id = ReadNumber(head, id), Name = name, Models = [.. models.Select(model => FindModel(head, model).Id)],
		};
		package_.Sets = [.. package_.Sets, set];
		foreach (SourceLine line in block[1..])
		{
			// The first word is the frame of the first pattern, and each further pattern takes the
			// next one: after 8, three patterns get 8, 9 and 10. A pattern that comes again takes
			// the later frame.
			int frame = ReadNumber(line, line.Words[0]);
			foreach (string pattern in line.Words[1..])
				set.Frames[JoinPattern.Find(pattern) is >= 0 and int index ? index : throw line.Error($"\"{pattern}\" is no pattern")] = frame++;
		}
		// Frames starts full of NONE, so this finds a set in which no line gave the pattern a
		// frame.
		if (set.Frames[JoinPattern.Find(ALONE)] == NONE)
			throw head.Error($"{name} needs a frame for what stands alone: {ALONE}");
	}

	private void AddMap(SourceLine[] block, string name)
	{
		SourceLine head = block[0];
		// A line of one word is a row, and any other has to place a model. They may stand mixed,
		// because all rows are read before the first model is placed.
		SourceLine[] rows = [.. block[1..].Where(line => line.Words.Length == 1)];
		if (rows.Length is 0 or > ZvMap.MAX_SIZE)
			throw head.Error($"a map has 1 to {ZvMap.MAX_SIZE} rows");
		int width = rows[0].Words[0].Length;
		// A bad row ends the whole map, since places mean nothing without all cells. The lines
		// that place models are tried one by one, so each can tell its own error.
		List<Layer>[][] cells = [.. rows.Select(row => ReadRow(row, width))];
		HashSet<(int, int)> taken = [];
		foreach (SourceLine line in block[1..].Except(rows))
			Try(() => Place(line, cells, taken));
		// The cells stay lists up to here because Place still inserts into them.
		if (!package_.Maps.TryAdd(name, [.. cells.Select(row => row.Select(cell => cell.ToArray()).ToArray())]))
			throw head.Error($"there is another map {name}");
	}

	private List<Layer>[] ReadRow(SourceLine row, int width)
	{
		string letters = row.Words[0];
		if (letters.Length != width || width > ZvMap.MAX_SIZE)
			throw row.Error($"this row has {letters.Length} cells, and the first one {width}");
		// Letters have the lowest model first and cells the topmost, hence the turn. ToList gives
		// each cell a list of its own, so that Place changes neither the letter nor other cells
		// with it.
		return
		[
			.. letters.Select(letter => letters_.TryGetValue(letter, out Layer[]? layers)
				? layers.Reverse().ToList()
				: throw row.Error($"the letter \"{letter}\" stands for nothing")),
		];
	}

	/// <summary>Puts a model on top of what stands on a cell already.</summary>
	private void Place(SourceLine line, List<Layer>[][] cells, HashSet<(int, int)> taken)
	{
		if (line.Words is not ["at", string place, string thing])
			throw line.Error("this is neither a row of the map nor a place and a model, as in \"at 3,4 hut\"");
		(int x, int y) = ReadPair(line, place, ',');
		Layer layer = ReadLayer(line, thing);
		// The number is always a key here: AddModel enters a model under its number right after
		// its name, or finds another there already.
		MapModel model = models_[layer.Model.ToString()];
		// Other frames may show it turned, so only its own cell is sure then.
		(int width, int height) = layer.Frame is 0 or Layer.ANY_FRAME ? (model.Width, model.Height) : (1, 1);
		// The place is the model's last cell, from which it reaches back to smaller x and y. One
		// of 2x1 at 3,4 covers 2,4 and 3,4; at 0,4 it fails, as 0 + 1 is less than 2.
		if (y >= cells.Length || x >= cells[0].Length || x + 1 < width || y + 1 < height)
			throw line.Error($"{model.Name} reaches over the end of the map");
		// Only cells covered by "at" lines are in taken, so a placed model may stand on what
		// letters brought, but not on another placed one.
		for (int yi = y + 1 - height; yi <= y; yi++)
			for (int xi = x + 1 - width; xi <= x; xi++)
				if (!taken.Add((xi, yi)))
					throw line.Error($"something else stands on {xi},{yi}");
		// The file counts the layers of a cell in a signed byte, and FileWriter would overflow at
		// 128.
		if (cells[y][x].Count == MOST_LAYERS)
			throw line.Error("nothing more fits on this cell");
		cells[y][x].Insert(0, layer);
	}

	private static bool IsLarge(MapModel model) => model.Width * model.Height > 1;

	/// <summary>Reads a model and, if it says so, its frame, such as "hut" or "hut:4".</summary>
	private Layer ReadLayer(SourceLine line, string text)
	{
		// All behind the first colon is joined again, so "hut:4:5" fails as the number "4:5"
		// instead of losing its end.
		string[] parts = text.Split(':');
		Layer layer = new(FindModel(line, parts[0]).Id, parts.Length == 1 ? Layer.ANY_FRAME : ReadNumber(line, string.Join(':', parts[1..])));
		// Noted even without a frame of its own, then with ANY_FRAME, and together with its line.
		package_.Shown.Add(new ShownFrame(line, layer.Model, null, layer.Frame));
		return layer;
	}

	/// <summary>
	/// Finds numbers as well as names, but only as AddModel writes them: "7" finds model 7, "07"
	/// finds nothing.
	/// </summary>
	private MapModel FindModel(SourceLine line, string name) =>
		models_.GetValueOrDefault(name) ?? throw line.Error($"there is no model {name}");
}

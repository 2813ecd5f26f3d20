/*
 * Fills a MapModel from the lines of text below it. The public Read takes the lines in order; the
 * one for a single line sets what holds for the whole model and hands other words to the newest
 * FrameSet, making one if there is none, so a line's meaning depends on those before it. A line
 * that fails leaves its ContentException in errors and reading goes on, so the caller has to look
 * at that list. Default sets and queues are added after the last line.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace Content.Maps;

/// <summary>Reads the lines below a model. Those that hold for some of its frames follow a line that names the frames.</summary>
/// <param name="shown">Gets the frames of its moving parts.</param>
/// <param name="errors">Gets what is wrong.</param>
internal sealed class ModelReader(MapModel model, List<ShownFrame> shown, List<ContentException> errors)
{
	public void Read(IEnumerable<SourceLine> lines)
	{
		foreach (SourceLine line in lines)
		{
			try
			{
				Read(line);
			}
			catch (ContentException error)
			{
				errors.Add(error);
			}
		}
		// Even a model without lines ends with one set.
		if (model.Sets.Length == 0)
			AddSet();
		// This waits for the last line, since a "wait" line may stand below the "queue" lines of
		// its set.
		foreach (FrameSet set in model.Sets)
			AddQueues(set);
	}

	/// <summary>Whoever has places to wait has a line.</summary>
	private static void AddQueues(FrameSet set)
	{
		// The highest group with a place to wait decides. With places in groups 0 and 2 and one
		// "queue" line, groups is 3, and groups 1 and 2 get default queues. Without such places it
		// is 0 and nothing is added.
		int groups = set.Nodes.Where(node => node.Type == ChipStructure.NodeType.Queue).Select(node => node.Group + 1).Append(0).Max();
		for (int group = set.Queues.Length; group < groups; group++)
			set.Queues = [.. set.Queues, new ChipStructure.QueueData(group)];
	}

	private FrameSet AddSet()
	{
		// The set is built from the model as read so far, and "ways" is refused once a set exists.
		FrameSet set = new(model);
		model.Sets = [.. model.Sets, set];
		return set;
	}

	private void Read(SourceLine line)
	{
		switch (line.Words)
		{
			case ["ways", string ways]:
				if (model.Sets.Length > 0)
					throw line.Error("the ways come before what holds for frames");
				model.Ways = (ChipStructure.RouteType)Find(line, Words.WAYS, ways);
				break;
			case ["passing"]:
				model.Passing = true;
				break;
			case ["preferred"]:
				model.Preferred = true;
				break;
			case ["capacity", string number]:
				model.Capacity = MapSource.ReadNumber(line, number, 1);
				break;
			case ["hides", "half"]:
				model.Hides = ChipStructure.BlindStyles.Half;
				break;
			case ["hides", "all"]:
				model.Hides = ChipStructure.BlindStyles.All;
				break;
			case ["hides", string from, string to]:
				model.Hides = ChipStructure.BlindStyles.Custom;
				((int left, int top), (int right, int bottom)) = (MapSource.ReadPair(line, from, ','), MapSource.ReadPair(line, to, ','));
				model.Hidden = [left, top, right, bottom];
				break;
			case ["frames", .. string[] ranges] when ranges.Length > 0:
				// The first set is for all frames that no other is for.
				if (model.Sets.Length == 0)
					AddSet();
				// The set is added before its ranges are read. If a range is wrong, the lines
				// below still go to this set and not to the one before.
				AddSet().Frames = [.. ranges.Select(range => ReadRange(line, range))];
				break;
			// Lines such as "capacity" without its number match no case above and end here too,
			// where the other Read refuses them.
			case [string word, .. string[] values]:
				Read(line, model.Sets.LastOrDefault() ?? AddSet(), word, values);
				break;
		}
	}

	private void Read(SourceLine line, FrameSet set, string word, string[] values)
	{
		switch (word)
		{
			case "height":
				set.Heights = ReadGrid(line, values, model.Width, model.Height, cell => MapSource.ReadNumber(line, cell, short.MinValue));
				break;
			case "groups":
				set.Groups = ReadGrid(line, values, model.Width, model.Height, cell =>
					cell == "-" ? [] : cell.Split(',').Select(group => MapSource.ReadNumber(line, group)).ToArray());
				break;
			case "steps":
				// The grid has two columns and two rows more than the model, so a model of 1x1
				// takes 3x3 cells. Each cell has a letter for each direction in the order of
				// Words.DIRECTIONS: "oxoo" closes only the step to the right.
				set.Steps = ReadGrid(line, values, model.Width + 2, model.Height + 2, cell => cell.Length == Dir.END
					? cell.Select(step => (ChipStructure.Cost)Find(line, Words.STEPS, step)).ToArray()
					: throw line.Error($"\"{cell}\" doesn't tell the steps up, right, down and left"));
				break;
			case "blocked":
				// Rows are written without spaces, as in "..#", so they are taken apart into
				// single characters first. "/" stays a word of its own, and a lone "#" blocks the
				// whole model.
				set.Blocked = ReadGrid(
					line, [.. values.SelectMany(row => row.Select(part => $"{part}"))], FrameSet.PARTS * model.Width,
					FrameSet.PARTS * model.Height, part => Find(line, Words.FREE_AND_BLOCKED, part[0]) == 1);
				break;
			case "walls":
				foreach (string wall in values)
					AddWall(line, set, wall);
				break;
			case "use" or "wait":
				AddNode(line, set, word == "use" ? ChipStructure.NodeType.Usage : ChipStructure.NodeType.Queue, values);
				break;
			case "queue":
				// The group is the number of queues that the set has so far, so the first line is
				// for group 0.
				set.Queues = [.. set.Queues, ReadQueue(line, set.Queues.Length, new Queue<string>(values))];
				break;
			case "part" when values.Length > 0:
				set.Parts = [.. set.Parts, ReadPart(line, new Queue<string>(values))];
				break;
			default:
				throw line.Error($"\"{word}\" says nothing of a model, or the line isn't whole");
		}
	}

	/// <summary>
	/// The index is the enum's value, so the order of the words matters: "closed" in Words.WAYS
	/// gives 2.
	/// </summary>
	private static int Find(SourceLine line, string[] words, string word) => Array.IndexOf(words, word) is >= 0 and int index
		? index
		: throw line.Error($"\"{word}\" is none of: {string.Join(", ", words)}");

	private static int Find(SourceLine line, string letters, char letter) => letters.IndexOf(letter) is >= 0 and int index
		? index
		: throw line.Error($"\"{letter}\" is none of: {string.Join(' ', letters.AsEnumerable())}");

	/// <summary>
	/// "5" gives (5, 5) and "3..7" gives (3, 7); the first frame is the lower bound for the last.
	/// </summary>
	private static (int First, int Last) ReadRange(SourceLine line, string range)
	{
		string[] ends = range.Split("..");
		int first = MapSource.ReadNumber(line, ends[0]);
		return (first, ends.Length == 1 ? first : MapSource.ReadNumber(line, string.Concat(ends[1..]), first));
	}

	/// <summary>Reads rows with "/" between them, or one value for all cells.</summary>
	private static T[][] ReadGrid<T>(SourceLine line, string[] words, int width, int height, Func<string, T> read)
	{
		// One value is spread over the grid: "5" for 2x2 becomes "5 5 / 5 5 /", and the last "/"
		// is dropped since it would start a third row.
		if (words.Length == 1)
			words = [.. Enumerable.Repeat("/", height).SelectMany(end => Enumerable.Repeat(words[0], width).Append(end)).SkipLast(1)];
		// Joining and splitting again lets a "/" touch its neighbours, as in "1 2/3 4".
		string[][] rows = [.. string.Join(' ', words).Split('/').Select(SourceLine.Split)];
		if (rows.Length != height || rows.Any(row => row.Length != width))
			throw line.Error($"that needs {height} rows of {width}, with \"/\" between them");
		return [.. rows.Select(row => row.Select(read).ToArray())];
	}

	/// <summary>Closes a side, as in "up", or the edge of one cell, as in "1,0:left".</summary>
	private void AddWall(SourceLine line, FrameSet set, string wall)
	{
		string[] parts = wall.Split(':');
		// The direction is the last part in both forms, with or without a cell in front.
		int dir = Find(line, Words.DIRECTIONS, parts[^1]);
		if (parts.Length > 1)
		{
			(int x, int y) = MapSource.ReadPair(line, parts[0], ',');
			if (x >= model.Width || y >= model.Height)
				throw line.Error($"there is no cell {x},{y}");
			// GetWall returns a reference, so the assignment changes the set itself.
			set.GetWall(x, y, dir) = true;
			return;
		}
		foreach ((int x, int y) in set.GetSide(dir))
			set.GetWall(x, y, dir) = true;
	}

	private static void AddNode(SourceLine line, FrameSet set, ChipStructure.NodeType type, string[] values)
	{
		if (values.Length is not (3 or 4))
			throw line.Error("a place has a group, a position and a direction, as in \"use 0 -4,8 up\", and perhaps a height");
		int group = MapSource.ReadNumber(line, values[0]);
		(int x, int y) = MapSource.ReadPair(line, values[1], ',', short.MinValue);
		// Id numbers the places of the same type and group in the order of their lines: the third
		// "wait 1" gets 2. Positions and heights may be negative.
		set.Nodes =
		[
			.. set.Nodes,
			new ChipStructure.ChipNode
			{
				Type = type,
				Group = group,
				Id = set.Nodes.Count(node => node.Type == type && node.Group == group),
				Pos = new Point(x, y, values.Length == 4 ? MapSource.ReadNumber(line, values[3], short.MinValue) : 0),
				Dir = Find(line, Words.DIRECTIONS, values[2]),
				Chara = -1,
			},
		];
	}

	private static ChipStructure.QueueData ReadQueue(SourceLine line, int group, Queue<string> words)
	{
		ChipStructure.QueueData queue = new(group);
		// The words may come in any order, and a later one replaces an earlier one of its kind. A
		// "to" at the end of the line falls through to the last branch and is refused there.
		while (words.TryDequeue(out string? word))
		{
			if (word == "every")
				queue.Interval = ReadNext(line, words);
			else if (word == "to" && words.TryDequeue(out string? dir))
				queue.PriorityDir = Find(line, Words.DIRECTIONS, dir);
			else if (Words.QUEUE_POINTS.Contains(word))
				queue.Point = (ChipStructure.QueuePoints)Find(line, Words.QUEUE_POINTS, word);
			else
				queue.Logic = (ChipStructure.QueueLogics)Find(line, Words.QUEUE_LOGICS, word);
		}
		return queue;
	}

	private Part ReadPart(SourceLine line, Queue<string> words)
	{
		// Only the id has a fixed place. The other values are what holds when MapText leaves a
		// word out.
		Part part = new(ReadNext(line, words), -1, 0, false, false, ChipObject.Layers.Normal, -1, 0);
		while (words.TryDequeue(out string? word))
		{
			part = word switch
			{
				"sprite" => part with { Sprite = ReadNext(line, words) },
				"frame" => part with { Frame = ReadNext(line, words) },
				"hidden" => part with { Hidden = true },
				"plays" => part with { Plays = true },
				"to" => part with { End = ReadNext(line, words) },
				"every" => part with { Wait = ReadNext(line, words) - 1 },
				_ => part with { Layer = (ChipObject.Layers)Find(line, Words.LAYERS, word) },
			};
		}
		int? sprite = part.Sprite == NONE ? null : part.Sprite;
		// Both ends are noted with their line, so a frame can be checked later and a message can
		// still name the place.
		shown.AddRange([new ShownFrame(line, model.Id, sprite, part.Frame), new ShownFrame(line, model.Id, sprite, part.End)]);
		// "every 0" has become a Wait of -1, which is refused here.
		return part.Wait >= 0 ? part : throw line.Error("a frame lasts 1 at least");
	}

	/// <summary>
	/// When the line ends too early, ReadNumber gets an empty text and has to judge it.
	/// </summary>
	private static int ReadNext(SourceLine line, Queue<string> words) =>
		MapSource.ReadNumber(line, words.TryDequeue(out string? word) ? word : "");
}

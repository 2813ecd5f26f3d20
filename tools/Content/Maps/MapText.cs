/*
 * Turns a package of maps back into text: first the view and depth, then the models, the join
 * sets, the letters and the maps. The static Write makes one object for one package, and the
 * private overloads append to its shared text_. Many values are left out when they equal a
 * default, which keeps the text short. The maps are built as separate strings before the letters
 * are written, since laying out their cells can add to letters_.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace Content.Maps;

/// <summary>Writes the text from which a package of maps can be made again.</summary>
internal sealed class MapText
{
	private const int PATTERNS_IN_LINE = 8;

	private readonly MapPackage package_;
	private readonly StringBuilder text_ = new();

	/// <summary>The models that had the same lines first.</summary>
	private readonly Dictionary<string, string> written_ = [];

	/// <summary>What letters stand for, the lowest model first.</summary>
	private readonly List<(char Letter, Layer[] Layers)> letters_;

	private MapText(MapPackage package)
	{
		package_ = package;
		// A copy, so the letters that GetLetter adds don't reach the package.
		letters_ = [.. package.Letters];
	}

	/// <param name="folder">Where the text goes.</param>
	/// <param name="name">Of the text.</param>
	public static void Write(MapPackage package, string folder, string name)
	{
		Directory.CreateDirectory(folder);
		File.WriteAllText(Path.Join(folder, name), new MapText(package).Write());
	}

	private string Write()
	{
		string padding = package_.Padding == 0 ? "" : $" {package_.Padding}";
		text_.Append($"view {package_.View.ToString().ToLowerInvariant()} {package_.Cell.Width}x{package_.Cell.Height}{padding}\n");
		text_.Append($"depth {(package_.Depth == ZvMap.DepthModes.Delux ? "cells" : "rows")}\n");
		if (package_.NoDepth != 0)
			text_.Append($"no-depth {package_.NoDepth}\n");
		if (package_.Queues != (4, 4))
			text_.Append($"queues {package_.Queues.Straight} {package_.Queues.Meandering}\n");
		foreach (MapModel model in package_.Models)
			Write(model);
		foreach (JoinSet set in package_.Sets)
			Write(set);
		// Maps may need letters that nobody has named.
		string[] maps = [.. package_.Maps.Select(map => Write(map.Key, map.Value))];
		// The maps are in an array by now, so their cells are laid out and letters_ is complete. A
		// lazy sequence would add letters only after the letter lines were written.
		text_.Append('\n');
		foreach ((char letter, Layer[] layers) in letters_)
			text_.AppendJoin(' ', ["letter", letter.ToString(), .. layers.Select(Write)]).Append('\n');
		return text_.AppendJoin("", maps).ToString();
	}

	private void Write(MapModel model)
	{
		text_.Append($"\nmodel {model.Id} {GetName(model.Id)}");
		// What follows from here is compared between models, so it holds the size and the lines
		// but neither id nor name.
		int start = text_.Length;
		text_.Append($"{((model.Width, model.Height) == (1, 1) ? "" : $" {model.Width}x{model.Height}")}\n");
		WriteLines(model);
		string lines = text_.ToString(start, text_.Length - start);
		// Add starts each line with a tab, so a model without lines is not said to be like
		// another. When TryAdd fails, an earlier model had the same size and lines, and the text
		// is cut back to start: model 7, "stool", with the lines of "bench" becomes "model 7 stool
		// like bench".
		if (lines.Contains('\t') && !written_.TryAdd(lines, GetName(model.Id)))
		{
			text_.Length = start;
			text_.Append($" like {written_[lines]}\n");
		}
	}

	private void WriteLines(MapModel model)
	{
		if (model.Ways != ChipStructure.RouteType.Stop)
			Add($"ways {Words.WAYS[(int)model.Ways]}");
		if (model.Passing)
			Add("passing");
		if (model.Preferred)
			Add("preferred");
		if (model.Capacity != -1)
			Add($"capacity {model.Capacity}");
		if (model.Hides == ChipStructure.BlindStyles.Custom)
			Add($"hides {model.Hidden[0]},{model.Hidden[1]} {model.Hidden[2]},{model.Hidden[3]}");
		else if (model.Hides != ChipStructure.BlindStyles.None)
			Add($"hides {model.Hides.ToString().ToLowerInvariant()}");
		// A fresh set of the same model shows which grids hold when the text says nothing.
		FrameSet plain = new(model);
		foreach (FrameSet set in model.Sets)
			Write(set, plain, set == model.Sets[0]);
	}

	/// <param name="plain">What needn't be said.</param>
	private void Write(FrameSet set, FrameSet plain, bool first)
	{
		// The first set goes without this line. For a later one, the ranges (2, 2) and (5, 8) give
		// "frames 2 5..8".
		if (!first)
			Add($"frames {string.Join(' ', set.Frames.Select(range => range.First == range.Last ? $"{range.First}" : $"{range.First}..{range.Last}"))}");
		AddGrid("height", Words.Write(set.Heights), Words.Write(plain.Heights));
		AddGrid("groups", WriteGroups(set), WriteGroups(plain));
		AddGrid("steps", WriteSteps(set), WriteSteps(plain));
		if (set.Blocked.Any(row => row.Contains(true)))
			Add($"blocked {string.Join(" / ", set.Blocked.Select(row => string.Concat(row.Select(part => Words.FREE_AND_BLOCKED[part ? 1 : 0]))))}");
		string[] walls = [.. FindWalls(set)];
		if (walls.Length > 0)
			Add($"walls {string.Join(' ', walls)}");
		foreach (ChipStructure.ChipNode node in set.Nodes)
		{
			string word = node.Type == ChipStructure.NodeType.Usage ? "use" : "wait";
			string height = node.Pos.H == 0 ? "" : $" {node.Pos.H}";
			Add($"{word} {node.Group} {node.Pos.X},{node.Pos.Y} {Words.DIRECTIONS[node.Dir]}{height}");
		}
		// The line doesn't tell the queue's group. ModelReader counts the lines to get it, so
		// their order must stay that of the array.
		foreach (ChipStructure.QueueData queue in set.Queues)
		{
			string dir = queue.PriorityDir == -1 ? "" : $" to {Words.DIRECTIONS[queue.PriorityDir]}";
			Add($"queue {Words.QUEUE_POINTS[(int)queue.Point]} {Words.QUEUE_LOGICS[(int)queue.Logic]} every {queue.Interval}{dir}");
		}
		foreach (Part part in set.Parts)
			Write(part);

		void AddGrid(string word, string grid, string plainGrid)
		{
			if (grid != plainGrid)
				Add($"{word} {grid}");
		}

		static string WriteGroups(FrameSet set) => Words.Write(set.Groups.Select(row => row.Select(Words.WriteGroups)));

		static string WriteSteps(FrameSet set) => Words.Write(set.Steps.Select(row => row.Select(Words.WriteSteps)));
	}

	private void Write(Part part)
	{
		List<string> words = [$"part {part.Id}"];
		if (part.Sprite != -1)
			words.Add($"sprite {part.Sprite}");
		if (part.Frame != 0)
			words.Add($"frame {part.Frame}");
		if (part.Hidden)
			words.Add("hidden");
		if (part.Plays)
			words.Add("plays");
		if (part.End != -1)
			words.Add($"to {part.End}");
		// Wait counts only the additional frames, while the text gives the whole time: a Wait of 3
		// becomes "every 4".
		if (part.Wait != 0)
			words.Add($"every {part.Wait + 1}");
		if (part.Layer != ChipObject.Layers.Normal)
			words.Add(Words.LAYERS[(int)part.Layer]);
		Add(string.Join(' ', words));
	}

	private void Write(JoinSet set)
	{
		text_.Append($"\njoin {set.Id} {set.Name} {string.Join(' ', set.Models.Select(GetName))}\n");
		List<string> line = [];
		int next = 0;
		// The index in Frames is the pattern and the value its frame, with -1 for none. Sorted by
		// frame, patterns whose frames follow each other share a line that begins with the first
		// frame: frames 3, 4 and 6 make a line "3" with two patterns and a line "6" with one.
		foreach ((int pattern, int frame) in set.Frames.Index().Where(frame => frame.Item != -1).OrderBy(frame => frame.Item))
		{
			// The frame number is a word of the line too, so a line is full at 9 words. A second
			// pattern for the same frame also starts a new line, since next is already one higher.
			if (line.Count > 0 && (frame != next || line.Count > PATTERNS_IN_LINE))
			{
				Add(string.Join(' ', line));
				line.Clear();
			}
			if (line.Count == 0)
				line.Add($"{frame}");
			line.Add(JoinPattern.Write(pattern));
			next = frame + 1;
		}
		if (line.Count > 0)
			Add(string.Join(' ', line));
	}

	private string Write(string name, Layer[][][] rows)
	{
		StringBuilder map = new($"\nmap {name}\n");
		StringBuilder places = new();
		for (int y = 0; y < rows.Length; y++)
		{
			map.Append('\t');
			for (int x = 0; x < rows[y].Length; x++)
			{
				// Letters list the lowest model first, so the layers are turned round before they
				// are compared or written.
				Layer[] layers = [.. rows[y][x].Reverse()];
				int ground = FindGround(layers);
				map.Append(GetLetter(layers[..ground]));
				foreach (Layer layer in layers[ground..])
					places.Append($"\tat {x},{y} {Write(layer)}\n");
			}
			map.Append('\n');
		}
		return map.Append(places).ToString();
	}

	/// <summary>How many layers of a cell one letter stands for: as many as there is a letter for, else all below a large model.</summary>
	private int FindGround(Layer[] layers)
	{
		// The longest stack that has a letter wins. Letters made for earlier cells count as well,
		// so the order of cells and maps can change the text.
		for (int count = layers.Length; count > 0; count--)
			if (letters_.Any(letter => letter.Layers.SequenceEqual(layers[..count])))
				return count;
		// A model that the package doesn't know counts as small. Grass, a fence, a 2x2 house and a
		// lamp above it give 2, so house and lamp get "at" lines. The result is 0 for an empty
		// cell or one whose lowest model is large.
		int large = layers.TakeWhile(layer => package_.Find(layer.Model) is not { } model || model.Width * model.Height == 1).Count();
		return large;
	}

	private char GetLetter(Layer[] layers)
	{
		int index = letters_.FindIndex(letter => letter.Layers.SequenceEqual(layers));
		if (index >= 0)
			return letters_[index].Letter;
		// An empty stack gets a letter too, because each cell needs one character to keep the
		// columns in place. The search starts behind the space, at "!", and passes over "#" and
		// what is taken.
		char letter = Enumerable.Range('!', char.MaxValue).Select(code => (char)code)
			.First(letter => letter != '#' && letters_.All(taken => taken.Letter != letter));
		letters_.Add((letter, layers));
		return letter;
	}

	/// <summary>Whole sides first, then single edges.</summary>
	private static IEnumerable<string> FindWalls(FrameSet set)
	{
		int[] sides = [.. Enumerable.Range(0, Dir.END).Where(dir => set.GetSide(dir).All(cell => set.GetWall(cell.X, cell.Y, dir)))];
		foreach (int dir in sides)
			yield return Words.DIRECTIONS[dir];
		for (int y = 0; y < set.Heights.Length; y++)
		{
			for (int x = 0; x < set.Heights[y].Length; x++)
			{
				for (int dir = 0; dir < Dir.END; dir++)
				{
					// In a model of 2x1, a wall between the cells is told as "1,0:left" and not
					// again as "0,0:right". An outer edge is left out if its whole side was told
					// already.
					bool outer = set.GetSide(dir).Contains((x, y));
					// An edge between two cells is named by the one that it lies above or to the left of.
					if (set.GetWall(x, y, dir) && (outer ? !sides.Contains(dir) : dir is Dir.UP or Dir.LEFT))
						yield return $"{x},{y}:{Words.DIRECTIONS[dir]}";
				}
			}
		}
	}

	private void Add(string line) => text_.Append($"\t{line}\n");

	private string Write(Layer layer) => GetName(layer.Model) + (layer.Frame == Layer.ANY_FRAME ? "" : $":{layer.Frame}");

	/// <summary>A package may not tell the names of its models.</summary>
	private string GetName(int model) => package_.Find(model) is { Name: not "" and var name } ? name : $"model-{model}";
}

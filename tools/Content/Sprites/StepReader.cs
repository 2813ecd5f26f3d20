/*
 * Turns the text of a layer into Step records, which Timeline can make into keys. Read splits the
 * text into steps, and ReadStep puts the words of each into a queue that the other methods take
 * from the front, so the order of reading is the grammar. ReadContent makes one or more steps from
 * the first words, and ReadChange turns the rest into functions on them. Nothing is kept between
 * calls, and a word that fits no rule throws the error of its line.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Host;
using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>Reads the steps of a layer: what each shows, and then how.</summary>
/// <param name="find">The cell of a piece, by its name in a source.</param>
internal sealed class StepReader(Func<SourceLine, string, Cell> find)
{
	/// <summary>The name of each way of blending.</summary>
	public static readonly IReadOnlyDictionary<int, string> BLENDS = new Dictionary<int, string>
	{
		[Seb.BLEND_TRANSLUCENT] = "alpha",
		[Seb.BLEND_ADD] = "add",
		[Seb.BLEND_SUB] = "sub",
	};

	/// <summary>Reads steps with "|" between them. A step with a list in round brackets stands for several.</summary>
	public List<Step> Read(SourceLine line) =>
		[.. line.Text.Split('|').SelectMany(text => Lists.Expand(line with { Text = text }, "()")).SelectMany(ReadStep)];

	private IEnumerable<Step> ReadStep(SourceLine line)
	{
		Queue<string> words = new(line.Words);
		if (words.Count == 0)
			throw line.Error("there is nothing in a step; \"-\" shows nothing");
		List<Step> steps = ReadContent(line, words);
		// A content such as "nine" gives several steps, and each change applies to them all.
		// Changes build on one another, so their order counts: "3,0 flip" mirrors the shift as
		// well, "flip 3,0" doesn't.
		while (words.Count > 0)
			steps = [.. steps.Select(ReadChange(line, words))];
		return steps;
	}

	private List<Step> ReadContent(SourceLine line, Queue<string> words)
	{
		string word = words.Dequeue();
		switch (word)
		{
			case "-":
				return [Step.Nothing];
			case "fill":
				return [ReadShape(line, Seb.TEXID_FRECT, words, 'x')];
			case "box":
				return [ReadShape(line, Seb.TEXID_RECT, words, 'x')];
			case "line":
				return [ReadShape(line, Seb.TEXID_LINE, words, ',')];
			case "depth":
				return [ReadDepth(line, words)];
			case "ridge":
				return [ReadRidge(line, words)];
			case "shadow":
				Cell thing = find(line, Next(line, words));
				if (thing.Pieces.FirstOrDefault()?.Shadow is not { Length: > 0 } shadow)
					throw line.Error($"{thing.Name} has no shadow");
				// The shadow's name goes into a queue of its own, so the words left in the outer
				// one still change how it is drawn.
				return ReadContent(line, new Queue<string>([Sheet.SHADOWS + "/" + shadow]));
			case "nine":
				return Cut(line, find(line, Next(line, words)), ReadNumbers(line, words, ','), true, true);
			case "across":
				return Cut(line, find(line, Next(line, words)), ReadNumbers(line, words, ','), true, false);
			case "down":
				return Cut(line, find(line, Next(line, words)), ReadNumbers(line, words, ','), false, true);
			default:
				// "hat[2,0,8,8]" splits into "hat", "2,0,8,8" and an empty rest. Without brackets
				// the whole cell shows, from 0,0, because parts count from the cell's corner and
				// Step.ToKey adds its place in the picture.
				string[] parts = word.Split('[', ']');
				Cell cell = find(line, parts[0]);
				return [Show(line, cell, parts.Length == 1 ? cell.Place with { X = 0, Y = 0 } : ReadPart(line, parts[1]))];
		}
	}

	/// <summary>The corners, sides and middle of a cell, row by row, where they lie in it.</summary>
	/// <param name="borders">One for all sides, or one for each: left, top, right and bottom as far as they are cut.</param>
	private static List<Step> Cut(SourceLine line, Cell cell, int[] borders, bool across, bool down)
	{
		int sides = across && down ? 4 : 2;
		if (borders.Length == 1)
			borders = [.. Enumerable.Repeat(borders[0], sides)];
		if (borders.Length != sides)
			throw line.Error($"that needs 1 border or {sides}");
		// With "nine" and a border of 4, a 30x20 cell is cut at columns 0, 4, 26, 30 and rows 0,
		// 4, 16, 20. Of four borders, 0 and 2 are left and right, 1 and 3 top and bottom; of two,
		// 0 comes first and 1 last. A border of 0 leaves a part without size, which Show refuses.
		int[] columns = across ? [0, borders[0], cell.Place.Width - borders[sides / 2], cell.Place.Width] : [0, cell.Place.Width];
		int[] rows = down ? [0, borders[sides / 2 - 1], cell.Place.Height - borders[^1], cell.Place.Height] : [0, cell.Place.Height];
		return
		[
			.. from row in Enumerable.Range(0, rows.Length - 1)
			from column in Enumerable.Range(0, columns.Length - 1)
			select Show(line, cell, new PixelRect(
				columns[column], rows[row], columns[column + 1] - columns[column], rows[row + 1] - rows[row]))
		];
	}

	private static Step Show(SourceLine line, Cell cell, PixelRect part)
	{
		if (part.X < 0 || part.Y < 0 || part.Width < 1 || part.Height < 1
			|| part.X + part.Width > cell.Place.Width || part.Y + part.Height > cell.Place.Height)
			throw line.Error($"{cell.Name} is {cell.Place.Width}x{cell.Place.Height} and has no such part");
		// The cell's anchor falls on the sprite's origin, so the parts of a cut cell join up as in
		// the whole.
		return new Step { Cell = cell, Part = part, X = part.X - cell.AnchorX, Y = part.Y - cell.AnchorY };
	}

	private static Step ReadShape(SourceLine line, int texture, Queue<string> words, char separator)
	{
		int[] size = ReadNumbers(line, words, separator, 2);
		return new Step { Texture = texture, Part = new PixelRect(0, 0, size[0], size[1]), Color = Graphics.BLACK };
	}

	/// <summary>
	/// A marker tells its depth by its height, or by its y when it is 1 high, and stands on its lowest row.
	/// </summary>
	private static Step ReadDepth(SourceLine line, Queue<string> words)
	{
		int depth = ReadNumbers(line, words, ',', 1)[0];
		// A word with a comma is taken as the point here, never as a shift. Without one, "depth
		// 10" covers rows 1 to 10; "depth 10 5,20" covers rows 11 to 20.
		int[] point = IsPoint(words) ? ReadNumbers(line, words, ',', 2) : [0, depth];
		bool high = depth > 1;
		if (!high && point[1] != depth)
			throw line.Error("a depth below 2 needs a point at the same y");
		return new Step
		{
			Texture = Seb.TEXID_HIDERECT,
			Part = new PixelRect(0, 0, 0, high ? depth : 1),
			X = point[0],
			Y = high ? point[1] - depth + 1 : depth,
		};
	}

	/// <summary>A line of depth from one point to another, and perhaps on to a third.</summary>
	private static Step ReadRidge(SourceLine line, Queue<string> words)
	{
		int[] from = ReadNumbers(line, words, ',', 2);
		int[] to = ReadNumbers(line, words, ',', 2);
		int[] end = IsPoint(words) ? ReadNumbers(line, words, ',', 2) : from;
		// Part holds two ways from the first point, not a place and a size: "ridge 0,10 16,2"
		// gives 16,-8 and then 0,0, since a missing third point falls back to the first.
		return new Step
		{
			Texture = Seb.TEXID_HIDELINE,
			Part = new PixelRect(to[0] - from[0], to[1] - from[1], end[0] - from[0], end[1] - from[1]),
			X = from[0],
			Y = from[1],
		};
	}

	/// <summary>Reads how something is drawn.</summary>
	private static Func<Step, Step> ReadChange(SourceLine line, Queue<string> words)
	{
		string word = words.Dequeue();
		switch (word)
		{
			case "flip":
				// Mirrors around the origin, not around the step's own middle: 10 wide at x -4
				// moves to -6, and a second flip brings it back.
				return step => step with { Flip = !step.Flip, X = -step.X - step.Part.Width };
			case "upside":
				return step => step with { Upside = !step.Upside, Y = -step.Y - step.Part.Height };
			case "centered":
				// This replaces the position, so shifts written before it are lost, and each part
				// of a cut cell is centered by itself.
				return step => step with { X = -step.Part.Width / 2, Y = -step.Part.Height / 2 };
			case "glide":
				return step => step with { Glide = true };
		}
		// A word that isn't in BLENDS gives the default pair, whose key is 0, and falls through to
		// the checks below.
		if (BLENDS.FirstOrDefault(blend => blend.Value == word).Key is not 0 and int blend)
		{
			int strength = ReadNumbers(line, words, ',', 1)[0];
			return strength is >= 0 and <= 255
				? step => step with { Blend = blend, Color = strength << 24 | step.Color & 0xFFFFFF }
				: throw line.Error($"{strength} isn't from 0 to 255");
		}
		if (word[0] == '#' && word.Length == 7
			&& int.TryParse(word.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int color))
			return step => step with { Color = step.Color & Graphics.BLACK | color };
		if (word[0] == 'x' && int.TryParse(word.AsSpan(1), out int frames) && frames > 0)
			return step => step with { Frames = frames };
		// Shifts add up, to the anchor's offset and to each other.
		if (word.Split(',') is [string left, string top] && int.TryParse(left, out int x) && int.TryParse(top, out int y))
			return step => step with { X = step.X + x, Y = step.Y + y };
		throw line.Error($"\"{word}\" says nothing about how to draw");
	}

	private static PixelRect ReadPart(SourceLine line, string text)
	{
		int[] numbers = ReadNumbers(line, new Queue<string>([text]), ',', 4);
		return new PixelRect(numbers[0], numbers[1], numbers[2], numbers[3]);
	}

	private static bool IsPoint(Queue<string> words) => words.TryPeek(out string? word) && word.Contains(',', StringComparison.Ordinal);

	private static string Next(SourceLine line, Queue<string> words) =>
		words.TryDequeue(out string? word) ? word : throw line.Error("the end of a step is missing");

	/// <param name="count">How many there must be; 0 for any number.</param>
	private static int[] ReadNumbers(SourceLine line, Queue<string> words, char separator, int count = 0)
	{
		// Each part is tried before any is parsed, so an empty part or a number too big for an int
		// gives the line's error.
		string word = Next(line, words);
		string[] parts = word.Split(separator);
		return parts.All(part => int.TryParse(part, out _)) && (count == 0 || parts.Length == count)
			? [.. parts.Select(int.Parse)]
			: throw line.Error($"\"{word}\" isn't {(count < 2 ? "a number" : $"{count} numbers with \"{separator}\" between them")}");
	}
}

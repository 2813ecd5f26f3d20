using System;
using System.Collections.Generic;
using System.Linq;

namespace Content.Sprites;

/// <summary>Reads the text from which a pack is made.</summary>
internal sealed partial class PackSource
{
	private const int MOST_FRAMES = 9999;

	// Pictures need the lists, and sprites the pictures, wherever they stand.
	private const int LISTS = 0;
	private const int PICTURES = 1;
	private const int SPRITES = 2;

	private readonly Art art_;
	private readonly StepReader steps_;
	private readonly List<ContentException> errors_ = [];

	/// <summary>Where pieces are looked for, and the number of the pack's picture that a sheet is.</summary>
	private readonly List<(string Sheet, int? Picture)> sheets_ = [];
	private readonly Dictionary<string, Grid> grids_ = [];

	/// <summary>The first picture of each grid.</summary>
	private readonly Dictionary<string, int> gridPictures_ = [];

	/// <summary>By the names that sources have for them.</summary>
	private readonly Dictionary<(string Name, Scale Scale), Cell> cells_ = [];
	private readonly List<Cell> newCells_ = [];
	private readonly SortedDictionary<int, PackPicture> pictures_ = [];
	private readonly SortedDictionary<int, Sprite> sprites_ = [];

	/// <summary>Numbers that a line wanted for another sprite.</summary>
	private readonly List<(SourceLine Line, int Number)> taken_ = [];
	private readonly HashSet<string> files_ = new(StringComparer.OrdinalIgnoreCase);
	private List<(string Name, string Word)> lists_ = [("img", "")];
	private string pictureOptions_ = "";

	/// <summary>That of the sprite that is being read.</summary>
	private Scale scale_ = Scale.One;

	private PackSource(Art art)
	{
		art_ = art;
		steps_ = new StepReader(FindCell);
	}

	/// <param name="Layers">Null when another sprite brings the file.</param>
	private sealed record Sprite(SourceLine Line, string Name, string File, string Options, Scale Scale, Layers? Layers);

	/// <summary>Fails with all that is wrong in the text.</summary>
	/// <param name="folder">Where the sheets are.</param>
	public static Pack Read(string file, string folder)
	{
		PackSource source = new(new Art(folder));
		ILookup<int, SourceLine[]> blocks = SourceLine.ReadBlocks(file).ToLookup(GetTurn);
		foreach (SourceLine[] block in blocks[LISTS].Concat(blocks[PICTURES]))
			source.Try(() => source.ReadBlock(block));
		// Whatever lacks its picture would only be wrong for that.
		source.End();
		foreach (SourceLine[] block in blocks[SPRITES])
			source.Try(() => source.ReadBlock(block));
		foreach ((SourceLine line, int number) in source.taken_)
		{
			int free = Enumerable.Range(number, int.MaxValue - number).First(other => !source.sprites_.ContainsKey(other));
			source.errors_.Add(line.Error($"there is a sprite {number} already; {free} is free"));
		}
		source.End();
		source.PlaceCells();
		Pack pack = source.Finish();
		source.End();
		return pack;
	}

	private static int GetTurn(SourceLine[] block) => block[0].Words[0] switch
	{
		"lists" => LISTS,
		"sprite" => SPRITES,
		_ => PICTURES,
	};

	/// <summary>Fails with what was wrong so far.</summary>
	private void End()
	{
		if (errors_.Count > 0)
			throw new ContentException(errors_);
	}

	/// <summary>Goes on with the rest of the text after an error.</summary>
	private void Try(Action action)
	{
		try
		{
			action();
		}
		catch (ContentException error)
		{
			errors_.Add(error);
		}
	}

	private void ReadBlock(SourceLine[] block)
	{
		int count = Lists.Count(block, "{}");
		for (int i = 0; i < count; i++)
		{
			SourceLine[] lines = [.. block.Select(line => Lists.Pick(line, "{}", i))];
			SourceLine head = lines[0];
			if (lines.Length > 1 && head.Words[0] != "sprite")
				throw lines[1].Error("only sprites have indented lines");
			switch (head.Words)
			{
				case ["art", .. string[] sheets]:
					ContentException.ForEach(sheets, sheet =>
					{
						FindSheets(head, sheet);
						sheets_.Add((sheet, null));
					});
					break;
				case ["lists", .. string[] lists]:
					lists_ = [.. lists.Select(list => list.Split('=') is [string name, string word]
						? (name, word)
						: throw head.Error($"\"{list}\" isn't a list and its word, as in \"img1=summer\""))];
					break;
				case ["pictures", .. string[] options]:
					pictureOptions_ = ReadOptions(head, options);
					break;
				case ["picture", string number, string sheet, .. string[] options]:
					AddPicture(head, ReadNumber(head, number), sheet, ReadOptions(head, options));
					break;
				case ["grid", string name, string size, string anchor, string columns, .. string[] _] when head.Words.Length > 5:
					ReadGrid(head, name, size, anchor, columns);
					break;
				case ["figure", string number, string grid, string who, .. string[] options]:
					AddFigure(head, ReadNumber(head, number), grid, who, ReadOptions(head, options));
					break;
				case ["sprite", string number, string name, .. string[] options]:
					AddSprite(lines, ReadNumber(head, number), name, options);
					break;
				default:
					throw head.Error($"\"{head.Words[0]}\" begins no line, or the line isn't whole");
			}
		}
	}

	private static int ReadNumber(SourceLine line, string number) =>
		int.TryParse(number, out int value) && value >= 0 ? value : throw line.Error($"\"{number}\" isn't a number");
}

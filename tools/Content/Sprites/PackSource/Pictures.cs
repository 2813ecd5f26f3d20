/*
 * Turns the picture, grid and figure lines of the text into numbered pictures, and the piece names
 * in sprite steps into cells. lists_, the sheets of a picture and the pieces of a cell share one
 * order, so index i stands for the same list in each. While sprites are read, FindCell leaves a
 * piece of a numbered picture in its place and puts others into newCells_. PlaceCells packs those
 * into new pictures, so it has to run after the last sprite is read and before Finish needs
 * numbers and places.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Host;
using zorva.vessa.ui;

namespace Content.Sprites;

internal sealed partial class PackSource
{
	private const int LARGEST_SIDE = 1024;

	[GeneratedRegex(@"^(bin|res|pt|bi|tri|24|565|32|4444|q[+-]\d+|@\d*|e?\d+x\d+)$")]
	private static partial Regex PictureOption { get; }

	/// <summary>
	/// Each option gets a comma in front, so "bin 64x64" becomes ",bin,64x64" and no options give
	/// an empty string. Scale.Find relies on that comma to recognise a size.
	/// </summary>
	private static string ReadOptions(SourceLine line, string[] options)
	{
		if (Array.Find(options, option => !PictureOption.IsMatch(option)) is { } unknown)
			throw line.Error($"\"{unknown}\" is no option of pictures");
		return string.Concat(options.Select(option => "," + option));
	}

	private void AddPicture(SourceLine line, int number, string sheet, string options)
	{
		AddPicture(line, number, new PackPicture(options, FindSheets(line, sheet)));
		sheets_.Add((sheet, number));
	}

	/// <summary>The sheet of each list.</summary>
	private (string Name, Sheet Sheet)[] FindSheets(SourceLine line, string sheet) =>
	[
		.. lists_.Select(list => (GetFile(sheet, list.Word), FindSheet(sheet, list.Word) ?? throw line.Error($"there is no sheet \"{sheet}\"")))
	];

	/// <summary>The sheet of a season. "halls-*" is the sheet "halls" wherever there is no other for it.</summary>
	private Sheet? FindSheet(string sheet, string word) =>
		art_.Find(sheet.Replace("*", word, StringComparison.Ordinal)) ?? art_.Find(sheet.Replace("-*", "", StringComparison.Ordinal));

	/// <summary>Begins with the word, so that the pack tells which pictures belong together.</summary>
	private static string GetFile(string sheet, string word) =>
		sheet.EndsWith("-*", StringComparison.Ordinal) ? $"{word}-{sheet[..^2]}" : sheet.Replace("*", word, StringComparison.Ordinal);

	private void AddPicture(SourceLine line, int number, PackPicture picture)
	{
		if (!pictures_.TryAdd(number, picture))
			throw line.Error($"there is a picture {number} already");
	}

	private void ReadGrid(SourceLine line, string name, string size, string anchor, string columns)
	{
		if (size.Split('x') is not [string w, string h] || !int.TryParse(w, out int width) || !int.TryParse(h, out int height)
			|| anchor.Split(',') is not [string x, string y] || !int.TryParse(x, out int anchorX) || !int.TryParse(y, out int anchorY)
			|| !int.TryParse(columns, out int count) || width < 1 || height < 1 || count < 1)
			throw line.Error("a grid needs its name, the size and the anchor of its cells, and a number of columns, as in \"body 20x26 9,25 4\"");
		string[] slots = [.. line.Words[5..].SelectMany(word => Lists.Expand(line with { Text = word }, "()")).Select(slot => slot.Text)];
		grids_[name] = new Grid(name, width, height, anchorX, anchorY, count, slots);
	}

	/// <summary>Puts a picture together from the pieces of somebody.</summary>
	private void AddFigure(SourceLine line, int number, string gridName, string who, string options)
	{
		// Picture lines are read in the order of the text, so the grid has to stand above its
		// figures.
		Grid grid = grids_.GetValueOrDefault(gridName) ?? throw line.Error($"there is no grid \"{gridName}\"");
		Sheet[] sheets = [.. lists_.Select(_ => new Sheet(new Picture(grid.Width, grid.Height)))];
		for (int slot = 0; slot < grid.Slots.Count; slot++)
		{
			string[] poses = grid.Slots[slot].Split('/');
			// In a slot "walk/stand" the poses are tried from left to right, so for "cat" it looks
			// for "cat-walk", then "cat-stand". The cell is named after the first pose in either
			// case, which is how FindSlot looks it up.
			Piece[] pieces = poses.Select(pose => Find(line, $"{who}-{pose}")?.Pieces).FirstOrDefault(found => found != null)
				?? throw line.Error($"no sheet has \"{who}-{poses[0]}\"");
			PixelRect place = grid.GetPlace(slot);
			for (int list = 0; list < sheets.Length; list++)
			{
				Piece piece = pieces[list];
				// Shifts the piece so that its anchor falls on that of the cell: anchors 9 and 7
				// give x = 2. A negative shift, or one past the far edge, would spill into the
				// neighbouring cells.
				int x = grid.AnchorX - piece.AnchorX;
				int y = grid.AnchorY - piece.AnchorY;
				if (x < 0 || y < 0 || x + piece.Place.Width > place.Width || y + piece.Place.Height > place.Height)
					throw line.Error($"{piece.Name} doesn't fit into the cells of \"{gridName}\"");
				Sheet.Copy(piece, sheets[list].Picture, place.X + x, place.Y + y);
				sheets[list].TryAdd($"{gridName}:{poses[0]}", place, grid.AnchorX, grid.AnchorY);
			}
		}
		AddPicture(line, number, new PackPicture(options, NameSheets(number, sheets)));
		gridPictures_.TryAdd(gridName, number);
	}

	/// <summary>Names the files of a picture that is made here.</summary>
	private (string, Sheet)[] NameSheets(int number, IReadOnlyList<Sheet> sheets) =>
		[.. sheets.Select((sheet, i) => (lists_[i].Word == "" ? $"{number}" : $"{lists_[i].Word}-{number}", sheet))];

	/// <summary>The cell of a piece. One that none of the pack's pictures has yet gets a place in a new one later.</summary>
	private Cell FindCell(SourceLine line, string name)
	{
		// The scale is part of the key because a cell belongs to one picture, and a picture has
		// one scale.
		if (cells_.TryGetValue((name, scale_), out Cell? cell))
			return cell;
		// The pattern doesn't match when Find returns null. Slots of grids come last, so a piece
		// of a sheet with the same name wins.
		if (Find(line, name) is var (pieces, picture))
			cell = picture is { } number ? GetCell(line, name, pieces, number) : AddCell(name, pieces);
		else
			cell = FindSlot(name) ?? throw line.Error($"no sheet has \"{name}\"");
		return cells_[(name, scale_)] = cell;
	}

	/// <summary>A piece of each list's sheet; and the number of the picture that the sheet is.</summary>
	private (Piece[] Pieces, int? Picture)? Find(SourceLine line, string name)
	{
		(string Sheet, int? Picture)[] owners = [.. sheets_.Where(entry => Find(line, entry.Sheet, name) != null).DistinctBy(entry => entry.Sheet)];
		// A thing and its shadow have one name.
		if (owners.Length > 1)
			owners = [.. owners.Where(entry => entry.Sheet != Sheet.SHADOWS)];
		if (owners is [var (sheet, number), .. var others])
			return others is [var (other, _), ..]
				? throw line.Error($"{sheet} and {other} both have \"{name}\"; \"{sheet}/{name}\" says which is meant")
				: (Find(line, sheet, name)!, number);
		// Reached only when no listed sheet has the whole name. A sheet that isn't in sheets_
		// yields the default entry, whose picture is null, so its piece is packed into a new
		// picture.
		return name.Split('/', 2) is [string named, string piece] && Find(line, named, piece) is { } pieces
			? (pieces, sheets_.Find(entry => entry.Sheet == named).Picture)
			: null;
	}

	/// <summary>Null when none of the lists has the piece.</summary>
	private Piece[]? Find(SourceLine line, string sheet, string name)
	{
		Piece?[] pieces = [.. lists_.Select(list => FindSheet(sheet, list.Word) is { } season
			? season.Find(name) ?? season.Find(name.Replace("*", list.Word, StringComparison.Ordinal))
			: null)];
		Piece[] found = [.. pieces.OfType<Piece>()];
		// Missing everywhere is no error here, as the caller may try something else; missing in
		// some lists is, because a cell needs a piece for each list.
		return found.Length == 0 ? null
			: found.Length == pieces.Length ? found
			: throw line.Error($"{sheet} has \"{name}\", but not for {lists_[Array.IndexOf(pieces, null)].Word}");
	}

	private Cell GetCell(SourceLine line, string name, Piece[] pieces, int picture)
	{
		Piece first = pieces[0];
		if (pictures_[picture].Scale != scale_)
			throw line.Error($"picture {picture} has scale {pictures_[picture].Scale}, and the sprite {scale_}");
		// The keys of a sprite hold one place for all lists, so a piece that lies elsewhere in one
		// sheet would show the wrong pixels there.
		return pieces.All(piece => piece.Place == first.Place && (piece.Sheet.Japanese?.Find(name) ?? piece).Place == first.Place)
			? new Cell(name, pieces, picture, first.Place, first.AnchorX, first.AnchorY)
			: throw line.Error($"{name} isn't in the same place in all sheets of picture {picture}");
	}

	private Cell AddCell(string name, Piece[] pieces)
	{
		// A source may name the same piece with and without its sheet.
		Cell? cell = newCells_.Find(other => other.Scale == scale_ && other.Pieces.SequenceEqual(pieces));
		if (cell == null)
			newCells_.Add(cell = new Cell(name, pieces, scale_));
		return cell;
	}

	/// <summary>A cell of a grid, in whichever picture is drawn with.</summary>
	private Cell? FindSlot(string name)
	{
		if (name.Split(':') is not [string gridName, string pose] || grids_.GetValueOrDefault(gridName) is not { } grid)
			return null;
		// Counts the slots before the match, so the result is its index, or Slots.Count when no
		// slot has the pose.
		int slot = grid.Slots.TakeWhile(slot => slot.Split('/')[0] != pose).Count();
		return slot < grid.Slots.Count
			? new Cell(name, [], gridPictures_.GetValueOrDefault(gridName), grid.GetPlace(slot), grid.AnchorX, grid.AnchorY)
			: null;
	}

	/// <summary>Puts the new cells into pictures, which get the lowest free numbers.</summary>
	private void PlaceCells()
	{
		List<Cell> waiting = [.. newCells_.OrderByDescending(cell => (cell.Place.Height, cell.Place.Width))];
		for (int number = 0; waiting.Count > 0; number++)
		{
			if (pictures_.ContainsKey(number))
				continue;
			// One picture has one scale, so cells of other scales wait for a later number.
			Scale scale = waiting[0].Scale;
			List<Cell> alike = [.. waiting.Where(cell => cell.Scale == scale)];
			(int width, int height) = GetSize(alike);
			// Placed once more because GetSize moves the cells with every size it tries; the
			// places of this call are the ones that count.
			List<Cell> placed = Place(alike, width, height);
			foreach (Cell cell in placed)
				cell.Picture = number;
			Sheet[] sheets =
			[
				.. lists_.Select((_, list) => PaintSheet(placed, cell => cell.Pieces[list], width, height,
					placed.Exists(cell => cell.JapanesePieces[list] != cell.Pieces[list])
						? PaintSheet(placed, cell => cell.JapanesePieces[list], width, height)
						: null))
			];
			pictures_.Add(number, new PackPicture(pictureOptions_ + scale.ToOption(width, height), NameSheets(number, sheets)));
			waiting.RemoveAll(placed.Contains);
		}
	}

	private static Sheet PaintSheet(List<Cell> cells, Func<Cell, Piece> choose, int width, int height, Sheet? japanese = null)
	{
		Sheet sheet = new(new Picture(width, height)) { Japanese = japanese };
		foreach (Cell cell in cells)
		{
			cell.Paint(sheet.Picture, choose(cell));
			sheet.TryAdd(cell.Name, cell.Place, cell.AnchorX, cell.AnchorY);
		}
		return sheet;
	}

	/// <summary>The smallest size that holds all cells, or the largest that there is.</summary>
	private static (int Width, int Height) GetSize(List<Cell> cells)
	{
		// Sides are multiples of Under, so ToOption comes out whole: 32 at 3/2 gives 48. The list
		// must not be empty.
		int unit = cells[0].Scale.Under;
		(int width, int height) = (16 * unit, 16 * unit);
		// Grows by turns, 16x16, 32x16, 32x32, 64x32, until all fit or both sides have reached the
		// limit.
		while ((width < LARGEST_SIDE || height < LARGEST_SIDE) && Place(cells, width, height).Count < cells.Count)
			(width, height) = width <= height ? (width * 2, height) : (width, height * 2);
		return (width, height);
	}

	/// <summary>Each gets a place that comes out whole at its scale.</summary>
	/// <returns>The cells that found one.</returns>
	private static List<Cell> Place(List<Cell> cells, int width, int height)
	{
		int unit = cells[0].Scale.Under;
		// The map counts in blocks of Under pixels. At 3/2 places are thus even, and Scale.Apply
		// turns 4 into 6, where 5 would fail.
		AtlasMap map = new(width / unit, height / unit);
		List<Cell> placed = [];
		foreach (Cell cell in cells)
		{
			// Rounded up to whole blocks: 7 pixels at Under 2 take 4 blocks. After a miss the loop
			// goes on, because a smaller cell may still fit.
			if (map.Pack((cell.Place.Width + unit - 1) / unit, (cell.Place.Height + unit - 1) / unit) is not { } place)
				continue;
			cell.Place = cell.Place with { X = place.X * unit, Y = place.Y * unit };
			placed.Add(cell);
		}
		return placed;
	}
}

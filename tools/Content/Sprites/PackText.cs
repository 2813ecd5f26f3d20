/*
 * Turns a finished pack back into the text that PackSource reads, and saves each sheet as an image
 * with a table. The private Write appends lists, pictures and sprites to text_ in that order, so
 * an instance serves for one run. For a sprite, WriteLayers takes the keys back to pixels of the
 * art, ToStep finds the named piece that a key shows, and Write(Step) words it, leaving out a
 * duration of 1 and a place of 0,0.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Host;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>Writes the text from which a pack can be made again, and its pictures as sheets beside it.</summary>
internal sealed class PackText
{
	private readonly Pack pack_;
	private readonly StringBuilder text_ = new();

	private PackText(Pack pack) => pack_ = pack;

	/// <param name="folder">Where the text and the sheets go.</param>
	/// <param name="name">Of the text.</param>
	public static void Write(Pack pack, string folder, string name)
	{
		// Made before anything is written, so a sprite whose part has no name fails without
		// leaving files behind.
		string text = new PackText(pack).Write();
		Directory.CreateDirectory(folder);
		foreach ((string sheet, Sheet content) in pack.Pictures.Values.SelectMany(picture => picture.Sheets))
		{
			Write(sheet, content);
			if (content.Japanese != null)
				Write(sheet + Art.JAPANESE, content.Japanese);
		}
		File.WriteAllText(Path.Join(folder, name), text);

		void Write(string sheet, Sheet content)
		{
			File.WriteAllBytes(Path.Join(folder, sheet + ".png"), content.File);
			File.WriteAllText(Path.Join(folder, sheet + ".tsv"), content.ToTable());
		}
	}

	private string Write()
	{
		if (pack_.Lists.Count > 1)
			text_.Append($"lists {string.Join(' ', pack_.Lists.Select(list => $"{list.Name}={list.Word}"))}\n");
		foreach ((int number, PackPicture picture) in pack_.Pictures)
			text_.Append($"picture {number} {GetSheetName(picture)}{picture.Options.Replace(',', ' ')}\n");
		foreach ((int number, PackSprite sprite) in pack_.Sprites)
		{
			text_.Append($"\nsprite {number} {sprite.Name}{(sprite.Data == null ? " = " + sprite.File : "")}");
			// Takes back what ReadSpriteOptions wrote: ",u,c5" becomes " flip cache 5".
			foreach (string option in SourceLine.Split(sprite.Options.Replace(',', ' ')))
				text_.Append(option switch { "u" => " flip", "v" => " upside", _ => " cache " + option[1..] });
			Scale scale = GetScale(sprite);
			text_.Append(scale == Scale.One ? "\n" : $" scale {scale}\n");
			if (sprite.Data != null)
				WriteLayers(sprite.Data, scale);
		}
		return text_.ToString();
	}

	/// <summary>That of the pictures that a sprite shows.</summary>
	private Scale GetScale(PackSprite sprite) => sprite.Data?.Layers.SelectMany(keys => keys)
		.Select(key => pack_.Pictures.GetValueOrDefault(key[Seb.SP_TEX_ID])?.Scale).FirstOrDefault(scale => scale != null)
		?? Scale.One;

	/// <summary>The sheet of a picture, with "*" for what is different in each list.</summary>
	private string GetSheetName(PackPicture picture)
	{
		// With the words "winter" and "summer", the sheets "winter-halls" and "summer-halls" give
		// "*-halls". Only the length of the first word is cut off, so the name has to begin with
		// it.
		string name = picture.Sheets[0].Name;
		return picture.Sheets.All(sheet => sheet.Name == name) ? name : "*" + name[pack_.Lists[0].Word.Length..];
	}

	private void WriteLayers(SebData data, Scale scale)
	{
		// Undone first, as ToStep compares the keys with places in the sheets, which are in pixels
		// of the art.
		List<Step>[] layers = [.. data.Layers.Select(keys => Timeline.ToSteps(scale.Undo(keys), ToStep))];
		// The last step of a layer lasts as long as the sprite, so it needs no length unless no other layer tells that.
		int known = layers.Max(steps => (int?)steps.SkipLast(1).Sum(step => step.Frames) + 1) ?? 1;
		// With 10 frames and layers of 4+6 and 10, known is 5, so the layer with the most steps
		// keeps its full length and the other one is cut to 1.
		List<Step>? telling = known == data.MaxFrame ? null : layers.MaxBy(steps => steps.Count);
		foreach (List<Step> steps in layers)
		{
			// A layer that stops early gets an empty step, or its last one would last until the
			// sprite ends.
			int end = steps.Sum(step => step.Frames);
			if (end < data.MaxFrame)
				steps.Add(Step.Nothing with { Frames = data.MaxFrame - end });
			if (steps != telling)
				steps[^1] = steps[^1] with { Frames = 1 };
			WriteLine(steps);
		}
		if (data.PixelRects == null)
			return;
		IEnumerable<string> areas = data.PixelRects.Select((Rect rect) => $"{rect.X},{rect.Y} {rect.Width}x{rect.Height}");
		text_.Append($"\tarea {string.Join(" | ", areas)}\n");
	}

	/// <summary>Writes a layer, and goes on in another line where one gets long.</summary>
	private void WriteLine(List<Step> steps)
	{
		const int LONG = 100;
		int start = text_.Length;
		text_.Append('\t');
		for (int i = 0; i < steps.Count; i++)
		{
			// The "|" at the end tells ReadLayers to go on in the next line. The length is checked
			// before a step is added, so a line can pass LONG by one step.
			if (i > 0 && text_.Length - start > LONG)
			{
				text_.Append(" |\n\t\t");
				start = text_.Length;
			}
			else if (i > 0)
				text_.Append(" | ");
			text_.Append(Write(steps[i]));
		}
		text_.Append('\n');
	}

	private Step ToStep(int[] key)
	{
		// Negative numbers are no pictures, so their part stays as the key has it. That of a piece
		// is counted from the piece's corner: 50 in a piece at 48 gives 2.
		Cell? cell = key[Seb.SP_TEX_ID] >= 0 ? FindCell(key) : null;
		return new Step
		{
			Cell = cell,
			Texture = key[Seb.SP_TEX_ID],
			Part = new PixelRect(
				key[Seb.SP_U] - (cell?.Place.X ?? 0), key[Seb.SP_V] - (cell?.Place.Y ?? 0), key[Seb.SP_W], key[Seb.SP_H]),
			X = key[Seb.SP_TRANS_X],
			Y = key[Seb.SP_TRANS_Y],
			Flip = key[Seb.SP_REVERS_U] != 0,
			Upside = key[Seb.SP_REVERS_V] != 0,
			Blend = key[Seb.SP_BLEND],
			Color = key[Seb.SP_COLOR],
		};
	}

	/// <summary>The smallest piece of a picture that has all that a key shows.</summary>
	private Cell FindCell(int[] key)
	{
		int number = key[Seb.SP_TEX_ID];
		Sheet? sheet = pack_.Pictures.GetValueOrDefault(number)?.Sheets[0].Sheet;
		Piece piece = sheet?.Pieces
			.Where(piece => piece.Place.X <= key[Seb.SP_U] && key[Seb.SP_U] + key[Seb.SP_W] <= piece.Place.X + piece.Place.Width
				&& piece.Place.Y <= key[Seb.SP_V] && key[Seb.SP_V] + key[Seb.SP_H] <= piece.Place.Y + piece.Place.Height)
			.MinBy(piece => piece.Place.Width * piece.Place.Height)
			?? throw new ContentException($"picture {number}", "a sprite shows a part of it that isn't there, or has no name");
		// A name that several pictures have gets its sheet in front, a form that PackSource.Find
		// understands.
		bool isClear = pack_.Pictures.Values.Count(picture => picture.Sheets[0].Sheet.Find(piece.Name) != null) == 1;
		string name = isClear ? piece.Name : $"{GetSheetName(pack_.Pictures[number])}/{piece.Name}";
		return new Cell(name, [], number, piece.Place, piece.AnchorX, piece.AnchorY);
	}

	private static string Write(Step step)
	{
		PixelRect part = step.Part;
		// The upper 8 bits of the color are left out here and appear only as the number behind a
		// blend word.
		string color = step.Color == Graphics.BLACK ? "" : $" #{step.Color & 0xFFFFFF:X6}";
		// The case for a height of 1 has to come before the general one. With X 10, Y 20 and a
		// part of 8x6 the latter gives "depth 6 14,25".
		string content = step switch
		{
			{ Cell: { } cell } => WritePiece(step, cell),
			{ Texture: Seb.TEXID_FRECT } => $"fill {part.Width}x{part.Height}{color}{WritePlace(step.X, step.Y)}",
			{ Texture: Seb.TEXID_RECT } => $"box {part.Width}x{part.Height}{color}{WritePlace(step.X, step.Y)}",
			{ Texture: Seb.TEXID_LINE } => $"line {part.Width},{part.Height}{color}{WritePlace(step.X, step.Y)}",
			{ Texture: Seb.TEXID_HIDERECT } when part.Height == 1 => $"depth {step.Y} {step.X + part.Width / 2},{step.Y}",
			{ Texture: Seb.TEXID_HIDERECT } => $"depth {part.Height} {step.X + part.Width / 2},{step.Y + part.Height - 1}",
			{ Texture: Seb.TEXID_HIDELINE } => $"ridge {step.X},{step.Y} {step.X + part.X},{step.Y + part.Y} {step.X + part.Width},{step.Y + part.Height}",
			_ => "-" + WritePlace(step.X, step.Y),
		};
		string blend = StepReader.BLENDS.TryGetValue(step.Blend, out string? word) ? $" {word} {step.Color >>> 24}" : "";
		return content + blend + (step.Frames > 1 ? $" x{step.Frames}" : "") + (step.Glide ? " glide" : "");
	}

	private static string WritePiece(Step step, Cell cell)
	{
		PixelRect part = step.Part;
		// Comparing sizes is enough, because FindCell returns a piece that contains the part.
		bool whole = (part.Width, part.Height) == (cell.Place.Width, cell.Place.Height);
		int x = part.X - cell.AnchorX;
		int y = part.Y - cell.AnchorY;
		// Mirroring moves the anchor: with anchor 9 and a width of 20, x goes from -9 to -11, so a
		// key at 89 is written as 100.
		if (step.Flip)
			x = -x - part.Width;
		if (step.Upside)
			y = -y - part.Height;
		return cell.Name + (whole ? "" : $"[{part.X},{part.Y},{part.Width},{part.Height}]")
			+ (step.Flip ? " flip" : "") + (step.Upside ? " upside" : "") + WritePlace(step.X - x, step.Y - y);
	}

	private static string WritePlace(int x, int y) => (x, y) == (0, 0) ? "" : $" {x},{y}";
}

/*
 * Reads sprite blocks in one pass and makes their keys in a second one. AddSprite parses the head
 * line and the layers while the text is read, and steps_ looks up pieces through FindCell. Keys
 * need the picture numbers and places that PlaceCells gives to new cells, so Finish may only run
 * after it. A sprite that shares another's file has null Layers, and CreateData checks that file
 * when files_ is complete, so the two may stand in either order.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Content.Sprites;

internal sealed partial class PackSource
{
	[GeneratedRegex(@"^[A-Za-z0-9_-]+$")]
	private static partial Regex SpriteName { get; }

	/// <summary>A layer's number in front of its steps.</summary>
	[GeneratedRegex(@"^\s*(\d+):(?=\s)")]
	private static partial Regex LayerNumber { get; }

	private void AddSprite(SourceLine[] lines, int number, string name, string[] options)
	{
		SourceLine head = lines[0];
		if (!SpriteName.IsMatch(name))
			throw head.Error($"\"{name}\" is no name for a sprite: letters, digits, \"-\" and \"_\" are");
		(string? other, string listOptions, scale_) = ReadSpriteOptions(head, options);
		if (other != null && lines.Length > 1)
			throw lines[1].Error($"{name} is the same as {other} and has no layers of its own");
		if (other == null && lines.Length == 1)
			throw head.Error($"{name} needs a layer; \"-\" shows nothing");
		// scale_ has to be set before ReadLayers, because FindCell reads it when a step names a
		// piece.
		Sprite sprite = new(head, name, other ?? name, listOptions, scale_, other == null ? ReadLayers(lines[1..]) : null);
		// A number used twice isn't thrown here: Read reports it after the last sprite, when it
		// can tell which number is free.
		if (!sprites_.TryAdd(number, sprite))
			taken_.Add((head, number));
		else if (other == null && !files_.Add(name))
			throw head.Error($"there is a sprite {name} already");
	}

	private static (string? Same, string Options, Scale Scale) ReadSpriteOptions(SourceLine line, string[] words)
	{
		string? same = null;
		string options = "";
		Scale scale = Scale.One;
		for (int i = 0; i < words.Length; i++)
		{
			// A word that takes a value moves i past it, and one without its value ends in the
			// error. "flip cache 5" gives ",u,c5".
			switch (words[i])
			{
				case "=" when i + 1 < words.Length:
					same = words[++i];
					break;
				case "flip":
					options += ",u";
					break;
				case "upside":
					options += ",v";
					break;
				case "scale" when i + 1 < words.Length && Scale.Parse(words[i + 1]) is { } found:
					scale = found;
					i++;
					break;
				case "cache" when i + 1 < words.Length:
					options += ",c" + ReadNumber(line, words[++i]);
					break;
				default:
					throw line.Error($"\"{words[i]}\" is no option of sprites");
			}
		}
		return (same, options, scale);
	}

	/// <summary>
	/// In a line the steps follow each other in time. Below a line "frame" they lie on top of one another, and all of them make up
	/// that frame.
	/// </summary>
	private Layers ReadLayers(SourceLine[] lines)
	{
		Layers layers = new();
		List<Step> begun = [];
		int? layer = null;
		foreach (SourceLine line in lines)
		{
			if (line.Words is ["frame", .. string[] duration])
			{
				layers.BeginFrame(ReadDuration(line, duration));
				continue;
			}
			Match number = LayerNumber.Match(line.Text);
			SourceLine text = line with { Text = line.Text[number.Length..] };
			if (text.Words is ["area", .. string[] _])
			{
				layers.Areas.AddRange(ReadAreas(text));
				continue;
			}
			// A continued line without a number keeps that of the line before.
			layer = number.Success ? int.Parse(number.Groups[1].Value) : layer;
			// A line that ends with "|" goes on in the next one.
			bool more = text.Text.EndsWith('|') && line != lines[^1];
			begun.AddRange(steps_.Read(more ? text with { Text = text.Text[..^1] } : text));
			if (more)
				continue;
			layers.Add(begun, layer);
			// Not cleared but replaced, so the list just handed to layers stays as it is.
			begun = [];
			layer = null;
		}
		layers.End();
		return layers;
	}

	private static int ReadDuration(SourceLine line, string[] words) => words switch
	{
		[] => 1,
		[['x', .. string frames]] when int.TryParse(frames, out int count) && count > 0 => count,
		_ => throw line.Error("a frame may have its duration behind it, as in \"frame x3\""),
	};

	/// <summary>Rectangles for layouts and touches, one for each frame.</summary>
	private static IEnumerable<Rect> ReadAreas(SourceLine line)
	{
		string text = line.Text.Trim()["area".Length..];
		foreach (string area in text.Split('|'))
		{
			// "-8,-20 16x20" splits into -8, -20, 16 and 20; the three separators count alike.
			string[] numbers = area.Split([' ', ',', 'x'], StringSplitOptions.RemoveEmptyEntries);
			if (numbers.Length != 4 || !numbers.All(number => int.TryParse(number, out _)))
				throw line.Error($"\"{area.Trim()}\" isn't an area, as in \"-8,-20 16x20\"");
			int[] values = [.. numbers.Select(int.Parse)];
			yield return new Rect(values[0], values[1], values[2], values[3]);
		}
	}

	/// <summary>Makes the files, now that all pieces have their places.</summary>
	private Pack Finish()
	{
		SortedDictionary<int, PackSprite> sprites = [];
		// An error drops only this sprite and the rest are still checked; Read calls End
		// afterwards, so an incomplete pack isn't returned.
		foreach ((int number, Sprite sprite) in sprites_)
			Try(() => sprites.Add(number, new PackSprite(sprite.Name, sprite.File, sprite.Options, CreateData(sprite))));
		return new Pack(lists_, pictures_, sprites);
	}

	private SebData? CreateData(Sprite sprite)
	{
		if (sprite.Layers == null)
			return files_.Contains(sprite.File) ? null : throw sprite.Line.Error($"there is no sprite {sprite.File}");
		int frames = sprite.Layers.Frames;
		// A glide leads over to the next step, so the last one can't have it.
		if (sprite.Layers.Steps.Any(steps => steps[^1].Glide))
			throw sprite.Line.Error($"a layer of {sprite.File} ends with a glide, and nothing follows");
		if (frames > MOST_FRAMES)
			throw sprite.Line.Error($"{frames} frames are too many; {MOST_FRAMES} are possible");
		// From pixels of the art to those of the code. At 3/2 a length of 4 becomes 6, while 5 has
		// no whole result and makes Apply return null.
		int[][][] keys =
		[
			.. sprite.Layers.Steps.Select(steps => sprite.Scale.Apply(Timeline.ToKeys(steps, frames))
				?? throw sprite.Line.Error($"sizes and places in {sprite.File} must be multiples of {sprite.Scale.Under}"))
		];
		// The fields before the color must fit into 16 bits: 40000 would turn into -25536.
		if (keys.Any(layer => layer.Any(key => key[..Seb.SP_COLOR].Any(value => value != (short)value))))
			throw sprite.Line.Error($"something in {sprite.File} lies too far away");
		return new SebData(frames, keys, sprite.Layers.Areas.Count == 0 ? null : [.. sprite.Layers.Areas]);
	}
}

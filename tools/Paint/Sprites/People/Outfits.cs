/*
 * Fills a sheet with hats and bags in ten cloths, each as a sprite of its own that can be laid
 * over a person. The pictures come from Person's layers, or from SATCHEL set in a layer of that
 * size, so they already sit where they are worn. Wear then gives them their common anchor. Names
 * run from kind through cloth to side, as in cap-red-front.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Hats and bags by themselves, where they are on somebody who stands.</summary>
internal static class Outfits
{
	/// <summary>
	/// The names become part of the sprite names, so renaming one renames its sprites.
	/// </summary>
	private static readonly (string Name, Tones Cloth)[] CLOTHS =
	[
		("red", Cloth.Red), ("orange", Cloth.Orange), ("yellow", Cloth.Yellow), ("khaki", Cloth.Khaki), ("green", Cloth.Green),
		("teal", Cloth.Teal), ("blue", Cloth.Blue), ("violet", Cloth.Violet), ("pink", Cloth.Pink), ("cream", Cloth.Cream),
	];

	private const string SATCHEL =
		"""
		.......oo....
		.....oon.....
		...oon.......
		.oonoo.......
		obbbbno......
		oBBBBno......
		obbybno......
		obbbbno......
		.ooooo.......
		""";

	public static void FillHats(Sheet sheet)
	{
		foreach (Headgear headgear in Enum.GetValues<Headgear>())
			foreach (var (name, cloth) in CLOTHS)
				if (headgear != Headgear.None)
				{
					// PaintHat reads only these two properties, so the rest can keep its defaults.
					Person person = new() { Headgear = headgear, HatCloth = cloth };
					sheet.Add($"{headgear}-{name}-front".ToLowerInvariant(), Wear(person.PaintHat()));
					sheet.Add($"{headgear}-{name}-behind".ToLowerInvariant(), Wear(person.PaintHat(fromBehind: true)));
				}
	}

	public static void FillBags(Sheet sheet)
	{
		foreach (var (name, cloth) in CLOTHS)
		{
			Picture front = Person.PaintBag(cloth, fromBehind: false);
			Picture behind = Person.PaintBag(cloth, fromBehind: true);
			sheet.Add($"pack-{name}-front", Wear(front));
			sheet.Add($"pack-{name}-behind", Wear(behind));
			// The mat starts at the column where PaintBag puts the pack: 12 from the front, 3 from
			// behind.
			sheet.Add($"trek-{name}-front", Wear(AddMat(front, 12, 5)));
			sheet.Add($"trek-{name}-behind", Wear(AddMat(behind, 3, 11)));
			Picture satchel = new(SATCHEL, "obBny", Plum, cloth.Base, cloth.Light, cloth.Dark, Yellow);
			Picture layer = new(front.Width, front.Height);
			layer.Paste(satchel, 2, 14);
			sheet.Add($"satchel-{name}-front", Wear(layer));
			sheet.Add($"satchel-{name}-behind", Wear(layer));
		}
	}

	/// <summary>A sleeping mat under a pack.</summary>
	private static Picture AddMat(Picture pack, int x, int width)
	{
		// Works on a copy, so the pack that was passed in stays without a mat. The mat's first
		// row, 22, covers the last row of the pack.
		Picture layer = new(pack.Width, pack.Height);
		layer.Paste(pack, 0, 0);
		layer.Rounded(x, 22, width, 4, 1, Plum);
		layer.Rect(x + 1, 23, width - 2, 2, Earth2);
		layer.Row(x + 1, 23, width - 2, Earth3);
		return layer;
	}

	private static Sprite Wear(Picture layer)
	{
		// 8 and 26 repeat the anchor in Person.Paint and have to follow it if it moves.
		Sprite sprite = new(layer.Width, layer.Height, (8, 26 + Figure.LIFT));
		sprite.Paste(layer, 0, 0);
		return sprite;
	}
}

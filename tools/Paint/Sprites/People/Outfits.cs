using System;

namespace Paint;

/// <summary>Hats and bags by themselves, where they are on somebody who stands.</summary>
internal static class Outfits
{
	private static readonly (string Name, Tones Cloth)[] CLOTHS =
	[
		("red", Cloth.Red), ("orange", Cloth.Orange), ("yellow", Cloth.Yellow), ("khaki", Cloth.Khaki), ("green", Cloth.Green),
		("teal", Cloth.Teal), ("blue", Cloth.Blue), ("violet", Cloth.Violet), ("pink", Cloth.Pink), ("cream", Cloth.Cream),
	];

	public static void FillHats(Sheet sheet)
	{
		foreach (Headgear headgear in Enum.GetValues<Headgear>())
			foreach (var (name, cloth) in CLOTHS)
				if (headgear != Headgear.None)
					sheet.Add($"{headgear}-{name}-front".ToLowerInvariant(), Wear(new Person { Headgear = headgear, HatCloth = cloth }.PaintHat()));
	}

	public static void FillBags(Sheet sheet)
	{
		foreach (var (name, cloth) in CLOTHS)
		{
			sheet.Add($"pack-{name}-front", Wear(Person.PaintBag(cloth, fromBehind: false)));
			sheet.Add($"pack-{name}-behind", Wear(Person.PaintBag(cloth, fromBehind: true)));
		}
	}

	private static Sprite Wear(Picture layer)
	{
		Sprite sprite = new(layer.Width, layer.Height, (8, 26));
		sprite.Paste(layer, 0, 0);
		return sprite;
	}
}

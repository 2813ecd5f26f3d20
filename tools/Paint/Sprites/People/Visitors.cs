using System;

namespace Paint;

/// <summary>
/// All whom the game can send to the camp, without hats and bags: it draws those over them. People 0 to 31 are grown up,
/// 32 to 47 are children.
/// </summary>
internal static class Visitors
{
	private const int GROWN_UP = 32;
	private const int ALL = 48;

	private static readonly HairStyle[] STYLES = [HairStyle.Short, HairStyle.Bob, HairStyle.Short, HairStyle.Ponytail];

	private static readonly Tones[] HAIR =
		[HairColour.Brown, HairColour.Black, HairColour.Chestnut, HairColour.Red, HairColour.Blond];

	private static readonly Skin[] SKINS = [Skin.Light, Skin.Light, Skin.Tanned, Skin.Light, Skin.Dark, Skin.Tanned, Skin.Light];

	private static readonly Tones[] TOPS =
	[
		Cloth.Red, Cloth.Teal, Cloth.Yellow, Cloth.Blue, Cloth.Cream, Cloth.Orange, Cloth.Green, Cloth.Violet, Cloth.Pink,
		Cloth.Khaki, Cloth.Navy,
	];

	private static readonly Tones[] BOTTOMS = [Cloth.Navy, Cloth.Khaki, Cloth.Blue, Cloth.Cream, Cloth.Red, Cloth.Teal];

	public static void Fill(Sheet sheet)
	{
		for (int number = 0; number < ALL; number++)
		{
			sheet.EndRow();
			Person person = Get(number);
			foreach (bool fromBehind in (bool[])[false, true])
				foreach (Pose pose in Enum.GetValues<Pose>())
					if (!person.IsChild || pose <= Pose.OtherStep)
						sheet.Add($"{number:00}-{(fromBehind ? "behind" : "front")}-{pose}".ToLowerInvariant(),
							person.Paint(pose, fromBehind));
		}
	}

	public static Person Get(int number) => new()
	{
		Style = STYLES[number % STYLES.Length],
		Hair = HAIR[number * 3 % HAIR.Length],
		Skin = SKINS[number % SKINS.Length],
		Top = TOPS[number % TOPS.Length],
		Bottom = BOTTOMS[(number + number / 6) % BOTTOMS.Length],
		IsChild = number >= GROWN_UP,
	};
}

/*
 * Holds the table of animals and paints them all onto a sheet. Each entry binds a name to the
 * Paint method of its own Beast or Bird; both take a pose and a view and return a Sprite, so Fill
 * needn't know which kind it has. Fill goes through the table from top to bottom, so an entry put
 * in between moves those after it.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>The animals that live about the camp, in the order of their numbers.</summary>
internal static class Zoo
{
	/// <summary>
	/// Static fields are set in the order of the text, and ANIMALS reads these tones while it is
	/// being set. They must stay above it, or it would get their default values.
	/// </summary>
	private static readonly Tones Grey = new(Stone2, Stone3, Stone4);
	private static readonly Tones Brown = new(Wood2, Wood3, Wood4);
	private static readonly Tones DarkBrown = new(Wood1, Wood2, Wood3);
	private static readonly Tones Snow = new(Stone3, Stone4, White);
	private static readonly Tones Black = new(Ink, Stone1, Stone2);

	/// <summary>
	/// The names become part of the sprites' names in Fill, so two equal ones would give the same
	/// names twice. A delegate doesn't keep the default of fromBehind, so both arguments must be
	/// passed.
	/// </summary>
	private static readonly (string Name, Func<AnimalPose, bool, Sprite> Paint)[] ANIMALS =
	[
		("dog", new Beast(HairColour.Blond, White, 15, 7, 4, 11) { Ears = Ears.Hanging, Tail = Tail.Curl }.Paint),
		("cat", new Beast(Cloth.Orange, White, 13, 6, 3, 11) { Ears = Ears.Pointed, Tail = Tail.Curl }.Paint),
		("horse", new Beast(Brown, Earth3, 27, 12, 9, 11) { Ears = Ears.Pointed, Tail = Tail.Hair, Neck = 8, Muzzle = 3, Mane = Wood1, Socks = White }.Paint),
		("rabbit", new Beast(Snow, White, 10, 7, 2, 10) { Ears = Ears.Long, Tail = Tail.Puff }.Paint),
		("squirrel", new Beast(HairColour.Chestnut, Cream, 8, 6, 2, 9) { Ears = Ears.Round, Tail = Tail.Bushy }.Paint),
		("fox", new Beast(Cloth.Orange, White, 15, 6, 4, 11) { Ears = Ears.Pointed, Tail = Tail.Bushy, Socks = Wood1 }.Paint),
		("raccoon", new Beast(Grey, White, 14, 8, 3, 12) { Ears = Ears.Round, Tail = Tail.Ringed, Mask = Stone1, Socks = Stone1 }.Paint),
		("deer", new Beast(Brown, Cream, 18, 9, 8, 10) { Ears = Ears.Antlers, Tail = Tail.Puff, Neck = 6, Muzzle = 1, IsSpotted = true }.Paint),
		("boar", new Beast(DarkBrown, Wood4, 19, 11, 3, 12) { Muzzle = 1, Ears = Ears.Pointed, Tail = Tail.Tufted, HasTusks = true, Mane = Wood1 }.Paint),
		("bear", new Beast(DarkBrown, Wood4, 22, 14, 4, 15) { Ears = Ears.Round, Tail = Tail.None }.Paint),
		("sheep", new Beast(Snow, Earth3, 18, 11, 3, 10) { Ears = Ears.Hanging, Tail = Tail.Puff, IsWoolly = true, Face = Earth3, Socks = Stone1 }.Paint),
		("goat", new Beast(Snow, Cream, 16, 8, 5, 10) { Muzzle = 1, Ears = Ears.Horns, Tail = Tail.Puff, Neck = 3 }.Paint),
		("monkey", new Beast(Brown, Skin1, 11, 8, 3, 12) { Ears = Ears.Round, Tail = Tail.Thin, Face = Skin1, Seat = Pink1 }.Paint),
		("hedgehog", new Beast(HairColour.Blond, Cream, 11, 7, 1, 8) { Ears = Ears.Round, Spines = DarkBrown }.Paint),
		("duck", new Bird(Snow, White, 12) { Beak = Orange }.Paint),
		("sparrow", new Bird(Brown, Cream, 9) { Beak = Wood1, Cap = Wood2 }.Paint),
		("bluebird", new Bird(Cloth.Blue, White, 9) { Beak = Wood1 }.Paint),
		("owl", new Bird(Brown, Earth3, 13) { HasBigEyes = true, Leg = 1 }.Paint),
		("heron", new Bird(Snow, White, 13) { Neck = 9, Leg = 8, Beak = Yellow, Cap = Stone1 }.Paint),
		("crow", new Bird(Black, Stone1, 11) { Beak = Ink }.Paint),
	];

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, paint) in ANIMALS)
		{
			sheet.EndRow();
			foreach (bool fromBehind in (bool[])[false, true])
				foreach (AnimalPose pose in Enum.GetValues<AnimalPose>())
					sheet.AddGrounded($"{name}-{(fromBehind ? "behind" : "front")}-{pose}".ToLowerInvariant(), paint(pose, fromBehind));
		}
	}
}

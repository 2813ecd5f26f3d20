using static Paint.Colour;

namespace Paint;

/// <summary>Who helps the player, and those who stand in for others.</summary>
internal static class Staff
{
	private static readonly Tones BARE_WOOD = new(Wood3, Wood4, Wood5);
	private static readonly Tones UNKNOWN = new(Stone1, Stone1, Stone2);

	public static readonly Person Secretary = new()
	{
		Style = HairStyle.Ponytail,
		Hair = HairColour.Chestnut,
		Headgear = Headgear.Cap,
		HatCloth = Cloth.Teal,
		Top = Cloth.Teal,
		Bottom = Cloth.Khaki,
	};

	public static readonly Person Helper = new()
	{
		Hair = HairColour.Black,
		Skin = Skin.Tanned,
		Headgear = Headgear.Cap,
		HatCloth = Cloth.Yellow,
		Top = Cloth.Yellow,
		Bottom = Cloth.Khaki,
	};

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, person) in ((string, Person)[])[("secretary", Secretary), ("helper", Helper)])
			foreach (Pose pose in (Pose[])[Pose.Stand, Pose.Step, Pose.OtherStep, Pose.Wave, Pose.Clap])
				sheet.Add($"{name}-{pose}".ToLowerInvariant(), person.Paint(pose));
		// It shows hats and bags as they are on somebody who looks to the right.
		sheet.Add("mannequin", Blank(BARE_WOOD).Mirrored());
		sheet.Add("unknown", Blank(UNKNOWN));
	}

	/// <summary>Somebody without a face, all of one stuff.</summary>
	private static Sprite Blank(Tones stuff)
	{
		Person person = new()
		{
			Style = HairStyle.Bald,
			Hair = stuff,
			Skin = new Skin(stuff.Base, stuff.Dark, stuff.Base),
			Top = stuff,
			Bottom = stuff,
		};
		Sprite blank = person.Paint();
		foreach (var (x, y, colour) in blank.Pixels())
			if (colour is Ink or White or Wood2)
				blank[x, y] = stuff.Base;
		return blank;
	}
}

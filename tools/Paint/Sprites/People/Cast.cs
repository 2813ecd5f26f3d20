/*
 * Keeps the fixed looks of the people about the camp and puts a sprite of each one, in several
 * poses, on a sheet. A field holds only what differs from a plain Person, and some are copies of
 * another field with a few changes. Fill pairs each Person with a name, has it painted from the
 * front and from behind, and builds the sprite names from name, view and pose.
 */
namespace Paint;

/// <summary>The people who are seen about the camp.</summary>
internal static class Cast
{
	/// <summary>
	/// Sets nothing, so he shows the defaults of Person; changing one of those also changes whoever
	/// below leaves that property out.
	/// </summary>
	public static readonly Person Camper = new();

	public static readonly Person Warden = new()
	{
		Style = HairStyle.Bald,
		Hair = HairColour.Grey,
		Headgear = Headgear.Ranger,
		Top = Cloth.Green,
		Bottom = Cloth.Khaki,
	};

	public static readonly Person Angler = new() { Hair = HairColour.Chestnut, Headgear = Headgear.Straw };

	public static readonly Person Hiker = new() { Top = Cloth.Blue, Bottom = Cloth.Khaki, Bag = Cloth.Orange };

	public static readonly Person Backpacker = new()
	{
		Style = HairStyle.Ponytail,
		Hair = HairColour.Chestnut,
		Skin = Skin.Tanned,
		Top = Cloth.Pink,
		Bottom = Cloth.Blue,
		Bag = Cloth.Teal,
	};

	public static readonly Person Scout = new()
	{
		Hair = HairColour.Blond,
		Headgear = Headgear.Cap,
		HatCloth = Cloth.Red,
		Top = Cloth.Teal,
		Bottom = Cloth.Khaki,
		Bag = Cloth.Orange,
	};

	public static readonly Person Storyteller = new()
	{
		Style = HairStyle.Bob,
		Hair = HairColour.Black,
		Skin = Skin.Dark,
		Top = Cloth.Cream,
		Bottom = Cloth.Red,
	};

	public static readonly Person Listener = new()
	{
		Hair = HairColour.Blond,
		Headgear = Headgear.Beanie,
		HatCloth = Cloth.Red,
		Top = Cloth.Teal,
		Bottom = Cloth.Khaki,
	};

	public static readonly Person Musician = new()
	{
		Hair = HairColour.Black,
		Skin = Skin.Dark,
		Headgear = Headgear.Beanie,
		HatCloth = Cloth.Violet,
		Top = Cloth.Cream,
		Bottom = Cloth.Red,
	};

	public static readonly Person Diner = new() { Style = HairStyle.Bob, Hair = HairColour.Red, Top = Cloth.Green };

	public static readonly Person Customer = new()
	{
		Style = HairStyle.Ponytail,
		Skin = Skin.Tanned,
		Top = Cloth.Pink,
		Bottom = Cloth.Blue,
	};

	public static readonly Person Runner = new()
	{
		Style = HairStyle.Ponytail,
		Hair = HairColour.Red,
		Top = Cloth.Blue,
		Bottom = Cloth.Cream,
	};

	public static readonly Person Neighbour = new()
	{
		Style = HairStyle.Bob,
		Hair = HairColour.Black,
		Skin = Skin.Tanned,
		Top = Cloth.Violet,
		Bottom = Cloth.Cream,
	};

	/// <summary>
	/// Keeps the hair and skin of Neighbour. Static fields are set from top to bottom, so this has
	/// to stay below Neighbour, which would otherwise not be set yet.
	/// </summary>
	public static readonly Person Gardener = Neighbour with { Top = Cloth.Yellow, Bottom = Cloth.Teal };

	public static readonly Person Boy = new()
	{
		Hair = HairColour.Black,
		Top = Cloth.Orange,
		Bottom = Cloth.Blue,
		IsChild = true,
	};

	public static readonly Person Girl = new()
	{
		Style = HairStyle.Ponytail,
		Hair = HairColour.Red,
		Top = Cloth.Yellow,
		Bottom = Cloth.Teal,
		IsChild = true,
	};

	/// <summary>
	/// Takes the red hair and IsChild from Girl, so Fill gives her the shorter set of poses; has to
	/// stay below Girl.
	/// </summary>
	public static readonly Person Sister = Girl with { Style = HairStyle.Bob, Top = Cloth.Teal, Bottom = Cloth.Red };

	public static void Fill(Sheet sheet)
	{
		(string Name, Person Person)[] everybody =
		[
			("camper", Camper), ("warden", Warden), ("angler", Angler), ("hiker", Hiker), ("backpacker", Backpacker),
			("scout", Scout), ("storyteller", Storyteller), ("listener", Listener), ("musician", Musician), ("diner", Diner),
			("customer", Customer), ("runner", Runner), ("neighbour", Neighbour), ("gardener", Gardener),
			("boy", Boy), ("girl", Girl), ("sister", Sister),
		];
		foreach (var (name, person) in everybody)
		{
			sheet.EndRow();
			foreach (bool fromBehind in (bool[])[false, true])
			{
				// Only the view from behind is marked in the name: "boy-stand" is seen from the
				// front, "boy-behind-stand" from behind.
				string view = fromBehind ? $"{name}-behind" : name;
				sheet.Add($"{view}-stand", person.Paint(Pose.Stand, fromBehind));
				sheet.Add($"{view}-walk-0", person.Paint(Pose.Step, fromBehind));
				sheet.Add($"{view}-walk-1", person.Paint(Pose.OtherStep, fromBehind));
				// Goes on to the next view, not the next person, so children are still painted
				// from behind, but have no sprites for sitting and waving: 6 in all, against 10
				// for an adult.
				if (person.IsChild)
					continue;
				sheet.Add($"{view}-sit", person.Paint(Pose.Sit, fromBehind));
				sheet.Add($"{view}-wave", person.Paint(Pose.Wave, fromBehind));
			}
		}
	}
}

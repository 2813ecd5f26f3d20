/*
 * Derives sixty people from their numbers alone and paints each in all entries of POSES from both
 * sides, and lying down. Fill walks through the numbers, asks Get for the person and hands that
 * person to Figure. Nothing is random, so a number gives the same looks on every run; changing the
 * order or length of a table changes who belongs to a number.
 */
namespace Paint;

/// <summary>
/// All whom the game can send to the camp, without hats and bags: it draws those over them. Men are 0 to 19, women 20 to 39,
/// children 40 to 51, old men 52 to 55, old women 56 to 59.
/// </summary>
internal static class Visitors
{
	/// <summary>
	/// Each bound is the first number of its group and ends the one before; ALL is one past the
	/// last number.
	/// </summary>
	private const int WOMEN = 20;
	private const int CHILDREN = 40;
	private const int OLD_MEN = 52;
	private const int OLD_WOMEN = 56;
	private const int ALL = 60;

	/// <summary>
	/// Repeated entries make short hair more frequent. Boys use this list too, as do old men with
	/// odd numbers.
	/// </summary>
	private static readonly HairStyle[] MENS_HAIR = [HairStyle.Short, HairStyle.Short, HairStyle.Curly, HairStyle.Short, HairStyle.Bob];
	private static readonly HairStyle[] WOMENS_HAIR = [HairStyle.Ponytail, HairStyle.Long, HairStyle.Bob, HairStyle.Curly];
	private static readonly HairStyle[] GIRLS_HAIR = [HairStyle.Ponytail, HairStyle.Bob];

	/// <summary>What goes together.</summary>
	private static readonly (Skin Skin, Tones Hair)[] COMPLEXIONS =
	[
		(Skin.Light, HairColour.Brown), (Skin.Tanned, HairColour.Black), (Skin.Light, HairColour.Blond), (Skin.Light, HairColour.Black),
		(Skin.Dark, HairColour.Black), (Skin.Light, HairColour.Chestnut), (Skin.Light, HairColour.Red), (Skin.Tanned, HairColour.Brown),
		(Skin.Light, HairColour.Brown),
	];

	/// <summary>
	/// Eleven entries against nine complexions: with no common factor, the pair of indexes repeats
	/// only after 99 numbers, more than there are people. Number 13 gets complexion 4 and clothes
	/// 2.
	/// </summary>
	private static readonly (Tones Top, Tones Bottom)[] CLOTHES =
	[
		(Cloth.Red, Cloth.Navy), (Cloth.Teal, Cloth.Khaki), (Cloth.Yellow, Cloth.Blue), (Cloth.Blue, Cloth.Cream),
		(Cloth.Cream, Cloth.Red), (Cloth.Orange, Cloth.Navy), (Cloth.Green, Cloth.Khaki), (Cloth.Violet, Cloth.Navy),
		(Cloth.Pink, Cloth.Blue), (Cloth.Khaki, Cloth.Green), (Cloth.Navy, Cloth.Khaki),
	];

	/// <summary>
	/// The name ends the sprite's name. "breathe" differs from "stand" only by its nod of 1.
	/// </summary>
	private static readonly (string Name, Arms Arms, Legs Legs, int Nod)[] POSES =
	[
		("stand", Arms.Down, Legs.Stand, 0),
		("breathe", Arms.Down, Legs.Stand, 1),
		("step", Arms.Swing, Legs.Step, 0),
		("other-step", Arms.OtherSwing, Legs.OtherStep, 0),
		("carry", Arms.Carry, Legs.Stand, 0),
		("carry-step", Arms.Carry, Legs.Step, 0),
		("carry-other-step", Arms.Carry, Legs.OtherStep, 0),
		("reach", Arms.Reach, Legs.Stand, 0),
		("eat", Arms.Face, Legs.Stand, 0),
		("wave", Arms.Wave, Legs.Stand, 0),
		("cheer", Arms.Raise, Legs.Stand, 0),
		("kneel", Arms.Carry, Legs.Kneel, 0),
		("kneel-reach", Arms.Reach, Legs.Kneel, 0),
		("sit", Arms.Down, Legs.Sit, 0),
		("sit-carry", Arms.Carry, Legs.Sit, 0),
		("sit-reach", Arms.Reach, Legs.Sit, 0),
		("sit-eat", Arms.Face, Legs.Sit, 0),
	];

	public static void Fill(Sheet sheet)
	{
		for (int number = 0; number < ALL; number++)
		{
			sheet.EndRow();
			Person person = Get(number);
			foreach (bool fromBehind in (bool[])[false, true])
				foreach (var (name, arms, legs, nod) in POSES)
					sheet.Add($"{number:00}-{(fromBehind ? "behind" : "front")}-{name}", Figure.Paint(person, arms, legs, fromBehind, nod));
			sheet.Add($"{number:00}-lie", Figure.PaintLying(person, onBack: true));
			sheet.Add($"{number:00}-lie-down", Figure.PaintLying(person, onBack: false));
			sheet.Add($"{number:00}-sleep", Figure.PaintLying(person, onBack: true, person.Bottom));
		}
	}

	public static Person Get(int number)
	{
		var (skin, hair) = COMPLEXIONS[number % COMPLEXIONS.Length];
		var (top, bottom) = CLOTHES[number % CLOTHES.Length];
		// Among the children odd numbers are girls: 41 is one, 42 is not.
		bool isWoman = number is >= WOMEN and < CHILDREN or >= OLD_WOMEN || number is >= CHILDREN and < OLD_MEN && number % 2 == 1;
		bool isOld = number >= OLD_MEN;
		bool isChild = number >= CHILDREN && !isOld;
		// The number is halved below before it picks a style. Girls have odd numbers, so without
		// that they would all get the second of two styles; so 41 gets a ponytail (20 % 2 = 0) and
		// 43 a bob (21 % 2 = 1).
		HairStyle[] styles = !isWoman ? MENS_HAIR : isChild ? GIRLS_HAIR : WOMENS_HAIR;
		return new()
		{
			Style = isOld && !isWoman && number % 2 == 0 ? HairStyle.Bald : isOld && isWoman ? HairStyle.Bun : styles[number / 2 % styles.Length],
			Hair = isOld ? HairColour.Grey : hair,
			Skin = skin,
			Top = top,
			Bottom = bottom,
			IsChild = isChild,
			IsOld = isOld,
		};
	}
}

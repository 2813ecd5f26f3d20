using static Paint.Colour;

namespace Paint;

/// <summary>What people and signs say.</summary>
internal static class Bubbles
{
	private const int TALK = 64;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("talk", Talk());
		Picture down = new(TAIL, "pwf", Plum, White, Stone4);
		sheet.Add("tail-down", down);
		sheet.Add("tail-up", down.UpsideDown());
		sheet.Add("tail-right", down.Transposed());
		sheet.Add("tail-left", down.Transposed().Mirrored());
		sheet.Add("balloon", Balloon());
		sheet.Add("balloon-tail", BalloonTail());
		sheet.Add("side-balloon", SideBalloon());
	}

	/// <summary>From the speaker's side; its first row opens the bubble's edge.</summary>
	private const string TAIL =
		"""
		pwwwwwwp
		pwwwwwp.
		pwwwwp..
		pwwwp...
		pwwp....
		pwp.....
		pp......
		""";

	private static Picture Talk()
	{
		Picture talk = new(TALK, TALK);
		talk.Rounded(0, 0, TALK, TALK, 4, Plum);
		talk.Rounded(1, 1, TALK - 2, TALK - 2, 4, White);
		talk.Row(5, TALK - 2, TALK - 10, Stone4);
		return talk;
	}

	/// <summary>Above the heads on the map.</summary>
	private static Picture Balloon()
	{
		Picture balloon = new(28, 24);
		balloon.Rounded(0, 0, 28, 24, 3, Plum);
		balloon.Rounded(1, 1, 26, 22, 2, White);
		balloon.Row(3, 22, 22, Stone4);
		return balloon;
	}

	/// <summary>Its third row lies above the lower edge of the balloon.</summary>
	private static Picture BalloonTail() => new(
		"""
		...........
		...........
		..wwwww....
		.pwwwwwp...
		..pwwwp....
		..pwwwp....
		...pwp.....
		...pwp.....
		....p......
		""", "pw", Plum, White);

	/// <summary>For words beside a window, spoken from its left.</summary>
	private static Picture SideBalloon()
	{
		Picture balloon = new(64, 18);
		balloon.Rounded(5, 0, 59, 18, 3, Plum);
		balloon.Rounded(6, 1, 57, 16, 2, White);
		balloon.Row(8, 16, 53, Stone4);
		balloon.Paste(new(
			"""
			....pp
			..ppww
			ppwwww
			..ppww
			....pp
			""", "pw", Plum, White), 0, 6);
		return balloon;
	}
}

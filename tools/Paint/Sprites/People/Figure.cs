using System;
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// Somebody at all that the game lets people do. The game draws hats and bags over its figures by itself, and moves them for
/// those who are small or bent; so the heads of all people are in one place, 4 pixels lower for children, and 1 lower and further
/// ahead for old people.
/// </summary>
internal static class Figure
{
	/// <summary>
	/// How far everybody's feet are above the anchor. Portraits are cut 12 above it, and show the whole face so.
	/// </summary>
	public const int LIFT = 3;

	private const int WIDTH = 34;
	private const int HEIGHT = 39;

	/// <summary>Where the layers of a person go: there is more room round them, for arms.</summary>
	private const int X = 8;
	private const int Y = 5;

	/// <summary>Where the body begins in its layer.</summary>
	private const int SHOULDERS = 17;
	private const int SHOULDERS_OF_CHILD = 20;

	private const string LETTERS = "obBnspqf";

	private const string RAISED_ARM =
		"""
		..oo..
		.osso.
		.osso.
		.obbo.
		.obbo.
		obbo..
		obo...
		""";

	private const string ARM_AT_FACE =
		"""
		.oo..
		osso.
		ossbo
		.obbo
		.obbo
		""";

	/// <summary>o outline, b B n top, s hands</summary>
	private static readonly Dictionary<(Arms, bool FromBehind), string> TORSOS = new()
	{
		[(Arms.Down, false)] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obobbbbnbno...
			..osobbbbnnso...
			""",
		[(Arms.Swing, false)] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obobbbbnnbo...
			...osbbbbnnso...
			""",
		[(Arms.OtherSwing, false)] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obbobbbnbno...
			..osoobbbnso....
			""",
		[(Arms.Carry, false)] =
			"""
			..oobbBBbbno....
			.obbbbBbbnno....
			osbbbobbbnno....
			ossoosbbbnno....
			""",
		[(Arms.Carry, true)] =
			"""
			...obbBBbbno....
			..obbbBbbnbno...
			..obbobbbnbno...
			...oobbbbnno....
			""",
		[(Arms.Reach, false)] =
			"""
			..oobbBBbbno....
			.obbbbBbbnbno...
			osbbobbbbnbno...
			.ooobbbbbnnso...
			""",
		[(Arms.Reach, true)] =
			"""
			..oobbBBbbno....
			.obbbbBbbnbno...
			osboobbbbnbno...
			.oo.obbbbnnso...
			""",
		[(Arms.Face, false)] =
			"""
			...obbBBbbno....
			..obbbBbbnbo....
			..oobbbbbnoo....
			...obbbbbnno....
			""",
		[(Arms.Wave, false)] =
			"""
			...obbBBbbnbbo..
			..obobBbbnnoo...
			..obobbbbno.....
			..osobbbbno.....
			""",
		[(Arms.Raise, false)] =
			"""
			.obbbbBBbbnbbo..
			..oobbBbbnnoo...
			...obbbbbno.....
			...obbbbbno.....
			""",
	};

	private static readonly Dictionary<(Arms, bool FromBehind), string> TORSOS_OF_CHILDREN = new()
	{
		[(Arms.Down, false)] = "...obbBBbbno.... ..obobbbbnbo.... ..osobbbbnso....",
		[(Arms.Carry, false)] = "..oobbBBbbno.... .obbbbBbbnno.... .ossosbbbnno....",
		[(Arms.Carry, true)] = "...obbBBbbno.... ..obbbBbbnbo.... ..oobbbbbnoo....",
		[(Arms.Reach, false)] = "..oobbBBbbno.... .osbbbBbbnbo.... .ooobbbbbnso....",
		[(Arms.Face, false)] = "...obbBBbbno.... ..obbbBbbnbo.... ..oobbbbbnoo....",
		[(Arms.Wave, false)] = "...obbBBbbnbbo.. ..obobBbbnoo.... ..osobbbbno.....",
		[(Arms.Raise, false)] = ".obbbbBBbbnbbo.. ..oobbBbbnoo.... ...obbbbbno.....",
	};

	/// <summary>o outline, p q trousers, f shoes. Laps begin a row higher, in front of the body.</summary>
	private static readonly Dictionary<(Legs, bool FromBehind), string> LEGS = new()
	{
		[(Legs.Stand, false)] =
			"""
			...ooppppqoo....
			....opppqqo.....
			....oppoqqo.....
			....offoffo.....
			....oooooo......
			""",
		[(Legs.Step, false)] =
			"""
			....oppppqqo....
			...oppppqqqo....
			...opppoqqqo....
			..offfo.offo....
			...ooo..ooo.....
			""",
		[(Legs.OtherStep, false)] =
			"""
			....opqpppo.....
			....oqqpppo.....
			...oqqqopppo....
			...offo.offfo...
			....oo...ooo....
			""",
		[(Legs.Kneel, false)] =
			"""
			..opppppqqqo....
			..offpooffqo....
			...ooo..oooo....
			""",
		[(Legs.Sit, false)] =
			"""
			.....ppppp......
			..oppppppqqo....
			..opqoopqqo.....
			..offooffo......
			..oooooooo......
			""",
		[(Legs.Sit, true)] =
			"""
			................
			...opppppqqo....
			...opppppqqo....
			....ooooooo.....
			""",
	};

	private static readonly Dictionary<(Legs, bool FromBehind), string> LEGS_OF_CHILDREN = new()
	{
		[(Legs.Stand, false)] = "...ooppqqoo..... ....offoffo..... ....oooooo......",
		[(Legs.Step, false)] = "...oppppqqqo.... ...offo.offo.... ....oo...oo.....",
		[(Legs.OtherStep, false)] = "...oqqqopppo.... ...offo.offo.... ....oo...oo.....",
		[(Legs.Kneel, false)] = "...offooffo..... ....oo..oo......",
		[(Legs.Sit, false)] = "....ppppp....... ..opppqqqo...... ..offoffo....... ..ooooooo.......",
		[(Legs.Sit, true)] = "................ ...oppppqqo..... ....oooooo......",
	};

	/// <param name="person">Without a hat and a bag.</param>
	/// <param name="arms">What they do.</param>
	/// <param name="legs">What they do.</param>
	/// <param name="fromBehind">Then somebody looks to the upper left.</param>
	/// <param name="nod">How far the head is lowered.</param>
	public static Sprite Paint(Person person, Arms arms, Legs legs, bool fromBehind = false, int nod = 0)
	{
		Sprite figure = new(WIDTH, HEIGHT, (X + 8, Y + 26 + LIFT));
		Colour[] colours =
		[
			Plum, person.Top.Base, person.Top.Light, person.Top.Dark, person.Skin.Base, person.Bottom.Base, person.Bottom.Dark, Wood2,
		];
		int down = legs == Legs.Kneel ? 2 : 0;
		int shoulders = Y + (person.IsChild ? SHOULDERS_OF_CHILD : SHOULDERS) + down;
		Picture torso = Find(person.IsChild ? TORSOS_OF_CHILDREN : TORSOS, arms, fromBehind, Arms.Down);
		Picture underneath = Find(person.IsChild ? LEGS_OF_CHILDREN : LEGS, legs, fromBehind, Legs.Stand);
		figure.Paste(torso, X + 1, shoulders);
		figure.Paste(underneath, X + 1, shoulders + torso.Height - (legs == Legs.Sit ? 1 : 0));

		Picture head = person.PaintHead(fromBehind);
		int headX = X - (!person.IsOld ? 0 : !fromBehind ? 1 : legs == Legs.Sit ? 2 : 0);
		int headY = Y + down + nod + (person.IsChild ? 4 : person.IsOld ? 1 : 0);
		figure.Paste(head, headX, headY);

		if (arms is Arms.Raise or Arms.Wave)
			figure.Paste(new(RAISED_ARM, LETTERS, colours), X + 14, shoulders - 6);
		if (arms is Arms.Raise)
			figure.Paste(new Picture(RAISED_ARM, LETTERS, colours).Mirrored(), X - 4, shoulders - 6);
		if (arms is Arms.Face && !fromBehind)
			figure.Paste(new(ARM_AT_FACE, LETTERS, colours), X + 3, shoulders - 3);
		return figure;

		Picture Find<T>(Dictionary<(T, bool), string> parts, T part, bool behind, T other)
		{
			foreach (var key in ((T, bool)[])[(part, behind), (part, false), (other, false)])
				if (parts.TryGetValue(key, out string? rows))
					return new(rows, LETTERS, colours);
			throw new KeyNotFoundException($"{part}");
		}
	}

	/// <summary>On the ground, with the head to the lower left.</summary>
	/// <param name="person">Without a hat and a bag.</param>
	/// <param name="onBack">Shows the face.</param>
	/// <param name="quilt">Of a sleeping bag, if somebody lies in one.</param>
	public static Sprite PaintLying(Person person, bool onBack, Tones? quilt = null)
	{
		const int THICKNESS = 2;
		int width = quilt is null ? 7 : 9;
		int length = person.IsChild ? 13 : 16;
		int x = X + 8;
		int y = Y + 25;
		Sprite figure = new(WIDTH, HEIGHT, (X + 8, Y + 26 + LIFT));
		Picture body = new(WIDTH, HEIGHT);
		body.Box(x, y, width, length, THICKNESS, White, Plum, Ink);
		foreach (var (column, row, colour) in body.Pixels())
		{
			// How far from the shoulders, and from the side towards us.
			double along = colour == Ink ? column - x : (column - x) / 2.0 + y - THICKNESS - row;
			double across = y - THICKNESS - row - (column - x) / 2.0;
			Tones cloth = quilt ?? (along < .55 * length ? person.Top : person.Bottom);
			bool isFoot = quilt is null && along > length - 3;
			bool isEdge = colour != White;
			bool isBetweenLegs = quilt is null && along > .6 * length && Math.Abs(across - width / 2.0) < 1;
			figure[column, row] = isBetweenLegs ? Plum : isFoot ? Wood2 : isEdge ? cloth.Dark : across > .6 * width ? cloth.Light : cloth.Base;
		}
		figure.Outline(Plum);
		Picture head = person.PaintHead(fromBehind: !onBack);
		figure.Paste(head, X - 4, Y + 10);
		return figure;
	}
}

/*
 * Turns drawings made of letters into the pictures that a person is stacked from. The painting
 * methods choose a drawing by pose, hair or headgear and pair its letters with the person's
 * colours; Layer then sets the result in its place on an empty picture of 22 by 30. Thanks to that
 * common size the layers line up when they are pasted at the same corner, and Person.Paint only
 * has to lower a child's bag and head by 4 rows. Later layers cover earlier ones, so long hair can
 * hang over the body.
 */
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>Body, bag, head and hat are layers of one size.</summary>
internal sealed partial record Person
{
	/// <summary>
	/// Bodies, heads and hats are drawn 16 wide and start at column 1. The room to the right is
	/// needed by the waving arm, which takes columns 15 to 20.
	/// </summary>
	private const int LAYER_WIDTH = 22;
	private const int LAYER_HEIGHT = 30;

	/// <summary>o outline, h H d hair, s t skin, e eyes, c cheeks, w glint</summary>
	private static readonly Dictionary<HairStyle, string> HEADS = new()
	{
		[HairStyle.Short] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHHhhhho...
			.ohhHhhhhhhhho..
			.ohhhhhhhhhhho..
			ohhshhshhhhhhho.
			ohsssssshhhhhho.
			osssssssssshhho.
			osesssessssstho.
			osesssesssssto..
			occsssccssssho..
			.osssssssssoo...
			..ooossssoo.....
			""",
		[HairStyle.Bob] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHHhhhho...
			.ohhHhhhhhhhho..
			.ohhhhhhhhhhho..
			ohhhhhhhhhhhhho.
			ohhhshhhshhhhho.
			ohssssssssshhho.
			ohesssessssshho.
			ohesssessssshho.
			occsssccssshhho.
			.ohsssssssshhdo.
			..ooossssohddo..
			.........ooo....
			""",
		[HairStyle.Ponytail] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHHhhhho...
			.ohhHhhhhhhhhoo.
			.ohhhhhhhhhhhdho
			ohhshhhshhhhhdho
			ohsssssssshhhohh
			osssssssssshhohh
			osesssesssssthho
			osesssesssssooho
			occsssccssssoodo
			.osssssssssoo.o.
			..ooossssoo.....
			""",
		[HairStyle.Long] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHHhhhho...
			.ohhHhhhhhhhho..
			.ohhhhhhhhhhho..
			ohhhhhhhhhhhhho.
			ohhhssssshhhhho.
			ohhssssssshhhho.
			ohsesssesshhhho.
			ohsesssesshhhho.
			ohcsssccsshhhho.
			.ohssssssshhhho.
			..ooosssoohhhho.
			.......oohhhhdo.
			.........ohhddo.
			.........odddo..
			..........ooo...
			""",
		[HairStyle.Curly] =
			"""
			....ooo.ooo.....
			..oohhhohhhoo...
			.ohhhHHhhhhhho..
			.ohHHhhhhhhhhoo.
			ohhHhhhhhhddhhho
			ohhhhhhhhhhhhhho
			.ohhshhshhhhhho.
			ohhsssssssshhhho
			ohsesssesssshhho
			.osesssessstho..
			.occssccsssho...
			..osssssssoo....
			...ooossoo......
			""",
		[HairStyle.Bald] =
			"""
			................
			.....ooooo......
			...oossssooo....
			..ossssssssso...
			.osswsssssssso..
			.osssssssssshho.
			ossssssssssshho.
			osssssssssshhho.
			osesssesssssthho
			osesssessssstho.
			occsssccsssshho.
			.oshhhhhsssoo...
			..oohhhhoo......
			""",
	};

	/// <summary>
	/// Shared by Short and Bald in HEADS_FROM_BEHIND, so a change here alters both.
	/// </summary>
	private const string SHORT_FROM_BEHIND =
		"""
		.....ooooo......
		...oohhhhhoo....
		..ohhHHHhhhho...
		.ohhHHhhhhhhho..
		.ohhhhhhhhhhho..
		ohhhhhhhhhhhhho.
		ohhhhhhhhhhhhho.
		ohhhhhhhhhhhhho.
		osthhhhhhhhhhho.
		osshhhhhhhhhhho.
		.oshhhhhhhhhdo..
		..odhhhhhhddo...
		...oosssstoo....
		""";

	/// <summary>
	/// Has the same letters as HEADS, and its drawings start at the same row, 4. Their heights may
	/// differ: 13 rows end just above an adult body at row 17, while the 17 rows of Long reach down
	/// to row 20 and cover its top.
	/// </summary>
	private static readonly Dictionary<HairStyle, string> HEADS_FROM_BEHIND = new()
	{
		[HairStyle.Short] = SHORT_FROM_BEHIND,
		[HairStyle.Bald] = SHORT_FROM_BEHIND,
		[HairStyle.Long] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHhhhhho...
			.ohhHHhhhhhhho..
			.ohhhhhhhhhhho..
			ohhhhhhhhhhhhho.
			ohhhhhhhhhhhhho.
			ohhhhhdhhhhhhho.
			oshhhhdhhhdhhho.
			oshhhhdhhhdhhho.
			ohhhhhdhhhdhhho.
			.ohhhhdhhhdhhho.
			.ohhhhdhhhhhhdo.
			.ohhhhhhhhhhdo..
			..odhhhhhhddo...
			...odddddddo....
			....ooooooo.....
			""",
		[HairStyle.Curly] =
			"""
			....ooo.ooo.....
			..oohhhohhhoo...
			.ohhhHHhhhhhho..
			.ohHHhhhhhhhhoo.
			ohhHhhhhhddhhhho
			ohhhhddhhhhhhhho
			.ohhhhhhhhhhhho.
			ohhhhhhhhhhddhho
			oshhhddhhhhhhhho
			.oshhhhhhhhhhoo.
			.ohhhhhddhhhdo..
			..oddhhdddooo...
			...oooooo.......
			""",
		[HairStyle.Bob] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHHhhhho...
			.ohhHHhhhhhhho..
			.ohhhhhhhhhhho..
			ohhhhhhhhhhhhho.
			ohhhhhhhhhhhhho.
			ohhhhhhhhhhhhho.
			oshhhhhhhhhhhho.
			oshhhhhhhhhhhho.
			ohhhhhhhhhhhhdo.
			.ohhhhhhhhhhddo.
			..odhhhhhhdddo..
			...ooooooooo....
			""",
		[HairStyle.Ponytail] =
			"""
			.....ooooo......
			...oohhhhhoo....
			..ohhHHHhhhho...
			.ohhHHhhhhhhho..
			.ohhhhooohhhho..
			ohhhhohHhohhhho.
			ohhhhohhhohhhho.
			ohhhhohhhohhhho.
			osthhohhhohhhho.
			osshhohhhohhhho.
			.oshhohhdohhdo..
			..odhhohdohdo...
			...ooooddooo....
			......odo.......
			.......o........
			""",
	};

	/// <summary>o outline, b B n top, s skin, p q trousers, f shoes</summary>
	private static readonly Dictionary<Pose, string> BODIES = new()
	{
		[Pose.Stand] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obobbbbnbno...
			..osobbbbnnso...
			...ooppppqoo....
			....opppqqo.....
			....oppoqqo.....
			....offoffo.....
			....oooooo......
			""",
		[Pose.Step] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obobbbbnnbo...
			...osbbbbnnso...
			....oppppqqo....
			...oppppqqqo....
			...opppoqqqo....
			..offfo.offo....
			...ooo..ooo.....
			""",
		[Pose.OtherStep] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obbobbbnbno...
			..osoobbbnso....
			....opqpppo.....
			....oqqpppo.....
			...oqqqopppo....
			...offo.offfo...
			....oo...ooo....
			""",
		[Pose.Sit] =
			"""
			...obbBBbbno....
			..obobBbbnbno...
			..obobbbbnbno...
			..osopppppso....
			..oppppppqqo....
			..opqoopqqo.....
			..offooffo......
			..oooooooo......
			""",
		[Pose.Wave] =
			"""
			...obbBBbbnso...
			..obobBbbnno....
			..obobbbbno.....
			..osobbbbno.....
			...ooppppqoo....
			....opppqqo.....
			....oppoqqo.....
			....offoffo.....
			....oooooo......
			""",
	};

	/// <summary>
	/// Five rows instead of the nine of a standing adult. They start at row 21 instead of 17, so
	/// both end at row 25 and stand on the same ground. Only the walking poses are keys; the lookup
	/// throws for a child in another one.
	/// </summary>
	private static readonly Dictionary<Pose, string> CHILD_BODIES = new()
	{
		[Pose.Stand] =
			"""
			...obbBBbbno....
			..osobbbbnso....
			...ooppqqoo.....
			....offoffo.....
			....oooooo......
			""",
		[Pose.Step] =
			"""
			...obbBBbbno....
			..osobbbbnso....
			...oppppqqqo....
			...offo.offo....
			....oo...oo.....
			""",
		[Pose.OtherStep] =
			"""
			...obbBBbbno....
			..osobbbbnso....
			...oqqqopppo....
			...offo.offo....
			....oo...oo.....
			""",
	};

	/// <summary>o outline, b B n cloth, r ribbon, y badge, w tassel</summary>
	private static readonly Dictionary<Headgear, string> HATS = new()
	{
		[Headgear.Cap] =
			"""
			....ooooooo.....
			...obbBBbbboo...
			..obbBBbbbbbbo..
			.obbBbbbbbbbbno.
			.obbbbbbbbbbbno.
			onnnnnnnnnbbbno.
			oBBBBBBBnnoooo..
			.ooooooooo......
			""",
		[Headgear.Straw] =
			"""
			.....oooooo.....
			....obBBBbbo....
			...obBBBbbbbo...
			...obBbbbbbno...
			..oorrrrrrrroo..
			oobBBBBBBBbbbboo
			obBBBBBBbbbbbbno
			.oonnnnnnnnnnoo.
			...oooooooooo...
			""",
		[Headgear.Beanie] =
			"""
			......ooo.......
			.....oBBwo......
			.....oBwwo......
			...oobbbbboo....
			..obbBBbbbbbo...
			.obbBBbbbbbbno..
			.obbBbbbbbbbno..
			onBnBnBnBnBnBno.
			onBnBnBnBnBnBno.
			.ooooooooooooo..
			""",
		[Headgear.Ranger] =
			"""
			.....ooo.oo.....
			....obBBobbo....
			...obBBbbbbno...
			...obBbbbbbno...
			...orrrryrrro...
			.oobBBBBBbbbboo.
			obBBBBBbbbbbbnno
			.oooooooooooooo.
			................
			""",
		[Headgear.Helmet] =
			"""
			....oooooo......
			..oobBBrbboo....
			.obBBbrrbbbbo...
			.obBbbrrbbbbno..
			obbbbbrrbbbbnno.
			obbbbbrrbbbbnno.
			onnnnnnnnnnnnno.
			.ooooooooooooo..
			""",
		[Headgear.Ears] =
			"""
			..ooo.....ooo...
			.obbbo...obbbo..
			.obrrboooobrbo..
			.oobbBBBbbbboo..
			..obBBbbbbbbbo..
			.obBbbbbbbbbbno.
			.obbbbbbbbbbbno.
			.onnnnnnnnnnnno.
			..oooooooooooo..
			""",
	};

	/// <summary>
	/// The peak of a cap shows from the front only, so the cap has a drawing of its own for this
	/// side. It has 8 rows like the one in HATS, which puts both at the same height on the head.
	/// </summary>
	private const string CAP_FROM_BEHIND =
		"""
		....ooooooo.....
		...obbBBbbboo...
		..obbBBbbbbbbo..
		.obbBbbbbbbbbno.
		.obbbbbbbbbbbno.
		.onbbbbbbbbbnno.
		..onnnnnnnnnoo..
		...ooooooooo....
		""";

	/// <summary>
	/// Uses the letters of BODIES. It is separate because it goes up beside the head to row 11,
	/// above the first row of the body.
	/// </summary>
	private const string WAVING_ARM =
		"""
		..oo..
		.osso.
		.osso.
		.obbo.
		.obbo.
		obbo..
		obo...
		""";

	/// <summary>
	/// From the front only a strip shows past the right side of the body. It has neither light
	/// cloth nor a badge, so PaintBag gives it three colours where the view from behind takes five.
	/// </summary>
	private const string BAG =
		"""
		oo..
		bno.
		bbno
		bbno
		bnno
		nno.
		oo..
		""";

	private const string BAG_FROM_BEHIND =
		"""
		..ooooooo..
		.obBBbbbno.
		.obBbbbbno.
		.onnnnnnno.
		.obbybbbno.
		.obbbbbbno.
		..ooooooo..
		""";

	/// <summary>
	/// There is no choice of side: a body looks the same from the front and from behind, and the
	/// bag and head make the difference.
	/// </summary>
	public Picture PaintBody(Pose pose = Pose.Stand)
	{
		// Letters and colours are matched by position, the fifth letter s with the fifth colour
		// Skin.Base, so both lists must change together.
		string letters = "obBnspqf";
		Colour[] colours =
			[Plum, Top.Base, Top.Light, Top.Dark, Skin.Base, Bottom.Base, Bottom.Dark, Wood2];
		// Leaves before the waving arm is considered, since its place fits an adult's shoulder.
		if (IsChild)
			return Layer(new(CHILD_BODIES[pose], letters, colours), 1, 21);
		Picture body = Layer(new(BODIES[pose], letters, colours), 1, 17);
		if (pose == Pose.Wave)
			body.Paste(new(WAVING_ARM, letters, colours), 15, 11);
		return body;
	}

	/// <summary>
	/// A child gets the same head at the same height in the layer; Person.Paint moves it down when
	/// it stacks the layers.
	/// </summary>
	public Picture PaintHead(bool fromBehind = false)
	{
		string rows = fromBehind ? HEADS_FROM_BEHIND[Style] : HEADS[Style];
		// Nine letters for nine colours, in the same order. Skin and hair come from the person,
		// while outline, eyes and glint are fixed.
		return Layer(new(rows, "ohHdstcew",
			Plum, Hair.Base, Hair.Light, Hair.Dark, Skin.Base, Skin.Shade, Skin.Cheeks, Ink, White), 1, 4);
	}

	/// <summary>The head with what is on it.</summary>
	public Picture PaintPortrait(bool fromBehind = false)
	{
		Picture portrait = PaintHead(fromBehind);
		// HATS has no entry for None, so PaintHat would throw for a bare head.
		if (Headgear != Headgear.None)
			portrait.Paste(PaintHat(), 0, 0);
		return portrait;
	}

	/// <summary>
	/// Must not be called with Headgear.None. Hats other than the cap use one drawing for both
	/// sides.
	/// </summary>
	public Picture PaintHat(bool fromBehind = false)
	{
		// From behind the badge y becomes Red2, which is also what GetTrimming returns for cloth
		// that is not Red2 itself, so it then vanishes into the ribbon.
		Picture hat = new(fromBehind && Headgear == Headgear.Cap ? CAP_FROM_BEHIND : HATS[Headgear], "obBnryw",
			Plum, HatCloth.Base, HatCloth.Light, HatCloth.Dark, GetTrimming(), fromBehind ? Red2 : Yellow, White);
		// Hats are aligned by their lower edge, as their heights differ: a cap of 8 rows starts at
		// row 3 and a beanie of 10 at row 1, and both end at row 10, above the eyes at row 12. A
		// hat of more than 11 rows would begin above the layer.
		return Layer(hat, 1, 11 - hat.Height);
	}

	/// <summary>Of ribbons, stripes and ears; a hat in that colour needs another.</summary>
	private Colour GetTrimming() => HatCloth.Base != Red2 ? Red2 : Headgear == Headgear.Ears ? Red3 : Cream;

	/// <summary>
	/// Static and given its cloth, so that Outfits can paint a bag without a person. Both views
	/// have 7 rows from row 16; the columns differ because the bag is beside the body in one and
	/// across the back in the other.
	/// </summary>
	public static Picture PaintBag(Tones cloth, bool fromBehind) => fromBehind
		? Layer(new(BAG_FROM_BEHIND, "obBny", Plum, cloth.Base, cloth.Light, cloth.Dark, Yellow), 3, 16)
		: Layer(new(BAG, "obn", Plum, cloth.Base, cloth.Dark), 12, 16);

	/// <summary>
	/// Keeps every offset in one place: whoever stacks layers needs to know only their common
	/// corner, not where a head or a bag belongs.
	/// </summary>
	private static Picture Layer(Picture picture, int x, int y)
	{
		Picture layer = new(LAYER_WIDTH, LAYER_HEIGHT);
		layer.Paste(picture, x, y);
		return layer;
	}
}

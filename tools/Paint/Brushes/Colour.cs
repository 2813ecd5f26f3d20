namespace Paint;

/// <summary>The palette. A colour's value is its red, green and blue; nothing is painted in any other.</summary>
internal enum Colour
{
	/// <summary>See-through.</summary>
	None = 0,

	Ink = 0x2a2138, // text, pupils, tyres, the deepest gaps
	Plum = 0x4d3452, // outline of people, stone, pale and pink things

	// Stone and metal
	Stone1 = 0x565a74, // dark
	Stone2 = 0x838b9f, // shade; road
	Stone3 = 0xb3bcc2, // base
	Stone4 = 0xdfe4da, // light; snow shade
	White = 0xfffcee, // snow, glints, light text

	Wood1 = 0x57303a, // outline; frames of doors and windows
	Wood2 = 0x8a4b3c, // dark; brown hair
	Wood3 = 0xb97646, // shade
	Wood4 = 0xdda564, // base
	Wood5 = 0xf5d197, // light; fur

	Earth1 = 0xb0845a, // path rim, banks
	Earth2 = 0xdab680, // path base; khaki cloth
	Earth3 = 0xeed6a2, // path light; paper shade
	Cream = 0xfff2cf, // paper, pale canvas, roof boards

	Grass1 = 0x2f6a55, // deepest grass, shadow on shadow
	Grass2 = 0x57994f, // shadow on grass; foliage light
	Grass3 = 0x83bd54, // grass base; foliage top light
	Lawn = 0x8ec75b, // soft patches on Grass3; pitches
	Grass4 = 0xa9d566, // tufts; mown stripes
	Grass5 = 0xd8ee95, // sunlit grass edges

	Moss1 = 0x869a4b, // autumn grass: shade
	Moss2 = 0xb5c05a, // base
	Moss3 = 0xc1ca68, // patches
	Moss4 = 0xd6d87e, // light
	Frost1 = 0xb5c9dd, // snow: edge of a terrace, shade
	Frost2 = 0xe1ebf1, // snow: base

	Leaf1 = 0x1d3744, // foliage and teal: outline
	Leaf2 = 0x23574f, // foliage and teal: dark
	Leaf3 = 0x3c8551, // foliage: base

	Water1 = 0x2c4f88, // deep
	Water2 = 0x3d86bb, // shade; window glass
	Water3 = 0x62b9d7, // base; sky
	Water4 = 0xa8e5e6, // foam, glass light; top light of blue and teal

	Red1 = 0x812c47, // red canvas and roofs: outline
	Red2 = 0xc8424b, // shade
	Red3 = 0xee7860, // base (top light is Skin2)

	Orange = 0xf09a3f, // fire; shade of yellow; autumn
	Yellow = 0xffd25a, // lamps, coins, selection
	Straw = 0xfff0a0, // light of fire and lamps

	Blue1 = 0x3b437f, // blue canvas and roofs: outline
	Blue2 = 0x5176c6, // shade
	Blue3 = 0x8ab2ec, // base

	Teal1 = 0x2c8a8a, // teal canvas, buttons: shade
	Teal2 = 0x6fcbb0, // base

	Pink1 = 0xc15f8a, // blossom: shade
	Pink2 = 0xf29cae, // base; cheeks
	Pink3 = 0xffd2cf, // light

	Violet1 = 0x7b5799, // violet canvas: shade; blossom dark
	Violet2 = 0xb593cf, // base; far hills

	Skin1 = 0xffdcb6, // light skin
	Skin2 = 0xeeac84, // light skin shade; middle skin; light on red
	Skin3 = 0xb66e53, // middle skin shade; dark skin (its shade is Wood2)
}

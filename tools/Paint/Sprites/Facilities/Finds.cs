/*
 * Turns typed pictures into sprites and adds them to a sheet, each under the name of its group and
 * its index, such as find-0 or meal-30. The index ties a sprite to its table, so inserting,
 * removing or moving an entry renames those after it. Fill runs through the tables, for the typed
 * ones by way of its local AddAll, and then adds the moving things frame by frame from Nibble and
 * Rustle. The large presents are copied from Icons instead of being typed here.
 */
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>What people find, catch, eat and get, as they carry it and as lists show it. Anchors are the middle.</summary>
internal static class Finds
{
	/// <summary>In the order of their numbers in the tables.</summary>
	private static readonly string[] HARVEST =
	[
		// Fruit and nuts
		"......w..... .....w.gg... ..rr.wrrgg.. .rRRrrrrrr.. rRRrrrrrrrr. rRrrrrrrrrr. rrrrrrrrrrr. .rrrrrrrrr.. ..rrr.rrr...",
		".....g...... ...gggg..... ..oooooo.... .oyyooooo... oyyoooooooo. oyooooooooo. ooooooooooo. .ooooooooo.. ..ooooooo...",
		"......w.gg.. ......wgg... ..nnnnnNN... .nNNnnNNNN.. nNNNnnNNNNN. nNNNnnNNNNN. nnNNnnNNNNn. .nnnnnnnnn.. ...nnnnn....",
		".....w...... ..gggwggg... .vVvvVvvVv.. .vvvvvvvvv.. ..vVvvVvv... ..vvvvvvv... ...vVvvv.... ....vvv..... .....v......",
		"..g....g.... .rRr..rRr... rRrrrrRrrr.. rrrrrrrrrr.. .rrrRrrrr... ..rRrrrr.... ...rrrr.....",
		".....W...... ...wwWww.... ..wlwwwWw... .wlwwwwwWW.. .wwwwwwwWW.. ..llllllll.. ...llllll...",
		// Mushrooms and wild plants
		"...rrrrrr... ..rrpprrrrr. .rpprrrpprr. rrrrpprrrrrr .eeeeeeeeee. ....pppp.... ....pppe.... ...ppppe....",
		"...wwwwww... ..wllwwwwww. .wlwwwwwwww. wwwwwwwwwwWW .eeeeeeeeee. ....pppp.... ....pppe.... ....pppe....",
		".g..g..g.... gGg.G.gGg... .gG.G.Gg.... ..gGGGg..... ...gGg...... ...gGg...... ....g....... ....g.......",
		".....bb..... .bb.bBb.bb.. bBBbyybBBb.. .bbyooybb... ..bbyybb.... .bBbbbBb.... ..bb.g.b.... .....g......",
		// Insects
		"..k.......k.. .kk.......kk. .kk.k...k.kk. ..kkkk.kkkk.. ....kkkkk.... k..kWWWWWk..k .kkWWWWWWWkk. ..kkkkkkkkk.. kkkWlWkWWWkkk ..kWlWkWWWk.. .kkWWWkWWWkk. k..kWWkWWk..k ....kkkkk....",
		"...kk...kk... ....kk.kk.... .....kkk..... ......k...... ....kkkkk.... k..kWWWWWk..k .kkWWWWWWWkk. ..kkkkkkkkk.. kkkWlWkWWWkkk ..kWlWkWWWk.. .kkWWWkWWWkk. k..kWWkWWk..k ....kkkkk....",
		"bbb...k.bbb. bBBbb.kbbBBb bBBBBbkBBBBb .bbBBbkBbbb. ...bbbkbb... .bBBbkkbBb.. .bBBb.kbBb.. ..bb..k.bb..",
		"k.tttttttt.. .kttTTTTTtt. kkkkkkkkkkkk .kttTTTTTtt. k.tttttttt..",
		"...gggg..... ..gGGGGg.... .gGGGGGGg.k. gGgGGgGGGkkk ggggggggggk. .k..k..k....",
		"....kk...... ..ykkkky.... .ykykykyk... pkykykykkp.. ppkykykpp... .pp.k.pp....",
		// Fish
		"............ ...bbbbb...b .bBBBBBBb.bb bkBBBBBBBbbb bBBBmBBBBbbb .bmmmmmBb.bb ...bbbbb...b",
		"............ ...ooooo...o .oyyyyyyo.oo okyyryyryooo oyyyryyryooo .oyyryyro.oo ...ooooo...o",
		"..g....gg... ..gggggg.... .gGGGGGGg..g gkGGgGGgGggg gGGGgGGgGggg .gpppppGg..g ...ggggg....",
		"........ss.. .sssssssss.. smmmmmmmmsss skmmsmmsmmss .smmmmmmmsss ...ssssss.s.",
		"rr........rr r.r......r.r .rr.rrrr.rr. ...rRkkRr... ..rRRRRRRr.. .r.rRRRRr.r. r..r.rr.r..r",
		"....nnnn.... ..nnNnNnnn.. .nNnNnNnNnn. .nNnNnNnNnn. ..nNnNnNnn.. ...nNnNnn... ....nnnn....",
		// Others
		"...wwwwww... ..ypyyyyyy.. .oyyyyyyyyo. .oyppppppyo. .oypkykypyo. .oyppppppyo. .oyyyyyyyyo. ..oooooooo..",
		"pppppppppppp pbBBBBBBBBBp pbBBBBBypBBp pbBgBBBBBBBp pggGgBBggBBp pgGGGggGGggp pppppppppppp pppppppppppp",
		"....ww...... ...wllw..... ..wlllWw.... ..wllWWw.... .wlllWWWw... .wlllWWWw... ..wwwwww....",
		"...pppp..... ..pppppe.... .ppppppee... .ppppppee... .pppppeee... ..ppppee.... ...eeee.....",
		".......tt... .....ttTt... ...ttTTt.... ..tTTtTt.... .tTTtTt..... .tTtTt...... .tttt....... w...........",
		"....yy...... ....yy...... yyyyyyyyyy.. .yyypyyyy... ..yyyyyy.... ..yyyyyy.... .yyy..yyy... .y......y...",
		".b.......... bBb..b...... bBBbbBb..... .bBBBBBb.... ..bBBBBBb... ...bBBBBBb.. ....bBBb.... .....bb.....",
		"....ss...... ..ssmmss.... .smmmmmSs... smmmsmmSSs.. sSmmmmSSSs.. .sSSSSSSs...",
	];

	/// <summary>In the order of their numbers in the tables. The last one is firewood.</summary>
	private static readonly string[] MEALS =
	[
		"...pp... ..pppp.. .pppppp. pppppppp ppkkkkpp ppkkkkpp", // rice ball
		".eppppe. rppyypr. rRRRRRr. rrRRRrr. .rrrrr..", // cup noodles
		"..wwww.. .wlwlww. gGgGgGgG rrrrrrrr yyyyyyyy wwwwwwww", // burger
		"....rr.. .ww.gg.. .gg.ww.. .ww.rr.. .rr.ww.. ..W..W..", // skewers
		"wpppppp. ppwwwepp pwWwWeyp pwwwweep .pppppp.", // curry
		"..s.s... .s.s.s.. rRRRRRrr rrrrrrr. .rrrrr..", // soup
		"..www... .wlllw.. .wwwww.. .....pp. ......pp", // chicken leg
		"yyyyyyyy .yoyroy. ..yoyy.. ..yryo.. ...yy... ...y....", // pizza
		"...gg... .rrrgg.. rRrrrr.. rrrrrr.. .rrrr...", // apple
		"..pp.... .pNNp... pNNNNp.. .lllll.. ..lll... ...l....", // ice cream
		"..s.s... tTTTTtt. tTTTTt.t tTTTTtt. .ttttt..", // cup
		"....s... ...s.... oyyyyo.. oyooyo.. .oooo... .oyyo...", // juice
		"wlwlwlw. lyyyyyl. wwwwwww. lgGgGgl. wwwwwww.", // sandwich
		".wwwwww. wllwllww wwwwwwww .rrrrrr.", // hot dog
		"...rr... ..pppp.. .pppppp. llllllll rrRrRrRr llllllll", // cake
		"...bbb.b .bBBBbbb bkBBBBbb .bBBBbbb ...bbb.b", // fish
		".yy.yy.. yooyooy. .yoyoy.. ppppppp. .ppppp..", // corn
		"...ww... ..wllw.. .wllWWw. .wlWWWw. ..wwww..", // potato
		"pp.pp.pp ppwppwpp wwwwwwww .w.w.w..", // marshmallows
		".pppppp. pgGgrGgp pGgGgGrp .pppppp. ..pppp..", // salad
		".rrrrrr. rpprpppr rrrrrrrr .pppppp.", // sushi
		"..pppp.. .pppppp. .pyyyyp. .pppppp. ..pppp..", // fried egg
		"lllllll. lwwlwwl. lllllll. .wwwww..", // bread
		".sssss.. sooooos. sgggggs. sssssss. .sssss..", // tin
		"bbbbbbb. bpppppb. brrgylb. bppppkb. bbbbbbb.", // lunch box
		"..ww.... .wlww... wllwwwww .wwww... ..ww....", // drumstick
		"...g.... ..ggg... .rrprr.. .rrrpr.. ..rpr... ...r....", // strawberry
		"ggggggg. grrkrrg. .grkrg.. ..grg... ...g....", // watermelon
		".wwwww.. wlnNnlw. wlNpNlw. wlnNnlw. .wwwww..", // doughnut
		"...pp... ..pppp.. .pppppp. ..lwwl.. ...ww... ...ww...", // candy floss
		".wWwWw.. wWlWlWw. WwWwWwWw wWlWlWlW .wWwWwW.", // firewood
	];

	/// <summary>Presents for the camp: as a list shows them, and as somebody carries them.</summary>
	private static readonly (string Name, string Large, string Small)[] GOODS =
	[
		("tent", "tent", ".....r..... ....rRr.... ...rRRRr... ..rRRkRRr.. .rRRkkkRRr."),
		("lantern", "lantern", "..kkk. .k...k .kkkkk .yypyy .yypyy .kkkkk"),
		("campfire", "campfire", "...r... ..ror.. .royor. .ooyoo. wWwWwWw"),
		("kitchen", "kitchen", ".sssss. rRRRRRr rRrrrrr .rrrrr."),
		("wood", "wood", ".wlwlw. wlwlwlw lwlwlwl"),
		("map", "map", "eeppee epgbpe epggre eeppee"),
		("gear", "gear", ".s.s.s. sssssss .smmms. sssssss .s.s.s."),
		("letter", "letter", "pppppppp pep..pep ppeeeepp pppppppp"),
		("star", "star", "...y... ..yyy.. yyyyyyy .yyyyy. .yy.yy."),
		("heart", "heart", ".rr.rr. rRrrrrr rrrrrrr .rrrrr. ..rrr.. ...r..."),
	];

	public static void Fill(Sheet sheet)
	{
		// Gives find-0 to find-29. In a typed picture the groups between spaces are the rows from
		// top to bottom, and a dot is an empty pixel.
		AddAll("find", HARVEST);
		// Gives meal-0 to meal-30. Firewood has the number 30 only because 30 meals stand before
		// it, so a meal added ahead of it moves its number as well.
		AddAll("meal", MEALS);
		// The presents carry on in the row of the meals, as no row is ended in between. Their
		// index is the place in GOODS, which the carried things share: present-0 and carried-0 are
		// both the tent.
		for (int i = 0; i < GOODS.Length; i++)
		{
			// Large is the name of an icon to look up, whereas Small is itself a typed picture.
			Picture icon = Icons.Icon(GOODS[i].Large);
			// The sprite is as large as the icon, so the paste at (0, 0) fills it exactly, and
			// whole division puts the anchor in the middle, rounded down, as AddAll does.
			Sprite large = new(icon.Width, icon.Height, (icon.Width / 2, icon.Height / 2));
			large.Paste(icon, 0, 0);
			sheet.Add($"present-{i}", large);
		}
		// Select keeps the order of GOODS, and this is what makes each carried thing the small
		// form of the present with the same number.
		AddAll("carried", [.. GOODS.Select(thing => thing.Small)]);
		// AddAll ends a row before its list and not after it, so the row of carried things has to
		// be ended here before the frames begin.
		sheet.EndRow();
		for (int frame = 0; frame < 4; frame++)
			sheet.Add($"nibble-{frame}", Nibble(frame));
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"rustle-{frame}", Rustle(frame));
		// The anchor is the foot of the stalk, in the middle of the last of 5 rows, and not the
		// middle of the picture as with the typed things above. So the sprout stands on its spot.
		sheet.Add("sprout", Typed.Sprite("..g...g.. .gGg.gGg. ..gGgGg.. ...gGg... ....g....", 4, 4));

		void AddAll(string name, IReadOnlyList<string> things)
		{
			// Ending the row first lets a list start on a row of its own, whatever was added
			// before. An empty list would still end the row.
			sheet.EndRow();
			for (int i = 0; i < things.Count; i++)
			{
				// Read here only for its size, from which the anchor comes: the rice ball of 8 x 6
				// gets (4, 3), and a beetle of 13 x 13 gets (6, 6). Typed.Sprite then takes the
				// same text again.
				Picture picture = Typed.Picture(things[i]);
				// 10 and 11 are the places of the two insects of 13 x 13 in HARVEST, whose legs
				// and feelers are already thin dark lines. The name is tested too, because the
				// meals also have a 10 and an 11. If entries are put before these two, the numbers
				// here must move with them.
				bool isBeetle = name == "find" && i is 10 or 11;
				sheet.Add($"{name}-{i}", Typed.Sprite(things[i], picture.Width / 2, picture.Height / 2, outlined: !isBeetle));
			}
		}
	}

	/// <summary>Rings on the water, where a fish is.</summary>
	private static Sprite Nibble(int frame)
	{
		Sprite rings = new(34, 18, (17, 9));
		// Grows from 4 to 13 over the frames 0 to 3. The last ring reaches 13 to the side and 6.5
		// up and down, which still fits round the centre (17, 9) of the 34 x 18 canvas.
		double radius = 4 + 3 * frame;
		rings.Ellipse(17, 9, radius, radius / 2, Water4);
		// None clears the middle and leaves a ring 1.6 wide at the sides and .9 above and below.
		// This has to come before the fish, which it would otherwise wipe out in part.
		rings.Ellipse(17, 9, radius - 1.6, radius / 2 - .9, None);
		// The fish shows in the two middle frames, at row 3 and then at row 2, so it rises by a
		// pixel. Frames 0 and 3 are rings alone.
		if (frame is 1 or 2)
			rings.Paste(Typed.Picture("..b.. .bBb. bBBkb .bbb."), 14, 4 - frame);
		return rings;
	}

	/// <summary>Leaves with something behind them.</summary>
	private static Sprite Rustle(int frame)
	{
		Sprite leaves = new(30, 22, (15, 18));
		// In frame 1 the two lower clumps close in by a pixel each and the upper one sinks by one.
		// Each clump keeps its seed in both frames, so that the leaves seem to move and are not
		// scattered anew.
		leaves.Clump(9 + frame, 13, 7, 5, Ramp.Leaves, 2.4, 5);
		leaves.Clump(21 - frame, 13, 7, 5, Ramp.Leaves, 2.4, 6);
		leaves.Clump(15, 9 + frame, 7, 5, Ramp.Leaves, 2.4, 7);
		leaves.Outline(Leaf1);
		// The eyes come after the outline, so they get no line of their own. They shift one pixel
		// to the right in frame 1.
		leaves.Rect(12 + frame, 10, 2, 2, White);
		leaves.Rect(17 + frame, 10, 2, 2, White);
		return leaves;
	}
}

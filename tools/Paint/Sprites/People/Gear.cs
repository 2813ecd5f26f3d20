/*
 * Puts the things people hold, ride and lie in on a sheet, each with an anchor by which it meets a
 * figure. Small things are typed as rows of letters in THINGS, with the anchor counted in columns
 * and rows of the drawing; the bicycle, beam, swimming ring and sleeping bag are painted from
 * shapes by a method each. Fill goes through both kinds. Anchors are set lower by Figure.LIFT, as
 * those of the figures are, except for the sleeping bag, whose anchor is used as given.
 */
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// What people hold, ride and lie in. They look to the lower left, and the anchor of a thing is the hand that holds it, or the
/// ground under whoever uses it.
/// </summary>
internal static class Gear
{
	/// <summary>With the place of the anchor.</summary>
	private static readonly Dictionary<string, (int X, int Y, string Rows)> THINGS = new()
	{
		["hammer-up"] = (3, 8,
			"""
			.sssss
			.mssSS
			.sssSS
			...w..
			...w..
			...w..
			...w..
			...W..
			...W..
			"""),
		["hammer-down"] = (8, 3,
			"""
			.sm......
			.sss.....
			.ssswwwww
			.sSSWWWWW
			.sSS.....
			.SSS.....
			"""),
		["shovel-down"] = (8, 3,
			"""
			..........w
			........ww.
			......ww...
			....ww.....
			..sW.......
			.ssss......
			msss.......
			.ss........
			"""),
		["shovel-up"] = (8, 5,
			"""
			.WWW.......
			WwwWs......
			.ssssW.....
			..sS.ww....
			......ww...
			........ww.
			..........w
			"""),
		["pick-down"] = (8, 5,
			"""
			..s......
			.ss......
			sSww.....
			sS.www...
			S....www.
			S......ww
			"""),
		["camera"] = (3, 2,
			"""
			..kkk...
			kkkkkkkk
			kmmkkrkk
			mBbmkkkk
			mbbmkkkk
			kmmkkkkk
			"""),
		["flash"] = (6, 5,
			"""
			....y....
			.y..p..y.
			..yppy...
			..ppppp..
			ypppppppy
			..ppppp..
			..yppy...
			.y..p..y.
			....y....
			"""),
		["binoculars"] = (4, 2,
			"""
			.kkk.kkk
			kKKkkKKk
			kBbkkBbk
			kbbkkbbk
			.kk..kk.
			"""),
		["telescope"] = (9, 7,
			"""
			.mm...........
			mBss..........
			mbsstt........
			.mmstttt......
			....ttttt.....
			......tttkk...
			.......ttkkk..
			........wkkk..
			.......www....
			.......w.w....
			......w..w....
			......w...w...
			.....w....w...
			.....w....w...
			"""),
		["net-up"] = (12, 13,
			"""
			..ppppp......
			.pwwwwwp.....
			pwppppwwp....
			pppeppppw....
			.ppppeppw....
			..pppppww....
			...ppp..w....
			.........w...
			.........w...
			..........w..
			..........w..
			...........w.
			...........w.
			............w
			"""),
		["net-down"] = (15, 2,
			"""
			.............www
			..........www...
			...ppw.www......
			..pppw..........
			.ppepww.........
			ppppppw.........
			pppeppw.........
			.pppppw.........
			..wwww..........
			"""),
		["sketch"] = (8, 6,
			"""
			..wwwwwwww.
			..wppppppw.
			..wpggpppw.
			..wggggbpw.
			..wppppbpw.
			..wwwwwwww.
			...w....w..
			...w....w..
			..w......w.
			..w......w.
			"""),
		["kite"] = (20, 27,
			"""
			.....r..............
			....rRr.............
			...rRRyy............
			..rRRyyyy...........
			.rRRyyyyyo..........
			..oyyyybb...........
			...yyybb............
			....ybb.............
			.....b..............
			.....p..............
			....R.p.............
			...RR..p............
			....y...p...........
			...yy....p..........
			....b.....p.........
			...bb......p........
			............p.......
			............p.......
			.............p......
			..............p.....
			..............p.....
			...............p....
			................p...
			................p...
			.................p..
			..................p.
			...................p
			...................p
			"""),
		["note"] = (3, 8, "...yy.. ...yyy. ...y.yy ...y..y .yyy... yyyy... .oo...."),
		["controller"] = (5, 2,
			"""
			.....s..
			.....s..
			.kkkkkk.
			krkkkBkk
			kkkkkkkk
			"""),
		["toy-car"] = (6, 5,
			"""
			...yyyyy....
			..yBbyBby...
			.yyyyyyyyyo.
			yyyyyyyyyyoo
			okkkoookkkoo
			.kmk...kmk..
			"""),
		["rope-over"] = (10, 24,
			"""
			......pppppppp......
			....pp........pp....
			...p............p...
			..p..............p..
			.p................p.
			.p................p.
			.p................p.
			p..................p
			p..................p
			p..................p
			p..................p
			.p................p.
			.p................p.
			.p................p.
			..p..............p..
			...r............r...
			"""),
		["rope-under"] = (10, 6,
			"""
			...r............r...
			..p..............p..
			..p..............p..
			...p............p...
			....pp........pp....
			......pppppppp......
			"""),
		["saw"] = (12, 2,
			"""
			.........www.
			mmmmmmmmmw.w.
			.ssssssssw.w.
			..s.s.s.sww..
			"""),
		["saw-out"] = (9, 2,
			"""
			......www.
			mmmmmmw.w.
			.sssssw.w.
			..s.s.ww..
			"""),
		["knife"] = (4, 3,
			"""
			..m.....
			.ms.....
			.ss.....
			..WW....
			wwwwwwww
			WWWWWWWW
			"""),
		["bucket"] = (4, 0,
			"""
			..kkkkk..
			.k.....k.
			sBBBBBBBs
			smBbbbbSs
			.mssssSS.
			.mssssSS.
			..sssSS..
			"""),
		["torch-0"] = (3, 13,
			"""
			...o...
			..oo...
			..oyo..
			.oyyo..
			.oyyyo.
			.oypyo.
			..oyo..
			..WWW..
			..wwW..
			...w...
			...w...
			...w...
			...W...
			...W...
			"""),
		["torch-1"] = (3, 13,
			"""
			.......
			...oo..
			.o.yo..
			..oyyo.
			.oyyyo.
			.oypyo.
			..oyo..
			..WWW..
			..wwW..
			...w...
			...w...
			...w...
			...W...
			...W...
			"""),
		["toy-box"] = (8, 5,
			"""
			...yy..rr...
			..yyyy.rRr..
			lllllllllll.
			wwwwwwwwwww.
			wbbwwrrwwtw.
			wbbwwrrwwtw.
			wwwwwwwwwww.
			WWWWWWWWWWW.
			"""),
		["ball"] = (2, 2, ".pp. prrp prrp .pp."),
		["bowl"] = (3, 2, ".eppe. rRRRRr rrrrrr .rrrr."),
		["mug"] = (2, 2, "ppp.. ttTt. ttT.t tttt. ttt.."),
		["book"] = (4, 3, "bbbbbbbb bppbbppb bppbbppb bppbbppb .bbbbbb."),
		["plate"] = (5, 2, "...oo.... ..oyyo... pppppppp. .eeeeee.."),
		["stick"] = (9, 3,
			"""
			pp.......
			ppww.....
			...www...
			......www
			"""),
		["rope-coil"] = (8, 1, "...eeeeee ..el..... .ellle... el...le.. el...le.. .ellle..."),
		["lamp"] = (3, 0, "..kk.. .k..k. .kkkk. .oyyo. .oyyo. .oypo. .kkkk."),
		["flashlight"] = (3, 2, "ss... yskkk yskkk ss..."),
		["basket"] = (6, 1,
			"""
			...wwwwww...
			..w......w..
			.lllllllllll
			.wwlwwlwwlww
			.lwwlwwlwwlw
			..wwlwwlwww.
			..WWWWWWWWW.
			"""),
		["shopping-bag"] = (4, 1,
			"""
			..k..k..
			.pkppkpp
			.ppppppe
			.ptttppe
			.ptttppe
			.pppppee
			.ppppeee
			"""),
		["sweat-0"] = (0, 0, "B.. BB. BB."),
		["sweat-1"] = (0, 0, ".B. .BB .BB"),
		["zzz-0"] = (0, 7, "...... ...... ...... ...... pppp.. ..p... .p.... pppp.."),
		["zzz-1"] = (0, 10, ".....pppp .......p. ......p.. .....pppp ......... pppp..... ..p...... .p....... pppp....."),
		["zzz-2"] = (0, 14, "........ppppp .........ppp. ........ppp.. ........ppppp ............. ....pppp..... ......p...... .....p....... ....pppp..... ............. ppp.......... .p........... ppp.........."),
		["wonder"] = (1, 8, "yy yy yy yy .. yy"),
	};

	/// <summary>
	/// The keys of THINGS become the sprite names as they are. A key entered there twice raises no
	/// error: the later drawing replaces the earlier.
	/// </summary>
	public static void Fill(Sheet sheet)
	{
		// LIFT is added here, so THINGS holds the plain place in the drawing: "hammer-up" has its
		// hand at (3, 8), the foot of the handle, and gets the anchor (3, 11), below its nine
		// rows. The six names listed pass false as the last argument and all others true, so a new
		// or renamed thing gets true unless it is listed too.
		foreach (var (name, (x, y, rows)) in THINGS)
			sheet.Add(name, Typed.Sprite(rows, x, y + Figure.LIFT, name is not ("flash" or "kite" or "rope-over" or "rope-under" or "sweat-0" or "sweat-1")));
		sheet.AddGrounded("bicycle", Bicycle(rise: 1));
		sheet.AddGrounded("bicycle-behind", Bicycle(rise: -1));
		sheet.Add("beam", Beam(fall: 13));
		sheet.Add("beam-behind", Beam(fall: -6));
		// Both have the same size and anchor, so the whole ring can be drawn before the swimmer
		// and the front half over them without a shift.
		sheet.Add("ring", Ring());
		sheet.Add("ring-front", Ring(front: true));
		sheet.Add("quilt", Quilt());
	}

	/// <summary>Under whoever rides it.</summary>
	/// <param name="rise">1 when it heads for the lower left, -1 for the upper left.</param>
	private static Sprite Bicycle(int rise)
	{
		// At turns a place along the bicycle and a height above the ground into a pixel, with one
		// row of slope for two columns. With rise 1 the front wheel, At(-8, 5), is at (10, 23) and
		// the back one at (26, 15); with -1 those rows are swapped.
		const int X = 18;
		const int GROUND = 24;
		Sprite bicycle = new(2 * X, GROUND + 10, (X, GROUND + Figure.LIFT));
		// Three ellipses 8 columns apart and 6 to each side overlap into one strip that follows
		// the slope of the ground.
		foreach (int along in (int[])[-8, 0, 8])
			bicycle.Shadow.Ellipse(At(along, 0).X, At(along, 0).Y, 6, 2.5, Ink);
		foreach (var (x, y) in ((int, int)[])[At(-8, 5), At(8, 5)])
		{
			bicycle.Ellipse(x + .5, y + .5, 4.5, 5.5, Ink);
			bicycle.Ellipse(x + .5, y + .5, 3.5, 4.5, Stone4);
			// Empties the wheel, so that the ground shows through. The wheels have to be finished
			// before the frame, as this would wipe out the ends of the bars that meet at their
			// middles.
			bicycle.Ellipse(x + .5, y + .5, 2.5, 3.5, None);
		}
		var (front, back, pedals, saddle, handles) = (At(-8, 5), At(8, 5), At(1, 4), At(3, 11), At(-6, 13));
		// Later bars are painted over earlier ones where they meet, so the order of the pairs
		// shows in the picture.
		foreach (var (from, to) in new[] { (back, saddle), (back, pedals), (pedals, handles), (pedals, saddle), (saddle, handles), (front, handles) })
		{
			// The dark line lies one row below the light one and is painted first, which leaves it
			// as a shaded underside.
			bicycle.Line(from.X, from.Y + 1, to.X, to.Y + 1, Red1);
			bicycle.Line(from.X, from.Y, to.X, to.Y, Red3);
		}
		bicycle.Rect(pedals.X - 1, pedals.Y + 1, 3, 2, Stone1);
		bicycle.Rounded(saddle.X - 2, saddle.Y - 2, 6, 3, 1, Wood1);
		// Slopes against the frame, so that the handlebars cross it: with rise 1 the handles are
		// at (12, 14), and this line falls from (9, 12) to (15, 14) while the bicycle climbs to
		// the right.
		bicycle.Line(handles.X - 3, handles.Y - 1 - rise, handles.X + 3, handles.Y - 1 + rise, Ink);
		bicycle.Line(handles.X - 3, handles.Y - 2 - rise, handles.X + 3, handles.Y - 2 + rise, Stone3);
		return bicycle;

		(int X, int Y) At(int along, int height) => (X + along, GROUND - rise * along / 2 - height);
	}

	/// <summary>The light of a flashlight on the ground; its anchor is the hand.</summary>
	/// <param name="fall">How much lower than the hand its middle is seen.</param>
	private static Sprite Beam(int fall)
	{
		// The row of the hand in the picture. The middle of the light is at row 27 for a fall of
		// 13 and at row 8 for -6; with 5 rows above and below it, both fit into the 34 rows.
		const int HAND = 14;
		Sprite beam = new(34, 34, (33, HAND + Figure.LIFT));
		// Widens from the hand at the right edge to the spot of light; the ellipse has the same
		// colour and rounds off the far end without a seam.
		beam.Polygon([(33, HAND - 1), (33, HAND + 2), (11, HAND + fall + 5), (8, HAND + fall - 5)], Straw);
		beam.Ellipse(9, HAND + fall, 8, 5, Straw);
		return beam;
	}

	/// <summary>For swimmers: the far half lies behind them.</summary>
	private static Sprite Ring(bool front = false)
	{
		Sprite ring = new(24, 14, (12, 7 + Figure.LIFT));
		ring.Ellipse(12, 7, 11, 5.5, Plum);
		ring.Ellipse(12, 6.5, 10, 4.7, White);
		// Three stripes, each 4 columns wide. Only pixels that are still white turn red, so the
		// plum rim and the empty corners stay as they are.
		foreach (int x in (int[])[3, 10, 17])
			for (int row = 0; row < 14; row++)
				for (int column = x; column < x + 4; column++)
					if (ring[column, row] == White)
						ring[column, row] = Red3;
		ring.Ellipse(12, 6, 6, 2, None);
		// For the front, clears rows 0 to 6 of 14 and leaves the near half; otherwise the loop
		// does not run.
		for (int row = 0; row < (front ? 7 : 0); row++)
			ring.Row(0, row, 24, None);
		return ring;
	}

	/// <summary>A sleeping bag, with its pillow.</summary>
	private static Sprite Quilt()
	{
		Sprite quilt = new(36, 26, (18, 14));
		// Starts from the near corner at (24, 21) and reaches 22 columns to the left and 10 to the
		// right, so it takes up columns 2 to 34 of the 36.
		quilt.Box(24, 21, 22, 10, 3, Teal2, Teal1, Leaf2);
		// Seams across the top, whose near corner is at row 18, the 21 of the box less its
		// thickness of 3. They start at (20, 16), (16, 14) and (12, 12), and end short of the
		// pillow, which begins at column 8.
		for (int i = 4; i <= 12; i += 4)
			quilt.Slope(24 - i, 18 - i / 2, 10, -1, Teal1);
		// Painted after the bag to lie over its upper left end: 8 - 6 and 24 - 22 both give column
		// 2, and the length of 10 is the same.
		quilt.Box(8, 11, 6, 10, 3, Cream, Earth3, Earth2);
		// Comes after both boxes, so that the outline takes in the pillow as well.
		quilt.Outline();
		return quilt;
	}
}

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
		["note"] = (2, 7, "..k... ..kk.. ..k.k. ..k... kkk... kkk..."),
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

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, (x, y, rows)) in THINGS)
			sheet.Add(name, Typed.Sprite(rows, x, y + Figure.LIFT, name is not ("flash" or "kite" or "note" or "rope-over" or "rope-under" or "sweat-0" or "sweat-1")));
		sheet.Add("bicycle", Bicycle());
		sheet.Add("beam", Beam());
		sheet.Add("ring", Ring());
		sheet.Add("ring-front", Ring(front: true));
		sheet.Add("quilt", Quilt());
	}

	/// <summary>Under whoever rides it.</summary>
	private static Sprite Bicycle()
	{
		Sprite bicycle = new(36, 30, (18, 22 + Figure.LIFT));
		foreach (var (x, y) in ((int, int)[])[(9, 20), (26, 12)])
		{
			bicycle.Ellipse(x, y, 4.6, 6, Ink);
			bicycle.Ellipse(x, y, 3.2, 4.4, Stone4);
			bicycle.Ellipse(x, y, 2.2, 3.2, Stone3);
			bicycle.Ellipse(x, y, .9, .9, Ink);
		}
		for (int i = 0; i < 17; i++)
			bicycle.Column(9 + i, 19 - i / 2, 2, Red3);
		bicycle.Line(9, 19, 7, 8, Red2);
		bicycle.Line(10, 19, 8, 8, Red3);
		bicycle.Row(4, 7, 8, Stone2);
		bicycle.Rect(3, 7, 2, 2, Ink);
		bicycle.Rect(11, 6, 2, 2, Ink);
		bicycle.Column(20, 7, 7, Stone2);
		return bicycle;
	}

	/// <summary>The light of a flashlight on the ground; its anchor is the hand.</summary>
	private static Sprite Beam()
	{
		Sprite beam = new(34, 22, (33, 2 + Figure.LIFT));
		beam.Polygon([(33, 1), (33, 4), (14, 20), (2, 12)], Straw);
		beam.Ellipse(9, 15, 8, 5, Straw);
		return beam;
	}

	/// <summary>For swimmers: the far half lies behind them.</summary>
	private static Sprite Ring(bool front = false)
	{
		Sprite ring = new(24, 14, (12, 7 + Figure.LIFT));
		ring.Ellipse(12, 7, 11, 5.5, Plum);
		ring.Ellipse(12, 6.5, 10, 4.7, White);
		foreach (int x in (int[])[3, 10, 17])
			for (int row = 0; row < 14; row++)
				for (int column = x; column < x + 4; column++)
					if (ring[column, row] == White)
						ring[column, row] = Red3;
		ring.Ellipse(12, 6, 6, 2, None);
		for (int row = 0; row < (front ? 7 : 0); row++)
			ring.Row(0, row, 24, None);
		return ring;
	}

	/// <summary>A sleeping bag, from the chin to the feet.</summary>
	private static Sprite Quilt()
	{
		Sprite quilt = new(30, 26, (15, 18));
		Picture cloth = new(18, 9, Teal1);
		cloth.Row(0, 0, 18, Teal2);
		cloth.Row(0, 1, 18, Teal2);
		for (int x = 4; x < 18; x += 5)
			cloth.Column(x, 0, 9, Leaf2);
		cloth.Rect(0, 0, 3, 9, Cream);
		quilt.Skew(cloth, 8, 13, -1);
		quilt.Outline();
		return quilt;
	}
}

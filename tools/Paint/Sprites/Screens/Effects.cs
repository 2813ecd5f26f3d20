using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>What shines, smokes and bursts for a moment.</summary>
internal static class Effects
{
	private static readonly string[] TWINKLES =
	[
		"..... ..... ..w.. ..... .....",
		"..... ..s.. .sws. ..s.. .....",
		"..s.. ..w.. swwws ..w.. ..s..",
	];

	/// <summary>A note, a heart, a star, and what is left of them in the end.</summary>
	private static readonly string[] CHARMS =
	[
		"..yy. ..y.y ..y.. yyy.. yYy..",
		".P.P. PwPPP PPPPP .PPP. ..p..",
		"..y.. .yYy. yYYYy .yyy. .y.y.",
		"..... ..y.. .yYy. ..y.. .....",
	];

	/// <summary>Where they rise, how far they have come, and which they are.</summary>
	private static readonly (int X, int Start, int Kind)[] AURA = [(3, 0, 1), (32, 10, 0), (17, 15, 2)];

	/// <summary>Where a cloud goes as it breaks up, as parts of its spread, and how large that is.</summary>
	private static readonly (double X, double Y, double Size)[] SHREDS =
		[(-.2, -.55, .9), (.55, -.4, 1.1), (-.85, -.1, 1.1), (.1, .05, .8), (.95, .15, .8), (-.4, .45, 1), (.4, .5, .9)];

	/// <summary>The rings of light round a lamp, from the widest on.</summary>
	private static readonly (int Radius, Colour Colour)[] GLOW = [(24, Orange), (19, Orange), (14, Yellow), (10, Yellow), (6, Straw)];

	public static void Fill(Sheet sheet)
	{
		foreach (var (size, shape) in TWINKLES.Index())
			sheet.Add($"twinkle-{size}", Centered(new(shape, "ws", White, Straw)), whole: true);
		for (int frame = 0; frame < 5; frame++)
			sheet.Add($"puff-{frame}", Puff(frame));
		for (int frame = 0; frame < 5; frame++)
			sheet.Add($"aura-{frame}", Aura(frame));
		for (int frame = 0; frame < 6; frame++)
			sheet.Add($"burst-{frame}", Burst(frame), whole: true);
		for (int frame = 0; frame < 4; frame++)
			sheet.Add($"ring-{frame}", Ring(frame));
		sheet.Add("rocket", Centered(new(".w. wYw .Y. .O. .O. .r. .r. .r.", "wYOr", White, Yellow, Orange, Red2)));
		for (int frame = 0; frame < 6; frame++)
		{
			sheet.Add($"firework-red-{frame}", Firework(frame, White, Red3, Red2), whole: true);
			sheet.Add($"firework-blue-{frame}", Firework(frame, White, Water4, Blue3), whole: true);
		}
		for (int ring = 0; ring < GLOW.Length; ring++)
			sheet.Add($"glow-{ring}", Glow(ring));
		sheet.Add("tear", Centered(new("..U.. ..U.. .VUU. .VUU. ..U..", "UV", Water3, Water4)));
		for (int frame = 0; frame < 4; frame++)
			sheet.Add($"coin-{frame}", Coin(frame));
	}

	/// <summary>Its middle comes on the spot.</summary>
	private static Sprite Centered(Picture picture)
	{
		Sprite sprite = new(picture.Width, picture.Height, (picture.Width / 2, picture.Height / 2));
		sprite.Paste(picture, 0, 0);
		return sprite;
	}

	/// <summary>A cloud of dust that swells and breaks up, on the ground.</summary>
	private static Sprite Puff(int frame)
	{
		Sprite puff = new(48, 36, (24, 30));
		double spread = 5 + 3.5 * frame;
		double size = frame switch { 0 => 6, 1 => 8, 2 => 7, 3 => 5, _ => 2.5 };
		foreach (var (colour, lift, edge) in ((Colour, double, double)[])[(Stone3, 0, 0), (Stone4, 1, .8), (White, 2, 2)])
		{
			if (frame >= 3)
			{
				foreach (var (x, y, part) in SHREDS)
					puff.Ellipse(24 + x * spread, 20 + y * spread - lift, part * (size - edge), .8 * part * (size - edge), colour);
				continue;
			}
			puff.Ellipse(24, 23 - lift, spread, size - edge, colour);
			for (int i = 0; i < 7; i++)
			{
				double angle = Math.PI * i / 6;
				double radius = (size - edge) * (.7 + .45 * Math.Sin(angle));
				puff.Ellipse(24 - spread * Math.Cos(angle), 24 - .6 * spread * Math.Sin(angle) - lift, radius, radius * .9, colour);
			}
		}
		return puff;
	}

	/// <summary>A glow behind somebody who is happy to be here, with notes, hearts and stars that rise out of it.</summary>
	private static Sprite Aura(int frame)
	{
		const int RISE = 25;
		const int STEP = 5;
		const int RAYS = 12;
		Sprite aura = new(42, 58, (21, 51));
		foreach (var (i, (x, start, kind)) in AURA.Index())
		{
			int risen = (start + STEP * frame) % RISE;
			aura.Paste(new(CHARMS[risen >= RISE - STEP ? 3 : kind], "yYpPw", Yellow, Straw, Pink1, Pink2, White), x + (risen / STEP + i) % 2, 28 - risen);
		}
		aura.Outline();
		Sprite glow = new(aura.Width, aura.Height, aura.Anchor);
		glow.Polygon(Shine(0), Yellow);
		glow.Polygon(Shine(2.5), Straw);
		glow.Paste(aura, 0, 0);
		return glow;

		// Its rays go round.
		(double X, double Y)[] Shine(double inset) => [.. Enumerable.Range(0, 2 * RAYS).Select(i =>
		{
			double angle = Math.PI * (i + .4 * frame) / RAYS;
			double reach = (i % 2 == 0 ? 1.18 : .94) - inset / 15;
			return (21 + 15 * reach * Math.Cos(angle), 38 + 17 * reach * Math.Sin(angle));
		})];
	}

	/// <summary>Little stars that fly apart.</summary>
	private static Sprite Burst(int frame)
	{
		Sprite burst = new(41, 41, (20, 20));
		if (frame < 2)
		{
			burst.Ellipse(20.5, 20.5, 4 + 3 * frame, 4 + 3 * frame, Yellow);
			burst.Ellipse(20.5, 20.5, 2.5 + 2 * frame, 2.5 + 2 * frame, White);
		}
		double reach = 5 + 3.2 * frame;
		for (int i = 0; i < 8; i++)
		{
			double angle = Math.PI / 4 * i + .2;
			int x = 20 + (int)Math.Round(reach * Math.Cos(angle));
			int y = 20 + (int)Math.Round(reach * Math.Sin(angle));
			Picture star = new(TWINKLES[frame is 0 or 5 ? 1 : 2], "ws", White, i % 2 == 0 ? Yellow : Orange);
			burst.Paste(star, x - 2, y - 2);
		}
		return burst;
	}

	/// <summary>Widens on the ground.</summary>
	private static Sprite Ring(int frame)
	{
		Sprite ring = new(48, 26, (24, 13));
		double width = 9 + 5 * frame;
		ring.Ellipse(24, 13, width, width / 2, White);
		ring.Ellipse(24, 13, width - 1.6, width / 2 - 1, frame < 3 ? Straw : White);
		ring.Ellipse(24, 13, width - 3.2, width / 2 - 2, None);
		return ring;
	}

	private static Sprite Firework(int frame, Colour light, Colour face, Colour dark)
	{
		const int MIDDLE = 36;
		Sprite firework = new(2 * MIDDLE + 1, 2 * MIDDLE + 1, (MIDDLE, MIDDLE));
		double reach = 8 + 5 * frame;
		for (int ray = 0; ray < 16; ray++)
		{
			double angle = Math.PI / 8 * ray;
			double length = ray % 2 == 0 ? reach : .7 * reach;
			double start = frame < 2 ? 0 : length * (.35 + .1 * frame);
			for (double at = start; at <= length; at += frame < 4 ? 1 : 3)
			{
				int x = MIDDLE + (int)Math.Round(at * Math.Cos(angle));
				int y = MIDDLE + (int)Math.Round(at * Math.Sin(angle) + .06 * frame * frame * at / reach);
				firework.Rect(x, y, 2, 2, at > .85 * length ? light : at > .6 * length ? face : dark);
			}
		}
		return firework;
	}

	/// <summary>Round a lamp at night.</summary>
	/// <summary>Each lies on the one before, so the light fades towards its edge.</summary>
	private static Sprite Glow(int ring)
	{
		var (radius, colour) = GLOW[ring];
		int high = radius * 5 / 6;
		Sprite glow = new(2 * radius, 2 * high, (radius, high));
		glow.Ellipse(radius, high, radius, high, colour);
		return glow;
	}

	/// <summary>12 high, so that it fits beside digits. It turns.</summary>
	public static Picture Coin(int frame)
	{
		double half = frame switch { 0 => 6, 2 => 2.2, _ => 4 };
		Picture coin = new(12, 12);
		coin.Ellipse(6, 6, half, 6, Wood2);
		coin.Ellipse(6, 6, half - 1, 5, Orange);
		coin.Ellipse(6, 5.6, half - 1, 4.6, Yellow);
		if (frame == 2)
			return coin;
		coin.Paste(frame == 0
			? new("..xx.. ..xx.. .xxxx. .xxxx. xxxxxx ..xx..", "x", Wood2)
			: new("..xx.. ..xx.. ..xx.. .xxxx. .xxxx. ..xx..", "x", Wood2), 3, 3);
		coin[frame == 0 ? 3 : 4, 3] = White;
		return coin;
	}
}

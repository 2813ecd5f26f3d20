/*
 * Paints a four-legged animal from a few measures and colours, so that one set of methods serves
 * many kinds. Paint works out the height of the belly from the pose, then hands over to
 * PaintFromFront or PaintFromBehind and outlines the result. Both build the animal from back to
 * front, each part covering the ones before: the front view ends with the head, the view from
 * behind starts with it and ends with the tail. The methods for head, neck, ears, tail and spines
 * serve both views. The record itself is never changed while painting; the sprite is handed from
 * method to method.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// An animal on four legs. It looks to the lower left, or from behind to the upper left.
/// </summary>
/// <param name="Fur">Of most of it.</param>
/// <param name="Belly">Also of its muzzle.</param>
/// <param name="Length">Of the trunk.</param>
/// <param name="Depth">Of the trunk.</param>
/// <param name="Leg">How much of it is seen.</param>
/// <param name="Head">How wide its head is.</param>
internal sealed record Beast(Tones Fur, Colour Belly, int Length, int Depth, int Leg, int Head)
{
	public const int WIDTH = 56;
	public const int HEIGHT = 56;
	private const int X = 28;
	/// <summary>
	/// The row on which the animal stands. It is also the anchor, and the shadow stays there when
	/// the animal leaps.
	/// </summary>
	private const int GROUND = 48;

	public Ears Ears { get; init; }
	public Tail Tail { get; init; }

	/// <summary>How much higher the head is than the back.</summary>
	public int Neck { get; init; }

	/// <summary>How far its muzzle hangs down.</summary>
	public int Muzzle { get; init; }

	/// <summary>Round the eyes.</summary>
	public Colour? Mask { get; init; }

	/// <summary>Bare skin, or other fur than on the rest of the head.</summary>
	public Colour? Face { get; init; }

	/// <summary>Bare skin that is only seen from behind.</summary>
	public Colour? Seat { get; init; }
	public bool HasTusks { get; init; }
	/// <summary>
	/// Colours the back of a long neck and a tuft on the head, and, from behind, bristles along the
	/// back of an animal whose Neck is 0. A tail of the kind Hair is only drawn when this is set.
	/// </summary>
	public Colour? Mane { get; init; }

	/// <summary>Of the lower legs.</summary>
	public Colour? Socks { get; init; }
	public bool IsWoolly { get; init; }
	public bool IsSpotted { get; init; }

	/// <summary>All over its back.</summary>
	public Tones? Spines { get; init; }

	public Sprite Paint(AnimalPose pose, bool fromBehind = false)
	{
		Sprite animal = new(WIDTH, HEIGHT, (X, GROUND));
		bool rests = pose == AnimalPose.Rest;
		int hop = pose is AnimalPose.Fly or AnimalPose.Glide ? 5 : 0;
		// A leap lifts the whole body by 5 pixels, legs included. At rest the belly lies one pixel
		// above the ground, and no legs are drawn.
		int belly = GROUND - hop - (rests ? 1 : Leg);
		if (fromBehind)
			PaintFromBehind(animal, pose, belly);
		else
			PaintFromFront(animal, pose, belly);
		animal.Outline(Plum);
		return animal;
	}

	private void PaintFromFront(Sprite animal, AnimalPose pose, int belly)
	{
		double middle = belly - Depth / 2.0;
		int half = Length / 2;
		int headX = X - half + 1;
		// When it eats, Neck cancels out, so each head hangs 3 pixels below the middle of the
		// trunk, however long the neck is.
		double headY = middle - Neck + pose switch { AnimalPose.Eat => Neck + 3, AnimalPose.Rest => 2, _ => 0 };
		animal.Shadow.Ellipse(X, GROUND, half + 2, Depth / 3.0 + 1.5, Ink);
		PaintTail(animal, X + half, middle - 1);
		if (pose != AnimalPose.Rest)
			PaintLegs(animal, belly, half, pose);
		PaintTrunk(animal, middle, half);
		if (Spines is { } spines)
			PaintSpines(animal, middle, half, spines);
		// While it eats, the head is lower than the middle, so the loop in PaintNeck has no rows
		// to draw.
		if (Neck > 3)
			PaintNeck(animal, headX, headY, middle);
		PaintHead(animal, headX, headY, pose, fromBehind: false);
	}

	/// <summary>It gets wider towards us, and hides most of its head.</summary>
	private void PaintFromBehind(Sprite animal, AnimalPose pose, int belly)
	{
		// The trunk is a row of ellipses from the chest, far away, to the larger rump close by.
		// All are .9 as wide as they are high.
		double rump = Depth / 2.0 + 1.5;
		double chest = Depth / 2.0;
		// A short, thick animal would be narrower than its own rump, so the rump sets the least
		// width.
		double half = Math.Max(.4 * Length, rump + 1);
		double x = X + half - .9 * rump;
		double y = belly - rump + 1;
		// The way from the middle of the rump to that of the chest, chosen so that the trunk spans
		// just X - half to X + half. A length of 20 and a depth of 10 give rump 6.5, chest 5, half
		// 8 and away 5.65.
		double away = 2 * half - .9 * rump - .9 * chest;
		double chestY = y - away / 2 + 1;
		int headX = (int)Math.Round(x - away) - 1;
		// How far the top of the head rises above the chest. When it eats, the top lies one pixel
		// below that, so the trunk hides most of the head.
		double crown = pose switch { AnimalPose.Eat => -1, AnimalPose.Rest => 3, _ => 5 + Neck / 3 };
		// The factor .43 is half of the .86 by which PaintHead flattens the head, so this turns
		// the wanted top into a middle. Both numbers must change together.
		double headY = chestY - chest + .43 * Head - crown;

		animal.Shadow.Ellipse(X, GROUND, half + 2, Depth / 3.0 + 1.5, Ink);
		PaintHead(animal, headX - (pose == AnimalPose.Eat ? 3 : 0), headY, pose, fromBehind: true);
		if (Neck > 3 && pose != AnimalPose.Eat)
			PaintNeck(animal, headX, headY, chestY);
		if (pose != AnimalPose.Rest)
			PaintLegsFromBehind(animal, pose, (int)Math.Round(x), (int)(.6 * rump), (int)Math.Round(away), belly);

		// The trunk gets a picture of its own, so that PutBefore can treat its many ellipses as
		// one shape.
		Picture trunk = new(WIDTH, HEIGHT);
		PaintAlong(1, 0, Fur.Base);
		if (Length > 15)
		{
			PaintAlong(.5, .5, Fur.Light);
			// The second ellipse lies a little higher and further right, which leaves a dark edge
			// at the lower left of the rump.
			trunk.Ellipse(x - .6, y + .5, .9 * rump - .4, rump - .5, Fur.Dark);
			trunk.Ellipse(x + .4, y - .2, .9 * rump - .4, rump - .8, Fur.Base);
			trunk.Ellipse(x + .4, y - .5 * rump, .6 * rump, .36 * rump, Fur.Light);
		}
		else
			trunk.Ellipse(x, y - .5 * rump, .55 * rump, .3 * rump, Fur.Light);
		if (Seat is { } seat)
			trunk.Ellipse(x + .5, y + .25 * rump, 2.6, 2, seat);
		animal.PutBefore(trunk, Fur.Dark);
		if (Mane is { } bristles && Neck == 0)
			for (int i = 0; i < 6; i++)
				animal.Column((int)x - i, (int)(y - rump) - 2 - i / 2 + i % 2, 4, bristles);
		if (Spines is { } spines)
			PaintSpines(animal, y, (int)half - 1, spines);
		Picture tail = new(WIDTH, HEIGHT);
		PaintTail(tail, (int)Math.Round(x), Tail == Tail.Bushy ? y + 1 : y - 1);
		animal.PutBefore(tail, Length > 15 ? Fur.Dark : Plum);

		void PaintAlong(double size, double up, Colour colour)
		{
			// Goes from the chest to the rump, so that nearer ellipses cover those further away.
			// With up above 0 they are also raised and flatter, which makes a light strip along
			// the back.
			for (double part = 1; part >= 0; part -= .05)
			{
				double radius = rump + (chest - rump) * part;
				trunk.Ellipse(
					x - away * part, y + (chestY - y) * part - up * radius, .9 * size * radius, (up > 0 ? .7 : 1) * size * radius, colour);
			}
		}
	}

	private void PaintLegsFromBehind(Sprite animal, AnimalPose pose, int x, int apart, int away, int belly)
	{
		int swing = GetSwing(pose);
		int width = Length > 20 ? 3 : 2;
		// Only three legs are drawn: one foreleg at the far end, raised by half of away as the
		// ground seems to rise there, and the two hind legs.
		foreach (var (leftX, lift, colour) in ((int, int, Colour)[])
		[
			(x - away - 1, away / 2 + Math.Max(0, swing), Fur.Dark), (x - apart - width / 2, Math.Max(0, -swing), Fur.Base),
			(x + apart - width / 2, Math.Max(0, swing), Fur.Base),
		])
		{
			int foot = belly + Leg - lift;
			// The lift cancels out of the height, so a raised leg keeps its length of Leg + 4 and
			// moves as a whole. The trunk is painted later and hides its upper end.
			animal.Rect(leftX, belly - 4 - lift, width, foot - belly + 4 + lift, colour);
			animal.Rect(leftX, foot - (Leg > 5 ? 2 : 1), width, Leg > 5 ? 2 : 1, Socks ?? Fur.Dark);
		}
	}

	/// <summary>
	/// Leaps share the swing of steps, so Fly and Glide in turn move the legs just as the two steps
	/// do.
	/// </summary>
	private static int GetSwing(AnimalPose pose) =>
		pose switch { AnimalPose.Step or AnimalPose.Fly => 1, AnimalPose.OtherStep or AnimalPose.Glide => -1, _ => 0 };

	private void PaintTrunk(Sprite animal, double middle, int half)
	{
		for (int i = 0; i < Length; i++)
		{
			// Runs from about -1 at the head to 1 at the tail. The factor .8 keeps the ends blunt:
			// there the trunk still has about .45 of its depth. With an odd, small length the last
			// column goes beyond 1, and Math.Max keeps the root from a negative number: for a
			// length of 5 it is 1.25.
			double across = (i + .5 - half) / half;
			double height = Depth * Math.Sqrt(Math.Max(0, 1 - .8 * across * across));
			// The trunk rises by one pixel for every 6 columns towards the tail, as the animal
			// looks down to the left.
			int top = (int)Math.Round(middle - height / 2 - (i - half) / 6.0);
			int bottom = (int)Math.Round(middle + height / 2 - (i - half) / 6.0);
			animal.Column(X - half + i, top, bottom - top, Fur.Base);
			animal.Column(X - half + i, top, Math.Max(2, (bottom - top) / 4), Fur.Light);
			// Large ones lie in their own shadow; on small ones the pale belly ends before the legs.
			animal.Column(X - half + i, bottom - 2, 2, IsWoolly || Length > 18 || i < 3 || i > Length - 4 ? Fur.Dark : Belly);
		}
		// Tufts come every 4 columns and change between two rows: columns 2 and 10 get the upper
		// one, column 6 the lower.
		if (IsWoolly)
			for (int i = 2; i < Length - 2; i += 4)
				animal.Row(X - half + i, (int)middle - 1 + i / 4 % 2 * 2, 2, Fur.Dark);
		if (IsSpotted)
			for (int i = 3; i < Length - 2; i += 4)
				animal.Row(X - half + i, (int)middle - 2 + i / 4 % 2 * 2, 2, White);
	}

	private void PaintSpines(Sprite animal, double middle, int half, Tones spines)
	{
		animal.Ellipse(X + 1, middle - 1, half + 1, Depth * .6, spines.Base);
		// Six spines from -10 to 140 degrees, where 0 is to the right and 90 straight up. They
		// stop before 150, which keeps the side of the face free.
		for (int degrees = -10; degrees < 150; degrees += 30)
		{
			var (up, across) = Math.SinCos(double.DegreesToRadians(degrees));
			// The dark line reaches beyond the ellipse, and the light one covers its inner end.
			Spine(.7, 1.45, spines.Base);
			Spine(.5, .8, spines.Light);

			void Spine(double from, double to, Colour colour) => animal.Line(Across(from), Up(from), Across(to), Up(to), colour);
			int Across(double part) => (int)Math.Round(X + across * part * (half + 1));
			int Up(double part) => (int)Math.Round(middle - 1 - up * part * Depth * .7);
		}
	}

	private void PaintLegs(Sprite animal, int belly, int half, AnimalPose pose)
	{
		int swing = GetSwing(pose);
		int width = Length > 20 ? 3 : 2;
		(int X, int Lift, int Swing, Colour Colour)[] legs =
		[
			(X - half + width + 2, 1, -swing, Fur.Dark), (X + half - 2 * width - 3, 1, swing, Fur.Dark),
			(X - half + 1, 0, swing, Fur.Base), (X + half - width - 1, 0, -swing, Fur.Base),
		];
		foreach (var (x, lift, step, colour) in legs)
		{
			// Follows the slope of the trunk: legs right of the middle stand 2 pixels higher than
			// those on the left.
			int up = lift + (x > X ? 1 : -1);
			int top = belly - 3 - up;
			// The 3 extra pixels reach up under the trunk, so no gap opens between them.
			int length = Leg + 3 - (step > 0 ? 1 : 0);
			animal.Rect(x + step, top, width, length, colour);
			animal.Rect(x + step, top + length - (Leg > 5 ? 2 : 1), width, Leg > 5 ? 2 : 1, Socks ?? Fur.Dark);
		}
	}

	private void PaintNeck(Sprite animal, int headX, double headY, double middle)
	{
		int width = Head / 2 + 1;
		for (int y = (int)headY; y < middle; y++)
		{
			// The neck moves 2 pixels to the right on its way down, towards the trunk. Math.Max
			// keeps the divisor at 1 or more when head and trunk are almost level.
			int x = headX - width / 2 + 1 + (int)(2 * (y - headY) / Math.Max(1, middle - headY));
			animal.Row(x, y, width, Fur.Base);
			if (Mane is { } mane)
				animal.Row(x + width - 1, y, 2, mane);
		}
	}

	private void PaintHead(Sprite animal, int x, double y, AnimalPose pose, bool fromBehind)
	{
		double radius = Head / 2.0;
		double flat = radius * .86;
		int top = (int)Math.Round(y - flat);
		PaintEars(animal, x, top, fromBehind);
		// The shadow of the head falls only on fur and belly. Pasted without that limit, it would
		// also darken the empty ground round the head.
		Picture shade = new(WIDTH, HEIGHT);
		shade.Ellipse(x + .5, y + .5, radius + .6, flat + .6, Fur.Dark);
		foreach (Colour fur in (Colour[])[Fur.Base, Fur.Light, Belly])
			animal.Paste(shade, 0, 0, onto: fur);
		animal.Ellipse(x, y, radius, flat, Fur.Base);
		animal.Ellipse(x, y - flat * .45, radius * .7, flat * .45, Fur.Light);
		if (Mane is { } mane)
			animal.Rect(x - 1, top - 1, 3, 3, mane);
		// Hanging ears lie on the back of the head, so they are painted once more after the head
		// has covered them.
		if (fromBehind && Ears == Ears.Hanging)
			PaintEars(animal, x, top, fromBehind);
		if (fromBehind)
			return;
		int eyes = (int)Math.Round(y - .5);
		// Both eyes are a pixel further left than the middle of the head, like the muzzle, since
		// it looks that way. With a head of 10 they are at x - 3 and x + 1.
		int left = x - Head / 4 - 1;
		int right = x + Head / 4 - 1;
		if (Face is { } face)
			animal.Ellipse(x - .5, y + flat * .2, radius * .72, flat * .72, face);
		if (Mask is { } mask)
		{
			animal.Rect(left - 1, eyes, 3, 3, mask);
			animal.Rect(right - 1, eyes, 3, 3, mask);
		}
		// Half of Muzzle goes to the middle and half to the radius, so the upper edge stays where
		// it is and the lower one sinks by the whole.
		animal.Ellipse(x - 1, y + flat * .55 + Muzzle / 2.0, radius * .55, flat * .42 + Muzzle / 2.0, Belly);
		// Closed eyes are lying strokes, open ones standing strokes.
		if (pose == AnimalPose.Rest)
		{
			animal.Row(left - 1, eyes + 1, 2, Ink);
			animal.Row(right, eyes + 1, 2, Ink);
		}
		else
		{
			animal.Column(left, eyes, 2, Ink);
			animal.Column(right, eyes, 2, Ink);
		}
		animal.Row(x - 2, (int)Math.Round(y + flat * .35) + Muzzle, 2, Ink);
		if (HasTusks)
			foreach (int tusk in (int[])[x - 4, x + 2])
				animal.Column(tusk, (int)Math.Round(y + flat * .35) + Muzzle, 2, White);
	}

	private void PaintEars(Sprite animal, int x, int top, bool fromBehind)
	{
		// The ears on the right are darker in most shapes, being on the shaded side. The head is
		// painted afterwards and covers their roots.
		int left = x - Head / 2 + 1;
		int right = x + Head / 2 - 3;
		Colour inside = fromBehind ? Fur.Base : Pink2;
		switch (Ears)
		{
			case Ears.Pointed:
				animal.Polygon([(left - 1, top + 4), (left, top - 3), (left + 4, top + 2)], Fur.Base);
				animal.Polygon([(right - 1, top + 2), (right + 3, top - 3), (right + 4, top + 4)], Fur.Dark);
				animal[left + 1, top] = inside;
				break;
			case Ears.Round:
				// Those of a monkey are at the sides of its face, and as bare.
				(int aside, int down) = Face is null ? (0, 1) : (2, 5);
				animal.Ellipse(left + 1 - aside, top + down, 2, 2, Face ?? Mask ?? Fur.Dark);
				animal.Ellipse(right + 2 + aside, top + down, 2, 2, Face ?? Mask ?? Fur.Dark);
				break;
			case Ears.Long:
				animal.Rounded(left + 1, top - 7, 3, 10, 1, Fur.Base);
				animal.Rounded(right, top - 7, 3, 10, 1, Fur.Dark);
				animal.Column(left + 2, top - 5, 5, inside);
				break;
			case Ears.Hanging:
				animal.Rounded(left - 2, top + 1, 3, 7, 1, Fur.Dark);
				animal.Rounded(right + 2, top + 1, 3, 7, 1, Fur.Dark);
				break;
			case Ears.Horns:
				animal.Line(left + 2, top, left, top - 4, Stone4);
				animal.Line(left + 3, top, left + 1, top - 4, Stone3);
				animal.Line(right, top, right + 2, top - 4, Stone4);
				animal.Line(right + 1, top, right + 3, top - 4, Stone3);
				animal.Rect(left - 2, top + 2, 3, 2, Fur.Dark);
				animal.Rect(right + 2, top + 2, 3, 2, Fur.Dark);
				break;
			case Ears.Antlers:
				foreach (var (start, side) in ((int, int)[])[(left + 1, -1), (right + 1, 1)])
				{
					animal.Line(start, top + 1, start + 2 * side, top - 7, Wood5);
					animal.Line(start + side, top + 1, start + 3 * side, top - 7, Wood4);
					animal.Line(start + side, top - 2, start + 4 * side, top - 4, Wood5);
				}
				animal.Rect(left - 2, top + 3, 3, 2, Fur.Dark);
				animal.Rect(right + 2, top + 3, 3, 2, Fur.Dark);
				break;
		}
	}

	/// <summary>
	/// Takes any picture, not just the sprite, since from behind the tail is first painted on its
	/// own. The place given is its root, and most shapes rise from there.
	/// </summary>
	private void PaintTail(Picture animal, int x, double y)
	{
		int top = (int)y;
		switch (Tail)
		{
			case Tail.Puff:
				animal.Ellipse(x, top - 1, 2.4, 2.4, Belly);
				break;
			case Tail.Tufted:
				animal.Column(x, top - 2, 6, Fur.Light);
				animal.Row(x - 1, top + 3, 3, Fur.Light);
				break;
			case Tail.Thin:
				animal.Line(x - 1, top - 1, x + 3, top + 4, Fur.Light);
				animal.Line(x, top - 1, x + 4, top + 4, Fur.Light);
				break;
			case Tail.Curl:
				animal.Line(x - 1, top, x + 1, top - 5, Fur.Base);
				animal.Line(x, top, x + 2, top - 5, Fur.Base);
				animal.Row(x - 1, top - 6, 3, Belly);
				break;
			case Tail.Bushy:
				animal.Ellipse(x + 2, top - 3, 3.4, 5, Fur.Base);
				animal.Ellipse(x + 3, top - 6, 2.4, 2.4, Belly);
				break;
			case Tail.Ringed:
				animal.Ellipse(x + 2, top - 2, 3, 5, Fur.Base);
				foreach (int ring in (int[])[-5, -2, 1])
					animal.Row(x, top + ring, 5, Mask ?? Fur.Dark);
				break;
			case Tail.Hair when Mane is { } mane:
				animal.Rounded(x - 1, top - 2, 3, 11, 1, mane);
				break;
		}
	}
}

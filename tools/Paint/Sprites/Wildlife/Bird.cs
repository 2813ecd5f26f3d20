/*
 * Paints a bird from ellipses, polygons and straight strokes, for one pose and one of two views.
 * Paint works out the middle of the trunk and of the head from Size, Leg and Neck, upward from the
 * ground. What is drawn later covers what was drawn before, so the order of the calls is the order
 * of depth. PaintWings serves both views, while PaintBack follows it for a bird that is seen from
 * behind and isn't in the air. The outline comes before eyes and beak, which therefore lie over
 * it.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>A bird. It looks to the lower left, or from behind to the upper left.</summary>
/// <param name="Feathers">Of most of it.</param>
/// <param name="Breast">Also of its face.</param>
/// <param name="Size">How wide its trunk is.</param>
internal sealed record Bird(Tones Feathers, Colour Breast, int Size)
{
	private const int X = 28;
	private const int GROUND = 48;

	/// <summary>
	/// Also the colour of the legs.
	/// </summary>
	public Colour Beak { get; init; } = Orange;
	public Colour? Cap { get; init; }
	public int Neck { get; init; }
	public int Leg { get; init; } = 2;
	public bool HasBigEyes { get; init; }

	public Sprite Paint(AnimalPose pose, bool fromBehind = false)
	{
		Sprite bird = new(Beast.WIDTH, Beast.HEIGHT, (X, GROUND));
		bool flies = pose is AnimalPose.Fly or AnimalPose.Glide;
		double radius = Size / 2.0;
		// The trunk's ellipse is radius * .8 high from its middle, so it ends where the legs
		// begin, or on the ground at rest. With Size 12 and Leg 2 the middle is 48 - 2 - 4.8 =
		// 41.2.
		double middle = GROUND - (pose == AnimalPose.Rest ? 0 : Leg) - radius * .8;
		double headX = X - radius * .6;
		// Eating cancels the neck, and the head comes to radius * .1 below the trunk's middle
		// however long the neck is. At rest it sinks by 1 and half the neck in whole pixels, so by
		// 5 for a neck of 9.
		double headY = middle - radius * .8 - Neck + (pose == AnimalPose.Eat ? Neck + radius * .9 : pose == AnimalPose.Rest ? 1 + Neck / 2 : 0);
		double head = radius * (HasBigEyes ? .9 : .66) + 1;
		if (!flies)
			bird.Shadow.Ellipse(X, GROUND, radius + 1, radius * .45, Ink);
		if (!flies && pose != AnimalPose.Rest)
		{
			// The legs stand at 26 and 29; a step spreads them to 25 and 30, the other brings them
			// together at 27 and 28.
			int swing = pose == AnimalPose.Step ? 1 : pose == AnimalPose.OtherStep ? -1 : 0;
			// Both legs begin two pixels above the trunk's lower edge. The trunk is drawn later
			// and hides the joint.
			bird.Column(X - 2 - swing, GROUND - Leg - 2, Leg + 2, Beak);
			bird.Column(X + 1 + swing, GROUND - Leg - 2, Leg + 1, Beak);
		}
		bird.Polygon([(X + radius * .4, middle - 1), (X + radius + 3, middle - 3), (X + radius + 3, middle), (X + radius * .4, middle + 2)], Feathers.Dark);
		bird.Ellipse(X, middle, radius, radius * .8, Feathers.Base);
		if (!fromBehind)
			bird.Ellipse(X - radius * .4, middle + 1, radius * .55, radius * .55, Breast);
		if (Neck > 0)
			bird.Polygon([(headX - 1, headY), (headX + 2, headY), (X, middle), (X - radius * .9, middle)], fromBehind ? Feathers.Base : Breast);
		// Lies a little lower and to the right of the head that covers it next, so just a dark rim
		// stays in sight.
		if (fromBehind)
			bird.Ellipse(headX + .6, headY + 1, head, head * .95, Feathers.Dark);
		bird.Ellipse(headX, headY, head, head * .95, Feathers.Base);
		if (!fromBehind)
			bird.Ellipse(headX - 1, headY + 1, head * .7, head * .55, Breast);
		if (Cap is { } cap)
			bird.Ellipse(headX, headY - head * .5, head * .9, head * .5, cap);
		if (HasBigEyes)
			foreach (double x in (double[])[headX - .8 * head, headX + .4 * head])
				bird.Rect((int)x, (int)(headY - head) - 1, 2, 3, Feathers.Dark);
		PaintWings(bird, pose, middle, radius);
		if (fromBehind && !flies)
			PaintBack(bird, middle, radius);
		bird.Outline(Plum);
		if (fromBehind)
			return bird;
		int eye = (int)Math.Round(headX - head * .45);
		int eyes = (int)Math.Round(headY - .5);
		int apart = HasBigEyes ? 4 : 3;
		if (HasBigEyes)
			foreach (int x in (int[])[eye, eye + apart])
				bird.Rect(x - 1, eyes - 1, 3, 3, Yellow);
		if (pose == AnimalPose.Rest)
			bird.Row(eye, eyes, 2, Ink);
		else
			foreach (int x in (int[])[eye, eye + apart])
				bird.Column(x, eyes - (HasBigEyes ? 0 : 1), HasBigEyes ? 1 : 2, Ink);
		int beak = HasBigEyes ? eye + 1 : eye - 2;
		bird.Rect(beak, eyes + 1, HasBigEyes ? 2 : Neck > 3 ? 4 : 3, 2, Beak);
		return bird;
	}

	/// <summary>Both wings are folded over it.</summary>
	private void PaintBack(Sprite bird, double middle, double radius)
	{
		bird.Ellipse(X - radius * .35, middle + 1, radius * .55, radius * .5, Feathers.Dark);
		bird.Ellipse(X - radius * .35, middle, radius * .45, radius * .36, Feathers.Light);
		if (HasBigEyes)
			foreach (var (x, y) in ((int, int)[])[(-4, 0), (-2, 2), (1, 0), (3, 2)])
				bird.Row(X + x, (int)middle + y - 1, 2, Breast);
	}

	private void PaintWings(Sprite bird, AnimalPose pose, double middle, double radius)
	{
		switch (pose)
		{
			case AnimalPose.Fly:
				bird.Polygon([(X - 2, middle), (X - radius - 1, middle - radius - 5), (X + 2, middle - radius)], Feathers.Dark);
				// The next polygon differs from this one in a single corner and covers the rest,
				// so a light strip remains along one edge.
				bird.Polygon([(X - 1, middle + 1), (X + radius + 3, middle - radius - 6), (X + radius * .9, middle + 1)], Feathers.Light);
				bird.Polygon([(X + 1, middle), (X + radius + 3, middle - radius - 6), (X + radius * .9, middle + 1)], Feathers.Base);
				break;
			case AnimalPose.Glide:
				bird.Polygon([(X - 2, middle - 1), (X - radius - 4, middle + 3), (X + 1, middle + 2)], Feathers.Dark);
				bird.Polygon([(X, middle - 2), (X + radius + 5, middle + 4), (X + 1, middle + 4)], Feathers.Light);
				break;
			default:
				bird.Ellipse(X + radius * .35, middle, radius * .6, radius * .5, Feathers.Dark);
				bird.Ellipse(X + radius * .35, middle - 1, radius * .5, radius * .34, Feathers.Light);
				break;
		}
	}
}

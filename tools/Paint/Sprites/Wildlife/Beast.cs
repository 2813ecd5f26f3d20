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
	public bool HasTusks { get; init; }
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
		int belly = GROUND - hop - (rests ? 1 : Leg);
		double middle = belly - Depth / 2.0;
		int half = Length / 2;
		// The trunk runs from the head up to the right, or down to it.
		int rise = fromBehind ? -1 : 1;
		int headX = X - half + 1;
		double headY = middle - Neck + (pose == AnimalPose.Eat ? Neck + 3 : rests ? 2 : 0)
			- (!fromBehind ? 0 : Neck > 3 ? 2 : Depth / 2.0 + 1);

		animal.Shadow.Ellipse(X, GROUND, half + 2, Depth / 3.0 + 1.5, Ink);

		if (fromBehind)
			PaintHead(animal, headX, headY, pose, fromBehind);
		else
			PaintTail(animal, X + half, middle - rise, fromBehind);
		if (!rests)
			PaintLegs(animal, belly, half, pose, rise);
		PaintTrunk(animal, middle, half, rise);
		if (Spines is { } spines)
			PaintSpines(animal, middle, half, spines);
		if (Neck > 3)
			PaintNeck(animal, headX, headY, middle, half);
		if (fromBehind)
			PaintTail(animal, X + half - 1, middle + 1, fromBehind);
		else
			PaintHead(animal, headX, headY, pose, fromBehind);
		animal.Outline(Plum);
		return animal;
	}

	private void PaintTrunk(Sprite animal, double middle, int half, int rise)
	{
		for (int i = 0; i < Length; i++)
		{
			double across = (i + .5 - half) / half;
			double height = Depth * Math.Sqrt(Math.Max(0, 1 - .8 * across * across));
			int top = (int)Math.Round(middle - height / 2 - rise * (i - half) / 6.0);
			int bottom = (int)Math.Round(middle + height / 2 - rise * (i - half) / 6.0);
			// The shadow on a head behind it.
			if (animal[X - half + i, top - 1] != None)
				animal[X - half + i, top - 1] = Fur.Dark;
			animal.Column(X - half + i, top, bottom - top, Fur.Base);
			animal.Column(X - half + i, top, Math.Max(2, (bottom - top) / 4), Fur.Light);
			// Large ones lie in their own shadow; on small ones the pale belly ends before the legs.
			animal.Column(X - half + i, bottom - 2, 2, IsWoolly || Length > 18 || i < 3 || i > Length - 4 ? Fur.Dark : Belly);
		}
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
		for (int degrees = -10; degrees < 150; degrees += 30)
		{
			var (up, across) = Math.SinCos(double.DegreesToRadians(degrees));
			Spine(.7, 1.45, spines.Base);
			Spine(.5, .8, spines.Light);

			void Spine(double from, double to, Colour colour) => animal.Line(Across(from), Up(from), Across(to), Up(to), colour);
			int Across(double part) => (int)Math.Round(X + across * part * (half + 1));
			int Up(double part) => (int)Math.Round(middle - 1 - up * part * Depth * .7);
		}
	}

	private void PaintLegs(Sprite animal, int belly, int half, AnimalPose pose, int rise)
	{
		int swing = pose switch { AnimalPose.Step or AnimalPose.Fly => 1, AnimalPose.OtherStep or AnimalPose.Glide => -1, _ => 0 };
		int width = Length > 20 ? 3 : 2;
		(int X, int Lift, int Swing, Colour Colour)[] legs =
		[
			(X - half + width + 2, 1, -swing, Fur.Dark), (X + half - 2 * width - 3, 1, swing, Fur.Dark),
			(X - half + 1, 0, swing, Fur.Base), (X + half - width - 1, 0, -swing, Fur.Base),
		];
		foreach (var (x, lift, step, colour) in legs)
		{
			int up = lift + (x > X ? rise : -rise);
			int top = belly - 3 - up;
			int length = Leg + 3 - (step > 0 ? 1 : 0);
			animal.Rect(x + step, top, width, length, colour);
			animal.Rect(x + step, top + length - (Leg > 5 ? 2 : 1), width, Leg > 5 ? 2 : 1, Socks ?? Fur.Dark);
		}
	}

	private void PaintNeck(Sprite animal, int headX, double headY, double middle, int half)
	{
		int width = Head / 2 + 1;
		for (int y = (int)headY; y < middle; y++)
		{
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
		Picture shade = new(WIDTH, HEIGHT);
		shade.Ellipse(x + .5, y + .5, radius + .6, flat + .6, Fur.Dark);
		foreach (Colour fur in (Colour[])[Fur.Base, Fur.Light, Belly])
			animal.Paste(shade, 0, 0, onto: fur);
		animal.Ellipse(x, y, radius, flat, Fur.Base);
		animal.Ellipse(x, y - flat * .45, radius * .7, flat * .45, Fur.Light);
		if (Mane is { } mane)
			animal.Rect(x - 1, top - 1, 3, 3, mane);
		if (fromBehind)
			return;
		int eyes = (int)Math.Round(y - .5);
		int left = x - Head / 4 - 1;
		int right = x + Head / 4 - 1;
		if (Face is { } face)
			animal.Ellipse(x - .5, y + flat * .2, radius * .72, flat * .72, face);
		if (Mask is { } mask)
		{
			animal.Rect(left - 1, eyes, 3, 3, mask);
			animal.Rect(right - 1, eyes, 3, 3, mask);
		}
		animal.Ellipse(x - 1, y + flat * .55 + Muzzle / 2.0, radius * .55, flat * .42 + Muzzle / 2.0, Belly);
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
				animal.Ellipse(left + 1, top + 1, 2, 2, Fur.Dark);
				animal.Ellipse(right + 2, top + 1, 2, 2, Fur.Dark);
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

	private void PaintTail(Sprite animal, int x, double y, bool fromBehind)
	{
		int top = (int)y;
		switch (Tail)
		{
			case Tail.Puff:
				animal.Ellipse(x, top - (fromBehind ? 0 : 1), 2.4, 2.4, Belly);
				break;
			case Tail.Thin:
				animal.Line(x - 1, top - 1, x + 3, top + 4, Fur.Dark);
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
				animal.Row(x - 1, top - 4, 7, Fur.Dark);
				animal.Row(x - 1, top - 1, 7, Fur.Dark);
				break;
			case Tail.Hair when Mane is { } mane:
				animal.Rounded(x - 1, top - 2, 3, 11, 1, mane);
				break;
		}
	}
}

using System;
using zorva.vessa.surface;

namespace zorva.framework.view;

// Rectangles that were drawn close to each other overlap by their margins. Those that share a collision bit are cut, each by half of
// what they have in common.
public abstract partial class ZvSurfaceBase<Surface>
{
	/// <summary>What the last rectangle overlaps, the farthest first.</summary>
	private TouchComponent[] buffer_ = [];

	/// <summary>The squares of their distances.</summary>
	private int[] distance_ = [];

	/// <summary>Do two rectangles overlap, or touch each other?</summary>
	public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
		x1 + w1 >= x2 && x2 + w2 >= x1 && y1 + h1 >= y2 && y2 + h2 >= y1;

	/// <summary>Cuts a rectangle and those of the same widget that it overlaps.</summary>
	protected void SplitOverlaps(TouchComponent added)
	{
		int found = FindOverlaps(added);
		for (int i = 0; i < found; i++)
			Split(buffer_[i], added);
	}

	private int FindOverlaps(TouchComponent added)
	{
		if (buffer_.Length < GetComponentLength())
		{
			Array.Resize(ref buffer_, 2 * GetComponentLength());
			Array.Resize(ref distance_, buffer_.Length);
		}
		int bits = GetCollisionBits(added);
		int found = 0;
		for (int i = 0; i < GetComponentLength(); i++)
		{
			TouchComponent other = GetComponent(i);
			if (other == added || other.component != added.component || other.GetPriority() != added.GetPriority()
				|| !CheckHitRect(added.x, added.y, added.width, added.height, other.x, other.y, other.width, other.height)
				|| (GetCollisionBits(other) & 1 << added.id) == 0 && (bits & 1 << other.id) == 0)
				continue;
			int dx = CenterX(added) - CenterX(other);
			int dy = CenterY(added) - CenterY(other);
			int distance = dx * dx + dy * dy;
			int place = found++;
			for (; place > 0 && distance_[place - 1] < distance; place--)
				(buffer_[place], distance_[place]) = (buffer_[place - 1], distance_[place - 1]);
			(buffer_[place], distance_[place]) = (other, distance);
		}
		return found;
	}

	/// <summary>Kinds have a bit each, by their number; every 32nd shares it.</summary>
	private static int GetCollisionBits(TouchComponent component) =>
		(FindTouchComponent(component.id) is { IsCollision: true } ? 1 << component.id : 0) | (component.option?.collisionBits ?? 0);

	private static int CenterX(TouchComponent component) => component.x + component.width / 2;

	private static int CenterY(TouchComponent component) => component.y + component.height / 2;

	/// <summary>Cuts two rectangles in the direction in which they have less in common.</summary>
	private static void Split(TouchComponent old, TouchComponent added)
	{
		int overlapX = old.x < added.x || old.x == added.x && CenterX(old) < CenterX(added)
			? old.x + old.width - added.x
			: added.x + added.width - old.x;
		int overlapY = old.y < added.y || old.y == added.y && CenterY(old) < CenterY(added)
			? old.y + old.height - added.y
			: added.y + added.height - old.y;
		bool across = overlapX < overlapY && (old.x != added.x || old.width != added.width)
			|| old.y == added.y && old.height == added.height;
		if (across)
		{
			bool first = old.x < added.x || old.x == added.x && old.width / 2 == added.width / 2;
			(TouchComponent left, TouchComponent right) = first ? (old, added) : (added, old);
			int cut = overlapX - overlapX / 2;
			left.width -= overlapX / 2;
			right.x += cut;
			right.width -= cut;
		}
		else
		{
			bool first = old.y < added.y || old.y == added.y && CenterY(old) < CenterY(added);
			(TouchComponent upper, TouchComponent lower) = first ? (old, added) : (added, old);
			int cut = overlapY - overlapY / 2;
			upper.height -= overlapY / 2;
			lower.y += cut;
			lower.height -= cut;
		}
	}
}

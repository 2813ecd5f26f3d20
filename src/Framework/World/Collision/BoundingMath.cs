using zorva.vessa.math;
using zorva.vessa.type;

namespace zorva.framework.world.collision;

/// <summary>
/// Where shapes hit one another on the ground. Heights only tell whether they can. The time of a hit is 0 for shapes that meet
/// already, and else the part of the step that goes before.
/// </summary>
public static class BoundingMath
{
	public static Hit IsHit(BoundingCylinder from, BoundingCylinder to, float deltaTime)
	{
		PointF way = to.position_ - from.position_;
		if (from.Height < way.H || to.Height + way.H < 0)
			return false;
		PointF move = (from.vector_ - to.vector_) * deltaTime;
		CircleF both = new(way, from.Radius + to.Radius);
		return way.Length2 < both.Radius * both.Radius
			? new Hit(from.position_ + move / 2, 0)
			: Reach(from, move, ZorvaMath.CheckHitLineCircle(default, move, both));
	}

	public static Hit IsHit(BoundingCylinder from, BoundingLine to, float deltaTime)
	{
		PointF move = (from.vector_ - to.vector_) * deltaTime;
		PointF offset = to.position_ - from.position_;
		for (int i = 1; i < to.Lines.Length; i++)
			if (IsHit(from, offset + to.Lines[i - 1], offset + to.Lines[i], move) is { IsHit: true } hit)
				return hit;
		return false;
	}

	public static Hit IsHit(BoundingLine from, BoundingLine to, float deltaTime)
	{
		PointF move = (to.vector_ - from.vector_) * deltaTime;
		PointF offset = to.position_ - from.position_;
		for (int i = 1; i < from.Lines.Length; i++)
		{
			for (int j = 1; j < to.Lines.Length; j++)
			{
				(PointF start, PointF end) = (offset + to.Lines[j - 1], offset + to.Lines[j]);
				if (IsHit(from, from.Lines[i - 1], from.Lines[i], start, end, move) is { IsHit: true } hit)
					return hit;
			}
		}
		return false;
	}

	/// <summary>A cylinder and one segment, given from the middle of the cylinder's foot.</summary>
	private static Hit IsHit(BoundingCylinder from, PointF start, PointF end, PointF move)
	{
		PointF way = new(end.X - start.X, end.Y - start.Y, 0);
		if (way.Length2 == 0 || from.Height < start.H && from.Height < end.H || start.H < 0 && end.H < 0)
			return false;
		PointF along = way / way.Length;
		PointF side = new PointF(along.Y, -along.X, 0) * from.Radius;
		if (ZorvaMath.IsContainPoint([start - side, start + side, end + side, end - side], 0, 0))
			return new Hit(from.position_ + start - along * along.Dot(start), 0);
		foreach (PointF tip in (PointF[])[start, end])
			if (tip.Length2 < from.Radius * from.Radius)
				return new Hit(from.position_ + tip / 2, 0);
		Hit hit = Nearer(
			Nearer(
				ZorvaMath.CheckHitLine(default, move, start - side, end - side),
				ZorvaMath.CheckHitLine(default, move, start + side, end + side)),
			Nearer(
				ZorvaMath.CheckHitLineCircle(default, move, new CircleF(start, from.Radius)),
				ZorvaMath.CheckHitLineCircle(default, move, new CircleF(end, from.Radius))));
		return Reach(from, move, hit);
	}

	/// <summary>Two segments, given from the position of the first line. The second one moves.</summary>
	private static Hit IsHit(BoundingLine from, PointF a, PointF b, PointF c, PointF d, PointF move)
	{
		if (ZorvaMath.CheckHitLine(a, b, c, d) is { IsHit: true } now)
			return new Hit(from.position_ + now.CrossPoint, 0);
		if (move.Length2 == 0)
			return false;
		Hit hit = ZorvaMath.CheckHitLine(a, b, d, d + move);
		if (!hit)
			hit = ZorvaMath.CheckHitLine(a, b, d + move, c + move);
		if (!hit)
			hit = ZorvaMath.CheckHitLine(a, b, c + move, c);
		return hit ? new Hit(from.position_ + hit.CrossPoint, 1) : hit;
	}

	private static Hit Nearer(Hit a, Hit b) => !a.IsHit || b.IsHit && b.CrossPoint.Length2 < a.CrossPoint.Length2 ? b : a;

	/// <param name="hit">On the way that the cylinder moves, from where it is.</param>
	private static Hit Reach(BoundingCylinder from, PointF move, Hit hit) =>
		hit ? new Hit(from.position_ + hit.CrossPoint, hit.CrossPoint.Length / move.Length) : hit;
}

using System;
using System.Collections.Generic;
using zorva.framework.world.collision;
using zorva.vessa.type;

namespace zorva.framework.world.objects;

// The shapes that it can be hit by. No world tests them by itself.
public abstract partial class WorldObject
{
	private const int NO_ID = -1;

	private readonly List<BoundingBase> boundings_ = [];

	/// <summary>Around all shapes, from its position.</summary>
	private RectF boundingRect;

	/// <param name="offset">The middle of its foot, from the position.</param>
	public void AddBoundingCylinder(PointF offset, float radius, float height) =>
		AddBounding(new BoundingCylinder(NO_ID) { Cylinder = new CylinderF(offset.X, offset.Y, offset.H, radius, height) });

	/// <inheritdoc cref="AddBoundingLines"/>
	public void AddBoundingLine(PointF pt1, PointF pt2) => AddBoundingLines([pt1, pt2]);

	/// <param name="points">From its position.</param>
	public void AddBoundingLines(PointF[] points) => AddBounding(new BoundingLine(NO_ID) { Lines = points });

	public void AddBounding(BoundingBase bb)
	{
		bb.Object = this;
		boundings_.Add(bb);
	}

	/// <summary>Tells the shapes where it is and how it moves, and finds their common rectangle.</summary>
	public void UpdateBoundings()
	{
		if (boundings_.Count == 0)
			return;
		(float left, float top) = (float.MaxValue, float.MaxValue);
		(float right, float bottom) = (float.MinValue, float.MinValue);
		foreach (BoundingBase shape in boundings_)
		{
			shape.Follow(this);
			RectF area = shape.GetRect();
			(left, top) = (Math.Min(left, area.Left), Math.Min(top, area.Top));
			(right, bottom) = (Math.Max(right, area.Right), Math.Max(bottom, area.Bottom));
		}
		boundingRect = new RectF(left, top, right - left, bottom - top);
	}

	/// <summary>All hits of its shapes by those of another; null for none.</summary>
	/// <param name="deltaTime">How much of an update the test looks ahead.</param>
	public List<Collision> CheckCollision(WorldObject target, float deltaTime)
	{
		List<Collision> hits = null;
		foreach (BoundingBase own in boundings_)
			foreach (BoundingBase other in target.boundings_)
				if (own.IsHit(other, deltaTime) is { IsHit: true } hit)
					(hits ??= []).Add(new Collision(hit, own, other));
		return hits;
	}
}

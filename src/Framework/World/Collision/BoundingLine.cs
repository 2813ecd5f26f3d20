/*
 * Joins points into a path that BoundingMath tests segment by segment, so fewer than two points
 * never hit.
 */
using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.world.collision;

/// <summary>A line of one segment or more.</summary>
public class BoundingLine(int id) : BoundingBase(id)
{
	/// <summary>Its points, from the object's position.</summary>
	public PointF[] Lines { get; set; }

	/// <summary>
	/// BoundingMath takes a cylinder before a line, so the two change places here.
	/// </summary>
	public override Hit IsHit(BoundingBase target, float deltaTime) => target switch
	{
		BoundingCylinder cylinder => BoundingMath.IsHit(cylinder, this, deltaTime),
		BoundingLine line => BoundingMath.IsHit(this, line, deltaTime),
		_ => false,
	};

	/// <summary>
	/// Points (-2, 1) and (3, 5) give left -2, top 1, width 5, height 4; an empty array throws.
	/// </summary>
	public override RectF GetRect()
	{
		(float left, float top) = (Lines.Min(point => point.X), Lines.Min(point => point.Y));
		return new RectF(left, top, Lines.Max(point => point.X) - left, Lines.Max(point => point.Y) - top);
	}

	public override void Serialize(OutputStream os)
	{
		base.Serialize(os);
		// The count goes first, for Deserialize to know how many points follow.
		StreamUtil.WriteInt(os, Lines.Length);
		foreach (PointF point in Lines)
			StreamUtil.WritePointF(os, point);
	}

	public override void Deserialize(InputStream stream)
	{
		base.Deserialize(stream);
		List<PointF> points = [];
		for (int rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
			points.Add(StreamUtil.ReadPointF(stream));
		Lines = [.. points];
	}
}

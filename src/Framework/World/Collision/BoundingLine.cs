using System;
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

	public override Hit IsHit(BoundingBase target, float deltaTime) => target switch
	{
		BoundingCylinder cylinder => BoundingMath.IsHit(cylinder, this, deltaTime),
		BoundingLine line => BoundingMath.IsHit(this, line, deltaTime),
		_ => false,
	};

	public override RectF GetRect() => throw new NotImplementedException();

	public override void Serialize(OutputStream os)
	{
		base.Serialize(os);
		StreamUtil.WriteInt(os, Lines.Length);
		foreach (PointF point in Lines)
			StreamUtil.WritePointF(os, point);
	}

	public override void Deserialize(InputStream stream) => throw new NotImplementedException();
}

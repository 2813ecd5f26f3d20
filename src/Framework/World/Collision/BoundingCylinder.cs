using java.io;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.world.collision;

/// <summary>An upright cylinder. Hits look for it at the position of its object, wherever its own middle is.</summary>
public class BoundingCylinder(int id) : BoundingBase(id)
{
	/// <summary>From the object's position.</summary>
	public CylinderF Cylinder { get; set; }

	public float X => Cylinder.X;
	public float Y => Cylinder.Y;
	public float H => Cylinder.H;
	public float Radius => Cylinder.Radius;
	public float Height => Cylinder.Height;

	public override Hit IsHit(BoundingBase target, float deltaTime) => target switch
	{
		BoundingCylinder cylinder => BoundingMath.IsHit(this, cylinder, deltaTime),
		BoundingLine line => BoundingMath.IsHit(this, line, deltaTime),
		_ => false,
	};

	public override RectF GetRect() => new(X - Radius, Y - Radius, 2 * Radius, 2 * Radius);

	public override void Serialize(OutputStream os)
	{
		base.Serialize(os);
		StreamUtil.WriteCylinderF(os, Cylinder);
	}

	public override void Deserialize(InputStream stream)
	{
		base.Deserialize(stream);
		Cylinder = StreamUtil.ReadCylinderF(stream);
	}
}

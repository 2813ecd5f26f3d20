using java.io;
using zorva.framework.world.objects;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.world.collision;

/// <summary>A shape that an object of a world can be hit by.</summary>
public abstract class BoundingBase(int id) : ISerializable
{
	/// <summary>Where its object was and how it moved when it last told its shapes.</summary>
	protected internal PointF position_;
	protected internal PointF vector_;
	private float rotate_;
	private PointF scale_ = new(1, 1, 1);

	public int Id { get; private set; } = id;

	/// <summary>Whose shape it is.</summary>
	public WorldObject Object { get; internal set; }

	/// <summary>Does it hit another, or will it?</summary>
	/// <param name="deltaTime">How much of an update the test looks ahead.</param>
	public abstract Hit IsHit(BoundingBase target, float deltaTime);

	/// <summary>The rectangle around it on the ground, from the object's position.</summary>
	public abstract RectF GetRect();

	public virtual void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, Id);
		StreamUtil.WritePointF(os, position_);
		StreamUtil.WritePointF(os, vector_);
		StreamUtil.WriteFloat(os, rotate_);
		StreamUtil.WritePointF(os, scale_);
	}

	public virtual void Deserialize(InputStream stream)
	{
		Id = StreamUtil.ReadInt(stream);
		position_ = StreamUtil.ReadPointF(stream);
		vector_ = StreamUtil.ReadPointF(stream);
		rotate_ = StreamUtil.ReadFloat(stream);
		scale_ = StreamUtil.ReadPointF(stream);
	}

	internal void Follow(WorldObject obj) =>
		(position_, vector_, rotate_, scale_) = (obj.Position, obj.Speed, obj.Rotate, obj.Scale);
}

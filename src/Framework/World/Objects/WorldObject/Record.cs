/*
 * Saves and restores an object in two layers: SerializeLocal writes the common state, with
 * overrides adding theirs to the same stream, and OnSerialize fills a separate block behind it.
 * Reading mirrors this, so a field must keep its position on both sides. Each collision shape has
 * a type tag ahead of its own data, from which the reader picks the class to create.
 */
using System;
using java.io;
using zorva.framework.world.collision;
using zorva.vessa.util;

namespace zorva.framework.world.objects;

// Its record: what all objects have, then what its class adds, then a block of the game's own.
public abstract partial class WorldObject
{
	/// <summary>
	/// These tags stand in saved records, so a changed number makes stored shapes load as the wrong
	/// class or throw.
	/// </summary>
	private const int CYLINDER = 0;
	private const int LINE = 1;

	public void Serialize(OutputStream stream)
	{
		SerializeLocal(stream);
		using ByteArrayOutputStream block = new();
		OnSerialize(block);
		StreamUtil.Write(stream, block.ToByteArray(), true);
	}

	public void Deserialize(InputStream stream)
	{
		DeserializeLocal(stream);
		using ByteArrayInputStream block = new(StreamUtil.Read(stream, true));
		// The block has already been taken whole from the main stream, so bytes left unread here
		// don't shift what follows.
		OnDeserialize(block);
	}

	public virtual void SerializeLocal(OutputStream stream)
	{
		StreamUtil.WriteLong(stream, Id);
		StreamUtil.WritePointF(stream, Position);
		StreamUtil.WritePointF(stream, Speed);
		StreamUtil.WriteFloat(stream, Rotate);
		StreamUtil.WritePointF(stream, LastPosition);
		StreamUtil.WritePointF(stream, LastSpeed);
		StreamUtil.WriteFloat(stream, LastRotate);
		StreamUtil.WritePointF(stream, Scale);
		StreamUtil.WriteInt(stream, (int)Flag);
		StreamUtil.WriteBoolean(stream, IsDisposed);
		StreamUtil.WriteInt(stream, boundings_.Count);
		foreach (BoundingBase shape in boundings_)
		{
			// Whatever isn't a cylinder is tagged as a line, so another kind of shape needs its
			// own tag here and a case in DeserializeLocal.
			StreamUtil.WriteByte(stream, (byte)(shape is BoundingCylinder ? CYLINDER : LINE));
			shape.Serialize(stream);
		}
		StreamUtil.WriteRectF(stream, boundingRect);
	}

	/// <summary>What the game adds.</summary>
	public virtual void OnSerialize(OutputStream stream)
	{
	}

	public virtual void DeserializeLocal(InputStream stream)
	{
		Id = StreamUtil.ReadLong(stream);
		Position = StreamUtil.ReadPointF(stream);
		Speed = StreamUtil.ReadPointF(stream);
		Rotate = StreamUtil.ReadFloat(stream);
		LastPosition = StreamUtil.ReadPointF(stream);
		LastSpeed = StreamUtil.ReadPointF(stream);
		LastRotate = StreamUtil.ReadFloat(stream);
		Scale = StreamUtil.ReadPointF(stream);
		Flag = (Flags)StreamUtil.ReadInt(stream);
		IsDisposed = StreamUtil.ReadBoolean(stream);
		for (int rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
		{
			BoundingBase shape = StreamUtil.ReadByte(stream) switch
			{
				CYLINDER => new BoundingCylinder(NO_ID),
				LINE => new BoundingLine(NO_ID),
				sbyte type => throw new InvalidOperationException($"illegal bounding type : {type}"),
			};
			shape.Deserialize(stream);
			AddBounding(shape);
		}
		boundingRect = StreamUtil.ReadRectF(stream);
	}

	public virtual void OnDeserialize(InputStream stream)
	{
	}
}

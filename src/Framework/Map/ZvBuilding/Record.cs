using java.io;
using zorva.framework.map.data;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>How a building is saved.</summary>
public partial class ZvBuilding
{
	/// <summary>Has the table lost its model since it was saved? Then the map removes it as soon as the whole game is read.</summary>
	internal bool IsLost { get; private set; }

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteShort(stream, (short)ModelId);
		StreamUtil.WriteShort(stream, (short)xi_);
		StreamUtil.WriteShort(stream, (short)yi_);
		StreamUtil.WriteShort(stream, (short)Frame);
		StreamUtil.WriteString(stream, name_);
		StreamUtil.WriteBoolean(stream, IsDisposed);
		StreamUtil.WriteInt(stream, WorkingMode);
		StreamUtil.WriteLong(stream, WorkingTime);
		StreamUtil.WriteLong(stream, WorkingTimeMax);
		StreamUtil.WriteBoolean(stream, WorkingRealTime);
		StreamUtil.WriteLong(stream, workingLastTime_);
		StreamUtil.WriteShort(stream, (short)Objects.Count);
		foreach (ChipObject part in Objects)
			part.Serialize(stream);
		StreamUtil.WriteShort(stream, (short)Values.Count);
		foreach ((string key, int value) in Values)
		{
			StreamUtil.WriteString(stream, key);
			StreamUtil.WriteInt(stream, value);
		}
		StreamUtil.WriteBoolean(stream, extension_ != null);
		extension_?.Serialize(stream);
		OnSerialize(stream);
	}

	/// <summary>Reads it, when it has its map. The map gives it its cells once it has read those.</summary>
	public void Deserialize(InputStream stream)
	{
		int id = StreamUtil.ReadShort(stream);
		(xi_, yi_) = (StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream));
		int frame = StreamUtil.ReadShort(stream);
		IsLost = !Map.HasModel(id);
		SetModelId(IsLost ? Map.GetLostModel(id) : id, IsLost ? 0 : frame);
		name_ = StreamUtil.ReadString(stream);
		IsDisposed = StreamUtil.ReadBoolean(stream);
		WorkingMode = StreamUtil.ReadInt(stream);
		WorkingTime = StreamUtil.ReadLong(stream);
		WorkingTimeMax = StreamUtil.ReadLong(stream);
		WorkingRealTime = StreamUtil.ReadBoolean(stream);
		workingLastTime_ = StreamUtil.ReadLong(stream);
		// The model may have got or lost parts since then.
		int parts = StreamUtil.ReadShort(stream);
		for (int i = 0; i < parts; i++)
			(FindObject(i) ?? new ChipObject()).Deserialize(stream);
		Values.Clear();
		for (int count = StreamUtil.ReadShort(stream); count > 0; count--)
			Values[StreamUtil.ReadString(stream)] = StreamUtil.ReadInt(stream);
		if (StreamUtil.ReadBoolean(stream))
		{
			if (extension_ == null)
				throw new IllegalFileException($"{this} has no extension any more");
			extension_.Deserialize(stream);
		}
		OnDeserialize(stream);
	}

	/// <summary>Writes what the game adds.</summary>
	public virtual void OnSerialize(OutputStream stream)
	{
	}

	public virtual void OnDeserialize(InputStream stream)
	{
	}
}

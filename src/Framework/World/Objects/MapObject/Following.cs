using System;
using System.Collections.Generic;
using zorva.framework.world.objects;
using zorva.vessa.type;

namespace zorva.framework.map.objects;

/// <summary>Going where another walker went.</summary>
public partial class MapObject
{
	/// <summary>How many steps it remembers.</summary>
	private const int RECORD = 21;

	/// <summary>A follower makes up such a part of the distance in an update.</summary>
	private const float CATCH_UP = 1f / 5;

	/// <summary>The walker that it follows when it has nothing to do; null for none.</summary>
	public MapObject trace_;

	/// <summary>How many steps behind.</summary>
	private int traceOffset_ = 5;

	/// <summary>Where it was, the last place first; null while nobody has wanted to know.</summary>
	private List<PointF> positionRecord_;
	private PointF lastPosition_;

	/// <param name="trace">Null to follow nobody.</param>
	/// <param name="offset">How many steps behind.</param>
	public void SetTrace(MapObject trace, int offset)
	{
		(trace_, traceOffset_) = (trace, offset);
		trace?.StartRecordPosition();
	}

	/// <summary>From now on it remembers where it was.</summary>
	public void StartRecordPosition() => positionRecord_ ??= new List<PointF>(RECORD);

	/// <summary>Remembers where it is, unless it stands still.</summary>
	public void RecordPosition()
	{
		if (positionRecord_ == null || Position.Equals(lastPosition_))
			return;
		if (positionRecord_.Count == RECORD)
			positionRecord_.RemoveAt(RECORD - 1);
		positionRecord_.Insert(0, Position);
		lastPosition_ = Position;
	}

	/// <summary>The first who follows it, or null.</summary>
	public MapObject GetTracer()
	{
		foreach (WorldObject obj in World.Objects)
			if (obj is MapObject walker && walker.trace_ == this)
				return walker;
		return null;
	}

	public MapObject[] GetTracers() => Array.FindAll(World.GetObjects<MapObject>(), walker => walker.trace_ == this);

	public int GetTracersNum() => GetTracers().Length;

	private void Follow()
	{
		if (trace_?.positionRecord_ is not { Count: > 0 } record || task_ is { Empty: false })
			return;
		bool isBehind = traceOffset_ < record.Count;
		PointF target = isBehind ? record[traceOffset_] : record[^1];
		float catchUp = (target - Position).Length * CATCH_UP;
		Move(target.X, target.Y, isBehind ? Math.Max(catchUp, GetMoveSpeed()) : Math.Min(catchUp, GetMoveSpeed()));
	}
}

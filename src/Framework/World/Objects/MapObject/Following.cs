using System;

namespace zorva.framework.map.objects;

/// <summary>Going where another walker went.</summary>
public partial class MapObject
{
	/// <summary>The walker that it follows when it has nothing to do; null for none.</summary>
	public MapObject trace_;

	/// <param name="trace">Null to follow nobody.</param>
	/// <param name="offset">How many steps behind.</param>
	public void SetTrace(MapObject trace, int offset) => throw new NotImplementedException();

	/// <summary>From now on it remembers where it was.</summary>
	public void StartRecordPosition() => throw new NotImplementedException();

	public void RecordPosition() => throw new NotImplementedException();

	/// <summary>The first who follows it, or null.</summary>
	public MapObject GetTracer() => throw new NotImplementedException();

	public MapObject[] GetTracers() => throw new NotImplementedException();

	public int GetTracersNum() => throw new NotImplementedException();
}

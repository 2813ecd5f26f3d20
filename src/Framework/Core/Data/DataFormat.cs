using System;

namespace zorva.framework.data;

/// <summary>What a row class tells of its table.</summary>
/// <param name="file">The table's file in the archive; null or empty when it has none.</param>
/// <param name="loadMode">How its cells find the fields.</param>
/// <param name="binId">The block that it takes in a saved game; -1 when it isn't saved.</param>
/// <param name="fields">The fields that are saved of each row; may be null.</param>
public class DataFormat(string file, DataLoad loadMode, int binId, SerializeField[] fields)
{
	public string File => file;
	public DataLoad LoadMode => loadMode;
	public int BinId => binId;
	public SerializeField[] Fields => fields;

	/// <summary>Called once when all tables are loaded, to gather rows for instance.</summary>
	public Action OnLoadAll { get; init; }
}

using zorva.framework.data;

namespace ui;

/// <inheritdoc/>
public class DataList(int id, params DataPack[] list) : ZvDataList<DataPack>(id, list)
{
	/// <summary>The rows that a window turns its pages through.</summary>
	public static DataList Of<T>(params T[] rows) => new(0, System.Array.ConvertAll(rows, static row => DataPack.Make(row)));
}

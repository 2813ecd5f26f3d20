using zorva.framework.data;

namespace ui;

/// <inheritdoc/>
public class DataList(int id, params DataPack[] list) : ZvDataList<DataPack>(id, list);

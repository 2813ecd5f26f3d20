using System;
using zorva.framework.data;

namespace ui;

/// <summary>What lists of the game show: mostly a row of a data table.</summary>
public class DataPack : ZvDataPack<DataPack>
{
	/// <summary>Empty for what is no row.</summary>
	public override string Name => Row?.name_ ?? "";

	private BaseData Row => Type?.IsSubclassOf(typeof(BaseData)) == true ? Get<BaseData>() : null;

	/// <summary>Is it a row that the player hasn't looked at yet?</summary>
	public bool IsNew() => Row?.new_ ?? false;

	protected override int DataToId(Type type, object data) => -1;

	protected override object DataFromId(Type type, int id) => null;
}

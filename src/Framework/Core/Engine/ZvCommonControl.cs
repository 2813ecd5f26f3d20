using zorva.framework.data;
using zorva.vessa.ui;

namespace zorva.framework;

/// <summary>Adds the events of buildings. A row of a data table travels as its number.</summary>
public class ZvCommonControl : CommonControl
{
	// Each has the number of the building's model as its value, and the building as "b".
	public static readonly Id EVT_BUILD_START = RegistId();
	public static readonly Id EVT_BUILD_FINISH = RegistId();
	public static readonly Id EVT_BUILD_DESTRUCT = RegistId();

	public override int ToId<T>(T obj) => IsRow<T>() && obj is BaseData row ? row.id_ : -1;

	public override T FromId<T>(int id) => IsRow<T>() && id != -1 ? (T)(object)BaseData.GetDataList(typeof(T))[id] : default;

	private static bool IsRow<T>() => typeof(T).IsSubclassOf(typeof(BaseData));
}

using data;
using ui;

namespace form;

// Rows of tables are marked as new until the player has seen them.
public partial class SubForm
{
	/// <summary>A facility isn't new any more once it stands in the camp.</summary>
	public static void UpdateChipModelNew()
	{
		foreach (ChipModel row in ChipModel.data)
		{
			if (row is { state_: ChipModel.STATE_FINDED } && (!row.Check(ChipModel.FLAG_UNIQUE) || row.GetStockNum() == 0)
				&& AppData.GetInstance().map_.GetBuildingNum(row) > 0)
				row.new_ = false;
		}
	}

	public static void UpdateKukakuDataNew() => Forget(KukakuData.data);

	public static void UpdateItemDataNew() => Forget(ItemData.data);

	public static void UpdateZissekiDataNew() => Forget(ZissekiData.data);

	public static void UpdateKenkyuuNew() => Forget(KenkyuuData.data);

	public static void UpdateSyoutaiDataNew() => Forget(SyoutaiData.data);

	public static void UpdateUrimonoList() => Forget(UrimonoData.data);

	private static void Forget<T>(T[] rows)
		where T : FindableData<T>, new()
	{
		foreach (T row in rows)
		{
			if (row is { state_: not FindableData<T>.STATE_UNFINDED })
				row.new_ = false;
		}
	}
}

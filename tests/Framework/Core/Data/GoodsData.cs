/*
 * Defines a small table of goods for tests, with defaults in its fields. Load takes the rows as
 * text lines, the first naming the columns, and Count notes the number of places once LoadAll is
 * through.
 */
using zorva.framework.data;
using zorva.framework.script;

namespace data;

internal sealed class GoodsData : BaseData<GoodsData>
{
	public short kind_ = 7;
	public string[] texts_ = ["none"];
	public ScriptData? effect_;

	public int stock_ = 3;
	public int[] sales_ = [0];
	public bool found_;

	/// <summary>The places of the table when all were loaded.</summary>
	public static int Count;

	public static void Load(params string[] lines) => LoadAll(string.Join('\n', lines));

	public override DataFormat GetFormat() =>
		new("goods.txt", DataLoad.FieldOrder, 3, [new SerializeField(nameof(stock_)), new SerializeField(nameof(sales_))])
		{
			OnLoadAll = () => Count = data.Length,
		};

	public override void OnNewGame() => found_ = kind_ == 1;
}

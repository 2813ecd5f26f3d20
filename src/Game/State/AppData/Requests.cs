using data;
using map;
using zorva.vessa.type;

namespace ui;

// What screens leave for one another.
public partial class AppData
{
	/// <summary>The screen that opens next begins with the purchase of land. Set and read by <see cref="form.MapFormBase"/>.</summary>
	public static bool to_purchase_lot_;

	/// <summary>The cell that the camp glides to when it opens next; null for none. Set and read by <see cref="form.GameForm"/>.</summary>
	public static MapChip to_catch_mapchip_;

	/// <summary>
	/// The camp asks where the guest of a tour shall stay, with what was chosen for the tour. The window in which that is chosen sets
	/// these three, <see cref="form.GameForm"/> reads them.
	/// </summary>
	public static bool to_syoutai_sentaku_;
	public static SyoutaiData tmpSyoutaiData_;
	public static SyoutaiSentakushiData[] tmpSyoutaiSentakushi_;

	/// <summary>Where the cursors of the camp and the shop were last.</summary>
	public Point lastCursorPos_ = Point.Null;
	public Point lastCursorPosShop_ = Point.Null;
}

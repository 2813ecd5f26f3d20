/*
 * Works out the two marks of a menu entry from the game's data tables. OnCheckParam answers the
 * key "new" by handing each id to its own test, while CountWork gives the number that
 * OnDrawMenuItem puts on the entry. Nothing is stored here: each question scans the tables again,
 * so the marks follow the data at once.
 */
using System;
using System.Linq;
using data;
using zorva.vessa.ui;

namespace ui;

// What entries tell of what is behind them: that something is new, and how much there is to do.
public partial class MenuComponent
{
	public bool IsNewKenkyuuu() => Array.Exists(KenkyuuData.data, static row => row is { new_: true, state_: not KenkyuuData.STATE_UNFINDED });

	/// <summary>
	/// Wider than the count in CountWork, which takes STATE_FINDED alone, so an entry can be marked
	/// as new without wearing a number.
	/// </summary>
	public bool IsNewSyoutai() => Array.Exists(SyoutaiData.data, static row => row is { new_: true, state_: not SyoutaiData.STATE_UNFINDED });

	/// <summary>
	/// A new item that is out of stock does not count.
	/// </summary>
	public bool IsNewItemMenu() => Array.Exists(ItemData.data, static row => row is { new_: true, stock_: > 0 });

	public bool IsNewMachiMenu() => Array.Exists(MachiData.data, static row => row is { new_: true });

	/// <summary>Is there a reward to take?</summary>
	public bool IsNewZisseki() => CountRewards() > 0;

	protected override bool OnCheckParam(Id menuId, string key)
	{
		// Other keys belong to the base class; an id without a test below is never new.
		if (key != "new")
			return base.OnCheckParam(menuId, key);
		return menuId == ID_BUILD ? IsNewBuildMenu()
			: menuId == ID_KENKYUU ? IsNewKenkyuuu()
			: menuId == ID_SYOUTAI ? IsNewSyoutai()
			: menuId == ID_ITEM ? IsNewItemMenu()
			: menuId == ID_SYUTTEN ? IsNewMachiMenu()
			: menuId == ID_ZISSEKI && IsNewZisseki();
	}

	/// <summary>The camp and the shop have facilities of their own.</summary>
	private static bool IsNewBuildMenu()
	{
		AppData game = AppData.GetInstance();
		// Without the camp's form the shop is being played, and only categories from CATEGORY_03
		// up are its own.
		if (!game.ExistForm(game.frmGame_))
			return Array.Exists(ChipModel.data, static row => IsNewFacility(row) && row.category_ >= ChipModel.CATEGORY_03);
		bool landscape = game.IsEnableOkaKawa;
		foreach (ChipModel row in ChipModel.data)
		{
			// These two types count only once IsEnableOkaKawa is set; otherwise the mark would
			// point to something not yet open.
			if (IsNewFacility(row) && row.category_ < ChipModel.CATEGORY_03
				&& (landscape || row.type_ is not (ChipModel.TYPE_MIZU or ChipModel.TYPE_SAKA)))
				return true;
		}
		// Reached for the camp alone, as the shop has returned above.
		return Array.Exists(KukakuData.data, static row => row is { new_: true, state_: KukakuData.STATE_FINDED });
	}

	private static bool IsNewFacility(ChipModel row) =>
		row is { new_: true, state_: ChipModel.STATE_FINDED } && row.IsBuildEnable() && !row.IsCampChipModel();

	/// <summary>The number that an entry wears; 0 for none.</summary>
	private static int CountWork(Id menuId) =>
		menuId == ID_KENKYUU ? KenkyuuData.data.Count(static row =>
			row is { state_: not KenkyuuData.STATE_UNFINDED, time_: KenkyuuData.IDLE } && !row.IsUrikire(false))
		: menuId == ID_ZISSEKI ? CountRewards()
		: menuId == ID_ITEM ? ItemData.data.Count(static row => row is { stock_: > 0 })
		: menuId == ID_SYOUTAI ? SyoutaiData.data.Count(static row => row is { state_: SyoutaiData.STATE_FINDED })
		: 0;

	/// <summary>
	/// Feeds both the number and the new mark of ID_ZISSEKI, so the two appear and vanish together.
	/// </summary>
	private static int CountRewards() => ZissekiData.data.Count(static row => row is { HasReward: true });
}

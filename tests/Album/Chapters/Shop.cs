/*
 * Shows the shop's own form in its modes: building, moving, removing, growing and leaving. Enter
 * marks the events as done and pushes the form, and in a second step clears the popups and runs
 * the page's act, which relies on the form being open.
 */
using System;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.framework.form;

namespace Album;

/// <summary>The shop, and what a player does there.</summary>
internal sealed class Shop : Chapter
{
	/// <summary>
	/// Both are indexes into ChipModel.data.
	/// </summary>
	private const int SHELF = 367;
	private const int AQUARIUM = 383;

	private static ShopForm Screen => AppData.GetInstance().frmShop_;

	protected override Page[] Pages =>
	[
		Enter("room", FillTills),
		Enter("shelf", static () => Screen.BuildMode(ChipModel.data[SHELF], -1)),
		Enter("aquarium", static () => Screen.BuildMode(ChipModel.data[AQUARIUM], -1)),
		Enter("tents", static () => Screen.BuildMode(ChipModel.data[ChipModel.ID_TENT_URIBA], -1)),
		Enter("moving", static () => Screen.ReplaceMode(Screen.map_.Mapchips[21][21])),
		Enter("removing", static () => Screen.DestructMode()),
		Enter("growing", static () => Screen.PurchaseLot()),
		Enter("better-goods", static () =>
		{
			// Without global:: the name would mean the chapter News of this namespace.
			global::News.Note();
			// The longest name of all goods is the hardest to fit in. OfType drops the null rows.
			AppData.GetInstance().TellOfBetterGoods(UrimonoData.data.OfType<UrimonoData>().MaxBy(static goods => goods.name_.Length));
		}),
		Enter("leaving", static () =>
		{
			Screen.ChangeMachi();
			// The picture is taken so many frames later, when it is nearly dark.
			Screen.frame_ = 7 - 30;
		}),
	];

	/// <summary>The whole story has been told, so that nobody interrupts him.</summary>
	private static Page Enter(string name, Action act) => new(
		name,
		static () =>
		{
			foreach (EventData row in EventData.data.Where(static row => row != null))
				row.executed_ = true;
			FormManager.GetInstance().Push(Screen);
		},
		() =>
		{
			// Whatever popped up on entering goes first, so that it does not cover what the act
			// brings.
			AppData.GetInstance().popup_.Clear();
			act();
		});

	private static void FillTills()
	{
		// Amounts follow from the model's id, so they differ between tills but not between runs:
		// id 10 gives 70 and 2.
		foreach (Building facility in Screen.map_.buildings_.Where(static b => b.Model.category_ == ChipModel.CATEGORY_03))
			(facility.tip_, facility.tipAmount_) = (facility.ModelId * 7, facility.ModelId % 3 + 1);
		(S.AllpickEnable, S.AllpickShow, S.AllpickFrame) = (1, 1, 0);
	}
}

/*
 * Shows the forms that describe one facility, plant or piece of goods, and those for building,
 * powering up and opening goods. The private properties search the static tables anew at each use,
 * while About looks for something that really stands on the camp's map. Turn works on the form
 * that a page has already opened.
 */
using System;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.framework.form;
using zorva.framework.view;

namespace Album;

internal sealed class Info : Chapter
{
	protected override Page[] Pages =>
	[
		Show("facility", static () => About(ChipModel.CATEGORY_01)),
		Show("facility-surroundings", static () => About(ChipModel.CATEGORY_01), static () => Turn(1)),
		Show("activity", static () => About(ChipModel.CATEGORY_02)),
		Show("plant", static () => About(ChipModel.CATEGORY_00)),
		Show("build", static () => SubForm.MakeFacilityConfirm(Facilities, 3)),
		Show("powerup", static () => SubForm.MakeFacilityPowerUp(Facilities[3], Item)),
		Show("goods", static () => SubForm.MakeGoodsInfo(Goods)),
		Show("goods-contents", static () => Open(Goods[0])),
		Show("hats", static () => Open(UrimonoData.data.First(static row => row?.GetBoushiData(0) != null))),
		Show("new-goods", static () => SubForm.MakeNewGoods(Goods[0]), presses: 1),
	];

	/// <summary>
	/// Callers take index 3, so at least four rows must pass this test.
	/// </summary>
	private static ChipModel[] Facilities => Array.FindAll(
		ChipModel.data, static row => row is { category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } && row.Check(ChipModel.FLAG_BUILDING));

	private static UrimonoData[] Goods => Array.FindAll(UrimonoData.data, static row => row != null);

	private static ItemData Item => ItemData.data.First(static row => row is { powerupParam0_: > 0 });

	/// <summary>
	/// The target model serves as an index into the model table, so the goods must have one; -1
	/// would throw.
	/// </summary>
	private static SubForm Open(UrimonoData goods) =>
		SubForm.MakeGoodsContents(goods, ChipModel.data[goods.targetModel_]);

	/// <summary>A facility that stands in the camp.</summary>
	private static SubForm About(int category)
	{
		// Models of the category are followed to their buildings on the map, and the first
		// building wins. First throws if none of them has been built.
		GameMap map = AppData.GetInstance().map_;
		Building found = ChipModel.data.Where(row => row?.category_ == category).SelectMany(map.GetBuildingList).First();
		return SubForm.MakeFacilityInfo((MapChip)found.Mapchip);
	}

	/// <summary>
	/// The form must be on top by now, and must be a SubForm, or the cast fails.
	/// </summary>
	private static void Turn(int page) => ((SubForm)FormManager.GetInstance().GetTopForm()).SetTouchValue(ZvGameView.VALUE_PAGE, page);
}

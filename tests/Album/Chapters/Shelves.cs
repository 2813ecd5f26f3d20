/*
 * Shows the goods and shelves of the shop: lists, confirmations, stock and level-ups. Shelf is
 * taken from the shop's map, the rest from the goods and model tables, and a search for goods that
 * finds none throws Nothing, so that a page cannot quietly show an empty form.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using ui;

namespace Album;

internal sealed class Shelves : Chapter
{
	protected override Page[] Pages =>
	[
		Show("goods", static () => SubForm.MakeGoodsList()),
		Show("goods-for-shelf", static () => SubForm.MakeGoodsList(Shelf)),
		Show("confirm", static () => SubForm.MakeGoodsConfirm(Shelf, Goods)),
		Show("build", static () => SubForm.MakeFacilityConfirm(Seasonal)),
		Show("stock", static () => new SubForm(SubForm.TYPE_ZAIKO_LIST)),
		Show("info", static () => SubForm.MakeFacilityInfo(Shelf)),
		Show("levelup", static () => SubForm.MakeGoodsLevelUp(Goods[0]), presses: 1),
		Show("levelup-hat", static () => SubForm.MakeGoodsLevelUp(Find(static goods => goods.GetBoushiData(0) != null)), presses: 1),
		Show("levelup-bag", static () => SubForm.MakeGoodsLevelUp(Find(static goods => goods.GetKabanData(0) != null)), presses: 1),
	];

	/// <summary>
	/// A shelf counts only if goods lie on it; First throws if all are empty.
	/// </summary>
	private static MapChip Shelf => (MapChip)AppData.GetInstance().mapShop_.buildings_.First(static shelf => shelf.urimono_ != null).Mapchip;

	/// <summary>Shelves whose description names their seasons.</summary>
	private static IEnumerable<ChipModel> Seasonal => ChipModel.data.Where(static row => row?.explain_?.Contains("<0>", StringComparison.Ordinal) == true);

	/// <summary>
	/// Null rows are sorted out here, so isMeant can read its argument freely.
	/// </summary>
	private static UrimonoData Find(Func<UrimonoData, bool> isMeant) =>
		Array.Find(UrimonoData.data, goods => goods != null && isMeant(goods)) ?? throw Nothing;

	/// <summary>
	/// Goods with -1 as target model are left out. The list pattern demands at least one element,
	/// which is why Goods[0] above is within range.
	/// </summary>
	private static UrimonoData[] Goods =>
		UrimonoData.GetFindUrimonoList().Where(static row => row.targetModel_ != -1).ToArray() is [_, ..] goods ? goods : throw Nothing;
}

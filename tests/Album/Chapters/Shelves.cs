using System;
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
		Show("goods", static () => new SubForm(SubForm.TYPE_URIMONO_LIST)),
		Show("goods-for-shelf", static () => new SubForm(SubForm.TYPE_URIMONO_LIST) { mapchip_ = Shelf, chipModel_ = Shelf.Model }),
		Show("confirm", static () => new SubForm(SubForm.TYPE_URIMONO_CONFIRM) { mapchip_ = Shelf, chipModel_ = Shelf.Model, dataList_ = Goods }),
		Show("build", static () => new SubForm(SubForm.TYPE_BUILD_CONFIRM) { dataList_ = Seasonal }),
		Show("stock", static () => new SubForm(SubForm.TYPE_ZAIKO_LIST)),
		Show("info", static () => new SubForm(SubForm.TYPE_BUILD_INFO) { mapchip_ = Shelf }),
		Show("levelup", static () => new SubForm(SubForm.TYPE_URIMONO_LEVELUP) { value1_ = Goods[0].Get<UrimonoData>().id_ }, presses: 1),
	];

	private static MapChip Shelf => (MapChip)AppData.GetInstance().mapShop_.buildings_.First(static shelf => shelf.urimono_ != null).Mapchip;

	/// <summary>Shelves whose description names their seasons.</summary>
	private static DataList Seasonal => Pack(ChipModel.data.Where(static row => row?.explain_?.Contains("<0>", StringComparison.Ordinal) == true));

	private static DataList Goods => Pack(UrimonoData.GetFindUrimonoList().Where(static row => row.targetModel_ != -1));
}

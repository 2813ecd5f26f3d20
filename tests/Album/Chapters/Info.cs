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
		Show("build", static () => new SubForm(SubForm.TYPE_BUILD_CONFIRM) { dataList_ = Facilities, page_ = 3 }),
		Show("powerup", static () => new SubForm(SubForm.TYPE_BUILD_POWERUP) { chipModel_ = Facilities[3].Get<ChipModel>(), value1_ = Item }),
		Show("goods", static () => new SubForm(SubForm.TYPE_URIMONO_INFO) { dataList_ = Goods }),
		Show("goods-contents", static () => Open(Goods[0].Get<UrimonoData>())),
		Show("hats", static () => Open(UrimonoData.data.First(static row => row?.GetBoushiData(0) != null))),
		Show("new-goods", static () => new SubForm(SubForm.TYPE_NEW_URIMONO) { value1_ = Goods[0].Get<UrimonoData>().id_ }, presses: 1),
	];

	private static DataList Facilities => new(0, [
		.. ChipModel.data.Where(static row => row is { category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } && row.Check(ChipModel.FLAG_BUILDING))
			.Select(static row => DataPack.Make(row, 0)),
	]);

	private static DataList Goods => new(0, [.. UrimonoData.data.Where(static row => row != null).Select(static row => DataPack.Make(row))]);

	private static int Item => ItemData.data.First(static row => row is { powerupParam0_: > 0 }).id_;

	private static SubForm Open(UrimonoData goods) =>
		new(SubForm.TYPE_URIMONO_CONFIRM2) { value1_ = goods.id_, chipModel_ = ChipModel.data[goods.targetModel_] };

	/// <summary>A facility that stands in the camp.</summary>
	private static SubForm About(int category)
	{
		GameMap map = AppData.GetInstance().map_;
		Building found = ChipModel.data.Where(row => row?.category_ == category).SelectMany(map.GetBuildingList).First();
		return new SubForm(SubForm.TYPE_BUILD_INFO) { mapchip_ = (MapChip)found.Mapchip };
	}

	private static void Turn(int page) => ((SubForm)FormManager.GetInstance().GetTopForm()).SetTouchValue(ZvGameView.VALUE_PAGE, page);
}

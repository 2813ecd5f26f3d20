using System.Linq;
using data;
using form;
using ui;

namespace Album;

internal sealed class Lists : Chapter
{
	protected override Page[] Pages =>
	[
		Show("kinds", static () => new SubForm(SubForm.TYPE_BUILD_GROUP_LIST)),
		Show("facilities", static () => new SubForm(SubForm.TYPE_BUILD_LIST) { chipModel_ = Standing }),
		Show("items", static () => new SubForm(SubForm.TYPE_ITEM_LIST)),
		Show("powerup", static () => new SubForm(SubForm.TYPE_BUILD_GROUP_LIST2)
		{
			value1_ = ItemData.data.First(static row => row is { powerupParam0_: > 0 }).id_,
		}),
		Show("strengthen", static () => new SubForm(SubForm.TYPE_BUILD_GROUP_LIST3)),
		Show("strengthen-confirm", static () => new SubForm(SubForm.TYPE_KYOUKA_CONFIRM) { chipModel_ = Standing }),
		Show("levelup", static () => new SubForm(SubForm.TYPE_BUILD_LEVELUP2) { chipModel_ = Standing }, presses: 1),
	];

	private static ChipModel Standing => ChipModel.data.First(
		static row => row?.category_ == ChipModel.CATEGORY_01 && AppData.GetInstance().map_.GetBuildingNum(row) > 0);
}

/*
 * Shows the lists of facilities and items and the forms for strengthening, with a model that
 * stands in the camp as the example.
 */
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
		Show("facilities", static () => SubForm.MakeFacilityList(Standing)),
		Show("items", static () => new SubForm(SubForm.TYPE_ITEM_LIST)),
		Show("powerup", static () => SubForm.MakePowerUpList(ItemData.data.First(static row => row is { powerupParam0_: > 0 }))),
		Show("strengthen", static () => new SubForm(SubForm.TYPE_BUILD_GROUP_LIST3)),
		Show("strengthen-confirm", static () => SubForm.MakeStrengthenConfirm(Standing)),
		Show("levelup", static () => SubForm.MakeFacilityLevelUp(Strengthen(Standing)), presses: 1),
	];

	/// <summary>
	/// Null rows fail the first comparison, so GetBuildingNum is never asked about them. First
	/// throws if nothing of this category has been built.
	/// </summary>
	private static ChipModel Standing => ChipModel.data.First(
		static row => row?.category_ == ChipModel.CATEGORY_01 && AppData.GetInstance().map_.GetBuildingNum(row) > 0);

	/// <summary>Has it reach its second level.</summary>
	private static ChipModel Strengthen(ChipModel model)
	{
		// AddLevel takes a difference: from level 1 it is given 1, and at level 2 it is given 0.
		model.AddLevel(2 - model.Level);
		return model;
	}
}

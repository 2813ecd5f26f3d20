using System.Linq;
using data;
using ui;

namespace form;

// What draws guests to a facility.
public partial class SubForm
{
	/// <summary>The attractions of <see cref="chipModel_"/>.</summary>
	public DataList dataList2_;

	/// <summary>Finds the attractions. Only places for activities have any.</summary>
	public void UpdateActivityCmbList()
	{
		if (chipModel_.category_ != ChipModel.CATEGORY_02)
			return;
		dataList2_ = new DataList(0, [
			.. CombinationData.data
				.Where(row => row?.IsAttractionOf(chipModel_) == true)
				.OrderBy(static row => row.sort_)
				.Select(static row => DataPack.Make(row, sort: row.sort_)),
		]);
	}
}

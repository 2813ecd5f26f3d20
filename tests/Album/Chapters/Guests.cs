using System.Linq;
using data;
using form;
using ui;

namespace Album;

internal sealed class Guests : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_CUSTOMER_LIST)),
		Show("info", static () => new SubForm(SubForm.TYPE_CUSTOMER_INFO) { dataList_ = Known }),
		Show("belongings", static () => new SubForm(SubForm.TYPE_SYOZIHIN_LIST) { dataList_ = Known }),
		Show("animals", static () => new SubForm(SubForm.TYPE_DOUBUTSU_LIST)),
		Show("new-guest", static () => new SubForm(SubForm.TYPE_NEW_CUSTOMER) { value1_ = Character.GetFindCustomerList()[0].id_ }, presses: 2),
		Show("new-animal", static () => new SubForm(SubForm.TYPE_NEW_DOUBUTSU)
		{
			value1_ = Character.data.First(static row => row?.type_ == Character.TYPE_ANIMAL).id_,
		}, presses: 2),
	];

	private static DataList Known => new(0, [.. Character.GetFindCustomerList().Select(static row => DataPack.Make(row))]);
}

using System.Linq;
using data;
using form;
using game;
using ui;
using zorva.framework.form;
using zorva.framework.view;

namespace Album;

internal sealed class Build : Chapter
{
	protected override Page[] Pages =>
	[
		Show("ground", Make),
		Show("facilities", Make, static () => Turn(1)),
		Show("activities", Make, static () => Turn(2)),
		Show("site", static () => new SubForm(SubForm.TYPE_KUKAKU_CONFIRM) { dataList_ = Sites, page_ = 1 }),
		Show("site-info", static () => new SubForm(SubForm.TYPE_KUKAKU_INFO) { value1_ = AppData.GetInstance().map_.KukakuList.IndexOf(Site) }),
		Show("site-list", static () => new SubForm(SubForm.TYPE_KUKAKU_LIST) { value1_ = -1 }),
		Show("new-site", static () => new SubForm(SubForm.TYPE_NEW_KUKAKU) { value1_ = 1 }, presses: 1),
	];

	private static DataList Sites => Pack(KukakuData.data.Where(static row => row != null));

	private static Kukaku Site => AppData.GetInstance().map_.KukakuList.First();

	private static SubForm Make() => new(SubForm.TYPE_BUILD);

	private static void Turn(int tab) =>
		((SubForm)FormManager.GetInstance().GetTopForm()).SetTouchValue(ZvGameView.VALUE_PAGE, tab);
}

/*
 * Pictures the build window on three of its tabs and the windows about sites, each page being a
 * lazy opener for a new window and, for the tabs, a step that then acts on it.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using ui;
using zorva.framework.form;
using zorva.framework.view;

namespace Album;

internal sealed class Build : Chapter
{
	protected override Page[] Pages =>
	[
		Show("ground", Make, static () => Turn(0)),
		Show("facilities", Make, static () => Turn(1)),
		Show("activities", Make, static () => Turn(2)),
		Show("site", static () => SubForm.MakeSiteConfirm(Sites, 1)),
		Show("site-grand", static () => SubForm.MakeSiteConfirm(Sites, 6)),
		Show("site-group", static () => SubForm.MakeSiteConfirm(Sites, 7)),
		Show("site-info", static () => SubForm.MakeSiteInfo(AppData.GetInstance().map_.KukakuList.First())),
		Show("site-list", static () => SubForm.MakeSiteList(null)),
		Show("new-site", static () => SubForm.MakeNewSite(KukakuData.data[1], 0), presses: 1),
	];

	private static IEnumerable<KukakuData> Sites => KukakuData.data.Where(static row => row != null);

	private static SubForm Make() => new(SubForm.TYPE_BUILD);

	/// <summary>
	/// Takes whatever form is on top, so it must run after the window was pushed; another kind of
	/// form there fails the cast.
	/// </summary>
	private static void Turn(int tab) =>
		((SubForm)FormManager.GetInstance().GetTopForm()).SetTouchValue(ZvGameView.VALUE_PAGE, tab);
}

using R;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace form;

// Tabs are pages whose names can be seen. Touching one turns to its page.
public partial class SubForm
{
	/// <summary>Where the arrows are beside the tabs, and what can be touched of them.</summary>
	private const int TAB_ARROW_FAR = 50;
	private const int TAB_ARROW_NEAR = -10;

	/// <summary>Between two tabs, where a click means the left one.</summary>
	private const int TAB_GAP = 1;

	public static int TabHeight => Uif.Tab.GetBRect().Height;

	/// <param name="page">Its page.</param>
	public void DrawTab(Graphics g, Rect tab, string name, int page)
	{
		bool isShown = page == page_;
		Uif.Tab.DrawHorizontalLayer(g, tab.X, tab.Y, tab.Width, isShown ? 1 : 0, 0);
		TextLayout.Draw(
			g, name, tab.X, tab.Y, tab.Width, tab.Height, isShown ? Paper.PLAIN : Paper.SKY_LIGHT, 0,
			CENTERED);
		// Who drags the list that far doesn't want another tab.
		if (!view_.CheckTouch(ZvGameView.ID_SLIST) && !view_.CheckTouch(ZvGameView.ID_VSCROLLBTN))
		{
			ZvGameView.AddTouch(
				g, ZvGameView.ID_DLGSEL, tab.X, tab.Y, tab.Width, tab.Height, ZvGameView.VALUE_PAGE | page,
				TouchOption.Create().Margin(0, 0, 30, 3).MouseMargin(0, TAB_GAP, 0, 0).Keys(0));
		}
	}

	/// <summary>Draws the mark on a tab with something new.</summary>
	public void DrawNewOnTab(Graphics g, Rect tab) => apdat_.DrawNew(g, tab.X + 3, tab.Y - 5, draw_, false, 0);

	/// <summary>
	/// Draws an arrow at either side of the tabs. They are the keys "left" and "right". In a narrow view there is no room for them, and
	/// the tabs are touched themselves.
	/// </summary>
	public void DrawTabArrows(Graphics g, int left, int right, int y)
	{
		if (left < Com.Barw.GetBRect().Width)
			return;
		int sway = loopCounter_ % 20 / 5;
		ZvGameView.AddTouch(
			g, ZvGameView.ID_ARROW, left - sway, y, Com.Barw, Dir.LEFT, ZvGameView.KEYID_LEFT,
			TouchOption.Create().Margin(TAB_ARROW_FAR, TAB_ARROW_NEAR, 20, 0));
		ZvGameView.AddTouch(
			g, ZvGameView.ID_ARROW, right + sway - 1, y, Com.Barw, Dir.RIGHT, ZvGameView.KEYID_RIGHT,
			TouchOption.Create().Margin(TAB_ARROW_NEAR, TAB_ARROW_FAR, 20, 0));
	}
}

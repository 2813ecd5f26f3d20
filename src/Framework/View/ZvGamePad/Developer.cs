using Host;
using java.lang;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.view;

// Buttons for developers: a row on the bar, or a panel that slides in from the top when the pad has none. F1, the middle mouse button
// or three fingers call it. A build for tests by players has only two of the buttons.
public partial class ZvGamePad
{
	private const int DEBUGPANEL_HEIGHT = 22;

	/// <summary>Milliseconds in which the panel slides in or out.</summary>
	private const int PANELTIMELENGTH = 200;

	/// <summary>How much of the slide is over when it begins.</summary>
	private const int PANEL_HEAD_START = 50;

	private const int PANEL_FINGERS = 3;

	/// <summary>How deep the upper edge can be touched to show the buttons again.</summary>
	private const int SHOW_AGAIN_HEIGHT = 32;

	/// <summary>How many buttons a row has.</summary>
	private const int ROW = 7;

	/// <summary>What the button that turns the pages says, by the page.</summary>
	private static readonly string[] OPTION_LABELS = ["1 / 2|255,255,255|200,0,0,128", "2 / 2|255,255,255|200,0,0,128"];

	/// <summary>The buttons of each page.</summary>
	private static readonly int[][] PAGES =
	[
		[ID_HITTEST, ID_DEBUG, ID_SKIP, ID_SLOW, ID_HIDE],
		[ID_CAPTCHA, ID_PAUSE, ID_LAYOUT, ID_PROFILE, ID_TRANSLATE],
	];

	/// <summary>All that fit on a narrow panel.</summary>
	private static readonly int[] DEBUGPANEL_COMMANDS =
		[ID_CAPTCHA, ID_DEBUG, ID_HIDE, ID_LAYOUT, ID_PAUSE, ID_TEXTRECT, ID_TRANSLATE, ID_HITTEST, ID_PROFILE];

	private int optionPage_;
	private int layoutMode_;
	private PanelStates panelState_;

	/// <summary>When the panel began to slide, in milliseconds.</summary>
	private long panelBeginTime_;

	/// <summary>Was the panel called in the last frame?</summary>
	private bool panelCalled_;

	/// <summary>The time of the build as it was shown last, and its text.</summary>
	private (string Time, string Text) buildTime_;

	public enum PanelStates
	{
		Hide = 0,

		/// <summary>It slides in.</summary>
		Pull = 1,

		/// <summary>It slides out.</summary>
		Return = 2,
		Show = 3,
	}

	private bool ShowsDeveloper => Config.DEBUG && ShowDebug;

	/// <summary>Are the buttons kept off pictures that are being taken, and off screens that change?</summary>
	private static bool IsBusy => FormManager.GetInstance() is var forms && (forms.IsCapturing() || forms.IsFormChanging());

	public void ShowDebugPanel() => panelState_ = PanelStates.Show;

	public void CloseDebugPanel() => panelState_ = PanelStates.Hide;

	/// <summary>The page of developer's buttons, from 0 on.</summary>
	public int GetOptionPage() => optionPage_;

	public void SetOptionPage(int page) => optionPage_ = page;

	public int GetLayoutMode() => layoutMode_;

	/// <summary>Shows no more of the game than it is laid out for (1), or all of it again (0).</summary>
	public void SetLayoutMode(int mode)
	{
		if (mode is not (0 or 1) || canvas_.GetSurfaceManager() is not SurfaceManager surfaces)
			return;
		surfaces.SetLayoutMode(mode == 1);
		if (mode == 0)
			app_.SetScaleRatio(float.NaN);
	}

	private static void Capture(FormManager forms)
	{
		IWindow window = Machine.Current.Window;
		string[] tables = Config.VESSA_EDITOR && window is { Width: 1280, Height: 720 } ? ["1280:720,_1280_720_switch"] : null;
		forms.Capture(ZvGameView.GetInstance(), tables, null, false, true);
	}

	/// <summary>Moves the panel on.</summary>
	private void UpdatePanel()
	{
		IInput input = Machine.Current.Input;
		int fingers = 0;
		foreach (Touch touch in input.Touches)
			fingers += touch.Phase == TouchPhase.Ended ? 0 : 1;
		bool called = fingers >= PANEL_FINGERS || input.IsPressed(Key.F1) || input.IsPressed(PointerButton.Middle);
		long now = JSystem.CurrentTimeMillis();
		if (called && !panelCalled_ && panelState_ is PanelStates.Show or PanelStates.Hide)
		{
			panelState_ = panelState_ == PanelStates.Show ? PanelStates.Return : PanelStates.Pull;
			panelBeginTime_ = now - PANEL_HEAD_START;
		}
		panelCalled_ = called;
		if (panelState_ is PanelStates.Pull or PanelStates.Return && now - panelBeginTime_ >= PANELTIMELENGTH)
			panelState_ = panelState_ == PanelStates.Pull ? PanelStates.Show : PanelStates.Hide;
	}

	/// <summary>Draws the panel as far as it is in view, and the area that brings hidden buttons back.</summary>
	private void DrawPanel(Graphics g)
	{
		if (panelState_ == PanelStates.Hide)
			return;
		int width = GetGameWidth();
		if (!ShowDebug)
			AddTouchComponent(ID_HIDE, 0, 0, width, SHOW_AGAIN_HEIGHT, 0, null);
		if (!ShowsDeveloper || IsBusy)
			return;
		int elapsed = (int)(JSystem.CurrentTimeMillis() - panelBeginTime_);
		float away = panelState_ switch
		{
			PanelStates.Pull => Graph.Easing(1f, 0, PANELTIMELENGTH, elapsed, 0),
			PanelStates.Return => Graph.Easing(0f, 1, PANELTIMELENGTH, elapsed, 0),
			_ => 0,
		};
		float top = -DEBUGPANEL_HEIGHT * away;
		float middle = (int)(top + DEBUGPANEL_HEIGHT / 2);
		g.FillRect(0, top, width, DEBUGPANEL_HEIGHT, Graphics.GetColorOfRGB(0, 0, 0, 64));
		if (Style == Styles.Overlap)
		{
			DrawPage(g, width / 2 - 97, width / 2 + 137, middle, CENTERED, 0);
			return;
		}
		for (int i = 0; i < DEBUGPANEL_COMMANDS.Length; i++)
		{
			int id = DEBUGPANEL_COMMANDS[i];
			AddTouch(
				g, width * (2 * i + 1) / (2 * DEBUGPANEL_COMMANDS.Length), middle, id, COMPONENTS[id - FIRST_ID].Value, true,
				TouchOption.Create(TouchOption.FLAG_TOP_PRIORITY), CENTERED);
		}
	}

	/// <summary>Draws the row on the bar.</summary>
	private void DrawRow(Graphics g, float left, float right, float y)
	{
		if (plainSize_ == PlainSize.Mini || !ShowsDeveloper || IsBusy)
			return;
		if (FullPad && fullPadCapacity_)
			AddButton(g, GetDivisionArea(left, right, 0, 0, ROW)[2], y, ID_PAD_MINI, Graphics.ANCHOR_CENTER);
		if (!Config.PTW)
		{
			DrawPage(g, left, right, y, Graphics.ANCHOR_CENTER, 1);
			return;
		}
		AddButton(g, GetDivisionArea(left, right, 0, 2, ROW)[2], y, ID_DEBUG, Graphics.ANCHOR_CENTER);
		AddButton(g, GetDivisionArea(left, right, 0, 4, ROW)[2], y, ID_SKIP, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Draws the buttons of the present page, and the one that turns it behind them.</summary>
	/// <param name="first">The place of the first one in the row.</param>
	private void DrawPage(Graphics g, float left, float right, float y, int anchor, int first)
	{
		int[] page = PAGES[optionPage_];
		for (int i = 0; i <= page.Length; i++)
			AddButton(g, GetDivisionArea(left, right, 0, first + i, ROW)[2], y, i < page.Length ? page[i] : ID_OPTION, anchor);
	}

	/// <summary>Draws the buttons beside the cross key of the full pad.</summary>
	private void DrawFullPadButtons(Graphics g, float top)
	{
		if (!ShowDebug)
		{
			AddTouchComponent(ID_HIDE, 1, (int)top + 50, 55, 40, 0, null);
			return;
		}
		AddButton(g, 188, top + 53, ID_SKIP2, CORNER);
		if (Config.PTW)
		{
			AddButton(g, 1, top + 50, ID_DEBUG, CORNER);
			return;
		}
		bool first = optionPage_ == 0;
		int left = first ? 1 : 0;
		AddButton(g, left, top + 50, first ? ID_DEBUG : ID_LAYOUT, CORNER);
		AddButton(g, 30, top + 50, first ? ID_HITTEST : ID_CAPTCHA, CORNER);
		AddButton(g, left, top + 72, first ? ID_HIDE : ID_PROFILE, CORNER);
		AddButton(g, 30, top + 72, ID_OPTION, CORNER);
	}

	/// <summary>Says on the first screens when the program was built.</summary>
	private void DrawBuildTime(Graphics g, float x, float y)
	{
		if (buildTime_.Text == null || buildTime_.Time != Config.BUILD_TIMESTAMP)
			buildTime_ = (Config.BUILD_TIMESTAMP, $"BUILD TIME  {Config.BUILD_TIMESTAMP}");
		DrawBuildTime(g, buildTime_.Text, x, y, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
	}

	private static void DrawBuildTime(Graphics g, string text, float x, float y, int anchor)
	{
		const int FONT = 7;
		if (!Config.DEBUG || Config.VESSA_EDITOR || StartForm == null)
			return;
		g.PushFont(FONT);
		g.SetColor(Graphics.WHITE);
		g.DrawStringBold(text, x, y, OUTLINE, anchor);
		g.PopFont();
	}
}

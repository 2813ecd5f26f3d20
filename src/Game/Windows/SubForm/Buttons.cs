using System;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// The commands at the foot of a window, and the arrows that turn its pages.
public partial class SubForm
{
	private const int BUTTON_MARGIN = 9;
	private const int BUTTON_STEP = 65;

	/// <summary>The labels of the window's commands.</summary>
	public string[] Buttons { get; set; } = [];

	/// <summary>Draws an arrow that turns the page.</summary>
	/// <param name="dir"><see cref="Dir.LEFT"/> or <see cref="Dir.RIGHT"/>; for others there is none.</param>
	/// <param name="value">What it sets; -1 for nothing: then it can be touched far beside it.</param>
	/// <param name="animation">Does it move?</param>
	public static void DrawPageArrow2(Graphics g, int cx, int cy, int dir, int value, bool animation)
	{
		int sway = animation ? IApplication.GetCurrentApp().GetTotalFrames() / 5 % 4 : 0;
		TouchOption option = value == -1 ? TouchOption.Create().Margin(40, 40, 40, 40) : TouchOption.Create().ExtendValues(value);
		if (dir == Dir.LEFT)
			ZvGameView.AddTouch(g, ZvGameView.ID_PAGE_L, cx - sway, cy, ZvGameView.VALUE_DUMMY, option);
		else if (dir == Dir.RIGHT)
			ZvGameView.AddTouch(g, ZvGameView.ID_PAGE_R, cx + sway, cy, ZvGameView.VALUE_DUMMY | 1, option);
	}

	/// <summary>Draws the commands in a row. All are as wide as the longest label wants.</summary>
	/// <param name="touch_value_type">The kind of touch value that chooses one.</param>
	/// <param name="margin">Beside the labels.</param>
	/// <param name="step">From one to the next, if there is room.</param>
	public void DrawCMDButton(Graphics g, in WindowInfo wnd, int touch_value_type, int margin, int step) =>
		DrawButtons(g, wnd, touch_value_type, margin, step, 0);

	/// <summary>Draws the commands in a row of the usual width. A single one can be pressed anywhere.</summary>
	/// <param name="default_touch_value">What chooses the first one.</param>
	[Obsolete("Nothing in the game calls this.")]
	public void DrawBottomButton(Graphics g, in WindowInfo wnd, int default_touch_value)
	{
		DrawButtons(g, wnd, ZvGameView.VALUE_SELECT, BUTTON_MARGIN, BUTTON_STEP, default_touch_value);
		if (Buttons.Length + default_touch_value == 1)
			ZvGameView.AddTouch(ZvGameView.ID_DLGCMD, 0, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
	}

	/// <summary>Draws the only command of a window whose cursor may be elsewhere.</summary>
	/// <param name="active">Can it be pressed yet?</param>
	/// <param name="touch">What it sets when it is touched.</param>
	public void DrawSingleButton(Graphics g, in WindowInfo wnd, bool active = true, int touch = ZvGameView.VALUE_SELECT2)
	{
		int width = g.StringWidth(Buttons[0]) + 2 + 2 * BUTTON_MARGIN;
		// It decides itself which colour goes with its plate.
		g.SetColor(Graphics.BLACK);
		wnd.DrawCommandBox(Buttons[0], wnd.Center - width / 2, wnd.Bottom - 24, width, active, active, touch);
	}

	/// <summary>Draws the only command at the right, since something else stands at the left.</summary>
	/// <param name="chosen">Is the cursor on it?</param>
	/// <inheritdoc cref="DrawSingleButton"/>
	public void DrawRightButton(Graphics g, in WindowInfo wnd, bool chosen, int touch, TouchOption option = null)
	{
		int width = g.StringWidth(Buttons[0]) + 2 + 2 * BUTTON_MARGIN;
		g.SetColor(Graphics.BLACK);
		wnd.DrawCommandBox(Buttons[0], wnd.Box.Right - width - 4, wnd.Bottom - 24, width, true, chosen, touch, option);
	}

	private void DrawButtons(Graphics g, in WindowInfo wnd, int touch, int margin, int step, int first)
	{
		if (Buttons.Length == 0)
			return;
		int label = 0;
		foreach (string text in Buttons)
			label = Math.Max(label, g.StringWidth(text));
		label += 2;
		step = Math.Min(step, (wnd.Width - 6) / Buttons.Length);
		int x = wnd.Center - (Buttons.Length - 1) * step / 2 - label / 2 - margin;
		for (int i = 0; i < Buttons.Length; i++)
		{
			bool chosen = first + i == select_;
			// It decides itself which colour goes with its plate.
			g.SetColor(Graphics.BLACK);
			wnd.DrawCommandBox(Buttons[i], x + i * step, wnd.Bottom - 24, label + 2 * margin, chosen, chosen, touch | first + i);
		}
	}
}

/*
 * Shows the settings as rows and changes them by keys or touch. The values themselves are kept in
 * the form's touch values, under the Kind of each setting; GetChoice turns such a value into a
 * position from the left, and GetValue turns it back, so the two must stay each other's inverse.
 * Update handles the keys, while Draw registers the touch areas that set the same values.
 * Form.select_, the index in settings_ and the row number in the touch values all mean the same
 * row. The settings are written to storage only when the player goes back.
 */
using System;
using R;
using zorva.common.cfg;
using zorva.framework.component;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>The settings. Each counts as soon as it is changed.</summary>
internal sealed class SettingsWindow : GameWindow
{
	/// <summary>
	/// From the box's left edge to the plate behind the name; the name itself begins one pixel
	/// further right.
	/// </summary>
	private const int NAME = 9;
	private const int PLATE_HEIGHT = 14;
	private const int GAP = 10;
	/// <summary>
	/// 24. The touch areas reach GAP / 2 = 5 above and below a plate of 14, so those of
	/// neighbouring rows just meet.
	/// </summary>
	private const int ROW = PLATE_HEIGHT + GAP;

	/// <summary>How far fingers reach a row beside the window.</summary>
	private const int BESIDE = 240;

	/// <summary>From where they reach the first option, or the name before it.</summary>
	private const int NAME_END = 40;

	/// <summary>How loud something may be.</summary>
	private static readonly string[] LEVELS = ["0", "1", "2", "3", "4", "5"];

	/// <summary>
	/// DrawOptions finds the locked option by this text, so SPEED has to use the same constant.
	/// </summary>
	private const string HIGH_SPEED = "高速";

	private static readonly int TEXT_COLOR = Graphics.GetColorOfRGB(30, 30, 30);
	private static readonly int LOCKED_COLOR = Graphics.GetColorOfRGB(128, 128, 128);

	/// <summary>
	/// Options are listed from the left, but kept counting from the right: high speed is kept as 1,
	/// normal speed as 0.
	/// </summary>
	private static readonly Setting SPEED =
		new("ｽﾋﾟｰﾄﾞ", ZvGameView.VALUE_GAMESPEED, [HIGH_SPEED, "普通"], ["ゲームの動作速度を変更します"]);

	/// <summary>Only screens that can be turned have it.</summary>
	private static readonly Setting ROTATION =
		new("画面回転", ZvGameView.VALUE_ORIENTATION, ["自動", "固定"], ["本体の向きに合わせて", "画面を回転するか設定します"]);

	/// <summary>
	/// The order is that of the rows. Null options make a level from 0 to 5. With the rotation
	/// there are five rows, otherwise four, and the window's height follows from that.
	/// </summary>
	private readonly Setting[] settings_ =
	[
		new("画面", ZvGameView.VALUE_QUALITY, ["描画優先", "速度優先"], ["速度優先にすると一部の演出や", "表示が削除されます"]),
		SPEED,
		new("BGM", ZvGameView.VALUE_BGM_VOLUME, null, ["ゲーム中のボリュームを", "設定します"]),
		new("効果音", ZvGameView.VALUE_SE_VOLUME, null, ["ゲーム中のボリュームを", "設定します"]),
		.. Config.SCREEN_ROTATION ? [ROTATION] : Array.Empty<Setting>(),
	];

	/// <summary>Only who has seen the ending may play faster.</summary>
	private static bool IsHighSpeedOpen => S.System.OpenHighspeed != 0;

	public override WindowUpdate Update()
	{
		Form.ScrollControl2(settings_.Length, settings_.Length);
		Setting setting = settings_[Form.select_];
		// Both keys at once cancel each other out.
		int step = (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
		// Count is added because the remainder of a negative number is negative in C#. At level 0,
		// left gives (0 - 1 + 6) % 6 = 5; at level 5, right gives (5 + 1 + 6) % 6 = 0. While high
		// speed is locked, keys do not change the speed at all.
		if (step != 0 && (setting != SPEED || IsHighSpeedOpen))
			Form.SetTouchValue(setting.Kind, GetValue(setting, (GetChoice(setting) + step + setting.Count) % setting.Count));
		if (!IsBackPressed())
			return WindowUpdate.GoOn;
		// The window closes in either case. After a failure, what was changed is not taken back.
		if (!Save())
			Form.Push(LT("セーブに失敗しました"));
		Form.Pop();
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = Window.Draw(g, 210, ROW * settings_.Length + 58, LT("設定"), 4, 4, 39);
		for (int row = 0; row < settings_.Length; row++)
		{
			Setting setting = settings_[row];
			int y = window.Box.Top + 10 + ROW * row;
			// Wider for a level, so that the plate also lies behind the digit, which ends at 63.
			Rect name = new(window.Box.Left + NAME, y - 1, setting.Options == null ? 56 : 44, PLATE_HEIGHT);
			if (row == Form.select_)
				g.FillRect(name.X, name.Y, name.Width, name.Height, Paper.CHOSEN);
			// A touch here only selects the row. The right margin is negative, 40 - 9 - 44 = -13
			// or 40 - 9 - 56 = -25, so that the area ends at NAME_END whatever the width of the
			// plate.
			ZvGameView.AddTouch(
				g, ZvGameView.ID_KEYDOWN, name.X, name.Y, name.Width, name.Height, ZvGameView.VALUE_SELECT | row,
				TouchOption.Create().Margin(BESIDE, NAME_END - NAME - name.Width, GAP / 2, GAP / 2));
			g.SetColor(TEXT_COLOR);
			g.DrawString(setting.Name, window.Box.Left + 10, y);
			if (setting.Options == null)
				DrawLevel(g, window.Box, y, row);
			else
				DrawOptions(g, window.Box, y, row);
		}
		DrawExplanation(g, window);
	}

	/// <summary>Which option is set, from the left, or how loud it is.</summary>
	private int GetChoice(Setting setting)
	{
		int value = Form.GetTouchValue(setting.Kind, 0);
		// For the rotation, -1 gives 0, the automatic one, and any side from 0 up gives 1, the
		// fixed one. With two options, a kept 1 gives 0 and a kept 0 gives 1. A level is its own
		// position.
		return setting == ROTATION ? Math.Min(value + 1, 1) : setting.Options == null ? value : setting.Count - 1 - value;
	}

	/// <summary>What is kept for a choice. Whoever wants the screen to stay as it is keeps the side that is up now.</summary>
	private static int GetValue(Setting setting, int choice) =>
		setting == ROTATION ? choice == 0 ? -1 : IApplication.GetCurrentApp().GetOrientation()
		: setting.Options == null ? choice
		: setting.Count - 1 - choice;

	/// <summary>
	/// Catches whatever goes wrong, so that a failed write ends in a message from Update and not in
	/// the loss of the running game.
	/// </summary>
	private static bool Save()
	{
		try
		{
			apdat_.SaveSystem();
			return true;
		}
		catch (Exception e)
		{
			Log.Error(nameof(SettingsWindow), e);
			return false;
		}
	}

	private void DrawLevel(Graphics g, in WindowInfo.BoxInfo box, int y, int row)
	{
		Setting setting = settings_[row];
		int cursor = ZvGameView.VALUE_SELECT | row;
		// The level is used as an index, so the kept value has to be from 0 to 5.
		g.DrawString(LEVELS[GetChoice(setting)], box.Left + 63, y, Graphics.ANCHOR_RIGHT);
		// The buttons stand for the left and right keys, so Update does the step, and it wraps
		// around there, too. The cursor value selects the row along with it.
		ZvGameView.DrawMinusButton(
			g, box.Left + 79, y + 6, cursor, CENTERED, TouchOption.Create().Keys(Canvas.KEY_LEFT));
		ZvGameView.DrawPlusButton(
			g, box.Right - 19, y + 6, cursor, CENTERED, TouchOption.Create().Keys(Canvas.KEY_RIGHT));
		// Unlike the buttons, the bar works on the value of this Kind itself, up to 5.
		ZvGameView.DrawTrackBar(
			g, box.Left + 100, y + 6, box.Width - 140, setting.Kind, LEVELS.Length - 1, Graphics.ANCHOR_MIDDLE,
			TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY).ExtendValues(cursor));
	}

	private void DrawOptions(Graphics g, in WindowInfo.BoxInfo box, int y, int row)
	{
		const int PLATE = 54;
		const int ARROW = 54;
		Setting setting = settings_[row];
		int last = setting.Options.Length - 1;
		int chosen = GetChoice(setting);
		for (int i = 0; i <= last; i++)
		{
			ZvUtil.DivisionArea cell = ZvUtil.GetDivisionArea(box.Left + 72, box.Right - 22, 2, i, last + 1);
			int middle = (cell.Left + cell.Right) / 2;
			bool locked = setting.Options[i] == HIGH_SPEED && !IsHighSpeedOpen;
			if (i == chosen)
				g.FillRect(middle - PLATE / 2, y - 1, PLATE, PLATE_HEIGHT, Paper.CHOSEN);
			g.SetColor(locked ? LOCKED_COLOR : TEXT_COLOR);
			g.DrawString(setting.Options[i], middle, y, Graphics.ANCHOR_CENTER);
			// Without a touch area the locked option cannot be chosen by finger either.
			if (locked)
				continue;
			// The outer ones have the arrows, too.
			int left = i == 0 ? box.Left + ARROW : cell.Left;
			int right = i == last ? box.Right - 4 : cell.Right;
			// Sends the value as it is kept, not the position. The first option's area begins at
			// 54 - 14 = 40, just where that of the name ends.
			ZvGameView.AddTouch(
				g, ZvGameView.ID_KEYDOWN, left, y - 1, right - left, PLATE_HEIGHT, Tv(setting.Kind, GetValue(setting, i)),
				TouchOption.Create().ExtendValues(ZvGameView.VALUE_SELECT | row)
					.Margin(i == 0 ? ARROW - NAME_END : 2, i == last ? BESIDE : 2, GAP / 2, GAP / 2));
		}
		// Goes from 0 to 3, five frames each; the arrows move outwards together and then jump
		// back.
		int sway = Form.loopCounter_ % 20 / 5;
		Com.Barw.DrawAnchor(g, box.Left + 64 - sway, y + 6, Dir.LEFT, CENTERED);
		Com.Barw.DrawAnchor(g, box.Right - 14 + sway, y + 6, Dir.RIGHT, CENTERED);
	}

	private void DrawExplanation(Graphics g, in WindowInfo window)
	{
		const int LINE = 18;
		Setting setting = settings_[Form.select_];
		(int x, int y) = (window.Box.Left + 15, window.Footer.Y);
		g.SetColor(TEXT_COLOR);
		foreach (string line in setting.Explanation)
		{
			g.DrawString(line, x, y);
			y += LINE;
		}
		// y is now below the last line. The speed has one line of explanation, so the hint takes
		// the place of a second one.
		if (setting == SPEED && !IsHighSpeedOpen)
			TextLayout.Draw(g, "ｹﾞｰﾑをｸﾘｱすると変更できます", x, y, window.Box.Width - 32, 12, Paper.WARNING, 0, Graphics.ANCHOR_LEFT);
	}

	/// <param name="Kind">The touch value that it is.</param>
	/// <param name="Options">Null for a level.</param>
	private sealed record Setting(string Name, int Kind, string[] Options, string[] Explanation)
	{
		/// <summary>
		/// Six for a level, as LEVELS stands in for the missing options.
		/// </summary>
		public int Count => (Options ?? LEVELS).Length;
	}
}

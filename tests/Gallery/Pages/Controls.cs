/*
 * Makes three pages of controls, each a Page with up to two callbacks. The first callback runs
 * once, in Init, and adds widgets that the page then updates and draws itself. The second runs in
 * every Draw, before the widgets, so what it paints has no state and lies below them. MakeButtons
 * uses both, MakeList only paints, and MakeOverlays only adds.
 */
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.Component;
using Pad = R.Framework.System;

namespace Gallery;

/// <summary>What the player presses, and what lies over a screen for a while.</summary>
internal static class Controls
{
	/// <summary>
	/// Kept as an int because the page arrows take it so; the buttons need the cast to Anchor.
	/// </summary>
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	/// <summary>
	/// MakeList reads one entry per visible row, so its box must hold no more than these ten: a
	/// height of 198 would already ask for an eleventh.
	/// </summary>
	private static readonly string[] ROWS =
		["施設一覧", "全体情報", "研究", "経営", "店舗移転", "アイテム", "体験ﾂｱｰ", "顧客情報", "施設強化", "模様替え"];

	/// <summary>Buttons, labels, a strip of pictures and a row of buttons that popped up.</summary>
	public static ZvFormBase MakeButtons() => new Page(
		page =>
		{
			page.AddComponent(new LabelComponent("plain", "お客さん")).SetPosition(8, 44, 60, 0);
			page.AddComponent(new LabelComponent("small", "研究ポイントが足りません。") { FontSize = 8 }).SetPosition(8, 60, 100, 0);
			page.AddComponent(new LabelComponent("outlined", "大成功")
			{
				IsBold = true, ForeColor = Graphics.WHITE, BoldColor = Graphics.BLACK, Anchor = Graphics.ANCHOR_CENTER,
			}).SetPosition(70, 44, 70, 0);
			page.AddComponent(new LabelComponent("shadow", "新記録")
			{
				IsShadow = true, ForeColor = Graphics.YELLOW, BackColor = Graphics.MAROON, Anchor = Graphics.ANCHOR_RIGHT,
			}).SetPosition(230, 44, 0, 0);
			// The index wraps around the frames of the picture: with 5 frames, item 7 would show
			// frame 2.
			SwipeComponent strip = page.AddComponent(new SwipeComponent(
				"strip", 50, 46, 2, static (g, x, y, _, _, item) => Art.PopupBtn.Draw(g, x, y, item.Index % Art.PopupBtn.GetMaxFrame(), -1),
				SwipeComponent.Directions.Horizontal));
			strip.AddItems(12);
			strip.BackColor = Graphics.GetColorOfRGB(0, 0, 0, 64);
			strip.SetPosition(10, 80, 220, 50);
			PopupButtonComponent row = page.AddComponent(new PopupButtonComponent("row", null));
			// The third button is disabled, so that both looks stand side by side.
			for (int i = 0; i < 4; i++)
				row.Add(i).Enable = i != 2;
			row.Open(true);
		},
		static g =>
		{
			g.SetColor(Graphics.WHITE);
			// This button and the next differ in place, text and the flag near the end, which is
			// false for the one that is off.
			ButtonComponent.Draw(
				g, "button", 40, 20, Pad.Button, 1, 2, "戻る", ZvGamePad.ART_SCALE, 0, (Anchor)CENTERED, Keys.None, true, null);
			ButtonComponent.Draw(
				g, "off", 100, 20, Pad.Button, 1, 2, "メニュー", ZvGamePad.ART_SCALE, 0, (Anchor)CENTERED, Keys.None, false, null);
			ZvGameView.DrawPageArrow(g, 150, 20, Dir.LEFT, -1, true, CENTERED, null);
			ZvGameView.DrawPageArrow(g, 180, 20, Dir.RIGHT, -1, true, CENTERED, null);
		});

	/// <summary>A window with a list that scrolls, pages and commands.</summary>
	public static ZvFormBase MakeList() => new Page(null, static g =>
	{
		const int ROW_HEIGHT = 18;
		WindowInfo window = Window.Draw2(g, "施設一覧", 0, 0, 4, Window.Flags.Default, 0, 3);
		g.SetColor(Graphics.BLACK);
		g.DrawText("お客さん", window.Box.Left, window.Header.Y, window.Box.Width, Graphics.ANCHOR_CENTER);
		// Rows that don't fit completely are left out: a height of 150 gives 8 rows, not 8.3.
		int visible = window.Box.Height / ROW_HEIGHT;
		for (int i = 0; i < visible; i++)
		{
			window.SetTextColor(i == 1);
			// Each row carries its index in the low bits of its value. The commands below use 20
			// and 21, which no row reaches, so the values stay distinct.
			window.DrawSelectBox(
				ROWS[i], window.Box.Left + 4, window.Box.Top + 6 + ROW_HEIGHT * i, window.Box.Width - 14, i == 1, true,
				ZvGameView.VALUE_SELECT | i);
		}
		window.DrawScrollBar(0, ROWS.Length, visible);
		// The rows set their own text colour, so black is chosen again before the commands.
		g.SetColor(Graphics.BLACK);
		window.DrawCommand("決定", window.Footer.X - 40, window.Footer.Y, 10, true, false, ZvGameView.VALUE_SELECT | 20);
		window.DrawCommand("戻る", window.Footer.X + 40, window.Footer.Y, 10, false, false, ZvGameView.VALUE_SELECT | 21);
	});

	public static ZvFormBase MakeOverlays() => new Page(page =>
	{
		// The confetti is added to the page first and made afterwards.
		ConfettiComponent confetti = page.AddComponent(new ConfettiComponent("confetti"));
		confetti.MakeConfettis();
		// All three toasts are added in the same Init, so the page has to cope with several at
		// once.
		foreach (var (text, color) in new[]
		{
			("大成功", ToastComponent.Colors.Red), ("新記録", ToastComponent.Colors.Blue), ("そこには建てられません", ToastComponent.Colors.Aqua),
		})
			ToastComponent.Add(page, text, (int)color);
	});
}

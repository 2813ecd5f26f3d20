using System;
using R;
using system.form;
using ui;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// The landscape goes by while the name of the game falls from above and comes to rest. Then there are the buttons.
public partial class TitleForm
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
	private const int TOP_RIGHT = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP;

	// When the name begins to fall, and when it may be hurried no more.
	private const int LOGO_START = 10;
	private const int LOGO_ARRIVED = 50;

	/// <summary>Above the painted sky.</summary>
	private static readonly int SKY_COLOR = Graphics.GetColorOfRGB(61, 134, 187);

	private bool _finishTitleAnim;
	private string ver_;

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		int width = view_.GetGameWidth();
		int height = view_.GetGameHeight();
		DrawLandscape(g, width, height);
		DrawLogo(g, width, height);
		if (IsWorking)
			DrawReport(g);
		else
			DrawControls(g, width, height);
		if (Config.DEBUG && Config.SHOW_DEBUG && !Config.PTW && !formMan_.IsPause())
			DrawVersion(g, width);
	}

	private void DrawControls(Graphics g, int width, int height)
	{
		if (_finishTitleAnim)
			DrawMenu(g, width, height);
		DrawComponents(g);
		// Another language has other pictures, so all is loaded anew.
		LanguageForm.DrawButton(g, static () => ZorvaEngine.GetInstance().Reboot(), TOP_RIGHT);
		if (titleFrame_ < LOGO_ARRIVED)
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGCMD, 0, 0, width, height, 0);
	}

	/// <summary>Each layer is faster than the one behind it.</summary>
	private void DrawLandscape(Graphics g, int width, int height)
	{
		g.SetColor(SKY_COLOR);
		g.FillRect(0, 0, width + 1, height + 1);
		for (int layer = 0; layer < Title.BackBack.GetLayersNum(); layer++)
		{
			int step = Title.BackBack.GetSprite(0, layer)[Seb.SP_W];
			int x = (layer + 1) * draw_ % step;
			Title.BackBack.DrawRepeatLayer(g, x - step, height, width + step + 1, -1, 0, layer);
		}
		Title.Bus.DrawAnchor(g, width - 55, height - 36, draw_ / 4 % 2, Graphics.ANCHOR_CENTER);
	}

	private void DrawLogo(Graphics g, int width, int height)
	{
		const int HIDDEN = -135;
		const int MARGIN = 4;
		// It would stick out behind a window.
		if (titleFrame_ < LOGO_START || IsWorking || !IsTop())
			return;
		int rest = GetLogoY(width, height);
		int y = Graph.Easing(HIDDEN, rest, LOGO_ARRIVED - LOGO_START, titleFrame_ - LOGO_START, 80);
		_finishTitleAnim |= y == rest;
		if (_finishTitleAnim)
			y += titleFrame_ / 12 % 2;
		// It is painted twice as large, and in English wider than a tall window.
		float scale = Math.Min(0.5f, (width - 2f * MARGIN) / Title.Title_.GetBRect(0).Width);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		Title.Title_.DrawAnchor(g, width / 2, y, Graphics.ANCHOR_CENTER);
		g.PopMatrix();
	}

	/// <summary>Where the name of the game rests. Some languages have a line below it.</summary>
	private static int GetLogoY(int width, int height) => width > height ? -5 : Jp() || En() ? 25 : 9;

	private void DrawMenu(Graphics g, int width, int height)
	{
		bool top = IsTop();
		int buttonWidth = Title.Button.GetBRect().Width;
		int buttonHeight = Title.Button.GetBRect().Height;
		int step = buttonHeight + 8;
		bool landscape = width > height;
		int x = landscape ? (width - buttonWidth) / 2 : 4;
		int y = height - (landscape ? 6 : 10) - MENU.Length * step;
		for (int i = 0; i < MENU.Length; i++, y += step)
		{
			Title.Button.Draw(g, x, y, 0, -1);
			g.SetColor(GUtil.COLOR_BLACK);
			g.DrawStringBold(LT(MENU[i]), x + buttonWidth / 2, y + buttonHeight / 2 - 2, GUtil.COLOR_WHITE, CENTERED);
			if (!top)
				continue;
			ZvGameView.AddTouch(
				g, ZvGameView.ID_SLIST, x, y, buttonWidth, buttonHeight, ZvGameView.VALUE_SELECT | i,
				TouchOption.Create(TouchOption.FLAG_TOUCH_LIGHT).Margin(10, 10, 10, 10));
			if (i == select_ && pad_.IsKeyMode())
				Com.FingerL.Draw(g, x + buttonWidth, y + buttonHeight / 2);
		}
		GetEngine<ZvTitleFormEngine>().DrawSubtitlesIfNeeded(
			g, width / 2, GetLogoY(width, height) + Title.Title_.GetBRect(0).Height / 2 - 12);
	}

	/// <summary>Says what the player is waiting for.</summary>
	private void DrawReport(Graphics g)
	{
		SubForm.DrawShade(g);
		WindowInfo window = Window.Draw(g, new Point(0, -2, 0), 180, 80, LT("報告"), 8, 5, 9);
		string text = Thread.Mode == THMODE_NEWGAME ? "地形を生成中…" : "読み込み中…";
		TextLayout.Draw(
			g, LT(text), window.Box.Left, window.Box.Top, window.Box.Width, window.Box.Height, GUtil.COLOR_BLACK, 0, CENTERED);
	}

	/// <summary>Nobody shall take a developer's build for a player's.</summary>
	private void DrawVersion(Graphics g, int width)
	{
		ver_ ??= $"ver [{Config.APPLI_VERSION / 100}.{Config.APPLI_VERSION % 100:00}]";
		g.SetColor(Graphics.RED);
		g.DrawString(ver_, 2, 2);
		g.DrawString("DEBUG MODE", width - 2, 2, Graphics.ANCHOR_RIGHT);
	}
}

using System;
using System.Threading;
using zorva.common.cfg;
using zorva.framework.system.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>What the title screen has in every game: a button for the language, and the game's name in other letters.</summary>
public class ZvTitleFormEngine : FormEngine
{
	/// <summary>A game may draw a button of its own instead. Then the touches are the game's, too.</summary>
	private bool isShownLanguageButton_;

	/// <summary>Can the game begin anew with another language? If not, it ends.</summary>
	public bool AllowReboot { get; set; }

	private ThreadStart LanguageChanged => field ??= OnLanguageChanged;

	/// <summary>Draws the game's name about a point, for players who can read neither of the languages that the title is painted in.</summary>
	public void DrawSubtitlesIfNeeded(Graphics g, int x, int y)
	{
		const int MIN_WIDTH = 80;
		const int HEIGHT = 10;
		if (Language.Japanese() || Language.GetLanguageCode()?.StartsWith("en", StringComparison.Ordinal) != false)
			return;
		g.PushFont(9);
		int width = Math.Max(g.StringWidth(Config.APPLI_TITLE), MIN_WIDTH);
		g.SetColor(0, 0, 0, 96);
		g.FillRect(x - width / 2 - 1, y - 0.5f, width + 2, HEIGHT);
		g.SetColor(255, 255, 255);
		g.DrawString(Config.APPLI_TITLE, x, y, Graphics.ANCHOR_CENTER);
		g.PopFont();
	}

	/// <inheritdoc cref="DrawLanguageButtonIfNeeded(Graphics, int, int, int)"/>
	public void DrawLanguageButtonIfNeeded(Graphics g, int anchor) => DrawLanguageButtonIfNeeded(g, 0, 0, anchor);

	/// <summary>Draws the button that opens the list of languages, if there are several.</summary>
	/// <param name="offsetX">Shifts it.</param>
	/// <param name="offsetY">Shifts it.</param>
	/// <param name="anchor">Which edges of the screen it is near, or the middle.</param>
	public void DrawLanguageButtonIfNeeded(Graphics g, int offsetX, int offsetY, int anchor)
	{
		LanguageForm.DrawButton(g, LanguageChanged, anchor, offsetX, offsetY);
		isShownLanguageButton_ = true;
	}

	/// <summary>The player has chosen another language. Much of what is loaded is still in the old one.</summary>
	public void OnLanguageChanged()
	{
		if (AllowReboot)
		{
			ZorvaEngine.GetInstance().Reboot();
			return;
		}
		Dialog.Show(Dialog.DIALOG_INFO, "ﾒｯｾｰｼﾞ", "ゲームを終了します");
		IApplication.GetCurrentApp().Terminate();
	}

	public override bool PreDraw(Graphics g)
	{
		isShownLanguageButton_ = false;
		return true;
	}

	public override bool OnTouchEvent(TouchEvent e) => !isShownLanguageButton_ || LanguageForm.OnTouchEvent(e);
}

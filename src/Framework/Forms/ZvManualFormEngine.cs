using zorva.common.cfg;
using zorva.framework.component;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>
/// Explains the game, a page at a time. The last page tells who made it, and takes the place of the last text.
/// </summary>
/// <param name="manual">The pages, already in the player's language.</param>
public class ZvManualFormEngine(string[] manual) : FormEngine
{
	private int page_;

	/// <summary>Null before the form begins.</summary>
	private TextLayout textLay_;

	/// <summary>Of the window, as all sizes here. They count until the form begins.</summary>
	public int Width { get; set; } = Language.Japanese() ? 186 : 226;

	public int Height { get; set; } = 170;

	/// <summary>Pixels between the lines.</summary>
	public int LineSpace { get; set; } = Language.Japanese() ? 6 : 8;

	/// <summary>The window as it was drawn last.</summary>
	public WindowInfo WndInfo { get; private set; }

	public bool IsLastPage => page_ + 1 == manual.Length;

	public override void PostInit()
	{
		bool japanese = Language.Japanese();
		textLay_ = new TextLayout(!japanese, false);
		textLay_.SetSize(Width - 40, Height - 50);
		textLay_.SetLineSpace(LineSpace);
		if (!japanese)
			textLay_.SetFontSize(10);
		textLay_.SetTextCheckSize(-1);
		textLay_.SetColor(Graphics.GetColorOfRGB(30, 30, 30));
		ShowPage(0);
	}

	public override void PostUpdate()
	{
		Canvas canvas = Canvas.GetInstance();
		int step = 0;
		if (canvas.CheckKeyPulse(Canvas.KEY_SELECT) || canvas.CheckKeyRepeat(Canvas.KEY_RIGHT))
			step++;
		if (canvas.CheckKeyRepeat(Canvas.KEY_LEFT))
			step--;
		if (step != 0 && manual.Length > 0)
			ShowPage((page_ + manual.Length + step) % manual.Length);
		if (ZvSoftLabel.MODORU.IsPush())
			Form.Pop();
	}

	public override bool PreDraw(Graphics g)
	{
		(int width, int height) = (textLay_.GetRenderingWidth(), textLay_.GetRenderingHeight());
		WndInfo = Window.Draw(g, width + 40, height + 50, "遊び方", 8, 8, 8, Window.Flags.Default, page_, manual.Length);
		WindowInfo.BoxInfo box = WndInfo.Box;
		int top = box.Top + box.Height / 2 - height / 2;
		if (!IsLastPage)
		{
			textLay_.Draw(g, box.Left + box.Width / 2 - width / 2, top);
			return true;
		}
		g.SetColor(30, 30, 30);
		int bottom = top + height - textLay_.GetLineHeight();
		g.DrawString("このゲームについて", WndInfo.Center, top, Graphics.ANCHOR_CENTER);
		g.DrawString(Config.APPLI_TITLE, WndInfo.Center, bottom - textLay_.GetLineStep(), Graphics.ANCHOR_CENTER);
		g.DrawString("制作　ゾルバウェア", WndInfo.Center, bottom, Graphics.ANCHOR_CENTER);
		return true;
	}

	private void ShowPage(int page)
	{
		page_ = page;
		textLay_.SetText(manual.Length > 0 ? manual[page] : "");
		textLay_.Flush();
	}
}

using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>
/// A longer text in a window, a page at a time. The arrow keys turn its pages; "select" and taps do, too, and go on behind the last.
/// </summary>
public class NewsDialogComponent : ComponentBase
{
	public static readonly Size DefaultWindowSize = new(180, 166);

	/// <summary>Lines of a page.</summary>
	public static readonly int NEWS_LINES = 6;

	private const int LINE_SPACE = 6;

	/// <summary>Null before the first draw, which lays the text out for good.</summary>
	private TextLayout textLay_;

	/// <summary>From 0.</summary>
	private int page_;
	private int pagesNum_;
	private bool finished_;

	public NewsDialogComponent(string name)
		: base(name)
	{
		size_ = new SizeF(DefaultWindowSize.Width, DefaultWindowSize.Height);
		ForeColor = Graphics.GetColorOfRGB(37, 35, 54);
		DefaultLayer = -1;
		KeyInputMode = KeyInputModes.Modeless;
	}

	public string Title { get; set; } = "メッセージ";

	/// <summary>May have tags. It counts until the first draw.</summary>
	public string Text { get; set; } = "";

	/// <summary>The room above the text's box.</summary>
	public int HeaderSize { get; set; } = 26;

	/// <summary>The room below it.</summary>
	public int FooterSize { get; set; } = 8;

	/// <summary>The window as it was drawn last.</summary>
	public WindowInfo WindowInfo { get; set; }

	/// <summary>Thai letters need less room, so one more line fits.</summary>
	private static int Lines => NEWS_LINES + (IsThai ? 1 : 0);

	private static bool IsThai => Language.GetLanguageCode() == "th";

	public void SetText(string text) => Text = text;

	/// <summary>Has the player read the last page?</summary>
	public bool IsFinished() => finished_;

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		textLay_ ??= LayOut(DrawWindow(g, x, y, width, height, Window.Flags.HideAll));
		WindowInfo = DrawWindow(g, x, y, width, height, Window.Flags.Default);
		int step = textLay_.GetLineStep();
		int textHeight = textLay_.GetLineHeight() + (Lines - 1) * step;
		textLay_.Draw(
			g, WindowInfo.Box.Left + 9, WindowInfo.Box.Top + (WindowInfo.Box.Height - textHeight) / 2, page_ * Lines * step);
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD, 0, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
	}

	protected override void OnUpdate()
	{
		Canvas canvas = Canvas.GetInstance();
		if (textLay_ == null)
			return;
		if (pagesNum_ > 0 && canvas.CheckKeyRepeat(Canvas.KEY_LEFT))
			page_ = (page_ + pagesNum_ - 1) % pagesNum_;
		if (pagesNum_ > 0 && canvas.CheckKeyRepeat(Canvas.KEY_RIGHT))
			page_ = (page_ + 1) % pagesNum_;
		if (!canvas.CheckKeyPulse(Canvas.KEY_SELECT))
			return;
		if (page_ + 1 < pagesNum_)
			page_++;
		else
			finished_ = true;
	}

	private WindowInfo DrawWindow(Graphics g, float x, float y, float width, float height, Window.Flags flag)
	{
		const int USUAL_MARGINS = 34;
		return Window.Draw(
			g, new Point((int)x, (int)y, 0), (int)width, (int)height + HeaderSize + FooterSize - USUAL_MARGINS, Title, 8, HeaderSize,
			FooterSize, flag, page_, pagesNum_);
	}

	private TextLayout LayOut(in WindowInfo window)
	{
		TextLayout text = new(false, false);
		text.SetColor(ForeColor);
		text.SetLineSpace(LINE_SPACE);
		text.SetSize(window.Box.Width - 18, text.GetLineHeight() + (Lines - 1) * text.GetLineStep() + (IsThai ? 2 : 0));
		text.SetText(Text);
		text.Flush();
		int step = text.GetLineStep();
		int lines = (text.GetHeight() + LINE_SPACE) / step;
		pagesNum_ = (lines + Lines - 1) / Lines;
		return text;
	}
}

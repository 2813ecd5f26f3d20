using System;
using java.lang;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>
/// A window in which somebody speaks, a page at a time. The text appears like typing; "select" and taps show the rest of a page,
/// and then the next one. A form gets this engine by <see cref="ZvFormBase.SetEngine"/> and closes when all is said.
/// </summary>
public class ZvTalkFormEngine : FormEngine
{
	public static readonly Size DefaultWindowSize = new(204, 123);

	/// <summary>Milliseconds before somebody else speaks.</summary>
	private const int PAUSE = 250;

	/// <summary>A page can be turned once it is whole for so many updates. Who presses sooner wanted the rest of it, or has pressed twice.</summary>
	private const int GLANCE = 4;

	private static object lastTalkChara_;

	/// <summary>When that one was last in view, in milliseconds.</summary>
	private static long lastTalkTime_;

	private string[] textList_ = [];
	private int textIndex_;

	/// <summary>Fills the slots of the texts.</summary>
	private string arguments_;

	/// <summary>Null before the first text.</summary>
	private TextLayout textLay_;

	/// <summary>Is it this one's turn?</summary>
	private bool show_ = true;

	/// <summary>Has the player pressed "select"? He may do so before anything is in view.</summary>
	private bool isPressed_;

	/// <summary>For how many updates the present page has been whole.</summary>
	private int seen_;

	public string Title { get; set; } = "会話ウィンドウ";

	/// <summary>Who speaks; null for nobody.</summary>
	public ZvDataPack Chara { get; set; }

	/// <summary>The present part of a longer talk, or null.</summary>
	public ITalkData TalkData { get; set; }

	/// <summary>The room above the bubble.</summary>
	public int HeaderSize { get; set; } = 10;

	/// <summary>The room below it, for the speaker's name.</summary>
	public int FooterSize { get; set; } = 28;

	/// <summary>How large the window is with those two as they are at first.</summary>
	public SizeF Size { get; set; } = new(DefaultWindowSize.Width, DefaultWindowSize.Height);

	/// <summary>The colour of the text. It counts until the first text is set.</summary>
	public int ForeColor { get; set; } = Graphics.GetColorOfRGB(37, 35, 54);

	/// <summary>The window as it was drawn last.</summary>
	public WindowInfo WindowInfo { get; private set; }

	/// <summary>Where the speaker's name is.</summary>
	public Rect NameArea { get; private set; }

	/// <summary>Where the speaker stands.</summary>
	public Point CharaPosition { get; private set; }

	/// <summary>Begins a talk that goes on from part to part.</summary>
	/// <param name="args">Fills the slots of the first part's texts, with tabs between the items; may be null.</param>
	public void SetText(ITalkData talk, string args)
	{
		TalkData = talk;
		SetText(talk.GetChara(), talk.GetText(), args);
	}

	/// <summary>Begins with the first of some pages.</summary>
	/// <param name="chara">Who speaks; null for nobody.</param>
	/// <param name="textList">In Japanese; they are translated.</param>
	/// <param name="args">Fills the slots of all texts, with tabs between the items; may be null.</param>
	public void SetText(ZvDataPack chara, string[] textList, string args)
	{
		(Chara, textList_, textIndex_, arguments_) = (chara, textList, 0, args);
		SetText(textList[0], args);
	}

	/// <inheritdoc cref="SetText(ZvDataPack, string[], string)"/>
	public void SetText(ZvDataPack chara, string text, string args) => SetText(chara, [text], args);

	/// <summary>Puts another text into the present page.</summary>
	public void SetText(string text, string args)
	{
		if (textLay_ == null)
		{
			textLay_ = new TextLayout(true, false);
			textLay_.SetSize(172, 60);
			textLay_.SetSpeed(3000);
			textLay_.SetColor(ForeColor);
			textLay_.SetLineSpace(4);
			textLay_.SetTextCheckSize(-1);
		}
		textLay_.SetText(Language.LT(text, args));
		seen_ = 0;
	}

	public override bool PreUpdate()
	{
		object speaker = Chara?.Data;
		long now = JSystem.CurrentTimeMillis();
		// The clock may have been set back.
		show_ = speaker == lastTalkChara_ || Math.Abs(now - lastTalkTime_) >= PAUSE;
		Form.BeginInput();
		Canvas canvas = Canvas.GetInstance();
		isPressed_ |= canvas.CheckKeyPulse(Canvas.KEY_SELECT);
		if (!show_)
			return false;
		(lastTalkChara_, lastTalkTime_) = (speaker, now);

		seen_ = textLay_.IsEnd() ? seen_ + 1 : 0;
		if (textIndex_ >= textList_.Length || !isPressed_ && !canvas.IsMessageSkip())
			return true;
		isPressed_ = false;
		if (seen_ >= GLANCE)
			return TurnPage();
		textLay_.Flush();
		return true;
	}

	public override bool PreDraw(Graphics g)
	{
		const int USUAL_MARGINS = 38;
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD);
		if (!show_)
			return false;
		int height = HeaderSize + (int)Size.Height + FooterSize - USUAL_MARGINS;
		WindowInfo = Window.Draw(g, (int)Size.Width, height, Title, 8, HeaderSize, FooterSize, Window.Flags.HideBox);
		WindowInfo.BoxInfo box = WindowInfo.Box;
		Window.DrawTalk(g, box.Left, box.Top, box.Width, box.Height, new Point(box.Right - 50, box.Bottom + 8, 0));
		DrawText(g, box);

		NameArea = new Rect(box.Left + 2, box.Bottom + 7, box.Width - 42, Window.GetFontHeight(g));
		CharaPosition = new Point(box.Right - 25, WindowInfo.Bottom - 10, 0);
		if (Chara is not null)
		{
			g.SetColor(ForeColor);
			DrawChara(g, CharaPosition.X, CharaPosition.Y, Chara);
			DrawName(g, NameArea, Chara);
		}
		return true;
	}

	protected virtual void DrawName(Graphics g, Rect area, ZvDataPack chara) => DrawName(g, area, chara.Name);

	protected static void DrawName(Graphics g, Rect area, string name) =>
		g.DrawText(name, area.X, area.Y, area.Width, Graphics.ANCHOR_CENTER);

	/// <summary>Draws the speaker with its feet at a point. Only the game knows how.</summary>
	protected virtual void DrawChara(Graphics g, int x, int y, ZvDataPack chara)
	{
	}

	/// <summary>Draws as much of the text as has been said, and a mark when that is all.</summary>
	private void DrawText(Graphics g, in WindowInfo.BoxInfo box)
	{
		textLay_.Draw(
			g, box.Left + box.Width / 2 - textLay_.GetRenderingWidth() / 2, box.Top + box.Height / 2 - textLay_.GetRenderingHeight() / 2);
		if (textLay_.IsEnd())
			R.Framework.Component.Push.Draw(g, box.Right - 10, box.Bottom - 8, IApplication.TotalFrames, -1);
		textLay_.Frame();
	}

	/// <summary>Goes on with the next page, the next part of the talk or, after the last, without the form.</summary>
	/// <returns>Is there anything left to say?</returns>
	private bool TurnPage()
	{
		textIndex_++;
		if (textIndex_ < textList_.Length)
			SetText(textList_[textIndex_], arguments_);
		else if (TalkData?.GetNext() is { } next)
			SetText(next, null);
		else
		{
			Form.Pop();
			return false;
		}
		return true;
	}
}

using System;
using System.Linq;
using zorva.common.cfg;
using zorva.vessa.io;

namespace zorva.vessa.ui;

/// <summary>A message with buttons that lies over other forms while they go on being drawn. Whoever opened it asks it for the answer.</summary>
public class DialogForm : LibraryFormBase
{
	/// <summary>The answer before there is one.</summary>
	public const int UNDECIDED = -99;

	/// <summary>The answer of a player who goes back.</summary>
	public const int BACK = -1;

	private const int TITLE_H = 21;
	private const int BUTTON_H = 21;
	private const int DEFAULT_WINDOW_W = 200;

	/// <summary>Between the window's edge and what is in it.</summary>
	private const int MARGIN = 8;

	/// <summary>Between two buttons side by side.</summary>
	private const int BUTTON_PADING = 6;

	/// <summary>The answer to the last dialog.</summary>
	private static int dialogResult_ = UNDECIDED;

	/// <summary>The answer: one of <see cref="Dialog"/>'s <c>BUTTON_*</c>, the number of a button, or one of the constants here.</summary>
	public int result_ = UNDECIDED;

	private readonly string message_;
	private readonly string title_;
	private readonly bool cmdsVertical_;
	private readonly (string Caption, int Result)[] buttons_;
	private readonly int buttonWidth_;
	private TextLayout textLay_;
	private int windowWidth_;
	private int windowHeight_;
	private bool bgDraw_ = true;
	private bool end_;

	/// <summary>How often a key was pressed that erases all saves in the end.</summary>
	private int removeCount_;

	/// <param name="type">One of <see cref="Dialog"/>'s <c>DIALOG_*</c>, or another for answers that count the buttons from 0.</param>
	/// <param name="cmds">Labels of the buttons with commas between them; null for the usual ones.</param>
	/// <param name="cmdsVertical">Do the buttons lie below one another?</param>
	public DialogForm(int type, string title, string message, string cmds, bool cmdsVertical)
		: base(FORMID_DIALOG)
	{
		dialogResult_ = UNDECIDED;
		(title_, message_, cmdsVertical_) = (title, message, cmdsVertical);
		buttons_ = GetButtons(type, cmds?.Split(','));
		int count = buttons_.Length;
		buttonWidth_ = cmdsVertical ? DEFAULT_WINDOW_W - MARGIN
			: count == 1 ? 100
			: Math.Min(100, (DEFAULT_WINDOW_W - 2 - BUTTON_PADING * count) / count);
		int lineSpace = GetLineSpace();
		int height = ButtonsHeight + CountLines() * (lineSpace + 12);
		(int screenWidth, int screenHeight) = GetScreenSize();
		ResizeWindow(DEFAULT_WINDOW_W, Math.Min(height, screenHeight - (screenWidth > screenHeight ? 20 : 60)), lineSpace);
	}

	/// <summary>Is the last button lit at first, since something ends with the first one?</summary>
	public bool Careful { get; init; }

	/// <summary>The height of all but the message.</summary>
	private int ButtonsHeight => cmdsVertical_ ? BUTTON_H * buttons_.Length + 37 : 58;

	/// <summary>Opens a dialog over all forms.</summary>
	/// <inheritdoc cref="DialogForm(int, string, string, string, bool)"/>
	public static void Start(int type, string title, string message, string cmds) =>
		app_.GetFormManager().Push(new DialogForm(type, title, message, cmds, false));

	/// <summary>Is no dialog open any more?</summary>
	public static bool IsEnd() => app_.GetFormManager().GetTopForm()?.GetId() != FORMID_DIALOG;

	/// <summary>The answer to the last dialog.</summary>
	public static int GetResult() => dialogResult_;

	/// <summary>Gives the window another size, and lays the message out again.</summary>
	/// <param name="lineSpace">-1 to fit it to the message.</param>
	public void ResizeWindow(int windowW, int windowH, int lineSpace)
	{
		(windowWidth_, windowHeight_) = (windowW, windowH);
		textLay_ = new TextLayout(true, true);
		textLay_.SetSize(windowW - 2 * MARGIN, windowH - ButtonsHeight);
		textLay_.SetLineSpace(lineSpace == -1 ? GetLineSpace() : lineSpace);
		textLay_.SetColor(TEXT_COLOR);
		SetMessage(message_);
	}

	/// <summary>Is the screen behind it darkened?</summary>
	public void SetDrawBG(bool draw) => bgDraw_ = draw;

	public override bool Init()
	{
		select_ = Careful ? buttons_.Length - 1 : 0;
		SetSoftLabel("", "戻る", null, null);
		return base.Init();
	}

	public override bool Update()
	{
		base.Update();
		if (end_)
		{
			Pop();
			return true;
		}
		int count = buttons_.Length;
		if (canvas_.CheckKeyRepeat(cmdsVertical_ ? Canvas.KEY_UP : Canvas.KEY_LEFT))
			select_ = (select_ + count - 1) % count;
		if (canvas_.CheckKeyRepeat(cmdsVertical_ ? Canvas.KEY_DOWN : Canvas.KEY_RIGHT))
			select_ = (select_ + 1) % count;
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
		{
			Decide();
			return true;
		}
		if (Config.APPLI_TYPE == Config.APPLITYPE_STEAM && canvas_.CheckKeyPulse(Canvas.KEY_0))
			CountDownRemoval();
		if (IsPushSoftLabel("戻る", 0))
			Back();
		return true;
	}

	/// <summary>Answers with the button that is lit.</summary>
	public void Decide() => End(buttons_[select_].Result);

	public void Back() => End(BACK);

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (end_)
			return;
		g.PushOrigin(0, 0, false);
		(int width, int height) = GetRenderSize(g);
		if (bgDraw_)
			DrawShade(g, width, height, 192);
		(int x, int y) = ((width - windowWidth_) / 2, (height - windowHeight_) / 2);
		DrawWindow(g, x, y, windowWidth_, windowHeight_, title_);
		textLay_.Draw(g, x + MARGIN, y + TITLE_H + 10);
		for (int i = 0; i < buttons_.Length; i++)
			DrawButton(g, i, x, y + windowHeight_ + 1);
		if (buttons_.Length == 1)
			AddTouch(ID_DLGCMD);
		g.PopOrigin();
	}

	/// <summary>The kind's own buttons, or those of a list as far as there are answers for them.</summary>
	private static (string Caption, int Result)[] GetButtons(int type, string[] labels)
	{
		(string Caption, int Result)[] usual = Dialog.GetButtons(type);
		if (labels == null)
			return usual;
		return type is >= Dialog.DIALOG_INFO and <= Dialog.DIALOG_YESNOCANCEL
			? [.. labels.Zip(usual, static (label, button) => (label, button.Result))]
			: [.. labels.Select(static (label, i) => (label, i))];
	}

	private int CountLines() => message_.Replace("<br>", "\n").Split('\n').Length;

	/// <summary>Many lines lie closer together.</summary>
	private int GetLineSpace() => Math.Clamp(24 / CountLines(), 1, LINE_SPACE);

	private void SetMessage(string message)
	{
		textLay_.SetText(message);
		textLay_.Flush();
	}

	private void End(int result)
	{
		result_ = dialogResult_ = result;
		end_ = true;
	}

	/// <param name="x">The window's left edge.</param>
	/// <param name="bottom">Where the last row of buttons ends.</param>
	private void DrawButton(Graphics g, int index, int x, int bottom)
	{
		int count = buttons_.Length;
		int pitch = buttonWidth_ + BUTTON_PADING;
		x += (windowWidth_ - buttonWidth_) / 2;
		if (!cmdsVertical_)
			x += index * pitch - pitch * (count - 1) / 2;
		int y = bottom - BUTTON_H * (cmdsVertical_ ? count - index : 1);
		DrawButton(g, buttons_[index].Caption, x, y, buttonWidth_, index == select_);
		if (count == 1)
			return;
		// Fingers miss to the free sides.
		const int MISS = 12;
		int above = !cmdsVertical_ ? MISS : index == 0 ? MISS + 2 : 2;
		int below = !cmdsVertical_ ? 40 - MISS : BUTTON_H - 2 + (index == count - 1 ? MISS : 0);
		AddTouch(ID_DLGCMD, x, y - above, buttonWidth_, above + below, Tv(VALUE_SELECT, index));
	}

	/// <summary>Helps a player whose saves keep the game from starting.</summary>
	private void CountDownRemoval()
	{
		const int WARNED = 5;
		const int LAST = 10;
		removeCount_++;
		if (removeCount_ is >= WARNED and < LAST)
			SetMessage(LT("セーブデータ削除まで\nあと <0>回", LAST - removeCount_));
		if (removeCount_ != LAST)
			return;
		RecordStore.OpenRecordStore(0).RemoveAllRecord();
		SetMessage("セーブデータを削除しました");
	}
}

using java.lang;
using R.Library;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>Opens a game. Left alone it waits a moment and goes on to the next form; other states ask or tell the player something first.</summary>
public class SplashForm() : LibraryFormBase(FORMID_SPLASH)
{
	public const int FADE_MAX = 8;

	public const int STATE_SPLASHWAIT = 0;
	public const int STATE_FADEIN = 1;

	/// <summary>The form that set it has opened a dialog about a damaged save: see <see cref="dialogForm_"/>.</summary>
	public const int STATE_CHECKBROKEN = 2;
	public const int STATE_TROPHYINIT = 3;
	public const int STATE_CHECKSPACE = 4;

	/// <summary>Waits until another state is set.</summary>
	public const int STATE_CHECKSPACE_C = 5;
	public const int STATE_RESTART = 6;
	public const int STATE_RESTORE = 7;

	/// <summary>Tells that the game saves by itself.</summary>
	public const int STATE_AUTOSAVE = 8;
	public const int STATE_READY = 9;
	public const int STATE_EXITGAME = 10;
	public const int STATE_ARCADESPLASH = 11;
	public const int STATE_CLOUDLOAD = 12;
	public const int STATE_CLOUDWAIT = 13;

	/// <summary>Looks whether another device has newer saves.</summary>
	public const int STATE_RESUMECHECK = 14;

	private const string SOFTLABEL_CANCEL = "ｷｬﾝｾﾙ";
	private const string ICLOUD_UPDATE_MESSAGE =
		"別の端末でiCloudのセーブデータが更新されました。<br>iCloudから受信すると現在のこの端末のデータに上書きされます。<br><br>このまま続けてプレイした後にセーブをすると、現在のデータがサーバーに上書きされます。";
	private const string ICLOUD_YES_RECEIVE = "データを受信してこの端末に上書きする";
	private const string ICLOUD_NO_CONTINUE = "このまま続けてプレイする";

	/// <summary>What follows.</summary>
	public FormBase nextForm_;

	/// <summary>The dialog whose answer the state waits for, or null.</summary>
	public DialogForm dialogForm_;

	private int state_ = -1;

	/// <summary>Updates in this state.</summary>
	private int frame_;
	private bool trophySkip_;

	/// <summary>Has another device newer saves? The thread says so before it ends.</summary>
	private volatile bool tagChange_;

	/// <summary>Looks for newer saves; null when it has ended.</summary>
	private volatile JThread th_;

	public override bool Init()
	{
		SetState(STATE_SPLASHWAIT);
		SetSoftLabel(null, null, null, null);
		return base.Init();
	}

	/// <param name="state">One of <c>STATE_*</c>.</param>
	public void SetState(int state)
	{
		(state_, frame_) = (state, 0);
		if (state == STATE_ARCADESPLASH)
			ZorvaPlugin.StartArcadeSplash();
		if (state != STATE_RESUMECHECK)
			return;
		SetSoftLabel(null, SOFTLABEL_CANCEL, null, null);
		th_ = new JThread(Run);
		th_.Start();
	}

	/// <summary>Looks for newer saves, on a thread of its own.</summary>
	public virtual void Run()
	{
		try
		{
			tagChange_ = ZorvaPlugin.iCloudCheckUpdateSync();
		}
		finally
		{
			th_ = null;
		}
	}

	/// <summary>Makes locked trophies.</summary>
	/// <param name="trophyMax">How many; -1 to leave trophies alone, which only developers can.</param>
	public void SetTrophyData(int trophyMax)
	{
		Trophy.SetData(trophyMax);
		trophySkip_ = Config.DEBUG && trophyMax == -1;
	}

	public override bool Update()
	{
		const int WAIT_FRAMES = 60;
		const int NOTICE_FRAMES = 120;
		base.Update();
		frame_++;
		switch (state_)
		{
			case STATE_SPLASHWAIT when frame_ > WAIT_FRAMES:
				Graphics.SetOutlineWidth(0.5f);
				SetState(STATE_READY);
				break;
			case STATE_FADEIN when frame_ > FADE_MAX:
				SetState(STATE_TROPHYINIT);
				break;
			case STATE_TROPHYINIT:
				if (!trophySkip_)
					Trophy.Initialise();
				SetState(STATE_CHECKBROKEN);
				break;
			case STATE_ARCADESPLASH when ZorvaPlugin.IsEndArcadeSplash():
				Graphics.SetOutlineWidth(0.5f);
				SetState(STATE_CLOUDLOAD);
				break;
			case STATE_AUTOSAVE when frame_ > NOTICE_FRAMES:
			case STATE_CHECKSPACE or STATE_CLOUDLOAD or STATE_CLOUDWAIT:
				SetState(STATE_READY);
				break;
			case STATE_READY:
				FormManagerBase.GetInstance().ChangeCurrentForm(nextForm_, false);
				Pop();
				break;
			case STATE_CHECKBROKEN or STATE_RESTART or STATE_RESTORE or STATE_EXITGAME:
				HandleDamage();
				break;
			case STATE_RESUMECHECK:
				CheckNewerSaves();
				break;
		}
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		(int width, int height) = GetRenderSize(g);
		DrawShade(g, width, height, 255);
		g.SetColor(Graphics.WHITE);
		if (state_ == STATE_RESUMECHECK)
			Zorvalib.DrawConnectingAnim(g, width / 2, height / 2 + 12, false);
		else
		{
			Zorvalib.Zorvakun.Draw(g, width - 24, height - 8);
			g.DrawStringBold(
				"システム準備中", width - 48, height - 14, Graphics.GetColorOfRGB(30, 30, 30), Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM);
		}
		if (state_ == STATE_AUTOSAVE)
		{
			g.PushFont(10);
			TextLayout.Draw(
				g, "このゲームはオートセーブに対応しています。<br><br>このアイコンが表示されている間は<br>電源を切らないでください。",
				width / 2, height / 2 - 12, Graphics.WHITE, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
			g.PopFont();
		}
		if (state_ == STATE_FADEIN)
			DrawShade(g, width, height, Graph.Easing(255, 0, FADE_MAX, frame_, 0));
	}

	public override string ToString() => $"{nameof(SplashForm)}:{state_}";

	/// <summary>Talks with the player about a damaged save, until the game begins.</summary>
	private void HandleDamage()
	{
		int? answer = TakeAnswer();
		bool yes = answer == Dialog.BUTTON_YES;
		switch (state_)
		{
			case STATE_RESTART when answer == null:
				Ask(new DialogForm(
					Dialog.DIALOG_YESNO, "メッセージ", LT("破損したセーブデータを削除して<br>ゲームを開始しますか？"), null, false) { Careful = true });
				break;
			case STATE_EXITGAME when answer == null:
				Ask(new DialogForm(Dialog.DIALOG_INFO, "メッセージ", LT("ゲームを終了してください。"), null, false));
				break;
			case STATE_RESTART:
				SetState(yes ? STATE_READY : STATE_EXITGAME);
				break;
			case STATE_CHECKBROKEN when yes:
				SetState(STATE_RESTORE);
				break;
			default:
				SetState(answer == null ? STATE_READY : STATE_RESTART);
				break;
		}
	}

	private void CheckNewerSaves()
	{
		if (TakeAnswer() is { } answer)
		{
			// Receiving them takes a new start.
			if (answer == Dialog.BUTTON_YES)
				FormManagerBase.GetInstance().RemoveAllForms();
			else
				Pop();
		}
		else if (th_ is not null)
		{
			if (IsPushSoftLabel(SOFTLABEL_CANCEL, 0))
				Pop();
		}
		else if (tagChange_)
		{
			DialogForm dialog = new(
				Dialog.DIALOG_YESNO, "メッセージ", LT(ICLOUD_UPDATE_MESSAGE), $"{LT(ICLOUD_YES_RECEIVE)},{LT(ICLOUD_NO_CONTINUE)}", true);
			dialog.SetDrawBG(false);
			Ask(dialog);
		}
		else
			Pop();
	}

	private void Ask(DialogForm dialog)
	{
		dialogForm_ = dialog;
		Push(dialog);
	}

	/// <summary>The answer to the dialog that was open, once; null if there was none.</summary>
	private int? TakeAnswer()
	{
		int? answer = dialogForm_?.result_;
		dialogForm_ = null;
		return answer;
	}
}

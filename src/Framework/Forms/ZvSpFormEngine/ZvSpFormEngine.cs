using System;
using System.Linq;
using zorva.common.cfg;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.panel;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zvw.panel;

namespace zorva.framework.form;

/// <summary>
/// Sends all saves to the maker's support, and gets back those that the support has mended. After an error it only sends the
/// report.
/// </summary>
public partial class ZvSpFormEngine : FormEngine, ThreadInterface
{
	private const int SEND = 0;
	private const int RECEIVE = 1;

	/// <summary>The chosen row.</summary>
	private int select_ = SEND;

	/// <summary>What all saves take on the disk, in the words of the screen.</summary>
	private string dataSize_;

	/// <summary>The code that the player has typed last.</summary>
	private string recvId_ = "";

	/// <summary>Why the game has to end; null when the player came by himself.</summary>
	public Exception Error { get; set; }

	/// <summary>Opens the form.</summary>
	public static void Show() => Show(null);

	/// <summary>Opens a form that offers to send an error.</summary>
	public static void Show(Exception e)
	{
		ZvSpFormEngine engine = (ZvSpFormEngine)ZorvaEngine.Types.FormEngine.Sp.Create();
		engine.Error = e;
		engine.ShowForm(FormStyles.Dialog);
	}

	public override void PostInit()
	{
		RecordStore store = RecordStore.OpenRecordStore(STORE);
		int bytes = Enumerable.Range(0, store.GetNumRecords()).Sum(i => Math.Max(store.GetRecordSize(i), 0));
		dataSize_ = $"{(bytes + 1023) / 1024}k";
		Thread = new ThreadController(this);
	}

	public override bool PreUpdate()
	{
		Canvas canvas = Canvas.GetInstance();
		if (Error == null && (canvas.CheckKeyRepeat(Canvas.KEY_UP) || canvas.CheckKeyRepeat(Canvas.KEY_DOWN)))
			select_ = select_ == SEND ? RECEIVE : SEND;
		if (canvas.GetKeyPulse(Canvas.KEY_SELECT))
		{
			if (select_ == SEND)
				Send();
			else
				AskForCode();
		}
		else if (ZvSoftLabel.MODORU.IsPush())
		{
			Form.Pop();
			if (Error != null)
				IApplication.GetCurrentApp().Terminate();
		}
		return true;
	}

	public override TouchValue GetTouchValue(int type, int index) => type == ZvGameView.VALUE_SELECT ? select_ : TouchValue.Empty;

	public override bool SetTouchValue(int type, int value)
	{
		if (type != ZvGameView.VALUE_SELECT)
			return false;
		select_ = value;
		return true;
	}

	public override void GetSoftLabels(ref SoftButton softL, ref SoftButton softR) =>
		(softL, softR) = (ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>What the support should know besides.</summary>
	protected virtual string GetInfomation() => "";

	/// <summary>Who sends the saves.</summary>
	protected virtual string GetName() => "";

	/// <summary>There are other saves now.</summary>
	protected virtual void OnReceived()
	{
	}

	private void Send()
	{
		const string QUESTION = "お問合せデータを送信します\n個人情報は送信されません";
		if (Error != null || Dialog.Show(Dialog.DIALOG_YESNO, "確認", QUESTION) == Dialog.BUTTON_YES)
			ThreadStart(THMODE_SEND);
	}

	private void AskForCode()
	{
		const int MAX_LENGTH = 12;
		if (Config.DEBUG && !Config.PTW
			&& Dialog.Show(Dialog.DIALOG_YESNO, "※デバッグ※", "'save.bin'をダウンロードしますか？") == Dialog.BUTTON_YES)
		{
			ThreadStart(THMODE_RECV, "");
			return;
		}
		MainPanel panel = new("サポート専用\nお問合せｺｰﾄﾞを入力して下さい", recvId_, MAX_LENGTH, TextBox.NUMBER, "お問合せｺｰﾄﾞ");
		panel.Show(Canvas.GetInstance(), code =>
		{
			if (string.IsNullOrEmpty(code))
				return;
			// The saves of that name are the developers'.
			recvId_ = code == "save" ? "sava" : code;
			ThreadStart(THMODE_RECV, recvId_);
		});
	}
}

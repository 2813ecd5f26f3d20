using System;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.form;

// The way to the support and back, on a thread of its own. The player can only watch meanwhile.
public partial class ZvSpFormEngine
{
	private static readonly Id THMODE_SEND = ThreadController.Regist<ZvSpFormEngine>(false, false, false);
	private static readonly Id THMODE_RECV = ThreadController.Regist<ZvSpFormEngine>(false, false, false);

	private Progress progress_ = new();

	public object OnThreadExecute(Id mode, object[] args)
	{
		object result = null;
		if (mode == THMODE_SEND)
			Upload();
		else
			result = ZorvaBase.SpIn(progress_, (string)args[0]);
		// Long enough to be seen.
		JThread.Sleep(100);
		return result;
	}

	public void OnThreadSuccess(Id mode, object[] args, object result)
	{
		const string SENT = "送信を完了しました。\nご協力ありがとうございます。\nサポートへのご連絡も\nお願い致します。";
		if (mode == THMODE_SEND)
			Dialog.Show(Dialog.DIALOG_INFO, "完了", SENT);
		else
			Take((byte[])result);
	}

	public bool OnThreadFailure(Id mode, object[] args, Exception error)
	{
		Log.Info("ZvSpFormEngine", error);
		// What the server says, or that there is none, is no matter of luck.
		if (error is ZorvaException { DisplayMessage: { Length: > 0 } reason })
			Dialog.Show(Dialog.DIALOG_INFO, "失敗", reason);
		else if (Dialog.Show(Dialog.DIALOG_YESNO, "確認", "エラーが発生しました\nリトライしますか？") == Dialog.BUTTON_YES)
			ThreadStart(mode, args);
		return true;
	}

	private void ThreadStart(Id mode, params object[] args)
	{
		progress_ = new Progress();
		Thread.Start(mode, args);
	}

	private void Upload()
	{
		IApplication app = IApplication.GetCurrentApp();
		byte[] saves = SendSave();
		string infomation = GetInfomation();
		string report = (string)app.RunOnUiThread(() => PlayerPrefs.GetString(ZorvaEngine.PREF_ERROR), true);
		if (report != "")
			infomation = $"{(string.IsNullOrEmpty(infomation) ? "" : infomation + "\n")}error={report}";
		ZorvaBase.SpOut(progress_, saves, GetName(), infomation, Error);
		app.RunOnUiThread(
			() =>
			{
				PlayerPrefs.DeleteKey(ZorvaEngine.PREF_ERROR);
				PlayerPrefs.Save();
			},
			true);
	}

	/// <summary>Puts what the support has sent in the place of the player's saves.</summary>
	private void Take(byte[] data)
	{
		if (data.Length == 0)
		{
			Dialog.Show(Dialog.DIALOG_INFO, "失敗", "ファイルが見つかりません。");
			return;
		}
		try
		{
			WriteSaves(ReadSaves(data));
		}
		catch (Exception e)
		{
			Log.Info("ZvSpFormEngine", e);
			Dialog.Show(Dialog.DIALOG_INFO, "失敗", "データが壊れています。");
			return;
		}
		Dialog.Show(Dialog.DIALOG_INFO, "完了", "受信完了しました。");
		Form.Pop();
		OnReceived();
	}
}

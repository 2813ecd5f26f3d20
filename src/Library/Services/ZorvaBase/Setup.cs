using System;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace zorva.vessa.system;

// Which servers the service talks to, and the state that it begins with.
public abstract partial class ZorvaBase
{
	/// <summary>The preference that has the next <see cref="Init"/> forget the saved state.</summary>
	private const string PREF_RESET = "_zw_reset";

	private string publicHost_ = "";
	private string developHost_ = "";
	private int networkLevel_;
	private bool init_;

	private static bool IsDevelopmentMode => Config.DEBUG || ActionReplay.Mode != ActionReplay.Modes.None;

	/// <summary>An account works only with the servers that gave it. Without one, developers have their own servers.</summary>
	private bool IsDevelopmentServer => accountType_ == ACCOUNT_UNKNOWN ? IsDevelopmentMode : accountType_ == ACCOUNT_DEVELOP;

	/// <summary>Do the settings name a server for this game?</summary>
	public bool HasHost => Host != "";

	/// <summary>The address of the game's own server; empty for none.</summary>
	private string Host => GetAddress(IsDevelopmentServer ? developHost_ : publicHost_);

	/// <summary>Sets the service up, once.</summary>
	/// <param name="ver">The version of the game, times 100.</param>
	/// <param name="devHost">The server for developers; empty for none.</param>
	/// <param name="pubHost">The server for players.</param>
	/// <param name="data">What <see cref="Write"/> returned; null or empty at the first start.</param>
	/// <param name="networkLevel">One of <c>NETLEVEL_*</c>.</param>
	public void Init(int ver, string devHost, string pubHost, byte[] data, int networkLevel)
	{
		if (init_)
			return;
		Finish();
		(appliVersion_, developHost_, publicHost_, networkLevel_) = (ver, devHost, pubHost, networkLevel);
		accountType_ = ACCOUNT_UNKNOWN;
		lock (stateLock_)
		{
			accessCounter_.Clear();
			userCounter_.Clear();
		}
		PrepareSteps();
		LoadAppList();
		bool reset = PlayerPrefs.GetInt(PREF_RESET) == 1;
		if (!reset)
			Load(data);
		if (!OfflineMode && !CheckAccount())
		{
			init_ = true;
			return;
		}
		if (startCount_ == 0)
			AccessCounter(ACCESSCOUNT_COMMON, "first_boot", 1, false);
		AccessCounter(ACCESSCOUNT_COMMON, "boot", 1, false);
		if (startCount_ < int.MaxValue)
			startCount_++;
		init_ = true;
		Save();
		if (reset)
		{
			PlayerPrefs.DeleteKey(PREF_RESET);
			PlayerPrefs.Save();
		}
	}

	public bool IsInit() => init_;

	/// <summary>Lets <see cref="Init"/> run again.</summary>
	public void Reboot() => init_ = false;

	/// <summary>Begins anew as another player.</summary>
	/// <param name="userId">Empty for one that the server hasn't seen yet.</param>
	public void Restart(string userId = "")
	{
		ExecuteAsyncConnects();
		Reset();
		if (!init_)
			return;
		start_ = init_ = login_ = false;
		(userId_, friendId_, flag_) = (userId, "", 0);
		IApplication app = IApplication.GetCurrentApp();
		app.RunOnUiThread(() => Init(appliVersion_, developHost_, publicHost_, null, networkLevel_), true);
		if (app.IsTermination())
			return;
		Start();
		Save();
	}

	/// <summary>Has the next <see cref="Init"/>, if only that of the next start, forget the player.</summary>
	public void Reset() => IApplication.GetCurrentApp().RunOnUiThread(
		() =>
		{
			PlayerPrefs.SetInt(PREF_RESET, 1);
			PlayerPrefs.Save();
		},
		true);

	/// <summary>The address of the servers that all games share, with "/" at its end; empty without any.</summary>
	public string GetCommonServer() => IsDevelopmentServer ? Config.COM_DEV : Config.COM_PUB;

	/// <summary>The address of a request to those servers. Throws without any, or it would be taken for one to the game's own.</summary>
	private string GetCommonUrl(string cgi) => Http.CheckUrl(GetCommonServer() + cgi);

	/// <summary>The address of a server; empty for none.</summary>
	private static string GetAddress(string host) =>
		string.IsNullOrEmpty(host) ? "" : Http.GetHttpsUrl(host.StartsWith("http", StringComparison.Ordinal) ? host : "http://" + host);

	/// <summary>Tells or asks a player whose account isn't of the kind that his build would use.</summary>
	/// <returns>False when he would rather quit.</returns>
	private bool CheckAccount()
	{
		if (accountType_ == ACCOUNT_DEVELOP && !IsDevelopmentMode)
			Ask(Dialog.DIALOG_INFO, "開発サーバーのユーザーIDです。\n開発サーバーへ接続します。");
		if (accountType_ != ACCOUNT_PUBLIC || !IsDevelopmentMode)
			return true;
		while (true)
		{
			switch (Ask(Dialog.DIALOG_YESNOCANCEL, "本番サーバーのユーザーIDです。\n本番サーバーへ接続しますか？"))
			{
				case Dialog.BUTTON_YES when Ask(Dialog.DIALOG_YESNO, "本番サーバーへ接続します。") == Dialog.BUTTON_YES:
					return true;
				case Dialog.BUTTON_NO when Ask(Dialog.DIALOG_YESNO, "開発サーバーへ接続します。") == Dialog.BUTTON_YES:
					accountType_ = ACCOUNT_DEVELOP;
					return true;
				case Dialog.BUTTON_CANCEL:
					Quit();
					return false;
			}
		}
	}

	private static int Ask(int type, string message) => Dialog.Show(type, "ﾒｯｾｰｼﾞ", message);

	private static void Quit()
	{
		IApplication app = IApplication.GetCurrentApp();
		app.GetFormManager().RemoveAllForms();
		app.Terminate();
	}
}

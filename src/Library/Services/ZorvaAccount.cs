using System;
using System.Security.Cryptography;
using System.Text;
using Host;
using java.net;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

/// <summary>
/// Links the game to the player's account. He signs in on a page in his browser, and when he has come back, the game asks whose
/// account it was. It does so by a key of which the page gets only a digest, since browsers keep addresses.
/// </summary>
public static class ZorvaAccount
{
	private const string PREF_USROBJID = "USR_OBJ_ID";

	/// <summary>The code that the player can tell the support when the server doesn't open its page.</summary>
	private const string ENC_PID_ERR_01 = "E101";

	/// <summary>Which of the server's keys opens the page.</summary>
	private const string ENC_KEY_0 = "0";

	private const int KEY_BYTES = 16;

	/// <summary>Milliseconds between two looks whether the player is back.</summary>
	private const int PAUSE = 100;

	/// <summary>Somebody who stays away for longer has given it up.</summary>
	private static readonly TimeSpan PATIENCE = TimeSpan.FromMinutes(15);

	private static volatile bool waiting_;

	/// <summary>Is the player on that page?</summary>
	public static bool IsOpendLoginPage => waiting_;

	/// <summary>Who the player is for the server; empty as long as it hasn't said so.</summary>
	public static string UserObjectId =>
		(string)IApplication.GetCurrentApp().RunOnUiThread(() => PlayerPrefs.GetString(PREF_USROBJID), true);

	public static bool IsLogined => UserObjectId != "";

	/// <summary>Has the player sign in, and waits until he is back. Belongs on a thread beside the main one.</summary>
	/// <returns>Is there an account, be it an earlier one?</returns>
	public static bool OpenLoginPage()
	{
		if (IApplication.GetCurrentApp().CheckUiThread())
			throw new InvalidOperationException("UIスレッドからは開けません");
		string page = Ask("getEncKeyOpenSSL.php", Config.PID.ToString(), ENC_KEY_0);
		if (page == "")
			throw new ZorvaException("No page to sign in", $"{Language.LT("サーバーエラーが発生しました。")}\n({ENC_PID_ERR_01})", null);
		string key = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(KEY_BYTES));
		string digest = Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes(key)));
		waiting_ = true;
		try
		{
			ZorvaBase.OpenPage($"{Config.NUMB_SERVER}html/login.html?keyword1={URLEncoder.Encode(page)}&keyword2={digest}");
			WaitForPlayer();
		}
		finally
		{
			waiting_ = false;
		}
		if (Ask("getUsrObjId.php", key) is { Length: > 0 } id)
			Keep(id);
		return IsLogined;
	}

	/// <summary>The player has come back to the game.</summary>
	internal static void Resume() => waiting_ = false;

	private static void WaitForPlayer()
	{
		IClock clock = Machine.Current.Clock;
		double end = clock.Monotonic + PATIENCE.TotalMilliseconds;
		while (waiting_ && clock.Monotonic < end && !IApplication.GetCurrentApp().IsTermination())
			clock.Sleep(TimeSpan.FromMilliseconds(PAUSE));
	}

	private static void Keep(string id) => IApplication.GetCurrentApp().RunOnUiThread(
		() =>
		{
			PlayerPrefs.SetString(PREF_USROBJID, id);
			PlayerPrefs.Save();
		},
		true);

	private static string Ask(string cgi, params string[] keys) =>
		IApplication.DoProcOnSrv(Config.NUMB_SERVER + cgi, keys).GetAwaiter().GetResult();
}

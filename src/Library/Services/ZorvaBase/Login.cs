using System;
using System.Globalization;
using System.IO;
using System.Linq;
using java.lang;
using java.util;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// The player, as the servers know him. They give him his numbers at the first login.
public abstract partial class ZorvaBase
{
	private const int ACCOUNT_UNKNOWN = -1;
	private const int ACCOUNT_DEVELOP = 0;
	private const int ACCOUNT_PUBLIC = 1;

	/// <summary>In bytes. What is longer is no answer to a login.</summary>
	private const int LONGEST_ANSWER = 64 * 1024;

	/// <summary>The numbers of the player are kept, and sent with every request.</summary>
	private const int LONGEST_ID = 64;

	/// <summary>Empty before the first login.</summary>
	private string userId_ = "";
	private string friendId_ = "";

	/// <summary>Whether servers for developers or for players gave these numbers.</summary>
	private int accountType_ = ACCOUNT_UNKNOWN;
	private int pkgId_ = -1;
	private volatile bool login_;

	/// <summary>What the server has told besides.</summary>
	private string[] arguments_ = [];

	public bool IsLogin() => login_;

	public string GetUserId() => userId_;

	public string GetFriendId() => friendId_;

	public int GetUserIdInt() => int.Parse(userId_);

	public int GetFriendIdInt() => int.Parse(friendId_);

	/// <summary>Has the player a number?</summary>
	public bool CheckUserId() => userId_ != "";

	/// <inheritdoc cref="CheckUserId"/>
	public bool CheckFriendId() => friendId_ != "";

	/// <summary>-1 before the login.</summary>
	public int GetPackageId() => pkgId_;

	public int GetArgumentsNum() => arguments_.Length;

	/// <summary>Empty for one that there isn't.</summary>
	public string GetArgument(int index) => arguments_.ElementAtOrDefault(index) ?? "";

	/// <summary>The number that it is, also in the form "0x1F"; 0 for any other text.</summary>
	public int GetArgumentInt(int index)
	{
		string text = GetArgument(index);
		if (!int.TryParse(text, out int number) && text.StartsWith("0x", StringComparison.Ordinal))
			int.TryParse(text.AsSpan(2), NumberStyles.HexNumber, null, out number);
		return number;
	}

	/// <summary>Signs the player in, and sends what has waited for it.</summary>
	/// <param name="enforce">Is a failure always an error? Otherwise that depends on how much the game needs the network.</param>
	/// <param name="retry">May the player try again after a failure?</param>
	/// <returns>False after a failure that doesn't matter.</returns>
	public virtual bool ConnectLogin(bool enforce, bool retry)
	{
		StartProcess step = processList_.ElementAtOrDefault(processNow_) is { Name: STEP_LOGIN } login ? login : null;
		if (!OfflineMode)
		{
			string[] reply = null;
			try
			{
				reply = RequestLogin(retry);
				ReadLogin(reply);
			}
			// Who waits for an answer that makes sense may wait for ever.
			catch (Exception e) when (!enforce && (reply != null || CanDoWithoutLogin()))
			{
				Log.Info("ConnectLogin", e);
				return false;
			}
			SetLoginProgress(step, 1);
		}
		if (accountType_ == ACCOUNT_UNKNOWN)
			accountType_ = IsDevelopmentMode ? ACCOUNT_DEVELOP : ACCOUNT_PUBLIC;
		Save();
		login_ = true;
		if (!OfflineMode)
			Connect(null);
		SetLoginProgress(step, 2);
		return true;
	}

	/// <summary>Asks the server who the player is.</summary>
	/// <param name="userid">Empty for a new one.</param>
	/// <param name="c">The country.</param>
	/// <param name="pkg">The package's name.</param>
	/// <param name="r">"0".</param>
	/// <returns>The lines of the answer, none of one that is too long; null without a service.</returns>
	public string[] CgiLogin(string userid, string c, string pkg, string r)
	{
		if (OfflineMode)
			return null;
		string url = "login.php" + MakeQuery("userid", userid) + MakeQuery("c", c) + MakeQuery("pkg", pkg) + MakeQuery("r", r);
		byte[] send = null;
		OnPreConnection(ref url, ref send);
		byte[] answer = HttpConnect(MakeUrl(url, send), send, true);
		OnPostConnection(url, send, answer);
		return answer.Length > LONGEST_ANSWER ? [] : JString.New(answer).Split('\n');
	}

	/// <summary>May add to the request for the login.</summary>
	/// <param name="url">As <see cref="MakeUrl(string, byte[])"/> takes it.</param>
	/// <param name="send">What is posted; null for nothing.</param>
	protected virtual void OnPreConnection(ref string url, ref byte[] send)
	{
	}

	/// <inheritdoc cref="OnPreConnection"/>
	/// <param name="recv">The answer.</param>
	protected virtual void OnPostConnection(string url, byte[] send, byte[] recv)
	{
	}

	private string[] RequestLogin(bool retry)
	{
		bool before = Http.IsRetryEnable;
		Http.IsRetryEnable |= retry;
		try
		{
			return CgiLogin(userId_, JLocale.GetDefault().GetCountry(), IApplication.GetCurrentApp().GetPackageName(), "0");
		}
		finally
		{
			Http.IsRetryEnable = before;
		}
	}

	/// <summary>Takes over all lines of the answer, or none that makes no sense.</summary>
	private void ReadLogin(string[] reply)
	{
		if (reply.Length == 0 || reply[2].Length > LONGEST_ID || reply[3].Length > LONGEST_ID)
			throw new InvalidDataException("The answer to the login is too long");
		(int version, long time, int package) = (int.Parse(reply[0]), long.Parse(reply[1]), int.Parse(reply[4]));
		(latestVersion_, userId_, friendId_, pkgId_) = (version, reply[2], reply[3], package);
		if (reply.Length > 6)
			arguments_ = reply[6].Split(',');
		ClockTime.SetTime(time, CLOCK_PRECISION);
	}

	private bool CanDoWithoutLogin() => networkLevel_ <= NETLEVEL_LOW || networkLevel_ == NETLEVEL_MIDDLE && CheckNetwork();

	private void SetLoginProgress(StartProcess step, int tasks)
	{
		SetSystemStartProgress(tasks * 25);
		if (step != null)
			step.TaskIndex = tasks;
	}
}

using System;
using zorva.common.cfg;
using zorva.framework.native;

namespace system.friend.ui;

// Mails by which the player asks others to be his friends.
public abstract partial class FriendData
{
	/// <summary>Of all such mails.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string INTRODUCTION_SUBJECT => ZorvaText.LT("フレンド申請 <0>", Config.APPLI_TITLE);

	/// <summary>To somebody who has the game.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string INTRODUCTION_APPLY_TEXT => ZorvaText.LT("<0>で\nフレンド申請したよ!\n承認してね。", Config.APPLI_TITLE);

	/// <summary>To somebody who hasn't. The player's id still has to go into its slot, which is the first one then.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string INTRODUCTION_TEXT =>
		ZorvaText.LT("<0>をインストールして\nフレンドで\nID：「<1>」\nを探してね。\n\nDLはこっちだよ\n", Config.APPLI_TITLE + "\t<0>")
		+ $"https://{Config.PORTAL_HOST}/friend/?gm={Config.PID}&dl=store";

	/// <summary>Opens a mail for the player to send.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static void ActionSendMail(string subject, string text) => AppPlugin.LaunchMailer(subject, text);

	/// <summary>Can friends call the player so?</summary>
	/// <param name="max">The longest name; -1 for any length.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static bool IsEffectiveRegistName(string name, int max = -1) =>
		!string.IsNullOrWhiteSpace(name) && (max == -1 || name.Length <= max);
}

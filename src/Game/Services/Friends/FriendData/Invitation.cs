using System;
using zorva.common.cfg;
using zorva.framework.native;

namespace system.friend.ui;

// Mails by which the player asks others to be his friends.
public abstract partial class FriendData
{
	/// <summary>Of all such mails.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string INTRODUCTION_SUBJECT => ZorvaText.LT("フレンド申請 はじまりのキャンプ場");

	/// <summary>To somebody who has the game.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string INTRODUCTION_APPLY_TEXT => ZorvaText.LT("はじまりのキャンプ場で\nフレンド申請したよ!\n承認してね。");

	/// <summary>To somebody who hasn't. The slot is for the player's id.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static string INTRODUCTION_TEXT =>
		ZorvaText.LT("はじまりのキャンプ場をインストールして\nフレンドで\nID：「<0>」\nを探してね。\n\nDLはこっちだよ\n")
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

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Host;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.system.notification.ui;

/// <summary>
/// Messages that the device shows while the game is away, messages to friends, and what came with those of others, until the game
/// has used it. The game derives its own from it.
/// </summary>
public partial class NotifyManager
{
	private const string NOTIFY_DATA_PREFS = "_notification_data";

	/// <summary>The number of messages to friends that have none of their own.</summary>
	private const int PUSH_ID = 100;

	/// <summary>Whoever derives from this class sets it.</summary>
	protected static NotifyManager instance_;

	/// <summary>The oldest first.</summary>
	private readonly List<string> values_ =
	[
		.. Machine.Current.Preferences.GetText(NOTIFY_DATA_PREFS, "").Split('\n', StringSplitOptions.RemoveEmptyEntries),
	];

	private FilterLevel filterLevel_ = (FilterLevel)ZorvaPlugin.GetNotificationFilter();
	private bool pushEnable_;

	/// <summary>Which messages the player wants to see.</summary>
	public enum FilterLevel
	{
		None = 0,
		Important = 1,
		Middle = 2,
		All = 3,
	}

	/// <summary>Null before there is one.</summary>
	public static NotifyManager GetInstance() => instance_;

	/// <summary>Schedules a message of one line.</summary>
	/// <param name="delay">Milliseconds from now.</param>
	/// <param name="customField">Whatever else belongs to the message, each thing a word with "@" in front and its value.</param>
	public void SendString(long delay, string text, string customField) => SendString(0, delay, text, customField);

	/// <inheritdoc cref="SendString(long, string, string)"/>
	/// <param name="id">A later message takes the place of an earlier one of the same number.</param>
	public void SendString(int id, long delay, string text, string customField) =>
		ZorvaPlugin.SendNotification(delay, text, GetOption(id, customField));

	/// <summary>Schedules a message of several lines.</summary>
	/// <inheritdoc cref="SendString(long, string, string)"/>
	public void SendText(long delay, string text, string customField) => SendText(0, delay, text, customField);

	/// <inheritdoc cref="SendString(int, long, string, string)"/>
	public void SendText(int id, long delay, string text, string customField) =>
		SendString(0, delay, text, AddLines(id, customField));

	/// <summary>Sends a message of one line to a friend.</summary>
	/// <inheritdoc cref="SendString(long, string, string)"/>
	public void SendPushString(string friendId, string text, string customField) =>
		SendPushString(PUSH_ID, friendId, text, customField);

	/// <inheritdoc cref="SendPushString(string, string, string)"/>
	/// <param name="id">A later message takes the place of an earlier one of the same number; -1 for one that stays.</param>
	public void SendPushString(int id, string friendId, string text, string customField) =>
		ZorvaBase.GetInstance().ConnectNotificationSend(friendId, GetPushMessage(id, text, customField), id == -1 ? null : id.ToString());

	/// <summary>Sends a message of several lines to a friend.</summary>
	/// <inheritdoc cref="SendString(long, string, string)"/>
	public void SendPushText(string friendId, string text, string customField) => SendPushText(PUSH_ID, friendId, text, customField);

	/// <inheritdoc cref="SendPushString(int, string, string, string)"/>
	public void SendPushText(int id, string friendId, string text, string customField) =>
		SendPushString(PUSH_ID, friendId, text, AddLines(id, customField));

	/// <summary>The player leaves the game for a while: schedules its messages anew.</summary>
	public void DoNotify()
	{
		if (!ZorvaBase.GetInstance().IsGamePlaying())
			return;
		ZorvaPlugin.CancelNotifications(false, true);
		OnNotify();
	}

	/// <summary>The player is back.</summary>
	public void DoCancel() => ZorvaPlugin.CancelNotifications(true, ZorvaBase.GetInstance().IsGamePlaying());

	public int GetValuesNum() => values_.Count;

	/// <summary>Null for one that isn't there.</summary>
	public string GetValue(int index) => index >= 0 && index < values_.Count ? values_[index] : null;

	/// <param name="indicies">As they are before any is removed. Others are ignored.</param>
	public void RemoveValues(params int[] indicies)
	{
		foreach (int index in indicies.Distinct().Where(index => GetValue(index) != null).OrderDescending())
			values_.RemoveAt(index);
		SaveValues();
	}

	public void ClearValues()
	{
		values_.Clear();
		SaveValues();
	}

	/// <summary>Takes over what came with new messages. The device forgets it only when it is stored here.</summary>
	public void UpdateValues()
	{
		string[] received = ZorvaPlugin.GetNotificationData();
		if (received.Length == 0)
			return;
		values_.AddRange(received);
		SaveValues();
		ZorvaPlugin.RemoveNotificationData();
		OnReceiveValue();
	}

	/// <summary>If they can't be stored, the game goes on with those that it has in memory.</summary>
	public void SaveValues()
	{
		try
		{
			IPreferences preferences = Machine.Current.Preferences;
			preferences.Set(NOTIFY_DATA_PREFS, string.Join('\n', values_));
			preferences.Save();
		}
		catch (Exception e)
		{
			Log.Info("NotifyManager", e);
		}
	}

	public FilterLevel GetFilterLevel() => filterLevel_;

	public void SetFilterLevel(FilterLevel level)
	{
		filterLevel_ = level;
		ZorvaPlugin.SetNotificationFilter((int)level);
	}

	/// <summary>Are there messages between friends?</summary>
	public bool IsPushEnable() => pushEnable_;

	public void SetPushEnable(bool enable) => pushEnable_ = enable;

	/// <summary>Tells the service where messages reach the player: nowhere, on a desktop.</summary>
	public static void RegistFcmToken()
	{
	}

	/// <summary>What the device is told of a message, beside its text.</summary>
	internal static string GetOption(int id, string customField) => $"@id {id} {AddLevel(customField, FilterLevel.None)}";

	/// <summary>What the service is told of a message to a friend.</summary>
	internal static string GetPushMessage(int id, string text, string customField) =>
		$"@id {id}@text {text} {AddLevel(customField, FilterLevel.Important)}";

	/// <summary>Schedules the game's messages.</summary>
	protected virtual void OnNotify()
	{
	}

	/// <summary>There are new values.</summary>
	protected virtual void OnReceiveValue()
	{
	}

	/// <summary>Says how important a message is, unless that is said.</summary>
	private static string AddLevel(string customField, FilterLevel level) =>
		Level().IsMatch(customField) ? customField : $"@level {(int)level} {customField}";

	private static string AddLines(int id, string customField) => $"@id {id} @multiline on {customField}";

	[GeneratedRegex(@"(^|\s)@level\s")]
	private static partial Regex Level();
}

using System;
using java.lang;
using zorva.vessa.native;
using zorva.vessa.system.notification.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Messages between friends, which the servers pass on to their devices.
public abstract partial class ZorvaBase
{
	private const string NOTIFICATION_CGI = "notification.php";

	/// <summary>Where messages of others reach the player, as the server knows it; null as long as it doesn't.</summary>
	private string gcmId_;

	/// <summary>Tells the server where messages reach the player.</summary>
	public void ConnectNotificationRegist(string gcmId)
	{
		if (OfflineMode)
			return;
		string cgi = NOTIFICATION_CGI + MakeQuery("friendid", friendId_) + MakeQuery("mode", "regist") + MakeQuery("gcmid", gcmId);
		HttpConnect(MakeUrl(cgi), null, true);
	}

	/// <summary>Sends a message to a friend, if there is a service and the game has switched such messages on.</summary>
	/// <param name="key">A later message with the same one takes its place; null for none.</param>
	public void ConnectNotificationSend(string friendId, string text, string key)
	{
		if (OfflineMode)
			return;
		if (NotifyManager.GetInstance()?.IsPushEnable() == false)
		{
			Log.Info("プッシュ通知が無効になっています。ZorvaBase.SetPushNotification で有効にしてください。");
			return;
		}
		string query = MakeQuery("friendid", friendId_) + MakeQuery("mode", "send") + MakeQuery("to_friendid", friendId);
		Connect(NOTIFICATION_CGI + query + MakeQuery("key", key), text.GetBytes());
	}

	private void RegistForMessages()
	{
		string id = NotifyManager.GetInstance()?.IsPushEnable() == true ? ZorvaPlugin.GetGCMRegistrationId() : null;
		if (string.IsNullOrEmpty(id) || id == gcmId_)
			return;
		try
		{
			ConnectNotificationRegist(id);
			gcmId_ = id;
		}
		catch (Exception e)
		{
			Log.Info("ConnectNotificationRegist", e);
		}
	}
}

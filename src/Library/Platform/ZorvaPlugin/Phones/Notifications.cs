namespace zorva.vessa.native;

// Not on a desktop: messages that a phone shows while the game is away, and those that others send to it. None come.
public static partial class ZorvaPlugin
{
	/// <summary>Shows a message later.</summary>
	/// <param name="delay">Milliseconds from now.</param>
	/// <param name="option">What <see cref="system.notification.ui.NotifyManager"/> says of it.</param>
	public static void SendNotification(long delay, string text, string option)
	{
	}

	/// <param name="notify">Those that are shown?</param>
	/// <param name="ararm">Those that are still to come?</param>
	public static void CancelNotifications(bool notify, bool ararm)
	{
	}

	/// <inheritdoc cref="CancelNotifications"/>
	public static void ClearNotifications(bool notify, bool alarm) => CancelNotifications(notify, alarm);

	/// <summary>Is the game away?</summary>
	public static void SetNotificationBackground(bool enable)
	{
	}

	/// <param name="filterLevel">As the manager numbers them.</param>
	public static void SetNotificationFilter(int filterLevel)
	{
	}

	public static int GetNotificationFilter() => 0;

	/// <summary>What came with messages since <see cref="RemoveNotificationData"/>.</summary>
	public static string[] GetNotificationData() => [];

	/// <inheritdoc cref="GetNotificationData"/>
	public static string[] GetNotificationDataDirect() => GetNotificationData();

	public static void RemoveNotificationData()
	{
	}

	/// <summary>Where messages of others reach the device; null for nowhere.</summary>
	public static string GetGCMRegistrationId() => null;

	public static void SetGCMRegistrationId(string regId)
	{
	}

	public static bool CheckPlayServices() => false;

	/// <summary>May the game show messages?</summary>
	public static bool CheckNotification() => true;

	public static void StartNotificationEnableDialog()
	{
	}

	public static void jumpNotificationSettings()
	{
	}

	public static void QuestionDialog_PushNotify()
	{
	}
}

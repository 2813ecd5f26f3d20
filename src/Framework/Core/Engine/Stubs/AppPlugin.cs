using zorva.vessa.util;

namespace zorva.framework.native;

/// <summary>What a phone does for a game. A desktop has none of it.</summary>
public static class AppPlugin
{
	public static void Init(int language, bool log)
	{
	}

	public static void Finish()
	{
	}

	/// <summary>Opens a mail for the player to send.</summary>
	public static void LaunchMailer(string subject, string text) => Log.Info("LaunchMailer[Platform Unknown]");
}

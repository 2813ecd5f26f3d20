namespace zorva.vessa.system.social;

/// <summary>Honours that phones keep for the player. Here there are none.</summary>
public static class Achievement
{
	/// <summary>Null without any.</summary>
	public static AchievementData[] GetData() => null;

	/// <summary>The phone's name for an honour; empty for one that isn't there.</summary>
	public static string GetKey(int achievementId) => "";

	/// <summary>Opens the phone's own list.</summary>
	public static void Show()
	{
	}

	public static void LoadAll()
	{
	}

	/// <param name="progress">In percent.</param>
	/// <param name="checkOnetime">Leave out one that was unlocked before?</param>
	public static void Unlock(int achievementId, int progress, bool checkOnetime)
	{
	}

	public static void ResetAll()
	{
	}

	public class AchievementData;
}

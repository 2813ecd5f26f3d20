using java.lang;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.system.social;

/// <summary>Honours that some devices keep for the player. The game knows each by its row in a table.</summary>
public static class Achievement
{
	public const int ACHIEVEMENT_GRADE_BRONZE = 0;
	public const int ACHIEVEMENT_GRADE_SILVER = 1;
	public const int ACHIEVEMENT_GRADE_GOLD = 2;
	public const int ACHIEVEMENT_GRADE_MAX = 3;

	/// <summary>Null before the game has set it.</summary>
	internal static AchievementData[] achievementDatas_;

	/// <param name="achievements">For each a number and the device's name for it, with a tab between them. Null changes nothing.</param>
	public static void SetData(string[] achievements)
	{
		if (achievements != null)
			achievementDatas_ = SocialTable.Read(achievements, row => new AchievementData(JInteger.ParseInt(row[0]), row[1]));
	}

	public static AchievementData[] GetData() => achievementDatas_;

	/// <summary>Does the device know the player?</summary>
	public static bool IsLogin() => ZorvaPlugin.IsAuthenticateNativeUser();

	/// <summary>Opens the device's own list.</summary>
	public static void Show() => ZorvaPlugin.AchievementShow();

	public static void LoadAll() => ZorvaPlugin.AchievementLoad();

	/// <summary>Takes all honours back.</summary>
	public static void ResetAll()
	{
		foreach (AchievementData achievement in achievementDatas_ ?? [])
			achievement.getDate_ = -1;
		ZorvaPlugin.AchievementResetAll();
	}

	/// <summary>Tells the device how far the player has come.</summary>
	/// <param name="progress">In percent.</param>
	/// <param name="checkOnetime">Leave it out if it was complete before?</param>
	public static void Unlock(int achievementId, int progress, bool checkOnetime)
	{
		if (GetKey(achievementId) is not { Length: > 0 } key)
			return;
		AchievementData achievement = achievementDatas_[achievementId];
		if (checkOnetime && achievement.getDate_ != -1)
		{
			Log.Info($"Achievement.Unlock( {key} )    ALREADY");
			return;
		}
		progress = System.Math.Clamp(progress, 0, 100);
		if (progress == 100 && achievement.getDate_ == -1)
			achievement.getDate_ = JSystem.CurrentTimeMillis();
		Log.Info($"Achievement.Unlock( {key} / {progress} )");
		ZorvaPlugin.AchievementSend(key, progress);
	}

	/// <summary>The device's name for an honour; empty for one that isn't there.</summary>
	public static string GetKey(int achievementId) => SocialTable.Find(nameof(Achievement), achievementDatas_, achievementId)?.key_ ?? "";

	/// <summary>Honours give no points.</summary>
	public static int GetUnlockPoint() => GetUnlockPoint(-1);

	/// <inheritdoc cref="GetUnlockPoint()"/>
	public static int GetUnlockPoint(int achievementId)
	{
		if (achievementDatas_ == null)
			Log.Info($"Achievement._getUnlockPoint({achievementId})    [ERROR]{SocialTable.NOT_SET}");
		return 0;
	}

	public sealed class AchievementData(int id, string key)
	{
		public readonly int id_ = id;
		public readonly string key_ = key;

		/// <summary>When the player got it, in milliseconds; -1 while he hasn't.</summary>
		public long getDate_ = -1;
	}
}

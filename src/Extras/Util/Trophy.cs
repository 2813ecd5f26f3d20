using System;
using System.Collections.Generic;
using java.lang;
using zorva.vessa.native;

namespace zorva.vessa.util;

/// <summary>The player's trophies, kept while the program runs.</summary>
public static class Trophy
{
	public const int TROPHY_GRADE_BRONZE = 0;
	public const int TROPHY_GRADE_SILVER = 1;
	public const int TROPHY_GRADE_GOLD = 2;
	public const int TROPHY_GRADE_PLATINUM = 3;
	public const int TROPHY_GRADE_MAX = 4;

	/// <summary>By grade.</summary>
	private static int[] trophyPoints_ = [3, 6, 18, 36];

	/// <summary>By trophy id; null before <see cref="SetData"/>.</summary>
	private static List<TrophyData> trophyDatas_;

	public static void Initialise() => ZorvaPlugin.TrophyInitialise();

	public static void Terminate() => ZorvaPlugin.TrophyTerminate();

	/// <summary>Makes so many locked trophies in place of the earlier ones; those stay if it is 0 or less.</summary>
	public static void SetData(int trophyMax)
	{
		if (trophyMax < 1)
			return;
		trophyDatas_ = [];
		for (int i = 0; i < trophyMax; i++)
			trophyDatas_.Add(new TrophyData { id_ = i });
	}

	public static List<TrophyData> GetData() => trophyDatas_;

	/// <summary>Sets what a trophy of each grade counts; only a complete table is taken.</summary>
	public static void SetPoints(int[] points)
	{
		if (points.Length == TROPHY_GRADE_MAX)
			trophyPoints_ = points;
		else
			Log.Print($"Trophy.SetPoints[ERROR]    points.Length = {points.Length}(MISMATCH)");
	}

	/// <summary>Unlocks a trophy and tells the platform.</summary>
	/// <param name="trophyId">From 0.</param>
	/// <param name="checkOnetime">Don't tell the platform again of one that is unlocked already.</param>
	public static void Unlock(int trophyId, bool checkOnetime)
	{
		string call = $"Trophy.Unlock({trophyId})";
		if (!HasData(call))
			return;
		TrophyData trophy = trophyDatas_[trophyId];
		if (trophy.IsUnlock && checkOnetime)
		{
			Log.Print(call + "    ALREADY");
			return;
		}
		if (!trophy.IsUnlock)
			trophy.getDate_ = JSystem.CurrentTimeMillis();
		Log.Print(call);
		ZorvaPlugin.TrophyUnlock(trophyId);
	}

	public static bool IsUnlock(int trophyId) =>
		HasData($"Trophy.IsUnlock({trophyId})") && trophyDatas_[trophyId].IsUnlock;

	public static int GetGradePoint(int grade) => trophyPoints_[grade % TROPHY_GRADE_MAX];

	/// <summary>The points of all unlocked trophies.</summary>
	public static int GetUnlockPoint()
	{
		int sum = 0;
		if (HasData("Trophy._getUnlockPoint(-1)"))
		{
			foreach (TrophyData trophy in trophyDatas_)
				sum += trophy.UnlockPoint;
		}
		return sum;
	}

	/// <summary>The trophy's points; 0 while it is locked.</summary>
	public static int GetUnlockPoint(int trophyId) =>
		HasData($"Trophy._getUnlockPoint({trophyId})") ? trophyDatas_[trophyId].UnlockPoint : 0;

	private static bool HasData(string call)
	{
		if (trophyDatas_ == null)
			Log.Print(call + "    [ERROR]Not Set Data");
		return trophyDatas_ != null;
	}

	public class TrophyData
	{
		private const long LOCKED = -1;

		public int id_;
		public int grade_;

		/// <summary>Is it a secret until it is unlocked?</summary>
		public bool hide_;
		public string title_ = "";
		public string explain_ = "";

		/// <summary>When it was unlocked, in milliseconds since 1970-01-01 UTC; -1 for a locked one.</summary>
		public long getDate_ = LOCKED;

		internal bool IsUnlock => getDate_ != LOCKED;

		internal int UnlockPoint => IsUnlock ? GetGradePoint(grade_) : 0;

		/// <summary>Reads id, grade, hidden (1), title and explanation, with tabs between them, or an id alone.</summary>
		public void Load(string src)
		{
			string[] fields = src.Split('\t', StringSplitOptions.TrimEntries);
			id_ = int.Parse(fields[0]);
			if (fields.Length < 2)
				return;
			grade_ = int.Parse(fields[1]);
			hide_ = int.Parse(fields[2]) == 1;
			title_ = fields[3];
			explain_ = fields[4];
		}
	}
}

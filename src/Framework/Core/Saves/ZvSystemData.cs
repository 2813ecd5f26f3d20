/*
 * Holds the system's record: a fixed set of framework values as properties, and the values that
 * other code registers through the static methods. Registering fills shared lists of defaults,
 * which the constructor copies, so it has to happen before the first record is made. On saving,
 * Serialize refreshes the service's block and hands over to the base class; the properties go
 * through OnInnerSerialize and come back through OnInnerDeserialize. These two share a layout
 * without names or lengths of its parts, so they must change together.
 */
using System.Collections.Generic;
using java.io;
using java.util;
using zorva.vessa.system;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>What is saved beside the games: settings, scores and the like. Most of it belongs to the game's own code.</summary>
public class ZvSystemData : SaveDataBase
{
	// The framework's blocks.
	public const int SYSBIN_ZORVA_SERVICE = 0;
	/// <summary>
	/// One more than the last block's number. The constructor hands it to the base class, so a new
	/// block needs it raised.
	/// </summary>
	public const int SYSBIN_END = 1;

	private const int SERIALIZE_CODE = 0;

	/// <summary>Holds the place of a value that there no longer is.</summary>
	private const int UNUSED = -1;

	/// <summary>
	/// Saved as ordinary text: a changed wording reaches new records, while loaded ones keep what
	/// was written.
	/// </summary>
	private const string NO_SCORE = "記録がありません";

	private static readonly List<int> defaultInts_ = [];
	private static readonly List<long> defaultLngs_ = [];
	private static readonly List<string> defaultStrs_ = [];
	private static readonly List<byte[]> defaultBins_ = [];

	/// <summary>
	/// The spreads copy the lists as they are now. A value registered later is missing from this
	/// record, though its number has been given out.
	/// </summary>
	public ZvSystemData()
		: base([.. defaultInts_], [.. defaultLngs_], [.. defaultStrs_], [.. defaultBins_], SYSBIN_END)
	{
	}

	/// <summary>Null before it was loaded or made.</summary>
	public static ZvSystemData Current { get; set; }

	/// <summary>The highest version of the game that has run, times 100.</summary>
	public int Version { get; set; }
	public int Flag { get; set; }
	public int Dlcnt { get; set; }
	public int BgmLevel { get; set; } = 3;
	public int SeLevel { get; set; } = 3;

	/// <summary>Means nothing, but stays as it was loaded.</summary>
	public int CarriedInt { get; set; }
	public int SaveDate { get; set; }
	public int OpenHighspeed { get; set; }
	public int PadMode { get; set; }
	public int RestorationData { get; set; }
	public int MigrationState { get; set; } = -1;
	public int Interstitial { get; set; }

	/// <summary>The slot of the game that was begun or loaded last, or -1.</summary>
	public int LastSaveSlot { get; set; } = -1;
	public long PlayScore { get; set; }
	public long NetPlayScore { get; set; }
	public long MoneyHighScore { get; set; }
	public long NetMoneyHighScore { get; set; }
	public string PlayScoreName { get; set; } = NO_SCORE;
	public string MoneyHighScoreName { get; set; } = NO_SCORE;
	public string SaveName { get; set; }
	public string SaveMoney { get; set; }
	public string Error { get; set; }
	/// <summary>
	/// Only stored here. Setting it leaves TimeUtil alone, unlike the property of the same name in
	/// ZvSaveData.
	/// </summary>
	public string TimeZone { get; set; } = JTimeZone.GetDefault().GetID();
	public string MigrationCode { get; set; }
	public string RankPlayScore { get; set; }
	public string RankPlayScoreOld { get; set; }

	// Each registers a value, which new records begin with, and returns its number.

	public static int Int(int value) => Regist(defaultInts_, value);

	public static int Long(long value) => Regist(defaultLngs_, value);

	public static int String(string value) => Regist(defaultStrs_, value);

	/// <summary>
	/// Takes no value, because a block begins as an empty array, not as null.
	/// </summary>
	public static int Binary() => Regist(defaultBins_, []);

	public sealed override void Serialize(OutputStream stream, byte[] values)
	{
		// Before the service is initialised it has nothing to write, so the block stays as it was
		// made or loaded.
		if (ZorvaBase.GetInstance().IsInit())
			sysBins[SYSBIN_ZORVA_SERVICE] = ZorvaBase.GetInstance().Write();
		base.Serialize(stream, values);
	}

	protected sealed override void OnInnerSerialize(OutputStream stream)
	{
		// Sixteen ints, known only by their place. UNUSED fills the eleventh, which keeps PadMode
		// twelfth.
		int[] ints =
		[
			SERIALIZE_CODE, 0, Version, Flag, Dlcnt, BgmLevel, SeLevel, CarriedInt, SaveDate, OpenHighspeed, UNUSED, PadMode,
			RestorationData, MigrationState, Interstitial, LastSaveSlot,
		];
		foreach (int value in ints)
			StreamUtil.WriteInt(stream, value);

		long[] scores = [PlayScore, NetPlayScore, MoneyHighScore, NetMoneyHighScore];
		foreach (long score in scores)
			StreamUtil.WriteLong(stream, score);

		// Six of these nine begin as null and reach WriteString that way until something sets
		// them.
		string[] texts =
		[
			PlayScoreName, MoneyHighScoreName, SaveName, SaveMoney, Error, TimeZone, MigrationCode, RankPlayScore, RankPlayScoreOld,
		];
		foreach (string text in texts)
			StreamUtil.WriteString(stream, text);
	}

	protected sealed override void OnInnerDeserialize(InputStream stream)
	{
		// The first two ints are read only to get past them; neither value is checked.
		StreamUtil.ReadInt(stream);
		StreamUtil.ReadInt(stream);
		Version = StreamUtil.ReadInt(stream);
		Flag = StreamUtil.ReadInt(stream);
		Dlcnt = StreamUtil.ReadInt(stream);
		BgmLevel = StreamUtil.ReadInt(stream);
		SeLevel = StreamUtil.ReadInt(stream);
		CarriedInt = StreamUtil.ReadInt(stream);
		SaveDate = StreamUtil.ReadInt(stream);
		OpenHighspeed = StreamUtil.ReadInt(stream);
		// Skips the place of UNUSED. Without this PadMode would become -1, LastSaveSlot would get
		// Interstitial's value, and the scores would begin with the bytes of LastSaveSlot.
		StreamUtil.ReadInt(stream);
		PadMode = StreamUtil.ReadInt(stream);
		RestorationData = StreamUtil.ReadInt(stream);
		MigrationState = StreamUtil.ReadInt(stream);
		Interstitial = StreamUtil.ReadInt(stream);
		LastSaveSlot = StreamUtil.ReadInt(stream);

		PlayScore = StreamUtil.ReadLong(stream);
		NetPlayScore = StreamUtil.ReadLong(stream);
		MoneyHighScore = StreamUtil.ReadLong(stream);
		NetMoneyHighScore = StreamUtil.ReadLong(stream);

		PlayScoreName = StreamUtil.ReadString(stream);
		MoneyHighScoreName = StreamUtil.ReadString(stream);
		SaveName = StreamUtil.ReadString(stream);
		SaveMoney = StreamUtil.ReadString(stream);
		Error = StreamUtil.ReadString(stream);
		TimeZone = StreamUtil.ReadString(stream);
		MigrationCode = StreamUtil.ReadString(stream);
		RankPlayScore = StreamUtil.ReadString(stream);
		RankPlayScoreOld = StreamUtil.ReadString(stream);
	}
}

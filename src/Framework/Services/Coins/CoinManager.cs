using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.system.coin.ui;

/// <summary>
/// A wallet with the coins of a game. Coins that came by an item may run out; those are spent first, and what was for free last.
/// </summary>
public abstract class CoinManager : IZorvaServiceData
{
	private const int LOG_MAX = 29;
	private const string OTHER = "その他";

	/// <summary>Whoever derives from this class sets it.</summary>
	protected static CoinManager instance_;

	/// <summary>By <see cref="LogType"/>.</summary>
	private static readonly string[] LOGTYPENAMES =
		[OTHER, "起動ﾎﾞｰﾅｽ", "通信関連", "ｹﾞｰﾑ中", "ﾘｶﾊﾞﾘ", "引継", "", "ｲﾝｽﾄｰﾙ", "ﾌﾚﾝﾄﾞ"];

	/// <summary>The first has the free ones.</summary>
	private List<CoinSet> conList_ = [];

	/// <summary>The oldest first.</summary>
	private List<CoinLogRecord> log_ = [];
	private List<string> logNameTable_ = [];

	public enum LogType
	{
		Etc = 0,
		Login = 1,
		Net = 2,
		Game = 3,
		Recovery = 4,
		Take = 5,
		Install = 7,
		Friend = 8,
	}

	public virtual string TAG => "COIN";

	/// <summary>With so many coins the player gets no more for free; -1 for no limit.</summary>
	protected int COIN_MAX { get; init; } = NONE;

	/// <summary>For how many days coins last that run out; -1 for ever.</summary>
	protected int EXPIRE_DAYS { get; init; } = NONE;

	/// <summary>Null before there is one.</summary>
	public static CoinManager GetInstance() => instance_;

	public virtual void Init() => NewGame(false);

	public virtual void Finish()
	{
	}

	public virtual void LoadSystem(byte[] data)
	{
	}

	public virtual byte[] WriteSystem() => [];

	/// <summary>Begins with an empty wallet, whatever the game takes over.</summary>
	public virtual void NewGame(bool take) => (conList_, log_, logNameTable_) = ([new CoinSet()], [], []);

	/// <summary>Takes over all of a wallet, or nothing if it is damaged. Coins run out here, and never during a game.</summary>
	public virtual void LoadGame(byte[] data)
	{
		if (data is null or [])
		{
			NewGame(false);
			return;
		}
		using ByteArrayInputStream stream = new(data);
		StreamUtil.ReadInt(stream);
		CoinSet[] coins = StreamUtil.ReadArray<CoinSet[]>(stream, 4);
		if (StreamUtil.ReadInt(stream) > 0)
			throw new InvalidDataException("The wallet has more than coins in it");
		string[] names = StreamUtil.ReadArray<string[]>(stream, 4) ?? [];
		CoinLogRecord[] log = StreamUtil.ReadArray<CoinLogRecord[]>(stream, 4) ?? [];
		if (coins?.Contains(null) == true || log.Any(record => record == null || (uint)record.NameId >= names.Length))
			throw new InvalidDataException("The wallet is damaged");
		(conList_, logNameTable_, log_) = (coins is null or [] ? [new CoinSet()] : [.. coins], [.. names], [.. log]);
		UpdateExpiration();
	}

	public virtual byte[] WriteGame()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, 0);
		StreamUtil.WriteArray(os, conList_.ToArray(), 4);
		// Reserved.
		StreamUtil.WriteInt(os, 0);
		StreamUtil.WriteArray(os, logNameTable_.ToArray(), 4);
		StreamUtil.WriteArray(os, log_.ToArray(), 4);
		return os.ToByteArray();
	}

	/// <summary>All coins that the player can spend.</summary>
	public int GetCoin() => Count(conList_);

	/// <summary>The player's coins that were for free.</summary>
	public int GetFreeCoin() => conList_[0].Num;

	/// <summary>The player's coins that came by items.</summary>
	public int GetPayCoin() => Count(conList_.Skip(1));

	public int GetCoinMax() => COIN_MAX;

	public int GetExpireDays() => EXPIRE_DAYS;

	public List<CoinSet> GetCoinList() => conList_;

	public List<CoinLogRecord> GetLog() => log_;

	public void AddCoin(int num, CoinSource source) => AddCoin(num, source, source?.Name ?? OTHER);

	public void AddCoin(int num, LogType logType) => AddCoin(num, LOGTYPENAMES[(int)logType]);

	/// <summary>Gives the player coins for free.</summary>
	public void AddCoin(int num, string logName) => AddCoin(num, null, logName);

	/// <summary>Gives the player coins.</summary>
	/// <param name="num">Less than 0 takes some.</param>
	/// <param name="source">Null for free ones, of which he gets no more than the wallet allows.</param>
	public void AddCoin(int num, CoinSource source, string logName)
	{
		if (num < 0)
			UseCoin(-num, logName);
		if (num <= 0)
			return;
		int before = GetCoin();
		if (source != null)
		{
			conList_.Add(new CoinSet
			{
				ItemId = source.Id,
				OrderId = source.OrderId,
				Num = num,
				RemainDays = source.Expires ? EXPIRE_DAYS : CoinSet.FOR_EVER,
			});
		}
		else
		{
			int room = Math.Max((COIN_MAX == NONE ? int.MaxValue : COIN_MAX) - before, 0);
			conList_[0].Num += Math.Min(num, room);
		}
		AddLog(logName, before, GetCoin());
	}

	/// <summary>Takes coins, or all there are if those are fewer.</summary>
	/// <param name="num">Less than 0 gives some for free.</param>
	public void UseCoin(int num, string logName)
	{
		if (num < 0)
			AddCoin(-num, logName);
		if (num <= 0)
			return;
		int before = GetCoin();
		while (num > 0 && ChooseSet() is { Num: > 0 } set)
		{
			int used = Math.Min(set.Num, num);
			set.Num -= used;
			num -= used;
		}
		AddLog(logName, before, GetCoin());
	}

	/// <summary>Finds out which coins have run out.</summary>
	public void UpdateExpiration()
	{
		if (EXPIRE_DAYS == NONE)
			return;
		DateTime today = GetDay(ClockTime.GetTime());
		foreach (CoinSet set in conList_.Where(set => !set.Expiration && set.Num > 0 && set.RemainDays > 0))
		{
			int days = (today - GetDay(set.PurchaseTime)).Days;
			set.RemainDays = Math.Clamp(EXPIRE_DAYS - days, 0, EXPIRE_DAYS);
			set.Expiration = set.RemainDays == 0;
		}
	}

	/// <param name="name">May be null.</param>
	public void AddLog(string name, int before, int after)
	{
		name ??= "etc";
		if (!logNameTable_.Contains(name))
			logNameTable_.Add(name);
		log_.Add(new CoinLogRecord { NameId = logNameTable_.IndexOf(name), Before = before, After = after, Time = TimeUtil.GetTimeMillis() });
		if (log_.Count > LOG_MAX)
			log_.RemoveAt(0);
	}

	internal string GetLogName(int id) => logNameTable_[id];

	private static int Count(IEnumerable<CoinSet> sets) =>
		(int)Math.Min(sets.Where(set => !set.Expiration).Sum(set => (long)set.Num), int.MaxValue);

	/// <summary>The day on the player's calendar.</summary>
	private static DateTime GetDay(long time) =>
		TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeMilliseconds(time), Host.Machine.Current.Surroundings.Zone).Date;

	/// <summary>The coins that run out first; those that don't, only if they came before all others.</summary>
	private CoinSet ChooseSet()
	{
		CoinSet chosen = null;
		foreach (CoinSet set in conList_.Skip(1).Where(set => !set.Expiration && set.Num > 0))
		{
			if (chosen == null || set.RemainDays != CoinSet.FOR_EVER && set.RemainDays < chosen.RemainDays)
				chosen = set;
		}
		return chosen ?? conList_[0];
	}
}

using System;
using System.Collections.Generic;
using java.io;
using java.util;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Tells the servers how many coins players get and spend.
public abstract partial class ZorvaBase
{
	/// <summary>Tells of changes that the servers don't know yet, in sums for each day in Japan.</summary>
	/// <param name="log">The time of a change in milliseconds, and the coins: less than 0 if they were spent.</param>
	/// <param name="async">Shall it wait for an occasion?</param>
	public void SendCoinLog(long[][] log, bool async)
	{
		const long PIECE = 1_000_000_000;
		long newest = 0;
		List<CoinDay> days = [];
		foreach (long[] entry in log)
		{
			(long time, long change) = (entry[0], entry[1]);
			newest = Math.Max(newest, time);
			if (time <= lastCoinTime_)
				continue;
			for (long piece; change != 0; change -= piece)
			{
				piece = Math.Clamp(change, -PIECE, PIECE);
				CoinDay next = new(time, Math.Max(piece, 0), Math.Max(-piece, 0));
				if (days is [.., CoinDay last] && last.Join(next) is { } sum)
					days[^1] = sum;
				else
					days.Add(next);
			}
		}
		if (days.Count == 0)
			return;
		ByteArrayOutputStream body = new();
		foreach (CoinDay day in days)
		{
			StreamUtil.WriteInt(body, (int)(day.Time / 1000));
			StreamUtil.WriteInt(body, (int)day.Gained);
			StreamUtil.WriteInt(body, (int)day.Used);
		}
		if (ConnectCoinLog(body.ToByteArray(), async))
			lastCoinTime_ = newest;
	}

	/// <summary>Sends such sums.</summary>
	/// <returns>False for a player without a number.</returns>
	public bool ConnectCoinLog(byte[] send, bool async)
	{
		if (OfflineMode)
			return true;
		if (!CheckUserId())
			return false;
		string request = Http.CheckUrl((IsDevelopmentMode ? GetCommonServer() : Config.COIN_PUB) + "com/cgi/coin.php")
			+ MakeQuery("userid", userId_) + MakeQuery("pkg", IApplication.GetCurrentApp().GetPackageName())
			+ MakeQuery("c", JLocale.GetDefault().GetCountry());
		if (async)
			ConnectAsync(request, send, -1, -1);
		else
			Connect(request, send);
		return true;
	}

	/// <summary>The coins of a day, or of a part of it.</summary>
	/// <param name="Time">When the first were got or spent.</param>
	private readonly record struct CoinDay(long Time, long Gained, long Used)
	{
		private const long SUM_MAX = 999_999_999;

		private DateTime Day => DateTimeOffset.FromUnixTimeMilliseconds(Time).ToOffset(TimeSpan.FromHours(9)).Date;

		/// <summary>Null if that is another day or too much.</summary>
		public CoinDay? Join(CoinDay next) => Day == next.Day && Gained + next.Gained <= SUM_MAX && Used + next.Used <= SUM_MAX
			? new CoinDay(Time, Gained + next.Gained, Used + next.Used)
			: null;
	}
}

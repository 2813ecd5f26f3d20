using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Rows of the servers' tables, in which a game may keep what players share: written and fetched, searched and ranked.
public abstract partial class ZorvaBase
{
	private const string GAMEDATA_CGI = "gamedata.php";
	private const string DEFAULT_GET = "friendid,number,v0";

	/// <summary>The column of a ranking that holds the place.</summary>
	private const string RANK = "_rank";

	/// <inheritdoc cref="ConnectGameData(GameDataRecord[], string)"/>
	public GameDataRecord ConnectGameData(GameDataRecord gameData, string tbname = null) => ConnectGameData([gameData], tbname)[0];

	/// <summary>Writes columns of some rows, and fetches others.</summary>
	/// <param name="tbname">The table; null for the usual one.</param>
	/// <returns>Copies with what was fetched, of which those exist that the server knows. The same rows if there was nothing to ask.</returns>
	public GameDataRecord[] ConnectGameData(GameDataRecord[] dataList, string tbname = null)
	{
		if (OfflineMode)
			return dataList;
		GameDataRecord[] sorted = [.. dataList.OrderBy(row => row.GetFriendId() * 1000L + row.GetNumber())];
		List<string> modes = [];
		ByteArrayOutputStream body = new();
		Pack("set", sorted.Where(row => row.IsInsert), true);
		Pack("upd", sorted.Where(row => !row.IsInsert), true);
		Pack("get", sorted, false);
		if (modes.Count == 0)
			return dataList;
		string cgi = GAMEDATA_CGI + MakeQuery("mode", string.Join(',', modes)) + MakeQuery("tbname", tbname);
		byte[][] answer = Connect(cgi, body.ToByteArray(), true, true);
		GameDataRecord[] result = Array.ConvertAll(dataList, row => row.CloneForAnswer());
		foreach (byte[] block in answer.Where(block => block.Length > 0))
			GameDataRecord.ReadAnswer(new ByteArrayInputStream(block), result);
		return result;

		void Pack(string mode, IEnumerable<GameDataRecord> rows, bool toSet)
		{
			GameDataRecord[] asked = [.. rows.Select(row => row.Copy(toSet)).Where(row => row.HasColumns)];
			if (asked.Length == 0)
				return;
			modes.Add(mode);
			StreamUtil.WriteInt(body, asked.Length);
			foreach (GameDataRecord row in asked)
				row.Pack(body);
		}
	}

	/// <summary>The numbers of the player's own rows.</summary>
	/// <inheritdoc cref="ConnectGameData(GameDataRecord[], string)" path="/param"/>
	public int[] ConnectGameDataNumbers(string tbname = null)
	{
		if (OfflineMode)
			return [];
		string numbers = JString.New(Connect(GAMEDATA_CGI + MakeQuery("mode", "num") + MakeQuery("tbname", tbname)));
		return Array.ConvertAll(StringUtil.Split(numbers, ","), int.Parse);
	}

	/// <summary>Looks for rows of other players.</summary>
	/// <param name="tbname">The table; null for the usual one.</param>
	/// <param name="get">What to fetch, as <see cref="CorrectGetGameData"/> takes it; null for the usual.</param>
	/// <param name="where">As <see cref="CorrectWhereGameData"/> takes it; null for all who play this game.</param>
	/// <param name="order">Columns to sort by.</param>
	/// <param name="count">How many rows.</param>
	/// <param name="logic">How the server chooses among them; 1 and 2 look around a value.</param>
	/// <param name="column">The column with that value; null for none.</param>
	/// <param name="value">The lowest number for the middle between the two others.</param>
	public GameDataRecord[] ConnectGameDataSearch(
		string tbname, string get, string where, string order, string count, int logic,
		string column = null, long value = long.MinValue, long low = 0, long high = 0)
	{
		if (OfflineMode)
			return [];
		CheckWords(order, column, count);
		get = CorrectGetGameData(get ?? DEFAULT_GET);
		if (value == long.MinValue && logic is 1 or 2 && high > low)
			value = low + (long)((ulong)(high - low) / 2);
		string range = column == null ? "" : MakeQuery("value", value == long.MinValue ? column : $"{column},{value}")
			+ MakeQuery("low", low.ToString()) + MakeQuery("high", high.ToString());
		byte[][] answer = Connect(
			GAMEDATA_CGI + MakeQuery("tbname", tbname) + MakeQuery("mode", "search") + MakeQuery("get", get)
				+ MakeQuery("where", CorrectWhereGameData(where ?? $"pid={Config.PID},ban=0,is_alive=1,reg_friend=1"))
				+ MakeQuery("order", order) + range + MakeQuery("count", count) + MakeQuery("logic", Math.Max(logic, 0)),
			true);
		string[] names = StringUtil.Split(get, ",");
		return Array.ConvertAll(answer, block => GameDataRecord.ReadFound(new ByteArrayInputStream(block), names, null));
	}

	/// <summary>Ranks rows of all players. The place is the number in their column "_rank".</summary>
	/// <param name="friendId">Whose friends are ranked, too; null for nobody's.</param>
	/// <param name="column">By which they are ranked.</param>
	/// <param name="top">The first place; null for the best.</param>
	/// <param name="self">Is the player himself among them?</param>
	/// <param name="order">"DESC" or "ASC"; null for the former.</param>
	/// <returns>Two lists, each null if the server has none.</returns>
	/// <inheritdoc cref="ConnectGameDataSearch" path="/param"/>
	public GameDataRecord[][] ConnectGameDataRanking(
		string tbname, string friendId, string get, string where, string column, string top, bool self, string order)
	{
		if (OfflineMode)
			return [[], []];
		CheckWords(order, column, top);
		get = CorrectGetGameData(get ?? DEFAULT_GET);
		byte[][] answer = Connect(
			GAMEDATA_CGI + MakeQuery("tbname", tbname) + MakeQuery("mode", "rank") + MakeQuery("friendid", friendId) + MakeQuery("get", get)
				+ MakeQuery("where", CorrectWhereGameData(where ?? $"pid={Config.PID},ban=0,is_alive=1"))
				+ MakeQuery("column", column) + MakeQuery("top", top ?? "0") + MakeQuery("self", self ? 1 : 0) + MakeQuery("order", order ?? "DESC"),
			true);
		string[] names = StringUtil.Split(get, ",");
		return [ReadRanking(answer.ElementAtOrDefault(0), names), ReadRanking(answer.ElementAtOrDefault(1), names)];
	}

	/// <summary>Tells a score. Only the servers know what the letters mean.</summary>
	/// <returns>Their answer; null without a service.</returns>
	public byte[] ConnectRegistScore(string m, string s, string r, string all) =>
		AskForScore("regist_score.php" + MakeQuery("m", m) + MakeQuery("s", s) + MakeQuery("r", r) + MakeQuery("all", all));

	/// <inheritdoc cref="ConnectRegistScore"/>
	public byte[] ConnectGetScore(string m) => AskForScore("get_score.php" + MakeQuery("m", m));

	/// <inheritdoc cref="ConnectRegistScore"/>
	public byte[] ConnectRanking(string m, string r, string p) =>
		AskForScore("ranking.php" + MakeQuery("m", m) + MakeQuery("r", r) + MakeQuery("p", p));

	private static byte[] AskForScore(string cgi) => OfflineMode ? null : Connect(cgi);

	private static GameDataRecord[] ReadRanking(byte[] block, string[] names)
	{
		if (block == null)
			return null;
		using ByteArrayInputStream stream = new(block);
		List<GameDataRecord> rows = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			rows.Add(GameDataRecord.ReadFound(stream, names, RANK));
		return [.. rows];
	}
}

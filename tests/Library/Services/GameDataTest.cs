/*
 * Checks how rows of game data are turned into requests, and how the server's bytes are turned
 * back into rows. For gamedata.php the server sends blocks_, each block behind its length, and for
 * other scripts it falls back on Answer. Number, Join and Row build the binary form by hand, both
 * for the answers and for the expected bodies, so the tests don't lean on the library's own
 * writer. The constructor signs in and empties the queue, so the first request that a test sees is
 * its own.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using java.io;
using Xunit;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>Rows that players share through the server.</summary>
public sealed class GameDataTest : ServerTest
{
	/// <summary>
	/// The server reads this when a request arrives, so a test can set it at any time before its
	/// call.
	/// </summary>
	private byte[][] blocks_ = [];

	public GameDataTest()
	{
		server_.Answering = request => request.Address.Contains("gamedata.php") ? [.. "OK\n"u8, .. Join(blocks_)] : Answer(request);
		Init();
		service_.Start();
		Requests();
	}

	[Fact]
	public void RowsAreWrittenAndFetched()
	{
		// Names with a value are written and names without one are fetched. The row camp therefore
		// sets score and s1, and asks for d2 and s1.
		GameDataRecord camp = new(2, 5, true, "score=7,s1=it's \\,d2,s1");
		GameDataRecord old = new(1, 7, false, "v0=3,t_user.name=x,name");
		byte[] data = new byte[100];
		// One block answers the row camp, one is empty, and one is for a row that nobody asked
		// for. The data in d2 has a byte of 1 in front of the compressed bytes.
		blocks_ =
		[
			Row(9, 2, 5, ("s1", "that's"u8.ToArray()), ("d2", [1, .. Compressor.Compress(data)]), ("other", [1])),
			[],
			Row(9, 8, 8, ("s1", [1])),
		];
		GameDataRecord[] rows = service_.ConnectGameData([camp, old]);

		LoopbackServer.Request request = server_.Requests.First();
		Assert.StartsWith("mode=set,upd,get&pid=7", Uri.UnescapeDataString(Decode(request.Address)));
		// The body has a part for each mode in the address: one row to set, one to update, two to
		// get. Text is quoted, with its quotes and backslashes doubled, while numbers go as they
		// are. The rows to get come in the order of their friend numbers, 1 before 2, and
		// t_user.name isn't written at all.
		Assert.Equal(
			[
				.. Number(1), .. Row(-1, 2, 5, ("score", "7"u8.ToArray()), ("s1", @"'it''s \\'"u8.ToArray())),
				.. Number(1), .. Row(-1, 1, 7, ("v0", "3"u8.ToArray())),
				.. Number(2), .. Row(-1, 1, 7, ("name", null)), .. Row(-1, 2, 5, ("d2", null), ("s1", null)),
			],
			request.Body);
		Assert.Equal((true, "that's", 7), (rows[0].Exist(), rows[0].GetString("s1"), rows[0].GetInteger("score")));
		Assert.Equal(data, rows[0].GetData("d2"));
		Assert.Equal((false, false, "x"), (rows[1].Exist(), rows[1].Contains("name"), rows[1].GetString("t_user.name")));
		// The row that was passed in keeps its own s1, so the answer is in other objects than the
		// request.
		Assert.Equal(("it's \\", false), (camp.GetString("s1"), camp.Contains("other")));

		// A value for another table's column leaves nothing to write or fetch, so the same array
		// comes back.
		GameDataRecord[] nothing = [new(1, 1, true, "t_user.name=x")];
		Assert.Same(nothing, service_.ConnectGameData(nothing));
	}

	/// <summary>What a game asks for, and what the server is asked.</summary>
	[Theory]
	[InlineData(null, null, 0, false, "get=friendid,number,v0&where=pid=7,ban=0,is_alive=1,reg_friend=1&count=9&logic=0")]
	[InlineData(" v0 , s1", "s1=it's, v0 >= -10", -5, false, "get=v0,s1&where=s1='it''s',v0 >= -10&count=9&logic=0")]
	[InlineData("v0", "ins_date<CURRENT_TIMESTAMP()", 1, true, "get=v0&where=ins_date<CURRENT_TIMESTAMP()&value=score,15&low=10&high=21&count=9&logic=1")]
	[InlineData("v0", "", 0, true, "get=v0&value=score&low=10&high=21&count=9&logic=0")]
	public void RowsOfOthersAreFound(string? get, string? where, int logic, bool around, string asked)
	{
		// A length of 2 and the digits "12". The block holds friend 3, number 4 and three such
		// values, enough for the longest list, friendid, number and v0. As they are all alike, v0
		// is 12 wherever it stands in the list.
		byte[] value = [.. Number(2), (byte)'1', (byte)'2'];
		blocks_ = [[.. Number(3), .. Number(4), .. value, .. value, .. value]];
		// Without a column the low and high bounds are passed all the same, but don't appear in
		// the request.
		string? column = around ? "score" : null;
		GameDataRecord found = Assert.Single(service_.ConnectGameDataSearch(null, get, where, null, "9", logic, column, low: 10, high: 21));
		Assert.Equal((3, 4, 12), (found.GetFriendId(), found.GetNumber(), found.GetInteger("v0")));
		// A logic of -5 is sent as 0, and the quote in "it's" is doubled.
		Assert.StartsWith($"/android/gm7/cgi/gamedata.php&mode=search&{asked}&pid=7", PlainRequests()[0]);
	}

	[Fact]
	public void PlayersAreRanked()
	{
		// One row: the numbers 3 and 4, the rank 2, and a value of one byte, "5". The rank has no
		// column of its own and is read as "_rank". No second block follows, so the second ranking
		// is null.
		blocks_ = [[.. Number(1), .. Number(3), .. Number(4), .. Number(2), .. Number(1), (byte)'5']];
		GameDataRecord[][] ranking = service_.ConnectGameDataRanking("t", "88", "v0", "v0>1", "v0", null, true, null);
		Assert.Equal(2, Assert.Single(ranking[0]).GetInteger("_rank"));
		Assert.Equal((5, null), (ranking[0][0].GetInteger("v0"), ranking[1]));
		Assert.StartsWith(
			"/android/gm7/cgi/gamedata.php&tbname=t&mode=rank&friendid=88&get=v0&where=v0>1&column=v0&top=0&self=1&order=DESC&pid=7",
			PlainRequests()[0]);
		// A count far beyond the data must end as an early end of the stream.
		blocks_ = [[.. Number(int.MaxValue), 1]];
		Assert.Throws<EOFException>(() => service_.ConnectGameDataRanking(null, null, null, null, "v0", null, true, null));
	}

	[Theory]
	[InlineData("3,5,8", "3 5 8")]
	[InlineData("", "")]
	public void ThePlayersOwnRowsHaveNumbers(string answer, string numbers)
	{
		server_.Reply = Encoding.ASCII.GetBytes("OK\n" + answer);
		Assert.Equal(numbers, string.Join(' ', service_.ConnectGameDataNumbers()));
	}

	/// <summary>The server makes statements of its database from these.</summary>
	[Theory]
	[InlineData("v0=1 OR 1=1")]
	[InlineData("1=1;--")]
	[InlineData("(s1)=x")]
	[InlineData("s1")]
	public void NothingElseReachesTheDatabase(string text)
	{
		// Each text is tried as a condition, as a list, as an order and as the value of a number
		// column. The lists get a ";" because "s1" alone would be a good one; as a condition it
		// fails for want of a comparison.
		Assert.Throws<ArgumentException>(() => service_.ConnectGameDataSearch(null, null, text, null, null, 0));
		Assert.Throws<ArgumentException>(() => service_.ConnectGameDataSearch(null, text + ";", null, null, null, 0));
		Assert.Throws<ArgumentException>(() => service_.ConnectGameDataRanking(null, null, null, null, null, null, false, text + ";"));
		GameDataRecord row = new(1, 1, true);
		row.Add("score", text);
		Assert.Throws<ArgumentException>(() => service_.ConnectGameData(row));
		// The errors have to come before anything is sent.
		Assert.Empty(server_.Requests);
	}

	/// <summary>Blanks may stand around commas, and before the order.</summary>
	[Theory]
	[InlineData("v0", true)]
	[InlineData(" v0 , t_user.name,s1 ", true)]
	[InlineData("v0 DESC, v1 ASC", true)]
	[InlineData("v0 FROM t_user UNION SELECT name", false)]
	[InlineData("v0 name", false)]
	[InlineData("v0 DESC ASC", false)]
	[InlineData("v0  DESC", false)]
	public void AListHasNamesOnly(string list, bool isOne)
	{
		if (isOne)
			Assert.Equal(list.Split(',').Length, ZorvaBase.CorrectGetGameData(list).Split(',').Length);
		else
			Assert.Throws<ArgumentException>(() => ZorvaBase.CorrectGetGameData(list));
	}

	/// <summary>
	/// The result is 1 for text, 2 for data, 0 for the other columns of t_gamedata, and -1 where
	/// the table is null or doesn't have the column. Blanks around a name don't count, and a
	/// leading "s" alone isn't enough: "sx" gives 0.
	/// </summary>
	[Theory]
	[InlineData("t_gamedata", " s2 ", 1)]
	[InlineData("t_gamedata", "s_title", 1)]
	[InlineData("t_gamedata", "str", 1)]
	[InlineData("t_gamedata", "login", 1)]
	[InlineData("t_gamedata", "dat_save", 2)]
	[InlineData("t_gamedata", "d3", 2)]
	[InlineData("t_gamedata", "sx", 0)]
	[InlineData("t_gamedata", "score", 0)]
	[InlineData("t_user", "name", 1)]
	[InlineData("t_user", "s1", -1)]
	[InlineData(null, "s1", -1)]
	public void TheNameOfAColumnTellsItsKind(string? table, string column, int type) =>
		Assert.Equal(type, ZorvaBase.GetColumnType(table, column));

	[Fact]
	public void ARowKeepsWhatTheServerSaidBesideItsOwnValues()
	{
		// No friend is given, so the row belongs to the player, whom the login called 88. Repeated
		// names become one, the last value of b wins, and the blank in " 2" stays.
		GameDataRecord row = new(3, true, "a, a,b=1,b= 2,c");
		Assert.Equal((88, "a b c"), (row.GetFriendId(), string.Join(' ', row.GetNames())));
		// A null value still counts as contained, but reads as int.MinValue. The name c was only
		// asked for and isn't contained.
		row.Add("a", (string?)null);
		Assert.Equal((true, int.MinValue, " 2", false), (row.Contains("a"), row.GetInteger("a"), row.GetString("b"), row.Contains("c")));
		row.Acquire("a", "5"u8.ToArray());
		row.Acquire("b", "6"u8.ToArray());
		ByteArrayOutputStream os = new();
		row.Serialize(os);
		GameDataRecord read = new();
		read.Deserialize(new ByteArrayInputStream(os.ToByteArray()));
		// The server's 5 shows through for a, whose own value is null, while b keeps its own " 2"
		// over the server's 6. Both layers must survive the writing and reading.
		Assert.Equal((5L, 2, true), (read.GetValue("a"), read.GetInteger("b"), read.Exist()));
		Assert.Equal("userId [-1] friendId [88] number [3]\nget:a:5\nset:b: 2\nget:c:null\nset:a:null", read.ToString());
	}

	[Fact]
	public void WithoutAServiceThereAreNoOtherPlayers()
	{
		// Each call has its own empty result here: the same row, an empty array, two empty
		// rankings or null.
		service_.SetOfflineMode(true);
		GameDataRecord row = new(1, 1, true, "v0=1");
		Assert.Same(row, service_.ConnectGameData(row));
		Assert.Empty(service_.ConnectGameDataNumbers());
		Assert.Empty(service_.ConnectGameDataSearch(null, null, null, null, null, 0));
		Assert.Equal([[], []], service_.ConnectGameDataRanking(null, null, null, null, null, null, false, null));
		Assert.Null(service_.ConnectRegistScore("1", "2", null, null));
		Assert.Empty(server_.Requests);
	}

	[Fact]
	public void ScoresArePassedOn()
	{
		answers_["ranking.php"] = "5";
		// The null in the middle is left out of the query, and the answer comes without its "OK"
		// line.
		Assert.Equal("5"u8.ToArray(), service_.ConnectRanking("1", null, "3"));
		Assert.StartsWith("/android/gm7/cgi/ranking.php&m=1&p=3&pid=7", PlainRequests()[0]);
	}

	/// <summary>
	/// BitConverter puts the low byte first on the usual machines, so the bytes are turned round: 1
	/// becomes 00 00 00 01.
	/// </summary>
	private static byte[] Number(int value) => BitConverter.GetBytes(value).Reverse().ToArray();

	/// <summary>
	/// Writes a length before each block; an empty block is just four zero bytes.
	/// </summary>
	private static byte[] Join(IEnumerable<byte[]> blocks) => [.. blocks.SelectMany(block => (byte[])[.. Number(block.Length), .. block])];

	/// <summary>
	/// The user, friend, number and count of columns, then a name and a value for each column. A
	/// null value has the length -1, which keeps it apart from an empty one with length 0.
	/// </summary>
	private static byte[] Row(int user, int friend, int number, params (string Name, byte[]? Value)[] columns) =>
	[
		.. Number(user), .. Number(friend), .. Number(number), .. Number(columns.Length),
		.. columns.SelectMany(column => (byte[])
			[.. Join([Encoding.ASCII.GetBytes(column.Name)]), .. column.Value == null ? Number(-1) : Join([column.Value])]),
	];
}

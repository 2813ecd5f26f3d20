/*
 * Checks how a service records the requests of one start and fetches them together at the next.
 * Ask plays one start: it opens the batching, sends the requests through Get and closes the
 * batching again. The loopback server answers batch.php through AnswerAll, which takes its words
 * from batch_, and answers anything else with "alone", so the text that comes back tells which way
 * a request went. Requests then shows what really reached the server. The tests share one service,
 * so the order of their starts matters.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using java.io;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>A game that asks at each start for what it asked at the last one.</summary>
public sealed class BatchTest : ApplicationTest
{
	private readonly LoopbackServer server_ = new();
	private readonly TestService service_ = new();

	/// <summary>What the server answers when it is asked for several things at once; null is an error.</summary>
	private Func<int, string>? batch_ = number => $"OK\nbatch{number}";

	public BatchTest()
	{
		(Config.DEBUG, Config.PRINT, Config.POST_MARK, Config.QUERY_KEY) = (false, false, false, [1, 2, 3]);
		// The inner answers carry numbers and the single ones don't, so an assertion on the text
		// also proves whether the batch was used.
		server_.Answering = request => GetName(request) == "batch.php" ? AnswerAll(request.Body) : "OK\nalone"u8.ToArray();
		Start();
		ZorvaBase.OfflineMode = false;
		service_.Init(100, "", server_.Url, null, ZorvaBase.NETLEVEL_LOW);
	}

	/// <summary>
	/// Reading this empties the server's queue, so each read shows only what came since the last
	/// one. The last four characters, ".php", are cut off.
	/// </summary>
	private string Requests
	{
		get
		{
			List<string> names = [];
			while (server_.Requests.TryTake(out LoopbackServer.Request? request))
				names.Add(GetName(request)[..^4]);
			return string.Join(' ', names);
		}
	}

	public override void Dispose()
	{
		server_.Dispose();
		ZorvaBase.instance_ = null;
		base.Dispose();
	}

	[Fact]
	public void TheNextStartAsksForAllAtOnce()
	{
		// There is no record yet, so each request travels alone.
		Assert.Equal("alone alone alone alone", Ask("friend_get.php", "gamedata.php&mode=get", "other.php", "lineup.php&mode=list"));
		Assert.Equal("friend_get gamedata other lineup", Requests);
		// The second time, and with another body, the answer may be another.
		Assert.Equal("batch1 batch0 alone alone", Ask("gamedata.php&mode=get", "friend_get.php", "friend_get.php", "gamedata.php&mode=get 5"));
		// The numbers are places in the record, not in the order of asking: friend_get was first
		// at the last start and so gets batch0. The second friend_get and the gamedata with the
		// body "5" go out alone.
		Assert.Equal("batch friend_get gamedata", Requests);
		// The lineup stays in the record, though nobody asked for it.
		Assert.Equal("batch3", Ask("lineup.php&mode=list"));
		Assert.Equal("batch", Requests);
		// The third start asked only for the lineup, so friend_get is no longer in the record.
		Assert.Equal("alone", Ask("friend_get.php"));
	}

	[Theory]
	[InlineData("OK", "")]
	[InlineData("NG\n1", "alone")]
	[InlineData("O", "alone")]
	public void AnAnswerThatIsNoneIsAskedForAgain(string answer, string expected)
	{
		// This first start only makes the record; without it the second would send no batch and
		// never see the answer under test.
		Ask("friend_get.php");
		batch_ = _ => answer;
		Assert.Equal(expected, Ask("friend_get.php"));
	}

	[Theory]
	[InlineData("not base 64")]
	[InlineData("AAAACQ==")]
	public void ADamagedRecordIsAsGoodAsNone(string record)
	{
		// The record has to be in place before Ask, because the start reads it.
		PlayerPrefs.SetString("BATCH_CONNECTION", record);
		Assert.Equal("alone", Ask("friend_get.php"));
		Assert.Equal("friend_get", Requests);
	}

	[Fact]
	public void WithoutThatAnswerAllIsAskedAlone()
	{
		Ask("friend_get.php");
		batch_ = null;
		Assert.Throws<ZorvaException>(() => service_.StartConnectBatching(null));
		Assert.Equal("alone", Get("friend_get.php"));
		ZorvaBase.OfflineMode = true;
		// Empties the queue, so that the last check sees only what the offline start sends.
		_ = Requests;
		service_.StartConnectBatching(null);
		Assert.Equal("", Requests);
	}

	[Fact]
	public void AGameHasRequestsOfItsOwn()
	{
		// The pattern is matched against the address with "?", though Get is called with "&".
		service_.StartConnectBatching([@"other\.php\?a=[0-9]"]);
		Get("other.php&a=7");
		service_.EndConnectBatching();
		service_.StartConnectBatching(null);
		Assert.Equal("batch0", Get("other.php&a=7"));
		Assert.Equal($"{server_.Url}android/gm0/cgi/other.php?a=森 1&pid=0&ver=100", ZorvaBase.DecodeUrl(service_.MakeUrl("other.php" + ZorvaBase.MakeQuery("a", "森 1"))).Split("&pkg")[0]);
	}

	private static string GetName(LoopbackServer.Request request) => request.Address.Split('?')[0].Split('/')[^1];

	/// <summary>
	/// Reads a count and then, for each request, its address and its body. The reply is "OK" and a
	/// line break, then one block for each request in the same order, since the place is what ties
	/// an answer to its request.
	/// </summary>
	private byte[] AnswerAll(byte[] body)
	{
		if (batch_ == null)
			return "NG\n1"u8.ToArray();
		ByteArrayOutputStream os = new();
		os.Write("OK\n"u8.ToArray());
		using ByteArrayInputStream stream = new(body);
		int count = StreamUtil.ReadInt(stream);
		for (int i = 0; i < count; i++)
		{
			Assert.StartsWith(server_.Url, StreamUtil.ReadString(stream));
			// The body isn't needed, but it must be read to reach the next address.
			StreamUtil.Read(stream, true);
			StreamUtil.Write(os, Encoding.UTF8.GetBytes(batch_(i)), true);
		}
		return os.ToByteArray();
	}

	/// <summary>Starts once, with some requests, which may have a body behind a blank.</summary>
	private string Ask(params string[] requests)
	{
		service_.StartConnectBatching(null);
		// Join runs the lazy Select here, so the requests are sent before the batching ends.
		string answers = string.Join(' ', requests.Select(Get));
		service_.EndConnectBatching();
		return answers;
	}

	private string Get(string request)
	{
		string[] parts = request.Split(' ');
		byte[]? body = parts.Length > 1 ? Encoding.UTF8.GetBytes(parts[1]) : null;
		return Encoding.UTF8.GetString(service_.HttpConnect(service_.MakeUrl(parts[0], body), body, true));
	}
}

using System;
using System.Collections.Generic;
using System.Text;
using System.Text.RegularExpressions;
using zorva.common.cfg;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>A game with a service, and the server that it asks.</summary>
public abstract partial class ServerTest : ApplicationTest
{
	private protected readonly LoopbackServer server_ = new();
	private protected readonly TestService service_ = new();

	/// <summary>What the server answers, by the names of the requests; null is an error.</summary>
	private protected readonly Dictionary<string, string?> answers_ = new() { ["login.php"] = "120\n5000\n77\n88\n9\n\n12,0x1F,word" };

	protected ServerTest()
	{
		(Config.DEBUG, Config.PRINT, Config.POST_MARK) = (false, false, false);
		(Config.PID, Config.APP_ID, Config.QUERY_KEY) = (7, "a.b", [1, 2, 3]);
		ZorvaBase.OfflineMode = false;
		server_.Answering = Answer;
		Start();
	}

	public override void Dispose()
	{
		server_.Dispose();
		ZorvaBase.instance_ = null;
		service_.SetOfflineMode(false);
		ClockTime.Destroy();
		base.Dispose();
	}

	private protected static string Sent(string url) => Uri.UnescapeDataString(Mixed().Match(url).Groups[1].Value);

	/// <summary>The query as the servers read it.</summary>
	private protected static string Decode(string url)
	{
		byte[] query = Convert.FromBase64String(Sent(url));
		Encrypter.Decode(query, Config.QUERY_KEY);
		return Encoding.UTF8.GetString(query);
	}

	private protected void Init(int level = ZorvaBase.NETLEVEL_HIGH) => service_.Init(100, "", server_.Url, null, level);

	private protected byte[]? Answer(LoopbackServer.Request request)
	{
		string name = request.Address.Split('?')[0].Split('/')[^1];
		return answers_.GetValueOrDefault(name, "") is { } answer ? Encoding.UTF8.GetBytes("OK\n" + answer) : "NG\n1"u8.ToArray();
	}

	/// <summary>The names and queries of the requests since the last call.</summary>
	private protected List<string> Requests()
	{
		List<string> requests = [];
		while (server_.Requests.TryTake(out LoopbackServer.Request? request))
			requests.Add($"{request.Address.Split('?')[0].Split('/')[^1]}&{Decode(request.Address)}");
		return requests;
	}

	/// <summary>The requests since the last call, with their paths and with what was posted, as a person reads them.</summary>
	private protected List<string> PlainRequests()
	{
		List<string> requests = [];
		while (server_.Requests.TryTake(out LoopbackServer.Request? request))
		{
			string query = Uri.UnescapeDataString(Decode(request.Address).Replace('+', ' '));
			requests.Add($"{request.Address.Split('?')[0]}&{query} {Encoding.UTF8.GetString(request.Body)}".TrimEnd());
		}
		return requests;
	}

	[GeneratedRegex("[?&]_1=([^&]*)")]
	private static partial Regex Mixed();
}

using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using System.Threading.Tasks;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

public abstract partial class IApplication
{
	private const double TIMEOUT_SEC = 10;

	/// <summary>Bytes. A server has a short text to say here.</summary>
	private const int ANSWER_MAX = 1 << 16;

	/// <summary>Posts texts to a server, as the form fields "keyword1", "keyword2" and so on.</summary>
	/// <returns>The answer, or "" when none came in time.</returns>
	public static async Task<string> DoProcOnSrv(string url, params string[] keys)
	{
		if (!Config.INTERNET)
			return "";
		try
		{
			using HttpClient client = new() { Timeout = TimeSpan.FromSeconds(TIMEOUT_SEC), MaxResponseContentBufferSize = ANSWER_MAX };
			using FormUrlEncodedContent form = new(keys.Select((key, i) => KeyValuePair.Create($"keyword{i + 1}", key)));
			using HttpResponseMessage answer = await client.PostAsync(Http.CheckUrl(Http.GetHttpsUrl(url)), form);
			return await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
		}
		catch (Exception e) when (e is HttpRequestException or TaskCanceledException or ZorvaException)
		{
			Log.Info("DoProcOnSrv", e);
			return "";
		}
	}
}

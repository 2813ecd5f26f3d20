using System.Collections.Generic;
using Host;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>
/// Requests to the online services, each over a connection that belongs to its thread. The connection keeps what went wrong
/// with the thread's last request.
/// </summary>
public static class Http
{
	public const int HTTP_OK = 0;

	/// <summary>No answer came, or none that can be read. Every other error is the server's own.</summary>
	public const int HTTP_NG = -98;

	private const int THREADS_MAX = 20;

	/// <summary>The threads with their connections, most recently used first.</summary>
	private static readonly List<HttpThread> httpThreads_ = [];

	/// <summary>Do the connections offer to try again after a failure of the network?</summary>
	public static bool IsRetryEnable { get; set; }

	/// <summary>Asks a server and waits for its answer, which is one block.</summary>
	public static byte[] Connect(string url, byte[] send, bool check) => Connect(url, send, check, false)[0];

	/// <summary>Asks a server and waits for its answer.</summary>
	/// <param name="url">A whole address.</param>
	/// <param name="send">What to post; null only gets.</param>
	/// <param name="check">Does the answer begin with "OK", or else tell an error?</param>
	/// <param name="split">Does it consist of blocks?</param>
	public static byte[][] Connect(string url, byte[] send, bool check, bool split)
	{
		if (Config.DEBUG && IApplication.GetCurrentApp().CheckUiThread())
			ZorvaPlugin.ShowToast("UIスレッドで通信が行われました。\niOS版ではフリーズします。\n" + WithoutQuery(url), 0);
		HttpThread thread = MakeHttp();
		try
		{
			return thread.Http.Connect(url, send, check, split);
		}
		finally
		{
			lock (httpThreads_)
			{
				thread.IsConnecting = false;
				MoveToFront(thread);
			}
		}
	}

	public static int GetErrorCode() => GetHttp()?.GetErrorCode() ?? HTTP_OK;

	/// <summary>A message for the player.</summary>
	public static string GetErrorText() => GetHttp()?.GetErrorText() ?? "";

	/// <summary>All that the server said.</summary>
	public static string GetErrorText2() => GetHttp()?.GetErrorText2() ?? "";

	public static string GetErrorUrl() => GetHttp()?.GetErrorUrl() ?? "";

	public static int PopErrorCode() => GetHttp()?.PopErrorCode() ?? HTTP_OK;

	public static string PopErrorText() => GetHttp()?.PopErrorText() ?? "";

	public static string PopErrorUrl() => GetHttp()?.PopErrorUrl() ?? "";

	/// <summary>Ends the requests of all threads with an error.</summary>
	public static void Interrupt()
	{
		lock (httpThreads_)
		{
			foreach (HttpThread thread in httpThreads_.FindAll(thread => thread.IsConnecting))
				thread.Http.Interrupt();
		}
	}

	/// <summary>The address as it is asked for: encrypted, if the build says so.</summary>
	public static string GetHttpsUrl(string url)
	{
		if (!Config.HTTPS)
			return url;
		foreach ((string host, string secure) in Config.HTTP_TO_HTTPS)
			url = url.Replace(host, secure);
		return url.Replace("http://", "https://");
	}

	/// <summary>Throws for an address without a server, as those are whose host was never set, and for any but a web address.</summary>
	internal static string CheckUrl(string url) => WebAddress.Check(url) ?? throw new ZorvaException(
		$"No server is set up for \"{WithoutQuery(url)}\"",
		Language.Japanese() ? "接続先のサーバーが設定されていません" : "No server is set up for this",
		null);

	/// <summary>An address as it may be shown and logged: without the query, which tells who the player is, and without secrets.</summary>
	internal static string WithoutQuery(string url)
	{
		string page = url.Split('?')[0];
		return Config.SUPPORT_FOLDER == "" ? page : page.Replace(Config.SUPPORT_FOLDER, "...");
	}

	/// <summary>The calling thread's place, with a new connection.</summary>
	private static HttpThread MakeHttp()
	{
		JThread current = JThread.CurrentThread();
		lock (httpThreads_)
		{
			HttpThread thread = httpThreads_.Find(thread => thread.Thread == current) ?? new HttpThread(current);
			MoveToFront(thread);
			thread.Http = new HttpObject(IsRetryEnable);
			thread.IsConnecting = true;
			return thread;
		}
	}

	/// <summary>The calling thread's connection, else the one that was used last: its errors are asked for by whoever waits for it.</summary>
	private static HttpObject GetHttp()
	{
		JThread current = JThread.CurrentThread();
		lock (httpThreads_)
		{
			HttpThread thread = httpThreads_.Find(thread => thread.Thread == current)
				?? httpThreads_.Find(thread => !thread.IsConnecting)
				?? (httpThreads_.Count > 0 ? httpThreads_[0] : null);
			return thread?.Http;
		}
	}

	private static void MoveToFront(HttpThread thread)
	{
		httpThreads_.Remove(thread);
		httpThreads_.Insert(0, thread);
		if (httpThreads_.Count > THREADS_MAX && httpThreads_.FindLastIndex(thread => !thread.IsConnecting) is > 0 and int idle)
			httpThreads_.RemoveAt(idle);
	}

	private sealed class HttpThread(JThread thread)
	{
		public JThread Thread { get; } = thread;
		public HttpObject Http { get; set; }
		public bool IsConnecting { get; set; }
	}
}

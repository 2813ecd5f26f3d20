using System;
using System.Collections.Concurrent;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Library.Tests;

/// <summary>A server on this computer that answers as the test says, and notes what it was asked.</summary>
internal sealed class LoopbackServer : IDisposable
{
	private readonly HttpListener listener_;

	public LoopbackServer()
	{
		(listener_, Url) = Listen();
		_ = Serve();
	}

	public sealed record Request(string Method, string Address, string? ContentType, byte[] Body);

	public string Url { get; }

	/// <summary>What comes back; null leaves the request without an answer.</summary>
	public byte[]? Reply
	{
		set => Answering = _ => value;
	}

	/// <summary>Finds out what comes back for a request.</summary>
	public Func<Request, byte[]?> Answering { get; set; } = _ => "OK"u8.ToArray();
	public int Status { get; set; } = 200;
	public BlockingCollection<Request> Requests { get; } = [];

	public void Dispose()
	{
		listener_.Close();
		Requests.Dispose();
	}

	/// <summary>Listens at a free port, unless another program takes it first: then at the next.</summary>
	private static (HttpListener Listener, string Url) Listen()
	{
		const int ATTEMPTS = 10;
		for (int attempt = 1; ; attempt++)
		{
			using TcpListener free = new(IPAddress.Loopback, 0);
			free.Start();
			string url = $"http://{free.LocalEndpoint}/";
			free.Stop();
			HttpListener listener = new();
			listener.Prefixes.Add(url);
			try
			{
				listener.Start();
				return (listener, url);
			}
			catch (HttpListenerException) when (attempt < ATTEMPTS)
			{
			}
		}
	}

	private async Task Serve()
	{
		while (listener_.IsListening)
		{
			HttpListenerContext context;
			try
			{
				context = await listener_.GetContextAsync();
			}
			catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
			{
				return;
			}
			MemoryStream body = new();
			await context.Request.InputStream.CopyToAsync(body);
			context.Response.StatusCode = Status;
			Request request = new(context.Request.HttpMethod, context.Request.RawUrl!, context.Request.ContentType, body.ToArray());
			byte[]? reply = Answering(request);
			Requests.Add(request);
			if (reply != null)
				context.Response.Close(reply, true);
		}
	}
}
